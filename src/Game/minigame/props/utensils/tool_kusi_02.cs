namespace Kelu.Game;

/// <summary>A skewer with places for food along it.</summary>
public sealed class tool_kusi_02 : Component
{
    public SceneObject[] m_objLocates = [];

    public SceneObject? GetLocatoObj(int n) => Prop.Locator(m_objLocates, n);
}
