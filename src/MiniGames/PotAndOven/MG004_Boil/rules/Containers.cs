namespace Kelu.MiniGames.MG004;

/// <summary>The bowls and bottles that pour when they are told to.</summary>
static class Containers
{
    const float c_fInIngredAnimSpd = 2;

    /// <summary>Where a finger can take one, seen from its origin.</summary>
    static readonly Vector3 Middle = new(0, 2.5f, 0);
    const float Reach = 5;

    /// <summary>A container that waits at a place, and neither hops in nor out.</summary>
    public static MG_InIngredAnim Hold(SceneObject template, SceneObject parent, Vector3 place, float speed = c_fInIngredAnimSpd)
    {
        var container = MG_InIngredAnim.Entry(template, Vector3.Zero)!;
        container.SetParent(parent);
        container.Object.LocalPosition = place;
        container.Set_AnimStart(false);
        container.Set_InOutMove(false);
        container.Set_ParticleSortingLayer();
        container.Get_Tool()?.Get<tool_bowl_02_00>()?.Set_Speed(speed);
        container.Get_Tool()?.Get<tool_bin_00>()?.Set_Speed(speed);
        return container;
    }

    public static void MakeTouchable(SceneObject container) =>
        container.Add(new SphereCollider { Center = Middle, Radius = Reach, IsTrigger = true });
}
