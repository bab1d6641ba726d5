namespace Kelu.Tests;

/// <summary>
/// Stands between a hand and the game, and makes each click a double-click; or only takes the time of one, to compare with.
/// </summary>
sealed class DoubleClicks(Action<FrameInput, float> runFrame, bool onlyTakesTime)
{
    const float SecondsApart = 0.15f, LongestClick = 0.2f, MostMoved = 5;

    float _now, _pressedAt;
    Vector2? _pressed;

    public void RunFrame(FrameInput input, float seconds)
    {
        Vector2? finger = input.Fingers is [var first, ..] ? first.Position : null;
        if (_pressed is { } place && finger == null && _now - _pressedAt < LongestClick) ClickAgain(place, seconds);
        if (finger == null || _pressed == null) (_pressed, _pressedAt) = (finger, _now);
        else if (Vector2.Distance(_pressed.Value, finger.Value) > MostMoved) _pressedAt = float.NegativeInfinity;
        Run(input, seconds);
    }

    void ClickAgain(Vector2 place, float seconds)
    {
        float held = _now - _pressedAt;
        do Run(new(), seconds);
        while (_now < _pressedAt + SecondsApart);
        var press = new FrameInput();
        if (!onlyTakesTime) press.Fingers.Add(new(0, place));
        for (float until = _now + held; _now < until - seconds / 2;) Run(press, seconds);
    }

    void Run(FrameInput input, float seconds)
    {
        runFrame(input, seconds);
        _now += seconds;
    }
}
