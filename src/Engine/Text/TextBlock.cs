namespace Kelu.Engine;

/// <summary>Everything that decides where the letters of a text lie.</summary>
public readonly record struct TextBlock(string Text, float Size)
{
    /// <summary>A language tag: it picks the forms of Chinese characters and some rules of shaping.</summary>
    public string Language { get; init; } = "en";

    public TextAlignment Alignment { get; init; } = TextAlignment.Center;

    /// <summary>A factor on the usual distance between lines.</summary>
    public float LineSpacing { get; init; } = 1;

    /// <summary>The text shrinks until it fits this width and height; 0 sets no limit.</summary>
    public Vector2 Box { get; init; }

    /// <summary>Whether lines too long for the box break before the text shrinks.</summary>
    public bool Wraps { get; init; }

    /// <summary>
    /// Whether its lines begin on the right. In a language written so, a text that begins with a foreign name does, too.
    /// </summary>
    public bool ReadsFromRight => IsFromRight(Language) ? Bidi.HasRightToLeft(Text) : Bidi.IsRightToLeft(Text);

    /// <summary>Whether a language is written from right to left.</summary>
    public static bool IsFromRight(string language) => language is "ar" or "fa";

    /// <summary>The factor, 1 at most, that makes something of this size fit the box.</summary>
    internal float ShrinkFor(Vector2 size) =>
        MathF.Min(Box.X > 0 && size.X > Box.X ? Box.X / size.X : 1, Box.Y > 0 && size.Y > Box.Y ? Box.Y / size.Y : 1);
}
