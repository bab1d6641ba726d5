/*
 * Copies a crêpe pan from a template and switches its box collider, so that a game decides when
 * the pan can be hit.
 */
namespace Kelu.Game;

/// <summary>The flat pan for crêpes.</summary>
public sealed class tool_crepepan_00 : Component
{
    public BoxCollider m_cmpLinkedCollider = null!;

    public static tool_crepepan_00 Entry(SceneObject template, SceneObject? parent, Vector3 position) =>
        Prop.Entry<tool_crepepan_00>(template, parent, position);

    public void SetColliderOnOff(bool active) => m_cmpLinkedCollider.Enabled = active;
}
