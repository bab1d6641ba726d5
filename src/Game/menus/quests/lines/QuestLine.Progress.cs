using Status = Kelu.Game.Quest_Main.eQUEST_STATUS;

namespace Kelu.Game;

// How far the current quest has got, and when the next one may follow.
public abstract partial class QuestLine<TLine>
{
    // What the search for the next row gives when there is none: nothing to pay within the open packs; the table is over.
    protected const int NothingToGive = -1, TableIsOver = -2;

    static bool IsParked => GetSaveSelectRecipeMain(0) == Parked;

    static bool IsOnARow => GetSaveNowQuest() is >= 0 and var row && row < EndRow;

    /// <summary>What a sub-quest of a row asks for.</summary>
    public static QUEST_INFO_DETAIL DetailOf(int row, int idx) =>
        GetQuestInfo(row, idx) is { } info ? GetDetail(info.m_iCategory, info.m_iLevel) : new();

    public static bool IsQuestEnd() => GetSaveNowQuest() >= EndRow || (IsOnARow && !IsSaveDataOK());

    public static bool IsQuestLimitter() => IsQuestEnd() || (IsOnARow && !IsWithinOpenPacks(GetSaveNowQuest()));

    public static bool IsClear(int idx) => IsOnARow && GetSaveClearCnt(idx) >= DetailOf(GetSaveNowQuest(), idx).m_iPlayNum;

    public static bool IsClear() => GetSaveNowQuest() >= EndRow || Enumerable.Range(0, c_iQuestInfoMax).All(IsClear);

    /// <summary>Accepts the current quest or puts it off. What was tasted or decorated before doesn't count for it.</summary>
    internal static void Answer(bool isAccepted)
    {
        SetSaveIsOrder(isAccepted ? 1 : 0);
        Quest_Main.ClearMenuPara();
    }

    /// <summary>A quest is accepted and not done yet.</summary>
    public static bool IsNeedCheck() => GetSaveIsOrder() >= 1 && !IsParked && !IsClear();

    public static bool IsUpdateOK(bool bSaveDataOk, bool bNoSet) => IsUpdateOK(bSaveDataOk, bNoSet, out _);

    /// <summary>Whether a quest can follow now. Unless <paramref name="bNoSet"/>, the line moves to it or is parked.</summary>
    public static bool IsUpdateOK(bool bSaveDataOk, bool bNoSet, out int iStatusNo)
    {
        iStatusNo = TLine.NextRow(GetSaveNowQuest(), bSaveDataOk);
        if (iStatusNo == NothingToGive && !bNoSet)
            SetQuestPresentTbl_PackIndexLast();
        if (iStatusNo < 0 || !IsWithinOpenPacks(iStatusNo))
            return false;

        if (!bNoSet)
            SetSaveNowQuest(iStatusNo);
        return true;
    }

    internal static Status GetStatus(bool presentWaits, bool isOthersTurn)
    {
        if (presentWaits)
            return Status.CLEAR;
        if (IsQuestEnd())
            return Status.ENDALL;
        if (!IsQuestLimitter() && !IsClear())
            return isOthersTurn ? Status.NONE : GetSaveIsOrder() >= 1 ? Status.PLAY : Status.WAIT;
        if (IsUpdateOK(true, true, out int next))
            return Status.CLEAR;
        return next < 0 ? Status.ENDALL : Status.END;
    }

    /// <summary>Clears the current row's answer and counts, and chooses the recipes that its sub-quests name.</summary>
    public static void MakeQuestData()
    {
        InitSaveIsOrder();
        var choice = new QuestRecipeChoice();
        for (int idx = 0; idx < c_iQuestInfoMax; idx++)
        {
            var (main, side) = choice.For(DetailOf(GetSaveNowQuest(), idx));
            InitSaveClearCnt(idx);
            SetSaveSelectRecipeMain(idx, main == RECIPE_NO_DEF.NONE ? NoRecipe : (int)main);
            SetSaveSelectRecipeSub(idx, side == RECIPE_NO_DEF.NONE ? NoRecipe : (int)side);
        }
    }

    /// <summary>The recipes that a sub-quest of the current quest names; NONE where it names none.</summary>
    public static (RECIPE_NO_DEF Main, RECIPE_NO_DEF Side) RecipesOf(int idx) =>
        ((RECIPE_NO_DEF)Math.Max(GetSaveSelectRecipeMain(idx), 0), (RECIPE_NO_DEF)Math.Max(GetSaveSelectRecipeSub(idx), 0));

    /// <summary>Whether an accepted quest still waits for a dish of this recipe.</summary>
    internal static bool IsWaitingFor(RECIPE_NO_DEF recipe) => IsNeedCheck() && Enumerable.Range(0, c_iQuestInfoMax)
        .Any(idx => !IsClear(idx) && Names(idx, recipe));

    /// <summary>Whether it waits for this side recipe beside the main one. Where any would do, it waits for none.</summary>
    internal static bool IsWaitingForPair(RECIPE_NO_DEF main, RECIPE_NO_DEF side) =>
        IsNeedCheck() && Enumerable.Range(0, c_iQuestInfoMax).Any(idx => !IsClear(idx) && Names(idx, side)
            && DetailOf(GetSaveNowQuest(), idx) is { Category: Quest_Main.eQUEST_CATEGORY.COMBI } wish
            && IsAskedPair(wish, idx, main, side));

    static bool Names(int idx, RECIPE_NO_DEF recipe) =>
        RecipesOf(idx) is var asked && (asked.Main == recipe || asked.Side == recipe);

    static bool IsWithinOpenPacks(int row) => GameSecret.Get_PackOpenCnt() >= GetQuestPresentTbl(row).m_iNeedPackNum;
}
