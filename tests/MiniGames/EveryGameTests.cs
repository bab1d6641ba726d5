/*
 * Runs whole games and checks what must hold whichever game it is: that it can be won, ends,
 * stands a pause and leaves nothing behind. The properties at the top turn the scenes of
 * GameContent.Players, narrowed by an environment variable, into test cases. A test opens its
 * scene through Launch and lets that scene's player play, often through Play, whose beforeFrame
 * callback is the place to look on, press keys or break off. Score games are judged by points and
 * cooking steps by stars. Tests that compare separate runs call Restart before each, because game,
 * score and clock are reached through statics.
 */
using static Kelu.Game.MG_RANK_DEF;

namespace Kelu.Tests;

/// <summary>
/// What every mini-game must stand. A game joins by having a scene and a player; <c>./test MG001</c> runs one game's cases.
/// </summary>
public partial class EveryGameTests : MiniGameTest
{
    /// <summary>Parts of scene names, divided by commas. Without it all games are tested.</summary>
    const string OnlyVariable = "KELU_GAMES";

    const float LongestPlay = 600;

    /// <summary>How many times as many points show a difference in skill.</summary>
    const float Clearly = 1.15f;

    /// <summary>By their rules a charge is still judged, a berry eaten or a fridge closed when the time is up.</summary>
    static readonly string[] GamesThatFinishWhatHasBegun = ["MG118_PutFridge", "MG305_PutOut", "MG628_FeedBird"];

    /// <summary>What chance may leave of a score.</summary>
    const float WithLessLuck = 0.6f;

    static readonly string ChallengeMenu = _MenuSystem.SceneOf(MENUCHOICE_MODE.CHALLENGE)!;

    static readonly MG_RANK_DEF[] Difficulties = [EASY, NORMAL, HARD];

    public static TheoryData<string> Games => [.. ChosenGames];

    public static TheoryData<string> Steps => [.. CookingGames];

    public static TheoryData<string> ScoreGames => [.. ChosenGames.Where(Launch.IsScoreGame)];

    /// <summary>
    /// A scene with two variants gives six cases, one for each pair of variant and difficulty.
    /// </summary>
    public static TheoryData<string, int, MG_RANK_DEF> Variants =>
    [
        .. from scene in CookingGames
           from variant in VariantsOf(scene)
           from difficulty in Difficulties
           select (scene, variant, difficulty),
    ];

    public static TheoryData<string, int> EachVariant =>
        [.. from scene in ChosenGames from variant in VariantsOf(scene) select (scene, variant)];

    public static TheoryData<string, int> StepVariants =>
        [.. from scene in CookingGames from variant in VariantsOf(scene) select (scene, variant)];

    /// <summary>
    /// Leaves out the scenes whose player gives a reason why copying the guides can't be enough.
    /// </summary>
    public static TheoryData<string, int> CopiedVariants =>
    [
        .. from scene in CookingGames
           where GameContent.PlayerOf(scene)!.WhyCopyingIsNotEnough == null
           from variant in VariantsOf(scene)
           select (scene, variant),
    ];

    /// <summary>
    /// Aims of 0, 1 and 2 stars, where the player says that it can earn exactly so few in that
    /// variant; three stars are the aim of other tests.
    /// </summary>
    public static TheoryData<string, int, int> LowerAims =>
    [
        .. from scene in CookingGames
           from variant in VariantsOf(scene)
           from stars in Enumerable.Range(0, 3)
           where GameContent.PlayerOf(scene)!.CanEarn(stars, variant)
           select (scene, variant, stars),
    ];

    public static TheoryData<string, int, int> Monkeys =>
    [
        .. from scene in ChosenGames
           from variant in VariantsOf(scene)
           from seed in Monkey.Seeds(usual: [1])
           select (scene, variant, seed),
    ];

    /// <summary>
    /// The usual seed is the variant's own number, so variants of one scene don't share the same
    /// shaky hand.
    /// </summary>
    public static TheoryData<string, int, int> Hands =>
    [
        .. from scene in CookingGames
           from variant in VariantsOf(scene)
           from seed in Monkey.Seeds(usual: [variant])
           select (scene, variant, seed),
    ];

