namespace Kelu.MiniGames.MG065;

/// <summary>The wooden tub from above, with room for the fan at its left.</summary>
sealed class MG065_Scene : IContent
{
    public const string Name = "MG065_Sumeshi";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(2.8f, 1.5f, 0), pitch: 52, distance: 106);
        var game = stage.Add(new MG065_Sumeshi());
        Caption<Tip>.Build(stage.Root2D, game: 65, () => game.Advice, cues: [Tip.MixOn], warnings: [Tip.LetGo]);
    }
}
