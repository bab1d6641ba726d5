namespace Kelu.Game;

/// <summary>A ladle with a place where it pours, and one for food in it.</summary>
public sealed class tool_otama_00_03 : Component
{
    public SphereCollider m_cmpSphereCollider = null!;
    public BoxCollider m_cmpBoxCollider = null!;
    public SceneObject m_objFoodPos_00 = null!;
    public SceneObject m_objFoodPos_01 = null!;

    public void SetActive_SphereCollider(bool active) => m_cmpSphereCollider.Enabled = active;

    public void SetActive_BoxCollider(bool active) => m_cmpBoxCollider.Enabled = active;

    public SceneObject GetFoodPos_00() => m_objFoodPos_00;

    public SceneObject GetFoodPos_01() => m_objFoodPos_01;
}
