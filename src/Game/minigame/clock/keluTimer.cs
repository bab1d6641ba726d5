/*
 * Runs the timer as a state machine: OnUpdate replaces m_Stat with what the current state's helper
 * returns, while start, stop, the fades and close change it from outside. Count adds up the
 * passing time in m_Target until it reaches m_Frm, moves the meter and rings through Alarm. A full
 * timer goes to Full, by way of FlyingOff if m_bTimerAnim is set. Whatever shows or fades the
 * timer calls Prepare first, and m_bRelease tells a flight to end in destruction.
 */
namespace Kelu.Game;

/// <summary>
/// A kitchen timer for a part of a game, beside the game's own clock. It runs once it has faded in, rings from half time,
/// kicks in the last quarter, and flies off when it is full.
/// </summary>
public partial class keluTimer : Component
{
    public const string TimerFile = _Qv_Folder.Timer + "MG_Timer";

    enum State { Idle, FadingIn, FadingOut, Running, Closing, WaitingForClose, Full, FlyingOff }

    const int MeterMax = 100;
    const float c_fFrame = qzSysDef._FPS_UPDATE * 0.5f;
    const float FlyHeight = 200, FlyTurn = 24;

    public SceneObject m_pBell = null!, m_pLeg = null!, m_PmtObj = null!;

    /// <summary>Whether it flies off when it is full.</summary>
    public bool m_bTimerAnim = true;

    /// <summary>The full time, in seconds.</summary>
    public float m_Frm = 10;

    public eSYS_LAYER_DEF m_eLayer = eSYS_LAYER_DEF.eL_2D_COM;
    public int m_Mode = 2;
    public float m_Fade = defineApl.TIMER_FADE;
    public bool m_BlinkF;

    State m_Stat;
    /// <summary>
    /// m_Target is the time passed in seconds, m_Rot the turn per counted frame in flight, and
    /// m_Scale the size that a fade-in starts out from.
    /// </summary>
    float m_Target, m_Rot, m_Scale;
    bool m_bRelease, m_bVeryEasy, _isPrepared;
    task_CellFade? m_pFade;
    task_ModelCircleJump m_pMoveTask = null!;

    public MG_Meter m_Pmt => m_PmtObj.Get<MG_Meter>()!;

    /// <summary>Whether time passes for it now.</summary>
    protected virtual bool IsCounting => !m_bVeryEasy;

    /// <summary>A hidden timer, for a scene to place.</summary>
    public static keluTimer Build(SceneObject? parent) => TimerTemplate.Build<keluTimer>(parent);

    public static keluTimer Entry_Main(
        SceneObject? objOya, eSYS_LAYER_DEF eLayer, float frm, int mode, float x, float y, float z, float fade, float scale,
        bool blinkF)
    {
        var timer = qzFileIO.Load<SceneObject>(TimerFile)!.Copy().Get<keluTimer>()!;
        timer.Place(objOya, eLayer, frm, mode, new(x, y, z), fade, scale, blinkF);
        return timer;
    }

    public static keluTimer keluTimerMeter(
        SceneObject? objOya, eSYS_LAYER_DEF eLayer, float frm, int mode, float x, float y, float z, float fade, float scale) =>
        Entry_Main(objOya, eLayer, frm, mode, x, y, z, fade, scale, blinkF: false);

    public static keluTimer keluTimerMeterBlink(
        SceneObject? objOya, eSYS_LAYER_DEF eLayer, float frm, int mode, float x, float y, float z, float fade, float scale) =>
        Entry_Main(objOya, eLayer, frm, mode, x, y, z, fade, scale, blinkF: true);

    /// <summary>
    /// A full timer starts again from zero. One that was stopped goes on from m_Target, and one
    /// that is running is left alone.
    /// </summary>
    public void start()
    {
        if (m_Stat == State.Running) return;
        if (m_Stat == State.Full) Empty();
        Show();
        m_Pmt.start();
        m_Stat = Run();
    }

    /// <summary>
    /// Silences it but keeps m_Target, so that start can resume.
    /// </summary>
    public void stop()
    {
        if (m_Stat == State.Running) Enter(State.Idle);
    }

    /// <summary>Sets the full time in seconds, unless it is running.</summary>
    public void setFrame(int iSeconds)
    {
        if (m_Stat != State.Running) m_Frm = iSeconds;
    }

    public void reset()
    {
        Empty();
        Enter(State.Idle);
    }

    /// <summary>Destroys it: at once, or when it has flown off.</summary>
    public void release()
    {
        m_bRelease = true;
        if (m_Stat != State.FlyingOff) Object.Destroy();
    }

    /// <summary>Destroys it once it has shrunk, or flown off.</summary>
    public void close()
    {
        m_bRelease = true;
        if (m_Stat != State.FlyingOff) Enter(State.Closing);
    }

    /// <summary>
    /// True as soon as the time is full, even while it is still flying. When IsCounting is false,
    /// as at the very easy rank, Count isn't called and the time doesn't fill.
    /// </summary>
    public virtual bool endCheck() => m_Stat is State.Full or State.FlyingOff;

    public void fadeIn(float fade = defineApl.TIMER_FADE)
    {
        Show();
        Scale(eCELLFADE_MODE.IN, fade);
        m_Stat = State.FadingIn;
    }

    /// <summary>
    /// Enter comes with allReset, so the ringing stops as the fade begins. The time passed is kept.
    /// </summary>
    public void fadeOut(float fade = defineApl.TIMER_FADE)
    {
        Scale(eCELLFADE_MODE.OUT, fade);
        Enter(State.FadingOut);
    }

    /// <summary>
    /// OnUpdate drops a fade that has ended, so this turns true in that update. It is also true
    /// when no fade was begun.
    /// </summary>
    public bool fadeEndCheck() => m_pFade == null;

