/*
 * Holds the weekly ranking's running requests, the loaded results for each challenge and the last
 * score sent. Requests and results sit in lists of slots where null means empty, and InitFlagSlots
 * has to make those slots first. A request counts as running for as long as its object stays in
 * its slot, so it must be cleared when finished. The score is kept in memory and can also be
 * saved, either at once or along with the next write of the save.
 */
using static Kelu.Game.MAINMENU_INFO;

namespace Kelu.Game;

// The weekly ranking: its running requests and their results.
public static partial class _MenuSystem
{
    /// <summary>
    /// The enum value is the slot number. Passing null empties the slot, which is how the CLR_
    /// method works.
    /// </summary>
    public static void SET_TASK_RANKING_SERVER(TASK_KELU_RANKING_SERVER eId, keluRankingServer? compKeluRankingServer) =>
        Info.m_compKeluRankingServer_List.SetEntry((int)eId, compKeluRankingServer);

    public static keluRankingServer? GET_TASK_RANKING_SERVER(TASK_KELU_RANKING_SERVER eId) =>
        Info.m_compKeluRankingServer_List.EntryAt((int)eId);

    public static void CLR_TASK_RANKING_SERVER(TASK_KELU_RANKING_SERVER eId) => SET_TASK_RANKING_SERVER(eId, null);

    /// <summary>
    /// True as long as one of the three slots is occupied. It looks only at whether an object is
    /// present, so a finished request left in its slot still counts as running.
    /// </summary>
    public static bool IS_TASK_RANKING_SERVER_RUN() =>
        GET_TASK_RANKING_SERVER(TASK_KELU_RANKING_SERVER.SEND) != null
        || GET_TASK_RANKING_SERVER(TASK_KELU_RANKING_SERVER.RANKING) != null
        || GET_TASK_RANKING_SERVER(TASK_KELU_RANKING_SERVER.LAST) != null;

    public static void SET_RANKING_DATA_COMMON(RANKING_DATA_COMMON clsRankingData_Common) =>
        Info.m_clsRankingData_Common = clsRankingData_Common;
    public static RANKING_DATA_COMMON GET_RANKING_DATA_COMMON() => Info.m_clsRankingData_Common;

    public static void SET_RANKING_DATA_LAST(RANKING_DATA_LAST clsRankingData_Last) =>
        Info.m_clsRankingData_Last = clsRankingData_Last;
    public static RANKING_DATA_LAST GET_RANKING_DATA_LAST() => Info.m_clsRankingData_Last;

    public static void SET_RANKING_DATA_ORDER_LOCALE(long lRankingData_OrderLocale) =>
        Info.m_lRankingData_OrderLocale = lRankingData_OrderLocale;
    public static long GET_RANKING_DATA_ORDER_LOCALE() => Info.m_lRankingData_OrderLocale;

    public static void SET_RANKING_SERVER_MG_DATA(keluRankingServer.RANKING_SERVER_MG_DATA? in_Data, int in_ChallengeTblNo)
    {
        // Numbers past the end of the challenge table are dropped without a message; only a number
        // below that limit with no slot is logged as an error.
        if (in_ChallengeTblNo >= keluChallenge_Tbl.GetTblMax())
            return;
        // Can fail for a number within the table when InitFlagSlots has not yet made the slots.
        if (Info.m_clsRankingServerMGData.HasIndex(in_ChallengeTblNo))
            Info.m_clsRankingServerMGData[in_ChallengeTblNo] = in_Data;
        else
            qzDebug.Error($"_MenuSystem SET_RANKING_SERVER_MG_DATA() バッファありません。{in_ChallengeTblNo}");
    }

    public static keluRankingServer.RANKING_SERVER_MG_DATA? GET_RANKING_SERVER_MG_DATA(int in_ChallengeTblNo) =>
        Info.m_clsRankingServerMGData.EntryAt(in_ChallengeTblNo);

    /// <summary>
    /// A null entry means that no result is held for this challenge, so storing null has the same
    /// effect as forgetting it.
    /// </summary>
    public static bool CHK_RANKING_SERVER_MG_DATA_EXIST(int in_ChallengeTblNo) =>
        GET_RANKING_SERVER_MG_DATA(in_ChallengeTblNo) != null;

