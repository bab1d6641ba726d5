namespace Kelu.Game;

/// <summary>The noodle cutter: a blade on a rail, above a bed for the dough.</summary>
public sealed class tool_hotyo_03 : Component
{
    const float CenterDivisor = 0.7f;

    public SceneObject m_objHotyo = null!;
    public SceneObject m_objHotyoEdge = null!;
    public SceneObject m_objFoodPos = null!;

    public SceneObject GetHotyoObj() => m_objHotyo;

    public SceneObject GetHotyoEdgeObj() => m_objHotyoEdge;

    public SceneObject GetFoodPosObj() => m_objFoodPos;

    public float GetDivHotyoCenter() => CenterDivisor * Object.LocalScale.X;

    public void SetColliderON() => Prop.EnableColliders(Object, true);
}
