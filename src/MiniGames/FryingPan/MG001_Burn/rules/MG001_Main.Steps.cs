/*
 * Takes the player through the steps listed in m_eOrder. MainFunc advances m_eProc by one state
 * per call: SelectStep moves to the next entry, BeginStep adds its component, and WatchStep polls
 * it until FinishStep releases it and chooses the next step or a failure. When the row is used up,
 * or a step fails, control passes to RunEnding. Step is set while a step is being played, and a
 * patty that leaves the pan during a turn keeps it until Fail.
 */
using static Kelu.MiniGames.MG001._MG001_BURN_PROC_DEF;
using Order = Kelu.Game._eMG_PROGRESS_ICON_ORDER_DEF;

namespace Kelu.MiniGames.MG001;

/// <summary>Where the game is: in the row of steps, or in one of its four endings. "Direction" is the closing show.</summary>
enum _MG001_BURN_PROC_DEF
{
    /// <summary>
    /// In the endings, a state without _WAIT starts something and is left at once, while its _WAIT
    /// partner polls until that is over.
    /// </summary>
    _SELECT, _INIT, _PLAY, _RETURN, _LAST_DIRECTION_MOVE_CAMERA, _LAST_DIRECTION_MOVE_CAMERA_WAIT, _LAST_DIRECTION,
    _LAST_DIRECTION_WAIT, _TIME_OVER, _TIME_OVER_WAIT, _TIME_OVER_WAIT2, _OUT, _OUT_WAIT, _BOMB, _BOMB_WAIT, _END, _PROC_MAX,
}

// Going through the row of steps, one step component at a time.
sealed partial class MG001_Main
{
    const float c_fPanMoveFrame = qzSysDef._FPS_FIXED * 0.5f;
    const float c_fDifficulty_Easy = 1.25f, c_fDifficulty_Normal = 1, c_fDifficulty_Hard = 0.4f;

    /// <summary>
    /// Local to m_objMainParent; the pan returns here after a turn or a shake, and CloseIn aims the
    /// camera by it.
    /// </summary>
    static readonly Vector3 c_vec3PanMovePosition = new(0, 0, 10);

    /// <summary>
    /// Starts before the first entry, because SelectStep increments it before use.
    /// </summary>
    int m_iNowOrder = -1;
    bool m_bSuccess = true;
    /// <summary>
    /// Stays true once any turn has been finished, so a later failure can still be graded BAD
    /// instead of BAD_ZERO.
    /// </summary>
    bool m_bTurnOk;

    public _MG001_BURN_PROC_DEF m_eProc { get; private set; }

    /// <summary>The step that is under way.</summary>
    public MG001_Step? Step { get; private set; }

    /// <summary>
    /// Step is non-null in _PLAY, since BeginStep assigns it before returning that state.
    /// </summary>
    public Tip? Advice => m_eProc switch
    {
        _PLAY => Step!.Advice,
        _TIME_OVER_WAIT or _TIME_OVER_WAIT2 => Tip.Burnt,
        _OUT_WAIT => Tip.Dropped,
        _BOMB_WAIT => Tip.Burst,
        _ => null,
    };

    /// <summary>
    /// Scales the time allowed for each step: 10 seconds become 12.5 on easy and 4 on hard. Any
    /// other rank counts as normal.
    /// </summary>
    static float DifficultyFactor => keluGameInfo.GET_MG_RANK() switch
    {
        MG_RANK_DEF.EASY => c_fDifficulty_Easy,
        MG_RANK_DEF.HARD => c_fDifficulty_Hard,
        _ => c_fDifficulty_Normal,
    };

    bool IsLastStep => m_iNowOrder == m_eOrder.Length - 1;

    protected override void MainFunc()
    {
        m_eProc = m_eProc switch
        {
            _SELECT => SelectStep(),
            _INIT => BeginStep(),
            _PLAY => WatchStep(Step!),
            _ => RunEnding(),
        };
        if (m_eProc == _END || IsTimeUp) _GameMainCommon.GameEndInit();
    }

    /// <summary>
    /// With three entries the index runs 0, 1, 2; the fourth call makes it 3, which equals the
    /// length and starts the closing show.
    /// </summary>
    _MG001_BURN_PROC_DEF SelectStep()
    {
        m_cmpProgressIcon.SetNextIcon();
        return ++m_iNowOrder < m_eOrder.Length ? _INIT : _LAST_DIRECTION_MOVE_CAMERA;
    }

