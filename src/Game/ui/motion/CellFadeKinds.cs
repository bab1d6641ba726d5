namespace Kelu.Game;

/// <summary>What a <see cref="task_CellFade"/> changes.</summary>
public enum eCELLFADE_TYPE { NONE, COLOR, ALPHA, SCALE, SCALE_X, SCALE_Y, POS, MAX }

/// <summary>
/// The course of one pass of a <see cref="task_CellFade"/>. IN runs evenly from the out value to the in value and OUT back;
/// INOUT and OUTIN do both, softly, in twice the time. WAIT is the phase of a finished one.
/// </summary>
public enum eCELLFADE_MODE { NONE, IN, OUT, INOUT, OUTIN, WAIT, MAX }
