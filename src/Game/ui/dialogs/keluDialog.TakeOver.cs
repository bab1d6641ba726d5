/*
 * Assembles the boards that lead a player through sending a game to another device or fetching one
 * from it, including the waiting, error and confirmation boards. Each entry gets a bare board from
 * TakeOver, lays pieces on it and returns it; none waits for an answer, so the caller watches the
 * board and decides what comes next. The answer depends on the buttons chosen here: OK, NG, close
 * or numbered extra buttons. Heights are tuned per board, so moving one piece usually means moving
 * its neighbours.
 */
using static Kelu.Game.eKELU_TEXT;
using Board = Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Game;

/// <summary>What is wrong with the id and password that the player has typed.</summary>
public enum TAKE_OVER_ERROR { ALREADY, NO_ID, MISS_PASS, DONE }

// The boards of moving the game to another device. They only show and ask; the screen talks to the server.
public static partial class keluDialog
{
    /// <summary>
    /// The message goes down to -60 to leave room for the devices at 55.
    /// </summary>
    public static Board Entry_TakeOver_Care(SceneObject template, SceneObject? parent, Vector3 place)
    {
        var board = TakeOver(
            template, parent, place, AU_BACKUP_LOAD, AU_BACKUP_TIME_LIMIT, titleScale: 1, messageY: -60, messageScale: 0.95f);
        AddDevices(board, 55);
        return WithOk(board, STO_TOJIRU, y: -190);
    }

    /// <summary>Offers to send the game (extra button 0) and to fetch one (button 1).</summary>
    public static Board Entry_TakeOver_Select(SceneObject template, SceneObject? parent, Vector3 place, SceneObject prefabButton)
    {
        // No message is given, because the two large buttons take up its space.
        var board = TakeOver(template, parent, place, AU_BACKUP_LOAD, eKELU_TEXT.MAX, titleScale: 1, darkens: false);
        // The order matters: the first call makes extra button 0, the second button 1.
        Add("Send", AU_BACKUP_SAVE, "outbox_tray", 40);
        Add("Fetch", BACKUP_FETCH, "inbox_tray", -90);
        return board;

        void Add(string name, eKELU_TEXT caption, string picture, float y)
        {
            // The caption is moved 36 to the side and kept in a box of 330 by 60, so that a long
            // translation doesn't run into the picture.
            var direction = AddExtraButton(board, prefabButton, new(0, y, 0), 1);
            direction.Object.Name = name;
            direction.SetText(TextOf(caption));
            direction.SetTextPosition(new(36, 0, -2));
            direction.GetFontText()?.SetBox(330, 60);
            Ui.Picture(direction.Content, picture, 62, -174);
        }
    }

    /// <summary>What fetching a game means for the one on this device.</summary>
    public static Board Entry_TakeOver_BackupInfo(SceneObject template, SceneObject? parent, Vector3 place) =>
        WithOk(TakeOver(template, parent, place, AU_BACKUP_LOAD, BACKUP_MESS_FINISH_INFO_01), STO_TOJIRU);

    /// <summary>Asks for an id, and for the password if it exists already. OK waits until the texts are long enough.</summary>
    public static Board Entry_TakeOver_Input(
        SceneObject template, SceneObject? parent, Vector3 place, eKELU_TEXT title, bool bPassword, SceneObject prefabPlate,
        string id, string password)
    {
        // bPassword selects between two layouts, one with two fields and one with a single field
        // and a note on a plate. Heights count from the top value: with a password the label is at
        // 90 and the field at 40, without one at 75 and 25.
        var board = TakeOver(template, parent, place, title, eKELU_TEXT.MAX, titleScale: 1);
        float top = bPassword ? 85 : 70;
        AddLabel(board, bPassword ? AU_BACKUP_ID : AU_BACKUP_ID_INFO, top + 5);
        AddEntry(board, top - 45, id, ShortestId);
        AddNote(board, AU_BACKUP_TEXT_LIMIT, bPassword ? -5 : -25, 0.7f, FONTTEXT_COLOR.RED_WHITE);
        if (bPassword)
        {
            AddLabel(board, AU_BACKUP_PASS, -40);
            // Any password of one character or more passes here, unlike a new id, which needs
            // ShortestId characters.
            AddEntry(board, -90, password, shortest: 1);
        }
        else
        {
            AddPlate(board, prefabPlate, -255);
            AddNote(board, AU_BACKUP_INFO, -255, 0.85f, FONTTEXT_COLOR.W_BLUEGARY);
        }

        // Without a password OK rises from -195 to -140, because the plate lies at -255.
        WithOk(board, BTN_SELECT, bPassword ? AnswerHeight : -140);
        if (id == "") board.SetButtonSE_OK(BUTTON_SE_DEF.ERROR);
        return WithClose(board, 310);
    }

