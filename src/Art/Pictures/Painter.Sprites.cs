using System.Reflection;
using SkiaSharp;

namespace Kelu.Art;

public sealed partial class Painter
{
    const float UsualPixelsPerUnit = 2;

    /// <summary>How much is painted of a long sprite's middle, in units.</summary>
    const float PaintedMiddle = 8;

    static readonly SharedCache<(string, float, float, MethodInfo, object?), Sprite> Made =
        new(2 * Pictures.PixelBytesKept, Pictures.PixelBytes);

    /// <summary>
    /// A sprite that is made once and painted when it is first drawn. Whatever else than name and size changes what
    /// <paramref name="paint"/> draws must be given as <paramref name="variant"/>, for example a tuple of its arguments.
    /// </summary>
    public static Sprite Sprite(
        string name, float width, float height, Action<Painter> paint, object? variant = null,
        float pixelsPerUnit = UsualPixelsPerUnit) =>
        Made.Get((name, width, height, paint.Method, variant),
            _ => new Sprite(name, Texture(name, width, height, paint, pixelsPerUnit), new Vector2(width, height)));

    /// <summary>
    /// A sprite that is alike all along its middle. Of that only a little is painted, and stretched, which spares a wide board
    /// most of its memory.
    /// </summary>
    /// <param name="end">How far from the left and from the right the picture still changes.</param>
    /// <param name="paint">Draws it in the width that it is given.</param>
    public static Sprite LongSprite(
        string name, float width, float height, float end, Action<Painter, float> paint, object? variant = null,
        float pixelsPerUnit = UsualPixelsPerUnit) =>
        Made.Get((name, width, height, paint.Method, variant), _ =>
        {
            float painted = Math.Min(width, MathF.Ceiling(2 * end + PaintedMiddle));
            var picture = Sprite(name, painted, height, p => paint(p, painted), (paint.Method, variant), pixelsPerUnit);
            return painted == width ? picture
                : picture with { Size = new(width, height), Ends = (end / width, end / painted) };
        });

    /// <summary>A new texture for a model's surface. It is not cached: keep it in a static field.</summary>
    public static Texture Texture(
        string name, float width, float height, Action<Painter> paint, float pixelsPerUnit = UsualPixelsPerUnit,
        bool mipmaps = false)
    {
        int columns = (int)MathF.Ceiling(width * pixelsPerUnit);
        int rows = (int)MathF.Ceiling(height * pixelsPerUnit);
        return new Texture(name, columns, rows, canvas => Paint(canvas, columns, rows, width, height, paint))
        {
            Mipmaps = mipmaps,
        };
    }

    /// <summary>Paints onto a canvas of so many pixels as if it were a sprite of the given size.</summary>
    internal static void Paint(SKCanvas canvas, int columns, int rows, float width, float height, Action<Painter> paint)
    {
        canvas.Translate(columns / 2f, rows / 2f);
        canvas.Scale(columns / width, -rows / height);
        paint(new Painter(canvas, width, height));
    }
}
