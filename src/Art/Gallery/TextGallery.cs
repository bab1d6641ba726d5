/*
 * Sets sample texts in many scripts, lengths and styles on one page. Samples fill a grid of
 * labels, each with the font for its language; below them stand three boards with texts that fit
 * more or less easily, and at the bottom three score texts.
 */
namespace Kelu.Art;

/// <summary>Shows every script of the game, and how a text keeps to its box.</summary>
internal sealed class TextGallery : IContent
{
    /// <summary>
    /// The order decides the look: three samples make a row, and the row picks the style.
    /// </summary>
    internal static readonly (string Language, string Text)[] Samples =
    [
        ("en", "Slice the carrot quickly!"),
        ("de", "Süße Klöße für Jörg"),
        ("cs", "Přidej lžíci čerstvé šťávy"),
        ("pl", "Pokrój żółtą gruszkę, proszę"),
        ("tr", "Fırında fiyonk böreği, İyi!"),
        ("vi", "Cắt cà rốt thật đều nhé!"),
        ("ru", "Нарежь морковь ещё!"),
        ("ja", "にんじんを上手に切ろう！"),
        ("ko", "당근을 빨리 썰어 보세요!"),
        ("zh-Hans", "快把胡萝卜切成 12 片！"),
        ("zh-Hant", "快把胡蘿蔔切成 12 片！"),
        ("th", "หั่นแครอทให้เป็นชิ้นเล็ก ๆ"),
        ("hi", "गाजर के स्वादिष्ट टुकड़े काटिए!"),
        ("ar", "قطّع 12 جزرة مع Kelu (بسرعة)!"),
        ("fa", "هویج‌ها را با چاقو خرد کن!"),
    ];

    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Text", Build);

    static void Build()
    {
        var page = InterfaceGallery.Page(Backdrops.Of(BackdropPattern.Gingham, Palette.Lilac));
        TextStyle[] styles =
            [TextStyles.Caption with { Size = 26 }, TextStyles.Body with { Size = 26 }, TextStyles.Shout(Slabs.Title, 26)];
        // Sample 7 falls in row 2 and column 1, so it gets the third style and stands at x 0, y
        // 270 - 2 * 66 = 138. Row 3 starts with the first style again.
        foreach (var (i, (language, text)) in Samples.Index())
            Ui.Label(page, text, styles[i / 3 % 3], i % 3 * 370 - 370, 270 - i / 3 * 66, width: 340).Font = Font.For(language);

        string[] texts =
        [
            "A short text keeps its size.",
            "A long translation first breaks its lines, and then shrinks until it fits its box, however long it is.",
            "長い文章は、箱からはみ出さないように、まず改行してから、小さくなります。",
        ];
        // A label of 296 by 112 on a board of 340 by 150 keeps a margin even when the text fills
        // it.
        foreach (var (i, text) in texts.Index())
            Ui.Label(Ui.Board(page, 340, 150, x: i * 370 - 370, y: -120), text, TextStyles.Heading, width: 296, height: 112);
        Ui.Label(page, "01:59", TextStyles.Score, -530, -264, anchor: TextAnchor.MiddleLeft);
        Ui.Label(page, "×2.5", TextStyles.Score, 0, -264);
        Ui.Label(page, "", TextStyles.Score, 530, -264, anchor: TextAnchor.MiddleRight).SetNumber(98765, "N0");
    }
}
