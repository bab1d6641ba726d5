namespace Kelu.Game;

/// <summary>Stand-in for the pop-up of the servings that the restaurant has gained: it ends at once.</summary>
public sealed class task_PopUp_RecipeStock : Component
{
    public eSYS_LAYER_DEF m_eLayer;
    public SceneObject? m_prefabAreaKira;
    public bool m_bIsEnd = true;

    public static SceneObject Template => null!;

    public static task_PopUp_RecipeStock Entry(
        SceneObject template, SceneObject objOya, Vector3 vec3Pos, Sprite[] icons, RECIPE_NO_DEF eMain, RECIPE_NO_DEF eSub,
            int iMain, int iSub) =>
        objOya.AddChild("RecipeStock").Add<task_PopUp_RecipeStock>();

    public void SetBlackBoard() { }

    public void Release() => Object.Destroy();
}
