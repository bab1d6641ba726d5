namespace Kelu.Game;

/// <summary>A place on the screen that is kept free for an advert of the publisher.</summary>
public sealed class AdvertArea : Component
{
    public Vector2 Size;

    public static SceneObject Reserve(SceneObject parent, float width, float height, Vector3 place) =>
        parent.AddChild("AdvertArea", place).Add(new AdvertArea { Size = new(width, height) }).Object;

    /// <summary>Where it is, in pixels from the screen's upper left corner.</summary>
    public (int Width, int Height, int X, int Y) OnScreen()
    {
        var (one, other) = (Pixel(-Size / 2), Pixel(Size / 2));
        var (low, high) = (Vector2.Min(one, other), Vector2.Max(one, other));
        return ((int)(high.X - low.X), (int)(high.Y - low.Y), (int)low.X, (int)(World.Current.PictureSize.Height - high.Y));
    }

    // Whole pixels must survive the rounding errors of the way there.
    Vector2 Pixel(Vector2 corner) =>
        Vector2.Round(16 * Screen.PixelsPerUnit
            * (Camera.Showing(Object.Layer)!.WorldToScreen(Object.PointToWorld(corner.WithZ(0))).XY - Screen.Area.Min)) / 16;
}
