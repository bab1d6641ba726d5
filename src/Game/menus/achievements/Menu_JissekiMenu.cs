/*
 * Runs the achievements screen as a chain of routines. OnStarted lays out one button per icon and
 * then starts Present after a dish or Browse otherwise; both end in Leave, which changes to the
 * same next mode. One number serves throughout as the value of eJISSEKI_LIST, the index of the
 * icon and button, and the offset of the explaining text. A single window field is shared, so one
 * window has to be dismissed before the next is opened.
 */
using static Kelu.Game._MenuSystem;

namespace Kelu.Game;

/// <summary>
/// The achievements. After a dish the screen presents those that it has just brought, and leads on to the recipe book; from
/// anywhere else the player looks through them all.
/// </summary>
public sealed class Menu_JissekiMenu : Component
{
    public const string SceneName = "Menu_JissekiMenu";

    internal const string IconSheet = "tex_icon_GC_00";

    const int c_iNum_PutYoko = 5;
    /// <summary>
    /// Five columns run from x -240 to 240; twenty icons fill four rows, at y 120, 30, -60 and
    /// -150.
    /// </summary>
    const float c_fPosX_Start = -240, c_fPosY_Start = 120, c_fSpaceX = 120, c_fSpaceY = 90;
    /// <summary>
    /// Seconds times updates per second, because FrameCounter is given its pauses in frames.
    /// </summary>
    const float c_fFrm_SeInterval = 0.5f * qzSysDef._FPS_UPDATE, c_fFrm_NextInterval = 0.75f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_AreaKira = 16;
    const SE c_seGetIn = SE.MGCOM_JINGLE_SUCCESS, c_seAppBoard = SE.KELU4_MGCOM_GETTIME, c_seAppBoardGotten = SE.MGCOM_PRIZE_GIVE;
    const SE c_seDirection = SE.SE_JYOUCHU_ALL_RECOPE;
    const SE c_seCloseGetWindow = SE.SE_GOCHISOU_DRUM_CRASH, c_seCloseWindow = SE.SE_JYOUCHU_ICON_FADE_OUT;

    static readonly Vector3 c_vec3Pos_Window = new(0, 0, -5);

    public SceneObject m_resButton = null!, m_resWindow = null!, m_prefabTitleTag = null!;
    public SceneObject? m_objLinkedTitleIcon;
    public task_SpriteButton m_cmpGoButton = null!;
    public eff_PT_AreaKira m_cmpLinkedAreaKira = null!;
    public qzMenu_Root m_cmpLinkedMenuRoot = null!;

    Sprite[] _icons = [];
    Menu_JissekiButton[] m_cmpLinkedButtons = [];
    Menu_JissekiWindow m_cmpWindow = null!;

    /// <summary>Whether the player comes from a dish that may have brought something.</summary>
    static bool IsAfterDish =>
        GET_MENU_MODE_CALLME() is MENUCHOICE_MODE.RESULT or MENUCHOICE_MODE.ORDER_RESULT or MENUCHOICE_MODE.GOCHISOU_MODE;

    /// <summary>
    /// The icons have to be loaded before OnStarted, which creates a button for each of them.
    /// </summary>
    protected override void OnCreated() => _icons = qzSprite.Load(_Morvane_Folder.MENU_JISSEKI_ICON_SP + IconSheet);

    protected override void OnStarted()
    {
        // The remainder picks the column and the integer division the row: index 7 is column 2 of
        // row 1, at x 0 and y 30.
        m_cmpLinkedButtons = [.. _icons.Select((icon, index) => Menu_JissekiButton.Entry(m_resButton, icon, Object,
            new(c_fPosX_Start + c_fSpaceX * (index % c_iNum_PutYoko),
                c_fPosY_Start - c_fSpaceY * (index / c_iNum_PutYoko), -1)))];
        if (m_objLinkedTitleIcon != null) task_ModelEffect_Yureru.Change_YureruRotZ_Slow(m_objLinkedTitleIcon, bRand: false);
        StartRoutine(IsAfterDish ? Present() : Browse());
    }

    IEnumerator<Wait> Browse()
    {
        // Marks are set while the curtain is still closed, so the player does not see them pop up.
        Check(Menu_JissekiTbl.GetReached());
        m_cmpLinkedMenuRoot.Set_ButtonAnimIn();
        SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
        yield return Wait.Until(() => Curtains.IsOpen && m_cmpLinkedMenuRoot.Is_ButtonAnimEnd());
        ShowTitle();
        SetTouch(true);
        while (m_cmpLinkedMenuRoot.Get_ButtonTouch() != QZ_MENU_ROOT_BUTTON.RETURN)
        {
            yield return Wait.Frame;
            int touched = Array.FindIndex(m_cmpLinkedButtons, static button => button.IsTouch());
            // Without a touched icon the loop goes round again, so the return button is asked once
            // every frame.
            if (touched < 0) continue;
            // Touch stays off while the window is open, or the touch that closes it could also
            // press an icon or the return button beneath.
            SetTouch(false);
            yield return Wait.For(StartRoutine(Explain((eJISSEKI_LIST)touched)));
            SetTouch(true);
        }
        SetTouch(false);
        yield return Wait.For(StartRoutine(Leave()));
    }

