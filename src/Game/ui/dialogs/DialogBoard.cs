namespace Kelu.Game;

/// <summary>
/// What the two dialog boards share. A builder sets a board up and arms it with <see cref="SetIn"/>; it darkens the screen,
/// builds itself, appears and waits. <see cref="IsEnd"/> reports the choice and, after <see cref="SetOut"/>, the closing.
/// </summary>
public abstract partial class DialogBoard : Component, IDismissible
{
    private protected enum Step
    {
        Unopened = 0,
        Darken = 10,
        Darkening = 11,
        Build = 15,
        Appearing = 16,
        Close = 20,
        Closing = 21,
        BeginWaiting = 50,
        Waiting = 51,
        Release = 70,
        Stopped = 80,
    }

    private protected static readonly float FRAME_ANIM = qzSysDef.qzCHG_FPS60(10);

    /// <summary>Holds all that the board shows, and scales in and out.</summary>
    public SceneObject m_objMain = null!;

    public eME_IN_MODE m_eModelEffectIn_Mode;

    private protected Step m_iProc;
    private protected SceneObject? m_objBlackBoard;
    float m_fFrame;
    task_ModelEffect_In? m_compModelEffect_In;

    private protected abstract bool HasSomethingToWaitFor { get; }

    private protected virtual Step StepAfterClosing => Step.Stopped;

    private protected virtual bool TakesBackKey => true;

    /// <summary>A board that has closed is left at no size.</summary>
    bool IsShown => m_iProc != Step.Unopened && (m_iProc != Step.Stopped || m_objMain.LocalScale.X > 0);

    public void SetIn()
    {
        if (m_iProc is Step.Unopened or Step.Stopped) m_iProc = Step.Darken;
    }

    /// <summary>Closes the board, unless it is opening or closing.</summary>
    public virtual void SetOut()
    {
        if (m_iProc is Step.Unopened or Step.Stopped) m_iProc = Step.Close;
    }

    /// <summary>Whether the board has closed, has a choice to report, or has appeared with nothing to wait for.</summary>
    public bool IsEnd() => m_iProc == Step.Stopped;

    public void SetStartAnim(eME_IN_MODE eModelEffectIn_Mode) => m_eModelEffectIn_Mode = eModelEffectIn_Mode;

    public virtual void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        // So that nothing behind the board answers the back key.
        if (IsShown && TakesBackKey) BackKey.IsFor(this);
        m_fFrame += qzSysDef.qzCOUNT_UP();
        switch (m_iProc)
        {
            case Step.Darken:
                m_objBlackBoard = MakeBlackBoard();
                Go(m_objBlackBoard == null ? Step.Build : Step.Darkening);
                break;
            case Step.Darkening when m_fFrame >= keluFunc_Menu.FRAME_BLACK_ANIM: Go(Step.Build); break;
            case Step.Build: Open(); break;
            case Step.Appearing when HasAppeared(): Go(HasSomethingToWaitFor ? Step.BeginWaiting : Step.Stopped); break;
            case Step.Close: Close(); break;
            case Step.Closing when m_fFrame >= Math.Max(FRAME_ANIM, m_objBlackBoard == null ? 0 : keluFunc_Menu.FRAME_BLACK_ANIM):
                Go(StepAfterClosing);
                break;
            case Step.BeginWaiting:
                Go(Step.Waiting);
                BeginWaiting();
                break;
            case Step.Waiting: WaitForChoice(); break;
            case Step.Release: Release(); break;
        }
    }

    private protected abstract SceneObject? MakeBlackBoard();

    /// <summary>Builds all that lies on the board and calls <see cref="Appear"/>.</summary>
    private protected abstract void entryBoard();

    private protected abstract void BeginWaiting();

    private protected abstract void WaitForChoice();

    private protected virtual void Close()
    {
        keluFunc_Menu.CloseKelu_BlackBoard(m_objBlackBoard);
        ScaleMain(eCELLFADE_MODE.OUT);
        Go(Step.Closing);
    }

    private protected void Appear()
    {
        if (m_eModelEffectIn_Mode == eME_IN_MODE.NONE) ScaleMain(eCELLFADE_MODE.IN);
        else m_compModelEffect_In = task_ModelEffect_In.Entry(m_objMain, m_eModelEffectIn_Mode);
    }

    void Go(Step next) => (m_iProc, m_fFrame) = (next, 0);

    void Open()
    {
        if (m_objMain.LocalScale.X == 0) m_objMain.LocalScale = Vector3.One;
        m_compFontText_Message.Object.Active = m_compFontText_Message_Title.Object.Active = true;
        Go(Step.Appearing);
        entryBoard();
    }

    bool HasAppeared()
    {
        if (m_compModelEffect_In == null) return m_fFrame >= FRAME_ANIM;
        if (!m_compModelEffect_In.IsAnimEnd()) return false;
        m_compModelEffect_In.Release();
        m_compModelEffect_In = null;
        return true;
    }

    void ScaleMain(eCELLFADE_MODE mode) =>
        task_CellFade.EntryTask_Kill(m_objMain, eCELLFADE_TYPE.SCALE, mode, FRAME_ANIM, useBase: true);
}
