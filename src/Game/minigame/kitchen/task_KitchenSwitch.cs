using static Kelu.Game._EFF_CONRO_POW_DEF;

namespace Kelu.Game;

/// <summary>A display only, buttons on the stove for the player, or a flat copy of them on the screen.</summary>
public enum _eCONRO_SWITCH_MODE_DEF { _OBJECT, _CONTROL, _2D, _MAX }

public enum _eCONRO_SWITCH_PROC_DEF { _IDLE, _READY, _PLAY, _WAIT_END, _END, _MAX }

/// <summary>
/// The stove's heat control: a meter between an up and a down button. It holds the heat and passes it to the flame.
/// </summary>
public sealed partial class task_KitchenSwitch : Component
{
    // The animations of meter, board and buttons stand still; a level or a light is a point in their time.
    const float c_fAnimFrame_None = 0;
    const float c_fAnimFrame_Min = 0.2f;
    const float c_fAnimFrame_Low = 0.36f;
    const float c_fAnimFrame_Middle = 0.52f;
    const float c_fAnimFrame_High = 0.7f;
    const float c_fAnimFrame_Max = 0.95f;
    const float c_fSwitchLightFrame = 0.9f;
    const float c_fSwitchDarkFrame = 0.3f;

    const float c_fExpandFrame = 0.4f * qzSysDef._FPS_UPDATE;
    const float c_fBaseScale = 1;
    const float c_fAddScale = 0.2f;
    const SE c_seSwitchTouch = SE.SE_WD1_KYOTSU_HAMARU;

    public SceneObject? m_objLinkedConro;
    public _eCONRO_SWITCH_MODE_DEF m_eMode;
    public _EFF_CONRO_POW_DEF m_eNowPower;
    public SceneObject m_objFireMeter = null!;
    public SceneObject m_objUpSwitch = null!;
    public SceneObject m_objDwSwitch = null!;

    /// <summary>The board that shows the heat asked for; only control mode needs one.</summary>
    public SceneObject? m_objFireMeter_bd;

    _eCONRO_SWITCH_PROC_DEF m_eProc;
    _EFF_CONRO_POW_DEF m_eTargetPower;
    task_CellFade? m_cmpFade;
    bool m_bPause;
    bool m_bEnd;
    bool m_bUpPush;
    bool m_bDwPush;
    float m_fExpandCounter;

    eff_Conro? Flame => m_objLinkedConro == null ? null : m_objLinkedConro.Get<eff_Conro>();

    public static task_KitchenSwitch? GetComponentSub(SceneObject obj) => obj.Get<task_KitchenSwitch>();

    public static float GetAnimFrame(_EFF_CONRO_POW_DEF level) => level switch
    {
        _EFF_CONRO_POW_MIN => c_fAnimFrame_Min,
        _EFF_CONRO_POW_LOW => c_fAnimFrame_Low,
        _EFF_CONRO_POW_MIDDLE => c_fAnimFrame_Middle,
        _EFF_CONRO_POW_HIGH => c_fAnimFrame_High,
        _EFF_CONRO_POW_MAXIMUM => c_fAnimFrame_Max,
        _ => c_fAnimFrame_None,
    };

    /// <summary>Sets the level without showing it.</summary>
    public void SetNowPower(_EFF_CONRO_POW_DEF level) => m_eNowPower = level;

    /// <summary>Sets the level, the flame and the meter.</summary>
    public void SetNowPowerDirect(_EFF_CONRO_POW_DEF level)
    {
        m_eNowPower = level;
        Flame?.SetPower(level);
        Pose(m_objFireMeter, GetAnimFrame(level));
    }

    public _EFF_CONRO_POW_DEF GetNowPower() => m_eNowPower;

    public void SetTargetPower(_EFF_CONRO_POW_DEF level) => m_eTargetPower = level;

    public bool GetPowerEqual() => m_eNowPower == m_eTargetPower;

    public void SetConroUseReverseFire(bool use) => Flame?.SetUseReverseFire(use);

    public void SetPause(bool pause) => m_bPause = pause;

    public bool IsPlay() => m_eProc == _eCONRO_SWITCH_PROC_DEF._PLAY;

    /// <summary>Whether control mode has ended.</summary>
    public bool IsEnd() => m_bEnd;

    // Not at the first frame: a game whose scene brings the kitchen may have set the heat by then.
    protected override void OnCreated() => m_eNowPower = _EFF_CONRO_POW_NONE;

