using static Kelu.Game._MenuSystem;

namespace Kelu.Game;

/// <summary>
/// A menu from which all modes are entered: its way from curtain to curtain, and what either top menu has around its own buttons.
/// </summary>
public abstract partial class ModeMenu : Component
{
    enum Step { Begin = 0, Opening = 1, Idle = 10, Busy = 501, AskingToQuit = 601, Leave = 800, Closing = 801, Left = 1000 }

    const int ChallengePageSlot = 5;

    protected static readonly float FRAME_ANIM_NEW = qzSysDef.qzCHG_FPS60(15);

    static readonly Vector3 CoinPlace = new(0, 0, -5);
    static readonly float FRAME_WAIT_END = qzSysDef.qzCHG_FPS60(60);

    public SceneObject m_prefab_KeluCoin = null!, m_prefab_SeasonMGGetFunc = null!;
    public SceneObject m_objAnchor_TopRight = null!;

    Step m_iProc;
    float m_fFrame;
    MENUCHOICE_MODE m_eMenuChoice;
    task_DispCoin? _firstVisitCoins;

    /// <summary>The game-park game of the week, if it is still to be given.</summary>
    protected GAME_NO_DEF m_eGetEventMG { get; private set; } = GAME_NO_DEF.NONE;

    /// <summary>The game of the weekly contest, if it is to be announced.</summary>
    protected GAME_NO_DEF m_eKokuchi_ContestMG { get; private set; } = GAME_NO_DEF.NONE;

    /// <summary>Whether last week's result still waits for the player.</summary>
    protected bool m_bRankignResult { get; private set; }

    GAME_NO_DEF m_eGetContestMG = GAME_NO_DEF.NONE;

    protected static bool IsOnline => qzSnsIF.isNetOn();

    protected bool IsIdle => m_iProc == Step.Idle;

    protected bool IsLeaving => m_iProc >= Step.Leave;

    protected override void OnCreated()
    {
        SoundManager.loadSE(defineApl.SE_TOUCH, defineApl.SE_KETTEI);
        FindGiftGames();
    }

    protected override void OnStarted()
    {
        SoundManager.playBGM(BGM.TITLE);
        BuildButtons();
        qzGCConnectCheck.Init(Object, qzGCConnectCheck.Template);
        keluKitchen.SetActive_Table(false);
        keluGAI.LogScreen(GET_MENU_MODE_CALLME() == MENUCHOICE_MODE.FIRST_PLAY_ANIM
            ? KELU_GAI_SCENE.eSCENE_TOPMENU_FIRSTPLAY
            : KELU_GAI_SCENE.eSCENE_TOPMENU);
    }

    protected override void OnUpdate()
    {
        m_fFrame += qzSysDef.qzCOUNT_UP();
        switch (m_iProc)
        {
            case Step.Begin:
                SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
                m_iProc = Step.Opening;
                break;
            case Step.Opening when Curtains.IsOpen:
                ShowButtons();
                PauseFor(Welcome());
                break;
            case Step.Idle: ReadInput(); break;
            case Step.AskingToQuit when qzEndDialog.isClose():
                if (qzEndDialog.isQuit()) Application.Quit();
                m_iProc = qzEndDialog.isQuit() ? Step.Left : Step.Idle;
                break;
            case Step.Leave when _firstVisitCoins == null || _firstVisitCoins.CheckAnimEnd():
                _firstVisitCoins?.Release();
                SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
                (m_iProc, m_fFrame) = (Step.Closing, 0);
                break;
            case Step.Closing when m_fFrame >= FRAME_WAIT_END && Curtains.IsClosed: ChangeScene(); break;
        }
    }

    /// <summary>Makes the buttons, which appear when the curtain has opened.</summary>
    protected abstract void BuildButtons();

    /// <summary>Reacts to the buttons, which are listening in this frame.</summary>
    protected abstract void ReadButtons();

    protected virtual void ShowButtons()
    {
        _sibling.SetButtonAnimIn();
        _tips.SetButtonAnimIn();
        _signIn?.SetButtonAnimIn();
    }

    protected virtual void setTouchOn(bool on)
    {
        _sibling.SetButtonTouchOn(on);
        _tips.SetButtonTouchOn(on);
        _signIn?.SetButtonTouchOn(on);
        if (_banner != null) _banner.SetButtonTouch(on);
    }

