using static Kelu.Game._MenuSystem;
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Game;

// The ways out: back, to the presents and to the store.
public sealed partial class MENU_SelectToolColor
{
    static bool ComesFromStore => CHK_COME_ITEM_STORE();

    MENUCHOICE_MODE WayOut()
    {
        if (PresentButton.IsButtonTouch()) return GET_PRESENT;
        if (ItemStoreButton.IsButtonTouch()) return ITEM_STORE;
        return m_cmpLinkedMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN ? Caller() : NONE;
    }

    static MENUCHOICE_MODE Caller()
    {
        if (ComesFromStore) return ITEM_STORE;
        if (GET_TOP_CALL_MENU() == TOOL_COLOR_CHANGE) return MAIN;
        if (GET_TOP_CALL_MENU() == MN_COMBI) return MN_COMBI;
        return GET_MENU_MODE_CALLME() is var caller and not (NONE or GET_PRESENT or ITEM_STORE) ? caller : MAIN;
    }

    IEnumerator<Wait> Leave(MENUCHOICE_MODE next)
    {
        SetTouch(false);
        s_ColorChangeTask?.SetReset();
        yield return Curtains.Close();
        // From the presents and the store the player comes back to the same place.
        if (ComesFromStore || next is not (GET_PRESENT or ITEM_STORE))
            CLR_SELET_TOOL_COLOR_SELICT_KIND_LIST();
        SET_MM_SAVE_ON();
        SetMenuChoiceMode(TOOL_COLOR_CHANGE, next);
    }
}
