/*
 * Draws a checked pattern into a texture and lays it over a thin, rounded slab of the same width
 * and depth.
 */
using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>A checked towel, to lie beside the stove where trays are put down.</summary>
public static class TeaTowel
{
    /// <summary>
    /// The stripe positions in Paint are fixed numbers, so they must change along with these.
    /// </summary>
    const float Width = 11.4f, Depth = 28, Thickness = 0.22f;

    static readonly Material Cloth = Materials.Clay.Pictured(
        Painter.Texture("Tea towel", Width, Depth, Paint, pixelsPerUnit: 20, mipmaps: true));

    /// <summary>Lies on y = 0.</summary>
    public static SceneObject Build(SceneObject parent) => parent.Part("Tea towel", Cloth, static () =>
        Shape.Extrude(Outline.Rectangle(Width, Depth, 0.7f), Thickness, 0.08f).Move(0, Thickness / 2, 0)).WithoutShadow();

    static void Paint(Painter p)
    {
        // Both are translucent, so the checks look stronger where stripes cross.
        Color stripe = Tangerine.Lighter(0.25f).WithAlpha(0.55f), line = Coral.Lighter(0.2f).WithAlpha(0.8f);
        p.Fill(p.Whole, Trim);
        // Centres at -4.2, -1.4, 1.4 and 4.2, symmetrical about the middle.
        for (float x = -4.2f; x < 5; x += 2.8f) p.Fill(Box(1.4f, Depth + 1).At(x, 0), stripe);
        // Ten stripes, from -12.6 to 12.6.
        for (float y = -12.6f; y < Depth / 2; y += 2.8f) p.Fill(Box(Width + 1, 1.4f).At(0, y), stripe);
        p.Pen(Box(Width - 0.9f, Depth - 0.9f, 0.5f), line, 0.22f);
    }
}
