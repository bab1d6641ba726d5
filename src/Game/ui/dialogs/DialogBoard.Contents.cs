/*
 * Collects what a dialog board is to show and turns it into objects under m_objMain. Enter copies
 * a template and writes its two main texts; the setters then mostly just store values, icons and
 * further texts in fields and lists. When the board opens, entryBoard can use BuildBody and
 * BuildIconsAndTexts to apply them, and OkPlace, NgPlace and AnswerScale to lay out the answers.
 * Those three are worked out from the button flags at each read, so both flags must be final
 * before a button is placed.
 */
namespace Kelu.Game;

// Settings count when they are made before the board is built, in the frame of its entry.
public abstract partial class DialogBoard
{
    /// <summary>An object that the builder has put on the board.</summary>
    public sealed class SUB_OBJ(SceneObject obj, Vector3 position, Vector3 angles, Vector3 scale)
    {
        public SceneObject m_obj = obj;
        /// <summary>
        /// Local to m_objMain, as they are applied after the object has been moved there.
        /// </summary>
        public Vector3 m_vecPos = position, m_vecRot = angles, m_vecSca = scale;

        /// <summary>It stays where it is.</summary>
        public bool m_bNotSet;

        /// <summary>It is destroyed when the board begins to close.</summary>
        public bool m_bReleaseOn;
    }

    /// <summary>A further text on the board.</summary>
    public sealed class SUB_TEXT(
        string? text, Vector3 position, Vector3 angles, Vector3 scale, FONTTEXT_COLOR color, TextAnchor anchor)
    {
        public string? m_strMess = text;
        public Vector3 m_vecPos = position, m_vecRot = angles, m_vecSca = scale;
        public FONTTEXT_COLOR m_eFontCol = color;
        public TextAnchor m_eTextAnchor = anchor;
        /// <summary>
        /// Unless this is set, m_fFontCol_Per is ignored and SetColor gets 1.
        /// </summary>
        public bool m_bFontCol_Per;
        public float m_fFontCol_Per;

        /// <summary>Is there once the board has been built.</summary>
        public qzFontText? m_compFontText;
    }

    private protected static readonly Vector3 VEC_SCA_BUTTON = new(0.85f);
    private protected static readonly Vector3 VEC_SCA_BUTTON_TWO = new(0.9f, 0.9f, 1);
    private protected static readonly Vector3 VEC_POS_BUTTON_CENTER = new(0, -130, 0);
    private protected static readonly Vector3 VEC_POS_BUTTON_RIGHT = new(-130, -130, 0);
    private protected static readonly Vector3 VEC_POS_BUTTON_LEFT = new(130, -130, 0);

    public qzFontText m_compFontText_Message = null!;
    public qzFontText m_compFontText_Message_Title = null!;
    public SceneObject m_prefabFontText = null!;
    public SceneObject m_objSpButtonGreen = null!;
    public SceneObject m_objSpButtonRed = null!;

    /// <summary>
    /// Multiplies DialogBody.FullSize: 680 x 400 at this default gives a board of 544 x 260.
    /// </summary>
    public Vector3 m_vec3Sca_Board = new(0.8f, 0.65f, 1);
    /// <summary>
    /// BuildBody applies the two scales below but not this position. DialogBody.Fit measures from
    /// where the texts lie, so they must be in place before BuildBody is called.
    /// </summary>
    public Vector3 m_vec3Pos_FontMessage;
    public Vector3 m_vec3Sca_FontMessage = Vector3.One;
    public Vector3 m_vec3Sca_FontTitle = Vector3.One;
    public bool m_bButton_Ok, m_bButton_NG;
    public string? m_strMess_ButtonOk, m_strMess_ButtonNG;
    public task_SpriteButton? m_compSpButtonYes, m_compSpButtonNG;
    public readonly List<SUB_OBJ> m_clsSubObj_List = [];
    public readonly List<SUB_TEXT> m_clsSubText_List = [];

    /// <summary>
    /// With both answers OK stands at x = -130 and NG at x = 130; either one alone stands at x = 0.
    /// </summary>
    private protected Vector3 OkPlace => m_bButton_NG ? VEC_POS_BUTTON_RIGHT : VEC_POS_BUTTON_CENTER;

    private protected Vector3 NgPlace => m_bButton_Ok ? VEC_POS_BUTTON_LEFT : VEC_POS_BUTTON_CENTER;

    private protected Vector3 AnswerScale => m_bButton_Ok && m_bButton_NG ? VEC_SCA_BUTTON_TWO : VEC_SCA_BUTTON;

    /// <summary>
    /// Takes effect at once, unlike the stored settings. The text's box is measured only in
    /// BuildBody, so a text set after that keeps the old box.
    /// </summary>
    public void SetMessage(string? strMess) => m_compFontText_Message.SetText(strMess);

    public void SetMessage_Title(string? strMess) => m_compFontText_Message_Title.SetText(strMess);

    public void SetPos_Message(Vector3 vec3Pos) => m_vec3Pos_FontMessage = vec3Pos;

    public void SetScale_Message(Vector3 vec3Sca) => m_vec3Sca_FontMessage = vec3Sca;

    public void SetScale_MessageTitle(Vector3 vec3Sca) => m_vec3Sca_FontTitle = vec3Sca;

    public void SetBoardScale(Vector3 vec3Sca_Board) => m_vec3Sca_Board = vec3Sca_Board;

