/*
 * Tests pop-ups of several kinds: those run by the static methods of task_PopUpCom, the springing
 * Menu_Window, the colouring of boards and the floating text. The task_PopUpCom methods take the
 * pop-up's scene object as their first argument, so a test keeps only that object and passes it to
 * every call. Notice prepares such an object with an OK button, and each test adds what it needs
 * before the first frame passes.
 */
using static Kelu.Game.task_PopUpCom;

namespace Kelu.Tests;

public sealed class PopUpTests : UiTest
{
    [Theory]
    [InlineData(POP_UP_ANIM_PATTARN.NORMAL)]
    [InlineData(POP_UP_ANIM_PATTARN.SHOP)]
    public void ANoticeClosesAtATapAnywhereButNotAtOnce(POP_UP_ANIM_PATTARN pattern)
    {
        var popUp = Notice();
        SetInAnimPattarn(popUp, pattern);
        SetButtonCheck_Auto(popUp, true);
        // CheckWait turns true as soon as the notice is open, and a tap at that very moment must
        // still be ignored. The same tap ten frames later closes it.
        Hand.WaitUntil(() => CheckWait(popUp));
        Hand.Tap(Corner);
        Hand.Frames(10);
        Assert.True(CheckWait(popUp));

        Hand.Tap(Corner);
        Hand.WaitUntil(() => CheckEnd(popUp), seconds: 0.2f);
        Release(popUp);
        Hand.Frames();
        Assert.Empty(Page.Children.ToArray());
    }

    [Fact]
    public void AQuestionTakesOnlyItsButtonsAndGivesTheBackKeyToCancel()
    {
        var popUp = Notice();
        SetCancelButton(popUp, Buttons.Pill(popUp, "No", "No", y: -100).Shown());
        var pushes = Count(() => CheckPush(popUp));
        Hand.Wait(0.5f);
        Hand.Tap(Corner);
        Assert.Equal(0, pushes.Frames);
        Hand.Strike(Key.Back);
        Hand.Frames(2);
        // The tap in the corner counted for nothing, and the back key is reported as the cancel
        // button and not as OK.
        Assert.Equal((false, true), (CheckPushOK(popUp), CheckPushCancel(popUp)));
    }

    [Fact]
    public void APausedScreenIsDarkenedAndBrightenedToo()
    {
        qzSystem.StopPause();
        var popUp = Notice();
        SetPauseCnt(popUp, 1);
        Hand.Frames(15);
        var dark = Page.Child("Com_WhiteBoard")!;
        // The sheet goes up to an alpha of 160 out of 255, about 0.63, and is fully clear again
        // once the pop-up is out.
        Assert.Equal(160 / 255f, AlphaOf(dark), 0.001f);
        // The sheet must lie behind the pop-up, or it would darken the notice as well.
        Assert.True(dark.Position.Z > popUp.Position.Z);
        SetOut(popUp);
        Hand.Frames(15);
        Assert.Equal((0, true), (AlphaOf(dark), CheckEnd(popUp)));
    }

    [Fact]
    public void AHeldExtraButtonStepsOnceAndThenRepeats()
    {
        var popUp = Notice();
        SetExButton(popUp, Buttons.Round(popUp, Symbol.Minus, x: -200).Shown());
        SetExButton(popUp, Buttons.Round(popUp, Symbol.Plus, x: 200).Shown());
        // With Minus released, Plus moves up to index 0, which is why the count below asks for 0
        // while Plus is held.
        ReleaseExButton(popUp, 0);
        var steps = Count(() => CheckTouchingEx(popUp, 0));
        Hand.Wait(0.3f);
        Hand.Press(Hand.PlaceOf(popUp.Child("Plus")!));
        Hand.Frames(28);
        // For 28 frames the held button has stepped only once. In the next ten it steps about once
        // a frame, which makes 9 to 11 in all.
        Assert.Equal(1, steps.Frames);
        Hand.Frames(10);
        Assert.InRange(steps.Frames, 9, 11);
    }

    [Fact]
    public void AWindowCannotBeClosedWhileItSpringsOpen()
    {
        var window = Ui.Group(Page, "Window").Add<Menu_Window>();
        window.SetAppScale(new(2, 2, 1));
        Hand.Frames(5);
        // Five frames after its start the window is still springing open, so this SetOut must be
        // lost and the window must reach its full scale of 2. The same call works once IsExe is
        // true.
        window.SetOut();
        Hand.WaitUntil(window.IsExe, seconds: 1.1f);
        Assert.Equal(new(2, 2, 1), window.Object.LocalScale);
        window.SetOut();
        Hand.WaitUntil(window.IsEnd, seconds: 0.3f);
        Assert.Equal(0, window.Object.LocalScale.X);
    }

    [Fact]
    public void BoardColoursGoToTheBodyTheBandAndTheTextsAlone()
    {
        var board = Board_Common.Load(Board_Common.eRES_BOARD_DEF.total_info_board_00_00)!.Copy(Page);
        var title = FontTextTemplates.Build(board, "Title");
        Board_Common.SetBoardColor(board, title, null, Board_Common.BOARD_COL_DEF.PANEL_RESTAURANT_LVLUP);
        Color32 ColorOf(string part) => board.Descendant(part)!.Get<SpriteRenderer>()!.Color;
        Assert.Equal((Color32)Harmony.Wash(new Color32(40, 60, 145, 204)), ColorOf(Board_Common.BOARD_NAME_BODY));
        Assert.Equal((Color32)Harmony.Face(new Color32(50, 85, 150)), ColorOf(Board_Common.BOARD_NAME_HEAD));
        // A part that is neither body nor head keeps its white.
        Assert.Equal(new(255, 255, 255), ColorOf("Ground"));
        Assert.Equal(Harmony.Ink(Slabs.Low.Bottom), title.GetColor_Outline());
    }

    [Fact]
    public void AFloatingTextReplacesTheOneBeforeAndShrinksAfterTwoSeconds()
    {
        // Both calls share this object, and through it the second finds the board of the first and
        // replaces it. With a new one each time, two boards would be left on the page.
        var info = new keluFunc_Menu.VIEW_STRING_INFO();
        var board = SceneObject.Template(() => Ui.Board(null, 300, 80));
        foreach (string text in (string[])["first", "second"])
            keluFunc_Menu.EntryView_String(info, Page, default, board, FontTextTemplates.Common, text);
        Hand.Wait(2);
        // After two seconds the text still has its full scale of 0.63; half a second later it has
        // shrunk to nothing.
        Assert.Equal(0.63f, Assert.Single(Page.Children.ToArray()).LocalScale.X);
        Hand.Wait(0.5f);
        Assert.Equal(0, info.m_objBoard!.LocalScale.X);
    }

    /// <summary>
    /// Lets no frame pass, so a caller can still add buttons or choose an animation before the
    /// pop-up starts to move. The sheet given here is the one that darkens the screen.
    /// </summary>
    SceneObject Notice()
    {
        var popUp = Ui.Group(Page, "Notice");
        AddInit(popUp);
        SetBlackBoardData(popUp, keluFunc_Menu.ReadKelu_WhiteBoard());
        SetOKButton(popUp, Buttons.Pill(popUp, "Yes", "Yes").Shown());
        return popUp;
    }
}
