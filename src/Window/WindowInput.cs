using Raylib_cs;

namespace Kelu.Window;

/// <summary>
/// Turns mouse and keys into fingers and keys of the game. The left button is the first finger. The right one puts down two at
/// once, the second mirrored across the middle of the screen.
/// </summary>
internal sealed class WindowInput
{
    static readonly (KeyboardKey Native, Key Key)[] Keys =
    [
        (KeyboardKey.Escape, Key.Back), (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter),
        (KeyboardKey.Backspace, Key.Backspace), (KeyboardKey.Space, Key.Space),
        (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right), (KeyboardKey.Up, Key.Up), (KeyboardKey.Down, Key.Down),
        (KeyboardKey.LeftShift, Key.Shift), (KeyboardKey.A, Key.A), (KeyboardKey.C, Key.C), (KeyboardKey.D, Key.D),
        (KeyboardKey.E, Key.E), (KeyboardKey.L, Key.L), (KeyboardKey.M, Key.M), (KeyboardKey.Q, Key.Q), (KeyboardKey.S, Key.S),
        (KeyboardKey.W, Key.W), (KeyboardKey.X, Key.X), (KeyboardKey.Z, Key.Z),
    ];

    readonly FrameInput _input = new();
    readonly List<KeyboardKey> _struck = [];
    bool _wasDown;

    public WindowInput() => QuickClicks.Listen();

    public FrameInput Read()
    {
        ReadFingers();
        ReadKeys();
        _input.Wheel = Raylib.GetMouseWheelMove();
        _input.TypedText = "";
        while (Raylib.GetCharPressed() is var typed and > 0) _input.TypedText += char.ConvertFromUtf32(typed);
        return _input;
    }

    void ReadFingers()
    {
        var (width, height) = World.Current.WindowSize;
        Vector2 size = new(width, height);
        var share = Raylib.GetMousePosition() / Vector2.Max(new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()), Vector2.One);
        var pixel = Vector2.Clamp(Vector2.Round(new Vector2(share.X, 1 - share.Y) * size), Vector2.Zero, size - Vector2.One);
        var pointer = Screen.At(pixel);

        _input.Pointer = Raylib.IsCursorOnScreen() ? pointer : null;
        _input.Fingers.Clear();
        bool pressesTwo = Raylib.IsMouseButtonDown(MouseButton.Right);
        if (ReadButton() || pressesTwo) _input.Fingers.Add(new(0, pointer));
        if (pressesTwo) _input.Fingers.Add(new(1, pointer with { X = 2 * Screen.Middle.X - pointer.X }));
    }

    // In slow frames a click can follow the last one unseen. The finger then lifts for a frame, so that both count.
    bool ReadButton() => _wasDown = _wasDown
        ? !QuickClicks.IsWaiting && Raylib.IsMouseButtonDown(MouseButton.Left)
        : QuickClicks.Take() || Raylib.IsMouseButtonDown(MouseButton.Left);

    void ReadKeys()
    {
        _struck.Clear();
        while (Raylib.GetKeyPressed() is var struck and > 0) _struck.Add((KeyboardKey)struck);
        _input.Keys.Clear();
        if (WasDown(KeyboardKey.LeftAlt) || WasDown(KeyboardKey.RightAlt))
        {
            if (_struck.Contains(KeyboardKey.Enter)) FullScreen.Toggle();
            return;
        }
        foreach (var (native, key) in Keys)
            if (IsDown(native)) _input.Keys.Add(key);
    }

    bool IsDown(KeyboardKey key) => Raylib.IsKeyDown(key) || _struck.Contains(key);

    // Alt may have been let go in the very frame in which Enter was struck.
    bool WasDown(KeyboardKey key) => IsDown(key) || Raylib.IsKeyReleased(key);
}
