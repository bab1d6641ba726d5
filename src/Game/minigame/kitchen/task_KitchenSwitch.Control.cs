/*
 * Runs a round in which the player brings the stove to a wanted heat. SetStart fades the board in
 * and lifts the controls; once that fade is over, OnUpdate calls PlayControl each frame until
 * SetEnd. After the closing fade the state is idle again, so another SetStart can follow.
 * m_objFireMeter_bd must be linked before the first one.
 */
namespace Kelu.Game;

// Control mode: the player sets the stove to the heat that a board asks for.
public sealed partial class task_KitchenSwitch
{
    const float c_fAppBoardFrame = 4;
    const float c_fBoardScale = 4;
    const float c_fBoardScaleAdd = 0.2f;
    const float c_fBoardRotate = 90;
    const float c_fBoardAdjust = 210;
    const float c_fBoardAdjustX = 125;
    const float c_fTargetExpandFrm = 0.8f * qzSysDef._FPS_UPDATE;
    const float RaiseHeight = 1.5f;
    const float RaiseAngle = 45;

    float m_fTargetExpandCnt;

    SceneObject Board => m_objFireMeter_bd!;

    public void SetStart(_EFF_CONRO_POW_DEF in_eTargetPower)
    {
        if (!TryStart(_eCONRO_SWITCH_MODE_DEF._CONTROL))
        {
            return;
        }

        m_eTargetPower = in_eTargetPower;
        Pose(Board, GetAnimFrame(in_eTargetPower));
        Board.LocalAngles = Board.LocalAngles.WithX(c_fBoardRotate);

        // The switch lies on its back, so the screen's y is its z and the flat camera's depth its y.
        var onScreen = qzModel_Matrix.Get_ScreenTranse(Object);
        Board.At(onScreen.X + c_fBoardAdjustX, defineApl.Z_MG_ICON, onScreen.Y / Object.LocalScale.Y + c_fBoardAdjust);
        StartFade(Board, eCELLFADE_MODE.IN, c_fAppBoardFrame, c_fBoardScale);
        MoveControls(RaiseHeight, RaiseAngle);
    }

    public void SetEnd()
    {
        // Only a round in play can end, which pairs each lift of the controls with one drop.
        if (m_eProc != _eCONRO_SWITCH_PROC_DEF._PLAY)
        {
            qzDebug.Warning("Switch is not play State!!!", bLogOn: m_eProc != _eCONRO_SWITCH_PROC_DEF._WAIT_END);
            return;
        }

        StartFade(Board, eCELLFADE_MODE.OUT, c_fAppBoardFrame, c_fBoardScale);
        Light(up: false, down: false);
        PulseButtons(up: false, down: false);
        MoveControls(-RaiseHeight, 0);
        m_eProc = _eCONRO_SWITCH_PROC_DEF._WAIT_END;
    }

    void PlayControl()
    {
        // The held flags keep their values through a pause, so a finger that stays on a button
        // gives no second step afterwards.
        if (m_bPause)
        {
            Light(up: false, down: false);
            return;
        }

        ReadButtons(qzModel_CameraMain.Get_clsCamera());
        // Comes after ReadButtons so that the hint follows this frame's level; at the wanted heat
        // neither button pulses.
        PulseButtons(up: m_eNowPower < m_eTargetPower, down: m_eNowPower > m_eTargetPower);
        // Swells from 4 to 4.2 and back, starting at the scale where the fade-in ended.
        var scale = c_fBoardScale + c_fBoardScaleAdd * Pulse(ref m_fTargetExpandCnt, c_fTargetExpandFrm);
        Board.Scaled(scale, scale, 1);
    }

    void MoveControls(float rise, float angle)
    {
        foreach (var part in (ReadOnlySpan<SceneObject>)[m_objFireMeter, m_objUpSwitch, m_objDwSwitch])
        {
            // The rise is relative to the present place, so SetEnd must take back exactly what
            // SetStart added.
            var target = part.LocalPosition + new Vector3(0, 0, rise);
            task_ModelCircleJump.Entry(part, target, 0, c_fAppBoardFrame, in_bAutoRelease: true)
                .SetRotate(new Vector3(angle, 0, 0));
        }
    }
}
