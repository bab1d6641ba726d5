/*
 * Plays with the tabbed icon board and with the sliding board it uses as a prefab. Open builds a
 * board with one tab for each icon count and asks it for touches while frames pass, so that each
 * answer lands in _answers in the order of the taps. Icons are tapped by slot position and not by
 * name, because they all look the same. The tests then compare the collected answers with the
 * page, tab and lock at the time of each tap.
 */
using static Kelu.Game.DIARY_CUSTOM_BOARD_POS;
using static Kelu.Game.task_CustomBoardTabs.ICON_OPEN_CHECK;

namespace Kelu.Tests;

public sealed class IconBoardTests : UiTest
{
    /// <summary>
    /// Filled while the Hand lets frames pass, by the function that Open hands to Count.
    /// </summary>
    readonly List<int> _answers = [];

    [Fact]
    public void AnIconIsReportedByItsNumberOnItsTabAndALockedOneNever()
    {
        // Twenty icons need three pages of eight, three icons need one. Slot 1 on the second page
        // is therefore icon 8 + 1 = 9.
        var board = Open(killsItself: false, 20, 3);
        TapSlot(2);
        Turn(board, () => Hand.Tap("Arrow"), 1);
        TapSlot(1);
        Turn(board, () => Drag(100), 0);
        // The first drag is too short to turn a page, and the second pulls towards a page before
        // the first; both leave page 0.
        Drag(15);
        Drag(100);
        Hand.Wait(0.5f);
        Assert.Equal(0, board.m_selPage);

        Hand.Tap(board.Object.GetAllInTree<task_CustomBoardTabOne>()[1].m_objIcon);
        Hand.Wait(0.2f);
        Assert.Equal(1, board.GetSelTabNo());
        Drag(-100);
        Hand.Wait(0.5f);
        TapSlot(1);
        TapSlot(0);
        Assert.Equal((0, RSLT._NG), (board.m_selPage, board.GetIconCheckResult(1, 1)));
        // The locked icon 1 on the second tab left no answer, so the last entry is the 0 tapped
        // after it.
        Assert.Equal([2, 9, 0], _answers);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheCloseButtonSendsTheBoardAway(bool killsItself)
    {
        var board = Open(killsItself, 3);
        Hand.Tap("Button_Close");
        Hand.Wait(0.5f);
        Assert.Equal([task_CustomBoardTabs.RESULT_CLOSE], _answers);
        // The variable was never reassigned: a board that has killed itself compares equal to
        // null.
        Assert.Equal(killsItself, board == null);
        if (killsItself) return;
        board!.SetReInAnim();
        Hand.Wait(0.5f);
        TapSlot(2);
        Assert.Equal(2, _answers[^1]);
    }

    [Fact]
    public void ASlidingBoardComesBackToWhereItWas()
    {
        var board = task_DiaryCustomBoard.SetInit(task_CustomBoardTabs.Template.Get<task_CustomBoardTabs>()!.m_prefabIconBoard,
            Page, -3, true);
        Hand.Wait(0.3f);
        Hand.Tap("InOut");
        Hand.Wait(0.3f);
        // The place outside is the board's own, except for the Z of -3 given to SetInit, which
        // must survive the slide.
        Assert.Equal((true, board.SET_BASE_OUT_POS with { Z = -3 }), (board.IsPosStatus(OUT), board.Object.LocalPosition));

        board.SetAllOutAnim();
        board.SetButtonOff();
        board.SetInReset();
        Hand.Wait(0.3f);
        Hand.Tap("InOut");
        Hand.Wait(0.3f);
        // With its button off the board ignores the tap and stays out, where SetInReset has
        // brought it back to.
        Assert.True(board.IsPosStatus(OUT));
        board.SetButtonOn();
        Hand.Tap("InOut");
        Hand.Wait(0.3f);
        Assert.True(board.IsInWait());
    }

    static Vector2 At(float x) => Hand.PlaceOf(new Vector3(x, -236, 0), Ui.Layer);

    void TapSlot(int slot)
    {
        // Slots are 100 apart and start at -350, so slot 2 lies at -150 and slot 7 at 350.
        Hand.Tap(At(100 * slot - 350));
        Hand.Wait(0.3f);
    }

    /// <summary>
    /// A drag of 100 starts on slot 3 and ends on slot 4, yet must not count as a tap on either. A
    /// positive distance goes to the right, towards the page before.
    /// </summary>
    void Drag(float distance) => Hand.Swipe(At(-distance / 2), At(distance / 2));

    void Turn(task_CustomBoardTabs board, Action turn, int page)
    {
        turn();
        Hand.WaitUntil(() => board.m_selPage == page, seconds: 1);
        Hand.Wait(0.3f);
    }

    task_CustomBoardTabs Open(bool killsItself, params int[] icons)
    {
        var board = task_CustomBoardTabs.SetInit(task_CustomBoardTabs.Template, Page, -30, icons.Length, null,
            task_CustomBoardTabs._TAB_TYPE._00, true, killsItself);
        board.setButton_X();
        board.setIconBoardOnIcon([.. icons.Select(count => new task_CustomBoardTabs.ICON_DATA
        {
            SpriteData = [.. Enumerable.Repeat(Symbols.Coin(), count)],
        })], Buttons.Template(() => Buttons.Tile(null, "Slot", 92, 88)), new SecondTabLocked());
        // Count serves only to have the board asked again and again; returning false keeps its own
        // tally out of it. The null check is needed for a board that kills itself while the asking
        // goes on.
        Count(() =>
        {
            if (board != null && board.isButtonTouch() is not task_CustomBoardTabs.RESULT_NONE and var answer)
                _answers.Add(answer);
            return false;
        });
        Hand.Wait(0.5f);
        return board;
    }

    sealed class SecondTabLocked : task_CustomBoardTabs.ICON_OPEN_CHECK
    {
        public override RSLT isOpenIcon(SceneObject oya, int tab, int page, int ino) =>
            tab == 1 && ino == 1 ? RSLT._NG : RSLT._OK;
    }
}
