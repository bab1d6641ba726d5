/*
 * Checks how fast dough has to be thrown. Knead repeats the swipes that the game asks for until it
 * asks for a throw, then the test throws at a given speed and compares the advice and the count.
 */
using Kelu.MiniGames.MG120;

namespace Kelu.Tests;

public class MG120_Tests : MiniGameTest
{
    const int PointsBeforeTheThrow = 4;

    static MG120_koneru Game => (MG120_koneru)_GameMainCommon.s_GameMainObj!;

    Vector2 Dough => Hand.PlaceOf(Game.IngredObj.Position + 5 * Vector3.UnitY);

    /// <summary>Whatever goes wrong, the dough comes back to be thrown again.</summary>
    [Theory]
    [InlineData(0.9f, nameof(Tip.Slow))]
    [InlineData(0.15f, nameof(Tip.Knead))]
    [InlineData(0.04f, nameof(Tip.Hard))]
    public void TheDoughMustBeThrownNeitherSlackNorWild(float seconds, string answer)
    {
        Launch.Open("MG120_koneru");
        WaitForPlay();
        while (!Game.IsThrowAsked) Knead();
        Assert.Equal(PointsBeforeTheThrow, Game.Done);

        // The swipe covers 400 units downwards: 0.9 seconds make about 440 a second, 0.15 about
        // 2700 and 0.04 a full 10000. Only the middle speed counts.
        Hand.Swipe(Dough + Upwards(50), Dough - Upwards(350), seconds);
        Hand.WaitUntil(() => !Game.IsThrowAsked, 1);
        Hand.WaitUntil(() => Game.IsAwaitingSwipe, 6);

        Assert.Equal(answer, $"{Caption.Said ?? Game.Advice}");
        Assert.Equal(answer != nameof(Tip.Knead), Game.IsThrowAsked);
        Assert.Equal(PointsBeforeTheThrow + (Game.IsThrowAsked ? 0 : 1), Game.Done);
    }

    static Vector2 Upwards(float length) => new(0, length);

    void Knead()
    {
        Hand.WaitUntil(() => Game.IsAwaitingSwipe, 3);
        // The wait may end with a throw being asked for, and a kneading swipe would then be taken
        // as one.
        if (Game.IsThrowAsked) return;
        var way = Upwards(Game.IsPullNext ? -75 : 75);
        Hand.Swipe(Dough - way, Dough + way, 0.2f);
        Hand.Frames(2);
    }
}
