using System.Runtime.InteropServices;

namespace Kelu.Game;

/// <summary>
/// What fingers do during a pause, for the game to hear of when it goes on: who was lifted lets go then, at the place where that
/// was, and who came down and stayed begins then.
/// </summary>
sealed class PausedTouches
{
    readonly List<Touch> _lifted = [];
    readonly List<int> _begun = [];
    readonly List<Touch> _told = [];

    public void Note(ReadOnlySpan<Touch> touches, TouchViews game)
    {
        foreach (var touch in touches)
        {
            if (touch.Phase == TouchPhase.Began) _begun.Add(touch.FingerId);
            else if (!touch.IsDown && !_begun.Remove(touch.FingerId) && game.Holds(touch.FingerId)) _lifted.Add(touch);
        }
    }

    /// <summary>This frame's touches, as the game is to hear of them.</summary>
    public ReadOnlySpan<Touch> CatchUp(ReadOnlySpan<Touch> touches)
    {
        if (_lifted.Count + _begun.Count == 0) return touches;
        _told.Clear();
        _told.AddRange(_lifted);
        foreach (var touch in touches)
        {
            // The same finger can have come down again. It lifts first, and begins a frame later.
            if (_lifted.Exists(lifted => lifted.FingerId == touch.FingerId)) continue;
            bool begins = _begun.Remove(touch.FingerId);
            if (touch.IsDown) _told.Add(begins ? touch with { Phase = TouchPhase.Began } : touch);
            else if (!begins) _told.Add(touch);
        }
        _lifted.Clear();
        return CollectionsMarshal.AsSpan(_told);
    }

    public void Forget()
    {
        _lifted.Clear();
        _begun.Clear();
    }
}
