/*
 * Pairs each decoration with the hair that goes with it and builds them on a head. An instance
 * holds functions, not shapes, and hands them to Meshes when a head is built. Kelu gets decoration
 * and hair as two parts, so that her hair can be dyed by its material's name; Brom gets one
 * painted shape with his own short hair. Hiding the head's covered parts is left to the caller, as
 * Displays.Hat does.
 */
using static Kelu.Art.Sculpt;
using static Kelu.Art.Trinkets;

namespace Kelu.Art;

/// <summary>What is worn in place of Kelu's own hat: a decoration, and the hair that replaces the hair it hides.</summary>
public sealed class Headwear
{
    /// <summary>
    /// Stretches shapes made for Kelu's head about its centre, so it must come before any move to
    /// Brom's: a brim of radius 32 becomes 37.1 wide and 35.8 deep.
    /// </summary>
    static readonly Vector3 BromFit = new(1.16f, 1.08f, 1.12f);

    readonly Func<Shape> _decoration;
    /// <summary>
    /// Null when the decoration brings no hair; then no hair part is built.
    /// </summary>
    readonly Func<Shape>? _hair;

    Headwear(Func<Shape> decoration, Func<Shape>? hair = null) => (_decoration, _hair) = (decoration, hair);

    public static Headwear Halloween { get; } = new(Hats.Witch, () => Whole(Hair.Fringe()).Add(Hair.Buns()));

    public static Headwear Christmas { get; } = new(Hats.Santa, () => Whole(Hair.Fringe()));

    public static Headwear NewYear { get; } = new(Hats.RiceCakes, () => Whole(Hair.Straight()).Add(Hair.Buns()));

    public static Headwear Valentine { get; } = new(Hats.Beret);

    public static Headwear Spring { get; } = new(Hats.BunnyEars, () => Whole(Hair.Parted()).Add(Plaits()));

    public static Headwear MothersDay { get; } = new(Hats.Carnations, () => Tail(from: new(22, -8, -6)));

    public static Headwear FathersDay { get; } = new(Hats.Boater, Plaits);

    /// <summary>
    /// Without Whole this hair has no back, so the head's own back hair has to stay visible.
    /// </summary>
    public static Headwear SummerFestival { get; } = new(Hats.Towel, () => Hair.Parted().Add(TopKnot(9)));

    public static Headwear Folk { get; } = new(Hats.Kerchief, () => Whole(Hair.Parted()).Add(Plaits()));

    public static Headwear Kimono { get; } = new(HairPins, () => Whole(Hair.Straight()).Add(TopKnot(13)));

    public static Headwear Patissiere { get; } = new(Hats.Toque, () => Whole(Hair.Parted()).Add(Hair.Buns()));

    public static Headwear China { get; } = new(BunCovers, () => Whole(Hair.Straight()));

    public static Headwear Cheerleader { get; } = new(
        () => Bow(15).Turn(0, 0, -40).Paint(Palette.Sunshine).Pinned(-1.05f, 0.9f, 1.2f).AndMirrored(),
        () => Whole(Hair.Fringe()).Add(Tail(from: new(22, 15, -2)).AndMirrored()));

    /// <summary>Her own hat, for a head that has none.</summary>
    public static Headwear Cream { get; } = new(CreamHat.InOnePiece);

    /// <summary>Builds it under an object that will hang on the neck.</summary>
    public void BuildForKelu(SceneObject root, string hairMaterial)
    {
        root.Part("Decoration", Materials.Vegetable, Meshes.Of(_decoration)).At(Heads.KeluCentre);
        if (_hair is not null)
            root.Part(HeadParts.OwnHair, Heads.HairMaterial(hairMaterial), Meshes.Of(_hair)).At(Heads.KeluCentre);
    }

    /// <summary>The same decoration in his size, on his short hair.</summary>
    public void BuildForBrom(SceneObject root) =>
        root.Part("Decoration", Materials.Vegetable, Meshes.Of(this, OnBrom)).At(Heads.BromCentre);

