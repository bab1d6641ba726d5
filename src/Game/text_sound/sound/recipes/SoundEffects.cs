namespace Kelu.Game;

/// <summary>What each sound effect sounds like: one recipe an identifier, by topic.</summary>
public static partial class SoundEffects
{
    public static SoundRecipe RecipeOf(SE se) =>
        Cutting(se) ?? Heat(se) ?? Liquids(se) ?? Handling(se) ?? Cartoon(se) ?? Interface(se) ?? Verdicts(se)
        ?? throw new ArgumentOutOfRangeException(nameof(se), se, "This is no sound effect.");
}
