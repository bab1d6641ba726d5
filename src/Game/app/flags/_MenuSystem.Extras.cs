/*
 * Keeps the run's switches and figures for these features in Info and its records, behind static
 * accessors. Only the movie part decides anything: SET_MM_MODE_MOVIE_POPUPINFO draws which movie
 * list to advertise and stores the result by POPUPINFO_DEF. The getters then read that result, and
 * CLR_MM_MODE_MOVIE_POPUPINFO withdraws a single entry. Until the draw has run, the list starts
 * empty and no pop-up is due.
 */
using static Kelu.Game.MENU_INFO_MOVIE_INFO;
using MovieList = Kelu.Game.qzSaveData.KELU_SAVE_MOVIE._TYPE;

namespace Kelu.Game;

// The movie theater, the thank-you coins, the gift campaign and the transfer of the save (hikitgi).
public static partial class _MenuSystem
{
    /// <summary>
    /// Zero means due, so an entry must be compared with these values and not treated as a flag or
    /// a count.
    /// </summary>
    const int PopUpDue = 0;
    const int PopUpNotDue = -1;
    const int RecipeMovieFirstPercent = 50;
    const int MoviePopUpPercent = 33;

    static List<int> MoviePopUps => Info.m_clsMovieInfo.m_iPopupInfo_List;

    public static void SET_MM_MODE_MOVIE() => Info.m_clsMovieInfo.m_bModeON = true;
    public static void CLR_MM_MODE_MOVIE() => Info.m_clsMovieInfo.m_bModeON = false;
    public static bool CHK_MM_MODE_MOVIE() => Info.m_clsMovieInfo.m_bModeON;

    /// <summary>Draws which list of movies, if any, the top menu advertises in this run.</summary>
    public static void SET_MM_MODE_MOVIE_POPUPINFO()
    {
        var recipe = IsMovieListUnseen(keluSaveData.TUTORIAL_SAVE_INDEX.RECIPEMOVIE, MovieList.RECIPE);
        // Kelu's list must also be affordable. The coin table holds the price as a negative
        // change, hence the minus sign in IS_KELU_MOVIE_COIN: an entry of -30 would need at least
        // 30 coins.
        var kelu = IsMovieListUnseen(keluSaveData.TUTORIAL_SAVE_INDEX.KELUMOVIE, MovieList.KELU) && IS_KELU_MOVIE_COIN();
        // Only one list may be advertised, so when both qualify a draw keeps one and drops the
        // other. A sole candidate skips this draw.
        if (recipe && kelu)
        {
            recipe = qzRand.IsGetRandPer(RecipeMovieFirstPercent);
            kelu = !recipe;
        }

        // This second draw decides whether the winner is shown at all, so a run may advertise
        // nothing.
        var shown = qzRand.IsGetRandPer(MoviePopUpPercent);
        // Emptied first, so that a repeated draw replaces the old entries instead of appending to
        // them.
        MoviePopUps.Clear();
        // The order follows POPUPINFO_DEF, with slot 0 filling the place of NONE. If the recipe
        // list wins and is shown, the result is -1, 0, -1.
        MoviePopUps.AddRange([PopUpNotDue, shown && recipe ? PopUpDue : PopUpNotDue, shown && kelu ? PopUpDue : PopUpNotDue]);
    }

    /// <summary>
    /// Hands out the live list, so a caller's change alters the stored state.
    /// </summary>
    public static List<int> GET_MM_MODE_MOVIE_POPUPINFO() => MoviePopUps;

    /// <summary>
    /// An index outside the list reads as not due, which covers calls made before the draw.
    /// </summary>
    public static int GET_MM_MODE_MOVIE_POPUPINFO(POPUPINFO_DEF ePopupInfo) =>
        MoviePopUps.HasIndex((int)ePopupInfo) ? MoviePopUps[(int)ePopupInfo] : PopUpNotDue;

    public static void CLR_MM_MODE_MOVIE_POPUPINFO(POPUPINFO_DEF ePopupInfo) =>
        MoviePopUps.SetEntry((int)ePopupInfo, PopUpNotDue);

    /// <summary>Whether the player can pay for one of Kelu's movies.</summary>
    public static bool IS_KELU_MOVIE_COIN() =>
        keluSaveData.GET_SAVE_PLAY_KELUCOIN() >= -task_DispCoinTbl.GetCoin(eKELUCOIN.COIN_SUB_KELU_MOVIE);

    public static void SET_MM_MODE_THANKS_COIN() => Info.m_clsThanqCoinInfo.m_bMode_ThanksCoin = true;
    public static void CLR_MM_MODE_THANKS_COIN() => Info.m_clsThanqCoinInfo.m_bMode_ThanksCoin = false;
    public static bool CHK_MM_MODE_THANKS_COIN() => Info.m_clsThanqCoinInfo.m_bMode_ThanksCoin;

    public static void SET_MM_THANQ_COIN_ALL_BK(ulong ulCoin) => Info.m_clsThanqCoinInfo.m_ulCoinAll_bk = ulCoin;
    public static ulong GET_MM_THANQ_COIN_ALL_BK() => Info.m_clsThanqCoinInfo.m_ulCoinAll_bk;
    public static void CLR_MM_THANQ_COIN_ALL_BK() => Info.m_clsThanqCoinInfo.m_ulCoinAll_bk = 0;

    public static void SET_MM_THANQ_COIN_WORLD(ulong ulCoin) => Info.m_clsThanqCoinInfo.m_ulCoinWorld = ulCoin;
    public static ulong GET_MM_THANQ_COIN_WORLD() => Info.m_clsThanqCoinInfo.m_ulCoinWorld;
    public static void CLR_MM_THANQ_COIN_WORLD() => Info.m_clsThanqCoinInfo.m_ulCoinWorld = 0;

    public static void SET_MM_MODE_ITEM_GIFT_CAMPAIGN() => Info.m_bMode_ItemGiftCampaign = true;
    public static void CLR_MM_MODE_ITEM_GIFT_CAMPAIGN() => Info.m_bMode_ItemGiftCampaign = false;
    public static bool CHK_MM_MODE_ITEM_GIFT_CAMPAIGN() => Info.m_bMode_ItemGiftCampaign;

    public static void SET_MM_MODE_BACKUP() => Info.m_clsDataHikitgi.m_bMode_Backup = true;
    public static void CLR_MM_MODE_BACKUP() => Info.m_clsDataHikitgi.m_bMode_Backup = false;
    public static bool CHK_MM_MODE_BACKUP() => Info.m_clsDataHikitgi.m_bMode_Backup;

    public static void SET_DATA_HIKITGI_ID(string? strID) => Info.m_clsDataHikitgi.m_strID = strID;
    public static string? GET_DATA_HIKITGI_ID() => Info.m_clsDataHikitgi.m_strID;
    public static void CLR_DATA_HIKITGI_ID() => Info.m_clsDataHikitgi.m_strID = "";

    /// <summary>
    /// A list counts only while its feature's top-menu button bit is set and its first opening has
    /// not been saved.
    /// </summary>
    static bool IsMovieListUnseen(keluSaveData.TUTORIAL_SAVE_INDEX feature, MovieList list) =>
        keluSaveData.IS_TOPMENU_BUTTON_BIT(feature) && !keluSaveData.IS_SAVE_MOVIE_FST_OPEN(list);
}
