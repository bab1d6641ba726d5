namespace Kelu.Game;

/// <summary>Builds the item store: a dresser full of goods, with Kelu beside it where there is room.</summary>
sealed class ItemStoreScene : IContent
{
    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(MENU_ItemStore.SceneName, Build);
        UiTemplates.Register(catalogue, static _ => new task_ItemStore_Shelfboard
        {
            p_ShelfboardData = UiTemplates.Picture(StoreSprites.Dresser),
            p_SikiriData = UiTemplates.Picture(StoreSprites.Shelf),
            p_TopTapButtonData = Tab("TopTab", StoreSprites.TopTab, new(StoreSprites.TopTabWidth, StoreSprites.TopTabHeight)),
            p_RightTapButtonData =
                Tab("RightTab", StoreSprites.RightTab, new(StoreSprites.RightTabWidth, StoreSprites.RightTabHeight)),
        });
        UiTemplates.Register(catalogue, static _ => new task_PopUp_ItemGift_Lottery
        {
            m_spCongratulation = Cheer("party_popper"),
            m_spSorry = Cheer("confused_face"),
            p_FontData = FontTextTemplates.Common,
        });
    }

    static void Build()
    {
        FrontStage.WallWithKelu(Backdrops.Wallpaper(Palette.Mint, "shopping_bags", "t_shirt", "crown", "heart_with_ribbon"));
        var root = Ui.Group(null, MENU_ItemStore.SceneName);
        root.Add(new MENU_ItemStore
        {
            m_compMenuRoot = FrontStage.ReturnBar(root),
            p_Ancer_TopLeft = FrontStage.Corner(root, qzAnchor.Side.TopLeft),
            TopRight = FrontStage.Corner(root, qzAnchor.Side.TopRight),
        });
    }

    static SceneObject Tab(string name, Sprite sprite, Vector2 size) =>
        Buttons.Template(() => Buttons.Of(null, name, sprite, size: size));

    static Sprite Cheer(string picture) => Painter.Sprite($"Cheer_{picture}", 260, 260, p => p
        .Sticker(Figure.Star(104, points: 14, waist: 0.86f), Slabs.Fair, border: 8).Picture(picture, 124, shadow: true));
}
