/*
 * Reads and writes three parts of the save record: the weekly ranking, the skill test and the
 * dojo. Each accessor reaches its part through a private property that is null when the record or
 * the part is absent; writes then do nothing and reads give 0, false or an empty string. The skill
 * level is not stored but worked out from the experience and the threshold table on each call.
 * Dojo results are packed into bit arrays indexed by recipe number.
 */
using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// The weekly ranking, by challenge row; the levels of the skill test (udedameshi); the dojo.
public static partial class keluSaveData
{
    static KELU_SAVE_CHALLENGE_RANKING_DATA? Ranking => Record?.m_iChallengeRanking;
    static KELU_SAVE_UDEDAMESHI_REBORN? SkillTest => Record?.m_strUdedameshiRebornData;
    static KELU_SAVE_DOUJYOU_DATA? Dojo => Record?.m_strDoujyouData;
    /// <summary>
    /// The index of the table's last row. Levels run one higher: with three thresholds this is 2
    /// and the top level is 3.
    /// </summary>
    static int LastSkillThreshold => keluChallenge_Tbl.GetUdedameshiExpTblMax() - 1;

    public static void SET_SAVE_CHALLENGE_RANKING_DATA_ID(string? in_IdNo) => Ranking?.m_strDataID = in_IdNo;
    public static string GET_SAVE_CHALLENGE_RANKING_DATA_ID() => Ranking?.m_strDataID ?? "";

    public static void SET_SAVE_CHALLENGE_RANKING_WEEK_NO(int in_iWeekNo) => Ranking?.m_iWeekNo = in_iWeekNo;
    public static int GET_SAVE_CHALLENGE_RANKING_WEEK_NO() => Ranking?.m_iWeekNo ?? 0;

    public static void SET_SAVE_CHALLENGE_NOW_RANKING_MG_TBL_NO(int in_iTblNo) => Ranking?.m_iNowRankingMGTblNo = in_iTblNo;
    public static int GET_SAVE_CHALLENGE_NOW_RANKING_MG_TBL_NO() => Ranking?.m_iNowRankingMGTblNo ?? 0;

    /// <summary>
    /// SetEntry accepts a missing list and ignores a row outside it, so a short save file loses the
    /// flag without failing.
    /// </summary>
    public static void SET_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG(int in_iTblNo) =>
        Ranking?.m_ucSendMGTblFlagList.SetEntry(in_iTblNo, SAVE_ON);

    public static void CLR_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG(int in_iTblNo) =>
        Ranking?.m_ucSendMGTblFlagList.SetEntry(in_iTblNo, SAVE_OFF);

    /// <summary>
    /// A missing ranking gives null, and null &gt; SAVE_OFF is false; a row outside the list reads
    /// as 0 and is false too.
    /// </summary>
    public static bool CHK_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG(int in_iTblNo) =>
        Ranking?.m_ucSendMGTblFlagList.EntryAt(in_iTblNo) > SAVE_OFF;

    public static void SET_SAVE_CHALLENGE_RESET_FLAG(int in_iTblNo, bool in_Flag) =>
        Ranking?.m_ucResetFlagList.SetEntry(in_iTblNo, ToFlag(in_Flag));

    public static bool GET_SAVE_CHALLENGE_RESET_FLAG(int in_iTblNo) => Ranking?.m_ucResetFlagList.EntryAt(in_iTblNo) > SAVE_OFF;

    /// <summary>
    /// Reads the count, adds one through AddUpTo and writes it back. A kind outside the list reads
    /// as 0 and its write is dropped.
    /// </summary>
    public static void PLS_SAVE_CHALLENGE_MEDAL_NUM(CALLENGE_MEDAL_KIND in_KindNo) =>
        Ranking?.m_iMedalNumList.SetEntry((int)in_KindNo, AddUpTo(GET_SAVE_CHALLENGE_MEDAL_NUM(in_KindNo), 1));

    public static int GET_SAVE_CHALLENGE_MEDAL_NUM(CALLENGE_MEDAL_KIND in_KindNo) =>
        Ranking?.m_iMedalNumList.EntryAt((int)in_KindNo) ?? 0;

    /// <summary>The rank in last week's contest for which a bonus card is still to be chosen; 0 once that is done.</summary>
    public static void SET_SAVE_CHALLENGE_BONUS_RANK(int in_Rank) => Ranking?.m_iBonusRank = in_Rank;
    public static int GET_SAVE_CHALLENGE_BONUS_RANK() => Ranking?.m_iBonusRank ?? 0;

    public static void SET_SAVE_CHALLENGE_FIRST_EXP_FLAG_ON() => Ranking?.m_ucFirstExpFlag = SAVE_ON;
    public static bool GET_SAVE_CHALLENGE_FIRST_EXP_FLAG() => Ranking?.m_ucFirstExpFlag > SAVE_OFF;

    /// <summary>
    /// Sets one bit and keeps the other: opening 0 and then 1 leaves 3. The CLR method drops both.
    /// </summary>
    public static void SET_SAVE_UDEDAMESHI_REBORN_OPEN(int typ) => SkillTest?.m_PopFlg |= SkillPopUpBit(typ);
    public static void CLR_SAVE_UDEDAMESHI_REBORN_OPEN() => SkillTest?.m_PopFlg = 0;
    public static bool IS_SAVE_UDEDAMESHI_REBORN_OPEN(int typ) => (SkillTest?.m_PopFlg & SkillPopUpBit(typ)) > 0;

    public static int GET_SAVE_UDEDAMESHI_REBORN_EXP() => SkillTest?.m_iExp ?? 0;

