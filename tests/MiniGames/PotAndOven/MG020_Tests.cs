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
        var pot = Hand.PlaceOf(Game.m_objLinkedTpCollider);
        while (Game.Heat > 25) Hand.Circle(pot, 90, turns: -1, seconds: 0.32f);
        Hand.Release();

        while (Game.Advice == Tip.Warm)
        {
            Assert.Empty(GuidesInSight.Meant);
            Hand.Frames();
        }
        Hand.WaitUntil(() => GuidesInSight.Meant.Any(), 5);
        Assert.Equal(Tip.Keep, Game.Advice);
    }

    [Theory, InlineData(0, true), InlineData(1, false)]
    public void WhatHasEarnedAStarDoesNotBurnToCoal(int stars, bool isCoal)
    {
        Launch.Open(MG020_Scene.Name);
        Assert.Equal(stars, Play(MG020_Scene.Name, stars));
        Assert.Equal(isCoal, Game.m_cmpIngred.Surface.Scorch >= 1);
    }
}
