namespace Kelu.Game;

/// <summary>Builds the top menu: Kelu shows her tablet in front of the laid table.</summary>
sealed class TopMenuScene : IContent
{
    public void Register(Catalogue catalogue) => catalogue.Scene("Menu_TopMenu2", Build);

    static void Build()
    {
        var stage = FrontStage.Room(new(0, 22, 0), distance: 400);
        FrontStage.LayTable(stage);
        FrontStage.Kelu(stage, new(-37, -15, 80), scale: 0.72f, turn: 14).Object.Add<Hostess>();

        var root = Ui.Group(null, "TopMenu");
        root.Add(new Menu_TopMenu2
        {
            rect = AdvertArea.Reserve(root, 116, 56, new(-360, 286, 0)),
            m_objAnchor_TopRight = FrontStage.Corner(root, qzAnchor.Side.TopRight),
            m_objAnchor_BottomRight = FrontStage.Corner(root, qzAnchor.Side.BottomRight),
            m_prefabTabletMenu = SceneObject.Template(TabletTemplate.Build),
            m_prefab_KeluCoin = task_DispCoin.Template,
            m_prefabKeluDialog_2DCom = task_keluDialog_2DCom.Template,
            m_prefabThumbKelu = SceneObject.Template(MovieThumbnails.KeluList),
            m_prefabThumbRecipe = SceneObject.Template(MovieThumbnails.RecipeList),
            m_prefabButton_MovieKelu = PictureButton("WatchKelu", "clapper_board", Slabs.Pink),
            m_prefabButton_MovieRecipe = PictureButton("WatchRecipe", "television", Slabs.Primary),
            m_prefabButton_OshiraseIcon = PictureButton("Notices", "bell", Slabs.Secondary),
            m_prefabButton_JXPuzzle = PictureButton("Sibling", "puzzle_piece", Slabs.Secondary),
            m_prefabButton_FBInvite = PictureButton("Invite", "busts_in_silhouette", Slabs.Low),
            m_prefab_FBFriendInvites = task_FBFriendInvites.Template,
            m_prefabGoogleSign = task_GoogleSign.Template,
            m_prefabFeatured = task_FeaturedEvent.Template,
            m_sprite_Get = Pictures.Shadowed("wrapped_gift", 44),
            m_spriteNew_Array = keluFunc_Menu.NewIconSprites(),
        });
    }

    static SceneObject PictureButton(string name, string picture, SlabColors colors) => Buttons.Template(() =>
    {
        var button = Buttons.Tile(null, name, 56, 56, colors: colors, corner: 28).Staying();
        Ui.Picture(button.Content, picture, 40);
        return button;
    });
}