    /// <summary>
    /// A negative number from the table means that the game is not among the challenges, so it
    /// gives no case.
    /// </summary>
    public static TheoryData<string, int> Challenges =>
    [
        .. from scene in ChosenGames
           where keluChallenge_Tbl.GetTblNo(Launch.GameOf(scene)) >= 0
           from seed in Monkey.Seeds(usual: [1])
           select (scene, seed),
    ];

    /// <summary>Cooking steps that are also played for points.</summary>
    public static TheoryData<string> SkillTests =>
        [.. CookingGames.Where(static scene => keluChallenge_Tbl.GetTblNo(Launch.GameOf(scene)) >= 0)];

    /// <summary>
    /// Each entry is scene, frames per second, width and height, in the order of the test's
    /// parameters: a slow wide window, a fast large one and a square one.
    /// </summary>
    public static TheoryData<string, int, int, int> Machines =>
        [.. ChosenGames.SelectMany(scene => new[] { (scene, 30, 2520, 1080), (scene, 144, 3840, 2160), (scene, 60, 1000, 1000) })];

    static IEnumerable<string> ChosenGames
    {
        get
        {
            // A scene is chosen if its name contains any of the words, so "MG29" takes both MG295
            // and MG297. Upper and lower case differ, and spaces after a comma are not trimmed.
            string[] words = (Environment.GetEnvironmentVariable(OnlyVariable) ?? "").Split(',');
            return GameContent.Players.Select(player => player.Scene).Where(scene => words.Any(scene.Contains));
        }
    }

    /// <summary>The others are only played for points.</summary>
    static IEnumerable<string> CookingGames => ChosenGames.Where(scene => !Launch.IsScoreGame(scene));

    /// <summary>
    /// Compares two ordered lists, so a scene without a player, a player without a scene and a
    /// second player for one scene all fail. It reads GameContent.Players itself, and a narrowed
    /// choice of games doesn't change it.
    /// </summary>
    [Fact]
    public void EveryGameHasOnePlayer() => Assert.Equal(
        GameContent.Catalogue.SceneNames.Where(Launch.IsMiniGame).Except([MG_Soon.SceneName]),
        GameContent.Players.Select(player => player.Scene).Order(StringComparer.Ordinal));

    [Theory(SkipTestWithoutData = true), MemberData(nameof(Games))]
    public void IsWonAndGoesOnToTheResult(string scene)
    {
        Launch.Open(scene);
        var listener = new SuccessListener();

        Assert.Equal(3, Play(scene, stars: 3, beforeFrame: _ => listener.HearFrame()));
        Assert.Empty(listener.Faults());
        // Must come before the report is awaited, as it looks at the scene in which the game has
        // just ended. Score games make no dish.
        if (!Launch.IsScoreGame(scene)) MustEndBeforeDish(scene);
        WaitForReport();
        // The first MAX_BGM sources are passed over. A looping sound in a later one that still
        // plays at the report has not been stopped by its game.
        Assert.DoesNotContain(Scenes.FindAll<SoundSource>().Skip(SoundManager.MAX_BGM),
            source => source.IsPlaying && source.Loop);
    }

    [Theory(SkipTestWithoutData = true), MemberData(nameof(Variants)), Trait("Speed", "Slow")]
    public void IsWonInEveryVariantAndDifficulty(string scene, int variant, MG_RANK_DEF difficulty)
    {
        Launch.Open(scene, new() { Variant = variant, Difficulty = difficulty });
        var pouring = new PouringWatch();
        var swipes = new SwipeWatch();

        // The watches look on only at NORMAL; at the other two difficulties the callback is null
        // and their lists of faults stay empty.
        Assert.Equal(3, Play(scene, stars: 3, beforeFrame: difficulty == NORMAL ? _ => SeeFrame() : null));
        Assert.Empty(pouring.Faults);
        Assert.Empty(swipes.Faults);
        WaitForReport();

        void SeeFrame()
        {
            pouring.SeeFrame();
            swipes.SeeFrame();
        }
    }

