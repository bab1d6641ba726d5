/*
 * Builds ginger and garlic as they are before grating, and the gratings of cheese and of wet food,
 * out of simple solids. Both kinds of heap follow one plan: a darker core with small pieces heaped
 * around it, all growing with the number of the look. Nothing is kept between calls.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG141;

/// <summary>What is grated, standing on y = 0, and what becomes of it.</summary>
static class Gratings
{
    public static readonly Color GingerFlesh = Color.Lerp(Butter, PaleLeaf, 0.25f);
    public static readonly Color GarlicFlesh = EggCream;

    static readonly Color Cheese = Sunshine;

    public static Shape CheeseShred(int seed) => Shape.Sweep(
            [new(-1.5f, 0, 0), new(-0.5f, 0.25f, 0.3f * Shape.Jitter(seed)), new(0.6f, 0, -0.3f), new(1.5f, 0.3f, 0.2f)],
            _ => 0.3f, flatness: 0.5f, steps: 4, segments: 4)
        .Scale(1.4f).Paint(seed % 2 == 0 ? Cheese : Butter);

    /// <summary>The fuller the bowl is, the further up and out it reaches.</summary>
    public static Shape CheeseHeap(int look)
    {
        // Look 0 gives a radius of 3.5, look 3 one of 5.9. The shreds take the same radius plus
        // 0.2, so a change here moves core and shreds together.
        float radius = 3.5f + 0.8f * look;
        var core = Shape.Ball(radius, 0.8f + 0.6f * look, radius, segments: 20).Paint(Cheese.Darker(0.15f));
        return Shape.Many(3, Shreds).Add(core).Move(0, 0.3f + 0.75f * look, 0);

        Shape Shreds(int i) =>
            CheeseShred(i).Heap(11 + 6 * look, radius + 0.2f, 1 + 0.7f * look, seed: 7 * i + look).Turn(0, 97 * i, 0);
    }

    /// <summary>Cut where it touches the grater.</summary>
    public static Shape GingerRoot()
    {
        // The root is tilted and lowered before Deform lifts all points below 0.3 to that height,
        // so the cut comes out level. The disc is added afterwards to cover it.
        var cut = Shape.Cylinder(1, 0.35f).Scale(3.2f, 1, 1.9f).Paint(GingerFlesh);
        return Foods.GingerRoot().Turn(-32, 0, 0).Move(0, -0.8f, 1.2f)
            .Deform(point => point with { Y = Math.Max(point.Y, 0.3f) }).Add(cut).Scale(1.35f);
    }

    public static Shape GarlicBulb() => Foods.Garlic.Whole().Scale(1.9f).Move(0, 3.8f, 0);

    /// <summary>Wet gratings.</summary>
    public static Shape Pulp(Color color, int look)
    {
        var core = Shape.Ball(1.8f + 0.8f * look, 0.5f + 0.35f * look, 1.5f + 0.5f * look).Paint(color.Darker(0.12f));
        return Shape.Ball(0.9f, 0.6f, 0.8f, segments: 8).Paint(color)
            .Heap(10 + 12 * look, 1.6f + 0.75f * look, 0.5f * look, seed: look)
            .Add(core).Scale(1.25f, 1, 0.7f);
    }
}
