using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

/// <summary>
/// Keeps the save in the preferences: each part of the selected copy as one text under its own key, and three integers.
/// A part is its JSON, "CODE" and the JSON's CRC-32, compressed with gzip and spelt in lower-case hex.
/// </summary>
public static partial class qzCard
{
    public const string PLAYER_PREFS_NAME = "Dravenhulst";
    public const string PLAYER_PREFS_NAME_AGE = "Dravenhulst_Age";
    public const string PLAYER_PREFS_NAME_CHALLENGE_SCORE = "Dravenhulst_CScore";
    public const string PLAYER_PREFS_NAME_RANKING_DEBUG_ADD = "Dravenhulst_RDebug";
    public const string PLAYER_PREFS_NAME_RESTAURANT = "_Restaurant";
    public const string PLAYER_PREFS_NAME_MOVIE = "_Movie";
    public const string PLAYER_PREFS_NAME_FARM = "_Farm";

    const string BackupSuffix = "_Bk";

    public enum CARD_TYPE { NONE, DEFAULT, RESTAURANT, MOVIE, FARM }

    /// <summary>The result of one write, or of an operation on an integer.</summary>
    public enum CARD_STATUS { OK, ERROR, SAVE_SKIP, ERROR_CRC, MAX }

    /// <summary>The result for a part. A read gives <c>ERROR</c> when there is nothing usable.</summary>
    public enum CARDCHK { OK, ERROR, ERROR_CRC, MAX }

    public static string GetSaveName(CARD_TYPE eType)
    {
        var part = eType switch
        {
            CARD_TYPE.RESTAURANT => PLAYER_PREFS_NAME_RESTAURANT,
            CARD_TYPE.MOVIE => PLAYER_PREFS_NAME_MOVIE,
            CARD_TYPE.FARM => PLAYER_PREFS_NAME_FARM,
            _ => "",
        };
        return PLAYER_PREFS_NAME + part + (m_bUseSaveBk ? BackupSuffix : "");
    }

    public static CARDCHK CardSave() => SavePart(CARD_TYPE.DEFAULT, getKeluSAVEdata());
    public static CARDCHK CardSave_Restaurant() => SavePart(CARD_TYPE.RESTAURANT, getKeluSAVEdata_Restaurant());
    public static CARDCHK CardSave_HappyFarm() => SavePart(CARD_TYPE.FARM, getKeluSAVEdata_HappyFarm());

    public static CARDCHK CardSave_Movie() =>
        _MenuSystem.CHK_MM_MODE_MOVIE() ? SavePart(CARD_TYPE.MOVIE, getKeluSAVEdata_Movie()) : CARDCHK.OK;

    /// <summary>
    /// Writes all parts of the selected copy that have changed. They make one state, so one write takes them to the disk.
    /// </summary>
    public static CARDCHK CardSave_All() => PutParts() && WritePreferences() ? CARDCHK.OK : CARDCHK.ERROR;

    /// <summary>The same on a worker, for a moment at which nobody is to notice.</summary>
    public static CARDCHK CardSave_All_Quietly()
    {
        if (!PutParts()) return CARDCHK.ERROR;
        Preferences.SaveQuietly();
        return CARDCHK.OK;
    }

    /// <summary>The same for both copies, where one of them is made from the other.</summary>
    public static CARDCHK CardSave_BothCopies()
    {
        bool isPut = PutParts();
        using (UseBackup()) isPut &= PutParts();
        return isPut && WritePreferences() ? CARDCHK.OK : CARDCHK.ERROR;
    }

    public static CARDCHK CardLoad() => LoadPart<KELU_SAVE_DATA>(CARD_TYPE.DEFAULT, setKeluSAVEdata);
    public static CARDCHK CardLoad_HappyFarm() => LoadPart<KELU_SAVE_HAPPY_FARM>(CARD_TYPE.FARM, setKeluSAVEdata_HappyFarm);

    public static CARDCHK CardLoad_Restaurant() =>
        LoadPart<KELU_SAVE_RESTAURANT>(CARD_TYPE.RESTAURANT, setKeluSAVEdata_Restaurant);

    public static CARDCHK CardLoad_Movie() =>
        _MenuSystem.CHK_MM_MODE_MOVIE() ? LoadPart<KELU_SAVE_MOVIE>(CARD_TYPE.MOVIE, setKeluSAVEdata_Movie) : CARDCHK.OK;

