/*
 * Plays MG160_Vegetables with different foods and checks single stages: cutting, peeling, turning
 * the avocado, sweeping the pieces into the bowl, and the end of time. Start opens a variant and
 * waits until it can be played. Tests of later stages let Play do the earlier ones through
 * PlayUntil, which breaks off as soon as the wanted stage is reached, and then move the hand
 * themselves. Game, Knife and Blade look up the scene at each use, so they follow whatever is
 * launched.
 */
using Kelu.MiniGames.MG014;

namespace Kelu.Tests;

/// <summary>What the vegetable-cutting game must do beyond being won.</summary>
public class MG160_Tests : MiniGameTest
{
    const string Scene = "MG160_Vegetables";
    /// <summary>
    /// These are variant numbers of the scene, passed to Launch.Open.
    /// </summary>
    const int Onion = 0, Three = 1, Avocado = 2, Leek = 10, Tomato = 11, Pumpkin = 12, Apple = 22, TomatoDice = 24, Bacon = 28;

    static MG014_DivideCut Game => Scenes.Find<MG014_DivideCut>()!;

    static SceneObject Knife => Scenes.Find<scr014_Hotyo>()!.Object;

    Vector2 Blade => Hand.PlaceOf(Knife.Position);

    /// <summary>
    /// Seven foods at three speeds, which makes 21 cases.
    /// </summary>
    public static TheoryData<int, float> Sweeps =>
    [
        .. from variant in new[] { Onion, Avocado, Leek, Pumpkin, Apple, TomatoDice, Bacon }
           from seconds in new[] { 0.1f, 0.6f, 3 }
           select (variant, seconds),
    ];

    [Fact]
    public void AStrokeThatIsGivenUpCutsNothingAndPutsTheKnifeBack()
    {
        Start(Tomato);
        var place = Knife.Position;

        Hand.Press(Blade);
        // 90 units down moves the knife visibly but isn't enough for a cut; Stroke goes 150.
        Hand.MoveTo(Blade - new Vector2(0, 90), 0.2f);
        Assert.True(Knife.Position.Y < place.Y - 2);
        Hand.Release();
        Hand.Frames(2);

        Assert.Equal(place, Knife.Position);
        Assert.Equal(0, Game.m_scrFood.Get_NowTypeScoreRatio());
        // A full stroke straight afterwards must still work, so giving up leaves nothing behind
        // that blocks the next cut.
        Stroke();
        Assert.True(Game.m_scrFood.IsDirection());
    }

    [Fact]
    public void AStrokeMayBeginOnTheFood()
    {
        Start(Onion);
        var food = Hand.PlaceOf(new Vector3(0, 8, 0));

        Hand.Swipe(food, food - new Vector2(0, 150));

        Assert.True(Game.m_scrFood.IsDirection());
    }

    [Fact]
    public void TheResultShowsEveryFood()
    {
        Launch.Open(Scene, new() { Variant = Three });
        Play(Scene, stars: 3);
        Assert.Equal(3, ((MiniGame)Game).Pictured.Count(static it => it.GetInTree<scr014_FoodMain>(includeInactive: true) != null));
    }

    [Theory]
    [InlineData(Onion)]
    [InlineData(TomatoDice)]
    public void TracingTheArrowAFewTimesSweepsTheBoardClean(int variant)
    {
        const float ArrowLength = 190;
        Launch.Open(Scene, new() { Variant = variant });
        // Thrown from beforeFrame, it ends Play once the first sweep arrow shows. Assert.Same
        // makes sure that it was this exception that ended Play and not a failure of another kind.
        var sweeping = new OperationCanceledException();
        Assert.Same(sweeping, Record.Exception(() => Play(Scene, stars: 3, beforeFrame: _ =>
        {
            if (SweepArrow() != null) throw sweeping;
        })));

        // Four traces at most; the loop ends earlier once the game leaves RUN.
        for (int traces = 0; traces < 4 && State == MG_STATE_DEF.RUN; traces++)
        {
            Hand.WaitUntil(() => SweepArrow() != null);
            Hand.Wait(0.6f);
            var tail = Hand.PlaceOf(SweepArrow()!.Object.Position);
            // Only the direction to the board's edge is taken from here. The swipe is ArrowLength
            // long, however far away the edge is.
            var way = Hand.PlaceOf(Scenes.Find<scr014_Manaita>()!.Get_EdgePos()) - tail;
            Hand.Swipe(tail, tail + Vector2.Normalize(way) * ArrowLength, 0.6f);
            // Waits for the next arrow or the end of the game, whichever comes first, so that a
            // finished game doesn't wait for an arrow in vain.
            Hand.TryWaitUntil(() => SweepArrow() != null || State != MG_STATE_DEF.RUN, 8);
        }

        Assert.NotEqual(MG_STATE_DEF.RUN, State);

        static MG_Line? SweepArrow() =>
            Scenes.FindAll<MG_Line>().Find(line => line.bActive && line.pno == MG_LINE_PAT_NO.MG_LINE_PAT_KOKOKARA);
    }

