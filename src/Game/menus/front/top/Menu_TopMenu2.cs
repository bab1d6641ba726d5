using static Kelu.Game._MenuSystem;
using static Kelu.Game.task_TabletMenu;
using Unlock = Kelu.Game.keluSaveData.TUTORIAL_SAVE_INDEX;

namespace Kelu.Game;

/// <summary>The hub of the game: every mode is entered from its tablet, and most of them come back here.</summary>
public sealed partial class Menu_TopMenu2 : Component
{
    enum Step
    {
        Begin = 0, Opening = 1, Idle = 10, SeasonGift = 61, MovieOffers = 130, Busy = 501, AskingToQuit = 601,
        Leave = 800, Closing = 801, Left = 1000,
    }

    const int ChallengePageSlot = 5, TabletPageSlot = 6;

    static readonly Vector3 VEC_POS_TABLET = new(-176, -20, 1), VEC_SCA_TABLET = new(1.05f, 1.05f, 1);
    static readonly Vector3 CoinPlace = new(0, 0, -5);
    static readonly float FRAME_WAIT_END = qzSysDef.qzCHG_FPS60(60);

    public SceneObject m_prefabTabletMenu = null!, m_prefab_KeluCoin = null!, m_prefab_SeasonMGGetFunc = null!;

    /// <summary>For the publisher's little video.</summary>
    public SceneObject rect = null!;

    Step m_iProc;
    float m_fFrame;
    MENUCHOICE_MODE m_eMenuChoice;
    GAME_NO_DEF m_eGetEventMG = GAME_NO_DEF.NONE, m_eGetContestMG = GAME_NO_DEF.NONE;
    task_TabletMenu _tablet = null!;
    task_SeasonMGGetFunc _seasonGift = null!;
    task_DispCoin? _firstVisitCoins;

    /// <summary>Whether the game has the scene that a button of the tablet leads to.</summary>
    public static bool IsAvailable(BUTTON_DEF button) =>
        DestinationOf(button).Choice is var choice && (choice == MENUCHOICE_MODE.NONE || MenuTiles.IsAvailable(choice));

    protected override void OnCreated()
    {
        SoundManager.loadSE(defineApl.SE_TOUCH);
        SoundManager.loadSE(defineApl.SE_KETTEI);
        FindGiftGames();
        SDKManager.ShowMiniVideo(rect);
    }

