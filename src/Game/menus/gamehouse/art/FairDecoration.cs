/*
 * Builds the scenery of the fair: each public method fills the spot it is given, and Fairground
 * decides where that spot lies. Only the balloon is animated. The garlands are measured to fit the
 * merry-go-round, so they need a spot of the same place and size.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>What belongs to a funfair but leads nowhere. Each stands on y = 0.</summary>
static class FairDecoration
{
    /// <summary>A hot-air balloon that hangs high above its shadow.</summary>
    public static void Balloon(SceneObject spot)
    {
        var balloon = spot.AddChild("Balloon", new(0, 9, 0));
        // The angle is mapped to 0 to 6. The factor must be whole, or the stripes would not meet
        // where the angle jumps from pi to -pi.
        balloon.Part("Envelope", Attractions.Striped(Coral), static () =>
            Shape.Lathe(32, (1.6f, 3.6f), (3.4f, 6), (5.6f, 9.4f), (6.1f, 12.2f),
                (5.2f, 15.4f), (3, 17.6f), (0, 18.3f))
                .Map(static point => new(6 * (MathF.Atan2(point.Z, point.X) / MathF.Tau + 0.5f), 0)));
        // The ropes end at 4, a little inside the envelope, which opens at 3.6.
        balloon.Part("Basket", Materials.Clay, static () =>
            Shape.Lathe((0, 0), (1.4f, 0, 0.3f), (1.7f, 2, 0.2f), (1.2f, 2), (0, 1.6f)).Paint(Grain)
            .Add(Shape.Torus(1.6f, 0.25f).Paint(Wood).Move(0, 2, 0))
            .Add(Detail.Coarse(static () => Shape.Capsule(new(1.5f, 2, 0), new(1.7f, 4, 0), 0.1f)).Around(4).Paint(Cocoa)));
        // Both tracks return to zero at the end of the 9 seconds, so the loop has no jump, and
        // they share key times, so the balloon leans furthest when it is furthest to the side.
        spot.Animate(Clip.Loop("Drift", 9)
            .Move("Balloon", Vector3.Zero, (2.25f, new(1.2f, 0.9f, 0)), (4.5f, new(0, 1.4f, 0)), (6.75f, new(-1.2f, 0.6f, 0)),
            Vector3.Zero).TurnZ("Balloon", 0, (2.25f, 3), (4.5f, 0), (6.75f, -3), 0));
    }

    /// <summary>The arch through which the path comes in.</summary>
    public static void Gate(SceneObject spot)
    {
        // Height plus angle makes the stripes spiral. Once around adds 0.16 * 2 pi, about 1, a
        // whole repeat, so the seam closes. The mapping comes before the move because the angle is
        // taken about the post's own axis.
        spot.Part("Posts", Attractions.Striped(Rose), static () => Shape.Lathe(16, (0, 0), (1.1f, 0), (1.1f, 9.4f), (0, 9.4f))
            .Map(static point => new(0, 0.36f * point.Y + 0.16f * MathF.Atan2(point.Z, point.X))).Move(7.6f, 0, 0).AndMirrored());
        // The lamps follow the curve of the arch at z = 1.15, just within its radius of 1.2, so
        // they sit half sunk in its front. The half step in (i + 0.5) / 7 keeps them off both
        // ends.
        spot.Part("Arch", Materials.Clay, static () => Shape.Ball(1.5f).Paint(Sunshine).Move(7.6f, 10.2f, 0).AndMirrored()
            .Add(Shape.Sweep([new(7.4f, 9.8f, 0), new(4.2f, 12.6f, 0), new(0, 13.7f, 0), new(-4.2f, 12.6f, 0),
                new(-7.4f, 9.8f, 0)], 1.2f).Paint(Lilac))
            .Add(Shape.Many(7, static i => Shape.Ball(0.5f, 0.5f, 0.5f, segments: 8).Paint(i % 2 == 0 ? Enamel : Sunshine)
                .Move(Shape.CurveAt([new(7.4f, 9.8f, 1.15f), new(4.2f, 12.6f, 1.15f), new(0, 13.7f, 1.15f),
                    new(-4.2f, 12.6f, 1.15f), new(-7.4f, 9.8f, 1.15f)],
                    (i + 0.5f) / 7))))
            .Add(Shape.Extrude(Outline.Star(5, 2.4f, 1.2f, 0.3f), 1).Turn(90, 0, 0).Paint(Sunshine).Move(0, 16.2f, 0)));
    }

    /// <summary>
    /// The water is only painted on the meadow, so the duck is lowered by 0.3 to seem afloat.
    /// </summary>
    public static void Duck(SceneObject spot) =>
        spot.Part("Duck", Materials.Enamel, static () => Detail.Coarse(Creatures.RubberDuck).Scale(0.66f)).At(-6, -0.3f, 0.6f)
            .Turned(0, 40, 0);

    /// <summary>Strings of pennants from the top of the merry-go-round to four posts.</summary>
    public static void Garlands(SceneObject spot) => spot.Part("Garlands", Materials.Clay, static () => Shape.Join(
        ((Vector3[])[new(15.5f, 8, 7), new(-15.5f, 8, 7), new(14, 8, -9), new(-14, 8, -9)]).Select(Garland))).WithoutShadow();

    /// <summary>
    /// The number of the string shifts the colours, so each string starts with a different one.
    /// </summary>
    static Shape Garland(Vector3 post, int number)
    {
        const int Flags = 7;
        Color[] colors = [Coral, Sunshine, Mint, Sky, Lilac];
        // This height meets the pole of the roof's finial, which spans about 18.8 to 21.6 after
        // the ride's scale of 0.88.
        var top = new Vector3(0, 20.5f, 0);
        // Lowering the midpoint by 2.6 makes the string sag.
        Vector3[] curve = [top, Vector3.Lerp(top, post, 0.5f) - new Vector3(0, 2.6f, 0), post];
        return Detail.Coarse(() =>
            Shape.Capsule(post.WithY(0), post, 0.35f).Paint(Enamel).Add(Shape.Ball(0.7f).Paint(Brass).Move(post))
            .Add(Shape.Sweep(curve, 0.13f).Paint(Enamel))
            .Add(Shape.Many(Flags, i => Shape.Extrude([(-0.95f, 0), (0.95f, 0), (0, 2)], 0.2f).Turn(90, 0, 0)
                .Paint(colors[(i + number) % colors.Length]).Turn(0, float.RadiansToDegrees(MathF.Atan2(-post.Z, post.X)), 0)
                .Move(Shape.CurveAt(curve, (i + 1.6f) / (Flags + 1.4f))))));
    }
}
