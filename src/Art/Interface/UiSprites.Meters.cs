using static Kelu.Art.Figure;

namespace Kelu.Art;

public static partial class UiSprites
{
    const float GaugeRim = 8;

    /// <summary>The stop watch without pie and hand.</summary>
    public static Sprite ClockBody(float radius = 46) => Piece("Clock", 2 * radius, 2 * radius, p => p
        .Fill(Box(radius * 0.48f, radius * 0.44f, radius * 0.15f).At(0, radius * 1.07f), Slabs.Gold.Face)
        .Slab(Circle(radius), Slabs.Title, lip: 5)
        .Fill(Circle(radius * 0.79f), (Palette.Rgb(0xF3E4EC), Color.White)));

    /// <summary>The disc of the time left, for a clock of this radius; show a share of it with the renderer's fill.</summary>
    public static Sprite ClockPie(float radius, SlabColors colors) =>
        Piece("ClockPie", 1.4f * radius, 1.4f * radius, p => p.Fill(Circle(0.7f * radius), colors.Face), colors, margin: 1);

    /// <summary>Points at twelve and turns about its pivot.</summary>
    public static Sprite ClockHand(float radius = 46) => Piece("ClockHand", radius * 0.3f, radius * 1.3f, p => p
        .Fill(Line(radius * 0.13f, (0, 0), (0, radius * 0.57f)) + Circle(radius * 0.14f), Palette.TextViolet), margin: 2);

    /// <summary>A trough with a cream rim; without zones it is empty, for a <see cref="GaugeFill"/>.</summary>
    public static Sprite Gauge(float width = 436, float height = 34, params GaugeZone[] zones) =>
        Piece("Gauge", width, height, p =>
        {
            var trough = Pill(width, height);
            p.Slab(Pill(width + 2 * GaugeRim, height + 2 * GaugeRim), new(Color.White, Palette.Rgb(0xFFE9CC), Slabs.Cream.Lip),
                lip: 5);
            p.Inside(trough, () =>
            {
                p.Fill(p.Whole, Palette.Hollow);
                foreach (var zone in zones)
                    p.Fill(Box(width, height).At(zone.From * width, 0), zone.Colors.Face);
            });
            p.Sunk(trough, depth: 2);
            for (int i = 0; i < zones.Length; i++)
            {
                float end = i + 1 < zones.Length ? zones[i + 1].From : 1;
                if (zones[i].Colors == Slabs.Good)
                    p.Picture("star", height, x: ((zones[i].From + end) / 2 - 0.5f) * width);
            }
        }, string.Join(' ', zones), Margin + GaugeRim);

    /// <summary>The bar in an empty gauge of the same size; show a share of it with the renderer's fill.</summary>
    public static Sprite GaugeFill(float width = 436, float height = 34, SlabColors? colors = null) =>
        Piece("GaugeFill", width, height, p => p
            .Fill(Pill(width, height), (colors ?? Slabs.Good).Face)
            .Shine(Pill(width, height), inset: Math.Min(4, height / 5)), colors, margin: 0);

    /// <summary>The marker for a gauge of this height.</summary>
    public static Sprite GaugeMarker(float height = 34) => Piece("GaugeMarker", 18, height + 28, p => p
        .Shadow(Pill(18, height + 28), drop: 3, blur: 3, strength: 0.35f)
        .Fill(Pill(18, height + 28), Slabs.Secondary.Face)
        .Fill(Pill(8, height + 16), Slabs.Title.Face), margin: 12);
}
