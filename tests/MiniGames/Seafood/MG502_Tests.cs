using Kelu.MiniGames.MG502;

namespace Kelu.Tests;

/// <summary>What the speed of a flick does to the squid's legs and to its ink sac.</summary>
public class MG502_Tests : MiniGameTest
{
    const float Slow = 1.2f, Good = 0.12f, Wild = 0.03f;

    static MG502_Ika Game => (MG502_Ika)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(Slow, nameof(Tip.Legs))]
    [InlineData(Good, nameof(Tip.Sac))]
    [InlineData(Wild, nameof(Tip.Sac))]
    public void OnlyASlowPullLeavesTheLegsIn(float seconds, string next)
    {
        Launch.Open("MG502_Ika");
        WaitForPlay();
        Flick(seconds);
        Hand.WaitUntil(() => Game.m_Pos != null);
        Assert.Equal(next, $"{Game.Step}");
    }

    [Theory]
    [InlineData(Slow, nameof(Tip.SacSlow), nameof(Tip.Sac))]
    [InlineData(Good, "", nameof(Tip.Fins))]
    [InlineData(Wild, nameof(Tip.Burst), nameof(Tip.Fins))]
    public void AWildPullBurstsTheInkSacAndTheGameGoesOn(float seconds, string answer, string next)
    {
        Launch.Open("MG502_Ika");
        WaitForPlay();
        Flick(Good);
        Flick(seconds);
        Assert.Equal(answer, $"{Caption.Said}");
        Hand.WaitUntil(() => Game.m_Pos != null);
        Assert.Equal(next, $"{Game.Step}");
    }

    void Flick(float seconds)
    {
        Hand.WaitUntil(() => Game.m_Pos != null);
        var from = Hand.PlaceOf(Game.m_Pos!.Position);
        Hand.Swipe(from, from + new Vector2(350, 0), seconds);
        Hand.WaitUntil(() => Game.m_Pos == null);
        Hand.Frames(2);
    }
}
