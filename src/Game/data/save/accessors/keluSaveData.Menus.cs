/*
 * Reads and writes small flags and counters in several parts of the save record. Each part is
 * reached through a property that is null without a record; setters then do nothing, and getters
 * fall back to a default. The information board's counters pass through InfoCountersWith for their
 * index check, and the top menu's bits through TutorialBit. Changing the board's counters also
 * asks _MenuSystem for a save, while the other setters change just the record.
 */
using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// What the menus remember between runs: prompts, first visits, the season's kitchen, video recording.
public static partial class keluSaveData
{
    /// <summary>
    /// Stored in place of the player's own wall once colours were changed during a season: nothing is put back.
    /// </summary>
    const byte SEASON_CHANGE = 99;

    /// <summary>
    /// The two values are stages of one stored number. The getters compare with &gt;=, so the
    /// shops' stage also counts as the game house explained; setting the game house flag later
    /// would take the stage back to 1.
    /// </summary>
    const byte GameHouseExplained = 1;
    const byte ShopsExplained = 2;

    /// <summary>The features of the top menu that are marked as new until their first visit.</summary>
    public enum TUTORIAL_SAVE_INDEX { NONE, CHALLENGE, DESIGN, EAWASE, ITEMSTORE, RECIPEMOVIE, KELUMOVIE, ORYOURI, MAX }

    static KELU_SAVE_JSON? Prompts => Record?.m_strJson;
    static KELU_SAVE_SEASON_DATA? Season => Record?.m_strSeasonData;
    static KELU_SAVE_MENU_DATA? Menus => Record?.m_strMenuData;
    static KELU_SAVE_EVERYPLAY_DATA? Recording => Record?.m_strEveryPlayData;

    /// <summary>Counts a finished recipe towards the prompt for a store review.</summary>
    public static void ADD_SAVE_JSON_STOREREVIER()
    {
        // The prompt is due while the count equals SAVE_JSON_STOREVIEWER_CNT_MAX.
        // SET_SAVE_JSON_STOREREVIER_LOOK then stores SAVE_JSON_STOREVIEWER_CNT_END, which fails
        // this test, so later recipes no longer count.
        if (Prompts is { m_ucStoreReview: < SAVE_JSON_STOREVIEWER_CNT_END } prompts)
            prompts.m_ucStoreReview = (byte)AddUpTo(prompts.m_ucStoreReview, 1, SAVE_JSON_STOREVIEWER_CNT_MAX);
    }

    public static void SET_SAVE_JSON_STOREREVIER_LOOK() => Prompts?.m_ucStoreReview = SAVE_JSON_STOREVIEWER_CNT_END;
    public static bool IS_SAVE_JSON_STOREREVIER() => Prompts?.m_ucStoreReview == SAVE_JSON_STOREVIEWER_CNT_MAX;

    /// <summary>Counts showings of an entry of the information board, up to its maximum, and asks for a save.</summary>
    public static void ADD_SAVE_JSON_INFO_CNT(int iIndex, int iAddCnt, int iMax)
    {
        if (InfoCountersWith(iIndex, nameof(ADD_SAVE_JSON_INFO_CNT)) is not { } counters)
            return;
        // The counters are bytes, so a sum above 255 is stored as 255 and one below 0 as 0, where
        // a plain cast would wrap around.
        counters[iIndex] = byte.CreateSaturating(AddUpTo(counters[iIndex], iAddCnt, iMax));
        _MenuSystem.SET_MM_SAVE_ON();
    }

    public static int GET_SAVE_JSON_INFO_CNT(int iIndex) =>
        InfoCountersWith(iIndex, nameof(GET_SAVE_JSON_INFO_CNT)).EntryAt(iIndex);

    public static void CLR_SAVE_JSON_INFO_CNT()
    {
        Prompts?.m_ucInfo_Cnt_List.FillWith(SAVE_OFF);
        _MenuSystem.SET_MM_SAVE_ON();
    }

    public static void SET_SAVE_ITEM_STORE_NOT_BUY_GROUP_NO(int in_GroupNo) =>
        Record?.m_strItemStore.m_NotBuyGroupNo = in_GroupNo;
    public static int GET_SAVE_ITEM_STORE_NOT_BUY_GROUP_NO() => Record?.m_strItemStore.m_NotBuyGroupNo ?? 0;

