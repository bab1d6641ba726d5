/*
 * Builds ready-made boards for notices and questions across the game. Entry_Com_Template is the
 * common way in: it creates a board, copies texts, places, scales and colours into it and starts
 * its entrance. The public entries call it, directly or through EntryGiveUp, and then add buttons,
 * icons or extra texts and may change the layer or the start animation. TextOf, Flat, Pulsing and
 * AddYesAndNo are shared helpers, also for other boards of this class. Whoever gets a board back
 * must watch it for the answer.
 */
using static Kelu.Game.Board_Common.BOARD_COL_DEF;
using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.task_keluDialog_2DCom.eBOARD_TYPE;
using Board = Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

/// <summary>
/// The catalogue of ready-made dialogs. Each entry returns a board that is armed already; those that return nothing close
/// and release themselves.
/// </summary>
public static partial class keluDialog
{
    /// <summary>
    /// Handed to SetButton_FrameEnd as a number of frames, so the time depends on the frame rate:
    /// at 60 frames a second it is 1.5 seconds.
    /// </summary>
    const float NoticeFrames = 90;

    /// <summary>Where boards stand that are moved to the last 2D layer.</summary>
    static readonly Vector3 FarPlace = new(0, 0, 50);

    /// <summary>Where boards stand that lie just before their parent.</summary>
    static readonly Vector3 NearPlace = new(0, 0, -1);

    /// <summary>
    /// No board is returned, so the caller can't close it; the frame count takes the place of a
    /// button.
    /// </summary>
    public static void EntryLittileCooking_Kill(SceneObject template, SceneObject? parent) =>
        Entry_Com_Template(template, parent, NearPlace, new(0.9f, 0.65f, 1),
            new(0, 102, -1), Vector3.One, new(0, -19, -1), Vector3.One, lineSpacing: 1,
            darkens: true, framed: false, TITLE, PANEL_FOODON_INFO, LIT_TIT_COOKING, LIT_MESS_FOOD)
            .SetButton_FrameEnd(NoticeFrames);

    /// <summary>
    /// The parts are stacked from top to bottom: title at 190, message at 120, icon at -20, second
    /// text at -174 and OK at -265. A longer text in one of them presses on its neighbours.
    /// </summary>
    public static Board Entry_HappyFarm_First(
        SceneObject template, SceneObject? parent, Vector3 vec3Pos, bool bBlackBoard, Sprite spriteIcon)
    {
        var board = Entry_Com_Template(template, parent, vec3Pos, new(1.19f, 1.2f, 1),
            new(0, 190, 0), Flat(0.9f), new(0, 120, 0), Vector3.One, lineSpacing: 1,
            darkens: bBlackBoard, framed: false, TITLE, PANEL_RESTAURANT_LVLUP, TMN_TIT_VILLAGE, VILLAGE_MESS_OPEN_FIRST);
        // A board has one message, so the second text is laid on it separately.
        board.SetText(TextOf(VILLAGE_MESS_GET_FOOD_FIRST), new(0, -174, 0), Vector3.Zero, Flat(0.9f), FONTTEXT_COLOR.BLUE_WHITE);
        board.SetButton_Ok(TextOf(STO_TOJIRU));
        board.SetPos_ButtonOk(new(0, -265, 0));
        board.SetSca_ButtonOk(Vector3.One);
        board.SetIcon(qzSprite.EntrySprite(spriteIcon), new Vector3(0, -20, -1));
        // Replaces the start animation that Entry_Com_Template has set.
        board.SetStartAnim(eME_IN_MODE._003_001);
        return board;
    }

    /// <summary>Tells a Japanese player that the texts can be shown with kanji, and offers the language screen.</summary>
    public static Board EntryKanji_Oshirase(SceneObject template, SceneObject? parent)
    {
        var board = Entry_Com_Template(template, parent, FarPlace, new(1, 0.8f, 1),
            new(0, 125.5f, -1), Vector3.One, new(0, -25, -1), Flat(0.8f), lineSpacing: 1,
            darkens: true, framed: false, TITLE, PANEL_KANJI, OPT_GENGO, KANJI_INFO);
        // The board is made first and then moved to the last layer, for which FarPlace is meant.
        board.SetLayer(eSYS_LAYER_DEF.eL_2D_LAST);
        AddYesAndNo(board, y: -220, noScale: 0.9f);
        return board;
    }

