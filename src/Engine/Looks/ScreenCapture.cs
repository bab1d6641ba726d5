namespace Kelu.Engine;

/// <summary>Takes pictures of the screen. Call it at the end of a frame, when everything has moved.</summary>
public sealed class ScreenCapture : WorldService
{
    /// <summary>
    /// Set by the window: draws the frame and copies the area whose lower left pixel is given into the texture.
    /// </summary>
    public Action<int, int, Texture>? Source { get; set; }

    /// <summary>An opaque picture of an area given in pixels. Without a window it is plain white.</summary>
    public static Texture Read(Rect area)
    {
        Texture picture = Texture.Plain("Screen", (int)MathF.Round(area.Width), (int)MathF.Round(area.Height), Color.White);
        World.Current.Service<ScreenCapture>().Source?.Invoke((int)MathF.Round(area.X), (int)MathF.Round(area.Y), picture);
        return picture;
    }
}
