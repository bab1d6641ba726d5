/*
 * Supplies the pieces from which the boards for moving a game between devices are put together.
 * TakeOver makes the bare board in a shared style. The With methods add a button or note and hand
 * the same board back, so calls can be nested, while the Add methods place labels, fields, plates,
 * pictures and extra buttons on it. No state is kept here apart from constants, so whatever is
 * added belongs to the board passed in.
 */
using static Kelu.Game.Board_Common.BOARD_COL_DEF;
using static Kelu.Game.eKELU_TEXT;
using Board = Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

// What the boards of moving the game are made of.
public static partial class keluDialog
{
    /// <summary>
    /// Length bounds handed to the text fields. The password entry shares the upper bound of 10 but
    /// passes 1 as its lower bound.
    /// </summary>
    const int LongestId = 10, ShortestId = 4;
    /// <summary>
    /// AnswerHeight is the default height of OK and the fixed height of NG. LabelEdge is adapted to
    /// the reading order before use.
    /// </summary>
    const float AnswerHeight = -195, LabelEdge = -270;

    /// <summary>By how much a board makes room for the note below it.</summary>
    static readonly Vector3 RaisedPlace = new(0, 45, 0);

    /// <summary>
    /// Shared by entry and display fields, so an id looks equally large whether it is typed or only
    /// shown.
    /// </summary>
    static readonly Vector3 FieldScale = new(1.2f, 1.5f, 1);

    /// <summary>
    /// Passing eKELU_TEXT.MAX as title or message leaves that text out, since TextOf turns it into
    /// null.
    /// </summary>
    static Board TakeOver(
        SceneObject template, SceneObject? parent, Vector3 place, eKELU_TEXT title, eKELU_TEXT message, float titleScale = 0.8f,
        float messageY = -15, float messageScale = 0.8f, bool darkens = true) =>
        Entry_Com_Template(template, parent, place, Vector3.One, new(0, 155, -1), Flat(titleScale), new(0, messageY, -1),
            Flat(messageScale), lineSpacing: 1, darkens, framed: false, Board.eBOARD_TYPE.TITLE, PANEL_BACKUP, title, message);

    static Board WithOk(Board board, eKELU_TEXT caption, float y = AnswerHeight, float x = 0)
    {
        board.SetButton_Ok(TextOf(caption));
        board.SetPos_ButtonOk(new(x, y, -1));
        board.SetSca_ButtonOk(Vector3.One);
        return board;
    }

    /// <summary>
    /// There is no height parameter, so an OK beside it is level only while it keeps its default
    /// height.
    /// </summary>
    static Board WithNG(Board board, eKELU_TEXT caption, float x = 0)
    {
        board.SetButton_NG(TextOf(caption));
        board.SetPos_ButtonNG(new(x, AnswerHeight, -1));
        board.SetSca_ButtonNG(Vector3.One);
        return board;
    }

    /// <summary>
    /// The two buttons mirror each other: with the default x, OK stands at 155 and NG at -155.
    /// </summary>
    static Board WithAnswers(Board board, eKELU_TEXT ok, eKELU_TEXT ng, float x = 155) =>
        WithNG(WithOk(board, ok, x: x), ng, -x);

    static Board WithClose(Board board, float x)
    {
        board.SetButton_Close();
        board.SetPos_ButtonClose(new(x, 190, -1));
        board.SetSca_ButtonClose(Flat(1.5f));
        return board;
    }

    /// <summary>
    /// The caption decides the button: KELU_BTN_RETURN gives an NG in error colours, any other
    /// caption an OK. Whoever changes a caption must also check which answer the caller waits for.
    /// </summary>
    static Board WithEnd(Board board, eKELU_TEXT caption)
    {
        if (caption != KELU_BTN_RETURN) return WithOk(board, caption);
        board.SetColor(ERROR);
        return WithNG(board, caption);
    }

