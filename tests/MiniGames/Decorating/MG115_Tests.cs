/*
 * Holds the tool of MG115 down and moves it on and off the middle, checking the hit count of the
 * first lump after resting, passing and returning.
 */
using Kelu.MiniGames.MG115;

namespace Kelu.Tests;

public class MG115_Tests : MiniGameTest
{
    static MG115_Main Game => (MG115_Main)_GameMainCommon.s_GameMainObj!;

    static int HitsInTheMiddle => Game.Lumps[0].m_iHitCount;

    [Fact]
    public void APlaceTakesThreeStrokesAndNoneWhileTheToolRestsOnIt()
    {
        Launch.Open(MG115_Scene.Name);
        WaitForPlay();
        var middle = Hand.PlaceOf(Game.PlaceOf(Vector2.Zero));
        var beside = Hand.PlaceOf(Game.PlaceOf(new(8, 0)));

        Hand.Press(middle);
        Hand.Wait(1);
        Assert.Equal(1, HitsInTheMiddle);

        Hand.MoveTo(beside, 0.2f);
        // However fast it comes by.
        Hand.MoveTo(Hand.PlaceOf(Game.PlaceOf(new(-8, 0))), 0.01f);
        Assert.Equal(2, HitsInTheMiddle);

        // On the way from -8 to 8 the tool crosses the middle for the third hit. The return below
        // adds none, as three is the most a place takes.
        Hand.MoveTo(beside, 0.2f);
        Hand.MoveTo(middle, 0.2f);
        Assert.Equal(3, HitsInTheMiddle);
    }
}
