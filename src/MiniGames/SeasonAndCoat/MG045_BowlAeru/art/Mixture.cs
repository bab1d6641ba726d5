using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Game.IN_INGRED_TYPE;

namespace Kelu.MiniGames.MG045;

/// <summary>Loose pieces of one kind in a bowl.</summary>
sealed record Loose(int Count, params Func<Shape>[] Shapes) : IShared
{
    /// <summary>The share of their size that is left when all is mixed.</summary>
    public float Left { get; init; } = 1;

    /// <summary>They come with the first pour, and not before.</summary>
    public bool IsPoured { get; init; }
}

/// <summary>What is mixed in a bowl, and with what.</summary>
/// <param name="Pours">What comes into the bowl before; all but the first only from the second bowl on.</param>
sealed record Mixture(Tool Tool, params IN_INGRED_TYPE[] Pours) : IShared
{
    static readonly Color Mayonnaise = Color.Hex(0xFFF3D0), Filling = Color.Lerp(Yolk, Butter, 0.35f);

    /// <summary>
    /// Meringue and ground almonds, which look like crumbs, folded to batter for macarons; all but the first bowl are coloured.
    /// </summary>
    public static readonly Mixture Macarons = new(Tools.Spatula, ingred_in_01_00_BreadCrumbs, ingred_tool_bin_07)
    {
        Looks = bowl => [Liquids.WhippedCream, Batter(BatterColor(bowl))],
        Fill = 0.5f,
        LastFill = 0.44f,
        Powder = Color.Lerp(Palette.Dough, BatterColor(0), 0.5f).Lighter(0.25f),
    };

    /// <summary>Tuna and avocado with a dressing that only begins to cover them.</summary>
    public static readonly Mixture Salad = new(Tools.Fork)
    {
        Pieces =
        [
            new(20, () => Cube(Cherry.Lighter(0.1f)), () => Cube(Tomato.Lighter(0.1f)), () => Cube(Cherry.Lighter(0.2f))),
            new(13, () => Cube(Leaf.Lighter(0.4f)), () => Cube(Leaf.Lighter(0.55f))),
            new(5, () => Foods.Lemon.Slice().Scale(0.82f).Move(0, 1.2f, 0)),      // on the cubes around it
            new(1, () => Swirl(Leaf.Lighter(0.2f)).Scale(1.4f, 1.1f, 1.4f)) { Left = 0 },
        ],
        Dressing = new(Leaf.Lighter(0.25f), Leaf.Lighter(0.5f)) { Opacity = 0.86f, StreakShare = 0.3f },
    };

    /// <summary>Boiled yolks and pickles, mashed to a filling for eggs.</summary>
    public static readonly Mixture EggFilling = new(Tools.Spatula, ingred_in_122_00_Pickles)
    {
        Looks = _ => [Batter(Mayonnaise), Batter(Filling)],
        Fill = 0.16f,
        LastFill = 0.42f,
        Pieces =
        [
            new(12, () => YolkLump(0), () => YolkLump(1), () => YolkLump(2)) { Left = 0 },
            new(16, () => Block(DarkLeaf, 1, 0.9f, 1), () => Block(Pea, 1.1f, 0.8f, 0.9f)) { IsPoured = true, Left = 0.85f },
        ],
    };

    /// <summary>Of the mass in a bowl, before and after; without it there are only pieces.</summary>
    public Func<int, LiquidLook[]>? Looks { get; init; }

    /// <summary>How full the bowl is before and after, as shares.</summary>
    public float Fill { get; init; }

    public float LastFill { get; init; }

    public Loose[] Pieces { get; init; } = [];

    /// <summary>The colour of the powder that the first pour leaves on top.</summary>
    public Color? Powder { get; init; }

    /// <summary>It lies below the pieces at first, and coats them in the end.</summary>
    public LiquidLook? Dressing { get; init; }

    /// <summary>The plain batter is yellow from its almonds.</summary>
    public static Color BatterColor(int bowl) => Bakery.MacaronColors[bowl switch { 0 => 2, 1 => 0, 2 => 1, _ => bowl }];

    /// <summary>A bowl of finished batter, as it waits on the table.</summary>
    public static SceneObject Finished(int bowl)
    {
        var root = new SceneObject("Finished bowl");
        Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!.Copy(root).At(0, 0, 0);
        Liquid.In(root, Tools.Bowl, Macarons.LastFill, Batter(BatterColor(bowl)));
        return root;
    }

    static LiquidLook Batter(Color color) => new(color, color.Lighter(0.35f)) { Body = 0.8f, Gloss = 0.35f, StreakShare = 0.35f };

    static Shape Cube(Color color) => Block(color, 2.7f, 2.2f, 2.6f);

    static Shape YolkLump(int seed) => Shape.Ball(1.7f, 1.2f, 1.6f, segments: 14).Craggy(0.07f)
        .Paint(point => Color.Lerp(Yolk, Sunshine, Shape.Jitter((int)(9 * point.X) + 31 * (int)(9 * point.Z), seed)));
}
