using SkiaSharp;

namespace Kelu.Engine;

/// <summary>Hands the engine's colours to Skia.</summary>
public static class SkiaColors
{
    public static SKColor ToSkia(this Color color)
    {
        Color32 bytes = color;
        return new SKColor(bytes.R, bytes.G, bytes.B, bytes.A);
    }
}
