/*
 * Holds how the game is being played and the checks that other code branches on. The mode and sub
 * mode live in s_strGlobalInfo, so they survive clearGameInfo, which replaces only s_strGameInfo.
 * The extra-gentle flag sits in s_strGameInfo and goes with it, while the rank is read from and
 * written to the save.
 */
namespace Kelu.Game;

// The menu mode, the sub mode and the difficulty.
public static partial class keluGameInfo
{
    public static MENU_MODE_DEF GET_MENU_MODE() => s_strGlobalInfo.m_eMenuMode;
    public static void SET_MENU_MODE(MENU_MODE_DEF eMode) => s_strGlobalInfo.m_eMenuMode = eMode;
    public static MENU_MODE_SUB_DEF GET_MENU_MODE_SUB() => s_strGlobalInfo.m_eMenuModeSub;
    public static void SET_MENU_MODE_SUB(MENU_MODE_SUB_DEF eMode) => s_strGlobalInfo.m_eMenuModeSub = eMode;

    /// <summary>
    /// setGameScore branches on this: when true, the grade passed in is dropped and the challenge
    /// is graded instead.
    /// </summary>
    public static bool CHK_MENU_MODE_CHALLENGE() => GET_MENU_MODE() == MENU_MODE_DEF.CHALLENGE;
    public static bool CHK_MENU_MODE_HAPPY_FARM_GAME() => GET_MENU_MODE() == MENU_MODE_DEF.FARM_GAME;

    /// <summary>A recipe is being cooked, in whichever way. The only check that tests both the mode and the sub mode.</summary>
    public static bool CHK_MENU_MODE_RECIPE() =>
        GET_MENU_MODE() == MENU_MODE_DEF.RECIPE
        && GET_MENU_MODE_SUB() is MENU_MODE_SUB_DEF.RECIPE or MENU_MODE_SUB_DEF.PRACTICE or MENU_MODE_SUB_DEF.COMBI
            or MENU_MODE_SUB_DEF.FOODON or MENU_MODE_SUB_DEF.DOUJYOU or MENU_MODE_SUB_DEF.RENTAL24;

    /// <summary>
    /// This and the next five checks look at the sub mode alone. With the mode at CHALLENGE and the
    /// sub mode still at COMBI, CHK_MENU_MODE_COMBI is true although CHK_MENU_MODE_RECIPE is false.
    /// </summary>
    public static bool CHK_MENU_MODE_RECIPE_DEFAULT() => GET_MENU_MODE_SUB() == MENU_MODE_SUB_DEF.RECIPE;
    public static bool CHK_MENU_MODE_PRACTICE() => GET_MENU_MODE_SUB() == MENU_MODE_SUB_DEF.PRACTICE;
    public static bool CHK_MENU_MODE_COMBI() => GET_MENU_MODE_SUB() == MENU_MODE_SUB_DEF.COMBI;
    public static bool CHK_MENU_MODE_FOODON() => GET_MENU_MODE_SUB() == MENU_MODE_SUB_DEF.FOODON;
    public static bool CHK_MENU_MODE_DOUJYOU() => GET_MENU_MODE_SUB() == MENU_MODE_SUB_DEF.DOUJYOU;
    public static bool CHK_MENU_MODE_RENTAL24() => GET_MENU_MODE_SUB() == MENU_MODE_SUB_DEF.RENTAL24;

    // Multi-play is never switched on.
    public static bool CHK_MENU_MODE_MULTIRECIPE() => false;
    public static MGMULTI_NO_DEF GET_MULTI_NO_SELECT() => MGMULTI_NO_DEF.NONE;
    public static int MGMULTI_GET_GAMEPARANUM(MGMULTI_NO_DEF eMultiNo) => 0;

    public static void MGMULTI_SET_GAMEPARANUM(MGMULTI_NO_DEF eMultiNo, int iGameParaNo)
    {
    }

    /// <summary>
    /// The verdict on a dish reads this when it is judged, so the rank must stay as it was during
    /// cooking until then.
    /// </summary>
    public static MG_RANK_DEF GET_MG_RANK() => keluSaveData.GET_SAVE_MGRANK();
    public static void SET_MG_RANK(MG_RANK_DEF eRank) => keluSaveData.SET_SAVE_MGRANK(eRank);

    // The extra-gentle difficulty of practice.
    public static void SET_MG_RANK_VERYEASY() => s_strGameInfo.m_bMGRankVeryEasy = true;
    /// <summary>
    /// Starting a recipe also resets the flag, because setGameInfo_Recipe makes a new GAME_INFO;
    /// set it after that call, not before.
    /// </summary>
    public static void CLR_MG_RANK_VERYEASY() => s_strGameInfo.m_bMGRankVeryEasy = false;
    public static bool CHK_MG_RANK_VERYEASY() => s_strGameInfo.m_bMGRankVeryEasy;
}
