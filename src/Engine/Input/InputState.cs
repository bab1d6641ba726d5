namespace Kelu.Engine;

/// <summary>Compares each frame's input with the last to give touches their phases and keys their edges.</summary>
internal sealed class InputState
{
    static readonly FrameInput Nothing = new();

    public List<Touch> Touches { get; } = [];
    public List<Key> Keys { get; private set; } = [];
    public List<Key> KeysBefore { get; private set; } = [];
    public bool MultiTouch { get; set; } = true;
    public string TypedText { get; private set; } = "";
    public Vector3 Acceleration { get; private set; }

    public void Take(FrameInput? input)
    {
        input ??= Nothing;
        TakeFingers(input.Fingers);
        (Keys, KeysBefore) = (KeysBefore, Keys);
        Keys.Clear();
        Keys.AddRange(input.Keys);
        TypedText = input.TypedText;
        Acceleration = input.Acceleration;
    }

    void TakeFingers(List<Finger> fingers)
    {
        Touches.RemoveAll(static touch => !touch.IsDown);
        for (int i = 0; i < Touches.Count; i++) Touches[i] = Follow(Touches[i], fingers);

        int limit = MultiTouch ? Input.MaxFingers : 1;
        foreach (var finger in fingers)
            if (Touches.Count < limit && !IsKnown(finger))
                Touches.Add(new(finger.Id, TouchPhase.Began, finger.Position, Vector2.Zero));
    }

    static Touch Follow(Touch touch, List<Finger> fingers)
    {
        foreach (var finger in fingers)
        {
            if (finger.Id != touch.FingerId) continue;
            var way = finger.Position - touch.Position;
            return new(finger.Id, way == Vector2.Zero ? TouchPhase.Stationary : TouchPhase.Moved, finger.Position, way);
        }
        return touch with { Phase = TouchPhase.Ended, Delta = Vector2.Zero };
    }

    bool IsKnown(Finger finger)
    {
        foreach (var touch in Touches)
            if (touch.FingerId == finger.Id) return true;
        return false;
    }
}
