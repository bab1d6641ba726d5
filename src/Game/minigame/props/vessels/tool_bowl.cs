namespace Kelu.Game;

/// <summary>The mixing bowl. It catches nothing until its colliders are switched on.</summary>
public sealed class tool_bowl : Component
{
    public SceneObject COLLIDER = null!;

    public static tool_bowl? GetComponentSub(SceneObject obj) => obj.Get<tool_bowl>();

    public void SetBowl_ColliderActive(bool active) => Prop.EnableColliders(COLLIDER, active);
}
