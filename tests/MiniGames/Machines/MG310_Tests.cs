using Kelu.MiniGames.MG310;
using static Kelu.Tests.GuidesInSight;

namespace Kelu.Tests;

public class MG310_Tests : MiniGameTest
{
    static MG310_Wagiri Game => (MG310_Wagiri)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void What_is_hit_while_it_falls_is_spoilt()
    {
        Begin();
        Hand.WaitUntil(() => Game.Dropped is { IsWaiting: false });
        Hand.Wait(0.15f);
        Press();
        Hand.WaitUntil(() => Game.Advice == Tip.TooSoon);
        Assert.Equal(0, Game.Done);
    }

    [Fact]
    public void A_pineapple_that_nobody_cuts_is_said_to_be_gone()
    {
        Begin();
        Hand.WaitUntil(() => Saying == "Late");
        Hand.WaitUntil(() => Game.Dropped is { IsWaiting: true });
        Hand.Frames(2);
        Assert.Equal("Press", Saying);
    }

    [Fact]
    public void Who_pulls_the_lid_the_wrong_way_is_not_called_late()
    {
        Begin();
        Hand.WaitUntil(() => Game.Dropped is { IsWaiting: true });
        var lid = Hand.PlaceOf(Game.LidHandle.Position);
        Hand.Swipe(lid, lid + new Vector2(0, 130));
        Hand.WaitUntil(() => Game.Dropped is { IsMissed: true });
        Hand.Frames(2);
        Assert.Equal(Tip.Press, Game.Advice);
    }

    [Fact]
    public void A_duck_leaves_by_itself_and_is_never_cut()
    {
        Begin();
        CutUntilDuck();
        var duck = Game.Dropped!;
        Hand.WaitUntil(() => duck == null);
        Assert.Equal(Tip.Press, Game.Advice);

        CutUntilDuck();
        int cuts = Game.Done;
        Press();
        Hand.WaitUntil(() => Game.Advice == Tip.Squashed);
        Assert.Equal(cuts, Game.Done);
    }

    void Begin()
    {
        Launch.Open(MG310_Scene.Name);
        WaitForPlay();
    }

    void CutUntilDuck()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.CanPress && Game.Dropped is { IsWaiting: true });
            if (Game.Dropped!.s_KindNo == MG310_INGRED_KIND.NG) return;
            Press();
            Hand.WaitUntil(() => Game.CanPress);
        }
    }

    void Press()
    {
        var lid = Hand.PlaceOf(Game.LidHandle.Position);
        Hand.Swipe(lid, lid - new Vector2(0, 130), 0.1f);
    }
}
