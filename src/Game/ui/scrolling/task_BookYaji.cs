/*
 * Fades an arrow in and then lets it blink, with a task_CellFade for each phase. EntryYaji starts
 * the course, and OnUpdate changes to the endless blinking once the fade-in has ended.
 * SetYaji_OutIn hides the arrow and has OnUpdate call EntryYaji again after the wait, while
 * SetYaji_Out hides it until somebody calls EntryYaji.
 */
namespace Kelu.Game;

/// <summary>The slowly blinking arrow ("yaji") that hints at another page. It can be hidden for a while or for good.</summary>
public sealed class task_BookYaji : Component
{
    /// <summary>
    /// Steady stands for both blinking and hidden for good: OnUpdate has nothing to do in either.
    /// </summary>
    enum Step { Unused = 0, FadingIn = 10, Away = 30, Steady = 80 }

    static readonly float FRAME_IN_YAJI = qzSysDef.qzCHG_FPS60(10);
    static readonly float FRAME_INOUT_YAJI = qzSysDef.qzCHG_FPS60(120);
    static readonly float FRAME_WAIT_OUT = qzSysDef.qzCHG_FPS60(600);

    public SceneObject m_objYaji = null!;

    Step m_iProc;
    float m_fFrame;
    task_CellFade? m_compCellFade_Yaji;

    /// <summary>Its arrow points to the right.</summary>
    public static SceneObject Template => UiTemplates.Of<task_BookYaji>();

    public void EntryYaji()
    {
        SetYaji_In();
        m_iProc = Step.FadingIn;
    }

    public void SetYaji_In()
    {
        Show(true);
        m_compCellFade_Yaji =
            task_CellFade.EntryTask(m_objYaji, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, FRAME_IN_YAJI);
    }

    /// <summary>Hides the arrow for ten seconds.</summary>
    public void SetYaji_OutIn()
    {
        Show(false);
        (m_iProc, m_fFrame) = (Step.Away, 0);
    }

    public void SetYaji_Out()
    {
        Show(false);
        m_iProc = Step.Steady;
    }

    public void SetYaji_Pos(Vector3 vec3Pos) => Object.LocalPosition = vec3Pos;

    public void ReleaseYaji()
    {
        Show(false);
        Object.Destroy();
    }

    protected override void OnUpdate()
    {
        if (m_iProc == Step.Away)
        {
            m_fFrame += qzSysDef.qzCOUNT_UP();
            if (m_fFrame > FRAME_WAIT_OUT) EntryYaji();
        }
        else if (m_iProc == Step.FadingIn && m_compCellFade_Yaji!.Get_End())
        {
            Show(true);
            // A pass count of -1 never ends. One blink takes twice the given length, 120 frames
            // out and 120 back, or four seconds.
            m_compCellFade_Yaji = task_CellFade.EntryTask(m_objYaji, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUTIN, FRAME_INOUT_YAJI,
                -1, useBase: true);
            m_iProc = Step.Steady;
        }
    }

    void Show(bool shown)
    {
        // The old tween is released before another is added, as two on one object would both write
        // its alpha.
        if (m_compCellFade_Yaji != null) m_compCellFade_Yaji.ReleaseTask();
        qzModelUtil.SetActive(m_objYaji, shown);
    }
}
