/*
 * Winds dough in `MG326_Main` by short swipes and checks the advice, the fall of neglected dough
 * and the touch that finishes a horn. `Stroke` is one winding, and its two frames let the game
 * count it before the next.
 */
using Kelu.MiniGames.MG326;

namespace Kelu.Tests;

public class MG326_Tests : MiniGameTest
{
    static MG326_Main Game => Scenes.Find<MG326_Main>()!;

    static Vector2 Mould => Hand.PlaceOf(Game.Object.Position + new Vector3(0, 12, 0));

    [Fact]
    public void DoughSlipsOffOnceItIsLeftAloneForFiveSeconds()
    {
        Launch.Open(MG326_Scene.Name);
        WaitForPlay();
        Hand.Wait(4.5f);
        Assert.Equal(Tip.Wind, Game.Advice);
        Stroke();
        Assert.Equal(Tip.Wind, Game.Advice);

        // Nine seconds have passed after this wait, but the stroke in between began the five anew:
        // 4.5 bring a warning, 5.5 the fall.
        Hand.Wait(4.5f);
        Assert.Equal(Tip.Slipping, Game.Advice);
        var dropped = Game.m_cmpIngred;
        Hand.Wait(1);
        Assert.Equal(Tip.Fallen, Game.Advice);

        Hand.WaitUntil(() => Game.Step != null);
        Assert.NotSame(dropped, Game.m_cmpIngred);
        Assert.Equal(0, MG_Count.getMgCntNow());
    }

    [Theory, InlineData(false, nameof(Tip.Late)), InlineData(true, nameof(Tip.Wind))]
    public void WhoNeverWindsReadsWhatWasWrong(bool dragsTheOtherWay, string reason)
    {
        Launch.Open(MG326_Scene.Name);
        Hand.WaitUntil(() => Game.Step != null);
        // To the right is the wrong way, as `Stroke` goes from right to left.
        if (dragsTheOtherWay) Hand.Swipe(Mould, Mould + new Vector2(200, 0));
        Hand.WaitUntil(() => Game.Step == null, 10);
        Hand.Frames(2);

        Assert.Equal(reason, $"{Game.Advice}");
    }

    [Fact]
    public void HornThatIsWoundWaitsForATouch()
    {
        Launch.Open(MG326_Scene.Name);
        WaitForPlay();
        for (int i = 0; i < MG326_Winding.c_iNum_RollCntMax; i++) Stroke();
        Hand.Wait(4);
        Assert.Equal((Tip.Ready, 0), (Game.Advice, Game.Done));

        // The last stroke alone doesn't finish the horn: `Done` rises only with this tap.
        Hand.Tap(Mould);
        Assert.Equal(1, Game.Done);
    }

    /// <summary>Long enough to count once.</summary>
    void Stroke()
    {
        Hand.Swipe(Mould + new Vector2(50, 0), Mould - new Vector2(50, 0), 0.1f);
        Hand.Frames(2);
    }
}
