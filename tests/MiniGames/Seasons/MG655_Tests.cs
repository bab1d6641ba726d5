/*
 * Tests the goldfish game mostly through its scene: each test opens it, presses somewhere, waits
 * until the scoop is in the water and then looks at the caption, the scoop or the fish. The golden
 * fish are counted on a separate Shoal, which can be given any number of catches without playing
 * for them.
 */
using Kelu.MiniGames.MG655;

namespace Kelu.Tests;

/// <summary>What frightens the goldfish and tears the paper, and which fish come.</summary>
public class MG655_Tests : MiniGameTest
{
    /// <summary>Over the counter, where no fish is.</summary>
    static readonly Vector3 Aside = new(540, -250, 0);

    static MG655_FishScooping Game => (MG655_FishScooping)_GameMainCommon.s_GameMainObj!;

    /// <summary>
    /// The two times lie just either side of the half second after which an empty scoop tears.
    /// </summary>
    [Theory, InlineData(0.4f, false), InlineData(0.6f, true)]
    public void PaperTearsWhenItComesOutEmptyAfterHalfASecond(float seconds, bool tears)
    {
        Open();
        Hand.Press(Hand.PlaceOf(Aside, Ui.Layer));
        Hand.WaitUntil(static () => Game.Scoop.IsInWater);
        Hand.Wait(seconds);
        Hand.Release();
        Hand.Wait(0.1f);

        Assert.Equal(tears, Caption.Said is Tip.Torn);
        Assert.Equal(!tears, Game.Scoop.IsTouchOn);
    }

    [Fact]
    public void TheScoopHangsWhereAClickWouldDipIt()
    {
        Open();
        var (middle, place) = (Game.Scoop.m_objPoiCenter, Hand.PlaceOf(Aside, Ui.Layer));
        Hand.PointAt(place);
        // Taken before the press, to be compared with the place in the water. Depth is left out,
        // as dipping may change it.
        var hanging = middle.Position.XY;
        Assert.Contains(middle.Children.ToArray(), static part => part.Active);
        Hand.Press(place);
        Hand.WaitUntil(static () => Game.Scoop.IsInWater);
        Assert.Equal(hanging, middle.Position.XY);
    }

    [Fact]
    public void AFishFleesFromAScoopThatComesDownOnIt()
    {
        Open();
        var fish = Game.Fish[0];
        Hand.Press(Hand.PlaceOf(fish.Object.Position - new Vector3(0, 110, 0), Ui.Layer));
        Hand.WaitUntil(static () => Game.Scoop.IsInWater);
        Hand.Release();
        Hand.Wait(0.1f);

        Assert.Equal(Tip.Frightened, Caption.Said);
        Assert.Equal(6, Game.Fish.Count);
        Assert.Equal(0, keluGameInfo.GET_CHALLENGE_SCORE());
        var place = fish.Place;
        Hand.Wait(0.3f);
        // More than 150 in 0.3 seconds means a flight of over 500 a second.
        Assert.True(Vector2.Distance(place, fish.Place) > 150);
    }

    [Fact]
    public void AGoldenFishComesAfterEveryTwentyCatches()
    {
        Open();
        var shoal = new Shoal(Game.Object);

        // The counts run in this order on one shoal, which keeps its fish: 20 brings the first
        // golden one, 21 and 39 add none, and 40 brings the second.
        Assert.Equal([0, 1, 1, 1, 2], Array.ConvertAll([19, 20, 21, 39, 40], catches =>
        {
            shoal.Grow();
            shoal.Refill(catches);
            return shoal.Swimming.Count(static fish => fish.m_eType == FISH_TYPE.GOLD);
        }));
        Assert.Equal(11, shoal.Swimming.Count);
    }

    void Open()
    {
        Launch.Open(MG655_Scene.Name);
        WaitForPlay();
    }
}
