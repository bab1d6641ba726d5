/*
 * Checks the screen after a single mini-game: which stars and buttons appear, when a click counts,
 * and where each button leads. Most tests open the screen with a mode, a step and the stars
 * earned, let game time pass and then tap or look. The times hang together, since the screen
 * leaves by itself after about twenty seconds. The rows of stars and hearts are also tested alone,
 * without the screen around them.
 */
namespace Kelu.Tests;

public class ResultScreenTests : BetweenGamesTest
{
    static eKELU_ANIM_FACE_DEF Face => keluControl.Get_compKeluControl()!.GetAnim_KeluControl_Face();

    /// <summary>
    /// Recipe and Practice show the stars earned, Challenge and Dojo none. In a recipe Retry is
    /// offered below three stars; in the dojo only three stars pass, so two give Retry in place of
    /// Next.
    /// </summary>
    [Theory]
    [InlineData(PlayMode.Recipe, 3, 3, "Next")]
    [InlineData(PlayMode.Recipe, 2, 2, "Next Retry")]
    [InlineData(PlayMode.Recipe, 1, 1, "Next Retry")]
    [InlineData(PlayMode.Recipe, 0, 0, "Next Retry")]
    [InlineData(PlayMode.Practice, 1, 1, "Next")]
    [InlineData(PlayMode.Challenge, 3, 0, "Next")]
    [InlineData(PlayMode.Challenge, 1, 0, "Next")]
    [InlineData(PlayMode.Dojo, 3, 0, "Next Exit")]
    [InlineData(PlayMode.Dojo, 2, 0, "Retry Exit")]
    public void TheGradeAndTheModeDecideStarsAndButtons(PlayMode mode, int earned, int stars, string buttons)
    {
        Launch.Open(Result, new() { Mode = mode, Stars = earned });

        // Long enough for stars and buttons to have come in, yet well short of the twenty seconds
        // after which the screen leaves by itself.
        Hand.Wait(10);

        Assert.Equal(stars, CountShown("Star"));
        Assert.Equal(buttons, string.Join(' ', ((string[])["Next", "Retry", "Exit"]).Where(IsOffered)));

        // Being there is not enough: a button counts as offered only once it waits for a tap.
        static bool IsOffered(string name) => Scenes.Find(name) is { } button && button.Get<task_SpriteButton>()!.IsButtonWait();
    }

    /// <summary>
    /// One star takes longer to settle than three: a click after 4 seconds works with three stars,
    /// while one after 4.5 seconds is still ignored with one. An ignored click must not take effect
    /// in the three seconds that follow either.
    /// </summary>
    [Theory]
    [InlineData(PlayMode.Recipe, 3, 1.5f, false)]
    [InlineData(PlayMode.Recipe, 3, 4, true)]
    [InlineData(PlayMode.Recipe, 1, 4.5f, false)]
    [InlineData(PlayMode.Recipe, 1, 7, true)]
    [InlineData(PlayMode.Challenge, 1, 5, true)]
    public void AClickAnywhereGoesOnOnceStarsAndButtonsStandThere(PlayMode mode, int stars, float after, bool goesOn)
    {
        Launch.Open(Result, new() { Mode = mode, Stars = stars });

        Hand.Wait(after);
        Hand.Tap(Screen.Area.At(new(0.5f, 0.8f)));

        Assert.Equal(goesOn, Hand.TryWaitUntil(() => Scenes.Current != Result, 3));
    }

    [Theory]
    [InlineData(3, 0.8f)]
    [InlineData(1, 1.8f)]
    public void HastyClicksStillBelongToTheGameAndOnlyTheButtonEndsTheResult(int stars, float pause)
    {
        Launch.Open(Result, new() { Stars = stars });

        // With a pause of 1.8 the taps come at 0, 1.8, 3.6, 5.4 and 7.2 seconds. The last falls
        // where a single click would go on, so it is the steady clicking that keeps the screen
        // open.
        for (float passed = 0; passed < 8; passed += pause)
        {
            Hand.Tap(Screen.Area.At(new(0.5f, 0.8f)));
            Hand.Wait(pause);
        }

        Assert.Equal(Result, Scenes.Current);
        Assert.Equal(stars, CountShown("Star"));
        Press("Next");
        Hand.WaitUntil(() => Scenes.Current == StepSelect);
    }

    [Fact]
    public void LeftAloneItGoesOnAfterTwentySeconds()
    {
        Launch.Open(Result);

        // Nineteen seconds must not be enough and two more must be, which puts the limit between
        // 19 and 21.
        Hand.Wait(19);
        Assert.Equal(Result, Scenes.Current);
        WaitForChoice(MENUCHOICE_MODE.MGSELECT, seconds: 2);
    }

    [Theory]
    [InlineData(PlayMode.Recipe, false)]
    [InlineData(PlayMode.Recipe, true)]
    [InlineData(PlayMode.Dojo, false)]
    public void RetryPlaysTheSameStepWithOrWithoutANetwork(PlayMode mode, bool isOnline)
    {
        Launch.Open(Result, new() { Mode = mode, Stars = 1, Step = 5 });
        if (isOnline) PublisherPlatform.Current = new SamplePublisher();

        Hand.Wait(2);
        Press("Retry");
        WaitForPlay();

        Assert.Equal(5, Step);
        Assert.False(qzScreenShot.IsRenderScreenOBJ());
    }

