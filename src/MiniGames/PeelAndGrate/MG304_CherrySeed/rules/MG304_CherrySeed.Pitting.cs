using static Kelu.MiniGames.MG304.CHERRY_SEED_TAKE_INGRED_MOVE_TYPE;

namespace Kelu.MiniGames.MG304;

// Play: one cherry after another, the faster the more are done.
sealed partial class MG304_CherrySeed
{
    const int NORMAL_SCORE = 50, PLUS_SCORE = 20, INGRED_MAX = 10;

    /// <summary>Nine middle and low flights in any order, then a high one.</summary>
    const int MidsInARound = 3, LowsInARound = 6;

    /// <summary>What the flights lose of their length from the first level to the last but one.</summary>
    const float TimeRatioDrop = 0.4f;

    /// <summary>Around the pitter's middle, where a cherry can be stoned.</summary>
    const float DIV_CHERRY_SEED_TAKE_COMMAND_CHECK = 2, DIV_CHERRY_SEED_TAKE_COMMAND_CHECK_X = 1;

    /// <summary>From so far before it on, a cherry is in the way of the plunger.</summary>
    const float DIV_X_CHERRY_SEED_TAKE_ITEM_HIT = 2;

    /// <summary>Who clicks within this time of a cherry that got through was too late for it.</summary>
    const float LateSeconds = 0.5f;

    const float CHALLENGE_SCORE_TIME = 600;
    const float CHERRY_SEED_TAKE_LAST_CAMERA_CNT = 30, CHERRY_SEED_TAKE_END_WAIT_CNT = 60;
    const SE TossSound = SE.SE_KYOTSU_TOBUOTO_HANYOU, PressSound = SE.SE_WD1_KYOTSU_HAMARU;

    static readonly Vector3 YAJI_OFS = new(0, -45, 0);

    static readonly MOVE_CAMERA_PARA NEAR_CAMERA_DATA =
        new(39.55f, MG304_Scene.GamePlace + new Vector3(-5, 17, 0), new(342, 20, 0));

    readonly List<MG304_CherrySeed_Ingred> s_IngredTask = [];
    int s_ClearCnt, s_PreCommandIngredNum, s_LevelNo, s_LowInNum, s_MidInNum;
    float s_Cnt, s_ScoreCnt, _missedAt;
    MOVE_CHERRY_SEED_TAKE s_MoveFlag;

    /// <summary>The pitter has snapped at nothing while a cherry was on its way.</summary>
    bool _wasHasty;

    enum MOVE_CHERRY_SEED_TAKE { COMMAND, COMMAND_ANIM, LAST_CAMERA, END_WAIT, END }

    public Tip? Advice => s_MoveFlag > MOVE_CHERRY_SEED_TAKE.COMMAND_ANIM ? null : Tip.Press;

    /// <summary>The cherries that were stoned.</summary>
    public override int Done => s_ClearCnt;

    protected override int Goal => CHERRY_SEED_TAKE_PLAY_MAX;

    protected override bool IsBusy => s_MoveFlag switch
    {
        MOVE_CHERRY_SEED_TAKE.COMMAND => s_IngredTask.Count > 0,
        MOVE_CHERRY_SEED_TAKE.END => false,
        _ => true,
    };

    /// <summary>What is clicked.</summary>
    public SceneObject Pitter => _pitter;

    /// <summary>The cherry on its way into the pitter.</summary>
    public MG304_CherrySeed_Ingred? Coming =>
        s_MoveFlag == MOVE_CHERRY_SEED_TAKE.COMMAND ? s_IngredTask.Find(one => one.IsComing) : null;

    public bool CheckGameEnd() => IsOver;

    /// <summary>A cherry is tossed.</summary>
    public void IngredStartFunc()
    {
        _wasHasty = false;
        _hand.Get<Animator>()!.Play(TossingHand.Toss);
        SoundManager.playSE(TossSound);
    }

    /// <summary>The next one may come.</summary>
    public void SetMinusPreCommandIngredNum() => s_PreCommandIngredNum = Math.Max(s_PreCommandIngredNum - 1, 0);

    /// <summary>
    /// A cherry got through the pitter with its stone. Who has stoned none yet goes on reading what to do, until he clicks at the
    /// wrong moment.
    /// </summary>
    public void Miss()
    {
        _missedAt = Time.Now;
        if (Done > 0 || _wasHasty) Caption.Say(_wasHasty ? Tip.Early : Tip.Missed);
    }

    protected override void Play()
    {
        if (s_PreCommandIngredNum < 1 && !IsOver && !HasTimeRunOut) Launch(isFirst: false);
        for (int i = s_IngredTask.Count - 1; i >= 0; i--) Watch(s_IngredTask[i]);
        Advance();
    }

    void Launch(bool isFirst)
    {
        if (s_IngredTask.Count == INGRED_MAX) return;

        var kind = DrawFlight();
        var flight = CherrySeedTakeDataTbl[(int)kind];
        float frames = (1 - TimeRatioDrop * s_LevelNo / (CHERRY_SEED_TAKE_PLAY_MAX - 1)) * flight.MoveCnt;
        s_IngredTask.Add(MG304_CherrySeed_Ingred.SetInit(p_IngredData, this, isFirst, flight, frames));
        s_PreCommandIngredNum++;
    }

    CHERRY_SEED_TAKE_INGRED_MOVE_TYPE DrawFlight()
    {
        if (s_MidInNum + s_LowInNum >= MidsInARound + LowsInARound)
        {
            s_MidInNum = s_LowInNum = 0;
            return HIGH;
        }

        bool isMid = s_MidInNum < MidsInARound && (s_LowInNum >= LowsInARound || qzRand.qzGetRand(2) == 0);
        if (isMid) s_MidInNum++;
        else s_LowInNum++;
        return isMid ? MID : LOW;
    }

