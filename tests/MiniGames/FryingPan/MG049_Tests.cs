using Kelu.MiniGames.MG049;
using static Kelu.MiniGames.MG049.MG049_Main.Proc;

namespace Kelu.Tests;

public class MG049_Tests : MiniGameTest
{
    static MG049_Main Game => Scenes.Find<MG049_Main>()!;

    static Vector2 Pan => Hand.PlaceOf(Game.m_objTool.PointToWorld(new(0, 3, -6)));

    [Theory, InlineData(0.2f), InlineData(0.5f)]
    public void WhoFlicksWhenToldTossesAgain(float secondsToReact)
    {
        Launch.Open(MG049_Scene.Name);
        WaitForPlay();
        while (Game.Step != Jump_WaitInput)
        {
            if (Game.Step == InIngred_WaitInput) Swipe(Hand.PlaceOf(Game.m_cmpLinkedYajiInIngred.mdl), new(-150, -150));
            else if (Game.Step != Jump_WaitCamera) Shake();
            Hand.Frames();
        }

        for (int toss = 0; toss < 3; toss++)
        {
            Hand.WaitUntil(() => Game.Advice == Tip.Flick);
            Hand.Wait(secondsToReact);
            int before = Game.Done;
            Swipe(Pan, new(0, 160));
            Hand.WaitUntil(() => Game.Done > before, 0.5f);
            Assert.Equal(Jump_Success, Game.Step);
        }
    }

    void Swipe(Vector2 from, Vector2 way) => Hand.Swipe(from, from + way, 0.15f);

    void Shake()
    {
        var middle = Pan;
        Hand.Press(middle);
        Hand.MoveTo(middle + new Vector2(0, 45), 0.16f);
        Hand.MoveTo(middle - new Vector2(0, 45), 0.16f);
        Hand.Release();
    }
}
