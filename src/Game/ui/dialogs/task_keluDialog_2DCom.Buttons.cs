/*
 * Keeps the settings of the four standard buttons and turns them into live buttons. Most setters
 * only store a value that BuildStandardButtons reads while entryBoard runs, so places, scales,
 * captions and free-touch flags must be set before then. The sound setters and SetButton_TouchOn
 * also act on buttons that already exist. While the board waits, WaitForChoice asks StandardChoice
 * for a pressed button in each frame and stores the answer.
 */
namespace Kelu.Game;

public sealed partial class task_keluDialog_2DCom
{
    static readonly Vector3 VEC_POS_BUTTON_CLOSE = new(260, 115, 0);
    static readonly Vector3 VEC_SCA_BUTTON_CLOSE = new(1.5f, 1.5f, 1);
    static readonly Vector3 VEC_POS_BUTTON_NEXT = new(320, -205, -2);
    static readonly Vector3 VEC_ROT_BUTTON_NEXT = new(0, -180, 0);
    static readonly Vector3 VEC_SCA_BUTTON_NEXT = new(1.5f, 1.5f, 1);

    public SceneObject m_objSpButtonClose = null!;
    public SceneObject m_objSpButtonNext = null!;
    /// <summary>
    /// Null until BuildStandardButtons has made them, and for good if the matching flag was not
    /// set. Go through StandardButtons or a null-conditional call.
    /// </summary>
    public task_SpriteButton? m_compSpButtonClose, m_compSpButtonNext;

    public bool m_bButton_Close, m_bButton_Next;

    /// <summary>Where they are not given, the buttons have their usual places and scales.</summary>
    public Vector3? m_vec3Pos_ButtonOk, m_vec3Pos_ButtonNG, m_vec3Pos_ButtonClose, m_vec3Pos_ButtonNext;

    /// <summary>
    /// Null marks a scale as not given, so a zero vector is taken literally and does not bring back
    /// the usual scale.
    /// </summary>
    public Vector3? m_vec3Sca_ButtonOK, m_vec3Sca_ButtonNG, m_vec3Sca_ButtonClose, m_vec3Sca_ButtonNext;

    /// <summary>NONE leaves a button its own sounds.</summary>
    public BUTTON_SE_DEF m_eButtonSe_OK, m_eButtonSe_NG, m_eButtonSe_Close, m_eButtonSe_Next;

    public bool m_bButtonOk_FreeTouch, m_bButtonNG_FreeTouch, m_bButtonClose_FreeTouch, m_bButtonNext_FreeTouch;
    public bool m_bButtonAnim_Ok;
    /// <summary>
    /// Keeps BeginWaiting from switching the buttons on, also after Resume. The owner then has to
    /// call SetButton_TouchOn(true) itself.
    /// </summary>
    public bool m_bSkip_OpenButtonTouchOn;

    /// <summary>For a board that is all that the screen shows: the back key leaves the screen.</summary>
    public bool LeavesBackKeyToScreen;

    public bool m_bTouch_FreeArea;

    /// <summary>The scale of the OK button's caption. It overrides <see cref="m_vec3Scl_ButtonTxtOk"/>.</summary>
    public Vector3 m_vec3Sca_FontButtonOK = Vector3.One;

    public Vector3 m_vec3Scl_ButtonTxtOk = Vector3.One;

    public void SetButton_Close() => m_bButton_Close = true;

    public void SetButton_Next() => m_bButton_Next = true;

    public void SetPos_ButtonOk(Vector3 v) => m_vec3Pos_ButtonOk = v;

    public void SetPos_ButtonNG(Vector3 v) => m_vec3Pos_ButtonNG = v;

    public void SetPos_ButtonClose(Vector3 v) => m_vec3Pos_ButtonClose = v;

    public void SetPos_ButtonNext(Vector3 v) => m_vec3Pos_ButtonNext = v;

    public void SetSca_ButtonOk(Vector3 v) => m_vec3Sca_ButtonOK = v;

    public void SetSca_ButtonNG(Vector3 v) => m_vec3Sca_ButtonNG = v;

    public void SetSca_ButtonClose(Vector3 v) => m_vec3Sca_ButtonClose = v;

