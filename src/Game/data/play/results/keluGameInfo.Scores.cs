/*
 * Turns the grades of the play in progress into one score, ranks either that score or a saved one,
 * and stores a finished recipe. Grades become stars, their sum is scaled to the score, and score
 * thresholds give the rank. Saved results share one number range: zero and up is a best score,
 * while negative values are marks for recipes without one. Ranking only reads state;
 * setRecipeResult is the method that writes saves and play counters, and it keeps a result only if
 * it beats the stored one.
 */
namespace Kelu.Game;

// From the grades of a play to its score, its rank and its saved result.
public static partial class keluGameInfo
{
    /// <summary>The score of the current play, 0 to 100.</summary>
    public static int getRecipeScore()
    {
        if (CHK_MENU_MODE_FOODON())
            return keluFoodon.GetScore();

        int stars = 0;
        for (int step = 0; step < GET_MGCURMAX(); step++)
            stars += StarsOfStep(step);
        // With full stars on every step the divisions cancel and give exactly
        // RECIPE_SCORE_PERFECT; one star less on any step already falls below it. A play without
        // steps scores 0.
        return ScoreOfStars(stars, GET_MGCURMAX());
    }

    /// <summary>The saved result as an unsigned byte: 255 for never finished, 254 for newly found.</summary>
    public static int getRecipeScore_Save(RECIPE_NO_DEF eRecipeNo) =>
        (byte)SavedResult(eRecipeNo, MG_GET_RECIPENO_MAIN(), MG_GET_RECIPENO_SUB());

    /// <summary>The rank of a recipe or, for COMBI, of the combination being cooked.</summary>
    public static RECIPE_RANK_DEF getRecipeRankNo(GRRANK_MODE_DEF mode, int iRecipeNo) =>
        getRecipeRankNo(mode, iRecipeNo, MG_GET_RECIPENO_MAIN(), MG_GET_RECIPENO_SUB());

    /// <summary>The rank of a combination or, without a second recipe, of the first.</summary>
    public static RECIPE_RANK_DEF getRecipeRankNo(GRRANK_MODE_DEF mode, RECIPE_NO_DEF eRecipeNo00, RECIPE_NO_DEF eRecipeNo01) =>
        eRecipeNo01 == RECIPE_NO_DEF.NONE
            ? getRecipeRankNo(mode, (int)eRecipeNo00)
            : getRecipeRankNo(mode, (int)RECIPE_NO_DEF.COMBI, eRecipeNo00, eRecipeNo01);

    /// <summary>
    /// Only RMENU looks at the recipe arguments and the save. The other modes rank the play in
    /// progress, whatever recipe is passed.
    /// </summary>
    public static RECIPE_RANK_DEF getRecipeRankNo(
        GRRANK_MODE_DEF mode, int iRecipeNo, RECIPE_NO_DEF eRecipeNo00, RECIPE_NO_DEF eRecipeNo01)
    {
        if (mode == GRRANK_MODE_DEF.RMENU && CHK_MENU_MODE_FOODON())
            qzDebug.Error("keluGameInfo getRecipeRankNo() Foodonモードは、RMENUに対応していません。");

        // MODE_R3 and MODE_R2 have fewer ranks, so the same score can rank differently: one just
        // at RECIPE_SCORE_NORMAL is NORMAL in MODE_R4 but GOOD in MODE_R3. An unlisted mode gives
        // BAD.
        return mode switch
        {
            GRRANK_MODE_DEF.RMENU => SavedRank((RECIPE_NO_DEF)iRecipeNo, eRecipeNo00, eRecipeNo01),
            GRRANK_MODE_DEF.MODE_R4 => RankOfScore(getRecipeScore()),
            GRRANK_MODE_DEF.MODE_R3 => getRecipeScore() switch
            {
                >= RECIPE_SCORE_PERFECT => RECIPE_RANK_DEF.PERFECT,
                >= RECIPE_SCORE_NORMAL => RECIPE_RANK_DEF.GOOD,
                _ => RECIPE_RANK_DEF.NORMAL,
            },
            GRRANK_MODE_DEF.MODE_R2 => getRecipeScore() >= RECIPE_SCORE_GOOD ? RECIPE_RANK_DEF.PERFECT : RECIPE_RANK_DEF.NORMAL,
            _ => RECIPE_RANK_DEF.BAD,
        };
    }

    /// <summary>Records the finished recipe, unless it was a trial, borrowed or cooked in the dojo. Always answers 0.</summary>
    public static int setRecipeResult(int score)
    {
        // Checked before the menu mode, so these plays leave without an error being logged.
        if (CHK_OTAMESHI_RECIPE() || CHK_FBRENTAL_PLAY() || _MenuSystem.CHK_QUEST_SKIPRECIPE())
            return 0;

        if (GET_MENU_MODE() != MENU_MODE_DEF.RECIPE)
        {
            qzDebug.Error($"not support {GET_MENU_MODE()}");
            return 0;
        }

        if (MG_GET_RECIPENO() == RECIPE_NO_DEF.COMBI)
            RecordCombination(MG_GET_RECIPENO_MAIN(), MG_GET_RECIPENO_SUB(), score);
        else
            RecordRecipe(MG_GET_RECIPENO(), score);

        // The counters run for every recorded play, even one that did not beat the saved best.
        if (score >= RECIPE_SCORE_PERFECT)
            keluSaveData.ADD_SAVE_PLAY_RECIPEGOLD();
        keluSaveData.ADD_SAVE_PLAY_RECIPEMAKE();
        return 0;
    }

