/*
 * Tests the order and pace of falling apples and burrs on ItemSupply alone, then catches them in a
 * launched scene. There the hand presses where the basket should stand, a given distance beside
 * the item's middle. Meet does this for the next apple or burr and returns once it is gone or
 * knocked away, leaving the hand pressed.
 */
using Kelu.MiniGames.MG635;

namespace Kelu.Tests;

/// <summary>What falls from the apple tree, and what it is worth where it meets the basket.</summary>
public class MG635_Tests : MiniGameTest
{
    static MG635_BasketCatch Game => (MG635_BasketCatch)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(0, 120, 1), InlineData(9, 30, 1), InlineData(12, 20, 2)]
    public void ApplesAndBurrsTakeTurns(int catches, int interval, int mostBurrs)
    {
        var supply = new ItemSupply();
        for (int i = 0; i < catches; i++) supply.Catch();
        Assert.Equal((interval, false), (supply.Interval, supply.DrawBurr()));
        // Starts at one apple because the comparison above has already drawn one.
        int apples = 1, burrs = 0, longest = 0;
        for (int i = 0; i < 2000; i++)
        {
            (apples, burrs) = supply.DrawBurr() ? (0, burrs + 1) : (apples + 1, 0);
            Assert.InRange(apples, 0, 4);
            longest = Math.Max(longest, burrs);
        }
        // The longest run must reach the limit as well as keep to it, hence the many draws.
        Assert.Equal(mostBurrs, longest);

        supply.Spill();
        // A spill adds 60 frames but never goes beyond 120: 30 becomes 90, and 120 stays.
        Assert.Equal(Math.Min(interval + 60, 120), supply.Interval);
    }

    /// <param name="aside">How far the apple comes down from the middle of the basket.</param>
    [Theory]
    [InlineData(0, 1000, 100), InlineData(0.5f, 1000, 50), InlineData(1.2f, 1000, 0), InlineData(2, 500, 0)]
    [InlineData(7, 0, 0)]
    public void AnAppleIsWorthMoreNearTheMiddle(float aside, int points, int bonus)
    {
        Launch.Open(MG635_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(static () => Game.Items.Count > 0);
        var apple = Game.Items[0];
        // Shifts the basket towards x = 0, whichever side the apple is on: with aside 2, an apple
        // at 6 is met at 4 and one at -6 at -4.
        Hand.Press(Hand.PlaceOf(new Vector3(apple.Place.X - MathF.CopySign(aside, apple.Place.X), Basket.Y, 0)));
        // The variable is not assigned again, so this turns true only through the object's own
        // comparison with null. Its fields can still be read below.
        Hand.WaitUntil(() => apple == null);
        // The distance factor applies to the points but not to the bonus: a factor of 1.2 with
        // 1000 and 50 gives 1250.
        Assert.Equal((int)(points * (points > 0 ? apple.DistanceFactor : 1)) + bonus, keluGameInfo.GET_CHALLENGE_SCORE(), 1.0);
        Assert.Null(Caption.Said);
    }

    [Fact]
    public void ABurrMustBeKnockedAwayOrItSpillsTheBasket()
    {
        Launch.Open(MG635_Scene.Name);
        WaitForPlay();
        // Puts an apple into the basket first, so that there is something to spill.
        Meet(burr: false, aside: 0);
        int before = keluGameInfo.GET_CHALLENGE_SCORE();
        // At 2.9 beside the middle the burr is knocked away, which earns points and leaves the
        // basket as it is.
        Meet(burr: true, aside: 2.9f);
        Assert.InRange(keluGameInfo.GET_CHALLENGE_SCORE(), before + 1000, before + 1400);
        Assert.True(Game.Basket.m_nCatchCnt > 0);

        Meet(burr: true, aside: 0);
        Assert.Equal((0, Tip.Spilled), (Game.Basket.m_nCatchCnt, Caption.Said));
        Hand.Release();
        Hand.WaitUntil(static () => Game.Items.Count > 0);
    }

    /// <summary>Waits for an apple or a burr, and lets everything else fall past.</summary>
    void Meet(bool burr, float aside)
    {
        Hand.WaitUntil(() => Game.Items.Any(item => item.isEnemy == burr && item.IsComing));
        var wanted = Game.Items.First(item => item.isEnemy == burr && item.IsComing);
        if (burr) Assert.Equal(Tip.KnockThemAway, Game.Advice);
        // The hand may still be down from the call before, and a new press needs it up.
        Hand.Release();
        Hand.Press(Hand.PlaceOf(new Vector3(wanted.Place.X - MathF.CopySign(aside, wanted.Place.X), Basket.Y, 0)));
        // A burr that was knocked away still exists for a while, so its flag ends the wait too.
        Hand.WaitUntil(() => wanted == null || wanted.isRepel);
        Hand.Frames(2);
    }
}
