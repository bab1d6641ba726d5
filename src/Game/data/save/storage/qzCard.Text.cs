using System.Globalization;
using System.Text;
using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// Between a record and the value under its key.
public static partial class qzCard
{
    public const string QZ_CRC_NAME = "CODE";
    public const int QZ_CRC_LEN = 8;
    public const int QZ_CRC_LEN_ALL = 4 + QZ_CRC_LEN;

    /// <summary>A value that cannot be read is kept under its key with this and a number appended.</summary>
    public const string DamagedSuffix = "_Damaged";

    // The text that the preferences hold for each part, live and backup ("FB"), so that an unchanged part is not packed again.
    static string? m_strSaveData_Bk;
    static string? m_strSaveData_Bk_Restaurant;
    static string? m_strSaveData_Bk_Movie;
    static string? m_strSaveData_Bk_HappyFarm;
    static string? m_strSaveData_FB_Bk;
    static string? m_strSaveData_FB_Bk_Restaurant;
    static string? m_strSaveData_FB_Bk_HappyFarm;

    // The checksum that the last text read carried, and the one that it should have carried.
    static uint m_uiCRC_save;
    static uint m_uiCRC_make;

    public static string CardCRC(string strData) => $"{QZ_CRC_NAME}{Checksum(strData):X8}";

    public static CARD_STATUS Save(CARD_TYPE eType, string prefKey, KELU_SAVE_DATA? clsSaveData, bool bSkipChk = false) =>
        SaveEx(eType, prefKey, clsSaveData, bSkipChk);

    public static CARD_STATUS SaveEx<T>(CARD_TYPE eType, string prefKey, T? clsSaveData, bool bSkipChk = false) where T : class
    {
        var status = Put(eType, prefKey, clsSaveData, bSkipChk);
        return status == CARD_STATUS.ERROR || Preferences.Save() ? status : CARD_STATUS.ERROR;
    }

    public static KELU_SAVE_DATA? Load(CARD_TYPE eType, string prefKey, bool bSkipBackUp = false) =>
        LoadEx<KELU_SAVE_DATA>(eType, prefKey, bSkipBackUp);

    /// <summary>The record under a key; null when there is none or it cannot be read.</summary>
    public static T? LoadEx<T>(CARD_TYPE eType, string prefKey, bool bSkipBackUp = false) where T : class
    {
        if (Preferences.GetString(prefKey) is not { } stored)
            return null;
        if (Decode<T>(eType, stored, bSkipBackUp) is { } record)
            return record;
        KeepAside(prefKey, stored);
        if (Preferences.GetEarlierString(prefKey) is not { } earlier
            || Decode<T>(eType, earlier, bSkipBackUp) is not { } lastGood)
            return null;

        // The next write must not be skipped as unchanged: the file still holds what cannot be read.
        Preferences.SetString(prefKey, earlier);
        setBackUp(eType, "");
        Log.Warning($"Going on from the last good copy of {prefKey}.");
        return lastGood;
    }

    public static string SetCompress(string text) => Convert.ToHexStringLower(qzZlib.CompressString(text));

    /// <summary>The text of a stored value, which the oldest saves hold plain; null when it cannot be decoded.</summary>
    public static string? SetUnCompress(string stored)
    {
        if (stored.Length > qzZlib.MaxTextBytes)
            return null;
        if (stored.Contains(nameof(KELU_SAVE_DATA.m_strVersion_Kelu)))
            return stored;
        try
        {
            return qzZlib.UncompressString(Convert.FromHexString(stored.AsSpan(0, stored.Length / 2 * 2)));
        }
        catch (Exception failure) when (failure is FormatException or InvalidDataException or IOException)
        {
            qzDebug.Error($"SaveData：ロードエラー\n{failure.Message}");
            return null;
        }
    }

    public static string? getBackUp(CARD_TYPE eType) => eType switch
    {
        CARD_TYPE.DEFAULT => m_bUseSaveBk ? m_strSaveData_FB_Bk : m_strSaveData_Bk,
        CARD_TYPE.RESTAURANT => m_bUseSaveBk ? m_strSaveData_FB_Bk_Restaurant : m_strSaveData_Bk_Restaurant,
        CARD_TYPE.MOVIE => m_bUseSaveBk ? null : m_strSaveData_Bk_Movie,
        CARD_TYPE.FARM => m_bUseSaveBk ? m_strSaveData_FB_Bk_HappyFarm : m_strSaveData_Bk_HappyFarm,
        _ => "",
    };

