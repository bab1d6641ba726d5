using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// The player's settings, and single marks of the main record.
public static partial class keluSaveData
{
    public static void SET_SAVE_LANGUAGE(LANGUAGE_CODE eLanguage) => Record?.m_eLanguage = eLanguage;
    public static LANGUAGE_CODE GET_SAVE_LANGUAGE() => Record?.m_eLanguage ?? LANGUAGE_CODE.MAX;

    public static void SET_SAVE_MGRANK(MG_RANK_DEF eRank) => Record?.m_ucMGRank = (byte)eRank;

    /// <summary>The chosen difficulty, or a new player's. The dojo and challenges are always played on normal.</summary>
    public static MG_RANK_DEF GET_SAVE_MGRANK()
    {
        if (Record is not { } record)
            return MG_RANK_DEF.NONE;
        bool isFixed = keluGameInfo.CHK_MENU_MODE_DOUJYOU() || keluGameInfo.CHK_MENU_MODE_CHALLENGE();
        var chosen = (MG_RANK_DEF)record.m_ucMGRank;
        return isFixed || chosen is < MG_RANK_DEF.EASY or > MG_RANK_DEF.HARD ? MG_RANK_DEF.NORMAL : chosen;
    }

    public static void SET_SAVE_SOUND_VOL(SAVE_SOUND_DEF eSound, float fVol)
    {
        if (SoundOrWarn() is not { } sound)
            return;
        if (fVol is not (>= 0 and <= 1))
            qzDebug.Warning($"おかしな値です。{fVol}");
        else if (eSound == SAVE_SOUND_DEF._BGM)
            sound.m_ucVol_BGM = (byte)(SAVE_SOUND_VOL_MAX * fVol);
        else if (eSound == SAVE_SOUND_DEF._SE)
            sound.m_ucVol_SE = (byte)(SAVE_SOUND_VOL_MAX * fVol);
    }

    public static float GET_SAVE_SOUND_VOL(SAVE_SOUND_DEF eSound) => (SoundOrWarn(), eSound) switch
    {
        ({ } sound, SAVE_SOUND_DEF._BGM) => (float)sound.m_ucVol_BGM / SAVE_SOUND_VOL_MAX,
        ({ } sound, SAVE_SOUND_DEF._SE) => (float)sound.m_ucVol_SE / SAVE_SOUND_VOL_MAX,
        _ => 0,
    };

    public static void SET_SAVE_SOUND_MUTE(SAVE_SOUND_DEF eSound, bool bMute)
    {
        var sound = SoundOrWarn();
        if (eSound == SAVE_SOUND_DEF._BGM)
            sound?.m_bMute_BGM = bMute;
        else if (eSound == SAVE_SOUND_DEF._SE)
            sound?.m_bMute_SE = bMute;
    }

    public static bool GET_SAVE_SOUND_MUTE(SAVE_SOUND_DEF eSound) =>
        (SoundOrWarn(), eSound) is ({ m_bMute_BGM: true }, SAVE_SOUND_DEF._BGM) or ({ m_bMute_SE: true }, SAVE_SOUND_DEF._SE);

    public static void SET_SAVE_VERSION_JSON(int iVersion)
    {
        if (iVersion > 0)
            Record?.m_iVersion_JSON = iVersion;
    }

    public static int GET_SAVE_VERSION_JSON() => Record?.m_iVersion_JSON ?? 0;

    public static void SET_SAVE_BLACKLIST_FLG() => Record?.m_ucBlistFlg = SAVE_ON;
    public static void CLR_SAVE_BLACKLIST_FLG() => Record?.m_ucBlistFlg = SAVE_OFF;
    public static bool IS_SAVE_BLACKLIST_FLG() => Record?.m_ucBlistFlg == SAVE_ON;

    public static void SET_SAVE_NOTI_REGISTRATIONID(string? id) => Record?.m_strNoti_RegistrationID = id;
    public static string? GET_SAVE_NOTI_REGISTRATIONID() => Record?.m_strNoti_RegistrationID;

    public static void SET_SAVE_LOGINBONUS(LOGINBONUS_SECRET_TBL card) => Record?.m_strLoginBonus = card;
    public static LOGINBONUS_SECRET_TBL? GET_SAVE_LOGINBONUS() => Record?.m_strLoginBonus;

    public static void SET_SAVE_PRESENT_GO() => Record?.m_bPresentGo = true;
    public static bool GET_SAVE_PRESENT_GO() => Record?.m_bPresentGo == true;

    public static void SET_SAVE_KOKUCHI_FBFRIEND() => Record?.m_bKokuchi_FBFriend = true;
    public static bool GET_SAVE_KOKUCHI_FBFRIEND() => Record?.m_bKokuchi_FBFriend == true;

    public static void SET_SAVE_WEEKLY_PRESENT() => Record?.m_cWeeklyPresent = SAVE_ON;
    public static void CLR_SAVE_WEEKLY_PRESENT() => Record?.m_cWeeklyPresent = SAVE_OFF;
    public static bool IS_SAVE_WEEKLY_PRESENT() => Record?.m_cWeeklyPresent == SAVE_ON;

    public static void SET_SERVER_VERSIONUP(int iVersion) => Record?.m_strQzServer.m_iServerVersionUp = iVersion;
    public static int GET_SERVER_VERSIONUP() => Record?.m_strQzServer.m_iServerVersionUp ?? 0;

    public static void SET_SAVE_TIME_APLSTARTUP() => Record?.m_clsDateTimeAll_AplStartUp = ChgDateTimeAll(Now);
    public static DateTime GET_SAVE_TIME_APLSTARTUP() => ChgDateTimeAll(Record?.m_clsDateTimeAll_AplStartUp);

    public static void SET_COIN_BONUS_CHANCE_TIME(int in_iYear, byte in_cMonth, byte in_cDay) =>
        Record?.m_strCoinBonusChance = new() { m_iYear = in_iYear, m_cMonth = in_cMonth, m_cDay = in_cDay };

    public static void GET_COIN_BONUS_CHANCE_TIME(out int in_iYear, out byte in_cMonth, out byte in_cDay) =>
        (in_iYear, in_cMonth, in_cDay) =
            Record?.m_strCoinBonusChance is { } day ? (day.m_iYear, day.m_cMonth, day.m_cDay) : default;

    internal static void SetDefaultVolumes()
    {
        SET_SAVE_SOUND_VOL(SAVE_SOUND_DEF._BGM, SAVE_SOUND_VOL_DEF);
        SET_SAVE_SOUND_VOL(SAVE_SOUND_DEF._SE, SAVE_SOUND_VOL_DEF);
    }

    static KELU_SAVE_SOUND? SoundOrWarn()
    {
        if (Record == null)
            qzDebug.Warning("バッファが作成されていません。");
        return Record?.m_strSound;
    }
}
