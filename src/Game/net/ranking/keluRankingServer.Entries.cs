using static Kelu.Game.MAINMENU_INFO;

namespace Kelu.Game;

// What has been exchanged in this run. It outlives the clients, so a screen can learn how an exchange ended that another began.
public sealed partial class keluRankingServer
{
    static readonly List<SERVER_ENTRY_DATA> s_entries = [];

    static RankingPlayer Player =>
        new(keluSaveData.GET_SAVE_CHALLENGE_RANKING_DATA_ID(), keluSaveData.GET_SAVE_FB_USERID() ?? "");

    public static SERVER_ENTRY_DATA? GetEntryData(TASK_KELU_RANKING_SERVER eTaskID, int iMGTblNo) =>
        s_entries.Find(entry => entry.Slot == eTaskID && entry.m_iMGTblNo == iMGTblNo);

    public static void DelEntryData(int iMGTblNo) => s_entries.RemoveAll(entry => entry.m_iMGTblNo == iMGTblNo);

    /// <summary>Whether the server has the player's present scores in a challenge.</summary>
    public static bool IsScoreSent(int iMGTblNo) =>
        GetEntryData(TASK_KELU_RANKING_SERVER.SEND, iMGTblNo) is { m_bSend_End: true, m_bSend_Error: false } entry
        && entry.Player == Player
        && entry.Best == Best(iMGTblNo);

    static (int Week, int Total) Best(int row) =>
        (keluChallenge_Tbl.GetWeeklyHighScore(row), keluChallenge_Tbl.GetHighScore(row));

    /// <summary>One exchange: the scores that were sent, and how it ended.</summary>
    public sealed class SERVER_ENTRY_DATA(
        TASK_KELU_RANKING_SERVER slot, int iMGTblNo, RankingPlayer player, (int Week, int Total) best)
    {
        public readonly int m_iMGTblNo = iMGTblNo;

        /// <summary>Whether the reply has come, and whether it was a failure.</summary>
        public bool m_bSend_End, m_bSend_Error;

        internal readonly TASK_KELU_RANKING_SERVER Slot = slot;
        internal readonly (int Week, int Total) Best = best;
        internal RankingPlayer Player = player;
    }
}
