namespace Kelu.Game;

/// <summary>The wok. Its origin is the root of the handle, as with <see cref="tool_frypan_00_00"/>.</summary>
public sealed class tool_Cfrypan_00 : Component
{
    public SceneObject m_objColliderAround = null!;

    public static tool_Cfrypan_00? GetComponentSub(SceneObject obj) => obj.Get<tool_Cfrypan_00>();

    public void SetActive_objColliderAround(bool active) => m_objColliderAround.Active = active;
}
