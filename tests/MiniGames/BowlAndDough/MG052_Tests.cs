/*
 * Checks which strokes of the rolling pin are counted, by dragging from the middle of the dough
 * through a list of places and reading s_OneCommandCnt.
 */
using Kelu.MiniGames.MG052;

namespace Kelu.Tests;

public class MG052_Tests : MiniGameTest
{
    static MG052_Nobasu Game => (MG052_Nobasu)_GameMainCommon.s_GameMainObj!;

    /// <param name="way">Places along the rolling direction, as shares of half the dough's length.</param>
    [Theory]
    [InlineData(new[] { 0.7f, 0, 0.7f, 0 }, 0)]
    [InlineData(new[] { 1.2f, 1.9f }, 1)]
    [InlineData(new[] { 0.6f, -0.6f, 0.6f }, 2)]
    [InlineData(new[] { 1.2f, -1.3f, 1.4f }, 3)]
    public void LongStrokesThatAlternateCount(float[] way, int strokes)
    {
        Launch.Open("MG052_Nobasu", new() { Variant = 1 });
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsRolling, 3);
        float half = RollableDough.Side / 2 * Game.s_IngredObj!.LocalScale.Z;
        Hand.Press(Hand.PlaceOf(Game.s_IngredObj.Position));
        // Each share is a place, not a length. From 0 to 0.6 is too short to count, but 0.6 to
        // -0.6 and back are two strokes of 1.2. Going on from 1.2 to 1.9 adds none, as the
        // direction stays the same.
        foreach (float share in way) Hand.MoveTo(Hand.PlaceOf(Game.s_IngredObj.Position + share * half * Vector3.UnitZ), 0.2f);
        Hand.Release();

        Assert.Equal(strokes, Game.s_OneCommandCnt);
    }
}
