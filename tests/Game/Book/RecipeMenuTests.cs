using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Tests;

public sealed class RecipeMenuTests : BookTest
{
    const string SteakSlot = "Recipe_001";

    static RECIPE_NO_DEF SecondRecipe => GameSecret.Get_SecretOpenNo(2)!.m_eRecipeNo;

    static int LitStars(string slot) =>
        Scenes.Find(slot)!.GetAllInTree<SpriteRenderer>().Count(image => image.Sprite == UiSprites.Star(36));

    [Theory]
    [InlineData("Make", MENU_MODE_SUB_DEF.RECIPE, false)]
    [InlineData("Practice", MENU_MODE_SUB_DEF.PRACTICE, true)]
    public void ANewPlayerCooksTheSteakFromTheFirstPage(string button, MENU_MODE_SUB_DEF mode, bool isVeryEasy)
    {
        StartGame(MGSELECT);
        OpenBook();
        Assert.NotNull(Scenes.Find(SteakSlot)!.Descendant("PointingHand"));
        Press(SteakSlot);
        LeaveBy(button, MGSELECT);
        Assert.Equal((Steak, mode, isVeryEasy),
            (keluGameInfo.MG_GET_RECIPENO(), keluGameInfo.GET_MENU_MODE_SUB(), keluGameInfo.CHK_MG_RANK_VERYEASY()));
    }

    [Fact]
    public void ADoubleClickOnADishOnlyOpensItsCard()
    {
        StartGame();
        OpenBook();
        Press("Next page");
        // Below it lies the card's button for practice.
        var place = Hand.PlaceOf(Scenes.Find("Recipe_037")!);
        Hand.Tap(place);
        Hand.Frames(24);
        Hand.Tap(place);
        Hand.Wait(1);
        Assert.Equal((eCM_TYPE.SUBMENU00, eCOMBI_SELECT_BUTTON.NONE), (Book.IsCombiMode(), Book.GetNextScene()));
    }

    [Theory]
    [InlineData(100, 3)]
    [InlineData(66, 2)]
    [InlineData(10, 0)]
    public void TheStarsAreStillThereAfterARestart(int score, int stars)
    {
        RestartOnDisk();
        StartGame();
        Cook(Steak, score);
        OpenBook();
        StartGame();
        OpenBook();
        Assert.Equal(stars, LitStars(SteakSlot));
        Assert.NotNull(Scenes.Find(SteakSlot)!.Descendant("GoldenFrame"));
    }

    [Fact]
    public void ArrowsDragsMarksAndTheWheelTurnThePagesWithinTheBook()
    {
        StartGame();
        OpenBook();
        var middle = Hand.PlaceOf(Scenes.Find(SteakSlot)!);
        Drag(120);
        Assert.Equal(0, Book.GetPageNo());
        Drag(-120);
        Assert.Equal((1, eCM_TYPE.PAGE00), (Book.GetPageNo(), Book.IsCombiMode()));
        Press("Next page");
        Assert.Equal(2, Book.GetPageNo());
        Press("MarkTop_11");
        Drag(-120);
        Press("Previous page");
        Assert.Equal(10, Book.GetPageNo());
        foreach (int page in (int[])[11, 11, 10]) Turn(page == 10 ? 1 : -1, page);

        void Turn(float notches, int page)
        {
            Hand.TurnWheel(notches);
            Settle();
            Assert.Equal(page, Book.GetPageNo());
        }

        void Drag(float pixels)
        {
            Hand.Swipe(middle, middle + new Vector2(pixels, 0));
            Settle();
        }
    }

    [Fact]
    public void EveryRecipeLiesOnThePageThatTheBookTurnsToForIt()
    {
        StartGame();
        OpenBook();
        var rows = Book.GetRecipeTabl();
        Assert.Equal(73, rows.Count);
        for (int place = 1; place < rows.Count; place++)
        {
            if (rows[place].m_eRecipe == RECIPE_NO_DEF.MAX) continue;
            Assert.True(task_CombiMenu.setOpenRecipePage(Book, rows[place].m_eRecipe));
            Assert.Equal((place - 1) / 6, Book.GetPageNo());
        }
    }

    [Fact]
    public void ASecretSlotTellsWhereItComesFromAndOpensNothing()
    {
        StartGame();
        OpenBook();
        Press($"MarkTop_{(Book.GetRecipeTabl().FindIndex(row => row.m_bLoginBonus) - 1) / 6}");
        Press("Recipe_secret");
        Assert.NotNull(Scenes.Find<task_DispRecipeGetMethod>());
        Assert.Equal(eCM_TYPE.PAGE00, Book.IsCombiMode());
    }

