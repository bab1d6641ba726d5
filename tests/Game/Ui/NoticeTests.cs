/*
 * Covers small notices and controls: the switch, the explanation, the legal notice, two ways of
 * asking for the age, and the mark on the fishing collection. Each test makes one of them from its
 * template, acts as the player would and reads the result from the control or from the saved data.
 * Ages and collection flags are saved values, so the tests that need them set them before the
 * control is made.
 */
namespace Kelu.Tests;

public sealed class NoticeTests : UiTest
{
    [Fact]
    public void ASwitchFlipsAtATapButNotWhileItIsDisabledOrHidden()
    {
        var control = task_SwitchButton.EntrySwitchButton_PopUp(task_SwitchButton.Template, Page, default, Vector3.One);
        control.setType_AutoOnOff(false);
        // The tally is dropped; the call is there so that the switch is asked for touches while
        // frames pass.
        Count(control.isSwitchTouch);
        control.setPopUp_Disp(true);
        Hand.WaitUntil(control.isPopUp_Disp, seconds: 0.3f);
        Tap();
        Assert.True(control.getSwitchStatus());
        control.setDisable(true);
        // Disabling twice and enabling once must leave the switch enabled, so the calls do not add
        // up.
        control.setDisable(true);
        Tap();
        Assert.True(control.getSwitchStatus());
        control.setDisable(false);
        Tap();
        Assert.False(control.getSwitchStatus());

        control.setPopUp_Disp(false);
        Tap();
        // True although the switch is hidden: it says that the last showing or hiding is complete.
        // The scale is back to one by then, and only Active tells that nothing is shown.
        Assert.True(control.isPopUp_Disp());
        Assert.Equal((false, false, Vector3.One), (control.getSwitchStatus(), control.Object.Active, control.Object.LocalScale));

        void Tap()
        {
            Hand.Tap(Hand.PlaceOf(Vector3.Zero, Ui.Layer));
            Hand.Wait(0.3f);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AnExplanationClosesAtItsButtonOrPerhapsAnywhere(bool anywhere)
    {
        var info = task_PopUp_FirstInfo_Base.Entry(task_PopUp_FirstInfo_Base.Template, Page, eKELU_TEXT.TMN_ITEM_STORE,
            eKELU_TEXT.IST_EXP_00, anywhere);
        Hand.Wait(1);
        Assert.False(info.isEnd());
        Assert.All(info.Object.GetAllInTree<qzFontText>(), text => Assert.True(ReadsRightly(text.Object)));
        Hand.Tap(Corner);
        Hand.Wait(0.5f);
        // The same tap in the corner closes one kind and leaves the other open, which then needs
        // its button.
        Assert.Equal(anywhere, info.isEnd());
        if (!anywhere) Hand.TapUntil("Button_Close", info.isEnd, seconds: 1);
        info.Release();
        Hand.Frames();
        Assert.Empty(Page.Children.ToArray());
    }

    [Fact]
    public void TheLegalNoticeIsNotClosedByAnEarlyTap()
    {
        var notice = task_PopUp_Address.Entry(task_PopUp_Address.Template, Page);
        Hand.Wait(0.3f);
        // This tap comes after 0.3 seconds and must be lost; the same button works later.
        Hand.Tap("Button_Close");
        Hand.Wait(0.6f);
        Assert.False(notice.IsEnd());
        Hand.TapUntil("Button_Close", notice.IsEnd, seconds: 1);
    }

    /// <summary>
    /// OK stores 20 and NG stores 10, whatever was there before, while the close button keeps the
    /// old age.
    /// </summary>
    [Theory]
    [InlineData(0, "OK", 20)]
    [InlineData(20, "NG", 10)]
    [InlineData(20, "Button_Close", 20)]
    public void TheAnswerAboutTheAgeIsKept(int before, string answer, int after)
    {
        _MenuSystem.SET_MM_AGE(before);
        var board = keluAgeCheckBoard2.Entry(keluAgeCheckBoard2.Template, default, before);
        board.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        Hand.Wait(1.5f);
        Hand.TapUntil(answer, board.IsProcEnd, seconds: 1);
        Assert.Equal(after, _MenuSystem.GET_MM_AGE());
    }

    /// <summary>
    /// "0123" becomes 23, and typing nothing keeps the age from before.
    /// </summary>
    [Theory]
    [InlineData(35, "", 35)]
    [InlineData(35, "7", 7)]
    [InlineData(0, "0123", 23)]
    [InlineData(0, "", 0)]
    public void OnlyTheLastTwoDigitsOfATypedAgeCount(int before, string typed, int after)
    {
        _MenuSystem.SET_MM_AGE(before);
        var board = keluAgeCheckBoard.Entry(keluAgeCheckBoard.Template, default, before);
        Hand.Wait(1.5f);
        foreach (char digit in typed)
        {
            Hand.Tap($"Key{digit}");
            Hand.Wait(0.3f);
        }
        Hand.Tap("OK");
        Hand.Wait(0.5f);
        // An age of 0 is no answer, so OK leaves the board open.
        Assert.Equal((after, after > 0), (_MenuSystem.GET_MM_AGE(), board.IsProcEnd()));
    }

    [Fact]
    public void TheFishingCollectionIsMarkedWhileAFishInItIsNew()
    {
        keluSaveData.SET_SAVE_FISHING_COLLECTION_OPEN(27, qzSaveData.OPEN_FLG.NEW);
        var button = Buttons.Round(Page, Symbol.Star).Ready();
        // The prefab is set before Add, so the component has it from its first frame.
        button.Object.Add(new task_ButtonFishingCollection { m_prefabNewDisp = task_NewDisp.Template });
        Hand.Frames(3);
        Assert.NotNull(button.Object.GetInTree<task_NewDisp>());
        // The button is not told of the change. It has to notice the saved flag by itself, within
        // three frames.
        keluSaveData.SET_SAVE_FISHING_COLLECTION_OPEN(27, qzSaveData.OPEN_FLG.ON);
        Hand.Frames(3);
        Assert.Null(button.Object.GetInTree<task_NewDisp>());
    }
}
