using static Kelu.Game.SECRET_ITEM_CATEGORY;
using KitchenPart = Kelu.Game.eKELU_SAVE_USE_ITEM_KITCHEN_DEF;

namespace Kelu.Game;

/// <summary>
/// Decides at start-up, by the server's date, which seasons and game-park weeks are open or running, and leaves the answer
/// with the menu system. Without a server date nothing that depends on the date happens; where no time server is set at
/// all, every game-park week counts as open.
/// </summary>
public static partial class keluEvent_Season
{
    public const eEVENT_SEASON_COUNT eEVENT_SEASON_COUNT_BASE = eEVENT_SEASON_COUNT._001;

    // Seasons are counted in event years, the first of which began on 1 October 2015.
    public const int I_COUNTER_YEAR = 2015;
    public const int I_COUNTER_MONTH = 10;

    // The T-shirt follows the eight season costumes.
    const int TShirtColour = 8;
    const int OnlyType = GameSecret_Item.SECRET_ITEM_TYPE_NONE;

    /// <summary>The start-up pass, run once after the save is loaded and the server has answered.</summary>
    public static void SetEvent()
    {
        initGamePark();
        for (var season = EVENT_MODE_DEF._HALLOWEEN; season < EVENT_MODE_DEF.MAX; season++)
        {
            setEventSeasonCount(season);
            openSeason(season);
        }

        openT_shirt();
        for (var week = FirstWeek; week < eEVENT_GAME_PARK.MAX; week++)
            openGamePark(week);

        if (_MenuSystem.GET_EVENT_SEASON_NOW() == EVENT_MODE_DEF.NONE)
            TakeDownSeasonWall();
    }

    /// <summary>Opens the costume, kitchen and tablet of a season pack's season, and the seals of all seasons.</summary>
    public static void OpenEventSecret(GAME_SECRET_PACK ePackNo)
    {
        ReadOnlySpan<GAME_SECRET_PACK> seasonPacks =
        [
            GameSecret.PACK_EVENT_HALLOWEEN_SECRET, GameSecret.PACK_EVENT_CHRISTMAS_SECRET,
            GameSecret.PACK_EVENT_NEWYEAR_SECRET, GameSecret.PACK_EVENT_VALENTINE_SECRET,
            GameSecret.PACK_EVENT_SPRING_SECRET, GameSecret.PACK_EVENT_MOTHERS_DAY_SECRET,
            GameSecret.PACK_EVENT_FATHERS_DAY_SECRET, GameSecret.PACK_EVENT_SUMMER_FESTIVAL_SECRET,
        ];
        int colour = seasonPacks.IndexOf(ePackNo);
        if (colour < 0)
        {
            qzDebug.Warning($"keluEvent_Season: {ePackNo} is no season pack");
            return;
        }

        GameSecret_Item.SetSecretBit(EVENT_SEASON_KELUISHOU, OnlyType, colour);
        GameSecret_Item.SetSecretBit(EVENT_SEASON_TABLET, OnlyType, colour);
        for (var part = KitchenPart._TABLE; part < KitchenPart.MAX; part++)
            GameSecret_Item.SetSecretBit(EVENT_SEASON_KITCHEN, (int)part, colour);
        GameSecret_Item.SetSecretBit_ColAll(EVENT_SEASON_SEAL, OnlyType);
    }

    /// <summary>The colour number of a season's kitchen wall, or -1.</summary>
    public static int GetEventToWallNo(EVENT_MODE_DEF eEventMode) =>
        IndexOf(eEventMode) is { } index ? keluUseItem.HALLOWEEN_NO_WALL + index : -1;

    public static SECRET_ITEM_COL_EVENT_SEASON_WALL_DEF GetEventToSecretWall(EVENT_MODE_DEF eEventMode) =>
        (SECRET_ITEM_COL_EVENT_SEASON_WALL_DEF?)IndexOf(eEventMode) ?? SECRET_ITEM_COL_EVENT_SEASON_WALL_DEF.MAX;

    public static SECRET_ITEM_TYPE_SEASON_DEF GetEventToSecretType(EVENT_MODE_DEF eEventMode) =>
        (SECRET_ITEM_TYPE_SEASON_DEF?)IndexOf(eEventMode) ?? SECRET_ITEM_TYPE_SEASON_DEF.MAX;

    static int? IndexOf(EVENT_MODE_DEF season)
    {
        if (season is > EVENT_MODE_DEF.NONE and < EVENT_MODE_DEF.MAX)
            return season - EVENT_MODE_DEF._HALLOWEEN;

        qzDebug.Error($"keluEvent_Season: {season} is no season");
        return null;
    }

