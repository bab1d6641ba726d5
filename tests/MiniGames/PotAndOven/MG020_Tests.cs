/*
 * Checks the advice, guides and scorching of a game in which circling over the pot brings the heat
 * down. The tests stir until Heat has fallen far enough, then follow Game.Advice to see which step
 * the game asks for next.
 */
using Kelu.MiniGames.MG020;

namespace Kelu.Tests;

public class MG020_Tests : MiniGameTest
{
    static MG020_Main Game => (MG020_Main)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void NoHandShowsStirringToWhoShouldStop()
    {
        Launch.Open(MG020_Scene.Name, new() { Variant = 2 });
        WaitForPlay();
        Hand.WaitUntil(() => GuidesInSight.Meant.Any());
        // Heat is compared with 25 between whole circles, so the last one may take it somewhat
        // lower before the hand lets go.
        var pot = Hand.PlaceOf(Game.m_objLinkedTpCollider);
        while (Game.Heat > 25) Hand.Circle(pot, 90, turns: -1, seconds: 0.32f);
        Hand.Release();

        // No guide may show in any frame while the advice is Warm; afterwards one must return
        // within five seconds, together with Keep.
        while (Game.Advice == Tip.Warm)
        {
            Assert.Empty(GuidesInSight.Meant);
            Hand.Frames();
        }
        Hand.WaitUntil(() => GuidesInSight.Meant.Any(), 5);
        Assert.Equal(Tip.Keep, Game.Advice);
    }

    [Fact]
    public void WhoStillHoldsOnFromStirringPoursWithTheFirstSwipe()
    {
        Launch.Open(MG020_Scene.Name, new() { Variant = 1 });
        WaitForPlay();
        var pot = Hand.PlaceOf(Game.m_objLinkedTpCollider);
        // The hand is pressed here and not released before the arrow is followed, so the pouring
        // stroke begins from a hold.
        Hand.Press(pot);
        while (Game.Advice != Tip.Pour)
            if (Game.Heat > 40) Hand.Circle(pot, 90, turns: -1, seconds: 0.32f);
            else Hand.Frames();
        Hand.Wait(0.3f);

        var arrow = Game.Object.GetAllInTree<MG_Line>().FindLast(guide => guide.bActive)!.mdl;
        var stroke = arrow.Get<StrokeGuide>()!;
        Hand.MoveTo(Hand.PlaceOf(stroke.PlaceOnPath(0), arrow.Layer), 0.3f);
        Hand.MoveTo(Hand.PlaceOf(stroke.PlaceOnPath(1), arrow.Layer), 0.5f);
        Assert.NotEqual(Tip.Pour, Game.Advice);
    }

    [Theory, InlineData(0, true), InlineData(1, false)]
    public void WhatHasEarnedAStarDoesNotBurnToCoal(int stars, bool isCoal)
    {
        Launch.Open(MG020_Scene.Name);
        Assert.Equal(stars, Play(MG020_Scene.Name, stars));
        // A Scorch of 1 or more counts as coal, expected with no star and ruled out with one.
        Assert.Equal(isCoal, Game.m_cmpIngred.Surface.Scorch >= 1);
    }
}