    /// <summary>What the player sees before the menu listens.</summary>
    protected virtual IEnumerator<Wait> Welcome()
    {
        if (keluSaveData.IS_SAVE_DATA_HIKITGI_DOWNLOAD_INFO())
        {
            keluSaveData.GET_SAVE_DATA_HIKITGI_INFO(out string id, out string password);
            task_DataTakeOver.Entry_Done(id, password);
        }

        if (m_eGetContestMG != GAME_NO_DEF.NONE)
            keluGameInfo.SetChallengScore(m_eGetContestMG, keluGameInfo.CHALLENGE_SCORE_OPEN);
        if (m_eGetEventMG == GAME_NO_DEF.NONE) yield break;
        var gift = task_SeasonMGGetFunc.SetInit_MG(
            m_prefab_SeasonMGGetFunc, Object, m_eGetEventMG, keluFunc_Menu.ReadKelu_MGIcon(m_eGetEventMG));
        yield return Wait.Until(gift.CheckEnd);
        gift.Release();
    }

    protected Wait Run(IEnumerator<Wait> steps) => Wait.For(StartRoutine(steps));

    /// <summary>Takes no touches until the sequence has ended. It may also leave the menu.</summary>
    protected void PauseFor(IEnumerator<Wait> sequence)
    {
        setTouchOn(false);
        m_iProc = Step.Busy;
        StartRoutine(Pause(sequence));
    }

    protected void LeaveFor(MENUCHOICE_MODE choice)
    {
        setTouchOn(false);
        (m_eMenuChoice, m_iProc) = (choice, Step.Leave);
        if (choice != MENUCHOICE_MODE.GAME_HOUSE || keluSaveData.IS_SAVE_PLAY_GET_KELUCOIN_FLG()) return;
        _firstVisitCoins = task_DispCoin.SetInit_Auto(
            eKELUCOIN.COIN_GO_CHALLENGE, m_prefab_KeluCoin, Object, CoinPlace, defineApl.F_SCA_KELUCOIN,
                eSYS_LAYER_DEF.eL_2D_COM);
    }

    /// <summary>The mode is no longer new to the player, also if the game is closed there.</summary>
    protected static void Acquaint(keluSaveData.TUTORIAL_SAVE_INDEX mode)
    {
        if (mode == keluSaveData.TUTORIAL_SAVE_INDEX.NONE || keluSaveData.IS_TOPMENU_BUTTON_BIT(mode)) return;
        keluSaveData.SET_TOPMENU_BUTTON_BIT(mode);
        SET_MM_SAVE_ON();
    }

    /// <summary>Keeps what the menu wants to find again, after the other menus' pages have been forgotten.</summary>
    protected virtual void RememberPage() { }

    /// <summary>The season's game is a present for everybody, the week's contest game one for a new player.</summary>
    void FindGiftGames()
    {
        m_bRankignResult = keluRankingServer.CheckRankingResultKokuchiTiming();
        m_eGetEventMG = GET_EVENT_MG();
        var contest = keluRankingServer.CheckFirstRankingDataGet() ? keluRankingServer.GetCurrentChallengeMG() : GAME_NO_DEF.NONE;
        if (!IS_GET_CHALLENGE_MG_NEWUSER() && CHK_MM_NEWUSER())
        {
            SET_GET_CHALLENGE_MG_NEWUSER();
            if (contest != m_eGetEventMG) m_eGetContestMG = contest;
        }

        bool isResultFirst = m_bRankignResult && (contest != GAME_NO_DEF.NONE || GET_EVENT_SEASON_NOW() != 0);
        if (isResultFirst) SET_MM_EVENTCHALLENGE_KOKUCHIONE();
        else m_eKokuchi_ContestMG = contest;
    }

    IEnumerator<Wait> Pause(IEnumerator<Wait> sequence)
    {
        yield return Run(sequence);
        if (m_iProc != Step.Busy) yield break;
        setTouchOn(true);
        m_iProc = Step.Idle;
    }

    void ReadInput()
    {
        if (!BackKey.IsLeftTo(this))
        {
            ReadButtons();
            return;
        }

        qzEndDialog.Init(Object, qzEndDialog.Load());
        m_iProc = Step.AskingToQuit;
    }

    void ChangeScene()
    {
        SET_TOP_CALL_MENU(m_eMenuChoice);
        SetMenuChoiceMode(MENUCHOICE_MODE.MAIN, m_eMenuChoice);
        for (var slot = 0; slot < MENU_PAGE_MAX; slot++)
        {
            if (slot != ChallengePageSlot) SET_MENU_PAGE_NO_EX(slot, 0);
        }

        RememberPage();
        // Who has used their purchase and came here instead of back to the store begins anew.
        SET_COME_ITEM_STORE(false);
        m_iProc = Step.Left;
    }
}
