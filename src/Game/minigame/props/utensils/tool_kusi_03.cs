namespace Kelu.Game;

/// <summary>A grilling skewer with places for food along it.</summary>
public sealed class tool_kusi_03 : Component
{
    public SceneObject[] m_objLocates = [];

    public static tool_kusi_03 Entry(SceneObject template, SceneObject? parent, Vector3 position) =>
        Prop.Entry<tool_kusi_03>(template, parent, position);

    public SceneObject? GetLocate(int n) => Prop.Locator(m_objLocates, n, "idx is over!");

    public int GetLocateNum() => m_objLocates.Length;
}
