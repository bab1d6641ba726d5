namespace Kelu.Game;

/// <summary>A palette knife that turns what is in a pan, by numbered animations.</summary>
public sealed class tool_pknife_02 : Component
{
    public Animator m_cmpLinkedAnimator = null!;
    public BoxCollider m_cmpLinkedBoxCollider = null!;

    /// <summary>The state of an animation, to be given to the animator.</summary>
    public static string StateOf(int n) => $"tool_pknife_02__a{n:00}";

    public static tool_pknife_02 Entry(SceneObject template, SceneObject? parent, Vector3 position)
    {
        var knife = Prop.Entry<tool_pknife_02>(template, parent, position);
        knife.SetAnimPlayOnOff(false);
        return knife;
    }

    public static tool_pknife_02? GetComponentSub(SceneObject obj) => obj.Get<tool_pknife_02>();

    public void SetAnimPlayOnOff(bool on) => m_cmpLinkedAnimator.Speed = on ? 1 : 0;

    /// <summary>Starts the present animation again.</summary>
    public void SetResetAnim() => qzModelAnim_Mecanim.SetReset(m_cmpLinkedAnimator, 0);

    /// <summary>Holds the first pose of an animation.</summary>
    public void SetAnimPre(int n)
    {
        m_cmpLinkedAnimator.Play(StateOf(n));
        SetAnimPlayOnOff(false);
    }

    public void SetColliderOnOff(bool active) => m_cmpLinkedBoxCollider.Enabled = active;
}
