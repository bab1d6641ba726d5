/*
 * Plays a planetarium in which the asked constellation must be clicked in a sky that can be turned
 * by dragging. Begin launches the scene and returns once a question is open. Places are given as
 * angles around the centre of the sky, which PlaceAt turns into points for the hand. After an
 * answer, tests wait for IsAsking to go false and then true again, so that they don't read the old
 * question.
 */
using Kelu.MiniGames.MG665;

namespace Kelu.Tests;

/// <summary>What is asked, and what clicks, drags and long waits lead to.</summary>
public class MG665_Tests : MiniGameTest
{
    static MG665_Planetarium Game => (MG665_Planetarium)_GameMainCommon.s_GameMainObj!;

    /// <summary>
    /// Worked out at each use, because the constellation moves whenever the sky turns.
    /// </summary>
    Vector2 Wanted => Hand.PlaceOf(Game.Sky.Wanted.Object.Position, Ui.Layer);

    [Fact]
    public void EveryConstellationIsAskedOnceBeforeAnyComesAgain()
    {
        Begin();
        var asked = new List<int>();
        for (int i = 0; i < StarPicture.All.Length; i++)
        {
            Hand.WaitUntil(() => Game.IsAsking);
            asked.Add(Game.Sky.Wanted.Kind);
            BringIntoSight();
            Hand.Tap(Wanted);
            Hand.WaitUntil(() => !Game.IsAsking);
        }
        // Sorted, the kinds must be exactly 0 to the last index, so a repeat or a gap fails.
        Assert.Equal(Enumerable.Range(0, StarPicture.All.Length), asked.Order());
        Assert.Equal(asked.Count, task_ChallengeCombo.GetNowCombo());
    }

    [Fact]
    public void AWrongClickAsksForTheSameAgainAndCostsTheCombo()
    {
        Begin();
        Hand.Tap(Wanted);
        Hand.WaitUntil(() => !Game.IsAsking);
        Hand.WaitUntil(() => Game.IsAsking);
        int asked = Game.Sky.Wanted.Kind, score = keluGameInfo.GET_CHALLENGE_SCORE();
        Assert.Equal((1, 1), (task_ChallengeCombo.GetNowCombo(), Game.Level));

        BringIntoSight();
        // Taps 30 degrees nearer to angle 0 than the constellation: for 50 at 20, for -50 at -20.
        // As it was brought within 60 degrees, the tap lands between -30 and 30.
        Hand.Tap(PlaceAt(Game.Sky.AngleOf(Game.Sky.Wanted) + (Game.Sky.AngleOf(Game.Sky.Wanted) > 0 ? -30 : 30)));
        Hand.Frames(2);
        Assert.Equal((false, Tip.Wrong), (Game.IsAsking, Caption.Said));
        Hand.WaitUntil(() => Game.IsAsking);
        // The level falls back from 1 to 0, while the points already earned stay.
        Assert.Equal((asked, score, 0, 0), (Game.Sky.Wanted.Kind, keluGameInfo.GET_CHALLENGE_SCORE(),
            task_ChallengeCombo.GetNowCombo(), Game.Level));
    }

    [Fact]
    public void WhoKnowsTheAnswerNeedNotWaitForTheThought()
    {
        Begin();
        // The constellation stands near angle 0 at the start, so a tap at 30 misses it.
        Hand.Tap(PlaceAt(30));
        Hand.WaitUntil(() => !Game.IsAsking);
        Hand.WaitUntil(() => !Game.Sky.IsNotEnd);
        // This tap comes before the game asks again. It earns nothing at once, but must be counted
        // within the next second.
        Hand.Tap(Wanted);
        Assert.Equal((false, 0), (Game.IsAsking, keluGameInfo.GET_CHALLENGE_SCORE()));
        Hand.WaitUntil(() => keluGameInfo.GET_CHALLENGE_SCORE() > 0, seconds: 1);
    }

    /// <summary>Also where the drag ends on the constellation, and where it passes where angles start anew.</summary>
    [Fact]
    public void ADragTurnsTheSkyAndIsNoAnswer()
    {
        Begin();
        Drag(from: -60, to: 0);
        float turned = Game.Sky.AngleOf(Game.Sky.Wanted);
        Assert.InRange(turned, 50, 60);
        // 55 degrees there and back must cancel out.
        Drag(from: 40, to: 95);
        Drag(from: 95, to: 40);
        Assert.Equal(turned, Game.Sky.AngleOf(Game.Sky.Wanted), 1f);
        // The dome turns a quarter as far the other way, so 56 degrees of sky give -14. DeltaAngle
        // makes the angle signed, as it might be read as 346.
        Assert.Equal(-turned / 4, Maths.DeltaAngle(0, Game.Dome.LocalAngles.Z), 1f);
        Assert.Equal((true, 0), (Game.IsAsking, keluGameInfo.GET_CHALLENGE_SCORE()));
    }

    [Theory]
    [InlineData(60, 2400)]
    [InlineData(100, 2162)]
    [InlineData(140, 1931)]
    [InlineData(170, 1700)]
    public void QuickAnswersEarnMore(int frames, int points)
    {
        Begin();
        Hand.WaitUntil(() => Game.Sky.PlayFrames >= frames);
        Hand.Tap(Wanted);
        Hand.Frames(2);
        Assert.Equal(points, keluGameInfo.GET_CHALLENGE_SCORE());
    }

    void Begin()
    {
        Launch.Open(MG665_Scene.Name);
        WaitForPlay();
        Hand.WaitUntil(() => Game.IsAsking);
    }

    /// <summary>
    /// Drags towards angle 0 in steps of up to 60 degrees and reads the angle again after each, so
    /// 150 takes about two drags. The loop makes up for a drag that turns the sky a little less
    /// than asked.
    /// </summary>
    void BringIntoSight()
    {
        while (Game.Sky.AngleOf(Game.Sky.Wanted) is var angle && MathF.Abs(angle) > 60) Drag(0, -MathF.CopySign(60, angle));
    }

    void Drag(float from, float to)
    {
        Hand.Trace(share => PlaceAt(float.Lerp(from, to, share)), 0.3f);
        Hand.Release();
        Hand.Frames(2);
    }

    /// <summary>
    /// Sine gives x and cosine gives y, so angle 0 lies on the y axis and 90 at (350, 0) from the
    /// centre.
    /// </summary>
    Vector2 PlaceAt(float angle) => Hand.PlaceOf(
        new(Game.Sky.Center + 350 * new Vector2(Maths.Sin(angle), Maths.Cos(angle)), 0), Ui.Layer);
}
