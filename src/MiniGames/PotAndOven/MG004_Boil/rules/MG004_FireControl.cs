/*
 * Runs one heat command as a chain of steps, checked once per update: the camera moves to the
 * stove, the switch opens, and the player turns it until its power equals the target. A hit pauses
 * the switch, marks the command as done and holds for half a second before the action ends. When
 * the main game sets m_bFailure, the switch is closed and the action ends without praise.
 */
using static Kelu.MiniGames.MG004.MG004_FireControl.Step;

namespace Kelu.MiniGames.MG004;

/// <summary>Setting the stove to the heat that a command asks for.</summary>
sealed class MG004_FireControl : MG004_Action
{
    internal enum Step { c_iProc_MoveCameraInit, c_iProc_MoveCameraWait, c_iProc_InputWait, c_iProc_DirectionWait, c_iProc_End }

    const float c_fCameraMoveFrame = qzSysDef._FPS_UPDATE * 0.3f, c_fCameraMoveLength = 125;

    static readonly Vector3 c_vec3CameraMovePosition = new(0, -1.3f, 4.5f), c_vec3CameraMoveRotation = new(315, 0, 0);

    public _EFF_CONRO_POW_DEF m_eTargetPower;
    public task_KitchenSwitch m_cmpConroSwitch = null!;

    Step m_iProc;
    qzMoveCamera m_cmpMoveCamera = null!;

    public override Tip? Advice => m_iProc == c_iProc_End || IsHeatRight ? null
        : m_cmpConroSwitch.GetNowPower() < m_eTargetPower ? Tip.HeatUp : Tip.HeatDown;

    public bool IsOpen => m_iProc == c_iProc_InputWait && m_cmpConroSwitch.IsPlay();

    bool IsHeatRight => m_cmpConroSwitch.GetNowPower() == m_eTargetPower;

    public override bool IsEnd() => m_iProc == c_iProc_End;

    /// <summary>
    /// After a success the switch has only been paused, so closing it falls to this method.
    /// </summary>
    public override void Release()
    {
        if (m_cmpConroSwitch.IsPlay()) m_cmpConroSwitch.SetEnd();
        base.Release();
    }

    /// <summary>
    /// The order of the InputWait arms matters: once the time has run out, reaching the right heat
    /// no longer counts, even while GiveUp still waits for the switch.
    /// </summary>
    protected override void OnUpdate() => m_iProc = m_iProc switch
    {
        c_iProc_MoveCameraInit => LookAtSwitch(),
        c_iProc_MoveCameraWait when m_cmpMoveCamera.Get_End() => OpenSwitch(),
        c_iProc_InputWait when m_bFailure => GiveUp(),
        c_iProc_InputWait when IsHeatRight => Succeed(),
        c_iProc_DirectionWait when HasWaited(c_fAppEfPtFrame) => c_iProc_End,
        _ => m_iProc,
    };

    Step LookAtSwitch()
    {
        m_cmpMoveCamera = qzMoveCamera.Entry(m_cmpCamera, c_fCameraMoveLength,
            Game.Stove.Position + c_vec3CameraMovePosition, c_vec3CameraMoveRotation, c_fCameraMoveFrame)!;
        return c_iProc_MoveCameraWait;
    }

    Step OpenSwitch()
    {
        m_cmpMoveCamera.Release();
        m_cmpConroSwitch.SetStart(m_eTargetPower);
        return c_iProc_InputWait;
    }

    /// <summary>Closes the switch, which is deaf until it has come in.</summary>
    Step GiveUp()
    {
        if (!m_cmpConroSwitch.IsPlay()) return c_iProc_InputWait;

        // Closed here and not left to Release, which the main game doesn't call after the last
        // failure.
        m_cmpConroSwitch.SetEnd();
        return c_iProc_End;
    }

    Step Succeed()
    {
        m_cmpConroSwitch.SetPause(true);
        Game.m_cmpLinkedCommandBar.keluSetCurrentCmdOK();
        Praise();
        return c_iProc_DirectionWait;
    }
}
