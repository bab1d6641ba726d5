using Kelu.MiniGames.MG267;

namespace Kelu.Tests;

public class MG267_Tests : MiniGameTest
{
    static MG267_PotatoCutter Game => Scenes.Find<MG267_PotatoCutter>()!;

    [Fact]
    public void ARestTooEarlyOnlySqueezesThePotatoAndTheNextChargeStartsFromNothing()
    {
        Launch.Open(MG267_Scene.Name);
        WaitForPlay();

        Pump(strokes: 6);
        Hand.WaitUntil(() => Game.Charge == 0);
        Assert.Equal(0, MG_Count.getMgCntMaru());
        Assert.Equal(Tip.TooWeak, Caption.Said);

        Pump(strokes: 10);
        Hand.WaitUntil(() => MG_Count.getMgCntMaru() == 1);
    }

    [Fact]
    public void AChargeThatIsFullAtTheBellStillCutsThePotato()
    {
        Launch.Open(MG267_Scene.Name);
        WaitForPlay();
        float bell = Time.Now + 25;
        Hand.Wait(22.3f);

        Pump(strokes: 10);
        Assert.InRange(Time.Now, bell, bell + 1);
        WaitForReport();

        Assert.Equal(1, MG_Count.getMgCntMaru());
    }

    void Pump(int strokes)
    {
        Hand.WaitUntil(() => Game.Charge == 0);
        var top = Hand.PlaceOf(Game.PumpPlace);
        while (Game.Charge < strokes) Hand.Trace(share => top - new Vector2(0, 60 * Maths.PingPong(2 * share, 1)), 0.2f);
        Hand.Release();
        Hand.WaitUntil(() => Game.Charge is null);
    }
}