    /// <summary>
    /// Capped at the last threshold, which is just enough for the top level; experience beyond it
    /// would be of no use.
    /// </summary>
    public static void SET_SAVE_UDEDAMESHI_REBORN_EXP(int iExp) =>
        SkillTest?.m_iExp = Math.Min(iExp, keluChallenge_Tbl.GetUdedameshiExp(LastSkillThreshold));

    /// <summary>
    /// Goes through the setter so that the cap holds for gains as well.
    /// </summary>
    public static void ADD_SAVE_UDEDAMESHI_REBORN_EXP(int iExp) =>
        SET_SAVE_UDEDAMESHI_REBORN_EXP(AddUpTo(GET_SAVE_UDEDAMESHI_REBORN_EXP(), iExp));

    public static int GET_SAVE_UDEDAMESHI_REBORN_LV()
    {
        var level = 0;
        // Counts the thresholds reached and stops at the first one missed, so the table must rise.
        // With thresholds 100, 300 and 600, an experience of 350 gives level 2. The bound is
        // tested first, which keeps the lookup inside the table at the top level.
        while (level <= LastSkillThreshold && GET_SAVE_UDEDAMESHI_REBORN_EXP() >= keluChallenge_Tbl.GetUdedameshiExp(level))
            level++;
        return level;
    }

    /// <summary>The experience at which the next level starts.</summary>
    public static int GET_SAVE_UDEDAMESHI_REBORN_EXP_LIM() => keluChallenge_Tbl.GetUdedameshiExp(GET_SAVE_UDEDAMESHI_REBORN_LV());

    /// <summary>The experience gained within the level.</summary>
    public static int GET_SAVE_UDEDAMESHI_REBORN_LV_EXP() =>
        GET_SAVE_UDEDAMESHI_REBORN_EXP() - SkillLevelStart(GET_SAVE_UDEDAMESHI_REBORN_LV());

    /// <summary>The experience that a level takes from its start to its end; -1 asks for the current level.</summary>
    public static int GET_SAVE_UDEDAMESHI_REBORN_LV_EXP_LIM(int myLv = -1)
    {
        // The top level has no end of its own, so it is lowered to the one before. With thresholds
        // 100, 300 and 600, level 3 becomes 2 and yields 600 - 300 = 300; otherwise the next line
        // would look up a row past the table.
        var level = Math.Min(myLv < 0 ? GET_SAVE_UDEDAMESHI_REBORN_LV() : myLv, LastSkillThreshold);
        return SkillLevelStart(level + 1) - SkillLevelStart(level);
    }

    public static void SET_SAVE_DOUJYOU_POPUP_OPEN() => Dojo?.m_ucPopupOpen = SAVE_ON;
    public static bool IS_SAVE_DOUJYOU_POPUP_OPEN() => Dojo?.m_ucPopupOpen == SAVE_ON;

    public static void SET_SAVE_DOUJYOU_RECIPE_CLEAR(RECIPE_NO_DEF eRecipeNo)
    {
        // DojoFor filters the recipe number before it becomes a bit index, so an unknown recipe
        // writes nothing.
        if (DojoFor(eRecipeNo) is { } dojo)
            qzDataBitCtl.SetDataBit(dojo.m_ucClearBit, SAVE_ON, SAVE_DOUJYOU_CLEAR_BIT, (int)eRecipeNo);
    }

    public static bool IS_SAVE_DOUJYOU_RECIPE_CLEAR(RECIPE_NO_DEF eRecipeNo) =>
        DojoFor(eRecipeNo) is { } dojo && qzDataBitCtl.GetDataBit(dojo.m_ucClearBit, SAVE_DOUJYOU_CLEAR_BIT, (int)eRecipeNo) > 0;

    /// <summary>
    /// Writer and reader must use the same width constant and index, or counts already saved would
    /// be read from the wrong bits.
    /// </summary>
    public static void SET_SAVE_DOUJYOU_RECIPE_CLEAR_CNT(RECIPE_NO_DEF eRecipeNo, int iCnt)
    {
        if (DojoFor(eRecipeNo) is { } dojo)
            qzDataBitCtl.SetDataBit(dojo.m_ucClearCnt, iCnt, SAVE_DOUJYOU_CLEAR_CNT_BIT, (int)eRecipeNo);
    }

    public static int GET_SAVE_DOUJYOU_RECIPE_CLEAR_CNT(RECIPE_NO_DEF eRecipeNo) =>
        DojoFor(eRecipeNo) is { } dojo
            ? qzDataBitCtl.GetDataBit(dojo.m_ucClearCnt, SAVE_DOUJYOU_CLEAR_CNT_BIT, (int)eRecipeNo)
            : 0;

    /// <summary>
    /// 0 maps to bit 1 and any other number to bit 2, so there are just two separate pop-ups.
    /// </summary>
    static byte SkillPopUpBit(int popUp) => popUp == 0 ? (byte)1 : (byte)2;
    /// <summary>
    /// A table row holds the end of its level, which is the start of the next, hence level - 1.
    /// Level 0 has no row before it and starts at 0.
    /// </summary>
    static int SkillLevelStart(int level) => level == 0 ? 0 : keluChallenge_Tbl.GetUdedameshiExp(level - 1);
    /// <summary>
    /// Both limits are excluded: recipe number 0 and RECIPE_SECRETMAX itself give null, just like a
    /// missing dojo.
    /// </summary>
    static KELU_SAVE_DOUJYOU_DATA? DojoFor(RECIPE_NO_DEF recipe) =>
        (int)recipe is > 0 and < RECIPE_SECRETMAX ? Dojo : null;
}
