using Kelu.MiniGames.MG061;

namespace Kelu.Tests;

public class MG061_Tests : MiniGameTest
{
    static MG061_HandMixer Game => (MG061_HandMixer)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void TheFingerThatSwitchesTheMixerOnMustLiftBeforeItStirs()
    {
        Begin();
        Hand.Press(Hand.PlaceOf(Game.FastButton));
        Stir(turns: 3, secondsATurn: 0.7f);
        Assert.Equal((0, Tip.Switch), (Game.Done, Game.Advice));

        Hand.Release();
        Stir(turns: 3, secondsATurn: 0.7f);
        Assert.InRange(Game.Done, 9, 12);
    }

    [Fact]
    public void ASpillKeepsWhatHasBeenWhipped()
    {
        Begin();
        Hand.Tap(Hand.PlaceOf(Game.FastButton));
        Stir(turns: 8, secondsATurn: 0.2f);
        Hand.Release();
        Assert.Equal(Tip.Spilt, Game.Advice);
        int whipped = Game.Done;
        Assert.InRange(whipped, 12, 30);

        Hand.WaitUntil(() => Game.IsStirring, 8);
        Stir(turns: 2, secondsATurn: 0.7f);
        Assert.InRange(Game.Done, whipped + 3, whipped + 9);
    }

    [Fact]
    public void AButtonThatIsClickedAgainStaysOn()
    {
        Begin();
        var nearTheOther = Hand.PlaceOf(Game.FastButton) + new Vector2(12, -8);
        for (int click = 0; click < 4; click++)
        {
            Hand.Tap(nearTheOther);
            Assert.Equal(TOOL_HANDMIXER_SWITCH_.ON_R, Game.s_SwitchNo);
            Hand.Wait(0.13f);
        }
    }

    void Begin()
    {
        Launch.Open(MG061_Scene.Name, new() { Variant = 2 });
        WaitForPlay();
        Hand.Wait(0.3f);
    }

    void Stir(float turns, float secondsATurn) =>
        Hand.Circle(Hand.PlaceOf(Game.p_RollCenter.Position), 110, -turns, turns * secondsATurn);
}
