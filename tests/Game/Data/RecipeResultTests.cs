/*
 * Checks how a cooked dish becomes a score, a rank and a verdict, and what of it reaches the save.
 * The cooking tests start a recipe with StartRecipe, feed in stars or a ready score, and read the
 * outcome back through the static members of keluGameInfo. Because that state is static, calls
 * within a test build on one another: a result is recorded for the recipe, mode and difficulty set
 * before it. The remaining tests cover pair numbering, the debug save, challenge scores and the
 * mark for impossible scores.
 */
using static Kelu.Game.keluGameInfo;
using static Kelu.Game.RECIPE_NO_DEF;

namespace Kelu.Tests;

public class RecipeResultTests : NewPlayerTest
{
    /// <summary>
    /// Reads the three counters from the save anew at each use, so comparing it after
    /// setRecipeResult shows what that call recorded.
    /// </summary>
    static (int Kinds, int Gold, int Dishes) PlayRecord => (
        keluSaveData.GET_SAVE_PLAY_RECIPETYPE(),
        keluSaveData.GET_SAVE_PLAY_RECIPEGOLD(),
        keluSaveData.GET_SAVE_PLAY_RECIPEMAKE());

    [Fact]
    public void ARecipeIsWalkedStepByStep()
    {
        StartRecipe(_001);
        List<string> played = [];
        // The next step is looked up before ADD_MGCURNO runs, so the loop ends after the sixth
        // step and the step counter still moves once past it.
        for (bool more = true; more; ADD_MGCURNO())
        {
            setGameInfo_MiniGame();
            played.Add($"{MG_GET_GAMELEVEL()![..5]}/{MG_GET_GAMEPARANUM()}");
            setGameScore(MINIGAMESCORE.NORMAL);
            more = GET_RECIPETBL_NEXT().m_eGameNo != GAME_NO_DEF.NONE;
        }

        Assert.Equal(["MG160/0", "MG003/0", "MG121/0", "MG012/1", "MG010/0", "MG001/0"], played);
        // Six NORMAL steps count two stars each: 12 of 18 stars, and 12 * 100 / 18 is cut down to
        // 66.
        Assert.Equal((MG_STATE_DEF.END, 66), (GET_MG_STATE(), getRecipeScore()));
        // Step numbers count from 0, so game 012 in variant 1 is step 3. Variant 0 is not among
        // the steps played, and the answer is then 7, a number beyond the six steps.
        Assert.Equal((3, 7), (GetKouteiNo(GAME_NO_DEF._012, 1), GetKouteiNo(GAME_NO_DEF._012, 0)));

        // Starting another recipe must discard the finished one's progress: the step returns to 0
        // and, with nothing played yet, the score reads 100.
        StartRecipe(_002);
        Assert.Equal((0, 100), (GET_MGCURNO(), getRecipeScore()));
    }

    /// <summary>
    /// Each digit is the stars of one step, and the score is the sum * 100 / 18, rounded down:
    /// 333332 gives 17 stars and 94, 111110 gives 5 stars and 27. The rows sit on both sides of a
    /// change of rank, so a shifted threshold or a different rounding shows up here.
    /// </summary>
    [Theory]
    [InlineData("333333", 100, RECIPE_RANK_DEF.PERFECT, RESULT_BROM.GOOD)]
    [InlineData("333332", 94, RECIPE_RANK_DEF.GOOD, RESULT_BROM.NORMAL)]
    [InlineData("222222", 66, RECIPE_RANK_DEF.GOOD, RESULT_BROM.NORMAL)]
    [InlineData("222221", 61, RECIPE_RANK_DEF.NORMAL, RESULT_BROM.BAD)]
    [InlineData("111111", 33, RECIPE_RANK_DEF.NORMAL, RESULT_BROM.BAD)]
    [InlineData("111110", 27, RECIPE_RANK_DEF.BAD, RESULT_BROM.BAD_ZERO)]
    public void StarsBecomeAScoreARankAndAVerdict(string stars, int score, RECIPE_RANK_DEF rank, RESULT_BROM verdict)
    {
        StartRecipe(_001);
        EarnStars(stars);
        Assert.Equal((score, rank), (getRecipeScore(), getRecipeRankNo(GRRANK_MODE_DEF.MODE_R4, _001, NONE)));
        // With NONE as partner and an empty table there is no match to weigh, so the verdict
        // follows from the rank alone.
        Assert.Equal(verdict, getRecipeRankNo_Brom(_001, NONE, new(), bView: false));
    }

