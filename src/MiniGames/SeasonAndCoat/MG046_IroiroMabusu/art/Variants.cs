using static Kelu.MiniGames.MG046.Ingredients;
using static Kelu.MiniGames.MG046.MG046_COMMAND_TYPE;

namespace Kelu.MiniGames.MG046;

/// <summary>The food of a recipe, and what it goes through before it is fried.</summary>
/// <param name="Coats">Those that the stations put on, the first one first.</param>
sealed record Variant(Ingredient[] Foods, int Count, Coat[] Coats, params Func<SceneObject>[] Stations) : IShared
{
    public bool NamesCoat { get; init; }

    public MG046_IroiroMabusu_Data Build()
    {
        var foods = Array.ConvertAll(Foods, food => SceneObject.Template(() => food.Template(Coats)));
        return new(Count, MG046.Stations.Row(Stations), foods)
        {
            p_StartCameraTbl = MG046.Stations.Overview(Stations.Length),
            p_StartIngredName = NamesCoat,
        };
    }
}

static class Variants
{
    static readonly Coat Flour = Coat.Flour, FlourOnEgg = Flour with { Thickness = 0.17f };
    static readonly Coat Batter = Coat.Batter, ThickBatter = Batter with { Thickness = 0.5f };

    static readonly Variant[] All =
    [
        new([Shrimp, Mushroom, Aubergine, SweetPotato], 4, [ThickBatter], () => Stations.Batter(3)),
        new([Salmon], 3, [Dusting(Palette.Salmon)], () => Stations.Flour(MABUSU)),
        new([Chicken], 3, [Coat.Egg, FlourOnEgg], () => Stations.Egg(2), () => Stations.Starch(KOROGASU, 3)),
        new([Pork], 3, [Flour, Coat.Egg, Coat.Crumbed],
            () => Stations.Flour(MABUSU), () => Stations.Egg(2), () => Stations.Crumbs(2)),
        new([Dumpling], 4, [], () => Stations.Sesame(4)),
        new([Beef], 3, [Dusting(Palette.MeatRaw)], () => Stations.Starch(BEAT, 3)) { NamesCoat = true },
        new([Shrimp], 3, [Flour, Batter], () => Stations.Flour(MABUSU), () => Stations.Batter(2)),
    ];

    public static int Highest => All.Length - 1;

    public static Variant Of(int number) => All[number];

    /// <summary>Flour so thin that the food shines through.</summary>
    static Coat Dusting(Color food) => Flour with
    {
        Color = Color.Lerp(Flour.Color, food, 0.14f), Spots = Color.Lerp(Flour.Color, food, 0.38f), Thickness = 0.16f,
    };
}
