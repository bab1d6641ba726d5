using Kelu.MiniGames.MG139;

namespace Kelu.Tests;

public class MG139_Tests : MiniGameTest
{
    static MG139_Main Game => (MG139_Main)_GameMainCommon.s_GameMainObj!;

    /// <summary>A slow one would burn it, however it trembles. Words that come and go would pop up anew each time.</summary>
    [Theory, InlineData(6, false), InlineData(2, true)]
    public void OnlyASlowHandIsToldToHurry(float degreesAFrame, bool isSlow)
    {
        Launch.Open(MG139_Scene.Name);
        WaitForPlay();
        var middle = Hand.PlaceOf(Game.m_objTpCollider);
        Hand.Swipe(Hand.PlaceOf(Game.m_cmpMGLine_Slide.Object), middle, 0.2f);
        Hand.WaitUntil(() => Game.Advice == Tip.Hurry, 10);

        Hand.Press(middle + new Vector2(0, 60));
        Hand.Frames(2);
        List<Tip?> said = [];
        for (int frame = 0; frame < 100; frame++)
        {
            float tremble = 2 * (frame % 3 - 1), angle = degreesAFrame * frame + tremble;
            Hand.Press(middle + 60 * new Vector2(Maths.Sin(angle), Maths.Cos(angle)));
            if (said.Count == 0 || said[^1] != Game.Advice) said.Add(Game.Advice);
        }

        Assert.Equal(isSlow ? [Tip.Spread, Tip.Hurry] : [Tip.Spread], said);
    }
}
