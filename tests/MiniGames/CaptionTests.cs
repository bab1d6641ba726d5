/*
 * Checks which words the caption shows, for how long, and what ends or outranks them. Three tests
 * play a game and make mistakes or run out of time. Another builds a caption of its own, whose
 * advice it sets by hand, to check the order of precedence. Running fetches the current game
 * together with its caption, and the tests compare caption.Shown after each action.
 */
using Kelu.MiniGames.MG012;
using Kelu.MiniGames.MG121;
using CrankTip = Kelu.MiniGames.MG121.Tip;
using KneadTip = Kelu.MiniGames.MG012.Tip;

namespace Kelu.Tests;

/// <summary>A player who fumbles is told what is wrong, and only for as long as it is.</summary>
public class CaptionTests : MiniGameTest
{
    static (TGame Game, Caption<TTip> Caption) Running<TGame, TTip>() where TGame : Component where TTip : struct, Enum
    {
        var game = (TGame)_GameMainCommon.s_GameMainObj!;
        // The caption is not below the game object but in the 2D tree of the control on its
        // parent, hence the way up and down again.
        return (game, game.Object.Parent!.Get<keluGameContorl>()!.m_objMGMain2D.GetInTree<Caption<TTip>>()!);
    }

    [Fact]
    public void ASwipeAcrossTheArrowIsAnswered()
    {
        Launch.Open(MG012_Scene.Name, new());
        WaitForPlay();
        var (game, caption) = Running<MG012_Knead, KneadTip>();
        Hand.WaitUntil(() => game.IsAwaitingGesture);
        var middle = Hand.PlaceOf(game.LOCATER_LINE.Position);
        // Directions are read anew for each arrow, as the next one may point elsewhere.
        var way = new Vector2(150, 0).Rotated(game.m_eInput.Direction);
        Assert.Equal(KneadTip.Swipe, caption.Shown);

        Hand.Swipe(middle, middle + way.Rotated(90));
        Hand.Wait(0.2f);
        Assert.Equal(KneadTip.Missed, caption.Shown);

        Hand.Swipe(middle, middle + way);
        // The right answer takes the mistake away at once, with no wait in between.
        Assert.Equal(KneadTip.Swipe, caption.Shown);

        // A right answer whose finger stays down until the next arrow is there.
        Hand.WaitUntil(() => game.IsAwaitingGesture);
        way = new Vector2(150, 0).Rotated(game.m_eInput.Direction);
        Hand.Press(middle);
        Hand.Trace(along => middle + way * along, 0.1f);
        Hand.WaitUntil(() => !game.IsAwaitingGesture);
        Hand.WaitUntil(() => game.IsAwaitingGesture);
        // The finger goes back to where it began while the next arrow is already waiting. This
        // must not be taken as a wrong answer to that arrow.
        Hand.Trace(along => middle + way * (1 - along), 0.1f);
        Hand.Release();
        Hand.Wait(0.2f);
        Assert.Equal(KneadTip.Swipe, caption.Shown);
    }

    [Fact]
    public void AdviceStandsWhileItIsTrueAndAMistakeUntilTheNextSuccess()
    {
        // The caption reads this variable through the lambda below, so ShownWith can change the
        // advice after the caption is built.
        KneadTip? advice = KneadTip.Swipe;
        Launch.Open(MG012_Scene.Name, new());
        WaitForPlay();
        var page = Ui.Group(_GameMainCommon.s_GameMainObj!.Object, "Page");
        Caption<KneadTip>.Build(page, 12, () => advice, cues: [KneadTip.Circle], warnings: [KneadTip.OtherWay, KneadTip.Missed]);
        var caption = page.GetInTree<Caption<KneadTip>>()!;
        Assert.Equal(KneadTip.OtherWay, ShownWith(KneadTip.OtherWay));
        Assert.Equal(KneadTip.Swipe, ShownWith(KneadTip.Swipe));

        // Hearts may come late, for what was right before.
        Caption.Say(KneadTip.Missed);
        eff_PT_ox.SpreadHearts(eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00), Vector3.Zero);
        // The hearts came after the mistake was said, yet they do not end it.
        Assert.Equal(KneadTip.Missed, ShownWith(KneadTip.Swipe));

        // An urgent tip ends the words that it cuts short; those said meanwhile come after it.
        Assert.Equal(KneadTip.Circle, ShownWith(KneadTip.Circle));
        // Circle is a cue and has replaced Missed, which does not return once the cue is over.
        Assert.Equal(KneadTip.Swipe, ShownWith(KneadTip.Swipe));
        Assert.Equal(KneadTip.Circle, ShownWith(KneadTip.Circle));
        Caption.Say(KneadTip.Missed);
        Assert.Equal(KneadTip.Circle, ShownWith(KneadTip.Circle));
        Caption.Mention(KneadTip.OtherWay);
        // Missed was said during the cue, so it follows it. It still stands after 2 seconds and
        // has gone after 3, while the mention of OtherWay does not displace it.
        Assert.Equal(KneadTip.Missed, ShownWith(KneadTip.Swipe, seconds: 2));
        Assert.Equal(KneadTip.Swipe, ShownWith(KneadTip.Swipe, seconds: 1));

        Caption.Say(KneadTip.Missed);
        // Unlike the hearts, an addition to the combo counts as a success and ends the mistake.
        task_ChallengeCombo.AddComboNum(false);
        Assert.Equal(KneadTip.Swipe, ShownWith(KneadTip.Swipe));

        KneadTip? ShownWith(KneadTip now, float seconds = 0.02f)
        {
            // The advice has to change before the wait, so that the caption can update before it
            // is read.
            advice = now;
            Hand.Wait(seconds);
            return caption.Shown;
        }
    }

    [Theory]
    [InlineData(PlayMode.Recipe, true)]
    [InlineData(PlayMode.Challenge, false)]
    public void OnlyADishEndsWithWordsAboutAMistake(PlayMode mode, bool areSaid)
    {
        Launch.Open(MG012_Scene.Name, new() { Mode = mode });
        WaitForPlay();
        Caption.Say(KneadTip.Missed);
        // The short limit ends the run while the mistake is still unanswered.
        TimeSystem.setLimit(1);
        Hand.WaitUntil(() => State == MG_STATE_DEF.END);
        Hand.Frames(2);

        // In a challenge the caption is empty at the end, without even the advice.
        Assert.Equal(areSaid ? KneadTip.Missed : null, Running<MG012_Knead, KneadTip>().Caption.Shown);
    }

    [Fact]
    public void CrankingBackwardsIsAnswered()
    {
        Launch.Open(MG121_Scene.Name, new());
        WaitForPlay();
        var (game, caption) = Running<MG121_Hikiniku, CrankTip>();
        Hand.WaitUntil(() => game.CanTurn);
        var hub = Hand.PlaceOf(game.m_objHandle_Center.Position);

        // A positive turn is the wrong way for this crank; the negative one below corrects it and
        // brings the plain advice back.
        Hand.Circle(hub, 100, turns: 1, seconds: 1);
        Assert.Equal(CrankTip.Reverse, caption.Shown);

        Hand.Circle(hub, 100, turns: -1, seconds: 1);
        Assert.Equal(CrankTip.Turn, caption.Shown);
    }
}
