/*
 * Gives the board its text fields and ties the OK button to the length of what is typed.
 * SetInputText only records a field, and BuildInputField makes its objects when the board is
 * built. During waiting, OpenTouchedField opens the keyboard and sets m_bKeyBoardOn; while that
 * flag is set, WaitForChoice polls neither fields nor extra buttons. WatchKeyboard then rechecks
 * the lengths in each frame until no field is being typed in.
 */
namespace Kelu.Game;

public sealed partial class task_keluDialog_2DCom
{
    /// <summary>A box in which the player types a text of a length between two limits, or one that only shows a text.</summary>
    public sealed class SUB_INPUTTEXT
    {
        public task_SpriteButton? m_compSpButton;
        public qzMobileInputText? m_compMobileInputText;
        public qzFontText? m_compFontTextZero;
        public Vector3 m_vec3Pos_Button, m_vec3Sca_Button, m_vec3Sca_ButtonText;
        public TextAnchor m_eButtonText_TextAnchor;
        public FONTTEXT_COLOR m_eColor_Button_EmptyText;
        public FONTTEXT_COLOR m_eColor_Button_Text = FONTTEXT_COLOR.BROWN;
        public string? m_sBaseText, m_sEmptyText;
        public int m_nInputText_LengthMax, m_nInputText_LengthMin;
        /// <summary>
        /// The length at the last check. No text has length -1, so the first check counts as a
        /// change and sets the state of OK.
        /// </summary>
        public int m_nInputText_NowLength = -1;
        public bool m_bViewMode;

        /// <summary>
        /// Falls back from the typed text to the base text and then to an empty one, so it is not
        /// null even before the field is built or in view mode.
        /// </summary>
        internal string Text => m_compMobileInputText?.GetStr() ?? m_sBaseText ?? "";

        /// <summary>
        /// Both limits are included: with a minimum of 1 and a maximum of 8, lengths 0 and 9 are
        /// refused.
        /// </summary>
        internal bool IsAllowed =>
            m_bViewMode || (Text.Length >= m_nInputText_LengthMin && Text.Length <= m_nInputText_LengthMax);

        internal bool IsBeingTyped => m_compMobileInputText != null && m_compMobileInputText.IsOpenKeyboard();
    }

    const float F_POS_Z_BUTTON_INPUT_TEXT = -1;

    public SceneObject m_objSpButtonInputText = null!;
    public SceneObject m_prefabMobileInputText = null!;
    public SceneObject m_prefabFontTextZero = null!;
    public readonly List<SUB_INPUTTEXT> m_clsSubInputText_List = [];

    bool m_bKeyBoardOn;
    int m_nSubInputText_TouchNo = -1;

    /// <summary>
    /// True for a board without fields, so OK is not held back there.
    /// </summary>
    bool AreTextsAllowed => m_clsSubInputText_List.TrueForAll(static input => input.IsAllowed);

    bool IsTyping => m_clsSubInputText_List.Exists(static input => input.IsBeingTyped);

    /// <summary>
    /// Call it before the board is built, since a later entry gets no objects. The maximum length
    /// comes before the minimum in the parameters.
    /// </summary>
    public void SetInputText(
        Vector3 v3Pos, Vector3 v3Sca, Vector3 v3ScaText, TextAnchor eAnchor, FONTTEXT_COLOR eEmptyTextColor,
        string? sBaseText, string? sEmptyText, int nLengthMax, int nLengthMin, bool bViewMode) =>
        m_clsSubInputText_List.Add(new()
        {
            m_vec3Pos_Button = v3Pos,
            m_vec3Sca_Button = v3Sca,
            m_vec3Sca_ButtonText = v3ScaText,
            m_eButtonText_TextAnchor = eAnchor,
            m_eColor_Button_EmptyText = eEmptyTextColor,
            m_sBaseText = sBaseText,
            m_sEmptyText = sEmptyText,
            m_nInputText_LengthMax = nLengthMax,
            m_nInputText_LengthMin = nLengthMin,
            m_bViewMode = bViewMode,
        });

    /// <summary>What stands in each field; null on a board without fields.</summary>
    public string[]? GetText_MobileInputText() =>
        m_clsSubInputText_List.Count == 0 ? null : [.. m_clsSubInputText_List.Select(input => input.Text)];

