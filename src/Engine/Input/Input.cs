namespace Kelu.Engine;

/// <summary>What the player does in this frame. The mouse is a finger like any other.</summary>
public static class Input
{
    public const int MaxFingers = 5;

    static readonly InputState Silence = new();

    /// <inheritdoc cref="InputState.Touches"/>
    public static ReadOnlySpan<Touch> Touches => Heard.Touches;

    /// <summary>While it is off, only one finger counts.</summary>
    public static bool MultiTouch
    {
        get => State.MultiTouch;
        set => State.MultiTouch = value;
    }

    /// <inheritdoc cref="FrameInput.Pointer"/>
    public static Vector2? Pointer => Heard.Pointer;

    /// <inheritdoc cref="FrameInput.TypedText"/>
    public static string TypedText => Heard.TypedText;

    /// <inheritdoc cref="FrameInput.Wheel"/>
    public static float Wheel => Heard.Wheel;

    /// <inheritdoc cref="FrameInput.Acceleration"/>
    public static Vector3 Acceleration => State.Acceleration;

    /// <summary>Whether somebody has captured all touches and keys.</summary>
    public static bool IsWithheld => State.IsWithheld;

    static InputState State => World.Current.Input;

    static InputState Heard => IsWithheld ? Silence : State;

    public static bool IsHeld(Key key) => Heard.IsHeld(key);

    public static bool WasPressed(Key key) => Heard.WasPressed(key);

    public static bool WasReleased(Key key) => Heard.WasReleased(key);

    /// <summary>Keeps touches and keys from everyone else, until the end of the frame in which it is released.</summary>
    public static void Capture(Component modal) => State.Capture(modal);

    public static void Release(Component modal) => State.Captors.Remove(modal);

    /// <summary>The real input, for the one that captured it last.</summary>
    public static InputState? CapturedBy(Component modal) => State.Captors is [.., var last] && last == modal ? State : null;
}
