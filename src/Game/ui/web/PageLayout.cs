/*
 * Turns the lines of a page into cards stacked downwards from a corner. Build splits the lines
 * that PageLines lets through at their headings, and Card writes one such group and answers its
 * height, which places the next card. Y falls as the column grows, so heights are subtracted.
 */
namespace Kelu.Game;

/// <summary>Lays out the text of a packaged page: each heading begins a card with a picture.</summary>
static class PageLayout
{
    public const string Heading = "# ";

    const string Point = "- ";
    const float Gap = 12, Margin = 18, Picture = 84, Indent = 22, LineGap = 12;

    static readonly TextStyle Words = TextStyles.Body with { Size = 23 };

    /// <summary>
    /// Builds the cards below the upper left corner, and answers their height. Arabic and Persian begin on the right.
    /// </summary>
    public static float Build(SceneObject parent, string text, Vector2 corner, float width)
    {
        string[] lines = [.. PageLines.ThatHold(TextFile.ReadList(text))];
        // Lines before the first heading belong to no card and aren't shown.
        int[] starts = [.. Enumerable.Range(0, lines.Length).Where(i => lines[i].StartsWith(Heading, StringComparison.Ordinal))];
        float y = corner.Y;
        foreach (var (index, start) in starts.Index())
        {
            int end = index + 1 < starts.Length ? starts[index + 1] : lines.Length;
            y -= Card(parent, lines.AsSpan(start..end), new(corner.X, y), width) + Gap;
        }
        // The gap after the last card doesn't count: cards of 120 and 200 move y down by 344, and
        // the answer is 332.
        return corner.Y - y - Gap;
    }

    static Sprite PictureOf(string name) => name switch
    {
        "kelu" => Portraits.Kelu(Picture),
        "kelu_coin" => Symbols.Coin(Picture),
        _ => Pictures.Shadowed(name, Picture),
    };

    static float Card(SceneObject parent, ReadOnlySpan<string> lines, Vector2 corner, float width)
    {
        // "# kelu, Hello, you" gives the picture "kelu" and the title "Hello, you". Without a
        // comma, the same words serve as both.
        string[] heading = lines[0][Heading.Length..].Split(", ", 2);
        // The title decides the side for the whole card, so its lines and picture can't end up on
        // different sides.
        bool fromRight = new TextBlock(heading[^1], Words.Size) { Language = TextRenderer.DefaultLanguage }.ReadsFromRight;
        var card = Ui.Group(parent, "Card", corner.X, corner.Y);
        // The ground is made before what lies on it, but gets its sprite at the end, when the
        // wrapped text has shown how high the card must be.
        var ground = Ui.Group(card, "Ground").Add(new SpriteRenderer());
        Ui.Image(card, PictureOf(heading[0]), Along(Margin + Picture / 2), -Margin - Picture / 2);

        const float X = 2 * Margin + Picture;
        float y = -Margin - Write(heading[^1], TextStyles.Heading, -Margin, indent: 0);
        foreach (string line in lines[1..])
        {
            bool isPoint = line.StartsWith(Point, StringComparison.Ordinal);
            y -= LineGap;
            if (isPoint) Ui.Image(card, UiSprites.Flat(8, 8), Along(X + Indent / 2), y - 0.6f * Words.Size).Color = Palette.Coral;
            y -= Write(isPoint ? line[Point.Length..] : line, Words, y, isPoint ? Indent : 0);
        }

        // A short text still leaves room for the picture: the least height is 18 + 84 + 18 = 120.
        float height = MathF.Max(-y, Margin + Picture) + Margin;
        ground.Sprite = UiSprites.Card(width, height, Slabs.White);
        ground.Object.LocalPosition = new(width / 2, -height / 2, 0);
        return height;

        // Mirrors a place across the card: with a width of 600, 120 becomes 480.
        float Along(float x) => fromRight ? width - x : x;

        float Write(string words, TextStyle style, float top, float indent)
        {
            var label = Ui.Label(card, words, style, Along(X + indent), top, width - X - indent - Margin,
                anchor: fromRight ? TextAnchor.UpperRight : TextAnchor.UpperLeft);
            // Wrapping must be on before the height is read, since that height moves the next line
            // down.
            label.Wraps = true;
            return label.Area.Height;
        }
    }
}
