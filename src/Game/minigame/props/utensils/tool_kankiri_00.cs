/*
 * Plays one turning animation in two halves, driven by the player's swings. Set_PlayAnim sets the
 * animator going and notes in m_iProc which half is due; OnUpdate watches the animation's share
 * and freezes it at 0.5 or 1. IsEnd then turns true and the next swing can be given.
 */
namespace Kelu.Game;

public enum eTOOL_KANKIRI_LOCATER { LINE, MAX }

/// <summary>A can opener. A swing up turns it half way round the lid, a swing down the rest.</summary>
public sealed class tool_kankiri_00 : Component
{
    public const string TurnState = "tool_kankiri_00__a00";

    public static readonly float ANIM_SPEED = 1;

    public SceneObject OBJ_GROUP = null!, OBJ_TOOL = null!;
    public SceneObject[] OBJ_LOCATER = [];

    Animator m_comAnim = null!;
    Step m_iProc;

    enum Step { Idle = 0, ToHalf = 10, ToEnd = 20 }

    public static tool_kankiri_00? Entry(SceneObject? parent, SceneObject? template) =>
        Prop.Entry<tool_kankiri_00>(parent, template);

    public static tool_kankiri_00? Get_Component(SceneObject? model) =>
        Given.Model(model) ? model.GetInTree<tool_kankiri_00>() : null;

    public void Release() => Object.Destroy();

    /// <summary>
    /// Also true before the first swing, as Idle is the default step.
    /// </summary>
    public bool IsEnd() => m_iProc == Step.Idle;

    public SceneObject? Get_Locater(eTOOL_KANKIRI_LOCATER e) => Prop.Locator(OBJ_LOCATER, (int)e);

    public SceneObject[] Get_Locaters() => OBJ_LOCATER;

    public void Set_Active(bool active) => OBJ_TOOL.Active = active;

    public void Set_PlayAnim(eTOUCH_SHAKE_LOOP_VEC swing)
    {
        if (swing == eTOUCH_SHAKE_LOOP_VEC.NONE) return;
        bool up = swing == eTOUCH_SHAKE_LOOP_VEC.UP;
        // Only an upward swing starts the state anew. A downward one just gives the animator its
        // speed back, so it goes on from the half where Hold left it.
        if (up) m_comAnim.Play(TurnState);
        m_comAnim.Speed = ANIM_SPEED;
        m_iProc = up ? Step.ToHalf : Step.ToEnd;
    }

    protected override void OnCreated()
    {
        m_comAnim = Object.GetInTree<Animator>(includeInactive: true)!;
        Hold(1);
    }

    protected override void OnUpdate()
    {
        if (Time.Scale == 0 || IsEnd()) return;
        float end = m_iProc == Step.ToHalf ? 0.5f : 1;
        if (m_comAnim.State().NormalizedTime < end) return;
        // An update seldom hits the goal exactly, so the pose is set back to it: a share of 0.53
        // becomes 0.5.
        Hold(end);
        m_iProc = Step.Idle;
    }

    void Hold(float share)
    {
        m_comAnim.Play(TurnState, start: share);
        m_comAnim.Speed = 0;
    }
}