    void BuildInputField(SUB_INPUTTEXT input)
    {
        input.m_compSpButton = AddButton(m_objSpButtonInputText, input.m_vec3Pos_Button, input.m_vec3Sca_Button);
        input.m_compSpButton.m_bDef_Open = true;
        if (input.m_bViewMode)
        {
            // The text is a child of the button, so its position is relative and needs only the
            // depth. No typing component is made, and m_compMobileInputText stays null.
            var text = input.m_compFontTextZero = qzFontText.Entry(m_prefabFontTextZero, input.m_compSpButton.Object);
            text.SetText(input.m_sBaseText);
            text.SetTextAnchorEx(input.m_eButtonText_TextAnchor);
            text.SetColor(input.m_eColor_Button_EmptyText);
            text.SetPosition(new(0, 0, F_POS_Z_BUTTON_INPUT_TEXT));
            text.SetScale(input.m_vec3Sca_ButtonText);
            return;
        }

        // The typing component hangs under m_objMain, not under the button, so the button's place
        // must be added: a button at (10, 20, 0) gives (10, 20, -1).
        var place = input.m_vec3Pos_Button + new Vector3(0, 0, F_POS_Z_BUTTON_INPUT_TEXT);
        input.m_compMobileInputText = qzMobileInputText.InitEx(m_objMain, m_prefabMobileInputText, input.m_sBaseText,
            input.m_sEmptyText,
            input.m_nInputText_LengthMax, place, input.m_eColor_Button_Text, input.m_eColor_Button_EmptyText);
        input.m_compMobileInputText.SetTextAnchor(input.m_eButtonText_TextAnchor);
        input.m_compMobileInputText.SetFontScale(input.m_vec3Sca_ButtonText);
    }

    void RestartInputFields()
    {
        foreach (var input in m_clsSubInputText_List)
        {
            input.m_compSpButton?.RestartButton();
            // Makes the next check see a change and set OK anew, even if no text has altered.
            input.m_nInputText_NowLength = -1;
        }
    }

    /// <summary>Whether a field was touched. It gets the keyboard, unless another has it.</summary>
    bool OpenTouchedField()
    {
        m_nSubInputText_TouchNo = m_clsSubInputText_List.FindIndex(static input => WasPressed(input.m_compSpButton));
        if (m_nSubInputText_TouchNo < 0) return false;
        // The touch is used up although nothing opens, so the extra buttons are not polled in this
        // frame.
        if (IsTyping) return true;
        m_clsSubInputText_List[m_nSubInputText_TouchNo].m_compMobileInputText?.OpenKeyboard();
        return m_bKeyBoardOn = true;
    }

    void WatchKeyboard()
    {
        if (!m_bKeyBoardOn) return;
        // Checked before the flag is renewed, so the final text is still examined in the frame in
        // which the keyboard closes.
        SetButtonOK_CanTouch();
        m_bKeyBoardOn = IsTyping;
    }

    /// <summary>Lets OK be pressed only while all texts have an allowed length.</summary>
    void SetButtonOK_CanTouch()
    {
        // WatchKeyboard also runs in the frame in which a choice was made. By then Stop has
        // switched the buttons off, and this test keeps OK from being switched on again.
        if (m_compSpButtonYes == null || m_iProc != Step.Waiting) return;
        bool changed = false;
        // Runs through all fields without stopping at the first change, so each stored length is
        // up to date. Comparing lengths is enough, because replacing "abc" by "abd" cannot change
        // what is allowed.
        foreach (var input in m_clsSubInputText_List)
        {
            if (input.m_bViewMode) continue;
            int length = input.Text.Length;
            changed |= length != input.m_nInputText_NowLength;
            input.m_nInputText_NowLength = length;
        }
        if (!changed) return;
        bool valid = AreTextsAllowed;
        m_compSpButtonYes.SetButtonTouchOn_Col(valid);
        // Replaces whatever sound the builder chose for OK.
        SetButtonSE_OK(valid ? BUTTON_SE_DEF.KETTEI : BUTTON_SE_DEF.ERROR);
    }
}
