namespace Kelu.MiniGames.MG341;

/// <summary>A stall with the long pan, and the boat on its counter.</summary>
sealed class MG341_Scene : IContent
{
    public const string Name = "MG341_TakoyakiIn";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(1.5f, 11.3f, 0), pitch: 42, distance: 138);
        Stall.Build(stage.Root);
        var game = stage.Add(new MG341_TakoyakiIn
        {
            p_IngredData = SceneObject.Template(Stall.Ball), p_TimeLimit = 4200, END_KIRA_W = 210, END_KIRA_H = 190,
            Sauces = SauceBottles.Build(stage.Root),
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 341, () => game.Advice, cues: [Tip.LetGo], warnings: [Tip.TooWeak, Tip.TooHard]);
    }
}
