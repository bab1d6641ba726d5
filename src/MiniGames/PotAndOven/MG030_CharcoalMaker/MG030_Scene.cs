/*
 * Registers the charcoal scene and the template of its skewer stick. When the scene is built, the
 * game component gets the food templates and the row on the dish, and the caption reads the
 * component's Advice.
 */
namespace Kelu.MiniGames.MG030;

/// <summary>The grill on the table, its fans before it and a dish for the finished skewers behind.</summary>
sealed class MG030_Scene : IContent
{
    public const string Name = "MG030_CharcoalMaker";

    /// <summary>
    /// Matches the game's goal, c_iClearCntMax, so that each counted skewer finds a place.
    /// </summary>
    const int Skewers = 10;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_kusi_03, GrillFood.Skewer);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 4, 0.2f), pitch: 48, distance: 130);
        var game = stage.Add(new MG030_Main { m_resIngredChildren = GrillFood.Pieces(), Finished = Dish(stage.Root) });
        Caption<Tip>.Build(
            stage.Root2D, game: 30, () => game.Advice, cues: [Tip.Lift], warnings: [Tip.Burnt, Tip.Raw]);
    }

    static FinishedRow Dish(SceneObject root)
    {
        var place = root.AddChild("Finished", new(0, 0, -17));
        Ware.Oblong(Palette.Coral).Build(place, "Dish").Scaled(1.3f, 1, 0.52f);
        // The places are centred on the dish, 2.5 apart: x runs from 2.5 * 4.5 = 11.25 down to
        // -11.25.
        return place.Add(new FinishedRow
        {
            Places = [.. Enumerable.Range(0, Skewers).Select(i => new Vector3(2.5f * (Skewers / 2 - 0.5f - i), 1.8f, 0))],
            Size = 0.46f,
        });
    }
}
