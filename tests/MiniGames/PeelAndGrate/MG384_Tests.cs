using Kelu.MiniGames.MG384;

namespace Kelu.Tests;

/// <summary>A tomato can only be picked while its stem faces the player.</summary>
public class MG384_Tests : MiniGameTest
{
    static MG384_CutStem Game => Scenes.Find<MG384_CutStem>()!;

    [Theory]
    [InlineData(-60, nameof(Tip.Late))]
    [InlineData(-180, nameof(Tip.Away))]
    public void AClickTooLateOrTooEarlyOnlyShakesAndSlowsATomato(float degreesLeft, string tip)
    {
        Launch.Open("MG384_CutStem");
        WaitForPlay();
        MG384_CutStem_Ingred? tomato = null;
        Hand.WaitUntil(() => (tomato = Game.Rolling.FirstOrDefault(IsThere)) != null);
        float speed = Speed();

        Hand.Tap(Hand.PlaceOf(tomato!.Object));
        Assert.Equal((0, tip), (Game.Done, $"{Caption.Said ?? Game.Advice}"));
        Assert.DoesNotContain(tomato, Game.Rolling);
        Assert.Equal(0.9f * speed, Speed(), 0.001f);

        Hand.WaitUntil(() => Game.Rolling.Contains(tomato) && tomato.DegreesLeft > 45);
        Hand.Tap(Hand.PlaceOf(tomato.Object));
        Assert.Equal(1, Game.Done);

        bool IsThere(MG384_CutStem_Ingred one) => MathF.Abs(one.DegreesLeft - degreesLeft) < 10;

        float Speed()
        {
            float before = tomato!.Object.LocalPosition.Z;
            Hand.Frames();
            return tomato.Object.LocalPosition.Z - before;
        }
    }
}
