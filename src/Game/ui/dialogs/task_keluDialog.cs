/*
 * Builds and runs a plain board with up to two answers, on top of the flow in DialogBoard. The
 * Entry methods create it, and its settings must be made before entryBoard turns them into a body,
 * buttons and texts. BeginWaiting then opens the buttons to touch, and WaitForChoice stores the
 * pressed one in m_eButtonSelect and stops the flow. Callers read the result through
 * GetButtonSelect, which gives NONE until a button is pressed.
 */
namespace Kelu.Game;

/// <summary>
/// The simple dialog board: a title, a message and at most the two buttons OK and NG. It lies on the last 2D layer.
/// </summary>
public sealed class task_keluDialog : DialogBoard
{
    public enum eBUTTON_SELECT { NONE, OK, NG, MAX }

    const float Depth = defineApl.LAST_Z_RESTORE;

    static readonly Vector3 VEC_POS_RESTORE = new(0, 0, Depth - 1);
    static readonly Vector3 VEC_POS_TEXT_TITLE = new(0, 100, Depth);
    static readonly Vector3 VEC_POS_BLACKBOARD = new(0, 0, 2);

    public SceneObject m_prefab_Board = null!;
    /// <summary>
    /// Null means that nothing is darkened behind the board.
    /// </summary>
    public SceneObject? m_prefabBlackBoard;
    public Board_Common.BOARD_COL_DEF m_eCol = Board_Common.BOARD_COL_DEF.DEFAULT;
    public bool m_bSeStop;

    /// <summary>
    /// Brings the message to the board's own depth by default; a place set later replaces it.
    /// </summary>
    public task_keluDialog() => m_vec3Pos_FontMessage = new(0, 0, Depth);

    public static SceneObject Template => UiTemplates.Of<task_keluDialog>();

    public eBUTTON_SELECT m_eButtonSelect { get; private set; }

    /// <summary>
    /// Without OK and NG no press could ever end the waiting, so there is nothing to wait for.
    /// </summary>
    private protected override bool HasSomethingToWaitFor => m_bButton_Ok || m_bButton_NG;

    public static task_keluDialog EntryDialog(SceneObject template, SceneObject? parent, string? title, string? message) =>
        EntryDialog(template, parent, Vector3.Zero, title, message);

    public static task_keluDialog EntryDialog(
        SceneObject template, SceneObject? parent, Vector3 position, string? title, string? message) =>
        Enter<task_keluDialog>(template, parent, position, title, message);

    /// <summary>
    /// Takes effect only if set before MakeBlackBoard runs; null turns the darkening off.
    /// </summary>
    public void SetBlackBoard(SceneObject? template) => m_prefabBlackBoard = template;

    public void SetColor(Board_Common.BOARD_COL_DEF eCol) => m_eCol = eCol;

    public void SetSeStop() => m_bSeStop = true;

    public eBUTTON_SELECT GetButtonSelect() => m_eButtonSelect;

    /// <summary>
    /// The title always goes to its fixed place, while the message follows the field, so callers
    /// can move only the message.
    /// </summary>
    protected override void OnStarted()
    {
        m_compFontText_Message_Title.SetPosition(VEC_POS_TEXT_TITLE);
        m_compFontText_Message.SetPosition(m_vec3Pos_FontMessage);
    }

    private protected override SceneObject? MakeBlackBoard() => m_prefabBlackBoard == null
        ? null
        : keluFunc_Menu.EntryKelu_BlackBoard(m_prefabBlackBoard, Object, VEC_POS_BLACKBOARD, eSYS_LAYER_DEF.eL_2D_COM);

    private protected override void entryBoard()
    {
        // The layer is read from the board's own object. It decides on which side the body lies:
        // one behind Depth and unturned for one kind of camera, one before it and turned by 180
        // for the other.
        var layer = qzModelUtil.GetLayer(Object);
        // The body must lie behind the texts, from whichever side the layer is seen.
        var (place, turn) = qzModel_Camera.IsCameraEngixType(layer)
            ? (VEC_POS_RESTORE.WithZ(Depth + 1), 0)
            : (VEC_POS_RESTORE, 180);
        var body = BuildBody(m_prefab_Board, place, turn, Board_Common.GetBoardColor(m_eCol));
        Board_Common.SetBoardColor(body, null, null, m_eCol);

        // Only buttons that were asked for are made; the other fields stay null, which the later
        // steps allow for. The template for OK depends on the board's colour, that for NG doesn't.
        if (m_bButton_Ok)
            m_compSpButtonYes = Answer("OK", OkTemplate(m_eCol), OkPlace, m_strMess_ButtonOk, FONTTEXT_COLOR.W_GREEN);
        // The escape key belongs to NG where there is one, otherwise to OK. With a single OK,
        // escape therefore confirms.
        if (m_bButton_NG) m_compSpButtonNG = Answer("NG", m_objSpButtonRed, NgPlace, m_strMess_ButtonNG, FONTTEXT_COLOR.W_RED);
        (m_bButton_NG ? m_compSpButtonNG : m_compSpButtonYes)?.SetEscKeyOn(in_SEChange: m_bButton_NG);

        BuildIconsAndTexts(textsKeepRotation: false);
        Appear();
        // Must come after everything is built, so that body, buttons and texts all end up on the
        // board's layer.
        m_objMain.SetLayerOfTree((int)layer);
        if (!m_bSeStop) SoundManager.playSE(SE.SE_JYOUCHU_PANEL_HYOUJI);
    }

    private protected override void BeginWaiting()
    {
        m_compSpButtonYes?.SetButtonTouchOn(true);
        m_compSpButtonNG?.SetButtonTouchOn(true);
    }

    /// <summary>
    /// OK is checked first, so if both are pressed in the same update the answer is OK. Choice and
    /// step change together, so a stopped board has its answer.
    /// </summary>
    private protected override void WaitForChoice()
    {
        if (WasPressed(m_compSpButtonYes)) (m_eButtonSelect, m_iProc) = (eBUTTON_SELECT.OK, Step.Stopped);
        else if (WasPressed(m_compSpButtonNG)) (m_eButtonSelect, m_iProc) = (eBUTTON_SELECT.NG, Step.Stopped);
    }

    /// <summary>
    /// Only x and y of the place count, as its depth is replaced by Depth. The caption and its
    /// colour are set after the button exists.
    /// </summary>
    task_SpriteButton Answer(string name, SceneObject template, Vector3 place, string? caption, FONTTEXT_COLOR color)
    {
        var button = task_SpriteButton.EntrySpriteButton(template, m_objMain, place.WithZ(Depth), AnswerScale);
        button.Object.Name = name;
        button.SetAutoZOFF();
        button.SetText(caption);
        button.SetTextColor(color);
        return button;
    }
}
