/*
 * Judges a finished dish and keeps the verdicts in the save. A fresh verdict joins the rank of the
 * play's score, the match of the two recipes and the difficulty in JudgeDish, which works on the
 * best-first levels of RESULT_BROM_EX. Judging does not store anything: the caller passes the
 * verdict to SetSave_BromResult. Single dishes are stored by recipe number and pairs by
 * getCombiSaveNo, in two separate bit-packed lists that all go through ReadVerdict and
 * WriteVerdict.
 */
namespace Kelu.Game;

// Brom's verdict on a dish. A side recipe of NONE means the main recipe alone.
public static partial class keluGameInfo
{
    static List<byte>? RecipeVerdicts => Save?.m_strRecipeSecret.m_ucBromResult_Array;
    static List<byte>? CombiVerdicts => Save?.m_strCombiSecret.m_ucBromResult_Array;

    /// <summary>
    /// The verdict on the current play, or with <paramref name="bView"/> the saved one. Fills in the pair's data.
    /// </summary>
    public static RESULT_BROM getRecipeRankNo_Brom(
        RECIPE_NO_DEF eRecipeNo_Main, RECIPE_NO_DEF eRecipeNo_Sub, COMBI_DATA clsCombiData, bool bView)
    {
        // Runs before the bView test, so the caller's pair data is filled in for a saved verdict
        // too.
        Menu_RecipeFood_Combi.Get_CombiTable(clsCombiData, eRecipeNo_Main, eRecipeNo_Sub);
        if (bView)
            return GetSave_BromResult(eRecipeNo_Main, eRecipeNo_Sub);

        // COMBI as the main recipe counts as a pair even without a side recipe. A single dish gets
        // the match GOOD, the best level, so only the cooking can lower its verdict.
        bool isPair = eRecipeNo_Sub != RECIPE_NO_DEF.NONE || eRecipeNo_Main == RECIPE_NO_DEF.COMBI;
        return JudgeDish(RankOfScore(getRecipeScore()), isPair ? clsCombiData.m_eResult : RESULT_BROM.GOOD, GET_MG_RANK());
    }

    /// <summary>The verdict as a star number from 0 to 2, or -1 for no star.</summary>
    public static int getRecipeRankNo_BromStarNo(
        RECIPE_NO_DEF eRecipeNo_Main, RECIPE_NO_DEF eRecipeNo_Sub, COMBI_DATA clsCombiData, bool bView)
    {
        var verdict = getRecipeRankNo_Brom(eRecipeNo_Main, eRecipeNo_Sub, clsCombiData, bView);
        // BAD gives 0, NORMAL 1 and GOOD 2. NONE and BAD_ZERO lie on either side of that range and
        // give -1.
        return verdict is >= RESULT_BROM.BAD and <= RESULT_BROM.GOOD ? verdict - RESULT_BROM.BAD : -1;
    }

    /// <summary>How well the two dishes go together, however they are cooked.</summary>
    public static RESULT_BROM getRecipeRankNo_BromTbl(
        RECIPE_NO_DEF eRecipeNo_Main, RECIPE_NO_DEF eRecipeNo_Sub, COMBI_DATA clsCombiData)
    {
        // A single dish has nothing to clash with. This path returns without filling in
        // clsCombiData.
        if (eRecipeNo_Sub == RECIPE_NO_DEF.NONE)
            return RESULT_BROM.GOOD;

        Menu_RecipeFood_Combi.Get_CombiTable(clsCombiData, eRecipeNo_Main, eRecipeNo_Sub);
        return clsCombiData.m_eResult;
    }

    public static void SetSave_BromResult(RECIPE_NO_DEF eRecipe_Main, RECIPE_NO_DEF eRecipe_Sub, RESULT_BROM eResult)
    {
        // For an invalid pair getCombiSaveNo returns -1, and WriteVerdict then stores nothing.
        if (eRecipe_Sub == RECIPE_NO_DEF.NONE)
            setSave_BromResultIndex_Recipe((int)eRecipe_Main, eResult);
        else
            setSave_BromResultIndex_Combi(getCombiSaveNo(eRecipe_Main, eRecipe_Sub), eResult);
    }

    public static RESULT_BROM GetSave_BromResult(RECIPE_NO_DEF eRecipe_Main, RECIPE_NO_DEF eRecipe_Sub) =>
        eRecipe_Sub == RECIPE_NO_DEF.NONE
            ? getSave_BromResultIndex_Recipe((int)eRecipe_Main)
            : getSave_BromResultIndex_Combi(getCombiSaveNo(eRecipe_Main, eRecipe_Sub));

    /// <summary>
    /// The number is a pair's place from getCombiSaveNo, not a recipe number; single dishes have
    /// their own accessors below.
    /// </summary>
    public static void SetSave_BromResult(int iIndexNo, RESULT_BROM eResult) => setSave_BromResultIndex_Combi(iIndexNo, eResult);
    public static RESULT_BROM GetSave_BromResult(int iIndexNo) => getSave_BromResultIndex_Combi(iIndexNo);

