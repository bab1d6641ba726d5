using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>The signs on round buttons.</summary>
public enum Symbol
{
    Close,
    Back,
    Next,
    Up,
    Down,
    Check,
    Pause,
    Play,
    Stop,
    Retry,
    Home,
    Plus,
    Minus,
    Lock,
    Heart,
    Star,
    Gear,
    Info,
    Question,
    Menu,
    Sound,
    Music,
}

/// <summary>The symbols as figures and as stickers, and the small badges of the game.</summary>
public static class Symbols
{
    const float Pen = 21;

    /// <summary>The symbol's shape, about <paramref name="size"/> units across.</summary>
    public static Figure Shape(Symbol symbol, float size) => Hundred(symbol).Scaled(size / 100);

    /// <summary>The symbol on its own, with a white border.</summary>
    public static Sprite Sticker(Symbol symbol, float size = 56, SlabColors? colors = null) => Badge($"{symbol}", size,
        p => p.Sticker(Hundred(symbol), colors ?? UsualColors(symbol), border: 7), colors);

    /// <summary>The bare sign in white, to be coloured by its renderer.</summary>
    public static Sprite Plain(Symbol symbol, float size) =>
        Painter.Sprite($"Plain{symbol}", size + 4, size + 4, p => p.Fill(Shape(symbol, size), Color.White));

    public static Sprite Coin(float size = 56) =>
        Badge("Coin", size, static p => PaintStarCoin(p));

    /// <summary>The same coin as a part of a larger picture.</summary>
    public static Painter Coin(this Painter p, float size, float x = 0, float y = 0, float turn = 0) =>
        p.At(x, y, () => PaintStarCoin(p), turn, size / 100);

    /// <summary>A coin that is somebody.</summary>
    public static Sprite CoinWithFace(float size = 56, Mood mood = Mood.Happy) =>
        Badge("CoinWithFace", size, p => PaintCoin(p, Slabs.Gold).Face(mood, 0, 3, 1.15f), mood);

    /// <summary>Gold, silver and bronze for the places 1 to 3; blue for the others.</summary>
    public static Sprite Medal(int place, float size = 80) => Badge("Medal", size, p =>
    {
        var metal = MetalOf(place);
        PaintMedal(p, metal, () => p.Text($"{place}", TextStyles.On(metal with { Bottom = metal.Lip }, 54), maxWidth: 56));
    }, place);

    /// <summary>The medal of the same metal for a group of places: it bears a star in place of a number.</summary>
    public static Sprite StarMedal(int place, float size = 80) => Badge("StarMedal", size, p =>
    {
        var metal = MetalOf(place);
        PaintMedal(p, metal, () => p.Fill(Star(25).At(0, -3), metal.Lip).Fill(Star(25), (Color.White, metal.Top)));
    }, place);

    /// <summary>The seal that marks what the player has not seen yet.</summary>
    public static Sprite New(PaintedWords word, float size = 64) => Badge("New", size, p => p
        .Sticker(Star(50, points: 12, waist: 0.82f), Slabs.Over, border: 5)
        .Text(word, TextStyles.On(Slabs.Over, 31), turn: 12, maxWidth: 74), word);

    /// <summary>A white twinkle, to be coloured by its renderer.</summary>
    public static Sprite Sparkle(float size = 40) => Badge("Sparkle", size, p => p
        .Soft(Circle(26), Color.White.WithAlpha(0.6f), blur: 10).Fill(Star(50, points: 4, waist: 0.26f), Color.White));

    // Badges are painted 100 units across and scaled, with room for their shadow.
    static Sprite Badge(string name, float size, Action<Painter> paint, object? variant = null) =>
        Painter.Sprite(name, size * 1.6f, size * 1.6f, p => p.At(0, 0, () => paint(p), scale: size / 100), variant);

    static SlabColors MetalOf(int place) =>
        place switch { 1 => Slabs.Gold, 2 => Slabs.Silver, 3 => Slabs.Bronze, _ => Slabs.Low };

    static void PaintMedal(Painter p, SlabColors metal, Action paintSign)
    {
        var ribbon = Polygon((-11, 0), (11, 0), (11, -56), (0, -47), (-11, -56)).Grown(2);
        p.Slab(ribbon.Turned(-20).At(-4, 4), Slabs.Title, lip: 3).Slab(ribbon.Turned(20).At(4, 4), Slabs.Title, lip: 3);
        p.At(0, 12, () =>
        {
            PaintCoin(p.Slab(Star(60, points: 14, waist: 0.86f), metal), metal);
            paintSign();
        }, scale: 0.7f);
    }

