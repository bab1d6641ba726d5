using Kelu.MiniGames.MG131;

namespace Kelu.Tests;

public class MG131_Tests : MiniGameTest
{
    static MG131_Ingred Bag => Scenes.Find<MG131_Main>()!.m_cmpIngred;

    [Fact]
    public void WildStrokesSendTheBagFlyingButKeepWhatWasShaken()
    {
        Launch.Open(MG131_Scene.Name);
        WaitForPlay();
        var home = Bag.Object.Position;
        var place = Hand.PlaceOf(Bag.Object);

        while (!Bag.IsWarningEnd) Hand.Trace(share => place + new Vector2(230 * Maths.PingPong(2 * share, 1), 0), 0.3f);
        Hand.Release();
        int shaken = Bag.m_iShakeCounter;
        Assert.InRange(shaken, 5, 7);

        Hand.WaitUntil(() => Bag.Object.Position.Y > home.Y + 40);
        Hand.WaitUntil(() => !Bag.IsWarningEnd);
        Assert.Equal(home, Bag.Object.Position, (a, b) => Vector3.Distance(a, b) < 0.1f);
        Assert.Equal(shaken, Bag.m_iShakeCounter);
    }

    [Fact]
    public void NoArrowLiesOnTheFoodWhileItIsShaken()
    {
        Launch.Open(MG131_Scene.Name);
        WaitForPlay();
        var place = Hand.PlaceOf(Bag.Object);
        while (Bag.m_iShakeCounter < 20)
        {
            Hand.Trace(share => place + new Vector2(0, 60 * Maths.PingPong(2 * share, 1)), 0.3f);
            if (Bag.m_iShakeCounter > 0) Assert.DoesNotContain(Scenes.FindAll<MG_Line>(), static arrow => arrow.mdl.ActiveInTree);
        }
    }
}
