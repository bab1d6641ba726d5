namespace Kelu.MiniGames.MG637;

/// <summary>A cake shop with a showcase full of doors.</summary>
sealed class MG637_Scene : IContent
{
    public const string Name = "MG637_TakeCake";

    /// <summary>The game's things lie in front of the shop, but behind its effects.</summary>
    const float Depth = 300;

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(637), static () => CakeArt.Icon);
        DoorArt.Register(catalogue);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(CakeShop.Ground);
        var staff = Staff.Build(stage.Root);
        Showcase.Build(stage.Root);
        var game = stage.Add(new MG637_TakeCake { Staff = staff });
        game.Object.LocalPosition = new(0, 0, Depth);
        Caption<Tip>.Build(stage.Root2D, game: 637, () => game.Advice, warnings: [Tip.NotOrdered, Tip.TooSlow]);
    }
}
