namespace Kelu.Art;

/// <summary>
/// Translated words for a sprite. They keep the player's language, which picks their font: on the thread that paints them, it may
/// have changed meanwhile.
/// </summary>
public readonly record struct PaintedWords(string Text, string Language)
{
    public static implicit operator PaintedWords(string text) => new(text, TextRenderer.DefaultLanguage);
}
