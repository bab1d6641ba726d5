/*
 * Checks that plays start, pause and end their recordings and can be replayed, using a sample
 * recorder in place of a real one. Attach starts the services, installs the recorder and switches
 * recording on in the save data, and has to run before a scene opens. It also fills _recorder,
 * which is null until then; PlayChallenge calls it first. The tests then compare the recorder's
 * counters and flags with the recording mark in the scene and the static thumbnail.
 */
namespace Kelu.Tests;

/// <summary>Plays that are recorded, from their beginning to the replay.</summary>
public sealed class RecordingWayTests : BetweenGamesTest
{
    SampleRecorder _recorder = null!;

    public static TheoryData<int> Seeds => [.. Monkey.Seeds(usual: [16, 30, 42])];

    [Fact]
    public void AChallengeIsRecordedAndReplayedOnItsResult()
    {
        // Set before the play begins, because the thumbnail's expected size follows from it: a
        // tenth of 1920 by 1080 is 192 by 108.
        World.WindowSize = (1920, 1080);
        PlayChallenge();
        Assert.Equal((1, true), (_recorder.Started, _recorder.IsRecording));
        Assert.Equal((192, 108), (task_Everyplay.m_texThumbnail!.Width, task_Everyplay.m_texThumbnail.Height));
        Play("MG016_EggCrack", stars: 3);
        WaitForReport();
        Hand.WaitUntil(static () => Scenes.Current == Result);

        Press("Replay");
        Hand.WaitUntil(static () => Scenes.Find(SampleRecorder.CloseButton) != null);
        // The replay raises Played but not Started, so watching does not count as a new recording.
        Assert.Equal((1, 1, false), (_recorder.Started, _recorder.Played, _recorder.IsRecording));
        Hand.TapWhenOffered(SampleRecorder.CloseButton);
        WaitForChoice(MENUCHOICE_MODE.CHALLENGE);
        Assert.Equal((null, null), (Scenes.Find<task_EveryplayRecMark>(), task_Everyplay.m_texThumbnail));
    }

    [Fact]
    public void AChallengeThatIsLeftIsNoLongerRecordedAndTheNextOneIs()
    {
        PlayChallenge();
        Hand.TapWhenOffered("Pause");
        Assert.True(_recorder.IsPaused);
        Hand.TapWhenOffered("Exit");
        WaitForChoice(MENUCHOICE_MODE.CHALLENGE);
        Hand.Wait(1);
        Assert.Equal((false, null), (_recorder.IsRecording, Scenes.Find<task_EveryplayRecMark>()));

        // Opened without another Attach, so the same recorder goes on counting and the second
        // challenge brings Started to 2.
        Launch.Open("MG016_EggCrack", new() { Mode = PlayMode.Challenge });
        WaitForPlay();
        Hand.Frames(2);
        Assert.Equal(2, _recorder.Started);
    }

    /// <summary>
    /// The number is one less than the recordings expected to have started by the end, so 2 stands
    /// for 3, while 0 expects none at all.
    /// </summary>
    [Theory]
    [InlineData(MENU_SelectChallenge.SceneName, 0)]
    [InlineData(Menu_FishingGame.SceneName, 2)]
    [InlineData("Gallery_Restaurant_Full", 2)]
    public void TheSettingsOpenOverEachScreenWhichThenGoesOn(string scene, int recordings)
    {
        Attach();
        keluSaveData.SET_SAVE_UDEDAMESHI_REBORN_OPEN(1);
        Launch.Open(scene);
        Hand.TapWhenOffered("RecordingSettings");
        Hand.TapWhenOffered("Voice");
        Hand.TapWhenOffered("OK");
        // The second visit is closed without a choice, and the voice setting confirmed before it
        // must still be there at the end.
        Hand.TapWhenOffered("RecordingSettings");
        Hand.TapWhenOffered("Button_Close");
        // Noted before the tap, so that the wait ends on whichever other scene follows.
        string screen = Scenes.Current;
        Hand.TapWhenOffered("Return");
        Hand.WaitUntil(() => Scenes.Current != screen);

        Assert.Equal(EVERY_PLAY_STATUS.MIK, keluSaveData.GET_SAVE_EVERYPLAY_STATUS());
        Assert.Equal((recordings > 0 ? recordings + 1 : 0, false), (_recorder.Started, _recorder.IsRecording));
    }

    /// <summary>
    /// Whatever is pressed beside the recording's boards, each visit can be left, and is then no longer recorded.
    /// </summary>
    [Theory, MemberData(nameof(Seeds)), Trait("Speed", "Slow")]
    public void AMonkeyRoamsAmongRecordings(int seed)
    {
        Attach();
        var monkey = new Monkey(new(seed), framesPerSecond: 30);
        var cook = new RecipePlayer(static (input, seconds) => World.Current.Step(input, seconds));
        Launch.Open(Menu_Combi.SceneName);
        MENUCHOICE_MODE[] screens = [MENUCHOICE_MODE.RESTAURANT, MENUCHOICE_MODE.FISHING_GAME, MENUCHOICE_MODE.CHALLENGE];
        foreach (var screen in screens)
        {
            _MenuSystem.SetMenuChoiceMode(MENUCHOICE_MODE.MN_COMBI, screen);
            for (int act = 0; act < 150 && !World.QuitRequested; act++) monkey.Act();
            // A quit ends the test without visiting the remaining screens, as there is no running
            // game left to lead back.
            if (World.QuitRequested) return;
            cook.GoToTheBook();
            Assert.Equal((false, null), (_recorder.IsRecording, Scenes.Find<task_EveryplayRecMark>()));
        }
    }

    void Attach()
    {
        Launch.StartServices();
        qzAchieveIF.Init(_MainSystem.GetObj_MainSystem());
        _recorder = SampleRecorder.Attach();
        keluSaveData.SET_SAVE_EVERYPLAY_ON(true);
        keluSaveData.SET_SAVE_EVERYPLAY_FIRST_EXP_FLAG_ON();
    }

    void PlayChallenge()
    {
        Attach();
        Launch.Open("MG016_EggCrack", new() { Mode = PlayMode.Challenge });
        WaitForPlay();
        // These frames let the play run a little after it begins, before the callers look at the
        // recorder.
        Hand.Frames(2);
    }
}
