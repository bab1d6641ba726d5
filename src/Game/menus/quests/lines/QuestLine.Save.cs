namespace Kelu.Game;

// The line's progress in the save. An idx is one of the three sub-quests of the current quest.
public abstract partial class QuestLine<TLine>
{
    const int NoQuest = -1;

    // What a sub-quest's recipe can be besides a recipe number. Parked: the line waits for a pack, and its quest is void.
    const int NoRecipe = -1;
    const int Parked = -2;

    // A count that clears any sub-quest.
    const int AmpleCount = 99;

    public static int GetSaveNowQuest() => TLine.Record?.m_sbNow ?? NoQuest;
    public static void SetSaveNowQuest(int para) => TLine.Record?.m_sbNow = (sbyte)para;

    /// <summary>1 once the player has accepted the current quest.</summary>
    public static int GetSaveIsOrder() => TLine.Record?.m_sbIsOrder ?? 0;
    public static void SetSaveIsOrder(int para) => TLine.Record?.m_sbIsOrder = (sbyte)para;
    public static void InitSaveIsOrder() => SetSaveIsOrder(0);

    public static int GetSaveClearCnt(int idx) => Read(TLine.Record?.m_sbQuestClearCnt, idx);
    public static void SetSaveClearCnt(int idx, int para) => Write(TLine.Record?.m_sbQuestClearCnt, idx, para);
    public static void InitSaveClearCnt(int idx) => SetSaveClearCnt(idx, 0);

    public static int GetSaveSelectRecipeMain(int idx) => Read(TLine.Record?.m_sSelectRecipeMain, idx);
    public static void SetSaveSelectRecipeMain(int idx, int para) => Write(TLine.Record?.m_sSelectRecipeMain, idx, para);
    public static void InitSaveSelectRecipeMain(int idx) => SetSaveSelectRecipeMain(idx, NoRecipe);

    public static int GetSaveSelectRecipeSub(int idx) => Read(TLine.Record?.m_sSelectRecipeSub, idx);
    public static void SetSaveSelectRecipeSub(int idx, int para) => Write(TLine.Record?.m_sSelectRecipeSub, idx, para);
    public static void InitSaveSelectRecipeSub(int idx) => SetSaveSelectRecipeSub(idx, NoRecipe);

    /// <summary>Puts the line past its last quest.</summary>
    public static void SetFullOpenData()
    {
        SetAccepted(EndRow, 0);
        SetAllRecipes((int)RECIPE_NO_DEF.NONE);
    }

    /// <summary>Parks the line on the last row that the open packs allow.</summary>
    public static void SetQuestPresentTbl_PackIndexLast()
    {
        SetSaveNowQuest(GetQuestPresentTbl_PackIndexLast(false));
        SetAllRecipes(Parked);
    }

    /// <summary>Whether the save holds as many recipes as this sub-quest of this row names.</summary>
    public static bool IsSaveDataOK_QuestOne(int iQuestTblNo, int iQuestOneCnt)
    {
        int named = DetailOf(iQuestTblNo, iQuestOneCnt).m_iUseRecipe;
        return Fits(GetSaveSelectRecipeMain(iQuestOneCnt), named > 0) && Fits(GetSaveSelectRecipeSub(iQuestOneCnt), named > 1);

        static bool Fits(int recipe, bool needed) => needed ? recipe > 0 : recipe != Parked;
    }

    public static bool IsSaveDataOK()
    {
        int row = GetSaveNowQuest();
        return row >= EndRow || (row >= 0 && Enumerable.Range(0, c_iQuestInfoMax).All(idx => IsSaveDataOK_QuestOne(row, idx)));
    }

    /// <summary>No further quest is within reach now.</summary>
    public static bool IsClearAll()
    {
        int next = GetSaveNowQuest() + 1;
        return next >= EndRow || GetQuestPresentTbl(next).m_iNeedPackNum > GameSecret.Get_PackOpenCnt();
    }

    /// <summary>Makes the row before this one read as done, so that this one is offered next.</summary>
    internal static void RewindTo(int row) => SetAccepted(row - 1, AmpleCount);

    protected static void Reset(qzSaveData.KELU_SAVE_QUEST_INFO record)
    {
        record.m_sbIsOrder = 0;
        record.m_sbNow = NoQuest;
        record.m_sbQuestClearCnt = new sbyte[c_iQuestInfoMax];
        record.m_sSelectRecipeMain = [NoRecipe, NoRecipe, NoRecipe];
        record.m_sSelectRecipeSub = [NoRecipe, NoRecipe, NoRecipe];
    }

    static void SetAccepted(int row, int clearCount)
    {
        SetSaveNowQuest(row);
        SetSaveIsOrder(1);
        for (int idx = 0; idx < c_iQuestInfoMax; idx++)
            SetSaveClearCnt(idx, clearCount);
    }

    static void SetAllRecipes(int recipe)
    {
        for (int idx = 0; idx < c_iQuestInfoMax; idx++)
        {
            SetSaveSelectRecipeMain(idx, recipe);
            SetSaveSelectRecipeSub(idx, recipe);
        }
    }

    static T Read<T>(T[]? values, int idx)
        where T : struct => values?.ElementAtOrDefault(idx) ?? default;

    static void Write<T>(T[]? values, int idx, int value)
        where T : INumber<T>
    {
        if (idx >= 0 && idx < values?.Length)
            values[idx] = T.CreateSaturating(value);
    }
}
