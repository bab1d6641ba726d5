/*
 * Swipes at the string of sausages in MG306, beside the link and on it, or leaves it alone, and
 * checks the advice, the count and where the string comes to rest. Begin returns only once CanCut
 * is true, so CutPoint is read at a moment when a cut is possible.
 */
using Kelu.MiniGames.MG306;

namespace Kelu.Tests;

/// <summary>The string of sausages after a mishap.</summary>
public class MG306_Tests : MiniGameTest
{
    const float Patience = 8;

    [Fact]
    public void HangsStraightAgainAfterABlow()
    {
        var game = Begin();
        // Half of c_fLen_Cut below the cut point, so the swipe strikes a sausage and not the link.
        var sausage = game.CutPoint.Position - new Vector3(0, MG306_Ingred.c_fLen_Cut / 2, 0);

        Hand.Swipe(Hand.PlaceOf(sausage + new Vector3(8, 0, 0)), Hand.PlaceOf(sausage));
        Hand.Wait(0.5f);
        Assert.Equal(nameof(Tip.Struck), $"{game.Advice}");
        // At least one sausage must have swung out, or the check for hanging straight below would
        // prove nothing.
        Assert.Contains(Sausages(), body => MathF.Abs(body.Object.LocalPosition.X) > 1);

        Hand.WaitUntil(() => game.CanCut, Patience);
        Assert.All(Sausages(), body => Assert.Equal(0, body.Object.LocalPosition.X, 0.01f));
        Assert.Equal(0, MG_Count.getMgCntNow());
    }

    [Fact]
    public void ReturnsToTheTopWhenNobodyCutsIt()
    {
        var game = Begin();
        float top = game.CutPoint.Position.Y;

        Hand.WaitUntil(() => $"{game.Advice}" == nameof(Tip.TooLate), Patience);
        Hand.WaitUntil(() => game.CanCut, Patience);

        // The f matters: xUnit reads a float here as a tolerance but an int as a number of decimal
        // places.
        Assert.Equal(top, game.CutPoint.Position.Y, 2f);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void IsCutByASwipeThatBeginsOnTheLinkWhicheverWayItGoes(int way)
    {
        var link = Hand.PlaceOf(Begin().CutPoint.Position);
        // Begins 5 units from the link and goes 75 further to the same side.
        Hand.Swipe(link + new Vector2(5 * way, 0), link + new Vector2(80 * way, 0));
        Hand.WaitUntil(() => MG_Count.getMgCntNow() == 1, seconds: 2);
    }

    static RigidBody[] Sausages() => Scenes.Find<MG306_Ingred>()!.m_rbLinkedIngreds;

    MG306_Main Begin()
    {
        Launch.Open(MG306_Scene.Name);
        WaitForPlay();
        var game = Scenes.Find<MG306_Main>()!;
        Hand.WaitUntil(() => game.CanCut);
        return game;
    }
}