    protected override void OnStarted()
    {
        if (m_eMode == _eCONRO_SWITCH_MODE_DEF._CONTROL && m_objLinkedConro == null)
        {
            m_eMode = _eCONRO_SWITCH_MODE_DEF._OBJECT;
        }

        SetNowPowerDirect(m_eNowPower);
        if (m_eMode == _eCONRO_SWITCH_MODE_DEF._2D)
        {
            m_objUpSwitch.LocalPosition = c_vec3Pos_SwitchR2D;
            m_objDwSwitch.LocalPosition = c_vec3Pos_SwitchL2D;
        }
    }

    protected override void OnUpdate()
    {
        switch (m_eProc)
        {
            case _eCONRO_SWITCH_PROC_DEF._READY when ReleaseFadeAtEnd():
                m_eProc = _eCONRO_SWITCH_PROC_DEF._PLAY;
                break;
            case _eCONRO_SWITCH_PROC_DEF._PLAY when m_eMode == _eCONRO_SWITCH_MODE_DEF._2D:
                Play2D();
                break;
            case _eCONRO_SWITCH_PROC_DEF._PLAY:
                PlayControl();
                break;
            case _eCONRO_SWITCH_PROC_DEF._WAIT_END when ReleaseFadeAtEnd():
                m_bEnd = m_eMode == _eCONRO_SWITCH_MODE_DEF._CONTROL;
                m_eProc = m_bEnd ? _eCONRO_SWITCH_PROC_DEF._IDLE : _eCONRO_SWITCH_PROC_DEF._END;
                break;
        }
    }

    static void Pose(SceneObject part, float normalizedTime) =>
        qzModelAnim_Mecanim.ChangeAnim_NormalizeTime(part.Get<Animator>(), 0, 0, normalizedTime);

    /// <summary>Advances a pulse and gives its swell, from 0 over 1 back to 0.</summary>
    static float Pulse(ref float counter, float period)
    {
        counter = (counter + qzSysDef.qzCOUNT_UP()) % period;
        return Maths.Sin(counter / period * 180);
    }

    bool TryStart(_eCONRO_SWITCH_MODE_DEF mode)
    {
        if (m_eProc != _eCONRO_SWITCH_PROC_DEF._IDLE)
        {
            qzDebug.Warning("Switch is not idle State!!!");
            return false;
        }

        m_bPause = m_bEnd = m_bUpPush = m_bDwPush = false;
        m_eMode = mode;
        m_eProc = _eCONRO_SWITCH_PROC_DEF._READY;
        m_objUpSwitch.Get<ColliderBase>()!.Enabled = true;
        m_objDwSwitch.Get<ColliderBase>()!.Enabled = true;
        return true;
    }

    void StartFade(SceneObject target, eCELLFADE_MODE mode, float frames, float fullScale)
    {
        m_cmpFade?.ReleaseTask();
        m_cmpFade = task_CellFade.EntryTask(target, eCELLFADE_TYPE.SCALE, mode, frames, 1, fullScale);
    }

    bool ReleaseFadeAtEnd()
    {
        if (m_cmpFade?.Get_End() == false)
        {
            return false;
        }

        m_cmpFade?.ReleaseTask();
        m_cmpFade = null;
        return true;
    }

    /// <summary>A touch steps the level once, however long it stays; the buttons never put the flame out.</summary>
    void ReadButtons(Camera? camera)
    {
        if (JustPushed(m_objUpSwitch, camera, ref m_bUpPush))
        {
            Step(1);
        }

        if (JustPushed(m_objDwSwitch, camera, ref m_bDwPush))
        {
            Step(-1);
        }

        SetNowPowerDirect(m_eNowPower);
        Light(m_bUpPush, m_bDwPush);
    }

    static bool JustPushed(SceneObject button, Camera? camera, ref bool held)
    {
        var wasHeld = held;
        held = qzCommon.chkTPcell_Camera(button, camera);
        return held && !wasHeld;
    }

    void Step(int by)
    {
        m_eNowPower = (_EFF_CONRO_POW_DEF)Math.Clamp((int)m_eNowPower + by, (int)_EFF_CONRO_POW_MIN, (int)_EFF_CONRO_POW_MAXIMUM);
        SoundManager.playSEone(c_seSwitchTouch);
    }

    void Light(bool up, bool down)
    {
        Pose(m_objUpSwitch, up ? c_fSwitchLightFrame : c_fSwitchDarkFrame);
        Pose(m_objDwSwitch, down ? c_fSwitchLightFrame : c_fSwitchDarkFrame);
    }

    void PulseButtons(bool up, bool down)
    {
        var scale = c_fBaseScale + c_fAddScale * Pulse(ref m_fExpandCounter, c_fExpandFrame);
        m_objUpSwitch.LocalScale = up ? new Vector3(scale, scale, 1) : Vector3.One;
        m_objDwSwitch.LocalScale = down ? new Vector3(scale, scale, 1) : Vector3.One;
    }
}
