namespace Kelu.Game;

/// <summary>
/// Loads and reads the two files that configure a run: the version file, with the information board and the advert settings,
/// and the store file. Without them every query has a fixed answer, so the game runs all the same.
/// </summary>
public static partial class keluJSON
{
    public const string s_strFileName_Version = "keluVersion.json";
    public const string s_strFileName_Store = "keluStore.json";

    const string NoData = "JSONError：データがありません。";
    const string On = "ON";
    const int Unset = -1;

    public static KELU_JSON_DATA? s_clsJsonData_Version { get; private set; }

    public static KELU_JSON_DATA? s_clsJsonData_Store { get; private set; }

    static string PlatformName => qzSystem.GetSysPlatfromName();

    public static KELU_JSON_DATA LoadJSON_Version() => Load(qzServerPath_Def.SERVER_COMMON_JSON + s_strFileName_Version);

    public static KELU_JSON_DATA LoadJSON_Version_QeltServer() =>
        Load(qzServerPath_Def.SERVER_COMMON_JSON_TESKAR_SERVER + s_strFileName_Version);

    public static KELU_JSON_DATA LoadJSON() => Load(qzServerPath_Def.SERVER_COMMON_JSON + s_strFileName_Store);

    public static KELU_JSON_DATA LoadJSON_QeltServer() =>
        Load(qzServerPath_Def.SERVER_COMMON_JSON_TESKAR_SERVER + s_strFileName_Store);

    public static QZ_FILEIO_SERVER_STATE IsLoadEnd(KELU_JSON_DATA? record) =>
        qzFileIO_Server.IsFileIOServer_End(record?.m_clsFileDataJSON_Array);

    public static qzFileIO_Server.SERVER_STATE_ERROR GetLoadState_Error(KELU_JSON_DATA? record) =>
        record is null
            ? qzFileIO_Server.SERVER_STATE_ERROR.NONE
            : qzFileIO_Server.GetServerStateError(record.m_clsFileDataJSON_Array, 0);

    public static float GetLoadTime(KELU_JSON_DATA? record) =>
        record is null ? 0 : qzFileIO_Server.GetLoadTime(record.m_clsFileDataJSON_Array, 0);

    /// <summary>
    /// Reads a version file and makes it current. It answers NONE when all went well; a missing key keeps its default.
    /// </summary>
    public static KELU_JSON_STATE SetJSON_Version(KELU_JSON_DATA? record)
    {
        if (record is null) return KELU_JSON_STATE.ERROR;
        string oldName = getOldPlatformName();
        setJSON_One(record, $"version_{oldName}", record.m_listInt_Version);
        setJSON_Info(record, $"Info_{oldName}");
        setJSON_One(record, "Store_JX10", record.m_listStr_StoreJX10);
        setJSON_One(record, $"FBShareOnegai_NoDisp_{PlatformName}", record.m_listStr_FBShareLink_NoDisp);
        ReadRental(record);
        record.m_clsMovieInfo.m_bZorvelliIcon = First(Section(record, "MOVIE_INFO"), "ZorvelliIcon")?.Text == On;
        ReadAdvertSwitches(record);
        setJSON_One(record, $"StoreReviewDispEx_{PlatformName}", record.m_listStr_StoreReviewDisp);
        setJSON_One(record, $"GAIPar_{PlatformName}", record.m_listInt_GAIPar);
        setJSON_One(record, "Disp_ShareButton", record.m_listInt_DispShareButton);
        setJSON_One(record, "SkipJson_Store", record.m_listStr_SkipJson_Store);
        setJSON_One(record, "LatestVersion", record.m_listStr_LatestVersion);
        setJSON_InfoAdd(record, $"InfoAdd_{oldName}");
        setJSON_InfoAdd(record, $"InfoAdd_1_16_0_{oldName}");
        setJSON_InfoAdd(record, $"Info_Add_02_{oldName}");
        setJsonInfo(record);

        s_clsJsonData_Version = record;
        keluGAI.SetRand_GAISend();
        return KELU_JSON_STATE.NONE;
    }

    /// <summary>Makes a version file current, reading only its two advert switches.</summary>
    public static KELU_JSON_STATE SetJSON_Version_Ad(KELU_JSON_DATA? record)
    {
        if (record is null) return KELU_JSON_STATE.ERROR;
        record.m_listStr_ADSDisp.Clear();
        record.m_listStr_ADSDisp_Ticket.Clear();
        ReadAdvertSwitches(record);
        s_clsJsonData_Version = record;
        return KELU_JSON_STATE.SUCCESS;
    }

