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
            m_prefabButton_MovieKelu = (ModeLook.KeluMovies with { Name = "WatchKelu" }).Round(),
            m_prefabButton_MovieRecipe = (ModeLook.RecipeMovies with { Name = "WatchRecipe" }).Round(),
            m_prefabButton_OshiraseIcon = ModeLook.Notices.Round(),
            m_prefabButton_JXPuzzle = ModeLook.Sibling.Round(),
            m_prefabButton_FBInvite = ModeLook.Invite.Round(),
            m_prefab_FBFriendInvites = task_FBFriendInvites.Template,
            m_prefabGoogleSign = task_GoogleSign.Template,
            m_prefab_SeasonMGGetFunc = task_SeasonMGGetFunc.Template,
            m_prefabFeatured = task_FeaturedEvent.Template,
            m_prefabButton_Tips = func_Button_tips_00.Template,
            m_prefabDispTips = task_DispTips.Template,
            m_sprite_Get = Pictures.Shadowed("wrapped_gift", 44),
            m_spriteNew_Array = keluFunc_Menu.NewIconSprites(),
        });
    }
}