    protected override void OnStarted()
    {
        SoundManager.playBGM(BGM.TITLE);
        AddSideButtons();
        AddServiceButtons();
        keluKitchen.SetActive_Table(false);
        keluGAI.LogScreen(GET_MENU_MODE_CALLME() == MENUCHOICE_MODE.FIRST_PLAY_ANIM
            ? KELU_GAI_SCENE.eSCENE_TOPMENU_FIRSTPLAY
            : KELU_GAI_SCENE.eSCENE_TOPMENU);
        var list = (LIST_DEF)Math.Max(GET_MENU_PAGE_NO_EX(TabletPageSlot), (int)LIST_DEF.TOP);
        _tablet = EntryTabletMenu(m_prefabTabletMenu, Object, list, VEC_POS_TABLET, VEC_SCA_TABLET);
        setButton_New();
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
            case Step.Opening when Curtains.IsOpen: Arrive(); break;
            case Step.SeasonGift when _seasonGift.CheckEnd():
                _seasonGift.Release();
                Resume();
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

    static (MENUCHOICE_MODE Choice, Unlock Bit) DestinationOf(BUTTON_DEF button) => button switch
    {
        BUTTON_DEF.ORYOURI => (MENUCHOICE_MODE.MN_COMBI, Unlock.ORYOURI),
        BUTTON_DEF.HAPPY_VILLAGE => (MENUCHOICE_MODE.HAPPY_FARM, Unlock.NONE),
        BUTTON_DEF.CHALLENGE => (MENUCHOICE_MODE.GAME_HOUSE, Unlock.CHALLENGE),
        BUTTON_DEF.FB_RENTAL => (MENUCHOICE_MODE.RENTAL, Unlock.NONE),
        BUTTON_DEF.OPTION => (MENUCHOICE_MODE.OPTION, Unlock.NONE),
        BUTTON_DEF.ITEMSTORE => (MENUCHOICE_MODE.ITEM_STORE, Unlock.ITEMSTORE),
        BUTTON_DEF.DESIGN => (MENUCHOICE_MODE.TOOL_COLOR_CHANGE, Unlock.DESIGN),
        BUTTON_DEF.RECIPEMOVIE => (MENUCHOICE_MODE.MOVIE_ZORVELLI, Unlock.RECIPEMOVIE),
        BUTTON_DEF.KELUMOVIE => (MENUCHOICE_MODE.MOVIE_THEATER, Unlock.KELUMOVIE),
        _ => (MENUCHOICE_MODE.NONE, Unlock.NONE),
    };

    /// <summary>The season's game is a present for everybody, the week's contest game one for a new player.</summary>
    void FindGiftGames()
    {
        bool isResultDue = keluRankingServer.CheckRankingResultKokuchiTiming();
        m_eGetEventMG = GET_EVENT_MG();
        var contest = keluRankingServer.CheckFirstRankingDataGet() ? keluRankingServer.GetCurrentChallengeMG() : GAME_NO_DEF.NONE;
        if (!IS_GET_CHALLENGE_MG_NEWUSER() && CHK_MM_NEWUSER())
        {
            SET_GET_CHALLENGE_MG_NEWUSER();
            if (contest != m_eGetEventMG) m_eGetContestMG = contest;
        }

        if (isResultDue && (contest != GAME_NO_DEF.NONE || GET_EVENT_SEASON_NOW() != 0)) SET_MM_EVENTCHALLENGE_KOKUCHIONE();
    }

    void Arrive()
    {
        ShowSideButtons();
        if (keluSaveData.IS_SAVE_DATA_HIKITGI_DOWNLOAD_INFO())
        {
            keluSaveData.GET_SAVE_DATA_HIKITGI_INFO(out string id, out string password);
            task_DataTakeOver.Entry_Done(id, password);
        }

        if (m_eGetContestMG != GAME_NO_DEF.NONE)
            keluGameInfo.SetChallengScore(m_eGetContestMG, keluGameInfo.CHALLENGE_SCORE_OPEN);
        if (m_eGetEventMG == GAME_NO_DEF.NONE)
        {
            Resume();
            return;
        }

        _seasonGift = task_SeasonMGGetFunc.SetInit_MG(
            m_prefab_SeasonMGGetFunc, Object, m_eGetEventMG, keluFunc_Menu.ReadKelu_MGIcon(m_eGetEventMG));
        m_iProc = Step.SeasonGift;
    }

    void Resume()
    {
        setTouchOn(true);
        m_iProc = Step.Idle;
    }

    /// <summary>Takes no touches until the sequence resumes the menu or leaves it.</summary>
    void PauseFor(IEnumerator<Wait> sequence, Step step = Step.Busy)
    {
        setTouchOn(false);
        m_iProc = step;
        StartRoutine(sequence);
    }

    void ReadInput()
    {
        if (qzInput.IsTpData_ESCKey(nameof(Menu_TopMenu2)))
        {
            qzEndDialog.Init(Object, qzEndDialog.Load());
            m_iProc = Step.AskingToQuit;
        }
        else if (_tablet.GetListNo_Just() == LIST_DEF.MOVIE) PauseFor(OfferMovies(), Step.MovieOffers);
        else if (_tablet.GetButtonTouchOn() is { } button) setMenuChoice(button);
        else ReadSideButtons();
    }

    void setMenuChoice(BUTTON_DATA button)
    {
        var (choice, bit) = DestinationOf(button.m_eButton);
        if (bit != Unlock.NONE) keluSaveData.SET_TOPMENU_BUTTON_BIT(bit);
        LeaveFor(choice);
    }

    void LeaveFor(MENUCHOICE_MODE choice)
    {
        setTouchOn(false);
        (m_eMenuChoice, m_iProc) = (choice, Step.Leave);
        if (choice != MENUCHOICE_MODE.GAME_HOUSE || keluSaveData.IS_SAVE_PLAY_GET_KELUCOIN_FLG()) return;
        _firstVisitCoins = task_DispCoin.SetInit_Auto(
            eKELUCOIN.COIN_GO_CHALLENGE, m_prefab_KeluCoin, Object, CoinPlace, defineApl.F_SCA_KELUCOIN,
                eSYS_LAYER_DEF.eL_2D_COM);
    }

    void ChangeScene()
    {
        SET_TOP_CALL_MENU(m_eMenuChoice);
        SetMenuChoiceMode(MENUCHOICE_MODE.MAIN, m_eMenuChoice);
        for (var slot = 0; slot < MENU_PAGE_MAX; slot++)
        {
            if (slot != ChallengePageSlot) SET_MENU_PAGE_NO_EX(slot, 0);
        }

        SET_MENU_PAGE_NO_EX(TabletPageSlot, (int)_tablet.GetListNo());
        m_iProc = Step.Left;
    }
}
