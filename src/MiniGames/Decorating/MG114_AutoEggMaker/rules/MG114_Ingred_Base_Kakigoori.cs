namespace Kelu.MiniGames.MG114;

/// <summary>The dishes of the shaved ice.</summary>
sealed class MG114_Ingred_Base_Kakigoori : Component
{
    /// <summary>The holders of the dishes, by place.</summary>
    public SceneObject[] p_IngredObj = [];

    /// <summary>The dishes are smaller than a single one would be.</summary>
    public float DishSize = 1;

    public void SetInit(SceneObject dish)
    {
        foreach (var holder in p_IngredObj) dish.Copy(holder).Scaled(DishSize);
    }

    public void SetBofun(int idx) => MG114_Ingred.Bofun(Object, p_IngredObj[idx]);
}
