using Kelu.MiniGames.MG044;

namespace Kelu.Tests;

/// <summary>The two ways to go wrong with a can opener, and that both can be made good.</summary>
public class MG044_Tests : MiniGameTest
{
    static scr044_Food Can => ((MG044_CanOpen)_GameMainCommon.s_GameMainObj!).m_scrFood;

    static Vector2 Crank => Hand.PlaceOf(Can.Opener.Crank);

    [Fact]
    public void HastyStrokesThrowTheOpenerOffUntilItIsDraggedBack()
    {
        Open();
        var place = Crank;
        Stroke(7, seconds: 0.12f);
        Hand.WaitUntil(() => Can.Opener.Lost is not null);
        Hand.Wait(0.5f);
        Assert.Equal(Tip.FetchOpener, Can.Advice);

        var lost = Hand.PlaceOf(Can.Opener.Lost!.Position);
        Hand.Swipe(lost, LidAt(0), 0.5f);
        Hand.WaitUntil(() => Can.IsTurning);

        Assert.InRange(Vector2.Distance(place, Crank), 0, 1);
        int notches = Can.GetHoleNum();
        Stroke(2, seconds: 0.3f);
        Assert.InRange(Can.GetHoleNum(), notches + 1, notches + 2);
    }

    [Fact]
    public void TheOpenerStopsInTimeAndWhoTurnsItOnGetsAFreshCan()
    {
        Open();
        Stroke(Can.GetHoleMax(), seconds: 0.3f);
        Assert.Equal(Tip.Lift, Can.Advice);
        Stroke(scr044_Food.LiftableNotches + 1, seconds: 0.3f);
        Assert.Equal(Tip.CutOff, Can.Advice);

        Hand.WaitUntil(() => Can.IsTurning);
        Assert.Equal(0, Can.GetHoleNum());
        Stroke(1, seconds: 0.3f);
        Assert.Equal(1, Can.GetHoleNum());
    }

    [Theory, InlineData(-3.5f), InlineData(0), InlineData(3.5f)]
    public void AnUnsteadySwipeToTheRightOpensTheLidWhereverItBegins(float x)
    {
        Open();
        Stroke(Can.GetHoleMax() - scr044_Food.LiftableNotches, seconds: 0.3f);
        Assert.Equal(Tip.Lift, Can.Advice);

        var start = LidAt(x);
        Hand.Press(start);
        for (int i = 1; i <= 14; i++) Hand.MoveTo(start + new Vector2(16 * i, 2 * (i % 2)), 0.02f);
        Hand.Release();
        Hand.WaitUntil(() => Can.IsEnd());
        Assert.Equal(Can.GetHoleMax() - scr044_Food.LiftableNotches, Can.GetHoleNum());
    }

    static Vector2 LidAt(float x) =>
        Hand.PlaceOf(Can.Object.Position + new Vector3(x, Can.OBJ_LOCATER[0].LocalPosition.Y, 0));

    void Open()
    {
        Launch.Open("MG044_CanOpen", new() { Variant = 1, Difficulty = MG_RANK_DEF.EASY });
        WaitForPlay();
        Hand.WaitUntil(() => Can.IsTurning);
    }

    void Stroke(int times, float seconds)
    {
        var (middle, up) = (Crank, new Vector2(0, 45));
        Hand.Press(middle - up);
        for (int i = 0; i < times; i++) Hand.MoveTo(i % 2 == 0 ? middle + up : middle - up, seconds);
        Hand.Release();
        Hand.Frames(2);
    }
}
