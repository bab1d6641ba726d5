namespace Kelu.MiniGames.MG640;

/// <summary>A clearing in the forest, with a seesaw for a hedgehog.</summary>
sealed class MG640_Scene : IContent
{
    public const string Name = "MG640_Balance";

    /// <summary>Beside the button that asks for the judgement.</summary>
    const float CaptionX = -110;

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 640, SeesawArt.Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(Forest.Ground);
        var game = stage.Add(new MG640_Balance
        {
            Birds = Birds.Build(stage.Root),
            Stoppers = SeesawArt.BuildStoppers(stage.Root),
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 640, () => game.Advice, cues: [Tip.Ready], warnings: [Tip.TooHeavy, Tip.TooLight, Tip.TooSlow],
            x: CaptionX, y: Caption.Lowest);
    }
}
