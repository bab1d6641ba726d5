using static Kelu.MiniGames.MG141.MOVE_OROSI_GANE_;

namespace Kelu.MiniGames.MG141;

// Quick strokes make the food tremble and, in the end, fly off; it is then dragged back.
public sealed partial class MG141_OrosiGane
{
    const int FAST_NG_NUM = 10, FAST_NG_ANIM_START_NUM = 3;

    /// <summary>A stroke is quick if it comes within these frames, and these frames without one calm all down.</summary>
    const float FAST_NG_CNT = 8, FAST_RESET_CNT = 25;
    const float PRE_NG_RECOVERY_CNT = 1, BURU_SIZE = 1.5f;
    const float FAST_NG_EFFECT_DIV_MAX_CNT = 10, FAST_NG_EFFECT_DIV_MIN_CNT = 2;

    /// <summary>From the middle of the grater to its ends.</summary>
    const float RecoveryRange = 10;

    static readonly Vector3 GUSHA_POS_OFS = new(60, 40, 0);

    task_ModelRecovery? s_RescveryTask;
    Vector3 s_Pre2DPos;
    float s_FastCommandCnt, s_ResetCnt = FAST_RESET_CNT, s_BuruEffectCnt;
    int s_FastNGNum;

    /// <summary>The food that has flown off and waits to be dragged back, and where to.</summary>
    public (SceneObject Food, SceneObject Home)? Lost =>
        s_RescveryTask != null && !s_RescveryTask.IsDirection() ? (s_RescveryTask.Object, s_ReturnPointObj) : null;

    void CountStrokes()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        s_BuruEffectCnt = Math.Max(s_BuruEffectCnt - frames, 0);
        s_FastCommandCnt += frames;
        if (s_ResetCnt >= FAST_RESET_CNT) return;

        s_ResetCnt += frames;
        if (s_ResetCnt >= FAST_RESET_CNT) s_FastNGNum = 0;
    }

    /// <summary>Counts a quick stroke, and answers whether it was the last that the food bears.</summary>
    bool IsStrokeTooMuch()
    {
        if (!s_BowlIngredTask.p_FuttobiNGFlag || s_FastCommandCnt >= FAST_NG_CNT || s_AnimSetNum >= INGRED_IN_MAX) return false;

        s_ResetCnt = 0;
        if (++s_FastNGNum >= FAST_NG_NUM)
        {
            s_Cnt = 0;
            Caption.Say(Tip.Slower);
            s_MoveFlag = PRE_NG_RECOVERY;
            return true;
        }

        if (s_FastNGNum >= FAST_NG_ANIM_START_NUM && s_BuruEffectCnt == 0) Tremble();
        return false;
    }

    void Tremble()
    {
        float haste = Maths.InverseLerp(FAST_NG_ANIM_START_NUM, FAST_NG_NUM, s_FastNGNum);
        s_BuruEffectCnt = float.Lerp(FAST_NG_EFFECT_DIV_MAX_CNT, FAST_NG_EFFECT_DIV_MIN_CNT, haste);
        var way = qzModel_Matrix.Get_ScreenTranse(s_IngredObj) - s_Pre2DPos;
        var lines = eff_EF_BuruBuru.SetTask(m_objMainParent2D, p_BuruBuruData, p_Parent3D.PointFromWorld(s_IngredObj.Position),
            s_BowlIngredTask.DIV_2D_BURUBURU, Maths.Atan2(way.Y, way.X))!;
        lines.SetScale(new(BURU_SIZE));
        lines.SetScreenTransObj(p_Camera, p_Parent3D, s_IngredObj, Vector3.Zero);
        SoundManager.playSEoneShot(SE.SE_WD1_MG536_BURUBURU);
    }

    void FlyOff()
    {
        s_ReturnPointObj.At(s_BowlIngredTask.p_BasePosDev).Active = true;
        var flying = PutFood().At(s_IngredObj.LocalPosition);
        flying.SetParent(p_Parent3D);
        s_ReturnPointObj.SetParent(p_Parent3D);
        s_RescveryTask = task_ModelRecovery.Entry(flying, s_ReturnPointObj);
        s_RescveryTask.Set_Jump(
            new(s_BowlIngredTask.P_X_NG_OUT_SET, 0, 0), new(0, s_ToolObj.LocalAngles.Y + s_BowlIngredTask.p_IngredRY, 0));
        s_RescveryTask.Set_MoveRot(s_ReturnPointObj.LocalAngles);
        s_RescveryTask.Set_RecoveryRange(RecoveryRange);
        if (!s_BowlIngredTask.p_FallAnimFlag)
        {
            // A grater without a bowl lies on the table, and so does the way back.
            s_RescveryTask.Set_MovePlane(eMATH_PLANE_DEF.eMATH_PLANE_XZ);
            s_RescveryTask.Set_RecoveryPlane(eMATH_PLANE_DEF.eMATH_PLANE_XZ);
        }

        s_RescveryTask.Set_Gusha(p_GushaData, GUSHA_POS_OFS, eEF_GUSHA_DIRECT.UL);
        s_RescveryTask.Set_LineParent(m_objMainParent2D);
        s_RescveryTask.SetEndEffect(p_LineKiraTask);
        s_RescveryTask.SetRecoveryEffect(p_RecoveryEffect, m_objMainParent2D);
        s_IngredObj.Active = false;
        s_MoveFlag = NG_RECOVERY;
    }

    void TakeBack()
    {
        s_RescveryTask!.Release();
        s_RescveryTask = null;
        s_ReturnPointObj.SetParent(s_ToolObj);
        s_ReturnPointObj.Active = false;
        s_IngredObj.At(s_BowlIngredTask.p_BasePosDev).Active = true;
        Shrink(s_IngredObj);
        s_FastNGNum = 0;
        s_MoveFlag = TOUCH_COMMAND;
    }
}