    /// <summary>Whether the selected main record is what the live copy's key holds.</summary>
    public static bool IsSaveDataCheck() => ToText(getKeluSAVEdata()) is { } text && text == m_strSaveData_Bk;

    /// <summary>Deletes everything in the preferences, not the save alone.</summary>
    public static void CardDelete()
    {
        Preferences.DeleteAll();
        ForgetLastTexts();
    }

    public static string GetSaveName_Age() => PLAYER_PREFS_NAME_AGE;
    public static CARD_STATUS Save_Age(int iPara) => save_Int(GetSaveName_Age(), iPara);
    public static CARD_STATUS Load_Age(out int iPara) => load_Int(GetSaveName_Age(), out iPara);

    public static string GetSaveName_ChallengeScore() => PLAYER_PREFS_NAME_CHALLENGE_SCORE;
    public static CARD_STATUS Save_ChallengeScore(int iPara) => save_Int(GetSaveName_ChallengeScore(), iPara);
    public static CARD_STATUS Load_ChallengeScore(out int iPara) => load_Int(GetSaveName_ChallengeScore(), out iPara);

    public static string GetSaveName_RankingDebugAdd() => PLAYER_PREFS_NAME_RANKING_DEBUG_ADD;
    public static CARD_STATUS Save_RankingDebugAdd() => save_Int(GetSaveName_RankingDebugAdd(), 1);
    public static CARD_STATUS Load_RankingDebugAdd(out int iPara) => load_Int(GetSaveName_RankingDebugAdd(), out iPara);

    static CARD_STATUS save_Int(string prefKey, int iPara)
    {
        Preferences.SetInt(prefKey, iPara);
        return Preferences.Save() ? CARD_STATUS.OK : CARD_STATUS.ERROR;
    }

    static CARD_STATUS load_Int(string prefKey, out int iPara_Ret)
    {
        var stored = Preferences.GetInt(prefKey);
        iPara_Ret = stored ?? 0;
        return stored.HasValue ? CARD_STATUS.OK : CARD_STATUS.ERROR;
    }

    static CARDCHK SavePart<T>(CARD_TYPE type, T? record) where T : class =>
        PutPart(type, record) && WritePreferences() ? CARDCHK.OK : CARDCHK.ERROR;

    static bool PutParts() =>
        PutPart(CARD_TYPE.DEFAULT, getKeluSAVEdata())
        && PutPart(CARD_TYPE.RESTAURANT, getKeluSAVEdata_Restaurant())
        && (m_bUseSaveBk || !_MenuSystem.CHK_MM_MODE_MOVIE() || PutPart(CARD_TYPE.MOVIE, getKeluSAVEdata_Movie()))
        && (!_MenuSystem.CHK_MM_MODE_HAPPY_FARM() || PutPart(CARD_TYPE.FARM, getKeluSAVEdata_HappyFarm()));

    static bool PutPart<T>(CARD_TYPE type, T? record) where T : class
    {
        var key = GetSaveName(type);
        var isPut = Put(type, key, record) != CARD_STATUS.ERROR;
        if (!isPut)
            qzDebug.Error($"SaveData：セーブエラー\n{key}");
        return isPut;
    }

    static bool WritePreferences()
    {
        var reachedDisk = Preferences.Save();
        if (!reachedDisk)
            qzDebug.Error("SaveData：セーブエラー");
        return reachedDisk;
    }

    // A record whose checksum is wrong is installed all the same: the player keeps what can be read.
    static CARDCHK LoadPart<T>(CARD_TYPE type, Action<T> install) where T : class
    {
        var key = GetSaveName(type);
        if (LoadEx<T>(type, key) is not { } record)
        {
            qzDebug.Report($"SaveData：ロードエラー\n{key}");
            return CARDCHK.ERROR;
        }

        install(record);
        if (m_uiCRC_make == m_uiCRC_save || PredatesChecksums(record))
            return CARDCHK.OK;
        qzDebug.Error($"SaveData：CRCエラー\n{key} {m_uiCRC_save:X8} {m_uiCRC_make:X8}");
        return CARDCHK.ERROR_CRC;
    }

    static bool PredatesChecksums(object record) =>
        record is KELU_SAVE_DATA { m_strVersion_Kelu: { } version }
        && qzSystem.GetVersion_Int(version) < qzSystem.GetVersion_Int(KELU_SAVE_VERSOIN_1_1_1);
}
