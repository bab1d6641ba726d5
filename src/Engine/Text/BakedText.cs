using SkiaSharp;

namespace Kelu.Engine;

/// <summary>A text as a texture, which is painted when it is first drawn.</summary>
internal sealed class BakedText : IShared
{
    const float LongestSide = 4096;

    readonly Texture? texture;

    // Seen from the upper left corner of the text's block, y up.
    readonly Rect area;

    public BakedText(TextLayout layout, TextStyle style, TextLayers layers, float pixelsPerUnit)
    {
        var ink = layout.InkBounds(style);
        if (ink.Width <= 0 || ink.Height <= 0)
            return;
        pixelsPerUnit = MathF.Min(pixelsPerUnit, (LongestSide - 8) / MathF.Max(ink.Width, ink.Height));
        ink.Inflate(2 / pixelsPerUnit, 2 / pixelsPerUnit);
        var pixels = SKRectI.Ceiling(SKRect.Create(ink.Width * pixelsPerUnit, ink.Height * pixelsPerUnit));
        texture = new Texture("Text", pixels.Width, pixels.Height, canvas =>
        {
            canvas.Scale(pixelsPerUnit);
            canvas.Translate(-ink.Left, -ink.Top);
            layout.Draw(canvas, style, layers);
        });
        var size = texture.Size / pixelsPerUnit;
        area = new Rect(ink.Left, -ink.Top - size.Y, size.X, size.Y);
    }

    public long Bytes => texture == null ? 1024 : 4L * texture.Width * texture.Height;

    public void AddTo(QuadList quads, Vector2 upperLeft, float scale, Color color)
    {
        if (texture != null)
            quads.Add(
                texture, Rect.Between(upperLeft + area.Min * scale, upperLeft + area.Max * scale), QuadList.WholeTexture, color);
    }
}