    public static void BuildBromsCrown(SceneObject root) =>
        root.Part("Decoration", Materials.Enamel, () => Fitted(Hats.Crown()).Add(Hair.BromShort())).At(Heads.BromCentre);

    /// <summary>Brom dressed up as Kelu. The wig fits once its group has been given this place.</summary>
    public static void BuildBromsWig(SceneObject root, Matrix4x4 place) =>
        root.AddChild(HeadParts.WigGroup).Part("Wig", Materials.Vegetable, Meshes.Of(place, static place =>
        {
            // The group's place will be applied on top of the mesh, so its inverse goes in last:
            // if the group is raised by 5, the points are lowered by 5 and end up on Brom's head.
            Matrix4x4.Invert(place, out var undo);
            // Painted before the hat is added, so that the hat keeps its own colours.
            var wig = Hair.BromShort().Add(Fitted(Hair.Buns())).Paint(Palette.KeluHair);
            return wig.Add(Fitted(CreamHat.InOnePiece()).Move(0, 3, 0)).Move(Heads.BromCentre).Transform(undo);
        }));

    /// <summary>
    /// Uses the decoration alone, since the instance's hair is made for Kelu. His hair and ears are
    /// added after the scaling because they already have his size.
    /// </summary>
    static Shape OnBrom(Headwear headwear) =>
        Fitted(headwear._decoration()).Move(0, 2.5f, 0).Add(Hair.BromShort()).Add(Hair.BromEars().Paint(Palette.BromSkin));

    static Shape Fitted(Shape shape) => shape.Scale(BromFit.X, BromFit.Y, BromFit.Z);

    static Shape Whole(Shape fringe) => fringe.Add(Hair.Back());

    /// <summary>
    /// The centre rises with the radius to keep the underside at 21 − 0.2 × radius: 19.2 for a
    /// radius of 9, 18.4 for 13.
    /// </summary>
    static Shape TopKnot(float radius) => Ball(radius, 0.8f * radius, radius).Move(0, 21 + 0.6f * radius, -4);

    static Shape Plaits() => Shape.Many(3, i => Ball(5.8f - 0.8f * i).Move(25 + 0.6f * i, -12 - 7 * i, -3 + i)).AndMirrored();

    /// <summary>
    /// The tail rises by 0.5 at t = 1/8, then falls to 24 below its root. Its radius swells from
    /// 3.9 to 7.6 near the middle and shrinks to 2.5 at the end.
    /// </summary>
    static Shape Tail(Vector3 from) => Tube(
        t => from + new Vector3(13 * MathF.Sin(2.2f * t), 8 * t - 32 * t * t, 0), t => 2 + 5.6f * MathF.Sin(0.35f + 2.7f * t));

    /// <summary>
    /// The pin is centred on the origin before it turns, so it tilts about its middle. Brass
    /// multiplies the colours already there, which keeps the bead distinct from the shaft.
    /// </summary>
    static Shape HairPins() => Shape.Join(
        Cone(0.9f, 0.7f, 40).Add(Ball(2.4f).Paint(Palette.Scarlet)).Move(0, 20, 0).Turn(0, 0, -70).Move(0, 31, -3)
            .Paint((_, color) => color * Palette.Brass),
        Flower(6.5f, Palette.Blossom).Pinned(0.85f, 0.75f),
        Flower(4.4f, Palette.Candy).Pinned(1.1f, 1.05f));

    /// <summary>
    /// At 4.5 below its centre the ball's radius is about 7.8, so the ring of 7.6 sits on its
    /// surface; the turn then brings the ring towards the head.
    /// </summary>
    static Shape BunCovers() => Ball(9).Paint(Palette.Linen).Add(Ring(7.6f, 7.6f, 2).Move(0, -4.5f, 0).Paint(Palette.Scarlet))
        .Turn(0, 0, -42).Move(22, 21, -1).AndMirrored();
}
