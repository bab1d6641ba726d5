namespace Kelu.Game;

/// <summary>
/// Builds the older top menu: its buttons are on two hanging signs. Kelu looks over one, and the counter is full of dishes.
/// </summary>
sealed class OldTopMenuScene : IContent
{
    public void Register(Catalogue catalogue) => catalogue.Scene("Menu_TopMenu", Build);

    static void Build()
    {
        var stage = FrontStage.Room(new(0, 29, 0), distance: 400);
        FrontStage.LayTable(stage);
        var kelu = FrontStage.Kelu(stage, new(-37, 48, 80), scale: 0.335f, turn: 14).Object;
        kelu.Add<Hostess>();

        var root = Ui.Group(null, "OldTopMenu");
        root.Add(new Menu_TopMenu
        {
            Hostess = kelu,
            m_objAnchor_TopLeft = FrontStage.Corner(root, qzAnchor.Side.TopLeft),
            m_prefabMenuButton = Menu_TopMenu_Button.Template,
            m_prefabTitleTag = task_TitleTag.Template,
            m_prefabPopUp_NewButton = task_PopUp_NewButton.Template,
            m_prefab_PresentNewsDisp = task_PresentNewsDisp.Template,
            m_sprite_New_Array = keluFunc_Menu.NewIconSprites(50),
            m_sprite_New_Arrival_Array = keluFunc_Menu.NewIconSprites(72),
            m_spriteRanking = Pictures.Shadowed("trophy", 46),
            m_sprite_Result = Pictures.Shadowed("sports_medal", 52),
            m_spriteIcon_LetsGo = Pictures.Shadowed("backhand_index_pointing_up", 36),
        }.Furnished(root));
    }
}
