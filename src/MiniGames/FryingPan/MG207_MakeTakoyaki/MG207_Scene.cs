/*
 * Registers Build under Name, which the automatic player also uses to find the scene.
 */
namespace Kelu.MiniGames.MG207;

/// <summary>The plate on the stove, seen from high above so that no ball hides another.</summary>
sealed class MG207_Scene : IContent
{
    public const string Name = "MG207_MakeTakoyaki";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO, lookAt: new(0, 3.6f, 0), pitch: 50, distance: 117);
        stage.Root.Add(new RoomWithout { Appliances = ["KitchenSwitch", "Hood", "Kettle"] });
        // The game copies this one template into each hollow. It is created before the caption,
        // whose callback asks it for advice.
        var game = stage.Add(new MG207_MakeTakoyaki { p_IngredData = SceneObject.Template(BallLook.BuildBall) });
        Caption<Tip>.Build(
            stage.Root2D, game: 207, () => game.Advice, cues: [Tip.Hurry],
            warnings: [Tip.TooEarly, Tip.FellApart, Tip.TooWide, Tip.Burnt]);
    }
}