    /// <summary>Raises the board, and says below it how long the id is good.</summary>
    static Board WithDayNote(Board board, SceneObject prefabPlate)
    {
        board.SetPosition_Board(RaisedPlace);
        AddDayNote(board, prefabPlate);
        return board;
    }

    /// <summary>
    /// Leaves the board where it is, for callers that choose their own height. Plate and text share
    /// -290, and the text's smaller depth puts it before the plate.
    /// </summary>
    static void AddDayNote(Board board, SceneObject prefabPlate)
    {
        AddPlate(board, prefabPlate, -290);
        AddNote(board, BACKUP_MESS_LIMIT_24, -290, 0.8f, FONTTEXT_COLOR.W_BLUEGARY);
    }

    /// <summary>
    /// The copy, not the prefab, gets the layer and becomes the icon, so one prefab can serve
    /// several boards.
    /// </summary>
    static void AddPlate(Board board, SceneObject prefabPlate, float y)
    {
        var copy = prefabPlate.Copy(board.GetMainObj());
        qzModelUtil.SetLayer(copy, eSYS_LAYER_DEF.eL_2D_COM);
        board.SetIcon(copy, new Vector3(0, y, 2));
    }

    /// <summary>Pictures a game that goes from one device to another.</summary>
    static void AddDevices(Board board, float y)
    {
        Add(Pictures.Shadowed("mobile_phone", 92), -130);
        Add(Pictures.Shadowed("laptop", 104), 130);
        // Pulsing returns the object to use from here on, so the name and the place go to that
        // one.
        var arrow = Pulsing(qzSprite.EntrySprite(Symbols.Sticker(Symbol.Next, 56)));
        arrow.Name = "Arrow";
        board.SetIcon(arrow, new Vector3(0, y, -1));

        void Add(Sprite device, float x) =>
            board.SetIcon(qzSprite.EntrySprite(device), new Vector3(x, y, -1));
    }

    static void AddNote(Board board, eKELU_TEXT text, float y, float scale, FONTTEXT_COLOR color) =>
        board.SetText(TextOf(text), new(0, y, -1), Vector3.Zero, Flat(scale), color);

    /// <summary>
    /// Edge and anchor both go through ReadingOrder.Along and must stay paired, or the text would
    /// start from the wrong side of its edge.
    /// </summary>
    static void AddLabel(Board board, eKELU_TEXT text, float y) => board.SetText(
        TextOf(text), new(ReadingOrder.Along(LabelEdge), y, -1), Vector3.Zero, Flat(0.8f), FONTTEXT_COLOR.BR_WHITE,
        ReadingOrder.Along(TextAnchor.MiddleLeft));

    static void AddEntry(Board board, float y, string text, int shortest) =>
        board.SetInputText(new(0, y, 0), FieldScale, Vector3.One, TextAnchor.MiddleCenter, FONTTEXT_COLOR.GRAY, text,
            TextOf(AU_BACKUP_INPUT), LongestId, shortest, bViewMode: false);

    /// <summary>
    /// View mode is what sets this apart from AddEntry; the text gets its own stretch of 1.1 by
    /// 0.9.
    /// </summary>
    static void AddDisplay(Board board, float y, string text) =>
        board.SetInputText(new(0, y, 0), FieldScale, new(1.1f, 0.9f, 1), TextAnchor.MiddleCenter, FONTTEXT_COLOR.BROWN, text, "",
            LongestId, ShortestId, bViewMode: true);

    /// <summary>
    /// The order of calls gives the buttons their numbers, which callers use to tell them apart.
    /// The button is returned for further dressing.
    /// </summary>
    static task_SpriteButton AddExtraButton(Board board, SceneObject template, Vector3 place, float scale)
    {
        var button = task_SpriteButton.EntrySpriteButton(
            template, board.GetMainObj(), place, Flat(scale), eSYS_LAYER_DEF.eL_2D_COM).Shown();
        board.SetSpriteButton(button);
        return button;
    }
}
