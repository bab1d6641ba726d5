namespace Kelu.Game;

// The repair of a save whose quests are used up although some of their rewards were never given.
public partial class Quest_Main
{
    /// <summary>Winds each used-up line back far enough to pay what is missing; true if it wound any.</summary>
    public static bool SetQuest_BugCheck()
    {
        int mainRow = Quest_PatternTbl.IsClearAll() ? FirstRowToRepeat(eQUEST_ITEM_TYPE.RECIPE, eQUEST_ITEM_TYPE.TOOL) : -1;
        int extraRow = Quest_PatternTbl_Ex.IsClearAll() ? FirstRowToRepeat(eQUEST_ITEM_TYPE.SEAL) : -1;
        if (mainRow >= 0)
            SetBugCheck(mainRow, false);
        if (extraRow >= 0)
            SetBugCheck(extraRow, true);

        qzDebug.Report($"Quest_Main: checked the rewards; repeating from main row {mainRow}, extra row {extraRow}");
        return mainRow >= 0 || extraRow >= 0;
    }

    /// <summary>Has a row offered next.</summary>
    public static void SetBugCheck(int iTblNo_New, bool bEx)
    {
        if (bEx)
            Quest_PatternTbl_Ex.RewindTo(iTblNo_New);
        else
            Quest_PatternTbl.RewindTo(iTblNo_New);
    }

    /// <summary>The last row that the open packs allow, the end marker included.</summary>
    public static int getPackToTblMax(QUEST_PRESENT_TBL[] table)
    {
        int packs = GameSecret.Get_PackOpenCnt();
        return table.TakeWhile(row => row.m_iNeedPackNum <= packs).Count() - 1;
    }

    /// <summary>The rewards of a kind that the rows before the last one within reach pay.</summary>
    public static int GetClear_ItemCnt(eQUEST_ITEM_TYPE type) =>
        RewardTableOf(type) is { } table ? table.Take(getPackToTblMax(table)).Count(row => Pays(row, type)) : 0;

    /// <summary>The row from which the quests within reach pay so many rewards of a kind, or -1 if they pay fewer.</summary>
    public static int GetParaToTblMax(eQUEST_ITEM_TYPE type, int count)
    {
        if (RewardTableOf(type) is not { } table)
            return 0;

        int last = Quest_PatternTbl.GetQuestPresentTbl_PackIndexLast_Com(table, GameSecret.Get_PackOpenCnt(), false);
        for (int row = last; row >= 0; row--)
        {
            if (Pays(table[row], type) && --count <= 0)
                return row;
        }

        return -1;
    }

    /// <summary>Whether rewards of a kind are outstanding.</summary>
    public static bool IsGetItem(eQUEST_ITEM_TYPE type) => Outstanding(type) > 0;

    static int FirstRowToRepeat(params eQUEST_ITEM_TYPE[] types) =>
        types.Where(IsGetItem)
            .Select(type => GetParaToTblMax(type, Outstanding(type)))
            .Where(row => row >= 0)
            .DefaultIfEmpty(-1)
            .Min();

    static int Outstanding(eQUEST_ITEM_TYPE type) => GetClear_ItemCnt(type) - type switch
    {
        eQUEST_ITEM_TYPE.RECIPE => GameSecret.Get_QuestOpneMax(),
        eQUEST_ITEM_TYPE.TOOL => GameSecret_Item.GetSecretAllGet(SECRET_ITEM_CATEGORY.TOOL, true),
        eQUEST_ITEM_TYPE.SEAL =>
            GameSecret_Item.GetSecretAllGet(SECRET_ITEM_CATEGORY.SEAL, true) / GameSecret_Item.SECRTE_SEAL_OPEN_MAX,
        _ => 0,
    };

    static bool Pays(QUEST_PRESENT_TBL row, eQUEST_ITEM_TYPE type) =>
        (row.m_iIsGetRecipe == (int)eQUEST_PRESENT.RECIPE) == (type == eQUEST_ITEM_TYPE.RECIPE);

    static QUEST_PRESENT_TBL[]? RewardTableOf(eQUEST_ITEM_TYPE type)
    {
        if (type is eQUEST_ITEM_TYPE.RECIPE or eQUEST_ITEM_TYPE.TOOL)
            return Quest_PatternTbl.GetQuestPresentTbl_Array();
        if (type == eQUEST_ITEM_TYPE.SEAL)
            return Quest_PatternTbl_Ex.GetQuestPresentTbl_Array();

        qzDebug.Error($"Quest_Main: quests pay no {type}");
        return null;
    }
}