    _MG001_BURN_PROC_DEF BeginStep()
    {
        float seconds = m_fTimeOrder[m_iNowOrder] * DifficultyFactor;
        // Whatever is not one of the four named orders is taken as a heat order. Its distance from
        // _HEAT_CONTROL_MIN is added to the lowest stove power, so an order two above the minimum
        // asks for the power two above the lowest. Both enums must therefore keep the same
        // sequence, and a new kind of order needs its own arm.
        Step = m_eOrder[m_iNowOrder] switch
        {
            Order._CHANGE => AddTurn(seconds),
            Order._MOVE_PAN => AddShake(seconds),
            Order._PUSH => AddPush(seconds),
            Order._SAUCE_IN => AddSauceIn(seconds),
            var heat => AddControl(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_MIN + (heat - Order._HEAT_CONTROL_MIN), seconds),
        };
        Step.InitDefCameraPosAndRot(m_vec3DefCameraPosition, m_vec3DefCameraRotation);
        return _PLAY;
    }

    MG001_Turn AddTurn(float seconds)
    {
        var turn = Object.Add<MG001_Turn>();
        // The extra mode is for steak alone, and only when the turn closes the row.
        turn.Initialize(m_objMeat, m_objPan, CameraObject, m_resPtGood, seconds, isModeEx: IsSteak && IsLastStep);
        turn.InitMeter(m_cmpTimer);
        turn.SetObjMainParent(m_objMainParent);
        turn.SetObjSpdChecker(m_objSpdChecker);
        return turn;
    }

    MG001_Shake AddShake(float seconds)
    {
        var shake = Object.Add<MG001_Shake>();
        shake.Initialize(m_objMeat, m_objPan, CameraObject, m_resPtGood, seconds);
        shake.InitMeter(m_cmpMeterShake, m_cmpTimer);
        shake.SetObjTpChecker(m_objTpChecker);
        return shake;
    }

    MG001_Push AddPush(float seconds)
    {
        var push = Object.Add<MG001_Push>();
        push.Initialize(m_objMeat, CameraObject, m_objFryturn, m_resPtGood, seconds);
        push.InitYaji(m_cmpYaji_Press);
        push.InitMeter(m_cmpMeterPress, m_cmpTimer);
        push.InitLightEx(m_cmpLightEx);
        return push;
    }

    MG001_Control AddControl(_EFF_CONRO_POW_DEF target, float seconds)
    {
        var control = Object.Add<MG001_Control>();
        control.Initialize(CameraObject, keluKitchen.Get_SwitchObj()!, m_resPtGood, target, seconds);
        control.InitMeter(m_cmpTimer);
        return control;
    }

    MG001_SauceIn AddSauceIn(float seconds)
    {
        var sauce = Object.Add<MG001_SauceIn>();
        // The ingredient resource must be loaded whenever the row contains _SAUCE_IN.
        sauce.Initialize(m_cmpHumburg, m_resInIngred!, m_cmpTimer, seconds, CameraObject, m_resPtGood);
        return sauce;
    }

    /// <summary>
    /// The end of the step is checked before the range, so a turn that is over counts as finished
    /// even if the patty lies outside. Only turns are checked for a fall; the turn is paused, not
    /// released, while that ending plays.
    /// </summary>
    _MG001_BURN_PROC_DEF WatchStep(MG001_Step step)
    {
        if (step.IsEnd() || step.IsTimeOver()) return FinishStep(step);
        if (step is not MG001_Turn turn || !m_cmpHumburg.IsOutRange()) return _PLAY;

        turn.SetPause(true);
        return _OUT;
    }

    /// <summary>
    /// The results are read before ReleaseStep removes the component. Running out of time outranks
    /// a failed push, so it leads to _TIME_OVER even when m_bSuccess is false.
    /// </summary>
    _MG001_BURN_PROC_DEF FinishStep(MG001_Step step)
    {
        m_bTimeOver = step.IsTimeOver();
        m_bTurnOk |= step is MG001_Turn && step.IsEnd();
        if (step is MG001_Push push) m_bSuccess = push.IsSuccess();
        ReleaseStep();

        if (m_bTimeOver) return _TIME_OVER;
        if (!m_bSuccess) return _BOMB;
        if (step is MG001_Turn or MG001_Shake)
        {
            // These two steps are given the pan, so it is brought back over half a second, with a
            // jump height of 0. Nothing waits for it: the next step or the closing show may begin
            // while it still moves.
            task_ModelCircleJump.Entry(
                m_objPan, m_objMainParent, c_vec3PanMovePosition, 0, c_fPanMoveFrame, MG001_Step.Upwards, in_bAutoRelease: true)
                .Carry();
        }
        return _SELECT;
    }

    /// <summary>
    /// May be called again when no step is left; Step is then null and nothing happens.
    /// </summary>
    void ReleaseStep()
    {
        Step?.Release();
        Step?.Remove();
        Step = null;
    }
}
