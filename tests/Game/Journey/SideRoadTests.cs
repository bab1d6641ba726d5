/*
 * Walks the book's other offers from start to end: pairs, practice, the dojo, trials, locked
 * recipes, days and languages. The constructor boots and goes to the book before every test, and
 * ComeBack replaces _player after a restart. A typical walk opens a card, leaves the book by a
 * named button and then plays one step or cooks to the end. Tests that change coins, ingredients
 * or locks in the save reopen the book before they use its cards.
 */
using static Kelu.Game.keluSaveData;

namespace Kelu.Tests;

/// <summary>All that the book offers beside the first recipe, each walked to its end and back.</summary>
[Trait("Speed", "Slow")]
public class SideRoadTests : JourneyTest
{
    const int FramesPerSecond = 30;

    RecipePlayer _player;

    public SideRoadTests()
    {
        _player = Boot(FramesPerSecond);
        _player.GoToTheBook();
    }

    [Fact]
    public void EveryOpenRecipeIsCookedOverTheDaysWithTheirQuestsAndPresents()
    {
        const int RecipesADay = 3;
        var cooked = new List<RECIPE_NO_DEF>();
        // Looks again at the open recipes each day, so those opened meanwhile by quests or
        // presents join the menu. An empty menu fails the pattern and ends the loop.
        while (OpenRecipes().Except(cooked).Take(RecipesADay).ToList() is [_, ..] menu)
        {
            foreach (var recipe in menu) _player.Cook(recipe, stars: 3);
            cooked.AddRange(menu);
            ComeBack(daysLater: 1);
        }

        Assert.All(cooked, recipe => Assert.Equal(100, keluGameInfo.GetSave_RecipeResult(recipe)));
    }

    [Fact]
    public void EachDifficultyOpensTheNext()
    {
        _player.Cook(Steak, stars: 3);
        // The order matters, since clearing one level is what opens the next. If the button cannot
        // be pressed, the assertion ends the search for the level, which would otherwise go on
        // without end.
        foreach (var level in (MG_RANK_DEF[])[MG_RANK_DEF.NORMAL, MG_RANK_DEF.HARD])
        {
            _player.OpenCard(Steak);
            while (keluGameInfo.GET_MG_RANK() != level) Assert.True(_player.TryPressInTheBook("Difficulty"));
            _player.LeaveTheBookBy("Make");
            _player.CookToTheEnd(stars: 3);

            Assert.True(keluGameInfo.IsSave_DifficultyClear(level, Steak, RECIPE_NO_DEF.NONE));
        }
    }

    [Fact]
    public void APairIsCookedAndBothDishesCanBeLookedAt()
    {
        // The second open recipe in the order of the enum. The test needs at least two open
        // recipes, and this one to differ from Steak.
        var side = OpenRecipes()[1];
        Master(Steak, side);
        OpenPair();
        _player.LeaveTheBookBy("Make");
        _player.CookToTheEnd(stars: 3);

        OpenPair();
        Look();
        // Opening the card anew drops the pairing, so the second look is at the single dish.
        _player.OpenCard(Steak);
        Look();

        void OpenPair()
        {
            _player.OpenCard(Steak);
            Assert.True(_player.TryPressInTheBook("Combine"));
            _player.LeafTo(side);
        }

        void Look()
        {
            _player.LeaveTheBookBy("Look");
            Assert.Equal(Menu_RecipeResult.SceneName, Scenes.Current);
            _player.GoToTheBook();
        }
    }

    [Fact]
    public void PracticeEarnsNoMedal()
    {
        int before = keluGameInfo.GetSave_RecipeResult(Steak);
        _player.OpenCard(Steak);
        _player.LeaveTheBookBy("Practice");
        _player.PlayTheNextStep(stars: 3);
        _player.GoToTheBook();

        Assert.Equal(before, keluGameInfo.GetSave_RecipeResult(Steak));
    }

    [Fact]
    public void AFailedDojoIsContinuedOnAnotherDayAndWinsItsTrophy()
    {
        Master(Steak);
        _player.OpenCard(Steak);
        _player.LeaveTheBookBy("Dojo");
        _player.PlayTheNextStep(stars: 3);
        _player.PlayTheNextStep(stars: 3);
        // The third step is left to its time-up.
        _player.GoToTheBook();
        ComeBack(daysLater: 1);
        // The two steps passed before the failure must have outlasted the restart, without the
        // dojo counting as cleared.
        Assert.Equal((2, false), (GET_SAVE_DOUJYOU_RECIPE_CLEAR_CNT(Steak), IS_SAVE_DOUJYOU_RECIPE_CLEAR(Steak)));

        _player.Cook(Steak, stars: 3, action: "Dojo");
        // Restarts on the same date, so the trophy is read after a new start without a day having
        // passed.
        ComeBack(daysLater: 0);

        Assert.True(IS_SAVE_DOUJYOU_RECIPE_CLEAR(Steak));
    }

