namespace Kelu.Game;

/// <summary>
/// Ingredient items: what each occasion awards, what a recipe costs, and the short play that they pay for, in which only
/// a trial recipe's key steps are cooked.
/// </summary>
public static partial class keluFoodon
{
    /// <summary>The steps (koutei) of a short play.</summary>
    public const int FOODON_KOUTEI_MAX = 3;

    /// <summary>The most items that one occasion awards.</summary>
    public const int FOODON_GET_MAX = 3;

    const int ClearMarkBits = keluSaveData.SAVE_RECIPE_FOODON_OPEN_BIT;

    static List<byte>? ClearMarks =>
        _MenuSystem.CHK_MM_MODE_FOODON() ? keluSaveData.getKeluSAVEdata()?.m_strRecipeFoodnOtameshi.m_ucOpen_Array : null;

    /// <summary>The award of an occasion: the scarcest kinds, one each, doubling up when too few have room.</summary>
    public static List<FOODON_INFO_GET> GetFoodon_GetNo(eFOODON_GET_MODE eFoodonGetMode)
    {
        if (eFoodonGetMode == eFOODON_GET_MODE.UPDATE)
            return [OneOf(eFOODON_TYPE.KONA), OneOf(eFOODON_TYPE.EGG), OneOf(eFOODON_TYPE.MILK)];

        int slots = SlotsOf(eFoodonGetMode);
        var award = Enum.GetValues<eFOODON_TYPE>()[1..^1]
            .Select(OneOf)
            .Where(line => line.m_iPoint < keluSaveData.FOODON_COUNT_MAX)
            .OrderBy(line => line.m_iPoint)
            .Take(slots)
            .ToList();
        if (award.Count == 0)
            return [OneOf(eFOODON_TYPE.KOKUMOTU)];

        // The scarcest kind has the most room, so it takes what is left over.
        award[0].m_iGetPoint = Math.Min(1 + slots - award.Count, keluSaveData.FOODON_COUNT_MAX - award[0].m_iPoint);
        return award;
    }

    public static bool IsFoodon_Get(eFOODON_GET_MODE eFoodonGetMode) =>
        _MenuSystem.CHK_MM_MODE_FOODON() && GetFoodon_GetNo(eFoodonGetMode).Count > 0;

    public static keluFoodonTbl.FOODON_RECIPE_TBL? GetFoodonTbl(RECIPE_NO_DEF eRecipe) =>
        keluFoodonTbl.GetTbl_List().FirstOrDefault(row => row.m_eRecipeNo == eRecipe);

    /// <summary>Whether the recipe can be cooked in short form.</summary>
    public static bool IsLitleRecipe(RECIPE_NO_DEF eRecipeNo) => keluGameInfo.IsOtameshiRecipe(eRecipeNo);

    /// <summary>Whether any recipe can. While none is closed, the items only make dishes for the restaurant.</summary>
    public static bool HasLittleRecipes => keluGameInfo.CountRecipes(IsLitleRecipe) > 0;

    /// <summary>Whether the stocks cover the recipe.</summary>
    public static bool IsHave_FoodonNo(RECIPE_NO_DEF eRecipeNo)
    {
        if (GetFoodonTbl(eRecipeNo) is { m_eFoodonNo_list: var items })
            return items.CountBy(kind => kind).All(need => keluSaveData.GET_SAVE_FOODON_COUNT(need.Key) >= need.Value);

        qzDebug.Error($"keluFoodon: no ingredient items for recipe {eRecipeNo}");
        return false;
    }

    /// <summary>Whether the stocks cover any short play.</summary>
    public static bool IsHave_FoodonAll() =>
        keluGameInfo.CountRecipes(static recipe => IsLitleRecipe(recipe) && IsHave_FoodonNo(recipe)) > 0;

    /// <summary>Spends the recipe's items, or nothing if they aren't all there.</summary>
    public static void SetSave_SubFoodonNo(RECIPE_NO_DEF eRecipeNo)
    {
        if (!IsHave_FoodonNo(eRecipeNo))
            return;

        foreach (var kind in GetFoodonTbl(eRecipeNo)!.m_eFoodonNo_list)
            keluSaveData.SET_SAVE_FOODON_COUNT_SUB(kind, 1);
        if (!IsHave_FoodonAll())
            _MenuSystem.CLR_MM_FOODON_TOAST_PLAYON();
    }

    /// <summary>Marks the recipe as cooked to the end in a short play.</summary>
    public static void SetSave_RecipeClear(RECIPE_NO_DEF eRecipeNo)
    {
        if (ClearMarks is { } marks)
            qzDataBitCtl.SetDataBit(marks, keluGameInfo.RECIPE_OTAMESHI_OPEN, ClearMarkBits, (int)eRecipeNo);
    }

    public static bool IsSave_RecipeClear(RECIPE_NO_DEF eRecipeNo) =>
        ClearMarks is { } marks
        && qzDataBitCtl.GetDataBit(marks, ClearMarkBits, (int)eRecipeNo) == keluGameInfo.RECIPE_OTAMESHI_OPEN;

    public static int GetSave_RecipeClearCnt() => keluGameInfo.CountRecipes(IsSave_RecipeClear);
    public static bool IsSave_RecipeClearOne() => GetSave_RecipeClearCnt() > 0;

    /// <summary>Skips ahead until the current step is a key step; false, and on the end marker, if none is left.</summary>
    public static bool SetMGCurNext()
    {
        while (keluGameInfo.GET_RECIPETBL_NOW() is { m_eGameNo: not GAME_NO_DEF.NONE } step)
        {
            if (step.IsKeyStep)
                return true;
            keluGameInfo.ADD_MGCURNO();
        }

        keluGameInfo.SET_MGCURNO(keluGameInfo.RECIPE_PROCESS_MAX - 1);
        return false;
    }

    /// <summary>The score of a short play, 0 to 100.</summary>
    public static int GetScore()
    {
        var steps = keluGameInfo.getGameInfo().m_clsRecipeTbl_Array ?? [];
        int stars = 0;
        for (int step = 0; step < steps.Length; step++)
        {
            if (steps[step].IsKeyStep)
                stars += keluGameInfo.StarsOfStep(step);
        }

        return keluGameInfo.ScoreOfStars(stars, FOODON_KOUTEI_MAX);
    }

    static int SlotsOf(eFOODON_GET_MODE occasion) => occasion switch
    {
        eFOODON_GET_MODE.RESULT when GameSecret.Is_PackOpen_DefOne() => FOODON_GET_MAX,
        eFOODON_GET_MODE.RESULT_LITTLE when GameSecret.Is_PackOpen_DefOne() => 2,
        eFOODON_GET_MODE.REST_AD_MOVIE => 2,
        _ => 1,
    };

    static FOODON_INFO_GET OneOf(eFOODON_TYPE kind) =>
        new() { m_eFoodon = kind, m_iGetPoint = 1, m_iPoint = keluSaveData.GET_SAVE_FOODON_COUNT(kind) };

    /// <summary>One line of an award: the kind, how many are given, and the stock before them.</summary>
    public sealed class FOODON_INFO_GET
    {
        public eFOODON_TYPE m_eFoodon;
        public int m_iGetPoint;
        public int m_iPoint;
    }
}
