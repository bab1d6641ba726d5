/*
 * Checks when a pinch of the dough counts and whether the hand is drawn where it is judged. The
 * first two tests tap the dough at a chosen moment of the hand's movement and read the advice, the
 * piece count or the state. The last one compares the drawn fingertips with the hand's position.
 */
using Kelu.MiniGames.MG246;

namespace Kelu.Tests;

public class MG246_Tests : MiniGameTest
{
    static MG246_Main Game => (MG246_Main)_GameMainCommon.s_GameMainObj!;

    /// <summary>Places are design units from the middle.</summary>
    [Theory]
    [InlineData(-50, false, nameof(Tip.TooFarLeft), 0)]
    [InlineData(-50, true, nameof(Tip.TooLate), 0)]
    [InlineData(-20, false, "", 1)]
    [InlineData(20, true, "", 1)]
    [InlineData(50, true, nameof(Tip.TooLate), 0)]
    [InlineData(50, false, nameof(Tip.TooFarRight), 0)]
    public void OnlyAPinchNearTheMiddleCounts(float place, bool isPast, string answer, int pieces)
    {
        Launch.Open("MG246_FormDough");
        WaitForPlay();
        // The hand keeps moving, so the tap waits until it is within 3 units of the place and on
        // the right side of its swing. At -50 it is too far left while approaching, but too late
        // once it is leaving.
        Hand.WaitUntil(() => Game.m_cmpHand is { } hand && Game.IsAwaitingClick && hand.IsLeavingMiddle == isPast
            && MathF.Abs(hand.CheckWidth() - place) < 3);
        Hand.Tap(Hand.PlaceOf(Game.Dough));
        Hand.Wait(1);

        Assert.Equal(answer, $"{Game.Advice}");
        Assert.Equal(pieces, MG_Count.getMgCntNow());
    }

    [Fact]
    public void AClickBeforeTheFingersAreThereIsNoMistake()
    {
        Launch.Open("MG246_FormDough");
        WaitForPlay();
        Hand.WaitUntil(() => Game.m_cmpHand != null);
        Hand.Tap(Hand.PlaceOf(Game.Dough));
        Hand.WaitUntil(() => Game.IsAwaitingClick);
        // These frames would reveal an early tap that was kept and then taken as a pinch.
        Hand.Frames(3);

        Assert.True(Game.IsAwaitingClick);
    }

    /// <summary>The caption asks for fingers in the middle, and it is the hand's own place that counts.</summary>
    [Fact]
    public void TheFingersAreSeenWhereTheHandIsJudged()
    {
        const float LengthInSight = 30;
        Launch.Open("MG246_FormDough");
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsAwaitingClick);
        var hand = Game.m_cmpHand!.Object;
        Vector3[] outline =
        [
            .. from part in hand.GetAllInTree<MeshRenderer>()
               from corner in part.Mesh!.Positions.ToArray()
               select part.Object.PointToWorld(corner) - hand.Position,
        ];
        float tips = outline.Max(corner => corner.Y);
        var fingers = outline.Where(corner => corner.Y > tips - LengthInSight).ToArray();

        // The middle between the outermost corners of the top 30 units may be at most 12 off.
        Assert.InRange((fingers.Min(corner => corner.X) + fingers.Max(corner => corner.X)) / 2, -12, 12);
    }
}
