/*
 * Builds a resting screen across the far end of the road. Build hangs a pleated curtain, posts and
 * flowering hedges on one node, so their shapes are measured from the gate's place. Posts and
 * hedges are modelled on one side and mirrored to the other.
 */
namespace Kelu.MiniGames.MG636;

/// <summary>
/// The gate through whose curtain the road comes. It keeps the place behind time, letters and score free.
/// </summary>
static class ParkGate
{
    /// <summary>
    /// Child.GrowsFrom has the same z as Place, so that children begin to grow at the curtain; move
    /// both together.
    /// </summary>
    const float Place = -86, Height = 52, HalfWidth = 78, FoldWidth = 13, FoldDepth = 2.2f;

    static readonly Color Cloth = Palette.Rgb(0xFFD3DC), Post = Palette.Rgb(0xFFF8F2), Hedge = Palette.Rgb(0x8FCB78);

    public static void Build(SceneObject parent)
    {
        var gate = parent.AddChild("Gate", new(0, 0, Place));
        gate.Part("Curtain", Materials.Clay, Curtain).WithoutShadow();
        gate.Part("Posts", Materials.Clay, static () =>
            Shape.Cylinder(4, Height, 1).Move(HalfWidth, 0, 2).AndMirrored().Paint(Post)).WithoutShadow();
        gate.Part("Hedge", Materials.Clay, Hedges).WithoutShadow();
    }

    /// <summary>
    /// The cosine takes degrees, so a fold repeats every 13 units, 12 times over the width of 156.
    /// The cloth is lightened by 0 in the valleys and up to 0.24 on the ridges.
    /// </summary>
    static Shape Curtain() => Shape.Surface(120, 2, static (across, up) =>
    {
        float x = (1 - 2 * across) * HalfWidth;
        return new(x, Height * up, FoldDepth * Maths.Cos(360 * x / FoldWidth));
    }).Paint(static point => Cloth.Lighter(0.12f * (point.Z / FoldDepth + 1)));

    /// <summary>
    /// The hedge's front face is at z = -4 + 6 = 2, so blossoms centred at 2.4 stick out of it.
    /// </summary>
    static Shape Hedges() => Detail.Coarse(static () => Shape.Box(110, Height, 12, 5).Move(HalfWidth + 60, Height / 2, -4)
            .Paint(Hedge)
        .Add(Shape.Many(16, static i => Shape.Ball(3.4f, 3.4f, 1.6f)
            .Move(HalfWidth + 12 + 6 * i, 6 + 34 * Shape.Jitter(i, 3), 2.4f)
            .Paint(i % 3 == 0 ? Palette.Enamel : Palette.Rose.Lighter(0.2f * Shape.Jitter(i, 5)))))
        .AndMirrored());
}
