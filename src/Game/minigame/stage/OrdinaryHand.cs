namespace Kelu.Game;

/// <summary>
/// Stands between a script and the game, and turns its exact touches into those of an ordinary player with a mouse: a little
/// beside the place, a little late, and only after the pointer has got there. The script simply waits for that.
/// </summary>
/// <param name="runFrame">Runs one frame of the given length.</param>
public sealed class OrdinaryHand(Action<FrameInput, float> runFrame, int seed = 1)
{
    const float MostBeside = 12, MostSecondsLate = 0.05f, ClicksASecond = 6;

    /// <summary>Whoever means to click holds on a little: up to so long after a press that a script would end at once.</summary>
    const float ShortPress = 0.1f, MostSecondsHeldOn = 0.08f;

    // An aimed move takes longer the further it goes, but not in proportion. A flick with the button down isn't aimed.
    const float ShortTrip = 40, SecondsToSetOut = 0.1f, SecondsForTwiceTheTrip = 0.12f, LengthOfAFlickASecond = 5000;

    /// <summary>How far the hand strays for each unit that it drags.</summary>
    const float Straying = 0.1f;

    readonly Random _dice = new(seed);
    readonly FrameInput _shown = new();
    Vector2 _pointer = Screen.Middle, _beside, _straysTo, _pressedPlace;
    float _now, _pressedAt = -1, _liftedAt = -1;

    /// <summary>Runs the frame that the script wants, after as many others as the hand needs to get there.</summary>
    public void RunFrame(FrameInput wanted, float seconds)
    {
        var pressed = wanted.Fingers.FindAll(finger => !IsDown(finger, _shown));
        if (_shown.Fingers.Exists(finger => !IsDown(finger, wanted)))
        {
            bool isClick = _now - _pressedAt < ShortPress && _pointer == _pressedPlace;
            Linger(until: _now + (isClick ? MostSecondsHeldOn * _dice.NextSingle() : Lateness()), seconds);
            _shown.Fingers.RemoveAll(finger => !IsDown(finger, wanted));
            _liftedAt = _now;
        }
        if (pressed.Count > 0)
        {
            float arrival = _liftedAt + SecondsTo(pressed[0].Position);
            Linger(until: Math.Max(Math.Max(_now, arrival), _pressedAt + 1 / ClicksASecond) + Lateness(), seconds);
            _beside = _straysTo = SomewhereBeside();
            (_pressedAt, _pressedPlace) = (_now, pressed[0].Position);
        }
        else if (wanted.Fingers.Count > 0)
        {
            DragTo(wanted.Fingers[0].Position, seconds);
        }

        Show(wanted, seconds);
    }

    static bool IsDown(Finger finger, FrameInput input) => input.Fingers.Exists(other => other.Id == finger.Id);

    float SecondsTo(Vector2 place)
    {
        float length = Vector2.Distance(_pointer, place);
        return length < 1 ? 0 : SecondsToSetOut + SecondsForTwiceTheTrip * MathF.Log2(1 + length / ShortTrip);
    }

    float Lateness() => _dice.NextSingle() * MostSecondsLate;

    Vector2 SomewhereBeside() =>
        new Vector2(MostBeside * MathF.Sqrt(_dice.NextSingle()), 0).Rotated(360 * _dice.NextSingle());

    /// <summary>Lets frames pass in which the hand does what it did before.</summary>
    void Linger(float until, float seconds)
    {
        while (_now + seconds / 2 < until) Run(seconds);
    }

    /// <summary>Goes all but the last frame of the way at the speed that a hand can reach, and strays a little further.</summary>
    void DragTo(Vector2 place, float seconds)
    {
        float reach = LengthOfAFlickASecond * seconds;
        _beside = Towards(_beside, _straysTo, Straying * Vector2.Distance(_pointer, place));
        if (_beside == _straysTo) _straysTo = SomewhereBeside();
        while (Vector2.Distance(_pointer, place) > reach)
        {
            _pointer = Towards(_pointer, place, reach);
            _shown.Fingers[0] = _shown.Fingers[0] with { Position = _pointer + _beside };
            Run(seconds);
        }
    }

    static Vector2 Towards(Vector2 from, Vector2 to, float length) =>
        Vector2.Distance(from, to) is var whole && whole <= length ? to : Vector2.Lerp(from, to, length / whole);

    void Show(FrameInput wanted, float seconds)
    {
        _shown.Fingers.Clear();
        _shown.Fingers.AddRange(wanted.Fingers.Select(finger => finger with { Position = finger.Position + _beside }));
        if (wanted.Fingers.Count > 0) _pointer = wanted.Fingers[0].Position;
        _shown.Keys.AddRange(wanted.Keys);
        (_shown.TypedText, _shown.Wheel, _shown.Acceleration) = (wanted.TypedText, wanted.Wheel, wanted.Acceleration);
        Run(seconds);
        _shown.Keys.Clear();
        (_shown.TypedText, _shown.Wheel) = ("", 0);
    }

    void Run(float seconds)
    {
        runFrame(_shown, seconds);
        _now += seconds;
    }
}
