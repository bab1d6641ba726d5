/*
 * Runs the shared course of a mini-game, from its first hook to the report, mostly on a `Probe`
 * that notes its hooks and whose fields set limit, grade, intro and end. `Open` registers the
 * probe as a scene in a restarted world and launches it; a test then acts through `Hand` and
 * `World` and reads static state such as `State` and `IsPaused`. The probe ends when its
 * `MainFunc` sees `IsDone` or that the time is up. `OpenChallenge` adds the scores on which the
 * offer of more time depends, and `Tireless` is a player who never stops tapping.
 */
using static Kelu.Game._GameMainCommon;

namespace Kelu.Tests;

/// <summary>The frame of the mini-games, tried on a game that only notes what it is told.</summary>
public class RunnerTests : MiniGameTest
{
    const string Scene = "MG_Probe";

    static bool IsTimeUp => IsGameStatusCheck(GAME_STATUS_CHECK_.TIME_END);

    [Fact]
    public void HooksComeInOrderAndTheIntroHoldsTheCountDown()
    {
        var game = Open(new() { HasIntro = true });
        // While `PreMainFunc` returns false the state must not move on, however long one waits.
        Hand.Wait(5);
        Assert.Equal(MG_STATE_DEF.MG_SELECT_END, State);

        game.HasIntro = false;
        WaitForReport();
        // Another scene is opened before the calls are compared, so that the hook for leaving,
        // `Release`, is among them.
        Scenes.Open(MG_Soon.SceneName);

        Assert.Equal(["Load", "InitSet", "StartSet", "PreMainFunc", "JustStart", "MainFunc", "ResultSet", "EndWait", "Release"],
            game.Calls);
    }

    [Fact]
    public void AGameThatIsLeftInItsIntroDoesNotHoldUpTheNext()
    {
        Open(new() { HasIntro = true });
        Hand.Wait(2);

        Launch.Open(MG_Soon.SceneName);
        WaitForPlay();
        Hand.Frames(3);
        // One tap is to end this second game, which it can do only if the intro left behind no
        // longer holds anything up.
        Hand.Tap(Screen.Middle);

        Assert.Equal(MG_STATE_DEF.END, State);
    }

    [Fact]
    public void AGameThatIsLeftWhileItRunsHandsNothingOn()
    {
        Open();
        WaitForPlay();

        Launch.Open("MG654_RecycleBox");
        Hand.Frames(2);

        Assert.True(State < MG_STATE_DEF.START);
        Assert.True(_MenuSystem.GET_CHALLENGE_GAME_HOUSE());
    }

    [Fact]
    public void ClockAndPauseButtonStayBetweenTheCoversOfAVeryWideScreen()
    {
        Restart(settings => settings with { WindowSize = (1500, 640) });
        Launch.Open("MG657_SmallNumTouch");
        WaitForPlay();

        var clock = TimeSystem.getWorldPos();
        // Half of 1136 is 568, the farthest the button may be from the middle, though half of this
        // window is 750. At a width of 1136 the clock must then be where it was.
        Assert.InRange(MathF.Abs(clock.X), 480, 520);
        Assert.InRange(MathF.Abs(_GameSystem.GetAnchor()!.Position.X), 540, 568);

        World.WindowSize = (1136, 640);
        Hand.Frames(2);
        Assert.Equal(clock.X, TimeSystem.getWorldPos().X, tolerance: 1);
    }

    /// <summary>
    /// The probe's limit is 120 frames. EASY doubles it to 240 in a recipe, but makes it 150 in the
    /// dojo and leaves it at 120 in a challenge; NORMAL gives 120 * 1.25 = 150.
    /// </summary>
    [Theory]
    [InlineData(MG_RANK_DEF.EASY, PlayMode.Recipe, 240)]
    [InlineData(MG_RANK_DEF.NORMAL, PlayMode.Recipe, 150)]
    [InlineData(MG_RANK_DEF.HARD, PlayMode.Practice, 120)]
    [InlineData(MG_RANK_DEF.EASY, PlayMode.Dojo, 150)]
    [InlineData(MG_RANK_DEF.EASY, PlayMode.Challenge, 120)]
    public void TheTimeIsUpAfterTheLimitOfTheDifficulty(MG_RANK_DEF difficulty, PlayMode mode, int frames)
    {
        Open(choice: new() { Difficulty = difficulty, Mode = mode });
        WaitForPlay();

        Assert.InRange(FramesUntil(() => IsTimeUp), frames, frames + 5);
        WaitForReport();
    }

