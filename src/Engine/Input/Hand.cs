namespace Kelu.Engine;

/// <summary>
/// Plays the game as a player does: by touching the screen and letting frames pass. Each call returns when it is done,
/// so a script reads top to bottom. Places are those of <see cref="Screen"/>, times are real seconds.
/// </summary>
/// <param name="runFrame">Runs one frame of the given length; by default the current world is stepped.</param>
public sealed partial class Hand(Action<FrameInput, float>? runFrame = null)
{
    readonly FrameInput _input = new();

    public int FramesPerSecond { get; set; } = 60;

    public void Frames(int count = 1)
    {
        for (int i = 0; i < count; i++)
        {
            if (runFrame is null) World.Current.Step(_input, 1f / FramesPerSecond);
            else runFrame(_input, 1f / FramesPerSecond);
            (_input.TypedText, _input.Wheel) = ("", 0);
        }
    }

    public void Wait(float seconds) => Frames(FramesIn(seconds));

    /// <summary>Lets frames pass until something is so, and says whether it came about in time.</summary>
    public bool TryWaitUntil(Func<bool> condition, float seconds = 30)
    {
        for (int left = FramesIn(seconds); !condition(); left--)
        {
            if (left == 0) return false;
            Frames();
        }
        return true;
    }

    /// <exception cref="TimeoutException">It did not come about in time.</exception>
    public void WaitUntil(
        Func<bool> condition,
        float seconds = 30,
        [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(condition))] string what = "")
    {
        if (!TryWaitUntil(condition, seconds))
            throw new TimeoutException($"Waited {seconds} s in scene {Scenes.Current} for: {what}");
    }

    /// <summary>Puts a finger down, or moves it there, for one frame.</summary>
    public void Press(Vector2 place, int finger = 0)
    {
        Place(place, finger);
        Frames();
    }

    /// <summary>
    /// Like <see cref="Press(Vector2, int)"/> but lets no frame pass, so that several fingers can move together.
    /// </summary>
    public void Place(Vector2 place, int finger = 0)
    {
        int index = IndexOf(finger);
        if (index < 0) _input.Fingers.Add(new(finger, place));
        else _input.Fingers[index] = new(finger, place);
    }

    public void Release(int finger = 0)
    {
        if (IndexOf(finger) is var index and >= 0) _input.Fingers.RemoveAt(index);
        Frames();
    }

    public void Tap(Vector2 place)
    {
        Press(place);
        Wait(0.03f);
        Release();
    }

    /// <summary>Moves a finger that is down along a straight line.</summary>
    public void MoveTo(Vector2 place, float seconds, int finger = 0)
    {
        var from = _input.Fingers[IndexOf(finger)].Position;
        Trace(share => Vector2.Lerp(from, place, share), seconds, finger);
    }

    /// <summary>Leads a finger along a path, given as its place at each share of the time, and leaves it down.</summary>
    public void Trace(Func<float, Vector2> path, float seconds, int finger = 0)
    {
        if (IndexOf(finger) < 0) Press(path(0), finger);
        int frames = FramesIn(seconds);
        for (int i = 1; i <= frames; i++) Press(path((float)i / frames), finger);
    }

    /// <summary>Moves the mouse there without a click, for one frame.</summary>
    public void PointAt(Vector2 place)
    {
        _input.Pointer = place;
        Frames();
    }

    public void Swipe(Vector2 from, Vector2 to, float seconds = 0.25f)
    {
        Press(from);
        MoveTo(to, seconds);
        Release();
    }

    /// <summary>Draws circles, against the clock for positive turns, and leaves the finger down.</summary>
    public void Circle(Vector2 center, float radius, float turns, float seconds, float startAngle = 0) =>
        Trace(share => center + new Vector2(radius, 0).Rotated(startAngle + 360 * turns * share), seconds);

    /// <summary>Puts a key down and leaves it there.</summary>
    public void Hold(Key key) => _input.Keys.Add(key);

    public void Strike(Key key)
    {
        _input.Keys.Add(key);
        Frames();
        _input.Keys.Remove(key);
        Frames();
    }

    public void Type(string text)
    {
        _input.TypedText = text;
        Frames();
    }

    /// <summary>Turns the mouse wheel by so many notches; positive is away from the player.</summary>
    public void TurnWheel(float notches)
    {
        _input.Wheel = notches;
        Frames();
    }

    /// <summary>Holds the device so that its accelerometer reads this from the next frame on.</summary>
    public void Tilt(Vector3 acceleration) => _input.Acceleration = acceleration;

    int FramesIn(float seconds) => Math.Max(1, (int)MathF.Round(seconds * FramesPerSecond));

    int IndexOf(int finger)
    {
        for (int i = 0; i < _input.Fingers.Count; i++)
            if (_input.Fingers[i].Id == finger) return i;
        return -1;
    }
}
