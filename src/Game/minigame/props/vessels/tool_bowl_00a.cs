/*
 * Plays the tipping of the bowl once per call of SetProcPlay_a00 and reports its end through
 * IsEnd. OnUpdate watches the animation's share while m_bPlaying is set.
 */
namespace Kelu.Game;

/// <summary>A measuring bowl, which can be tipped out once it is full.</summary>
public sealed class tool_bowl_00a : Component
{
    public const string TipState = "tool_bowl_00a__a00";

    public Animator m_cmpLinkedAnimator = null!;
    public SceneObject m_objLinkedColliderAround = null!;
    public SceneObject m_objLinkedAnim = null!;
    public SceneObject m_objLinkedParticle = null!;

    bool m_bPlaying;
    /// <summary>
    /// Stays true after a tip until the next one starts, so a caller may poll it late.
    /// </summary>
    bool m_bEnd;

    public SceneObject GetObjLinkedColliderAround() => m_objLinkedColliderAround;

    public SceneObject GetObjLinkedAnim() => m_objLinkedAnim;

    public SceneObject GetObjLinkedParticle() => m_objLinkedParticle;

    public void SetActive_ObjLinkedColliderAround(bool active) => m_objLinkedColliderAround.Active = active;

    public void SetProcPlay_a00()
    {
        (m_bPlaying, m_bEnd) = (true, false);
        Rewind(speed: 1);
    }

    public bool IsEnd() => m_bEnd;

    /// <summary>
    /// Keeps the bowl from tipping by itself before it is asked to.
    /// </summary>
    protected override void OnCreated() => m_cmpLinkedAnimator.Speed = 0;

    protected override void OnUpdate()
    {
        if (m_bPlaying && m_cmpLinkedAnimator.State().NormalizedTime >= 1)
        {
            (m_bPlaying, m_bEnd) = (false, true);
            // With speed 0 the state does not run on, so the bowl waits for the next request.
            Rewind(speed: 0);
        }
    }

    void Rewind(float speed)
    {
        m_cmpLinkedAnimator.Play(TipState);
        m_cmpLinkedAnimator.Speed = speed;
    }
}
