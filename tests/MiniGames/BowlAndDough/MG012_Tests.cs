/*
 * Checks that kneading accepts the gesture that is shown and turns down others, in a dish and in a
 * challenge. Both tests wait for IsAwaitingGesture and then call Answer, which reads from m_eInput
 * whether a circle or a swipe is due and performs it rightly or backwards.
 */
using Kelu.MiniGames.MG012;

namespace Kelu.Tests;

public class MG012_Tests : MiniGameTest
{
    static MG012_Knead Game => (MG012_Knead)_GameMainCommon.s_GameMainObj!;

    static Vector2 Middle => Hand.PlaceOf(Game.LOCATER_LINE.Position);

    [Fact]
    public void OnlyTheGestureThatIsShownCounts()
    {
        Launch.Open(MG012_Scene.Name);
        for (int stroke = 0; stroke < 20; stroke++)
        {
            // The game object may not exist yet, so null is ruled out before Game is used.
            Hand.WaitUntil(() => _GameMainCommon.s_GameMainObj != null && Game.IsAwaitingGesture);
            Assert.Equal(stroke == 19, Game.m_eInput.IsCircle);
            Answer(backwards: true);
            // A right stroke is worth 5 and a wrong one nothing: at stroke 3 the meter still reads
            // 15.
            Assert.Equal(5 * stroke, Game.m_iMeterCount);
            Assert.Equal(stroke == 19 ? Tip.OtherWay : Tip.Missed, Game.Advice);
            if (stroke < 19) Answer();
        }

        // Half a circle the right way round is too short, which gets a different tip from a wrong
        // direction.
        Hand.Circle(Middle, 100, turns: -0.5f, seconds: 0.2f);
        Hand.Release();
        Hand.Frames(2);
        Assert.Equal(Tip.Further, Game.Advice);
        Answer();

        Assert.Equal(100, Game.m_scrMeter.GetTarget());
        Assert.Same(DoughSurfaces.KneadedMince, Scenes.Find<DoughBody>()!.Object.Get<MeshRenderer>()!.SharedMaterial.Texture);
    }

    [Fact]
    public void AChallengeStartsTheCountAgainAndRewardsQuickAnswers()
    {
        Launch.Open(MG012_Scene.Name, new() { Mode = PlayMode.Challenge });
        WaitForPlay();
        for (int stroke = 0; stroke < 22; stroke++)
        {
            Hand.WaitUntil(() => Game.IsAwaitingGesture);
            Answer();
        }

        // 22 strokes make 110; the count starts again at 100 and so stands at 10.
        Assert.Equal((MG_STATE_DEF.RUN, 10), (State, Game.m_iMeterCount));
        Assert.NotEqual(0, task_ChallengeCombo.GetNowCombo());

        int before = MG_NumberScore.c_NowScore;
        // An answer after three idle seconds still earns 60 points but ends the combo.
        Hand.Wait(3);
        Answer();
        Assert.Equal((0, before + 60), (task_ChallengeCombo.GetNowCombo(), MG_NumberScore.c_NowScore));
    }

    void Answer(bool backwards = false)
    {
        float sign = backwards ? -1 : 1;
        if (Game.m_eInput.IsCircle)
        {
            Hand.Circle(Middle, 100, turns: -sign, seconds: 0.4f);
            Hand.Release();
        }
        else
        {
            Hand.Swipe(Middle, Middle + new Vector2(120 * sign, 0).Rotated(Game.m_eInput.Direction), 0.1f);
        }

        Hand.Frames(2);
    }
}
