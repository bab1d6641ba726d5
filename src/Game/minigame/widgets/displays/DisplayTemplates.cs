/*
 * Registers a builder that makes the scale board's template: a board picture, the unit's sign and
 * three digit wheels under one root. The wheels go to the component as hundreds, tens and ones,
 * the order in which it divides its number. It then picks each digit by seeking in that wheel's
 * clip.
 */
namespace Kelu.Game;

/// <summary>The board of <see cref="MG_bd_hakari_01"/>: a number of grams.</summary>
public sealed class DisplayTemplates : IContent
{
    const float DigitWidth = 46;

    static readonly TextStyle DigitStyle = TextStyles.Score with { Size = 66 };

    /// <summary>The unit's short name in the player's language.</summary>
    public static string Gram => qzTextManager.GetTextMgName("_59_Gram") ?? "";

    public void Register(Catalogue catalogue) =>
        catalogue.Template(Board_Common.PathOf(Board_Common.eRES_BOARD_DEF.MG_bd_hakari_01), BuildScaleBoard);

    static SceneObject BuildScaleBoard()
    {
        var root = Ui.Group(null, nameof(MG_bd_hakari_01));
        var board = Ui.Image(root, UiSprites.Board(280, 124)).Object;
        // The component pops the root with a scale of 4, so a quarter here brings the board out at
        // its drawn size.
        board.LocalScale = new Vector3(1 / MG_bd_hakari_01.c_fScaleIn, 1 / MG_bd_hakari_01.c_fScaleIn, 1);
        Ui.Image(board, Digit(Gram), 72);
        return root.Add(new MG_bd_hakari_01
        {
            m_cmpLinkedAnimators = [Wheel(board, 0), Wheel(board, 1), Wheel(board, 2)],
        }).Object;
    }

    static Animator Wheel(SceneObject board, int place)
    {
        // Places 0, 1 and 2 land at x = -74, -28 and 18.
        var wheel = Ui.Image(board, Digit("0"), DigitWidth * (place - 2) + 18, name: $"Wheel{place}").Object;
        // Key d holds digit d, so seeking to second 7 shows a 7.
        CurveKey<Sprite?>[] digits = [.. Enumerable.Range(0, 10).Select(d => (CurveKey<Sprite?>)(d, Digit($"{d}")))];
        wheel.Animate(Clip.Once("Digits", 10).Sprites("", digits));
        return wheel.Get<Animator>()!;
    }

    static Sprite Digit(string glyph) =>
        Painter.Sprite($"Scale{glyph}", 70, 130, p => p.Text(glyph, DigitStyle, maxWidth: 64), glyph);
}