    [Fact]
    public void TimeRunsOutOnlyWhenTheCutHasPlayedToItsEnd()
    {
        Start(Tomato);
        // The cut starts with less than 2% of the time left, so the time runs out while it is
        // still playing.
        Hand.WaitUntil(() => Scenes.Find<MoveClock>()!.Used > 0.98f, 60);

        Stroke();
        // While this status is set, the end of time is held back, so the game must still be in RUN
        // five frames later. Only then may the report come, with a BAD score.
        Hand.WaitUntil(() => _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.TIME_END_TIMING_NOT_CHECK));
        Hand.Frames(5);
        Assert.Equal(MG_STATE_DEF.RUN, State);

        WaitForReport();
        Assert.Equal(MINIGAMESCORE.BAD, keluGameInfo.GET_GAME_SCORE());
    }

    [Fact]
    public void AFingerThatRestsOnTheSkinRubsOnlyOnce()
    {
        Start(Onion);
        PlayUntil(() => Scenes.Find<scr014_Peel>() != null);

        // Pressed without moving for 3 seconds. If resting counted as rubbing again and again, the
        // peel ratio would rise above 0.
        Hand.Press(Hand.PlaceOf(new Vector3(0, 5, 0)));
        Hand.Wait(3);

        Assert.Equal(0, Game.m_scrFood.Get_PeelEndRatio());
    }

    [Fact]
    public void TurningTheWrongWayLeavesTheAvocadoWhole()
    {
        Start(Avocado);

        // Positive turns go the wrong way; the test below turns the other way with negative ones.
        Hand.Circle(Hand.PlaceOf(Game.m_scrFood.Object.Position), 90, turns: 2, seconds: 2);

        Assert.Equal(0, Game.m_scrFood.Get_NowTypeScoreRatio());
    }

    [Fact]
    public void TheArrowIsNotQuiteACircleSoTracingItTwiceIsEnough()
    {
        Start(Avocado);

        for (int i = 0; i < 2; i++)
        {
            // Each round is four fifths of a circle, so the two make 1.6 turns although neither
            // closes.
            Hand.Circle(Hand.PlaceOf(Game.m_scrFood.Object.Position), 90, turns: -0.8f, seconds: 1);
            Hand.Wait(0.5f);
        }

        Assert.NotEqual(0, Game.m_scrFood.Get_NowTypeScoreRatio());
    }

    [Theory, MemberData(nameof(Sweeps)), Trait("Speed", "Slow")]
    public void OneSweepAtAnySpeedPutsEveryPieceIntoTheBowl(int variant, float seconds)
    {
        Start(variant);
        // Play does the cutting until m_scrPiece exists, and the sweep is left to this test.
        PlayUntil(() => Game.m_scrFood.m_scrPiece != null);
        var (tally, board) = (Game.m_scrFood.m_scrPiece!, Scenes.Find<scr014_Manaita>()!);
        Hand.Wait(2);
        Assert.Equal(MG_STATE_DEF.RUN, State);
        // Counted before the sweep, so that a piece lost on the way shows as a difference
        // afterwards.
        int pieces = Pieces().Count;

        Hand.Swipe(Hand.PlaceOf(board.Get_PosLine().Position), Hand.PlaceOf(board.Get_EdgePos()), seconds);
        Hand.WaitUntil(tally.IsEnd, 4);

        // One on top of a high heap is in the bowl, too, though the tally misses it. What falls beside the bowl is gone.
        Assert.Equal(pieces, Pieces().Count);
        // Every piece must lie within 9.5 units of the point (18, 5, 0).
        Assert.All(Pieces(), piece => Assert.InRange(Vector3.Distance(piece.Object.Position, new(18, 5, 0)), 0, 9.5f));

        static List<RigidBody> Pieces() => [.. Game.m_scrFood.Object.GetAllInTree<RigidBody>()];
    }

    void Start(int variant)
    {
        Launch.Open(Scene, new() { Variant = variant });
        WaitForPlay();
        Hand.Wait(0.5f);
    }

    void Stroke() => Hand.Swipe(Blade, Blade - new Vector2(0, 150));

    void PlayUntil(Func<bool> condition)
    {
        // If Play comes to its end without the condition ever coming true, nothing is thrown and
        // the test fails here, instead of going on in the wrong stage.
        Assert.Throws<OperationCanceledException>(() => Play(Scene, stars: 3, beforeFrame: _ =>
        {
            if (condition())
            {
                throw new OperationCanceledException();
            }
        }));
        Hand.Frames(2);
    }
}
