using System.Runtime.InteropServices;

namespace Kelu.Game;

/// <summary>
/// Decides which touches the game hears of, and when. What presses the pause button is none of its business. Of what fingers do
/// during a pause it hears when it goes on: who was lifted lets go then, at the place where that was, and who came down and
/// stayed begins then.
/// </summary>
sealed class GameTouches
{
    readonly List<Touch> _lifted = [];
    readonly List<int> _begun = [];
    readonly List<int> _foreign = [];
    readonly List<Touch> _heard = [];

    /// <summary>A button on the last 2D layer that isn't part of the game.</summary>
    public SceneObject? Button { get; set; }

    /// <summary>The game is about to hear of a finger that was lifted in a pause.</summary>
    public bool HasLifted => _lifted.Count > 0;

    /// <summary>To be called in each frame of a pause.</summary>
    public void Note(ReadOnlySpan<Touch> touches, TouchViews game)
    {
        foreach (var touch in touches)
        {
            if (touch.Phase == TouchPhase.Began)
            {
                _begun.Add(touch.FingerId);
            }
            else if (!touch.IsDown && !_begun.Remove(touch.FingerId) && !_foreign.Remove(touch.FingerId)
                && game.Holds(touch.FingerId))
            {
                _lifted.Add(touch);
            }
        }
    }

    /// <summary>This frame's touches, as the game is to hear of them.</summary>
    public ReadOnlySpan<Touch> Hear(ReadOnlySpan<Touch> touches)
    {
        _heard.Clear();
        _heard.AddRange(_lifted);
        foreach (var touch in touches)
        {
            // A finger that has come down again lifts first, and begins a frame later.
            if (!IsLifting(touch.FingerId) && IsForGame(touch))
            {
                _heard.Add(_begun.Remove(touch.FingerId) ? touch with { Phase = TouchPhase.Began } : touch);
            }
        }

        _lifted.Clear();
        return CollectionsMarshal.AsSpan(_heard);
    }

    public void Forget()
    {
        _lifted.Clear();
        _begun.Clear();
        _foreign.Clear();
    }

    bool IsLifting(int fingerId)
    {
        foreach (var touch in _lifted)
        {
            if (touch.FingerId == fingerId)
            {
                return true;
            }
        }

        return false;
    }

    bool IsForGame(Touch touch)
    {
        if (touch.Phase == TouchPhase.Began && IsOnButton(touch))
        {
            _foreign.Add(touch.FingerId);
        }

        // A finger of which the game never heard can't be lifted either.
        return touch.IsDown
            ? !_foreign.Contains(touch.FingerId)
            : !_foreign.Remove(touch.FingerId) && !_begun.Remove(touch.FingerId);
    }

    bool IsOnButton(Touch touch) =>
        Button != null
        && qzCommon.chkPointCellIn(
            touch.Position.WithZ(0), Button, qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_LAST), MGMULTI_NO_DEF.MAX);
}
