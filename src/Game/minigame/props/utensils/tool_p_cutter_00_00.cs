/*
 * Drives the press through its animator, with m_iProc telling what OnUpdate has to wait for.
 * Set_PlayAnim runs to the end, Set_ReturnAnim rewinds, and the automatic return runs forward to a
 * chosen share and then backward to 0. Each of these finishes in Idle, which IsEnd reports.
 * Set_ParAnim and Set_StopAnim act on the animator alone and leave the step as it is.
 */
namespace Kelu.Game;

public enum eTOOL_P_CUTTER_LOCATER { POTATO_00, POTATO_01, MOVE, MAX }

public enum eTOOL_P_CUTTER_ANIM { NONE, NORMAL, STRONG, MAX }

/// <summary>A press that cuts a potato. It presses once, goes back by itself, or follows the touch.</summary>
public sealed class tool_p_cutter_00_00 : Component
{
    /// <summary>
    /// Indexed by eTOOL_P_CUTTER_ANIM, so the order must match that enum; MAX has no entry.
    /// </summary>
    public static readonly string[] strAnimName = ["idle", "tool_p_cutter_00_00__a00", "tool_p_cutter_00_00__a01"];

    public SceneObject[] OBJ_LOCATER = [];
    public float m_fSpeed = 1;

    Animator m_comAnim = null!;
    Step m_iProc;
    /// <summary>
    /// Remembered so that Set_ReturnAnim rewinds the same animation that was last played.
    /// </summary>
    eTOOL_P_CUTTER_ANIM m_eAnim;
    /// <summary>
    /// The share at which an automatic return turns round.
    /// </summary>
    float m_fPer;

    enum Step { Idle = 0, Play = 10, Return = 20, AutoReturn = 30, Returning = 31 }

    public static tool_p_cutter_00_00? Entry(SceneObject? parent, SceneObject? template) =>
        Prop.Entry<tool_p_cutter_00_00>(parent, template);

    public static tool_p_cutter_00_00? Get_Component(SceneObject? model) =>
        Given.Model(model) ? model.GetInTree<tool_p_cutter_00_00>() : null;

    public void Release() => Object.Destroy();

    public bool IsEnd() => m_iProc == Step.Idle;

    public SceneObject? Get_Locater(eTOOL_P_CUTTER_LOCATER e) => Prop.Locator(OBJ_LOCATER, (int)e);

    public SceneObject[] Get_Locaters() => OBJ_LOCATER;

    public void Set_AnimSpeed(float speed) => m_fSpeed = speed;

    public void Set_PlayAnim(eTOOL_P_CUTTER_ANIM animation)
    {
        (m_eAnim, m_iProc) = (animation, Step.Play);
        Show(animation, 0, m_fSpeed);
    }

    /// <summary>Back to the start at once.</summary>
    public void Set_ReturnAnim()
    {
        // This step lasts only until the next update that is not paused, which makes it Idle.
        m_iProc = Step.Return;
        Show(m_eAnim, 0, 0);
    }

    /// <summary>Goes on to a share of the animation, and from there back.</summary>
    public void Set_AutoReturnAnim(float per) => (m_fPer, m_iProc, m_comAnim.Speed) = (per, Step.AutoReturn, m_fSpeed);

    public void Set_StopAnim() => m_comAnim.Speed = 0;

    /// <summary>Shows a share of the normal press.</summary>
    public void Set_ParAnim(float per) => Show(eTOOL_P_CUTTER_ANIM.NORMAL, per, 0);

    protected override void OnCreated()
    {
        m_comAnim = Object.GetInTree<Animator>(includeInactive: true)!;
        Set_StopAnim();
    }

    protected override void OnUpdate()
    {
        // While time stands still the step is kept, so IsEnd cannot turn true during a pause.
        if (Time.Scale == 0 || IsEnd()) return;
        float share = m_comAnim.State().NormalizedTime;
        // With m_fPer at 0.6 and a speed of 1, the press runs on until the share is 0.6 or more,
        // then plays at -1 until it is 0 or less.
        if (m_iProc == Step.AutoReturn && share >= m_fPer) (m_iProc, m_comAnim.Speed) = (Step.Returning, -m_fSpeed);
        else if (m_iProc == Step.Return || (m_iProc == Step.Play && share >= 1) || (m_iProc == Step.Returning && share <= 0))
            m_iProc = Step.Idle;
    }

    void Show(eTOOL_P_CUTTER_ANIM animation, float share, float speed)
    {
        m_comAnim.Play(strAnimName[(int)animation], start: share);
        m_comAnim.Speed = speed;
    }
}