    /// <summary>The seconds that have passed.</summary>
    public float getTimerMeter() => m_Target;

    public void AnimationCancel() => m_bTimerAnim = false;

    protected void Place(SceneObject? parent, eSYS_LAYER_DEF layer, float seconds, int mode, Vector3 position, float fade,
        float scale, bool blinks)
    {
        (m_eLayer, m_Frm, m_Mode, m_Fade, m_BlinkF) = (layer, seconds, mode, fade, blinks);
        // Has to come before Prepare, which takes m_Scale from the scale set here and hands m_Mode
        // and m_BlinkF to the meter.
        Object.At(position).Scaled(scale).SetParent(parent);
    }

    /// <summary>
    /// Called by Run while m_Stat still holds the state before Running.
    /// </summary>
    protected virtual void OnBeginningToRun() { }

    protected override void OnStarted() => Prepare();

    protected override void OnUpdate()
    {
        // Kept in a local because DropFade clears the field, and the states below still need the
        // answer.
        bool hasFaded = m_pFade == null || m_pFade.Get_End();
        if (hasFaded) DropFade();
        // The helpers return the next state instead of setting m_Stat, as this assignment comes
        // last and would overwrite it.
        m_Stat = m_Stat switch
        {
            State.FadingIn when hasFaded => Run(),
            State.FadingOut when hasFaded => State.Idle,
            State.Running when IsCounting => Count(),
            State.Closing => Shrink(),
            State.WaitingForClose when hasFaded => End(),
            State.FlyingOff => Fly(),
            _ => m_Stat,
        };
    }

    protected override void OnDestroyed() => StopTicking();

    /// <summary>Also called by what shows it, because a game may do that in the frame in which it is made.</summary>
    void Prepare()
    {
        // Without this guard, OnStarted would hide a timer that was already shown in the frame in
        // which it was made.
        if (_isPrepared) return;
        _isPrepared = true;
        m_bVeryEasy = keluGameInfo.CHK_MG_RANK_VERYEASY();
        m_Scale = Object.LocalScale.X;
        m_Pmt.SetMaxAndBlink(MeterMax, MeterMax, m_BlinkF);
        m_Pmt.m_Mode = m_Mode;
        allReset();
        SetShown(false);
    }

    void SetShown(bool shown)
    {
        foreach (var renderer in new FoundInTree<Renderer>(Object, true)) renderer.Enabled = shown;
    }

    void Show()
    {
        // Comes first because Prepare hides the renderers.
        Prepare();
        SetShown(true);
    }

    void Enter(State state)
    {
        allReset();
        m_Stat = state;
    }

    void Empty()
    {
        m_Pmt.Reset();
        m_Pmt.m_Stat = MG_METER_STAT.REDRAW;
        m_Target = 0;
    }

    void DropFade()
    {
        if (m_pFade != null) m_pFade.ReleaseTask();
        m_pFade = null;
    }

    void Scale(eCELLFADE_MODE mode, float frames)
    {
        Prepare();
        // An earlier fade is let go first, so that two don't scale the object at once.
        DropFade();
        m_Fade = frames;
        // A fade-out may have left the object small, so its full size is put back before it grows.
        if (mode == eCELLFADE_MODE.IN) Object.Scaled(m_Scale);
        m_pFade = task_CellFade.EntryTask(Object, eCELLFADE_TYPE.SCALE, mode, frames, useBase: true);
    }

    State Run()
    {
        OnBeginningToRun();
        return State.Running;
    }

    State Count()
    {
        if (m_Pmt.IsStat(MG_METER_STAT.EXECUTTING))
        {
            // Capped at the full time, so a long frame can't push the meter past 100. With 2.5 of
            // 10 seconds passed, the meter is set to 25.
            m_Target = MathF.Min(m_Target + Time.Delta, m_Frm);
            m_Pmt.Set((int)(m_Target * MeterMax / m_Frm), m_Mode);
        }
        Alarm(m_Target / m_Frm);
        if (m_Target < m_Frm) return State.Running;
        // Alarm has just run for the full share, so its sound and movement are stopped before the
        // timer flies or rests.
        allReset();
        return m_bTimerAnim ? TakeOff() : State.Full;
    }

    State TakeOff()
    {
        // It leaves by the nearer side. At x = -100 the side is -1, so the target lies one screen
        // width to the left and one screen height up, and m_Rot is 24; right of the middle both
        // signs turn round.
        float side = Object.Position.X <= 0 ? -1 : 1;
        m_Rot = -side * FlyTurn;
        var target = Object.LocalPosition + new Vector3(side * Screen.Width, Screen.Height, 0);
        m_pMoveTask =
            task_ModelCircleJump.Entry(Object, target, FlyHeight, c_fFrame)!;
        SoundManager.playSE(SE.KELU4_MGCOM_BOYON, vol: 0.5f);
        return State.FlyingOff;
    }

    State Fly()
    {
        Object.Turn(new(0, 0, m_Rot * qzSysDef.qzCOUNT_UP()));
        if (!m_pMoveTask.IsEnd()) return State.FlyingOff;
        m_pMoveTask.Release();
        // The flag is set if release or close was called, even during the flight. Otherwise the
        // timer stays and can be started again.
        return m_bRelease ? End() : State.Full;
    }

    /// <summary>
    /// Lasts one update: it begins the fade with the length last used, then WaitingForClose waits
    /// for its end.
    /// </summary>
    State Shrink()
    {
        Scale(eCELLFADE_MODE.OUT, m_Fade);
        return State.WaitingForClose;
    }

    State End()
    {
        Object.Destroy();
        // The switch needs a state, so the present one is given back.
        return m_Stat;
    }
}