    public static void setBackUp(CARD_TYPE eType, string? text)
    {
        switch (eType, m_bUseSaveBk)
        {
            case (CARD_TYPE.DEFAULT, false): m_strSaveData_Bk = text; break;
            case (CARD_TYPE.RESTAURANT, false): m_strSaveData_Bk_Restaurant = text; break;
            case (CARD_TYPE.MOVIE, false): m_strSaveData_Bk_Movie = text; break;
            case (CARD_TYPE.FARM, false): m_strSaveData_Bk_HappyFarm = text; break;
            case (CARD_TYPE.DEFAULT, true): m_strSaveData_FB_Bk = text; break;
            case (CARD_TYPE.RESTAURANT, true): m_strSaveData_FB_Bk_Restaurant = text; break;
            case (CARD_TYPE.FARM, true): m_strSaveData_FB_Bk_HappyFarm = text; break;
        }
    }

    /// <summary>Puts a part into the preferences, whose next write takes it to the disk.</summary>
    static CARD_STATUS Put<T>(CARD_TYPE type, string key, T? record, bool skipCheck = false) where T : class
    {
        if (key.Length == 0 || ToText(record) is not { } text)
            return CARD_STATUS.ERROR;
        if (!skipCheck && text == getBackUp(type))
            return CARD_STATUS.SAVE_SKIP;

        Preferences.SetString(key, SetCompress(text));
        setBackUp(type, text);
        return CARD_STATUS.OK;
    }

    static void ForgetLastTexts()
    {
        m_strSaveData_Bk = m_strSaveData_Bk_Restaurant = m_strSaveData_Bk_Movie = m_strSaveData_Bk_HappyFarm = null;
        m_strSaveData_FB_Bk = m_strSaveData_FB_Bk_Restaurant = m_strSaveData_FB_Bk_HappyFarm = null;
    }

    static uint Checksum(string json) => qzCRC.CountCrc(Encoding.UTF8.GetBytes(json));

    static string? ToText<T>(T? record) where T : class =>
        record != null && qzJSONFx.SerializeEx(record) is { Length: > 0 } json ? json + CardCRC(json) : null;

    // Any JSON object converts to a main record, but only ours has a version.
    static T? Decode<T>(CARD_TYPE type, string stored, bool skipBackUp) where T : class =>
        LoadCommon<T>(type, stored, skipBackUp) is { } record and not KELU_SAVE_DATA { m_strVersion_Kelu: null } ? record : null;

    static T? LoadCommon<T>(CARD_TYPE type, string stored, bool skipBackUp) where T : class
    {
        if (SetUnCompress(stored) is not { } text)
            return null;
        if (type == CARD_TYPE.DEFAULT)
            keluSaveData.setKeluSAVEdata_Size(text.Length);
        if (!skipBackUp)
            setBackUp(type, text);
        return qzJSONFx.DeserializeEx<T>(CutChecksum(text));
    }

    /// <summary>The JSON of a text. One without a checksum at its end is all JSON, and counts as matching.</summary>
    static string CutChecksum(string text)
    {
        m_uiCRC_save = m_uiCRC_make = 0;
        if (text.Length < QZ_CRC_LEN_ALL
            || !text.AsSpan(^QZ_CRC_LEN_ALL).StartsWith(QZ_CRC_NAME)
            || !uint.TryParse(text.AsSpan(^QZ_CRC_LEN), NumberStyles.AllowHexSpecifier, null, out m_uiCRC_save))
            return text;
        var json = text[..^QZ_CRC_LEN_ALL];
        m_uiCRC_make = Checksum(json);
        return json;
    }

    // New data is about to take the key; what it held may still be mended by hand.
    static void KeepAside(string key, string stored)
    {
        var number = 1;
        while (Preferences.GetString(key + DamagedSuffix + number) is { } earlier && earlier != stored)
            number++;
        Preferences.SetString(key + DamagedSuffix + number, stored);
        Log.Warning($"The save part {key} cannot be read; it is kept as {key}{DamagedSuffix}{number}.");
    }
}