    public static void SET_SAVE_SEASON(keluEvent_Season.EVENT_MODE_DEF eSeason) => Season?.m_usbSeasonNo = (byte)eSeason;
    /// <summary>
    /// Without season data this gives the mode whose value is 0, the same as after CLR_SAVE_SEASON.
    /// </summary>
    public static keluEvent_Season.EVENT_MODE_DEF GET_SAVE_SEASON() =>
        (keluEvent_Season.EVENT_MODE_DEF)(Season?.m_usbSeasonNo ?? 0);
    public static void CLR_SAVE_SEASON() => Season?.m_usbSeasonNo = 0;

    /// <summary>Remembers the player's own kitchen wall, to put it back after the season.</summary>
    public static void SET_SAVE_SEASON_BGNO(int iBGNo)
    {
        if (iBGNo < 0)
            qzDebug.Warning($"keluSaveData : SET_SAVE_SEASON_BGNO() おかしな番号です。{iBGNo}");
        // Walls are stored one higher, so that 0 can mean nothing remembered: wall 0 becomes 1,
        // wall 4 becomes 5. A negative number is warned about and kept as wall 0. Wall numbers
        // have to stay below 98, as 98 + 1 is the SEASON_CHANGE marker.
        Season?.m_usbBGNo = (byte)(Math.Max(iBGNo, 0) + 1);
    }

    /// <summary>
    /// Gives 0 both for wall 0 and for nothing remembered, which CHK_SAVE_SEASON_BGNO tells apart.
    /// After a colour change it gives 99 - 1 = 98, which is no wall to put back, so ask
    /// CHK_SAVE_SEASON_CHG_BGNO first.
    /// </summary>
    public static int GET_SAVE_SEASON_BGNO() => Season is { m_usbBGNo: > 0 } season ? season.m_usbBGNo - 1 : 0;
    public static void CLR_SAVE_SEASON_BGNO() => Season?.m_usbBGNo = 0;
    public static bool CHK_SAVE_SEASON_BGNO() => Season?.m_usbBGNo > 0;
    public static bool CHK_SAVE_SEASON_BGNO(int iWallNo) => CHK_SAVE_SEASON_BGNO();
    public static bool CHK_SAVE_SEASON_CHG_BGNO() => Season?.m_usbBGNo == SEASON_CHANGE;

    /// <summary>
    /// Overwrites the remembered wall, which can't be recovered afterwards. CHK_SAVE_SEASON_BGNO
    /// still answers true then, since the marker is above 0. Outside a season nothing changes.
    /// </summary>
    public static void CHG_SAVE_SEASON_BGNO()
    {
        if (_MenuSystem.IS_EVENT_SEASON_NOW())
            Season?.m_usbBGNo = SEASON_CHANGE;
    }

    /// <summary>What the seasons' sets have replaced in the wardrobe; empty before the first.</summary>
    public static List<int> UsualLook { get => Season?.m_iUsualLook ?? []; set => Season?.m_iUsualLook = value; }

    public static void SET_LAST_DISP_STICKERS_NO(byte in_No) => Season?.m_usLastDispStickersNo = in_No;
    public static byte GET_LAST_DISP_STICKERS_NO() => Season?.m_usLastDispStickersNo ?? 0;

    public static void SET_TOPMENU_BUTTON_OPEN() => Menus?.m_ucTutorial_TMenu_ButtonOpen = SAVE_ON;
    public static int GET_TOPMENU_BUTTON_OPEN() => Menus?.m_ucTutorial_TMenu_ButtonOpen ?? 0;

    public static void SET_TOPMENU_BUTTON_GAMEPARK() => Menus?.m_ucTutorial_TMenu_GamePark = SAVE_ON;
    public static void CLR_TOPMENU_BUTTON_GAMEPARK() => Menus?.m_ucTutorial_TMenu_GamePark = SAVE_OFF;
    /// <summary>
    /// Answers true without menu data, unlike most checks here, which answer false;
    /// CHK_RENTAL_SELECT_IN does the same.
    /// </summary>
    public static bool CHK_TOPMENU_BUTTON_GAMEPARK() => Menus is null or { m_ucTutorial_TMenu_GamePark: SAVE_ON };

