using System.Runtime.InteropServices;

namespace Kelu.Engine;

/// <summary>What the player does in this frame. The mouse is a finger like any other.</summary>
public static class Input
{
    public const int MaxFingers = 5;

    /// <summary>The oldest first. A lifted finger is listed one last time, as ended.</summary>
    public static ReadOnlySpan<Touch> Touches => CollectionsMarshal.AsSpan(State.Touches);

    /// <summary>While it is off, only one finger counts.</summary>
    public static bool MultiTouch
    {
        get => State.MultiTouch;
        set => State.MultiTouch = value;
    }

    /// <inheritdoc cref="FrameInput.TypedText"/>
    public static string TypedText => State.TypedText;

    /// <inheritdoc cref="FrameInput.Acceleration"/>
    public static Vector3 Acceleration => State.Acceleration;

    static InputState State => World.Current.Input;

    public static bool IsHeld(Key key) => State.Keys.Contains(key);

    public static bool WasPressed(Key key) => IsHeld(key) && !State.KeysBefore.Contains(key);

    public static bool WasReleased(Key key) => !IsHeld(key) && State.KeysBefore.Contains(key);
}
