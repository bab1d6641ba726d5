namespace Kelu.Game;

/// <summary>Stand-in for the looks of that board.</summary>
public static class IngredNameTemplates
{
    public static SceneObject Board => null!;
}
