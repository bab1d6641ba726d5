using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>The patterns of costumes.</summary>
public enum Print { Plain, Dots, Stripes, Checks, Hearts, Stars, Flowers }

/// <summary>A fabric: a ground colour, perhaps with a print. Any colour converts to a plain one.</summary>
public readonly record struct Cloth(Color Ground, Print Print = Print.Plain, Color Ink = default)
{
    const float PixelsPerUnit = 7;

    static readonly SharedCache<(string, object), Texture> Known = new(Pictures.PixelBytesKept, Pictures.PixelBytes);

    public static implicit operator Cloth(Color ground) => new(ground);

    /// <summary>A picture of one colour, in the form that is quickest to draw.</summary>
    public static Texture Dye(string name, Color color) => Known.Get((name, color), _ =>
        new Texture(name, 1, 1, canvas => canvas.Clear(color.ToSkia())) { Filter = TextureFilter.Point });

    /// <summary>A costume's picture, made once for its name and design.</summary>
    internal static Texture Picture(string name, object design, float width, float height, Action<Painter> paint) =>
        Known.Get((name, design), _ => Painter.Texture(name, width, height, paint, PixelsPerUnit, mipmaps: true));

    internal static Figure Flower(float radius) =>
        Enumerable.Range(0, 5).Select(i => Circle(20).At(0, 27).Turned(72 * i)).Aggregate((a, b) => a + b).Scaled(radius / 47);

    /// <summary>Fills an area, in a character's units.</summary>
    internal void Paint(Painter p, Figure area)
    {
        p.Fill(area, Ground);
        if (Print == Print.Plain) return;
        var (motif, step) = Motif();
        var ink = Print == Print.Checks ? Ink.WithAlpha(0.45f) : Ink;
        bool isWoven = Print is Print.Stripes or Print.Checks;
        var cloth = this;
        p.Inside(area, () =>
        {
            int reach = (int)(Math.Max(p.Width, p.Height) / step / 2) + 1;
            for (int row = -reach; row <= reach; row++)
            {
                if (isWoven) p.Fill(motif.At(row * step, 0), ink);
                if (cloth.Print == Print.Checks) p.Fill(motif.Turned(90).At(0, row * step), ink);
                for (int column = -reach; column <= reach && !isWoven; column++)
                    p.Fill(motif.At((column + row % 2 / 2f) * step, row * step * 0.87f), ink);
            }
        });
    }

    (Figure Motif, float Step) Motif() => Print switch
    {
        Print.Dots => (Circle(0.75f), 3.3f),
        Print.Stripes => (Box(1.5f, 200), 3.6f),
        Print.Checks => (Box(1.9f, 200), 3.8f),
        Print.Hearts => (Heart(100).Scaled(0.032f), 5.4f),
        Print.Stars => (Star(100).Scaled(0.018f), 5.4f),
        _ => (Flower(2.3f), 7),
    };
}
