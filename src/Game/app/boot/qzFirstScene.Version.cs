/*
 * Takes in the version JSON that LoadFirst requested and reports the start to analytics. The
 * WaitForVersion step polls HasTakenVersion, which records the outcome in m_bRead_JsonVersion and
 * m_strGAI_LoadJson. In the later Announce step setPara_Last reads both to decide what to start
 * and what to log.
 */
namespace Kelu.Game;

public sealed partial class qzFirstScene
{
    /// <summary>A version JSON that takes this many seconds leaves no time for its pictures.</summary>
    const float LateSeconds = 3;

    /// <summary>
    /// Inclusive upper limits in rising order; CoinLabel takes the first that fits, so the order
    /// matters.
    /// </summary>
    static readonly int[] CoinBuckets = [100, 300, 700];

    /// <summary>
    /// Becomes true only once the JSON has been applied, and stays false after an error or when
    /// there was no request.
    /// </summary>
    bool m_bRead_JsonVersion;
    /// <summary>
    /// Stays empty when there was no request or it failed other than by a timeout; nothing is
    /// logged then.
    /// </summary>
    string m_strGAI_LoadJson = "";

    /// <summary>Sends the analytics events of a start.</summary>
    public static void SetFirstGAI()
    {
        bool isFirstStart = _MenuSystem.GET_MM_FIRSTEVENT();
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_PROCESS, _QZ_SYSINC.KELU_VERSION_APL,
            isFirstStart ? KELU_GAI_LABEL.eLABEL_NONE : KELU_GAI_LABEL.eLABEL_DOING);
        if (!isFirstStart)
            keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_COIN, KELU_GAI_ACTION.eACTION_CHECK,
                CoinLabel(keluSaveData.GET_SAVE_PLAY_KELUCOIN()));
    }

    /// <summary>Applies the version JSON, and tells whether the pictures of its information board have begun to load.</summary>
    public static bool setJson_Version(keluJSON.KELU_JSON_DATA data)
    {
        keluJSON.SetJSON_Version(data);
        keluJSON.SetJSON_ADSInfo(data);
        _MenuSystem.SET_MM_VERSION_JSON(keluJSON.GetVersion(data));
        _MenuSystem.SET_MM_INFO_JSON(keluJSON.GetInfoAll(data));
        _MenuSystem.SET_JSON_STOREURL_JX10(keluJSON.GetStore_JX10(data));
        if (!keluJSON.GetADS_Disp()) _MenuSystem.SET_MM_ADSKIP_OTAMESHI_JSON();
        if (!keluJSON.LoadInfo()) return false;
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_TIMEJIMG, KELU_GAI_ACTION.eACTION_START, KELU_GAI_LABEL.eLABEL_NONE);
        return true;
    }

    internal static string TimingLabel(float seconds) => keluJSON.GetLoadTime_String(seconds, error: false, timeOut: false);

    /// <summary>
    /// 100 coins give 100, 101 give 300 and 701 give OVER. Find returns 0 when no bucket fits,
    /// which the pattern turns into OVER.
    /// </summary>
    internal static string CoinLabel(int coins) =>
        Array.Find(CoinBuckets, bucket => coins <= bucket) is > 0 and var found ? $"{found}" : "OVER";

    static void callback_FirstGAI() =>
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_TIMEJSON, KELU_GAI_ACTION.eACTION_START, KELU_GAI_LABEL.eLABEL_NONE);

    /// <summary>Whether the version JSON has failed, or has arrived and been applied.</summary>
    bool HasTakenVersion()
    {
        // A second boot scene finds no request running.
        if (m_clsJsonData is null) return true;
        var state = keluJSON.IsLoadEnd(m_clsJsonData);
        if (state == QZ_FILEIO_SERVER_STATE.LOAD) return false;
        if (state != QZ_FILEIO_SERVER_STATE.SUCCESS)
        {
            setJsonTime_End(bError: true);
            return true;
        }

        // A JSON that has arrived still waits for the server's time. The field is cleared after
        // the release so that ReleaseLoadFirst does not release it again; after a failed JSON the
        // release is left to that method.
        if (m_compSaveServer_Time != null)
        {
            if (!m_compSaveServer_Time.IsRunEnd()) return false;
            m_compSaveServer_Time.Release();
            m_compSaveServer_Time = null;
        }
        setJsonTime_End(bError: false);
        setJson_Version(m_clsJsonData);
        return m_bRead_JsonVersion = true;
    }

    void setJsonTime_End(bool bError)
    {
        float seconds = keluJSON.GetLoadTime(m_clsJsonData!);
        if (!bError) m_strGAI_LoadJson = TimingLabel(seconds);
        else if (keluJSON.GetLoadState_Error(m_clsJsonData!) == qzFileIO_Server.SERVER_STATE_ERROR.TIMEOUT)
            m_strGAI_LoadJson = "TIMEOUT";
        // A late JSON is still applied, but the flag makes StartStore pass over the store file.
        // 3.0 seconds already count as late, 2.9 do not.
        if (bError || seconds >= LateSeconds) _MenuSystem.SET_MM_JSON_LOAD_OVER();
    }

    void setPara_Last()
    {
        if (m_bRead_JsonVersion)
        {
            if (!_MenuSystem.CHK_MM_ADSKIP_OTAMESHI()) qzAdManager.Init(_MainSystem.GetObj_MainSystem());
            SetFirstGAI();
        }
        // Outside the condition, so that a timeout is logged although no JSON was read.
        setJsonTime_GAI();
    }

    void setJsonTime_GAI()
    {
        if (m_strGAI_LoadJson != "")
            keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_TIMEJSON, KELU_GAI_ACTION.eACTION_VERSION, m_strGAI_LoadJson);
    }
}
