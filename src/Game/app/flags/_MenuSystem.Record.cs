namespace Kelu.Game;

// The flag store: SET_ sets a flag or stores a value, CLR_ empties it, GET_, CHK_ and IS_ read, ADD_ and PLS_ count.
public static partial class _MenuSystem
{
    public const int MENU_PAGE_MAX = 7;

    /// <summary>Below this age a player counts as a child.</summary>
    public const int AGE_KOUKOKU_OFF = 13;

    static MAINMENU_INFO s_clsMenuInfo = new();

    static MAINMENU_INFO Info => s_clsMenuInfo;

    public static MAINMENU_INFO GET_MENU_INFO() => Info;

    internal static void SET_MENU_INFO(MAINMENU_INFO clsMenuInfo) => s_clsMenuInfo = clsMenuInfo;

    /// <summary>Makes the slots of the ranking and draws this run's movie pop-up; the save must have been read.</summary>
    public static void InitFlagSlots()
    {
        Info.m_compKeluRankingServer_List.TopUp((int)MAINMENU_INFO.TASK_KELU_RANKING_SERVER.MAX, () => null);
        Info.m_clsRankingServerMGData.TopUp(keluChallenge_Tbl.GetTblMax(), () => null);
        SET_MM_MODE_MOVIE_POPUPINFO();
    }

    static T Read<T>(T[] slots, int index) where T : struct => (uint)index < slots.Length ? slots[index] : default;

    static void Write<T>(T[] slots, int index, T value)
    {
        if ((uint)index < slots.Length)
            slots[index] = value;
    }
}
