/*
 * Covers how the game moves between scenes. MenuHistoryTests checks the list of callers that
 * SetMenuChoiceMode keeps and SetMenuChoiceMode_Return uses to find the way back. SceneSwitchTests
 * checks the change itself, which happens either in one go or in two steps: LoadMenuChoiceMode
 * prepares the scene and RunMenuChoiceMode then shows it. The two ways differ in what they leave
 * behind: the full change drops the camera and uses up the wish to save, the prepared one keeps
 * both.
 */
using static Kelu.Game.MENUCHOICE_MODE;

namespace Kelu.Tests;

public class MenuHistoryTests : GameTest
{
    /// <summary>
    /// MAX marks the end of the history, and 20 merely bounds the search.
    /// </summary>
    static MENUCHOICE_MODE[] History =>
        [.. Enumerable.Range(0, 20).Select(_MenuSystem.GET_MENU_MODE_CALLME).TakeWhile(choice => choice != MAX)];

    [Fact]
    public void ASceneThatIsVisitedAgainCutsTheHistoryBack()
    {
        Walk(TITLE, MAIN, MN_COMBI, MGSELECT_SCENE, GO_GAME);
        // The history holds the scenes that called, so the last target is missing. MGSELECT_SCENE
        // is entered as MGSELECT.
        Assert.Equal([NONE, TITLE, MAIN, MN_COMBI, MGSELECT], History);

        // MAIN calls again, so what came after it is dropped.
        Walk(MAIN, OPTION);

        Assert.Equal([NONE, TITLE, MAIN], History);
    }

    /// <summary>
    /// In the second case OPTION was called by MAIN and later by the language screen; the first
    /// caller counts, or the two would send the player to and fro. Without an earlier caller, the
    /// fallback TITLE is used.
    /// </summary>
    [Theory]
    [InlineData(OPTION, MAIN, new[] { TITLE, MAIN, OPTION })]
    [InlineData(OPTION, MAIN, new[] { TITLE, MAIN, OPTION, SELECT_LANGUAGE, OPTION })]
    [InlineData(OPTION, TITLE, new MENUCHOICE_MODE[0])]
    [InlineData(OPTION, TITLE, new[] { OPTION, SELECT_LANGUAGE, OPTION })]
    public void GoingBackLeadsToTheSceneThatFirstCalled(MENUCHOICE_MODE me, MENUCHOICE_MODE target, MENUCHOICE_MODE[] way)
    {
        Walk(way);

        _MenuSystem.SetMenuChoiceMode_Return(me, TITLE);

        Assert.Equal(target, _MenuSystem.GET_MENU_CHOICE_MODE());
    }

    static void Walk(params MENUCHOICE_MODE[] way)
    {
        // Each choice is paired with its successor, so an empty way makes no change.
        foreach (var (from, to) in way.Zip(way.Skip(1))) _MenuSystem.SetMenuChoiceMode(from, to);
    }
}

public class SceneSwitchTests : GameTest
{
    // No real scene stands in for these: the switcher alone is under test.
    const MENUCHOICE_MODE Target = DEBUG_KANSEIZU_VIEWER;

    public SceneSwitchTests()
    {
        RestartWith(catalogue =>
        {
            if (!catalogue.HasScene(_MenuSystem.SceneOf(Target))) catalogue.Scene(_MenuSystem.SceneOf(Target), () => { });
        });
        // Saves go to the test's own folder, where a test can look for the file.
        Restart(settings => settings with { DataFolder = TemporaryFolder });
        Launch.StartServices();
        SceneCameras.BuildMain(Vector3.Zero, Vector3.Zero, 100);
        _ = new SceneObject("Old");
        // The two ways of changing scenes are told apart by whether this wish is still there
        // afterwards.
        _MenuSystem.SET_MM_SAVE_ON();
    }

