/*
 * Creates the strainer from a template, with its animation held still.
 */
namespace Kelu.Game;

/// <summary>The noodle strainer; its animation waits until a game starts it.</summary>
public sealed class tool_yukiri_00a : Component
{
    public Animator m_cmpLinkedAnimator = null!;
    public BoxCollider m_cmpLinkedCollider = null!;
    public SceneObject m_objLocator = null!;

    public static tool_yukiri_00a Entry(SceneObject template, SceneObject? parent, Vector3 position) =>
        Prop.Entry<tool_yukiri_00a>(template, parent, position);

    public void SetColliderActive(bool active) => m_cmpLinkedCollider.Enabled = active;

    /// <summary>
    /// Speed 0 holds the animation where it stands from the moment of creation; nothing moves until
    /// a caller raises the speed of m_cmpLinkedAnimator.
    /// </summary>
    protected override void OnCreated() => m_cmpLinkedAnimator.Speed = 0;
}