    /// <summary>
    /// The flag, not the caption, says that there is an answer, so a null caption still counts as
    /// one in the layout.
    /// </summary>
    public void SetButton_Ok(string? strMess) => (m_bButton_Ok, m_strMess_ButtonOk) = (true, strMess);

    public void SetButton_NG(string? strMess) => (m_bButton_NG, m_strMess_ButtonNG) = (true, strMess);

    /// <summary>Hides an object until the board is built, and then puts it on the board.</summary>
    public void SetIcon(SceneObject objIcon, Vector3 vecPos, Vector3 vecRot = default, Vector3? vecSca = null)
    {
        // The object itself is kept, not a copy, so it vanishes from wherever it was until the
        // board is built.
        objIcon.Active = false;
        // The scale is nullable because a default Vector3 is zero, which would leave the icon at
        // no size.
        m_clsSubObj_List.Add(new(objIcon, vecPos, vecRot, vecSca ?? Vector3.One));
    }

    public void SetText(
        string? strMess, Vector3 vecPos, Vector3 vecRot, Vector3 vecSca, FONTTEXT_COLOR eFontCol,
        TextAnchor eTextAnchor = TextAnchor.MiddleCenter) =>
        m_clsSubText_List.Add(new(strMess, vecPos, vecRot, vecSca, eFontCol, eTextAnchor));

    /// <summary>
    /// Does not arm the board: it stays unopened until SetIn is called, which leaves the caller
    /// time for the other setters.
    /// </summary>
    private protected static T Enter<T>(
        SceneObject template, SceneObject? parent, Vector3 position, string? title, string? message)
        where T : DialogBoard
    {
        var board = Placing.Copy<T>(template, parent, position);
        board.SetMessage(message);
        board.SetMessage_Title(title);
        return board;
    }

    /// <summary>
    /// A missing button counts as not pressed, so a board can ask for both answers whichever it
    /// has. A press lasts one frame, so ask in every update.
    /// </summary>
    private protected static bool WasPressed(task_SpriteButton? button) => button != null && button.IsButtonTouch();

    private protected SceneObject OkTemplate(Board_Common.BOARD_COL_DEF colors) =>
        colors == Board_Common.BOARD_COL_DEF.ERROR ? m_objSpButtonRed : m_objSpButtonGreen;

    /// <summary>Copies the body, and has it fit itself and the two texts to the board's scale.</summary>
    private protected SceneObject BuildBody(
        SceneObject template, Vector3 position, float turn, BOARD_COLOR_DATA colors, bool isFramed = false)
    {
        // The body's scale must be set before Fit, which reads it to work out the painted size and
        // to undo the stretching. The turn replaces only the Y angle; X and Z stay as in the
        // template.
        var body = template.Copy(m_objMain);
        (body.LocalPosition, body.LocalAngles, body.LocalScale) = (position, body.LocalAngles.WithY(turn), m_vec3Sca_Board);
        Board_Common.SetTextColors(m_compFontText_Message_Title, m_compFontText_Message, colors);
        // Fit divides the room on the board by each text's scale to get its box, so both scales
        // have to be set first.
        m_compFontText_Message_Title.SetScale(m_vec3Sca_FontTitle);
        m_compFontText_Message.SetScale(m_vec3Sca_FontMessage);
        // A template without a DialogBody is simply stretched, and its texts get no box here.
        // Having an answer widens the margin kept below the message from 18 to 38.
        body.Get<DialogBody>()?.Fit(m_compFontText_Message_Title, m_compFontText_Message, m_bButton_Ok || m_bButton_NG, isFramed);
        return body;
    }

    private protected void BuildIconsAndTexts(bool textsKeepRotation)
    {
        // An icon marked m_bNotSet is passed over entirely, so one that SetIcon has hidden is not
        // shown again here.
        foreach (var icon in m_clsSubObj_List.Where(icon => !icon.m_bNotSet))
        {
            icon.m_obj.Active = true;
            // The parent comes first, since the local values that follow are meant relative to
            // m_objMain.
            qzModelUtil.SetParent(icon.m_obj, m_objMain);
            (icon.m_obj.LocalPosition, icon.m_obj.LocalAngles, icon.m_obj.LocalScale) =
                (icon.m_vecPos, icon.m_vecRot, icon.m_vecSca);
        }

        foreach (var sub in m_clsSubText_List)
        {
            var text = sub.m_compFontText = qzFontText.Entry(m_prefabFontText, m_objMain);
            text.SetLayerRotTurnOFF(textsKeepRotation);
            text.SetText(sub.m_strMess);
            (text.Object.LocalPosition, text.Object.LocalAngles, text.Object.LocalScale) =
                (sub.m_vecPos, sub.m_vecRot, sub.m_vecSca);
            text.SetTextAnchorEx(sub.m_eTextAnchor);
            text.SetColor(sub.m_eFontCol, sub.m_bFontCol_Per ? sub.m_fFontCol_Per : 1);
            // Comes last because RoomAcross reads the text's position, scale and anchor. On a
            // board of scale 0.8 half the width is 272, less a margin of 34 is 238; a centred text
            // at x = 0 gets 476, or 952 of its own units at scale 0.5.
            text.SetBox(DialogBody.RoomAcross(text, m_vec3Sca_Board.X));
        }
    }
}
