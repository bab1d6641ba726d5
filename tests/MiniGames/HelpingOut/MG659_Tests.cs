/*
 * Wipes tables in a launched scene to see which movements clean a spot, what touching an obstacle
 * costs and how dirty tables change the speed. PlaceOf gives a point at a distance and angle from
 * a thing, and is called again for each step of a trace, so the hand travels along with the moving
 * table. Rub builds on it and returns only when the spot is gone.
 */
using Kelu.MiniGames.MG659;

namespace Kelu.Tests;

/// <summary>What rubbing takes, and what becomes of those who push things or leave tables dirty.</summary>
public class MG659_Tests : MiniGameTest
{
    static MG659_Cleaning Game => (MG659_Cleaning)_GameMainCommon.s_GameMainObj!;

    /// <summary>
    /// Looked up at each use, so it is whichever table is first in the list at that moment.
    /// </summary>
    static MG659_Cleaning_Table First => Game.Tables[0];

    [Fact]
    public void OnlyAClothThatMovesToAndFroCleans()
    {
        Begin();
        var spot = First.Spots[0];
        Hand.Press(PlaceOf(spot.Object));
        // The hand keeps to the middle of the spot, so the cloth rests on it although the table
        // moves.
        Hand.Trace(_ => PlaceOf(spot.Object), 1);
        // A full circle of radius 60 around the spot, which moves the cloth but must not clean
        // either.
        Hand.Trace(share => PlaceOf(spot.Object, 60, 360 * share), 1);
        Assert.Equal((false, 0), (spot.IsGone, keluGameInfo.GET_CHALLENGE_SCORE()));

        Rub(spot);
        Assert.Equal((spot.Points, 1), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
        Assert.True(First.IsClean);
    }

    [Theory]
    [InlineData(0.01f), InlineData(0.05f), InlineData(0.3f)]
    public void EachWayAcrossASpotIsOneStrokeHoweverFast(float seconds)
    {
        Begin();
        var spot = First.Spots[0];
        for (int stroke = 0; stroke < spot.StrokesNeeded; stroke++)
        {
            // Checked before each stroke, so the spot must go with exactly the last one and not
            // sooner.
            Assert.False(spot.IsGone);
            Hand.Press(PlaceOf(spot.Object, 150, 90));
            // Goes from 150 on one side to -150 on the other. In 0.01 seconds, less than a
            // sixtieth, the cloth may pass the spot between two frames, and the stroke must still
            // count.
            Hand.Trace(share => PlaceOf(spot.Object, 150 - 300 * share, 90), seconds);
            Hand.Release();
            Hand.Wait(0.4f);
        }
        Assert.True(spot.IsGone);
    }

    /// <summary>Challenges have no difficulties, whatever was last chosen for a recipe.</summary>
    [Fact]
    public void ASpotThatIsGoneGetsItsSignAfterAHardRecipe()
    {
        Launch.Open(MG659_Scene.Name, new() { Mode = PlayMode.Challenge, Difficulty = MG_RANK_DEF.HARD });
        WaitForPlay();
        Rub(First.Spots[0]);
        Hand.WaitUntil(static () => Scenes.FindAll<task_DekitayoIconAnim>().Exists(static sign => sign.Object.LocalScale.X > 1), 2);
    }

    [Theory]
    [InlineData(5, 0)]
    [InlineData(20, 1000)]
    public void WhoTouchesAThingLosesTheComboAndWhoHoldsOnLosesPoints(int frames, int loss)
    {
        Begin();
        // The first tables carry no obstacles, so spots are cleaned until the newest table has
        // one. That also builds up the combo that the touch must cost.
        while (Game.Tables[^1].Obstacles.Count == 0)
        {
            Hand.WaitUntil(() => Dirty != null);
            Rub(Dirty!);
        }
        var table = Game.Tables[^1];
        var thing = table.Obstacles[0].Object;
        // Waits until the thing is far enough in to be pressed.
        Hand.WaitUntil(() => thing.Position.X > -400);
        Assert.Equal(Tip.LeaveThings, Game.Advice);
        int score = keluGameInfo.GET_CHALLENGE_SCORE();
        Hand.Press(PlaceOf(thing));
        Hand.Trace(_ => PlaceOf(thing), frames / 60f);
        Hand.Release();
        Assert.Equal((score - loss, 0), (keluGameInfo.GET_CHALLENGE_SCORE(), task_ChallengeCombo.GetNowCombo()));
        // The loss in thousands is also the number of failures: 0 for a short touch, 1 for holding
        // on.
        Assert.Equal((loss / 1000, Tip.LeaveThings), (table.m_nFailedNum, Game.Advice));
    }

    [Fact]
    public void TwoDirtyTablesInARowSlowDownTheOthers()
    {
        Begin();
        // Gives a combo of 1, which the first dirty table then takes.
        Rub(First.Spots[0]);
        Assert.Equal(2.5f, First.Speed);
        Hand.WaitUntil(() => Caption.Said is Tip.StillDirty);
        // One dirty table costs the combo but leaves the speed; only the next one slows all tables
        // to 2.
        Assert.Equal((0, 2.5f), (task_ChallengeCombo.GetNowCombo(), First.Speed));
        Hand.WaitUntil(() => First.Speed < 2.5f);
        Assert.All(Game.Tables, static table => Assert.Equal(2, table.Speed));
    }

    static Spot? Dirty => Game.Tables.SelectMany(static table => table.Spots)
        .FirstOrDefault(static spot => !spot.IsGone && MathF.Abs(spot.Object.Position.X) < 500);

    static Vector2 PlaceOf(SceneObject thing, float distance = 0, float degrees = 0) =>
        Hand.PlaceOf(thing.Position + distance * new Vector3(Maths.Cos(degrees), Maths.Sin(degrees), 0), thing.Layer);

    void Begin()
    {
        Launch.Open(MG659_Scene.Name);
        WaitForPlay();
    }

    void Rub(Spot spot)
    {
        // The trace that follows swings 60 to either side along y and ends where it began, so
        // repeated traces join without a jump.
        Hand.Press(PlaceOf(spot.Object));
        while (!spot.IsGone) Hand.Trace(share => PlaceOf(spot.Object, 60 * Maths.Sin(360 * share), 90), 0.4f);
        Hand.Release();
    }
}
