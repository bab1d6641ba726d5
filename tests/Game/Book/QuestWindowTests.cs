using static Kelu.Game._MenuSystem;
using static Kelu.Game.keluSaveData;
using Extra = Kelu.Game.Quest_PatternTbl_Ex;
using Main = Kelu.Game.Quest_PatternTbl;

namespace Kelu.Tests;

public sealed class QuestWindowTests : BookTest
{
    /// <summary>Opens the book, and taps the day's other notices away.</summary>
    void OpenUntil<T>() where T : Component
    {
        Launch.Open(Menu_Combi.SceneName);
        Hand.Frames(2);
        for (int tries = 0; tries < 20 && !Hand.TryWaitUntil(() => Scenes.Find<T>() != null, 2); tries++) TapNothing();
        Assert.NotNull(Scenes.Find<T>());
    }

    void TapNothing() => Hand.Tap(Screen.Area.At(new(0.98f, 0.03f)));

    void Answer(string button)
    {
        Hand.WaitToSee(button);
        Hand.TapUntil(button, () => Scenes.Find<Quest_Main>() == null && Scenes.Find<Quest_Main_Ex>() == null);
        PassNotices();
    }

    void AcceptFirstRequest()
    {
        StartGame();
        OpenUntil<Quest_Main>();
        Answer("Accept");
    }

    /// <summary>Comes back to the book from cooking the recipe of a sub-quest; gives the coins that the window paid.</summary>
    int ReturnFromCooking(int idx)
    {
        int coins = GET_SAVE_PLAY_KELUCOIN();
        SET_MM_CLEAR_RECIPEGAME();
        SET_NEW_PLAY_RECIPENO_MAIN(Main.RecipesOf(idx).Main);
        SET_NEW_PLAY_RECIPE_RESULT(RECIPE_RANK_DEF.GOOD);
        SET_NEW_QUEST_BROMGOCHISOU();
        Quest_Main.SetQuestClear();
        OpenUntil<Quest_Main>();
        PassNotices();
        return GET_SAVE_PLAY_KELUCOIN() - coins;
    }

    [Fact]
    public void TheFirstRequestIsTickedOffPaidAndRewardedOnTheNextDay()
    {
        AcceptFirstRequest();
        Assert.Equal("3", Menu.m_compFontTex_CoinBoard.GetText());
        var reward = GameSecret.Get_Quest_RecipeOpen();
        Assert.Equal([1, 1, 11], Enumerable.Range(0, 3).Select(ReturnFromCooking));
        Assert.False(keluGameInfo.IsRecipeOpenCntlEx(reward));
        Assert.Equal(Quest_Main.eQUEST_STATUS_END.CLEAR, Quest_Main.GetQuestStatusEnd());

        Clock = Clock.AddDays(1);
        OpenUntil<task_GetPresent>();
        Hand.WaitToSee("objModel");
        for (int tries = 0; tries < 20 && !Hand.TryWaitUntil(() => Scenes.Find<Quest_Main_Ex>() != null, 2); tries++)
            TapNothing();
        Answer("Accept");
        Assert.True(keluGameInfo.IsRecipeOpenCntlEx(reward));
        Assert.Equal(Quest_Main.eQUEST_STATUS.PLAY, Quest_Main.GetQuestStatus_Ex());
    }

    [Theory]
    [InlineData(998, false)]
    [InlineData(999, true)]
    public void OnlyACoinThatThePurseCannotHoldIsCarriedOff(int coins, bool isCarriedOff)
    {
        AcceptFirstRequest();
        SET_SAVE_PLAY_KELUCOIN(coins);
        bool wasSeen = false;
        World.Drawing += () => wasSeen |= Scenes.AllObjects().Exists(static thing => thing.Name == "Chara2");
        ReturnFromCooking(0);
        Assert.Equal(isCarriedOff, wasSeen);
    }

