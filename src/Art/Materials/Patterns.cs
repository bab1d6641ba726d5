using SkiaSharp;

namespace Kelu.Art;

/// <summary>
/// Paints the picture of a surface in a given colour, on a square canvas of <see cref="Patterns.Side"/> pixels.
/// </summary>
public delegate void Pattern(SKCanvas canvas, Color color);

/// <summary>The pictures of surfaces that come in many colours: paint, wood, cloth, tiles.</summary>
public static class Patterns
{
    public const int Side = 256;

    static readonly SharedCache<(Pattern, string, Color), Texture> Known = new(Pictures.PixelBytesKept, Pictures.PixelBytes);

    /// <summary>
    /// The pattern as a repeating picture, made once. Recolouring finds a model's colour slots by the picture's name.
    /// </summary>
    public static Texture Picture(Pattern pattern, string name, Color color) => Known.Get((pattern, name, color), _ =>
    {
        var side = pattern == Plain ? 4 : Side;
        return new Texture(name, side, side, canvas => pattern(canvas, color)) { Wrap = TextureWrap.Repeat, Mipmaps = true };
    });

    public static void Plain(SKCanvas canvas, Color color) => canvas.Clear(Skia(color));

    public static void WoodGrain(SKCanvas canvas, Color color)
    {
        Plain(canvas, color);
        Grain(canvas, color);
    }

    /// <summary>Strips of lighter and darker wood, glued together as in a good cutting board.</summary>
    public static void GluedWood(SKCanvas canvas, Color color)
    {
        const int strips = 5;
        const float depth = Side / (float)strips;
        for (var i = 0; i < strips; i++)
        {
            using var strip = Brush(i % 2 == 0 ? color.Lighter(0.13f) : color.Darker(0.05f));
            using var seam = Brush(color.Darker(0.3f).WithAlpha(0.45f), blur: 0.6f);
            canvas.DrawRect(0, i * depth, Side, depth, strip);
            if (i > 0) canvas.DrawRect(0, i * depth - 0.8f, Side, 1.6f, seam);
        }

        Grain(canvas, color);
    }

    /// <summary>Four painted floorboards.</summary>
    public static void Boards(SKCanvas canvas, Color color)
    {
        const int boards = 4, width = Side / boards;
        using var gap = Brush(color.Darker(0.16f));
        using var edge = Brush(color.Lighter(0.7f).WithAlpha(0.6f));
        for (var i = 0; i < boards; i++)
        {
            using var paint = Brush(color.Lighter(0.12f + 0.1f * (i * 3 % boards)));
            canvas.DrawRect(0, i * width, Side, width, paint);
            canvas.DrawRect(0, i * width + 3, Side, 2, edge);
            canvas.DrawRect(0, i * width, Side, 2.5f, gap);
            canvas.DrawRect((i * 97 + 30) % Side, i * width, 2.5f, width, gap);
        }
    }

    /// <summary>Four courses of bricks in pale joints.</summary>
    public static void Bricks(SKCanvas canvas, Color color)
    {
        const int courses = 4, height = Side / courses, length = Side / 2, joint = 4;
        Plain(canvas, color.Lighter(0.5f));
        for (var i = 0; i < 3 * courses; i++)
        {
            int course = i / 3, left = i % 3 * length - course % 2 * length / 2;
            using var edge = Brush(color.Darker(0.16f));
            using var face = Brush(color.Lighter(0.16f * Shape.Jitter(i % 3 == 2 ? i - 2 : i)));
            canvas.DrawRoundRect(left + joint, course * height + joint, length - 2 * joint, height - 2 * joint, 7, 7, edge);
            canvas.DrawRoundRect(left + joint, course * height + joint, length - 2 * joint, height - 2 * joint - 5, 7, 7, face);
        }
    }

    /// <summary>Half in the colour, half in cream.</summary>
    public static void Stripe(SKCanvas canvas, Color color)
    {
        Plain(canvas, Palette.Enamel);
        using var brush = Brush(color);
        canvas.DrawRect(0, 0, Side / 2, Side, brush);
    }

    public static void Gingham(SKCanvas canvas, Color color)
    {
        Plain(canvas, Palette.Enamel);
        using var brush = Brush(color.WithAlpha(0.42f));
        canvas.DrawRect(Side / 4, 0, Side / 2, Side, brush);
        canvas.DrawRect(0, Side / 4, Side, Side / 2, brush);
    }

