namespace Kelu.MiniGames.MG662;

/// <summary>A toy railway station, where macarons are put together from what the trains bring.</summary>
sealed class MG662_Scene : IContent
{
    public const string Name = "MG662_Macaroon";

    /// <summary>The game's things lie in front of the station, but behind its effects.</summary>
    const float Depth = 300;

    public void Register(Catalogue catalogue)
    {
        catalogue.Template(MG_Guide.Path(eKELU_GUIDE_FILE_NO.Guide_62_00_2D), Railway.BuildColumnGuide);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(Hills.Ground);
        Railway.Build(stage.Root);
        var game = stage.Add(new MG662_Macaroon { Master = StationMaster.Build(stage.Root) });
        game.Object.LocalPosition = new(0, 0, Depth);
        Caption<Tip>.Build(stage.Root2D, game: 662, () => game.Advice, warnings: [Tip.WrongColor]);
    }
}