    /// <summary>What the caption says during the count-down is what the player must then do.</summary>
    [Theory(SkipTestWithoutData = true), MemberData(nameof(EachVariant)), Trait("Speed", "Slow")]
    public void OpensWithACaptionThatHolds(string scene, int variant)
    {
        Launch.Open(scene, new() { Variant = variant });
        // A game without a caption object has nothing to hold to and passes here.
        if (Scenes.AllObjects().Find(item => item.Name == "Caption") is not { } caption) return;

        Hand.WaitUntil(() => State == MG_STATE_DEF.START);
        Hand.Wait(0.5f);
        string? opening = Shown();
        WaitForPlay();
        Hand.Wait(1);
        // Only an opening caption is held to its word; if none was shown in the count-down, one
        // may appear later.
        if (opening != null) Assert.Equal(opening, Shown());

        // SingleOrDefault throws when two tips are active at once, so this also checks that
        // captions don't overlap.
        string? Shown() => caption.Children.ToArray().SingleOrDefault(tip => tip.Active)?.Name;
    }

    /// <summary>From the first moment in which a hand or an arrow is seen, doing what it shows is right.</summary>
    [Theory(SkipTestWithoutData = true), MemberData(nameof(Games)), Trait("Speed", "Slow")]
    public void GuidesKeepTheirWord(string scene)
    {
        TolerateManySounds();

        // The probe gets Open as a function so that it can begin the game anew as often as it
        // needs to, from a fresh state.
        var faults = new GuideProbe(Open, () => GameContent.PlayerOf(scene)!).FindFaults();
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        void Open()
        {
            Restart();
            Launch.Open(scene, new() { Difficulty = EASY });
        }
    }

    /// <summary>In one manner or another, as the captions suggest.</summary>
    [Theory(SkipTestWithoutData = true), MemberData(nameof(CopiedVariants)), Trait("Speed", "Slow")]
    public void WhoOnlyCopiesTheGuidesGetsAStarOnEasy(string scene, int variant)
    {
        TolerateManySounds();
        // One manner that earns a star is enough, and the search ends there. Each manner starts
        // after a Restart, so no star is left over from the one before.
        Assert.Contains(Enum.GetValues<CopycatManner>(), manner =>
        {
            Restart();
            Launch.Open(scene, new() { Variant = variant, Difficulty = EASY });
            new Copycat(manner).PlayThrough(3, new OrdinaryHand(World.Step).RunFrame);
            return keluGameInfo.GET_GAME_SCORE().Stars() > 0;
        });
    }

    [Theory(SkipTestWithoutData = true), MemberData(nameof(Hands)), Trait("Speed", "Slow")]
    public void AnOrdinaryHandGetsTwoStarsOnEasy(string scene, int variant, int seed)
    {
        Launch.Open(scene, new() { Variant = variant, Difficulty = EASY });

        int stars = Play(scene, stars: 3, ordinaryHand: seed, beforeFrame: _ => HandsMustNotComeFromNowhere());

        // An excuse has to be earned. Below two stars it turns the failure into a skip, and
        // without one the test fails; with two stars or more an excuse is itself a failure, so
        // that none stays after the game has become easier.
        string? excuse = GameContent.PlayerOf(scene)!.WhyTooHardForAnOrdinaryHand(variant);
        Assert.SkipWhen(stars < 2 && excuse != null, excuse ?? "");
        Assert.True(stars >= 2, $"It gets {stars}.");
        Assert.True(excuse == null, $"It gets {stars}, so the player need not say: {excuse}");
    }

    [Theory(SkipTestWithoutData = true), MemberData(nameof(StepVariants)), Trait("Speed", "Slow")]
    public void WhoFirstClicksInsteadOfDraggingIsNotPunished(string scene, int variant)
    {
        Launch.Open(scene, new() { Variant = variant, Difficulty = EASY });

        // FirstClicks stands between the player and World.Step and changes the input on its way.
        // All three stars are still expected, so the clicks may cost nothing.
        GameContent.PlayerOf(scene)!.PlayThrough(3, new FirstClicks(World.Step).RunFrame);

        Assert.Equal(3, keluGameInfo.GET_GAME_SCORE().Stars());
    }

