namespace Kelu.Game;

/// <summary>Tongs on the flat screen, either open or closed.</summary>
public sealed class tool_2D_tong_00 : Component
{
    public SceneObject m_objOpen = null!;
    public SceneObject m_objClose = null!;

    public void SetOpen() => (m_objOpen.Active, m_objClose.Active) = (true, false);

    public void SetClose() => (m_objOpen.Active, m_objClose.Active) = (false, true);
}