    /// <summary>Shows that the server is at work. It has no button, so it ends as soon as it has appeared.</summary>
    public static Board Entry_TakeOver_Regist(
        SceneObject template, SceneObject? parent, Vector3 place, string id, string password, eKELU_TEXT title, eKELU_TEXT text,
        bool bPassword, SceneObject prefabPlate)
    {
        // With a password both credentials are shown, and the two notes share the plate at -255,
        // one at -235 and one at -275. Without it the first note moves up to -90, below the id,
        // and only the second lies on the plate.
        var board = TakeOver(template, parent, place, title, eKELU_TEXT.MAX, titleScale: 1);
        AddPlate(board, prefabPlate, -255);
        AddNote(board, text, bPassword ? -235 : -90, 1, bPassword ? FONTTEXT_COLOR.W_BLUEGARY : FONTTEXT_COLOR.BLUE_WHITE);
        AddNote(board, AU_BACKUP_NOT_OFF, bPassword ? -275 : -255, 1, FONTTEXT_COLOR.W_BLUEGARY);
        AddDisplay(board, bPassword ? 10 : 20, id);
        // The rest concerns the password and the labels that tell the two fields apart; a lone id
        // needs none.
        if (!bPassword) return board;
        AddLabel(board, AU_BACKUP_ID, 60);
        AddLabel(board, AU_BACKUP_PASS, -65);
        AddDisplay(board, -115, password);
        return board;
    }

    /// <summary>
    /// A short closing notice without a title. After TakeOver has made an ordinary titled board,
    /// its type and scale are overwritten here. The board is only 0.6 as high, so OK moves up to
    /// -120 instead of -195, and the picture at 45 stands above the message at -36.
    /// </summary>
    public static Board Entry_TakeOver_Finish(SceneObject template, SceneObject? parent, Vector3 place, eKELU_TEXT text)
    {
        var board = TakeOver(template, parent, place, eKELU_TEXT.MAX, text, messageY: -36);
        board.SetIcon(qzSprite.EntrySprite(Pictures.Shadowed("package", 84)), new Vector3(0, 45, -1));
        (board.m_eBoard_Type, board.m_vec3Sca_Board) = (Board.eBOARD_TYPE.NO_TITLE, new(0.8f, 0.6f, 1));
        return WithOk(board, STO_TOJIRU, y: -120);
    }

    /// <summary>Shows the id and the password that the other device needs. The way on is extra button 0.</summary>
    public static Board Entry_TakeOver_Success(
        SceneObject template, SceneObject? parent, Vector3 place, string id, string password, eKELU_TEXT title, eKELU_TEXT text,
        SceneObject prefabPlate, SceneObject prefabNext)
    {
        // Neither OK nor close is added, so the extra button is the only answer this board offers.
        var board = TakeOver(template, parent, place, title, eKELU_TEXT.MAX, titleScale: 1);
        AddLabel(board, AU_BACKUP_ID, 90);
        AddDisplay(board, 40, id);
        AddLabel(board, AU_BACKUP_PASS, -20);
        AddDisplay(board, -70, password);
        AddNote(board, BACKUP_MESS_WARNING, -145, 0.8f, FONTTEXT_COLOR.RED_WHITE);
        AddPlate(board, prefabPlate, -255);
        AddNote(board, text, -255, 0.85f, FONTTEXT_COLOR.W_BLUEGARY);
        AddExtraButton(board, prefabNext, new(310, -175, -1), 1.5f);
        return board;
    }

