namespace Kelu.Art;

/// <summary>How finely round things are divided: just enough to look round from the usual camera distance.</summary>
public static class Detail
{
    const float PixelsPerUnit = 24f;

    [ThreadStatic]
    static bool s_isCoarse;

    /// <summary>Beyond the real size.</summary>
    [ThreadStatic]
    static float s_enlargement;

    /// <summary>How finely things are divided now. The same recipe gives another mesh for each.</summary>
    internal static (bool, float) Level => (s_isCoarse, s_enlargement);

    /// <summary>Models something with about half the triangles, for the background or for what comes in great numbers.</summary>
    public static T Coarse<T>(Func<T> recipe)
    {
        var before = s_isCoarse;
        s_isCoarse = true;
        try
        {
            return recipe();
        }
        finally
        {
            s_isCoarse = before;
        }
    }

    /// <summary>Makes something small so many times larger, and as smooth as its new size needs.</summary>
    public static Shape Enlarged(float size, Func<Shape> recipe) => ShownAt(size, recipe).Scale(size);

    /// <summary>
    /// Builds what is shown at so many times its usual size, as smooth as that needs. It may hold meshes and models.
    /// </summary>
    public static T ShownAt<T>(float size, Func<T> build)
    {
        float before = s_enlargement;
        s_enlargement = size - 1;
        try
        {
            return build();
        }
        finally
        {
            s_enlargement = before;
        }
    }

    /// <summary>Segments around a circle that keep its outline within a pixel. Always a multiple of two.</summary>
    public static int Around(float radius)
    {
        var (fineness, most) = s_isCoarse ? (0.9f, 24) : (1.25f, 44);
        float half = fineness * MathF.Sqrt(radius * (1 + s_enlargement) * PixelsPerUnit);
        return Math.Clamp(2 * (int)MathF.Round(half), 6, most);
    }

    /// <summary>Segments for what needs more of them than its size tells, such as an eye.</summary>
    internal static int Usually(int segments) => 2 * (int)MathF.Round(segments * MathF.Sqrt(MathF.Min(1 + s_enlargement, 1)) / 2);

    /// <summary>Steps in a rounded corner.</summary>
    public static int Fillet(float radius) => radius switch
    {
        >= 2f => s_isCoarse ? 4 : 8,
        >= 0.8f => s_isCoarse ? 2 : 4,
        _ => s_isCoarse && radius < 0.4f ? 1 : 2,
    };

    /// <summary>Of a finely divided surface.</summary>
    internal static int Of(int segments) => s_isCoarse ? segments / 2 : segments;

    /// <summary>Steps of a swept curve from one of its points to the next.</summary>
    internal static int Span => s_isCoarse ? 3 : 4;

    /// <summary>Rings in the round end of a swept curve.</summary>
    internal static int Cap(float radius) => s_isCoarse || radius < 0.45f ? 2 : 3;
}
