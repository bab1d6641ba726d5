namespace Kelu.Game;

/// <summary>
/// Builds the game's text widget in the colours of the kit. It shrinks to its width; given a height, it breaks its lines first.
/// </summary>
public static class Texts
{
    /// <summary>Running text on a board or in a bubble.</summary>
    public static qzFontText Body(
        SceneObject? parent, Words words, float size = 24, float x = 0, float y = 0, float width = 0, float height = 0) =>
        Build(parent, words, Palette.Text, Slabs.Cream.Top, size, x, y, width, height);

    /// <summary>Letters that read well on a slab: violet on a pale one, else white with an outline.</summary>
    public static qzFontText On(
        SceneObject? parent, Words words, SlabColors slab, float size, float x = 0, float y = 0, float width = 0,
        float height = 0) =>
        Build(parent, words, slab.IsPale ? Palette.TextViolet : Color.White,
            slab.IsPale ? Color.Lerp(slab.Top, slab.Bottom, 0.4f) : slab.Lip,
            size, x, y, width, height);

    static qzFontText Build(
        SceneObject? parent, Words words, Color fill, Color outline, float size, float x, float y, float width, float height)
    {
        var text = FontTextTemplates.Build(parent, words.Text, x: x, y: y, size: size, width: width, height: height);
        text.SetColor(fill);
        text.SetColor_Outline(outline);
        return text;
    }
}
