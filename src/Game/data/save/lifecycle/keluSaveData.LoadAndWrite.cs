using static Kelu.Game.qzCard;
using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// Reading the save at start-up. The int results are values of qzCard.CARDCHK.
public static partial class keluSaveData
{
    /// <summary>Whether the live copy is the player's own, and no longer the default that a run begins with.</summary>
    static bool s_isLoaded;

    /// <summary>Gives both copies the data of a new player. It runs before the menu system's modes are set.</summary>
    public static void InitKeluSAVEdata()
    {
        using (UseBackup())
            keluGameInfo.setKeluDefData();
        keluGameInfo.setKeluDefData();
    }

    /// <summary>Reads every part of the selected copy; the result is that of the restaurant part.</summary>
    public static int firstCardLoad()
    {
        var savedVersion = LoadMainPart();
        keluUseItem.ReplaceUnknown();
        qzDebug.Report($"Save data: {m_iSaveDataSize} characters, {m_iSaveDataSize / 1024} KB");
        if (IsLiveCopy)
            LoadDeviceValues();
        var result = LoadRestaurantPart(savedVersion);
        if (IsLiveCopy)
            load_SaveMovie(savedVersion);
        load_SaveHappyFarm(savedVersion);

        if (IsLiveCopy && !_MenuSystem.GET_MM_FIRSTEVENT() && !keluJSON.IsLoadOK(GET_SAVE_TIME_APLSTARTUP()))
            _MenuSystem.SET_MM_JSON_LOAD_OVER();
        s_isLoaded |= IsLiveCopy;
        return (int)result;
    }

    public static int firstCardLoad_Bk()
    {
        using (UseBackup())
            return firstCardLoad();
    }

    public static int load_SaveMovie(string strVersion_Save)
    {
        if (!_MenuSystem.CHK_MM_MODE_MOVIE())
            return (int)CARDCHK.OK;
        var result = CardLoad_Movie();
        if (result == CARDCHK.OK)
            checkVersion_Movie(strVersion_Save);
        else if (result == CARDCHK.ERROR)
            keluGameInfo.setKeluDefData_Movie();
        return (int)result;
    }

    public static int load_SaveHappyFarm(string strVersion_Save)
    {
        if (!_MenuSystem.CHK_MM_MODE_HAPPY_FARM())
            return (int)CARDCHK.OK;
        var result = CardLoad_HappyFarm();
        if (result == CARDCHK.OK)
            checkVersion_HappyFarm(strVersion_Save);
        else if (result == CARDCHK.ERROR && IsLiveCopy)
            keluGameInfo.setKeluDefData_HappyFarm();
        return (int)result;
    }

    public static void checkDefData_Restaurant() => Menu_Restaurant_Tbl.checkDefSaveData();

    /// <summary>Reports the play counters to the game service's achievements.</summary>
    public static void Save_Jisseki() => GCRegist.Regist(
        GET_SAVE_PLAY_RECIPETYPE(),
        GET_SAVE_PLAY_RECIPEGOLD(),
        GET_SAVE_PLAY_RECIPEMAKE(),
        GET_SAVE_PLAY_COMBITYPE(),
        GET_SAVE_PLAY_BROMGOCHISOU());

    /// <summary>Gives the version that the part had before its migration; empty when it was absent or damaged.</summary>
    static string LoadMainPart()
    {
        switch (CardLoad())
        {
            case CARDCHK.OK:
                var savedVersion = Record?.m_strVersion_Kelu ?? "";
                checkVersion();
                return savedVersion;
            case CARDCHK.ERROR:
                keluGameInfo.setKeluDefData();
                if (IsLiveCopy)
                    WelcomeNewPlayer();
                return "";
            default:
                ReportChecksumError();
                return "";
        }
    }

    static void WelcomeNewPlayer()
    {
        _MenuSystem.SET_MM_FIRSTEVENT();
        _MenuSystem.SET_MM_FIRSTAGE();
        _MenuSystem.SET_MM_NEWUSER();
        _MenuSystem.SET_VERSION_UP_FIRST_PLAY();
        _MenuSystem.SET_MM_MODE_FOODON_FIRST();
        if (qzSystem.GetPlatform() == qzSystem.SYS_PLATFORM.GOOGLE)
            CLR_SAVE_GOOGLE_LOGIN();
        if (!IsBefore(CurrentVersion, KELU_SAVE_VERSOIN_1_32_0))
            SET_SAVE_WEEKLY_PRESENT();
    }

    static void LoadDeviceValues()
    {
        if (_MenuSystem.CHK_MM_MODE_AGE() && Load_Age(out var age) == CARD_STATUS.OK)
        {
            _MenuSystem.SET_MM_AGE(age);
            if (age < _MenuSystem.AGE_KOUKOKU_OFF)
                _MenuSystem.SET_MM_ADSKIP_OTAMESHI();
        }

        _MenuSystem.SET_LAST_SEND_CHALLENGE_RANKING_SCORE_SAVEDATA();
        keluGameInfo.Chk_BlackList("keluSaveData : firstCardLoad()");
        if (Load_RankingDebugAdd(out var usedDebugServer) == CARD_STATUS.OK && usedDebugServer > 0)
            _MenuSystem.SET_CHALLENGE_RAMKING_DEBUG_SERVER_ADD();
    }

    static CARDCHK LoadRestaurantPart(string savedVersion)
    {
        var result = CardLoad_Restaurant();
        if (result == CARDCHK.OK)
        {
            checkVersion_Restaurant(savedVersion);
            checkDefData_Restaurant();
        }
        else if (result == CARDCHK.ERROR_CRC)
        {
            ReportChecksumError();
        }
        else if (IsLiveCopy)
        {
            keluGameInfo.setKeluDefData_Restaurant();
        }

        return result;
    }

    // An edited save can be played on, but not in the rankings.
    static void ReportChecksumError()
    {
        if (!IsLiveCopy)
            return;
        var wasSending = _MenuSystem.CHK_MM_GAI_SEND_ON();
        _MenuSystem.SET_MM_GAI_SEND_ON();
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_PROCESS, KELU_GAI_ACTION.eACTION_CRCERROR, KELU_GAI_LABEL.eLABEL_NONE);
        if (!wasSending)
            _MenuSystem.SET_MM_GAI_SEND_OFF();
        SET_SAVE_BLACKLIST_FLG();
    }
}
