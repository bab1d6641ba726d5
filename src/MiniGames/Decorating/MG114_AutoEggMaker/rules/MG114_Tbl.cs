namespace Kelu.MiniGames.MG114;

/// <summary>What gives a little bounce when a topping arrives.</summary>
enum MG114_POP { Topping, Food, Dish }

/// <param name="Toppings">The kinds, which take turns.</param>
/// <param name="Radius">The distance of the places from the axis.</param>
/// <param name="Height">At which the toppings wait.</param>
/// <param name="ShadowHeight">At which their shadow lies.</param>
/// <param name="Guide">Where the mark of a free place is, from the place.</param>
sealed record MG114_VARIANT(
    Vector3 BasePosition, Vector3 TablePosition, int Toppings, float Radius, float Height, float ShadowHeight, Vector3 Guide,
    MG114_POP Pop) : IShared
{
    public string Shadow { get; init; } = "MG114_Ingred_Shadow_00";

    /// <summary>The angles of a waiting topping and of its shadow.</summary>
    public Vector3 Angles { get; init; }

    /// <summary>The toppings turn into their place on the way.</summary>
    public bool TurnsIn { get; init; }

    public bool HasFlatShadow { get; init; }

    /// <summary>The toppings have a front, and may be turned on their food.</summary>
    public bool StandsUpright { get; init; }

    public float TableSize { get; init; } = 1;

    public float TableTurn { get; init; }
}

static class MG114_Tbl
{
    /// <summary>The frames of a full turn, by speed level.</summary>
    public static readonly float[] s_fFrm_Rotate = [420, 315, 157.5f];

    /// <summary>Strawberry cake, cupcakes, heart cookies, shaved ice and éclairs.</summary>
    public static readonly MG114_VARIANT[] Variants =
    [
        new(new(0, 3, 2), new(0, -3, 0), 1, 7.4f, 13, 8.5f, new(0, 0.5f, 0), MG114_POP.Topping),
        new(new(0, 0, 2), Vector3.Zero, 6, 9, 13, 3.5f, new(0, 3, 0), MG114_POP.Food) { StandsUpright = true },
        new(new(0, 3, 2), new(0, -3, 0), 2, 7.8f, 13, 4, new(0, 0.65f, 0), MG114_POP.Topping)
        {
            Shadow = "MG114_Ingred_Shadow_02", Angles = new(0, 180, 0),
        },
        new(new(0, 0, 2), Vector3.Zero, 6, 9, 15, 4, new(0, 5.8f, 0), MG114_POP.Dish)
        {
            TableSize = 1.1f, TableTurn = 90, StandsUpright = true,
        },
        new(new(0, 0, 2), Vector3.Zero, 1, 7.4f, 13, 5.6f, new(0, 0.65f, 0), MG114_POP.Food)
        {
            TurnsIn = true, HasFlatShadow = true,
        },
    ];

    public static string BaseName(int variant) => $"MG114_Ingred_Base_{variant:00}";

    public static string IngredName(int variant, int kind) => variant switch
    {
        0 => "MG114_Ingred_00",
        4 => "MG114_Ingred_04_00",
        _ => $"MG114_Ingred_{variant:00}_{kind:00}",
    };
}
