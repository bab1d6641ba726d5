namespace Kelu.MiniGames.MG316;

/// <summary>The table, along which the dishes come from the right.</summary>
sealed class MG316_Scene : IContent
{
    public const string Name = "MG316_SauceGake";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 10.4f, 0), pitch: 40, distance: 144);
        var game = stage.Add(new MG316_SauceGake { Kits = Servings.All, p_TimeLimit = 3000 });
        Caption<Tip>.Build(stage.Root2D, game: 316, () => game.Advice, cues: [Tip.Both, Tip.Nothing, Tip.Done],
            warnings: [Tip.Wrong, Tip.Much, Tip.Together]);
    }
}
