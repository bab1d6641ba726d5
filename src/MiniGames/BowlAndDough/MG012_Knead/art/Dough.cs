using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG012;

/// <summary>What one variant kneads. Places are given on the unit disc that <see cref="DoughBody"/> describes.</summary>
/// <param name="Raw">The main ingredient's colour.</param>
/// <param name="Done">The colour of everything kneaded together.</param>
sealed record Dough(int Variant, Color Raw, Color Done, Patch[] Patches, Bits[] Bits) : IShared
{
    static readonly Color Paste = Color.Lerp(MeatRaw, MeatRawSpots, 0.45f);
    static readonly Color Biscuit = Color.Lerp(PotatoSkin, Mushroom, 0.3f);
    static readonly Bits Strands = new(Foods.MinceStrand().Scale(0.85f).Paint(Streaked), 26, default, 0.9f, SizeWhenDone: 0);

    public static readonly Dough[] All =
    [
        // A filling of mince with egg, onion and herbs.
        new(0, MeatRaw, Paste, [new(new(0.1f, -0.15f), 0.3f, Butter.Lighter(0.5f)), new(new(-0.4f, 0.3f), 0.3f, Flour)],
        [
            Strands,
            new(Shape.Ball(1.9f, 1.5f, 1.9f, segments: 16).Paint(Yolk), 1, new(0.1f, -0.15f), 0, SizeWhenDone: -3),
            new(Cube(OnionFlesh), 20, new(0.45f, 0.25f), 0.24f),
            new(Crumb(DarkLeaf).Scale(0.8f, 0.5f, 0.8f), 20, new(-0.45f, -0.25f), 0.2f),
        ]) { IsMeat = true },

        // Mince with breadcrumbs and fried onions.
        new(1, MeatRaw, Paste, [new(new(0.45f, -0.3f), 0.34f, Flour), new(new(-0.1f, 0.05f), 0.34f, OnionSkin, IsPoured: true)],
        [
            Strands,
            new(Crumb(Flour), 16, new(0.45f, -0.3f), 0.26f, SizeWhenDone: 0),
            new(Cube(Color.Lerp(OnionSkin, Butter, 0.5f)), 28, new(-0.1f, 0.05f), 0.36f, IsPoured: true),
        ]) { IsMeat = true, Pour = IN_INGRED_TYPE.ingred_in_00_00_FriedOnions },

        // Rice flour and water, for dumplings.
        new(2, Enamel, Enamel, [new(default, 0.5f, Color.Lerp(Glass, Hob, 0.5f), IsPoured: true)], [Lumps(Color.White)])
            { Powder = Enamel, Pour = IN_INGRED_TYPE.ingred_in_02_00_Water },

        // Wheat flour and water, for noodles.
        new(3, EggCream, Palette.Dough.Lighter(0.2f), [new(default, 0.55f, Wood, IsPoured: true)], [Lumps(EggCream)])
            { Powder = EggCream, Pour = IN_INGRED_TYPE.ingred_in_02_00_Water },

        // Crushed biscuits and melted butter, for the base of a cake.
        new(5, Wood, Biscuit, [new(default, 0.45f, Lemon, IsPoured: true)],
        [
            new(Cube(Grain).Scale(2, 0.8f, 1.5f), 26, default, 0.88f, SizeWhenDone: 0.3f),
            new(Crumb(Mushroom), 40, default, 0.9f),
        ]) { Pour = IN_INGRED_TYPE.ingred_in_95_00_MeltButter },
    ];

    public bool IsMeat { get; init; }

    /// <summary>The colour of a heap that covers the dough until something is poured on it.</summary>
    public Color? Powder { get; init; }

    public IN_INGRED_TYPE? Pour { get; init; }

    /// <summary>A soft mound of powder on y = 0.</summary>
    public static Shape Heap(float radius, float height, Color color) => Shape.Surface(48, 14, (u, v) =>
    {
        var around = Vector2.UnitX.Rotated(360 * u) * radius * (1 - v);
        float ripple = 0.06f * Maths.Sin(360 * 6 * u + 200 * v) * Maths.Sin(180 * v);
        float rise = Maths.Sin(90 * MathF.Sqrt(v)) * (0.5f + 0.5f * Maths.Sin(90 * v));
        return new Vector3(around.X, height * (rise + ripple), around.Y);
    }).Paint(point => color.Darker(0.22f * (1 - point.Y / height)));

    static Color Streaked(Vector3 point) => Color.Lerp(MeatRaw, MeatRawSpots, Maths.SmoothStep(-0.6f, 1, point.X));

    static Shape Cube(Color color) => Shape.Ball(0.55f, 0.45f, 0.55f, squareness: 4, segments: 8).Paint(color);

    static Shape Crumb(Color color) => Shape.Ball(0.45f, 0.4f, 0.45f, segments: 6).Paint(color);

    static Bits Lumps(Color color) =>
        new(Shape.Ball(0.85f, 0.65f, 0.7f, segments: 8).Wobble(0.15f).Paint(color), 44, default, 0.9f, SizeWhenDone: 0);
}

/// <summary>An ingredient that lies on the dough as a spot of colour, until it is drawn out into streaks.</summary>
readonly record struct Patch(Vector2 Place, float Radius, Color Color, bool IsPoured = false);

/// <summary>Pieces that begin as a heap and end up all over the dough.</summary>
/// <param name="SizeWhenDone">As a share of their first size; below 0 they are gone early.</param>
sealed record Bits(Shape Shape, int Count, Vector2 Place, float Radius, float SizeWhenDone = 0.62f, bool IsPoured = false)
    : IShared;