    static Painter PaintStarCoin(Painter p) =>
        PaintCoin(p, Slabs.Gold).Fill(Star(24).At(0, -3), Slabs.Gold.Lip).Fill(Star(24), (Color.White, Slabs.Gold.Top));

    static Painter PaintCoin(Painter p, SlabColors metal) =>
        p.Slab(Circle(48), metal).Fill(Circle(35), (metal.Bottom, metal.Top)).Sunk(Circle(35), strength: 0.2f);

    static SlabColors UsualColors(Symbol symbol) => symbol switch
    {
        Symbol.Close or Symbol.Heart => Slabs.Over,
        Symbol.Check or Symbol.Plus or Symbol.Play => Slabs.Good,
        Symbol.Star or Symbol.Lock => Slabs.Gold,
        Symbol.Info or Symbol.Question => Slabs.Low,
        Symbol.Gear or Symbol.Menu or Symbol.Sound or Symbol.Music or Symbol.Pause => Slabs.Violet,
        _ => Slabs.Primary,
    };

    static Figure Hundred(Symbol symbol) => symbol switch
    {
        Symbol.Close => Hundred(Symbol.Plus).Scaled(1.08f).Turned(45),
        Symbol.Back => Hundred(Symbol.Next).Scaled(-1, 1),
        Symbol.Next => Line(Pen, (3, 32), (36, 0), (3, -32)) + Line(Pen, (-36, 0), (30, 0)),
        Symbol.Up => Line(Pen + 2, (-34, -14), (0, 20), (34, -14)),
        Symbol.Down => Hundred(Symbol.Up).Scaled(1, -1),
        Symbol.Check => Line(Pen + 2, (-36, -2), (-11, -27), (37, 27)),
        Symbol.Pause => Box(27, 80, 11).At(-22, 0) + Box(27, 80, 11).At(22, 0),
        Symbol.Stop => Box(78, 78, 16),
        Symbol.Play => Polygon((-20, 32), (36, 0), (-20, -32)).Grown(11),
        Symbol.Retry => Arc(34, 60, 270, Pen - 2).At(-2, -3) + Polygon((12, 12), (40, 14), (32, 43)).Grown(6),
        Symbol.Home =>
            Polygon((0, 40), (43, 2), (29, 2), (29, -35), (-29, -35), (-29, 2), (-43, 2)).Grown(7) - Pill(22, 64).At(0, -38),
        Symbol.Plus => Pill(92, Pen + 3) + Pill(Pen + 3, 92),
        Symbol.Minus => Pill(88, Pen + 3),
        Symbol.Lock =>
            Box(78, 58, 15).At(0, -18) + Pill(42, 64).Stroked(14).At(0, 10) - Circle(9).At(0, -12) - Pill(9, 24).At(0, -23),
        Symbol.Heart => Heart(98),
        Symbol.Star => Star(53).At(0, -3),
        Symbol.Gear =>
            Enumerable.Range(0, 4).Aggregate(Circle(36), (gear, i) => gear + Box(98, 22, 7).Turned(45 * i)) - Circle(15),
        Symbol.Info => Circle(13).At(0, 34) + Pill(Pen + 2, 60).At(0, -17),
        Symbol.Question => Curve("M-22 20 C-20 46 24 46 23 19 C22 3 0 5 0 -10").Stroked(Pen - 2) + Circle(11.5f).At(0, -38),
        Symbol.Menu => Pill(84, 18).At(0, 29) + Pill(84, 18) + Pill(84, 18).At(0, -29),
        Symbol.Sound =>
            Polygon((-42, 12), (-24, 12), (0, 33), (0, -33), (-24, -12), (-42, -12)).Grown(7) + Arc(36, -42, 84, 13).At(2, 0),
        Symbol.Music => Line(13, (-14, -26), (-14, 30), (34, 39), (34, -16)) + Circle(18).At(-25, -28) + Circle(18).At(23, -18),
        _ => throw new ArgumentOutOfRangeException(nameof(symbol)),
    };
}
