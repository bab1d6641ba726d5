/*
 * Moves the character between her height in view and her height below it. Both directions go
 * through Slide, which replaces a running slide and sets the step; OnUpdate then calls EndSlide
 * once the movement is over. Requests made meanwhile wait, since only the Idle step applies them.
 */
namespace Kelu.Game;

// Sliding into view from below and out again. With bActiveSkip a slide leaves the character's visibility alone.
public sealed partial class keluControl
{
    public float KELU_IN_Y = -34;
    public float KELU_OUT_Y = -240;
    public float FRAME_KELU_OUT = qzSysDef.qzCHG_FPS60(10);

    public void SetKeluAnim_In() => SetKeluAnim_In(Object.LocalPosition.WithY(KELU_IN_Y), bActiveSkip: false);

    public void SetKeluAnim_In(Vector3 vec3Pos, bool bActiveSkip)
    {
        // An earlier slide out may have hidden her in EndSlide.
        if (!bActiveSkip) Object.Active = true;
        Slide(eKELU_ANIM_PROC_DEF.IN, vec3Pos, bActiveSkip);
    }

    public void SetKeluAnim_Out(bool bActiveSkip = false) =>
        Slide(eKELU_ANIM_PROC_DEF.OUT, Object.LocalPosition.WithY(KELU_OUT_Y), bActiveSkip);

    /// <summary>
    /// The target is worked out when the timer runs out, so it keeps the x and z she has then.
    /// </summary>
    public void SetKeluAnim_WaitToOut(float fFrameWait) =>
        Run.m_compTask_Func_MoveWait = task_Func.Entry_Frame(Object, fFrameWait, _ => SetKeluAnim_Out(), null);

    /// <summary>True when she is <em>not</em> sliding.</summary>
    public bool IsKeluAnim() => Run.m_compCircleJump_Kelu == null || Run.m_compCircleJump_Kelu.IsEnd();

    /// <summary>
    /// Leaves the step alone: during Sliding the next update takes the missing slide for a finished
    /// one, so a slide out cut short can still hide her.
    /// </summary>
    public bool ReleaseKeluAnim()
    {
        if (Run.m_compCircleJump_Kelu == null) return false;
        Run.m_compCircleJump_Kelu.Release();
        Run.m_compCircleJump_Kelu = null;
        return true;
    }

    void Slide(eKELU_ANIM_PROC_DEF kind, Vector3 target, bool activeSkip)
    {
        ReleaseKeluAnim();
        Run.m_compCircleJump_Kelu =
            task_ModelCircleJump.Entry(Object, target, 0, FRAME_KELU_OUT);
        (Run.m_eAnimProc, Run.m_bActiveSkip) = (kind, activeSkip);

        // A rebuild comes first, and leads on to the slide.
        if (Run.m_iProc is not (Step.Rebuild or Step.RebuildStates)) Run.m_iProc = Step.Sliding;
    }

    void EndSlide()
    {
        ReleaseKeluAnim();
        if (Run.m_eAnimProc == eKELU_ANIM_PROC_DEF.OUT && !Run.m_bActiveSkip) Object.Active = false;
        (Run.m_eAnimProc, Run.m_bActiveSkip) = (eKELU_ANIM_PROC_DEF.NONE, false);
        Run.m_iProc = Step.Idle;
    }
}
