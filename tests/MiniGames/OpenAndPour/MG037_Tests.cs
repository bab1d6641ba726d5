using Kelu.MiniGames.MG037;

namespace Kelu.Tests;

/// <summary>A player who reacts to the tick clicks when it has just gone.</summary>
public class MG037_Tests : MiniGameTest
{
    static MG037_DivideKimi Game => (MG037_DivideKimi)_GameMainCommon.s_GameMainObj!;

    [Theory]
    [InlineData(4, MG_RANK_DEF.NORMAL, true)]
    [InlineData(14, MG_RANK_DEF.NORMAL, false)]
    [InlineData(14, MG_RANK_DEF.EASY, true)]
    public void AClickJustAfterTheTickStillCounts(int framesLate, MG_RANK_DEF difficulty, bool counts)
    {
        Launch.Open(MG037_Scene.Name, new() { Difficulty = difficulty });
        WaitForPlay();
        Hand.WaitUntil(() => Game.Gap < MG037_DivideKimi.DIV_X_DIVIDE_KIMI_NG_NEAR);
        Hand.Frames(framesLate);
        Hand.Tap(Hand.PlaceOf(Game.Swinging.Middle));
        Hand.WaitUntil(() => !Game.CanPass);
        Hand.WaitUntil(() => Game.CanPass || Game.Advice != Tip.Click);
        Assert.Equal(counts ? Tip.Click : Tip.TooNear, Game.Advice);
    }

    [Theory]
    [InlineData(false, nameof(Tip.TooFar))]
    [InlineData(true, nameof(Tip.TooLate))]
    public void WhoHasWaitedForTheTickIsNotToldToWait(bool hasSeenIt, string answer)
    {
        Launch.Open(MG037_Scene.Name, new() { Difficulty = MG_RANK_DEF.EASY });
        WaitForPlay();
        if (hasSeenIt)
        {
            Hand.WaitUntil(() => Game.Gap < MG037_DivideKimi.DIV_X_DIVIDE_KIMI_NG_NEAR);
            Hand.WaitUntil(() => Game.Gap > MG037_DivideKimi.DIV_X_DIVIDE_KIMI_NG_FAR);
            Hand.Frames(14);
        }
        Hand.Tap(Hand.PlaceOf(Game.Swinging.Middle));
        Hand.WaitUntil(() => Game.Advice != Tip.Click);
        Assert.Equal(answer, $"{Game.Advice}");
    }
}
