namespace Kelu.MiniGames.MG640;

/// <summary>A place on the right of the seesaw, where the player hangs a weight or takes it off.</summary>
sealed class Hook : Component
{
    const float SampleAlpha = 0.5f, PressedSize = 0.9f;

    static readonly Vector3 VEC_POS_SPINDLE_PLAYER = new(0, -46, -3);

    /// <summary>A guide's hand comes from below, and leaves number and sign free.</summary>
    static readonly Vector3 GuideOffset = new(6, -74, 0);

    /// <summary>Around the weight and the number above it.</summary>
    const float TouchMiddle = -12, TouchHeight = 156;

    SpriteRenderer _sample = null!;
    ClickPlace _click = null!;
    MG_Line _guide = null!;
    MG640_Balance_task_Spindle? _weight;

    public bool HasWeight => _weight != null;

    /// <summary>What can be clicked.</summary>
    public SceneObject Place => _click.Object;

    /// <param name="guides">Holds the guide, which must not tilt.</param>
    public static Hook Entry(SceneObject node, float width, SceneObject guides)
    {
        var guide = MG_Line.PointAt(guides, node.Position + GuideOffset);
        guide.mdl.Get<TapGuide>()!.ComesFromBelow = true;
        guide.Change(INST_CHANGE_COMMAND.INST_OUT);
        return node.Add(new Hook
        {
            _sample = Ui.Image(node, Apples.Sample, VEC_POS_SPINDLE_PLAYER.X, VEC_POS_SPINDLE_PLAYER.Y),
            _click = ClickPlace.BuildBox(Ui.Group(node, "Collider", 0, TouchMiddle), new(width, TouchHeight)),
            _guide = guide,
        });
    }

    /// <summary>Shows where a weight could hang.</summary>
    public void SetSample(bool shown, bool bright = false)
    {
        _sample.Object.Active = shown;
        _sample.Color = Color.White.WithAlpha(bright ? 1 : SampleAlpha);
    }

    public void Guide(INST_CHANGE_COMMAND command) => _guide.Change(command);

    /// <returns>Whether a weight came or went.</returns>
    public bool Run(bool mayChange)
    {
        bool isDone = _click.Watch() == ClickStep.Done && mayChange;
        float size = _click.IsPressed ? PressedSize : 1;
        _sample.Object.LocalScale = new(size, size, 1);
        if (!isDone) return false;
        if (HasWeight) TakeOff();
        else _weight = MG640_Balance_task_Spindle.Entry(Object, AppleKind.Golden, VEC_POS_SPINDLE_PLAYER);
        SoundManager.playSEone(HasWeight ? SE.SE_1ST_FINGER_TEST : SE.SE_WD1_KYOTSU_SCROLL_IDO);
        return true;
    }

    public void Swing() => _weight?.Swing();

    /// <summary>Its weight fades away.</summary>
    public void Clear()
    {
        _weight?.SetFadeOut();
        _weight = null;
    }

    void TakeOff()
    {
        _weight!.Object.Destroy();
        _weight = null;
    }
}
