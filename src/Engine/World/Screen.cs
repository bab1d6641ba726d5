namespace Kelu.Engine;

/// <summary>The picture that the player sees, in pixels. Its origin is the bottom left corner.</summary>
public static class Screen
{
    public static int Width => World.Current.ScreenSize.Width;

    public static int Height => World.Current.ScreenSize.Height;

    public static Vector2 Size => new(Width, Height);

    /// <inheritdoc cref="World.VerticalSyncCount"/>
    public static int VerticalSyncCount
    {
        get => World.Current.VerticalSyncCount;
        set => World.Current.VerticalSyncCount = value;
    }

    /// <summary>
    /// Whether something hides the whole picture, such as a closed curtain. What takes long is best done then, for nobody
    /// notices.
    /// </summary>
    public static bool IsCovered
    {
        get => World.Current.IsScreenCovered;
        set => World.Current.IsScreenCovered = value;
    }

    /// <summary>The window counts as a hand-held screen two inches high, so that lengths in inches grow with it.</summary>
    public static float DotsPerInch => Math.Min(Width, Height) / 2f;
}
