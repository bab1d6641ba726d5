using Kelu.MiniGames.MG510;

namespace Kelu.Tests;

public class MG510_Tests : MiniGameTest
{
    static MG510_Crab Game => Scenes.Find<MG510_Crab>()!;

    /// <summary>A series of short clicks must not add up to a cut.</summary>
    [Fact]
    public void WhoLetsGoTooSoonBeginsAgain()
    {
        Launch.Open(MG510_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.m_Pos != null);

        for (int i = 0; i < 5; i++)
        {
            Hand.Press(Hand.PlaceOf(Game.m_Pos!));
            Hand.Wait(0.2f);
            Hand.Release();
            Hand.Wait(0.1f);
        }

        Assert.Equal((0, KnifeTip.TooShort), (MG_Count.getMgCntNow(), Caption.Said));
    }

    /// <summary>Or a finger that rests in the middle of the legs would cut one after the other.</summary>
    [Fact]
    public void EachLegTakesAPressOfItsOwn()
    {
        Launch.Open(MG510_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.m_Pos != null);

        Hand.Press(Hand.PlaceOf(Game.m_Pos!));
        Hand.Wait(3);
        Assert.Equal((1, KnifeTip.LetGo), (MG_Count.getMgCntNow(), Game.KnifeAdvice));

        Hand.Release();
        Hand.Wait(0.1f);
        Hand.Press(Hand.PlaceOf(Game.m_Pos!));
        Hand.Wait(1);
        Assert.Equal(2, MG_Count.getMgCntNow());
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void ALegThatIsJerkedCountsAsAMiss(int framesPerSecond)
    {
        Hand.FramesPerSecond = framesPerSecond;
        Launch.Open(MG511_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.PullAdvice == PullTip.Bend);
        var grip = Hand.PlaceOf(Game.Grip);

        Hand.Press(grip);
        Hand.Place(grip + new Vector2(0, 80));
        Hand.Frames(2);
        Hand.Release();
        Hand.WaitUntil(() => MG_Count.getMgCntNow() == 1);

        Assert.Equal(0, MG_Count.getMgCntMaru());
    }

    [Fact]
    public void ALegCanBeBentByItsEdge()
    {
        Launch.Open(MG511_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.PullAdvice == PullTip.Bend);
        var edge = Hand.PlaceOf(Game.Grip) - new Vector2(0, 45);

        Hand.Trace(share => edge + new Vector2(0, 32 * Maths.Sin(360 * 4 * share)), 2);
        Assert.Equal(PullTip.Pull, Game.PullAdvice);
    }
}