    static DateTime? getDateTime()
    {
        var date = _MenuSystem.GET_SERVER_DATETIME_ADJUST();
        return qzSystem.IsDateTimeInit(date) ? null : date;
    }

    static void setEventSeasonCount(EVENT_MODE_DEF season)
    {
        var count = getDateTime() is { } now && keluEvent_SeasonTbl.GetSeasonTbl(season) is { } window
            ? getCounter(now, window.m_clsDateTime_Start)
            : eEVENT_SEASON_COUNT.NONE;
        _MenuSystem.SET_EVENT_SEASON_COUNT(season, count == eEVENT_SEASON_COUNT.NONE ? eEVENT_SEASON_COUNT_BASE : count);
    }

    static eEVENT_SEASON_COUNT getCounter(DateTime now, DateTime seasonStart)
    {
        var count = eEVENT_SEASON_COUNT.NONE;
        for (int year = I_COUNTER_YEAR; year <= now.Year && new DateTime(year, I_COUNTER_MONTH, 1) <= seasonStart; year++)
            count++;
        if (seasonStart > now)
            count--;
        if (count is > eEVENT_SEASON_COUNT.NONE and < eEVENT_SEASON_COUNT.MAX)
            return count;

        qzDebug.Warning($"keluEvent_Season: season count {(int)count} in {now.Year}");
        return eEVENT_SEASON_COUNT.NONE;
    }

    static void openSeason(EVENT_MODE_DEF season)
    {
        _MenuSystem.SET_EVENT_SEASON(season);
        if (getDateTime() is not { } now)
            return;

        GameSecret_Item.SetSecret_EventSeal(GetEventToSecretType(season));
        if (keluEvent_SeasonTbl.GetSeasonTbl(season)?.Holds(now) != true || _MenuSystem.IS_EVENT_SEASON_NOW())
            return;

        bool wallIsNew = OpenOnce(EVENT_SEASON_KITCHEN, (int)KitchenPart._WALL, (int)GetEventToSecretWall(season));
        _MenuSystem.SET_EVENT_SEASON_NOW(season);
        openCommon(season, wallIsNew);
    }

    /// <summary>
    /// Has the season's wall announced once, and remembers the player's own wall for when the seasons are over.
    /// </summary>
    static void openCommon(EVENT_MODE_DEF season, bool wallIsNew)
    {
        var previous = keluSaveData.GET_SAVE_SEASON();
        keluSaveData.SET_SAVE_SEASON(season);
        if (previous != season && previous != EVENT_MODE_DEF.NONE)
        {
            if (!keluSaveData.CHK_SAVE_SEASON_CHG_BGNO())
            {
                // The wall remembered from before the previous season is still the one to go back to.
                _MenuSystem.SET_GET_SEASONBG_NO(season, wallIsNew);
                return;
            }

            keluSaveData.CLR_SAVE_SEASON_BGNO();
        }

        if (keluSaveData.CHK_SAVE_SEASON_BGNO())
            return;

        keluSaveData.SET_SAVE_SEASON_BGNO(keluUseItem.GetKitchen_Col(KitchenPart._WALL));
        _MenuSystem.SET_GET_SEASONBG_NO(season, wallIsNew);
    }

    static void TakeDownSeasonWall()
    {
        if (keluSaveData.CHK_SAVE_SEASON_BGNO())
        {
            // A wall that the player chose during the season stays.
            if (!keluSaveData.CHK_SAVE_SEASON_CHG_BGNO())
                keluUseItem.SetKitchen_Col(KitchenPart._WALL, keluSaveData.GET_SAVE_SEASON_BGNO());
            KeluCurtain.ReloadCurtain((int)keluUseItem.GetKitchenBG_Event());
            keluSaveData.CLR_SAVE_SEASON_BGNO();
        }

        keluSaveData.CLR_SAVE_SEASON();
    }

    static void openT_shirt()
    {
        if (!_MenuSystem.CHK_MM_NEWUSER() && OpenOnce(EVENT_SEASON_KELUISHOU, OnlyType, TShirtColour))
            _MenuSystem.SET_T_SHIRT_GET_TIMING_FLAG(true);
    }

    /// <summary>Opens a colour and tells whether it was closed.</summary>
    static bool OpenOnce(SECRET_ITEM_CATEGORY category, int type, int colour)
    {
        bool wasOpen = GameSecret_Item.IsSecretBit(category, type, colour);
        GameSecret_Item.SetSecretBit(category, type, colour);
        return !wasOpen;
    }
}
