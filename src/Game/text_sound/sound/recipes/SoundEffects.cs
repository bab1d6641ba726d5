namespace Kelu.Game;

/// <summary>What each sound effect sounds like: one recipe an identifier, by topic.</summary>
public static partial class SoundEffects
{
    /// <summary>No chop or splash is quite like the one before; only tunes keep their notes.</summary>
    const float NaturalSpread = 0.04f;

    public static SoundRecipe RecipeOf(SE se) =>
        Natural(se) is { } natural ? natural with { PitchSpread = NaturalSpread } : Interface(se) ?? Verdicts(se)
        ?? throw new ArgumentOutOfRangeException(nameof(se), se, "This is no sound effect.");

    static SoundRecipe? Natural(SE se) => Cutting(se) ?? Heat(se) ?? Liquids(se) ?? Handling(se) ?? Cartoon(se);
}
