using static Kelu.Game.KELU_GAI_SCENE;
using static Kelu.Game.keluEvent_Season;

namespace Kelu.Game;

/// <summary>
/// Every game that can be played as a challenge, known everywhere by its row in this table. It holds no state: what
/// the player has and has scored is read from the save at each call.
/// </summary>
public static partial class keluChallenge_Tbl
{
    public const GAME_NO_DEF SEASON_CHALLENGE_HALLOWEEN = GAME_NO_DEF._614;
    public const int SEASON_BONUS_SORE_RATIO = 1;
    public const string SEASON_NORMAL_COMBO_NAME = "EVERYDAY☆HAPPY";

    // Skill-test (udedameshi) experience for a play, a new record and an advert watched.
    public const int UDEDAMESHI_EXP_ONE = 1;
    public const int UDEDAMESHI_EXP_NEW_RECORD = 5;
    public const int UDEDAMESHI_EXP_WATCH_AD = 10;

    // The total experience at which each level is left.
    static readonly int[] UDEDAMESHI_EXP_TABLE =
        [30, 60, 95, 130, 170, 210, 260, 310, 385, 460, 560, 660, 810, 960, 1160, 1360, 1660];

    // The analytics screen of each category.
    static readonly KELU_GAI_SCENE[] GAI_TBL =
        [eSCENE_GAMEUDE, eSCENE_GAMEFES, eSCENE_GAMEATAMA, eSCENE_GAMESODATERU, eSCENE_GAMETETSUDAI, eSCENE_GAMEOMISE];

    public static int GetTblMax() => g_ChallengeMGTbl.Length;

    /// <summary>The row of a game, or -1.</summary>
    public static int GetTblNo(GAME_NO_DEF eGameNo)
    {
        for (int row = 0; row < GetTblMax(); row++)
        {
            if (g_ChallengeMGTbl[row].m_eGameNo == eGameNo)
                return row;
        }

        return -1;
    }

    /// <summary>A row's data: an empty one below 0, the first past the end.</summary>
    public static CHALLENGE_MG_DATA GetTblData(int iTblNo)
    {
        if (iTblNo < GetTblMax())
            return iTblNo < 0 ? g_ChallengeMGTbl_None : g_ChallengeMGTbl[iTblNo];

        qzDebug.Warning($"keluChallenge_Tbl: no row {iTblNo}");
        return g_ChallengeMGTbl[0];
    }

    public static GAME_NO_DEF GetEnumNo(int iTblNo) => IsRow(iTblNo) ? g_ChallengeMGTbl[iTblNo].m_eGameNo : GAME_NO_DEF.NONE;

    public static GAME_NO_DEF GetEnumNo_Event(EVENT_MODE_DEF eEventMode) =>
        GetEnumNo(Array.FindIndex(g_ChallengeMGTbl, row => row.m_eEventMode == eEventMode));

    public static int GetFirstMGTblNo(CHALLENGE_SELECT_KIND eKind) =>
        Math.Max(Array.FindIndex(g_ChallengeMGTbl, row => row.m_bKind == eKind), 0);

    public static CHALLENGE_SELECT_KIND GetSelectKind(int iTblNo) => GetTblData(iTblNo).m_bKind;
    public static CHALLENGE_SELECT_KIND GetSelectKind(GAME_NO_DEF eGameNo) => GetSelectKind(GetTblNo(eGameNo));
    public static CHALLENGE_SELECT_COLOR_KIND GetColorKind(int iTblNo) => GetTblData(iTblNo).m_eColorKind;
    public static EVENT_MODE_DEF GetEventModeDef(int iTblNo) => GetTblData(iTblNo).m_eEventMode;
    public static EVENT_MODE_DEF GetEventModeDef(GAME_NO_DEF eGameNo) => GetEventModeDef(GetTblNo(eGameNo));
    public static bool CheckNewScore(GAME_NO_DEF eGameNo) => GetTblData(GetTblNo(eGameNo)).m_bNewScore;

    /// <summary>Only the skill tests go to the leaderboards and the weekly ranking.</summary>
    public static bool CheckLeaderBoardMG(int iTblNo) => GetSelectKind(iTblNo) == CHALLENGE_SELECT_KIND.NORMAL;

    public static bool CheckSelectKind_GameHouse(int iTblNo) => CheckSelectKind_GameHouse(GetSelectKind(iTblNo));

    public static bool CheckSelectKind_GameHouse(CHALLENGE_SELECT_KIND eKind) =>
        eKind is >= CHALLENGE_SELECT_KIND.GAME_HOUSE_00 and <= CHALLENGE_SELECT_KIND.SHOP;

    public static KELU_GAI_SCENE GetGAI_Enum(CHALLENGE_SELECT_KIND eKind) =>
        (uint)eKind < GAI_TBL.Length ? GAI_TBL[(int)eKind] : MAX;

    public static string? GetMGName(GAME_NO_DEF eGameNo) => GetMGName(GetTblNo(eGameNo));

    public static string? GetMGName(int iTblNo)
    {
        var row = GetTblData(iTblNo);
        return keluMgNameText.NameOf(row.m_eGameNo, row.m_sGameParaNo);
    }

    public static string GetSeasonComboName(GAME_NO_DEF eGameNo) => GetSeasonComboName(GetTblNo(eGameNo));

    public static string GetSeasonComboName(int iTblNo) =>
        GetEventModeDef(iTblNo) == _MenuSystem.GET_EVENT_SEASON_NOW()
            ? GetTblData(iTblNo).m_strSeasonComboName
            : SEASON_NORMAL_COMBO_NAME;

    /// <summary>The saved best, which may be one of the codes below 0.</summary>
    public static int GetHighScore(int iTblNo) => IsRow(iTblNo) ? keluGameInfo.GetChallengScore(iTblNo) : 0;
    public static int GetWeeklyHighScore(int iTblNo) => IsRow(iTblNo) ? keluGameInfo.GetChallengWeeklyScore(iTblNo) : 0;

    public static IReadOnlyList<int> GetUdedameshiExpTbl() => UDEDAMESHI_EXP_TABLE;
    public static int GetUdedameshiExpTblMax() => UDEDAMESHI_EXP_TABLE.Length;
    public static int GetUdedameshiExp(int iLevel) => UDEDAMESHI_EXP_TABLE[Math.Clamp(iLevel, 0, GetUdedameshiExpTblMax() - 1)];
    public static int GET_UDEDAMESHI_EXP_ONE() => UDEDAMESHI_EXP_ONE;
    public static int GET_UDEDAMESHI_EXP_NEW_RECORD() => UDEDAMESHI_EXP_NEW_RECORD;
    public static int GET_UDEDAMESHI_EXP_WATCH_AD() => UDEDAMESHI_EXP_WATCH_AD;

    static bool IsRow(int row) => row >= 0 && row < GetTblMax();
}