    public static void setSave_BromResultIndex_Recipe(int iIndexNo, RESULT_BROM eResult) =>
        WriteVerdict(RecipeVerdicts, keluSaveData.SAVE_RECIPE_BROMRESULT_BIT, iIndexNo, eResult);

    public static RESULT_BROM getSave_BromResultIndex_Recipe(int iIndexNo) =>
        ReadVerdict(RecipeVerdicts, keluSaveData.SAVE_RECIPE_BROMRESULT_BIT, iIndexNo);

    public static void setSave_BromResultIndex_Combi(int iIndexNo, RESULT_BROM eResult) =>
        WriteVerdict(CombiVerdicts, keluSaveData.SAVE_COMBI_BROMRESULT_BIT, iIndexNo, eResult);

    public static RESULT_BROM getSave_BromResultIndex_Combi(int iIndexNo) =>
        ReadVerdict(CombiVerdicts, keluSaveData.SAVE_COMBI_BROMRESULT_BIT, iIndexNo);

    /// <summary>
    /// The numeric orders differ: GOOD is 3 in RESULT_BROM but 1 here, so a cast between the two
    /// enums would give a wrong verdict.
    /// </summary>
    public static RESULT_BROM_EX getBromResultToEx(RESULT_BROM eResult) => eResult switch
    {
        RESULT_BROM.GOOD => RESULT_BROM_EX.GOOD,
        RESULT_BROM.NORMAL => RESULT_BROM_EX.NORMAL,
        RESULT_BROM.BAD => RESULT_BROM_EX.BAD,
        RESULT_BROM.BAD_ZERO => RESULT_BROM_EX.BAD_ZERO,
        _ => RESULT_BROM_EX.NONE,
    };

    public static RESULT_BROM getBromResultExTo(RESULT_BROM_EX eResult) => eResult switch
    {
        RESULT_BROM_EX.GOOD => RESULT_BROM.GOOD,
        RESULT_BROM_EX.NORMAL => RESULT_BROM.NORMAL,
        RESULT_BROM_EX.BAD => RESULT_BROM.BAD,
        RESULT_BROM_EX.BAD_ZERO => RESULT_BROM.BAD_ZERO,
        _ => RESULT_BROM.NONE,
    };

    /// <summary>A poor match pulls the verdict down to its own level. Perfect cooking lifts it, by the difficulty.</summary>
    internal static RESULT_BROM JudgeDish(RECIPE_RANK_DEF rank, RESULT_BROM match, MG_RANK_DEF difficulty)
    {
        // Levels count from 1, the best, as RESULT_BROM_EX does.
        const int best = (int)RESULT_BROM_EX.GOOD;
        int matchLevel = (int)getBromResultToEx(match);
        // A higher level is worse. Perfect cooking of a BAD match (3) at EASY gives 3 - 1 - 0 = 2,
        // NORMAL; Math.Max stops the lift at GOOD. Otherwise the worse of cooking and match
        // counts: rank GOOD is level 2, so with a BAD match the verdict is BAD, and even with a
        // GOOD match it is only NORMAL.
        int level = rank == RECIPE_RANK_DEF.PERFECT
            ? Math.Max(best, matchLevel - 1 - LevelsGainedAt(difficulty))
            : Math.Max(best + (rank - RECIPE_RANK_DEF.PERFECT), matchLevel);
        // Rank BAD gives level 4, BAD_ZERO. A rank beyond it, such as NOPLAY, gives 5 or more and
        // comes back as NONE.
        return getBromResultExTo((RESULT_BROM_EX)level);
    }

    /// <summary>
    /// EASY adds nothing to the one level that perfect cooking gains anyway, and each rank above it
    /// adds one more.
    /// </summary>
    static int LevelsGainedAt(MG_RANK_DEF difficulty)
    {
        if (difficulty is >= MG_RANK_DEF.EASY and <= MG_RANK_DEF.HARD)
            return difficulty - MG_RANK_DEF.EASY;

        qzDebug.Warning($"ありえない難易度です。{difficulty}");
        return 0;
    }

    // Four verdicts fit two bits because NONE is never stored.
    static RESULT_BROM ReadVerdict(List<byte>? verdicts, int bits, int index) =>
        verdicts == null || index < 0 ? RESULT_BROM.NONE : RESULT_BROM.BAD + qzDataBitCtl.GetDataBit(verdicts, bits, index);

    static void WriteVerdict(List<byte>? verdicts, int bits, int index, RESULT_BROM verdict)
    {
        // Storage starts at BAD = 0 and ends at BAD_ZERO = 3. NONE would become -1, which has no
        // place in two bits, so it is refused with a warning. A missing save or a negative index
        // is skipped silently.
        if (verdict is < RESULT_BROM.BAD or > RESULT_BROM.BAD_ZERO)
            qzDebug.Warning($"おかしな値です。{verdict}");
        else if (verdicts != null && index >= 0)
            qzDataBitCtl.SetDataBit(verdicts, (byte)(verdict - RESULT_BROM.BAD), bits, index);
    }
}
