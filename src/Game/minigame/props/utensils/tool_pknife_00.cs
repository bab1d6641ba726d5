/*
 * Copies a palette knife from a template and switches its box collider, which decides whether the
 * knife can be hit.
 */
namespace Kelu.Game;

/// <summary>The palette knife.</summary>
public sealed class tool_pknife_00 : Component
{
    public BoxCollider m_cmpLinkedCollider = null!;

    public static tool_pknife_00 Entry(SceneObject template, SceneObject? parent, Vector3 position) =>
        Prop.Entry<tool_pknife_00>(template, parent, position);

    public void SetColliderOnOff(bool active) => m_cmpLinkedCollider.Enabled = active;
}