    /// <summary>
    /// Tells why an id was refused and offers another try through OK; the close button gives up.
    /// ALREADY concerns the id alone, so only that is shown, while the other errors show id and
    /// password together.
    /// </summary>
    public static Board Entry_TakeOver_Already(
        SceneObject template, SceneObject? parent, Vector3 place, string id, string password, TAKE_OVER_ERROR error)
    {
        bool isTaken = error == TAKE_OVER_ERROR.ALREADY;
        // ALREADY is served by the last arm, so a new error without an arm of its own would show
        // that message too.
        var message = error switch
        {
            TAKE_OVER_ERROR.NO_ID => AU_BACKUP_NOTHING,
            TAKE_OVER_ERROR.MISS_PASS => AU_BACKUP_PASS_MISS,
            TAKE_OVER_ERROR.DONE => BACKUP_MISS_ALREADY,
            _ => AU_BACKUP_ALREADY,
        };
        // With both fields shown, the message moves from -75 down to -150 and OK from -195 to
        // -230, to clear the password at -80.
        var board = TakeOver(template, parent, place, isTaken ? AU_BACKUP_ID_SAVE : AU_BACKUP_ID_PASS, message, titleScale: 1,
            messageY: isTaken ? -75 : -150);
        AddDisplay(board, isTaken ? 20 : 30, id);
        if (!isTaken)
        {
            AddLabel(board, AU_BACKUP_ID, 75);
            AddLabel(board, AU_BACKUP_PASS, -35);
            AddDisplay(board, -80, password);
        }

        board.SetScale_FontButtonOK(Flat(0.8f));
        return WithClose(WithOk(board, AU_BACKUP_ONEMORE, isTaken ? AnswerHeight : -230), 305);
    }

    /// <summary>Another device is fetching the game. The way back from here is NG, a mere end is OK.</summary>
    public static Board Entry_TakeOver_Retry(
        SceneObject template, SceneObject? parent, Vector3 place, eKELU_TEXT title, eKELU_TEXT caption, SceneObject? prefabPlate)
    {
        var board = TakeOver(template, parent, place, title, BACKUP_MESS_ANOTHER_INFO);
        // Without a plate there is no note either, and the board isn't raised. AddDayNote is used
        // rather than WithDayNote because this board rises by 35 instead of 45.
        if (prefabPlate != null)
        {
            AddDayNote(board, prefabPlate);
            board.SetPosition_Board(new(0, 35, 0));
        }

        // With KELU_BTN_RETURN as caption the answer arrives as NG, otherwise as OK.
        return WithEnd(board, caption);
    }

    /// <summary>
    /// Shows the same message as the DONE error. As in Entry_TakeOver_Retry, the caption decides
    /// between OK and NG.
    /// </summary>
    public static Board Entry_TakeOver_BackupEnd(
        SceneObject template, SceneObject? parent, Vector3 place, bool bBlackBoard, eKELU_TEXT caption) =>
        WithEnd(
            TakeOver(template, parent, place, AU_BACKUP_LOAD, BACKUP_MISS_ALREADY, messageY: -20, darkens: bBlackBoard), caption);

    /// <summary>
    /// Only informs: the single OK closes the board, and updating is left to the player.
    /// </summary>
    public static Board Entry_TakeOver_Update(SceneObject template, SceneObject? parent, Vector3 place, bool bBlackBoard)
    {
        var board = TakeOver(
            template, parent, place, AU_BACKUP_ID_PASS, CAUTION_PLEASE_UPDATE, messageY: -20, darkens: bBlackBoard);
        return WithOk(board, STO_TOJIRU);
    }

    /// <summary>Shown while the other device fetches the game. Extra button 0 shows the id again.</summary>
    public static Board Entry_TakeOver_Cancel(
        SceneObject template, SceneObject? parent, Vector3 place, SceneObject prefabPlate, SceneObject prefabIdButton)
    {
        // The calls run from the inside out: board, raised place with note, then answers. OK means
        // finish and NG means cancel. The message at -60 leaves room for the devices at 55.
        var board = WithAnswers(
            WithDayNote(
                TakeOver(template, parent, place, AU_BACKUP_LOAD, BACKUP_MESS_FINISH_INFO_00, messageY: -60), prefabPlate),
            BTN_FINISH, BTN_CANCEL);
        AddDevices(board, 55);
        // This is the corner and size that WithClose uses for its button at x 310, so this board
        // can't take a close button as well.
        AddExtraButton(board, prefabIdButton, new(310, 190, -1), 1.5f);
        return board;
    }

