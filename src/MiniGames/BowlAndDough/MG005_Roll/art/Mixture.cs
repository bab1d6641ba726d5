using static Kelu.Art.Palette;
using static Kelu.Game.IN_INGRED_TYPE;

namespace Kelu.MiniGames.MG005;

/// <summary>How something looks that lies on the mixture until it is stirred in.</summary>
enum Topping { Heap, Pool, Shreds, Specks }

/// <param name="Size">The radius that it covers.</param>
/// <param name="GoneAt">The share of the stirring after which it is mixed in.</param>
/// <param name="Left">The share of its size that stays to the end.</param>
sealed record Addition(Topping Kind, Color Color, float Size, float GoneAt = 0.5f, float Left = 0) : IShared;

/// <param name="Container">What it is poured from.</param>
/// <param name="Addition">What is seen of it; null if it just makes the bowl fuller.</param>
/// <param name="Volume">By how much the bowl gets fuller, as a share of all that it holds.</param>
sealed record Pour(IN_INGRED_TYPE Container, Addition? Addition, float Volume = 0) : IShared;

/// <summary>What one variant stirs.</summary>
/// <param name="Looks">Of the liquid, from what is in the bowl at first to what comes of it.</param>
sealed record Mixture(int Number, LiquidLook[] Looks, params Pour[] Pours) : IShared
{
    static readonly LiquidLook Whites = new(Color.Hex(0xFFE6A6), Color.Hex(0xFFF4D6)) { StreakShare = 0.35f };
    static readonly LiquidLook Marbled = new(Color.Hex(0xFFC03E), Color.Hex(0xFFF2CC)) { StreakShare = 0.5f };

    static readonly LiquidLook Tempura = new(Color.Hex(0xFDE8BC), Color.Hex(0xFFF8E8)) { Body = 0.2f };
    static readonly LiquidLook Galette = new(Color.Hex(0xE2BE90), Color.Hex(0xEFD4AC)) { Body = 0.15f };

    static readonly Pour Milk = new(ingred_in_06_00_Milk, new(Topping.Pool, Color.Hex(0xFFFBF2), 5.2f, 0.2f), 0.1f);
    static readonly Pour Salt = new(ingred_tool_bin_000_Sio, new(Topping.Heap, Color.White, 1.7f, 0.2f));
    static readonly Pour Sugar = new(ingred_in_04_00_Sugar, new(Topping.Heap, Color.White, 4.2f, 0.4f));
    static readonly Pour Flour = new(ingred_in_67_00_Hakurikiko, new(Topping.Heap, EggCream, 5.6f, 0.6f), 0.06f);

    public static readonly Mixture[] All =
    [
        // Custard for puddings.
        new(0, [Whites, Marbled, new(Color.Hex(0xFFD873), Color.Hex(0xFFEDB8)) { StreakShare = 0.3f }], Sugar, Milk)
            { Yolks = 3, IsStirredWithSpatula = true, LayGoal = Table.Moulds },

        // Batter for tempura. It must stay lumpy.
        new(1, [Whites, new(Color.Hex(0xFFDF9A), Color.Hex(0xFFF6E0)), Tempura])
        {
            Yolks = 1,
            AtFirst = [new(Topping.Heap, EggCream, 6, 0.65f), new(Topping.Specks, Color.Hex(0xFFF9EC), 6.4f, 1, 0.7f)],
            Splat = BICHA_TYPE_.B03,
            LayGoal = Table.Shrimps,
        },

        // Cake.
        new(2, [Whites, Marbled, Liquids.Batter],
            new(ingred_in_95_00_MeltButter, new(Topping.Pool, Color.Lerp(Sunshine, Yolk, 0.3f), 4.6f, 0.4f), 0.05f), Sugar, Flour)
            { Yolks = 3, IsStirredWithSpatula = true, LayGoal = Table.Papers },

        // Egg and cheese for carbonara.
        new(3, [Whites, Marbled, new(Color.Hex(0xFFD977), Color.Hex(0xFFEBB0)) { Body = 0.12f }],
            new(ingred_in_79_00_Cheese, new(Topping.Shreds, Sunshine, 6, 0.8f)),
            new(ingred_in_06_00_Milk, new(Topping.Pool, Color.Hex(0xFFF4DC), 5, 0.2f), 0.1f), Salt)
            { Yolks = 4, LayGoal = Table.Bacon },

        // Dough for galettes, as thin as cream.
        new(5,
            [Liquids.Water, new(Color.Hex(0xF6EBD6), Color.Hex(0xFFFAEE)), new(Color.Hex(0xEBCFA4), Color.Hex(0xFBEBD0)),
                Galette],
            Salt, new(ingred_in_02_00_Water, null, 0.42f))
        {
            Fill = 0,
            AtFirst = [new(Topping.Heap, Color.Hex(0xF3DDB8), 5, 0.6f), new(Topping.Specks, Mushroom, 2.6f, 1, 0.6f)],
            Splat = BICHA_TYPE_.B06,
            LayGoal = Table.Ham,
        },

        // Egg and cheese for an omelette.
        new(6, [Whites, Marbled, Liquids.Egg],
            new(ingred_in_79_00_Cheese, new(Topping.Shreds, Sunshine, 6, 1, 0.75f)), Milk, Salt,
            new(ingred_tool_bin_001_Kosho, new(Topping.Specks, MeatDoneSpots, 6, 1, 0.8f)))
            { Yolks = 3, LayGoal = Table.Tomatoes },
    ];

    public int Yolks { get; init; }

    /// <summary>How full the bowl is at first.</summary>
    public float Fill { get; init; } = 0.36f;

    public Addition[] AtFirst { get; init; } = [];

    public BICHA_TYPE_ Splat { get; init; } = BICHA_TYPE_.B02;

    /// <summary>Puts beside the bowl what the mixture goes into, or onto.</summary>
    public required Action<SceneObject> LayGoal { get; init; }

    /// <summary>Else with chopsticks.</summary>
    public bool IsStirredWithSpatula { get; init; }

    public static Mixture Of(int variant) => Array.Find(All, mixture => mixture.Number == variant) ?? All[0];
}
