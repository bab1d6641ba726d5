/*
 * Sculpts hands, legs and cutlery as shapes placed around the joint that carries them. Hands and
 * legs take their colours from swatches of the outfit's picture through In, while cutlery carries
 * its own paint because it is drawn in steel. BigFist and Handle are the shared bases of the big
 * hands and of the cutlery.
 */
using static Kelu.Art.Sculpt;

namespace Kelu.Art;

/// <summary>What a hand does. With a thumb up, the plain hand is a fist inside the big one.</summary>
public enum Fingers { Open, Spread, Grip, Fist, Point, ThumbUp }

/// <summary>
/// Hands, legs and cutlery. A hand hangs down from its joint with the palm towards −x and the thumb towards +z.
/// </summary>
static class Limbs
{
    /// <summary>
    /// Gives the whole shape the middle of one swatch, hence one flat colour: Skin is at (−28, −36)
    /// in the picture, which makes (0.0625, 0.05).
    /// </summary>
    public static Shape In(this Shape shape, Swatch swatch) => shape.Map(_ => Outfit.Uv(swatch));

    public static Shape Hand(Fingers fingers)
    {
        (float Index, float Others, Vector3 Thumb) curl = fingers switch
        {
            Fingers.Open => (8, 10, new(-48, 0, 0)),
            Fingers.Spread => (-6, 0, new(-70, 0, 0)),
            Fingers.Grip => (105, 110, new(-10, 0, -70)),
            Fingers.Point => (0, 125, new(-25, 0, -50)),
            _ => (125, 125, new(-25, 0, -50)),
        };
        float fan = fingers == Fingers.Spread ? 1 : 0;
        // The outer fingers are one ball, lowered by 2 before it turns so that it swings from the
        // knuckles and not about its middle.
        return Shape.Join(
            Ball(3.1f, 4, 3.9f, 2.2f).Move(0, -3.2f, 0),
            Cone(1.75f, 1.45f, 3.4f).Turn(Rotations.Euler(curl.Thumb)).Move(-0.6f, -2.6f, 2.6f),
            Cone(1.6f, 1.35f, 4.2f).Turn(-14 * fan, 0, -curl.Index).Move(0, -5.4f, 2),
            Ball(1.9f, 3.6f, 2.9f, 2.4f).Move(0, -2, 0).Turn(8 * fan, 0, -curl.Others).Move(0, -5.2f, -0.8f)).In(Swatch.Skin);
    }

    public static Shape BigThumb() => BigFist(fingerRolls: 4)
        .Add(Shape.Sweep([new(0.4f, -3.4f, 2), new(0.6f, -3.2f, 5.6f), new(1.6f, -2.4f, 7.8f)], t => 2.7f - 0.6f * t, steps: 4,
        segments: 10))
        .In(Swatch.Skin);

    /// <summary>
    /// The two rolls lie at z = −4 and −1.7, which leaves room for straight fingers at 0.2 and 2.4,
    /// tilted by 8 and −20 degrees to part them.
    /// </summary>
    public static Shape BigVictory() => BigFist(fingerRolls: 2)
        .Add(Shape.Many(2, i => Cone(1.9f, 1.6f, 7).Turn(8 - 28 * i, 0, 0).Move(0, -7, 0.2f + 2.2f * i))).In(Swatch.Skin);

    public static Shape Leg(float radius, float length, Vector3 shoe) => Shape.Join(
        Cone(radius, radius * 0.85f, length).In(Swatch.Legs),
        Ball(shoe.X, shoe.Y, shoe.Z, 2.4f).Move(0.6f, -length - 1.2f, 2.2f).In(Swatch.Shoe),
        Shape.Cylinder(1, 1, 0.22f, segments: 16).Scale(shoe.X * 1.02f, shoe.Y * 0.62f, shoe.Z * 1.02f)
            .Move(0.6f, -length - 1.2f - shoe.Y * 1.1f, 2.2f).In(Swatch.Sole));

    public static Shape Spoon() =>
        Handle(20).Add(Ball(3.3f, 1.1f, 4.6f).Move(0, 0.2f, 16.2f)).Move(-1.2f, -4.2f, 0).Paint(Palette.Cutlery);

    public static Shape Fork() => Handle(18).Add(Ball(3.2f, 0.9f, 2.6f, 2.6f).Move(0, 0, 12.6f))
        .Add(Shape.Many(3, i => Cone(0.75f, 0.55f, 6).Turn(-90, 0, 0).Move((i - 1) * 2.3f, 0, 13.4f)))
        .Move(-1.2f, -4.2f, 0).Paint(Palette.Cutlery);

    /// <summary>
    /// A cone hangs down from its origin; turned, it runs along +z from −7 to length − 7, so a
    /// spoon's handle ends at 13, inside its bowl.
    /// </summary>
    static Shape Handle(float length) => Cone(0.95f, 0.8f, length).Turn(-90, 0, 0).Move(0, 0, -7);

    static Shape BigFist(int fingerRolls) => Ball(4.6f, 4.6f, 4.9f, 2.5f).Move(-0.1f, -3.6f, -0.5f)
        .Add(Shape.Many(fingerRolls, i => Shape.Ball(4.1f, 2.9f, 1.5f, 2.5f, segments: 10).Move(-1.5f, -6.6f, i * 2.3f - 4)));
}
