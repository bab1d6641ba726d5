using Result = Kelu.Game.eTOUCH_SHAKE_LOOP_RESULT;

namespace Kelu.Game;

public sealed partial class task_TouchShakeLoop
{
    const float NarrowWindow = 30;

    public static task_TouchShakeLoop? EntryTask(SceneObject? in_objModel, Camera? in_cameraMain, eTOUCH_SHAKE_LOOP_MODE in_eMode)
    {
        string? missing = in_objModel == null ? "model"
            : in_objModel.GetInTree<ColliderBase>() == null ? "collider"
            : in_cameraMain == null ? "camera"
            : null;
        if (missing != null)
        {
            Log.Error($"task_TouchShakeLoop: no {missing}");
            return null;
        }

        var task = in_objModel!.Add<task_TouchShakeLoop>();
        task.MAIN_CAMERA = in_cameraMain;
        task.m_fShakeRot = in_eMode == eTOUCH_SHAKE_LOOP_MODE.UD ? ROT_UP : ROT_RIGHT;
        return task;
    }

    /// <summary>Sets the axis, and how far a movement may stray from it, in degrees.</summary>
    public void SetTask_Rot(float in_fRot, float fRotlim = NarrowWindow) => (m_fShakeRot, m_fShakeRotLim) = (in_fRot, fRotlim);

    /// <summary>Whether the finger may leave the model once the shake has begun.</summary>
    public void SetTask_FreeTouch(bool in_bFreeTouch) => m_bFreeTouch = in_bFreeTouch;

    public void SetTask_AutoReset(bool in_bAutoReset) => m_bAutoReset = in_bAutoReset;

    public void SetTask_NoResetVec(bool in_bNoResetVec) => m_bNoResetVec = in_bNoResetVec;

    public void Set_MultiNo(MGMULTI_NO_DEF in_eMultiNo) => m_eMultiNo = in_eMultiNo;

    public void SetTask_FastFrameMax(float in_fFastFrameMax) => m_fFrameFast = in_fFastFrameMax;

    public void SetTask_LongLength(float in_fLongLen) => m_fLengthLong = in_fLongLen;

    public void SetTask_OverLength(float in_fOverLen) => m_fLengthOver = in_fOverLen;

    public void Set_Line(MG_Line? in_scrMGLine) => Set_Line(in_scrMGLine, Object.Position);

    public void Set_Line(MG_Line? in_scrMGLine, Vector3 position)
    {
        m_scrMGLine = in_scrMGLine;
        m_scrMGLine?.Line3D(position);
    }

    public void ResetTask()
    {
        m_iProc = Step.Show;
        m_eShakeLoopResult = Result.NONE;
        m_eShakeLoopVec = m_bNoResetVec ? m_eShakeLoopVec : eTOUCH_SHAKE_LOOP_VEC.NONE;
        m_iCountShake = 0;
        m_fCountTouch = m_fCountNoTouch = 0;
        Array.Clear(swingsByClass);
    }

    public void resetPara() => ResetTask();

    public void ReleaseTask()
    {
        m_scrMGLine?.Change(INST_CHANGE_COMMAND.INST_OUT);
        Remove();
    }

    public Result GetTask_Result() => m_eShakeLoopResult;

    public eTOUCH_SHAKE_LOOP_VEC GetTask_Vec() => m_eShakeLoopVec;

    public int GetTask_FuriCnt() => m_iCountShake;

    /// <summary>Whether the last step completed a swing.</summary>
    public bool IsTask_InputOn() => IsSwing(m_eShakeLoopResult);

    /// <summary>Whether no class of swing was more frequent than the over-long one.</summary>
    public bool IsTask_ResultOver() => swingsByClass[(int)Result.OVER] == swingsByClass.Max();

    public int GetTask_ResultCnt(Result in_eResult) => IsSwing(in_eResult) ? swingsByClass[(int)in_eResult] : 0;

    static bool IsSwing(Result result) => result is >= Result.LONG_SLOW and <= Result.OVER;
}
