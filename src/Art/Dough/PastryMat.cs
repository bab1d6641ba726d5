using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>
/// A floured mat to roll dough out on, deep enough in colour that pale dough stands out. Its rings and rulers show how large the
/// dough has become.
/// </summary>
public static class PastryMat
{
    public const float Width = 34, Depth = 22, Thickness = 0.14f;

    const int PixelsPerUnit = 20;
    const float Corner = 2, Border = 1.5f, LargestRing = 8, InnerRing = 3.4f, WreathRadius = 5.6f;

    public static readonly Color Colour = Color.Lerp(Palette.Sky, Palette.KnifeGrip, 0.3f).Lighter(0.2f);

    static readonly Material Printed = Materials.Clay.Pictured(
        Painter.Texture("Pastry mat", Width, Depth, Paint, PixelsPerUnit, mipmaps: true));

    /// <summary>Lies on y = 0.</summary>
    public static SceneObject Build(SceneObject parent) => parent.Part("Pastry mat", Printed, static () =>
        Shape.Extrude(Outline.Rectangle(Width, Depth, Corner), Thickness, 0.05f).Move(0, Thickness / 2, 0)).WithoutShadow();

    static void Paint(Painter p)
    {
        Color line = Color.White.WithAlpha(0.5f), faint = Color.White.WithAlpha(0.28f);
        p.Fill(p.Whole, Colour).Pen(Box(Width - 2 * Border, Depth - 2 * Border, Corner), line, 0.14f);
        p.Pen(Circle(LargestRing), line, 0.12f).Pen(Circle(InnerRing), faint, 0.12f);
        PaintWreath(p, Color.White.WithAlpha(0.34f));
        for (int i = -14; i <= 14; i++) Tick(p, i, 0, Depth, i % 5 == 0);
        for (int i = -8; i <= 8; i++) Tick(p, i, 90, Width, i % 4 == 0);
        Dust(p);
    }

    /// <summary>Flour on anything painted of about the mat's size.</summary>
    public static void Dust(Painter p, float amount = 1)
    {
        for (int i = 0; i < 14; i++) Dust(p, i, 14, size: 1.2f, strength: 0.1f * amount, blur: 0.9f);
        for (int i = 0; i < 150; i++) Dust(p, i, 150, size: 0.07f, strength: 0.35f, blur: 0.03f);
    }

    /// <summary>Two ears of wheat that meet at the top.</summary>
    static void PaintWreath(Painter p, Color color)
    {
        const int grains = 13;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (int i = 0; i < grains; i++)
            {
                float angle = side * (12 + 12.5f * i), lean = i == grains - 1 ? 0 : 34;
                foreach (int row in (ReadOnlySpan<int>)[-1, 1])
                    p.At(0, 0, () => p.At(0.52f * row * MathF.Sign(lean), -WreathRadius,
                        () => p.Fill(Oval(0.62f, 1.5f), color), turn: 90 - row * lean), turn: -angle);
            }
        }
    }

    /// <summary>Flour as it falls: denser in the middle.</summary>
    static void Dust(Painter p, int i, int count, float size, float strength, float blur)
    {
        var place = Shape.Spread(i, count, 12) * (0.5f + 0.6f * Shape.Jitter(i, 2));
        var speck = Oval(size * (2 + 2 * Shape.Jitter(i)), size * (2 + Shape.Jitter(i, 3)));
        p.Soft(speck.At(place.X, 0.75f * place.Z), Color.White.WithAlpha(strength * (1 + Shape.Jitter(i, 1))), blur);
    }

    /// <summary>On both sides.</summary>
    static void Tick(Painter p, int along, float turn, float across, bool isLong)
    {
        float edge = across / 2 - Border, length = isLong ? 0.8f : 0.45f;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            p.At(0, 0, () => p.Fill(Box(0.1f, length).At(along, side * (edge - length / 2)), Color.White.WithAlpha(0.5f)), turn);
    }
}
