/*
 * Moves the noodle knife of MG366 down and up and checks the number of cuts in Done together with
 * the advice. Places are measured from Edge, which is read before the first press.
 */
using Kelu.MiniGames.MG366;

namespace Kelu.Tests;

public class MG366_Tests : MiniGameTest
{
    static MG366_NoodleCut Game => (MG366_NoodleCut)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void OneCanSawWithoutLettingGoIfOneGoesUpInBetween(int variant)
    {
        Launch.Open(MG366_Scene.Name, new() { Variant = variant });
        WaitForPlay();
        var top = Hand.PlaceOf(Game.Edge);
        var bottom = top - new Vector2(0, 100);
        Hand.Press(top);
        Hand.MoveTo(bottom, 0.2f);
        Hand.WaitUntil(() => Game.Done == 1);

        // Going on to 200 below the top and back up by only 15 is no new stroke, so Done stays at
        // 1 and the advice asks for another.
        Hand.MoveTo(bottom - new Vector2(0, 100), 0.2f);
        Hand.MoveTo(bottom - new Vector2(0, 85), 0.1f);
        Hand.Wait(1);
        Assert.Equal((1, Tip.Again), (Game.Done, Game.Advice));

        // Cuts 2 to 4, each after a way up to the top, with the button down all the time.
        for (int cuts = 2; cuts < 5; cuts++)
        {
            Hand.MoveTo(top, 0.2f);
            Hand.MoveTo(bottom, 0.2f);
            Hand.WaitUntil(() => Game.Done == cuts);
        }
    }

    [Fact]
    public void ASwipeBesideTheBladeCutsNothingAndIsAnswered()
    {
        Launch.Open(MG366_Scene.Name);
        WaitForPlay();
        // 300 units to the left of the edge, so that the press doesn't take hold of the knife.
        var beside = Hand.PlaceOf(Game.Edge) - new Vector2(300, 0);
        Hand.Press(beside);
        Hand.MoveTo(beside - new Vector2(0, 100), 0.2f);
        Hand.Wait(1);
        Assert.Equal((0, Tip.Beside), (Game.Done, Game.Advice));

        // Whoever then gets hold of it is no longer blamed.
        Hand.Release();
        Hand.Press(Hand.PlaceOf(Game.Edge));
        Hand.Frames(2);
        Assert.Equal(Tip.Cut, Game.Advice);
    }
}
