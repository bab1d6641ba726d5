namespace Kelu.Game;

// Single values of the current files, each with its answer for when the file or the entry is missing.
public static partial class keluJSON
{
    const string m_strAll = "ALL";

    /// <summary>Saves of earlier versions have no counters for the information board.</summary>
    const string FirstVersionWithCounters = "1.11.2";

    public static bool IsJSON_Init() => s_clsJsonData_Version is not null;

    public static int GetVersion(KELU_JSON_DATA? record)
    {
        if (record?.m_listInt_Version.Count == 0) qzDebug.Warning("Versionがありません。");
        return record?.m_listInt_Version.FirstOrDefault() ?? 0;
    }

    /// <summary>The store link of the sibling product.</summary>
    public static string GetStore_JX10(KELU_JSON_DATA? record) => OfPlatform(record?.m_listStr_StoreJX10, "");

    public static bool GetADS_Disp() => OfPlatform(s_clsJsonData_Version?.m_listStr_ADSDisp, On) == On;

    public static bool IsADS_Disp_Ticket() => OfPlatform(s_clsJsonData_Version?.m_listStr_ADSDisp_Ticket, "") == On;

    public static bool IsSkipJson_Store() => OfPlatform(s_clsJsonData_Version?.m_listStr_SkipJson_Store, "") == On;

    public static string GetLatestVersion() => OfPlatform(s_clsJsonData_Version?.m_listStr_LatestVersion, "");

    public static bool IsLatestVersion() => GetLatestVersion() == _QZ_SYSINC.KELU_VERSION_APL;

    /// <summary>The entry is the system level above which the button shows; -1 shows it everywhere.</summary>
    public static bool IsDispShareButton() =>
        OfPlatform(s_clsJsonData_Version?.m_listInt_DispShareButton, int.MaxValue) is var level
        && (level == Unset || level < qzDisableNaviUI.GetAPILevel());

    public static int GetGaiParNum() => s_clsJsonData_Version?.m_listInt_GAIPar.FirstOrDefault() ?? 0;

    /// <summary>Whether the player may be asked for a review.</summary>
    public static bool IsStoreReviewDisp() =>
        s_clsJsonData_Version is { } record
        && keluSaveData.IS_SAVE_JSON_STOREREVIER()
        && record.m_listStr_StoreReviewDisp.Select(Audience).Any(entry =>
            entry.Language == qzLanguage.GetSysLanguageBase_FileName() && IsEmptyOrHere(entry.Country));

    /// <summary>Whether the request to share a result is left out.</summary>
    public static bool IsFBShareOnegaiNoDisp() =>
        s_clsJsonData_Version is not { m_listStr_FBShareLink_NoDisp: { Count: > 0 } entries }
        || entries.Select(Audience).Any(entry => entry switch
        {
            (m_strAll, _) or (_, m_strCountryAll) => true,
            ("", "") => false,
            var (language, country) =>
                (language == "" || language == qzLanguage.GetSysLanguageBase_FileName()) && IsEmptyOrHere(country),
        });

    public static FB_RENTAL_LIMIT_MODE GetFBRental_LimitMode() =>
        s_clsJsonData_Version?.m_clsFBRental.m_eLimitMode ?? FB_RENTAL_LIMIT_MODE.OFF;

    public static int GetFBRental_LimitNo() => s_clsJsonData_Version?.m_clsFBRental.m_iLimitNo ?? 0;

    public static int GetFBRental_LimitMaxNo() => s_clsJsonData_Version?.m_clsFBRental.m_iLimitMaxNo ?? 0;

    public static bool IsMovie_ZorvelliBtn_DispON() => s_clsJsonData_Version?.m_clsMovieInfo.m_bZorvelliIcon ?? false;

    public static bool IsItemStoreSale() => GetItemStoreSale() != 0;

    /// <summary>How much everything in the item store is reduced, as an <see cref="eITEM_STORE_SALE_PER"/>.</summary>
    public static int GetItemStoreSale() => s_clsJsonData_Store?.m_listStr_ItemStoreSale is [var sale, ..] ? sale : 0;

    public static string GetFBShareLink_Store() =>
        qzSystem.GetPlatform() == qzSystem.SYS_PLATFORM.XIAOMI
            ? ""
            : qzWebUrlTable.getCanvasUrl(qzServerPath_Def.SERVER_APL_NAME);

    /// <summary>Whether that moment is at least a minute away.</summary>
    public static bool IsLoadOK(DateTime dateTime) => qzSystem.DistanceTo(dateTime) >= TimeSpan.FromMinutes(1);

    /// <summary>
    /// The value of a code that is written as <c>#CODE&lt;value&gt;</c> within a text; empty when there is none.
    /// </summary>
    public static string GetCodeToPara(string text, JSON_CODE code) =>
        text.Split(TextOf(code) + "<", 2) is [_, var rest] && rest.Split('>', 2) is [var value, _] ? value : "";

    /// <summary>Gives the current save its counters for the information board, if it has none.</summary>
    public static void MakeSaveBuff() => MakeSaveBuff(keluSaveData.getKeluSAVEdata());

    public static void MakeSaveBuff(qzSaveData.KELU_SAVE_DATA? save)
    {
        if (save?.m_strJson.m_ucInfo_Cnt_List is { Count: 0 } counters)
            counters.AddRange(new byte[keluSaveData.SAVE_JSON_CNTMAX]);
    }

    public static void reMakeSaveBuff(qzSaveData.KELU_SAVE_DATA save)
    {
        if (VersionOf(save) is "" || qzSystem.GetVersion_Int(VersionOf(save)) < qzSystem.GetVersion_Int(FirstVersionWithCounters))
            MakeSaveBuff(save);
    }

    static string VersionOf(qzSaveData.KELU_SAVE_DATA? save) => save?.m_strVersion_Kelu ?? "";

    /// <summary>Of a list with one entry a platform, this platform's.</summary>
    static T OfPlatform<T>(List<T>? entries, T otherwise) =>
        (int)qzSystem.GetPlatform() is var index && index < entries?.Count ? entries[index] : otherwise;

    static (string Language, string Country) Audience(string entry) =>
        (GetCodeToPara(entry, JSON_CODE.LANGUAGE), GetCodeToPara(entry, JSON_CODE.COUNTRY));

    static bool IsEmptyOrHere(string country) => country == "" || country == qzLanguage.GetSysCountry_Name();
}
