namespace Kelu.Game;

/// <summary>A bowl that can be touched as a whole.</summary>
public sealed class tool_bowl_10 : Component
{
    public BoxCollider m_cmpLinkedCollider = null!;

    public void SetActive_BoxCollider(bool active) => m_cmpLinkedCollider.Enabled = active;
}
