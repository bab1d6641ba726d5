/*
 * Registers the fryer scene and builds it: the stage, the game with its food templates and
 * anchors, and a caption that reads the game's Advice.
 */
namespace Kelu.MiniGames.MG311;

/// <summary>The deep fryer on the table, with its basket over it.</summary>
sealed class MG311_Scene : IContent
{
    public const string Name = "MG311_CornDog";

    /// <summary>Just over the lowered food.</summary>
    const float OilHeight = 12;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 15, 0), pitch: 33, distance: 118);
        // The order of p_FileData is the variant number: 0 is doughnuts, 1 is fries. Sink compares
        // the food's height with p_SuimenPosObj to tell when it meets the oil.
        var game = stage.Add(new MG311_CornDog
        {
            p_FileData = [SceneObject.Template(FriedFoods.Doughnuts), SceneObject.Template(FriedFoods.Fries)],
            p_StartPos = stage.Root.AddChild("Start", new(0, 20, 0)),
            p_SuimenPosObj = stage.Root.AddChild("Oil", new(0, OilHeight, 0)),
        });
        Caption<Tip>.Build(stage.Root2D, game: 311, () => game.Advice, cues: [Tip.Lift], warnings: [Tip.TooSoon, Tip.Burnt]);
    }
}
