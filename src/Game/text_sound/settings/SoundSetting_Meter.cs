/*
 * Turns a drag along x into a volume from 0 to 1. IsTouchKnob comes first and notes where touch
 * and knob stand; SetProcMove then lets OnUpdate move the knob with the finger. When the finger
 * lifts, the state goes to _END, and SetProcWait must take it back to _WAIT before another drag
 * can begin. The volume has no field of its own and is read back from the bar.
 */
namespace Kelu.Game;

/// <summary>The states of a volume slider.</summary>
public enum eSND_SETTING_METER_PROC { _WAIT, _MOVE, _END, _MAX }

/// <summary>A volume slider: a knob that is dragged along x, and a bar that is stretched up to it.</summary>
public sealed class SoundSetting_Meter : Component
{
    public const float c_fLen_KnobPositionMax = 256;
    public const float c_fScl_FrontMeterMax = 8;

    static readonly Color MutedTint = new(0.8f, 0.8f, 0.8f);

    public SceneObject m_objLinkedKnob = null!;
    public SceneObject m_objLinkedFrontMeter = null!;

    eSND_SETTING_METER_PROC m_eProc;
    float m_fPos_TpInit;
    float m_fPos_KnobInit;
    bool m_bMute;

    public void SetVolume(float vol) => SetVolume_Com(vol, 0);

    /// <summary>
    /// At volume 0.5 the knob stands at 128 and the bar's scale is 4, so 4 / 8 gives 0.5 again.
    /// </summary>
    public float GetVolume() => Maths.Clamp01(m_objLinkedFrontMeter.LocalScale.X / c_fScl_FrontMeterMax);

    public void SetMute(bool on)
    {
        m_bMute = on;
        qzModel_Material.SetColor_AllRendersEx(m_objLinkedKnob, on ? MutedTint : Color.White);
    }

    public bool GetMute() => m_bMute;

    /// <summary>Whether a finger has just taken hold of the knob, which comes to a press on the bar. A muted one can't be taken.</summary>
    public bool IsTouchKnob()
    {
        var camera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);
        if (m_bMute || !qzCommon.chkTPcellJust_Camera(Object, camera)) return false;
        var touch = qzInput.GetTpDat().Point;
        // With volume 0 the second argument is the position itself, so the knob jumps to the
        // press. This must precede the noting of the knob's position, or the drag would start from
        // the old place.
        if (!qzCommon.chkTPcellJust_Camera(m_objLinkedKnob, camera))
            SetVolume_Com(0, Object.PointFromWorld(camera!.ScreenToWorld(new(touch, 0))).X);
        (m_fPos_TpInit, m_fPos_KnobInit) = (touch.X, m_objLinkedKnob.LocalPosition.X);
        return true;
    }

    public void SetProcMove()
    {
        if (m_eProc == eSND_SETTING_METER_PROC._WAIT) m_eProc = eSND_SETTING_METER_PROC._MOVE;
    }

    public void SetProcWait()
    {
        if (IsProcEnd()) m_eProc = eSND_SETTING_METER_PROC._WAIT;
    }

    public bool IsProcEnd() => m_eProc == eSND_SETTING_METER_PROC._END;

    protected override void OnUpdate()
    {
        if (m_eProc != eSND_SETTING_METER_PROC._MOVE) return;
        // With the knob noted at 100, a finger moved by 30 gives 256 * (30 / 256) + 100 = 130.
        if (qzInput.IsTpDat())
            SetVolume_Com((qzInput.GetTpDat().Point.X - m_fPos_TpInit) / c_fLen_KnobPositionMax, m_fPos_KnobInit);
        else m_eProc = eSND_SETTING_METER_PROC._END;
    }

    void SetVolume_Com(float vol, float init)
    {
        float position = Maths.Clamp(c_fLen_KnobPositionMax * vol + init, 0, c_fLen_KnobPositionMax);
        m_objLinkedKnob.LocalPosition = m_objLinkedKnob.LocalPosition.WithX(position);
        m_objLinkedFrontMeter.LocalScale =
            m_objLinkedFrontMeter.LocalScale.WithX(c_fScl_FrontMeterMax * position / c_fLen_KnobPositionMax);
    }
}
