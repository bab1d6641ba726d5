using Kelu.MiniGames.MG123;

namespace Kelu.Tests;

/// <summary>What comes down elsewhere than in an empty bun.</summary>
public class MG123_Tests : MiniGameTest
{
    static MG123_Main Game => (MG123_Main)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(0, nameof(Tip.Taken))]
    [InlineData(4.2f, nameof(Tip.Missed))]
    public void ItBouncesOffAFullBunAndOffTheTray(float besideFullBun, string mistake)
    {
        Launch.Open("MG123_HotDog", new() { Variant = 1 });
        WaitForPlay();
        CatchWith(0);
        Assert.Equal(2, Game.m_cmpCatcher!.EmptyPlaces.Count());

        CatchWith(besideFullBun);
        Assert.Equal(mistake, $"{Caption.Said ?? Game.Advice}");
        Assert.Equal(2, Game.m_cmpCatcher!.EmptyPlaces.Count());
    }

    /// <summary>Slides a place on the tray under the next sausage, and waits until that has met it.</summary>
    void CatchWith(float place)
    {
        Hand.WaitUntil(() => Game.NextToLand != null);
        var sausage = Game.NextToLand!;
        var tray = Game.m_cmpCatcher!.Object.Position;
        Hand.Press(Hand.PlaceOf(tray));
        Hand.MoveTo(Hand.PlaceOf(tray.WithX(sausage.Object.Position.X - place)), 0.5f);
        Hand.Release();
        Hand.WaitUntil(() => Game.NextToLand != sausage);
    }
}
