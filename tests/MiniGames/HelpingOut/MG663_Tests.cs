/*
 * Drops hot cakes from a swinging aim onto a plate and checks points, advice and whether the pile
 * comes to rest. Drop picks the moment by watching Aim from check to check, taps the button and
 * returns when Aim has a value again. Each call thus leaves things ready for the next, which reads
 * Aim at once.
 */
using Kelu.MiniGames.MG663;

namespace Kelu.Tests;

/// <summary>What hot cakes earn where they fall, and that their tower stands.</summary>
public class MG663_Tests : MiniGameTest
{
    static MG663_Hotcake Game => (MG663_Hotcake)_GameMainCommon.s_GameMainObj!;

    static int Score => keluGameInfo.GET_CHALLENGE_SCORE();

    /// <summary>
    /// Collected from the plate at each use, so cakes that have fallen off and gone no longer
    /// count.
    /// </summary>
    static MG663_Hotcake_task[] Cakes => [.. Game.Plate.GetAllInTree<MG663_Hotcake_task>()];

    [Fact]
    public void APileStandsStill()
    {
        Launch.Open(MG663_Scene.Name);
        WaitForPlay();
        Drop(0);
        Assert.Equal(5000, Score);
        // Offsets to both sides keep the pile uneven, yet none of the five may slip off.
        foreach (float aim in (float[])[3.5f, -3.5f, 2.5f, -1.5f, 3.5f]) Drop(aim);
        Assert.Equal(6, Cakes.Length);

        Hand.Wait(2);
        var places = Places();
        Hand.Wait(3);
        // Compares exact floats taken three seconds apart, so even a slight drift or tilt fails.
        Assert.Equal(places, Places());
        Assert.All(Cakes, static cake => Assert.True(cake.CheckStop));

        static (float, float, float)[] Places() => Array.ConvertAll(
            Cakes, static cake => (cake.Object.Position.X, cake.Object.Position.Y, cake.Object.LocalAngles.Z));
    }

    [Fact]
    public void ACakeThatSlipsOffTakesItsPointsAndItsHeartAlong()
    {
        Launch.Open(MG663_Scene.Name);
        WaitForPlay();
        Drop(0);
        Drop(9.5f);
        Hand.WaitUntil(() => task_ChallengeCombo.GetNowCombo() == 0);
        // The second cake's points are taken back, so the score can't end above the 5000 of the
        // first.
        Assert.InRange(Score, 4450, 5000);
        // It still says where to drop them, and would take turns with that.
        Assert.Null(Caption.Said);
        Hand.Wait(1);
        Assert.Single(Cakes);
        Assert.Equal(1, Scenes.Find<task_DispClearNum>()!.s_NowCnt);
    }

    [Fact]
    public void WhoIsLateIsToldToClickEarlier()
    {
        Launch.Open(MG663_Scene.Name);
        WaitForPlay();
        Drop(0);
        Assert.Equal(Tip.NearTheMiddle, Game.Advice);
        Drop(9.5f);
        Hand.Wait(2);
        Assert.Equal((1, null, Tip.TooLate), (Cakes.Length, Caption.Said, Game.Advice));
        // Inwards means that the cake falls while the aim swings back to the middle.
        Drop(-5, inwards: true);
        Assert.Equal(Tip.NearTheMiddle, Game.Advice);
    }

    /// <summary>Drops a cake as soon as it swings across a place, and waits until the next one is there.</summary>
    void Drop(float aim, bool inwards = false)
    {
        float before = Game.Aim!.Value;
        Hand.WaitUntil(() =>
        {
            float now = Game.Aim!.Value;
            // True when the aim lies between the last two values: 3.2 then 3.7 crosses 3.5. With
            // inwards, -5.3 then -4.8 counts for -5, but the way back out doesn't. An aim of 0
            // drops at once, wherever the cake is.
            bool crosses = aim == 0 || ((before < aim) != (now < aim) && (!inwards || MathF.Abs(now) < MathF.Abs(before)));
            before = now;
            return crosses;
        });
        Hand.Tap(Hand.PlaceOf(Game.Button.Position, Game.Button.Layer));
        // Aim has no value until the next cake is there to be dropped.
        Hand.WaitUntil(() => Game.Aim != null);
    }
}
