namespace Kelu.Game;

/// <summary>The bamboo mat, with places for fillings from its near edge to its far one.</summary>
public sealed class tool_makisu_00 : Component
{
    public SceneObject[] m_objLocators = [];

    public SceneObject GetLocator(int n) => m_objLocators[n];

    public Vector3 GetLocatorPos(int n) => m_objLocators[n].LocalPosition;
}