    /// <summary>
    /// With a PERFECT rank, a BAD match costs one level on EASY (NORMAL instead of GOOD) and a
    /// BAD_ZERO match costs two, while on HARD even BAD_ZERO still ends as GOOD. A rank below
    /// PERFECT gets no such help: GOOD with a BAD match stays BAD on HARD, and a GOOD match does
    /// not lift a NORMAL rank.
    /// </summary>
    [Theory]
    [InlineData(RECIPE_RANK_DEF.PERFECT, RESULT_BROM.BAD, MG_RANK_DEF.EASY, RESULT_BROM.NORMAL)]
    [InlineData(RECIPE_RANK_DEF.PERFECT, RESULT_BROM.BAD, MG_RANK_DEF.NORMAL, RESULT_BROM.GOOD)]
    [InlineData(RECIPE_RANK_DEF.GOOD, RESULT_BROM.BAD, MG_RANK_DEF.HARD, RESULT_BROM.BAD)]
    [InlineData(RECIPE_RANK_DEF.PERFECT, RESULT_BROM.BAD_ZERO, MG_RANK_DEF.EASY, RESULT_BROM.BAD)]
    [InlineData(RECIPE_RANK_DEF.PERFECT, RESULT_BROM.BAD_ZERO, MG_RANK_DEF.HARD, RESULT_BROM.GOOD)]
    [InlineData(RECIPE_RANK_DEF.NORMAL, RESULT_BROM.GOOD, MG_RANK_DEF.HARD, RESULT_BROM.BAD)]
    public void APoorMatchLowersTheVerdictAndPerfectHardCookingRaisesIt(
        RECIPE_RANK_DEF rank, RESULT_BROM match, MG_RANK_DEF difficulty, RESULT_BROM verdict) =>
        Assert.Equal(verdict, JudgeDish(rank, match, difficulty));

    [Fact]
    public void APairIsJudgedByTheCombinationTable()
    {
        Menu_RecipeFood_Combi.Load_CombiTableFile();
        var table = Menu_RecipeFood_Combi.Make_CombiTable()!;
        // Searches the loaded table for a partner that _001 goes badly with, so the test names no
        // pair itself. First throws if the table holds none.
        var mismatch = Enum.GetValues<RECIPE_NO_DEF>()
            .First(side => side > _001 && getRecipeRankNo_BromTbl(_001, side, table) == RESULT_BROM.BAD);
        StartRecipe(_001);
        // 17 stars give rank GOOD, which alone would earn NORMAL. The BAD below therefore comes
        // from the pair, and a perfect dish would not do here because its rank can outweigh a bad
        // match.
        EarnStars("333332");
        Assert.Equal(RESULT_BROM.BAD, getRecipeRankNo_Brom(_001, mismatch, table, bView: false));
    }

    [Fact]
    public void OnlyABetterResultIsKeptAndEachDifficultyIsAnnouncedOnce()
    {
        // 255 is what the saved score reads before the recipe has a result.
        Assert.Equal(255, getRecipeScore_Save(_001));
        Assert.Equal(MG_RANK_DEF.NONE, Cook(80, MG_RANK_DEF.EASY));
        Cook(50, MG_RANK_DEF.EASY);
        // The weaker 50 leaves the 80 in place but still counts as a second dish; the kind of
        // recipe is counted once and neither dish is gold.
        Assert.Equal((80, (1, 0, 2)), (GetSave_RecipeResult(_001), PlayRecord));

        Assert.Equal(MG_RANK_DEF.NORMAL, Cook(100, MG_RANK_DEF.EASY));
        // A perfect dish on EASY announces NORMAL as open, which is not the same as having cleared
        // it.
        Assert.False(IsSave_DifficultyClear(MG_RANK_DEF.NORMAL, _001, NONE));
        Assert.Equal(MG_RANK_DEF.HARD, Cook(100, MG_RANK_DEF.NORMAL));
        // Repeating the same perfect dish announces nothing new.
        Assert.Equal(MG_RANK_DEF.NONE, Cook(100, MG_RANK_DEF.NORMAL));
        Assert.Equal(MG_RANK_DEF.MAX, Cook(100, MG_RANK_DEF.HARD));
        // Six calls of Cook make six dishes, and the four with 100 points are the gold ones, the
        // repeated one included.
        Assert.Equal((1, 4, 6), PlayRecord);
        Assert.Equal(0b0100_0000, GetSave_DifficultyClear_Index(MG_RANK_DEF.HARD, bCombi: false, 0));

        static MG_RANK_DEF Cook(int score, MG_RANK_DEF difficulty)
        {
            // Cleared first, so that the value returned belongs to this dish and not to an earlier
            // call.
            _MenuSystem.CLR_MM_NEW_DIFFOPEN();
            SET_MG_RANK(difficulty);
            StartRecipe(_001);
            setRecipeResult(score);
            return _MenuSystem.GET_MM_NEW_DIFFOPEN();
        }
    }