    void Watch(MG304_CherrySeed_Ingred cherry)
    {
        if (cherry.HasLeft || cherry.IsAtRest)
        {
            s_IngredTask.Remove(cherry);
            if (cherry.HasLeft) cherry.Release();
            return;
        }

        cherry.IsHeld = IsOver;
        if (cherry.CheckSeedStart()) s_LevelNo = Math.Min(CHERRY_SEED_TAKE_PLAY_MAX, s_ClearCnt);
        if (s_MoveFlag != MOVE_CHERRY_SEED_TAKE.COMMAND_ANIM || cherry.CheckIngredCommand()) return;

        if (cherry.IsInPitter) Stone(cherry);
        else if (CheckIngredHit(cherry)) KnockBack(cherry);
    }

    public static bool CheckIngredIn(Vector3 place) =>
        new Vector2(place.X - P_X_CHERRY_SEED_TAKE_ITEM, place.Y - P_Y_CHERRY_SEED_TAKE_ITEM).Length()
            <= DIV_CHERRY_SEED_TAKE_COMMAND_CHECK
        && place.X <= P_X_CHERRY_SEED_TAKE_ITEM + DIV_CHERRY_SEED_TAKE_COMMAND_CHECK_X;

    /// <summary>It is already below the plunger, but not in the pitter.</summary>
    bool CheckIngredHit(MG304_CherrySeed_Ingred cherry)
    {
        var place = cherry.Object.LocalPosition;
        return cherry.IsComing && place.X <= P_X_CHERRY_SEED_TAKE_ITEM + DIV_X_CHERRY_SEED_TAKE_ITEM_HIT
            && place.Y <= Object.PointFromWorld(s_ToolTask.GetYajiObj().Position).Y;
    }

    void Stone(MG304_CherrySeed_Ingred cherry)
    {
        s_ClearCnt++;
        bool isInTime = cherry.CheckNowMoveFirst();
        cherry.SetCommand();
        if (isInTime)
        {
            MG_NumberScore.AddScore(task_ChallengeCombo.GetNowScore(NORMAL_SCORE, -1));
            task_ChallengeCombo.AddComboNum(in_GameHouseFlag: false);
            MoveClock.m_AddTime = s_ChallengePlusTime;
            s_EffectTask?.EntryPTLightEx(cherry.Object);
        }
        else
        {
            task_ChallengeCombo.ResetComboNum();
            MG_NumberScore.AddScore(NORMAL_SCORE);
            Caption.ReportSuccess();
        }

        MG_NumberScore.AddScore((int)((1 - s_ScoreCnt / CHALLENGE_SCORE_TIME) * PLUS_SCORE));
        s_ScoreCnt = 0;
    }

    void KnockBack(MG304_CherrySeed_Ingred cherry)
    {
        cherry.SetNGHitFunc();
        s_LevelNo = Math.Max(s_LevelNo - 1, 0);
        task_ChallengeCombo.ResetComboNum();
        Caption.Say(Tip.Early);
    }

    void Advance()
    {
        switch (s_MoveFlag)
        {
            case MOVE_CHERRY_SEED_TAKE.COMMAND: AwaitPress(); break;
            case MOVE_CHERRY_SEED_TAKE.COMMAND_ANIM when CherryPitter.HasRisen(_pitter): EndPress(); break;
            case MOVE_CHERRY_SEED_TAKE.LAST_CAMERA when FrameCounter.Reaches(ref s_Cnt, CHERRY_SEED_TAKE_LAST_CAMERA_CNT):
                eff_PT_AreaKira.Entry(p_AreaKiraData, m_objMainParent2D, Vector3.Zero)?.SetExecute();
                (s_Cnt, s_MoveFlag) = (0, MOVE_CHERRY_SEED_TAKE.END_WAIT);
                break;
            case MOVE_CHERRY_SEED_TAKE.END_WAIT when FrameCounter.Reaches(ref s_Cnt, CHERRY_SEED_TAKE_END_WAIT_CNT):
                s_MoveFlag = MOVE_CHERRY_SEED_TAKE.END;
                break;
        }
    }

    void AwaitPress()
    {
        if (HasTimeRunOut && s_IngredTask.Count == 0) return;

        s_ScoreCnt = Math.Min(s_ScoreCnt + qzSysDef.qzCOUNT_UP(), CHALLENGE_SCORE_TIME);
        if (!IsPressed()) return;

        if (Coming is { IsExpected: true }) _wasHasty = true;
        else if (Done == 0 && Time.Now < _missedAt + LateSeconds) Caption.Mention(Tip.Missed);
        CherryPitter.Press(_pitter);
        SoundManager.playSE(PressSound);
        s_MoveFlag = MOVE_CHERRY_SEED_TAKE.COMMAND_ANIM;
    }

    /// <summary>Also when the time is up, for the cherries that are on their way.</summary>
    bool IsPressed()
    {
        var touch = qzInput.GetTpDatJust_NotPauseCheck();
        return touch.m_bTouchOn && !qzSystem.s_bStopGame
            && qzCommon.chkPointCellIn(touch.m_vec3Touch, _pitter, SceneCameras.Main, MGMULTI_NO_DEF.MAX);
    }

    void EndPress()
    {
        s_Cnt = 0;
        s_MoveFlag = MOVE_CHERRY_SEED_TAKE.COMMAND;
        if (!IsOver) return;

        CherryPitter.Rejoice(_pitter);
        qzMoveCamera.Entry_Kill(SceneCameras.Main, NEAR_CAMERA_DATA, CHERRY_SEED_TAKE_LAST_CAMERA_CNT);
        s_MoveFlag = MOVE_CHERRY_SEED_TAKE.LAST_CAMERA;
    }
}
