using static Kelu.MiniGames.MG139.MG139_Main.Proc;

namespace Kelu.MiniGames.MG139;

// The palette knife turns the crêpe over and lifts it onto the dish.
sealed partial class MG139_Main
{
    const float c_fFrm_ToolKnifeMove = 0.5f * qzSysDef._FPS_UPDATE, c_fFrm_WaitTurnOver = 1.5f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_CallBackIngredRemove = 40, c_fFrm_IngredRemove = 20, c_fDiff_IngredAdd = 0.3f;
    const float StackTurn = 75;
    const float c_fSnd_SeTurnDelay = 0.3f;
    const SE c_seKnifeMove = SE.SE_SURIOROSU1, c_seTurn = SE.SE_PIZZA_KIJI_NOBASU_JUMP;

    static readonly Vector3 c_vec3Pos_ToolKnifeInit = new(-30, 2.28f, 0), c_vec3Pos_ToolKnifeMove = new(0.2f, 2.28f, 0);
    static readonly Vector3 c_vec3Pos_ToolKnifeOut = new(-50, 2.28f, 0), c_vec3Pos_IngredRemove = new(-47.5f, -1.7f, 0);
    static readonly MOVE_CAMERA_PARA TurningView = new(148, new(74.04176f, 10, -2.5f), new(315, 0, 0));
    static readonly MOVE_CAMERA_PARA DishView = new(148, new(28, 4.3f, -2.5f), new(315, 0, 0));

    tool_pknife_02? m_cmpTool_Knife;
    bool _isLifted;

    Proc BringKnife()
    {
        m_cmpTool_Knife =
            tool_pknife_02.Entry(Prop(eRES_TOOL_COMMON.tool_pknife_02), m_objMainParent, Outside(c_vec3Pos_ToolKnifeInit));
        m_cmpMove = Jump(m_cmpTool_Knife, c_vec3Pos_ToolKnifeMove, 0, c_fFrm_ToolKnifeMove);
        MoveCamera(TurningView, c_fFrm_MoveCamera);
        return WaitAppKnife;
    }

    Proc FollowKnife()
    {
        switch (m_iProc)
        {
            case WaitAppKnife when HasMoved(ref m_cmpMove) && HasCameraArrived():
                m_cmpIngred.SetProcBakeFront();
                m_cmpMGNormalSmoke.SetSingleSmokeRotate(TurningView.m_Vec3Rot);
                return WaitBakeFront;
            case WaitBakeFront when m_cmpIngred.IsProcBakeFrontEnd:
                return AskForKnife(WaitInputTurnOver);
            case WaitInputTurnOver when IsSwiped():
                m_cmpIngred.SetProcTurning();
                return UseKnife(WaitTurnOverDirection);
            case WaitTurnOverDirection when FrameCounter.Reaches(ref m_fCounter, c_fFrm_WaitTurnOver):
                m_cmpIngred.SetProcBakeBack();
                m_cmpMGNormalSmoke.SetStart();
                return WaitBakeBack;
            case WaitBakeBack when m_cmpIngred.IsProcBakeBackEnd:
                return AskForKnife(WaitInputRemoveIngred);
            case WaitInputRemoveIngred when IsSwiped():
                m_cmpIngred.SetProcBringing();
                _isLifted = false;
                task_Func.Entry_Frame(Object, c_fFrm_CallBackIngredRemove, _ => LiftToDish(), null);
                return UseKnife(WaitRemoveIngredDirection);
            case WaitRemoveIngredDirection when _isLifted && HasMoved(ref m_cmpMove) && HasMoved(ref m_cmpMoveSub)
                && HasCameraArrived():
                return Succeed();
            default:
                return m_iProc;
        }
    }

    Proc AskForKnife(Proc next)
    {
        AskForSwipe(m_objTpCollider_TurnOver, c_fRot_InputLine, m_cmpMGLine_SlideTurnOver);
        return next;
    }

    Proc UseKnife(Proc next)
    {
        m_cmpTool_Knife!.SetResetAnim();
        m_cmpTool_Knife.SetAnimPlayOnOff(true);
        m_cmpMGNormalSmoke.SetStop();
        SoundManager.playSE(c_seKnifeMove);
        SoundManager.playSE(c_seTurn, delay: c_fSnd_SeTurnDelay);
        (m_fScorchTimer, m_fCounter) = (0, 0);
        return next;
    }

    /// <summary>Each lands a little higher than the one before, and turned, so that the edges of all can be seen.</summary>
    void LiftToDish()
    {
        int below = MG_Count.getMgCntNow();
        var place = c_vec3Pos_IngredRemove + new Vector3(0, c_fDiff_IngredAdd * below, 0);
        m_cmpMove = Jump(m_cmpTool_Knife!, place, 0, c_fFrm_IngredRemove);
        m_cmpMoveSub = Jump(m_cmpIngred, place, 0, c_fFrm_IngredRemove);
        m_cmpMoveSub.SetRotate(new(0, StackTurn * below, 0));
        MoveCamera(DishView, c_fFrm_IngredRemove);
        _isLifted = true;
    }

    Proc Succeed()
    {
        SendKnifeAway();
        m_cmpIngred.Object.SetParent(_dish);
        if (MG_Count.getMgCntNow() + 1 >= c_iClearCntMax) return Complete();

        MG_Count.plusMgCnt();
        eff_PT_ox.SpreadHearts(m_resPtGood, m_cmpIngred.Object);
        m_fCounter = 0;
        return WaitSuccessDirection;
    }

    void SendKnifeAway() => m_cmpMoveSub = Jump(m_cmpTool_Knife!, Outside(c_vec3Pos_ToolKnifeOut), 0, c_fFrm_ToolKnifeMove);

    Proc MakeRoom()
    {
        PutToolsAway();
        MoveCamera(InitialView, c_fFrm_MoveCamera);
        m_cmpMGNormalSmoke.SetSingleSmokeRotate(InitialView.m_Vec3Rot);
        return WaitCameraReadyNext;
    }

    void PutToolsAway()
    {
        m_cmpTool_Tonbo?.Object.Destroy();
        m_cmpTool_Knife?.Object.Destroy();
        (m_cmpTool_Tonbo, m_cmpTool_Knife, m_cmpMove, m_cmpMoveSub) = (null, null, null, null);
    }
}