    [Theory(SkipTestWithoutData = true), MemberData(nameof(Challenges)), Trait("Speed", "Slow")]
    public void AChallengeTellsSkillFromLuck(string scene, int seed)
    {
        int good = ScoreOf(player => player.PlayThrough(3, World.Step));
        int ordinary = ScoreOf(player =>
        {
            player.IsOrdinary = true;
            player.PlayThrough(3, new OrdinaryHand(World.Step, seed).RunFrame);
        });
        int monkey = ScoreOf(_ => TouchAnywhere(new(seed)));

        // Both gaps must be wide. If touching anywhere scores 100 and an ordinary hand 120, the
        // good player needs more than about 138.
        Assert.True(
            good > Clearly * ordinary && ordinary > Clearly * monkey,
            $"A good player scores {good}, an ordinary one {ordinary}, and touching anywhere {monkey}.");

        int ScoreOf(Action<MiniGamePlayer> play)
        {
            Restart();
            Launch.Open(scene, new() { Mode = PlayMode.Challenge });
            // TouchAnywhere goes on only while the state is RUN, so without this wait it would end
            // before its first touch.
            WaitForPlay();
            play(GameContent.PlayerOf(scene)!);
            // Read before the report is awaited, so that the number is the one with which play
            // ended.
            int score = keluGameInfo.GET_CHALLENGE_SCORE();
            WaitForReport();
            return score;
        }
    }

    /// <summary>As if a minute lasted five, in which most games get to their highest level.</summary>
    [Theory(SkipTestWithoutData = true), MemberData(nameof(ScoreGames)), Trait("Speed", "Slow")]
    public void ALongPlayDoesNotGrow(string scene)
    {
        const int Parts = 5, FramesOfAPart = 3600;
        int[] mostObjects = new int[Parts];
        int frames = 0;
        Launch.Open(scene, new() { Mode = PlayMode.Challenge });
        WaitForPlay();
        // The limit is 36000 for the 18000 frames that are run, so the clock shouldn't end the
        // game before RunFrame does.
        TimeSystem.setLimit(2 * Parts * FramesOfAPart);

        var player = GameContent.PlayerOf(scene)!;
        player.LongestChallenge = float.PositiveInfinity;
        // The exception is the planned end. A player that returns earlier throws nothing and so
        // fails the test.
        Assert.Throws<OperationCanceledException>(() => player.PlayThrough(3, RunFrame));

        // The last minute is held against the second, so what a game sets up in its first doesn't
        // count as growth. With 200 objects in the second, the fifth must stay below about 230.
        Assert.True(
            mostObjects[^1] < Clearly * mostObjects[1],
            $"In one minute after another there are up to {string.Join(", ", mostObjects)} objects.");

        void RunFrame(FrameInput input, float seconds)
        {
            World.Step(input, seconds);
            // The exception comes as soon as the count reaches 18000, so the highest frame seen
            // here is 17999 and the part stays within 0 to 4.
            int part = frames / FramesOfAPart;
            if (frames % 30 == 0) mostObjects[part] = Math.Max(mostObjects[part], Scenes.AllObjects().Count);
            if (++frames == Parts * FramesOfAPart) throw new OperationCanceledException();
        }
    }

    [Theory(SkipTestWithoutData = true), MemberData(nameof(LowerAims)), Trait("Speed", "Slow")]
    public void MistakesCostStars(string scene, int variant, int stars)
    {
        Launch.Open(scene, new() { Variant = variant });

        // The number must be met exactly: a player that aims at one star and gets two fails as
        // well.
        Assert.Equal(stars, Play(scene, stars, beforeFrame: _ => MarksMustHideNothing()));
        MustLookBurntWhereItBurnt();
        WaitForReport();
    }

    [Theory(SkipTestWithoutData = true), MemberData(nameof(Machines)), Trait("Speed", "Slow")]
    public void IsWonAtAnyFrameRateAndWindowSize(string scene, int framesPerSecond, int width, int height)
    {
        // The window's size is a setting of the start, so it has to be given before the scene is
        // opened.
        Restart(settings => settings with { WindowSize = (width, height) });
        Launch.Open(scene);

        Assert.Equal(3, Play(scene, stars: 3, framesPerSecond, beforeFrame: MustSeeWhatItTouches));
    }

