using static Kelu.Game.GAME_STATE_;

namespace Kelu.Game;

/// <summary>
/// The runner: carries a mini-game from the start of its scene through curtain, count-down and play to its grade, by calling
/// the game's hooks. After that <see cref="_GameSystem"/> takes over.
/// </summary>
public sealed partial class _GameMainCommon : Component
{
    /// <summary>How long a game may go on after the time-up before it is ended by force.</summary>
    public const float LIMIT_AFTER_WAIT_CNT = 3600;

    const int FirstGameHouseNumber = 600;

    static readonly Vector3 POS_COVER = new(qzSysDef.SCREEN_WIDTH_16_9 * 0.5f, 0, -50);

    /// <summary>The cooking games that don't reach the edges of a very wide screen.</summary>
    static readonly GAME_NO_DEF[] ScreenWideCoverMG = [];

    static GAME_STATE_ m_Stat = IDLE;
    static GAME_MAIN_FUNC_STATE_ m_GameMainStat;
    static _GameMainCommon? s_GameCommonFunc;

    public SceneObject s_clsMGCountDown = null!;
    public SceneObject s_clsBonus = null!;
    public SceneObject s_IngredNameObj = null!;
    public SceneObject s_clsPause = null!;
    public SceneObject? p_RecData;
    public SceneObject p_task_PopUp_PreTimeEnd = null!;
    public SceneObject p_ScreenWideCover = null!;

    GAME_MAIN_FUNC_STATE_ _phaseOfThisFrame;
    float _framesAfterLimit;
    bool _isInitDone;
    bool _initSetRan, _startSetRan, _justStarted;
    MG_keluPause? _pause;

    /// <summary>A cooking step played for points, which has a gauge in place of the clock.</summary>
    static bool IsPlainChallenge =>
        keluGameInfo.CHK_MENU_MODE_CHALLENGE()
        && !_MenuSystem.GET_CHALLENGE_GAME_HOUSE()
        && !_MenuSystem.CHK_CHALLENGE_GAME_NOW_PLAY_SHOP();

    static bool IsGameHouse => keluGameInfo.MG_GET_GAMENUM_TRUE() >= FirstGameHouseNumber;

    static bool IsRecordingWanted => keluGameInfo.CHK_MENU_MODE_CHALLENGE() && keluSaveData.GET_SAVE_EVERYPLAY_ON();

    protected override void OnCreated()
    {
        if (!keluGameInfo.CHK_MENU_MODE_CHALLENGE()) return;
        MG_CountDown.LoadSE();
        MoveClock.LoadSE();
        MG_End.LoadSE();
        MG_keluPause.LoadSE();
        task_PopUp_PreTimeEnd.LoadSE();
    }

    protected override void OnStarted()
    {
        if (keluGameInfo.MG_GET_GAMENUM() == GAME_NO_DEF.NONE) SelectGameBySceneName();
        ForgetLastPlay();
        s_GameCommonFunc = this;
        m_GameMainStat = GAME_MAIN_FUNC_STATE_.NONE;
        ClearTimeEndNGTimingCnt();
        s_PreTimeEndStopFlag = keluGameInfo.CHK_MENU_MODE_CHALLENGE();
        m_Stat = IDLE;
    }

    protected override void OnUpdate()
    {
        _initSetRan = _startSetRan = _justStarted = false;
        _phaseOfThisFrame = m_GameMainStat;

        // The steps set the state themselves, because a hook that they call may end the game.
        switch (m_Stat)
        {
            case IDLE when s_GameMainObj != null: Load(); break;
            case START_SET: SetUp(); break;
            case FADE_OUT_WAIT: WaitForCurtain(); break;
            case COUNT when IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE): BeginPlay(); break;
            case PLAY: WatchTheClock(); break;
            case PRE_TIME_END_STOP when _offer!.CheckEnd(): TakeAnswerToOffer(); break;
            case SECOND_COUNT when _secondCount!.CheckEnd(): PlayOn(); break;
            case SECOND_COUNT: _secondCount!.SetPausePlusCnt(MG_keluPause.GetPausePlusCnt()); break;
        }

