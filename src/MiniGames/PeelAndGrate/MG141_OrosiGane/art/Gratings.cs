using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG141;

/// <summary>What is grated, standing on y = 0, and what becomes of it.</summary>
static class Gratings
{
    public static readonly Color GingerFlesh = Color.Lerp(Butter, PaleLeaf, 0.25f);
    public static readonly Color GarlicFlesh = EggCream;

    static readonly Color Rind = Yolk, Cheese = Sunshine;

    /// <summary>A chunk with holes, which were bubbles.</summary>
    public static Shape CheeseBlock()
    {
        const float side = 4;
        Vector3[] bubbles = [new(-2.2f, 4.6f, 1), new(0.4f, 3, 1.3f), new(2.6f, 4.9f, 0.7f), new(-1.5f, 1.6f, 0.7f), new(2.2f, 1.2f, 0.9f)];
        Shape Holes(int face) => Shape.Many(bubbles.Length, i =>
            Shape.Ball(bubbles[i].Z, 0.9f * bubbles[i].Z, 0.1f, segments: 12).Move(bubbles[i].X * (face % 2 == 0 ? 1 : -1), bubbles[i].Y, side))
            .Paint(point => Color.Lerp(Rind.Darker(0.05f), Rind.Darker(0.4f), Maths.SmoothStep(0, 6, point.Y))).Turn(0, 90 * face, 0);
        return Shape.Box(2 * side, 6.4f, 2 * side, 0.6f).Move(0, 3.2f, 0).Paint(point => point.Y > 6 ? Rind : Cheese).Add(Shape.Many(4, Holes));
    }

    public static Shape CheeseShred(int seed) => Shape.Sweep(
            [new(-1.5f, 0, 0), new(-0.5f, 0.25f, 0.3f * Shape.Jitter(seed)), new(0.6f, 0, -0.3f), new(1.5f, 0.3f, 0.2f)],
            _ => 0.3f, flatness: 0.5f, steps: 4, segments: 4).Paint(seed % 2 == 0 ? Cheese : Butter);

    /// <summary>The fuller the bowl is, the further up and out it reaches.</summary>
    public static Shape CheeseHeap(int look) => look == 0
        ? new Shape()
        : Shape.Many(3, i => CheeseShred(i).Scale(1.4f).Heap(11 + 6 * look, 3.7f + 0.8f * look, 1 + 0.7f * look, seed: 7 * i + look)
            .Turn(0, 97 * i, 0)).Add(Shape.Ball(3.4f + 0.8f * look, 0.8f + 0.6f * look, 3.4f + 0.8f * look, segments: 20).Paint(Cheese.Darker(0.15f)))
            .Move(0, 0.3f + 0.75f * look, 0);

    /// <summary>A knobbly root, cut where it touches the grater and where pieces were broken off.</summary>
    public static Shape GingerRoot()
    {
        const float BrokenOffAt = 4.1f;
        var skin = Color.Lerp(Dough, Grain, 0.45f);
        static Shape Finger(float x, float y, float toX, float toY, float girth, float z = 0) =>
            Shape.Capsule(new(x, y, 0), new(toX, toY, z), girth, 0.85f * girth);
        return Finger(0, 1.5f, 0.3f, 3.4f, 2.1f).Add(Finger(0.5f, 3, 3.4f, 3.3f, 1.75f, 0.5f)).Add(Finger(-0.3f, 3.2f, -2.7f, 4.9f, 1.7f))
            .Add(Finger(2.7f, 3.8f, 3.1f, 5.2f, 1.1f)).Add(Finger(-2.6f, 4.8f, -4.3f, 4.1f, 1)).Wobble(0.03f)
            .Paint(point => skin.Darker(0.4f * Maths.SmoothStep(0.82f, 1, Maths.Sin(330 * (point.X + 0.4f * point.Y)))))
            .Deform(point => new(Math.Min(point.X, BrokenOffAt), Math.Max(point.Y, 0.3f), point.Z))
            .Add(Shape.Cylinder(1.9f, 0.35f).Paint(GingerFlesh))
            .Add(Shape.Cylinder(1.25f, 0.1f, 0).Paint(GingerFlesh).Turn(0, 0, -90).Move(BrokenOffAt, 3.3f, 0.5f)).Scale(1.25f);
    }

    public static Shape GarlicBulb() => Foods.Garlic.Whole().Scale(1.9f).Move(0, 3.8f, 0);

    /// <summary>Wet gratings that gather at the near end of the grater.</summary>
    public static Shape Pulp(Color color, int look) => look == 0
        ? new Shape()
        : Shape.Ball(0.9f, 0.6f, 0.8f, segments: 8).Paint(color).Heap(10 + 12 * look, 1.6f + 0.75f * look, 0.5f * look, seed: look)
            .Add(Shape.Ball(1.8f + 0.8f * look, 0.5f + 0.35f * look, 1.5f + 0.5f * look).Paint(color.Darker(0.12f)))
            .Scale(1.25f, 1, 0.7f).Move(0, 0.4f, 8);
}