    [Theory(SkipTestWithoutData = true), MemberData(nameof(Games)), Trait("Speed", "Slow")]
    public void EndsByItselfWithoutATouch(string scene)
    {
        Launch.Open(scene, new() { Difficulty = HARD });

        // Compares by the order of the states, so any state from END onwards will do.
        Hand.WaitUntil(static () => State >= MG_STATE_DEF.END, LongestPlay);
        Hand.Wait(0.3f);
        // The short wait before lets guides vanish; one that still shows would ask for something
        // after the end.
        Assert.Empty(GuidesInSight.Shown);
        WaitForReport();

        // Holds in both directions: a game that earns points by itself must say so, and one that
        // says so must earn some. A cooking step may get any grade but GOOD.
        if (Launch.IsScoreGame(scene))
            Assert.Equal(GameContent.PlayerOf(scene)!.EarnsByWatching, keluGameInfo.GET_CHALLENGE_SCORE() > 0);
        else Assert.NotEqual(MINIGAMESCORE.GOOD, keluGameInfo.GET_GAME_SCORE());
    }

    [Theory(SkipTestWithoutData = true), MemberData(nameof(Monkeys)), Trait("Speed", "Slow")]
    public void EndsWhenAMonkeyTakesOver(string scene, int variant, int seed)
    {
        const int MostFramesOfThePlayer = 1200, MostActs = 5000;
        // Gives each pair its own series: seed 1 with variant 2 makes 102. The monkey goes on with
        // the same dice, so one more draw before it changes what it does.
        var dice = new Random(100 * seed + variant);
        // The player has between 0 and 1199 frames; at 0 it is stopped before its first.
        int framesLeft = dice.Next(MostFramesOfThePlayer);
        var monkey = new Monkey(dice, framesPerSecond: 60);
        TolerateManySounds();
        MakeSureOfAMenuFor(scene);
        Launch.Open(scene, new() { Variant = variant });
        WaitForPlay();

        try
        {
            // Breaking off by exception is the way out of a player in mid-move. If the game is won
            // first, nothing is thrown and the monkey never acts.
            Play(scene, stars: 3, beforeFrame: _ =>
            {
                if (--framesLeft < 0) throw new OperationCanceledException();
            });
        }
        catch (OperationCanceledException)
        {
            // The count is limited so that a game which never leaves RUN fails at the wait below
            // instead of holding up the run.
            for (int acts = 0; acts < MostActs && State == MG_STATE_DEF.RUN; acts++) monkey.Act();
        }

        Hand.WaitUntil(() => Scenes.Current != scene);
    }

    [Theory(SkipTestWithoutData = true), MemberData(nameof(Games)), Trait("Speed", "Slow")]
    public void StandsStillInAPauseAndIsWonAfterIt(string scene)
    {
        bool hasPaused = false;
        Launch.Open(scene);
        WaitForPlay();
        // Half a second of play comes first, so that the pause falls into a game in motion.
        float pauseAt = Time.Now + 0.5f;

        Assert.Equal(3, Play(scene, stars: 3, beforeFrame: PauseOnce));
        Assert.True(hasPaused, "The player never lifts its finger.");

        void PauseOnce(FrameInput input)
        {
            // Waits for a frame without a finger, since the pause is worked by the same hand. A
            // player that never lets go leaves hasPaused false, which the test reports.
            if (hasPaused || input.Fingers.Count > 0 || Time.Now < pauseAt) return;
            var clock = Scenes.Find<MoveClock>()!;
            hasPaused = true;
            Hand.Strike(Key.Back);
            // Lets the pause board arrive before the first look. The clock and the poses are then
            // compared over five seconds.
            Hand.Wait(1);
            var before = (clock.Used, Poses());
            Hand.Wait(5);
            Assert.Equal(before, (clock.Used, Poses()));
            Hand.Tap("Resume");
        }
    }

