using static Kelu.Game.MINIGAMESCORE;

namespace Kelu.Game;

/// <summary>
/// The screen after every mini-game. Over the picture of the dish Kelu reacts to the grade and the stars come in; then the
/// player goes on, or tries again. <see cref="ResultScene"/> builds it.
/// </summary>
public sealed partial class MG_MiniGameResult : Component
{
    enum Step
    {
        Begin = 0,
        Settle = 1,
        Enter = 2,
        React = 3,
        Choose = 60,
        Leave = 80,
        WalkOut = 81,
        WaitForCurtain = 85,
        HandOver = 99,
        Done = 100,
        HandOverRetry = 1000,
    }

    const eSYS_LAYER_DEF Layer = eSYS_LAYER_DEF.eL_2D_LAST;

    /// <summary>After so many frames the screen goes on by itself.</summary>
    const float GAME_FINISH_ANIM_END_CNT = 1200;

    /// <summary>Where there is an offer to look at, Next is held back for so many frames.</summary>
    const float GAME_FINISH_TOUCH_COMMAND_START_CNT = 180;
    const float GAME_FINISH_TOUCH_COMMAND_START_CNT_FIRST = 0;
    const float FRAME_END_SE_WAIT = 4;

    /// <summary>
    /// A click beside the buttons counts after all has stood there for so many frames without one: hasty clicks still belong to the
    /// game, and must not cost a retry that nobody has had time to see.
    /// </summary>
    const float RestingFrames = 60, RestingFramesWithRetry = 120;

    static readonly Vector3 VEC_POS_KELU = Vector3.Zero;
    static readonly Vector3 VEC_POS_KELU_CHALLENGE = new(0, -32, 20);

    public qzAnchor m_compAnchor_TopRight = null!, m_compAnchor_TopRight_Relative = null!;
    public qzAnchor m_compAnchor_TopLeft = null!;
    public SceneObject m_prefab_FontText = null!;

    Step m_iProc;
    float m_fFrame;
    float m_fFrame_Input;
    float _restedFrames;
    MINIGAMESCORE m_eScore;
    keluControl m_compKeluControl = null!;
    bool m_bPractice, m_bMode_Challenge, m_bMode_Doujyou;

    /// <summary>A challenge that is played as a test of skill ("udedameshi").</summary>
    bool m_bUdedameshi;
    bool m_bFirstTouch;
    Routine? _reaction;

    /// <summary>
    /// The stars are counted and every button is in its place, so that the player knows what a click goes on from.
    /// </summary>
    bool IsComplete =>
        _isGradeShown && m_compButtonNext.IsButtonWait() && (m_objRetryButton == null || m_iProc_ButtonRetry == RetryStep.Offer);

    static bool IsRetry => keluGameInfo.GET_MG_END_STATE() == MG_STATE_END_DEF.RETRY;

    protected override void OnCreated()
    {
        m_compAnchor_TopRight_Relative.relativeOffset.X = -0.4f;
        m_compAnchor_TopLeft.relativeOffset.X = 0.3f;

        m_bMode_Challenge = keluGameInfo.CHK_MENU_MODE_CHALLENGE();
        m_bPractice = keluGameInfo.CHK_MENU_MODE_PRACTICE();
        m_bMode_Doujyou = keluGameInfo.CHK_MENU_MODE_DOUJYOU();
        m_bUdedameshi = m_bMode_Challenge && _MenuSystem.CHK_MM_MODE_UDEDAMESHI_CHALLENGE()
            && keluChallenge_Tbl.GetSelectKind(keluGameInfo.MG_GET_GAMENUM()) == CHALLENGE_SELECT_KIND.NORMAL;
        keluGameInfo.CLR_MG_END_STATE();
        m_eScore = keluGameInfo.GET_GAME_SCORE();
        m_compKeluControl = keluControl.Get_compKeluControl()!;
        keluKitchen.setConroSwitchOff();

        m_bADPicFoodon = keluGameInfo.CHK_AD_PIC_FOODON();
        m_bRetryOn = !m_bPractice && !m_bMode_Challenge && m_eScore != GOOD;
        if (m_bRetryOn) entryRetry();
        entryKoukoku();
        m_bFirstTouch = (m_bPractice || !m_bMode_Challenge) && m_objRetryButton == null && m_objButtonKoukoku_Oya == null;

        if (m_bMode_Challenge) task_EveryplayRecMark.SetRecMark(m_prefab_EveryplayRecMark, false, in_isChallenge: true);
        if (m_bMode_Doujyou) _MenuSystem.GetComp_Curtain()?.SetLayerDoujouCurtain(eSYS_LAYER_DEF.eL_2D_COM);
    }

    protected override void OnStarted()
    {
        if (!m_bMode_Doujyou && task_Everyplay.IsRecording()) StartRoutine(ShowRecording());
    }