        CallByPhase(s_GameTbl.GameMainFunc, s_GameTbl.EndWaitFunc);
    }

    protected override void OnFixedStep()
    {
        CallByPhase(s_GameTbl.GameMainFunc_Fixed, s_GameTbl.EndWaitFunc_Fixed);
        if (_initSetRan) Call(s_GameTbl.InitSetFunc_Fixed);
        if (_justStarted) Call(s_GameTbl.JustStartFunc_Fixed);
        if (_startSetRan) Call(s_GameTbl.StartSetFunc_Fixed);
    }

    protected override void OnFocusChanged(bool hasFocus)
    {
        if (!hasFocus && _pause != null) _pause.SetForcePause();
    }

    protected override void OnDestroyed()
    {
        Call(s_GameTbl.ReleaseFunc);
        ReleaseWidgets();
        if (qzModel_CameraMain.s_objCamera != null) qzModel_CameraMain.s_objCamera.Get<qzMoveCamera>()?.Release(false);
        s_GameMainObj = null;
        s_GameTbl.Clear();
        MoveClock.ReleaseChallengeMode();
        _MenuSystem.SET_CHALLENGE_GAME_HOUSE(false);
        qzQualitySettings.ResetVSyncCount();
        s_GameCommonFunc = null;

        // A game that is left during its intro must not hold up the next one's count-down.
        ReleaseGameStartWait();
        s_BonusList.Clear();
    }

    /// <summary>After a retry, or when a developer leaves a running game, the state is still that of the play before.</summary>
    static void ForgetLastPlay()
    {
        if (keluGameInfo.GET_MG_STATE() > MG_STATE_DEF.MG_SELECT_END) keluGameInfo.SET_MG_STATE(MG_STATE_DEF.NONE);
    }

    static void SelectGameBySceneName()
    {
        string scene = qzSceneManager.GetActiveSceneName();
        if (scene is ['M', 'G', _, _, _, ..] && int.TryParse(scene.AsSpan(2, 3), out int number))
            keluGameInfo.setGameInfo(number, 0);
    }

    static void ReleaseWidgets()
    {
        MG_Line.FinalizeLine();
        MG_Meter.NormaBar_Clear();
        MG_Meter.FinalizeMeter();
        MG_Icon.Finalize_MGIcon();
        MG_Count.Release();
        MG_IngredName.ReleaseIngredNameTask();
        keluKitchen.SetDefault();
        Tool_Common.ClearTextureBuffer();
        MG_NumberScore.Release();
        task_ChallengeCombo.Release();
    }

    static void PrepareRecording()
    {
        if (!keluEveryPlay.IsRecordingSupported())
        {
            keluSaveData.SET_SAVE_EVERYPLAY_STATUS(EVERY_PLAY_STATUS.NONE);
            keluSaveData.SET_SAVE_EVERYPLAY_ON(false);
        }
        if (IsRecordingWanted && keluSaveData.GET_SAVE_EVERYPLAY_STATUS() is EVERY_PLAY_STATUS.MIK or EVERY_PLAY_STATUS.FACE)
            keluEveryPlay.StartFaceCam();
    }

    void CallByPhase(Action<Component>? main, Action<Component>? endWait)
    {
        if (_phaseOfThisFrame != GAME_MAIN_FUNC_STATE_.NONE)
            Call(_phaseOfThisFrame == GAME_MAIN_FUNC_STATE_.MAIN ? main : endWait);
    }

    void Load()
    {
        m_Stat = START_SET;
        GuideTemplates.PaintAhead();
        MG_Icon.Initialize();
        MG_IngredName.InitIngredName(s_IngredNameObj, Object);
        _pause = MG_keluPause.SetInit(s_clsPause, _GameSystem.GetAnchor());
        if (!Application.HasFocus) _pause.SetForcePause();
        task_ChallengeCombo.SetInit(Object);
        if (IsPlainChallenge) MoveClock.setChallengeMode();
        Call(s_GameTbl.LoadFunc);
    }

    void SetUp()
    {
        if (!_isInitDone)
        {
            Call(s_GameTbl.InitSetFunc);
            _isInitDone = _initSetRan = true;
            bool hasTimer = (s_GameTbl.GameStatusFlag & GAME_COMMON_TASK_TBL.F_GAME_STATUS_NO_TIMER) == 0;
            TimeSystem.setClockDisp(hasTimer && !IsPlainChallenge);
        }
        if (!Menu_GameSelect.Is_End()) return;

        m_Stat = FADE_OUT_WAIT;
        Call(s_GameTbl.StartSetFunc);
        _startSetRan = true;
        keluGameInfo.mgBgmPlayer();
        CoverWideScreen();
        _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
        PrepareRecording();
    }

    void CoverWideScreen()
    {
        bool needsCovers = IsGameHouse || ScreenWideCoverMG.Contains(keluGameInfo.MG_GET_GAMENUM());
        if (!qzSystem.s_bAspect_Over || !needsCovers) return;
        LastLayer.Place(p_ScreenWideCover.Copy(Object), POS_COVER);
        LastLayer.Place(p_ScreenWideCover.Copy(Object), POS_COVER.WithX(-POS_COVER.X)).Turned(0, 180, 0);
        TimeSystem.KeepWithin(POS_COVER.X);
        _GameSystem.GetAnchor()?.Get<qzAnchor>()?.SetReach(POS_COVER.X);
    }

    void WaitForCurtain()
    {
        m_GameMainStat = GAME_MAIN_FUNC_STATE_.MAIN;
        if (_MenuSystem.GET_CURTAIN_STATUS() != CURTAIN_MODE.OPEN || !Menu_GameSelect.Is_End() || CheckGameStartWait()) return;
        s_clsMGCountDown.Copy();
        m_Stat = COUNT;
    }

    void BeginPlay()
    {
        m_Stat = PLAY;
        if (IsRecordingWanted) task_Everyplay.StartRecording(p_RecData);
        MoveClock.Go();
        Call(s_GameTbl.JustStartFunc);
        _justStarted = true;
        _framesAfterLimit = 0;
    }

    void WatchTheClock()
    {
        if (IsLimitEnd() && (_framesAfterLimit += qzSysDef.qzCOUNT_UP()) >= LIMIT_AFTER_WAIT_CNT)
        {
            qzDebug.Warning("Time Over After  Not End!!! Forced End!!!");
            GameEndInit();
        }
        if (s_PreTimeEndStopFlag && !qzSystem.s_bStopGame && TimeSystem.isLimitEnd()) ConsiderOffer();
    }
}
