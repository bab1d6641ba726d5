/*
 * Paints the pictures of a crêpe in code and wraps them in materials for raw batter, lace and the
 * baked side. Batter and lace are painted for shared static fields; a baked picture has the
 * batter's colour painted in, whereas raw batter is tinted by its material. In each painter later
 * strokes cover earlier ones, so their order matters.
 */
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>A crêpe from above: batter with the spreader's traces, the lace that forms on it, and the baked side.</summary>
public static class CrepePicture
{
    /// <summary>
    /// Pictures are drawn around their middle, so 100 is the rim of the disc that UvAt maps.
    /// </summary>
    const float Side = 200;

    /// <summary>White, for batter of any colour.</summary>
    public static readonly Texture Batter = Painter.Texture("Batter", Side, Side, PaintBatter, mipmaps: true);

    /// <summary>Pits where bubbles have burst, and a crisp brown edge. It lies over the batter that sets.</summary>
    public static readonly Material Lace = new("Lace")
        { Gloss = 0.3f, Blended = true, Texture = Painter.Texture("Lace", Side, Side, PaintLace, mipmaps: true) };

    /// <summary>Lays a whole picture on a level disc.</summary>
    public static Vector2 UvAt(Vector3 point, float radius) =>
        new(0.5f + point.X / (2 * radius), 0.5f + point.Z / (2 * radius));

    public static Material Raw(Color color) => new("Raw batter") { Gloss = 0.75f, Color = color, Texture = Batter };

    /// <param name="color">Of the batter.</param>
    public static Material Baked(Color color) => new("Baked crêpe")
    {
        Gloss = 0.3f,
        Texture = Painter.Texture(color.R > 0.98f ? "Crêpe" : "Galette", Side, Side, p => Paint(p, color), mipmaps: true),
    };

    static void Paint(Painter p, Color color)
    {
        var light = Color.Lerp(color, Garnish.Golden, 0.35f);
        var brown = Color.Lerp(Garnish.Golden, Garnish.Crust, 0.7f);
        p.Fill(p.Whole, light).Soft(Ring(96, 16), brown, blur: 9);
        for (int i = 0; i < 90; i++)
        {
            // 37 and 90 share no factor, so each number below 90 comes up once but out of order:
            // 0, 37, 74, 21. Overlapping spots thus don't stack in sequence.
            var place = Shape.Spread(i * 37 % 90, 90, 92);
            float radius = 4 + 9 * Shape.Jitter(i);
            // Two overlapping circles make an uneven blot: at radius 10, one of 7 sits at (8, 4).
            // It is turned before it is moved, so it turns about its own middle.
            var spot = (Circle(radius) + Circle(0.7f * radius).At(0.8f * radius, 0.4f * radius))
                .Turned(360 * Shape.Jitter(i, 1)).At(place.X, place.Z);
            p.Soft(spot, (i % 3 == 0 ? brown.Darker(0.15f) : brown).WithAlpha(0.5f), blur: 3);
            // Smaller than the blot and painted after it, which leaves a brown edge around a pale
            // middle.
            p.Soft(Circle(0.45f * radius).At(place.X, place.Z), light.Lighter(0.15f).WithAlpha(0.75f), blur: 1.6f);
        }

        // The pale rim sets those in a stack apart.
        p.Soft(Ring(100, 5), light.Lighter(0.45f), blur: 1);
    }

    static void PaintBatter(Painter p)
    {
        p.Fill(p.Whole, Color.White);
        for (int i = 0; i < 26; i++)
        {
            // The arcs widen from 12 to 94.5, within the rim. Steps of 137 degrees keep neighbours
            // from starting side by side.
            var trace = Arc(12 + 3.3f * i, 137 * i, 70 + 80 * Shape.Jitter(i), 1.5f + 2 * Shape.Jitter(i, 1));
            p.Soft(trace, Palette.Grain.WithAlpha(0.24f), blur: 1.6f);
        }

        for (int i = 0; i < 70; i++)
        {
            var place = Shape.Spread(i * 29 % 70, 70, 92);
            var bubble = Circle(0.9f + 1.6f * Shape.Jitter(i, 2)).At(place.X, place.Z);
            // The shifted shadow goes first, so the white bubble leaves only a crescent of it.
            p.Soft(bubble.At(0.4f, -0.6f), Palette.Grain.WithAlpha(0.6f), blur: 0.5f).Fill(bubble, Color.White);
        }
    }

    /// <summary>
    /// There is no fill beneath, because the blended lace must let the batter show between its
    /// marks.
    /// </summary>
    static void PaintLace(Painter p)
    {
        var (golden, brown) = (Garnish.Golden, Garnish.Crust);
        for (int i = 0; i < 40; i++)
        {
            var place = Shape.Spread(i * 13 % 40, 40, 80);
            p.Soft(Circle(7 + 8 * Shape.Jitter(i)).At(place.X, place.Z), golden.WithAlpha(0.26f), blur: 5);
        }

        for (int i = 0; i < 150; i++)
        {
            var place = Shape.Spread(i * 47 % 150, 150, 90);
            float radius = 0.8f + 1.7f * Shape.Jitter(i, 1);
            p.Soft(Circle(radius + 0.7f).At(place.X, place.Z), brown.WithAlpha(0.55f), blur: 0.8f)
                .Fill(Circle(0.55f * radius).At(place.X + 0.2f, place.Z + 0.3f), Palette.Butter.Lighter(0.5f).WithAlpha(0.8f));
        }

        p.Soft(Ring(100, 9), golden.WithAlpha(0.8f), blur: 4);
        for (int i = 0; i < 90; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 90);
            // The varying reach makes the crisp edge ragged.
            float reach = 95 - 5 * Shape.Jitter(i, 3);
            p.Soft(Circle(2 + 2.6f * Shape.Jitter(i, 4)).At(reach * sin, reach * cos), brown.WithAlpha(0.7f), blur: 1.3f);
        }
    }
}
