/*
 * Holds cleared quests and newly unlocked recipes, utensils, seals and secrets until a screen has
 * announced them. The values stay readable until a CLR_ method resets them, so the announcing
 * screen has to clear what it has shown. Quest results come in two separate sets, a plain one and
 * one ending in _EX, each with a method that empties it as a whole. The empty mark differs by
 * type: -1 for quest numbers, NONE for recipes, MAX for utensils and seals, and 0 for child
 * quests.
 */
namespace Kelu.Game;

// The quests just cleared and the recipes and items just unlocked, until a screen has announced them.
public static partial class _MenuSystem
{
    public static void SET_NEW_QUEST_BROMGOCHISOU() => Info.m_bQuestBromGochisou = true;
    public static void CLR_NEW_QUEST_BROMGOCHISOU() => Info.m_bQuestBromGochisou = false;
    public static bool GET_NEW_QUEST_BROMGOCHISOU() => Info.m_bQuestBromGochisou;

    public static void SET_NEW_QUEST_CLEARNO(int no) => Info.m_iQuestClearNo = no;
    public static int GET_NEW_QUEST_CLEARNO() => Info.m_iQuestClearNo;
    /// <summary>
    /// -1 means no quest, which leaves 0 usable as a quest number.
    /// </summary>
    public static void CLR_NEW_QUEST_CLEARNO() => Info.m_iQuestClearNo = -1;

    public static void SET_NEW_QUEST_RECIPENO(RECIPE_NO_DEF eRecipe) => Info.m_eQuestClearGetRecipeNo = eRecipe;
    public static RECIPE_NO_DEF GET_NEW_QUEST_RECIPENO() => Info.m_eQuestClearGetRecipeNo;
    public static void CLR_NEW_QUEST_RECIPENO() => Info.m_eQuestClearGetRecipeNo = RECIPE_NO_DEF.NONE;

    public static void SET_NEW_QUEST_TOOLTYPE(eTOOL_CHG_COLOR_DEF eTool) => Info.m_eQuestClearTool = eTool;
    public static eTOOL_CHG_COLOR_DEF GET_NEW_QUEST_TOOLTYPE() => Info.m_eQuestClearTool;
    /// <summary>
    /// MAX means no utensil, so it must be ruled out before the value is used as an index.
    /// </summary>
    public static void CLR_NEW_QUEST_TOOLTYPE() => Info.m_eQuestClearTool = eTOOL_CHG_COLOR_DEF.MAX;

    /// <summary>
    /// An idx outside the array is silently ignored, and the getter returns 0 for it.
    /// </summary>
    public static void SET_NEW_QUEST_CHILD_CLEARNO(int idx, int no) => Write(Info.m_iQuestClearChildNo, idx, no);
    public static int GET_NEW_QUEST_CHILD_CLEARNO(int idx) => Read(Info.m_iQuestClearChildNo, idx);
    /// <summary>
    /// Child numbers are reset to 0, not to the -1 of the main quest number, so the two need
    /// different tests for empty.
    /// </summary>
    public static void CLR_NEW_QUEST_CHILD_CLEARNO() => Array.Clear(Info.m_iQuestClearChildNo);

    /// <summary>
    /// Empties the plain set in one call; the steps do not depend on each other. The general flag
    /// m_bQuestClear and the _EX set are left alone, and a new field of this set needs its clear
    /// added here.
    /// </summary>
    public static void CLR_NEW_QUEST_ALL()
    {
        CLR_NEW_QUEST_CLEARNO();
        CLR_NEW_QUEST_RECIPENO();
        CLR_NEW_QUEST_TOOLTYPE();
        CLR_NEW_QUEST_CHILD_CLEARNO();
        CLR_NEW_QUEST_BROMGOCHISOU();
    }

    /// <summary>
    /// Independent of the quest numbers: storing a number does not raise this flag, and clearing
    /// the numbers does not lower it.
    /// </summary>
    public static void SET_QUEST_CLEAR() => Info.m_bQuestClear = true;
    public static void CLR_QUEST_CLEAR() => Info.m_bQuestClear = false;
    public static bool GET_QUEST_CLEAR() => Info.m_bQuestClear;

    public static void SET_NEW_QUEST_CLEARNO_EX(int no) => Info.m_iQuestClearNo_Ex = no;
    public static int GET_NEW_QUEST_CLEARNO_EX() => Info.m_iQuestClearNo_Ex;
    public static void CLR_NEW_QUEST_CLEARNO_EX() => Info.m_iQuestClearNo_Ex = -1;

