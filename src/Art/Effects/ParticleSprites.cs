using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>What single particles look like. Those without a colour argument are pale, to be coloured by their emitter.</summary>
public static class ParticleSprites
{
    static readonly Ink Pale = (Color.White, Palette.Rgb(0xE4D8EC));
    static readonly Ink Sooty = (Palette.Rgb(0x6B4A72), Palette.MeatBurntSpots);
    static readonly Color Shade = Palette.Rgb(0xCDBFDF);

    public static Figure Cloud => Circle(25).At(-19, -8) + Circle(23).At(21, -9) + Circle(28).At(2, 12) + Circle(22).At(0, -16);

    /// <summary>A firm little cloud.</summary>
    public static Sprite Puff => Make("Puff", p => p.Soft(Cloud, Shade, 1).Soft(Cloud.Scaled(0.95f).At(-1, 3), Pale, 2));

    /// <summary>The puff of something burnt, in its own plum colour.</summary>
    public static Sprite Soot => Make("Soot", p => p.Soft(Cloud.Scaled(0.85f), Sooty, blur: 3.5f));

    public static Sprite Mist => Make("Mist", p => p.Soft(Cloud.Scaled(0.8f), (Color.White, Palette.Rgb(0xF1EAF8)), blur: 5));

    /// <summary>A wisp of flour in the air.</summary>
    public static Sprite Dust => Make("Dust", p => p.Soft(Cloud.Scaled(0.85f), (Color.White, Palette.Rgb(0xFFF3E0)), blur: 4));

    /// <summary>A tiny grain of flour.</summary>
    public static Sprite Grain => Make("Grain", p => p.Soft(Circle(42), (Color.White, Palette.Rgb(0xFFF3E0)), blur: 2));

    public static Sprite Bead => Make("Bead", p => Glossy(p, Circle(46)));

    /// <summary>Round end up, which is the way that it flies.</summary>
    public static Sprite Droplet => Make("Droplet", p => Glossy(p, Drop(94).Turned(180)));

    /// <summary>Without shading, so that many in a row read as one stream.</summary>
    public static Sprite Flow =>
        Make("Flow", p => p.Fill(Circle(46), Palette.Rgb(0xF3ECF5)).Soft(Pill(16, 60).At(-14, 0), Color.White, 4));

    public static Sprite Crumb =>
        Make("Crumb", p => Solid(p, Polygon((-28, -16), (-14, 28), (26, 20), (30, -18), (0, -30)).Grown(12)));

    public static Sprite Cube => Make("Cube", p => Solid(p, Box(74, 70, 18)));

    public static Sprite Strip => Make("Strip", p => p.Fill(Arc(60, 55, 70, 18).At(0, -52), Pale));

    public static Sprite Leaf =>
        Make("Leaf", p => Solid(p, Circle(52).At(0, 28) & Circle(52).At(0, -28)).Fill(Pill(66, 4), Shade));

    public static Sprite Confetto => Make("Confetto", p => Solid(p, Box(84, 46, 14)));

    public static Sprite Bubble => Make("Bubble", p => p
        .Fill(Circle(44), Color.White.WithAlpha(0.3f)).Fill(Figure.Ring(46, 9), Pale).Fill(Arc(27, 105, 45, 10), Color.White));

    public static Sprite Ring => Make("Ring", p => p.Soft(Figure.Ring(47, 5), Color.White, 0.6f), pixelsPerUnit: 2);

    public static Sprite Flame => Make("Flame", p => p
        .Fill(Drop(96), (Palette.Cherry, Palette.Carrot)).Soft(Drop(58).At(0, -16), (Palette.Sunshine, Palette.FlameTip), 2));

    public static Sprite Star(SlabColors colors) => Shiny("Star", Figure.Star(42), colors);

    public static Sprite Heart(SlabColors colors) => Shiny("Heart", Figure.Heart(84), colors);

    /// <summary>Four points with a white core, coloured at the edge so that it shows on pale grounds too.</summary>
    public static Sprite Twinkle(SlabColors colors) => Make("Twinkle", p => p
        .Soft(Circle(22), colors.Top.WithAlpha(0.7f), 8)
        .Fill(Figure.Star(49, points: 4, waist: 0.32f), colors.Face)
        .Soft(Figure.Star(33, points: 4, waist: 0.26f), Color.White, 0.8f), colors);

    static Sprite Shiny(string name, Figure figure, SlabColors colors) => Make(name, p => p
        .Fill(figure.Grown(5), Color.White).Fill(figure, colors.Face)
        .Soft(Oval(20, 11).Turned(35).At(-17, 15) & figure.Grown(-4), Color.White.WithAlpha(0.75f), 1.5f), colors,
            pixelsPerUnit: 2);

    static Painter Solid(Painter p, Figure figure) => p.Fill(figure.At(0, -5), Shade).Fill(figure, Pale);

    static Painter Glossy(Painter p, Figure figure) =>
        p.Fill(figure, (Palette.Rgb(0xFBF7F8), Palette.Rgb(0xE8D6E0))).Soft(Oval(26, 20).At(-10, 20), Color.White, 3);

    static Sprite Make(string name, Action<Painter> paint, object? variant = null, float pixelsPerUnit = 1) =>
        Painter.Sprite(name, 100, 100, paint, variant, pixelsPerUnit);
}
