namespace Kelu.Game;

// The change from one week of the ranking to the next.
public static partial class MENU_SelectChallenge_Ranking
{
    /// <summary>Begins the new week on this device, if one has come.</summary>
    public static void SetWeekChangeFunc(task_SelectChallenge_Server s_ServerTask)
    {
        if (!s_ServerTask.CheckRankingWeekChangeFunc()) return;
        keluSaveData.SET_SAVE_CHALLENGE_RANKING_WEEK_NO(keluRankingServer.GetWeekNo());
        keluSaveData.SET_SAVE_CHALLENGE_NOW_RANKING_MG_TBL_NO(keluRankingServer.GetCurrentChallengeID());
        keluGameInfo.ClearChallengWeeklyScore();
        _MenuSystem.SET_LAST_SEND_CHALLENGE_RANKING_SCORE(0);
        s_ServerTask.SetSendScore();
        keluSaveData.memCardChkWrite();
    }
}
