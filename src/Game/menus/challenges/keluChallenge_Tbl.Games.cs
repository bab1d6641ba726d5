/*
 * Fills the table of challenge games, one row for each game, and gives it the three helpers that
 * build its rows. A game's position is its identity: GetTblNo searches for the position, and the
 * other lookups of the class index the array by it. Order also matters in searches that take the
 * first match, so GetFirstMGTblNo gives 20 for SEASON, the row of _614. Row 0 doubles as the
 * fallback that GetTblData returns for a number past the end.
 */
using static Kelu.Game.GAME_NO_DEF;
using static Kelu.Game.keluEvent_Season;

namespace Kelu.Game;

public static partial class keluChallenge_Tbl
{
    // The save data and the ranking server know a game by its row: only ever append.
    static readonly CHALLENGE_MG_DATA[] g_ChallengeMGTbl =
    [
        SkillTest(_016, 1, open: true),
        SkillTest(_093, 1, open: true),
        SkillTest(_341, 1, open: true),
        SkillTest(_010, 1),
        SkillTest(_039, 1),
        SkillTest(_017, 2),
        SkillTest(_012, 4),
        SkillTest(_033, 1),
        SkillTest(_058, 1),
        SkillTest(_059, 5),
        SkillTest(_080, 1),
        SkillTest(_107, 1),
        SkillTest(_304, 1),
        SkillTest(_317, 1),
        SkillTest(_302, 2),
        SkillTest(_316, 1),
        SkillTest(_060, 1),
        SkillTest(_184, 1),
        SkillTest(_384, 1),
        SkillTest(_511, 2),
        Festival(_614, CHALLENGE_SELECT_COLOR_KIND.HALLOWEEN, EVENT_MODE_DEF._HALLOWEEN, "HAPPYHALLOWEEN", newScore: false),
        GameHouse(_628, CHALLENGE_SELECT_KIND.GAME_HOUSE_01),
        GameHouse(_635, CHALLENGE_SELECT_KIND.GAME_HOUSE_02),
        GameHouse(_609, CHALLENGE_SELECT_KIND.GAME_HOUSE_00),
        Festival(_631, CHALLENGE_SELECT_COLOR_KIND.CHRISTMAS, EVENT_MODE_DEF._CHRISTMAS, "MERRYCHRISTMAS"),
        Festival(_623, CHALLENGE_SELECT_COLOR_KIND.NEWYEAR, EVENT_MODE_DEF._NEWYEAR, "☆HAPPYNEWYEAR☆"),
        GameHouse(_611, CHALLENGE_SELECT_KIND.GAME_HOUSE_00),
        GameHouse(_621, CHALLENGE_SELECT_KIND.GAME_HOUSE_02),
        GameHouse(_613, CHALLENGE_SELECT_KIND.GAME_HOUSE_01),
        Festival(_636, CHALLENGE_SELECT_COLOR_KIND.VALENTINE, EVENT_MODE_DEF._VALENTINE, "HAPPYVALENTINE"),
        GameHouse(_612, CHALLENGE_SELECT_KIND.GAME_HOUSE_01),
        GameHouse(_624, CHALLENGE_SELECT_KIND.GAME_HOUSE_02),
        GameHouse(_616, CHALLENGE_SELECT_KIND.GAME_HOUSE_00),
        GameHouse(_602, CHALLENGE_SELECT_KIND.SHOP),
        GameHouse(_606, CHALLENGE_SELECT_KIND.SHOP),
        GameHouse(_615, CHALLENGE_SELECT_KIND.SHOP),
        GameHouse(_637, CHALLENGE_SELECT_KIND.SHOP),
        Festival(_651, CHALLENGE_SELECT_COLOR_KIND.SPRING, EVENT_MODE_DEF._SPRING, "☆HAPPY☆SPRING☆"),
        GameHouse(_622, CHALLENGE_SELECT_KIND.GAME_HOUSE_01),
        GameHouse(_626, CHALLENGE_SELECT_KIND.GAME_HOUSE_00),
        GameHouse(_649, CHALLENGE_SELECT_KIND.GAME_HOUSE_02),
        Festival(_610, CHALLENGE_SELECT_COLOR_KIND.MOTHERS, EVENT_MODE_DEF._MOTHERS_DAY, "☆MOTHER'S☆DAY☆"),
        GameHouse(_638, CHALLENGE_SELECT_KIND.GAME_HOUSE_00),
        GameHouse(_640, CHALLENGE_SELECT_KIND.GAME_HOUSE_00),
        GameHouse(_652, CHALLENGE_SELECT_KIND.GAME_HOUSE_00),
        Festival(_646, CHALLENGE_SELECT_COLOR_KIND.FATHERS, EVENT_MODE_DEF._FATHERS_DAY, "☆FATHER'S☆DAY☆"),
        GameHouse(_653, CHALLENGE_SELECT_KIND.GAME_HOUSE_01),
        GameHouse(_654, CHALLENGE_SELECT_KIND.GAME_HOUSE_02),
        Festival(_655, CHALLENGE_SELECT_COLOR_KIND.SUMMER, EVENT_MODE_DEF._SUMMER_FESTIVAL, "☆HAPPY☆SUMMER☆"),
        GameHouse(_656, CHALLENGE_SELECT_KIND.GAME_HOUSE_01),
        GameHouse(_657, CHALLENGE_SELECT_KIND.GAME_HOUSE_00),
        GameHouse(_658, CHALLENGE_SELECT_KIND.GAME_HOUSE_00),
        GameHouse(_659, CHALLENGE_SELECT_KIND.GAME_HOUSE_02),
        GameHouse(_660, CHALLENGE_SELECT_KIND.GAME_HOUSE_01),
        GameHouse(_661, CHALLENGE_SELECT_KIND.GAME_HOUSE_00),
        GameHouse(_662, CHALLENGE_SELECT_KIND.SHOP),
        GameHouse(_663, CHALLENGE_SELECT_KIND.GAME_HOUSE_02),
        GameHouse(_664, CHALLENGE_SELECT_KIND.GAME_HOUSE_01),
        GameHouse(_665, CHALLENGE_SELECT_KIND.GAME_HOUSE_00),
        GameHouse(_666, CHALLENGE_SELECT_KIND.GAME_HOUSE_02),
        GameHouse(_667, CHALLENGE_SELECT_KIND.SHOP),
    ];

