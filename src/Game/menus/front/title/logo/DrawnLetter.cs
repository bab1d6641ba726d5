using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>A letter of the logo that is drawn by hand, stroke by stroke, with a fat round pen or with a brush.</summary>
/// <param name="Strokes">Paths as in SVG, y up, in a square of 100 units around the middle.</param>
/// <param name="Pen">How thick the strokes are.</param>
/// <param name="Taper">The share of its thickness that a brush loses towards the end of a stroke.</param>
/// <param name="Drops">Droplets that belong to the letter: the dots of the rain.</param>
sealed record DrawnLetter(string[] Strokes, float Pen, float Taper = 0, (float X, float Y, float Turn)[]? Drops = null) : IShared
{
    const float Edge = 4.6f, Gap = 3.6f, Rim = 8.4f, RimDrop = 3.4f, DropHeight = 13;

    static readonly SlabColors DropColors = Slabs.Low;

    /// <summary>
    /// Paints it as candy, like the letters of the English logo: shadow, rim, white edge, face and gloss. The edge closes
    /// small gaps.
    /// </summary>
    public void Paint(Painter painter, SlabColors colors)
    {
        var gloss = Strokes.Select(path => Curve(path).Stroked(0.16f * Pen)).Aggregate((a, b) => a + b);
        painter.Soft(Body(Rim).At(0, -2 * RimDrop), Palette.Shadow.WithAlpha(0.35f), blur: 4)
            .Fill(Body(Rim).At(0, -RimDrop), colors.Lip).Fill(Body(Edge + Gap).Grown(-Gap), Color.White)
            .Fill(Brushed(0), colors.Face).Soft(gloss.At(-0.1f * Pen, 0.22f * Pen), Color.White.WithAlpha(0.5f), blur: 0.5f);
        foreach (var drop in Drops ?? [])
        {
            painter.Fill(Droplet(drop), DropColors.Face)
                .Fill(Circle(1.2f).At(drop.X - 1.4f, drop.Y - 1), Color.White.WithAlpha(0.8f));
        }
    }

    static Figure Droplet((float X, float Y, float Turn) drop) => Drop(DropHeight).Turned(drop.Turn).At(drop.X, drop.Y);

    /// <summary>The whole letter, grown on all sides.</summary>
    Figure Body(float growth) => (Drops ?? []).Aggregate(Brushed(growth), (body, drop) => body + Droplet(drop).Grown(growth));

    Figure Brushed(float growth) => Strokes.Select(path => Stroke(Curve(path), growth)).Aggregate((a, b) => a + b);

    Figure Stroke(Figure path, float growth)
    {
        if (Taper == 0) return path.Stroked(Pen + 2 * growth);

        const int Dabs = 70;
        var line = Circle(0.1f);
        var places = path.Trace(Dabs);
        for (int i = 0; i < Dabs; i++)
        {
            float thickness = Pen * (1 - Taper * i / Dabs) + 2 * growth;
            line += Circle(thickness / 2).At(places[i].X, places[i].Y);
        }
        return line;
    }
}
