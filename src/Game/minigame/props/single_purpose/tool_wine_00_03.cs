namespace Kelu.Game;

/// <summary>A bottle of wine; locator 0 is its mouth.</summary>
public sealed class tool_wine_00_03 : Component
{
    public SceneObject[] m_objLocators = [];
    public SceneObject? m_objCollider;

    public SceneObject GetLocator(int n) => m_objLocators[n];

    public Vector3 GetLocatorPos(int n) => m_objLocators[n].LocalPosition;

    public void SetUseCollider(bool active) => m_objCollider?.Active = active;
}
