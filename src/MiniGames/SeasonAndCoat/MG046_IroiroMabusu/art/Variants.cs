using static Kelu.MiniGames.MG046.Ingredients;
using static Kelu.MiniGames.MG046.MG046_COMMAND_TYPE;

namespace Kelu.MiniGames.MG046;

/// <summary>The food of a recipe, and what it goes through before it is fried.</summary>
/// <param name="Seconds">An unhurried player needs two thirds of them.</param>
/// <param name="Coats">Those that the stations put on, the first one first.</param>
sealed record Variant(Ingredient[] Foods, int Count, int Seconds, Coat[] Coats, params Func<SceneObject>[] Route) : IShared
{
    public bool NamesCoat { get; init; }

    public MG046_IroiroMabusu_Data Build()
    {
        var foods = Array.ConvertAll(Foods, food => SceneObject.Template(() => food.Template(Coats)));
        return new(Count, Stations.Row(Route), foods)
        {
            p_TimeLimit = (int)(Seconds * qzSysDef._FPS_UPDATE),
            p_StartCameraTbl = Stations.Overview(Route.Length),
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
        new([Shrimp, Mushroom, Aubergine, SweetPotato], 4, 40, [ThickBatter], () => Stations.Batter(3)),
        new([Cod], 3, 32, [Dusting(Palette.Cod)], Stations.Flour),
        new([Chicken], 3, 45, [Coat.Egg, FlourOnEgg], () => Stations.Egg(2), () => Stations.Starch(KOROGASU, 3)),
        new([Pork], 3, 55, [Flour, Coat.Egg, Coat.Crumbed],
            Stations.Flour, () => Stations.Egg(2), () => Stations.Crumbs(2)),
        new([Dumpling], 4, 45, [], () => Stations.Sesame(4)),
        new([Beef], 3, 45, [Dusting(Palette.MeatRaw) with { Color = Flour.Color }], () => Stations.Starch(BEAT, 3))
            { NamesCoat = true },
        new([Shrimp], 3, 42, [Flour, Batter], Stations.Flour, () => Stations.Batter(2)),
    ];

    public static int Highest => All.Length - 1;

    public static Variant Of(int number) => All[number];

    /// <summary>Flour so thin that the food shines through.</summary>
    static Coat Dusting(Color food) => Flour with
    {
        Color = Color.Lerp(Flour.Color, food, 0.2f), Spots = Color.Lerp(Flour.Color, food, 0.4f), Thickness = 0.16f,
    };
}
