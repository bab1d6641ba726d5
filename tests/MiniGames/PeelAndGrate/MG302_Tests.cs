using Kelu.MiniGames.MG302;

namespace Kelu.Tests;

public class MG302_Tests : MiniGameTest
{
    static MG302_Main Game => Scenes.Find<MG302_Main>()!;

    [Theory]
    [InlineData(1, true)]
    [InlineData(0.017f, false)]
    public void OnlyTheRightSpeedLeadsIntoTheBowl(float seconds, bool isTooSlow)
    {
        Launch.Open("MG302_PickCherry");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Ingreds[1]?.IsWaitingForFlick == true);
        var cherries = Game.Ingreds[1]!;
        var place = Hand.PlaceOf(cherries.Object);

        Hand.Swipe(place, place + new Vector2(0, 300), seconds);

        Hand.WaitUntil(() => Game.Advice == (isTooSlow ? Tip.Slow : Tip.Fast));
        Assert.False(Game.Ingreds[0]!.IsWaitingForFlick);
        Hand.WaitUntil(() => Game.Ingreds[1]?.IsWaitingForFlick == true && Game.Ingreds[0]!.IsWaitingForFlick);
        Assert.Equal(isTooSlow, Game.Ingreds[1] == cherries);
        Assert.Equal(0, Game.Done);
    }
}