    public void SetSca_ButtonNext(Vector3 v) => m_vec3Sca_ButtonNext = v;

    public void SetSca_ButtonTxtOk(Vector3 v) => m_vec3Scl_ButtonTxtOk = v;

    public void SetScale_FontButtonOK(Vector3 vec3Sca) => m_vec3Sca_FontButtonOK = vec3Sca;

    /// <summary>
    /// The assignment is evaluated as an argument, so the kind is stored even while the button is
    /// null, and Equip applies it when the button is built. On a live button NONE is passed on too,
    /// whereas Equip leaves it out.
    /// </summary>
    public void SetButtonSE_OK(BUTTON_SE_DEF kind) => GiveSound(m_compSpButtonYes, m_eButtonSe_OK = kind);

    public void SetButtonSE_NG(BUTTON_SE_DEF kind) => GiveSound(m_compSpButtonNG, m_eButtonSe_NG = kind);

    public void SetButtonSE_Close(BUTTON_SE_DEF kind) => GiveSound(m_compSpButtonClose, m_eButtonSe_Close = kind);

    public void SetButtonSE_Next(BUTTON_SE_DEF kind) => GiveSound(m_compSpButtonNext, m_eButtonSe_Next = kind);

    public void SetButtonOK_FreeTouch() => m_bButtonOk_FreeTouch = true;

    public void SetButtonNG_FreeTouch() => m_bButtonNG_FreeTouch = true;

    /// <summary>Lets the OK button pulse.</summary>
    public void SetButtonOK_AnimOn() => m_bButtonAnim_Ok = true;

    public void SetButton_SkipOpenButtonTouchOn(bool bSkipOpenButtonTouchOn) =>
        m_bSkip_OpenButtonTouchOn = bSkipOpenButtonTouchOn;

    /// <summary>Lets a tap anywhere press CLOSE and NEXT.</summary>
    public void SetTouch_FreeArea() => m_bTouch_FreeArea = true;

    public void SetButton_TouchOn(bool bTouchOn)
    {
        foreach (var button in StandardButtons().Concat(m_compSpriteButton_List)) button.SetButtonTouchOn(bTouchOn);
        // A field that only shows a text is left out, so it is not opened for touches here. Before
        // BuildInputField has run there is no button to switch.
        foreach (var input in m_clsSubInputText_List.Where(input => !input.m_bViewMode))
            input.m_compSpButton?.SetButtonTouchOn(bTouchOn);
    }

    static void GiveSound(task_SpriteButton? button, BUTTON_SE_DEF kind) => button?.SetButtonSE_Ex(kind, true);

    static void Equip(task_SpriteButton button, BUTTON_SE_DEF sound, bool freeTouch)
    {
        button.m_bFreeTouch = freeTouch;
        if (sound != BUTTON_SE_DEF.NONE) GiveSound(button, sound);
    }

    /// <summary>
    /// OfType drops the nulls, leaving the built buttons in the order OK, NG, CLOSE, NEXT. Each
    /// call makes a new list, so a caller may add to it without changing the board.
    /// </summary>
    List<task_SpriteButton> StandardButtons() =>
        [.. new[] { m_compSpButtonYes, m_compSpButtonNG, m_compSpButtonClose, m_compSpButtonNext }.OfType<task_SpriteButton>()];

    /// <summary>
    /// The order of the tests is the priority: if OK and NG are both pressed in one frame, the
    /// result is OK. With m_bButton_FreeTouch a new touch counts as OK before any button is looked
    /// at.
    /// </summary>
    eBUTTON_SELECT StandardChoice()
    {
        bool tapped =
            m_bButton_FreeTouch && (qzInput.IsTpDatJust() || BackKey.IsFor(this));
        if (tapped || WasPressed(m_compSpButtonYes)) return eBUTTON_SELECT.OK;
        if (WasPressed(m_compSpButtonNG)) return eBUTTON_SELECT.NG;
        if (WasPressed(m_compSpButtonClose)) return eBUTTON_SELECT.CLOSE;
        return WasPressed(m_compSpButtonNext) ? eBUTTON_SELECT.NEXT : eBUTTON_SELECT.NONE;
    }

