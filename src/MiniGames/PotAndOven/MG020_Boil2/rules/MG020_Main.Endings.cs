using static Kelu.MiniGames.MG020.MG020_Main.Proc;

namespace Kelu.MiniGames.MG020;

// The two endings: done, or burnt. The clock waits for either.
sealed partial class MG020_Main
{
    const float c_fFrmCameraCmpDirection = 30, LastZoom = 0.86f;

    /// <summary>A dish that has earned a star only turns brown: one would still eat it.</summary>
    const float Singed = 0.4f;

    bool m_bScorch;

    Proc RunEnding() => m_iProc switch
    {
        CompleteWait when HasWaited(c_fFrmCameraCmpDirection) => Celebrate(),
        Sparkle when HasWaited(eff_PT_AreaKira.c_fDefaultAppCountMax) => End,
        Scorching when IsBurnt() => End,
        _ => m_iProc,
    };

    Proc Complete()
    {
        var view = qzMoveCamera.GetCameraData(MainCamera);
        qzMoveCamera.Entry_Kill(
            MainCamera, view.m_fDistance * LastZoom, view.m_Vec3Pos, view.m_Vec3Rot, c_fFrmCameraCmpDirection);
        LeavePot();
        m_cmpMeterKoge.FadeOut(c_fFrmCameraCmpDirection);
        if (Dish.IsFinished) m_cmpIngred.SetPreComplete();
        return CompleteWait;
    }

    /// <summary>The utensil hops out.</summary>
    void LeavePot()
    {
        StopStrokes();
        StopSwipe();
        m_fCounter = 0;
        task_ModelCircleJump.Entry(m_objTool, new(c_fInitPosXToolRollTbl, ToolHeight, 0), c_fHeight_RollToolIn, c_fFrm_RollToolIn,
            Upwards, in_bAutoRelease: true);
    }

    Proc Celebrate()
    {
        m_cmpAreaKira.SetExecute();
        return Sparkle;
    }

    Proc Scorch()
    {
        m_bScorch = true;
        m_cmpIngred.SetProcForceFloat(Grade == MINIGAMESCORE.BAD_ZERO ? 1 : Singed);
        m_cmpSmoke.SetScorch();
        LeavePot();
        return Scorching;
    }

    bool IsBurnt() =>
        (m_fCounter += qzSysDef.qzCOUNT_UP()) >= eff_PT_MGNormalSmoke.c_fWaitScorchFrame && m_cmpIngred.IsProcEnd;
}
