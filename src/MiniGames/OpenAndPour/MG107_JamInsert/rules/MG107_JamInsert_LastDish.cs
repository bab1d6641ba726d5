namespace Kelu.MiniGames.MG107;

/// <summary>The plate for all macarons, with the places of the first four, and that of the fifth on top of them.</summary>
sealed class MG107_JamInsert_LastDish : Component
{
    const float DishSize = 1.35f;

    public SceneObject[] p_SetIngredPosObj = [];
    public SceneObject p_LastIngredPosObj = null!;

    public void SetDish(SceneObject dish) => dish.Copy(Object).At(0, 0, 0).Scaled(DishSize);
}
