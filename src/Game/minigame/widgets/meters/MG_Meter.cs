using static Kelu.Game.MG_METER_STAT;

namespace Kelu.Game;

/// <summary>
/// The gauge of the mini-games: a picture whose fill animation is wound to a value between 0 and a maximum. The game sets a
/// target and the shown value follows it. The norma bar is the one meter by which the runner grades.
/// </summary>
public sealed partial class MG_Meter : Component
{
    public const float METER_FADE_DEF = 4;

    public MG_METER_PAT_NO pno = MG_METER_PAT_NO.MG_METER_PAT_0;
    public eSYS_LAYER_DEF m_elayer = eSYS_LAYER_DEF.eL_2D_COM;
    public int m_Max = 100;
    public int m_Target;

    /// <summary>By how many frames of the fill animation the shown value moves in a frame; with 0 it jumps.</summary>
    public int m_Mode = 2;

    /// <summary>The shown value, in frames of the fill animation.</summary>
    public float m_Now;

    public float m_MaxFrame;
    public MG_METER_STAT m_Stat;

    /// <summary>Whether a meter that is part of a scene shows from the start, or waits for <see cref="FadeIn"/>.</summary>
    public bool m_Disp = true;

    public float m_Fade;
    public Vector3 m_Scale;

    /// <summary>Marks the norma bar.</summary>
    public bool m_isMgMeter;

    /// <summary>A clock at very easy difficulty, which never runs.</summary>
    public bool m_bSkipTimer;

    Animator? fill;
    [NotCopied] private task_CellFade? fade;

    public static int NormaBarMax { get; set; }

    public static int NormaBarTarget { get; set; }

    public static void NormaBar_Clear() => (NormaBarMax, NormaBarTarget) = (0, 0);

    public void Set(int target, int mode)
    {
        (m_Target, m_Mode) = (target, mode);
        ReportNorma();
    }

    public void SetTarget(int target, int mode) => Set(target, mode);

    public void AddTarget(int add, int mode) => Set(Math.Min(m_Target + add, m_Max), mode);

    public int GetTarget() => m_bSkipTimer ? 0 : m_Target;

    public bool IsMax() => !m_bSkipTimer && m_Target >= m_Max;

    public int GetNow() => (int)m_Now;

    public void SetNow(float now) => m_Now = now;

    public void Reset()
    {
        (m_Target, m_Now) = (0, 0);
        WindFill(0);
    }

    public void FadeIn(float fade)
    {
        if (m_Stat != IDLE)
            return;
        EnableRenderers(true);
        m_Fade = fade;
        BeginFade(eCELLFADE_MODE.IN, FADE_IN_WAIT);
    }

    public void FadeOut(float fade)
    {
        if (m_Stat is FADE_IN_WAIT or EXECUTE or EXECUTTING)
            (m_Fade, m_Stat) = (fade, FADE_OUT);
    }

    public bool FadeEndCheck() => m_Stat is EXECUTE or EXECUTTING or IDLE;

    /// <summary>Shrinks the meter away and destroys it.</summary>
    public void Close() => m_Stat = CLOSE;

    public void start() => m_Stat = EXECUTE;

    public bool IsStat(MG_METER_STAT chk) => m_Stat == chk;

    public void Release() => Object.Destroy();

    protected override void OnStarted() => StartOnce();

    protected override void OnUpdate()
    {
        ReportNorma();
        RunBlink();
        switch (m_Stat)
        {
            case FADE_IN_WAIT:
                Follow(jump: true);
                m_Stat = FadeHasEnded() ? EXECUTE : m_Stat;
                break;
            case EXECUTE:
                isKokoIconDue = true;
                m_Stat = EXECUTTING;
                break;
            case EXECUTTING:
                ShowKokoIcon();
                Follow(jump: m_Mode == 0);
                TestBlink();
                break;
            case FADE_OUT or CLOSE:
                StopBlink();
                ReleaseKokoIcon();
                BeginFade(eCELLFADE_MODE.OUT, m_Stat == CLOSE ? CLOSE_WAIT : FADE_OUT_WAIT);
                break;
            case FADE_OUT_WAIT when FadeHasEnded():
                m_Stat = IDLE;
                break;
            case CLOSE_WAIT when FadeHasEnded():
                m_Stat = END;
                Release();
                break;
            case REDRAW:
                WindFill(m_Now);
                m_Stat = EXECUTE;
                break;
        }
    }

    protected override void OnDestroyed() => ReleaseKokoIcon();

    /// <summary>At once, for a game may end in the frame in which it fills the bar.</summary>
    void ReportNorma()
    {
        if (m_isMgMeter)
            (NormaBarTarget, NormaBarMax) = (m_Target, m_Max);
    }

    void Follow(bool jump)
    {
        if (m_MaxFrame <= 0)
            return;
        float goal = m_Max > 0 ? m_MaxFrame * Math.Clamp(GetTarget(), 0, m_Max) / m_Max : 0;
        if (m_Now != goal)
        {
            m_Now = Math.Min(jump ? goal : Maths.MoveTowards(m_Now, goal, m_Mode * qzSysDef.qzCOUNT_UP()), m_MaxFrame);
            WindFill(m_Now / m_MaxFrame);
            ReleaseKokoIcon();
        }
        if (m_bUseIcon)
            ShowVerdict(m_Now / m_MaxFrame);
    }

    void WindFill(float share)
    {
        if (fill != null)
            fill.Play(0, start: share);
    }

    void BeginFade(eCELLFADE_MODE mode, MG_METER_STAT next)
    {
        EndFade();
        m_Stat = next;
        if (mode == eCELLFADE_MODE.IN)
            Object.LocalScale = m_Scale;
        if (m_Fade > 0)
            fade = Scaling.Start(Object, mode, m_Fade, useBase: true);
        else if (mode == eCELLFADE_MODE.OUT)
            Object.LocalScale = Vector3.Zero;
    }

    bool FadeHasEnded()
    {
        if (fade != null && !fade.Get_End())
            return false;
        EndFade();
        return true;
    }

    void EndFade() => Scaling.Stop(ref fade);

    void EnableRenderers(bool enabled)
    {
        foreach (var renderer in Object.GetAllInTree<Renderer>(includeInactive: true))
            renderer.Enabled = enabled;
    }
}
