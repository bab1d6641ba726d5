namespace Kelu.Game;

/// <summary>
/// For games in which a second click would undo or repeat the first: who double-clicks by habit has clicked once there. All
/// others hear of every click.
/// </summary>
sealed class DoubleClick
{
    const float SecondsApart = 0.35f, LengthApart = 24;

    /// <summary>The game that asks for this, while it lasts.</summary>
    [NullIfNeverSet] public Component? Game;

    /// <summary>Whether the game asks for a second click at that place now.</summary>
    public Func<Vector2, bool>? IsAskedFor;

    Vector2 _place;
    float _pressedAt = float.NegativeInfinity;
    bool _isSecond;

    /// <summary>The touches without the second click. A third one counts again, so that who clicks fast isn't left out.</summary>
    public ReadOnlySpan<Touch> Merge(ReadOnlySpan<Touch> touches)
    {
        if (touches.IsEmpty) _isSecond = false;
        if (Game == null || touches is not [var touch, ..]) return touches;
        if (touch.Phase == TouchPhase.Began)
        {
            _isSecond = Time.Now - _pressedAt < SecondsApart
                && Vector2.Distance(touch.Position, _place) < LengthApart
                && IsAskedFor?.Invoke(touch.Position) != true;
            (_place, _pressedAt) = (touch.Position, _isSecond ? float.NegativeInfinity : Time.Now);
        }

        return _isSecond ? touches[1..] : touches;
    }
}
