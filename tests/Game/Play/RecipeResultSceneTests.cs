/*
 * Drives the screen that grades a finished dish: the medal, the coins and ingredients it pays,
 * skipping, saving, and the ways out. A test starts the game, notes the coins, opens the scene
 * with a chosen number of stars and waits for the result before it compares. The screen pays by
 * itself once opened, so amounts have to be noted beforehand. Tests that restart the game first
 * switch to saves on disk.
 */
using static Kelu.Game.RECIPE_RANK_DEF;

namespace Kelu.Tests;

public class RecipeResultSceneTests : BookTest
{
    static Menu_RecipeResult Result => Scenes.Find<Menu_RecipeResult>()!;

    static int Coins => keluSaveData.GET_SAVE_PLAY_KELUCOIN();

    /// <summary>
    /// What the opened card packs bring on top of the dish's own pay. The counts come from
    /// GameSecret, so expected sums add this instead of a fixed number.
    /// </summary>
    static int CardCoins =>
        task_DispCoinTbl.PACK_COIN_DEF * GameSecret.Get_PackOpenCnt_Present()
        + task_DispCoinTbl.PACK_COIN_EVENT * GameSecret.Get_PackOpenCnt_Event();

    static int Ingredients =>
        Enumerable.Range(1, 10).Sum(kind => keluSaveData.GET_SAVE_FOODON_COUNT((keluFoodon.eFOODON_TYPE)kind));

    /// <summary>
    /// A perfect dish pays a second amount of 1, 2 or 3 by difficulty and moves the selection one
    /// step up, which ends at HARD. With fewer stars the selection stays as it was played.
    /// </summary>
    [Theory]
    [InlineData(3, MG_RANK_DEF.EASY, PERFECT, 8 + 1, MG_RANK_DEF.NORMAL)]
    [InlineData(3, MG_RANK_DEF.NORMAL, PERFECT, 12 + 2, MG_RANK_DEF.HARD)]
    [InlineData(3, MG_RANK_DEF.HARD, PERFECT, 20 + 3, MG_RANK_DEF.HARD)]
    [InlineData(2, MG_RANK_DEF.NORMAL, GOOD, 4, MG_RANK_DEF.NORMAL)]
    [InlineData(0, MG_RANK_DEF.NORMAL, BAD, 1, MG_RANK_DEF.NORMAL)]
    public void TheDishIsGradedAndPaid(int stars, MG_RANK_DEF played, RECIPE_RANK_DEF medal, int coins,
        MG_RANK_DEF selectedAfterwards)
    {
        StartGame();
        int before = Coins;
        Open(new() { Stars = stars, Difficulty = played });
        AwaitResult();

        Assert.NotNull(Scenes.Find("Menu_RecipeResult/CombiOya_001_000"));
        Assert.Equal(medal, Scenes.Find<RecipeMedal>()!.Rank);
        Assert.Equal(before + coins + CardCoins, Coins);
        Assert.Equal(selectedAfterwards, keluGameInfo.GET_MG_RANK());
        // Three ingredients are given whatever the grade.
        Assert.Equal(3, Ingredients);
    }