    /// <summary>
    /// There is only a close button, so the caller learns nothing but that the board was closed.
    /// </summary>
    public static Board EntryDoujyouOpen(SceneObject template, SceneObject? parent, Vector3 vec3Pos, Sprite spriteLetsTry)
    {
        var board = Entry_Com_Template(template, parent, vec3Pos, new(0.9f, 0.7f, 1),
            new(0, 110, -1), Flat(0.92f), new(0, -13, -1), Flat(0.8f), lineSpacing: 1,
            darkens: true, framed: false, TITLE, PANEL_DOUJYOU_OPEN, RMN_KELUDOJO, KELUDOJO_OPEN);
        board.SetButton_Close();
        board.SetPos_ButtonClose(new(280, 135, -2));
        board.SetSeIn(SE.SHOP_JINGLE_SOSO);
        // The picture hangs from the board's parent rather than from the board, and its place is
        // relative to that parent. With bReleaseOn the board is told to release it, which ties it
        // to the board's life.
        board.SetIcon(Pulsing(Placing.Sprite(spriteLetsTry, parent, new(-120, -230, -1), Vector3.Zero, Vector3.One)),
            bReleaseOn: true);
        return board;
    }

    /// <summary>Asks for a newer version of the game, where this one knows no weekly target.</summary>
    public static Board EntryChallengeTarget_UpDate(SceneObject template, SceneObject? parent)
    {
        var board = Entry_Com_Template(template, parent, Vector3.Zero, Vector3.One,
            new(0, 154, -1), Vector3.One, new(0, -15, -1), Flat(0.85f), lineSpacing: 1,
            darkens: true, framed: false, TITLE, PANEL_CHALLENGE_CONTEST, REV_TITLE, CAUTION_PLEASE_UPDATE);
        // Yes arrives as OK and no as NG; NG is drawn at 0.7 so that it stands back behind OK.
        AddYesAndNo(board, y: -195, noScale: 0.7f);
        board.SetButtonOK_FreeTouch();
        // Overrides the usual start animation, so this board comes without one.
        board.SetStartAnim(eME_IN_MODE.NONE);
        return board;
    }

    /// <summary>
    /// There is no NG here: yes is OK, and declining means closing. The close button keeps the
    /// place the board gives it.
    /// </summary>
    public static Board EntryRankingResult(SceneObject template, SceneObject? parent)
    {
        var board = Entry_Com_Template(template, parent, Vector3.Zero, new(0.8f, 0.6f, 1),
            new(0, 92, -1), Vector3.One, new(0, -10, -1), Flat(0.8f), lineSpacing: 1,
            darkens: true, framed: false, TITLE, PANEL_RANKING_RESULT, CHA_TITLE, CHA_RNK_RESULT_JUMP);
        board.SetButton_Ok(TextOf(BTN_YES));
        board.SetPos_ButtonOk(new(0, -120, -1));
        board.SetButton_Close();
        return board;
    }

    /// <summary>Asks whether to give a game's scores up.</summary>
    public static Board EntryRankingReset(SceneObject template, SceneObject? parent)
    {
        // Uses the same size, text places and buttons as EntryGiveUp, but lies on the last layer
        // and takes its question from the text table.
        var board = Entry_Com_Template(template, parent, Vector3.Zero, new(0.9f, 0.7f, 1),
            new(0, 110, -1), Vector3.One, new(0, -13, -1), Flat(0.9f), lineSpacing: 1,
            darkens: true, framed: false, TITLE, PANEL_RANKING_RESET, CHA_SCORE, SCORE_RESET);
        board.SetLayer(eSYS_LAYER_DEF.eL_2D_LAST);
        AddYesAndNo(board, y: -160, noScale: 1);
        return board;
    }

    /// <summary>Asks whether to give a puzzle up that is on its way, and begin anew.</summary>
    public static Board EntryStartOver(SceneObject template, SceneObject? parent) =>
        EntryGiveUp(template, parent, COIN_PUZZLE_TTL, "StartOver");

    /// <summary>The same for whoever leaves it.</summary>
    public static Board EntryStopPuzzle(SceneObject template, SceneObject? parent) =>
        EntryGiveUp(template, parent, COIN_PUZZLE_TTL, "StopPuzzle");

