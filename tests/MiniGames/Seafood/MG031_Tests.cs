using Kelu.MiniGames.MG031;

namespace Kelu.Tests;

public class MG031_Tests : MiniGameTest
{
    static MG031_CutFish Game => Scenes.Find<MG031_CutFish>()!;

    [Fact]
    public void WhoRunsAheadOfTheLightLosesOnlyTime()
    {
        Launch.Open(MG031_Scene.Name);
        WaitForPlay();
        WaitForLight();
        var light = Hand.PlaceOf(Game.m_MgLineNazori!.m_ObjTarget.Position);

        Hand.Swipe(light, light - new Vector2(0, 200));
        Hand.Wait(0.1f);
        Assert.Equal(Tip.Lost, Caption.Said);

        WaitForLight();
        Assert.Equal(0, MG_Count.getMgCntNow());

        // Who was on the light, and only let go, isn't told that it was elsewhere.
        Hand.Press(light);
        Hand.Wait(0.3f);
        Hand.Release();
        Hand.Wait(0.1f);
        Assert.Equal(Tip.Broken, Caption.Said);
    }

    void WaitForLight() => Hand.WaitUntil(() => Game.m_MgLineNazori?.GetStatus() == MG_Line_Nazori.MODE.START);
}
