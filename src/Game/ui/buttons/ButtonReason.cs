namespace Kelu.Game;

/// <summary>Says beside a button that refuses why it can't work, for a moment or until something else is touched.</summary>
public sealed class ButtonReason : Component
{
    const float Width = 320, OneLine = 54, TwoLines = 82, Gap = 20, PopFrames = 6, InFront = -30;

    /// <summary>What is sure to be seen of the screen, from its middle.</summary>
    static readonly Vector2 Visible = new(420, 310);

    string _reason = "";
    task_SpriteButton _button = null!;
    SceneObject? _note;

    public static void Add(task_SpriteButton button, Words reason)
    {
        if (button.Object.Get<ButtonReason>() is { } known) known._reason = reason.Text ?? "";
        else button.Object.Add(new ButtonReason { _button = button, _reason = reason.Text ?? "" });
    }

    protected override void OnUpdate()
    {
        if (_button.IsButtonTouchError()) Say();
        // A double click's second press comes while the button rests, and must leave the words to be read.
        else if (_note != null && qzInput.IsTpDatJust() && !_button.IsOnButton(qzInput.GetTpDatJust())) Hush();
    }

    void Say()
    {
        const float Seconds = 2.6f;
        Hush();
        _note = Build();
        _note.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, PopFrames);
        StartRoutine(LeaveAfter(Seconds));
    }

    IEnumerator<Wait> LeaveAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Hush();
    }

    void Hush()
    {
        StopRoutines();
        _note?.Destroy();
        _note = null;
    }

    /// <summary>Above the button, or below it where there is no room.</summary>
    SceneObject Build()
    {
        var size = _button.m_objSprite.Get<ButtonLook>()?.Size ?? new(60);
        var note = FacingCamera.Group(Object, "Reason");
        var words = Texts.Body(note, _reason, 22, width: Width - 36, height: 60);
        words.Object.LocalPosition = words.Object.LocalPosition.WithZ(-1);
        float height = words.Area.Height > 30 ? TwoLines : OneLine;
        var middle = Object.Position;
        float away = size.Y / 2 + Gap + height / 2;
        if (middle.Y + away + height / 2 > Visible.Y) away = -away;
        float aside = Math.Clamp(middle.X, Width / 2 - Visible.X, Visible.X - Width / 2) - middle.X;
        float tip = MathF.Round(-aside) * note.Forward.Z;
        Ui.Image(note, UiSprites.Bubble(Width, height, new(tip, -Math.Sign(away) * (height / 2 + Gap - 4))));
        note.Position = middle + new Vector3(aside, away, InFront * note.Forward.Z);
        note.SetLayerOfTree(Object.Layer);
        return note;
    }
}
