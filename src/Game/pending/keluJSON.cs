namespace Kelu.Game;

/// <summary>The version configuration, answering as it does before one is applied.</summary>
public static class keluJSON
{
    public static int GetADS_FrequencyTblMax() => 0;
    public static bool GetADS_Frequency(int iIndex) => false;
    public static int GetADS_OneDayCoin() => keluGameInfo.OTAMESHI_AD_COIN_DAY_MAX;
    public static bool IsADS_Disp_Ticket() => false;
    public static bool IsLoadOK(DateTime clsStartUp) => (qzSystem.GetDateTime_Now() - clsStartUp).TotalMinutes >= 1;

    public static void MakeSaveBuff() => reMakeSaveBuff(keluSaveData.getKeluSAVEdata());
    public static void reMakeSaveBuff(qzSaveData.KELU_SAVE_DATA? save) => save?.m_strJson.m_ucInfo_Cnt_List.TopUp(10);

    public sealed class KELU_JSON_INFO_DATA;
}
