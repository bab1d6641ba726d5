using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG012;

/// <summary>What one variant kneads.</summary>
sealed record Variant(int Number, DoughMix Mix) : IShared
{
    static readonly Color Paste = Color.Lerp(MeatRaw, MeatRawSpots, 0.45f);
    static readonly Color Biscuit = Color.Lerp(PotatoSkin, Mushroom, 0.3f);
    static readonly DoughPieces Strands =
        new(Foods.MinceStrand().Scale(0.85f).Paint(Streaked), 26, default, 0.9f, SizeWhenDone: 0);

    public static readonly Variant[] All =
    [
        // Mince with all that was put into its bowl: fried onions, breadcrumbs and spices.
        new(0, new(MeatRaw, Paste,
            [new(new(0.15f, -0.15f), 0.34f, OnionSkin), new(new(-0.4f, 0.25f), 0.3f, Garnish.Golden.Lighter(0.3f))],
        [
            Strands,
            new(Cube(Color.Lerp(OnionSkin, Butter, 0.5f)), 26, new(0.15f, -0.15f), 0.32f),
            new(Crumb(Garnish.Golden.Lighter(0.3f)), 22, new(-0.4f, 0.25f), 0.28f, SizeWhenDone: 0),
            new(Crumb(MeatBurnt).Scale(0.5f), 26, default, 0.8f),
        ]) { IsMeat = true }),

        // Mince with breadcrumbs and fried onions.
        new(1, new(MeatRaw, Paste,
        [
            new(new(0.45f, -0.3f), 0.34f, Flour),
            new(new(-0.1f, 0.05f), 0.34f, OnionSkin, IsPoured: true),
        ],
        [
            Strands,
            new(Crumb(Flour), 16, new(0.45f, -0.3f), 0.26f, SizeWhenDone: 0),
            new(Cube(Color.Lerp(OnionSkin, Butter, 0.5f)), 28, new(-0.1f, 0.05f), 0.36f, IsPoured: true),
        ]) { IsMeat = true }) { Pour = IN_INGRED_TYPE.ingred_in_00_00_FriedOnions },

        // Rice flour and water, for dumplings.
        new(2, new(Enamel, Enamel, [new(default, 0.5f, Color.Lerp(Glass, Hob, 0.5f), IsPoured: true)], [Lumps(Color.White)]))
            { Powder = Enamel, Pour = IN_INGRED_TYPE.ingred_in_02_00_Water },

        // Buckwheat flour and water, for noodles.
        new(3, new(Buckwheat, Buckwheat.Darker(0.08f),
                [new(default, 0.55f, Buckwheat.Darker(0.25f), IsPoured: true)], [Lumps(Buckwheat.Lighter(0.2f))]))
            { Powder = Buckwheat.Lighter(0.15f), Pour = IN_INGRED_TYPE.ingred_in_02_00_Water },

        // Crushed biscuits and melted butter, for the base of a cake.
        new(5, new(Wafer, Biscuit, [new(default, 0.45f, Lemon, IsPoured: true)],
        [
            new(Cube(Grain).Scale(2, 0.8f, 1.5f), 26, default, 0.88f, SizeWhenDone: 0.3f),
            new(Crumb(Mushroom), 40, default, 0.9f),
        ])) { Pour = IN_INGRED_TYPE.ingred_in_95_00_MeltButter },
    ];

    /// <summary>The colour of a heap that covers the dough until something is poured on it.</summary>
    public Color? Powder { get; init; }

    public IN_INGRED_TYPE? Pour { get; init; }

    static Color Streaked(Vector3 point) => Color.Lerp(MeatRaw, MeatRawSpots, Maths.SmoothStep(-0.6f, 1, point.X));

    static Shape Cube(Color color) => Shape.Ball(0.55f, 0.45f, 0.55f, squareness: 4, segments: 8).Paint(color);

    static Shape Crumb(Color color) => Shape.Ball(0.45f, 0.4f, 0.45f, segments: 6).Paint(color);

    static DoughPieces Lumps(Color color) =>
        new(Shape.Ball(0.85f, 0.65f, 0.7f, segments: 8).Wobble(0.15f).Paint(color), 44, default, 0.9f, SizeWhenDone: 0.25f);
}
