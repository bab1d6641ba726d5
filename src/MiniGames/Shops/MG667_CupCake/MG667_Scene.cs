namespace Kelu.MiniGames.MG667;

/// <summary>A cupcake stall on a market in the snow.</summary>
sealed class MG667_Scene : IContent
{
    public const string Name = "MG667_CupCake";

    /// <summary>The game's things lie in front of the market, but behind its effects.</summary>
    const float Depth = 300;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new FlatStage(WinterMarket.Ground);
        Stall.Build(stage.Root);
        var game = stage.Add(new MG667_CupCake
        {
            Curtain = SceneObject.Template(Stall.Curtain),
            Stallholder = Stallholder.Build(stage.Root),
        });
        game.Object.LocalPosition = new(0, 0, Depth);
        Caption<Tip>.Build(stage.Root2D, game: 667, () => game.Advice, warnings: [Tip.OneOfEach, Tip.Wrong, Tip.Gone]);
    }
}
