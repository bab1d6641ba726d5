using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.MiniGames.MG317;

// The swaying pie, and which pieces it catches.
sealed partial class MG317_Catch
{
    const int NORMAL_SCORE = 40, PLUS_SCORE = 10, CIRCLE_KIRA_NUM = 20;
    const int CHALLENGE_PLUS_TIME = 60;
    const float CHALLENGE_SCORE_TIME = 600, END_CAMERA_ANIM_CNT = 30, END_WAIT_CNT = 60;
    const float GOAL_MOVE_CNT = 240, DIV_X_GOAL = 25, DIV_Y_GOAL_JUNP = 2, DIV_GOAL_CHECK = 8, DIV_Y_2D_KIRA = 75;

    /// <summary>A jump seen from its click: it passes the pie's height, and comes down to it.</summary>
    const float PassingFrames = 12, LandingFrames = 53;

    /// <summary>How far the pie's middle may be from a piece that lands, before it gets there and after.</summary>
    const float MostAhead = 9, MostPast = 6;

    /// <summary>How far off it must be when a piece comes up.</summary>
    const float SafeDistance = 12;

    /// <summary>The guide needs so long to be seen.</summary>
    const float GuideFrames = 6;

    /// <summary>The guide shows when to click until so many pieces lie on the pie, and later to whoever rests.</summary>
    const int GuidedCatches = 3;

    static readonly Vector3 GOAL_END_POS = new(0, 17, 0);

    static readonly MOVE_CAMERA_PARA NEAR_CAMERA_DATA =
        new(83.2f, MG317_Scene.GamePlace + new Vector3(0, 22, 0), new(312.7f, 0, 0));

    float s_Cnt, s_GoalCnt, s_ScoreCnt, s_PreGoalX, _clickedAt;
    bool s_NotEndFlag;
    int s_ClearNum;
    task_ModelCircleJump s_JunpTask = null!;
    MOVE_MG317 s_MoveFlag;

    /// <summary>What the guide shows, until the pie is back in the middle.</summary>
    MG317_Catch_Ingred? _pointedAt;

    /// <summary>The time to click it has come, and perhaps gone.</summary>
    bool _wasRight;

    enum MOVE_MG317 { COMMAND, END_CAMERA_ANIM, END_WAIT, END }

    /// <summary>The pieces that the pie has caught.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => s_MoveFlag == MOVE_MG317.COMMAND ? s_NotEndFlag : s_MoveFlag != MOVE_MG317.END;

    public float PieX => s_GoalObj.Object.LocalPosition.X;

    /// <summary>The one right below the middle of the pie's way, next to the player.</summary>
    public MG317_Catch_Ingred MiddleCherry => s_IngredTask[^(START_SET_NUM_W / 2 + 1)]!;

    public Tip? Advice => s_MoveFlag != MOVE_MG317.COMMAND ? null : Tip.Jump;

    /// <summary>A piece that would land well on the pie if it were clicked now.</summary>
    public MG317_Catch_Ingred? Promising
    {
        get
        {
            foreach (var piece in s_IngredTask)
                if (piece is not null && WouldLand(piece, 0)) return piece;
            return null;
        }
    }

    protected override void Play()
    {
        s_NotEndFlag = false;
        s_ScoreCnt = Math.Min(s_ScoreCnt + qzSysDef.qzCOUNT_UP(), CHALLENGE_SCORE_TIME);
        if (IsChallenge && Array.TrueForAll(s_IngredTask, static piece => piece!.CheckOutWait()))
            foreach (var piece in s_IngredTask) piece!.SetOutStart();
        for (int i = 0; i < s_IngredTask.Length; i++)
            if (s_IngredTask[i] is { } piece) Watch(piece, i);
        Advance();
    }

    static float PieAt(float count) => P_X_GOAL + DIV_X_GOAL * Maths.Sin(360 * count / GOAL_MOVE_CNT);

    void Watch(MG317_Catch_Ingred piece, int number)
    {
        if (IsChallenge)
        {
            if (piece.CheckOutWait_One()) Score(piece);
            if (piece.CheckEnd())
            {
                piece.Release();
                SetOneIngred(number, growsIn: true);
                return;
            }
        }

        if (piece.TakeMiss())
        {
            task_ChallengeCombo.ResetComboNum();
            Caption.Say(piece.Mishap);
        }

        if (piece.CheckGoalIn()) Judge(piece);
        else if (piece.CheckJunpCommand())
        {
            s_YajiData.Change(INST_OUT);
            _clickedAt = Time.Now;
            piece.SetJunpStart();
        }

        s_NotEndFlag |= piece.CheckNowMove();
    }

    /// <summary>What lands too far behind the moving pie bounces off its rim.</summary>
    void Judge(MG317_Catch_Ingred piece)
    {
        float pieX = s_GoalObj.Object.LocalPosition.X, behind = piece.Object.LocalPosition.X - pieX;
        if (s_PreGoalX < pieX) behind = -behind;
        if (behind > DIV_GOAL_CHECK)
        {
            piece.SetNGBoundFunc();
            return;
        }

        piece.SetGoalFunc(s_GoalObj.GetLocatorPosObj(s_ClearNum % CLEAR_MAX), s_GoalObj.GetLocatorScale());
        s_ClearNum++;
    }

