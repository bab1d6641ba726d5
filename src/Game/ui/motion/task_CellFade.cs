using static Kelu.Game.eCELLFADE_MODE;

namespace Kelu.Game;

/// <summary>
/// The game's tween, counted in frames: it fades, tints, scales or slides its object once, several times or, with a negative
/// number of passes, for ever. Any number of them may sit on one object.
/// </summary>
public partial class task_CellFade : Component
{
    public static readonly float FRAME_ANIM_DEF_INOUT = qzSysDef.qzCHG_FPS60(10);

    eCELLFADE_TYPE m_eFadeType;
    eCELLFADE_MODE m_eFadeMode;
    eCELLFADE_MODE m_eFadeMode_Now;
    float m_fFrame;
    int m_iLoopNo;
    float m_fFadeIn;
    float m_fFadeOut;
    bool m_bCellKill;
    bool m_bAutoRelease;
    float m_iWaitFrame;
    int m_iLoopCnt;
    float m_fCount;
    bool m_bStart;
    Action<task_CellFade, Component?>? m_funcCallBack;
    Component? m_scrCallBack;
    float s_FixedPlusCnt;
    bool m_bUse_UnscaledDeltaTime;

    SceneObject m_objCellData => Object;

    float PassLength => m_eFadeMode is INOUT or OUTIN ? 2 * m_fFrame : m_fFrame;

    public bool Get_End() => m_eFadeMode_Now == WAIT;

    /// <summary>Ends the tween. The object keeps its look unless <paramref name="restore"/> is set.</summary>
    public void ReleaseTask(bool restore = false)
    {
        if (restore)
            ReturnTask();
        RemoveAtOnce();
    }

    public SceneObject GetTask_CellAddr() => m_objCellData;

    /// <summary>
    /// Gives the tween another course, also after its end. It goes on from where it is unless <paramref name="init"/> is set.
    /// </summary>
    public void ChangeTask(eCELLFADE_MODE mode, float frames, int loops, bool init)
    {
        (m_eFadeMode, m_eFadeMode_Now, m_fFrame, m_iLoopNo, m_iLoopCnt) = (mode, mode, frames, loops, 0);
        if (init)
            ReturnTask();
    }

    public void SetTask_FadePara(float fadeIn, float fadeOut) => (m_fFadeIn, m_fFadeOut) = (fadeIn, fadeOut);

    public void SetTask_Type(eCELLFADE_TYPE type) => m_eFadeType = type;

    /// <summary>Delays the start by a number of updates, however long they last.</summary>
    public void SetTask_StartFrame(int updates) => m_iWaitFrame = updates;

    public eCELLFADE_MODE GetTask_ModeNow() => m_eFadeMode_Now;

    public eCELLFADE_MODE GetTask_Mode() => m_eFadeMode;

    /// <summary>Jumps to a share of the whole pass.</summary>
    public void SetTask_Per(float share) => m_fCount = share * PassLength;

    /// <summary>The progress in lengths: it runs to 2 in a pass that goes there and back.</summary>
    public float GetTask_Per() => m_fFrame > 0 ? m_fCount / m_fFrame : 1;

    public void SetTask_ScaleZOff(bool off) => m_bScaleZOff = off;

    public void SetTask_FrameRand() => m_fCount = qzRand.qzGetRand((int)m_fFrame);

    /// <summary>While the game is paused, each update counts as so many frames.</summary>
    public void SetPouseFixedPlusCnt(float frames) => s_FixedPlusCnt = frames;

    public void SetUseUnscaledDeltaTime() => m_bUse_UnscaledDeltaTime = true;

    protected override void OnUpdate()
    {
        if (!m_bStart || Get_End())
            return;
        if (m_iWaitFrame > 0)
        {
            m_iWaitFrame--;
            return;
        }
        m_fCount += FramesPassed();
        if (m_fCount <= PassLength && m_fFrame > 0)
            ContinuePass();
        else
            EndPass();
    }

    protected override void OnDestroyed()
    {
        if (m_funcCallBack != null)
            qzDebug.Report("task_CellFade: ended before its callback");
    }

    float FramesPassed()
    {
        if (s_FixedPlusCnt > 0 && qzSystem.s_bStopGame)
            return s_FixedPlusCnt;
        return m_bUse_UnscaledDeltaTime ? qzSysDef.qzUNSCALED_COUNT_UP() : qzSysDef.qzCOUNT_UP();
    }

    void ContinuePass()
    {
        float t = m_fCount / m_fFrame;
        (float share, m_eFadeMode_Now) = m_eFadeMode switch
        {
            IN => (t, IN),
            OUT => (1 - t, OUT),
            INOUT => ((1 - MathF.Cos(MathF.PI * t)) / 2, t <= 1 ? IN : OUT),
            OUTIN => ((1 + MathF.Cos(MathF.PI * t)) / 2, t <= 1 ? OUT : IN),
            _ => (0, m_eFadeMode_Now),
        };
        if (m_eFadeType == eCELLFADE_TYPE.COLOR)
            ApplyColor(m_fCount / PassLength);
        else
            Apply(m_fFadeOut + (m_fFadeIn - m_fFadeOut) * share);
    }

    void EndPass()
    {
        if (m_eFadeType == eCELLFADE_TYPE.COLOR)
        {
            ApplyColor(1);
            (m_StartCol, m_EndCol) = (m_EndCol, m_StartCol);
        }
        else
        {
            Apply(m_eFadeMode is OUT or INOUT ? m_fFadeOut : m_fFadeIn);
        }
        m_fCount = 0;
        if (++m_iLoopCnt >= m_iLoopNo && m_iLoopNo >= 0)
            Finish();
    }

    void Finish()
    {
        var callback = m_funcCallBack;
        m_funcCallBack = null;
        callback?.Invoke(this, m_scrCallBack);
        m_eFadeMode_Now = WAIT;
        if (m_bCellKill)
            m_objCellData.Destroy();
        if (m_bAutoRelease)
            Remove();
    }
}
