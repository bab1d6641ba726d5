/*
 * Checks that a piece counts in Done when tapped at its good timing, not at a tap before it. Both
 * tests work on the first entry of Game.Pieces.
 */
using Kelu.MiniGames.MG022;

namespace Kelu.Tests;

public class MG022_Tests : MiniGameTest
{
    static MG022_Ageru3 Game => (MG022_Ageru3)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void AnEarlyClickSendsThePieceDownAndItCanStillBeTaken()
    {
        Launch.Open("MG022_Ageru3");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Pieces.Count > 0 && Game.Pieces[0].CheckCommandTiming());
        var piece = Game.Pieces[0];

        Hand.Tap(piece.Object);
        Assert.Equal(0, Game.Done);

        // The same piece is tapped twice: the early tap leaves Done at 0, this later one raises it
        // to 1.
        Hand.WaitUntil(piece.CheckGoodTiming);
        Assert.True(piece.p_OKIngredObj.Active);
        Hand.Tap(piece.Object);
        Assert.Equal(1, Game.Done);
    }

    [Fact]
    public void SteadyClickingWithoutLookingTakesNothingOut()
    {
        Launch.Open("MG022_Ageru3");
        WaitForPlay();

        // Fifteen taps 1.4 seconds apart cover 21 seconds without checking the timing.
        for (int i = 0; i < 15; i++)
        {
            Hand.Wait(1.4f);
            Hand.Tap(Game.Pieces[0].Object);
        }

        Assert.Equal(0, Game.Done);
    }
}
