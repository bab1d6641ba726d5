using Kelu.MiniGames.MG058;

namespace Kelu.Tests;

/// <summary>How sprouts are circled.</summary>
public class MG058_Tests : MiniGameTest
{
    static MG058_PickBud Game => Scenes.Find<MG058_PickBud>()!;

    [Fact]
    public void ACircleThatIsTooWideFreesNothingAndSaysSo()
    {
        var sprout = Start()[0];

        Circle(sprout, 40, endRadius: 260);

        Assert.False(sprout.m_bDirection);
        Assert.Equal(Tip.Smaller, Caption.Said);
        Circle(sprout, 36);
        Assert.True(sprout.m_bDirection);
        Assert.Null(Caption.Said);
    }

    [Fact]
    public void SproutsMayBePickedInAnyOrder()
    {
        var sprouts = Start();

        Circle(sprouts[^1], 36);

        Assert.True(sprouts[^1].m_bDirection);
        Assert.False(sprouts[0].m_bDirection);
    }

    [Fact]
    public void WhoGoesOnCirclingAfterASuccessIsNotReproached()
    {
        var front = Start();
        for (int i = 0; i < front.Count; i++) Circle(front[i], 36, release: i < front.Count - 1);

        // The potato turns over, and a new sprout comes under the hand.
        Hand.WaitUntil(() => Game.m_scrFood.Buds.Count > 0 && Game.m_scrFood.Buds[0] != front[0]);
        Circle(Game.m_scrFood.Buds[0], 40, endRadius: 260);

        Assert.Null(Caption.Said);
        Circle(Game.m_scrFood.Buds[0], 40, endRadius: 260);
        Assert.Equal(Tip.Smaller, Caption.Said);
    }

    [Fact]
    public void WhoIsStillCirclingWhenTheTimeIsUpIsNotReproached()
    {
        var middle = Hand.PlaceOf(Start()[0].Object.Position);
        Hand.Trace(share => middle + new Vector2(0, 36).Rotated(200 * share), 0.4f);

        MoveClock.EndClock();
        Hand.Frames(5);

        Assert.Equal(MG_STATE_DEF.END, keluGameInfo.GET_MG_STATE());
        Assert.Null(Caption.Said);
    }

    IReadOnlyList<scr058_Bud> Start()
    {
        Launch.Open("MG058_PickBud");
        WaitForPlay();
        Hand.WaitUntil(() => Game.m_scrFood.Buds.Count > 0);
        return Game.m_scrFood.Buds;
    }

    void Circle(scr058_Bud sprout, float radius, float? endRadius = null, bool release = true)
    {
        var middle = Hand.PlaceOf(sprout.Object.Position);
        Hand.Trace(share => middle + new Vector2(0, float.Lerp(radius, endRadius ?? radius, share)).Rotated(320 * share), 0.5f);
        if (release) Hand.Release();
        Hand.Frames(3);
    }
}
