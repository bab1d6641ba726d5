namespace Kelu.MiniGames.MG112;

/// <summary>The bowl above the mould, seen a little from above, so that the filling shows.</summary>
sealed class MG112_Scene : IContent
{
    public const string Name = "MG112_DrainPut";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        Moulds.Register(catalogue);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(-2, 13.6f, 0), pitch: 30, distance: 138);
        var game = stage.Add(new MG112_DrainPut { p_FileData = Moulds.All, P_X_INGRED_BASE = 5 });
        Caption<Tip>.Build(stage.Root2D, game: 112, () => game.Advice, cues: [Tip.Stop], warnings: [Tip.Spilt]);
    }
}
