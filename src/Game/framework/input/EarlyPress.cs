namespace Kelu.Game;

/// <summary>
/// A press that comes a moment before its thing is ready. In a mini-game it waits: whatever begins to ask for presses while the
/// finger rests on it, or shortly after a quick click or swipe there, feels it as if it had begun just now. Each thing is asked
/// once about a press, so a finger that slides onto something has not pressed it.
/// </summary>
sealed class EarlyPress
{
    /// <summary>So long after it began a press still counts whose finger has lifted or moved on.</summary>
    const float SecondsOfWaiting = 0.4f;

    /// <summary>In which frame each thing was first asked about the press.</summary>
    readonly Dictionary<object, long> _firstAsked = [];

    /// <summary>What is still to be told of a press that was over before it counted.</summary>
    readonly Queue<Touch> _toTell = [];
    readonly Touch[] _told = new Touch[1];

    /// <summary>The press that waits, as it began, and its finger as it was seen last.</summary>
    Touch? _press;
    Touch _last;
    float _pressedAt;

    /// <summary>Sees this frame's touches, and answers those that the game is to hear of.</summary>
    public ReadOnlySpan<Touch> Follow(ReadOnlySpan<Touch> touches)
    {
        if (touches is [var touch, ..])
        {
            _toTell.Clear();
            _last = touch;
            if (touch.Phase == TouchPhase.Began)
            {
                (_press, _pressedAt) = (keluGameInfo.GET_MG_STATE() is MG_STATE_DEF.START or MG_STATE_DEF.RUN ? touch : null,
                    Time.Now);
                _firstAsked.Clear();
            }
        }
        else if (_toTell.TryDequeue(out _told[0])) return _told;

        // Whoever drags or rubs during the count-down already begins when play does.
        if (_last.IsDown && keluGameInfo.GET_MG_STATE() is MG_STATE_DEF.START) _pressedAt = Time.Now;

        if (_press is { } press && Time.Now - _pressedAt > SecondsOfWaiting && !RestsAt(press.Position)) Forget();
        return touches;
    }

    /// <summary>The press has been answered.</summary>
    public void Forget()
    {
        _press = null;
        _firstAsked.Clear();
    }

    /// <summary>
    /// Whether a press waits that began before this thing was asked; <paramref name="place"/> is where it began.
    /// </summary>
    public bool IsFor(object thing, out Vector3 place)
    {
        place = (_press?.Position ?? default).WithZ(0);
        return _press != null && (_firstAsked.TryAdd(thing, Time.Frame) || _firstAsked[thing] == Time.Frame);
    }

    /// <summary>Lets the press that waits begin in this frame, and selects its finger.</summary>
    public void Begin(TouchViews game)
    {
        game.Add(_press!.Value);
        if (!_last.IsDown)
        {
            _toTell.Enqueue(_last with { Phase = TouchPhase.Moved });
            _toTell.Enqueue(_last with { Phase = TouchPhase.Ended });
        }
        Forget();
    }

    bool RestsAt(Vector2 place) =>
        _last.IsDown && Vector2.Distance(_last.Position, place) < qzInputLength.ConvF(qzTouchCheck.KELU_TOUCH_R);
}
