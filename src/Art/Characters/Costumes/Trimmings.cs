using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>What is sewn on a dress, for <see cref="Outfit.Details"/>. The neck is at height 22, the waist at 9.</summary>
public static class Trimmings
{
    /// <summary>One side wrapped over the other.</summary>
    public static void Wrap(Painter p, Outfit outfit) =>
        p.Pen(Curve("M-9 23 L2 14"), outfit.Collar, 2.6f).Pen(Curve("M9 23 L-5 11"), outfit.Collar, 2.6f)
            .Pen(Curve("M-5 11 V-14"), outfit.Dress.Ground.Darker(0.4f), 0.6f);

    /// <summary>A laced bodice over a white blouse.</summary>
    public static void Bodice(Painter p, Outfit outfit) =>
        p.Fill(Box(15, 16, 3).At(0, 19), outfit.Collar).Fill(Box(60, 2.4f).At(0, -6.5f), outfit.Trim)
            .Pen(Curve("M-4 18 L4 15.5 L-4 13 M4 18 L-4 15.5 L4 13"), outfit.Trim, 0.8f);

    public static void DoubleButtons(Painter p, Outfit outfit)
    {
        for (int i = 0; i < 4; i++) p.Fill(Oval(2.6f, 2).At(i % 2 * 10 - 5, 17 - i / 2 * 4), outfit.Trim);
    }

    /// <summary>A slanting fastening with knots, and a piped hem.</summary>
    public static void Knots(Painter p, Outfit outfit) =>
        p.Pen(Curve("M0 22 Q-2 16 -11 14 V-12 M-30 -8.5 H30"), outfit.Trim, 1.1f)
            .Pen(Curve("M-4.5 19.5 L0 17 M-8 17.5 L-5 14"), outfit.Trim, 1.2f);

    public static void TeamStar(Painter p, Outfit outfit) =>
        p.Fill(Box(60, 1.8f).At(0, -2.5f), outfit.Collar).Fill(Box(60, 12).At(0, 16), outfit.Collar)
            .Fill(Star(100).Scaled(0.056f, 0.044f).At(0, 15), outfit.Dress.Ground);

    public static void OpenCollar(Painter p, Outfit outfit) =>
        p.Fill(Polygon((-5, 23), (5, 23), (0, 15)), outfit.Skin).Pen(Curve("M-6 22 L0 15 L6 22 M0 15 V-8"), outfit.Collar, 1.4f);

    public static void Strawberry(Painter p, Outfit outfit) => p.Picture("strawberry", 14, y: 9);
}
