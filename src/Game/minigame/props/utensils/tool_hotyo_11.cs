/*
 * Gives callers the knife's parts and a centre offset that grows with the object's x scale: at a
 * scale of 2 it is 0.1 * 2 = 0.2.
 */
namespace Kelu.Game;

/// <summary>The long, straight knife that cuts thin strips.</summary>
public sealed class tool_hotyo_11 : Component
{
    const float CenterDivisor = 0.1f;

    public SceneObject m_objHotyo = null!;
    public SceneObject m_objHotyoEdge = null!;

    public SceneObject GetHotyoObj() => m_objHotyo;

    public SceneObject GetHotyoEdgeObj() => m_objHotyoEdge;

    public float GetDivHotyoCenter() => CenterDivisor * Object.LocalScale.X;

    public void SetColliderON() => Prop.EnableColliders(Object, true);
}
