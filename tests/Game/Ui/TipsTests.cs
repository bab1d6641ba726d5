/*
 * Checks how tips are chosen, remembered as shown and taken away. The SetInit methods differ in
 * how a tip ends: a pop-up ends by itself or at a tap, while a message waits for SetMessAnimOut.
 * IsTipsDisp tells whether a kind has been shown, which also decides if the advert button keeps
 * pulsing.
 */
using static Kelu.Game.task_DispTips;
using static Kelu.Game.task_DispTips.TIPS_TYPE;

namespace Kelu.Tests;

public sealed class TipsTests : UiTest
{
    [Fact]
    public void AButtonPulsesUntilEveryAdvertTipWasReadAndNoneComesTwiceRunning()
    {
        var button = func_Button_tips_00.entryKoukokuTipsButton(func_Button_tips_00.Template, Ui.Group(Page, "Adverts"));
        button.Object.Active = true;
        button.SetButtonAnimIn();
        Hand.Wait(0.5f);
        var sizes = new HashSet<float>();
        // Collects the distinct sizes of the button: several mean that it pulses, a single one
        // that it rests.
        Count(() => sizes.Add(button.m_objSprite.LocalScale.X));
        var last = NONE;
        for (int i = 0; i < 30; i++)
        {
            var tips = SetInit_DispOnly(Template, Page, default, TIPS_KOUKOKU);
            // The old value of last is passed before the assignment stores the new one, so each
            // tip is compared with the one before it.
            Assert.NotEqual(last, last = tips.GetTipsType());
            tips.Release();
            Hand.Frames(4);
        }
        Assert.True(sizes.Count > 3);
        Assert.True(IsTipsDisp(TIPS_KOUKOKU));
        // Gives the pulse time to settle before the sizes are gathered afresh.
        Hand.Wait(0.5f);
        sizes.Clear();
        Hand.Wait(1);
        Assert.Single(sizes);
    }

    [Theory]
    [InlineData(false, 3.3f)]
    [InlineData(true, 0.2f)]
    public void ATipThatPopsUpGoesByItselfOrAtATap(bool tapped, float seconds)
    {
        var tips = SetInit_PopUp(Template, Page, default, TIPS_REQ_RECIPE, keluFunc_Menu.ReadKelu_WhiteBoard());
        Hand.Wait(0.5f);
        if (tapped) Hand.Tap(Corner);
        Assert.False(tips.CheckEnd());
        Hand.WaitUntil(tips.CheckEnd, seconds);
    }

    [Fact]
    public void AMessageStaysUntilItIsSentAway()
    {
        var message = SetInit_Message(Template, Page, default, MESS_FISHING_TUTO_01);
        message.AutoKill();
        Hand.Wait(5);
        // AutoKill does not end a message, and a message is not recorded as a shown tip.
        Assert.False(message.CheckEnd() || IsTipsDisp(MESS_FISHING_TUTO_01));
        message.SetMessAnimOut();
        Hand.WaitUntil(() => message == null, seconds: 0.2f);
    }

    [Theory]
    [InlineData(25, true)]
    [InlineData(26, false)]
    public void TheWeekendIsNotAnnouncedWhileItLasts(int day, bool shown)
    {
        // The 25th is a Friday and the 26th a Saturday. Page was built before this restart, so the
        // services start again and the tip gets no parent.
        Restart(settings => settings with { StartDate = new(2026, 12, day, 12, 0, 0, TimeSpan.Zero) });
        Launch.StartServices();
        var tips = SetInit_DispOnly(Template, null, default, TIPS_SP_CHANCE);
        Assert.Equal((shown, !shown), (IsTipsDisp(TIPS_SP_CHANCE), tips.CheckEnd()));
    }
}
