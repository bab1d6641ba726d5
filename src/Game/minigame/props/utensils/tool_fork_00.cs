/*
 * Gives the fork a box collider that callers switch on and off; its template supplies the box,
 * disabled at first.
 */
namespace Kelu.Game;

/// <summary>The fork.</summary>
public sealed class tool_fork_00 : Component
{
    public BoxCollider m_cmpLinkedCollider = null!;

    public static tool_fork_00 Entry(SceneObject template, SceneObject? parent, Vector3 position) =>
        Prop.Entry<tool_fork_00>(template, parent, position);

    public void SetColliderOnOff(bool active) => m_cmpLinkedCollider.Enabled = active;
}
