/*
 * Holds the table of playable variants and turns an entry into the data object that the game
 * reads. BuildData converts the time to frames, makes one template for each food to be cut, in the
 * order listed, and another for the scenery behind the board. Whether a scrap dish is needed is
 * worked out from the foods' preparations, not stored in the table.
 */
using static Kelu.Art.Foods;
using static Kelu.MiniGames.MG014.Pantry;

namespace Kelu.MiniGames.MG014;

/// <summary>What a recipe asks to have cut, and the seconds that it allows at the hardest difficulty.</summary>
/// <param name="Beside">Three more foods of the recipe, to be seen beside the board.</param>
sealed record Variant(int Number, int Seconds, Food[] Beside, params Ingredient[] Foods) : IShared
{
    /// <summary>
    /// Numbers have gaps, so look an entry up by its Number and not by its index: number 5 stands
    /// at index 3. A food listed twice, like StrawberrySlices, is cut twice.
    /// </summary>
    public static readonly Variant[] All =
    [
        new(0, 60, [CopperOnion, Garlic, Tomato], MincedOnion),
        new(1, 80, [Potato, Carrot, CopperOnion], PotatoChunks, CarrotRounds, OnionWedges),
        new(2, 60, [Avocado, Tomato, Lemon], AvocadoDice),
        new(5, 55, [SweetPotato, Aubergine, Pepper], SweetPotatoSlices, AubergineFan),
        new(6, 45, [Strawberry, Strawberry, Lemon], StrawberrySlices, StrawberrySlices),
        new(10, 40, [Leek, Leek, Pepper], LeekRounds),
        new(11, 30, [Tomato, Ham, Cabbage], TomatoSlices),
        new(12, 40, [GreenPumpkin, Potato, Lemon], PumpkinWedges),
        new(14, 65, [Pepper, Garlic, Lemon], PepperStrips, MincedGarlic),
        new(22, 40, [Apple, Apple, Lemon], AppleWedges),
        new(23, 75, [Garlic, CopperOnion, Tomato], MincedGarlic, FineOnion),
        new(24, 50, [Tomato, Avocado, Lemon], TomatoDice),
        new(25, 45, [Tomato, Cabbage, Cucumber], TomatoSlices, HamSlices),
        new(26, 35, [Apple, Kiwi, Strawberry], AppleRabbit),
        new(27, 65, [CopperOnion, Potato, Carrot], BaconStrips, OnionSlices),
        new(28, 40, [Garlic, BoiledEgg, Garlic], BaconDice),
        new(29, 40, [BoiledEgg, Tomato, Cucumber], HollowEgg, HollowEgg),
        new(30, 45, [Kiwi, Strawberry, Lemon], KiwiSlices),
        new(31, 60, [Cucumber, Carrot, Radish], CucumberSticks, CarrotSticks),
    ];

    /// <summary>
    /// One food with a slicing-off or peeling row is enough to give the whole variant a dish.
    /// </summary>
    bool HasScraps => Array.Exists(Foods, food => food.Preparation.HasScraps);

    /// <summary>
    /// The number is padded to two digits, so variant 1 becomes MG014_01.
    /// </summary>
    public SceneObject BuildData() => new SceneObject($"MG014_{Number:00}").Add(new MG014_TblData
    {
        p_TimeLimit = Seconds * qzSysDef._FPS_UPDATE,
        Beside = SceneObject.Template(() => Neighbours.Build(Beside, HasScraps)),
        HasScraps = HasScraps,
        p_IngredKindData = [.. Foods.Select(food => SceneObject.Template(food.Build))],
    }).Object;
}
