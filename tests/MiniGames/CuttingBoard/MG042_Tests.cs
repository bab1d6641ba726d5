/*
 * Swipes the knife over the meat of MG042_CutSinew and checks which strokes cut the sinew in Uncut
 * and which mishap answers the others. Each test first waits for IsWaitingForCut, because Uncut is
 * read right after it.
 */
using Kelu.MiniGames.MG042;

namespace Kelu.Tests;

/// <summary>Strokes of the knife beside, along and across sinews.</summary>
public class MG042_Tests : MiniGameTest
{
    [Fact]
    public void OnlyAStrokeAcrossASinewCutsIt()
    {
        Launch.Open("MG042_CutSinew", new() { Variant = 0 });
        WaitForPlay();
        var meat = Scenes.Find<MG042_Main>()!.m_scrFood;
        Hand.WaitUntil(() => meat.IsWaitingForCut);
        var sinew = meat.Uncut!;

        // Swapping X and Y turns a Way of (1, 0) into (0, 1), so this stroke runs along the sinew
        // instead of across it.
        Stroke(new(sinew.Way.Y, sinew.Way.X));
        Assert.Equal(Tip.Across, meat.Mishap);
        Assert.Same(sinew, meat.Uncut);

        // With a Way of length 1 this stroke is 77 design units long instead of 110, which is too
        // short to cut.
        Stroke(0.7f * sinew.Way);
        Assert.Equal(Tip.Short, meat.Mishap);
        Assert.Same(sinew, meat.Uncut);

        // The opposite direction cuts just as well.
        Stroke(-sinew.Way);
        Assert.True(sinew.IsCut);
        Hand.WaitUntil(() => meat.IsWaitingForCut);
        Hand.Wait(0.5f);
        Assert.Null(meat.Mishap);

        void Stroke(Vector2 way)
        {
            var middle = Hand.PlaceOf(sinew.Object.Position);
            var half = 55 * way;
            Hand.Swipe(middle - half, middle + half, 0.2f);
            Hand.Frames(2);
        }
    }

    [Theory, InlineData(-0.75f), InlineData(0.75f)]
    public void AStrokeAcrossASinewNearItsTipCutsItAndOneBesideTheMeatIsAnswered(float towardsTip)
    {
        Launch.Open("MG042_CutSinew", new() { Variant = 0 });
        WaitForPlay();
        var meat = Scenes.Find<MG042_Main>()!.m_scrFood;
        Hand.WaitUntil(() => meat.IsWaitingForCut);
        var sinew = meat.Uncut!;

        Hand.Swipe(new(120, 100), new(120, 220), 0.2f);
        Hand.Frames(2);
        Assert.Equal(Tip.Across, meat.Mishap);

        var middle = Hand.PlaceOf(sinew.Object.Position);
        // Lerp doesn't clamp, so -0.75 lands on the far side of the middle, away from Ends[0], and
        // both halves of the sinew are tried.
        var place = Vector2.Lerp(middle, Hand.PlaceOf(sinew.Ends[0].Position), towardsTip);
        Hand.Swipe(place - 62 * sinew.Way, place + 62 * sinew.Way, 0.2f);
        Hand.Frames(2);
        Assert.True(sinew.IsCut);
    }

    [Fact]
    public void TracingTheArrowCuts()
    {
        Launch.Open("MG042_CutSinew", new() { Variant = 1 });
        WaitForPlay();
        var meat = Scenes.Find<MG042_Main>()!.m_scrFood;
        Hand.WaitUntil(() => meat.IsWaitingForCut);
        var sinew = meat.Uncut!;
        Hand.Wait(2.5f);
        var arrow = Scenes.FindAll<MG_Line>().Find(line => line.bActive)!.mdl;
        // Eleven points from start to end of the arrow's path, a tenth apart, all taken before the
        // button goes down.
        var path = Enumerable.Range(0, 11)
            .Select(i => Hand.PlaceOf(arrow.Get<StrokeGuide>()!.PlaceOnPath(i / 10f), arrow.Layer)).ToList();

        Hand.Press(path[0]);
        foreach (var place in path) Hand.MoveTo(place, 0.05f);
        Hand.Release();

        Assert.True(sinew.IsCut);
    }
}
