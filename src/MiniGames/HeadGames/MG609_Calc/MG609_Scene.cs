namespace Kelu.MiniGames.MG609;

/// <summary>The counting-house of a lagoon.</summary>
sealed class MG609_Scene : IContent
{
    public const string Name = "MG609_Calc";

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 609, CalculatorArt.Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(SeaBed.Ground);
        SeaBed.AddBubbles(stage.Root);
        var game = stage.Add(new MG609_Calc { Clerks = Clerks.Build(stage.Root) });
        Caption<Tip>.Build(stage.Root2D, game: 609, () => game.Advice, warnings: [Tip.Wrong, Tip.TooSlow], y: Caption.Lowest);
    }
}
