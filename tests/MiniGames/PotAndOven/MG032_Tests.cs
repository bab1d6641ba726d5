/*
 * Draws strokes around lumps of foam and checks which of them remove a lump. A stroke must go
 * nearly all the way round, in either direction, and must not be too wide. The lump list, the Done
 * count and the caption show the outcome once the hand is released.
 */
using Kelu.MiniGames.MG032;

namespace Kelu.Tests;

public class MG032_Tests : MiniGameTest
{
    static MG032_Main Game => (MG032_Main)_GameMainCommon.s_GameMainObj!;

    /// <summary>Turns of one stroke around the first lump, one after another.</summary>
    [Theory, Trait("Speed", "Slow")]
    [InlineData(true, 0.95f), InlineData(true, -0.95f), InlineData(false, 0.6f), InlineData(false, 0.6f, -0.6f, 0.6f)]
    public void OnlyALoopRemovesFoam(bool isRemoved, params float[] turns)
    {
        Launch.Open("MG032_Aku");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Lumps.Count > 0);
        var lump = Game.Lumps[0];
        float angle = 0;

        foreach (float turn in turns)
        {
            // Each stroke goes on from the angle where the last one ended. Turns of 0.6, -0.6 and
            // 0.6 run from 0 to 216 degrees, back to 0 and again to 216, so a long path is drawn
            // but no loop.
            float start = angle;
            Hand.Trace(share => Around(start + 360 * turn * share), 0.15f);
            angle += 360 * turn;
        }
        Hand.Release();
        Hand.Frames(2);

        Assert.Equal(isRemoved, !Game.Lumps.Contains(lump));

        // Small enough that the stroke stays shorter than its trail.
        Vector2 Around(float degrees) => Hand.PlaceOf(lump.Foam) + new Vector2(20, 0).Rotated(degrees);
    }

    [Fact]
    public void ThatALoopWasTooWideIsForgottenWithTheNextGoodOne()
    {
        Launch.Open("MG032_Aku");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Lumps.Count > 0);
        Loop(200);
        Assert.Equal(Tip.Long, Caption.Said);

        Loop(20);
        Assert.Equal((1, null), (Game.Done, Caption.Said));

        void Loop(float radius)
        {
            var middle = Hand.PlaceOf(Game.Lumps[0].Foam);
            // 342 degrees are 0.95 of a turn, the same share that removes foam above, so the
            // radius alone decides between the two calls.
            Hand.Trace(share => middle + new Vector2(radius, 0).Rotated(342 * share), 0.3f);
            Hand.Release();
            Hand.Frames(2);
        }
    }
}