    /// <summary>The back key pauses the game and goes on with it, while the finger rests where it is.</summary>
    [Theory(SkipTestWithoutData = true), MemberData(nameof(Games)), Trait("Speed", "Slow")]
    public void WhatIsHeldStaysHeldThroughPauses(string scene)
    {
        const int HeldFramesToAPause = 25, FramesOfAPause = 40;
        int heldFrames = 0, pauses = 0;
        if (Launch.IsScoreGame(scene))
        {
            int undisturbed = PlayForPoints(static _ => { });
            // Pauses may cost points by chance, but not many: with 100 undisturbed, at least 60
            // are needed. There is no upper bound.
            Assert.InRange(PlayForPoints(PauseAndGoOn), WithLessLuck * undisturbed, float.MaxValue);
        }
        else
        {
            Launch.Open(scene);
            Assert.Equal(3, Play(scene, stars: 3, beforeFrame: PauseAndGoOn));
        }
        Assert.True(pauses > 0, "There was no pause.");

        void PauseAndGoOn(FrameInput input)
        {
            // The key added below goes out with the frame that follows this call, so the pause is
            // seen here one call later.
            if (IsPaused)
            {
                for (int i = 0; i < FramesOfAPause; i++) World.Step(input);
                // The finger stays in the input throughout. The key is down for one frame and up
                // for the next, so that the game goes on and a later press is a new one.
                input.Keys.Add(Key.Back);
                World.Step(input);
                input.Keys.Clear();
                World.Step(input);
                Assert.False(IsPaused);
                pauses++;
            }
            input.Keys.Clear();
            // Counts only frames with a finger down and presses in the 2nd, 27th, 52nd and so on,
            // so the finger has already been down for a frame.
            if (input.Fingers.Count > 0 && heldFrames++ % HeldFramesToAPause == 1) input.Keys.Add(Key.Back);
        }

        int PlayForPoints(Action<FrameInput> beforeFrame)
        {
            Restart();
            TolerateManySounds();
            Launch.Open(scene, new() { Mode = PlayMode.Challenge });
            Play(scene, stars: 3, beforeFrame: beforeFrame);
            return keluGameInfo.GET_CHALLENGE_SCORE();
        }
    }

    /// <summary>Letting go would begin something that holds the end back.</summary>
    [Theory(SkipTestWithoutData = true), MemberData(nameof(Games)), Trait("Speed", "Slow")]
    public void TheEndOfTheTimeIsNotTakenForLettingGo(string scene)
    {
        const int Moments = 4, HeldFramesToTheNext = 97, FirstHeldFrames = 11, FramesToRest = 4, FramesToSee = 4;
        Assert.SkipWhen(GamesThatFinishWhatHasBegun.Contains(scene), "It may go on.");
        for (int moment = 0; moment < Moments; moment++)
        {
            // The four moments come after 11, 108, 205 and 302 held frames.
            int heldFrames = FirstHeldFrames + moment * HeldFramesToTheNext;
            Restart();
            TolerateManySounds();
            Launch.Open(scene, new() { Mode = Launch.IsScoreGame(scene) ? PlayMode.Challenge : PlayMode.Recipe });
            Play(scene, stars: 3, beforeFrame: input =>
            {
                // The counter falls only in held frames of a running game and meets 0 once;
                // afterwards it is negative and the callback does nothing.
                if (State != MG_STATE_DEF.RUN || input.Fingers.Count == 0 || --heldFrames != 0) return;
                // The finger rests first, so that the frames after the clock's end differ from
                // these in the time alone.
                for (int i = 0; i < FramesToRest; i++) World.Step(input);
                MoveClock.EndClock();
                bool canEnd = _GameMainCommon.CheckTimeEndTiming();
                for (int i = 0; i < FramesToSee; i++) World.Step(input);
                // Fails only if the game could have ended when the time ran out, yet four frames
                // later still runs and can't end any more. That is what a release would cause if
                // the game read one into the end.
                Assert.True(!canEnd || State != MG_STATE_DEF.RUN || _GameMainCommon.CheckTimeEndTiming(), $"In moment {moment}.");
            });
        }
    }

