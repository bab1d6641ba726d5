namespace Kelu.Game;

/// <summary>
/// Holds the records of the save. All but the movie record exist twice: the live copy is the player's state, the backup copy
/// the state last exchanged with the backup server. Every slot is empty until <see cref="keluSaveData.InitKeluSAVEdata"/>.
/// </summary>
public static partial class qzSaveData
{
    public const string KELU_SAVE_VERSOIN_1_0_0 = "1.0.0";
    public const string KELU_SAVE_VERSOIN_1_1_0 = "1.1.0";
    public const string KELU_SAVE_VERSOIN_1_1_1 = "1.1.1";
    public const string KELU_SAVE_VERSOIN_1_2_0 = "1.2.0";
    public const string KELU_SAVE_VERSOIN_1_3_0 = "1.3.0";
    public const string KELU_SAVE_VERSOIN_1_4_0 = "1.4.0";
    public const string KELU_SAVE_VERSOIN_1_5_0 = "1.5.0";
    public const string KELU_SAVE_VERSOIN_1_6_0 = "1.6.0";
    public const string KELU_SAVE_VERSOIN_1_10_0 = "1.10.0";
    public const string KELU_SAVE_VERSOIN_1_10_1 = "1.10.1";
    public const string KELU_SAVE_VERSOIN_1_12_0 = "1.11.2"; // the saves of that release carry this number
    public const string KELU_SAVE_VERSOIN_1_12_3 = "1.12.3";
    public const string KELU_SAVE_VERSOIN_1_15_0 = "1.15.0";
    public const string KELU_SAVE_VERSOIN_1_16_0 = "1.16.0";
    public const string KELU_SAVE_VERSOIN_1_20_0 = "1.20.0";
    public const string KELU_SAVE_VERSOIN_1_21_0 = "1.21.0";
    public const string KELU_SAVE_VERSOIN_1_23_0 = "1.23.0";
    public const string KELU_SAVE_VERSOIN_1_25_0 = "1.25.0";
    public const string KELU_SAVE_VERSOIN_1_25_1 = "1.25.1";
    public const string KELU_SAVE_VERSOIN_1_26_0 = "1.26.0";
    public const string KELU_SAVE_VERSOIN_1_28_0 = "1.28.0";
    public const string KELU_SAVE_VERSOIN_1_29_0 = "1.29.0";
    public const string KELU_SAVE_VERSOIN_1_32_0 = "1.32.0";

    public const int KELU_SAVE_FB_INVITE_AND_INSTALL_MAX = 4;
    public const int KELUCOIN_MAX_DEFAULT = 99;
    public const int KELUCOIN_MAX_OTAMESHI = 999;
    public const byte SAVE_FLAG_FALSE = 0;
    public const byte SAVE_FLAG_TRUE = 1;

    /// <summary>The state of a farm mode or of an entry of the fish book.</summary>
    public enum OPEN_FLG { NONE = 0, NEW = 1, ON = 3, _MAX = 4 }

    /// <summary>Selects the backup copy for every accessor. Whoever sets it clears it before anything else runs.</summary>
    public static bool m_bUseSaveBk;

    static readonly KELU_LOCAL_INFO m_clsLocalInfo = new();
    static KELU_SAVE_DATA? m_clsSaveData;
    static KELU_SAVE_DATA? m_clsSaveData_Bk;
    static KELU_SAVE_RESTAURANT? m_clsSaveData_Restaurant;
    static KELU_SAVE_RESTAURANT? m_clsSaveData_Restaurant_Bk;
    static KELU_SAVE_HAPPY_FARM? m_clsSaveData_HappyFarm;
    static KELU_SAVE_HAPPY_FARM? m_clsSaveData_HappyFarm_Bk;
    static KELU_SAVE_MOVIE? m_clsSaveData_Movie;

    static ref KELU_SAVE_DATA? MainSlot => ref m_bUseSaveBk ? ref m_clsSaveData_Bk : ref m_clsSaveData;

    static ref KELU_SAVE_RESTAURANT? RestaurantSlot =>
        ref m_bUseSaveBk ? ref m_clsSaveData_Restaurant_Bk : ref m_clsSaveData_Restaurant;

