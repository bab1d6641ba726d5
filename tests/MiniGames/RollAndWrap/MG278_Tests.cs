using Kelu.MiniGames.MG278;

namespace Kelu.Tests;

public class MG278_Tests : MiniGameTest
{
    static MG278_Wrap Game => Scenes.Find<MG278_Wrap>()!;

    [Fact]
    public void QuickCirclesAreKeptForTheNextTwistsAndWrongOnesDoNothing()
    {
        Launch.Open(MG278_Scene.Name);
        WaitForPlay();
        Circle(turns: 2, seconds: 1);
        Assert.Equal((Tip.Wrong, true), (Game.Advice, Game.Step != null));

        // Enough for five twists, which take longer than that.
        Circle(turns: -5, seconds: 1.25f);
        Assert.Null(Game.Step);
        Hand.WaitUntil(() => Game.Advice == Tip.Left);

        // One who hasn't noticed yet is told so only after a while.
        Circle(turns: -2, seconds: 1);
        Assert.Equal(Tip.Left, Game.Advice);
        Circle(turns: -2, seconds: 1);
        Assert.Equal(Tip.Wrong, Game.Advice);

        // Whoever has turned back isn't to be sent the other way again.
        Circle(turns: 0.5f, seconds: 0.5f);
        Assert.Null(Game.Advice);
        Assert.Equal(Tip.Left, Game.Step);
    }

    [Theory]
    [InlineData(-5)]
    [InlineData(5)]
    public void ThePaperCanBeHeldAtEitherEnd(float aside)
    {
        Launch.Open(MG278_Scene.Name);
        WaitForPlay();
        Circle(turns: -1.5f, seconds: 0.75f, aside);
        Assert.Null(Game.Step);
    }

    void Circle(float turns, float seconds, float aside = 0)
    {
        Hand.Circle(Hand.PlaceOf(Game.m_compIngredData.Object.PointToWorld(new(aside, 4, 0))), 70, turns, seconds);
        Hand.Release();
    }
}
