using Kelu.MiniGames.MG039;

namespace Kelu.Tests;

/// <summary>What slices earn in a challenge, and what a miss costs.</summary>
public class MG039_Tests : MiniGameTest
{
    static MG039_Slicer Game => Scenes.Find<MG039_Slicer>()!;

    static int Landed => Game.m_scrFloor.m_iOnCount;

    Vector2 Start => Hand.PlaceOf(Game.m_scrFloor.LOCATER_INPUT.Position + 2 * Vector3.UnitZ);

    [Fact]
    public void TheSoonerASliceLandsTheMoreItScores()
    {
        Launch.Open("MG039_Slicer", new() { Mode = PlayMode.Challenge });
        WaitForPlay();
        Land(slices: 1);

        Hand.Wait(2.1f);
        Assert.Equal(150, Land(slices: 1));
        Hand.Wait(2.1f);
        Assert.InRange(Land(slices: 2) - 150, 300, 350);
    }

    [Fact]
    public void AMissHoldsTheSlicerForAWhile()
    {
        Launch.Open("MG039_Slicer");
        WaitForPlay();
        Hand.WaitUntil(() => Game.Target.Position.X > 12);

        Stroke(new(1, 1.1f));
        Hand.WaitUntil(() => !Game.IsAwaitingStroke, 2);
        Hand.WaitUntil(() => Game.IsAwaitingStroke, 3);
        Assert.Equal((0, Tip.Missed), (Landed, Caption.Said));
    }

    [Theory, InlineData(0), InlineData(2)]
    public void AStrokeStraightAtTheTargetThrowsASliceWhereverThatIs(int variant)
    {
        Launch.Open("MG039_Slicer", new() { Variant = variant });
        WaitForPlay();
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            int before = Landed;
            Hand.WaitUntil(() => side * Game.Target.Position.X > 14);
            Stroke(Hand.PlaceOf(Game.Target.Position) - Start);
            Hand.WaitUntil(() => Landed > before, 1);
        }
    }

    /// <summary>Throws slices one right after another while the pizza is in the middle, and answers what they earned.</summary>
    int Land(int slices)
    {
        var (before, score) = (Landed, MG_NumberScore.c_NowScore);
        Hand.WaitUntil(() => MathF.Abs(Game.Target.Position.X) < 3);
        for (int i = 0; i < slices; i++) Stroke(Vector2.UnitY);
        Hand.WaitUntil(() => Landed == before + slices, 2);
        return MG_NumberScore.c_NowScore - score;
    }

    void Stroke(Vector2 way) => Hand.Swipe(Start, Start + 130 * way.Normalized, 0.1f);
}
