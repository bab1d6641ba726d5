using Kelu.MiniGames.MG337;
using static Kelu.MiniGames.MG337.MG337_MOVE;

namespace Kelu.Tests;

public class MG337_Tests : MiniGameTest
{
    static MG337_BurnGyouza Game => Scenes.Find<MG337_BurnGyouza>()!;

    [Fact]
    public void AnEarlyLookOnlyCostsTimeButALateOneBurnsTheDumplings()
    {
        Launch.Open(MG337_Scene.Name);
        WaitForPlay();
        while (Game.Waiting.FirstOrDefault() is { } dumpling) Hand.Tap(dumpling);
        Swipe(IN_INGRED_COMMAND, new(-110, -110));
        Swipe(FUTA_IN_COMMAND, new(0, -150));
        Hand.WaitUntil(() => Game.Cooked > 0.5f);
        Assert.False(Game.SwipeArrow.bActive);
        var knob = Hand.PlaceOf(Scenes.Find<tool_frypan_00_01>()!.GetTopPosObj());
        Hand.Swipe(knob, knob + new Vector2(0, 150));
        Hand.WaitUntil(() => Game.Advice == Tip.TooEarly);
        float before = Game.Cooked;

        Hand.WaitUntil(() => Game.Step == FUTA_OUT_COMMAND);
        Assert.Equal(before, Game.Cooked, tolerance: 0.01f);

        WaitForReport();
        Assert.Equal(MINIGAMESCORE.BAD_ZERO, keluGameInfo.GET_GAME_SCORE());
        Assert.Equal(MINIGAME_ENDCOND_DEF.KOGE, keluGameInfo.GET_MG_ENDCOND());
    }

    void Swipe(MG337_MOVE step, Vector2 way)
    {
        Hand.WaitUntil(() => Game.Step == step && Game.SwipeArrow.bActive);
        var start = Hand.PlaceOf(Game.SwipeArrow.mdl.Position, Game.SwipeArrow.mdl.Layer);
        Hand.Swipe(start, start + way);
    }
}