    [Fact]
    public void AHoldDelaysTheTimeUpButNotForEver()
    {
        Open();
        WaitForPlay();
        SetTimeEndNGTimingCntOne();
        Hand.WaitUntil(TimeSystem.isLimitEnd);

        // The limit has been reached already, and the hold is not lifted by the test. About 3600
        // more frames, a minute at 60 a second, pass before the game is ended by force, which is
        // logged.
        Assert.InRange(FramesUntil(() => State != MG_STATE_DEF.RUN), 3595, 3605);
        AssertLogged("Forced End");
    }

    [Fact]
    public void WhatIsUnderWayWhenTheTimeRunsOutStillCounts()
    {
        Launch.Open("MG_Sample");
        WaitForPlay();
        var game = Scenes.Find<Kelu.MiniGames.Sample.Sample_Main>()!;
        // The tap falls into the last fiftieth of the time, so that what it starts is still going
        // on when the limit comes.
        Hand.WaitUntil(() => Scenes.Find<MoveClock>()?.Used > 0.98f);
        Hand.Tap(game.Ripe[0]);
        Hand.WaitUntil(() => State != MG_STATE_DEF.RUN);

        Assert.Equal((1, true), (game.Done, game.IsWaitingForTap));
    }

    [Fact]
    public void AVeryEasyClockStandsStill()
    {
        Open();
        keluGameInfo.SET_MG_RANK_VERYEASY();
        WaitForPlay();

        // Ten seconds are 600 frames at 60 a second, far beyond the probe's limit of 120 even when
        // doubled.
        Assert.False(Hand.TryWaitUntil(() => IsTimeUp, 10));
    }

    [Fact]
    public void TimeThatIsWonBackIsShownAndNeverMoreThanWasUsed()
    {
        Open();
        WaitForPlay();
        Hand.Frames(50);

        var popUp = task_PushAddTime.EntryEx(Resources.Template(task_PushAddTime.TemplatePath)!, null, 100)!;

        // 100 frames are 1.67 seconds and shown as 1.6, cut off and not rounded. Only about 50 had
        // been used, so no more come back: some 150 are left, where all 100 would have made it
        // 200.
        Assert.Equal("1.6", popUp.Object.GetInTree<qzFontText>()!.GetText());
        Assert.InRange(FramesUntil(() => IsTimeUp), 149, 153);
        // The variable still holds its reference, so this is true only through the type's own
        // `==`, for a pop-up that has gone. `Assert.Null` would look at the reference and fail.
        Assert.True(popUp == null);
    }

    [Fact]
    public void ButtonKeyAndLostFocusPauseAgainAndAgain()
    {
        // The long limit keeps the time from running out during four rounds of pausing.
        Open(new() { Limit = 6000 });
        WaitForPlay();
        Action[] ways =
            [() => Hand.Tap("Pause"), () => Hand.Strike(Key.Back), () => World.SetFocus(false), () => Hand.Tap("Pause")];

        foreach (var pause in ways)
        {
            pause();
            Hand.Frames(2);
            Assert.True(IsPaused);
            Assert.Null(Scenes.Find("Exit"));

            PressOnPauseBoard("Resume");
            Assert.False(IsPaused);
            Hand.Wait(0.5f);
        }
    }

