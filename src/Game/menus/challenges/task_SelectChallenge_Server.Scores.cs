namespace Kelu.Game;

// Bringing the scores of the save and those of the server together.
public sealed partial class task_SelectChallenge_Server
{
    static void NoteUser() => _MenuSystem.SET_LAST_RANKING_SERVER_FBID(keluSaveData.GET_SAVE_FB_USERID() ?? "");

    void TakeServersScores(int row)
    {
        if (!keluRankingServer.CheckIDHave()) return;
        NoteUser();
        NoteSentScore(row);

        bool isBehind = IsServerBehind(
            keluRankingServer.GetScoreTotalQZ(row),
            keluGameInfo.GetChallengScore(row),
            score => keluGameInfo.SetChallengScore(row, score));
        if (!MayHaveResult)
        {
            isBehind |= IsServerBehind(
                keluRankingServer.GetScoreWeeklyQZ(row),
                keluGameInfo.GetChallengWeeklyScore(row),
                score => keluGameInfo.SetChallengWeeklyScore(row, score));
        }

        if (isBehind) keluSaveData.SET_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG(row);
    }

    /// <summary>
    /// A user of the social network, who may play on several devices, takes over a better score, but none that no play can reach.
    /// </summary>
    static bool IsServerBehind(int onServer, int saved, Action<int> takeOver)
    {
        bool isBetter = onServer > Math.Max(saved, 0) && !MENU_SelectChallenge_Ranking.CheckBlackListScore(onServer);
        if (isBetter && !string.IsNullOrEmpty(keluSaveData.GET_SAVE_FB_USERID())) takeOver(onServer);
        return saved > 0 && onServer < saved;
    }

    /// <summary>
    /// Remembers the best score that this device has sent to the running contest, for which it may be paid next week.
    /// </summary>
    void NoteSentScore(int row)
    {
        if (row != keluRankingServer.GetCurrentChallengeID() || !_sentFromHere.Contains(row) || MayHaveResult) return;
        int best = keluChallenge_Tbl.GetWeeklyHighScore(row);
        if (best > _MenuSystem.GET_LAST_SEND_CHALLENGE_RANKING_SCORE()) _MenuSystem.SET_LAST_SEND_CHALLENGE_RANKING_SCORE(best);
    }
}
