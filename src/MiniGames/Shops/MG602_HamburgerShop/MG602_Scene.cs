namespace Kelu.MiniGames.MG602;

/// <summary>A burger bar, seen by who works behind its counter.</summary>
sealed class MG602_Scene : IContent
{
    public const string Name = "MG602_HamburgerShop";

    const float CounterEdge = -15.5f;

    static readonly MOVE_CAMERA_PARA View = new(134, new(0, 3, 1), new(320, 0, 0));

    static readonly ShopLook Look = new(Palette.Rgb(0xD5F0E6), Palette.Coral, Palette.Rgb(0xFFDDB8));

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(602), static () => Photos.Of("Burger tray", 84, 84, ServedTray, pitch: 45));
        TrayArt.Register(catalogue);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, View);
        var shop = Shop.Build(stage.Root, Look, CounterEdge);
        float side = MiniGameStage.RoomAtSides;
        Shop.Sign(shop, Look, static p => p.Picture("hamburger", 84))
            .At(-float.Lerp(18.5f, 21, side), 0, -13.6f).Turned(0, 12, 0).Scaled(0.9f);
        shop.Part("Sauces", Materials.Enamel, Sauces).At(float.Lerp(18.5f, 21, side), 0, -13.6f).Scaled(0.8f);
        foreach (int end in (int[])[-1, 1]) Shop.Table(shop, Look).At(end * 23, Shop.FloorY, -28);
        var game = stage.Add(new MG602_HamburgerShop
        {
            Reception = Reception.Build(shop),
            p_Foods = BurgerFoods.Templates,
        });
        Caption<Tip>.Build(stage.Root2D, game: 602, () => game.Advice, warnings: [Tip.NotFull, Tip.NotOrdered]);
    }

    static Shape Sauces() => Tools.SqueezeBottle.ToShape(Palette.Tomato).Scale(0.85f).Move(2.3f, 0, 0)
        .Add(Tools.SqueezeBottle.ToShape(Palette.Sunshine).Scale(0.85f).Move(-2.6f, 0, 0.8f));

    static void ServedTray(SceneObject parent)
    {
        TrayArt.Tray(parent);
        BurgerFoods.Build(parent, 0).At(-4.5f, 1.3f, 1).Scaled(1.5f);
        BurgerFoods.Build(parent, 4).At(7, 1.3f, -2).Scaled(1.4f);
    }
}
