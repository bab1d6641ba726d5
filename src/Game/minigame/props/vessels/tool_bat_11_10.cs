namespace Kelu.Game;

/// <summary>A tray that knows its bottom.</summary>
public sealed class tool_bat_11_10 : Component
{
    public SceneObject m_objBottom = null!;

    public SceneObject GetBottom() => m_objBottom;
}
