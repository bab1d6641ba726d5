/*
 * Drives the top menu with simulated presses and checks which scene, button list or quit state
 * results. Most tests start with BootToTopMenu, press objects by name and then wait for a scene or
 * object, so a press relies on the wait before it having finished. The menu has two button lists:
 * More leads to the second, Close or the back key returns to the first. The last test leaves the
 * menu aside and builds a movie thumbnail straight from a template.
 */
namespace Kelu.Tests;

public class TopMenuTests : FrontMenuTest
{
    [Theory]
    [InlineData(false, "Cook", "Menu_Combi")]
    [InlineData(false, "Village", "Menu_HappyFarm")]
    [InlineData(false, "GamePark", "Menu_GameHouse")]
    [InlineData(true, "Store", "Menu_ItemStore")]
    [InlineData(true, "Design", "Menu_SelectToolColor")]
    [InlineData(true, "Options", "Menu_OptMenu")]
    public void AButtonLeadsToItsSceneOrRestsWhileThereIsNone(bool inSubMenu, string button, string scene)
    {
        BootToTopMenu();
        if (inSubMenu) Press("More");
        Press(button);

        // Running out of the 8 seconds is a valid result, because a button whose scene does not
        // exist must leave the player where he is.
        bool arrived = Hand.TryWaitUntil(() => Scenes.Current != "Menu_TopMenu2", seconds: 8);

        // For Cook this expects Menu_Combi if that scene exists and Menu_TopMenu2 otherwise, so
        // the same row holds in both cases.
        Assert.Equal(Scenes.Exists(scene) ? scene : "Menu_TopMenu2", Scenes.Current);
        // When nothing opened, the menu must still answer: Close has to bring Cook back from the
        // second list, More has to bring up Options from the first.
        if (!arrived) Press(inSubMenu ? "Close" : "More");
        if (!arrived) Hand.WaitToSee(inSubMenu ? "Cook" : "Options");
    }

    [Fact]
    public void TheGameHouseIsNewUntilItsFirstVisitEvenWithoutAContest()
    {
        BootToTopMenu();
        Assert.True(Menu_TopMenu2.IsNew_GamePark());
        Press("GamePark");
        WaitFor(MENU_GameHouse.SceneName);
        Hand.Wait(2);
        // The visit may put up a window, which would have to be closed before Return; the wait
        // above gives it time to appear.
        if (IsOffered("Button_Close")) Press("Button_Close");
        Press("Return");
        WaitFor("Menu_TopMenu2");
        Assert.False(Menu_TopMenu2.IsNew_GamePark());

        // The visit has to be remembered on disk, so the flag is read again after a restart,
        // without opening the menu.
        RestartOnDisk();
        Launch.StartServices();
        Assert.False(Menu_TopMenu2.IsNew_GamePark());
    }

    [Fact]
    public void TheOptionsOpenTheSoundBoardAndReturnToTheListThatWasLeft()
    {
        BootToTopMenu();
        Press("More");
        Press("Options");
        WaitFor("Menu_OptMenu");
        Press("Volume");
        Hand.Wait(1);
        Assert.NotNull(Scenes.Find("OptionsScreen")!.GetInTree<SoundSetting_Main>());
        Hand.Strike(Key.Back);
        Hand.Wait(1);

        Press("Return");
        WaitFor("Menu_TopMenu2");
        // Options belongs to the second list, so seeing it without pressing More proves that the
        // menu came back on the list that was left.
        Hand.WaitToSee("Options");
    }

