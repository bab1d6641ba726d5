using Kelu.MiniGames.MG008;

namespace Kelu.Tests;

/// <summary>What comes of too much haste at the glass box.</summary>
public class MG008_Tests : MiniGameTest
{
    static MG008_Suriorosu Game => Scenes.Find<MG008_Suriorosu>()!;

    [Fact]
    public void HasteThrowsTheFoodOffUntilItIsDraggedBack()
    {
        Launch.Open("MG008_Suriorosu");
        WaitForPlay();
        var height = 3 * Vector3.UnitY;
        var (from, to) = (Place(-Game.Edge), Place(Game.Edge));
        Hand.Press(Place(Vector3.Zero));

        Hand.Trace(share => Vector2.Lerp(from, to, Maths.PingPong(20 * share, 1)), 1.3f);
        Hand.Release();
        Assert.False(Game.IsOnGrater);
        Hand.WaitUntil(() => Game.Lost != null);
        float grated = Game.Progress;
        Assert.Equal(Tip.Back, Game.Advice);
        Hand.Wait(0.3f);

        Hand.Swipe(Hand.PlaceOf(Game.Lost!.Value.Food.Position), Place(Vector3.Zero), 0.5f);
        Hand.WaitUntil(() => Game.IsOnGrater, 2);
        Assert.Equal(grated, Game.Progress);
        Assert.Null(Game.Lost);

        Vector2 Place(Vector3 offset) => Hand.PlaceOf(Game.MiddleOfPlate + height + offset);
    }
}
