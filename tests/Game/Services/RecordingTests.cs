using static Kelu.Game.EVERY_PLAY_STATUS;
using static Kelu.Game.keluSaveData;

namespace Kelu.Tests;

/// <summary>The recording's boards, with a service that records.</summary>
public sealed class RecordingTests : UiTest
{
    readonly SampleRecorder _recorder;

    public RecordingTests() => _recorder = SampleRecorder.Attach();

    /// <summary>What is saved, what is pressed and whether the microphone is allowed; then what is saved.</summary>
    public static TheoryData<bool, EVERY_PLAY_STATUS, string, bool, bool, EVERY_PLAY_STATUS> Choices => new()
    {
        { false, NONE, "Switch OK", true, true, NONE },
        { false, NONE, "Voice OK", true, true, MIK },
        { false, NONE, "Voice OK", false, false, NONE },
        { true, MIK, "VoiceAndFace OK", true, true, FACE },
        { true, MIK, "NoCommentary OK", true, true, NONE },
        { true, FACE, "Switch OK", true, false, NONE },
        { true, FACE, "Switch Button_Close", true, true, FACE },
        { true, MIK, "OK", true, true, MIK },
    };

    [Theory]
    [MemberData(nameof(Choices))]
    public void SettingsCountOnceTheyAreConfirmed(
        bool wasOn, EVERY_PLAY_STATUS before, string presses, bool isAllowed, bool isOn, EVERY_PLAY_STATUS after)
    {
        SET_SAVE_EVERYPLAY_ON(wasOn);
        SET_SAVE_EVERYPLAY_STATUS(before);
        _MenuSystem.CLR_MM_SAVE_ON();
        _recorder.AllowsMicrophone = isAllowed;
        var board = OpenSettings();
        foreach (string button in presses.Split(' ')) Hand.TapWhenOffered(button);
        Hand.WaitUntil(() => !board.CheckNowAnim());

        Assert.Equal((isOn, after), (GET_SAVE_EVERYPLAY_ON(), GET_SAVE_EVERYPLAY_STATUS()));
        Assert.Equal((wasOn, before) != (isOn, after), _MenuSystem.CHK_MM_SAVE_ON());
    }

    [Fact]
    public void NobodyWaitsForEverForAnAnswerAboutTheMicrophone()
    {
        _recorder.AllowsMicrophone = null;
        var board = OpenSettings();
        Hand.TapWhenOffered("Voice");
        Assert.False(HandOnButtons.IsOffered("OK"));
        Hand.Wait(60);
        Hand.TapWhenOffered("OK");
        Hand.WaitUntil(() => !board.CheckNowAnim());
        Assert.False(GET_SAVE_EVERYPLAY_ON());
    }

    [Fact]
    public void OnlyARecordingCanBeReplayedAndTheNextOneStartsAfterwards()
    {
        SET_SAVE_EVERYPLAY_ON(true);
        var visit = new VisitRecording(Page, FrontStage.Corner(Page, qzAnchor.Side.TopLeft));
        visit.ShowButtons(true);
        Hand.Wait(1);
        Hand.Tap("Replay");
        Hand.Wait(1);
        Assert.Equal((0, 0), (_recorder.Started, _recorder.Played));

        visit.Begin();
        Hand.Wait(1);
        Hand.Tap(Scenes.Find("Replay")!);
        Hand.Wait(1);
        Assert.Equal((2, 1, true), (_recorder.Started, _recorder.Played, _recorder.IsRecording));
        Assert.NotNull(Scenes.Find<task_EveryplayRecMark>());

        Hand.Tap(Scenes.Find("Replay")!);
        visit.End();
        Hand.Wait(1);
        Assert.Equal((null, false), (Scenes.Find<task_EveryplayRecMark>(), _recorder.IsRecording));
    }

    [Fact]
    public void NothingIsRecordedWhileThePlayerLooksAtTheSite()
    {
        SET_SAVE_EVERYPLAY_ON(true);
        var visit = new VisitRecording(Page, FrontStage.Corner(Page, qzAnchor.Side.TopLeft));
        visit.Begin();
        visit.ShowButtons(true);
        Hand.Wait(1);
        Hand.Tap("RecordingSite");
        World.SetFocus(false);
        Hand.Wait(5);
        Assert.True(_recorder.IsPaused);
        World.SetFocus(true);
        Hand.Wait(0.1f);
        Assert.False(_recorder.IsPaused);
    }

    [Theory]
    [InlineData(task_EveryplayButton_Board.TYPE_.TATE, true, 0)]
    [InlineData(task_EveryplayButton_Board.TYPE_.YOKO, false, 0)]
    [InlineData(task_EveryplayButton_Board.TYPE_.YOKO, true, 1)]
    public void WithoutAServiceOnlyTheLevelBoardLeadsToFilmsIfThereAreAny(
        task_EveryplayButton_Board.TYPE_ type, bool hasPages, int buttons)
    {
        PlayRecorder.Current = new();
        keluEveryPlay.SetRecordingSupported();
        if (hasPages) Servers.Current.Set("links", "http://localhost/");
        var board = task_EveryplayButton_Board.SetInit(Page, Vector3.Zero, type);
        board.SetStartFunc(null);
        Hand.Wait(1);
        Assert.Equal((buttons, false), (RecipePlayer.OfferedButtons.Count, board.CheckNowAnim()));
    }

    [Fact]
    public void AMarkIsOnTheScreenOnceAndNotBesideTheFaceCamera()
    {
        SetMark(isOn: false, NONE);
        SetMark(isOn: true, FACE);
        task_EveryplayRecMark.SetRecMark(task_EveryplayRecMark.Template, false, in_isChallenge: true);
        Assert.Empty(Scenes.FindAll<task_EveryplayRecMark>());
        SetMark(isOn: true, MIK);
        SetMark(isOn: true, MIK);
        Assert.Single(Scenes.FindAll<task_EveryplayRecMark>());

        static void SetMark(bool isOn, EVERY_PLAY_STATUS commentary)
        {
            SET_SAVE_EVERYPLAY_ON(isOn);
            SET_SAVE_EVERYPLAY_STATUS(commentary);
            task_EveryplayRecMark.SetRecMark(task_EveryplayRecMark.Template, false, in_isChallenge: false);
        }
    }

    task_EveryplayButton_Board OpenSettings()
    {
        var board = task_EveryplayButton_Board.SetInit(Page, Vector3.Zero, task_EveryplayButton_Board.TYPE_.TATE);
        board.SetStartFunc(keluFunc_Menu.ReadKelu_WhiteBoard());
        Hand.Wait(1);
        Hand.Tap(Scenes.Find("RecordingSettings")!);
        Hand.WaitUntil(board.CheckNowAnim);
        board.OpenSettings();
        return board;
    }
}
