using static Kelu.MiniGames.MG113.MG113_Main.Proc;

namespace Kelu.MiniGames.MG113;

// The two endings: done, or boiled over.
sealed partial class MG113_Main
{
    const float c_fFrm_SuccessCamera = 30, LastZoom = 135 / 193f, c_fFrm_KogeWait = 240;
    const SE c_seKogeru = SE.SE_HANABI_BAKUHATSU;

    static readonly Vector3 LidTakenOff = new(0, 50, 0), LidBlownOff = new(10, 50, 0), LidTumble = new(0, 0, -45);

    qzMoveCamera m_cmpMoveCamera = null!;

    Proc RunEnding() => m_iProc switch
    {
        SuccessStart => ShowDish(),
        SuccessWait when m_cmpMoveCamera.Get_End() => Celebrate(),
        SuccessDirection when HasWaited(eff_PT_AreaKira.c_fDefaultAppCountMax) => End,
        FailStart when m_cmpIngred.IsEnd() => Burn(),
        FailDirection when HasWaited(c_fFrm_KogeWait) => End,
        _ => m_iProc,
    };

    Proc Succeed()
    {
        LeaveStove();
        return SuccessStart;
    }

    void LeaveStove()
    {
        Pulse(up: false, down: false);
        m_cmpKitchenSwitch2D.SetPause(true);
    }

    Proc ShowDish()
    {
        var view = qzMoveCamera.GetCameraData(MainCamera);
        m_cmpMoveCamera = qzMoveCamera.Entry(
            MainCamera, view.m_fDistance * LastZoom, view.m_Vec3Pos, view.m_Vec3Rot, c_fFrm_SuccessCamera)!;
        m_cmpKitchenSwitch2D.SetEnd_2D();
        m_cmpLinkedMeterTemperature.FadeOut(c_fFrm_SuccessCamera);
        m_cmpIngred.ChangeSuccess();
        if (m_objNabeFuta is not { } lid) return SuccessWait;

        task_ModelCircleJump.Entry(lid, LidTakenOff, 0, FUTA_IN_CNT, in_bAutoRelease: true);
        SoundManager.playSE(SE.SE_KYOTSU_NABE_FUTAWOTORU);
        return SuccessWait;
    }

    Proc Celebrate()
    {
        m_cmpMoveCamera.Release();
        m_cmpLinkedAreaKira.SetExecute();
        return SuccessDirection;
    }

    Proc BoilOver()
    {
        m_bFailure = true;
        LeaveStove();
        m_cmpIngred.SetProcOverFlow();
        m_cmpLinkedConroSwitch.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_NONE);
        StopLoop();
        return FailStart;
    }

    Proc Burn()
    {
        m_cmpLinkedMGSmoke.SetScorch();
        SoundManager.playSE(c_seKogeru);
        if (m_objNabeFuta is { } lid)
            task_ModelCircleJump.Entry(lid, LidBlownOff, 0, FUTA_OUT_CNT, in_bAutoRelease: true).SetRotate(LidTumble);
        return FailDirection;
    }
}
