using static Kelu.MiniGames.MG128.MOVE_MIXER_;

namespace Kelu.MiniGames.MG128;

// The lid has flown off, and is dragged back.
sealed partial class MG128_Mixer
{
    const float RECOVERY_CAMERA_CNT = 30, RECOVERY_END_CAMERA_CNT = 20, P_Y_NG_JUNP = 40;

    static readonly Vector3 LidRotation = new(0, 0, 1080);

    task_ModelRecovery? s_RecoveryTask;
    qzMoveCamera? s_CameraTask;

    MOVE_MIXER_ ThrowLid()
    {
        s_FutaCnt = 0;
        StopMotor();
        LiftLid(false);
        s_IngredTask.Spurt();

        var flying = task_ModelRecovery.MakeModel(Lid, s_LidData)!;
        qzModel_Colider.SetActive(flying, eCOLIDER_TYPE_DEF.eBOX, true);
        flying.SetParent(Object);
        s_RecoveryTask = task_ModelRecovery.Entry(flying, Lid);
        s_RecoveryTask.Set_Jump(
            new(s_MixerTask.GetDIV_X_FUTA_FUTTOBI(), s_MixerTask.GetP_Y_FUTA_FUTTOBI(), 0), LidRotation);
        s_RecoveryTask.Set_JunpTopY(P_Y_NG_JUNP);
        s_RecoveryTask.Set_Gusha(p_GushaData, GUSHA_POS_OFS, eEF_GUSHA_DIRECT.UL);
        s_RecoveryTask.Set_LineParent(m_objMainParent2D);
        s_RecoveryTask.SetEndEffect(p_LineKiraTask);
        s_RecoveryTask.SetRecoveryEffect(p_RecoveryEffect, m_objMainParent2D);
        qzMoveCamera.Entry_Kill(p_Camera, OutCamera, RECOVERY_CAMERA_CNT);
        return RECOVERY;
    }

    MOVE_MIXER_ PutLidBack()
    {
        s_RecoveryTask!.Release();
        s_RecoveryTask = null;
        SoundManager.playSE(SE.SE_MIXER_FUTA_TOJIRU);
        s_CameraTask = qzMoveCamera.Entry(p_Camera, BaseCamera, RECOVERY_END_CAMERA_CNT);
        return RECOVERY_END_CAMERA;
    }

    MOVE_MIXER_ ReadyAgain()
    {
        s_CameraTask!.Release();
        return COMMAND_SWITCH_OFF;
    }
}
