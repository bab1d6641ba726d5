namespace Kelu.Game;

/// <summary>Lets a game run without waiting for the display.</summary>
public static class qzQualitySettings
{
    public enum V_SYNC_TYPE { DONT_SYNC, EVERY_V_BLANK, EVERY_SECOND_V_BLANK }

    public const V_SYNC_TYPE DEF_V_SYNC_NO = V_SYNC_TYPE.EVERY_V_BLANK;

    public static void SetVSyncCount(V_SYNC_TYPE in_vSyncCount) => Screen.VerticalSyncCount = (int)in_vSyncCount;

    public static void ResetVSyncCount() => SetVSyncCount(DEF_V_SYNC_NO);
}
