/*
 * Tests the boards on which a player enters something, the date board and the parental gate, and
 * the notice about new stickers. Each test opens a board, works its keys by their object names and
 * then reads the board's own state, since the boards are polled and not awaited. The waits between
 * taps belong to the tests: a board is given time to open, to take a key or to finish an
 * animation.
 */
using static Kelu.Game.task_DateSet;

namespace Kelu.Tests;

public sealed class EntryBoardTests : UiTest
{
    /// <summary>
    /// Throws when no text has that name, and takes the first when several do.
    /// </summary>
    static qzFontText Text(Component board, string name) =>
        board.Object.GetAllInTree<qzFontText>().First(text => text.Object.Name == name);

    /// <summary>
    /// A day that the new month or year lacks becomes its last one, and a step beyond the year 9999
    /// leaves the date alone. In the last case the button is held for 0.9 seconds, which makes five
    /// steps: from the 30th over the 31st to the 4th.
    /// </summary>
    [Theory]
    [InlineData("2026-01-31", "MONTH_UP", 0.1f, "2026-02-28")]
    [InlineData("2026-01-01", "DAY_DOWN", 0.1f, "2025-12-31")]
    [InlineData("2028-02-29", "YEAR_UP", 0.1f, "2029-02-28")]
    [InlineData("9999-12-30", "YEAR_UP", 0.1f, "9999-12-30")]
    [InlineData("2026-12-30", "DAY_UP", 0.9f, "2027-01-04")]
    public void AStepKeepsToTheCalendar(string today, string button, float seconds, string expected)
    {
        // The board starts from today's date, so the clock has to be set before Entry. Noon leaves
        // twelve hours on either side before the date would change.
        Restart(settings => settings with { WallClock = () => new(DateTime.Parse(today).AddHours(12), TimeSpan.Zero) });
        Launch.StartServices();
        var board = Entry(task_DateSet.Template, null, DATESET_TYPE.ONCE);
        Hand.Wait(0.5f);
        Hand.Press(Hand.PlaceOf(Scenes.Find(button)!));
        Hand.Wait(seconds);
        Hand.Release();
        Assert.Equal(DateTime.Parse(expected), board.m_SetTime.Date);
    }

    [Theory]
    [InlineData("OK", true)]
    [InlineData("NG", false)]
    public void ADateBoardTellsWhetherItsDateWasKept(string answer, bool isKept)
    {
        var board = Entry(task_DateSet.Template, Page, DATESET_TYPE.ONCE);
        Hand.Wait(0.5f);
        Hand.Tap("DAY_UP");
        Hand.TapUntil(answer, board.isEnd, seconds: 1);
        Assert.Equal(isKept, board.m_bChanged);
    }

    [Fact]
    public void ADateBoardWithItsOwnButtonOpensAgainWithToday()
    {
        var board = Entry(task_DateSet.Template, Page, DATESET_TYPE.ALWAYS);
        Hand.Wait(1);
        var today = board.m_SetTime.Date;
        for (int visit = 0; visit < 2; visit++)
        {
            Hand.Tap("Set Date Button");
            Hand.Wait(0.5f);
            // On the second visit the day added and confirmed on the first must be gone again.
            Assert.Equal(today, board.m_SetTime.Date);
            Hand.Tap("DAY_UP");
            Assert.Equal(today.AddDays(1), board.m_SetTime.Date);
            Hand.Tap("OK");
            Hand.Wait(0.6f);
            // Neither flag may stay set after OK, as this kind of board goes on waiting behind its
            // own button.
            Assert.False(board.isEnd() || board.m_bChanged);
        }
    }

    [Fact]
    public void TheGateOpensForTheRightAnswerOnly()
    {
        var gate = task_ParentalControl.SetInit(task_ParentalControl.Template, Page, default);
        Hand.Wait(0.5f);
        // The question reads like "3×4=", so the first two pieces are the factors and the rest is
        // ignored.
        var factors = Text(gate, "Question").GetText().Split('×', '=');
        int product = int.Parse(factors[0]) * int.Parse(factors[1]);

        // Only the last two digits count.
        Type($"{product + 1:00}");
        Assert.Equal($"{product + 1}", Text(gate, "Answer").GetText());
        Hand.Tap("OK");
        Hand.Wait(0.5f);
        // A wrong answer starts an animation that still runs after 0.5 seconds. After 1.1 it is
        // over, the answer is back to "0" and the gate is still shut.
        Assert.True(gate.CheckNowAnim());
        Hand.Wait(0.6f);
        Assert.Equal((false, false, "0"), (gate.CheckNowAnim(), gate.CheckOKEnd(), Text(gate, "Answer").GetText()));

        Type("9");
        Hand.Tap("CLEAR");
        Hand.Wait(0.3f);
        // For a product of 12 this types 112, of which 12 remains. The 9 from before must have
        // been cleared.
        Type($"1{product:00}");
        Hand.Tap("OK");
        Hand.Wait(1.2f);
        // Even the right answer opens the gate only after a while, between 1.2 and 1.5 seconds.
        Assert.False(gate.CheckOKEnd());
        Hand.WaitUntil(gate.CheckOKEnd, seconds: 0.3f);

        void Type(string digits)
        {
            foreach (char digit in digits)
            {
                Hand.Tap($"Key{digit}");
                Hand.Wait(0.3f);
            }
        }
    }

    /// <summary>
    /// The notice shows only if there are stickers and the number last told is not the current one.
    /// </summary>
    [Theory]
    [InlineData(true, 6, true)]
    [InlineData(true, _QZ_SYSINC.NOW_DISP_STICKERS_NO, false)]
    [InlineData(false, 6, false)]
    public void NewStickersAreToldAboutOnceAndOnlyWhereTheyExist(bool exist, byte lastTold, bool isShown)
    {
        keluSaveData.SET_LAST_DISP_STICKERS_NO(lastTold);
        var notice = task_InfoStickers.EntryInfoBoard(task_InfoStickers.Template, Page);
        (notice.HasStickers, notice.m_prefab_BlackBoard) = (exist, keluFunc_Menu.ReadKelu_WhiteBoard());
        // HasStickers is set after the board is made but before its first frame, which is early
        // enough to decide whether it shows.
        Hand.Frames(2);
        Assert.Equal(!isShown, notice.IsEnd());
        // The number is stored while the notice is still open, not when it is closed. Without
        // stickers the old number stays.
        Assert.Equal(exist ? _QZ_SYSINC.NOW_DISP_STICKERS_NO : lastTold, keluSaveData.GET_LAST_DISP_STICKERS_NO());
        if (!isShown) return;
        Hand.Wait(2.5f);
        Hand.Strike(Key.Back);
        Hand.WaitUntil(notice.IsEnd, seconds: 1);
    }
}
