/*
 * Checks throwing a lump from hand to hand: when a tap counts, when the lump is lost and when a
 * patty is done. Begin opens a timed game and TapHolder taps the hand that holds the lump.
 * ThrowOnce waits for the lump to rest, throws it and waits out the flight, and CatchUntil repeats
 * that up to a number of catches. The tests follow the game through s_MoveFlag, s_CommandCnt and
 * s_NowCheckHand.
 */
using Kelu.MiniGames.MG010;
using static Kelu.MiniGames.MG010.MG010_MOVE_;

namespace Kelu.Tests;

public class MG010_Tests : MiniGameTest
{
    static MG010_MakeShape Game => (MG010_MakeShape)_GameMainCommon.s_GameMainObj!;

    [Fact]
    public void ATapJustBeforeTheLumpArrivesSendsItStraightBack()
    {
        Begin();
        TapHolder();
        Hand.Wait(0.2f);
        TapHolder();
        Hand.WaitUntil(() => Game.s_CommandCnt == 1, 1);

        // The lump is already in flight again, without a stop in MEAT_THROW_COMMAND.
        Assert.Equal((MEAT_THROW_MOVE, MG010_HAND_KIND.R), (Game.s_MoveFlag, Game.s_NowCheckHand));
    }

    [Fact]
    public void ATapFarTooEarlyLosesTheLump()
    {
        Begin();
        TapHolder();
        TapHolder();
        Hand.WaitUntil(() => Game.s_MoveFlag == MEAT_NG_WAIT, 1);

        AssertStartsOverWithOneLump();
    }

    /// <summary>
    /// The hands take turns, so two and three catches leave the lump in different ones.
    /// </summary>
    [Theory, InlineData(2), InlineData(3)]
    public void ALumpThatIsLeftLyingDropsFromEitherHand(int catches)
    {
        Begin();
        CatchUntil(catches);
        // The lump still lies there after 1.9 seconds and must drop within the next 0.2.
        Hand.Wait(1.9f);
        Assert.Equal(MEAT_THROW_COMMAND, Game.s_MoveFlag);
        Hand.WaitUntil(() => Game.s_MoveFlag == MEAT_NG_WAIT, 0.2f);

        AssertStartsOverWithOneLump();
    }

    [Fact]
    public void TappingOnThroughTheLastFlightDoesNotSpoilThePatty()
    {
        Begin();
        CatchUntil(30);
        TapHolder();
        Hand.Frames(2);
        // This tap falls into the flight that completes the patty, where a tap this early would
        // otherwise lose the lump.
        TapHolder();
        Hand.WaitUntil(() => Game.s_MoveFlag != MEAT_THROW_MOVE, 1);

        Assert.Equal(1, Game.Done);
    }

    /// <summary>Both the press and the release of a click count as taps, which must not spoil a steady rhythm.</summary>
    [Theory, Trait("Speed", "Slow")]
    [InlineData(MG_RANK_DEF.EASY, 0.2f, 0.35f)]
    [InlineData(MG_RANK_DEF.NORMAL, 0.1f, 0.25f)]
    [InlineData(MG_RANK_DEF.HARD, 0.08f, 0.19f)]
    public void IsWonByClickingLeftAndRightInARhythm(MG_RANK_DEF difficulty, float heldSeconds, float liftedSeconds)
    {
        Begin(difficulty);
        while (State == MG_STATE_DEF.RUN)
        {
            Hand.Press(Hand.PlaceOf(Game.Holder.GetHandPos()));
            Hand.Wait(heldSeconds);
            Hand.Release();
            // Two frames are taken off for the press and the release, which use up time
            // themselves.
            Hand.Wait(liftedSeconds - 2f / Hand.FramesPerSecond);
            // Checked on each beat, so that a lost lump fails at once instead of showing only in
            // the final score.
            Assert.NotEqual(MEAT_NG_WAIT, Game.s_MoveFlag);
        }

        Assert.Equal(MINIGAMESCORE.GOOD, keluGameInfo.GET_GAME_SCORE());
    }

    [Fact, Trait("Speed", "Slow")]
    public void AChallengeGoesOnAfterTheThirdPatty()
    {
        Launch.Open(MG010_Scene.Name, new() { Mode = PlayMode.Challenge });
        WaitForPlay();
        while (Game.Done < 4) ThrowOnce();

        Assert.Equal(MG_STATE_DEF.RUN, State);
        // Four patties must have brought at least 500 points each, 2000 in all.
        Assert.InRange(MG_NumberScore.c_NowScore, 4 * 500, int.MaxValue);
    }

    void Begin(MG_RANK_DEF difficulty = MG_RANK_DEF.NORMAL)
    {
        Launch.Open(MG010_Scene.Name, new() { Difficulty = difficulty });
        WaitForPlay();
        Hand.Frames(2);
    }

    void TapHolder() => Hand.Tap(Hand.PlaceOf(Game.Holder.GetHandPos()));

    void ThrowOnce()
    {
        Hand.WaitUntil(() => Game.s_MoveFlag == MEAT_THROW_COMMAND);
        Hand.Frames(2);
        TapHolder();
        // The tap must have started the flight by now, or this wait would end at once and the
        // throw would go uncounted.
        Hand.WaitUntil(() => Game.s_MoveFlag != MEAT_THROW_MOVE);
    }

    void CatchUntil(int catches)
    {
        while (Game.s_CommandCnt < catches) ThrowOnce();
    }

    void AssertStartsOverWithOneLump()
    {
        Hand.WaitUntil(() => Game.s_MoveFlag == MEAT_THROW_COMMAND, 4);
        Assert.Equal((0, MG010_HAND_KIND.R), (Game.s_CommandCnt, Game.s_NowCheckHand));
        // The dropped lump must be gone, not lie beside the new one.
        Assert.Single(Scenes.AllObjects(), thing => thing.Get<MG010_Ingred>() != null);
    }
}
