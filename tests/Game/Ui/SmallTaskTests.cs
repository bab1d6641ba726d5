/*
 * Drives small interface tasks frame by frame and checks when they report their end and what they
 * leave behind. The tests start a task through a static entry method, let Hand advance the game,
 * and then poll the task's own end signal. Some tasks stay and answer that signal, while others
 * remove themselves, after which their handle equals null or Page no longer holds them.
 */
namespace Kelu.Tests;

public sealed class SmallTaskTests : UiTest
{
    [Fact]
    public void TheLoadingIconComesAndGoesEvenWhileTimeStands()
    {
        // The clock stops before the icon is made, so the waits below pass only if the icon
        // advances without scaled time.
        Time.Scale = 0;
        var icon = task_Loading.EntryLoading(task_Loading.Template, Page);
        Hand.Frames(15);
        Assert.False(icon.IsEnd());
        Hand.WaitUntil(icon.IsEnd, seconds: 0.2f);
        icon.SetFadeOut();
        // The end signal belongs to the current phase: it was true after the fade-in and must turn
        // false as soon as the fade-out starts.
        Assert.False(icon.IsEnd());
        Hand.WaitUntil(icon.IsEnd, seconds: 0.5f);
        Assert.Equal(0, icon.Object.Children[0].LocalScale.X);
    }