    [Fact]
    public void ARetryCountsEvenInTheFrameInWhichKeluHasDone()
    {
        int frames = 0;
        // A first run counts the frames until Kelu begins the pose for a bad result. The runs
        // below use that count to aim at this moment, so it has to be at least 24.
        for (Open(); keluControl.Get_compKeluControl()!.GetAnim_KeluControl_Body() != eKELU_ANIM_BODY_DEF.RESULT_BAD; frames++)
            Hand.Frames(1);

        // Ten runs tap from 24 down to 15 frames before the pose, so that one of them meets the
        // frame in question. Each restarts first, because the count holds only from the same
        // beginning.
        for (int before = 24; before > 14; before--)
        {
            Restart();
            Open();
            Hand.Frames(frames - before);
            // Taps at once; Press would wait for the button and pause, and so lose the chosen
            // frame.
            Hand.Tap(Scenes.Find("Retry")!);
            Hand.WaitUntil(() => Scenes.Current != Result);
        }

        static void Open() => Launch.Open(Result, new() { Stars = 0 });
    }

    [Theory]
    [InlineData("Next")]
    [InlineData("Retry")]
    public void AnAdvertBesideTheOffersLeavesWithThem(string button)
    {
        var publisher = new SamplePublisher();
        PublisherPlatform.Current = publisher;
        Servers.Current.Set("adverts", "http://localhost/");
        Launch.Open(Result, new() { Stars = 1 });

        Hand.Wait(2);
        // Exactly one kind of advert may be showing; it has to be gone when the scene has changed.
        Assert.Equal([VideoData.Native], publisher.Shown.Keys);
        Press(button);
        Hand.WaitUntil(() => Scenes.Current != Result);

        Assert.Empty(publisher.Shown);
    }

    [Fact]
    public void AfterTheLastStepTheCurtainClosesOnTheWayToTheDish()
    {
        // Steps count from 0, so 5 is the last of six and Next leads to the dish instead of step
        // select.
        Launch.Open(Result, new() { Step = 5 });

        Press("Next");
        WaitForChoice(MENUCHOICE_MODE.RESULT);

        Assert.Equal(CURTAIN_MODE.CLOSE, _MenuSystem.GET_CURTAIN_STATUS());
    }

    [Theory]
    [InlineData(2, 0)]
    [InlineData(1, 1)]
    public void KeluWipesOffTheSootBeforeTwoStarsAndAfterOne(int earned, int starsWhenClean)
    {
        Launch.Open(Result, new() { Stars = earned });
        keluGameInfo.SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.KOGE);

        // The sooty face has to be seen first. Otherwise the wait for the normal face could end at
        // once, before the soot has appeared.
        Hand.WaitUntil(() => Face == eKELU_ANIM_FACE_DEF.KOGE_IN00);
        Hand.WaitUntil(() => Face == eKELU_ANIM_FACE_DEF.NORMAL, 15);

        // Counted at the moment the face is clean: two stars are still to come, while the single
        // star already stands there.
        Assert.Equal(starsWhenClean, CountShown("Star"));
    }

    [Fact]
    public void APassInTheDojoLeadsStraightToTheNextGame()
    {
        Launch.Open(Result, new() { Mode = PlayMode.Dojo });

        Press("Next");

        // Step select must not appear in between. The game that follows is step 1, as the result
        // belonged to step 0.
        Assert.False(Hand.TryWaitUntil(() => Scenes.Current == StepSelect, 1));
        WaitForPlay();
        Assert.Equal(1, Step);
    }

    /// <summary>
    /// The number kept is a count, not an index: passing step 2 makes three steps, 0 to 2, while
    /// two stars fail it and leave the two before.
    /// </summary>
    [Theory]
    [InlineData(3, 3)]
    [InlineData(2, 2)]
    public void LeavingTheDojoKeepsThePassedSteps(int stars, int kept)
    {
        Launch.Open(Result, new() { Mode = PlayMode.Dojo, Step = 2, Stars = stars });

        Press("Exit");
        WaitForChoice(MENUCHOICE_MODE.MN_COMBI);

        Assert.Equal(kept, keluSaveData.GET_SAVE_DOUJYOU_RECIPE_CLEAR_CNT(Steak));
    }

    /// <summary>
    /// Zero frames skips before the row has begun, 15 while it is running. A bad result has no
    /// stars, but its row must still end.
    /// </summary>
    [Theory]
    [InlineData(RECIPE_RANK_DEF.PERFECT, 0, 3)]
    [InlineData(RECIPE_RANK_DEF.PERFECT, 15, 3)]
    [InlineData(RECIPE_RANK_DEF.NORMAL, 0, 1)]
    [InlineData(RECIPE_RANK_DEF.BAD, 0, 0)]
    public void SkippedStarsAreAllThereAtOnce(RECIPE_RANK_DEF rank, int framesBefore, int stars)
    {
        Launch.StartServices();
        var row = task_ResultStar.Entry(task_ResultStar.Template, null, Vector3.Zero, rank, bMGResultMode: false);

        Hand.Frames(framesBefore);
        row.SetSkip_Effect();
        // The row has to report its end in the same frame as the skip. The two seconds that follow
        // would bring out a star too many or a light left over.
        Assert.True(row.IsEnd());
        Hand.Wait(2);

        Assert.Equal((stars, 0), (CountShown("Star"), CountShown("Light")));
    }

    [Theory]
    [InlineData(RESULT_BROM.GOOD, 3)]
    [InlineData(RESULT_BROM.BAD, 1)]
    [InlineData(RESULT_BROM.BAD_ZERO, 0)]
    public void HeartsComeAndGo(RESULT_BROM verdict, int hearts)
    {
        Launch.StartServices();
        var row = task_ResultHeart.Entry(task_ResultHeart.Template, null, Vector3.Zero, verdict);

        Hand.WaitUntil(row.IsEnd);
        Assert.Equal(hearts, CountShown("Heart"));
        row.SetAnimOut();
        // IsEnd serves both ways: first for the hearts coming in, and after SetAnimOut for their
        // leaving.
        Hand.WaitUntil(row.IsEnd);
        Assert.Equal(0, CountShown("Heart"));
    }
}
