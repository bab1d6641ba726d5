using Kelu.MiniGames.MG026;

namespace Kelu.Tests;

/// <summary>How a strip of peel follows the blade.</summary>
public class MG026_Tests : MiniGameTest
{
    const string Scene = "MG026_Peeler";

    static MG026_Peeler Game => Scenes.Find<MG026_Peeler>()!;

    [Fact]
    public void AStrokeCountsOnlyFromAboveAndSaysSo()
    {
        var (top, bottom) = Start();

        Hand.Swipe(Vector2.Lerp(top, bottom, 0.3f), bottom, seconds: 0.5f);

        Assert.Equal(0, Game.Done);
        Assert.Equal(Tip.Above, Game.Advice);
    }

    [Fact]
    public void WhoHesitatesBeforeAndAfterAStripIsNotScolded()
    {
        var (top, bottom) = Start();
        Hand.Press(top);
        Hand.Wait(0.5f);
        Assert.NotEqual(Tip.Above, Game.Advice);

        Hand.MoveTo(bottom, 0.5f);
        Hand.Wait(0.5f);
        Assert.Equal(1, Game.Done);
        Assert.NotEqual(Tip.Above, Game.Advice);
    }

    [Fact]
    public void AStripThatIsLeftHalfwayIsTakenUpWhereItWas()
    {
        var (top, bottom) = Start();
        var middle = Vector2.Lerp(top, bottom, 0.5f);

        Hand.Swipe(top, middle);
        Assert.Equal(0, Game.Done);
        Hand.Swipe(middle, bottom);

        Assert.Equal(1, Game.Done);
    }

    /// <summary>A bit of skin in the middle of the strip was left out, and none is left below.</summary>
    [Theory]
    [InlineData(0.45f, 0.65f)]
    [InlineData(0.2f, 0.7f)]
    public void WhoGoesOnTooFarDownGetsTheRestOffAlongTheArrow(float left, float takenUp)
    {
        var (top, bottom) = Start();
        Hand.Swipe(top, Vector2.Lerp(top, bottom, left));
        Hand.Swipe(Vector2.Lerp(top, bottom, takenUp), bottom);
        Assert.Equal(0, Game.Done);

        var (from, to) = Game.m_scrFood!.NextStroke();
        Hand.Swipe(from, to);
        Assert.Equal(1, Game.Done);
    }

    [Fact]
    public void AClickPeelsNothingAndTheSameStrokeAgainTakesTheRestOff()
    {
        var (top, bottom) = Start();
        Hand.Tap(top + new Vector2(0, 100));
        Hand.Wait(0.4f);
        Hand.Tap(Vector2.Lerp(top, bottom, 0.9f));
        Assert.Equal(0, Game.Done);

        Hand.Swipe(top, Vector2.Lerp(top, bottom, 0.7f));
        Assert.Equal(0, Game.Done);
        Hand.Swipe(top, Vector2.Lerp(top, bottom, 0.68f));
        Assert.Equal(1, Game.Done);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void WhoPeelsDownAndBackUpNeedsOneMoreStroke(bool lifts)
    {
        var (top, bottom) = Start();
        var low = Vector2.Lerp(top, bottom, 0.7f);
        Hand.Press(top);
        Hand.MoveTo(low, 0.3f);
        Hand.MoveTo(top, 0.3f);
        Assert.Equal(0, Game.Done);

        if (lifts) Hand.Release();
        Hand.Press(top);
        Hand.MoveTo(low, 0.3f);
        Assert.Equal(1, Game.Done);
    }

    [Fact]
    public void ABriskStrokeThatBeginsWhileTheFoodTurnsCounts()
    {
        var (top, bottom) = Start();
        while (Game.Done < 5)
        {
            var (from, to) = Game.m_scrFood!.NextStroke();
            Hand.Swipe(from, to);
        }
        Assert.False(Game.m_scrFood!.IsPeeling);

        Hand.Press(top);
        Hand.MoveTo(Vector2.Lerp(top, bottom, 0.3f), 0.05f);
        Assert.False(Game.m_scrFood.IsPeeling);
        Hand.WaitUntil(() => Game.m_scrFood.IsPeeling);
        Hand.MoveTo(bottom, 0.1f);
        Assert.Equal(6, Game.Done);
    }

    /// <summary>It lies over the scene, and another camera shows it.</summary>
    [Fact]
    public void ThePictureOfTheFoodShowsNoPeeler()
    {
        var (top, bottom) = Start();
        Hand.Press(Vector2.Lerp(top, bottom, 0.5f));
        Hand.Frames(2);

        DishPhoto.Of(Game.Pictured, () =>
        {
            var peeler = Scenes.Find<scr026_Peeler>()!.Object.GetInTree<MeshRenderer>()!;
            Assert.True(peeler.Enabled);
            Assert.DoesNotContain(Camera.All, camera => camera.Sees(peeler.Object.Layer));
            return null!;
        });
    }

    (Vector2 Top, Vector2 Bottom) Start()
    {
        Launch.Open(Scene);
        WaitForPlay();
        Hand.WaitUntil(() => Game.m_scrFood!.IsPeeling);
        return Game.m_scrFood!.NextStroke();
    }
}
