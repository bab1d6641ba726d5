using Kelu.MiniGames.MG161;

namespace Kelu.Tests;

public class MG161_Tests : MiniGameTest
{
    static MG161_Ajituke Game => Scenes.Find<MG161_Ajituke>()!;

    [Theory]
    [InlineData(0.1f, null)]
    [InlineData(0.3f, Tip.Missed)]
    public void ADoubleClickIsOneClickAndALaterOneIsAMissButTheFirstStillSeasons(float pause, object? mishap)
    {
        Launch.Open(MG161_Scene.Name);
        Hand.WaitUntil(() => State == MG_STATE_DEF.RUN && Game.ReadyPlace >= 0);
        var place = Hand.PlaceOf(Game.MiddleOf(Game.ReadyPlace));
        Hand.Tap(place);
        Hand.Wait(pause);
        Hand.Tap(place);
        Assert.Equal(mishap, Caption.Said);

        Hand.WaitUntil(() => Game.TakesClicks && Game.ReadyPlace >= 0);
        Assert.Equal(1, Game.Done);
    }

    [Fact]
    public void WhoClicksABottleInItsFallIsToldToWaitForIt()
    {
        Launch.Open(MG161_Scene.Name);
        WaitForPlay();
        MG161_Ajituke_Item? bottle = null;
        Hand.WaitUntil(() => (bottle = Scenes.Find<MG161_Ajituke_Item>()) is { Nearness: > 0.8f });
        Hand.Tap(Hand.PlaceOf(bottle!.Object.Parent!.PointToWorld(bottle.s_EndPos)));
        Assert.Equal(Tip.Early, Caption.Said);
    }

    [Fact]
    public void WhoClicksABottleThatRisesAgainIsToldToClickEarlier()
    {
        Launch.Open(MG161_Scene.Name);
        WaitForPlay();
        MG161_Ajituke_Item? bottle = null;
        Hand.WaitUntil(() =>
            (bottle = Scenes.Find<MG161_Ajituke_Item>()) is { s_MoveFlag: MG161_INGRED_MOVE.NG_OUT, Nearness: < 0.95f });
        Hand.Tap(Hand.PlaceOf(bottle!.Object.Parent!.PointToWorld(bottle.s_EndPos)));
        Assert.Equal(Tip.Late, Caption.Said);
    }
}
