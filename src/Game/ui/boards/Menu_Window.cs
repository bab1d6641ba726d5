namespace Kelu.Game;

/// <summary>
/// The base of windows: it springs open when it starts, runs its own logic while it is open and shrinks away when asked.
/// Its owner waits for <see cref="IsEnd"/> and releases it.
/// </summary>
public class Menu_Window : Component, IDismissible
{
    protected const int c_iProc_App = 0;
    protected const int c_iProc_Exe = 1;
    protected const int c_iProc_Out = 2;
    protected const int c_iProc_End = 99;

    /// <summary>The seconds of the opening.</summary>
    protected const float c_fTime = 1;

    /// <summary>So long after it began to open, its swinging can hardly be seen any more.</summary>
    const float SecondsUntilItStands = 0.45f;

    /// <summary>The frames of the closing.</summary>
    protected const float c_fOutTime = qzSysDef._FPS_UPDATE * 0.2f;

    int m_iProc = c_iProc_App;
    bool m_bApp;
    bool m_bOut;
    bool m_bWaitApp;
    bool m_bRelative;
    float _openedAt;
    task_CellFade? m_cmpFade;
    Vector3 m_vec3Scale = Vector3.One;

    public static void AppCallBack(Menu_Window cmp) => cmp.m_bApp = true;

    public void SetAppScale(Vector3 scl) => m_vec3Scale = scl;

    /// <summary>Lets the opening start from the present scale instead of from nothing.</summary>
    public void SetAppScaleRelative() => m_bRelative = true;

    /// <summary>Before the start: the window runs at once, and opens only with <see cref="SetApp"/>.</summary>
    public void SetWaitApp() => m_bWaitApp = true;

    public void SetApp()
    {
        m_bWaitApp = m_bApp = false;
        if (!m_bRelative) Object.LocalScale = Vector3.UnitZ;
        Tween.ScaleTo(Object, new Axes(m_vec3Scale.X, m_vec3Scale.Y), c_fTime, Ease.OutElastic).Then(() => AppCallBack(this));
        m_iProc = c_iProc_App;
        _openedAt = Time.Now;
    }

    /// <summary>Is ignored unless the window is running.</summary>
    public void SetOut()
    {
        if (!IsExe()) return;
        m_bOut = false;
        m_cmpFade = task_CellFade.EntryTask(Object, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, c_fOutTime, useBase: true);
        ChildOut();
        m_iProc = c_iProc_Out;
    }

    public bool IsExe() => m_iProc == c_iProc_Exe;

    /// <summary>Whether it looks open. Whoever clicks from now on means a button of it.</summary>
    protected bool Stands() => IsExe() || (m_iProc == c_iProc_App && Time.Now - _openedAt > SecondsUntilItStands);

    public bool IsEnd() => m_iProc == c_iProc_End;

    public void Release()
    {
        Delete();
        Object.Destroy();
    }

    /// <summary>When the window is created.</summary>
    protected virtual void Init() { }

    /// <summary>At its start, before it opens.</summary>
    protected virtual void Ready() { }

    /// <summary>In each frame while it is open.</summary>
    protected virtual void Run() { }

    /// <summary>When it begins to close.</summary>
    protected virtual void ChildOut() { }

    /// <summary>When it is released.</summary>
    protected virtual void Delete() { }

    protected sealed override void OnCreated() => Init();

    protected sealed override void OnStarted()
    {
        Ready();
        if (m_bWaitApp) m_iProc = c_iProc_Exe;
        else SetApp();
    }

    protected sealed override void OnUpdate()
    {
        // The back key is for the window, even while that can't answer yet.
        if (!IsEnd()) BackKey.IsFor(this);
        switch (m_iProc)
        {
            case c_iProc_App when m_bApp:
                m_iProc = c_iProc_Exe;
                break;
            case c_iProc_Exe:
                Run();
                break;
            case c_iProc_Out:
                m_bOut = m_cmpFade!.Get_End();
                if (m_bOut) m_iProc = c_iProc_End;
                break;
        }
    }
}
