/*
 * Lets the player set a heat on a flat meter that hangs under a 2D parent. Entry_2D makes the
 * copy, SetStart_2D gives it a level and scales it up, and OnUpdate then calls Play2D each frame
 * until SetEnd_2D shrinks it. That leads to the end state, from which TryStart refuses a new
 * start. IsEnd stays false in this mode.
 */
namespace Kelu.Game;

// 2D mode: a copy on the screen for a game without a stove. It runs once.
public sealed partial class task_KitchenSwitch
{
    public const string FlatTemplatePath = _Morvane_Folder.COM_PROP + "MG_KitchenConroSwitch_2D";

    const float c_fAppScale_2D = 15.3f;
    const float c_fFrm_AppObject_2D = 0.2f * qzSysDef._FPS_UPDATE;

    /// <summary>
    /// The copy is turned by 180 degrees about y, which mirrors x: the up button at -9.5 comes out
    /// on the positive side.
    /// </summary>
    static readonly Vector3 c_vec3Pos_SwitchR2D = new(-9.5f, 0, 0);
    static readonly Vector3 c_vec3Pos_SwitchL2D = new(9.5f, 0, 0);
    static readonly Vector3 c_vec3Pos_KitchenSwitch2D = new(0, -245, 0);
    static readonly Vector3 c_vec3Rot_KitchenSwitch2D = new(0, 180, 0);
    static readonly Vector3 c_vec3Scl_KitchenSwitch2D = new(0, 0, 1);

    bool m_bExpand_Up;
    bool m_bExpand_Dw;

    public static SceneObject? Load_2D() => qzFileIO.LoadObjectOne(new QZ_FILE_PARA(FlatTemplatePath));

    /// <summary>The copy is invisible until <see cref="SetStart_2D"/>.</summary>
    public static task_KitchenSwitch Entry_2D(SceneObject res, SceneObject? parent)
    {
        var copy = Prop.Entry<task_KitchenSwitch>(res, parent, c_vec3Pos_KitchenSwitch2D);
        copy.Object.LocalAngles = c_vec3Rot_KitchenSwitch2D;
        copy.Object.LocalScale = c_vec3Scl_KitchenSwitch2D;
        return copy;
    }

    public void SetStart_2D(_EFF_CONRO_POW_DEF level)
    {
        if (TryStart(_eCONRO_SWITCH_MODE_DEF._2D))
        {
            // Clears earlier requests, so ask for a pulse only after the start.
            m_bExpand_Up = m_bExpand_Dw = false;
            SetNowPowerDirect(level);
            StartFade(Object, eCELLFADE_MODE.IN, c_fFrm_AppObject_2D, c_fAppScale_2D);
        }
    }

    public void SetEnd_2D()
    {
        StartFade(Object, eCELLFADE_MODE.OUT, c_fFrm_AppObject_2D, c_fAppScale_2D);
        m_eProc = _eCONRO_SWITCH_PROC_DEF._WAIT_END;
    }

    public void SetExpand_Up(bool pulses) => RequestPulse(ref m_bExpand_Up, pulses);

    public void SetExpand_Dw(bool pulses) => RequestPulse(ref m_bExpand_Dw, pulses);

    void RequestPulse(ref bool request, bool pulses)
    {
        if (m_eMode == _eCONRO_SWITCH_MODE_DEF._2D)
        {
            request = pulses;
        }
        else
        {
            qzDebug.Warning("not Mode - 2D -!!!");
        }
    }

    void Play2D()
    {
        if (m_bPause)
        {
            Light(up: false, down: false);
        }
        else
        {
            // Touches are tested through the 2D camera here, where control mode uses the main one.
            ReadButtons(qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM));
        }

        // A pause only masks the requests; they take effect again when it ends.
        var (up, down) = (m_bExpand_Up && !m_bPause, m_bExpand_Dw && !m_bPause);
        PulseButtons(up, down);
        if (!up && !down)
        {
            // Both buttons share this counter; at zero the next pulse begins at scale 1 and not in
            // mid-swell.
            m_fExpandCounter = 0;
        }
    }
}
