namespace Kelu.Game;

/// <summary>The names of the recipes.</summary>
public static class RecipeTbl
{
    /// <summary>The name in the current language, by recipe number (not catalogue number).</summary>
    public static string? GetName(int idx) => qzTextManager.GetTextRecipeName(idx);
}
