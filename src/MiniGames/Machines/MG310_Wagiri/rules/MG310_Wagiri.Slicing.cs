/*
 * Runs the lid as a state machine: Play stores what RunStep returns in s_MoveFlag each frame. A
 * press goes through DOWN_ANIM to Slice, which leads to OK_WAIT after a cut or else to UP_ANIM,
 * and both end in AwaitPress. SetNGFunc comes after RunStep in the same frame and overrides its
 * state with NG_WAIT.
 */
using static Kelu.MiniGames.MG310.MG310_MOVE;

namespace Kelu.MiniGames.MG310;

// The press of the lid, and what comes of it.
sealed partial class MG310_Wagiri
{
    const float OK_WAIT_CNT = 30, NG_WAIT_CNT = 90, WAGIRI_WAVE_CAMERA_CNT = 20, CAMERA_WAVE_RATIO = 0.96f;

    int s_ClearNum, s_SpdNum;
    float s_Cnt;
    MG310_INGRED_KIND _squashed;
    qzMoveCamera? s_CameraTask;

    MG310_MOVE RunStep() => s_MoveFlag switch
    {
        COMMAND when s_LineCommand.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND => Press(),
        DOWN_ANIM when s_ToolTask.CheckDownAnimEnd() => Slice(),
        UP_ANIM when s_ToolTask.CheckStop() => AwaitPress(),
        OK_WAIT when HasPassed(OK_WAIT_CNT) => TakeAway(),
        NG_WAIT when HasPassed(NG_WAIT_CNT) => Recover(),
        _ => s_MoveFlag,
    };

    bool HasPassed(float frames)
    {
        if ((s_Cnt += qzSysDef.qzCOUNT_UP()) < frames) return false;
        s_Cnt = 0;
        return true;
    }

    MG310_MOVE AwaitPress()
    {
        s_LineCommand.qzCheckLineRestart();
        return COMMAND;
    }

    MG310_MOVE Press()
    {
        SoundManager.playSE(SE.SE_TAIYAKI_FUTA_TOJIRU);
        s_ToolTask.SetDownAnim();
        // Stops its waiting time, or it could leave while the lid is still on the way down, and
        // Slice would find nothing to cut.
        if (Dropped is { IsWaiting: true } held) held.SetNotOut();
        return DOWN_ANIM;
    }

    MG310_MOVE Slice()
    {
        s_ToolTask.SetUpAnim();
        if (Dropped is not { IsWaiting: true, s_KindNo: MG310_INGRED_KIND.OK } food) return UP_ANIM;

        MG_Count.plusMgCnt();
        Served[s_ClearNum++].Active = true;
        s_SpdNum = Math.Min(s_ClearNum, SPD_MAX_NUM);
        food.SetOKAnim();
        eff_PT_ox.EntryEff_Heart(p_MaruData, food.Object);
        return OK_WAIT;
    }

    MG310_MOVE TakeAway()
    {
        if (s_ClearNum < CLEAR_MAX) s_IngredTask!.SetOutAnim();
        return AwaitPress();
    }

    MG310_MOVE Recover()
    {
        s_CameraTask?.Release();
        s_CameraTask = null;
        return AwaitPress();
    }

    /// <summary>The lid has hit what it shouldn't.</summary>
    void SetNGFunc()
    {
        // One step slower, but just until the next cut, which sets the pace from s_ClearNum again:
        // after four cuts a mistake gives 3, and the fifth cut gives 5.
        s_SpdNum = Math.Max(s_SpdNum - 1, 0);
        (_squashed, _isLate) = (s_IngredTask!.s_KindNo, false);
        eff_Gusha.Entry(p_GushaData, qzModel_Matrix.Get_ScreenTranse(s_IngredTask.Object));
        SoundManager.playSE(SE.SE_EVENT_KOROBU_2);
        s_CameraTask?.Release();
        s_CameraTask = qzMoveCamera.Entry_Shake_DivRatio(SceneCameras.Main, CAMERA_WAVE_RATIO, WAGIRI_WAVE_CAMERA_CNT, 1);
        s_IngredTask.SetNGAnim();
        // Its s_HitFlag stays true, so if it were kept, Play would come here again in the next
        // frame. It flies off and destroys itself.
        s_IngredTask = null;
        // A lid that is already on its way up is left alone.
        if (s_ToolTask.CheckDownAnim() || s_ToolTask.CheckDownAnimEnd()) s_ToolTask.SetUpAnim_PreCancel();
        (s_Cnt, s_MoveFlag) = (0, NG_WAIT);
    }
}
