using Kelu.MiniGames.MG018;

namespace Kelu.Tests;

public class MG018_Tests : MiniGameTest
{
    static MG018_Butter Game => (MG018_Butter)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(4)]
    [InlineData(0.4f)]
    public void TracingTheGuideGreasesMostOfThePanHoweverFast(float seconds)
    {
        Launch.Open(MG018_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsInPan);
        Hand.Wait(0.3f);

        var guide = Scenes.FindAll<MG_Line>().Find(line => line.pno == MG_LINE_PAT_NO.MG_LINE_PAT_SCREW)!.Object;
        var (place, size) = (guide.Position, guide.Child("Model")!.Scale.X);
        var spiral = GuidePaths.Spiral(26, 128, 1.75f);
        Hand.Trace(share => Hand.PlaceOf(place - size * new Vector3(spiral(share).X, 0, spiral(share).Y)), seconds);
        Hand.Release();

        Assert.True(Game.s_MarkTbl.Count(mark => mark.GetHitFlag()) >= 0.66f * Game.s_MarkTbl.Count);
    }

    /// <summary>Who rubs only the middle sees what is left along the rim, and the arrow leads there.</summary>
    [Fact]
    public void WhatIsDryIsSeenAndTheArrowGreasesIt()
    {
        Launch.Open(MG018_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsInPan);
        var middle = Hand.PlaceOf(Game.s_IngredObj);
        Hand.Trace(share => middle + Maths.PingPong(9 * share, 1) * new Vector2(250, 0) + new Vector2(-125, 75 - 220 * share), 2.5f);
        Hand.Release();
        Hand.Wait(0.5f);
        Assert.Empty(GuidesInSight.Meant);

        var film = Game.Film.Object.Get<MeshRenderer>()!.Mesh!.Positions.ToArray();
        Assert.InRange(Game.Done, 20, 55);
        Assert.All(Game.s_MarkTbl.Where(mark => !mark.GetHitFlag()), mark =>
            Assert.True(film.MinBy(point => Vector3.Distance(point.WithY(0), mark.GetPos())).Y < 0));

        for (int i = 0; i < 2; i++)
        {
            int greased = Game.Done;
            Hand.WaitUntil(() => GuidesInSight.Meant.Any(), 4);
            var arrow = GuidesInSight.Meant.Single().mdl.Get<StrokeGuide>()!;
            Hand.Trace(share => Hand.PlaceOf(arrow.PlaceOnPath(share)), 0.5f);
            Hand.Release();
            Assert.True(Game.Done > greased);
        }
    }
}
