namespace Kelu.Game;

/// <summary>Stand-in for the present of an invitation. It ends at once, gives nothing and notes nothing as given.</summary>
public sealed class task_GetPresent_Recipe : Component
{
    public static task_GetPresent_Recipe Entry(
        SceneObject? template, SceneObject objOya, int iCoin, RECIPE_NO_DEF eRecipeNo, QZ_FILE_SERVER_DATA?[] file) =>
        objOya.AddChild(nameof(task_GetPresent_Recipe)).Add<task_GetPresent_Recipe>();

    public SceneObject? m_prefab_BlackBoard;

    public static void LoadReciep(RECIPE_NO_DEF eRecipeNo, QZ_FILE_SERVER_DATA?[] file) { }

    public bool IsEnd() => true;

    public void Release() => Object.Destroy();
}
