/*
 * Drives `MG109_MakeGyouza` with a simulated hand and checks how it judges presses along the edge
 * and strokes that wet it. A test calls `Open` with a variant and then goes through the steps in
 * the order the game asks for them, as `TapWrapper` and the waits on `Game.Step` hold until their
 * step has come. `PressFor` and `Wet` are one touch each, from press to release, and let two
 * frames pass so that the asserts see its outcome.
 */
using Kelu.MiniGames.MG109;
using static Kelu.MiniGames.MG109.MG109_MOVE;

namespace Kelu.Tests;

public class MG109_Tests : MiniGameTest
{
    static MG109_MakeGyouza Game => (MG109_MakeGyouza)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void WhatWasPressedGoesBackWhenOneLetsGo()
    {
        // One press of 0.4 seconds is too short, and after a rest of 0.6 seconds a second one
        // still isn't enough. The third follows at once on the second, so that their 0.8 seconds
        // add up and the place changes.
        const float nearlyLongEnough = 0.4f;
        Open(MG109_MakeGyouza.GYOUZA_GAME_KIND_PAI);
        TapWrapper(MEAT_COMMAND);
        TapWrapper(SISO_COMMAND);
        Hand.WaitUntil(() => Game.Step == EDGE_COMMAND);
        var place = Game.PushPlace;

        PressFor(nearlyLongEnough);
        Hand.Wait(0.6f);
        PressFor(nearlyLongEnough);
        Assert.Equal((place, Tip.Hold), (Game.PushPlace, Game.Advice));

        PressFor(nearlyLongEnough);
        Assert.NotEqual(place, Game.PushPlace);
    }

    [Fact]
    public void OneMaySlideOnToTheNextPlaceButNotPressTwoFromBetween()
    {
        Open(MG109_MakeGyouza.GYOUZA_GAME_KIND_GYOUZA);
        TapWrapper(SISO_COMMAND);
        Hand.WaitUntil(() => Game.Step == WATER_COMMAND);
        Wet(from: -10, to: -170);
        Hand.WaitUntil(() => Game.Step == FOLD_COMMAND);
        Hand.Swipe(Hand.PlaceOf(Game.Wrapper.p_FoldPosObj!), Hand.PlaceOf(Game.Wrapper.Object));
        Hand.WaitUntil(() => Game.Step == EDGE_COMMAND);

        var places = Game.Wrapper.p_PushPosObj;
        // Two seconds halfway between two places finish only one of them, or `PushPlace` would be
        // beyond `places[1]`. The finger then slides on without being lifted, and the next place
        // has to accept it.
        Hand.Press((Hand.PlaceOf(places[0]) + Hand.PlaceOf(places[1])) / 2);
        Hand.Wait(2);
        Assert.Equal(places[1], Game.PushPlace);
        Hand.MoveTo(Hand.PlaceOf(places[1]), 0.2f);
        Hand.Wait(1);
        Assert.Equal(places[2], Game.PushPlace);
    }

    [Fact]
    public void WhoLeavesTheEdgeWetsItAnewFromTheLeft()
    {
        Open(MG109_MakeGyouza.GYOUZA_GAME_KIND_GYOUZA);
        TapWrapper(SISO_COMMAND);
        Hand.WaitUntil(() => Game.Step == WATER_COMMAND);

        // Two halves of 80 degrees don't make a whole: the second begins where the first stopped
        // and is still answered with `Tip.Broken`.
        Wet(from: -10, to: -90);
        Assert.Equal((WATER_COMMAND, Tip.Broken), (Game.Step, Caption.Said));
        Wet(from: -90, to: -170);
        Assert.Equal((WATER_COMMAND, Tip.Broken), (Game.Step, Caption.Said));

        Wet(from: -10, to: -90, leaves: true);
        Assert.Equal((WATER_COMMAND, Tip.Strayed), (Game.Step, Caption.Said));
        Wet(from: -10, to: -170);
        Assert.NotEqual(WATER_COMMAND, Game.Step);
    }

    /// <param name="outwards">So far beside the middle of the arrow, which is some 40 wide.</param>
    /// <param name="end">The share of its length after which one lets go: its head begins at nine tenths.</param>
    [Theory, InlineData(-25, 1), InlineData(25, 1), InlineData(0, 0.92f)]
    public void WhoKeepsToTheArrowWetsTheEdge(float outwards, float end)
    {
        Open(MG109_MakeGyouza.GYOUZA_GAME_KIND_GYOUZA);
        TapWrapper(SISO_COMMAND);
        Hand.WaitUntil(() => Game.Step == WATER_COMMAND);
        Hand.Wait(0.5f);
        var arrow = Scenes.FindAll<MG_Line>().Find(line => line.bActive)!.mdl;
        var middle = Hand.PlaceOf(Game.Wrapper.Object);

        Hand.Trace(share =>
        {
            // The offset lies on the line from the wrapper's middle, so -25 is towards it and 25
            // away from it.
            var place = Hand.PlaceOf(arrow.Get<StrokeGuide>()!.PlaceOnPath(end * share), arrow.Layer);
            return place + outwards * (place - middle).Normalized;
        }, 1);
        Hand.Release();
        Hand.Frames(2);
        Assert.NotEqual(WATER_COMMAND, Game.Step);
    }

    void Open(int variant)
    {
        Launch.Open(MG109_Scene.Name, new() { Variant = variant });
        WaitForPlay();
    }

    void TapWrapper(MG109_MOVE step)
    {
        Hand.WaitUntil(() => Game.Step == step);
        Hand.Tap(Hand.PlaceOf(Game.Wrapper.Object));
    }

    void PressFor(float seconds)
    {
        Hand.Press(Hand.PlaceOf(Game.PushPlace));
        Hand.Wait(seconds);
        Hand.Release();
        Hand.Frames(2);
    }

    /// <param name="from">In degrees from the player's left towards the player.</param>
    /// <param name="leaves">It lets go in the middle of the wrapper, and not on its edge.</param>
    void Wet(float from, float to, bool leaves = false)
    {
        const float radius = 6.3f;
        Hand.Trace(share =>
        {
            // In x and z, -10 is at about (6.2, -1.1), -90 at (0, -6.3) and -170 at about (-6.2,
            // -1.1).
            float angle = float.Lerp(from, to, share);
            return Hand.PlaceOf(Game.Wrapper.Object.Position + radius * new Vector3(Maths.Cos(angle), 0, Maths.Sin(angle)));
        }, 0.5f);
        if (leaves) Hand.MoveTo(Hand.PlaceOf(Game.Wrapper.Object), 0.2f);
        Hand.Release();
        Hand.Frames(2);
    }
}