    [Fact]
    public void TheBookMarksWhatWasAskedForUntilItIsCooked()
    {
        AcceptFirstRequest();
        int[] pages = [.. Enumerable.Range(0, 3).Select(idx => PageOf(Main.RecipesOf(idx).Main))];
        Assert.Equal(pages.Count(page => page == pages[0]), MarksOn(pages[0]));

        ReturnFromCooking(0);

        Assert.Equal(pages.Count(page => page == pages[0]) - 1, MarksOn(pages[0]));

        static int PageOf(RECIPE_NO_DEF dish) => (Book.GetRecipeTabl().FindIndex(row => row.m_eRecipe == dish) - 1) / 6;

        int MarksOn(int page)
        {
            if (page != Book.GetPageNo()) Press($"MarkTop_{page}");
            return Scenes.FindAll<SpriteRenderer>().Count(sprite => sprite.Object.Name == "Request");
        }
    }

    [Fact]
    public void AmongSideDishesTheOneIsMarkedThatIsAskedForBesideTheChosenDish()
    {
        const int WithAPair = 3, Pair = 2;
        AcceptFirstRequest();
        Cook(Steak, 70);
        Cook(RECIPE_NO_DEF._024, 70);
        OpenBook();
        Press($"Recipe{Steak}");
        Press("Combine");
        var (wanted, alone) = (Book.GetRecipeTabl_Combie()[1].m_eRecipe, Book.GetRecipeTabl_Combie()[2].m_eRecipe);
        Main.SetSaveNowQuest(WithAPair);
        for (int idx = 0; idx < Pair; idx++) Main.SetSaveSelectRecipeMain(idx, (int)alone);
        Main.SetSaveSelectRecipeMain(Pair, (int)wanted);
        Main.SetSaveSelectRecipeSub(Pair, (int)Steak);
        Press("Next page");
        Press("Previous page");

        Assert.NotNull(Scenes.Find($"Recipe{wanted}")!.Descendant("Request"));
        Assert.Null(Scenes.Find($"Recipe{alone}")!.Descendant("Request"));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void ARequestLeadsToItsDishWhateverIsChosen(int steps)
    {
        AcceptFirstRequest();
        const RECIPE_NO_DEF Second = RECIPE_NO_DEF._024;
        Cook(Steak, 70);
        Cook(Second, 70);
        OpenBook();
        Press($"Recipe{Steak}");
        foreach (string button in ((string[])["Combine", $"Recipe{Second}"])[..steps]) Press(button);
        Hand.Tap("Quests");
        Hand.WaitUntil(static () => Scenes.Find<Quest_Main>() != null);
        Hand.Wait(2);
        var row = Scenes.FindAll<Quest_Child>().First(static child => child.Dish is not (RECIPE_NO_DEF.NONE or Steak));
        int page = (Book.GetRecipeTabl().FindIndex(listed => listed.m_eRecipe == row.Dish) - 1) / 6;
        Hand.Tap(row.Button.Object);
        Settle();
        Assert.Equal((eCM_TYPE.PAGE00, page), (Book.IsCombiMode(), Book.GetPageNo()));
        Press($"Recipe{row.Dish}");
        Assert.Equal(row.Dish, Book.GetRecipeMain());
    }

    /// <summary>Between "Make" and the cooking the ingredients fly off, and the other buttons still listen.</summary>
    [Fact]
    public void ARequestChosenRightAfterMakeTakesThatBack()
    {
        AcceptFirstRequest();
        var recipe = OfferForItems(out var items);
        OpenBook();
        Press("Next page");
        Press($"Recipe{recipe}");
        Hand.Tap("Make");
        Hand.Tap("Quests");
        Answer(nameof(Quest_Child));
        Assert.Equal((eCM_TYPE.PAGE00, RECIPE_NO_DEF.NONE), (Book.IsCombiMode(), Book.GetRecipeMain()));
        Assert.All(items, static item => Assert.Equal(1, GET_SAVE_FOODON_COUNT(item)));
    }

    [Theory]
    [InlineData(Menu_RecipeResult.SceneName)]
    [InlineData(Menu_JissekiMenu.SceneName)]
    public void ClosingTheGameOnTheWayFromTheDishLosesNothingOfTheRequest(string scene)
    {
        RestartOnDisk();
        Launch.StartServices();
        Launch.Open(Menu_RecipeResult.SceneName);
        Main.SetSaveNowQuest(0);
        Main.SetSaveIsOrder(1);
        for (int idx = 0; idx < 3; idx++) Main.SetSaveSelectRecipeMain(idx, (int)Steak);
        SET_MM_PLAY_UNJUDGED();
        SET_NEW_PLAY_RECIPENO_MAIN(Steak);
        SET_NEW_PLAY_RECIPE_RESULT(RECIPE_RANK_DEF.GOOD);
        SET_NEW_QUEST_BROMGOCHISOU();
        if (scene != Scenes.Current)
        {
            ADD_SAVE_PLAY_RECIPEGOLD();
            SetMenuChoiceMode(MENUCHOICE_MODE.RESULT, MENUCHOICE_MODE.JISSEKI);
            Hand.WaitUntil(() => Scenes.Find<Menu_JissekiWindow>() != null);
        }
        int coins = GET_SAVE_PLAY_KELUCOIN();
        CLR_MM_FIRSTEVENT();
        WriteAtTheEnd();

        RestartOnDisk();
        Launch.StartServices();
        Assert.Equal([1, 1, 1], Enumerable.Range(0, 3).Select(Main.GetSaveClearCnt));
        Assert.Equal(coins + 3 + 10, GET_SAVE_PLAY_KELUCOIN());
        Assert.NotEqual(RECIPE_NO_DEF.NONE, Quest_Main.GetAfterPresentOn());
        Assert.True(Quest_Main_Ex.IsSaveQuestEx_Cnt());
    }

    [Fact]
    public void AnOlderSaveGetsItsPresentAtOnce()
    {
        AcceptFirstRequest();
        CLR_SAVE_QUEST_AFTER_MODE();
        var reward = GameSecret.Get_Quest_RecipeOpen();
        Assert.Equal([1, 1, 1], Enumerable.Range(0, 3).Select(ReturnFromCooking));
        Assert.True(keluGameInfo.IsRecipeOpenCntlEx(reward));
    }

    [Fact]
    public void AnOlderSaveGetsTheStickersOfAnExtraRequestAtOnceToo()
    {
        AcceptFirstRequest();
        CLR_SAVE_QUEST_AFTER_MODE();
        Quest_Main_Ex.SetSaveQuestEx_Go();
        Extra.SetSaveNowQuest(0);
        Extra.SetSaveIsOrder(1);
        foreach (int done in (int[])[0, 1]) Extra.SetSaveClearCnt(done, 9);
        Extra.SetSaveSelectRecipeMain(2, (int)Steak);
        int stickers = GameSecret_Item.GetSecretAllGet(SECRET_ITEM_CATEGORY.SEAL, true);
        SET_NEW_PLAY_RECIPENO_MAIN(Steak);
        Quest_Main.SetQuestClear();
        OpenUntil<Quest_Main_Ex>();
        Hand.WaitToSee("objModel");
        PassNotices();

        Assert.True(GameSecret_Item.GetSecretAllGet(SECRET_ITEM_CATEGORY.SEAL, true) > stickers);
        Assert.False(Quest_Main_Ex.IsSaveQuestEx_Go());
    }

    [Fact]
    public void TheNextRequestIsOnlyAcceptedWithItsOwnButton()
    {
        StartGame();
        Main.SetSaveNowQuest(0);
        Main.MakeQuestData();
        Main.RewindTo(1);
        OpenUntil<Quest_Main>();
        Assert.Equal((1, Quest_Main.eQUEST_STATUS.WAIT), (Main.GetSaveNowQuest(), Quest_Main.GetQuestStatus()));
        Answer("Accept");
        Assert.Equal(Quest_Main.eQUEST_STATUS.PLAY, Quest_Main.GetQuestStatus());
    }

    [Fact]
    public void ARequestPutOffWaitsBehindItsButtonUnchanged()
    {
        StartGame();
        OpenUntil<Quest_Main>();
        Hand.WaitToSee("Later");
        Hand.Wait(1.2f);
        Hand.Strike(Key.Back);
        Settle();
        var asked = Main.RecipesOf(0);
        Assert.Equal(Quest_Main.eQUEST_STATUS.WAIT, Quest_Main.GetQuestStatus());

        Hand.Tap("Quests");
        Answer("Accept");
        Hand.Tap("Quests");
        Answer("Button_Close");
        Assert.Equal((Quest_Main.eQUEST_STATUS.PLAY, asked), (Quest_Main.GetQuestStatus(), Main.RecipesOf(0)));
    }

    [Fact]
    public void AClickCountsAsSoonAsTheBoardStandsAndNoHintLiesOnIt()
    {
        AcceptFirstRequest();
        OpenBook();
        Hand.WaitUntil(() => Scenes.Find<task_TitleTag>() != null, 10);
        Hand.Wait(1);

        Hand.Tap("Quests");
        Hand.WaitUntil(() => Scenes.Find<Quest_Main>() != null, 1);
        Hand.Wait(0.6f);

        Assert.Null(Scenes.Find<task_TitleTag>());
        Hand.Tap("Button_Close");
        Hand.WaitUntil(() => Scenes.Find<Quest_Main>() == null, 1);
    }

    [Fact]
    public void AClickOnARequestOpensTheBookAtItsDish()
    {
        AcceptFirstRequest();
        OpenBook();
        var rows = Book.GetRecipeTabl();
        int place = rows.FindLastIndex(static row => row.m_eRecipe is > RECIPE_NO_DEF.NONE and < RECIPE_NO_DEF.MAX);
        Main.SetSaveSelectRecipeMain(0, (int)rows[place].m_eRecipe);
        Hand.Tap("Quests");
        Answer(nameof(Quest_Child));
        int page = (place - 1) / task_CombiPage.RECIPE_ONE_PAGE_MAX;
        Assert.NotEqual(0, page);
        Hand.WaitUntil(() => Book.GetPageNo_ProcEnd() == page);
    }

    [Fact]
    public void AfterMidnightTheButtonBringsThePresentThatWasPromisedForTomorrow()
    {
        AcceptFirstRequest();
        for (int idx = 0; idx < 3; idx++) ReturnFromCooking(idx);
        Clock = Clock.AddDays(1);
        Hand.Tap("Quests");
        for (int tries = 0; tries < 20 && !Hand.TryWaitUntil(() => Scenes.Find<task_GetPresent>() != null, 2); tries++)
            TapNothing();
        Assert.NotNull(Scenes.Find<task_GetPresent>());
    }

    [Fact]
    public void AFullStampCardPresentsItsDish()
    {
        AcceptFirstRequest();
        for (int day = 0; day < 7 && !LoginBonus_Main.IsCompleteReach(); day++)
        {
            Clock = Clock.AddDays(1);
            OpenBook();
        }

        Clock = Clock.AddDays(1);
        OpenUntil<task_GetPresent>();
        Assert.NotNull(Hand.WaitToSee("objModel").GetInTree<Menu_RecipeFood>());
        PassNotices();
    }

    [Fact]
    public void PromisedStickersArePicturedAsTheyAreHandedOver()
    {
        AcceptFirstRequest();
        var before = OpenStickers();
        SET_SAVE_QUEST_AFTER_PRESENT_SEAL(GameSecret_Item.GetSecret_SealAfter());
        Clock = Clock.AddDays(1);
        OpenUntil<task_GetPresent>();
        var sheet = Hand.WaitToSee("Diary_icon_seal_00");
        Assert.Equal(OpenStickers().Except(before),
            sheet.Children.ToArray().Select(static sticker => sticker.Get<SpriteRenderer>()!.Sprite));

        static List<Sprite> OpenStickers() => [.. Stickers.Sets.SelectMany(static (set, number) =>
            set.Take(GameSecret_Item.GetSecret(SECRET_ITEM_CATEGORY.SEAL, number)))];
    }

    [Fact]
    public void APromisedColourIsHandedOver()
    {
        const eTOOL_CHG_COLOR_DEF Knife = eTOOL_CHG_COLOR_DEF._HOUCHOU;
        AcceptFirstRequest();
        int colours = GameSecret_Item.GetItem_ToolColorMax(Knife);
        SET_SAVE_QUEST_AFTER_PRESENT_TOOL(Knife, colours);
        Clock = Clock.AddDays(1);
        OpenUntil<task_GetPresent>();
        PassNotices();
        Assert.Equal(colours + 1, GameSecret_Item.GetItem_ToolColorMax(Knife));
    }
}
