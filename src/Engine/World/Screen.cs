namespace Kelu.Engine;

/// <summary>
/// The picture that the player sees: 640 units high and at least 852 wide, whatever the window. Its middle has the same place in
/// every window, and a wider one shows more at both sides. At 16:9, places count from the lower left corner.
/// </summary>
public static class Screen
{
    public const float Height = 640;

    public static readonly Vector2 Middle = new(568, 320);

    public static float Width => World.Current.PictureSize.Width / PixelsPerUnit;

    public static Rect Area => Rect.Around(Middle, new(Width, Height));

    public static float PixelsPerUnit => World.Current.PictureSize.Height / Height;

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

    /// <summary>The place at which a pixel of the window lies, given from the lower left.</summary>
    public static Vector2 At(Vector2 pixel)
    {
        var (width, height) = World.Current.WindowSize;
        return Middle + (pixel - new Vector2(width, height) / 2) / PixelsPerUnit;
    }
}