    /// <summary>Coarse grains of the colour, strewn on white.</summary>
    public static void Grains(SKCanvas canvas, Color color)
    {
        const int grains = 130;
        Plain(canvas, Color.White);
        for (var i = 0; i < grains; i++)
        {
            using var brush = Brush(color.WithAlpha(0.5f + 0.5f * Shape.Jitter(i, 4)));
            canvas.Save();
            canvas.Translate(10 + (Side - 20) * Shape.Jitter(i, 1), 10 + (Side - 20) * Shape.Jitter(i, 2));
            canvas.RotateDegrees(360 * Shape.Jitter(i, 3));
            canvas.DrawOval(0, 0, 2 + 2.5f * Shape.Jitter(i, 5), 1.5f + 1.5f * Shape.Jitter(i, 6), brush);
            canvas.Restore();
        }
    }

    /// <summary>A dusting of the colour, thicker in some places, through which the ground shows.</summary>
    public static void Powder(SKCanvas canvas, Color color)
    {
        const int clouds = 34, grains = 420;
        canvas.Clear(SKColors.Transparent);
        for (var i = 0; i < clouds + grains; i++)
        {
            bool isCloud = i < clouds;
            using var brush = Brush(color.WithAlpha(isCloud ? 0.42f : 0.85f), blur: isCloud ? 9 : 0.6f);
            float size = isCloud ? 14 + 16 * Shape.Jitter(i, 3) : 0.9f + 1.5f * Shape.Jitter(i, 3);
            canvas.DrawCircle(14 + (Side - 28) * Shape.Jitter(i, 1), 14 + (Side - 28) * Shape.Jitter(i, 2), size, brush);
        }
    }

    /// <summary>One soft tile in its joint.</summary>
    public static void Tile(SKCanvas canvas, Color color)
    {
        const float gap = 6, corner = 34, face = Side - 2 * gap;
        Plain(canvas, Palette.Joint);
        using var lip = Brush(color * Color.Hex(0xD8EAE8));
        canvas.DrawRoundRect(gap, gap + 3, face, face - 2, corner, corner, lip);
        using var glaze = Brush(Color.White);
        using var gradient = SKShader.CreateLinearGradient(
            new SKPoint(0, 0), new SKPoint(0, Side), [Skia(color.Lighter(0.28f)), Skia(color)], SKShaderTileMode.Clamp);
        glaze.Shader = gradient;
        canvas.DrawRoundRect(gap, gap, face, face - 4, corner, corner, glaze);
        using var shine = Brush(color.Lighter(0.75f).WithAlpha(0.75f), blur: 3);
        canvas.DrawRoundRect(42, 21, 146, 7, 4, 4, shine);
    }

    /// <summary>Four tiles, two by two: two in the colour and two paler ones.</summary>
    public static void Checks(SKCanvas canvas, Color color)
    {
        const int Size = Side / 2, Gap = 3;
        Plain(canvas, color.Lighter(0.8f));
        for (int i = 0; i < 4; i++)
        {
            using var glaze = Brush(i is 0 or 3 ? color : color.Lighter(0.55f));
            canvas.DrawRoundRect(i % 2 * Size + Gap, i / 2 * Size + Gap, Size - 2 * Gap, Size - 2 * Gap, 12, 12, glaze);
        }
    }

    static void Grain(SKCanvas canvas, Color color)
    {
        const int lines = 15;
        for (var i = 0; i < lines; i++)
        {
            using var brush = Brush((i % 3 == 0 ? color.Lighter(0.35f) : color.Darker(0.2f)).WithAlpha(0.5f), blur: 1);
            var length = 40 + 60 * Shape.Jitter(i, 1);
            canvas.DrawOval(Side * Shape.Jitter(i, 2), (i + 0.5f) * Side / lines, length, 1.5f + 2 * Shape.Jitter(i, 3), brush);
        }
    }

    /// <summary>A smooth fill, soft at its edge if <paramref name="blur"/> is given. The caller disposes of it.</summary>
    internal static SKPaint Brush(Color color, float blur = 0) => new()
    {
        IsAntialias = true,
        Color = Skia(color),
        MaskFilter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null,
    };

    internal static SKColor Skia(Color color) => (SKColor)new SKColorF(color.R, color.G, color.B, color.A);
}
