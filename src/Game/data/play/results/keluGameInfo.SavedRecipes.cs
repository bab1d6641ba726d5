namespace Kelu.Game;

// The saved open number and best result of each recipe and combination.
public static partial class keluGameInfo
{
    const int LastRecipe = (int)RECIPE_NO_DEF.MAX - 1;

    static List<byte>? OpenNumbers => Save?.m_strRecipeSecret.m_ucOpen_Array;
    static List<byte>? RecipeResults => Save?.m_strRecipeSecret.m_ucResult_Array;
    static List<byte>? CombiResults => Save?.m_strCombiSecret.m_ucResult_Array;

    /// <summary>0 for a closed recipe, else its place in the order of opening.</summary>
    public static int GetSave_RecipeOpen(RECIPE_NO_DEF eRecipeNo) => OpenNumbers.EntryAt((int)eRecipeNo);

    public static void SetSave_RecipeOpen(RECIPE_NO_DEF eRecipeNo, int iOpenFlg) =>
        OpenNumbers.SetEntry((int)eRecipeNo, (byte)iOpenFlg);

    public static void DelSave_RecipeOpen(RECIPE_NO_DEF eRecipeNo) => SetSave_RecipeOpen(eRecipeNo, 0);

    public static int GetSave_RecipeResult(RECIPE_NO_DEF eRecipeNo) => (sbyte)RecipeResults.EntryAt((int)eRecipeNo);

    public static void SetSave_RecipeResult(RECIPE_NO_DEF eRecipeNo, int iResult) =>
        RecipeResults.SetEntry((int)eRecipeNo, (byte)iResult);

    public static void DelSave_RecipeResult(RECIPE_NO_DEF eRecipeNo) => SetSave_RecipeResult(eRecipeNo, 0);

    public static bool IsRecipeOpenCntl(RECIPE_NO_DEF eRecipeNo) => GetSave_RecipeOpen(eRecipeNo) != 0;

    /// <summary>The recipe is open and, if it is a hidden one, also found.</summary>
    public static bool IsRecipeOpenCntlEx(RECIPE_NO_DEF eRecipeNo) =>
        IsRecipeOpenCntl(eRecipeNo)
        && (!GameSecret.Is_HakkennRecipe(eRecipeNo) || SavedRank(eRecipeNo) != RECIPE_RANK_DEF.NOPLAY);

    /// <summary>The highest open number given so far.</summary>
    public static int getRecipeOpenCnt()
    {
        int highest = 0;
        for (var recipe = RECIPE_NO_DEF.NONE; recipe < RECIPE_NO_DEF.MAX; recipe++)
            highest = Math.Max(highest, GetSave_RecipeOpen(recipe));
        return highest;
    }

    public static bool recipeOpenCntl(RECIPE_NO_DEF eRecipeNo) => recipeOpenCntl(eRecipeNo, getRecipeOpenCnt() + 1);

    /// <summary>Opens a recipe with an open number; false if it is open already.</summary>
    public static bool recipeOpenCntl(RECIPE_NO_DEF eRecipeNo, int iNo)
    {
        if (IsRecipeOpenCntl(eRecipeNo))
            return false;

        // A number that wrapped round to 0 would leave the recipe closed.
        SetSave_RecipeOpen(eRecipeNo, Math.Min(iNo, byte.MaxValue));
        SetSave_RecipeResult(eRecipeNo, RECIPE_RESULT_NONE);
        return true;
    }

    /// <summary>A quest finds a hidden recipe; false if it was found before.</summary>
    public static bool recipeOpenCntl_Quest(RECIPE_NO_DEF eRecipeNo)
    {
        int result = GetSave_RecipeResult(eRecipeNo);
        if (result != RECIPE_RESULT_NONE)
        {
            qzDebug.Warning($"取得済みレシピです。{eRecipeNo}:{result}");
            return false;
        }

        SetSave_RecipeResult(eRecipeNo, RECIPE_RESULT_HAKKEN_NEW);
        return true;
    }

    public static int GetRecipeClearCnt() => CountRecipes(static recipe => GetSave_RecipeResult(recipe) > RECIPE_RESULT_NONE);

    /// <summary>The recipe at a place (from 1) of the recipe list: -1 for a place to skip, 0 past the end.</summary>
    public static int searchRecipeOpenFlgNo(int no)
    {
        if (GameSecret.Get_SecretOpenNo(no) is not { } row)
            return 0;
        if (row.m_ePackNo != GameSecret.LOGINBONUS_PACK)
            return row.m_bHakken && !IsRecipeOpenCntl(row.m_eRecipeNo) ? -1 : (int)row.m_eRecipeNo;

        var stamped = GameSecret.Get_LoginBonus_RecipeNo_Direct(row.m_sEntryNo - 1);
        return stamped == RECIPE_NO_DEF.NONE ? -1 : (int)stamped;
    }

    /// <summary>The place of a pair, taken in either order, in the row (1,2), (1,3) … (85,86); -1 if it is no pair.</summary>
    public static int getCombiSaveNo(RECIPE_NO_DEF eRecipeNo00, RECIPE_NO_DEF eRecipeNo01)
    {
        int low = Math.Min((int)eRecipeNo00, (int)eRecipeNo01);
        int high = Math.Max((int)eRecipeNo00, (int)eRecipeNo01);
        if (low == high || low < 1 || high > LastRecipe)
        {
            string fault = low == high ? "同じレシピー番号です。" : "レシピー番号が入っていません。";
            qzDebug.Warning($"{fault}{eRecipeNo00}:{eRecipeNo01}");
            return -1;
        }

        int pairsOfLowerRecipes = ((low - 1) * LastRecipe) - (low * (low - 1) / 2);
        return pairsOfLowerRecipes + (high - low - 1);
    }

    public static int GetCombiSaveNo(RECIPE_NO_DEF eRecipeNo00, RECIPE_NO_DEF eRecipeNo01) =>
        getCombiSaveNo(eRecipeNo00, eRecipeNo01);

    public static int GetSave_CombiResult(int iIndex) => (sbyte)CombiResults.EntryAt(iIndex);
    public static void SetSave_CombiResult(int iIndex, int iResult) => CombiResults.SetEntry(iIndex, (byte)iResult);

    public static int GetCombi_SaveData(RECIPE_NO_DEF eRecipeNo00, RECIPE_NO_DEF eRecipeNo01) =>
        GetSave_CombiResult(getCombiSaveNo(eRecipeNo00, eRecipeNo01));

    /// <summary>Stores a pair's result; with <paramref name="bHighScore"/> only if it beats the saved one.</summary>
    public static void SetCombi_SaveData(RECIPE_NO_DEF eRecipeNo00, RECIPE_NO_DEF eRecipeNo01, int iScore, bool bHighScore = true)
    {
        int index = getCombiSaveNo(eRecipeNo00, eRecipeNo01);
        if (!bHighScore || GetSave_CombiResult(index) < iScore)
            SetSave_CombiResult(index, iScore);
    }

    internal static int CountRecipes(Func<RECIPE_NO_DEF, bool> counts)
    {
        int count = 0;
        for (var recipe = RECIPE_NO_DEF._001; recipe < RECIPE_NO_DEF.MAX; recipe++)
        {
            if (counts(recipe))
                count++;
        }

        return count;
    }
}