    [Theory(SkipTestWithoutData = true), MemberData(nameof(ScoreGames)), Trait("Speed", "Slow")]
    public void AnOfferOfMoreTimeIsNotTakenForLettingGo(string scene)
    {
        const int HeldFramesToTheOffer = 60;
        int heldFrames = 0;
        bool wasOffered = false;
        TolerateManySounds();
        Launch.Open(scene, new() { Mode = PlayMode.Challenge });
        keluGameInfo.SetChallengWeeklyScore(keluGameInfo.MG_GET_GAMENUM(), 1);
        Play(scene, stars: 3, beforeFrame: input =>
        {
            if (State != MG_STATE_DEF.RUN || input.Fingers.Count == 0 || wasOffered
                || ++heldFrames < HeldFramesToTheOffer) return;
            // Without points there would be nothing to lose, so the comparison waits for a score
            // above zero.
            if (keluGameInfo.GET_CHALLENGE_SCORE() == 0) return;
            wasOffered = true;
            // Takes the whole limit off the clock at once. The finger stays down in the frames
            // that follow, until the offer pauses the game.
            MoveClock.AddTimeEx(-TimeSystem.getLimit());
            while (!IsPaused) World.Step(input);

            // What has just arrived may be seen a frame later.
            World.Step(input);
            World.Step(input);
            var before = Standing();
            Hand.WaitToSee("Quit");
            Hand.TapUntil("CoinButton", Scenes.Find<task_PopUp_PreTimeEnd>()!.CheckRetry);
            Hand.WaitUntil(static () => !IsPaused);
            // Score and combo must be as they were; a release read into the offer could change
            // either.
            Assert.Equal(before, Standing());
        });
        Assert.True(wasOffered);

        static (int, int) Standing() => (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo());
    }

    /// <summary>Even while the mouse button is down.</summary>
    [Theory(SkipTestWithoutData = true), MemberData(nameof(Challenges)), Trait("Speed", "Slow")]
    public void AChallengeStandsAPauseAtAnyMoment(string scene, int seed)
    {
        const int FramesFromPauseToPause = 300;
        var dice = new Random(seed);
        TolerateManySounds();
        Launch.Open(scene, new() { Mode = PlayMode.Challenge });
        WaitForPlay();

        Play(scene, stars: 3, beforeFrame: _ =>
        {
            // One running frame in 300 brings a pause, on average, whether a finger is down or
            // not.
            if (State != MG_STATE_DEF.RUN || dice.Next(FramesFromPauseToPause) > 0) return;
            Hand.Strike(Key.Back);
            Hand.Wait(0.7f);
            // The key need not have opened the board, so "Resume" is looked for only in a pause.
            if (IsPaused) Hand.TapUntil("Resume", static () => !IsPaused);
        });

        Assert.True(keluGameInfo.GET_CHALLENGE_SCORE() > 0);
        WaitForReport();
    }

    [Theory(SkipTestWithoutData = true), MemberData(nameof(Steps)), Trait("Speed", "Slow")]
    public void IsWonInARetry(string scene)
    {
        Launch.Open(scene);
        Play(scene, stars: 3);
        WaitForReport();

        // Only a poor grade may be tried again, and not every game can give one.
        keluGameInfo.SET_GAME_SCORE(MINIGAMESCORE.BAD_ZERO);
        Hand.TapUntil("Retry", () => keluGameInfo.GET_MG_END_STATE() == MG_STATE_END_DEF.RETRY);
        ComeBackTo(scene);

        Assert.Equal(3, Play(scene, stars: 3));
    }

    [Theory(SkipTestWithoutData = true), MemberData(nameof(Games)), Trait("Speed", "Slow")]
    public void LeavesNothingBehindWhenLeftInTheMiddle(string scene)
    {
        MakeSureOfAMenuFor(scene);
        Launch.Open(scene, new() { Mode = Launch.IsScoreGame(scene) ? PlayMode.Challenge : PlayMode.Practice });

        string afterFirst = LeaveAndComeBack(scene);
        string afterSecond = LeaveAndComeBack(scene);

        // Compares two leavings with each other, not with the state before the first. What is kept
        // once is allowed, while what is added at each visit makes the second list longer.
        Assert.Equal(afterFirst, afterSecond);
        Assert.Equal(3, Play(scene, stars: 3));
    }

    [Theory(SkipTestWithoutData = true), MemberData(nameof(Games)), Trait("Speed", "Slow")]
    public void RunsTheSameWithTheSameSeedAndTouches(string scene)
    {
        // Frame count and final poses must agree, so a difference in timing shows even where
        // things end in the same place.
        Assert.Equal(Run(), Run());

        (long, string) Run()
        {
            Restart();
            Launch.Open(scene);
            Play(scene, stars: 3);
            return (Time.Frame, Poses());
        }
    }

