using static Kelu.Game.keluSaveData;

namespace Kelu.Game;

// The exchange with the backup. The backup copy of the save is the state last agreed with the server: what differs from it is
// sent, and what comes back is written into both copies.
public sealed partial class keluSaveServer
{
    /// <summary>Makes a main record the backup copy, which keeps its count of requests.</summary>
    public static void Set_SaveDataBk_Static(string text)
    {
        if (qzJSONFx.Deserialize(text) is not { } record) return;
        using (qzSaveData.UseBackup())
        {
            var requests = GET_SAVE_FB_CNT_REQUEST();
            setKeluSAVEdata(record);
            SET_SAVE_FB_CNT_REQUEST(requests);
        }
    }

    /// <summary>A save without an owner becomes that of the user who has logged in.</summary>
    Step TakeOwnership()
    {
        if (User == "") SET_SAVE_FB_USERID(m_strFBUserID_Login);
        return Step.Send;
    }

    int Send_SaveData()
    {
        m_iSendSaveDataCnt = 0;
        if (User == "") return 0;

        sendVersionUpData();
        runAll(Pass.Send);
        m_iSendSaveDataCnt = m_listRecord.Count;
        if (m_iSendSaveDataCnt == 0) return 0;

        m_strData_Main = qzJSONFx.Serialize(getKeluSAVEdata());
        m_clsFileData_Array = qzServerBackup.GetFileServerData();
        qzServerBackup.Request(User, m_clsFileData_Array, m_listRecord, Object);
        return m_iSendSaveDataCnt;
    }

    Step ConfirmMerge()
    {
        if (!qzServerBackup.getMergeResponce(m_clsFileData_Array)) return Step.Fail;

        Set_SaveDataBk_Static(m_strData_Main);
        using (qzSaveData.UseBackup())
            ADD_SAVE_FB_CNT_REQUEST();
        WriteBothCopies();
        return Step.Sent;
    }

    bool DownLoad_SaveData()
    {
        if (User == "") return false;

        var requests = 0;
        if (!ChangesUser)
        {
            using (qzSaveData.UseBackup())
                requests = GET_SAVE_FB_CNT_REQUEST();
        }

        m_clsFileData_Array = qzServerBackup.GetFileServerData();
        qzServerBackup.DownloadRequest(requests, m_strFBUserID_Login ?? User, m_clsFileData_Array, m_listRecord, Object);
        return true;
    }

    Step Rec_SaveData()
    {
        if (qzServerBackup.getServerState(m_clsFileData_Array) == QZ_FILEIO_SERVER_STATE.ERROR) return Step.Fail;
        bool hasBackup = FormPost.ReplyIn(m_clsFileData_Array) != "";
        var reply = hasBackup ? qzServerBackup.AnalysServerData(m_clsFileData_Array) : null;
        if (hasBackup && reply == null) return Step.Fail;

        // One user's save makes way for another's only now that the server has answered. Who has no backup begins anew.
        if (ChangesUser)
        {
            KeepGameAside();
            setDefSaveData(m_strFBUserID_Login!);
        }
        if (reply == null) return Step.WriteCopies;

        m_dicRetJson = reply;
        runAll(Pass.Apply);
        if (qzServerBackup.getBackupData(reply, QZ_BACKUP_CATEGORY.UPDATE_COUNT, 0, out _, out int requests))
        {
            using (qzSaveData.UseBackup())
                SET_SAVE_FB_CNT_REQUEST(requests);
        }

        EndNeedlessRental();
        m_bDownloadOn = true;
        return Step.WriteCopies;
    }

    static Step WriteCopies()
    {
        WriteBothCopies();
        keluGameInfo.Chk_BlackList("keluSaveServer : Update()");
        return Step.Repair;
    }

    static Step Repair()
    {
        GameSecret.Reset_LBRecipeNo();
        return Step.Downloaded;
    }

    /// <summary>A recipe that another device has opened is no longer on loan.</summary>
    static void EndNeedlessRental()
    {
        if (GET_SAVE_RECIPE_RENTAL24_PLAY(out var recipe, out _) && keluGameInfo.IsRecipeOpenCntl(recipe))
            CLR_SAVE_RECIPE_RENTAL24_PLAY();
    }

    /// <summary>Starts both copies anew for another user; what was set on this device stays.</summary>
    static void setDefSaveData(string user)
    {
        if (getKeluSAVEdata() is not { } old) return;
        using (qzSaveData.UseBackup())
            StartAnew(old);
        StartAnew(old);
        SET_SAVE_FB_USERID(user);
        SET_SAVE_FB_LOGIN_EXPRESS(true);
    }

    static void StartAnew(qzSaveData.KELU_SAVE_DATA old)
    {
        keluGameInfo.setKeluDefData();
        var record = getKeluSAVEdata()!;
        record.m_eLanguage = old.m_eLanguage;
        record.m_iVersion_JSON = old.m_iVersion_JSON;
        record.m_bGoogleLogin = old.m_bGoogleLogin;
        record.m_strSound = new()
        {
            m_ucVol_BGM = old.m_strSound.m_ucVol_BGM,
            m_ucVol_SE = old.m_strSound.m_ucVol_SE,
            m_bMute_BGM = old.m_strSound.m_bMute_BGM,
            m_bMute_SE = old.m_strSound.m_bMute_SE,
        };
        record.m_ucMGRank = old.m_ucMGRank;
        record.m_strNoti_RegistrationID = old.m_strNoti_RegistrationID;
        record.m_bPresentGo = old.m_bPresentGo;
        record.m_strQuestAfter.m_bQuest_Present_After = old.m_strQuestAfter.m_bQuest_Present_After;
        record.m_iChallengeRanking.m_iWeekNo = old.m_iChallengeRanking.m_iWeekNo;
    }
}
