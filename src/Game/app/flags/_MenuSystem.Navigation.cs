/*
 * Remembers in the shared menu record which page, calling menu and shop position the player last
 * used, so that screens can restore them. Page numbers live in an array of slots reached through
 * the bounds-checked Read and Write helpers, while the shop position is one set of three numbers.
 * The utensil-colour path is a list used as a stack: opening a kind adds to its end and going back
 * removes from there. An empty path and a cleared shop position are both reported as -1.
 */
namespace Kelu.Game;

// Where the player was, so that a screen reopens on the same page and its back button knows the way.
public static partial class _MenuSystem
{
    // Page slots: 0 to 4 the recipe book, 5 the challenge row, 6 the top menu's tablet.
    public static void SET_MENU_PAGE_NO_EX(int iPageBuffNo, int iPara) => Write(Info.m_iMenuPageNo_Array, iPageBuffNo, iPara);
    /// <summary>
    /// A slot number outside the array reads as 0, the same as a cleared slot, and writes to such a
    /// slot are ignored.
    /// </summary>
    public static int GET_MENU_PAGE_NO_EX(int iPageBuffNo) => Read(Info.m_iMenuPageNo_Array, iPageBuffNo);
    public static void CLR_MENU_PAGE_NO_EX(int iPageBuffNo) => SET_MENU_PAGE_NO_EX(iPageBuffNo, 0);
    /// <summary>
    /// The forms without _EX work on slot 0, the first page of the recipe book.
    /// </summary>
    public static void SET_MENU_PAGE_NO(int iPara) => SET_MENU_PAGE_NO_EX(0, iPara);
    public static int GET_MENU_PAGE_NO() => GET_MENU_PAGE_NO_EX(0);
    /// <summary>
    /// Wider than the setter beside it: this zeroes all page slots, not just slot 0. Use
    /// CLR_MENU_PAGE_NO_EX(0) to reset that one alone.
    /// </summary>
    public static void CLR_MENU_PAGE_NO() => Array.Clear(Info.m_iMenuPageNo_Array);

    public static void SET_MENU_DEBUG_NO(short sDebugTblNo) => Info.m_sDebugTblNo = sDebugTblNo;
    public static short GET_MENU_DEBUG_NO() => Info.m_sDebugTblNo;

    public static void SET_TOP_CALL_MENU(MENUCHOICE_MODE in_eTopCallMenu) => Info.m_eTopCallMenu = in_eTopCallMenu;
    public static MENUCHOICE_MODE GET_TOP_CALL_MENU() => Info.m_eTopCallMenu;

    public static void SET_FIRST_ITEM_STORE_CALL_MENU(MENUCHOICE_MODE in_eFirstItemStoreCallMenu) =>
        Info.m_eFirstItemStoreCallMenu = in_eFirstItemStoreCallMenu;
    public static MENUCHOICE_MODE GET_FIRST_ITEM_STORE_CALL_MENU() => Info.m_eFirstItemStoreCallMenu;

    public static void SET_COME_ITEM_STORE(bool in_bFlag) => Info.m_bComeItemStore = in_bFlag;
    public static bool CHK_COME_ITEM_STORE() => Info.m_bComeItemStore;

    /// <summary>
    /// Adds one visit to the count; it stores no number given by the caller.
    /// </summary>
    public static void PLS_MM_ITEM_STORE_COME_NUM() => Info.m_iItemStoreComeNum++;
    public static int GET_MM_ITEM_STORE_COME_NUM() => Info.m_iItemStoreComeNum;

    /// <summary>
    /// The three numbers describe one position, so they are stored together and a reader does not
    /// meet a mix of two visits.
    /// </summary>
    public static void SET_ITEM_STORE_LAST_SELECT_DATA(
        int in_iItemStoreLastCategoryNo, int in_iItemStoreLastTabNo, int in_iItemStoreLastKindNo)
    {
        Info.m_iItemStoreLastCategoryNo = in_iItemStoreLastCategoryNo;
        Info.m_iItemStoreLastTabNo = in_iItemStoreLastTabNo;
        Info.m_iItemStoreLastKindNo = in_iItemStoreLastKindNo;
    }

    public static void GET_ITEM_STORE_LAST_SELECT_DATA(
        out int out_iItemStoreLastCategoryNo, out int out_iItemStoreLastTabNo, out int out_iItemStoreLastKindNo)
    {
        out_iItemStoreLastCategoryNo = Info.m_iItemStoreLastCategoryNo;
        out_iItemStoreLastTabNo = Info.m_iItemStoreLastTabNo;
        out_iItemStoreLastKindNo = Info.m_iItemStoreLastKindNo;
    }

    /// <summary>
    /// Marks that there is no last position. A reader must test for -1 before using the numbers as
    /// indexes.
    /// </summary>
    public static void CLR_ITEM_STORE_LAST_SELECT_DATA() => SET_ITEM_STORE_LAST_SELECT_DATA(-1, -1, -1);

    // The path of kinds opened in the utensil-colour screens, outermost first.
    public static List<int> GET_SELET_TOOL_COLOR_SELICT_KIND_LIST() => Info.m_iSelectToolColor_SelectKindList;
    public static void ADD_SELET_TOOL_COLOR_SELICT_KIND_NO(int in_KindNo) =>
        Info.m_iSelectToolColor_SelectKindList.Add(in_KindNo);
    /// <summary>
    /// Empties the very list that the GET_ method hands out, so a caller still holding that list
    /// sees it become empty.
    /// </summary>
    public static void CLR_SELET_TOOL_COLOR_SELICT_KIND_LIST() => Info.m_iSelectToolColor_SelectKindList.Clear();
    public static bool CHK_SELET_TOOL_COLOR_SELICT_KIND_LIST_SET() => Info.m_iSelectToolColor_SelectKindList.Count > 0;
    /// <summary>
    /// The list pattern matches only a list with at least one element: a path of 3, 8 gives 8, and
    /// an empty path gives -1.
    /// </summary>
    public static int GET_SELET_TOOL_COLOR_SELICT_KIND_LAST_NO() =>
        Info.m_iSelectToolColor_SelectKindList is [.., var last] ? last : -1;

    public static void REMOVE_SELET_TOOL_COLOR_SELICT_KIND_LAST_NO()
    {
        var path = Info.m_iSelectToolColor_SelectKindList;
        // Going back from an empty path does nothing; without the test RemoveAt would be given -1
        // and throw.
        if (path.Count > 0)
            path.RemoveAt(path.Count - 1);
    }
}
