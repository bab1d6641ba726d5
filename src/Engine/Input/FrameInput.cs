namespace Kelu.Engine;

/// <summary>
/// A finger on the screen. It keeps its id from touching down to lifting; its position is a place on the <see cref="Screen"/>.
/// </summary>
public readonly record struct Finger(int Id, Vector2 Position);

/// <summary>The letters serve the developers' tools; what a player types comes as <see cref="FrameInput.TypedText"/>.</summary>
public enum Key { Back, Enter, Backspace, Space, Left, Right, Up, Down, Shift, A, C, D, E, L, M, Q, S, W, X, Z }

/// <summary>What the player holds down during one frame. The world works out by itself what began, moved and ended.</summary>
public sealed class FrameInput
{
    public List<Finger> Fingers { get; } = [];

    /// <summary>Where a mouse points, pressed or not. Null while it is elsewhere.</summary>
    public Vector2? Pointer { get; set; }

    public List<Key> Keys { get; } = [];

    /// <summary>The characters typed since the frame before.</summary>
    public string TypedText { get; set; } = "";

    /// <summary>How far the mouse wheel turned since the frame before, in notches. Positive is away from the player.</summary>
    public float Wheel { get; set; }

    /// <summary>What an accelerometer reads, in g. A window has none and reads zero.</summary>
    public Vector3 Acceleration { get; set; }
}
