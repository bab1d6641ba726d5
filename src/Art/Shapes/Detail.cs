namespace Kelu.Art;

/// <summary>How finely round things are divided: just enough to look round from the usual camera distance.</summary>
public static class Detail
{
    const float PixelsPerUnit = 24f;

    /// <summary>Segments around a circle that keep its outline within a pixel. Always a multiple of two.</summary>
    public static int Around(float radius) => Math.Clamp(2 * (int)MathF.Round(1.4f * MathF.Sqrt(radius * PixelsPerUnit)), 6, 48);

    /// <summary>Steps in a rounded corner.</summary>
    public static int Fillet(float radius) => radius switch
    {
        >= 2f => 6,
        >= 0.8f => 4,
        >= 0.25f => 3,
        _ => 2,
    };
}