    [Fact]
    public void WhatMustBeEarnedIsRefusedAndTheCardCloses()
    {
        StartGame(MGSELECT, RESULT, DIARY, GOCHISOU_MODE);
        OpenBook();
        Press(SteakSlot);
        foreach (string button in (string[])["Combine", "Dojo", "Look", "Diary", "Taste", "Difficulty"]) Press(button);
        Assert.Equal((eCM_TYPE.SUBMENU00, MG_RANK_DEF.EASY), (Book.IsCombiMode(), keluGameInfo.GET_MG_RANK()));
        Press("Close");
        Assert.Equal((eCM_TYPE.PAGE00, RECIPE_NO_DEF.NONE), (Book.IsCombiMode(), Book.GetRecipeMain()));
    }

    [Fact]
    public void APerfectDishEarnsTheNextDifficulty()
    {
        StartGame();
        Cook(Steak, 100);
        keluGameInfo.SET_MG_RANK(MG_RANK_DEF.HARD);
        OpenBook();
        Press(SteakSlot);
        Assert.Equal(MG_RANK_DEF.NORMAL, keluGameInfo.GET_MG_RANK());
        Press("Difficulty");
        Assert.Equal(MG_RANK_DEF.EASY, keluGameInfo.GET_MG_RANK());
        Press("Difficulty");
        Assert.Equal(MG_RANK_DEF.NORMAL, keluGameInfo.GET_MG_RANK());
    }

    [Fact]
    public void TwoRecipesAreCombinedWithAWayBackFromEachStep()
    {
        StartGame(MGSELECT);
        Cook(Steak, 70);
        Cook(SecondRecipe, 70);
        OpenBook();
        (string Button, eCM_TYPE Mode)[] walk =
        [
            (SteakSlot, eCM_TYPE.SUBMENU00), ("Combine", eCM_TYPE.PAGE01), ("Close", eCM_TYPE.SUBMENU00),
                ("Combine", eCM_TYPE.PAGE01),
            ($"Recipe{SecondRecipe}", eCM_TYPE.SUBMENU01), ("Close", eCM_TYPE.PAGE01),
            ($"Recipe{SecondRecipe}", eCM_TYPE.SUBMENU01),
        ];
        foreach (var (button, mode) in walk)
        {
            Press(button);
            Assert.Equal(mode, Book.IsCombiMode());
        }
        LeaveBy("Make", MGSELECT);
        Assert.Equal((RECIPE_NO_DEF.COMBI, Steak, SecondRecipe),
            (keluGameInfo.MG_GET_RECIPENO(), keluGameInfo.MG_GET_RECIPENO_MAIN(), keluGameInfo.MG_GET_RECIPENO_SUB()));
    }

    [Fact]
    public void TheBackKeyClosesTheCardBeforeItLeavesTheBook()
    {
        StartGame(MAIN);
        OpenBook();
        Press(SteakSlot);
        Hand.Strike(Key.Back);
        Settle();
        Assert.Equal((eCM_TYPE.PAGE00, RECIPE_NO_DEF.NONE), (Book.IsCombiMode(), Book.GetRecipeMain()));
        Hand.Strike(Key.Back);
        Hand.WaitUntil(static () => Scenes.Current == _MenuSystem.SceneOf(MAIN));
    }

    [Fact]
    public void TheCardIsOpenAgainWhenThePlayerComesBackFromTheSteps()
    {
        StartGame(MGSELECT);
        OpenBook();
        Press(SteakSlot);
        LeaveBy("Make", MGSELECT);
        Hand.Wait(1);
        _MenuSystem.SetMenuChoiceMode(MGSELECT, MN_COMBI);
        PassNotices();
        Assert.Equal((eCM_TYPE.SUBMENU00, Steak), (Book.IsCombiMode(), Book.GetRecipeMain()));
        Press("Close");
        Assert.Equal(eCM_TYPE.PAGE00, Book.IsCombiMode());
    }

    [Theory]
    [InlineData("Back", MAIN)]
    [InlineData("Achievements", JISSEKI)]
    [InlineData("Store", ITEM_STORE)]
    [InlineData("Colours", TOOL_COLOR_CHANGE)]
    [InlineData("Game house", GAME_HOUSE)]
    public void AButtonLeadsToItsSceneOnceThatExists(string button, MENUCHOICE_MODE destination)
    {
        StartGame();
        OpenBook();
        if (destination != MAIN && !Scenes.Exists(_MenuSystem.SceneOf(destination))) Press(button);
        StartGame(destination);
        OpenBook();
        LeaveBy(button, destination);
    }

    [Fact]
    public void AGreyButtonSaysWhyItCannotWork()
    {
        StartGame();
        OpenBook();
        Press(SteakSlot);
        var button = Hand.PlaceOf(Hand.WaitToSee("Combine"));
        Hand.Tap(button);
        Hand.WaitUntil(static () => Scenes.Find("Reason") is { } reason
            && reason.GetInTree<qzFontText>()!.GetText() == keluMgNameText.Shared("CookFirst"));
        // The second half of a double click.
        Hand.Tap(button);
        Hand.Wait(0.5f);
        Assert.NotNull(Scenes.Find("Reason"));
        Hand.Tap(new Vector2(20, 20));
        Hand.WaitUntil(static () => Scenes.Find("Reason") == null, seconds: 1);
    }

