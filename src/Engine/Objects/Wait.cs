namespace Kelu.Engine;

/// <summary>What a routine waits for. All but <see cref="EndOfFrame"/> last until the next frame at least.</summary>
public readonly struct Wait
{
    double GameTime { get; init; }
    double RealTime { get; init; }
    Func<bool>? Condition { get; init; }

    public static Wait Frame => default;

    /// <summary>Until the picture of this frame is drawn.</summary>
    public static Wait EndOfFrame => new() { IsForEndOfFrame = true };

    internal bool IsForEndOfFrame { get; init; }

    internal bool IsOver => Time.Clock.Now >= GameTime && Time.Clock.UnscaledNow >= RealTime && Condition?.Invoke() != false;

    public static Wait Seconds(float seconds) => new() { GameTime = Time.Clock.Now + seconds - Clock.Tolerance };

    public static Wait UnscaledSeconds(float seconds) => new() { RealTime = Time.Clock.UnscaledNow + seconds - Clock.Tolerance };

    public static Wait Until(Func<bool> condition) => new() { Condition = condition };

    public static Wait For(Routine routine) => Until(() => routine.IsDone);
}
