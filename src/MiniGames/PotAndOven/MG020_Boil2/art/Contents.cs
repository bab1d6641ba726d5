using static Kelu.Art.Liquids;
using static Kelu.Art.Palette;
using static Kelu.Game.IN_INGRED_TYPE;
using static Kelu.MiniGames.MG020._MG020_PARA_DEF;

namespace Kelu.MiniGames.MG020;

/// <summary>What is in the pot: the liquid with all that it turns into, and the pieces in it.</summary>
sealed record Contents(params LiquidLook[] Looks) : IShared
{
    static readonly LiquidLook ChickenBroth = Broth with { Color = Butter.Lighter(0.15f), Opacity = 0.85f };
    static readonly LiquidLook RamenBroth = new(Garnish.Golden, Sunshine) { Gloss = 0.9f };
    static readonly LiquidLook AppleJuice = Broth with { Color = Butter.Lighter(0.4f) };
    static readonly LiquidLook AppleSyrup = new(Color.Hex(0xE9A04A), Color.Hex(0xF7C675)) { Body = 0.45f, Gloss = 0.9f };
    static readonly LiquidLook RoughChocolate = Chocolate with { Body = 0.9f, Gloss = 0.3f, Streaks = Color.Hex(0xB97A5C) };
    static readonly LiquidLook Ganache = new(Color.Hex(0x8E5540), Color.Hex(0xB98266)) { Body = 0.35f, Gloss = 0.95f };
    static readonly LiquidLook MeatJuice = new(MeatHalf.Darker(0.15f), MeatHalf) { Body = 0.2f };
    static readonly LiquidLook MeatSauce = new(Color.Hex(0xC23A24), Color.Hex(0xE0603F)) { Body = 0.4f };
    static readonly LiquidLook Custard = new(Color.Hex(0xFFE08C), Color.Hex(0xFFEDB8)) { Body = 0.45f };
    static readonly LiquidLook CherryJuice = new(Color.Hex(0xF08098), Rose) { Gloss = 0.9f };
    static readonly LiquidLook SoyWater = Broth with { Color = Garnish.Crust, Opacity = 0.8f, Foam = Garnish.Golden.Lighter(0.6f) };
    static readonly LiquidLook SoyGlaze = new(Color.Hex(0x9A5220), Color.Hex(0xC97A35)) { Body = 0.35f, Gloss = 1 };

    static readonly Handful Oregano = new(6, [Materials.Vegetable], OreganoLeaves);

    public Handful? Pieces { get; init; }

    public int Count { get; init; }

    public float Radius { get; init; } = 1.4f;

    public float Scale { get; init; } = 1;

    public float LastSize { get; init; } = 1;

    public Color LastTint { get; init; } = Color.White;

    /// <summary>Leaves that float on the sauce once they have been poured in.</summary>
    public Dictionary<IN_INGRED_TYPE, Handful> Herbs { get; init; } = [];

    public static Contents Of(_MG020_PARA_DEF dish) => dish switch
    {
        _RAMEN => new(ChickenBroth, RamenBroth, RamenBroth)
        {
            Pieces = new(1, [Materials.Wet], Leek), Count = 32, Radius = 1.1f,
        },
        _APPLE => new(AppleJuice, AppleSyrup)
        {
            Pieces = new(1, [Materials.Wet], AppleCube, AppleSlice), Count = 26, Radius = 1.6f, LastSize = 0.86f,
            LastTint = Color.Hex(0xF2B35E),
        },
        _CHOCO => new(RoughChocolate, Chocolate)
        {
            Pieces = new(1, [Materials.Clay], ChocolateBlock), Count = 14, Radius = 1.25f, LastSize = 0.02f,
        },
        _LASAGNA => new(MeatJuice, TomatoSauce, MeatSauce)
        {
            Pieces = Handfuls.MinceWithOnion, Count = 32, Radius = 1.15f, LastTint = Color.Hex(0xFFB08C),
            Herbs = new() { [ingred_in_12_00_Laurier] = Handfuls.BayLeaves, [ingred_in_84_00_Oregano] = Oregano },
        },
        _ICE_CREAM => new(Milk, Batter, Custard),
        _CHERRY_PIE => new(CherryJuice, Jam)
        {
            Pieces = new(1, [Materials.Wet], CherryBall), Count = 28, Radius = 1.45f, LastSize = 0.92f,
            LastTint = Color.Hex(0xC9506A),
        },
        _GANACHE => new(RoughChocolate, Ganache)
        {
            Pieces = new(1, [Materials.Clay], ChocolateBlock), Count = 14, Radius = 1.25f, LastSize = 0.02f,
        },
        _ => new(Liquids.Water, SoyWater, SoyGlaze),
    };

    static Shape AppleCube() => Shape.Box(2.3f, 1.7f, 2.1f, 0.4f).Paint(point => point.X > 0.9f ? Cherry : Butter.Lighter(0.45f));

    static Shape AppleSlice() => Shape.Ball(2.2f, 0.7f, 0.95f, squareness: 3, segments: 12)
        .Deform(point => point with { Z = point.Z + 0.22f * point.X * point.X - 0.4f })
        .Paint(point => point.Z > 0.55f ? Cherry : Butter.Lighter(0.5f));

    static Shape ChocolateBlock() => Shape.Box(2.3f, 1.1f, 1.8f, 0.3f).Paint(Garnish.Chocolate)
        .Add(Shape.Box(1.5f, 1.3f, 1, 0.25f).Paint(Garnish.Chocolate.Lighter(0.12f)));

    static Shape CherryBall() => Shape.Ball(1.45f, 1.3f, 1.45f, segments: 12).Paint(Cherry)
        .Add(Shape.Sweep([new(0, 1.1f, 0), new(0.25f, 1.9f, 0), new(0.9f, 2.6f, 0.2f)], 0.15f).Paint(Leaf));

    static Shape Leek() => Shape.Lathe(
        12, (0.5f, -0.5f, 0, PaleLeaf), (1, -0.5f, 0, Pea), (1, 0.5f), (0.5f, 0.5f, 0, PaleLeaf), (0.5f, -0.5f)).Scale(0.85f);

    static Shape OreganoLeaves() => Shape.Many(3, i => Shape.Ball(0.7f, 0.12f, 0.36f, segments: 8)
        .Paint(Pea.Lighter(0.2f * Shape.Jitter(i))).Turn(0, 137 * i, 0).Move(Shape.Spread(i, 3, 1.1f)));
}
