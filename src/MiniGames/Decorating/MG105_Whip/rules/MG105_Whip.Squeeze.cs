using static Kelu.MiniGames.MG105.MG105_MOVE;

namespace Kelu.MiniGames.MG105;

// Cream flows for as long as the tool is held.
sealed partial class MG105_Whip
{
    /// <summary>Holding longer than this is enough, and as long as that is too much.</summary>
    public const float OK_COMMAND_CNT = 60, OVER_COMMAND_CNT = 120;

    /// <summary>How far the pastry's animation is by then, in seconds. Then it spills over.</summary>
    public const float INGRED_OK_ANIM_FRAME = 2.4f, INGRED_OUT_ANIM_FRAME = 2.5f;

    public const string PipeState = "Pipe";

    const float WAVE_DIV_MIN = 0.2f, ONE_WAVE_CNT = 10;
    const float WarningCnt = OK_COMMAND_CNT + (OVER_COMMAND_CNT - OK_COMMAND_CNT) / 3;

    PipingTool s_Tool = null!;
    task_ModelWarning? s_WaveTask;
    eff_Gusha? s_Mark;
    Vector3 s_NowCommandPos, s_NowItemPos;
    float s_StartY;

    /// <summary>How long the tool has been held, in frames.</summary>
    public float s_CommandCnt { get; private set; }

    Vector3 EffectPlace => Rides
        ? s_ItemObj.PointToWorld(new(0, 9, 0))
        : s_IngredObj[s_ClearNum]!.Position + Vector3.UnitY * s_BaseModelData.DIV_Y_EFFECT;

    void StartSqueeze()
    {
        s_CommandCnt = 0;
        s_StartY = s_ItemObj.LocalPosition.Y;
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        SoundManager.playSEone(CREAM_PLAY_SE, loop: true);
        s_Tool.Squeeze(true);
        s_MoveFlag = MOVE_COMMAND;
    }

    void Squeeze()
    {
        if (!qzInput.IsTpDat())
        {
            LetGo();
            return;
        }

        s_CommandCnt = Math.Min(s_CommandCnt + qzSysDef.qzCOUNT_UP(), OVER_COMMAND_CNT);
        if (s_CommandCnt >= OVER_COMMAND_CNT)
        {
            SpillOver();
            return;
        }

        if (s_CommandCnt <= OK_COMMAND_CNT)
        {
            float share = s_CommandCnt / OK_COMMAND_CNT;
            s_ItemObj.LocalPosition = s_ItemObj.LocalPosition.WithY(s_StartY + s_BaseModelData.p_ItemMoveY * share);
            PoseAt(INGRED_OK_ANIM_FRAME * share);
        }
        else
            PoseAt(float.Lerp(INGRED_OK_ANIM_FRAME, INGRED_OUT_ANIM_FRAME,
                (s_CommandCnt - OK_COMMAND_CNT) / (OVER_COMMAND_CNT - OK_COMMAND_CNT)));

        if (s_CommandCnt >= WarningCnt)
            s_WaveTask ??= task_ModelWarning.EntryPlay(s_ItemObj, new(WAVE_DIV_MIN, 0, 0), ONE_WAVE_CNT, eMODELWARNING_MODE.LOOP);
        if (Rides) setCameraFollow();
    }

    void SpillOver()
    {
        EndSqueeze();
        PoseAt(INGRED_OUT_ANIM_FRAME);
        s_IngredObj[s_ClearNum]!.Get<Animator>()!.Speed = 1;
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_BECHA);
        Reject();
    }

    void LetGo()
    {
        EndSqueeze();
        if (s_CommandCnt <= OK_COMMAND_CNT)
        {
            SetEndItemMove();
            Reject();
            return;
        }

        var mark = EffectPlace;
        s_ClearNum++;
        if (s_ClearNum == CLEAR_MAX)
        {
            StepBack();
            s_MoveFlag = END_CAMERA_ANIM;
            return;
        }

        SetEndItemMove();
        MG_Count.plusMgCnt();
        float rise = Rides ? 0 : s_BaseModelData.DIV_OK_EFFECT;
        eff_PT_ox.EntryEff_Heart(p_MaruData, Seen(mark) + new Vector3(0, rise, 0));
        s_MoveFlag = OK_ANIM;
    }

    void EndSqueeze()
    {
        StopFlow();
        if (Rides) DropGuide();
    }

    void StopFlow()
    {
        s_Cnt = 0;
        s_WaveTask?.Release(in_bKill: true);
        s_WaveTask = null;
        SoundManager.stopSE(CREAM_PLAY_SE);
        s_Tool.Squeeze(false);
    }

    void Reject()
    {
        s_Mark = eff_Gusha.Entry(p_GushaData, Seen(EffectPlace));
        s_MoveFlag = NG_ANIM;
    }

    void SetEndItemMove() => Jump(
        s_ItemObj.LocalPosition.WithY(s_StartY + s_BaseModelData.p_ItemMoveY + DIV_Y_ITEM_END_ANIM), ITEM_UP_CNT, height: 0);

    Vector3 Seen(Vector3 place)
    {
        var flatCamera = qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM);
        return qzModel_Matrix.Get_ScreenTranse(p_Camera, flatCamera, place).WithZ(defineApl.Z_EFF);
    }

    void PoseAt(float seconds)
    {
        var animator = s_IngredObj[s_ClearNum]!.Get<Animator>()!;
        animator.Speed = 0;
        animator.Play(PipeState, start: seconds / PipedFood.Seconds);
    }
}
