/*
 * Lays out the board that LoginBonus_Main plays on and gives that component its parts: the places,
 * the present, and templates for the stamp and the bonus mark. Build makes the places in the order
 * in which they are stamped, since the card uses its stamp count as an index into them.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>Builds the log-in card: six round places in two rows, and a large seventh with the present.</summary>
static class LoginCardTemplate
{
    const int PerRow = 3;
    const float Spacing = 124;

    static Sprite Stamp => Painter.Sprite("LoginStamp", 130, 130, p => p.At(0, 0, () => p
        .Sticker(Star(52, points: 14, waist: 0.9f), Slabs.Pink).Fill(Circle(38), Color.White).Picture("shortcake", 60),
            turn: 10));

    public static SceneObject Build() => SceneObject.Template(() =>
    {
        var root = Ui.Group(null, "LoginCard");
        var board = Ui.Board(root, 660, 400, keluTextTable.Get(eKELU_TEXT.LGBNS_MIDASHI));
        Texts.Body(board, eKELU_TEXT.LGBNS_TEXT_00, size: 23, y: 126, width: 580, height: 60);
        SceneObject[] places = [.. Enumerable.Range(0, LoginBonus_Main.c_iStampMax).Select(i => Place(board, i))];
        // The present is a child of the last place, the one whose stamp completes the card.
        var present = Ui.Picture(places[^1], "wrapped_gift", 130, y: 16).Object;
        Ui.Image(places[^1], BookSprites.Tag(eKELU_TEXT.LGBNS_GET, Slabs.Primary, 176, 38, 22), y: -82);
        return root.Add(new LoginBonus_Main
        {
            m_objLinkedStampBoards = places,
            m_objLinkedPresentBox = present,
            m_resStamp = SceneObject.Template(() => Ui.Image(null, Stamp).Object
                .Add(new LoginBonus_Stamp { m_resEfShock04 =
                    eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_EF_shock_04_00) }).Object),
            m_resAddStamp = SceneObject.Template(() => Ui.Group(null, "BonusStamp")
                .Add(new task_LoginBonus_Add { m_sprite_Bonus = Symbols.New("+1", 96) }).Object),
        }).Object;
    });

    static SceneObject Place(SceneObject board, int index)
    {
        bool isLast = index == LoginBonus_Main.c_iStampMax - 1;
        var (row, column) = Math.DivRem(index, PerRow);
        // Index 4 gives row 1 and column 1, so x = -240 + 124 = -116 and y = 18 - 124 = -106. The
        // large place is centred between the rows: (18 - 106) / 2 = -44.
        var place = isLast
            ? Ui.Image(board, UiSprites.Well(200, 236, Slabs.Gold.Top.Lighter(0.4f), corner: 30), 196, -44).Object
            : Ui.Image(board, UiSprites.Well(108, 108, corner: 54), -240 + Spacing * column, 18 - Spacing * row).Object;
        // On the last place the number is smaller and moves to the top left, as the present takes
        // up the middle.
        Ui.Label(place, $"{index + 1}", TextStyles.Caption with { Size = isLast ? 28 : 40 }, isLast ? -74 : 0, isLast ? 92 : 0);
        return place;
    }
}
