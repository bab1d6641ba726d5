namespace Kelu.MiniGames.MG658;

/// <summary>One of the three hands that the player can show.</summary>
sealed class MG658_AtodashiJanken_task_Button : Component
{
    const float F_RAD_COL = 135, F_SCA_LIMIT_OUT_EFF = 0.5f;

    /// <summary>The guide's own hand must not be taken for one of the three.</summary>
    const float GuideHeight = 92;

    static readonly Vector3 VEC_SCA_BUTTON = new(0.9f, 0.9f, 0.9f);

    static readonly Clip Resting = Clip.Once("Rest"), Shrunk = Clip.Once("Shrink", 0.05f).Scale("Sub", 1, F_SCA_LIMIT_OUT_EFF);
    static readonly Clip Pressed = Clip.Once("Press", 0.05f).Scale("Sub", 1, 0.92f);
    static readonly Clip Bouncing = Clip.Once("Bounce", 0.15f).Scale("Sub", 0.8f, 1.05f, 1);

    ClickPlace _click = null!;
    Animator _motion = null!;
    SceneObject _off = null!;
    MG_Line? m_compYaji;

    public HAND_TYPE m_eHandType { get; private set; }

    public static MG658_AtodashiJanken_task_Button Entry(SceneObject parent, Vector3 place, HAND_TYPE hand)
    {
        var button = Ui.Group(parent, $"{hand}", place.X, place.Y, place.Z);
        button.LocalScale = VEC_SCA_BUTTON;
        var sub = HandBoard.Build(button, "Sub", HandBoard.ColorOf(hand), hand);
        return button.Add(new MG658_AtodashiJanken_task_Button
        {
            m_eHandType = hand,
            _click = ClickPlace.BuildDisc(button, F_RAD_COL),
            _motion = button.Animate(Resting, Pressed, Bouncing, Shrunk),
            _off = Ui.Image(sub, HandBoard.Shade, name: "Off").Object.Hidden(),
        });
    }

    /// <summary>Whether it is clicked; to be asked while a question is open.</summary>
    public bool IsTouch()
    {
        var step = _click.Watch();
        _off.Active = _click.IsPressed;
        if (step == ClickStep.Begun) _motion.Play(Pressed.Name);
        else if (step != ClickStep.None) _motion.Play(Bouncing.Name);
        if (step == ClickStep.Done) SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        return step == ClickStep.Done;
    }

    /// <summary>In full colour, or greyed because it can't be clicked.</summary>
    public void ChangeColor(bool isOn, bool bounces = false)
    {
        _off.Active = !isOn;
        if (!isOn) _click.Forget();
        if (bounces) _motion.Play(Bouncing.Name);
    }

    /// <summary>The time was up.</summary>
    public void Shrink() => _motion.Play(Shrunk.Name);

    /// <param name="tutorial">It points at the one to click, before play. Else it asks to choose.</param>
    public void StartYaji(bool tutorial)
    {
        var pattern = tutorial ? MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH : MG_LINE_PAT_NO.MG_LINE_PAT_QUESTION;
        m_compYaji = MG_Line.PointAt(Object.Parent, Object.PointToWorld(new(0, GuideHeight, 0)), pattern);
        if (tutorial) m_compYaji.UseFreePass();
    }

    public void ReleaseYaji()
    {
        m_compYaji?.Release();
        m_compYaji = null;
    }
}
