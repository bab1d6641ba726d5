/*
 * Creates the grater from a template through Prop.Entry and gives out its m_objOnPos point;
 * SetCollider only switches the linked collider on.
 */
namespace Kelu.Game;

/// <summary>The grater.</summary>
public sealed class tool_oroshi_01 : Component
{
    public SceneObject m_objOnPos = null!;
    public BoxCollider m_cmpLinkedCollider = null!;

    public static tool_oroshi_01 Entry(SceneObject template, SceneObject? parent, Vector3 position) =>
        Prop.Entry<tool_oroshi_01>(template, parent, position);

    public SceneObject GetOnPosObj() => m_objOnPos;

    public void SetCollider() => m_cmpLinkedCollider.Enabled = true;
}