    /// <summary>Asks whether to give a dish up of which something is cooked.</summary>
    public static Board EntryStopCooking(SceneObject template, SceneObject? parent)
    {
        // The only one of the three giving-up boards that is moved to the last layer, which must
        // happen on the board returned.
        var board = EntryGiveUp(template, parent, PRE_KELUPAD, "StopCooking");
        board.SetLayer(eSYS_LAYER_DEF.eL_2D_LAST);
        return board;
    }

    /// <summary>
    /// Shared by the questions about giving something up, which differ in title and question alone.
    /// The depth of -30 brings the board well before its parent.
    /// </summary>
    static Board EntryGiveUp(SceneObject template, SceneObject? parent, eKELU_TEXT title, string question)
    {
        // MAX leaves the message empty at first, because the question is looked up by name in
        // keluMgNameText instead of the text table.
        var board = Entry_Com_Template(template, parent, new(0, 0, -30), new(0.9f, 0.7f, 1),
            new(0, 110, -1), Vector3.One, new(0, -13, -1), Flat(0.9f), lineSpacing: 1,
            darkens: true, framed: false, TITLE, PANEL_RANKING_RESET, title, eKELU_TEXT.MAX);
        board.SetMessage(keluMgNameText.Shared(question));
        AddYesAndNo(board, y: -160, noScale: 1);
        return board;
    }

    /// <summary>
    /// Every board of this class is made here. Texts given as MAX become null. Position places the
    /// whole board, while the title and message positions are set as places of their own. A caller
    /// may still change things on the returned board, as some do with layer, type or start
    /// animation.
    /// </summary>
    static Board Entry_Com_Template(
        SceneObject template, SceneObject? parent, Vector3 position, Vector3 boardScale,
        Vector3 titlePosition, Vector3 titleScale, Vector3 messagePosition, Vector3 messageScale, float lineSpacing,
        bool darkens, bool framed, Board.eBOARD_TYPE type, Board_Common.BOARD_COL_DEF colors, eKELU_TEXT title,
        eKELU_TEXT message)
    {
        var board = Board.EntryDialog(template, parent, position, TextOf(title), TextOf(message));
        (board.m_eBoard_Type, board.m_eBoardCol, board.m_vec3Sca_Board) = (type, colors, boardScale);
        (board.m_bFrame, board.m_bBlackBoardOn) = (framed, darkens);
        (board.m_vec3Pos_FontTitle, board.m_vec3Sca_FontTitle) = (titlePosition, titleScale);
        (board.m_vec3Pos_FontMessage, board.m_vec3Sca_FontMessage) = (messagePosition, messageScale);
        // SetIn comes last, once the looks and the default start animation are set.
        board.SetMessage_LineSpace(lineSpacing);
        board.SetStartAnim(eME_IN_MODE._001_002);
        board.SetIn();
        return board;
    }

    /// <summary>
    /// MAX stands for no text: TextOf(eKELU_TEXT.MAX) gives null without touching the table, while
    /// TextOf(BTN_YES) gives the table's entry.
    /// </summary>
    static string? TextOf(eKELU_TEXT id) => id == eKELU_TEXT.MAX ? null : keluTextTable.Get(id);

    /// <summary>A scale that leaves the depth alone.</summary>
    static Vector3 Flat(float scale) => new(scale, scale, 1);

    /// <summary>
    /// Returns the fade task's object, which callers should place or name instead of the icon they
    /// passed in.
    /// </summary>
    static SceneObject Pulsing(SceneObject icon) => task_CellFade.EntryTask_DefInOut(icon, useBase: true).Object;

    /// <summary>
    /// Puts yes at 150 and no at -150 on the same height. Only NG is scaled; a caller that wants
    /// another size for OK must set it afterwards.
    /// </summary>
    static void AddYesAndNo(Board board, float y, float noScale)
    {
        board.SetButton_Ok(TextOf(BTN_YES));
        board.SetPos_ButtonOk(new(150, y, -2));
        board.SetButton_NG(TextOf(BTN_NO));
        board.SetPos_ButtonNG(new(-150, y, -2));
        board.SetSca_ButtonNG(Flat(noScale));
    }
}
