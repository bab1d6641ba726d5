/*
 * Puts the pop-up for a new mode on a page next to the buttons of the top menu, compares its words
 * with the text tables, and closes it again with OK.
 */
using Mode = Kelu.Game.Menu_TopMenu_Button.eTOP_SELECT_BUTTON_EX;

namespace Kelu.Tests;

public sealed class NewModeTests : UiTest
{
    [Theory]
    [InlineData(Mode.DESIGN, eKELU_TEXT.TMN_DESIGN_CHANGE, eKELU_TEXT.DES_EXP, true)]
    [InlineData(Mode.RESTAURANT, eKELU_TEXT.REST_TIT_RESTAURANT, eKELU_TEXT.REST_TUTO_08, false)]
    public void ANewModeIsShownWithItsButtonAndExplained(Mode mode, eKELU_TEXT caption, eKELU_TEXT explanation, bool isAnnounced)
    {
        var buttons = Menu_TopMenu_Button.Entry(Menu_TopMenu_Button.Template, Page, default);
        var popUp = task_PopUp_NewButton.Entry(task_PopUp_NewButton.Template, Page, new(0, 0, -10), buttons, mode, false);
        popUp.SetPrefab(task_PopUp_NewButton.Load());
        popUp.SetText_ButtonOK(keluText_EnglishTbl.eTEXT.LETSGO);
        if (!isAnnounced) popUp.SetModeSelectTextActiveOff();
        Hand.Wait(1.5f);

        var words = popUp.Object.GetAllInTree<qzFontText>().Select(static text => text.GetText()).ToList();
        Assert.Contains(keluTextTable.Get(caption), words);
        Assert.Contains(keluTextTable.Get(explanation), words);
        // The announcement is there by default and has to vanish after SetModeSelectTextActiveOff,
        // while caption and explanation stay in both cases.
        Assert.Equal(isAnnounced, words.Contains(keluTextTable.Get(eKELU_TEXT.RES_CLEARHARD)));

        Hand.Tap("OK");
        // The pop-up is released only after it reports its end; a few frames later the buttons
        // must be the only child left on the page.
        Hand.WaitUntil(popUp.isEnd, seconds: 1);
        popUp.Release();
        Hand.Frames();
        Assert.Equal(buttons.Object, Assert.Single(Page.Children.ToArray()));
    }
}
