/*
 * Takes the crank from the player when the count of too fast turns reaches its limit, and later
 * gives it back. LoseCrank lets go of the touch task, throws the spare and moves the camera;
 * FitCrank ends the throw and sends the camera back; EndRecovery leads to OfferCrank, which sets
 * up a new touch task. The fill is left alone, so the player goes on where the crank came off.
 */
namespace Kelu.MiniGames.MG121;

// The crank flies off and is dragged back. Its landing places count from the axle.
sealed partial class MG121_Hikiniku
{
    static readonly MOVE_CAMERA_PARA CAMERA_DATA_RECOVERY = new(210, new(-6, 17, 0), new(344.4f, 0, 0));
    static readonly MOVE_CAMERA_PARA CAMERA_DATA_ICE_RECOVERY = new(150, new(-1.5f, 15, 0), new(350, 320, 0));
    static readonly Vector3 RECOVERY_TOOL_POS = new(-5.5f, -17, -11), RECOVERY_TOOL_ROT = new(90, 40, 0);

    // For a crank that came off with its knob down, and up.
    static readonly Vector3[] RECOVERY_ICETOOL_POS = [new(-10, -12, 0), new(-15, -12, 0)];
    static readonly Vector3[] RECOVERY_ICETOOL_ROT = [new(250, 0, 0), new(290, 220, 180)];

    task_ModelRecovery m_compRecovery = null!;

    Step LoseCrank()
    {
        if (IsIce) m_IceTool.StopAnim_Eye();
        // The warning was too short to be read, and is the reason now.
        Caption.Say(Tip.Slower);
        m_compTouchCheck_Roll.qzReleaseRollCommandTask();
        ThrowSpareCrank();
        // Needs the task that ThrowSpareCrank has just stored.
        m_compRecovery.SetRecoveryEffect(m_prefab_EffExc, m_objMainParent2D);
        MoveCamera(IsIce ? CAMERA_DATA_ICE_RECOVERY : CAMERA_DATA_RECOVERY);
        return Step.Recover;
    }

    void ThrowSpareCrank()
    {
        var spare = m_objTool_MeetChopper_Recovery;
        qzModelUtil.CopyObj(m_objHandle, spare);
        spare.Active = true;
        qzModel_Material.SetOutline_Active(spare, false);

        // The spare is looked up once, in StartSet, and thrown again at each loss, so the task
        // must not destroy it.
        m_compRecovery = task_ModelRecovery.Entry(spare, m_objHandle, in_bModelDestroy: false);
        m_compRecovery.Set_RecoveryPlane(eMATH_PLANE_DEF.eMATH_PLANE_XY);
        m_compRecovery.Set_MoveRot(m_objHandle.LocalAngles);
        m_compRecovery.Set_RemoveRot(m_objHandle.LocalAngles);
        m_compRecovery.Set_GushaRes(m_objEffGusha_Prefab);
        m_compRecovery.Set_LineParent(m_objMainParent2D);

        // Chooses from both ice arrays at once: 0 if the crank's up axis is level or rises, 1 if
        // it points down. The mincer has a single landing place.
        int side = m_objHandle.Up.Y >= 0 ? 0 : 1;
        if (IsIce) m_compRecovery.Set_Jump(RECOVERY_ICETOOL_POS[side], RECOVERY_ICETOOL_ROT[side]);
        else m_compRecovery.Set_Jump(RECOVERY_TOOL_POS, RECOVERY_TOOL_ROT);
    }

    Step FitCrank()
    {
        m_compRecovery.Release();
        SoundManager.playSE(SE.SE_WD1_KYOTSU_HAMARU);
        m_compMoveCamera.Release();
        MoveCamera(IsIce ? CAMERA_DATA_ICE : CAMERA_DATA_DEF);
        return Step.CameraReturns;
    }

    Step EndRecovery()
    {
        m_compMoveCamera.Release();
        return Step.OfferCrank;
    }
}
