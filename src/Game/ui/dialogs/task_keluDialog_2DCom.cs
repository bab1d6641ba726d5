/*
 * Runs a dialog by filling in the steps that DialogBoard calls, with m_iProc as the shared state.
 * entryBoard builds everything from settings stored beforehand, BeginWaiting opens the buttons,
 * and WaitForChoice then polls for a result. A choice leads to Stop, which leaves the board on
 * display with its result readable; Resume can make it wait again, and SetOut takes it away. A
 * board with a frame limit closes by itself instead.
 */
namespace Kelu.Game;

/// <summary>
/// The general dialog board, on which most notices, questions and results of the game are shown: a title, a message, up
/// to four standard buttons and whatever icons, texts, buttons and input fields its builder adds.
/// </summary>
public sealed partial class task_keluDialog_2DCom : DialogBoard
{
    public enum eBUTTON_SELECT { NONE, OK, NG, CLOSE, NEXT, MAX }

    /// <summary>
    /// The value is the index into m_prefab_Board_List, so TITLE takes entry 1 and SMALL entry 3.
    /// Reordering the names means reordering the templates.
    /// </summary>
    public enum eBOARD_TYPE { NONE, TITLE, NO_TITLE, SMALL, MAX }

    public delegate void FUNC_CALLBACK(task_keluDialog_2DCom board);

    // The parts of a body that are coloured.
    public const string BOARD_NAME_BODY = "board_white_body";
    public const string BOARD_NAME_HEAD = "board_white_head";
    public const string BOARD_NAME_FRAME = "board_white_frame";
    public const string BOARD_NAME_SMALL_MAIN = "button_white_01";
    public const string BOARD_NAME_SMALL_BACK = "button_white_00";

    const float AdvertDelay = 1;
    const string FishingScene = "Menu_FishingGame";

    static readonly Vector3 VEC_POS_RESTORE = new(0, 0, 1);
    static readonly Vector3 VEC_POS_BLACKBOARD = new(0, 0, 3);

    /// <summary>By <see cref="eBOARD_TYPE"/>. A type without one shows its texts alone.</summary>
    public SceneObject?[] m_prefab_Board_List = [];

    public SceneObject m_prefabDispTapTheScreen = null!;

    /// <summary>The standard button that was chosen.</summary>
    public eBUTTON_SELECT m_eButtonSelect;

    /// <summary>The index of the extra button that was chosen, else -1.</summary>
    public int m_nButtonSelect = -1;

    float m_fFrameCount;

    public static SceneObject Template => UiTemplates.Of<task_keluDialog_2DCom>();

    /// <summary>
    /// Extra buttons count only if the board polls them itself, and fields only if none of them is
    /// in view mode. A board whose sole content is a field in view mode has nothing to wait for.
    /// </summary>
    private protected override bool HasSomethingToWaitFor =>
        WaitsByItself || (!m_bSpriteButton_NotEnd && m_compSpriteButton_List.Count > 0)
        || (m_clsSubInputText_List.Count > 0 && !m_clsSubInputText_List.Exists(static input => input.m_bViewMode));

    private protected override bool TakesBackKey => !LeavesBackKeyToScreen;

    /// <summary>
    /// Depends on whether a frame limit was set, not on whether it ran out.
    /// </summary>
    private protected override Step StepAfterClosing => m_bButton_FrameEnd ? Step.Release : Step.Stopped;

    /// <summary>
    /// Counts built buttons, not the flags that ask for them, so it tells nothing about them before
    /// BuildStandardButtons has run.
    /// </summary>
    bool WaitsByItself => StandardButtons().Count > 0 || m_bButton_FreeTouch || m_bButton_FrameEnd;

    public static task_keluDialog_2DCom EntryDialog(
        SceneObject template, SceneObject? parent, Vector3 position, string? title, string? message) =>
        Enter<task_keluDialog_2DCom>(template, parent, position, title, message);

    public override void SetOut()
    {
        // A waiting board goes straight to closing. The other steps are left to the base class.
        if (m_iProc is Step.BeginWaiting or Step.Waiting) m_iProc = Step.Close;
        else base.SetOut();
    }

    /// <summary>Forgets the choice and waits for another.</summary>
    public void Resume()
    {
        foreach (var button in StandardButtons().Concat(m_compSpriteButton_List)) button.RestartButton();
        RestartInputFields();
        m_nButtonSelect = -1;
        // Wider than HasSomethingToWaitFor: extra buttons polled by the owner and fields in view
        // mode count here too. If there is nothing at all, the board stops again and keeps its
        // earlier standard choice.
        bool waits = WaitsByItself || m_compSpriteButton_List.Count > 0 || m_clsSubInputText_List.Count > 0;
        if (waits) m_eButtonSelect = eBUTTON_SELECT.NONE;
        m_iProc = waits ? Step.BeginWaiting : Step.Stopped;
    }

    public override void Release()
    {
        // Covers a board that is released without closing. After Close the list is already empty,
        // so nothing is destroyed twice.
        ReleaseIcons();
        base.Release();
    }

    /// <summary>True for the one frame between the darkening and the building.</summary>
    public bool IsBlackInEnd() => m_iProc == Step.Build;

    /// <summary>Whether the board has finished appearing.</summary>
    public bool IsWait() => m_iProc > Step.Appearing;

    public eBUTTON_SELECT GetButtonSelect() => m_eButtonSelect;

    public SceneObject GetMainObj() => m_objMain;

    /// <summary>Brightens the screen now, instead of when the board closes.</summary>
    public void SetBlackBoardAnimOut()
    {
        keluFunc_Menu.CloseKelu_BlackBoard(m_objBlackBoard);
        m_objBlackBoard = null;
    }

