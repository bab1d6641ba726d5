using Kelu.MiniGames.MG384;

namespace Kelu.Tests;

/// <summary>A tomato can only be picked while its stem faces the player.</summary>
public class MG384_Tests : MiniGameTest
{
    static MG384_CutStem Game => Scenes.Find<MG384_CutStem>()!;

    [Fact]
    public void AClickTooEarlyOnlyShakesAndSlowsATomato()
    {
        Launch.Open("MG384_CutStem");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Rolling.Any(one => one is { IsStemInView: false, DegreesLeft: > -120 }));
        var tomato = Game.Rolling.First(one => !one.IsStemInView);
        float speed = Speed();

        Hand.Tap(Hand.PlaceOf(tomato.Object));
        Assert.Equal((0, Tip.Away), (Game.Picks, Game.Advice));
        Assert.DoesNotContain(tomato, Game.Rolling);
        Assert.Equal(0.9f * speed, Speed(), 0.001f);

        Hand.WaitUntil(() => Game.Rolling.Contains(tomato) && tomato.DegreesLeft > 45);
        Hand.Tap(Hand.PlaceOf(tomato.Object));
        Assert.Equal(1, Game.Picks);

        float Speed()
        {
            float before = tomato.Object.LocalPosition.Z;
            Hand.Frames();
            return tomato.Object.LocalPosition.Z - before;
        }
    }
}
