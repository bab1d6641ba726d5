/*
 * Answers for a version configuration that never arrives. LoadJSON_Version hands out an empty
 * token, IsLoadEnd reports ERROR for it at once, and the getters that take it return zero, null or
 * false. Apart from that, the daily coin limit is read from keluGameInfo, IsLoadOK measures
 * elapsed time, and the save-buffer methods act on the save.
 */
namespace Kelu.Game;

/// <summary>The version configuration, answering as it does before one is applied.</summary>
public static class keluJSON
{
    public static int GetADS_FrequencyTblMax() => 0;
    public static bool GetADS_Frequency(int iIndex) => false;
    public static int GetADS_OneDayCoin() => keluGameInfo.OTAMESHI_AD_COIN_DAY_MAX;
    public static bool IsADS_Disp_Ticket() => false;
    /// <summary>
    /// TotalMinutes keeps fractions: 59 seconds after clsStartUp gives about 0.98 and false, 60
    /// seconds gives 1 and true.
    /// </summary>
    public static bool IsLoadOK(DateTime clsStartUp) => (qzSystem.GetDateTime_Now() - clsStartUp).TotalMinutes >= 1;

    public static void MakeSaveBuff() => reMakeSaveBuff(keluSaveData.getKeluSAVEdata());
    /// <summary>
    /// A null save skips the whole chain, but m_strJson and its list are not tested and must exist.
    /// </summary>
    public static void reMakeSaveBuff(qzSaveData.KELU_SAVE_DATA? save) => save?.m_strJson.m_ucInfo_Cnt_List.TopUp(10);

    public sealed class KELU_JSON_INFO_DATA;

    public sealed class KELU_JSON_DATA;

    public static KELU_JSON_DATA LoadJSON_Version() => new();

    public static QZ_FILEIO_SERVER_STATE IsLoadEnd(KELU_JSON_DATA data) => QZ_FILEIO_SERVER_STATE.ERROR;

    public static qzFileIO_Server.SERVER_STATE_ERROR GetLoadState_Error(KELU_JSON_DATA data) => default;

    public static float GetLoadTime(KELU_JSON_DATA data) => 0;

    public static void SetJSON_Version(KELU_JSON_DATA data) { }

    public static void SetJSON_ADSInfo(KELU_JSON_DATA data) { }

    public static int GetVersion(KELU_JSON_DATA data) => 0;

    public static KELU_JSON_INFO_DATA? GetInfo(KELU_JSON_DATA data) => null;

    public static string? GetStore_JX10(KELU_JSON_DATA data) => null;

    public static bool GetADS_Disp(KELU_JSON_DATA data) => false;

    public static bool LoadInfo(KELU_JSON_DATA data) => false;
}
