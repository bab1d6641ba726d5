using Kelu.MiniGames.MG317;

namespace Kelu.Tests;

/// <summary>Where on the pie a cherry counts as caught.</summary>
public class MG317_Tests : MiniGameTest
{
    static MG317_Catch Game => (MG317_Catch)_GameMainCommon.s_GameMainObj!;

    /// <summary>
    /// The pie has turned round at its far side. The sooner the click, the less far it is past the cherry as that lands.
    /// </summary>
    [Theory]
    [InlineData(-23.5f, 1, nameof(Tip.Jump))]
    [InlineData(-21.2f, 0, nameof(Tip.Rim))]
    [InlineData(-6, 0, nameof(Tip.Below))]
    public void ACherryLandsOnThePieOrOnItsRimOrBumpsIntoItFromBelow(float pieAtClick, int caught, string tip)
    {
        Launch.Open("MG317_Catch");
        WaitForPlay();
        var cherry = Game.MiddleCherry;
        float before = 0;
        Hand.WaitUntil(() =>
        {
            bool isThere = Game.PieX > before && before < pieAtClick && Game.PieX >= pieAtClick;
            before = Game.PieX;
            return isThere;
        });
        Hand.Tap(Hand.PlaceOf(cherry.p_RotCenterObj.Position));

        Hand.WaitUntil(() => cherry.CheckOutWait() || Caption.Said != null, 5);
        Assert.Equal((caught, tip), (Game.Done, $"{Caption.Said ?? Game.Advice}"));
    }

    /// <summary>Nobody is quicker whose pointer has to get there first.</summary>
    [Fact]
    public void WhoTakesHalfASecondToClickWhereTheHandPointsCatchesTheCherry()
    {
        Launch.Open("MG317_Catch");
        WaitForPlay();
        for (int caught = 0; caught < 3; caught++)
        {
            MG_Line? guide = null;
            Hand.WaitUntil(() => (guide = GuidesInSight.Meant.FirstOrDefault()) != null);
            var place = Hand.PlaceOf(guide!.mdl.Position, guide.mdl.Layer);
            Hand.Wait(0.5f);
            Hand.Tap(place);
            Hand.WaitUntil(() => Game.Done > caught, 2);
        }
    }
}
