using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// Moving the save between devices (hikitgi): installing one, giving one up, and the state of a transfer under way.
public static partial class keluSaveData
{
    /// <summary>No transfer; an upload's id and password are stored; a download was started.</summary>
    public enum DATA_HIKITGI_STATUS { NONE, SET_UPLOAD, WAIT_DOWNLOAD_END, MAX }

    static KELU_SAVE_DATA_HIKITGI? Transfer => Record?.m_strDataHikitgi;
    static KELU_SAVE_DATA_HIKITGI? TransferIfOn => _MenuSystem.CHK_MM_MODE_BACKUP() ? Transfer : null;

    /// <summary>
    /// Makes a received save the live copy. The last argument is the last ranking score that its device sent, or -1.
    /// </summary>
    public static void SetSaveData_DaraHikitgi(
        KELU_SAVE_DATA clsSaveData,
        KELU_SAVE_RESTAURANT? clsSaveData_Restaurant,
        KELU_SAVE_MOVIE? clsSaveData_Movie,
        KELU_SAVE_HAPPY_FARM? clsSaveData_Farm,
        int iSaveData_Chal)
    {
        var savedVersion = clsSaveData.m_strVersion_Kelu ?? "";
        clsSaveData.m_strNoti_RegistrationID = GET_SAVE_NOTI_REGISTRATIONID();
        setKeluSAVEdata(clsSaveData);
        _MenuSystem.SET_LAST_SEND_CHALLENGE_RANKING_SCORE_WITH_SAVE(Math.Max(iSaveData_Chal, 0));
        checkVersion();
        keluUseItem.ReplaceUnknown();

        if (clsSaveData_Restaurant != null)
        {
            setKeluSAVEdata_Restaurant(clsSaveData_Restaurant);
            checkVersion_Restaurant(savedVersion);
        }

        if (clsSaveData_Movie != null)
        {
            setKeluSAVEdata_Movie(clsSaveData_Movie);
            checkVersion_Movie(savedVersion);
        }

        InstallFarm(clsSaveData_Farm, savedVersion);
        memCardChkWrite();
        _MainSystem.ReloadApplication();
    }

    /// <summary>Starts both copies anew after the save has gone to another device; this device's settings stay.</summary>
    public static void ClearSaveData_DaraHikitgi()
    {
        if (Record is not { } old)
            return;
        KeepGameAside();
        using (UseBackup())
            StartAnewWithSettingsOf(old);
        StartAnewWithSettingsOf(old);
        _MenuSystem.SET_LAST_SEND_CHALLENGE_RANKING_SCORE_WITH_SAVE(0);
        memCardChkWrite();
        _MainSystem.ReloadApplication();
    }

    /// <summary>Keeps the whole game beside the save, before another one takes its place.</summary>
    public static void KeepGameAside()
    {
        // What this game is owed must not be paid into the next.
        Settle();
        memCardChkWrite();
        Preferences.KeepCopy("move");
    }

    public static void SET_SAVE_DATA_HIKITGI_STATUS(DATA_HIKITGI_STATUS eStatus) => Transfer?.m_ucStatus = (byte)eStatus;
    public static DATA_HIKITGI_STATUS GET_SAVE_DATA_HIKITGI_STATUS() => (DATA_HIKITGI_STATUS)(Transfer?.m_ucStatus ?? 0);

    public static void CLR_SAVE_DATA_HIKITGI_INFO() => StoreTransfer(Transfer, GET_SAVE_DATA_HIKITGI_STATUS(), "", "");
    public static void CLR_SAVE_DATA_HIKITGI_DOWNLOAD_INFO() => StoreTransfer(Transfer, DATA_HIKITGI_STATUS.NONE, "", "");
    public static void CLR_SAVE_DATA_HIKITGI_TORIKESHI() => CLR_SAVE_DATA_HIKITGI_DOWNLOAD_INFO();

    public static void GET_SAVE_DATA_HIKITGI_INFO(out string strUpload_ID_Out, out string strUpload_Pass_Out) =>
        (strUpload_ID_Out, strUpload_Pass_Out) = (TransferIfOn?.m_strUpload_ID ?? "", TransferIfOn?.m_strUpload_Pass ?? "");

    public static void SET_SAVE_DATA_HIKITGI_UPLOAD_INFO(string strUpload_ID, string strUpload_Pass) =>
        StoreTransfer(TransferIfOn, DATA_HIKITGI_STATUS.SET_UPLOAD, strUpload_ID, strUpload_Pass);

    public static bool IS_SAVE_DATA_HIKITGI_UPLOAD_INFO() => TransferIfOn is
        { m_ucStatus: (byte)DATA_HIKITGI_STATUS.SET_UPLOAD, m_strUpload_ID.Length: > 0, m_strUpload_Pass.Length: > 0 };

    public static void SET_SAVE_DATA_HIKITGI_DOWNLOAD_INFO(string strUpload_ID, string strUpload_Pass) =>
        StoreTransfer(TransferIfOn, DATA_HIKITGI_STATUS.WAIT_DOWNLOAD_END, strUpload_ID, strUpload_Pass);

    /// <summary>Notes in a received save where it comes from, so that the two are installed together.</summary>
    public static void SET_SAVE_DATA_HIKITGI_DOWNLOAD_INFO(KELU_SAVE_DATA received, string strUpload_ID, string strUpload_Pass) =>
        StoreTransfer(_MenuSystem.CHK_MM_MODE_BACKUP() ? received.m_strDataHikitgi : null,
            DATA_HIKITGI_STATUS.WAIT_DOWNLOAD_END, strUpload_ID, strUpload_Pass);

    public static bool IS_SAVE_DATA_HIKITGI_DOWNLOAD_INFO() =>
        TransferIfOn?.m_ucStatus == (byte)DATA_HIKITGI_STATUS.WAIT_DOWNLOAD_END;

    // Torikeshi: the transfer was cancelled.
    public static void SET_SAVE_DATA_HIKITGI_TORIKESHI_FLG() => TransferIfOn?.m_ucCancelFlg = SAVE_ON;
    public static void CLR_SAVE_DATA_HIKITGI_TORIKESHI_FLG() => TransferIfOn?.m_ucCancelFlg = SAVE_OFF;
    public static bool IS_SAVE_DATA_HIKITGI_TORIKESHI_FLG() => TransferIfOn?.m_ucCancelFlg > SAVE_OFF;

    static void StoreTransfer(KELU_SAVE_DATA_HIKITGI? transfer, DATA_HIKITGI_STATUS status, string id, string password)
    {
        transfer?.m_ucStatus = (byte)status;
        transfer?.m_strUpload_ID = id;
        transfer?.m_strUpload_Pass = password;
    }

    static void InstallFarm(KELU_SAVE_HAPPY_FARM? farm, string savedVersion)
    {
        setKeluSAVEdata_HappyFarm(farm ?? new());
        if (farm != null)
        {
            checkVersion_HappyFarm(savedVersion);
            return;
        }

        makeHappyFarmBuff();
        Menu_Fishing_Tbl.setDefSaveData();
    }

    static void StartAnewWithSettingsOf(KELU_SAVE_DATA old)
    {
        keluGameInfo.setKeluDefData();
        var record = Record!;
        record.m_eLanguage = old.m_eLanguage;
        record.m_ucLanguage_Kanji = old.m_ucLanguage_Kanji;
        record.m_bGoogleLogin = old.m_bGoogleLogin;
        record.m_strNoti_RegistrationID = old.m_strNoti_RegistrationID;
        record.m_ucPermission = old.m_ucPermission;
    }
}
