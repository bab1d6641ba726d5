using Kelu.MiniGames.MG139;

namespace Kelu.Tests;

public class MG139_Tests : MiniGameTest
{
    static MG139_Main Game => (MG139_Main)_GameMainCommon.s_GameMainObj!;

    /// <summary>The red words would make the others pop up anew each time.</summary>
    [Fact]
    public void ATremblingHandIsNotToldToHurry()
    {
        Launch.Open(MG139_Scene.Name);
        WaitForPlay();
        var middle = Hand.PlaceOf(Game.m_objTpCollider);
        Hand.Swipe(Hand.PlaceOf(Game.m_cmpMGLine_Slide.Object), middle, 0.2f);
        Hand.WaitUntil(() => Game.Advice == Tip.Hurry, 10);

        Hand.Press(middle + new Vector2(0, 60));
        Hand.Frames(2);
        for (float angle = 0; angle < 180; angle += 6)
        {
            foreach (float tremble in new[] { 0, 1, -1 })
            {
                Hand.Press(middle + 60 * new Vector2(Maths.Sin(angle + tremble), Maths.Cos(angle + tremble)));
                Assert.Equal(Tip.Spread, Game.Advice);
            }
        }
    }
}
