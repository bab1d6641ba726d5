using static Kelu.MiniGames.MG008.MG008_MOVE;

namespace Kelu.MiniGames.MG008;

// Rubbing too fast for too long throws the food off, and the player drags it back.
sealed partial class MG008_Suriorosu
{
    /// <summary>The way in a frame from which it is fast.</summary>
    const float NG_SPD = 3;

    /// <summary>The fast frames that throw the food off, and those from which it trembles.</summary>
    const float FAST_NG_CNT = 30, FAST_NG_ANIM_START_CNT = 15;
    const float FAST_NG_EFFECT_DIV_MIN_CNT = 2, BURU_SIZE = 1.5f, DIV_2D_BURUBURU = 160;

    /// <summary>So long without a fast frame, and all is forgotten.</summary>
    const float FAST_RESET_CNT = 25;
    const float RECOVERY_ANIM_CNT = 30, P_X_NG_OUT_SET = -15;

    /// <summary>The food may have flown off at an end of the grater. It is taken back in the middle, too.</summary>
    const float RecoveryRange = 9;

    static readonly Vector3 p_BuruPosDiv = new(0, 90, 0);

    task_ModelRecovery? s_RescveryTask;
    SceneObject s_ReturnPointObj = null!;
    float s_FastNGCnt, s_ResetCnt, s_BuruEffectCnt;

    /// <summary>The food that was thrown off and waits to be dragged back, and where to.</summary>
    public (SceneObject Food, SceneObject Home)? Lost =>
        s_RescveryTask != null && !s_RescveryTask.IsDirection() ? (s_RescveryTask.Object, s_ReturnPointObj) : null;

    void CalmDown()
    {
        if (FrameCounter.Reaches(ref s_ResetCnt, FAST_RESET_CNT)) s_FastNGCnt = 0;
        s_BuruEffectCnt = Math.Max(s_BuruEffectCnt - qzSysDef.qzCOUNT_UP(), 0);
    }

    void CheckHaste(float length)
    {
        float frames = qzSysDef.qzCOUNT_UP();
        if (length < NG_SPD * frames) return;

        s_FastNGCnt += frames;
        s_ResetCnt = 0;
        if (s_FastNGCnt >= FAST_NG_CNT) ThrowOff();
        else if (s_FastNGCnt >= FAST_NG_ANIM_START_CNT && s_BuruEffectCnt <= 0) SetBuruburu();
    }

    void SetBuruburu()
    {
        s_BuruEffectCnt = FAST_NG_EFFECT_DIV_MIN_CNT;
        var place = Object.PointFromWorld(s_IngredObj.Position);
        var lines = eff_EF_BuruBuru.SetTask(m_objMainParent2D, p_Buru, place, DIV_2D_BURUBURU, 0)!;
        lines.SetScale(new(BURU_SIZE));
        lines.SetScreenTransObj(p_Camera, Object, s_IngredObj, p_BuruPosDiv);
        SoundManager.playSEoneShot(SE.SE_WD1_MG536_BURUBURU);
    }

    void ThrowOff()
    {
        Caption.Say(Tip.Slower);
        var flying = CopyOfFood();
        s_ReturnPointObj = CopyOfFood();
        s_RescveryTask = task_ModelRecovery.Entry(flying, s_ReturnPointObj);
        s_RescveryTask.Set_Jump(new(P_X_NG_OUT_SET, 0, 0), new(0, 1080, 0));
        s_RescveryTask.Set_RecoveryRange(RecoveryRange);
        s_RescveryTask.Set_Gusha(p_GushaData, Vector3.Zero, eEF_GUSHA_DIRECT.UL);
        s_RescveryTask.Set_LineParent(m_objMainParent2D);
        s_RescveryTask.SetEndEffect(p_LineKiraTask);
        s_RescveryTask.SetRecoveryEffect(p_RecoveryEffect, m_objMainParent2D);
        s_IngredObj.Active = false;
        qzMoveCamera.Entry_Kill(p_Camera, RECOVERY_CAMERA, RECOVERY_ANIM_CNT);
        s_TouchCommandFlag = false;
        s_MoveFlag = RECOVERY;
    }

    /// <summary>The food as it looks now, where it is now.</summary>
    SceneObject CopyOfFood()
    {
        var look = task_ModelDispChange.GetComponet(s_GameData.p_IngredData)!.GetModelData(Grated)!;
        var copy = look.Copy(s_IngredObj).At(0, 0, 0);
        qzModelUtil.SetColliderOne(copy, eColliderType.BOX, bTrigger: false);
        copy.SetParent(Object);
        return copy.AsMover();
    }

    void TakeBack()
    {
        s_RescveryTask!.Release();
        s_RescveryTask = null;
        s_ReturnPointObj.Destroy();
        s_IngredObj.Active = true;
        qzMoveCamera.Entry_Kill(p_Camera, BASE_CAMERA, RECOVERY_ANIM_CNT);
        s_FastNGCnt = s_Cnt = 0;
        s_MoveFlag = RECOVERY_END;
    }
}
