/*
 * Draws a face by leading the finger from dot to dot and checks that a broken or stray stroke
 * counts for nothing. AwaitDots opens the game and turns the part's Places into screen positions;
 * the tests then read progress from Part.s_PlayNum and the tip from Game.Advice.
 */
using Kelu.MiniGames.MG321;

namespace Kelu.Tests;

public class MG321_Tests : MiniGameTest
{
    static MG321_DrawFace Game => (MG321_DrawFace)_GameMainCommon.s_GameMainObj!;

    static MG321_DrawFace_Part Part => Game.s_PartCommandTask!;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AStrokeThatLiftsOrStraysBeginsAnew(bool lifts)
    {
        var dots = AwaitDots();
        Hand.Press(dots[0]);
        Hand.MoveTo(dots[1], 0.2f);
        Hand.MoveTo(dots[2], 0.2f);
        // Three dots reached make a count of two: the one where the stroke begins adds nothing.
        Assert.Equal(2, Part.s_PlayNum);

        if (lifts) Hand.Release();
        else Hand.MoveTo(dots[2] + new Vector2(400, 0), 0.3f);

        Assert.Equal((0, lifts ? Tip.Broken : Tip.Strayed), (Part.s_PlayNum, Game.Advice));

        Hand.Release();
        Hand.Tap(dots[0]);
        Assert.Equal(Tip.Broken, Game.Advice);
    }

    [Fact]
    public void WhoBeginsAtAnotherDotIsToldWhereToBegin()
    {
        var dots = AwaitDots();

        Hand.Swipe(dots[1], dots[2]);

        Assert.Equal((0, Tip.Strayed), (Part.s_PlayNum, Game.Advice));
    }

    [Fact]
    public void WhoLeavesTheLineAndGoesOnRoundIsToldToStayOnIt()
    {
        var dots = AwaitDots();

        Hand.Press(dots[0]);
        // Passes 100 to the right of the second dot, then visits the later ones properly, which
        // must not make up for it.
        Hand.MoveTo(dots[1] + new Vector2(100, 0), 0.2f);
        foreach (var dot in dots[2..]) Hand.MoveTo(dot, 0.2f);
        Hand.Release();

        Assert.Equal((0, Tip.Strayed), (Part.s_PlayNum, Game.Advice));
    }

    Vector2[] AwaitDots()
    {
        Launch.Open(MG321_Scene.Name);
        WaitForPlay();
        // The part's task appears only after play has begun, and Part can't be read before.
        Hand.WaitUntil(() => Game.s_PartCommandTask != null);
        Hand.Wait(0.1f);
        return [.. Part.Places.Select(place => Hand.PlaceOf(place))];
    }
}
