/*
 * Registers the game's icon picture, its tray props and its scene, and builds that scene on
 * demand. Build sets up the stage first, hangs the shop's decoration on its root, then adds the
 * game with its customers and food templates. The caption comes last because it reads its hints
 * from the finished game.
 */
namespace Kelu.MiniGames.MG602;

/// <summary>A burger bar, seen by who works behind its counter.</summary>
sealed class MG602_Scene : IContent
{
    public const string Name = "MG602_HamburgerShop";

    const float CounterEdge = -15.5f;

    static readonly MOVE_CAMERA_PARA View = new(126, new(0, 3, 0), new(360 - 34, 0, 0));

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
        // Moves the sign and the sauces outwards together as there is more room at the sides: 0
        // puts them at 18.5 from the middle, 1 at 21.
        float side = MiniGameStage.RoomAtSides;
        Shop.Sign(shop, Look, static p => p.Picture("hamburger", 84))
            .At(-float.Lerp(18.5f, 21, side), 0, -13.6f).Turned(0, 12, 0).Scaled(0.9f);
        shop.Part("Sauces", Materials.Enamel, Sauces).At(float.Lerp(18.5f, 21, side), 0, -13.6f).Scaled(0.8f);
        foreach (int end in (int[])[-1, 1]) Shop.Table(shop, Look).At(end * 23, Shop.FloorY, -28);
        // Shares the foods' own position, so both move together if that constant changes. The six
        // papers are centred at x -15, -9, -3, 3, 9 and 15.
        shop.Part("Shelf", Materials.Enamel, Shelf).At(MG602_HamburgerShop.VEC_POS_FOOD_PARENT).WithoutShadow();
        var game = stage.Add(new MG602_HamburgerShop
        {
            Reception = Reception.Build(shop),
            p_Foods = BurgerFoods.Templates,
        });
        // Advice is read through a function, so the caption can follow the game's steps. The
        // warnings are the three tips that Judge says about a wrong tray.
        Caption<Tip>.Build(stage.Root2D, game: 602, () => game.Advice, warnings: [Tip.NotFull, Tip.Swapped, Tip.NotOrdered]);
    }

    /// <summary>A board with a paper for each food that lies ready.</summary>
    static Shape Shelf() => Shape.Extrude(Outline.Rectangle(39, 9.4f, 2.6f), 0.1f).Paint(Look.Band.Lighter(0.45f))
        .Add(Shape.Extrude(Outline.Rectangle(38, 8.4f, 2.2f), 0.1f).Paint(Palette.Enamel).Move(0, 0.06f, 0))
        .Add(Shape.Many(6, static i => Shape.Extrude(Outline.Rectangle(5.4f, 6.6f, 1.4f), 0.1f)
            .Paint(i % 2 == 0 ? Look.Tiles.Lighter(0.2f) : Look.Top).Move(6 * i - 15, 0.12f, 0)));

    static Shape Sauces() => Tools.SqueezeBottle.ToShape(Palette.Tomato).Scale(0.85f).Move(2.3f, 0, 0)
        .Add(Tools.SqueezeBottle.ToShape(Palette.Sunshine).Scale(0.85f).Move(-2.6f, 0, 0.8f));

    static void ServedTray(SceneObject parent)
    {
        // The foods below stand at y 1.3, the height of the tray's top. Their numbers, 0 and 4,
        // are places in BurgerFoods.All: the burger and the fries.
        TrayArt.Tray(parent);
        BurgerFoods.Build(parent, 0).At(-4.5f, 1.3f, 1).Scaled(1.5f);
        BurgerFoods.Build(parent, 4).At(7, 1.3f, -2).Scaled(1.4f);
    }
}
