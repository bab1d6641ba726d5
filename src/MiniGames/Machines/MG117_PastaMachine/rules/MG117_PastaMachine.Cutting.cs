using static Kelu.MiniGames.MG117.MG117_MOVE;

namespace Kelu.MiniGames.MG117;

sealed partial class MG117_PastaMachine
{
    const float ONE_OK_ANIM_CNT = 20, CUT_END_CHECK_CNT = 60, NG_ANIM_CNT = 90, END_WAIT_CNT = 60;
    const float SCALE_MOVE_SIZE_SLOW = 0.005f, SCALE_MOVE_SIZE_FAST = 0.01f, OK_SIZE_SLOW = 0.05f, OK_SIZE_FAST = 0.12f;
    const float P_X_INGRED_START = -14, P_X_INGRED_OUT = -100, INGRED_OUT_SPD = -1, P_Y_2D_BONUS = 130;

    /// <summary>The frames that a swipe takes.</summary>
    const float FramesToSwipe = 20;

    const float PatienceFrames = 90;

    /// <summary>The last sheet stays on the board, so that the praise isn't for an empty one.</summary>
    const float LastSlideSeconds = 0.15f;

    int s_ClearNum, s_MoveSpdNum;
    float s_CutEndCheckCnt, _overFrames;
    bool _wasLong;
    MG117_PastaMachine_Ingred s_IngredTask = null!;
    qzTouchCheck_SideLine? s_CommandTask;

    /// <summary>From 0 at the slowest to 1 at the fastest.</summary>
    float Pace => s_MoveSpdNum / (float)SPD_MAX_NUM;

    /// <summary>By how much a sheet may be too short or too long. On easy always the most, for those who react slowly.</summary>
    float Tolerance =>
        keluGameInfo.GET_MG_RANK() == MG_RANK_DEF.EASY ? OK_SIZE_FAST : float.Lerp(OK_SIZE_SLOW, OK_SIZE_FAST, Pace);

    float Excess => s_IngredTask.GetNowSize() - p_IngredOKLen;

    bool IsRight => MathF.Abs(Excess) <= Tolerance;

    /// <summary>Nobody cut in time, and only a cut brings the next sheet.</summary>
    bool IsTooLate => CanCut && Excess > Tolerance;

    /// <summary>Who hasn't cut for so long doesn't know how to.</summary>
    bool IsStuck => _overFrames > PatienceFrames;

    /// <summary>A swipe that begins now is neither too early nor too late.</summary>
    bool IsTimeToSwipe =>
        IsStuck || MathF.Abs(Excess + FramesToSwipe * s_IngredTask.s_MoveSizeSpd) <= Tolerance;

    MG117_MOVE RunStep()
    {
        s_CutEndCheckCnt = Math.Max(s_CutEndCheckCnt - qzSysDef.qzCOUNT_UP(), 0);
        if (IsTooLate) _overFrames += qzSysDef.qzCOUNT_UP();
        return s_MoveFlag switch
        {
            COMMAND when s_CommandTask!.qzCheckSideLineCommand() == SIDE_LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND => Cut(),
            ONE_OK_ANIM when HasPassed(ONE_OK_ANIM_CNT) => CutAgain(),
            NG_ANIM when HasPassed(NG_ANIM_CNT) => GoOn(),
            END_WAIT when HasPassed(END_WAIT_CNT) => COMMAND,
            _ => s_MoveFlag,
        };
    }

    void BringSheet()
    {
        _overFrames = 0;
        s_IngredTask = MG117_PastaMachine_Ingred.SetInit(s_GameData.p_IngredData, p_ToolObj,
            new(P_X_INGRED_START, 0, 0), float.Lerp(SCALE_MOVE_SIZE_SLOW, SCALE_MOVE_SIZE_FAST, Pace));
    }

    void AskForCut()
    {
        var place = qzModel_Matrix.Get_ScreenTranse(s_CommandPosObj, bTouch: true);
        s_CommandTask =
            qzTouchCheck_SideLine.qzSetCheckSideLineCommandTask(Object, place.X, place.Y, 90, StartJustTouchFlag: false);
        s_CommandTask.CountsParts = true;
        s_CommandTask.qzSetSideLineCommandYaji(MG_LINE_PAT_NO.MG_LINE_PAT_HASEN_01, s_YajiData);
        s_YajiData.Line360_3D(s_CommandPosObj.Position, MG_LINE_PAT_NO.MG_LINE_PAT_HASEN_01, new(0, 90, 0));
    }

    MG117_MOVE Cut()
    {
        s_Cnt = 0;
        SoundManager.playSEone(SE.SE_SURIOROSU1);
        Knife.Play("Chop");
        var place = qzModel_Matrix.Get_ScreenTranse(s_CommandPosObj);
        eff_EF_Cut_00.SetInit_Kill(p_CutData, m_objMainParent2D, EF_CUT_PATTERN.NORMAL, place);
        bool isRight = IsRight;
        _wasLong = Excess > 0;
        s_IngredTask.SetOut(INGRED_OUT_SPD, P_X_INGRED_OUT, isCrumpled: !isRight);
        return isRight ? Praise() : Reject(place);
    }

    MG117_MOVE Praise()
    {
        var (row, column) = Math.DivRem(s_ClearNum++, 4);
        s_IngredTask.Object.Copy(_tray).At(7.2f * (column - 1.5f), LinedTray.Floor, 8 * row - 7.5f).Turned(0, 90, 0)
            .Scaled(0.4f * p_IngredOKLen, 0.4f, 0.4f);
        s_MoveSpdNum = Math.Min(s_MoveSpdNum + 1, SPD_MAX_NUM);
        MG_Count.plusMgCnt();
        eff_PT_ox.EntryEff_Heart(p_MaruData, p_EffectPosObj);
        if (s_ClearNum >= CLEAR_MAX)
        {
            After(LastSlideSeconds, s_IngredTask.SetStop);
            ClearAway();
            RunMachine(false);
            return END_WAIT;
        }

        s_CutEndCheckCnt = CUT_END_CHECK_CNT;
        BringSheet();
        return ONE_OK_ANIM;
    }

    MG117_MOVE Reject(Vector3 place)
    {
        RunMachine(false);
        eff_Gusha.Entry(p_GushaData, place);
        _GameMainCommon.SetBouns(_wasLong ? eMG_BONUS_PIC_TYPE._OSOI : eMG_BONUS_PIC_TYPE._HAYAI,
            eMG_BONUS_MODE._MODEL_ANIM_ONLY, new(0, P_Y_2D_BONUS, 0));
        s_MoveSpdNum = Math.Max(s_MoveSpdNum - 1, 0);
        return NG_ANIM;
    }

    MG117_MOVE CutAgain()
    {
        s_CommandTask!.qzCheckSideLineRestart();
        return COMMAND;
    }

    MG117_MOVE GoOn()
    {
        BringSheet();
        RunMachine(true);
        return CutAgain();
    }

    void ClearAway()
    {
        s_CommandTask?.qzReleaseSideLineCommandTask();
        s_CommandTask = null;
        foreach (var mark in s_GuideObj) mark.Object.Destroy();
    }

    void ShowLength()
    {
        bool grows = s_MoveFlag is COMMAND or ONE_OK_ANIM;
        float second = !grows ? 0 : IsRight ? 1 : Excess > 0 ? 2 : 0;
        foreach (var mark in s_GuideObj)
            if (mark != null) qzModelAnim_Mecanim.ChangeAnim_Second(mark.Object.GetInTree<Animator>()!, 0, 0, second);
    }
}
