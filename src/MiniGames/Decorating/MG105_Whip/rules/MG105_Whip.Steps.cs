using static Kelu.MiniGames.MG105.MG105_MOVE;

namespace Kelu.MiniGames.MG105;

// The way from pastry to pastry.
sealed partial class MG105_Whip
{
    protected override void Play()
    {
        switch (s_MoveFlag)
        {
            case START_CAMERA_ANIM when Passed(PRE_ANIM_CNT): Begin(); break;
            case TOUCH_COMMAND when qzCommon.chkTPcellHeld(s_ItemObj): StartSqueeze(); break;
            case MOVE_COMMAND: Squeeze(); break;
            case NG_ANIM when Passed(NG_ANIM_CNT) || qzInput.IsTpDatJust(): TakeAway(); break;
            case RETRY_ANIM: Vanish(); break;
            case OK_ANIM when Passed(OK_ANIM_CNT): MoveOn(); break;
            case NEXT_POINT_MOVE when Passed(NEXT_POINT_MOVE_CNT): Invite(isRetry: false); break;
            case END_CAMERA_ANIM when Passed(END_CAMERA_ANIM_CNT): DropToppings(); break;
            case END_FUNC when s_FallIngredTask!.CheckEnd(): CountLast(); break;
            case END_WAIT when Passed(END_WAIT_CNT): s_MoveFlag = END; break;
        }
    }

    bool Passed(float frames) => FrameCounter.Reaches(ref s_Cnt, frames);

    void Begin()
    {
        s_ItemMove!.Release();
        s_ItemObj.LocalPosition = s_NowItemPos;
        if (!Rides) SetIngred(0);
        s_YajiData.Line360_MdlFollow_3D(s_Tool.TouchYajiPos, MG_LINE_PAT_NO.MG_LINE_PAT_PRESS, new(90, 0, 0));
        Invite(isRetry: false);
    }

    /// <summary>The dispenser, which is heavier, only clanks when it comes back for another try.</summary>
    void Invite(bool isRetry)
    {
        if (isRetry || !s_BaseModelData.p_UseKonatsugiFlag) SoundManager.playSEone(SE.SE_WD1_KYOTSU_SCROLL_IDO);
        s_MoveFlag = TOUCH_COMMAND;
    }

    /// <summary>Creates the pastry of a place, with nothing on it yet.</summary>
    void SetIngred(int n)
    {
        s_NowCommandPos = s_BaseModelData.GetIngredPos(n);
        s_NowItemPos = GetItemPos(n);
        var pastry = s_BaseModelData.p_IngredData.Copy(s_BaseModelObj).At(s_BaseModelData.GetIngredPos(n));
        s_IngredObj[n] = pastry;
        if (s_BaseModelData.Colors is { Length: > 0 } colors) Tint(pastry, colors[n % COLOR_TYPE_NUM]);
        PoseAt(0);
        if (Rides) Mount(pastry, n);
    }

    /// <summary>A tool that rides along is placed on the pastry itself.</summary>
    Vector3 GetItemPos(int n) =>
        Rides ? s_BaseModelData.p_ItemStartDivPos : s_BaseModelData.GetIngredPos(n) + s_BaseModelData.p_ItemStartDivPos;

    void SetPointCamera(float frames)
    {
        var near = NEAR_BASE_CAMERA_DATA[s_BaseModelData.p_NearCameraTblNo];
        var place = s_NowCommandPos + Vector3.UnitY * s_BaseModelData.p_DivCameraY;
        if (Rides) place = new(s_LocateIngredPos.X, place.Y, place.Z + F_POS_CAMERA_Z);
        qzMoveCamera.Entry_Kill(p_Camera, near.m_fDistance, place, near.m_Vec3Rot, frames);
    }

    /// <summary>Who presses again needn't wait, so whatever still goes on ends here.</summary>
    void TakeAway()
    {
        s_Cnt = 0;
        if (s_Mark != null) s_Mark.Release();
        if (s_MoveTask != null) s_MoveTask.Release();
        Jump(Rides ? Dismount() : s_NowItemPos, RETRY_ANIM_CNT);
        s_MoveFlag = RETRY_ANIM;
    }

    void Vanish()
    {
        var pastry = s_IngredObj[s_ClearNum]!;
        if (!Passed(RETRY_ANIM_CNT))
        {
            pastry.Scaled(1 - s_Cnt / RETRY_ANIM_CNT);
            return;
        }

        pastry.Destroy();
        SetIngred(s_ClearNum);
        if (Rides) s_ItemObj.LocalPosition = s_NowItemPos;
        Invite(isRetry: true);
    }

    void MoveOn()
    {
        SetIngred(s_ClearNum);
        PaintTool();
        Jump(s_NowItemPos, NEXT_POINT_MOVE_CNT);
        SetPointCamera(NEXT_POINT_MOVE_CNT);
        SoundManager.playSEone(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        s_MoveFlag = NEXT_POINT_MOVE;
    }

    void Jump(Vector3 place, float frames, float height = DIV_Y_ITEM_MOVE) => s_MoveTask = task_ModelCircleJump.Entry(
        s_ItemObj, place, height, frames, in_bAutoRelease: true);

    /// <summary>The whole tray is to be seen, without the tool.</summary>
    void StepBack()
    {
        qzMoveCamera.Entry_Kill(p_Camera, END_CAMERA_DATA[s_BaseModelData.p_EndCameraTblNo], END_CAMERA_ANIM_CNT);
        MG_IngredMove.Entry(s_ItemObj, eINGRED_MOVE_MODE.OUT, null, OUT_WIDTH, OUT_HEIGHT, OUT_CNT);
    }

    void DropToppings()
    {
        if (s_BaseModelData.p_FallIngredData is not { } topping)
        {
            CountLast();
            return;
        }

        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        foreach (var pastry in s_IngredObj) s_FallIngredTask = MG105_Whip_FallIngred.SetInit(topping, pastry!);
        s_MoveFlag = END_FUNC;
    }

    void CountLast()
    {
        MG_Count.plusMgCnt();
        eff_PT_CircleKira.Entry(p_KiraParticle, 0, 0, END_KIRA_H, END_KIRA_W, END_WAIT_CNT, END_KIRA_NUM).SetDispFace();
        s_MoveFlag = END_WAIT;
    }

    void PaintTool()
    {
        if (s_BaseModelData.Colors is { Length: > 0 } colors) s_Tool.Paint(colors[s_ClearNum % COLOR_TYPE_NUM]);
    }

    static void Tint(SceneObject model, Color color) => qzModel_Material.SetColor_AllRendersEx(model, color);
}