    /// <summary>
    /// Steps with the variants 2, 0 and 2 give 0 and 2. A scene that no step plays gives a single
    /// 0, so it still gets a case.
    /// </summary>
    static IEnumerable<int> VariantsOf(string scene) =>
        Launch.StepsPlaying(scene).Select(step => step.Variant).Distinct().Order().DefaultIfEmpty();

    /// <summary>Hasty hands make more sounds at once than there are channels.</summary>
    void TolerateManySounds() => Tolerate("no se source");

    /// <summary>
    /// One line for each object beneath the game's controller, so two moments can be compared as
    /// text and a difference names the object.
    /// </summary>
    static string Poses() => string.Join(
        '\n', Scenes.Find<keluGameContorl>()!.Object.Tree().Select(part => $"{part.Name} {part.Position} {part.Rotation}"));

    /// <summary>Until the menu of the challenges is built, a game that is left for it finds an empty one.</summary>
    void MakeSureOfAMenuFor(string scene)
    {
        // Starts the program anew with the extended catalogue, so it has to be called before the
        // scene is opened.
        if (Launch.IsScoreGame(scene) && !GameContent.Catalogue.HasScene(ChallengeMenu))
            RestartWith(catalogue => catalogue.Scene(ChallengeMenu, () => { }));
    }

    /// <summary>
    /// Leaves through the pause board, opens the game again from the menu that this leads to, and answers what was alive there.
    /// </summary>
    string LeaveAndComeBack(string scene)
    {
        WaitForPlay();
        // Read while the game is still the current one; the name is needed only after it has been
        // left.
        string icon = $"MGIconOya{keluGameInfo.GET_MGCURNO()}";
        PressOnPauseBoard("Pause");
        PressOnPauseBoard("Exit");
        bool isScoreGame = Launch.IsScoreGame(scene);
        Hand.WaitUntil(() => isScoreGame ? Scenes.Current == ChallengeMenu : Scenes.Find("MGIconOya0") != null);
        // Gives what is on its way out time to go before it is counted.
        Hand.Wait(4);
        Assert.False(IsPaused);

        var left =
            Scenes.AllObjects().Select(leftover => leftover.Path).Concat(Material.Copies.Select(material => material.Name));
        // Sorted, because the order in which objects are found says nothing. Duplicates stay in,
        // so a second object with the same path shows.
        string alive = string.Join('\n', left.Order());
        if (isScoreGame)
        {
            // A score game is opened directly, since its menu may be the empty one; a cooking step
            // goes back by its icon.
            Launch.Open(scene);
        }
        else
        {
            Hand.Tap(Scenes.Find(icon)!);
            ComeBackTo(scene);
        }
        return alive;
    }

    /// <summary>Taps and swipes where a game may have something to touch, until it has ended.</summary>
    void TouchAnywhere(Random dice)
    {
        while (State == MG_STATE_DEF.RUN)
        {
            // Two in three touches are taps, the rest swipes between two random places.
            if (dice.Next(3) > 0) Hand.Tap(Somewhere());
            else Hand.Swipe(Somewhere(), Somewhere());
            Hand.Wait(0.15f * dice.NextSingle());
        }

        // Keeps to the middle of the screen, from 15 to 85 per cent each way, away from what lies
        // at its edges.
        Vector2 Somewhere() => Screen.Area.At(new(0.15f + 0.7f * dice.NextSingle(), 0.15f + 0.7f * dice.NextSingle()));
    }

    /// <summary>Waits until the screen that is open has led back to the game.</summary>
    void ComeBackTo(string scene)
    {
        Hand.WaitUntil(_MenuSystem.CHK_MENU_CHOICE_MG);

        // The sample is in no recipe, so the table can't lead back to it.
        if (Launch.GameOf(scene) == GAME_NO_DEF.NONE)
            keluGameInfo.getGameInfo().m_strGameLevel = qzSceneLoad_Bundle.s_strFileName = scene;
        Hand.WaitUntil(() => Scenes.Current == scene);
    }
}
