using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The pieces of the meters that the interface kit lacks. Sizes are those of the trough.</summary>
internal static class MeterArt
{
    const float Margin = 44;

    static readonly SlabColors RimColors = new(Color.White, Slabs.Cream.Bottom, Slabs.Cream.Lip);

    public static Sprite Trough(float width, float height) => Piece("Trough", width, height, p =>
        p.Slab(Outside(width, height), RimColors, lip: height / 7).Fill(Pill(width, height), Slabs.Low.Face));

    public static Sprite Rim(float width, float height) => Piece("Rim", width, height, p =>
        p.Fill(Outside(width, height) - Pill(width, height), RimColors.Face).Sunk(Pill(width, height), depth: height / 16));

    /// <summary>A zone over the whole trough, with its pivot at the left end.</summary>
    public static Sprite Strip(float width, float height, SlabColors colors) =>
        Painter.Sprite("Strip", 4, height, p => p.Fill(Box(8, height), colors.Face), colors) with
        {
            Size = new Vector2(width, height),
            Pivot = new Vector2(0, 0.5f),
        };

    /// <summary>A zone over the whole of an upright trough, with its pivot at the foot.</summary>
    public static Sprite Riser(float width, float height, SlabColors colors) =>
        Painter.Sprite("Riser", width, 4, p => p.Fill(Box(width, 8), colors.Bottom), colors) with
        {
            Size = new Vector2(width, height),
            Pivot = new Vector2(0.5f, 0),
        };

    /// <summary>The glow along the rim of a meter that is full.</summary>
    public static Sprite Light(float width, float height) => Piece("Light", width, height, p => p
        .Soft(Outside(width, height).Stroked(12), Slabs.Gold.Top, blur: 6)
        .Outline(Outside(width, height), Color.White, 3)
        .Fill(Pill(width, height), Color.White.WithAlpha(0.3f)));

    public static Sprite Needle(float height) => Piece("Needle", height, height * 2, p =>
    {
        var body = Pill(height * 0.5f, height * 1.8f);
        p.Shadow(body, drop: height / 12, blur: height / 12, strength: 0.4f).Fill(body, Slabs.Secondary.Face)
            .Fill(Pill(height * 0.22f, height * 1.46f), Slabs.Title.Face);
    });

    public static Sprite StarSocket(float size) => WidgetArt.Badge("StarSocket", size, p =>
    {
        var star = Star(40, waist: 0.56f).Grown(5).At(0, -3);
        p.Shadow(star.Grown(8), drop: 5, blur: 4).Fill(star.Grown(8), Color.White).Fill(star, Palette.HollowEdge)
            .Sunk(star, depth: 5);
    });

    /// <summary>A standing gauge whose zones count from below, lit from above like everything else.</summary>
    public static Sprite Upright(float length, float width, GaugeZone[] zones) => Piece("Upright", width, length, p =>
    {
        var trough = Pill(width, length);
        p.Slab(trough.Grown(8), RimColors, lip: 5).Inside(trough, () =>
        {
            p.Fill(p.Whole, Palette.Hollow);
            for (int i = 0; i < zones.Length; i++)
            {
                float from = zones[i].From, to = i + 1 < zones.Length ? zones[i + 1].From : 1;
                float middle = ((from + to) / 2 - 0.5f) * length;
                p.Fill(Box(width, (to - from) * length + 1).At(0, middle), zones[i].Colors.Face);
                if (zones[i].Colors == Slabs.Good)
                    p.Picture("star", width - 2, y: middle);
            }
        }).Sunk(trough, depth: 2);
    }, string.Join(' ', zones));

    // The rim must be wide enough to cover the corners of a square strip.
    static Figure Outside(float width, float height) => Pill(width + height / 2, height * 1.5f);

    static Sprite Piece(string name, float width, float height, Action<Painter> paint, object? variant = null) =>
        Painter.Sprite(name, width + 2 * Margin, height + 2 * Margin, paint, variant, pixelsPerUnit: width > 500 ? 1 : 2);
}
