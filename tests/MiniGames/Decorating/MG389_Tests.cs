/*
 * Drags the knife of a cutting game and compares its position before and after. Drag takes hold at
 * the knife's present place, so strokes can follow one another; Game.IsAwaitingStroke tells
 * whether the cut is still open, and Game.Done counts finished ones.
 */
using Kelu.MiniGames.MG389;

namespace Kelu.Tests;

/// <summary>How the knife follows the mouse.</summary>
public class MG389_Tests : MiniGameTest
{
    static readonly Vector2 ToTheRight = new(230, 0);

    static MG389_Main Game => (MG389_Main)_GameMainCommon.s_GameMainObj!;

    static float KnifeAt => Game.Tool.Position.X;

    [Fact]
    public void AStrokeOnlyGoesToTheRightAndGoesOnWhereTheKnifeWasLeft()
    {
        Launch.Open("MG389_Kirikabu");
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsAwaitingStroke);

        float start = KnifeAt;
        Drag(-ToTheRight);
        Assert.Equal(start, KnifeAt);
        Assert.Equal(Tip.WrongWay, Game.Advice);

        Drag(ToTheRight);
        float left = KnifeAt;
        // A drag to the right of the screen makes the knife's X smaller.
        Assert.True(left < start);
        Assert.True(Game.IsAwaitingStroke);

        var beside = Hand.PlaceOf(Game.Tool) + ToTheRight;
        Hand.Swipe(beside, beside + ToTheRight);
        Assert.Equal(left, KnifeAt);

        // 2.2 times 230 is 506, enough to finish the cut that the shorter drag left open.
        Drag(2.2f * ToTheRight);
        Assert.False(Game.IsAwaitingStroke);
        Hand.WaitUntil(() => Game.Done == 1 && Game.IsAwaitingStroke);
    }

    void Drag(Vector2 way)
    {
        var place = Hand.PlaceOf(Game.Tool);
        Hand.Swipe(place, place + way);
        Hand.Frames();
    }
}
