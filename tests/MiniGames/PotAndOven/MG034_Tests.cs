/*
 * Tilts a pot by dragging it around its pivot and checks how much food has landed in s_ClearNum. A
 * small turn leaves food behind, a middle one drains it and a full quarter turn loses it. Food
 * left behind is knocked loose with taps.
 */
using Kelu.MiniGames.MG034;

namespace Kelu.Tests;

public class MG034_Tests : MiniGameTest
{
    static MG034_MoveZaru Game => (MG034_MoveZaru)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void WhoLetsGoBeforeTheWaterRunsIsToldToHoldOn()
    {
        Launch.Open("MG034_MoveZaru");
        WaitForPlay();
        var pot = Hand.PlaceOf(Game.Pot.PointToWorld(new(0, 5, 0)));
        Hand.Swipe(pot, pot + new Vector2(0, 200), 0.07f);
        Assert.Equal(Tip.Longer, Caption.Said);
    }

    /// <summary>By how far the pot is turned, what becomes of the food.</summary>
    [Theory, Trait("Speed", "Slow")]
    [InlineData(35, false, true), InlineData(46, true, false), InlineData(90, false, false)]
    public void OnlyAModestStreamDrains(float turn, bool lands, bool staysBehind)
    {
        Launch.Open("MG034_MoveZaru", new() { Difficulty = MG_RANK_DEF.EASY });
        WaitForPlay();
        var pivot = Hand.PlaceOf(Game.Pivot.Position);
        var way = Hand.PlaceOf(Game.Pot.PointToWorld(new(0, 5, 0))) - pivot;

        Hand.Press(pivot + way);
        Hand.Trace(share => pivot + way.Rotated(turn * share), 0.4f);
        // The hand stays pressed after the trace, so the pot is held at its angle while the water
        // runs.
        Hand.Wait(4);

        Assert.Equal(lands, Game.s_ClearNum > 3);
        // From here on only the 35 degree case continues; it is held for 22 more seconds and then
        // turned on from 35 to 90.
        if (!staysBehind) return;

        Hand.Wait(22);
        Hand.Trace(share => pivot + way.Rotated(float.Lerp(turn, 90, share)), 0.4f);
        Hand.WaitUntil(() => Game.Advice == Tip.Knock);
        Hand.Release();
        // Taken before the first knock, so the last assertion is about what the tilting alone
        // brought down.
        int landed = Game.s_ClearNum;
        while (Game.Advice == Tip.Knock)
        {
            Hand.Tap(Hand.PlaceOf(Game.Pot.PointToWorld(new(0, 5, 0))));
            Hand.Wait(0.1f);
        }

        Hand.WaitUntil(() => Game.s_MoveFlag == MG034_MOVE_FLAG.LAST_CAMERA_ANIM);
        Assert.True(landed < MG034_MoveZaru_Data.p_VeryGoodNum);
    }
}
