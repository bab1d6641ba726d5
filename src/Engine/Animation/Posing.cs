namespace Kelu.Engine;

/// <summary>
/// What a clip poses at one moment. A part is named by its path from the animator's object ("Arm/Hand"), by its bare name
/// at any depth, or by "" for that object itself. Every value starts each moment as it was before it was first animated,
/// and goes back to that when no clip sets it any more.
/// </summary>
public sealed class Posing
{
    readonly List<Slot> _slots = [];
    readonly SceneObject _root;
    int _layer;
    int _cursor;

    internal Posing(SceneObject root) => _root = root;

    public void Move(string part, Vector3 offset) => Value(part, Animated.Position) += offset;

    public void Turn(string part, Quaternion turn) => Value(part, Animated.Rotation) *= turn;

    public void Turn(string part, Vector3 angles) => Turn(part, Rotations.Euler(angles));

    public void Turn(string part, float x, float y, float z) => Turn(part, Rotations.Euler(x, y, z));

    public void Scale(string part, Vector3 factors) => Value(part, Animated.Scale) *= factors;

    /// <summary>Scales the height and keeps the volume.</summary>
    public void Squash(string part, float height) =>
        Scale(part, new Vector3(1 / MathF.Sqrt(Math.Max(height, 0.05f))).WithY(height));

    public void Fade(string part, float alpha) => Value(part, Animated.Color).A = alpha;

    /// <summary>The value itself, to read, change or overwrite.</summary>
    public ref T Value<T>(string part, Animated<T> property)
    {
        var slot = (Slot<T>?)Find(part, property);
        if (slot is null) _slots.Add(slot = new(part, property));
        if (slot.Target == null) slot.Bind(Locate(part));
        return ref slot.Take(_layer);
    }

    internal void Sample(int layer, Clip clip, float time)
    {
        _layer = layer;
        clip.Sample(this, time);
    }

    internal void BeginFade(int layer)
    {
        foreach (var slot in _slots) slot.BeginFade(layer);
    }

    internal void Show(AnimatorLayer[] layers)
    {
        foreach (var slot in _slots) slot.Show(slot.Layer < layers.Length ? layers[slot.Layer].FadeShare : 1);
    }

    // A clip asks for the same values in the same order each time, so the search goes on from where it last ended.
    Slot? Find(string part, object property)
    {
        for (int tried = 0; tried < _slots.Count; tried++, _cursor = (_cursor + 1) % _slots.Count)
            if (_slots[_cursor].Is(part, property)) return _slots[_cursor];
        return null;
    }

    SceneObject? Locate(string part) => part.Length == 0 ? _root : _root.Child(part) ?? _root.Descendant(part);
}
