using static Kelu.Game.ROLL_CHECK_MUKI_;
using static Kelu.Game.ROLL_MOVE_FLAG_;
using static Kelu.MiniGames.MG230.MG230_Main.Proc;

namespace Kelu.MiniGames.MG230;

// Pouring the egg, stirring it, and burning it.
sealed partial class MG230_Main
{
    const float c_fRot_InIngredInput = 225, c_fFrm_InIngredOut = 0.2f * qzSysDef._FPS_UPDATE;
    const float c_fLen_RollTool = 5, c_fAddStirPoint = 1;
    const float c_fFrm_YakuOneInterval = 1 * qzSysDef._FPS_UPDATE;
    const float c_fScorchCountMax = 5 * qzSysDef._FPS_UPDATE, c_fFrm_ScorchDirection = 2.5f * qzSysDef._FPS_UPDATE;

    /// <summary>An omelette that has earned a star only gets a brown crust: one would still eat it.</summary>
    const float SingedCrust = 0.72f;

    static readonly Vector3 c_vec3InIngredOutPosition = new(43, 18.5f, 0), c_vec3PtKogePosition = new(0, 4.3f, 0);
    static readonly Vector3 HandComesFrom = new(0, 0, 26);

    qzTouchCheck_Line? m_cmpInput_Line;
    qzTouchCheck_Roll? m_cmpInput_Roll;
    bool m_bStirSe = true;
    float m_fScorchCounter;

    /// <summary>Half of the time in which the player must do something has passed.</summary>
    bool IsAboutToBurn => m_fScorchCounter >= c_fScorchCountMax / 2;

    /// <summary>Who still reads then has time enough to begin.</summary>
    bool ShouldHurry => m_fScorchCounter >= c_fScorchCountMax / 3;

    void AskForSwipe(SceneObject from, float direction, float arrowStretch = 1)
    {
        m_cmpInput_Line = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, from, direction, false);
        m_cmpInput_Line.qzSetLineCommandYaji_Object(_swipeArrow);
        m_cmpInput_Line.GetYajiTask()!.CellLineScale_Per(1, 1, arrowStretch);
    }

    bool IsSwiped()
    {
        if (m_cmpInput_Line?.qzCheckLineCommand() != LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND) return false;
        ReleaseInput();
        return true;
    }

    void ReleaseInput()
    {
        m_cmpInput_Line?.qzReleaseLineCommandTask();
        m_cmpInput_Roll?.qzReleaseRollCommandTask();
        (m_cmpInput_Line, m_cmpInput_Roll) = (null, null);
    }

    Proc Pour()
    {
        MG_IngredName.SetIngredName_RecpeTbl();
        m_cmpInIngred.Set_AnimStart(true);
        m_cmpIngred.SetProcSpread();
        SoundManager.playSE(c_seYakuOne);
        return WaitInIngredOut;
    }

    Proc PutBowlAway()
    {
        m_cmpMove = task_ModelCircleJump.Entry(m_cmpInIngred.Object, c_vec3InIngredOutPosition, 0, c_fFrm_InIngredOut);
        return WaitInIngred;
    }

    Proc AskForStirring()
    {
        m_cmpMove.Release();
        m_cmpInIngred.Release();
        m_cmpPan.SetObjLinkedMakuActive(false);
        m_cmpPan.SetCmpLinkedMakuActive(false);
        m_cmpLinkedMGSmoke.SetStart();
        m_cmpInput_Roll = qzTouchCheck_Roll.SetTask_Model(Object, m_objLinked_TpRoll, false);
        m_cmpInput_Roll.CountsBesideCentre = true;
        m_cmpInput_Roll.qzSetRollCommandYaji_Object(_stirArrow);
        return WaitStirInput;
    }

    Proc Stir()
    {
        if (m_cmpIngred.IsProcStirEnd)
        {
            ReleaseInput();
            Praise();
            m_objLinked_RollTool.Active = false;
            m_iClearCnt++;
            return WaitStirInputEfEnd;
        }

        var state = m_cmpInput_Roll!.qz_CheckRollCommandStatus();
        m_objLinked_RollTool.Active = state != ROLL_MOVE_FLAG_NO_TOUCH;
        float angle = -m_cmpInput_Roll.qzGetRollCommandPicAngle(1) - 90;
        if (m_objLinked_RollTool.Active)
            m_objLinked_RollTool.LocalPosition = c_fLen_RollTool * new Vector3(Maths.Sin(angle), 0, Maths.Cos(angle));
        if (state == ROLL_MOVE_FLAG_COMMAND) CountStroke(m_cmpInput_Roll.qz_CheckRollAngle());
        return WaitStirInput;
    }

    void CountStroke(ROLL_CHECK_MUKI_ way)
    {
        if (m_bStirSe)
        {
            SoundManager.playSE(c_seYakuOne);
            m_bStirSe = false;
            task_Func.Entry_Frame(Object, c_fFrm_YakuOneInterval, _ => m_bStirSe = true, null);
        }

        ResetScorchCounter();
        if (way != ROLL_CHECK_MUKI_STOP) m_cmpIngred.AddCount(way == ROLL_CHECK_MUKI_R ? c_fAddStirPoint : -c_fAddStirPoint);
    }

    void Praise()
    {
        eff_PT_Light.EntryLightSe(m_resPtLight, m_cmpIngred.Object.Position, true);
        ResetScorchCounter();
    }

    /// <summary>While the game waits for the player, the omelette comes closer to burning.</summary>
    void ControlScorchCounter()
    {
        if (m_iProc is not (WaitStirInput or WaitFoldUpInput or WaitShiftBackInput or WaitTonTonInput)) return;

        m_fScorchCounter += qzSysDef.qzCOUNT_UP();
        if (IsAboutToBurn) m_cmpLinkedMGSmoke.SetPreScorch();
        if (m_fScorchCounter < c_fScorchCountMax) return;

        keluGameInfo.SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.KOGE);
        if (m_iProc == WaitStirInput) m_objLinked_RollTool.Active = false;
        ReleaseInput();
        SendRingAway();
        qzParticle.Entry(m_resPtKoge, m_objMainParent.PointToWorld(c_vec3PtKogePosition), true);
        m_cmpIngred.SetScorch(Done > 0 ? SingedCrust : 1);
        m_cmpLinkedMGSmoke.SetScorch();
        m_fCounter = 0;
        m_iProc = ScorchDirection;
    }

    void ResetScorchCounter()
    {
        m_fScorchCounter = 0;
        m_cmpLinkedMGSmoke.SetNormal();
    }
}
