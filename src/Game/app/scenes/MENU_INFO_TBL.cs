namespace Kelu.Game;

/// <summary>How a scene is changed to. SCENECHANG is the full change: tear down, clear, save.</summary>
public enum MENUCHOICE_ATTR_DEF { NONE, SCENECHANG, NOCHANG_MENUMODE, NOCHANG_MENUMODESUB, SAVE_ON, MAX }

/// <summary>A row of the menu-choice table.</summary>
/// <param name="m_eMenuChoiceMode_Base">For an alias, the choice whose scene and modes it uses.</param>
/// <param name="m_strFunc">The scene; the mini-game choices have none.</param>
/// <param name="m_eMenuMode">The menu mode to set on entry; NOSET keeps the present one.</param>
public sealed record MENU_INFO_TBL(
    MENUCHOICE_MODE m_eMenuChoiceMode = MENUCHOICE_MODE.NONE,
    MENUCHOICE_MODE m_eMenuChoiceMode_Base = MENUCHOICE_MODE.NONE,
    string m_strFunc = "",
    MENUCHOICE_ATTR_DEF m_eAttr = MENUCHOICE_ATTR_DEF.NONE,
    MENU_MODE_DEF m_eMenuMode = MENU_MODE_DEF.NONE,
    MENU_MODE_SUB_DEF m_eMenuModeSub = MENU_MODE_SUB_DEF.NONE) : IShared;