    public static uint GET_TOPMENU_BUTTON_BIT() => Menus?.m_uiTutorial_TMenu_Bit ?? 0;
    public static void SET_TOPMENU_BUTTON_BIT(TUTORIAL_SAVE_INDEX eIndex) => Menus?.m_uiTutorial_TMenu_Bit |= TutorialBit(eIndex);
    public static void CLR_TOPMENU_BUTTON_BIT(TUTORIAL_SAVE_INDEX eIndex) =>
        Menus?.m_uiTutorial_TMenu_Bit &= ~TutorialBit(eIndex);
    public static bool IS_TOPMENU_BUTTON_BIT(TUTORIAL_SAVE_INDEX eIndex) => (GET_TOPMENU_BUTTON_BIT() & TutorialBit(eIndex)) != 0;

    public static void SET_RENTAL_SELECT_IN() => Menus?.m_ucRentalIn = SAVE_ON;
    public static bool CHK_RENTAL_SELECT_IN() => Menus is null or { m_ucRentalIn: SAVE_ON };

    public static void SET_SAVE_EVERYPLAY_ON(bool flag) => Recording?.m_usEveryplayON = ToFlag(flag);
    /// <summary>
    /// A comparison with null is false, so missing recording data reads as off.
    /// </summary>
    public static bool GET_SAVE_EVERYPLAY_ON() => Recording?.m_usEveryplayON > SAVE_OFF;
    public static void SET_SAVE_EVERYPLAY_STATUS(EVERY_PLAY_STATUS eStatus) => Recording?.m_usEveryplayStatus = (byte)eStatus;
    public static EVERY_PLAY_STATUS GET_SAVE_EVERYPLAY_STATUS() => (EVERY_PLAY_STATUS)(Recording?.m_usEveryplayStatus ?? 0);
    public static void SET_SAVE_EVERYPLAY_FIRST_EXP_FLAG_ON() => Recording?.m_ucFirstExpFlag = SAVE_ON;
    public static bool GET_SAVE_EVERYPLAY_FIRST_EXP_FLAG_ON() => Recording?.m_ucFirstExpFlag > SAVE_OFF;
    public static void SET_SAVE_EVERYPLAY_FIRST_PUSH_FLAG_ON() => Recording?.m_ucFirstPushFlag = SAVE_ON;
    public static bool GET_SAVE_EVERYPLAY_FIRST_PUSH_FLAG_ON() => Recording?.m_ucFirstPushFlag > SAVE_OFF;

    public static void SET_SAVE_GAMEHOUSE_FIRST_EXP_FLAG_ON() => Record?.m_strGameHouseData.m_ucFirstExpFlag = GameHouseExplained;
    public static bool GET_SAVE_GAMEHOUSE_FIRST_EXP_FLAG() => Record?.m_strGameHouseData.m_ucFirstExpFlag >= GameHouseExplained;
    public static void SET_SAVE_OMISE_GOCCO_OPEN_EXP_FLAG_ON() => Record?.m_strGameHouseData.m_ucFirstExpFlag = ShopsExplained;
    public static bool GET_SAVE_OMISE_GOCCO_OPEN_EXP_FLAG() => Record?.m_strGameHouseData.m_ucFirstExpFlag >= ShopsExplained;

    static bool IsTutorial(TUTORIAL_SAVE_INDEX index) =>
        index is > TUTORIAL_SAVE_INDEX.NONE and < TUTORIAL_SAVE_INDEX.MAX;

    /// <summary>
    /// Bit numbers start at 0 for CHALLENGE, so KELUMOVIE, with value 6, uses bit 5. The enum's
    /// order thus fixes the meaning of saved bits, and a new member belongs between ORYOURI and
    /// MAX. For NONE, MAX or anything outside them the mask is 0: setting and clearing then change
    /// nothing, and the test gives false.
    /// </summary>
    static uint TutorialBit(TUTORIAL_SAVE_INDEX index) =>
        IsTutorial(index) ? qzDataBitCtl.SetDataOneBit(0, (int)index - 1) : 0;

    /// <summary>
    /// Missing counters give null silently, as there is no list to check the index against. A bad
    /// index on an existing list is reported with the caller's name and gives null as well, so one
    /// null test covers both cases.
    /// </summary>
    static List<byte>? InfoCountersWith(int index, string caller)
    {
        var counters = Prompts?.m_ucInfo_Cnt_List;
        if (counters == null || counters.HasIndex(index))
            return counters;
        qzDebug.Warning($"keluSaveData : {caller}() {index}");
        return null;
    }
}
