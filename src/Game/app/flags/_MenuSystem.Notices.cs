/*
 * Records what the player has already been shown, so that a screen can ask before showing a
 * notice, pop-up, toast or tip again. Nothing is displayed here: the caller checks a mark, shows
 * its message and then sets the mark. Single notices use plain booleans, pop-ups share one word of
 * bits, and title tags and tips use arrays indexed by enum value. The last tips and text shown are
 * kept by value, next to the sticker file list.
 */
using static Kelu.Game.MAINMENU_INFO;

namespace Kelu.Game;

// The notices (kokuchi), pop-ups, toasts and tips that have been shown in this run.
public static partial class _MenuSystem
{
    /// <summary>
    /// Each of these notices has its own flag, so setting or clearing one leaves the others alone.
    /// </summary>
    public static void SET_MM_PRESENT_KOKUCHIONE() => Info.m_bPresent_KokuchiOne = true;
    public static void CLR_MM_PRESENT_KOKUCHIONE() => Info.m_bPresent_KokuchiOne = false;
    public static bool GET_MM_PRESENT_KOKUCHIONE() => Info.m_bPresent_KokuchiOne;

    public static void SET_MM_EVENTCHALLENGE_KOKUCHIONE() => Info.m_bEventChallenge_KokuchiOne = true;
    public static void CLR_MM_EVENTCHALLENGE_KOKUCHIONE() => Info.m_bEventChallenge_KokuchiOne = false;
    public static bool GET_MM_EVENTCHALLENGE_KOKUCHIONE() => Info.m_bEventChallenge_KokuchiOne;

    public static void SET_MM_FBFRIEND_KOKUCHIONE() => Info.m_bFBFriend_KokuchiOne = true;
    public static void CLR_MM_FBFRIEND_KOKUCHIONE() => Info.m_bFBFriend_KokuchiOne = false;
    public static bool GET_MM_FBFRIEND_KOKUCHIONE() => Info.m_bFBFriend_KokuchiOne;

    public static void SET_MM_OTAMESHI_KOKUCHIONE() => Info.m_bOtameshi_KokuchiOne = true;
    public static void CLR_MM_OTAMESHI_KOKUCHIONE() => Info.m_bOtameshi_KokuchiOne = false;
    public static bool GET_MM_OTAMESHI_KOKUCHIONE() => Info.m_bOtameshi_KokuchiOne;

    public static void SET_MM_FBLOGIN_KOKUCHIONE() => Info.m_bFBLogin_KokuchiOne = true;
    public static void CLR_MM_FBLOGIN_KOKUCHIONE() => Info.m_bFBLogin_KokuchiOne = false;
    public static bool GET_MM_FBLOGIN_KOKUCHIONE() => Info.m_bFBLogin_KokuchiOne;

    /// <summary>
    /// The bit number is the enum value less one, so a type of value 3 uses bit 2. A value of 0
    /// would ask for bit -1, so only types from 1 up have a bit. The helper returns the changed
    /// word, which has to be stored back.
    /// </summary>
    public static void SET_POPUP_DISP(POPUP_TYPE eType) =>
        Info.m_uiPopupOn = qzDataBitCtl.SetDataOneBit(Info.m_uiPopupOn, (int)eType - 1);
    /// <summary>
    /// Must use the same minus one as the setter and the check, or it would clear the mark of a
    /// neighbouring type.
    /// </summary>
    public static void CLR_POPUP_DISP(POPUP_TYPE eType) =>
        Info.m_uiPopupOn = qzDataBitCtl.ClearDataOneBit(Info.m_uiPopupOn, (int)eType - 1);
    public static bool IS_POPUP_DISP(POPUP_TYPE eType) => qzDataBitCtl.IsDataOneBit(Info.m_uiPopupOn, (int)eType - 1);

    /// <summary>
    /// The three toast marks from here on have a setter and a check but no matching clear beside
    /// them.
    /// </summary>
    public static void SET_MM_TOAST_HAPPY_FOOD() => Info.m_bToast_HappyFood = true;
    public static bool CHK_MM_TOAST_HAPPY_FOOD() => Info.m_bToast_HappyFood;

    public static void SET_MM_TOAST_AD_FOOD() => Info.m_bToast_AdFood = true;
    public static bool CHK_MM_TOAST_AD_FOOD() => Info.m_bToast_AdFood;

    public static void SET_MM_TOAST_MAKE_FOOD() => Info.m_bToast_MakeFood = true;
    public static bool CHK_MM_TOAST_MAKE_FOOD() => Info.m_bToast_MakeFood;

    /// <summary>
    /// The mode's numeric value is the index. A mode beyond the table is silently not recorded and
    /// then reads as not shown, so the table has to grow with the enum.
    /// </summary>
    public static void SET_TITLE_TAG_DISP(MENUCHOICE_MODE in_Mode) => Write(Info.m_bTitleTagDispTbl, (int)in_Mode, true);
    public static bool IS_TITLE_TAG_DISP(MENUCHOICE_MODE in_Mode) => Read(Info.m_bTitleTagDispTbl, (int)in_Mode);

    /// <summary>
    /// Marks one type of tip under its numeric value, with the same silent limits as the title
    /// tags.
    /// </summary>
    public static void SET_TIPS_DISP(task_DispTips.TIPS_TYPE in_Type) => Write(Info.m_bTipsDispTbl, (int)in_Type, true);
    public static bool IS_TIPS_DISP(task_DispTips.TIPS_TYPE in_Type) => Read(Info.m_bTipsDispTbl, (int)in_Type);

    /// <summary>
    /// Holds only the latest tip; each call replaces the one before. The restaurant tip and foodon
    /// text below are remembered separately.
    /// </summary>
    public static void SET_LAST_KOUKOKU_DISP(task_DispTips.TIPS_TYPE in_Type) => Info.m_eLastDipsKoukokuTips = in_Type;
    public static task_DispTips.TIPS_TYPE GET_LAST_KOUKOKU_DISP() => Info.m_eLastDipsKoukokuTips;

    public static void SET_LAST_RESTAURANT_DISP(task_DispTips.TIPS_TYPE in_Type) => Info.m_eLastDipsRestaurantTips = in_Type;
    public static task_DispTips.TIPS_TYPE GET_LAST_RESTAURANT_DISP() => Info.m_eLastDipsRestaurantTips;

    public static void SET_LAST_FOODON_DISP(eKELU_TEXT eType) => Info.m_eLastDispFoodonText = eType;
    public static eKELU_TEXT GET_LAST_FOODON_DISP() => Info.m_eLastDispFoodonText;

    /// <summary>
    /// Unlike the tip tables, this flag can be lowered again through its CLR_ method.
    /// </summary>
    public static void SET_EVERYPLAY_WATCHPLAY() => Info.m_bEveryPlay_WatchPlayOn = true;
    public static void CLR_EVERYPLAY_WATCHPLAY() => Info.m_bEveryPlay_WatchPlayOn = false;
    public static bool IS_EVERYPLAY_WATCHPLAY() => Info.m_bEveryPlay_WatchPlayOn;

    /// <summary>
    /// Stores the reference, not a copy, so later changes to the array's elements are seen by its
    /// readers. Null is accepted, and callers of the getter must allow for it.
    /// </summary>
    public static void SET_FILE_DATA_STICKERS(QZ_FILE_SERVER_DATA[]? in_clsFileData_Stickers) =>
        Info.m_clsFileData_Stickers = in_clsFileData_Stickers;
    public static QZ_FILE_SERVER_DATA[]? GET_FILE_DATA_STICKERS() => Info.m_clsFileData_Stickers;
}
