namespace Kelu.Engine;

/// <summary>Takes pictures of the screen. Call it at the end of a frame, when everything has moved.</summary>
public sealed class ScreenCapture : WorldService
{
    /// <summary>
    /// Set by the window: draws the frame and copies the area whose lower left pixel in the picture is given into the texture.
    /// </summary>
    public Action<int, int, Texture>? Source { get; set; }

    /// <summary>An opaque picture of the screen, pixel by pixel. Without a window it is plain white.</summary>
    /// <param name="area">Of a part of it.</param>
    public static Texture Read(Rect? area = null)
    {
        Rect part = area ?? Screen.Area;
        var (size, corner) = (InPixels(part.Size), InPixels(part.Min - Screen.Area.Min));
        Texture picture = Texture.Plain("Screen", (int)size.X, (int)size.Y, Color.White);
        World.Current.Service<ScreenCapture>().Source?.Invoke((int)corner.X, (int)corner.Y, picture);
        return picture;

        static Vector2 InPixels(Vector2 units) => Vector2.Round(units * Screen.PixelsPerUnit);
    }
}
