namespace Kelu.Game;

/// <summary>A base with places for toppings. Each one takes the nearest place that is free.</summary>
public sealed class tool_pizza_01 : Component
{
    public SceneObject[] LOCATER_CHEESE = [];

    SceneObject?[] m_objFoods = [];

    public static tool_pizza_01? Get_Component(SceneObject? model) => Given.Model(model) ? model.Get<tool_pizza_01>() : null;

    /// <summary>A topping for which there is no place left is destroyed.</summary>
    public void Set_Parent(SceneObject? topping)
    {
        if (!Given.Model(topping)) return;
        int nearest = -1;
        for (int i = 0; i < m_objFoods.Length; i++)
            if (m_objFoods[i] == null && (nearest < 0 || DistanceTo(i) < DistanceTo(nearest))) nearest = i;
        if (nearest < 0)
        {
            topping.Destroy();
            return;
        }
        m_objFoods[nearest] = topping;
        topping.SetParent(LOCATER_CHEESE[nearest]);

        float DistanceTo(int place) => Vector3.DistanceSquared(topping.Position, LOCATER_CHEESE[place].Position);
    }

    protected override void OnCreated() => m_objFoods = new SceneObject?[LOCATER_CHEESE.Length];

    protected override void OnUpdate()
    {
        if (Time.Scale == 0) return;
        foreach (var topping in m_objFoods)
            if (topping != null) (topping.LocalPosition, topping.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }
}
