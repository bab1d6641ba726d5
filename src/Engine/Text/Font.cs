namespace Kelu.Engine;

/// <summary>
/// A named choice among the <see cref="Fonts"/>. Every font shows every script; the language decides which face is asked
/// first, and without one that is <see cref="TextRenderer.DefaultLanguage"/>.
/// </summary>
public sealed record Font(string Name, string? Language = null) : IShared
{
    public static Font Default { get; } = new("Default");

    /// <summary>For a text that is in this language whatever the player's is.</summary>
    public static Font For(string language) => new(language, language);
}
