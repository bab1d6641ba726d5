/*
 * Plays the boiling game with a simulated hand and checks which food the pot accepts and how a
 * round ends. The tests that drag food wait until the running action is a put with IsWaiting set,
 * then press one of its candidates and move it. That flag is also the result: it drops when food
 * has gone in and stays up, or returns, when it has not.
 */
using Kelu.MiniGames.MG004;

namespace Kelu.Tests;

public class MG004_Tests : MiniGameTest
{
    const int Gratin = 5;

    static MG004_Main Game => (MG004_Main)_GameMainCommon.s_GameMainObj!;

    /// <summary>
    /// Candidate 0 is the one the pot takes, so it is let go beside the stove, while 1 and 2 are
    /// let go over it. In each case the food must be back where it was offered, and the round must
    /// still be winnable with three stars.
    /// </summary>
    [Theory, Trait("Speed", "Slow")]
    [InlineData(1, true), InlineData(2, true), InlineData(0, false)]
    public void OnlyWhatIsDroppedOnThePotGoesIn(int candidate, bool isOverPot)
    {
        Launch.Open("MG004_Boil", new() { Variant = Gratin });
        WaitForPlay();
        Hand.WaitUntil(() => Game.Action is MG004_Put { IsWaiting: true });
        var put = (MG004_Put)Game.Action!;
        var offered = put.Candidates[candidate].Object;
        var place = offered.Position;

        Hand.Press(Hand.PlaceOf(place + 2 * Vector3.UnitY));
        Hand.Frames(2);
        Hand.MoveTo(Hand.PlaceOf(Game.Stove.Position + new Vector3(isOverPot ? 0 : 20, 8, 0)), 0.3f);
        Hand.Release();
        // The put has to wait for input again, and a further 0.3 seconds pass, before the position
        // is compared; earlier the food could still be on its way back.
        Hand.WaitUntil(() => put.IsWaiting, 2);
        Hand.Wait(0.3f);

        Assert.Equal(place, offered.Position);
        Assert.Equal(3, Play("MG004_Boil", stars: 3));
    }

    [Theory]
    [InlineData(130, true), InlineData(170, false)]
    public void WhatIsLetGoOnTheRimGoesIn(float below, bool goesIn)
    {
        Launch.Open("MG004_Boil", new() { Variant = Gratin });
        WaitForPlay();
        Hand.WaitUntil(() => Game.Action is MG004_Put { IsWaiting: true });
        var put = (MG004_Put)Game.Action!;
        var pot = Hand.PlaceOf(Game.Pot.m_objLinkedTpCollider.Position);

        // The limit of the catch area lies between the two cases: 130 below the pot's place on the
        // screen still counts, 170 does not.
        Hand.Swipe(Hand.PlaceOf(put.Candidates[0].Object.Position + 2 * Vector3.UnitY), pot - new Vector2(0, below), 0.3f);
        Hand.Frames(2);

        Assert.Equal(goesIn, !put.IsWaiting);
    }

    [Fact]
    public void WhoGrabsTheFoodOnTheSignIsToldToMatchIt()
    {
        Launch.Open("MG004_Boil", new() { Variant = Gratin });
        WaitForPlay();
        Hand.WaitUntil(() => Game.Action is MG004_Put { IsWaiting: true });

        Hand.Tap(Hand.PlaceOf(Scenes.Find<MG004_Put_CorrectIngred>()!.Object.Position + Vector3.UnitY));

        Assert.Equal(Tip.Wrong, Caption.Said);
        var put = (MG004_Put)Game.Action!;
        Assert.True(put.IsWaiting);

        // Dropping the right candidate afterwards must also clear the caption, so the warning does
        // not outlast the mistake.
        Hand.Swipe(Hand.PlaceOf(put.Candidates[0].Object.Position + 2 * Vector3.UnitY), Hand.PlaceOf(Game.Stove.Position), 0.3f);
        Hand.Frames(2);
        Assert.Null(Caption.Said);
    }

    [Theory, Trait("Speed", "Slow")]
    [InlineData(Gratin, MINIGAME_ENDCOND_DEF.KOGE), InlineData(3, MINIGAME_ENDCOND_DEF.GOOD)]
    public void NeglectedFoodBurnsAndNoodlesBoilOver(int variant, MINIGAME_ENDCOND_DEF ending)
    {
        Launch.Open("MG004_Boil", new() { Variant = variant });

        // Both variants earn no star, so the end condition is what tells them apart: KOGE for
        // variant 5, GOOD for variant 3.
        Assert.Equal(0, Play("MG004_Boil", stars: 0));
        Assert.Equal(ending, keluGameInfo.GET_MG_ENDCOND());
    }
}
