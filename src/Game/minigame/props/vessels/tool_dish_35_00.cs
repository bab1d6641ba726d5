namespace Kelu.Game;

/// <summary>A serving plate with an invisible fence that keeps food on it.</summary>
public sealed class tool_dish_35_00 : Component
{
    public SceneObject m_objLinkedColliderAround = null!;

    public static tool_dish_35_00? GetComponentSub(SceneObject obj) => obj.Get<tool_dish_35_00>();

    public void SetActive_objLinkedColliderAround(bool active) => m_objLinkedColliderAround.Active = active;
}