    void Score(MG317_Catch_Ingred piece)
    {
        MG_NumberScore.AddScore(task_ChallengeCombo.GetNowScore(NORMAL_SCORE, -1));
        task_ChallengeCombo.AddComboNum(in_GameHouseFlag: false);
        if (task_ChallengeCombo.GetNowCombo() > 1)
        {
            s_EffectTask.EntryPTLightEx(piece.Object);
            SoundManager.playSEone(SE.MENU_TOUCH);
            MoveClock.m_AddTime = CHALLENGE_PLUS_TIME;
        }

        MG_NumberScore.AddScore((int)((1 - s_ScoreCnt / CHALLENGE_SCORE_TIME) * PLUS_SCORE));
        s_ScoreCnt = 0;
    }

    void Advance()
    {
        switch (s_MoveFlag)
        {
            case MOVE_MG317.COMMAND:
                Sway();
                if (IsOver && !s_NotEndFlag) BringNearer();
                break;
            case MOVE_MG317.END_CAMERA_ANIM when s_JunpTask.IsEnd():
                s_JunpTask.Release();
                var seen = qzModel_Matrix.Get_ScreenTranse(s_GoalObj.Object);
                eff_PT_CircleKira.Entry(
                    s_KiraParticle, seen.X, seen.Y + DIV_Y_2D_KIRA, END_KIRA_H, END_KIRA_W, END_WAIT_CNT, CIRCLE_KIRA_NUM);
                (s_Cnt, s_MoveFlag) = (0, MOVE_MG317.END_WAIT);
                break;
            case MOVE_MG317.END_WAIT when FrameCounter.Reaches(ref s_Cnt, END_WAIT_CNT): s_MoveFlag = MOVE_MG317.END; break;
        }
    }

    void Sway()
    {
        s_GoalCnt = (s_GoalCnt + qzSysDef.qzCOUNT_UP()) % GOAL_MOVE_CNT;
        var pie = s_GoalObj.Object;
        s_PreGoalX = pie.LocalPosition.X;
        pie.LocalPosition = pie.LocalPosition.WithX(PieAt(s_GoalCnt));
        Guide();
    }

    /// <summary>
    /// On each way of the pie to a side it points at the outermost piece there: palely at first, and plainly for as long as it is
    /// right to click it. The next ones would be right later, but nobody can follow so fast.
    /// </summary>
    void Guide()
    {
        float pieX = s_GoalObj.Object.LocalPosition.X;
        if (s_PreGoalX * pieX <= 0)
        {
            bool isWanted = s_ClearNum < GuidedCatches || Time.Now - _clickedAt > MG_Line.INST_WAIT_FRM;
            (_pointedAt, _wasRight) = (isWanted ? FindOutermost(pieX) : null, false);
            if (_pointedAt != null) s_YajiData.Line_MdlPos(_pointedAt.p_RotCenterObj, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        }

        bool isRight = !s_NotEndFlag && _pointedAt != null && WouldLand(_pointedAt, GuideFrames);
        _wasRight |= isRight || s_NotEndFlag;
        s_YajiData.Change(isRight ? INST_IN : _wasRight || _pointedAt == null ? INST_OUT : INST_OUT_HALF);
    }

    /// <param name="side">The sign of its x.</param>
    MG317_Catch_Ingred? FindOutermost(float side)
    {
        MG317_Catch_Ingred? outermost = null;
        foreach (var piece in s_IngredTask)
        {
            if (piece is not { IsReady: true }) continue;
            if (outermost == null || side * (PlaceOf(piece) - PlaceOf(outermost)) > 0) outermost = piece;
        }
        return outermost;

        static float PlaceOf(MG317_Catch_Ingred piece) => piece.Object.LocalPosition.X;
    }

    /// <param name="frames">Until the click.</param>
    bool WouldLand(MG317_Catch_Ingred piece, float frames)
    {
        float click = s_GoalCnt + frames, x = piece.Object.LocalPosition.X, landing = PieAt(click + LandingFrames);
        float past = (landing - x) * MathF.Sign(landing - PieAt(click + LandingFrames - 1));
        return piece.IsReady && past is > -MostAhead and < MostPast && MathF.Abs(PieAt(click + PassingFrames) - x) > SafeDistance;
    }

    void BringNearer()
    {
        s_YajiData.Change(INST_OUT);
        qzMoveCamera.Entry_Kill(SceneCameras.Main, NEAR_CAMERA_DATA, END_CAMERA_ANIM_CNT);
        s_JunpTask = task_ModelCircleJump.Entry(s_GoalObj.Object, GOAL_END_POS, DIV_Y_GOAL_JUNP, END_CAMERA_ANIM_CNT)!;
        s_MoveFlag = MOVE_MG317.END_CAMERA_ANIM;
    }
}
