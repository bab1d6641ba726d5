namespace Kelu.Game;

/// <summary>A plate with an invisible fence that keeps food on it.</summary>
public sealed class tool_dish_01_02 : Component
{
    public SceneObject m_objLinkedColliderAround = null!;

    public static tool_dish_01_02? GetComponentSub(SceneObject obj) => obj.Get<tool_dish_01_02>();

    public void SetActive_objLinkedColliderAround(bool active) => m_objLinkedColliderAround.Active = active;
}
