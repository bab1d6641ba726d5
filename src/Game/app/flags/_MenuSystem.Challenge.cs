/*
 * Keeps the run's challenge and skill-test state in Info, behind static accessors that screens use
 * to pass facts to one another. Many only store or return a flag, but some checks also weigh
 * outside facts: the contest checks depend on ranking data having arrived, and the skill-test mode
 * on games still being left to win. A flag that was set can therefore still read as false.
 */
namespace Kelu.Game;

// The challenge screens, the challenge being played and the skill test (udedameshi).
public static partial class _MenuSystem
{
    /// <summary>
    /// The order matters: the current game is asked for only after the first ranking data is in.
    /// While this is false, the contest toast is held back and CHK_MM_CHALLENGE_IN reports false.
    /// </summary>
    static bool IsContestKnown =>
        keluRankingServer.CheckFirstRankingDataGet() && keluRankingServer.GetCurrentChallengeMG() != GAME_NO_DEF.NONE;

    /// <summary>
    /// The table answers -1 when no skill-test game is left to open.
    /// </summary>
    static bool IsSkillTestLeft => keluChallenge_Tbl.GetMGOpenUdedameshi() != -1;

    public static void SET_CHALLENGE_RAMKING_MG_DISP_FLAG(bool in_Flag) => Info.m_bChallengeRankingMGDispFlag = in_Flag;
    public static bool GET_CHALLENGE_RAMKING_MG_DISP_FLAG() => Info.m_bChallengeRankingMGDispFlag;

    public static void SET_CHALLENGE_FB_KOKUCHI_DISP_FLAG(bool in_Flag) => Info.m_bChallengeFBKokuchiDispFlag = in_Flag;
    public static bool GET_CHALLENGE_FB_KOKUCHI_DISP_FLAG() => Info.m_bChallengeFBKokuchiDispFlag;

    public static void SET_GET_CHALLENGE_MG_NEWUSER() => Info.m_bGetChallengeMG_NewUser = true;
    public static bool IS_GET_CHALLENGE_MG_NEWUSER() => Info.m_bGetChallengeMG_NewUser;

    public static void SET_POPUP_GO_GAMEPARK(int iChallengePopup_CurrentID) =>
        Info.m_iChallengePopup_CurrentID = iChallengePopup_CurrentID;
    public static int GET_POPUP_GO_GAMEPARK() => Info.m_iChallengePopup_CurrentID;

    public static void SET_MM_TOAST_CHALLENGE_KAISAI() => Info.m_bToast_ChallengeKaisai = true;
    public static void CLR_MM_TOAST_CHALLENGE_KAISAI() => Info.m_bToast_ChallengeKaisai = false;

    /// <summary>True when the toast about the running contest is <em>not</em> to be shown.</summary>
    public static bool CHK_MM_TOAST_CHALLENGE_KAISAI() => !IsContestKnown || Info.m_bChallengeIn || Info.m_bToast_ChallengeKaisai;

    public static void SET_MM_CHALLENGE_IN() => Info.m_bChallengeIn = true;
    public static void CLR_MM_CHALLENGE_IN() => Info.m_bChallengeIn = false;
    /// <summary>
    /// An entry made before the contest is known stays stored and starts to count once the ranking
    /// data arrives.
    /// </summary>
    public static bool CHK_MM_CHALLENGE_IN() => IsContestKnown && Info.m_bChallengeIn;

    public static void SET_DEF_OPEN_CHALLENGE_SELECT_KIND(CHALLENGE_SELECT_KIND in_Kind) =>
        Info.m_DefOpenChallengeSelectKind = in_Kind;
    public static CHALLENGE_SELECT_KIND GET_DEF_OPEN_CHALLENGE_SELECT_KIND() => Info.m_DefOpenChallengeSelectKind;

    public static void SET_CHALLENGE_INIT_MG_DISP(bool in_Flag) => Info.m_bChallengeInitMGDisp = in_Flag;
    public static bool GET_CHALLENGE_INIT_MG_DISP() => Info.m_bChallengeInitMGDisp;

    public static void SET_CHALLENGE_GAME_HOUSE(bool in_Flag) => Info.m_bChallengeGameHouse = in_Flag;
    public static bool GET_CHALLENGE_GAME_HOUSE() => Info.m_bChallengeGameHouse;

    /// <summary>
    /// Judged from the current game's number through the challenge table, not from the flag behind
    /// GET_CHALLENGE_GAME_HOUSE.
    /// </summary>
    public static bool CHK_CHALLENGE_GAME_NOW_PLAY_SHOP() =>
        keluChallenge_Tbl.GetSelectKind(keluGameInfo.MG_GET_GAMENUM()) == CHALLENGE_SELECT_KIND.SHOP;

    public static void SET_CHALLENGE_HIGH_SCORE() => Info.m_bChallengeHighScore = true;
    public static void CLR_CHALLENGE_HIGH_SCORE() => Info.m_bChallengeHighScore = false;
    public static bool GET_CHALLENGE_HIGH_SCORE() => Info.m_bChallengeHighScore;

    /// <summary>
    /// The |= can only switch the mode on: with no game left, the call leaves the mode as it was
    /// instead of clearing it.
    /// </summary>
    public static void SET_MM_MODE_UDEDAMESHI_CHALLENGE() => Info.m_bMode_UdedameshiChallenge |= IsSkillTestLeft;
    public static void CLR_MM_MODE_UDEDAMESHI_CHALLENGE() => Info.m_bMode_UdedameshiChallenge = false;

    /// <summary>The skill-test mode, which ends for good once no game is left to win by it.</summary>
    public static bool CHK_MM_MODE_UDEDAMESHI_CHALLENGE()
    {
        // This query also writes: it drops the stored mode as soon as no game is left, so reading
        // Info's field directly could give a stale true.
        if (Info.m_bMode_UdedameshiChallenge && !IsSkillTestLeft)
            CLR_MM_MODE_UDEDAMESHI_CHALLENGE();
        return Info.m_bMode_UdedameshiChallenge;
    }

    /// <summary>
    /// Adds one per call, despite the SET in its name.
    /// </summary>
    public static void SET_UDEDAMESHI_AD_CNT() => Info.m_iWatchAdCnt++;
    public static int GET_UDEDAMESHI_AD_CNT() => Info.m_iWatchAdCnt;

    public static void SET_UDEDAMESHI_NEW_RECORD() => Info.m_bNewRecord = true;
    public static bool GET_UDEDAMESHI_NEW_RECORD() => Info.m_bNewRecord;

    public static void SET_UDEDAMESHI_UNCOUNTED() => Info.m_bUdedameshiUncounted = true;
    public static void CLR_UDEDAMESHI_UNCOUNTED() => Info.m_bUdedameshiUncounted = false;
    public static bool CHK_UDEDAMESHI_UNCOUNTED() => Info.m_bUdedameshiUncounted;

    /// <summary>
    /// Resets the advert count and the record mark together, but leaves the uncounted-points mark,
    /// which has its own CLR call.
    /// </summary>
    public static void CLR_UDEDAMESHI_INFO_DAT() => (Info.m_iWatchAdCnt, Info.m_bNewRecord) = (0, false);
}
