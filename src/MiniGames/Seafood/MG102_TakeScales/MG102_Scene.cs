/*
 * Registers the scene under the name that MG102_Player asks for, and builds a stage whose game
 * gets the fish as a template and whose caption follows the game's step.
 */
namespace Kelu.MiniGames.MG102;

/// <summary>The wet cutting board from above.</summary>
sealed class MG102_Scene : IContent
{
    public const string Name = "MG102_TakeScales";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 4, 0), pitch: 56, distance: 86);
        var game = stage.Add(new MG102_Main { m_resIngred = SceneObject.Template(ScaledFish.Build) });
        Caption<Tip>.Build(stage.Root2D, game: 102, () => game.Step);
    }
}
