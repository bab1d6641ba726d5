using Kelu.MiniGames.MG018;

namespace Kelu.Tests;

public class MG018_Tests : MiniGameTest
{
    static MG018_Butter Game => (MG018_Butter)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void TracingTheGuideGreasesMostOfThePan()
    {
        Launch.Open(MG018_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsInPan);
        Hand.Wait(0.3f);

        var guide = Scenes.FindAll<MG_Line>().Find(line => line.pno == MG_LINE_PAT_NO.MG_LINE_PAT_SCREW)!.Object;
        var (place, size) = (guide.Position, guide.Child("Model")!.Scale.X);
        var spiral = GuidePaths.Spiral(26, 128, 1.75f);
        Hand.Trace(share => Hand.PlaceOf(place - size * new Vector3(spiral(share).X, 0, spiral(share).Y)), 4);
        Hand.Release();

        Assert.True(Game.s_MarkTbl.Count(mark => mark.GetHitFlag()) >= 0.66f * Game.s_MarkTbl.Count);
    }
}