    static ref KELU_SAVE_HAPPY_FARM? FarmSlot =>
        ref m_bUseSaveBk ? ref m_clsSaveData_HappyFarm_Bk : ref m_clsSaveData_HappyFarm;

    public static void SetUseSaveBK(bool flag) => m_bUseSaveBk = flag;
    public static bool GetUseSaveBK() => m_bUseSaveBk;

    /// <summary>Selects the backup copy until the end of a <c>using</c> block, then the live copy again.</summary>
    public static BackupScope UseBackup()
    {
        m_bUseSaveBk = true;
        return default;
    }

    public static KELU_SAVE_DATA? getKeluSAVEdata() => MainSlot;
    public static void setKeluSAVEdata(KELU_SAVE_DATA? record) => MainSlot = record;
    public static void reMakeKeluSAVEdata() => MainSlot = new();

    public static KELU_SAVE_RESTAURANT? getKeluSAVEdata_Restaurant() => RestaurantSlot;
    public static void setKeluSAVEdata_Restaurant(KELU_SAVE_RESTAURANT? record) => RestaurantSlot = record;
    public static void reMakeKeluSAVEdata_Restaurant() => RestaurantSlot = new();

    public static KELU_SAVE_HAPPY_FARM? getKeluSAVEdata_HappyFarm() => FarmSlot;
    public static void setKeluSAVEdata_HappyFarm(KELU_SAVE_HAPPY_FARM? record) => FarmSlot = record;
    public static void reMakeKeluSAVEdata_HappyFarm() => FarmSlot = new();

    public static KELU_SAVE_MOVIE? getKeluSAVEdata_Movie() =>
        HasMovieSlot(nameof(getKeluSAVEdata_Movie)) ? m_clsSaveData_Movie : null;

    public static void setKeluSAVEdata_Movie(KELU_SAVE_MOVIE? record)
    {
        if (HasMovieSlot(nameof(setKeluSAVEdata_Movie)))
            m_clsSaveData_Movie = record;
    }

    public static void reMakeKeluSAVEdata_Movie()
    {
        if (HasMovieSlot(nameof(reMakeKeluSAVEdata_Movie)))
            m_clsSaveData_Movie = new();
    }

    // The game service's sign-in belongs to this device: it is always kept in the live copy.
    public static void SET_SAVE_GOOGLE_LOGIN(bool flag)
    {
        m_clsSaveData?.m_bGoogleLogin = flag;
        SET_MM_GOOGLE_LOGIN();
    }

    public static bool GET_SAVE_GOOGLE_LOGIN() => m_clsSaveData?.m_bGoogleLogin == true;
    public static void CLR_SAVE_GOOGLE_LOGIN() => m_clsSaveData?.m_bGoogleLogin = false;
    public static void SET_SAVE_GOOGLE_PERMISSION() => m_clsSaveData?.m_ucPermission = SAVE_FLAG_TRUE;
    public static bool GET_SAVE_GOOGLE_PERMISSION() => m_clsSaveData?.m_ucPermission == SAVE_FLAG_TRUE;

    public static void SET_MM_GOOGLE_LOGIN() => m_clsLocalInfo.m_bGoogleLogin = true;
    public static bool GET_MM_GOOGLE_LOGIN() => m_clsLocalInfo.m_bGoogleLogin;
    public static void CLR_MM_GOOGLE_LOGIN() => m_clsLocalInfo.m_bGoogleLogin = false;

    static bool HasMovieSlot(string caller)
    {
        if (m_bUseSaveBk)
            Log.Error($"qzSaveData {caller}() サーバーに上げないため、データはありません");
        return !m_bUseSaveBk;
    }

    /// <summary>The time during which the backup copy is selected; it cannot be kept across a frame.</summary>
    public readonly ref struct BackupScope
    {
        public void Dispose() => m_bUseSaveBk = false;
    }

    /// <summary>State of the run that is never stored.</summary>
    sealed class KELU_LOCAL_INFO
    {
        public bool m_bGoogleLogin; // the sign-in flag has changed and waits to be written
    }
}
