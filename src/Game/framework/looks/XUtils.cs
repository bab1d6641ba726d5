namespace Kelu.Game;

/// <summary>Two small helps for pictures that come as textures.</summary>
public static class XUtils
{
    const float PixelsPerUnit = 100;

    public static Sprite ConvertToSprite(Texture texture) => new(texture, PixelsPerUnit);

    /// <summary>Whether a point of the screen lies on an image, as the camera of its layer shows it.</summary>
    public static bool OnImageRectClick(SpriteRenderer image, Vector2 position)
    {
        if (Camera.Showing(image.Object.Layer) is not { } camera) return false;
        var ray = camera.ScreenRay(position);
        var from = image.Object.PointFromWorld(ray.Origin);
        var way = image.Object.PointFromWorld(ray.Origin + ray.Direction * camera.Far) - from;
        return way.Z != 0 && image.Area.Contains((from - way * (from.Z / way.Z)).XY);
    }
}