    /// <summary>
    /// A button is made only where its flag is set, and the flags are not watched later, so
    /// SetButton_Close or SetButton_Next adds nothing to a board that is already built.
    /// </summary>
    void BuildStandardButtons()
    {
        if (m_bButton_Ok) BuildOk();
        if (m_bButton_NG) BuildNG();
        if (m_bButton_Close)
        {
            m_compSpButtonClose = AddCornerButton(m_objSpButtonClose, m_vec3Pos_ButtonClose ?? VEC_POS_BUTTON_CLOSE,
                m_vec3Sca_ButtonClose ?? VEC_SCA_BUTTON_CLOSE);
            // CLOSE takes the back key whenever it exists, while NG takes it only if
            // LeavesBackKeyToScreen is off.
            m_compSpButtonClose.SetEscKeyOn();
            Equip(m_compSpButtonClose, m_eButtonSe_Close, m_bButtonClose_FreeTouch);
        }
        if (m_bButton_Next)
        {
            m_compSpButtonNext = AddCornerButton(m_objSpButtonNext, m_vec3Pos_ButtonNext ?? VEC_POS_BUTTON_NEXT,
                m_vec3Sca_ButtonNext ?? VEC_SCA_BUTTON_NEXT);
            // AddCornerButton takes only a place and a scale, so the half turn about the vertical
            // axis is applied afterwards.
            m_compSpButtonNext.Object.LocalAngles = VEC_ROT_BUTTON_NEXT;
            Equip(m_compSpButtonNext, m_eButtonSe_Next, m_bButtonNext_FreeTouch);
        }
    }

    void BuildOk()
    {
        // The template depends on the board's colour, so SetColor has to come before the building.
        var ok = m_compSpButtonYes = AddButton(OkTemplate(m_eBoardCol), m_vec3Pos_ButtonOk ?? OkPlace,
            m_vec3Sca_ButtonOK ?? AnswerScale);
        ok.Object.Name = nameof(eBUTTON_SELECT.OK);
        ok.SetText(m_strMess_ButtonOk);
        ok.SetTextColor(FONTTEXT_COLOR.W_GREEN);
        ok.SetTextScale(m_vec3Sca_FontButtonOK);
        if (m_bButtonAnim_Ok) ok.SetButtonAnimAction();
        Equip(ok, m_eButtonSe_OK, m_bButtonOk_FreeTouch);
    }

    void BuildNG()
    {
        var ng = m_compSpButtonNG = AddButton(m_objSpButtonRed, m_vec3Pos_ButtonNG ?? NgPlace, m_vec3Sca_ButtonNG ?? AnswerScale);
        ng.SetText(m_strMess_ButtonNG);
        ng.SetTextColor(FONTTEXT_COLOR.W_RED);
        if (!LeavesBackKeyToScreen) ng.SetEscKeyOn();
        Equip(ng, m_eButtonSe_NG, m_bButtonNG_FreeTouch);
    }

    /// <summary>
    /// Makes CLOSE and NEXT alone, which is why SetTouch_FreeArea has no effect on OK and NG.
    /// </summary>
    task_SpriteButton AddCornerButton(SceneObject template, Vector3 position, Vector3 scale)
    {
        var button = AddButton(template, position, scale);
        button.m_bDef_Open = true;
        if (m_bTouch_FreeArea) button.SetTouch_FreeArea(m_objMain);
        return button;
    }

    /// <summary>
    /// Hangs the button under m_objMain, so it moves along with SetPosition_Board. The input fields
    /// get their buttons here as well.
    /// </summary>
    task_SpriteButton AddButton(SceneObject template, Vector3 position, Vector3 scale)
    {
        var button = task_SpriteButton.EntrySpriteButton(template, m_objMain, position, scale, m_eLayer);
        button.SetAutoZOFF_Ex();
        return button;
    }

    /// <summary>
    /// Must run after all buttons exist. OK alone gets the back key, and so does a single extra
    /// button on a board without standard ones; with OK and NG, or OK and one extra, the list holds
    /// two and neither gets it here.
    /// </summary>
    void GiveBackKeyToOnlyButton()
    {
        var buttons = StandardButtons();
        if (m_compSpriteButton_List is [var extra]) buttons.Add(extra);
        if (buttons is [var only]) only.SetEscKeyOn(in_SEChange: false);
    }
}
