using Kelu.MiniGames.MG184;

namespace Kelu.Tests;

public class MG184_Tests : MiniGameTest
{
    static MG184_shifter Game => (MG184_shifter)_GameMainCommon.s_GameMainObj!;

    /// <summary>Also when sieves have gone by while the hand still shook.</summary>
    [Fact]
    public void WhoAlwaysClicksTooSoonIsToldSoEachTime()
    {
        Launch.Open(MG184_Scene.Name, new() { Difficulty = MG_RANK_DEF.NORMAL });
        WaitForPlay();
        var button = Scenes.FindAll<MG_TapBar>().Single().SpriteButton.Object;
        Hand.Tap(button);
        for (int clicks = 0; clicks < 4; clicks++)
        {
            Hand.WaitUntil(() => Game.Advice == Tip.GoOn && FramesToNext() is > 14 and < 20);
            Hand.Tap(button);
            Hand.Frames(3);
            Assert.Equal(Tip.Missed, Game.Advice);
        }
    }

    static float FramesToNext() => Scenes.FindAll<MG_TapBar_Icon>().Where(icon => !icon.GetStat_EndOk())
        .Select(icon => icon.FramesToGo).DefaultIfEmpty(float.PositiveInfinity).Min();
}
