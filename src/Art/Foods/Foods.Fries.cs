using static Kelu.Art.Palette;

namespace Kelu.Art;

public static partial class Foods
{
    const float FryThickness = 1.15f;

    /// <summary>A raw potato stick along x with its middle at the origin, 5.6 to 7.6 long; one seed is one stick.</summary>
    public static Shape Fry(int seed = 0)
    {
        float length = 5.6f + 2 * Shape.Jitter(seed, 3);
        return Detail.Coarse(() => Shape.Box(length, FryThickness, FryThickness, 0.2f))
            .Paint(point => Color.Lerp(PotatoFlesh, Butter, 0.7f * Maths.SmoothStep(0.3f, 0.5f, MathF.Abs(point.X) / length)));
    }

    /// <summary>Fries that lie criss-cross, highest in the middle.</summary>
    public static Shape FryHeap(int count, float radius, float height, int seed = 0) => Shape.Many(count, i =>
    {
        var place = Shape.Spread(i, count, radius);
        float dome = 1 - place.LengthSquared() / (radius * radius);
        return Fry(i + seed).Turn(0, 0, 24 * Shape.Jitter(i, seed) - 12).Turn(0, 360 * Shape.Jitter(i, seed + 1), 0)
            .Move(place.WithY(FryThickness / 2 + height * dome * (0.45f + 0.55f * Shape.Jitter(i, seed + 2))));
    });
}