    [Fact]
    public void AReasonCanBeReadOnAMirroredLayerToo()
    {
        Launch.Open("Menu_GameSelect", new() { Mode = PlayMode.Dojo });
        Hand.WaitToSee("Continue");
        Hand.Wait(1);
        Hand.Tap("Continue");
        var reason = Hand.WaitToSee("Reason");
        var eye = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_LAST)!.Object;
        float DepthOf(Component thing) => Vector3.Dot(thing.Object.Position - eye.Position, eye.Forward);
        Assert.True(DepthOf(reason.GetInTree<qzFontText>()!) < DepthOf(reason.GetInTree<SpriteRenderer>()!));
    }

    [Theory]
    [InlineData("Ingredients")]
    [InlineData("Quests")]
    public void EveryPopUpLeadsBackToTheBook(string button)
    {
        StartGame();
        OpenBook();
        Hand.Tap(button);
        Hand.Frames(5);
        PassNotices();
        Press(SteakSlot);
        Assert.Equal(eCM_TYPE.SUBMENU00, Book.IsCombiMode());
    }

    [Fact]
    public void AFoundRecipeIsRevealedOnItsOwnPage()
    {
        StartGame();
        GameSecret.Set_Quest_RecipeOpen(GameSecret.Get_Quest_RecipeOpen());
        var found = GameSecret.Get_Quest_RecipeOpen();
        GameSecret.Set_Quest_RecipeOpen(found);
        _MenuSystem.SET_MM_NEW_HAKKEN(found);
        OpenBook();
        Assert.NotEqual(0, Book.GetPageNo());
        Press($"Recipe{found}");
        Press("Close");
        Assert.NotNull(Scenes.Find($"Recipe{found}"));
    }

    [Fact]
    public void ALockedRecipeIsCookedFromIngredientItemsWhichAreThenGone()
    {
        StartGame(MGSELECT);
        var recipe = OfferForItems(out var items);
        OpenBook();
        Press("Next page");
        Press($"Recipe{recipe}");
        LeaveBy("Make", MGSELECT);
        Assert.Equal((recipe, MENU_MODE_SUB_DEF.FOODON), (keluGameInfo.MG_GET_RECIPENO(), keluGameInfo.GET_MENU_MODE_SUB()));
        Assert.All(items, item => Assert.Equal(0, keluSaveData.GET_SAVE_FOODON_COUNT(item)));
    }

    [Fact]
    public void TheNoticeOfATrialEndsWithATap()
    {
        StartGame();
        _MenuSystem.SET_MM_START_OTAMESHI();
        OpenBook();
        Assert.False(_MenuSystem.CHK_MM_START_OTAMESHI());
    }

    /// <summary>The coins for it came during the visit, which began on a card.</summary>
    [Fact]
    public void TheBackKeyClosesTheNoticeOfATrialBeforeTheCardBehindIt()
    {
        StartGame();
        Cook(Steak, 100);
        OpenBook();
        Press("Recipe_001");
        LeaveBy("Diary", MENUCHOICE_MODE.DIARY);
        Hand.WaitUntil(static () => HandOnButtons.IsOffered("Return"));
        Hand.Wait(0.5f);
        Hand.Strike(Key.Back);
        Hand.WaitUntil(static () => Scenes.Find<Menu_Combi>() != null);
        Hand.Frames(2);
        _MenuSystem.SET_MM_START_OTAMESHI();
        Hand.WaitUntil(static () => Scenes.Find<keluOtameshiBoard>() is { } board && board.IsOtameshiKoukokuStart());
        Hand.Wait(3);
        Hand.Strike(Key.Back);
        Hand.WaitUntil(static () => Scenes.Find<keluOtameshiBoard>() == null, 2);
        Settle();
        Assert.True(HandOnButtons.IsOffered("Diary"));
    }

    [Fact]
    public void ADojoClearThatFindsNoCardDoesNotHoldTheMenu()
    {
        StartGame();
        _MenuSystem.SET_MM_NEW_DOUJYOUCLEAR();
        OpenBook();
        Assert.False(Menu.IsDoujyouNewClear());
    }

    [Fact]
    public void TheDojoIsAnnouncedOnceOnTheCardOfACookedRecipe()
    {
        StartGame();
        keluGameInfo.SetSave_RecipeResult(Steak, 70);
        OpenBook();
        Hand.Tap(SteakSlot);
        Hand.WaitUntil(() => Scenes.Find<task_keluDialog_2DCom>() != null);
        PassNotices();
        Press("Close");
        Press(SteakSlot);
        Assert.Null(Scenes.Find<task_keluDialog_2DCom>());
    }

    [Fact]
    public void TheAnnouncementOfTheDojoPointsAtAButtonThatWorks()
    {
        StartGame(MENUCHOICE_MODE.MGSELECT);
        keluGameInfo.SetSave_RecipeResult(Steak, 70);
        OpenBook();
        Hand.Tap(SteakSlot);
        Hand.WaitUntil(() => Scenes.Find<task_keluDialog_2DCom>() != null);
        Hand.Wait(1);

        LeaveBy("Dojo", MENUCHOICE_MODE.MGSELECT);

        Assert.Equal(MENU_MODE_SUB_DEF.DOUJYOU, keluGameInfo.GET_MENU_MODE_SUB());
    }

    /// <summary>The window takes the controls just as the book begins to move. The first card brings the dojo's notice.</summary>
    [Fact]
    public void WhatOpensUnderAWindowListensOnlyWhenThatHasClosed()
    {
        StartGame();
        keluGameInfo.SetSave_RecipeResult(Steak, 70);
        OpenBook();
        foreach (var (button, next) in ((string, string)[])[(SteakSlot, "Make"), ("Close", "Next page")])
        {
            Hand.Tap(button);
            Menu.SetButtonTouchOn_ComAll(false);
            Hand.Wait(1);
            Assert.Equal("", HandOnButtons.Offers);
            Menu.SetButtonTouchOn_ComAll(true);
            Hand.Wait(1);
            PassNotices();
            Assert.All([next, "Quests"], static name => Assert.True(HandOnButtons.IsOffered(name), name));
        }
    }

    [Fact]
    public void AWeekOfStampsPutsOneNewRecipeIntoTheBook()
    {
        StartGame();
        var prize = GameSecret.Get_LoginBonus_RecipeOpen();
        foreach (int stamps in (int[])[2, 3, 4, 5, 6, 0])
        {
            Assert.False(keluGameInfo.IsRecipeOpenCntl(prize));
            OpenBook();
            Assert.Equal(stamps, keluSaveData.GET_SAVE_LOGINBONUS()!.m_iStampCnt);
            Assert.False(LoginBonus_Main.IsNextDay_SkipSave());
            Clock = Clock.Date.AddDays(1);
        }
        Assert.Single(Book.GetRecipeTabl(), row => row.m_eRecipe == prize);
        Assert.NotNull(Scenes.Find($"Recipe{prize}"));
    }

    /// <summary>
    /// A clock that is set back delays the next stamp: by a few days as they are, by years only until tomorrow.
    /// </summary>
    [Theory]
    [InlineData(3, false)]
    [InlineData(3000, true)]
    public void AClockThatWasAheadNeverKeepsNewDaysAwayForLong(int daysAhead, bool isTomorrowNew)
    {
        StartGame();
        var today = Clock;
        Clock = today.AddDays(daysAhead);
        Assert.True(LoginBonus_Main.IsNextDay());

        Clock = today;
        Assert.False(LoginBonus_Main.IsNextDay());
        Clock = today.AddDays(1);
        Assert.Equal(isTomorrowNew, LoginBonus_Main.IsNextDay());
    }

    [Fact]
    public void EveryPairHasItsStepsOnceEachAndEndsWithTheSideRecipe()
    {
        StartGame();
        var recipes = Enumerable.Range(1, 72).Select(index => GameSecret.Get_SecretOpenNo(index)!.m_eRecipeNo).ToList();
        foreach (var (main, side) in recipes.SelectMany(main => recipes.Where(side => side != main).Select(side => (main, side))))
        {
            Menu_Combi.MakeRecipeKoutei(main, side, false, RECIPE_NO_DEF.NONE);
            var table = keluRecipeTbl.GetRecipeTbl(RECIPE_NO_DEF.COMBI)!;
            var (steps, sideSteps) =
                (StepsOf(table), StepsOf(keluRecipeTbl.GetRecipeTbl(side)!.Where(step => step.m_cCombiPri == 1)));
            Assert.InRange(steps.Count, 1, 6);
            Assert.Equal(sideSteps, steps[^sideSteps.Count..]);
            Assert.Empty(steps[..^sideSteps.Count].Intersect(sideSteps));
            Assert.Distinct(table.Select(step => step.m_eItemLc_Tool).Where(spot => spot != RECIPE_LC_MG_DEF.NONE));
        }

        static List<(GAME_NO_DEF, short)> StepsOf(IEnumerable<RECIPE_TBL> rows) =>
            [.. rows.TakeWhile(step => step.m_eGameNo != GAME_NO_DEF.NONE).Select(step => (step.m_eGameNo, step.m_sGameParaNo))];
    }
}
