namespace Kelu.MiniGames.MG637;

/// <summary>A compartment of the showcase: a cake that never runs out, and the door before it.</summary>
sealed class MG637_TakeCake_Door : Component
{
    const float F_LIMIT_DOOR = 6, F_LIMIT_BAD_EFFECT = 60;

    /// <summary>A guide's hand comes from above, and must leave the cake or the door's sign free.</summary>
    const float GuideHeight = 34;

    static readonly Clip Resting = Clip.Once("Rest", 0.1f), Pressed = Clip.Once("Press", 0.05f).Scale(Showcase.Looks, 1, 0.95f);

    MG637_TakeCake _game = null!;
    ClickPlace _click = null!;
    Animator _motion = null!;
    SceneObject _door = null!;
    MG637_TakeCake_Ingred? m_compFly;
    Step m_iProc;
    float m_fEffectTime, _openness = 1;

    enum Step { Idle, Open, Smoke, Close, Send, Delivered }

    public MG637_INGRED Cake { get; private set; }

    public bool IsIdle => m_iProc == Step.Idle;

    /// <summary>It was wrong: the others must wait until all has been put right.</summary>
    public bool IsRefused => m_iProc is Step.Smoke or Step.Close || (m_iProc == Step.Open && !_game.Wants(this));

    /// <summary>Its cake has arrived on the tray.</summary>
    public bool HasDelivered => m_iProc == Step.Delivered;

    public bool IsBusy => !IsIdle && !HasDelivered;

    public static MG637_TakeCake_Door Entry(MG637_TakeCake game, MG637_INGRED cake)
    {
        var compartment = Ui.Group(game.Object, $"{cake}").At(Showcase.PlaceOf(cake));
        var looks = Ui.Group(compartment, Showcase.Looks);
        Ui.Image(looks, CakeArt.Of(cake), y: CakeArt.Rise);
        var door = compartment.Add(new MG637_TakeCake_Door
        {
            Cake = cake,
            _game = game,
            _click = ClickPlace.BuildBox(compartment, Showcase.DoorSize),
            _motion = compartment.Animate(Resting, Pressed),
            _door = DoorArt.Hang(looks, (TOOL_DOOR_COLOR)cake),
        });
        door.Swing();
        return door;
    }

    public void Run()
    {
        switch (m_iProc)
        {
            case Step.Idle: AwaitClick(); break;
            case Step.Open when HasSwung(1): Judge(); break;
            case Step.Smoke when FrameCounter.Reaches(ref m_fEffectTime, F_LIMIT_BAD_EFFECT):
                if (_game.HasOpenDoors) m_iProc = Step.Idle;
                else Close();
                break;
            case Step.Close when HasSwung(-1): m_iProc = Step.Idle; break;
            case Step.Send when m_compFly!.HasSettled(): m_iProc = Step.Delivered; break;
        }
    }

    public void Close()
    {
        if (_openness == 0) return;
        SoundManager.playSEone(SE.SE_KYOTSU_RANGE_SWITCH);
        m_iProc = Step.Close;
    }

    public MG_Line PointAt() => MG_Line.PointAt(_game.Object, Object.PointToWorld(new(0, GuideHeight, 0)));

    void AwaitClick()
    {
        var click = _click.Watch();
        if (click != ClickStep.None) _motion.Play(click == ClickStep.Begun ? Pressed.Name : Resting.Name);
        if (click != ClickStep.Done || !_game.MayChoose) return;
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        _game.Choose(this);
        if (_openness == 1) Judge();
        else Open();
    }

    void Open()
    {
        SoundManager.playSEone(SE.SE_SASAGAKI);
        m_iProc = Step.Open;
    }

    void Judge()
    {
        if (_game.Wants(this))
        {
            // On a large tray the next success is still far, but this cake is on it.
            if (Caption.Said is Tip.NotOrdered) Caption.ReportSuccess();
            m_compFly = MG637_TakeCake_Ingred.Entry(_game.Object, Cake, Object.LocalPosition, _game.PlaceFor(this));
            m_iProc = Step.Send;
        }
        else
        {
            _game.Refuse(this);
            m_iProc = Step.Smoke;
        }
    }

    /// <param name="way">1 to open it, -1 to close it.</param>
    bool HasSwung(int way)
    {
        _openness = Maths.Clamp01(_openness + way * qzSysDef.qzCOUNT_UP() / F_LIMIT_DOOR);
        Swing();
        return _openness == (way > 0 ? 1 : 0);
    }

    void Swing() => _door.LocalScale = new(1 - _openness, 1, 1);
}