    [Theory]
    [InlineData(TITLE_CANVAS, false)]
    [InlineData(TITLE_CANVAS, true)]
    [InlineData(GO_GAME_SCENE, false)]
    [InlineData(GO_GAME, true)]
    public void ASceneThatCannotBeBuiltLeadsBackToTheTopMenu(MENUCHOICE_MODE target, bool isLoadedInAdvance)
    {
        const string Game = "MG_Sample";
        var catalogue = new Catalogue();
        // Registers the game's content class by class except for two, so that the scenes below can
        // be given builders that throw.
        foreach (var type in GameContent.Rules.Append(typeof(Art.Kitchen).Assembly).SelectMany(static part => part.GetTypes()))
            if (type.IsAssignableTo(typeof(IContent)) && !type.IsAbstract && type.Name is not ("OldTitleScene" or "SampleScene"))
                ((IContent)Activator.CreateInstance(type, nonPublic: true)!).Register(catalogue);
        foreach (string scene in (string[])[_MenuSystem.SceneOf(TITLE_CANVAS), Game])
            catalogue.Scene(scene, static () => throw new InvalidOperationException("torn"));
        Restart(settings => settings with { Catalogue = catalogue });
        Launch.Open("Menu_OptMenu");
        keluGameInfo.getGameInfo().m_strGameLevel = Game;
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(3);
        // The fee of 2 is held while the game is being opened. As the game never starts it must be
        // returned, and 3 + 2 gives the 5 coins checked below.
        PlayFee.Hold(static () => keluSaveData.ADD_SAVE_PLAY_KELUCOIN(2));

        // The failure can come while the scene is prepared or during the change, and both must end
        // at the top menu.
        if (isLoadedInAdvance)
        {
            _MenuSystem.LoadMenuChoiceMode(OPTION, target);
            _MenuSystem.RunMenuChoiceMode(OPTION, target);
        }
        else
        {
            _MenuSystem.SetMenuChoiceMode(OPTION, target);
        }
        // The curtains must open again too, or the player would be left in front of a closed
        // screen.
        Hand.WaitUntil(static () => Scenes.Current == _MenuSystem.SceneOf(MAIN) && Curtains.IsOpen);
        Assert.Equal(5, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
        AssertLogged("torn");
    }

    [Fact]
    public void AFullChangeClearsCallsBackAndSaves()
    {
        var called = new List<string>();
        _MenuSystem.SetBeforeSceneChangeClearCallBack(_ =>
        {
            called.Add($"before, camera {qzModel_CameraMain.s_objCamera != null}");
            // The second callback is set from within the first, which must not make it run early
            // or get lost.
            _MenuSystem.SetAfterSceneChangeClearCallBack(
                _ => called.Add($"after, camera {qzModel_CameraMain.s_objCamera != null}"));
        });

        // Two changes but one call of each callback: they are forgotten once they have run.
        for (int change = 0; change < 2; change++)
        {
            _MenuSystem.SetMenuChoiceMode(MAIN, Target);
            Hand.WaitUntil(() => !_MenuSystem.IS_MENU_SELECT_FLG());
        }

        Assert.Equal(["before, camera True", "after, camera False"], called);
        Assert.Null(Scenes.Find("Old"));
        Assert.Equal(MENU_MODE_DEF.DEBUG_R, keluGameInfo.GET_MENU_MODE());
        Assert.False(_MenuSystem.CHK_MM_SAVE_ON());
        // A file in the folder proves that the save was written, not just that the flag was
        // cleared.
        Assert.NotEmpty(Directory.GetFiles(TemporaryFolder));
    }

    [Fact]
    public void APreloadedChangeWaitsForItsCueAndKeepsTheCameraAndTheWishToSave()
    {
        _MenuSystem.LoadMenuChoiceMode(MAIN, Target);
        Hand.Frames(20);
        // Loading alone must leave the old scene standing, even after 20 frames.
        Assert.NotNull(Scenes.Find("Old"));

        _MenuSystem.RunMenuChoiceMode(MAIN, Target);
        Hand.Frames(5);

        Assert.Equal(_MenuSystem.SceneOf(Target), Scenes.Current);
        Assert.True(qzModel_CameraMain.s_objCamera != null && _MenuSystem.CHK_MM_SAVE_ON());
    }
}