    public static int GET_RANKING_SERVER_MG_DATA_MAX() => Info.m_clsRankingServerMGData.Count;
    /// <summary>
    /// Empties the slots but keeps them, as the setter needs them to exist. Unlike the method for
    /// one challenge, it does not drop pending requests.
    /// </summary>
    public static void CLR_RANKING_SERVER_MG_DATA() => Info.m_clsRankingServerMGData.FillWith(null);

    /// <summary>Forgets one challenge's result and its pending requests, so that it is loaded again.</summary>
    public static void CLR_RANKING_SERVER_MG_DATA_ONE(int in_ChallengeTblNo)
    {
        // An unknown number stops here, so DelEntryData is not called for it either.
        if (!Info.m_clsRankingServerMGData.HasIndex(in_ChallengeTblNo))
        {
            qzDebug.Error($"_MenuSystem CLR_RANKING_SERVER_MG_DATA_ONE() バッファがありません。{in_ChallengeTblNo}");
            return;
        }

        Info.m_clsRankingServerMGData[in_ChallengeTblNo] = null;
        // Without this a request still pending for the challenge would remain queued after its
        // result was forgotten.
        keluRankingServer.DelEntryData(in_ChallengeTblNo);
    }

    public static void SET_LAST_RANKING_SERVER_FBID(string in_ID) => Info.m_strLastRankingServerFBUseID = in_ID;
    public static string GET_LAST_RANKING_SERVER_FBID() => Info.m_strLastRankingServerFBUseID;

    public static void SET_RANKING_LAST_GET_FB_LIST_FBID(string in_ID) => Info.m_strRankingLastGetFBListID = in_ID;
    public static string GET_RANKING_LAST_GET_FB_LIST_FBID() => Info.m_strRankingLastGetFBListID;

    /// <summary>
    /// The score in memory is always replaced. It is also saved at once unless in_NotSave is true,
    /// so a plain call writes to storage.
    /// </summary>
    public static void SET_LAST_SEND_CHALLENGE_RANKING_SCORE(int in_Score, bool in_NotSave = false)
    {
        Info.m_intLastSendChallengeRankingScore = in_Score;
        if (!in_NotSave)
            qzCard.Save_ChallengeScore(in_Score);
    }

    /// <summary>The next write of the save takes the score along, so that both reach the disk together.</summary>
    public static void SET_LAST_SEND_CHALLENGE_RANKING_SCORE_WITH_SAVE(int in_Score)
    {
        // Skips the immediate save, because the score is to go out with the next one.
        SET_LAST_SEND_CHALLENGE_RANKING_SCORE(in_Score, in_NotSave: true);
        Preferences.SetInt(qzCard.GetSaveName_ChallengeScore(), in_Score);
    }

    /// <summary>
    /// Brings the saved score back into memory. If loading does not return OK, the score in memory
    /// stays as it was.
    /// </summary>
    public static void SET_LAST_SEND_CHALLENGE_RANKING_SCORE_SAVEDATA()
    {
        // Passes in_NotSave because the value has just been read from the save, and writing it
        // back would gain nothing.
        if (qzCard.Load_ChallengeScore(out var score) == qzCard.CARD_STATUS.OK)
            SET_LAST_SEND_CHALLENGE_RANKING_SCORE(score, in_NotSave: true);
    }

    public static int GET_LAST_SEND_CHALLENGE_RANKING_SCORE() => Info.m_intLastSendChallengeRankingScore;

    /// <summary>
    /// Raises the flag in memory and saves it in the same call, so both have to be kept in step
    /// here.
    /// </summary>
    public static void SET_CHALLENGE_RAMKING_DEBUG_SERVER_ADD()
    {
        Info.m_bChallengeRankingDebugSeverAdd = true;
        qzCard.Save_RankingDebugAdd();
    }

    public static bool GET_CHALLENGE_RAMKING_DEBUG_SERVER_ADD() => Info.m_bChallengeRankingDebugSeverAdd;
}
