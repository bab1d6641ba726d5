using Kelu.MiniGames.MG139;

namespace Kelu.Tests;

public class MG139_Tests : MiniGameTest
{
    static MG139_Main Game => (MG139_Main)_GameMainCommon.s_GameMainObj!;

    /// <summary>A slow one would burn it, however it trembles. Words that come and go would pop up anew each time.</summary>
    [Theory, InlineData(6, false), InlineData(2, true)]
    public void OnlyASlowHandIsToldToHurry(float degreesAFrame, bool isSlow)
    {
        Pour();
        Hand.WaitUntil(() => Game.Advice == Tip.Hurry, 10);

        Circle(0);
        Hand.Frames(2);
        List<Tip?> said = [];
        for (int frame = 0; frame < 100; frame++)
        {
            float tremble = 2 * (frame % 3 - 1);
            Circle(degreesAFrame * frame + tremble);
            if (said.Count == 0 || said[^1] != Game.Advice) said.Add(Game.Advice);
        }

        Assert.Equal(isSlow ? [Tip.Spread, Tip.Hurry] : [Tip.Spread], said);
    }

    [Fact]
    public void ASlowHandThatHurriesWhenToldDoesNotBurnIt()
    {
        const float slow = 2.2f, quick = 6;
        Pour();
        Hand.WaitUntil(() => Game.Step == MG139_Main.Proc.RollTonboWaitTouch);
        Hand.Wait(0.5f);

        float angle = 0, framesToRead = 36;
        while (Game.Step <= MG139_Main.Proc.RollTonboTouched_After)
        {
            if (Game.Advice == Tip.Hurry) framesToRead--;
            Circle(angle += framesToRead > 0 ? slow : quick);
        }
        Assert.Equal(MG139_Main.Proc.WaitSpreadEndDirection, Game.Step);
    }

    void Pour()
    {
        Launch.Open(MG139_Scene.Name);
        WaitForPlay();
        Hand.Swipe(Hand.PlaceOf(Game.m_cmpMGLine_Slide.Object), Hand.PlaceOf(Game.m_objTpCollider), 0.2f);
    }

    /// <summary>One frame with the finger there, in degrees clockwise from the top.</summary>
    void Circle(float angle) =>
        Hand.Press(Hand.PlaceOf(Game.m_objTpCollider) + 60 * new Vector2(Maths.Sin(angle), Maths.Cos(angle)));
}