    /// <summary>
    /// Bounds are handled as in the plain set, but the numbers go to a separate array.
    /// </summary>
    public static void SET_NEW_QUEST_CHILD_CLEARNO_EX(int idx, int no) => Write(Info.m_iQuestClearChildNo_Ex, idx, no);
    public static int GET_NEW_QUEST_CHILD_CLEARNO_EX(int idx) => Read(Info.m_iQuestClearChildNo_Ex, idx);
    public static void CLR_NEW_QUEST_CHILD_CLEARNO_EX() => Array.Clear(Info.m_iQuestClearChildNo_Ex);

    public static void SET_NEW_QUEST_SEAL_EX(SECRET_ITEM_TYPE_SEAL_DEF eSeal) => Info.m_eQuestClearSeal_Ex = eSeal;
    public static SECRET_ITEM_TYPE_SEAL_DEF GET_NEW_QUEST_SEAL_EX() => Info.m_eQuestClearSeal_Ex;
    public static void CLR_NEW_QUEST_SEAL_EX() => Info.m_eQuestClearSeal_Ex = SECRET_ITEM_TYPE_SEAL_DEF.MAX;

    /// <summary>
    /// The _EX set carries a seal where the plain one has a recipe and a utensil, so its full clear
    /// covers different fields.
    /// </summary>
    public static void CLR_NEW_QUEST_ALL_EX()
    {
        CLR_NEW_QUEST_CLEARNO_EX();
        CLR_NEW_QUEST_CHILD_CLEARNO_EX();
        CLR_NEW_QUEST_SEAL_EX();
    }

    public static void SET_QUEST_SKIPRECIPE() => Info.m_bQuest_SkipRecipe = true;
    public static void CLR_QUEST_SKIPRECIPE() => Info.m_bQuest_SkipRecipe = false;
    public static bool CHK_QUEST_SKIPRECIPE() => Info.m_bQuest_SkipRecipe;

    /// <summary>
    /// One slot only: a second recipe stored before the first is announced replaces it.
    /// </summary>
    public static void SET_MM_NEW_HAKKEN(RECIPE_NO_DEF eRecipe) => Info.newHakkenNo = eRecipe;
    public static RECIPE_NO_DEF GET_MM_NEW_HAKKEN() => Info.newHakkenNo;
    public static void CLR_MM_NEW_HAKKEN() => Info.newHakkenNo = RECIPE_NO_DEF.NONE;

    /// <summary>
    /// Kept apart from the utensil won by a quest, so CLR_NEW_QUEST_ALL does not remove it.
    /// </summary>
    public static void SET_MM_NEW_TOOL(eTOOL_CHG_COLOR_DEF eTool) => Info.m_eNewTool = eTool;
    public static eTOOL_CHG_COLOR_DEF GET_MM_NEW_TOOL() => Info.m_eNewTool;
    public static void CLR_MM_NEW_TOOL() => Info.m_eNewTool = eTOOL_CHG_COLOR_DEF.MAX;

    public static void SET_MM_NEW_SEAL(SECRET_ITEM_TYPE_SEAL_DEF eSeal) => Info.m_eNewSeal = eSeal;
    public static SECRET_ITEM_TYPE_SEAL_DEF GET_MM_NEW_SEAL() => Info.m_eNewSeal;
    public static void CLR_MM_NEW_SEAL() => Info.m_eNewSeal = SECRET_ITEM_TYPE_SEAL_DEF.MAX;

    /// <summary>
    /// Stores category and sub number as one pair, since the check needs both. Only the latest
    /// unlock is remembered.
    /// </summary>
    public static void SET_OPEN_SECRET_CATEGORY(SECRET_ITEM_CATEGORY eCate, int in_SubNo) =>
        (Info.m_eSecretOpen_Category, Info.m_eSecretOpen_CategorySubNo) = (eCate, in_SubNo);

    /// <summary>
    /// Both parts must match: with sub number 2 stored, asking for the same category with 3 gives
    /// false.
    /// </summary>
    public static bool CHK_OPEN_SECRET_CATEGORY(SECRET_ITEM_CATEGORY eCate, int in_SubNo) =>
        Info.m_eSecretOpen_Category == eCate && Info.m_eSecretOpen_CategorySubNo == in_SubNo;

    /// <summary>
    /// Stores MAX with -1, a pair that does not match a lookup for a real category.
    /// </summary>
    public static void CLR_OPEN_SECRET_CATEGORY() => SET_OPEN_SECRET_CATEGORY(SECRET_ITEM_CATEGORY.MAX, -1);
}
