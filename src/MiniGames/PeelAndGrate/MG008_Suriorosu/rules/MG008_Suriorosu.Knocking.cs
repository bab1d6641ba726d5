using static Kelu.MiniGames.MG008.MG008_MOVE;

namespace Kelu.MiniGames.MG008;

// The frames of play, and knocking the plate down so that the gratings fall.
sealed partial class MG008_Suriorosu
{
    const float UP_ANIM_CNT = 20, OTOSI_ANIM_CNT = 5, END_WAIT_CNT = 60;
    const float OTOSI_COMMAND_ANGLE = 270, DIV_Y_FUTA_UP = 5;

    qzTouchCheck_Line? s_LineCommand;
    float s_UpAnimCntMax;
    int s_BeatPlayNum, s_BeatOnePlayNum;
    bool s_FirstActiveFlag;
    readonly HeldOn _heldOn = new();

    /// <summary>The plate is up and waits to be knocked down.</summary>
    public bool IsPlateUp => s_MoveFlag == OTOSI_COMMAND;

    /// <summary>What clings to the plate.</summary>
    SceneObject Gratings => s_FallIngredObj.GetInTree<MeshRenderer>(includeInactive: true)!.Object;

    public Tip? Advice => _heldOn.IsInVain(IsOnGrater && !s_TouchCommandFlag) ? Tip.LetGo : s_MoveFlag switch
    {
        SURI_COMMAND => s_FastNGCnt >= FAST_NG_ANIM_START_CNT ? Tip.Slower : Rubbing,
        RECOVERY when Lost is not null => Tip.Back,
        UP_ANIM or OTOSI_COMMAND or OTOSI_ANIM => s_BeatOnePlayNum > 0 ? Tip.KnockAgain : Tip.Knock,
        _ => null,
    };

    /// <summary>How to grate the food of this variant.</summary>
    public Tip Rubbing => (Tip)VariantUpTo(p_FileData.Length - 1);

    public override int Done => (int)s_AllCommandCnt;

    protected override int Goal => (int)s_AllCommandCntMax;

    protected override bool IsBusy => s_MoveFlag is not (SURI_COMMAND or OTOSI_COMMAND or END) && Lost is null;

    protected override void Play()
    {
        CalmDown();
        switch (s_MoveFlag)
        {
            case SURI_COMMAND: AwaitRubbing(); break;
            case RECOVERY when s_RescveryTask!.IsEnd(): TakeBack(); break;
            case RECOVERY_END when FrameCounter.Reaches(ref s_Cnt, RECOVERY_ANIM_CNT): BeginRubbing(); break;
            case UP_ANIM when MovePlate(s_UpAnimCntMax, 0, DIV_Y_FUTA_UP): AwaitKnock(); break;
            case OTOSI_COMMAND when s_LineCommand!.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND: Knock(); break;
            case OTOSI_ANIM when MovePlate(OTOSI_ANIM_CNT, DIV_Y_FUTA_UP, 0): EndKnock(); break;
            case LAST_KONA_FALL_ANIM when HasFallen(): EndPass(); break;
            case END_WAIT when FrameCounter.Reaches(ref s_Cnt, END_WAIT_CNT): s_MoveFlag = END; break;
        }

        if (s_FirstActiveFlag) Wind(s_ClearIngredObj, Progress);
        else if (Progress > 0) s_ClearIngredObj.Active = s_FirstActiveFlag = true;
    }

    void BeginRubbing()
    {
        s_Cnt = 0;
        s_MoveFlag = SURI_COMMAND;
    }

    /// <summary>Answers whether the plate has arrived.</summary>
    bool MovePlate(float frames, float from, float to)
    {
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), frames);
        _plate.Object.LocalPosition = new(0, float.Lerp(from, to, s_Cnt / frames), 0);
        if (s_Cnt < frames) return false;

        s_Cnt = 0;
        return true;
    }

    void AwaitKnock()
    {
        var place = _plate.GetOnPosObj();
        s_LineCommand = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(place, OTOSI_COMMAND_ANGLE, false);
        s_LineCommand.qzSetLineCommandTask_Camera(p_Camera);
        s_LineCommand.qzSetLineCommandYaji(s_YajiObj);
        s_YajiObj.Rot(new Vector3(90, 0, 0), eMATH_PLANE_DEF.eMATH_PLANE_NONE);
        s_MoveFlag = OTOSI_COMMAND;
    }

    void Knock()
    {
        s_LineCommand!.qzReleaseLineCommandTask();
        s_LineCommand = null;
        if (s_BeatOnePlayNum + 1 >= s_GameData.p_BeatOnePlayNum) qzMoveCamera.Entry_Kill(p_Camera, BASE_CAMERA, OTOSI_ANIM_CNT);
        s_MoveFlag = OTOSI_ANIM;
    }

    void EndKnock()
    {
        s_BeatOnePlayNum++;
        s_IngredObj.GetInTree<Jelly>()!.Slap(0.2f);
        s_ClearIngredObj.GetInTree<Jelly>()!.Slap(0.12f);
        Spray(p_Bits, eEFF_POWDER_TYPE._24_00, s_IngredObj, DIV_Z_TOBITIRI * Vector3.UnitZ);
        if (s_BeatOnePlayNum < s_GameData.p_BeatOnePlayNum)
        {
            SoundManager.playSE(SE.SE_ITAMERU_HERA);
            ShakeOff(1 - s_BeatOnePlayNum / (float)s_GameData.p_BeatOnePlayNum);
            s_UpAnimCntMax = OTOSI_ANIM_CNT;
            s_MoveFlag = UP_ANIM;
            return;
        }

        SoundManager.playSE(SE.SE_WD1_MG052_KUTTSUKERU);
        s_BeatOnePlayNum = 0;
        s_BeatPlayNum++;
        s_AllCommandCnt += ONE_BEAT_GAGE_MAX;
        p_MeterTask.Set((int)s_AllCommandCnt, 2);
        qzModelAnim_Mecanim.SetResume(func_SaveAnimID.GetObj(s_FallIngredObj)!.GetModelAnimator());
        s_MoveFlag = LAST_KONA_FALL_ANIM;
    }

    /// <summary>Some gratings fall off at once, and this share of them still clings to the plate.</summary>
    void ShakeOff(float left)
    {
        for (int i = -1; i <= 1; i++) Spray(p_Fall, eEFF_POWDER_TYPE._23_00, _plate.GetOnPosObj(), new(3 * i, 0, 0));
        Gratings.LocalScale = new(MathF.Cbrt(left));
    }

    bool HasFallen() => qzModelAnim_Mecanim.IsEnd(func_SaveAnimID.GetObj(s_FallIngredObj)!.GetModelAnimator(), 0);

    void EndPass()
    {
        Wind(s_FallIngredObj, 0);
        Gratings.LocalScale = Vector3.One;
        if (s_BeatPlayNum < s_GameData.p_BeatPlayNum)
        {
            s_CommandLength = 0;
            s_SaveCommandCnt = s_AllCommandCnt;
            BeginRubbing();
            return;
        }

        eff_PT_AreaKira.Entry(p_AreaKiraData, m_objMainParent2D, Vector3.Zero)!.SetExecute();
        s_MoveFlag = END_WAIT;
    }
}
