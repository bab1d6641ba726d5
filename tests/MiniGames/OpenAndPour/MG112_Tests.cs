using Kelu.MiniGames.MG112;

namespace Kelu.Tests;

public class MG112_Tests : MiniGameTest
{
    static MG112_DrainPut Game => (MG112_DrainPut)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void WhoTurnsTheBowlEarlyPoursOnceTheMouldIsThere()
    {
        FillFirst(spills: false);
        Hand.Wait(0.9f);
        Turn();
        Assert.False(Game.CanPour);
        Hand.WaitUntil(() => Game.CanPour);
        Hand.Wait(1);
        Assert.Equal(Tip.Watch, Game.Advice);
    }

    [Fact]
    public void WhoHoldsTheBowlUpAfterSpillingDoesNotSpillAgain()
    {
        FillFirst(spills: true);
        Hand.WaitUntil(() => Game.CanPour);
        Hand.Wait(2);
        Assert.Equal(Tip.Tilt, Game.Advice);
    }

    [Fact]
    public void WhatIsInTheNextMouldFitsIt()
    {
        FillFirst(spills: false);
        Hand.WaitUntil(() => Game.CanPour);
        Assert.All(Game.Object.GetAll<Filling>(), filling => Assert.Equal(Vector3.One, filling.Object.LocalScale));
    }

    /// <summary>At once, or after reading for a second.</summary>
    [Theory, InlineData(0), InlineData(1)]
    public void WhoLetsGoWhenToldFillsTheMould(float seconds)
    {
        Launch.Open(MG112_Scene.Name);
        WaitForPlay();
        Turn();
        Hand.WaitUntil(() => Game.Advice == Tip.Stop);
        Hand.Wait(seconds);
        Hand.Release();
        Hand.WaitUntil(() => !Game.CanPour);
        Assert.Equal(1, Game.Done);
    }

    [Fact]
    public void WhoLetsGoBeforeAnythingIsPouredIsToldToHoldOn()
    {
        Launch.Open(MG112_Scene.Name);
        WaitForPlay();
        Turn(0.07f);
        Hand.Release();
        Assert.Equal(Tip.More, Caption.Said);
    }

    void FillFirst(bool spills)
    {
        Launch.Open(MG112_Scene.Name);
        WaitForPlay();
        Turn();
        Hand.WaitUntil(() => Game.s_GuideColorFlag);
        if (!spills) Hand.Release();
        Hand.WaitUntil(() => !Game.CanPour);
    }

    /// <summary>Takes the bowl where it stands upright, and holds on.</summary>
    void Turn(float seconds = 0.4f)
    {
        var pivot = Hand.PlaceOf(Game.Pivot);
        var way = new Vector2(234, -95);
        Hand.Trace(share => pivot + way.Rotated(90 * share), seconds);
    }
}
