/*
 * Caches layouts and painted texts by value, with baking drawing its layout from the same cache
 * that measuring fills.
 */
namespace Kelu.Engine;

/// <summary>The run's language and the texts that were laid out and baked lately.</summary>
internal sealed class TextStore : WorldService
{
    const int MostLayouts = 2000;
    const long MostBytes = 64 << 20;

    readonly RecentCache<TextBlock, TextLayout> layouts = new(MostLayouts, block => new TextLayout(block), _ => 1);
    readonly RecentCache<Recipe, BakedText> baked;

    /// <summary>
    /// Set here because a field initializer cannot refer to the instance method Make.
    /// </summary>
    public TextStore() => baked = new(MostBytes, Make, text => text.Bytes);

    /// <summary>
    /// TextRenderer copies this into its blocks when the font names no language, so a change yields
    /// new keys, not stale layouts.
    /// </summary>
    public string Language { get; set; } = "en";

    public TextLayout Layout(in TextBlock block) => layouts.Get(block);

    public BakedText Bake(in Recipe recipe) => baked.Get(recipe);

    BakedText Make(Recipe recipe) => new(Layout(recipe.Block), recipe.Style, recipe.Layers, recipe.PixelsPerUnit);

    public readonly record struct Recipe(
        TextBlock Block, TextStyle Style, float PixelsPerUnit, TextLayers Layers = TextLayers.All);
}
