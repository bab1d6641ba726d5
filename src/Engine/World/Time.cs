namespace Kelu.Engine;

/// <summary>The time of the current run, in seconds.</summary>
public static class Time
{
    public const float FixedDelta = 0.02f;

    /// <summary>The game time that this frame covers; within a fixed step, the length of the step.</summary>
    public static float Delta => Clock.Delta;

    /// <summary>The length of this frame whatever the <see cref="Scale"/>.</summary>
    public static float UnscaledDelta => Clock.UnscaledDelta;

    /// <summary>Game time since the start.</summary>
    public static float Now => (float)Clock.Now;

    /// <summary>Real time since the start.</summary>
    public static float UnscaledNow => (float)Clock.UnscaledNow;

    public static long Frame => Clock.Frame;

    /// <summary>
    /// How fast game time runs in this frame; what is set counts from the next frame on. At 0 it stands and there are no fixed
    /// steps, but updates go on.
    /// </summary>
    public static float Scale
    {
        get => Clock.Scale;
        set => Clock.NextScale = value;
    }

    internal static Clock Clock => World.Current.Clock;
}
