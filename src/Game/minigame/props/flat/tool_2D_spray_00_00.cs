namespace Kelu.Game;

/// <summary>A spray can with a rod.</summary>
public sealed class tool_2D_spray_00_00 : Component
{
    static readonly Vector3 VEC_POS_ROD_END = new(0, -310, 0);

    public SceneObject m_prefabRod = null!, m_prefabNozzleLocate = null!;

    public static SceneObject? GetObjNozzleLocate(SceneObject? spray) =>
        Given.Model(spray) ? spray.Get<tool_2D_spray_00_00>()?.m_prefabNozzleLocate : null;

    public static SceneObject? GetObjRod(SceneObject? spray) =>
        Given.Model(spray) ? spray.Get<tool_2D_spray_00_00>()?.m_prefabRod : null;

    /// <summary>The far end of the rod, counted from the spray.</summary>
    public static Vector3 GetPosRodEnd(SceneObject? spray) => Given.Model(spray) ? VEC_POS_ROD_END : Vector3.Zero;
}
