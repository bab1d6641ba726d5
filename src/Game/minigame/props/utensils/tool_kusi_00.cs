/*
 * Copies a skewer from a template and lets a game switch the collider at its tip on or off, so
 * that touches count only when wanted.
 */
namespace Kelu.Game;

/// <summary>A skewer whose tip can be felt.</summary>
public sealed class tool_kusi_00 : Component
{
    public SceneObject m_objTip = null!;
    public SphereCollider m_cmpTipCollider = null!;

    public static tool_kusi_00 Entry(SceneObject template, SceneObject? parent, Vector3 position) =>
        Prop.Entry<tool_kusi_00>(template, parent, position);

    public SceneObject GetObjTip() => m_objTip;

    public void SetActive_TipCollider(bool active) => m_cmpTipCollider.Enabled = active;
}