    /// <summary>The game might take it for an answer. What is still held when the board has gone is meant for the game.</summary>
    [Fact]
    public void TheSecondClickOfADoubleClickThatResumesIsNotTheGames()
    {
        Open(new() { Limit = 6000 });
        WaitForPlay();
        Hand.Strike(Key.Back);
        PressOnPauseBoard("Resume");
        Assert.False(IsPaused);

        Hand.Wait(0.1f);
        Hand.Press(Screen.Middle);
        // The press comes 0.1 seconds after the resume and is hidden from the game. It isn't
        // lifted, and half a second after the resume the same press is seen.
        Assert.False(qzInput.IsTpDat());
        Hand.Wait(0.4f);
        Assert.True(qzInput.IsTpDat());
    }

    [Fact]
    public void WhoLeavesTheWindowRightAfterResumingFindsTheGamePaused()
    {
        Open(new() { Limit = 6000 });
        WaitForPlay();
        World.SetFocus(false);
        Hand.Frames(2);
        World.SetFocus(true);
        PressOnPauseBoard("Resume");
        Assert.False(IsPaused);

        // No frame passes between the resume and this second loss of focus, which must not be
        // swallowed because the first was just dealt with.
        World.SetFocus(false);

        Hand.WaitUntil(() => IsPaused, 1);
        World.SetFocus(true);
        PressOnPauseBoard("Resume");
        // Once the focus is back and the board answered, no pause that was still pending may
        // follow.
        Assert.False(Hand.TryWaitUntil(() => IsPaused, 1));
    }

    /// <summary>It takes a few seconds until a game has come, and then it would run without them.</summary>
    [Fact]
    public void WhoLeavesTheWindowBeforeTheGameIsThereFindsItPaused()
    {
        // The focus is lost before there is a game to pause, and no further change of focus comes
        // later. The loss has to be remembered until the game runs.
        World.SetFocus(false);
        Launch.Open("MG001_Burn");

        Hand.WaitUntil(() => IsPaused, 10);
    }

    [Theory]
    [InlineData("focus")]
    [InlineData("key")]
    [InlineData("button")]
    public void APauseWaitsUntilTheCurtainIsOutOfTheWay(string askedBy)
    {
        Open();
        WaitForPlay();
        _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
        if (askedBy == "focus") World.SetFocus(false);
        else if (askedBy == "key") Hand.Strike(Key.Back);
        else Hand.Tap("Pause");
        Hand.WaitUntil(() => _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.CLOSE);
        _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);

        // The request was made while the curtain was closing. When the pause comes at last, the
        // curtain must have opened completely, whichever way it was asked for.
        Hand.WaitUntil(() => IsPaused);

