namespace Kelu.MiniGames.MG277;

/// <summary>What a variant stacks.</summary>
sealed class MG277_Burger_Data
{
    /// <summary>The height of the food on a dish.</summary>
    public const float DishFloor = 0.9f;

    const float DishSize = 0.84f, DishHeight = 0.8f;

    /// <summary>The layers, of which the last is always the top, and where their dishes stand.</summary>
    public SceneObject[] p_IngredData = [];
    public Vector3[] p_IngredSetPos = [];

    public SceneObject p_BaseModelData = null!;

    /// <summary>The height at which the first layer lies.</summary>
    public float p_BaseSetOnY;

    public SceneObject p_DishData = null!;

    public int Count => p_IngredData.Length;

    public void Load() => p_DishData = Tool_Common.Load(eRES_TOOL_COMMON.tool_dish_03)!;

    /// <summary>A dish with something on it, which can be touched all over.</summary>
    public SceneObject Serve(SceneObject food, SceneObject parent, Vector3 place)
    {
        var dish = parent.AddChild("SetIngred", place);
        p_DishData.Copy(dish).Scaled(DishSize, DishHeight, DishSize);
        food.Copy(dish).At(0, DishFloor, 0);
        return dish;
    }
}
