namespace Kelu.Engine;

/// <summary>A finished flick: its way, and how fast it was at its quickest, in units a real second.</summary>
public readonly record struct Swipe(Vector2 From, Vector2 To, float Speed)
{
    /// <summary>In degrees from 0 to 360, counter-clockwise from screen right.</summary>
    public float Angle => Maths.Repeat(Maths.Atan2(To.Y - From.Y, To.X - From.X), 360);
}

/// <summary>The gestures of the whole screen. They are reported while the scene holds the detector of their kind.</summary>
public sealed class Gestures : WorldService
{
    public event Action? TouchDown;
    public event Action? TouchUp;
    public event Action? SwipeStarted;

    /// <summary>A started swipe is over; <see cref="Swiped"/> follows at once if it was long enough.</summary>
    public event Action? SwipeEnded;

    public event Action<Swipe>? Swiped;

    /// <summary>A finger that has left the place where it came down moved in this frame.</summary>
    public event Action<Touch>? Dragged;

    internal void ReportTouch(bool down) => (down ? TouchDown : TouchUp)?.Invoke();

    internal void ReportSwipeStart() => SwipeStarted?.Invoke();

    internal void ReportSwipeEnd(Swipe? swipe)
    {
        SwipeEnded?.Invoke();
        if (swipe is { } counted) Swiped?.Invoke(counted);
    }

    internal void ReportDrag(Touch touch) => Dragged?.Invoke(touch);
}
