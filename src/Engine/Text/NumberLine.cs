using System.Buffers;

namespace Kelu.Engine;

/// <summary>
/// Draws scores, times and counters character by character, so that a number that changes each frame paints nothing new.
/// </summary>
internal readonly ref struct NumberLine(TextStore store, ReadOnlySpan<char> text, TextStyle style)
{
    const string Characters = "0123456789:.,+-/%x×";

    static readonly SearchValues<char> Known = SearchValues.Create(Characters);
    static readonly string[] Singles = [.. Characters.Select(char.ToString)];

    readonly ReadOnlySpan<char> _text = text;

    public Vector2 Size
    {
        get
        {
            float width = 0;
            foreach (char character in _text)
                width += store.Layout(BlockOf(character)).Size.X;
            return new Vector2(width, style.Size);
        }
    }

    public static bool CanShow(ReadOnlySpan<char> text) => !text.ContainsAnyExcept(Known);

    /// <summary>Coat by coat, so that no character's edge covers its neighbour's face.</summary>
    public void AddTo(QuadList quads, Vector2 upperLeft, float scale, float pixelsPerUnit, Color color)
    {
        ReadOnlySpan<(TextLayers, bool)> coats =
        [
            (TextLayers.Rim, style.Rim.Color.A > 0 || style.Shadow.A > 0),
            (TextLayers.Outline, style.Outline.Color.A > 0),
            (TextLayers.Fill, true),
        ];
        foreach (var (layer, shown) in coats)
        {
            var pen = upperLeft;
            for (int i = 0; shown && i < _text.Length; i++)
            {
                var block = BlockOf(_text[i]);
                store.Bake(new(block, style, pixelsPerUnit, layer)).AddTo(quads, pen, scale, color);
                pen.X += store.Layout(block).Size.X * scale;
            }
        }
    }

    TextBlock BlockOf(char character) => new(Singles[Characters.IndexOf(character)], style.Size);
}
