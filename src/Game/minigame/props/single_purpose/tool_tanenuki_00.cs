namespace Kelu.Game;

/// <summary>The cherry pitter, with a place for its guide arrow (yaji).</summary>
public sealed class tool_tanenuki_00 : Component
{
    public SceneObject m_objYaji = null!;
    public BoxCollider m_cmpLinkedCollider = null!;

    public SceneObject GetYajiObj() => m_objYaji;

    public void SetTouchCheck(bool active) => m_cmpLinkedCollider.Enabled = active;
}