    protected override void OnStarted()
    {
        // Uses the layer the object has at this moment, so SetLayer and m_bAutoTransformOFF must
        // be settled before the start. Turning the object would turn its texts too, hence the call
        // that follows.
        if (!m_bAutoTransformOFF && !qzModel_Camera.IsCameraEngixType(qzModelUtil.GetLayer(Object)))
        {
            qzModel_Matrix.SetTransform_LayerToTransform(Object);
            KeepTextsUnturned();
        }
        m_compFontText_Message_Title.SetPosition(m_vec3Pos_FontTitle);
        m_compFontText_Message.SetPosition(m_vec3Pos_FontMessage);
        // The scene is looked up when the delayed call runs, not when the board starts.
        After(AdvertDelay, static () => SDKManager.ShowInterstitial(Scenes.Current == FishingScene ? "activity_win" : "game_fail",
            null));
    }

    private protected override SceneObject? MakeBlackBoard() =>
        m_bBlackBoardOn ? keluFunc_Menu.EntryKelu_BlackBoardEx(Object, VEC_POS_BLACKBOARD, m_eLayer) : null;

    /// <summary>
    /// The order matters: the fields must exist before OK is judged by their texts, the layer is
    /// set on the whole tree once its objects are there, and the back key is given out when the
    /// buttons can be counted. The start callback comes last and finds a finished board.
    /// </summary>
    private protected override void entryBoard()
    {
        var colors = Board_Common.GetBoardColor(m_eBoardCol);
        // An index outside the list yields null, like an empty entry, and then no body is built or
        // painted.
        if (m_prefab_Board_List.ElementAtOrDefault((int)m_eBoard_Type) is { } template)
            Paint(BuildBody(template, VEC_POS_RESTORE, 0, colors, m_bFrame), colors);
        BuildFrame();
        BuildStandardButtons();
        foreach (var input in m_clsSubInputText_List) BuildInputField(input);
        // Shows OK as disabled from the outset, for instance when a field needs one character and
        // starts empty.
        if (!AreTextsAllowed) m_compSpButtonYes?.SetButtonTouchOn_Col(false);
        BuildContents();
        Appear();
        Object.SetLayerOfTree((int)m_eLayer);
        GiveBackKeyToOnlyButton();
        Play(m_eSE_In);
        m_func_Start?.Invoke(this);
    }

    private protected override void BeginWaiting()
    {
        if (!m_bSkip_OpenButtonTouchOn) SetButton_TouchOn(true);
        // The prompt is left out only when all four buttons and at least one field are present
        // together.
        bool isCrowded = m_bButton_Ok && m_bButton_NG && m_bButton_Close && m_bButton_Next && m_clsSubInputText_List.Count > 0;
        if (m_bButton_FreeTouch && !isCrowded)
            task_DispTapTheScreen.SetInit(m_prefabDispTapTheScreen, m_objMain).SetPosition(m_vec3Pos_TapTheScreen);
        SetButtonOK_CanTouch();
    }

    /// <summary>
    /// A standard choice comes first, then the frame limit, then fields and extra buttons, so at
    /// most one of them acts in a frame. With a limit of 60 and qzCOUNT_UP giving 1, the sixtieth
    /// call closes the board. The keyboard check and the update callback follow even in the frame
    /// that ends the waiting.
    /// </summary>
    private protected override void WaitForChoice()
    {
        if (StandardChoice() is var choice and not eBUTTON_SELECT.NONE)
        {
            m_eButtonSelect = choice;
            Stop();
        }
        else if (m_bButton_FrameEnd && (m_fFrameCount += qzSysDef.qzCOUNT_UP()) >= m_fFrameEnd)
            (m_fFrameEnd, m_iProc) = (0, Step.Close);
        else if (m_bKeyBoardOn || !OpenTouchedField()) PollExtraButtons();

        WatchKeyboard();
        m_func_Update?.Invoke(this);
    }

    private protected override void Close()
    {
        ReleaseIcons();
        SetButton_TouchOn(false);
        base.Close();
        Play(m_eSE_Out);
    }

    static void Play(SE sound)
    {
        if (sound != SE.SE_NONE) SoundManager.playSE(sound);
    }

    // Each type of body has only its own parts.
    static void Paint(SceneObject body, BOARD_COLOR_DATA colors)
    {
        // A small body has other part names, so each second name is tried only where the first is
        // missing.
        qzModel_Material.SetColor_AllRendersEx(body.Descendant(BOARD_NAME_BODY) ?? body.Descendant(BOARD_NAME_SMALL_MAIN),
            Harmony.Wash(colors.m_colBody));
        qzModel_Material.SetColor_AllRendersEx(body.Descendant(BOARD_NAME_HEAD) ?? body.Descendant(BOARD_NAME_SMALL_BACK),
            Harmony.Face(colors.m_colHead));
        if (colors.m_bColFrameOn)
            qzModel_Material.SetColor_AllRendersEx(body.Descendant(BOARD_NAME_FRAME), Harmony.Face(colors.m_colFrame));
    }

    void Stop()
    {
        SetButton_TouchOn(false);
        m_iProc = Step.Stopped;
    }

    void KeepTextsUnturned()
    {
        // Covers the title and the message only, not the texts added with SetText.
        foreach (var text in (ReadOnlySpan<qzFontText>)[m_compFontText_Message_Title, m_compFontText_Message])
        {
            text.SetLayerRotTurnOFF(true);
            text.SetRotate(Vector3.Zero);
        }
    }
}
