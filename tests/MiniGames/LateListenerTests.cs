using Kelu.MiniGames.MG113;
using Kelu.MiniGames.MG136;
using Kelu.MiniGames.MG295;

namespace Kelu.Tests;

/// <summary>Who knows nothing but the captions, and does a moment late what they say, wins.</summary>
public class LateListenerTests : MiniGameTest
{
    const float Late = 0.4f;

    [Theory, InlineData(Late), InlineData(0.8f)]
    public void ThePotStaysOnTheStar(float late) => AssertWins("MG113_TemperatureControl", late, it =>
    {
        var knob = ((MG113_Main)_GameMainCommon.s_GameMainObj!).m_cmpKitchenSwitch2D;
        if (it.Heard == "Hot") Click(it, knob.m_objDwSwitch);
        if (it.Heard == "Cold") Click(it, knob.m_objUpSwitch);
        it.Finger.Frames();
    });

    [Fact]
    public void NoPlateGetsTooMuch() => AssertWins("MG136_Serve", Late, it =>
    {
        const float Slowly = 75;
        var place = Hand.PlaceOf(MG136_Serve.OtamaPlace);
        for (float way = 0; it.Heard is "Dip" or "More"; way += Slowly / qzSysDef._FPS_UPDATE)
            it.Finger.Press(place - new Vector2(0, way));
        it.Finger.Release();
    });

    [Theory, InlineData(Late), InlineData(0.6f)]
    public void TheKnifeIsHeldToACakeThatSpins(float late) => AssertWins(MG295_Scene.Name, late, it =>
    {
        Assert.NotEqual("Stopped", it.Heard);
        var game = (MG295_Main)_GameMainCommon.s_GameMainObj!;
        var (rim, half) = (Hand.PlaceOf(game.PlaceToSpin), new Vector2(65, 0));
        while (it.Heard is "Hold" or "TooFast") it.Finger.Press(Hand.PlaceOf(game.PlaceToHold));
        it.Finger.Release();
        if (it.Heard == "Spin") it.Finger.Swipe(rim - half, rim + half);
    });

    static void Click(LateListener it, SceneObject target)
    {
        if (Hand.CanSee(target)) it.Finger.Tap(target);
        it.Finger.Wait(0.4f);
    }

    void AssertWins(string scene, float late, Action<LateListener> answer)
    {
        Launch.Open(scene);
        var player = new LateListener(scene, late, answer);
        player.PlayThrough(3, (input, seconds) =>
        {
            World.Step(input, seconds);
            player.Listen();
        });
        Assert.Equal(3, keluGameInfo.GET_GAME_SCORE().Stars());
    }
}