    [Fact]
    public void AWhiteFadeTurnsBackFromWhereItIs()
    {
        var fade = task_SceneWhiteFade.Entry_Task(Page, true);
        Hand.Frames(5);
        var board = Page.Children[0];
        float alpha = AlphaOf(board);
        fade.Start_FadeOut();
        Hand.Frames();
        // Fading out makes the board more opaque. One frame after the turn, alpha is a twelfth
        // above the value just read, so the fade went on from there instead of jumping to either
        // end.
        Assert.Equal(alpha + 1 / 12f, AlphaOf(board), 0.01f);
        Hand.WaitUntil(() => fade.Get_FadeStatus() == SCENE_WHITE_FADE_STATUS.END, seconds: 0.2f);
        Assert.Equal(1, AlphaOf(board));
        fade.Start_FadeIn();
        Hand.WaitUntil(() => !board.Active, seconds: 0.4f);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void AListFollowsFingerAndWheelAndFlingsAlikeAtAnyFrameRate(int framesPerSecond)
    {
        Hand.FramesPerSecond = framesPerSecond;
        Page.Add(new FlatBoxCollider { Size = new(600) });
        var scroll = task_ScrollCommand.SetInit(Page, Page);
        float scrolled = 0;
        // The tally serves as a per-frame driver here: it updates the scroll and sums its steps,
        // and its count is not used.
        Count(() =>
        {
            scroll.SetUpDate();
            return (scrolled += scroll.GetScrollY()) > 0;
        });
        static Vector2 At(float y) => Hand.PlaceOf(new Vector3(0, y, 0), Ui.Layer);
        // A drag of 10 units is too short to count as scrolling.
        Hand.Swipe(At(0), At(10));
        Assert.Equal(0, scrolled);

        Hand.Press(At(-200));
        Hand.Press(At(-150));
        Hand.MoveTo(At(150), 0.5f);
        // The distance runs from -150 to 150. The first 50 units, from -200 to -150, are not part
        // of it.
        Assert.Equal(300, scrolled, 1f);
        Hand.Release();
        Hand.Wait(1);
        // The fling adds 195 to 215 units to the dragged 300, and the same range must hold at 30,
        // 60 and 144 frames a second.
        Assert.InRange(scrolled, 495, 515);

        scrolled = 0;
        Hand.TurnWheel(-2);
        Hand.Wait(1);
        Assert.Equal(200, scrolled, 1f);
        Hand.TurnWheel(2);
        Hand.Press(At(0));
        // Two notches are worth 200 units, so the way back leads from 200 to 0. The range holds
        // only if the finger lands while the list is still gliding.
        Assert.InRange(scrolled, 50, 199);
    }

    [Fact]
    public void AScreensTitleDropsInOnceARunAndThenCallsBack()
    {
        var tag = task_TitleTag.SetInit(task_TitleTag.Template, Page, MENUCHOICE_MODE.GAME_HOUSE)!;
        bool called = false;
        tag.SetCallBack(() => called = true);
        Hand.Frames(15);
        Assert.Equal(240, tag.Object.LocalPosition.Y, 0.5f);
        var text = tag.Object.GetInTree<qzFontText>()!;
        Assert.Equal((keluTextTable.Get(eKELU_TEXT.GPA_TITLE), true), (text.GetText(), ReadsRightly(text.Object)));
        // The local is never assigned again; the comparison turns true when the task has been
        // destroyed.
        Hand.WaitUntil(() => tag == null, seconds: 2);
        Assert.True(called);
        // The title was shown once already, so the second request yields null instead of a task.
        Assert.Null(task_TitleTag.SetInit(task_TitleTag.Template, Page, MENUCHOICE_MODE.GAME_HOUSE));
    }

    [Fact]
    public void TheNextWordSpinsInUprightAndFadesAway()
    {
        var word = task_NextWord.Entry(task_NextWord.Template, Page);
        Hand.Frames(58);
        var text = Page.GetInTree<qzFontText>()!;
        Assert.Equal((2.5f, 0), (text.Object.Scale.X, text.Object.Angles.Z));
        Hand.Frames(36);
        Assert.Equal(0.5f, text.GetColor().A, 0.06f);
        Hand.WaitUntil(word.isEnd, seconds: 1);
    }

    [Fact]
    public void LettersAreRevealedInTheirOrder()
    {
        var anim = task_TextAnim.Entry(FontTextTemplates.Common, Page, "Cook", bAutoAnim: true);
        anim.SetAnim_OBO(40);
        anim.SetAnim_Rot(TEXTANIM_ROT_CMD.OBO_LEFT, 1, 20, bDelay: true);
        Hand.Frames(15);
        Assert.Equal(["C", "o"], Page.GetAllInTree<qzFontText>().Select(letter => letter.GetText()));
        Hand.WaitUntil(anim.isEnd, seconds: 1);
    }

    [Fact]
    public void AWobbleIsNotRestartedAndEndsAtTheScaleItFound()
    {
        // Starting from 2 rather than 1 tells a return to the found scale from a reset to the
        // usual one.
        Page.LocalScale = new(2);
        task_QuestionTouchAnim.SetInit(Page);
        Hand.Frames(3);
        Assert.True(Page.LocalScale.X > 2.4f);
        Assert.Null(task_QuestionTouchAnim.SetInit(Page));
        Hand.Frames(20);
        Assert.Equal((new(2), null), (Page.LocalScale, Page.Get<task_QuestionTouchAnim>()));
    }

    [Fact]
    public void APairOfRecipesBecomesTheCombinationAndItsEndIsSeenOnce()
    {
        var load = task_LoadRecipe.Entry(Page, task_Loading.Template, task_ServerError.Template);
        load.Load(RECIPE_NO_DEF._001, RECIPE_NO_DEF._002);
        var ends = Count(load.IsLoadEnd);
        Hand.Wait(2);
        // The tally polls in each frame for two seconds yet counts one, so IsLoadEnd must not stay
        // true after it has reported.
        Assert.Equal((1, false), (ends.Frames, load.IsLoadError()));
        Assert.Equal(RECIPE_NO_DEF.COMBI, keluGameInfo.MG_GET_RECIPENO());
    }

    [Fact]
    public void TheVersionIsLoadedByOneTaskWhichEndsWithoutANetwork()
    {
        task_LoadJSON.EntryLoadJsonAd_ASync();
        var task = _MenuSystem.GET_MM_LOADJSON()!;
        task_LoadJSON.EntryLoadJsonAd_ASync();
        AssertLogged("二重読み込み");
        Assert.Same(task, _MenuSystem.GET_MM_LOADJSON());
        Hand.WaitUntil(task.IsLoadEnd, seconds: 1);
    }
}
