/*
 * Holds the tool of MG105 on a pastry for an exact number of frames and checks whether the pastry
 * counts in Done. Begin waits for IsWaitingForTouch, so that the frames are counted from a press
 * the game can take.
 */
using Kelu.MiniGames.MG105;

namespace Kelu.Tests;

public class MG105_Tests : MiniGameTest
{
    const int Eclairs = 7;

    static MG105_Whip Game => (MG105_Whip)_GameMainCommon.s_GameMainObj!;

    /// <summary>
    /// The cases sit on both borders: 61 and 119 frames are the shortest and longest hold that
    /// count.
    /// </summary>
    [Theory]
    [InlineData(60, 0)]
    [InlineData(61, 1)]
    [InlineData(119, 1)]
    [InlineData(120, 0)]
    public void APastryCountsIfTheToolIsHeldNeitherTooShortNorTooLong(int frames, int counted)
    {
        Begin(variant: 0);
        HoldFor(frames);

        Assert.Equal(counted, Game.Done);
    }

    [Fact]
    public void AToolThatRidesOnASpoiledPastryComesBackForAnother()
    {
        Begin(Eclairs);
        var seen = Hand.PlaceOf(Game.TouchPlace);
        // 130 frames are too long, so this pastry is spoiled; the 80 below lie well within the
        // limits.
        HoldFor(130);
        Hand.WaitUntil(() => Game.IsWaitingForTouch, 5);
        Assert.InRange(Vector2.Distance(seen, Hand.PlaceOf(Game.TouchPlace)), 0, 20);

        HoldFor(80);
        Assert.Equal(1, Game.Done);
    }

    void Begin(int variant)
    {
        Launch.Open(MG105_Scene.Name, new() { Variant = variant });
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsWaitingForTouch);
    }

    void HoldFor(int frames)
    {
        Hand.Press(Hand.PlaceOf(Game.TouchPlace));
        Hand.Frames(frames);
        Hand.Release();
    }
}