    /// <summary>Reads a store file.</summary>
    public static KELU_JSON_STATE SetJSON(KELU_JSON_DATA? record)
    {
        if (record is null) return KELU_JSON_STATE.ERROR;
        setJSON_One(record, $"ItemStoreSale_{PlatformName}", record.m_listStr_ItemStoreSale);
        return record.Root.HasMembers ? KELU_JSON_STATE.SUCCESS : KELU_JSON_STATE.ERROR;
    }

    /// <summary>Reads a store file and makes it current.</summary>
    public static KELU_JSON_STATE SetJSON_Store(KELU_JSON_DATA? record)
    {
        var state = SetJSON(record);
        if (state == KELU_JSON_STATE.SUCCESS) s_clsJsonData_Store = record;
        return state;
    }

    static KELU_JSON_DATA Load(string address)
    {
        var record = new KELU_JSON_DATA();
        QZ_FILE_SERVER_PARA[] requests = [new(address, QZ_FILEIO_SERVER_TYPE.JSON), new()];

        // A load that could not even start would otherwise read as a success.
        if (qzFileIO_Server.LoadServer(requests, record.m_clsFileDataJSON_Array) == QZ_FILEIO_SERVER_STATE.ERROR)
            record.m_clsFileDataJSON_Array[0] = new() { m_eLoadState = QZ_FILEIO_SERVER_STATE.ERROR };
        return record;
    }

    /// <summary>The name by which the oldest keys know the platform.</summary>
    static string getOldPlatformName() => qzSystem.GetPlatform() switch
    {
        qzSystem.SYS_PLATFORM.iOS => "iOS",
        qzSystem.SYS_PLATFORM.AMAZON => "Amazon",
        qzSystem.SYS_PLATFORM.CANVAS => "WebPlayer",
        qzSystem.SYS_PLATFORM.WSA => "WSA",
        _ => "Android",
    };

    static void ReadAdvertSwitches(KELU_JSON_DATA record)
    {
        setJSON_One(record, "ADS_Disp", record.m_listStr_ADSDisp);
        setJSON_One(record, "ADS_Disp_Ticket", record.m_listStr_ADSDisp_Ticket);
    }

    static void ReadRental(KELU_JSON_DATA record)
    {
        var section = Section(record, "FBRental");
        var rental = record.m_clsFBRental;
        rental.m_eLimitMode = First(section, "LimitMode")?.Text switch
        {
            null => rental.m_eLimitMode,
            "ONLY" => FB_RENTAL_LIMIT_MODE.ONLY,
            "ALL" => FB_RENTAL_LIMIT_MODE.ALL,
            _ => FB_RENTAL_LIMIT_MODE.OFF,
        };
        rental.m_iLimitNo = FirstNumber(section, "LimitNo") ?? rental.m_iLimitNo;
        rental.m_iLimitMaxNo = FirstNumber(section, "LimitMaxNo") ?? rental.m_iLimitMaxNo;
    }

    static void setJSON_One(KELU_JSON_DATA record, string key, List<string> texts) =>
        texts.AddRange(Member(record, key)?.Items.Select(item => item.Text) ?? []);

    static void setJSON_One(KELU_JSON_DATA record, string key, List<int> numbers) =>
        numbers.AddRange(Numbers(Member(record, key)));

    /// <summary>A member of the file's root; null, with a warning, when there is none.</summary>
    static JsonTree? Member(KELU_JSON_DATA record, string key)
    {
        var member = record.Root[key];
        if (member is null) qzDebug.Warning(record.Root.HasMembers ? NoData + key : NoData);
        return member;
    }

    /// <summary>This platform's part of a section; null, with a warning, when there is none.</summary>
    static JsonTree? Section(KELU_JSON_DATA? record, string key)
    {
        var section = record?.Root[key]?[PlatformName];
        if (section is null) qzDebug.Warning($"{NoData}{key}:{PlatformName}");
        return section;
    }

    static IEnumerable<int> Numbers(JsonTree? array) => array?.Items.Select(item => (int)item.Number) ?? [];

    static JsonTree? First(JsonTree? section, string key) => section?[key]?.Items.FirstOrDefault();

    static int? FirstNumber(JsonTree? section, string key) => (int?)First(section, key)?.Number;
}
