namespace Kelu.Game;

/// <summary>The wok.</summary>
public sealed class tool_Cfrypan_00 : Component
{
    public SceneObject m_objColliderAround = null!;

    public static tool_Cfrypan_00? GetComponentSub(SceneObject obj) => obj.Get<tool_Cfrypan_00>();

    public void SetActive_objColliderAround(bool active) => m_objColliderAround.Active = active;
}
