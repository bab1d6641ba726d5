namespace Kelu.MiniGames.MG146;

/// <summary>The steps of play, from the spin to the toss and its end.</summary>
enum MG146_PROC
{
    Pre00, Pre01, Stir, PreJumpReady, JumpReady, SwingWait, JumpMin, JumpOK, JumpContinuous, JumpContinuousWait,
    JumpNG, JumpNG_Direction, JumpNG_PenetrateWait, PreDirection = 14, LastDirection, End,
}
