using Kelu.MiniGames.MG520;

namespace Kelu.Tests;

public class MG520_Tests : MiniGameTest
{
    static MG520_Ebi Game => (MG520_Ebi)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void OnlyStrokesToAndFroShakeTheHeadLoose()
    {
        Launch.Open("MG520_Ebi");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Step != null);
        var head = Hand.PlaceOf(Game.s_Model.HeadLocator.Position);

        Hand.Trace(share => head + new Vector2(0, 60 * Maths.PingPong(20 * share, 1)), 2);
        Hand.Release();
        Hand.WaitUntil(() => Game.Step != null);
        Assert.Equal(Tip.Shake, Game.Step);

        Hand.Trace(share => head + new Vector2(0, 60 * Maths.Sin(360 * 3 * share)), 1);
        Hand.Release();
        Hand.WaitUntil(() => Game.Step != null);
        Assert.Equal(Tip.Tear, Game.Step);
    }

    /// <summary>Few take hold of it exactly in its middle.</summary>
    [Fact]
    public void TheHeadCanBeShakenByItsEye()
    {
        Launch.Open("MG520_Ebi");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Step != null);
        var eye = Hand.PlaceOf(Game.s_Model.HeadLocator.Position) - new Vector2(60, 70);

        Hand.Trace(share => eye + new Vector2(0, 36 * Maths.Sin(360 * 3 * share)), 1);
        Hand.Release();
        Hand.WaitUntil(() => Game.Step != null);
        Assert.Equal(Tip.Tear, Game.Step);
    }

    [Fact]
    public void WhoLetsGoOfTheShellGoesOnWhereItHangs()
    {
        TakeOffTheHead();
        var shell = Game.s_Model.BackLocator;
        var start = Hand.PlaceOf(shell.Position);
        Hand.Swipe(start, start + new Vector2(200, 0));
        Hand.Wait(0.5f);
        Assert.Equal(Tip.Back, Game.Step);
        Assert.InRange(Hand.PlaceOf(shell.Position).X - start.X, 150, 250);

        Hand.Swipe(start + new Vector2(200, 0), start + new Vector2(320, 0));
        Hand.WaitUntil(() => Game.Step == Tip.Legs, 2);
        Hand.Frames(2);

        // In the middle of the shrimp, and not only where the arrow begins.
        var legs = Hand.PlaceOf(Game.s_Model.LegsLocator.Position) + new Vector2(180, 0);
        Hand.Swipe(legs, legs + new Vector2(150, 0));
        Hand.Wait(0.5f);
        Assert.Equal(0, MG_Count.getMgCntNow());
        Hand.Swipe(legs + new Vector2(150, 0), legs + new Vector2(300, 0));
        Hand.WaitUntil(() => MG_Count.getMgCntNow() == 1, 2);
    }

    [Fact]
    public void WhoKeepsTheButtonDownAfterTheShellCanStillTakeTheLegs()
    {
        TakeOffTheHead();
        var shell = Hand.PlaceOf(Game.s_Model.BackLocator.Position);
        Hand.Trace(share => shell + new Vector2(350 * share, 0), 0.5f);
        Hand.WaitUntil(() => Game.Step == Tip.Legs, 2);
        Hand.Frames(2);

        var legs = Hand.PlaceOf(Game.s_Model.LegsLocator.Position);
        Hand.Trace(share => Vector2.Lerp(shell + new Vector2(350, 0), legs, share), 0.5f);
        Hand.Trace(share => legs + new Vector2(320 * share, 0), 0.5f);
        Hand.WaitUntil(() => MG_Count.getMgCntNow() == 1, 2);
    }

    void TakeOffTheHead()
    {
        Launch.Open("MG520_Ebi");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Step != null);
        var head = Hand.PlaceOf(Game.s_Model.HeadLocator.Position);
        Hand.Trace(share => head + new Vector2(0, 60 * Maths.Sin(360 * 3 * share)), 1);
        Hand.Release();
        Hand.WaitUntil(() => Game.Step == Tip.Tear);
        Hand.Swipe(head, head - new Vector2(150, 0));
        Hand.WaitUntil(() => Game.Step == Tip.Back);
        Hand.Frames(2);
    }
}
