/*
 * Plays sushi rice from mixing to fanning and back to mixing. ToAndFro moves the pressed finger
 * between two places, and the game's advice tells when each phase is over.
 */
using Kelu.MiniGames.MG065;

namespace Kelu.Tests;

public class MG065_Tests : MiniGameTest
{
    const float Reach = 7;

    static MG065_Sumeshi Game => (MG065_Sumeshi)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void SwingingTheFanAcrossTheTubFreesThePaddleToo()
    {
        Launch.Open(MG065_Scene.Name);
        WaitForPlay();
        // Negative x lies on the right of the screen.
        Vector2 right = PlaceOnRice(-Reach), left = PlaceOnRice(Reach);
        Hand.Press(right);
        while (Game.Advice == Tip.Mix) ToAndFro(left, right);
        Assert.Equal(60, Game.Done);
        Hand.Release();

        Hand.WaitUntil(() => Game.Advice != null);
        Assert.Equal(Tip.Fan, Game.Advice);
        var fan = Hand.PlaceOf(Game.s_Uchiwa.Object);
        Hand.Press(fan);
        // Twelve rounds at most, so that fanning without effect fails below instead of looping
        // forever.
        for (int i = 0; i < 12 && Game.Advice == Tip.Fan; i++) ToAndFro(right, fan);
        Assert.Equal(Tip.MixOn, Game.Advice);
    }

    void ToAndFro(Vector2 there, Vector2 back)
    {
        Hand.MoveTo(there, 0.15f);
        Hand.MoveTo(back, 0.15f);
    }

    Vector2 PlaceOnRice(float x) => Hand.PlaceOf(Game.Rice.PointToWorld(new(x, 3, 0)));
}