    /// <summary>
    /// Stands in for a row below 0, so a failed GetTblNo, which gives -1, can go straight into
    /// GetTblData without a null check. Its game, kind and season are NONE, so it counts neither as
    /// a skill test nor as a game-house game.
    /// </summary>
    static readonly CHALLENGE_MG_DATA g_ChallengeMGTbl_None = new();

    // The rows withheld from this version.
    static readonly CHALLENGE_NOT_OPEN_TABLE_DATA[] g_ChallengeNotOpenTbl = [];

    /// <summary>
    /// Passes open to both m_bDefOpen and m_bOpen; CheckMGOpen reads the first. With open false,
    /// the player has the game only once its saved score is no longer CHALLENGE_SCORE_NONE. The
    /// kind NORMAL is what admits the game to the leaderboards and lets CheckCanBuy offer it in any
    /// week.
    /// </summary>
    static CHALLENGE_MG_DATA SkillTest(GAME_NO_DEF game, short variant, bool open = false) =>
        new(game, variant, open, open, CHALLENGE_SELECT_KIND.NORMAL);

    /// <summary>
    /// The kind must lie between GAME_HOUSE_00 and SHOP, the range that CheckSelectKind_GameHouse
    /// tests. The variant stays 0, and the game is closed until the save says otherwise.
    /// </summary>
    static CHALLENGE_MG_DATA GameHouse(GAME_NO_DEF game, CHALLENGE_SELECT_KIND kind) =>
        new(game, m_bKind: kind, m_bNewScore: true);

    /// <summary>
    /// The combo name is used only while the running season equals the row's own: _631 spells
    /// MERRYCHRISTMAS during _CHRISTMAS and EVERYDAY☆HAPPY at other times. Give each season one
    /// row, since GetEnumNo_Event stops at the first match.
    /// </summary>
    static CHALLENGE_MG_DATA Festival(
        GAME_NO_DEF game, CHALLENGE_SELECT_COLOR_KIND colour, EVENT_MODE_DEF season, string comboName, bool newScore = true) =>
        new(game, 0, false, false, CHALLENGE_SELECT_KIND.SEASON, newScore, colour, season, comboName);
}
