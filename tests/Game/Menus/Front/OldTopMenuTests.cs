/*
 * Walks from the scene Menu_TopMenu to the modes it leads to, with saves and services prepared to
 * bring up its introductions, locks and announcements. Whatever a test needs is set up before
 * Open, which launches the scene and closes its greetings until Cook can be pressed. Tests that
 * ask what was remembered open the menu again or restart on disk.
 */
namespace Kelu.Tests;

public class OldTopMenuTests : FrontMenuTest
{
    const string Menu = "Menu_TopMenu";

    [Theory]
    [InlineData("Cook", false, Menu_Combi.SceneName)]
    [InlineData("Design", true, "Menu_SelectToolColor")]
    [InlineData("GamePark", true, MENU_GameHouse.SceneName)]
    [InlineData("Options", false, "Menu_OptMenu")]
    public void AModeIsIntroducedOnItsFirstVisitOnlyAndLeadsToItsScene(string button, bool isIntroduced, string scene)
    {
        Open();
        Press(button);
        // A mode with an introduction shows a pop-up first, and its OK leads on to the scene.
        if (isIntroduced) Press("OK");
        WaitFor(scene);

        if (!isIntroduced) return;
        Scenes.Open(Menu);
        WaitForMenu();
        // On the second visit the same press must lead straight to the scene, with no OK between.
        Press(button);
        WaitFor(scene);
    }

    [Fact]
    public void TheLockedRestaurantIsExplainedAndStaysLockedUntilThereIsADish()
    {
        Open();
        Press("Restaurant");
        Press("OK");
        // Pressed a second time to show that the explanation doesn't unlock the restaurant; the
        // menu must still be there afterwards.
        Press("Restaurant");
        Press("OK");
        Hand.Wait(1);
        Assert.Equal(Menu, Scenes.Current);
        Assert.True(IsOffered("Cook"));
    }

    [Fact]
    public void AVeryOldSaveFindsTheTheatersLockedUntilTheyAreExplained()
    {
        RestartOnDisk();
        SampleFilms.Attach();
        Launch.StartServices();
        // Marking the game park as known while the theaters are not gives the state of the old
        // save.
        keluSaveData.SET_TOPMENU_BUTTON_GAMEPARK();
        Open();
        Press("KeluMovies");
        Press("OK");
        Hand.Wait(1);
        Assert.Equal(Menu, Scenes.Current);

        Press("KeluMovies");
        Press("OK");
        WaitFor("Menu_MovieTheater");
        RestartOnDisk();
        Launch.StartServices();
        // Read after a restart, so the bit was saved. The recipe theater was never pressed and
        // must stay unmarked.
        Assert.True(keluSaveData.IS_TOPMENU_BUTTON_BIT(keluSaveData.TUTORIAL_SAVE_INDEX.KELUMOVIE));
        Assert.False(keluSaveData.IS_TOPMENU_BUTTON_BIT(keluSaveData.TUTORIAL_SAVE_INDEX.RECIPEMOVIE));
    }

    [Fact]
    public void WhoHasPlayedBeforeIsAskedToLogInAndThenFindsTheMenu()
    {
        RestartOnDisk();
        Launch.StartServices();
        // Writing a save and restarting makes the next start that of a returning player, who is
        // asked to log in.
        keluSaveData.memCardChkWrite();
        RestartOnDisk();
        SampleFriends.Attach();
        Launch.Open(Menu);
        Press("OK");
        Hand.WaitUntil(static () => keluFacebook.FB_IsLogin());
        // Boards and presents follow; some of them close at a tap anywhere.
        for (var tries = 0; !IsOffered("Cook") && tries < 90; tries++)
        {
            Hand.Wait(0.5f);
            if (!TapIfOffered("OK") && !TapIfOffered("Button_Close")) Hand.Tap(new Vector2(8, 8));
        }

        Assert.True(IsOffered("Cook"));
        Assert.Equal(1, keluSaveData.GET_SAVE_FB_LOGIN_KOKUCHI_CNT());
    }

    [Fact]
    public void TheContestIsAnnouncedOnceARunAndLeadsToItsGame()
    {
        Launch.StartServices();
        SampleContest.Begin();
        Open();
        Assert.True(_MenuSystem.GET_MM_EVENTCHALLENGE_KOKUCHIONE());

        // Opening the menu has already set the flag for this run, so it is cleared to have the
        // announcement come again.
        _MenuSystem.CLR_MM_EVENTCHALLENGE_KOKUCHIONE();
        Scenes.Open(Menu);
        Press("OK");
        WaitFor(MENU_SelectChallenge.SceneName);
        Assert.Equal(SampleContest.Row, _MenuSystem.GET_MENU_PAGE_NO_EX(5));
    }

    [Fact]
    public void FriendsSwapRecipesWhereTheyMay()
    {
        Launch.StartServices();
        SampleFriends.AttachLoggedIn();
        SwapGallery.Configure(FB_RENTAL_LIMIT_MODE.ALL);
        Open();
        Press("Rental");
        WaitFor(MENU_Rental.SceneName);
    }

    void Open()
    {
        Launch.Open(Menu);
        WaitForMenu();
    }

    /// <summary>Closes whatever greets the player.</summary>
    void WaitForMenu()
    {
        // Gives up quietly after 30 rounds of half a second; if Cook is still not offered, the
        // test fails at its next step.
        for (var tries = 0; !IsOffered("Cook") && tries < 30; tries++)
        {
            Hand.Wait(0.5f);
            TapIfOffered("Button_Close");
        }
    }

    /// <summary>Taps at once: a greeting may leave by itself while the hand waits for it to rest.</summary>
    bool TapIfOffered(string button)
    {
        if (!IsOffered(button)) return false;
        Hand.Tap(Scenes.Find(button)!);
        return true;
    }
}
