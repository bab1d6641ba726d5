/*
 * Registers the top menu's scene and builds it: first the room, table and Kelu, then a separate
 * root group for the menu and its anchors.
 */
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
        // The initializer sets what only this menu has, and Furnished then adds the fields shared
        // through ModeMenu. Both use the same root, so the corners and the advert's area belong to
        // one group.
        root.Add(new Menu_TopMenu2
        {
            rect = AdvertArea.Reserve(root, 116, 56, new(-360, 286, 0)),
            m_objAnchor_BottomRight = FrontStage.Corner(root, qzAnchor.Side.BottomRight),
            m_prefabTabletMenu = SceneObject.Template(TabletTemplate.Build),
            m_prefabButton_OshiraseIcon = ModeLook.Notices.Round(),
            m_prefabButton_FBInvite = ModeLook.Invite.Round(84),
            m_spriteNew_Array = keluFunc_Menu.NewIconSprites(),
        }.Furnished(root));
    }
}
