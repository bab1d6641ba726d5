namespace Kelu.Game;

/// <summary>Stand-in for the row of covered dishes that shows the stock: five bare places.</summary>
public sealed class task_Restaurant_Cloche : Component
{
    const int TABLE_NUM = 5;
    const float Distance = 10;

    readonly List<SceneObject> m_oStock = [];

    /// <summary>Carries the pieces of the row.</summary>
    public static SceneObject Template => SceneObject.Template(() => new SceneObject("Cloche"));

    public static task_Restaurant_Cloche Entry(
        SceneObject template, SceneObject parent, Vector3 position, Vector3 scale, Vector3 rotation)
    {
        var row = parent.AddChild("Cloche", position).Turned(rotation.X, rotation.Y, rotation.Z).Add<task_Restaurant_Cloche>();
        for (int i = 0; i < TABLE_NUM; i++) row.m_oStock.Add(row.Object.AddChild("StockTable", new(-Distance * i, 0, 0)));
        return row;
    }

    public void SetRecipeIcon(Sprite[] icons) { }

    public void SetStarPrefab(SceneObject? star) { }

    public void SetCheckStock() { }

    public void SetCheckStock(RECIPE_NO_DEF recipe) { }

    /// <summary>Shows dishes that have just been cooked.</summary>
    public void SetGetRecipe(RECIPE_NO_DEF[] recipes, int[] counts) { }

    public bool IsAnimEnd() => true;

    /// <summary>The place from which a recipe is served.</summary>
    public SceneObject SetOpenCloche(RECIPE_NO_DEF recipe) => m_oStock[(int)recipe % TABLE_NUM];

    /// <summary>The sold-out place that the player touched in this frame, or -1.</summary>
    public int GetTouch_ClocheNo() => -1;

    public void Release() => Object.Destroy();
}
