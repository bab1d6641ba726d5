using Kelu.MiniGames.MG128;

namespace Kelu.Tests;

public class MG128_Tests : MiniGameTest
{
    static MG128_Mixer Game => Scenes.Find<MG128_Mixer>()!;

    [Fact]
    public void WhoSlidesOffTheSwitchAndBackIsToldToLetGoAndMixesOn()
    {
        Launch.Open(MG128_Scene.Name);
        WaitForPlay();
        var button = Hand.PlaceOf(Game.Switch);
        Hand.Press(button);
        Hand.Wait(0.3f);
        Hand.MoveTo(button + new Vector2(250, 0), 0.2f);
        Hand.MoveTo(button, 0.2f);
        int mixed = Game.Done;
        Assert.Equal(Tip.Hold, Game.Advice);
        Hand.Wait(1.2f);
        Assert.Equal((mixed, Tip.LetGo), (Game.Done, Game.Advice));

        Hand.Release();
        Assert.Equal(Tip.Hold, Game.Advice);
        Hand.Press(button);
        Hand.Wait(0.3f);
        Assert.True(Game.Done > mixed);
    }

    [Fact]
    public void WhoStillHoldsOnWhenTheLidHasFlownOffDragsItBack()
    {
        Launch.Open(MG128_Scene.Name);
        WaitForPlay();
        Hand.Press(Hand.PlaceOf(Game.Switch));
        Hand.WaitUntil(() => Game.IsLidOff);
        Hand.Wait(0.3f);
        var lid = Hand.PlaceOf(Game.FallenLid.Position);
        Hand.MoveTo(lid, 0.4f);
        Hand.MoveTo(lid + Hand.PlaceOf(Game.Lid.Position) - Hand.PlaceOf(Game.FallenLid.Position), 0.4f);
        Hand.Release();
        Hand.WaitUntil(() => Game.CanMix, 3);
    }
}
