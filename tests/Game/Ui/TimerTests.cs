/*
 * Checks the frame timer, the clock and the board that shows remaining time. They run under a page
 * made here after the services have started, and Hand moves the frames while the tests compare the
 * drawn text with the stop signal.
 */
using static Kelu.Game.task_Timmer;

namespace Kelu.Tests;

public sealed class TimerTests : GameTest
{
    readonly SceneObject _page;

    public TimerTests()
    {
        Launch.StartServices();
        _page = new SceneObject("Page");
    }

    [Fact]
    public void AFrameTimerStandsWhileTheGameIsPaused()
    {
        var timer = Entry(_page, 30);
        Hand.Frames(28);
        Time.Scale = 0;
        Hand.Frames(10);
        // 38 frames have passed, but only 28 of them outside the pause, so a timer of 30 must not
        // have stopped.
        Assert.False(timer.CheckStop());
        Time.Scale = 1;
        Hand.Frames(3);
        Assert.True(timer.CheckStop());
    }

    [Theory]
    [InlineData(COUNT_MODE.UP, "00:04", "59:59")]
    [InlineData(COUNT_MODE.REAL_UP, "00:04", "59:59")]
    [InlineData(COUNT_MODE.DOWN, "00:01", "00:00")]
    [InlineData(COUNT_MODE.REAL_DOWN, "00:01", "00:00")]
    public void AClockRunsFromItsStartToItsEnd(COUNT_MODE mode, string meanwhile, string atTheEnd)
    {
        var timer = Entry(Template, _page, Vector3.Zero, mode, CNTDRAW_MODE.MS, 0, 0, 6);
        // Starting at 3 with a limit of 6, 1.5 seconds lead to 4.5 or 1.5, drawn as 00:04 or
        // 00:01. After 3.5 seconds both directions have reached their end.
        timer.SetStartTime(0, 0, 3);
        timer.SetCommand(COUNT_CMD.COUNT);
        Hand.Wait(1.5f);
        Assert.Equal((meanwhile, false), (timer.p_Text.GetText(), timer.CheckStop()));
        Hand.Wait(2);
        Assert.Equal((atTheEnd, true), (timer.p_Text.GetText(), timer.CheckStop()));
    }

    [Fact]
    public void ABoardFollowsItsSourceTurnsGreyAndLeaves()
    {
        // 3725 seconds are one hour, two minutes and five seconds.
        float left = 3725;
        var board = task_ViewTime.EntryCallback(task_ViewTime.Template, _page, () => left, Vector3.Zero, Vector3.One);
        Hand.Frames();
        var text = board.Object.GetInTree<qzFontText>()!;
        Assert.Equal(("01:02:05", Palette.Rgb(0x3CFF3C)), (text.GetText(), text.GetColor()));

        left = -5;
        Hand.Frames();
        // A negative rest is drawn as zero, in grey.
        Assert.Equal(("00:00:00", Palette.Rgb(0x808080)), (text.GetText(), text.GetColor()));

        board.Release();
        Hand.Frames(5);
        // Release lets the board leave gradually: it still exists after 5 frames and is gone after
        // 15.
        Assert.False(board == null);
        Hand.Frames(10);
        Assert.True(board == null);
    }
}
