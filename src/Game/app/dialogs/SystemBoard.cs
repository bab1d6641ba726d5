namespace Kelu.Game;

/// <summary>
/// The message box of our platform: a board in front of everything, with up to three buttons. While it is shown it keeps
/// all touches and keys from the game. The back key chooses its last button.
/// </summary>
public sealed class SystemBoard : Component
{
    public sealed record Request(string Title, string Message, string[] Buttons);

    const float Width = 560;
    const float Height = 270;
    const float ButtonGap = 16;
    const float WidestButton = 220;

    /// <summary>Asked each time the board is shown, so that it speaks the language of the moment.</summary>
    public Func<Request> Ask = null!;

    /// <summary>Hears the index of the chosen button.</summary>
    public Action<int>? Answered;

    readonly List<ButtonLook> _buttons = [];
    SceneObject? _shown;
    int _pressed = -1;
    bool _backKeyIsOurs;
    long _openedInFrame;

    public static SystemBoard Build(string name, SceneObject? parent, Func<Request> ask) =>
        FrontGroup(name, parent).Add(new SystemBoard { Ask = ask });

    /// <summary>A group on the frontmost layer, turned so that what it holds is laid out as on the common one.</summary>
    public static SceneObject FrontGroup(string name, SceneObject? parent) =>
        new(name, parent)
        {
            Layer = (int)eSYS_LAYER_DEF.eL_2D_SYS_LAST, LocalPosition = new(0, 0, 40), LocalAngles = new(0, 180, 0),
        };

    protected override void OnEnabled()
    {
        Input.Capture(this);
        _openedInFrame = Time.Frame;
        var request = Ask();
        _shown = Ui.Group(Object, "Shown");
        Ui.Image(_shown, UiSprites.Flat(16, 16, corner: 0)).Color = Palette.Dusk.WithAlpha(0.55f);
        _shown.Children[0].LocalScale = new(500, 500, 1);

        var board = Ui.Board(_shown, Width, Height, request.Title == "" ? null : request.Title).Popping();
        Ui.Label(board, request.Message, TextStyles.Body with { Size = 24 }, y: 26, width: Width - 70, height: 120);
        float step = MathF.Min((Width - 48) / Math.Max(request.Buttons.Length, 1), WidestButton + ButtonGap);
        foreach (var (index, caption) in request.Buttons.Index())
        {
            float x = (index - (request.Buttons.Length - 1) / 2f) * step;
            _buttons.Add(Ui.Button(board, $"Answer{index}", caption, x, -78, step - ButtonGap,
                colors: index == 0 ? Slabs.Primary : Slabs.Secondary));
        }
    }

    protected override void OnDisabled()
    {
        Input.Release(this);
        _shown?.Destroy();
        _buttons.Clear();
        (_pressed, _backKeyIsOurs) = (-1, false);
    }

    protected override void OnUpdate()
    {
        if (Input.CapturedBy(this) is not { } input || _buttons.Count == 0) return;
        // The press that opened the board must not close it again.
        _backKeyIsOurs |= input.WasPressed(Key.Back) && Time.Frame > _openedInFrame;
        if (_backKeyIsOurs && input.WasReleased(Key.Back)) Answered?.Invoke(_buttons.Count - 1);
        else if (input.Touches is [var touch, ..]) Follow(touch);
    }

    void Follow(Touch touch)
    {
        int under = ButtonAt(touch.Position);
        if (touch.Phase == TouchPhase.Began) _pressed = under;
        for (int i = 0; i < _buttons.Count; i++)
            _buttons[i].State = touch.IsDown && i == _pressed && i == under ? ButtonState.Pressed : ButtonState.Normal;
        if (touch.Phase == TouchPhase.Ended && under >= 0 && under == _pressed) Answered?.Invoke(under);
    }

    int ButtonAt(Vector2 finger)
    {
        if (Camera.Showing(Object.Layer) is not { } camera) return -1;
        var point = camera.ScreenToWorld(finger.WithZ(0));
        for (int i = 0; i < _buttons.Count; i++)
            if (Rect.Around(Vector2.Zero, _buttons[i].Size).Contains(_buttons[i].Object.PointFromWorld(point).XY)) return i;
        return -1;
    }
}