    [Fact]
    public void ATrialThatHasNotBegunIsPaidBackWhenTheWindowCloses()
    {
        int price = OpenCardOfNextTrial();
        // The purse holds exactly the price, so zero coins show that the trial has been paid.
        // Saving at this moment, before it begins, has to bring the whole price back.
        Hand.TapUntil("Make", static () => GET_SAVE_PLAY_KELUCOIN() == 0);
        WriteAtTheEnd();
        Assert.Equal(price, GET_SAVE_PLAY_KELUCOIN());
    }

    [Fact]
    public void ATrialCostsItsCoinsAndBringsOnTheNext()
    {
        OpenCardOfNextTrial();
        // Kept before cooking, because NextTrial answers a different recipe once this one is done.
        var trial = NextTrial();
        _player.LeaveTheBookBy("Make");
        Assert.Equal(0, GET_SAVE_PLAY_KELUCOIN());

        _player.CookToTheEnd(stars: 3);

        Assert.NotEqual(trial, NextTrial());
        Assert.False(BookPieces.HasMedal(trial));
    }

    [Fact]
    public void ALockedRecipeIsCookedFromIngredientsWithoutCoins()
    {
        const int Stock = 9;
        // Leaves out the first and the last value of the enum.
        var kinds = Enum.GetValues<keluFoodon.eFOODON_TYPE>()[1..^1];
        LockTheDefaultPacks();
        // With an empty purse the recipe can be paid for with ingredients alone, so at least one
        // kind must fall below its stock of 9.
        CLR_SAVE_PLAY_KELUCOIN();
        foreach (var kind in kinds) DEBUG_SET_SAVE_FOODON_COUNT(kind, Stock);
        var recipe = GameSecret.Get_SecretTbl_Entry(GAME_SECRET_PACK._002, 1)!.m_eRecipeNo;
        ReopenTheBook();
        _player.OpenCard(recipe);
        _player.LeaveTheBookBy("Make");
        Assert.Contains(kinds, kind => GET_SAVE_FOODON_COUNT(kind) < Stock);

        _player.CookToTheEnd(stars: 3);

        Assert.True(keluFoodon.IsSave_RecipeClear(recipe));
    }

    /// <summary>
    /// The loop runs for days 0, 8, 16 and so on to 360, which makes 46 restarts and moves the
    /// weekday on by one each time.
    /// </summary>
    [Fact]
    public void EveryWeekOfAYearLeadsToTheBook()
    {
        // Eight days, so that every day of the week has its turn.
        for (int day = 0; day < 365; day += 8) ComeBack(daysLater: 8);
    }

    [Fact]
    public void TheGameSpeaksEveryLanguageWithoutAComplaint()
    {
        string[] tags =
        [
            "ja", "fr", "de", "it", "es", "es-MX", "pt", "pt-BR", "ko", "zh-Hans", "zh-Hant", "ar", "cs", "nl", "fil", "hi", "id",
            "ms", "fa", "pl", "ru", "th", "tr", "vi",
        ];
        foreach (string tag in tags)
        {
            Restart(settings => settings with { Language = tag, DataFolder = null });
            Launch.Open();
            // The player made in the constructor is used for every language, as its frames go to
            // whichever World is current.
            _player.OpenCard(Steak);
            _player.LeaveTheBookBy("Make");
            _player.PlayTheNextStep(stars: 3);
        }
    }

    /// <summary>For a player who can just afford it. Answers the price.</summary>
    int OpenCardOfNextTrial()
    {
        // Locking comes first, so that a trial is on offer, then the exact price goes into the
        // purse. The book is reopened last, when both are in place.
        LockTheDefaultPacks();
        int price = keluGameInfo.GetOtameshi_RecipePlayCoinMax();
        SET_SAVE_PLAY_KELUCOIN(price);
        ReopenTheBook();
        _player.OpenCard(NextTrial());
        return price;
    }

    static RECIPE_NO_DEF NextTrial()
    {
        Assert.True(keluGameInfo.GetOtameshiRecipeOpen(out var pack, out int entry, out _));
        // The entry answered above is one higher than the one this lookup takes, so 3 is looked up
        // as 2.
        return GameSecret.Get_SecretTbl_Entry(pack, entry - 1)!.m_eRecipeNo;
    }

    void ReopenTheBook()
    {
        _player.LeaveTheBookBy("Back");
        _player.GoToTheBook();
    }

    void ComeBack(int daysLater)
    {
        _player = Boot(FramesPerSecond, daysLater);
        _player.GoToTheBook();
    }
}
