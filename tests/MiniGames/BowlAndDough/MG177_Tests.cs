/*
 * Checks which parts of a hand's way over the dough add to the rolled length. Drag moves the
 * pressed finger to a place given relative to the game's object, and Length reads the rounded
 * total.
 */
using Kelu.MiniGames.MG177;

namespace Kelu.Tests;

public class MG177_Tests : MiniGameTest
{
    static MG177_HandNobasu Game => (MG177_HandNobasu)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void EveryBitOfTheWayToAndFroCountsAcrossGripsButNoneAsideOrBeyondTheBoard()
    {
        Launch.Open("MG177_HandNobasu");
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsRolling);
        Assert.Equal(Tip.Hold, Game.Advice);

        Hand.Press(PlaceAt(0, 0));
        Drag(0, 5);
        Drag(0, 2);
        // 5 forward and 3 back make 8.
        Assert.Equal((8, Tip.Hold), (Length, Game.Advice));
        Hand.Release();
        Hand.Frames(2);
        Assert.Equal((8, Tip.Hold), (Length, Game.Advice));

        Hand.Press(PlaceAt(0, 2));
        Drag(12, 2);
        Drag(-12, 2);
        Drag(12, 2);
        // Three drags sideways add nothing.
        Assert.Equal((8, Tip.Sideways), (Length, Game.Advice));
        Drag(12, -6);
        Assert.Equal((16, Tip.Hold), (Length, Game.Advice));

        Drag(12, 7);
        Drag(12, 10);
        Drag(2, 10);
        // From -6 to 7 adds 13 to the 16. The way on to 10 lies beyond the board and adds nothing.
        Assert.Equal((29, Tip.Back), (Length, Game.Advice));
    }

    static int Length => (int)MathF.Round(Game.s_CommandCnt);

    Vector2 PlaceAt(float x, float z) => Hand.PlaceOf(Game.Object.Position + new Vector3(x, 0, z));

    void Drag(float x, float z)
    {
        Hand.MoveTo(PlaceAt(x, z), 0.3f);
        Hand.Frames(2);
    }
}
