using Kelu.MiniGames.MG334;

namespace Kelu.Tests;

public class MG334_Tests : MiniGameTest
{
    static MG334_SoakingTare Game => Scenes.Find<MG334_SoakingTare>()!;

    [Fact]
    public void ASkewerThatIsLiftedTooEarlyGoesDownAgain()
    {
        AwaitSkewer();
        Hand.Wait(0.5f);
        Lift();
        Assert.Equal((0, Tip.Early), (Game.Done, Game.Advice));

        Hand.WaitUntil(() => Game.IsSinking && Game.IsCoated);
        Lift();
        Hand.WaitUntil(() => Game.IsSinking);
        Assert.Equal(1, Game.Done);
    }

    [Theory, InlineData(0.2f), InlineData(0.5f)]
    public void WhoLiftsWhenToldIsNeverTooLate(float secondsToReact)
    {
        AwaitSkewer();
        for (int skewer = 0; skewer < 4; skewer++)
        {
            Hand.WaitUntil(() => Game.Advice == Tip.Lift);
            Hand.Wait(secondsToReact);
            Lift();
            Assert.Equal(Tip.Done, Game.Advice);
        }
    }

    [Fact]
    public void AHandThatFellInSinksMoreSlowly()
    {
        AwaitSkewer();
        float first = SecondsOfSinking();
        Assert.Equal(0, Game.Done);
        Hand.WaitUntil(() => Game.IsSinking);
        Assert.InRange(SecondsOfSinking(), 1.2f * first, 1.5f * first);
    }

    [Fact]
    public void ASwipeInTheLastFrameStillCounts()
    {
        AwaitSkewer();
        var hand = Game.Hand;
        float tooDeep = Scenes.Find<tool_tubo_00>()!.GetWaterPosObj().Position.Y - Game.s_GameData.WaterInNgY;
        float height = hand.LocalPosition.Y;
        Hand.Frames();
        float step = height - hand.LocalPosition.Y;

        Hand.WaitUntil(() => Game.IsCoated);
        var place = Hand.PlaceOf(hand);
        Hand.Press(place);
        Hand.WaitUntil(() => hand.LocalPosition.Y - step <= tooDeep);
        Assert.True(Game.IsSinking);
        Hand.Press(place + new Vector2(0, 140));
        Hand.WaitUntil(() => Game.Advice is Tip.Done or Tip.Late);
        Assert.Equal(Tip.Done, Game.Advice);
    }

    void AwaitSkewer()
    {
        Launch.Open(MG334_Scene.Name);
        Hand.WaitUntil(() => State == MG_STATE_DEF.RUN && Game.IsSinking);
    }

    void Lift()
    {
        var hand = Hand.PlaceOf(Game.Hand);
        Hand.Swipe(hand, hand + new Vector2(0, 140), 0.15f);
        Hand.WaitUntil(() => Game.Advice is Tip.Early or Tip.Done);
    }

    float SecondsOfSinking()
    {
        float began = Time.Now;
        Hand.WaitUntil(() => !Game.IsSinking);
        return Time.Now - began;
    }
}