        Assert.Equal(CURTAIN_MODE.OPEN, _MenuSystem.GET_CURTAIN_STATUS());
    }

    [Fact]
    public void AGameThatEndsAsItIsPausedStillGetsItsResult()
    {
        var game = Open();
        WaitForPlay();
        Hand.Strike(Key.Back);
        Assert.True(IsPaused);

        // Nobody has pressed "Resume" at this point, and the report must come all the same.
        game.IsDone = true;

        WaitForReport();
    }

    /// <summary>
    /// The probe's own grade is BAD. With tries the counter decides alone: 4 of 4 is GOOD with an
    /// empty bar, 0 of 4 is BAD_ZERO with a full one. Without tries the bar does, so 66 gives
    /// NORMAL and 32 BAD_ZERO.
    /// </summary>
    [Theory]
    [InlineData(4, 4, 0, MINIGAMESCORE.GOOD)]
    [InlineData(3, 4, 100, MINIGAMESCORE.NORMAL)]
    [InlineData(1, 3, 100, MINIGAMESCORE.BAD)]
    [InlineData(0, 4, 100, MINIGAMESCORE.BAD_ZERO)]
    [InlineData(0, 0, 66, MINIGAMESCORE.NORMAL)]
    [InlineData(0, 0, 32, MINIGAMESCORE.BAD_ZERO)]
    public void TheCounterAndThenTheNormaBarOverruleTheGamesGrade(int successes, int tries, int percent, MINIGAMESCORE grade)
    {
        Open();
        WaitForPlay();
        MG_Count.Load(null);
        Hand.Frames();
        MG_Count.SetInit(tries);
        Hand.Wait(0.5f);
        for (int i = 0; i < successes; i++) MG_Count.plusMgCnt();
        MG_Meter.LoadMgMeterBarComponent(null).Set(percent, 0);

        WaitForReport();

        Assert.Equal(grade, keluGameInfo.GET_GAME_SCORE());
    }

    [Fact]
    public void ACameraAndAKitchenThatComeAlongEndUpAsTheGamesOwnWould()
    {
        Open();
        WaitForPlay();
        var direct = SceneCameras.Main!.Object.Position;
        // This restarts the world and begins in another scene. The probe's scene is then opened
        // without a restart, so that camera and kitchen come along from there; the camera must end
        // up where a direct start put it, and no second kitchen may appear.
        Open(scene: MG_Soon.SceneName);
        Hand.Frames(5);
        var kitchen = keluKitchen.Get_GameObj();

        qzModel_CameraMain.Set_MoveCamera(true);
        Scenes.Open(Scene);
        WaitForPlay();

        Assert.True(Vector3.Distance(direct, SceneCameras.Main!.Object.Position) < 0.01f);
        Assert.Same(kitchen, Assert.Single(Scenes.FindAll<keluKitchen>()).Object);
    }

    [Fact]
    public void TheEndBoardWaitsForTheBonus()
    {
        var game = Open();
        WaitForPlay();
        SetBouns();
        game.IsDone = true;

        Hand.WaitUntil(() => Scenes.Find<MG_End>() != null);

        // The end board exists by now, so a bonus that is still there would mean that the two
        // overlap.
        Assert.Null(Scenes.Find<MG_Bonus>());
    }

    /// <summary>
    /// Only GOOD is praised, and not in a challenge, where it reads like NORMAL. An end by KOGE
    /// turns the words for NORMAL into those for BAD_ZERO.
    /// </summary>
    [Theory]
    [InlineData(MINIGAMESCORE.GOOD, false, PlayMode.Recipe, "Well done!")]
    [InlineData(MINIGAMESCORE.NORMAL, false, PlayMode.Recipe, "That's all!")]
    [InlineData(MINIGAMESCORE.NORMAL, true, PlayMode.Recipe, "Never mind!")]
    [InlineData(MINIGAMESCORE.BAD_ZERO, false, PlayMode.Practice, "Never mind!")]
    [InlineData(MINIGAMESCORE.GOOD, false, PlayMode.Challenge, "That's all!")]
    public void TheEndBoardPraisesOrComforts(MINIGAMESCORE grade, bool isBurnt, PlayMode mode, string words)
    {
        var game = Open(new() { Grade = grade }, new() { Mode = mode });
        WaitForPlay();
        // The condition has to be set before `IsDone`, which lets the game end on its next
        // `MainFunc`.
        if (isBurnt) keluGameInfo.SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.KOGE);
        game.IsDone = true;

        Assert.Equal(words, Hand.WaitToSee("EndBoard/qzFontText").Get<qzFontText>()!.GetText());
    }

    [Fact]
    public void TheResultOfASkillTestShowsTheScore()
    {
        Open(new() { HasScore = true }, new() { Mode = PlayMode.Challenge });

        WaitForReport();

        Assert.True(Scenes.Find<MG_NumberScore>()!.Object.ActiveInTree);
    }

    [Theory]
    [InlineData(90, "So close!")]
    [InlineData(101, "New record!")]
    public void TheOfferOfMoreTimeKnowsARecord(int score, string words)
    {
        OpenChallenge(weeklyBest: 100, score);

        Hand.WaitToSee("Quit");

        Assert.StartsWith(words, Scenes.Find<PopUp_PreTimeEnd>()!.Question.GetText());
    }

    /// <summary>
    /// The offer begins at 70 percent of the week's best: 70 of 100 gets it, 69 doesn't. With a
    /// best of 0 there is none to come close to, and no offer.
    /// </summary>
    [Theory]
    [InlineData(100, 70, true)]
    [InlineData(100, 69, false)]
    [InlineData(0, 70, false)]
    public void MoreTimeIsOfferedCloseToTheWeeksBest(int weeklyBest, int score, bool isOffered)
    {
        OpenChallenge(weeklyBest, score);

        // Waiting for either outcome keeps the rows without an offer from hanging. An offer that
        // is made has to be refused before the report can come.
        Hand.WaitUntil(() => IsPaused || State != MG_STATE_DEF.RUN);
        Assert.Equal(isOffered, IsGameStatusCheck(GAME_STATUS_CHECK_.PRE_TIME_END_STOP));
        if (isOffered) Hand.TapUntil("Quit", () => !IsPaused);

        WaitForReport();
    }

    [Fact]
    public void AContinueGivesTenSecondsOnceAndBringsThePauseButtonBack()
    {
        const int Coins = 50;
        OpenChallenge(weeklyBest: 100, score: 90, limit: 900);
        keluSaveData.SET_SAVE_PLAY_KELUCOIN(Coins);

        Hand.WaitToSee("Quit");
        var offer = Scenes.Find<task_PopUp_PreTimeEnd>()!;
        Hand.TapUntil("CoinButton", offer.CheckRetry);
        Hand.WaitUntil(() => Scenes.Find<MG_CountDown>() != null);
        Hand.WaitUntil(() => !IsPaused);
        float resumedAt = Time.Now;
        PressOnPauseBoard("Pause");
        Assert.True(IsPaused);
        PressOnPauseBoard("Resume");

        Hand.WaitUntil(() => State != MG_STATE_DEF.RUN);
        Assert.InRange(Time.Now - resumedAt, 9.9f, 10.2f);
        // The purse is unchanged, so this continue must not cost any coins.
        Assert.Equal(Coins, keluSaveData.GET_SAVE_PLAY_KELUCOIN());
    }

    [Fact]
    public void OneShortFrameDoesNotStretchTheSecondCountDown()
    {
        OpenChallenge(weeklyBest: 100, score: 90, limit: 900);
        Hand.WaitToSee("Quit");
        Hand.TapUntil("CoinButton", Scenes.Find<task_PopUp_PreTimeEnd>()!.CheckRetry);
        // At 500 a second a frame lasts 2 milliseconds. The count-down begins in such a frame,
        // goes on at 60 a second and must still be over within 3 seconds.
        Hand.FramesPerSecond = 500;
        Hand.WaitUntil(() => Scenes.Find<MG_CountDown>() != null);

        Hand.FramesPerSecond = 60;
        Hand.WaitUntil(() => !IsPaused, 3);
    }

    /// <summary>The finger that was down when the time ran out lay where a button is now.</summary>
    [Fact]
    public void TheBackKeyRefusesTheOffer()
    {
        OpenChallenge(weeklyBest: 100, score: 90);
        Hand.WaitToSee("Quit");
        // The first offer only tells where "Quit" lies. In the second game the finger is down on
        // that place before the button appears, and is lifted half a second after; the Back key
        // then has to end the pause.
        var quit = Hand.PlaceOf(Scenes.Find("Quit")!);

        OpenChallenge(weeklyBest: 100, score: 90);
        Hand.Press(quit);
        Hand.WaitToSee("Quit");
        Hand.Wait(0.5f);
        Hand.Release();
        Hand.Strike(Key.Back);

        Hand.WaitUntil(() => !IsPaused, 2);
        WaitForReport();
    }

    [Fact]
    public void WhoLeavesTheWindowDuringTheOfferFindsTheGamePaused()
    {
        OpenChallenge(weeklyBest: 100, score: 90, limit: 900);
        Hand.WaitToSee("Quit");
        World.SetFocus(false);
        Hand.Frames(2);
        World.SetFocus(true);
        Hand.TapUntil("CoinButton", Scenes.Find<task_PopUp_PreTimeEnd>()!.CheckRetry);

        // The focus was lost and regained while the offer already held the game. That loss still
        // counts after the continue, and brings up the pause board.
        Hand.WaitUntil(() => Scenes.Find("Resume") != null);
        PressOnPauseBoard("Resume");
        Assert.False(IsPaused);
    }

    [Fact]
    public void AChallengeInWhichTouchesWinTimeEndsForItsPlayer()
    {
        Open(new() { TimeWonByATouch = 60 }, new() { Mode = PlayMode.Challenge });

        new Tireless().PlayThrough(stars: 3, World.Step);

        // Each frame with a touch asks for 60 frames more, and the player touches without end. The
        // time won must therefore be limited, so that the challenge is over after 100 to 150
        // seconds.
        Assert.InRange(Time.Now, 100, 150);
        WaitForReport();
    }

    Probe Open(Probe? game = null, PlayChoice? choice = null, string scene = Scene)
    {
        game ??= new();
        // The factory hands out the same probe whenever the scene is built, so the caller can go
        // on changing and reading the one it gets back.
        RestartWith(catalogue => catalogue.Scene(Scene,
            () => new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO, new(3, 2, 1), 45, 130).Add(game)));
        Launch.Open(scene, choice);
        return game;
    }

    void OpenChallenge(int weeklyBest, int score, int limit = 120)
    {
        Open(new() { Limit = limit }, new() { Mode = PlayMode.Challenge });
        // The best is stored under the number of the current game, so the scene must have been
        // launched before.
        keluGameInfo.SetChallengWeeklyScore(keluGameInfo.MG_GET_GAMENUM(), weeklyBest);
        keluGameInfo.SET_CHALLENGE_SCORE(score);
        WaitForPlay();
    }

    long FramesUntil(Func<bool> condition)
    {
        long start = Time.Frame;
        // The wait needs room for the longest case, the 3600 frames of a hold, which are 60
        // seconds.
        Hand.WaitUntil(condition, 100);
        return Time.Frame - start;
    }

    /// <summary>
    /// Its fields are read while it runs, so a test may change `HasIntro` or `IsDone` midway.
    /// </summary>
    sealed class Probe : MiniGame
    {
        public int Limit = 120, TimeWonByATouch;
        public bool HasIntro, HasScore, IsDone;
        public MINIGAMESCORE Grade = MINIGAMESCORE.BAD;

        public List<string> Calls { get; } = [];

        protected override void Load() => Note();
        protected override void JustStart() => Note();
        protected override void EndWait() => Note();
        protected override void Release() => Note();

        protected override void InitSet()
        {
            Note();
            if (HasScore) MG_NumberScore.LoadAndEntry(m_objMainParent2D);
        }

        protected override void StartSet()
        {
            Note();
            TimeSystem.setLimit(Limit);
        }

        protected override bool PreMainFunc()
        {
            Note();
            return !HasIntro;
        }

        protected override void MainFunc()
        {
            Note();
            if (TimeWonByATouch > 0 && Input.Touches.Length > 0) MoveClock.AddTimeEx(TimeWonByATouch);
            if (IsDone || IsTimeUp) GameEndInit();
        }

        protected override void ResultSet()
        {
            Note();
            GameResult(Grade);
        }

        void Note([System.Runtime.CompilerServices.CallerMemberName] string hook = "")
        {
            // Hooks that come every frame are noted once per run: `MainFunc` a hundred times in a
            // row is one entry, but would be another if a different hook came between.
            if (Calls.LastOrDefault() != hook) Calls.Add(hook);
        }
    }

    sealed class Tireless : MiniGamePlayer
    {
        /// <summary>
        /// The class name is needed, since `Scene` alone would mean this property itself and
        /// recurse.
        /// </summary>
        public override string Scene => RunnerTests.Scene;

        protected override void Play()
        {
            while (true) Hand.Tap(Screen.Middle);
        }
    }
}
