namespace Kelu.Game;

/// <summary>A tray that knows its corners.</summary>
public sealed class tool_bat_11_00 : Component
{
    /// <summary>Left-up, right-up, left-down and right-down, as the player sees them.</summary>
    public SceneObject[] m_objLocates = [];

    public SceneObject? GetLocate(int n) => Prop.Locator(m_objLocates, n, "ロケーター取得失敗");
}
