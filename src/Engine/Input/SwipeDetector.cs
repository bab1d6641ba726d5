namespace Kelu.Engine;

/// <summary>
/// Reports touches and swipes to <see cref="Gestures"/>. A swipe begins when a finger sets off and ends when it lifts,
/// rests or turns back, so waiting before or after a flick does not make it slower. Nor does the way in which a hand gathers
/// speed and slows down again: what counts is the quickest stretch.
/// <para>While game time stands, a swipe rests with it: the way of the finger doesn't count, and its lifting is reported
/// later.</para>
/// </summary>
public sealed class SwipeDetector : Component
{
    /// <summary>A finger that moves less than this is only trembling.</summary>
    const float Tremble = 9.6f;

    const float ShortestSwipe = 40;
    const float SecondsOfRest = 0.12f;

    /// <summary>A little less than three frames, over which a speed is measured.</summary>
    const float SecondsOfAStretch = 0.045f;

    readonly List<Track> _tracks = [];

    static Gestures Events => World.Current.Service<Gestures>();

    protected override void OnDisabled() => _tracks.Clear();

    protected override void OnUpdate()
    {
        // A window that loses the focus lets go of the mouse one frame before the game pauses.
        if (Time.Delta == 0 || !Application.HasFocus)
        {
            foreach (var touch in Input.Touches) Rest(touch);
            return;
        }

        for (int i = _tracks.Count - 1; i >= 0; i--)
            if (_tracks[i].IsLifted) Lift(i);
        foreach (var touch in Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began) Events.ReportTouch(down: true);

            int index = IndexOf(touch);
            var track = _tracks[index];
            if (touch.IsDown)
            {
                Follow(ref track, touch);
                _tracks[index] = track;
            }
            else Lift(index);
        }
    }

    void Rest(Touch touch)
    {
        for (int i = 0; i < _tracks.Count; i++)
        {
            var track = _tracks[i];
            if (track.Finger != touch.FingerId || track.IsLifted) continue;
            track.Start += touch.Delta;
            track.StretchStart += touch.Delta;
            track.Reached += touch.Delta;
            track.IsLifted = !touch.IsDown;
            _tracks[i] = track;
        }
    }

    void Lift(int index)
    {
        var track = _tracks[index];
        End(ref track);
        _tracks.RemoveAt(index);
        Events.ReportTouch(down: false);
    }

    int IndexOf(Touch touch)
    {
        for (int i = 0; i < _tracks.Count; i++)
            if (_tracks[i].Finger == touch.FingerId) return i;
        _tracks.Add(new() { Finger = touch.FingerId, Reached = touch.Position - touch.Delta });
        return _tracks.Count - 1;
    }

    static void Follow(ref Track track, Touch touch)
    {
        track.SecondsSinceReached += Time.UnscaledDelta;
        var step = touch.Position - track.Reached;
        if (step.Length() < Tremble)
        {
            if (track.SecondsSinceReached >= SecondsOfRest) End(ref track);
            return;
        }

        if (Vector2.Dot(step, track.Reached - track.Start) < 0) End(ref track);
        if (!track.Swiping)
        {
            var start = touch.Position - touch.Delta;
            track = new() { Finger = track.Finger, Swiping = true, Start = start, StretchStart = start };
            track.SecondsSinceReached = Time.UnscaledDelta;
            Events.ReportSwipeStart();
        }
        track.Reached = touch.Position;
        track.Seconds += track.SecondsSinceReached;
        track.StretchSeconds += track.SecondsSinceReached;
        track.SecondsSinceReached = 0;
        if (track.StretchSeconds < SecondsOfAStretch) return;
        track.TopSpeed = MathF.Max(track.TopSpeed, Vector2.Distance(track.StretchStart, track.Reached) / track.StretchSeconds);
        (track.StretchStart, track.StretchSeconds) = (track.Reached, 0);
    }

    static void End(ref Track track)
    {
        if (!track.Swiping) return;
        track.Swiping = false;
        float length = Vector2.Distance(track.Start, track.Reached);
        bool counts = track.Seconds > 0 && length >= ShortestSwipe;
        Events.ReportSwipeEnd(
            counts ? new Swipe(track.Start, track.Reached, MathF.Max(track.TopSpeed, length / track.Seconds)) : null);
    }

    struct Track
    {
        public int Finger;
        public bool Swiping;

        /// <summary>The finger was lifted while game time stood.</summary>
        public bool IsLifted;

        public Vector2 Start;

        /// <summary>The last place that the finger got to by more than trembling.</summary>
        public Vector2 Reached;

        /// <summary>From the start to that place.</summary>
        public float Seconds;

        public float SecondsSinceReached;

        /// <summary>Of the stretch that is being measured.</summary>
        public Vector2 StretchStart;
        public float StretchSeconds;

        /// <summary>That of the quickest stretch so far.</summary>
        public float TopSpeed;
    }
}