    /// <summary>
    /// Grades count downwards: grade 0 earns all the stars, and each higher grade costs one.
    /// </summary>
    internal static int StarsOfStep(int step) => MGRESULT_STAR_MAX - (int)GET_GAME_SCORE(step);

    // Each division drops its remainder.
    internal static int ScoreOfStars(int stars, int steps) =>
        steps < 1 ? 0 : stars * RECIPE_SCORE_PERFECT / steps / MGRESULT_STAR_MAX;

    static int SavedResult(RECIPE_NO_DEF recipe, RECIPE_NO_DEF main, RECIPE_NO_DEF side) =>
        recipe == RECIPE_NO_DEF.COMBI ? GetCombi_SaveData(main, side) : GetSave_RecipeResult(recipe);

    static RECIPE_RANK_DEF RankOfScore(int score) => score switch
    {
        >= RECIPE_SCORE_PERFECT => RECIPE_RANK_DEF.PERFECT,
        >= RECIPE_SCORE_GOOD => RECIPE_RANK_DEF.GOOD,
        >= RECIPE_SCORE_NORMAL => RECIPE_RANK_DEF.NORMAL,
        _ => RECIPE_RANK_DEF.BAD,
    };

    /// <summary>
    /// The main and side recipes matter only for COMBI, so other callers may omit them.
    /// </summary>
    static RECIPE_RANK_DEF SavedRank(RECIPE_NO_DEF recipe, RECIPE_NO_DEF main = default, RECIPE_NO_DEF side = default)
    {
        int result = SavedResult(recipe, main, side);
        // A saved 0 is a finished play and is ranked by score; only negative marks go on to the
        // checks below.
        if (result >= 0)
            return RankOfScore(result);
        if (recipe == RECIPE_NO_DEF.COMBI)
            return RECIPE_RANK_DEF.NOPLAY;

        // A recipe of the discovery kind is new while its save holds the newly-found mark. Any
        // other is new when its open value exceeds the default maximum of pack _000.
        bool isNew = GameSecret.Is_HakkennRecipe(recipe)
            ? result == RECIPE_RESULT_HAKKEN_NEW
            : GetSave_RecipeOpen(recipe) > GameSecret.Get_SecretTblMax_Def(GAME_SECRET_PACK._000);
        return isNew ? RECIPE_RANK_DEF.NEW : RECIPE_RANK_DEF.NOPLAY;
    }

    static void RecordCombination(RECIPE_NO_DEF main, RECIPE_NO_DEF side, int score)
    {
        // Read before saving, because the old value decides whether this combination counts as a
        // new type.
        int best = GetCombi_SaveData(main, side);
        if (best < score)
        {
            SetCombi_SaveData(main, side, score);
            if (best == RECIPE_RESULT_NONE)
                keluSaveData.ADD_SAVE_PLAY_COMBITYPE();
        }

        // Outside the best-score check, so a repeated perfect at another difficulty is still
        // marked as cleared.
        if (score >= RECIPE_SCORE_PERFECT)
            SetSave_DifficultyClear(GET_MG_RANK(), main, side);
    }

    static void RecordRecipe(RECIPE_NO_DEF recipe, int score)
    {
        bool perfect = score >= RECIPE_SCORE_PERFECT;
        int best = GetSave_RecipeResult(recipe);
        if (best < score)
        {
            // The comparison also takes in marks below RECIPE_RESULT_NONE, so a newly found recipe
            // counts as a new type on its first finish.
            if (best <= RECIPE_RESULT_NONE)
                keluSaveData.ADD_SAVE_PLAY_RECIPETYPE();
            if (perfect)
                _MenuSystem.SET_MM_NEW_DIFFOPEN(MG_RANK_DEF.NORMAL);
            SetSave_RecipeResult(recipe, score);
        }

        var difficulty = GET_MG_RANK();
        // The zero check makes the announcement happen once per recipe and difficulty; setting the
        // mark inside closes it for later plays.
        if (perfect && GetSave_DifficultyClear(difficulty, recipe, RECIPE_NO_DEF.NONE) == 0)
        {
            SetSave_DifficultyClear(difficulty, recipe, RECIPE_NO_DEF.NONE);

            // After HARD comes MAX, which announces that every difficulty is cleared.
            _MenuSystem.SET_MM_NEW_DIFFOPEN(difficulty + 1);
        }
    }
}
