using static Kelu.MiniGames.MG014.Pantry;

namespace Kelu.MiniGames.MG014;

/// <summary>What a recipe asks to have cut, and the seconds that it allows at the hardest difficulty.</summary>
sealed record Variant(int Number, int Seconds, params Ingredient[] Foods) : IShared
{
    public static readonly Variant[] All =
    [
        new(0, 60, MincedOnion),
        new(1, 80, PotatoChunks, CarrotRounds, OnionWedges),
        new(2, 60, AvocadoDice),
        new(5, 55, SweetPotatoSlices, AubergineFan),
        new(6, 45, StrawberrySlices, StrawberrySlices),
        new(10, 40, LeekRounds),
        new(11, 30, TomatoSlices),
        new(12, 40, PumpkinWedges),
        new(14, 65, PepperStrips, MincedGarlic),
        new(22, 40, AppleWedges),
        new(23, 75, MincedGarlic, FineOnion),
        new(24, 50, TomatoDice),
        new(25, 45, TomatoSlices, HamSlices),
        new(26, 35, AppleRabbit),
        new(27, 65, BaconStrips, OnionSlices),
        new(28, 40, BaconDice),
        new(29, 40, HollowEgg, HollowEgg),
        new(30, 45, KiwiSlices),
        new(31, 60, CucumberSticks, CarrotSticks),
    ];

    public SceneObject BuildData() => new SceneObject($"MG014_{Number:00}").Add(new MG014_TblData
    {
        p_TimeLimit = Seconds * qzSysDef._FPS_UPDATE,
        p_IngredKindData = [.. Foods.Select(food => SceneObject.Template(food.Build))],
    }).Object;
}
