using Kelu.MiniGames.MG015;

namespace Kelu.Tests;

/// <summary>The speed of a flick decides what becomes of a leaf.</summary>
public class MG015_Tests : MiniGameTest
{
    static scr015_Food Food => Scenes.Find<MG015_TakeLettuce>()!.m_scrFood;

    [Theory, InlineData(200, 0.5f, nameof(Tip.Weak)), InlineData(560, 0.034f, nameof(Tip.Strong))]
    public void OnlyTheRightSpeedTakesALeaf(float length, float seconds, string mistake)
    {
        Launch.Open("MG015_TakeLettuce");
        WaitForPlay();

        Flick(length, seconds);
        Assert.Equal(mistake, $"{Food.Mistake}");
        Hand.WaitUntil(() => Food.IsAwaitingFlick, 6);
        Assert.Equal(0, Food.Torn);

        Flick(260, 0.12f);
        Hand.WaitUntil(() => Food.IsAwaitingFlick);
        Assert.Equal((1, 1, true), (Food.Torn, Food.m_iLeavesNo, Food.IsLeft));
        Assert.Null(Food.Mistake);
    }

    [Fact]
    public void WhoWasTooGentleMayFlickAgainAtOnce()
    {
        Launch.Open("MG015_TakeLettuce");
        WaitForPlay();

        Flick(200, 0.5f);
        Flick(200, 0.5f);
        Assert.Equal((Tip.Weak, 0), (Food.Mistake, Food.Torn));
        Flick(260, 0.12f);
        Hand.WaitUntil(() => Food.Torn == 1, 0.5f);
    }

    [Fact]
    public void AFlickCountsWhileTheArrowGoes()
    {
        Launch.Open("MG015_TakeLettuce");
        WaitForPlay();

        Hand.Wait(1.5f);
        Flick(260, 0.3f);
        Hand.WaitUntil(() => Food.Torn == 1, 0.5f);
    }

    [Fact]
    public void ALeafThatComesOffInPiecesMayBeHeldAnywhere()
    {
        Launch.Open("MG015_TakeLettuce", new() { Variant = 1 });
        WaitForPlay();

        Flick(260, 0.12f, aside: new(60, -120));
        Hand.WaitUntil(() => Food.Torn == 1, 0.5f);
    }

    /// <summary>Waits until the arrow has come, and then for the answer.</summary>
    void Flick(float length, float seconds, Vector2 aside = default)
    {
        Hand.Wait(0.4f);
        var from = Hand.PlaceOf(Food.Target.Position) + aside;
        Hand.Swipe(from, from + new Vector2(length, 0), seconds);
        Hand.WaitUntil(() => Food.IsReacting);
    }
}
