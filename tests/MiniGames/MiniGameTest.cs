namespace Kelu.Tests;

/// <summary>The base of tests that open a mini-game and let its player play it.</summary>
public abstract class MiniGameTest : GameTest
{
    protected static MG_STATE_DEF State => keluGameInfo.GET_MG_STATE();

    protected static bool IsPaused => qzSystem.s_bStopGame;

    /// <summary>Lets the game's player aim at some stars, and answers how many it got.</summary>
    /// <param name="beforeFrame">Sees each frame's touches first, and may do something else meanwhile.</param>
    /// <param name="ordinaryHand">The seed of an ordinary player's hand; without it the hand is exact.</param>
    protected int Play(
        string scene, int stars, int framesPerSecond = 60, Action<FrameInput>? beforeFrame = null, int? ordinaryHand = null)
    {
        GameContent.PlayerOf(scene)!.PlayThrough(
            stars, ordinaryHand is { } seed ? new OrdinaryHand(RunFrame, seed).RunFrame : RunFrame, framesPerSecond);
        return keluGameInfo.GET_GAME_SCORE().Stars();

        void RunFrame(FrameInput input, float seconds)
        {
            beforeFrame?.Invoke(input);
            World.Step(input, seconds);
        }
    }

    protected void WaitForPlay() => Hand.WaitUntil(() => State == MG_STATE_DEF.RUN);

    /// <summary>Waits until the end board has gone and the result scene is asked for.</summary>
    protected void WaitForReport(float seconds = 30)
    {
        Hand.WaitUntil(() => State == MG_STATE_DEF.REPORT, seconds);
        Assert.Equal(MENUCHOICE_MODE.MGRESULT, _MenuSystem.GET_MENU_CHOICE_MODE());
    }

    /// <summary>Presses a button of the pause board, once that has popped up or down.</summary>
    protected void PressOnPauseBoard(string button)
    {
        Hand.Wait(0.6f);
        Hand.Tap(button);
        Hand.Frames(2);
    }
}
