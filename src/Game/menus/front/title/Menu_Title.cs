/*
 * Drives the title as a state machine: OnUpdate looks at m_iProc each frame and runs the step
 * whose condition holds. Once the curtain is open the logo sparkles, the fanfare plays and
 * ShowBoards takes over until the buttons appear. A pressed button leads through the services and
 * the wait for rentals to a closed curtain, where Leave picks the next menu. The flags
 * m_bLanguageOn and m_bStartFBInit carry the player's choice from the buttons or the kanji
 * question to these last steps. Subclasses can replace the logo, the services, the buttons and the
 * way out.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.eSYS_LAYER_DEF;
using static Kelu.Game.KELU_GAI_SCENE;
using static Kelu.Game.keluText_EnglishTbl;

namespace Kelu.Game;

/// <summary>
/// The title. After the boot it hands out whatever presents are due; then Start leads to the top menu, or a new player to the
/// introduction.
/// </summary>
public partial class Menu_Title : Component
{
    /// <summary>
    /// The numbers do not give the order, so steps must not be compared by size: WaitForRentals,
    /// 1401, comes before Closing, 82. Boards and Left have no case in OnUpdate. ShowBoards moves
    /// the title on from Boards, and Left is where it stops.
    /// </summary>
    enum Step
    {
        WaitForCurtain = 0, CircleSparkle = 3, Fanfare = 4, Idle = 20, Boards = 40, ButtonsAppear = 69,
        StartServices = 80, Closing = 82, Left = 100, WaitForRentals = 1401,
    }

    public const string LogoPath = _Fenk_Folder.MENU_TITLE + "prefab_Title";

    protected static readonly Vector3 TITLE_POS = new(0, 10, 10), TITLE_SCA = new(1.28f, 1.28f, 1);

    static readonly float FRAME_CIRCLE_KIRA_WAIT = qzSysDef.qzCHG_FPS60(18);

    /// <summary>How long a network may take before the player sees that something is going on.</summary>
    static readonly float FRAME_SILENT_WAIT = qzSysDef.qzCHG_FPS60(30);

    static readonly Vector3 VEC_POS_COPYLIGHT = new(0, -276, 10);
    static readonly Vector3 VEC_POS_WHITEBOARD = new(0, 0, -1);
    static readonly Vector3 VEC_POS_LOADING = new(0, 0, 5);

    public task_SpriteButton m_compButton_Start = null!, m_compButton_Language = null!;
    public qzFontText m_compFontText_Version = null!;
    public SceneObject m_objTitleCopy = null!;

    /// <summary>The logo's measures count from here.</summary>
    public SceneObject m_objTitlePlace = null!;

    public eff_PT_AreaKira m_compAreaKira = null!;
    public SceneObject m_prefab_CircleKira = null!;
    public float CIRCLE_KIRA_OFF_Y, CIRCLE_KIRA_W = 100, CIRCLE_KIRA_H = 20;

    Step m_iProc;
    /// <summary>
    /// Counts up in every step, and only CircleLogo and StartServices set it to 0. A new step that
    /// measures time must reset it too.
    /// </summary>
    float m_fFrame;
    /// <summary>
    /// m_bLanguageOn decides where Leave goes, m_bStartFBInit whether ConnectServices starts
    /// anything, and m_bEntrySave_Run holds back Leave for a frame in which a save is written.
    /// </summary>
    bool m_bLanguageOn, m_bStartFBInit, m_bEntrySave_Run;
    bool _loadingIconFades;
    task_Loading? _waitingIcon;
    SceneObject m_objTitle = null!;
    /// <summary>
    /// Stays null when the title does not start from white.
    /// </summary>
    SceneObject? m_objWhiteBoard;
    SceneObject _whiteBoardTemplate = null!;

    /// <summary>Whether the program has just been started; the title greets the player only then.</summary>
    protected bool m_bFirstStart { get; private set; }

    /// <summary>
    /// Tells a first start by the mode that called the title: coming back from another menu gives
    /// false.
    /// </summary>
    protected static bool IsFirstStart => GET_MENU_MODE_CALLME() is MENUCHOICE_MODE.NONE or MENUCHOICE_MODE.DEBUGMENU;

    protected virtual MENUCHOICE_MODE OwnChoice => MENUCHOICE_MODE.TITLE;

    /// <summary>Whether the first picture fades in from white.</summary>
    protected virtual bool StartsWhite => m_bFirstStart;

    /// <summary>Whether the music waits for the fanfare.</summary>
    protected virtual bool IsMusicLate => IsGoogle;

    static bool IsGoogle => qzSystem.GetPlatform() == qzSystem.SYS_PLATFORM.GOOGLE;

    public static void SetLanguage(task_SpriteButton compButton_Language) =>
        compButton_Language.SetText(GetTextName(eTEXT.LANGUAGE));

    protected override void OnCreated()
    {
        TellServices();
        // Must be settled before OnStarted, since StartsWhite reads it there, and before
        // ShowBoards, which gives most presents only on a first start.
        m_bFirstStart = IsFirstStart;
        _whiteBoardTemplate = keluFunc_Menu.ReadKelu_WhiteBoard();
        SoundManager.loadSE(defineApl.SE_TOUCH, defineApl.SE_KETTEI);
        ReadSocialPresents();
    }

    protected override void OnStarted()
    {
        qzModel_Camera.Set_BackgroundColor_DEF();
        // The music starts either here or in PlayFanfare; both ask IsMusicLate, so it starts in
        // just one of them.
        if (!IsMusicLate) SoundManager.playBGM(BGM.TITLE);
        m_compButton_Start.SetText(GetTextName(eTEXT.START));
        m_compButton_Start.SetButtonSeTouchOnly(true);
        // The white sheet goes up before the curtain is asked to open, so that the first picture
        // is already covered. Uncover then takes it away.
        if (StartsWhite)
            m_objWhiteBoard = keluFunc_Menu.EntryKelu_WhiteBoard(_whiteBoardTemplate, Object, VEC_POS_WHITEBOARD, eL_2D_COM);
        SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);

        SetLanguage(m_compButton_Language);
        m_compFontText_Version.SetText($"{GetTextName(eTEXT.VERSION)} {_QZ_SYSINC.KELU_VERSION_APL}");
        // A loading icon may have outlived the previous scene. It is moved into this scene's layer
        // here and taken away by FadeLoadingIcon.
        if (GET_MM_LOADING_DONTDESTROY() is var loading && loading != null)
            loading.Object.At(VEC_POS_LOADING).SetLayerOfTree((int)eL_2D_COM);

        m_objTitle = MakeLogo(m_objTitlePlace).At(TITLE_POS);
        m_objTitle.LocalScale = TITLE_SCA;
        m_objTitleCopy.At(VEC_POS_COPYLIGHT).Active = true;
        keluGAI.LogScreen(eSCENE_TITLE);
    }

    protected override void OnUpdate()
    {
        // This must come before the switch, because Closing tests m_bEntrySave_Run in the same
        // frame.
        SaveAfterSignIn();
        FadeLoadingIcon();
        m_fFrame += qzSysDef.qzCOUNT_UP();
        // A case whose condition fails does nothing, and the step is tried again in the next
        // frame. One step runs per frame, since a changed m_iProc is read only by the next update.
        switch (m_iProc)
        {
            case Step.WaitForCurtain when Curtains.HasFadedIn && Curtains.IsOpen: Uncover(); break;
            case Step.CircleSparkle: CircleLogo(); break;
            case Step.Fanfare when m_fFrame >= FRAME_CIRCLE_KIRA_WAIT: PlayFanfare(); break;
            // Touch is turned on only when both buttons have finished coming in.
            case Step.ButtonsAppear when m_compButton_Start.IsButtonAnimEnd() && m_compButton_Language.IsButtonAnimEnd():
                SetButtonsTouchOn(true);
                m_iProc = Step.Idle;
                break;
            case Step.Idle: ReadButtons(); break;
            case Step.StartServices: StartServices(); break;
            // This case stands before the one for the icon, so rentals that arrive in the very
            // frame the silent wait ends bring up no icon.
            case Step.WaitForRentals when task_FBFriendRentalInfo.IsLoadEnd():
                if (_waitingIcon != null) _waitingIcon.SetFadeOut();
                SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
                m_iProc = Step.Closing;
                break;
            // The null test lets the icon be made just once, however long the wait lasts.
            case Step.WaitForRentals when _waitingIcon == null && m_fFrame >= FRAME_SILENT_WAIT:
                _waitingIcon = task_Loading.EntryLoading(null, Object);
                break;
            case Step.Closing when Curtains.IsClosed && !m_bEntrySave_Run: Leave(); break;
        }
    }

    protected virtual void TellServices()
    {
        SDKManager.TJCustomEvent("app_home_show");
        SDKManager.ShowBanner();
    }

    /// <summary>
    /// The language of the title gives the end of the prefab's name, so each such language needs
    /// its own logo.
    /// </summary>
    protected virtual SceneObject MakeLogo(SceneObject place) => qzFileIO.Load<SceneObject>(
        LogoPath + qzLanguage.GetSysLanguage_FileName(qzLanguage.GetSysLanguage_Title()))!.Copy(place);

    void Uncover()
    {
        keluFunc_Menu.OpenKelu_Board(m_objWhiteBoard);
        if (m_bFirstStart && IsGoogle) qzAchieveIF.Init(_MainSystem.GetObj_MainSystem()!);
        m_iProc = Step.CircleSparkle;
    }

    void CircleLogo()
    {
        // The sparkles are placed by the logo's world position, not its local one, and one unit
        // less in z.
        var logo = m_objTitle.Position;
        var sparkles = eff_PT_CircleKira.Entry_Z(
            m_prefab_CircleKira, logo.X, logo.Y + CIRCLE_KIRA_OFF_Y, logo.Z - 1, CIRCLE_KIRA_H, CIRCLE_KIRA_W);
        // Before the logo, but behind a board that comes while they still shine.
        sparkles.SetSortingOrder(0);
        (m_iProc, m_fFrame) = (Step.Fanfare, 0);
    }

    void PlayFanfare()
    {
        m_compAreaKira.SetExecute_NoSe();
        m_compAreaKira.SetMugen();
        if (IsMusicLate) SoundManager.playBGM(BGM.TITLE);
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
        SoundManager.playSE(SE.VOICE_TITLE);
        // The step is set before the routine starts, because ShowBoards sets the following step
        // itself and must not be overwritten.
        m_iProc = Step.Boards;
        StartRoutine(ShowBoards());
    }

    protected virtual void ShowButtons()
    {
        // The buttons only come in here; they take no part in ReadButtons until ButtonsAppear has
        // passed to Idle.
        m_compButton_Start.SetButtonAnimIn();
        m_compButton_Language.SetButtonAnimIn();
        SoundManager.playSE(SE.MGCOM_PRIZE_GIVE);
        m_iProc = Step.ButtonsAppear;
    }

    void SetButtonsTouchOn(bool on)
    {
        m_compButton_Start.SetButtonTouchOn(on);
        m_compButton_Language.SetButtonTouchOn(on);
    }

    void ReadButtons()
    {
        if (BackKey.IsLeftTo(this)) _MainSystem.AskToExit();
        // Both flags are read afresh each frame. If both buttons are pressed at once, the services
        // start in full, but Leave goes to the languages, since it asks about them first.
        m_bStartFBInit = m_compButton_Start.IsButtonTouch();
        m_bLanguageOn = m_compButton_Language.IsButtonTouch();
        if (!m_bStartFBInit && !m_bLanguageOn) return;
        if (m_bStartFBInit) keluGAI.LogScreen(eSCENE_TITLE_START_PUSH);
        // Touch goes off at once, so a second press cannot count while the title is leaving.
        SetButtonsTouchOn(false);
        m_iProc = Step.StartServices;
    }

    /// <param name="isStarting">False on the way to the languages, from which the player comes back.</param>
    protected virtual void ConnectServices(bool isStarting)
    {
        if (!isStarting) return;
        if (_QZ_SYSINC.CHK_FACE_BOOK) qzFBManager.Init();
        // Adverts start only if the trial mode does not skip them and the JSON has been set up.
        if (!CHK_MM_ADSKIP_OTAMESHI() && keluJSON.IsJSON_Init()) qzAdManager.Init(_MainSystem.GetObj_MainSystem());
        keluEveryPlay.SetRecordingSupported();
    }

    void StartServices()
    {
        ConnectServices(m_bStartFBInit);
        // Rentals are requested on the way to the languages too, so both ways pass through the
        // same wait. The frame count restarts here to measure the silent wait.
        task_FBFriendRentalInfo.Entry();
        (m_iProc, m_fFrame) = (Step.WaitForRentals, 0);
    }

    protected virtual void Leave()
    {
        CLR_MM_LOADING_DONTDESTROY();
        // Without this step Closing would match again in the next frame and Leave would run twice.
        m_iProc = Step.Left;
        if (m_bLanguageOn)
        {
            // The way to the languages returns before the first event is cleared, so a new player
            // who changes language first still gets the introduction afterwards.
            SetMenuChoiceMode(OwnChoice, MENUCHOICE_MODE.SELECT_LANGUAGE);
            return;
        }

        keluGAI.LogScreen(eSCENE_TITLE_START_END);
        // The flag must be read before it is cleared on the next line.
        SetMenuChoiceMode(OwnChoice, GET_MM_FIRSTEVENT() ? MENUCHOICE_MODE.FIRST_PLAY_ANIM : MENUCHOICE_MODE.MAIN);
        CLR_MM_FIRSTEVENT();
    }

    /// <summary>The scene does not change in the frame in which a sign-in is written.</summary>
    void SaveAfterSignIn()
    {
        // The flag is copied before it is cleared below, so it holds Leave back for this frame and
        // lets it go in the next, unless another sign-in arrives.
        m_bEntrySave_Run = qzSaveData.GET_MM_GOOGLE_LOGIN();
        if (!m_bEntrySave_Run) return;
        keluSaveData.memCardChkWrite();
        qzSaveData.CLR_MM_GOOGLE_LOGIN();
    }

    void FadeLoadingIcon()
    {
        var loading = GET_MM_LOADING_DONTDESTROY();
        // The icon stays while the information is still loading, and there is nothing to do once
        // it is gone.
        if (loading == null || (keluJSON.IsLoadInfo_Start() && IsLoadingInformation())) return;
        // The fade is started once, though this runs every frame; later frames only wait for its
        // end and then drop the icon.
        if (!_loadingIconFades) loading.SetFadeOut();
        _loadingIconFades = true;
        if (loading.IsEnd()) CLR_MM_LOADING_DONTDESTROY();
    }

    static bool IsLoadingInformation() => keluJSON.IsLoad_InfoStat() == QZ_FILEIO_SERVER_STATE.LOAD;
}
