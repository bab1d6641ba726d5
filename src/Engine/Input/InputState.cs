/*
 * Turns the raw state of each frame into touches with phases and keys with edges. Take is the step
 * from one frame to the next: it matches the fingers by id against the touches kept from before,
 * then keeps the previous keys beside the new ones for WasPressed and WasReleased to compare.
 * Calling it twice in a frame would lose that frame's edges.
 */
using System.Runtime.InteropServices;

namespace Kelu.Engine;

/// <summary>Compares each frame's input with the last to give touches their phases and keys their edges.</summary>
public sealed class InputState
{
    static readonly FrameInput Nothing = new();

    readonly List<Touch> _touches = [];
    List<Key> _keys = [];
    List<Key> _keysBefore = [];

    /// <summary>The oldest first. A lifted finger is listed one last time, as ended.</summary>
    public ReadOnlySpan<Touch> Touches => CollectionsMarshal.AsSpan(_touches);

    public Vector2? Pointer { get; private set; }

    public string TypedText { get; private set; } = "";

    public float Wheel { get; private set; }

    internal Vector3 Acceleration { get; private set; }
    internal bool MultiTouch { get; set; } = true;
    internal List<Component> Captors { get; } = [];
    internal bool IsWithheld { get; private set; }

    public bool IsHeld(Key key) => _keys.Contains(key);

    public bool WasPressed(Key key) => IsHeld(key) && !_keysBefore.Contains(key);

    public bool WasReleased(Key key) => !IsHeld(key) && _keysBefore.Contains(key);

    internal void Capture(Component modal)
    {
        Captors.Add(modal);
        IsWithheld = true;
    }

    internal void Take(FrameInput? input)
    {
        // Null counts as nothing held, so touches that were down end and held keys read as
        // released.
        input ??= Nothing;
        TakeFingers(input.Fingers);
        Pointer = input.Pointer;
        (_keys, _keysBefore) = (_keysBefore, _keys);
        // After the swap this is the list from two frames ago, refilled to avoid a new one.
        _keys.Clear();
        _keys.AddRange(input.Keys);
        TypedText = input.TypedText;
        Wheel = input.Wheel;
        Acceleration = input.Acceleration;
        // Worked out only here, so input stays withheld for the rest of the frame in which the
        // last captor leaves.
        IsWithheld = Captors.Count > 0;
    }

    void TakeFingers(List<Finger> fingers)
    {
        _touches.RemoveAll(static touch => !touch.IsDown);
        for (int i = 0; i < _touches.Count; i++) _touches[i] = Follow(_touches[i], fingers);

        // An ended touch still fills a place: with a limit of 1, a finger landing as another lifts
        // begins one frame later.
        int limit = MultiTouch ? Input.MaxFingers : 1;
        foreach (var finger in fingers)
            if (_touches.Count < limit && !IsKnown(finger))
                _touches.Add(new(finger.Id, TouchPhase.Began, finger.Position, Vector2.Zero));
    }

    static Touch Follow(Touch touch, List<Finger> fingers)
    {
        foreach (var finger in fingers)
        {
            if (finger.Id != touch.FingerId) continue;
            var way = finger.Position - touch.Position;
            return new(finger.Id, way == Vector2.Zero ? TouchPhase.Stationary : TouchPhase.Moved, finger.Position, way);
        }
        // Keeps the last known position, as a lifted finger no longer has one.
        return touch with { Phase = TouchPhase.Ended, Delta = Vector2.Zero };
    }

    bool IsKnown(Finger finger)
    {
        foreach (var touch in _touches)
            if (touch.FingerId == finger.Id) return true;
        return false;
    }
}
