using static Kelu.Art.Figure;
using static Kelu.MiniGames.MG609.MG609_QUEST_SYMBOL;

namespace Kelu.MiniGames.MG609;

/// <summary>A calculator such as sea folk build: mother-of-pearl, coral keys, and a slate of still water for the sums.</summary>
static class CalculatorArt
{
    public static readonly Vector2 Key = new(150, 72), LongKey = new(315, 72);

    const float Lip = 7, Margin = 24;

    static readonly SlabColors Shell = new(Palette.Rgb(0xFFF8F2), Palette.Rgb(0xF3DDF0), Palette.Rgb(0xB48CC4));
    static readonly Color Water = Palette.Rgb(0xE4FBF8), DeepWater = Palette.Rgb(0xBDEEEB);

    public static Sprite Body => Painter.Sprite("Shell", 780, 560, p =>
    {
        var body = Box(708, 486, 54).At(-7.5f, 0);
        p.Slab(body, Shell, lip: 12);
        foreach (var (x, color) in ((float, Color)[])[(-240, Palette.Rose), (-40, Palette.Sky), (170, Palette.Lilac)])
            p.Inside(body, () => p.Soft(Oval(260, 360).Turned(-28).At(x, -10), color.WithAlpha(0.2f), blur: 40));
        p.Pen(body.Grown(-11), Palette.Brass.WithAlpha(0.75f), 3);
    }, pixelsPerUnit: 1.5f);

    public static Sprite Board => Painter.Sprite("Slate", 780, 170, p =>
    {
        var frame = Box(724, 124, 40).At(-4, 0);
        var slate = frame.Grown(-12);
        p.Slab(frame, Slabs.Gold, lip: 8).Fill(slate, (DeepWater, Water)).Sunk(slate, depth: 4, strength: 0.24f);
        p.Inside(slate, () => p.Soft(Oval(460, 40).At(-110, 40), Color.White.WithAlpha(0.6f), blur: 12));
        foreach (int side in (int[])[-1, 1])
        {
            var star = Star(27, waist: 0.52f).Grown(4).Turned(14 * side).At(352 * side - 4, 50);
            p.Shadow(star, drop: 4, blur: 3).Clay(star, side < 0 ? Palette.Coral : Palette.Tangerine);
        }
    });

    /// <summary>A place for a digit or sign that is missing.</summary>
    public static Sprite Panel => Painter.Sprite("Panel", 100, 110, p =>
    {
        var panel = Box(74, 84, 18);
        p.Slab(panel, new SlabColors(Color.White, Palette.Rgb(0xFFF3C9), Palette.Rgb(0xE59A4E)), lip: 5)
            .Outline(panel.Grown(-4), Palette.Tangerine, 3.5f);
    });

    public static Sprite Question => Painter.Sprite("Question", 70, 80, p => p.Text("?", TextStyles.Shout(Slabs.Over, 58)));

    /// <summary>As large as the digits. A letter's outline would run a division's dots together, to look like a plus.</summary>
    public static Sprite Sign(MG609_QUEST_SYMBOL symbol, FONTTEXT_COLOR color) => Painter.Sprite("Sign", 76, 76, p =>
    {
        const float Rim = 3.6f;
        var (fill, outline) = qzFontText.ShownColorsOf(color);
        var bar = Pill(46, 11);
        var sign = symbol switch
        {
            PLUS => bar + bar.Turned(90),
            MINUS => bar,
            TIMES => (bar + bar.Turned(90)).Turned(45),
            _ => Pill(46, 8.5f) + Circle(6.3f).At(0, 21) + Circle(6.3f).At(0, -21),
        };
        p.Fill(sign.Grown(Rim), outline).Fill(sign, fill);
    }, (symbol, color), pixelsPerUnit: 3);

    public static Sprite Face(Vector2 size, MG609_CALCULATOR_TYPE type)
    {
        var colors = type switch
        {
            MG609_CALCULATOR_TYPE.FIGURE => Slabs.Over,
            MG609_CALCULATOR_TYPE.SYMBOL => Slabs.Low,
            _ => Slabs.Fair,
        };
        return Painter.Sprite("Key", size.X + Margin, size.Y + Margin, p =>
        {
            var key = Cap(size);
            p.Slab(key, colors, Lip).Soft(Oval(0.7f * size.X, 15).At(0, 19), Color.White.WithAlpha(0.25f), blur: 5);
        }, (size, type));
    }

    /// <summary>Laid over a key that is not wanted.</summary>
    public static Sprite Shade(Vector2 size) => Painter.Sprite("Shade", size.X + Margin, size.Y + Margin, p =>
        p.Fill(Cap(size) + Cap(size).At(0, -Lip), Palette.Rgb(0xEFE0EF).WithAlpha(0.66f)), size);

    /// <summary>Stands for the game.</summary>
    public static void Icon(Painter p)
    {
        p.Slab(Box(82, 88, 16), Shell, lip: 6);
        p.Fill(Box(68, 26, 8).At(0, 25), (DeepWater, Water)).Sunk(Box(68, 26, 8).At(0, 25), depth: 2);
        p.Text("1+2=?", new TextStyle(19, Palette.TextViolet), 0, 25);
        for (int i = 0; i < 9; i++)
        {
            var key = Box(18, 12, 4).At(24 * (i % 3 - 1), 1 - 17 * (i / 3));
            p.Slab(key, i % 3 == 2 ? Slabs.Low : Slabs.Over, lip: 3, shadow: false);
        }
    }

    static Figure Cap(Vector2 size) => Box(size.X - 4, size.Y - Lip, 24).At(0, Lip / 2);
}
