using static Kelu.MiniGames.MG297.MOVE_SOFTCREAM_;

namespace Kelu.MiniGames.MG297;

// From one serving to the next.
sealed partial class MG297_Softcream
{
    const float FUTTOBI_SPD = 2, FUTTOBI_ROT = 20;
    const float LiftSpeed = 0.12f;

    /// <summary>What went wrong with the present serving.</summary>
    Tip? _failure;

    float s_MoveR;

    void MainFunc_Main()
    {
        switch (s_MoveFlag)
        {
            case ITEM_IN_ANIM when s_ItemMove!.Get_End(): StartServing(); break;
            case ROLL_COMMAND: Swirl(); break;
            case ROLL_NG_ANIM when Passed(Squeezer.DripFrames): ShowBlot(); break;
            case ROLL_NG_FUTTOBI_ANIM: FlyOff(); break;
            case ROLL_OK_ANIM: LiftOff(); break;
            case STAND_SET_ANIM: CountServing(); break;
            case END_WAIT when Passed(SOFTCREAM_END_WAIT_CNT): TakeAway(); break;
            case INGRED_OUT when s_IngredMove!.Get_End(): BringNext(); break;
            case INGRED_NEXT_IN when s_IngredMove!.Get_End(): BringSqueezerBack(); break;
        }
    }

    bool Passed(float frames) => FrameCounter.Reaches(ref s_Cnt, frames);

    void BringSqueezer()
    {
        s_Item.Active = true;
        s_Item.LocalPosition = new(s_Corn.LocalPosition.X, s_ItemBaseY, s_Corn.LocalPosition.Z);
        s_Nozzle.LocalPosition = SoftSwirl.Turn(0).WithY(0);
        s_ItemMove = MG_IngredMove.Entry(s_Item, eINGRED_MOVE_MODE.IN);
        s_MoveFlag = ITEM_IN_ANIM;
    }

    void StartServing()
    {
        s_ItemMove!.Release();
        (s_Cnt, s_OneMakeNum, s_SpdOverCnt, s_PreCommandR, s_NotMoveCnt, _heldStill) = (0, 0, 0, 0, 0, 0);
        (s_TouchStartFlag, s_RollStartFlag, _failure) = (false, false, null);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        SetSoftcreamIngredModel();
        SetSoftcreamCommand();
        s_MoveFlag = ROLL_COMMAND;
    }

    void ShowBlot()
    {
        eff_Gusha.Entry(p_GushaData, SeenLocator, eff_Gusha.UntilTakenAway);
        s_MoveFlag = END_WAIT;
    }

    void FlyOff()
    {
        float step = qzSysDef.qzCOUNT_UP();
        s_Item.LocalPosition += new Vector3(Maths.Cos(s_MoveR), 0, Maths.Sin(s_MoveR)) * (FUTTOBI_SPD * step);
        s_Item.LocalAngles += new Vector3(0, FUTTOBI_ROT * step, 0);
        if (!Passed(SOFTCREAM_END_WAIT_CNT)) return;

        s_Item.LocalAngles = Vector3.Zero;
        s_Item.Active = false;
        s_Cnt = SOFTCREAM_END_WAIT_CNT;
        s_MoveFlag = END_WAIT;
    }

    /// <summary>The bag draws up the peak.</summary>
    void LiftOff()
    {
        s_Nozzle.LocalPosition += new Vector3(0, LiftSpeed * qzSysDef.qzCOUNT_UP(), 0);
        if (!Passed(SOFTCREAM_END_ANIM_CNT)) return;
        SendBagAway();
        s_MoveFlag = STAND_SET_ANIM;
    }

    void SendBagAway() => MG_IngredMove.Entry(s_Item, eINGRED_MOVE_MODE.OUT, null, -MG_IngredMove.MOVE_WIDTH)!.SetAutoKill();

    void CountServing()
    {
        eff_PT_ox.SpreadHearts(p_MaruData, SeenLocator + new Vector3(0, DIV_Y_2D_SOFTCREAM_OK, 0), size: 1);
        s_ClearNum++;
        MG_Count.plusMgCnt();
        s_MoveFlag = END_WAIT;
    }

    void TakeAway()
    {
        if (s_ClearNum >= s_iClearMax)
        {
            s_MoveFlag = END;
            return;
        }

        qzMoveCamera.Entry_Kill(p_Camera, BASE_CAMERA_DATA, SOFTCREAM_INGRED_OUT_CNT);
        if (_failure is null) s_Item.Active = false;
        else
        {
            SendBagAway();
            MG_IngredMove.Entry(s_Drip, eINGRED_MOVE_MODE.OUT)!.SetAutoKill();
        }

        s_IngredMove =
            MG_IngredMove.Entry(s_Corn, eINGRED_MOVE_MODE.OUT, _failure is null ? p_IngredMoveEffctData : null);
        s_MoveFlag = INGRED_OUT;
    }

    void BringNext()
    {
        s_IngredMove!.Release();
        _others.Show(s_ClearNum);
        s_Layers.ForEach(layer => layer.Destroy());
        s_Layers.Clear();
        s_Drip.Scaled(0);
        s_Item.Active = false;
        s_Corn.LocalPosition = Vector3.Zero;
        s_IngredMove = MG_IngredMove.Entry(s_Corn, eINGRED_MOVE_MODE.IN);
        _failure = null;
        s_MoveFlag = INGRED_NEXT_IN;
    }

    void BringSqueezerBack()
    {
        s_IngredMove!.Release();
        ChangeFilling();
        BringSqueezer();
    }

    /// <summary>The colours take turns, but only with the servings that succeed.</summary>
    void ChangeFilling()
    {
        int filling = s_IngredData.FillingOf(s_ClearNum);
        s_Item.GetInTree<tool_sibori_04_00>(includeInactive: true)!.SetTexture(filling);
        qzModel_Material.SetColor_AllRendersEx(s_Drip, PropTemplates.PipingFillings[filling].Darker(0.1f));
        s_Filling = PropTemplates.PipingFillings[filling];
    }

    Vector3 SeenLocator
    {
        get
        {
            var flatCamera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);
            return qzModel_Matrix.Get_ScreenTranse(p_Camera, flatCamera, s_Locator.Position).WithZ(defineApl.Z_EFF);
        }
    }
}