    [Theory]
    [InlineData(MENU_MODE_SUB_DEF.DOUJYOU)]
    [InlineData(MENU_MODE_SUB_DEF.RENTAL24)]
    [InlineData(MENU_MODE_SUB_DEF.RECIPE)]
    public void TheDojoARentalAndATrialLeaveNoResult(MENU_MODE_SUB_DEF way)
    {
        // _002 becomes a trial only while its pack is closed, so this case closes the packs first.
        // The other two ways need no such step.
        if (way == MENU_MODE_SUB_DEF.RECIPE)
            CloseAllButBasePack();
        StartRecipe(_002, way);
        setRecipeResult(100);
        Assert.Equal((RECIPE_RESULT_NONE, (0, 0, 0)), (GetSave_RecipeResult(_002), PlayRecord));
    }

    [Fact]
    public void ACombinationIsRecordedForThePairInEitherOrder()
    {
        // The combination's table needs a step of its own before the recipe can be started; one
        // copied from _008 is enough.
        keluRecipeTbl.CopyRecipeTbl(keluRecipeTbl.GetRecipeTbl(COMBI)!, 0, keluRecipeTbl.GetRecipeTbl(_008, 2)!);
        StartRecipe(COMBI, MENU_MODE_SUB_DEF.COMBI);
        MG_SET_RECIPENO_MAIN(_008);
        MG_SET_RECIPENO_SUB(_003);
        setRecipeResult(100);
        // The later 40 must not replace the 100, or the rank read below would not be PERFECT.
        setRecipeResult(40);
        SetSave_BromResult(_008, _003, RESULT_BROM.NORMAL);

        // Read with the partners swapped: the pair was stored as _008 with _003. The pair with
        // _009 stays unplayed.
        Assert.Equal(RECIPE_RANK_DEF.PERFECT, getRecipeRankNo(GRRANK_MODE_DEF.RMENU, _003, _008));
        Assert.Equal(RECIPE_RANK_DEF.NOPLAY, getRecipeRankNo(GRRANK_MODE_DEF.RMENU, _003, _009));
        // A pair counts as a combination and does not raise the number of cleared recipes.
        Assert.Equal((1, 0), (keluSaveData.GET_SAVE_PLAY_COMBITYPE(), GetRecipeClearCnt()));
        Assert.True(IsSave_DifficultyClear(MG_RANK_DEF.NORMAL, _003, _008));
        Assert.Equal(
            (RESULT_BROM.NORMAL, RESULT_BROM.BAD_ZERO),
            (GetSave_BromResult(_003, _008), GetSave_BromResult(_003, NONE)));
    }

    [Fact]
    public void PairsAreNumberedWithoutGapsAndNothingElseGetsANumber()
    {
        // Pairs run by the lower number, then the higher: (1,2) is 0, (1,86) is 84 and (2,3) is
        // 85. With 86 recipes that makes 86 * 85 / 2 = 3655 numbers. The higher one is passed
        // first to show that the order of arguments does not matter.
        var numbers =
            from low in Enumerable.Range(1, 86)
            from high in Enumerable.Range(low + 1, 86 - low)
            select getCombiSaveNo((RECIPE_NO_DEF)high, (RECIPE_NO_DEF)low);
        Assert.Equal(Enumerable.Range(0, 3655), numbers);
        // A recipe paired with itself, or with a value that is no recipe, yields -1, which callers
        // must not use as an index.
        Assert.All([_005, NONE, MAX, COMBI], other => Assert.Equal(-1, getCombiSaveNo(_005, other)));
        AssertLogged("レシピー番号");
    }

