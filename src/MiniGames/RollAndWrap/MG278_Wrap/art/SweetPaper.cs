using static Kelu.Art.Figure;
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG278;

/// <summary>Crisp, shiny wrapping paper: dots, a band of hearts around the bite, and paler ends with a golden edge.</summary>
static class SweetPaper
{
    /// <summary>Of the square sheet.</summary>
    public const float Side = 13.6f;

    const float Thickness = 0.16f, Band = 1.25f;

    static readonly Color[] Colors = [Rose, Sunshine, Mint];

    static readonly Layer Sheet = Foods.Wrapper with
    {
        Width = Side, Depth = Side, Thickness = Thickness, Top = Color.White, Under = Color.White, Fineness = new(2, 2.2f),
    };

    /// <summary>The left half of each picture is the outside, the right half the inside.</summary>
    static readonly Material[] Looks = [.. Colors.Select(static (color, i) => Materials.Steel.Pictured(Painter.Texture(
        $"Sweet paper {i}", 2 * Side, Side, p => Paint(p, color), pixelsPerUnit: 32, mipmaps: true)))];

    /// <summary>Flat, with its outside below.</summary>
    public static SceneObject Build(SceneObject parent, string name, int number) => parent.Part(name, Looks[number],
        static () => Sheet.ToShape().Map(static point => PlaceOf(point.X, point.Z, isInside: point.Y > Thickness / 2)));

    /// <summary>One that waits, folded into a small square.</summary>
    public static SceneObject Folded(SceneObject parent, int number) => parent.Part("Paper", Looks[number],
        static () => Shape.Box(5.4f, 0.5f, 5.4f, 0.15f).Add(Shape.Box(5.2f, 0.4f, 5.2f, 0.15f).Turn(0, 4, 0).Move(0, 0.45f, 0))
            .Move(0, 0.25f, 0).Map(static point => PlaceOf(point.X, point.Z, isInside: false)));

    static Vector2 PlaceOf(float x, float z, bool isInside) => new((isInside ? 0.75f : 0.25f) + x / (2 * Side), 0.5f - z / Side);

    static void Paint(Painter p, Color color)
    {
        p.Fill(p.Whole, color.Lighter(0.55f));
        p.Inside(Box(Side, Side + 1).At(-Side / 2, 0), () => p.At(-Side / 2, 0, () => PaintOutside(p, color)));
        for (int i = 0; i < 150; i++) Crease(p, i);
    }

    static void PaintOutside(Painter p, Color color)
    {
        const float step = 1.36f;
        p.Fill(Box(Side, Side + 1), color);
        for (int i = 0; i < 10 * 10; i++)
            p.Fill(Circle(0.27f).At((i % 10 - 4.5f) * step, (i / 10 + i % 2 / 2f - 4.75f) * step), Cream);

        foreach (int side in (int[])[-1, 1])
        {
            p.Fill(Box(2.3f, Side + 1).At(side * Side / 2, 0), color.Lighter(0.4f));
            p.Fill(Box(0.24f, Side + 1).At(side * (Side / 2 - 1.15f), 0), Brass);
        }

        p.Fill(Box(2 * Band + 0.5f, Side + 1), Brass);
        p.Fill(Box(2 * Band, Side + 1), Cream);
        for (int i = 0; i < 8; i++) p.Fill(Heart(1.25f).Turned(90).At(0, (i - 3.5f) * Side / 8), color.Darker(0.06f));
    }

    /// <summary>A facet of crumpled paper that catches more or less light.</summary>
    static void Crease(Painter p, int i)
    {
        float Any(int seed, float reach) => reach * (2 * Shape.Jitter(i, seed) - 1);
        p.At(Any(1, Side), Any(2, Side / 2), () => p.Fill(
            Polygon((Any(3, 1.1f), Any(4, 1.1f)), (Any(5, 1.1f), Any(6, 1.1f)), (Any(7, 1.1f), Any(8, 1.1f))),
            i % 3 == 0 ? Aubergine.WithAlpha(0.07f) : Color.White.WithAlpha(0.2f)));
    }
}