    IEnumerator<Wait> Explain(eJISSEKI_LIST achievement)
    {
        bool isReached = m_cmpLinkedButtons[(int)achievement].IsAppChecker();
        OpenWindow(achievement, isReached);
        m_cmpWindow.CloseSign.Active = true;
        // Waits until the window is ready before it listens, so that an early touch does not close
        // it at once.
        yield return Wait.Until(m_cmpWindow.IsProcExe);
        if (isReached) SoundManager.playSE(c_seAppBoardGotten);
        yield return Wait.Until(() => qzInput.IsTpDatJust() || BackKey.IsFor(this));
        SoundManager.playSEOneVol(c_seCloseWindow, 0.35f);
        // The fanfare may outlast a quick reader, so it is cut off with the window; for an
        // achievement not yet reached it was not started.
        SoundManager.stopSE(c_seAppBoardGotten);
        yield return m_cmpWindow.Dismiss();
    }

    IEnumerator<Wait> Present()
    {
        Quest_Main.SetQuestClear();
        var brought = Menu_JissekiTbl.TakeJustReached();
        // Those just brought are left unmarked for now; each gets its check mark when its own
        // window has been shown.
        Check(Menu_JissekiTbl.GetReached().Except(brought));
        // Who is signed in to a game service gets its notices instead.
        if (brought.Count > 0 && !func_GCButton.IsSignIn())
        {
            // The curtain is opened only when there is something to present. Otherwise it stays as
            // it is, and Leave allows for that.
            yield return Curtains.OpenAtOnce();
            SoundManager.playSE(c_seGetIn);
            ShowTitle();
            yield return FrameCounter.FramesOrTouch(c_fFrm_SeInterval);
            foreach (var achievement in brought)
            {
                // A lone achievement is both first and last, so it starts the sparkle and also
                // waits for the button.
                yield return Wait.For(StartRoutine(Present(achievement, achievement == brought[0], achievement == brought[^1])));
            }
        }
        yield return Wait.For(StartRoutine(Leave()));
    }

    IEnumerator<Wait> Present(eJISSEKI_LIST achievement, bool isFirst, bool isLast)
    {
        OpenWindow(achievement, isReached: true);
        m_cmpWindow.SetUseSe(true);
        yield return Wait.Until(m_cmpWindow.IsProcExe);
        if (isFirst) m_cmpLinkedAreaKira.SetExecute_NoSe(c_fFrm_AreaKira, -1);
        SoundManager.playSE(c_seDirection);
        yield return FrameCounter.FramesOrTouch(c_fFrm_SeInterval);

        // Only the last window waits for the player to press the button; the earlier ones go on
        // after a pause or a touch.
        if (isLast)
        {
            m_cmpGoButton.SetButtonAnimIn();
            m_cmpGoButton.SetButtonTouchOn(true);
            m_cmpGoButton.SetTouch_FreeArea(true);
            m_cmpGoButton.SetEscKeyOn(false);
            yield return Wait.Until(m_cmpGoButton.IsButtonTouch);
        }
        else
        {
            yield return FrameCounter.FramesOrTouch(c_fFrm_NextInterval);
        }

        SoundManager.stopSE(c_seDirection);
        Check([achievement]);
        // The last window is left open, and the curtain that Leave closes comes down over it.
        if (isLast)
        {
            m_cmpGoButton.SetButtonAnimOut();
            yield break;
        }
        SoundManager.playSE(c_seCloseGetWindow);
        yield return m_cmpWindow.Dismiss();
    }

    IEnumerator<Wait> Leave()
    {
        // Without anything to present the curtain is still closed, and the change to this screen may not be over.
        yield return Curtains.IsClosed ? Wait.Frame : Curtains.Close();
        // Asks again where the player came from, so it has to run before the mode is changed in
        // the next statement.
        if (IsAfterDish) SET_MM_SAVE_JISSEKI_ON();
        SetMenuChoiceMode(MENUCHOICE_MODE.JISSEKI, MENUCHOICE_MODE.MN_COMBI);
    }

    void OpenWindow(eJISSEKI_LIST achievement, bool isReached)
    {
        m_cmpWindow = Menu_JissekiWindow.Entry(m_resWindow, Object, c_vec3Pos_Window, _icons[(int)achievement]);
        // The texts have to follow GMC_TEXT01 in the order of the achievements: the one with value
        // 3 takes the text three places after it.
        m_cmpWindow.SetExplanationText(keluTextTable.Get(eKELU_TEXT.GMC_TEXT01 + (int)achievement));
        m_cmpWindow.SetAppChecker(isReached);
        SoundManager.playSE(c_seAppBoard);
    }

    void Check(IEnumerable<eJISSEKI_LIST> achievements)
    {
        foreach (var achievement in achievements) m_cmpLinkedButtons[(int)achievement].SetCheckerEnable(true);
    }

    void ShowTitle() => task_TitleTag.SetInit(m_prefabTitleTag, Object, MENUCHOICE_MODE.JISSEKI);

    /// <summary>
    /// Icons and return bar are switched together, so neither stays open to touch while a window or
    /// the way out is running.
    /// </summary>
    void SetTouch(bool on)
    {
        foreach (var button in m_cmpLinkedButtons)
        {
            if (on) button.SetReset();
            else button.SetStop();
        }
        m_cmpLinkedMenuRoot.SetButtonTouch(on);
    }
}
