/*
 * Rocks the mezzaluna of MG357 with the button held and checks Done after each swing. Places are
 * given as shares of Range, so 1 is one Range to the side of the middle.
 */
using Kelu.MiniGames.MG357;

namespace Kelu.Tests;

/// <summary>What counts as a chop of the mezzaluna.</summary>
public class MG357_Tests : MiniGameTest
{
    static MG357_Kizamu Game => Scenes.Find<MG357_Kizamu>()!;

    [Fact]
    public void AWholeSwingIsWorthMoreThanWigglesAndResting()
    {
        Launch.Open(MG357_Scene.Name);
        WaitForPlay();
        Hand.Press(PlaceAt(0));

        Swing(1.2f);
        Assert.Equal(5, Game.Done);
        Hand.Wait(0.3f);
        // Back to 0.8 and out to 1.2 stays on one side and earns nothing.
        Swing(0.8f);
        Swing(1.2f);
        Assert.Equal(5, Game.Done);

        Swing(-1.2f);
        Assert.Equal(12, Game.Done);
    }

    [Fact]
    public void TheBladeCanBeRockedByItsHandle()
    {
        Launch.Open(MG357_Scene.Name);
        WaitForPlay();
        Hand.Press(PlaceAt(1.4f));
        // From the grip at 1.4 this is 1.1 to one side; the next swing ends 1.0 to the other.
        Swing(0.3f);
        Assert.Equal(5, Game.Done);
        Swing(2.4f);
        Assert.Equal(12, Game.Done);
    }

    void Swing(float share) => Hand.MoveTo(PlaceAt(share), 0.4f);

    static Vector2 PlaceAt(float share) => Hand.PlaceOf(new Vector3(share * MG357_Kizamu_Data.Range, 0, 0));
}