    /// <summary>
    /// Confirms the cancelling itself, so here OK stands for yes, cancel, and NG for carrying on.
    /// </summary>
    public static Board Entry_TakeOver_CancelInfo(
        SceneObject template, SceneObject? parent, Vector3 place, SceneObject prefabPlate)
    {
        var board = TakeOver(template, parent, place, BACKUP_TTL_CANCEL, BACKUP_MESS_RETRY);
        return WithAnswers(WithDayNote(board, prefabPlate), BTN_YES, BTN_NO);
    }

    /// <summary>The game has moved, so this device is to start anew. Who doubts that can close the board.</summary>
    public static Board Entry_TakeOver_Success_InitInfo(
        SceneObject template, SceneObject? parent, Vector3 place, SceneObject prefabPlate)
    {
        var board = TakeOver(template, parent, place, BACKUP_TTL_FINISH, BACKUP_MESS_FINISH_INIT);
        // Refusing comes through the close button, not NG, so the caller must look for that.
        return WithClose(WithOk(WithDayNote(board, prefabPlate), BTN_YES), 310);
    }

    /// <summary>The server doesn't know the id any more: OK if the game is on the other device.</summary>
    public static Board Entry_TakeOver_LostId(SceneObject template, SceneObject? parent, Vector3 place) =>
        WithAnswers(TakeOver(template, parent, place, AU_BACKUP_LOAD, BACKUP_MESS_LOST_ID), BTN_YES, BTN_NO);

    /// <summary>
    /// Differs from Entry_TakeOver_CancelInfo only in its texts; both give yes as OK and no as NG.
    /// </summary>
    public static Board Entry_TakeOver_Success_LimitEnd(
        SceneObject template, SceneObject? parent, Vector3 place, SceneObject prefabPlate)
    {
        var board = TakeOver(template, parent, place, BACKUP_TTL_DATA_END, BACKUP_MESS_DATA_END);
        return WithAnswers(WithDayNote(board, prefabPlate), BTN_YES, BTN_NO);
    }

    /// <summary>
    /// The caption is fixed to KELU_BTN_RETURN, so this board has error colours and answers with NG
    /// only.
    /// </summary>
    public static Board Entry_TakeOver_NotBackup(
        SceneObject template, SceneObject? parent, Vector3 place, SceneObject prefabPlate)
    {
        var board = TakeOver(template, parent, place, AU_BACKUP_LOAD, BACKUP_MESS_NOT_FINISH);
        return WithEnd(WithDayNote(board, prefabPlate), KELU_BTN_RETURN);
    }

    /// <summary>
    /// Tells that the move was called off. One OK closes it, and bBlackBoard decides whether the
    /// surroundings are darkened.
    /// </summary>
    public static Board Entry_TakeOver_Finish2(SceneObject template, SceneObject? parent, Vector3 place, bool bBlackBoard)
    {
        var board =
            TakeOver(template, parent, place, AU_BACKUP_LOAD, BACKUP_MESS_CANCEL, messageY: -20, darkens: bBlackBoard);
        return WithOk(board, STO_TOJIRU);
    }

    /// <summary>
    /// Has the title and message of Entry_TakeOver_Care, but asks for yes or no. The note at -275
    /// lies below the buttons at -195.
    /// </summary>
    public static Board Entry_TakeOver_NotInit(SceneObject template, SceneObject? parent, Vector3 place)
    {
        var board = WithAnswers(TakeOver(template, parent, place, AU_BACKUP_LOAD, AU_BACKUP_TIME_LIMIT), BTN_YES, BTN_NO);
        AddNote(board, BTN_NO, -275, 0.8f, FONTTEXT_COLOR.W_BLUE);
        return board;
    }
}