    [Fact]
    public void TheCurtainHidesTheDishInAWindowThatWasWidenedToo()
    {
        StartGame();
        // The window is widened before the scene opens, so the curtain has to be sized by the
        // current screen and not by a fixed width.
        World.WindowSize = (1493, 640);
        Open(new());
        Hand.WaitUntil(static () => Scenes.Find(EvaluationTemplate.CurtainCloth) != null);
        var cloth = Scenes.Find(EvaluationTemplate.CurtainCloth)!;
        // The width in the scene is the sprite's own width times its scale. Only the lower bound
        // matters, since the cloth may reach beyond the screen.
        Assert.InRange(cloth.Scale.X * cloth.GetInTree<SpriteRenderer>()!.Sprite!.Size.X, Screen.Width, float.MaxValue);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AHandPointsAtBromUntilHeHasBeenServedOnce(int servings)
    {
        StartGame();
        keluSaveData.SET_SAVE_PLAY_BROMGOCHISOU(servings);
        Open(new());
        AwaitResult();
        Assert.Equal(servings == 0, Scenes.Find("Brom tastes")!.Descendant("PointingHand") != null);
    }

    /// <summary>
    /// The frames put the touch at three different points of the show; the sums below must be the
    /// same for each.
    /// </summary>
    [Theory]
    [InlineData(40)]
    [InlineData(230)]
    [InlineData(520)]
    public void ATouchSkipsTheShowButNoReward(int frame)
    {
        StartGame();
        int before = Coins;
        _MenuSystem.SET_KOUKOKU_BONUSTYPE01();
        Open(new() { Stars = 2 });
        Hand.Frames(frame);
        Hand.Tap(Screen.Middle);
        // The short limit is the proof of the skip: the medal has to be there within 1.5 seconds
        // of the touch.
        Hand.WaitUntil(() => Scenes.Find<RecipeMedal>()!.Rank == GOOD, 1.5f);
        AwaitResult();

        Assert.Equal(6, StepsWithStars());
        // Two stars pay 4, as in the grading test, and the bonus set before opening doubles that
        // to 8 but leaves the card coins alone. The bonus is used up by it.
        Assert.Equal(before + 2 * 4 + CardCoins, Coins);
        Assert.False(_MenuSystem.CHK_KOUKOKU_BONUSTYPE01());
    }

    [Fact]
    public void ImpatientClicksShortenTheRewards()
    {
        StartGame();
        Open(new() { Stars = 3, Difficulty = MG_RANK_DEF.EASY });
        for (int clicks = 0; !HandOnButtons.IsOffered("Next"); clicks++)
        {
            // At most 26 taps are allowed, with pauses of 0.45 seconds that add up to 11.7
            // seconds, so rewards that ignore the clicks fail here instead of looping for ever.
            Assert.InRange(clicks, 0, 25);
            Hand.Tap(Screen.Area.At(new(0.98f, 0.4f)));
            Hand.Wait(0.45f);
        }
    }

    [Theory]
    [InlineData(2)]
    [InlineData(230)]
    [InlineData(1200)]
    public void KillingTheGameDuringTheEvaluationLosesNothing(int frame)
    {
        RestartOnDisk();
        StartGame();
        // The sum is fixed before the scene opens: 12 + 2 for a perfect dish, plus the cards. It
        // must be reached even when only two frames have run.
        int coins = Coins + 12 + 2 + CardCoins;
        Open(new() { Stars = 3 });
        Hand.Frames(frame);

        // Starting again without leaving the scene stands for the kill; what is read afterwards
        // has to come from the disk.
        StartGame();

        Assert.Equal((100, coins), (keluGameInfo.GetSave_RecipeResult(Steak), Coins));
        Assert.Equal((3, 23), (Ingredients, keluSaveData.GET_SAVE_RESTAURANT_RECIPE_STOCK(Steak)));
    }

    [Fact]
    public void NextLeadsToTheBookWhichSavesAndCanShowTheResultAgain()
    {
        RestartOnDisk();
        Open(new() { Stars = 1 });
        AwaitResult();
        LeaveBy("Next", MENUCHOICE_MODE.JISSEKI);
        Hand.TapUntil("Next", () => Scenes.Current == Menu_Combi.SceneName);
        // Going to the book releases the loaded dish, whereas an outing keeps it.
        Assert.Null(Menu_RecipeFood_Combi.GetLoadAssetBundle_RecipeMain());
        PassNotices();
        int coins = Coins;

        keluSaveData.SET_SAVE_DOUJYOU_POPUP_OPEN();
        Press("Recipe_001");
        LeaveBy("Look", MENUCHOICE_MODE.RESULT);
        AwaitResult();
        // Looking again shows the same medal but pays nothing and lists no steps with stars.
        Assert.Equal((NORMAL, coins, 0), (Scenes.Find<RecipeMedal>()!.Rank, Coins, StepsWithStars()));
        ToggleBoard("Hide board");
        // With the board hidden, the first Back stays in the scene and returns to the result; only
        // the second one leaves it.
        Hand.Tap("Back");
        Hand.WaitUntil(() => !Result.IsIdle);
        AwaitResult();
        LeaveBy("Back", MENUCHOICE_MODE.MN_COMBI);
        Assert.False(_MenuSystem.GET_RECIPERESULT_VIWER());

        // A fresh start from disk shows that the book has saved: one star is a score of 33, and
        // the coins are those from before the second look.
        RestartOnDisk();
        Launch.StartServices();
        Assert.Equal((33, coins), (keluGameInfo.GetSave_RecipeResult(Steak), Coins));
        Assert.Equal(16, keluSaveData.GET_SAVE_RESTAURANT_RECIPE_STOCK(Steak));
    }

    [Fact]
    public void TheBoardMakesWayForTheDishAndComesBack()
    {
        StartGame();
        Open(new() { Stars = 1 });
        AwaitResult();
        var (board, kelu) = (Scenes.Find<Menu_RecipeResult_Hyouka2>()!.Object, keluControl.Get_KeluControl()!);
        var home = (board.Position, kelu.Position);

        ToggleBoard("Hide board");
        // Both move down out of the way. Their places were noted while the screen was idle, and
        // the comparison below asks for exactly the same ones.
        Assert.True(board.Position.Y < -500 && kelu.Position.Y < -200);
        ToggleBoard("Show board");
        Assert.Equal(home, (board.Position, kelu.Position));
    }

    [Fact]
    public void TheBackKeyEndsDecoratingAlsoWhenTheRestaurantHasInvited()
    {
        StartGame();
        Open(new() { Stars = 3 });
        AwaitResult();
        Hand.Tap("Diary");
        Hand.WaitUntil(static () => HandOnButtons.IsOffered("Back"), 5);
        Hand.Wait(1);
        // Next offered again after the key shows that only decorating has ended and not the whole
        // screen.
        Hand.Strike(Key.Back);
        Hand.WaitUntil(static () => HandOnButtons.IsOffered("Next"), 5);
    }

    [Theory]
    [InlineData("Brom tastes", MENUCHOICE_MODE.ORDER_RESULT)]
    [InlineData("Taste", MENUCHOICE_MODE.GOCHISOU_MODE)]
    [InlineData("Restaurant", MENUCHOICE_MODE.RESTAURANT)]
    public void AnOutingTakesTheDishAlong(string button, MENUCHOICE_MODE destination)
    {
        StartGame(destination);
        Open(new() { Stars = 0 });
        AwaitResult();
        LeaveBy(button, destination);
        // The dish must still be loaded after leaving, because the destination goes on using it.
        Assert.NotNull(Menu_RecipeFood_Combi.GetLoadAssetBundle_RecipeMain());
    }

    [Fact]
    public void TheDojoGivesATrophyAndOffersOnlyNext()
    {
        StartGame(MENUCHOICE_MODE.ORDER_RESULT, MENUCHOICE_MODE.JISSEKI);
        int before = Coins;
        Open(new() { Mode = PlayMode.Dojo });
        AwaitResult();

        Assert.Contains(Scenes.AllObjects(), piece => piece.Name == "Cup" && piece.ActiveInTree);
        Assert.True(Coins > before + CardCoins);
        // The whole list is compared, so any other button that accepts a touch fails the test too.
        Assert.Equal(["Next"], Scenes.FindAll<task_SpriteButton>().Where(button => button.GetButtonTouchOn())
            .Select(button => button.Object.Name));
        LeaveBy("Next", MENUCHOICE_MODE.JISSEKI);
    }

    static void Open(PlayChoice choice) => Launch.Open(Menu_RecipeResult.SceneName, choice);

    static int StepsWithStars() => Scenes.AllObjects().Count(piece => piece.Name.StartsWith("MG_00", StringComparison.Ordinal));

    /// <summary>
    /// Waits for the screen to become busy first. Without that, AwaitResult could find it still
    /// idle from before the tap and return before the board has moved.
    /// </summary>
    void ToggleBoard(string button)
    {
        Hand.Tap(button);
        Hand.WaitUntil(() => !Result.IsIdle);
        AwaitResult();
    }
}