    protected override void OnUpdate()
    {
        bool takesInput = m_iProc == Step.Choose || (m_iProc == Step.React && !m_bMode_Doujyou);
        if (takesInput && RunInput())
        {
            // At once: the reaction would go on in this frame, and might end with a choice that is past.
            _reaction?.Stop();
            m_iProc = Step.Leave;
            return;
        }

        m_iProc = m_iProc switch
        {
            Step.Begin => Begin(),
            Step.Settle => Step.Enter,
            Step.Enter => Enter(),
            Step.Leave => Leave(),
            Step.WalkOut when HasWalkedOut() => FallSilent(),
            Step.WaitForCurtain when _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.CLOSE => Step.HandOver,
            Step.HandOver when m_compEveryplay == null || m_compEveryplay.IsEnd() => HandOver(),
            Step.HandOverRetry => Replay(),
            _ => m_iProc,
        };
    }

    static Step FallSilent()
    {
        SoundManager.stopBGM();
        SoundManager.stopSeAll();
        return Step.HandOver;
    }

    static Step Replay()
    {
        keluRecipeCntl.recipeProcCntl();
        return Step.Done;
    }

    /// <summary>Answers whether the screen is to end.</summary>
    bool RunInput()
    {
        m_fFrame_Input += qzSysDef.qzCOUNT_UP();
        bool isRested = _restedFrames >= (m_objRetryButton == null ? RestingFrames : RestingFramesWithRetry);
        _restedFrames = !IsComplete || qzInput.GetTpDat().m_bTouchOn ? 0 : _restedFrames + qzSysDef.qzCOUNT_UP();
        float opensAt = m_bFirstTouch ? GAME_FINISH_TOUCH_COMMAND_START_CNT_FIRST : GAME_FINISH_TOUCH_COMMAND_START_CNT;
        bool isOpen = m_bMode_Doujyou || m_fFrame_Input >= opensAt;
        if (isOpen && !m_bRetryNow && !IsRetry)
        {
            if (!m_bStart_ButtonCom) ShowCommonButtons();
            if (IsEndedByPlayer(isRested) || (!m_bMode_Doujyou && m_fFrame_Input >= GAME_FINISH_ANIM_END_CNT))
            {
                SetOffersTouch(false);
                HideCommonButtons();
                ShrinkOffers();
                return true;
            }
        }
        return RunAdvert() | RunRetry();
    }

    Step Begin()
    {
        m_compKeluControl.Object.Active = true;
        m_compKeluControl.SetTask_KeluControl_PosOut();
        if (m_bMode_Doujyou) SetDojoPose();
        else setKelu(eKELU_MOTION_STEP._01);
        SetUpButtons();
        return Step.Settle;
    }

    Step Enter()
    {
        _reaction = StartRoutine(m_bMode_Doujyou ? procDoujyou() : React());
        return Step.React;
    }

    Step Leave()
    {
        if (m_compEveryplay != null) m_compEveryplay.SetOut();
        SDKManager.OnHideMSG(rect, NativeAdvert);
        if (m_eVoice is { } voice) keluSound.KeluVoiceStop(voice);
        if (m_bMode_Doujyou) return LeaveDojo();
        if (keluRecipeCntl.IsGameEnd())
        {
            _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
            return Step.WaitForCurtain;
        }

        SoundManager.playSE(SE.MENU_WIPE_OUT);
        m_compKeluControl.SetKeluAnim_Out();
        if (Stand != null) Stand.FadeOnce(eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, FRAME_IN);
        if (m_compResultStar != null) m_compResultStar.SetAnimOut();
        return Step.WalkOut;
    }

    bool HasWalkedOut() =>
        (m_fFrame += qzSysDef.qzCOUNT_UP()) > FRAME_END_SE_WAIT
        && m_compKeluControl.IsKeluAnim()
        && (m_compResultStar == null || m_compResultStar.IsEnd());

    Step HandOver()
    {
        ReleaseRecording();
        m_compKeluControl.SetAnim_KeluControl_Face(eKELU_ANIM_FACE_DEF.NORMAL);
        if (IsRetry)
        {
            // The step items get a frame in which to see the retry, before the scene changes.
            keluGameInfo.SET_MG_STATE(MG_STATE_DEF.FINISH);
            return Step.HandOverRetry;
        }

        keluRecipeCntl.recipeProcCntl(out bool dojoGoesOn, bDoujyouLoadError: false);
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.FINISH);
        if (dojoGoesOn) StartRoutine(StartNextDojoGame());
        return Step.Done;
    }

    /// <summary>A sprite on the screen's layer, readable from its camera.</summary>
    static SceneObject Show(Sprite sprite, SceneObject parent, Vector3 position, float scale = 1, float tilt = 0) =>
        LastLayer.Place(Ui.Image(parent, sprite).Object, position).Scaled(scale, scale, 1).Turned(0, 180, tilt);
}
