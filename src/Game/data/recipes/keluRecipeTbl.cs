namespace Kelu.Game;

/// <summary>The steps of every recipe, and of the combination being cooked, which the recipe book composes in place.</summary>
public static partial class keluRecipeTbl
{
    const string ModelPrefix = "MENU_GameSelect_";

    // After the recipes the list holds NONE once more, the combination and an empty entry.
    const int TrailingEntries = 3;

    static readonly RECIPE_TBL[] s_clsRecipeNONE = Recipe();
    static readonly RECIPE_TBL[] s_clsRECIPE_Combi = Recipe(new(), new(), new(), new(), new(), new());

    public static RECIPE_TBL_INFO?[] GetRecipeInfoTbl() => s_clsRecipeTbl_Array;

    public static RECIPE_TBL_INFO? GetRecipeInfoTbl(RECIPE_NO_DEF eRecipeNo)
    {
        foreach (var entry in s_clsRecipeTbl_Array)
        {
            if (entry?.m_eRecipeNo == eRecipeNo)
                return entry;
        }

        return null;
    }

    public static RECIPE_TBL_INFO? GetRecipeInfoTbl_Index(int iTblNo)
    {
        if (iTblNo >= 0 && iTblNo < s_clsRecipeTbl_Array.Length)
            return s_clsRecipeTbl_Array[iTblNo];

        qzDebug.Error($"テーブルをオーバーしています！ {iTblNo} [ {s_clsRecipeTbl_Array.Length} ]");
        return s_clsRecipeTbl_Array[0];
    }

    public static RECIPE_TBL[]? GetRecipeTbl(RECIPE_NO_DEF eRecipeNo) => GetRecipeInfoTbl(eRecipeNo)?.m_clsRecipeTbl_Array;

    public static RECIPE_TBL? GetRecipeTbl(RECIPE_NO_DEF eRecipeNo, int iIndex) => StepsOf(eRecipeNo).ElementAtOrDefault(iIndex);

    /// <summary>One past the highest recipe number in use.</summary>
    public static int Get_RecipeMax() => s_clsRecipeTbl_Array.Length - TrailingEntries;

    public static int Get_GameMax(RECIPE_NO_DEF eRecipeNo)
    {
        int steps = StepsOf(eRecipeNo).Length - 1;
        if (steps <= 0)
            qzDebug.Error($"GameMax{steps}");
        return steps;
    }

    /// <summary>The spot of a model in the recipe's kitchen. The name may carry the bracketed suffix of a copy.</summary>
    public static RECIPE_LC_MG_DEF Get_LocatorNo(RECIPE_NO_DEF eRecipeNo, string strName)
    {
        string name = strName.Split('(')[0];
        foreach (var step in StepsOf(eRecipeNo))
        {
            if (step.m_strItem_Tool == name)
                return step.m_eItemLc_Tool;
            if (step.m_strItem_MG == name)
                return step.m_eItemLc_MG;
        }

        return RECIPE_LC_MG_DEF.NONE;
    }

    /// <summary>
    /// The first step other than <paramref name="iIndex"/> whose utensil stands on the spot of the base step's: -1 if none
    /// does, -2 if the base step has no utensil. With <paramref name="bChkName"/> the same utensil twice is no clash.
    /// </summary>
    public static int CheckToolLoc(RECIPE_TBL[] clsRecipeTbl_Array, RECIPE_TBL clsRecipeTbl_Base, int iIndex, bool bChkName)
    {
        if (clsRecipeTbl_Base.m_eItemLc_Tool == RECIPE_LC_MG_DEF.NONE)
            return -2;

        for (int i = 0; i < clsRecipeTbl_Array.Length && clsRecipeTbl_Array[i].m_eGameNo != GAME_NO_DEF.NONE; i++)
        {
            var step = clsRecipeTbl_Array[i];
            bool excused = i == iIndex || (bChkName && step.m_strItem_Tool == clsRecipeTbl_Base.m_strItem_Tool);
            if (!excused && step.m_eItemLc_Tool == clsRecipeTbl_Base.m_eItemLc_Tool)
                return i;
        }

        return -1;
    }

    public static int GetGameNoToIndex(RECIPE_NO_DEF eRecipeNo, GAME_NO_DEF eGameNo, int sGameParaNo) =>
        Array.FindIndex(StepsOf(eRecipeNo), step => step.m_eGameNo == eGameNo && step.m_sGameParaNo == sGameParaNo);

    public static RECIPE_TBL? GetGameNoToTbl(RECIPE_NO_DEF eRecipeNo, GAME_NO_DEF eGameNo, int sGameParaNo) =>
        GetRecipeTbl(eRecipeNo, GetGameNoToIndex(eRecipeNo, eGameNo, sGameParaNo));

    /// <summary>Takes the games out of the combination; its models stay until they are overwritten.</summary>
    public static void ClearRecipeTbl_Combie()
    {
        foreach (var step in s_clsRECIPE_Combi)
        {
            step.m_eGameNo = GAME_NO_DEF.NONE;
            step.m_cCombiPri = 0;
        }
    }

    public static void CopyRecipeTbl(RECIPE_TBL[] clsRecipeTbl_Array, int iIndex, RECIPE_TBL clsRecipeTbl)
    {
        var step = clsRecipeTbl_Array[iIndex];
        step.m_eGameNo = clsRecipeTbl.m_eGameNo;
        step.m_sGameParaNo = clsRecipeTbl.m_sGameParaNo;
        step.m_cCombiPri = clsRecipeTbl.m_cCombiPri;
        step.m_strItem_Tool = clsRecipeTbl.m_strItem_Tool;
        step.m_eItemIn_Tool = clsRecipeTbl.m_eItemIn_Tool;
        step.m_eItemLc_Tool = clsRecipeTbl.m_eItemLc_Tool;
        step.m_strItem_MG = clsRecipeTbl.m_strItem_MG;
        step.m_eItemIn_MG = clsRecipeTbl.m_eItemIn_MG;
        step.m_eItemLc_MG = clsRecipeTbl.m_eItemLc_MG;
    }

    static RECIPE_TBL[] StepsOf(RECIPE_NO_DEF recipe) => GetRecipeTbl(recipe) ?? s_clsRecipeNONE;

    static RECIPE_TBL[] Recipe(params RECIPE_TBL[] steps) =>
        [.. steps, new(GAME_NO_DEF.NONE, strItem_Tool: "", strItem_MG: "")];

    // Unless it borrows another's model, an ingredient is named after the game's catalogue number and the variant.
    static RECIPE_TBL Step(
        GAME_NO_DEF game,
        short variant,
        byte priority,
        RECIPE_IN_DEF timing,
        RECIPE_LC_MG_DEF spot,
        string? utensil = null,
        RECIPE_IN_DEF utensilTiming = RECIPE_IN_DEF.NONE,
        RECIPE_LC_MG_DEF utensilSpot = RECIPE_LC_MG_DEF.NONE,
        string? model = null)
    {
        model ??= $"{keluGameFunc.GetGameFuncTbl(game)!.m_sGameTrueNo:000}_{variant:00}";
        string utensilName = utensil == null ? RECIPE_TBL.NoModel : ModelPrefix + utensil;
        return new(game, variant, priority, utensilName, utensilTiming, utensilSpot, ModelPrefix + model, timing, spot);
    }
}
