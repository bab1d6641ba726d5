/*
 * Creates the cake turntable from a template and gives out base and dish as separate objects, so
 * that a game can handle one without the other.
 */
namespace Kelu.Game;

/// <summary>The cake turntable.</summary>
public sealed class tool_table_08 : Component
{
    public SceneObject m_objBase = null!;
    public SceneObject m_objDish = null!;
    public BoxCollider m_cmpLinkedCollider = null!;

    public static tool_table_08 Entry(SceneObject template, SceneObject? parent, Vector3 position) =>
        Prop.Entry<tool_table_08>(template, parent, position);

    public SceneObject GetBaseObject() => m_objBase;

    public SceneObject GetDishObject() => m_objDish;

    public void SetLinkedColliderActive_Around(bool active) => m_cmpLinkedCollider.Enabled = active;
}
