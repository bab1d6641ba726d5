/*
 * Registers the game's icon and its scene, and puts the scene together when it is asked for. Build
 * sets up the stage, the shop with its till, the game with its buyer, and last the caption, which
 * reads its advice from the game. The icon is a photo of the same kind of paw and coins.
 */
namespace Kelu.MiniGames.MG616;

/// <summary>A greengrocer's shop, seen by who works at the till.</summary>
sealed class MG616_Scene : IContent
{
    public const string Name = "MG616_PassTheChange";

    const float CounterEdge = -3;

    static readonly MOVE_CAMERA_PARA View = new(134, new(0, 3, 13), new(320, 0, 0));

    static readonly ShopLook Look = new(Palette.Rgb(0xFBEFD2), Palette.Mint, Palette.Rgb(0xFFE3C9));

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(MiniGameIcons.PathOf(616), static () => Photos.Of("Change", 84, 84, CoinsInPaw, pitch: 55));
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._NO_KITCHEN, View);
        var shop = Shop.Build(stage.Root, Look, CounterEdge);
        Counter.AddTill(shop);
        // The sign and the crate stand far out, near 27 to either side, and are left out where the
        // view is too narrow.
        if (MiniGameStage.RoomAtSides > 0.6f)
        {
            Shop.Sign(shop, Look, static p => p.Picture("tangerine", 84)).At(27.5f, 0, 4).Turned(0, -14, 0);
            Counter.AddCrate(shop).At(-27.4f, 0, 6).Turned(0, 12, 0).Scaled(0.78f);
        }
        // The buyer is handed over before the game joins the stage, as the game calls on it
        // without checking for null.
        var game = stage.Add(new MG616_PassTheChange { Buyer = Buyer.Build(shop) });
        Caption<Tip>.Build(stage.Root2D, game: 616, () => game.Advice, warnings: [Tip.TooMuch, Tip.TooManyCoins]);
    }

    static void CoinsInPaw(SceneObject parent)
    {
        // The coins hang on the palm, so their places are measured from there and not from the
        // parent.
        Paw.Build(parent, out var palm);
        Paw.Dress(parent, Palette.Rgb(0xF7B05B), Palette.Mint);
        Money.Build(palm, MG616_COIN.HUNDRED).At(3.6f, 0, 1);
        Money.Build(palm, MG616_COIN.TEN).At(-3.4f, 0, -1);
    }
}
