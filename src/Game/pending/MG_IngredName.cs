namespace Kelu.Game;

/// <summary>Stand-in for the board that names ingredients.</summary>
public static class MG_IngredName
{
    public static void InitIngredName(SceneObject template, SceneObject objOya) { }
    public static void ReleaseIngredNameTask() { }
}
