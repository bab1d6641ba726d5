/*
 * Registers a builder for each of the two age boards. Furnish makes the panel, the three texts and
 * the two buttons that the base class works with; Question and NumberPad then add what their own
 * board needs. Texts start empty because the boards fill them in OnStarted, and the panel starts
 * hidden because the board's routine shows it.
 */
namespace Kelu.Game;

/// <summary>Builds the two boards that ask for the player's age.</summary>
sealed class AgeTemplates : IContent
{
    const float Width = 600, Height = 480, KeyStep = 72;

    public void Register(Catalogue catalogue)
    {
        UiTemplates.Register(catalogue, Question);
        UiTemplates.Register(catalogue, NumberPad);
    }

    static keluAgeCheckBoard2 Question(SceneObject root)
    {
        var board = Furnish(root, new keluAgeCheckBoard2(), okX: 133);
        board.m_compFont_Ask = Texts.On(board.m_objMain, "", Slabs.Title, 40, y: 38, width: 520, height: 100);
        board.m_compButtonNg = Buttons.Pill(board.m_objMain, "NG", "", -133, -96, 220, 66, Slabs.Secondary).Shown();
        return board;
    }

    static keluAgeCheckBoard NumberPad(SceneObject root)
    {
        var board = Furnish(root, new keluAgeCheckBoard(), okX: -153);
        Ui.Image(board.m_objMain, UiSprites.Well(230, 96, Color.White), -153, 41);
        board.m_compFont_Age = Texts.On(board.m_objMain, "", Slabs.Low, 64, -153, 41, 200);
        // The order matters: the board takes the index of the touched key as the digit, and index
        // 10 as clear.
        board.m_prefabButton = [.. Enumerable.Range(0, 11).Select(key => Key(board.m_objMain, key))];
        return board;
    }

    static task_SpriteButton Key(SceneObject parent, int key)
    {
        // Digits 1 to 9 fill three rows from the top. Key 6 gives DivRem(5, 3) = (1, 2), hence x =
        // 66 + 144 = 210 and y = 116 - 72 = 44. The 0 sits below the 8, with the clear key to its
        // right.
        var (row, column) = key == 0 ? (3, 1) : key == 10 ? (3, 2) : Math.DivRem(key - 1, 3);
        var (x, y) = (66 + KeyStep * column, 116 - KeyStep * row);
        return key == 10
            ? Buttons.Round(parent, Symbol.Back, x, y, 60, Slabs.Over, "Clear").Shown()
            : Buttons.Tile(parent, $"Key{key}", 60, 60, x, y, corner: 30)
                .Captioned($"{key}", size: 30, on: Slabs.Secondary).Shown();
    }

    static T Furnish<T>(SceneObject root, T board, float okX) where T : AgeBoard
    {
        var main = board.m_objMain = Ui.Group(root, "Main").Hidden();
        Ui.Image(main, UiSprites.Board(Width, Height));
        Ui.Image(main, UiSprites.Band(430), y: Height / 2);
        board.m_compFont_Title = Texts.On(main, "", Slabs.Title, 30, y: Height / 2, width: 390);
        board.m_compFont_TtlSub = Texts.Body(main, "", size: 24, y: 180, width: 520);
        board.m_compFont_Mess = Texts.Body(main, "", size: 22, y: -194, width: 540, height: 56);
        board.m_compButtonOk = Buttons.Pill(main, "OK", "", okX, -96, 220, 66).Shown();
        board.m_compButtonEnd = Buttons.Close(main, 280, 240, 63).Shown();
        return board;
    }
}
