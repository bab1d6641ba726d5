/*
 * Runs the step in which the player turns the stove's switch to a target heat before the timer
 * ends. OnUpdate is a state machine: the camera moves to the switch, the timer and switch come in,
 * and Play then compares the heat each frame until it matches or time is up. A match leads through
 * the hearts to _END, a timeout to _TIME_OVER, and the owner polls for both. Initialize and the
 * timer must be set before the first update.
 */
using static Kelu.Game._EFF_CONRO_POW_DEF;
using static Kelu.MiniGames.MG001._MG001_CONTROL_PROC_DEF;

namespace Kelu.MiniGames.MG001;

enum _MG001_CONTROL_PROC_DEF { _CAMERA_MOVE_INIT, _CAMERA_MOVE, _APP_METER, _PLAY, _CLEAR_WAIT, _END, _TIME_OVER, _MAX }

/// <summary>Setting the stove to the heat that is asked for. The sizzle follows the flame.</summary>
sealed class MG001_Control : MG001_Step
{
    public const SE c_seYakuLoop_Chu = SE.SE_KYOTSU_YAKU_LOOP_CHU;

    const SE c_seYakuLoop_Jaku = SE.SE_KYOTSU_YAKU_LOOP_JYAKU, c_seYakuLoop_Kyo = SE.SE_KYOTSU_YAKU_LOOP_KYOU;
    const float c_fCameraDistance = 125, c_fCameraPosZ = 4.5f;
    const float TimerX = -160;

    static readonly SE[] Sizzles = [c_seYakuLoop_Jaku, c_seYakuLoop_Chu, c_seYakuLoop_Kyo];

    _MG001_CONTROL_PROC_DEF m_eProc;
    _EFF_CONRO_POW_DEF m_eTargetPower;

    public task_KitchenSwitch m_cmpConroSwitch { get; private set; } = null!;

    /// <summary>
    /// Any heat that isn't below the target gives HeatDown; an equal one ends the play in the same
    /// update.
    /// </summary>
    public override Tip? Advice =>
        m_eProc != _PLAY ? null : m_cmpConroSwitch.GetNowPower() < m_eTargetPower ? Tip.HeatUp : Tip.HeatDown;

    public static void LoadSe() => SoundManager.loadSE(Sizzles);

    public void Initialize(
        SceneObject in_objCamera, SceneObject in_objSwitch, SceneObject in_resPtGood, _EFF_CONRO_POW_DEF in_eTarget,
        float in_fTime)
    {
        Initialize(in_objCamera, in_resPtGood, in_fTime);
        m_cmpConroSwitch = task_KitchenSwitch.GetComponentSub(in_objSwitch)!;
        m_eTargetPower = in_eTarget;
    }

    public override bool IsEnd() => m_eProc == _END;

    public override bool IsTimeOver() => m_eProc == _TIME_OVER;

    public override void Release()
    {
        base.Release();
        m_cmpConroSwitch.SetEnd();
    }

    /// <summary>
    /// An arm whose condition fails falls through to the last one, which keeps the state, so
    /// waiting needs no code of its own.
    /// </summary>
    protected override void OnUpdate() => m_eProc = m_eProc switch
    {
        _CAMERA_MOVE_INIT => LookAtSwitch(),
        _CAMERA_MOVE when HasCameraArrived() => OpenSwitch(),
        _APP_METER when m_cmpTimer.fadeEndCheck() && m_cmpConroSwitch.IsPlay() => _PLAY,
        _PLAY => Play(),
        _CLEAR_WAIT when IsPraiseOver() => _END,
        _ => m_eProc,
    };

    static void Sizzle(_EFF_CONRO_POW_DEF power)
    {
        // With no flame chosen, the loops are left as they are.
        if (power == _EFF_CONRO_POW_NONE) return;

        // The comparisons rely on the enum's values rising with the heat.
        var wanted = power switch
        {
            <= _EFF_CONRO_POW_LOW => c_seYakuLoop_Jaku,
            <= _EFF_CONRO_POW_HIGH => c_seYakuLoop_Chu,
            _ => c_seYakuLoop_Kyo,
        };
        // The other two loops are stopped, so that sizzles of different strength don't overlap
        // when the heat changes.
        foreach (var sizzle in Sizzles)
        {
            if (sizzle == wanted) SoundManager.playSEoneShot(sizzle, loop: true);
            else if (SoundManager.IsPlay(sizzle)) SoundManager.stopSE(sizzle);
        }
    }

    _MG001_CONTROL_PROC_DEF LookAtSwitch()
    {
        MoveCamera(c_fCameraDistance, m_vec3DefCameraPosition.WithZ(c_fCameraPosZ));
        return _CAMERA_MOVE;
    }

    _MG001_CONTROL_PROC_DEF OpenSwitch()
    {
        StartTimer(TimerX);
        m_cmpConroSwitch.SetStart(m_eTargetPower);
        return _APP_METER;
    }

    _MG001_CONTROL_PROC_DEF Play()
    {
        // Time is checked first: reaching the heat in the very frame in which the timer ends still
        // counts as too late.
        if (m_cmpTimer.endCheck()) return _TIME_OVER;

        // Comes before the comparison, so that the sizzle also follows the change that meets the
        // target.
        Sizzle(m_cmpConroSwitch.GetNowPower());
        if (!m_cmpConroSwitch.GetPowerEqual()) return _PLAY;

        // Holds the switch at the right heat while the hearts are shown.
        m_cmpConroSwitch.SetPause(true);
        Praise();
        return _CLEAR_WAIT;
    }
}