    [Fact]
    public void TheDebugSaveHasWonEverything()
    {
        setKeluDEBUGData(DEBUG_SAVE_MODE.FULLOPEN_PACK, bScore_Full: true);
        Assert.Equal((72, 16, 100), (GetRecipeClearCnt(), GameSecret.Get_PackOpenCnt(), GetCombi_SaveData(_086, _011)));
        // Slots count from 0, so 6 is the seventh and last stamp reward.
        Assert.Equal(_051, GameSecret.Get_LoginBonus_RecipeNo_Direct(6));
        Assert.True(GameSecret_Item.IsSecret_Complete_Present() && GameSecret_Item.IsSecret_FBLoginPresent());
        Assert.Equal(1, keluSaveData.GET_SAVE_EAWASE_PIECE_CLEAR(8, 0));
        Assert.Equal(qzSaveData._FISHING.STATE.ON, keluSaveData.GET_SAVE_FISHING_AREA_OPEN(3));
        Assert.Equal(99, keluSaveData.GET_SAVE_RESTAURANT_RECIPE_STOCK(_086));
        Assert.Equal(20, keluSaveData.GET_SAVE_RESTAURANT_ITEM(Menu_Restaurant_Parts._CATEGORY.CHAIR, 19));
    }

    /// <summary>
    /// Beating either best earns GOOD, so 120 against 150 and 100 does; equalling both does not.
    /// Points are held between 0 and 9999999 before they are stored, and a best of
    /// CHALLENGE_SCORE_NONE or CHALLENGE_SCORE_OPEN gives way even to 0 points.
    /// </summary>
    [Theory]
    [InlineData(120, 150, 100, MINIGAMESCORE.GOOD, 150, 120)]
    [InlineData(200, 150, 180, MINIGAMESCORE.GOOD, 200, 200)]
    [InlineData(150, 150, 150, MINIGAMESCORE.BAD, 150, 150)]
    [InlineData(0, CHALLENGE_SCORE_NONE, 0, MINIGAMESCORE.BAD, 0, 0)]
    [InlineData(-1, CHALLENGE_SCORE_OPEN, 0, MINIGAMESCORE.BAD, 0, 0)]
    [InlineData(12345678, CHALLENGE_SCORE_OPEN, 0, MINIGAMESCORE.GOOD, 9999999, 9999999)]
    public void AChallengeIsGradedAgainstBothBestsAndStaysOpen(
        int points, int best, int weekly, MINIGAMESCORE grade, int newBest, int newWeekly)
    {
        const GAME_NO_DEF game = GAME_NO_DEF._609;
        int row = keluChallenge_Tbl.GetTblNo(game);
        SetChallengScore(game, best);
        SetChallengWeeklyScore(game, weekly);
        SET_MENU_MODE(MENU_MODE_DEF.CHALLENGE);
        setGameInfo(game, 0);
        SET_CHALLENGE_SCORE(points);
        // In challenge mode the grade passed in is not what comes out: setGameScore replaces
        // NORMAL by the result of comparing the points with both bests.
        setGameScore(MINIGAMESCORE.NORMAL);

        Assert.Equal((grade, newBest, newWeekly), (GET_GAME_SCORE(), GetChallengScore(row), GetChallengWeeklyScore(game)));
        Assert.Equal(
            (newBest != best, newWeekly != weekly),
            (GET_CHALLENGE_HIGH_SCORE_ON(), GET_CHALLENGE_WEEKLY_HIGH_SCORE_ON()));
        // Sending to the ranking hangs on the weekly best alone; a new overall best without a
        // weekly one would not set the flag.
        Assert.Equal(newWeekly != weekly, keluSaveData.CHK_SAVE_CHALLENGE_RANKING_SEND_MG_TBL_FLAG(row));
        Assert.True(keluChallenge_Tbl.CheckMGOpen(game));
    }

    [Fact]
    public void AnImpossibleScoreMarksTheSave()
    {
        // The maximum itself is still a possible score; one point more, below, sets the mark.
        SetChallengWeeklyScore(60, CHALLENGE_SCORE_MAX);
        Chk_BlackList("first");
        Assert.False(keluSaveData.IS_SAVE_BLACKLIST_FLG());

        SetChallengWeeklyScore(60, CHALLENGE_SCORE_MAX + 1);
        Chk_BlackList("second");
        Chk_BlackList("third");
        Assert.True(keluSaveData.IS_SAVE_BLACKLIST_FLG());
        AssertLogged("second");
    }
}