    [Fact]
    public void DraggingTheLanguagesChoosesNoneAndReturningKeepsTheOldOne()
    {
        Launch.Open("Menu_SelectLanguage");
        WaitFor("Menu_SelectLanguage");
        var row = Hand.PlaceOf(Hand.WaitToSee("GERMAN"));
        // The swipe starts on the GERMAN row itself. The row has to follow by more than 30 of the
        // 60 units, while its p_KetteiObj stays inactive, so a drag does not count as a choice.
        Hand.Swipe(row, row + new Vector2(0, 60), seconds: 1);
        Hand.Wait(1);
        Assert.True(Hand.PlaceOf(Scenes.Find("GERMAN")!).Y > row.Y + 30);
        Assert.False(Scenes.Find("GERMAN")!.Get<task_SelectOneLangage>()!.p_KetteiObj.Active);

        Press("Down");
        Press("PORTUGUESE");
        Press("Return");
        WaitFor("Menu_OptMenu");
        // PORTUGUESE was pressed but the scene was left by Return, which must not apply the
        // pressed row.
        Assert.Equal(LANGUAGE_CODE.ENGLISH, qzLanguage.GetSysLanguage());
    }

    [Fact]
    public void TheBannerLeadsToTheWeeklyContest()
    {
        Launch.StartServices();
        // The ranking address and the running contest are set before the menu opens, so that
        // Featured has a contest to lead to.
        Servers.Current.Set("ranking", "http://localhost/");
        SampleContest.Begin();
        Launch.Open("Menu_TopMenu2");
        Press("Featured");
        WaitFor(MENU_GameHouse.SceneName);
    }

    [Theory]
    [InlineData("Answer0", true)]
    [InlineData("Answer1", false)]
    public void TheBackKeyAsksWhetherToQuit(string answer, bool quits)
    {
        BootToTopMenu();
        Hand.Wait(0.5f);
        Hand.Strike(Key.Back);
        Press(answer);
        // A fixed wait serves both rows: for Answer1 nothing may happen, so there is no change to
        // wait for.
        Hand.Wait(1);

        Assert.Equal(quits, World.QuitRequested);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("Options")]
    [InlineData("Store")]
    public void TheBackKeyClosesTheSecondListFirstAlsoAfterAVisit(string? visited)
    {
        BootToTopMenu();
        Press("More");
        if (visited != null)
        {
            Press(visited);
            Hand.WaitUntil(static () => Scenes.Current != "Menu_TopMenu2");
            // Back is struck once Return is on offer; struck earlier it could go to a board in
            // front of the scene instead.
            Hand.PassBoards(static () => HandOnButtons.IsOffered("Return"));
            Hand.Strike(Key.Back);
            WaitFor("Menu_TopMenu2");
        }
        // The second list must be showing in all three rows, after More alone as well as after
        // coming back from a visit, where More is not pressed again.
        Hand.WaitToSee("Options");
        Hand.Wait(0.5f);
        // The first Back may do no more than close the second list, which the return of More
        // shows. The next one raises the question that Answer0 settles by quitting.
        Hand.Strike(Key.Back);
        Hand.WaitToSee("More");
        Hand.Wait(0.5f);
        Hand.Strike(Key.Back);
        Press("Answer0");
        Hand.WaitUntil(() => World.QuitRequested);
    }

    [Fact]
    public void ASpecialMovieIsFramedInTheColourOfItsSeason()
    {
        Launch.StartServices();
        var list = SceneObject.Template(MovieThumbnails.KeluList).Get<Menu_MovieTheater_task_Kelu>()!;
        var parent = Ui.Group(null, "Screen");
        // With false the special movies that are due are really opened, not merely looked for,
        // before the thumbnail is built.
        Menu_MovieTheater_task_Kelu.checkOpenSpecialMovie(false);

        // Special movies are counted in negative numbers here; -2 has to be the one framed for
        // KOKUCHI_VALENTINE.
        var thumbnail = list.entryThumbObjSp(parent, Vector3.Zero, Vector3.One, -2);

        var season = Board_Common.GetBoardColor(Board_Common.BOARD_COL_DEF.KOKUCHI_VALENTINE);
        // The frame shows the season's head colour after Harmony.Face, so comparing with the raw
        // m_colHead would not do.
        Assert.Equal(Harmony.Face(season.m_colHead), thumbnail.Child("waku_00")!.Get<SpriteRenderer>()!.Color);
    }
}
