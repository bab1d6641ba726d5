using static Kelu.Game.eKELU_TEXT;

namespace Kelu.Game;

public sealed partial class task_TabletMenu
{
    public enum LIST_DEF { _NONE, TOP, MOVIE, SUBMENU, _MAX }

    /// <summary>A row is a button in the column, a round button at a place of its own, or a line of text.</summary>
    public enum MODE_DEF { _NONE, LIST, ICON, TEXT, _MAX }

    /// <summary>ORYOURI is cooking, OSHIRASE the notices.</summary>
    public enum BUTTON_DEF
    {
        _NONE, ORYOURI, HAPPY_VILLAGE = 3, CHALLENGE, MOVIE, FB_RENTAL, OPTION, OSHIRASE, ITEMSTORE, DESIGN, RECIPEMOVIE,
        KELUMOVIE, SUBMENU, FB_INVITE, _MAX,
    }

    static readonly Color Outline = new Color32(255, 200, 200, 255);
    static readonly Color Blue = new Color32(85, 185, 250, 255), Plum = new Color32(110, 50, 100, 255);

    static readonly BUTTON_TBL[] s_clsButtonTbl_List =
    [
        new([], default, default),
        new(
        [
            new(MODE_DEF.LIST, BUTTON_DEF.ORYOURI, TMN_ORYOURI),
            new(MODE_DEF.LIST, BUTTON_DEF.HAPPY_VILLAGE, TM_HARVEST),
            new(MODE_DEF.LIST, BUTTON_DEF.CHALLENGE, TMN_GAMEPARK),
            new(MODE_DEF.ICON, BUTTON_DEF.SUBMENU, MAX, new(258, -205, -1), 1.5f, LIST_DEF.SUBMENU),
        ], Blue, Outline),
        new(
        [
            new(MODE_DEF.LIST, BUTTON_DEF.RECIPEMOVIE, TMN_MOVIERECIPE, new(0, 160, 1), 1.05f),
            new(MODE_DEF.TEXT, BUTTON_DEF._NONE, MOVIE_RECIPE_INFO_01, new(0, 80, -1), 0.6f),
            new(MODE_DEF.LIST, BUTTON_DEF.KELUMOVIE, TMN_MOVIEKELU, new(0, -40, 1), 1.05f),
            new(MODE_DEF.TEXT, BUTTON_DEF._NONE, MOVIE_KELU_OPEN, new(0, -110, -1), 0.6f),
        ], Plum, Outline, LIST_DEF.TOP),
        new(
        [
            new(MODE_DEF.LIST, BUTTON_DEF.ITEMSTORE, TMN_ITEM_STORE),
            new(MODE_DEF.LIST, BUTTON_DEF.DESIGN, TMN_DESIGN_CHANGE),
            new(MODE_DEF.LIST, BUTTON_DEF.OPTION, TMN_OPTION),
        ], Plum, Outline, LIST_DEF.TOP),
    ];

    /// <summary>A row of a list. Without a position it stands in the column; a button without a next list is a choice.</summary>
    public sealed record BUTTON_ONE_TBL(
        MODE_DEF m_eMode, BUTTON_DEF m_eButton, eKELU_TEXT m_eFontText, Vector3? m_vec3Pos = null, float m_fSca = 1,
        LIST_DEF m_eListNo_Next = LIST_DEF._NONE) : IShared;

    /// <param name="m_eListNo_Ret">Where the close button leads.</param>
    public sealed record BUTTON_TBL(
        BUTTON_ONE_TBL[] m_clsButtonOneTbl_List, Color m_col_tablet_Base, Color m_col_tablet_Outline,
        LIST_DEF m_eListNo_Ret = LIST_DEF._NONE) : IShared;

    /// <summary>A button of the list that is shown.</summary>
    public sealed record BUTTON_DATA(
        MODE_DEF m_eMode, BUTTON_DEF m_eButton, LIST_DEF m_eListNo_Next, task_SpriteButton m_compSpriteButton)
    {
        public SceneObject? m_objNew;

        /// <summary>The ingredient or the coin that it carries in place of a new mark.</summary>
        public SceneObject? m_objIcon;
    }
}
