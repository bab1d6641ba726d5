/*
 * Tries the row of mode buttons by itself, without the menu around it. The constructor builds the
 * row, hangs a Listener beside it and switches touch on. Press taps a button and lets 20 frames
 * pass, in which the Listener notes what the row reports, and the tests compare its two lists.
 */
using static Kelu.Game.Menu_TopMenu_Button.eTOP_SELECT_BUTTON_EX;
using Mode = Kelu.Game.Menu_TopMenu_Button.eTOP_SELECT_BUTTON_EX;

namespace Kelu.Tests;

public class OldTopMenuButtonTests : GameTest
{
    readonly Menu_TopMenu_Button _buttons;
    readonly Listener _heard;

    public OldTopMenuButtonTests()
    {
        Launch.StartServices();
        var screen = Ui.Group(null, "Screen");
        _buttons = Menu_TopMenu_Button.Entry(Menu_TopMenu_Button.Template, screen, Vector3.Zero);
        _heard = screen.Add(new Listener { Buttons = _buttons });
        Hand.Frames(2);
        _buttons.SetButtonTouchOn(true);
    }

    [Fact]
    public void APressIsReportedOnceAndDeafensAllButtonsUntilTheyAreSwitchedOnAgain()
    {
        Press("Cook");
        Press("Design");
        // The press on Design is missing because the row went deaf with the first press; it takes
        // SetButtonTouchOn to make it listen again.
        Assert.Equal([ORYOURI], _heard.Presses);

        _buttons.SetButtonTouchOn(true);
        Press("Design");
        Assert.Equal([ORYOURI, DESIGN], _heard.Presses);
    }

    [Fact]
    public void ALockedButtonReportsMistakesUntilItIsBuiltAnew()
    {
        _buttons.SetButtonSE_Ex(DESIGN, BUTTON_SE_DEF.ERROR);
        _buttons.MakeKeepOut(DESIGN);
        // Counted with the lock in place. The button built anew has one object fewer, which shows
        // that the lock is gone.
        int locked = _buttons.GetCompButton(DESIGN)!.Object.Tree().Count;
        Press("Design");
        Assert.Empty(_heard.Presses);
        Assert.Equal([DESIGN], _heard.Mistakes);

        _buttons.DelButtonOne(DESIGN);
        _buttons.EntryButtonOne(DESIGN);
        // Touch is switched on again after the rebuild, because the mistaken press came before it.
        _buttons.SetButtonTouchOn(true);
        Press("Design");
        Assert.Equal([DESIGN], _heard.Presses);
        Assert.Equal(locked - 1, _buttons.GetCompButton(DESIGN)!.Object.Tree().Count);
    }

    [Fact]
    public void AModeWithoutAButtonHasTheEmptyRow()
    {
        var row = Menu_TopMenu_Button.GetButtonTbl(PRESENT);
        // A mode without a button still gets a row, marked by model number -1 and the text MAX, so
        // callers need no null check for it.
        Assert.Equal((-1, eKELU_TEXT.MAX), (row.m_nMdlNo, row.m_eTEXT));
        Assert.Null(_buttons.GetCompButton(PRESENT));
    }

    void Press(string button)
    {
        Hand.Tap(button);
        Hand.Frames(20);
    }

    sealed class Listener : Component
    {
        public readonly List<Mode> Presses = [], Mistakes = [];
        public Menu_TopMenu_Button Buttons = null!;

        /// <summary>
        /// Looks once a frame and adds whatever is reported, so a press that stayed for two frames
        /// would be listed twice and fail the test.
        /// </summary>
        protected override void OnLateUpdate()
        {
            if (Buttons.GetTouchNo() is not Mode.NONE and var pressed) Presses.Add(pressed);
            if (Buttons.GetTouchNo_Error() is not Mode.NONE and var mistaken) Mistakes.Add(mistaken);
        }
    }
}
