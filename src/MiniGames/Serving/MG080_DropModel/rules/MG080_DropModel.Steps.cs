/*
 * Takes each pudding through its turn as a state machine: Play, or PreMainFunc before play begins,
 * runs the method for s_MoveFlag and stores the step it returns. TakeFlick puts the kind of flick
 * in s_SpdTblNo, which steers the rest of the turn. A slow flick swings, wobbles and returns to
 * COMMAND with the same pudding. The others let the pudding fall, and unless the game ends, the
 * table is cleared and a new dish and mould arrive. The timed steps share s_Cnt, which Enter sets
 * to zero on the way into a new step.
 */
using static Kelu.Game.eINGRED_MOVE_MODE;
using static Kelu.MiniGames.MG080.DROP_MODEL_COMMAND_SPD_;
using static Kelu.MiniGames.MG080.MOVE_DROP_MODEL_;

namespace Kelu.MiniGames.MG080;

/// <summary>"Item" is the mould, "main" what is in it.</summary>
enum MOVE_DROP_MODEL_
{
    /// <summary>
    /// COMMAND must stay first: its value 0 is what s_MoveFlag holds at the start, and PreMainFunc
    /// tests for it to bring in the first dish.
    /// </summary>
    COMMAND, SWING_ANIM, SLOW_ANIM, SLOW_RETURN_ANIM, FALL_ANIM, BUTTOBI_ANIM, BUTTOBI_END_WAIT, BUTTOBI_RETURN_CAMERA, HIT_ANIM,
    END_WAIT, OUT_ITEM_WAIT, OUT_MOVE, NEXT_IN_MAIN_WAIT, NEXT_IN_MOVE, END,
}

// The way of one pudding, from the flick to the next one's arrival.
sealed partial class MG080_DropModel
{
    const int NORMAL_SCORE = 340, PLUS_SCORE = 100, CHALLENGE_PLUS_TIME = 270;
    const float CHALLENGE_SCORE_TIME = 600;
    const float DROP_MODEL_SLOW_ANIM_CNT = 30, DROP_MODEL_END_WAIT = 60;
    const float DROP_MODEL_BUTTOBI_ANIM_CNT = 60, DROP_MODEL_BUTTOBI_ANIM_ALL_CNT = 96, DROP_MODEL_BUTTOBI_CAMERA_END_CNT = 50;
    const float DROP_MODEL_BUTTOBI_RETURN_CNT = 20, DROP_MODEL_NEXT_IN_CAMERA_CNT = 30, DROP_MODEL_NEXT_IN_MAIN_WAIT_CNT = 4;
    const float DIV_X_DROP_MODEL_BUTTOBI = 25, DIV_Y_DROP_MODEL_BUTTOBI = 20, DROP_MODEL_BUTTOBI_R = -10;
    const float DIV_Y_2D_DROP_MODEL_END_EFFECT = -34;

    /// <summary>The share of its swing by which a finger can pull the mould.</summary>
    const float MostPulled = 0.15f;

    /// <summary>Beside the pudding, which is to be seen.</summary>
    const float PraiseX = -300;

    MOVE_DROP_MODEL_ s_MoveFlag;
    /// <summary>
    /// Holds the kind of the last flick until the next one, even while a new mould arrives, so that
    /// Advice can go on telling the mistake. It starts as GOOD, which stands for no mistake.
    /// </summary>
    DROP_MODEL_COMMAND_SPD_ s_SpdTblNo = GOOD;
    /// <summary>
    /// s_Cnt belongs to the current step. s_ScoreCnt runs on through failed flicks and goes back to
    /// zero only when a pudding lands whole.
    /// </summary>
    float s_Cnt, s_ScoreCnt;
    Vector3 _swingsFrom;
    qzTouchCheck_SpdLine s_TouchCommandTask = null!;
    qzMoveCamera? s_CameraTask;
    /// <summary>
    /// OUT_MOVE waits for s_IngredMove alone, which is the dish's move, or the mould's after a
    /// flight. NEXT_IN_MOVE waits for s_ItemMove.
    /// </summary>
    MG_IngredMove? s_IngredMove, s_ItemMove;

    int s_ClearCnt;

    /// <summary>Puddings that landed whole.</summary>
    public override int Done => s_ClearCnt;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => s_MoveFlag is not (COMMAND or END);

    public bool IsWaitingForFlick => s_MoveFlag == COMMAND;

    /// <summary>A mistake is told until the next flick. Whoever has found the right speed is not spurred on any more.</summary>
    public Tip? Advice => s_SpdTblNo switch
    {
        _ when s_MoveFlag == SWING_ANIM => null,
        _ when s_MoveFlag == COMMAND && (Done > 0 || s_SpdTblNo != GOOD) && s_TouchCommandTask.WentAstray => Tip.Flick,
        SLOW => Tip.TooSlow,
        FAST => Tip.TooFast,
        BUTTOBI_FAST => Tip.MuchTooFast,
        _ => s_MoveFlag == COMMAND && Done == 0 ? Tip.Flick : null,
    };

    /// <summary>
    /// A flick that cuts a slow swing short is checked twice in one step, by HasFlickedAgain and
    /// then by TakeFlick, which relies on getting the same answer again.
    /// </summary>
    bool IsFlicked => s_TouchCommandTask.qzCheckLineCommand() == SPD_LINE_MOVE_FLAG_.SPD_LINE_MOVE_FLAG_COMMAND;

    DROP_MODEL_COMMAND_SPD_ FlickSpeed => DROP_MODEL_SPD_TBL.GetDropModel_TblNo(s_TouchCommandTask.GetCommandSpd_Mouse());

    DROP_MODEL_SPD_TBL Speed => DROP_MODEL_SPD_TBL.Of(s_SpdTblNo);

    protected override void Play() => s_MoveFlag = HasFlickedAgain() ? TakeFlick() : RunStep();

    /// <summary>
    /// The guards with Counted also advance s_Cnt, so a step must not be tested by two of them.
    /// While a guard fails, the last arm keeps the step. END has no arm of its own and therefore
    /// stays.
    /// </summary>
    MOVE_DROP_MODEL_ RunStep() => s_MoveFlag switch
    {
        COMMAND => TakeFlick(),
        SWING_ANIM => Swing(),
        SLOW_ANIM when Counted(DROP_MODEL_SLOW_ANIM_CNT) => Enter(SLOW_RETURN_ANIM),
        SLOW_RETURN_ANIM => Return(),
        FALL_ANIM => Fall(),
        BUTTOBI_ANIM => FlyOff(),
        BUTTOBI_END_WAIT => EndFlight(),
        BUTTOBI_RETURN_CAMERA => CarryMouldAway(),
        HIT_ANIM when Counted(Speed.FallAnimCnt) => Judge(),
        END_WAIT when Counted(DROP_MODEL_END_WAIT) => EndPause(),
        OUT_ITEM_WAIT when Counted(DROP_MODEL_NEXT_IN_MAIN_WAIT_CNT) => FollowDish(),
        OUT_MOVE when s_IngredMove!.Get_End() => Renew(),
        NEXT_IN_MAIN_WAIT when Counted(DROP_MODEL_NEXT_IN_MAIN_WAIT_CNT) => BringMould(),
        NEXT_IN_MOVE when s_ItemMove!.Get_End() => Ready(),
        _ => s_MoveFlag,
    };

    /// <summary>Counts up to a number of frames, and stays there.</summary>
    bool Counted(float frames) => (s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), frames)) >= frames;

    /// <summary>
    /// Does not change s_MoveFlag itself: the caller has to return the result, which Play or
    /// PreMainFunc then stores.
    /// </summary>
    MOVE_DROP_MODEL_ Enter(MOVE_DROP_MODEL_ step)
    {
        s_Cnt = 0;
        return step;
    }

    MOVE_DROP_MODEL_ TakeFlick()
    {
        // Time for the bonus runs only while a flick is awaited, and stops at 600 so that the
        // bonus cannot fall below zero.
        s_ScoreCnt = Math.Min(s_ScoreCnt + qzSysDef.qzCOUNT_UP(), CHALLENGE_SCORE_TIME);
        if (!IsFlicked)
        {
            // At a Pull of 1 the mould moves 0.15 of its swing, which is 0.6 of a length of 4.
            _mould.LocalPosition = Vector3.Lerp(s_StartPos, s_SwingAfterPos, MostPulled * s_TouchCommandTask.Pull);
            return COMMAND;
        }

        // This one may have cut short the swing of a slow one, which costs the combo all the same.
        if (s_SpdTblNo == SLOW) task_ChallengeCombo.ResetComboNum();
        // The speed has to be read before the task is released below, and after the test above,
        // which needs the previous flick's kind.
        s_SpdTblNo = FlickSpeed;
        // Starting from where the mould is now, pulled or still swaying, keeps it from jumping.
        _swingsFrom = _mould.LocalPosition;
        s_TouchCommandTask.qzReleaseLineCommandTask();
        // A slow flick gets a new task at once, because HasFlickedAgain checks it during the sway
        // and the way back to COMMAND does not pass through Ready. For the others the camera
        // arrives as the pudding lands, after 12 + 14 = 26 frames for a good flick.
        if (s_SpdTblNo == SLOW) SetDropModelCommandTask();
        else MoveCamera(NEAR_CAMERA_DATA, Speed.SwingAnimCnt + Speed.FallAnimCnt);
        SoundManager.playSEone(Speed.MoveSeNo);
        return Enter(SWING_ANIM);
    }

    /// <summary>Who was too slow need not wait until the pudding has come to rest; only a good flick counts before.</summary>
    bool HasFlickedAgain()
    {
        // The pattern takes in all three steps, so SLOW is required for each of them. Together
        // they last 30 + 30 + 30 = 90 frames.
        bool sways = s_SpdTblNo == SLOW && s_MoveFlag is SWING_ANIM or SLOW_ANIM or SLOW_RETURN_ANIM;
        if (!sways || !IsFlicked) return false;
        if (FlickSpeed == GOOD) return true;

        // A flick of any other speed is dropped and the check begins anew, while the sway goes on.
        s_TouchCommandTask.qzCheckLineRestart();
        return false;
    }

    MOVE_DROP_MODEL_ Swing()
    {
        bool isOver = Counted(Speed.SwingAnimCnt);
        _mould.LocalPosition = Vector3.Lerp(_swingsFrom, s_SwingAfterPos, s_Cnt / Speed.SwingAnimCnt);
        if (!isOver) return SWING_ANIM;

        if (s_SpdTblNo != GOOD) task_ChallengeCombo.ResetComboNum();
        if (s_SpdTblNo == SLOW)
        {
            SoundManager.playSEone(SE.SE_WD1_MG536_BURUBURU);
            _pudding.Get<Animator>()!.Play(Puddings.Wobble);
            return Enter(SLOW_ANIM);
        }

        _pudding.SetParent(Object);
        // Outside the mould the pudding no longer inherits its place, tilt and scale, so they are
        // set again to keep it looking the same.
        _pudding.At(s_SwingAfterPos).Turned(0, 0, DROP_MODEL_ROTATE_R).Scaled(DROP_MODEL_MAIN_SCALE);
        if (s_SpdTblNo == BUTTOBI_FAST) SoundManager.playSEone(SE.SE_EVENT_CHARA_TOBIDASU);
        return Enter(FALL_ANIM);
    }

    /// <summary>
    /// Reached only after a slow flick, so Speed still gives 30 frames for the way back.
    /// </summary>
    MOVE_DROP_MODEL_ Return()
    {
        bool isBack = Counted(Speed.SwingAnimCnt);
        _mould.LocalPosition = Vector3.Lerp(s_SwingAfterPos, s_StartPos, s_Cnt / Speed.SwingAnimCnt);
        return isBack ? Enter(COMMAND) : SLOW_RETURN_ANIM;
    }

    MOVE_DROP_MODEL_ Fall()
    {
        bool hasLanded = Counted(Speed.FallAnimCnt);
        _pudding.LocalPosition = Vector3.Lerp(s_SwingAfterPos, Landing, s_Cnt / Speed.FallAnimCnt);
        if (!hasLanded) return FALL_ANIM;

        // The camera's approach must be released before a flight stores its own camera task in the
        // same field.
        ReleaseCamera();
        _pudding.LocalAngles = Vector3.Zero;
        if (s_SpdTblNo == BUTTOBI_FAST)
        {
            SoundManager.playSEone(SE.KELU4_MGCOM_BOYON);
            SoundManager.stopSE(SE.SE_EVENT_CHARA_TOBIDASU, 0);
            s_CameraTask = qzMoveCamera.Entry_WatchModel(p_Camera, _pudding);
            eff_Gusha.Entry(p_EffGushaData, qzModel_Matrix.Get_ScreenTranse(_pudding));
            return Enter(BUTTOBI_ANIM);
        }

        SoundManager.playSEone(s_SpdTblNo == FAST ? SE.SE_KYOTSU_OTOSU_BECHA : SE.SE_WD1_KYOTSU_BOFUN);
        _pudding.Destroy();
        // The dish's own scale is divided out: 2 / 0.8 = 2.5 up and a scale of 0.5 / 0.8 = 0.625
        // put the pudding exactly at Landing. As a child of the dish it also leaves with it.
        _pudding = (s_SpdTblNo == FAST ? BrokenPudding : WholePudding).Copy(_dish)
            .At(DIV_Y_DROP_MODEL_DISH_ON / DishSize * Vector3.UnitY).Scaled(DROP_MODEL_MAIN_SCALE / DishSize);
        _pudding.Get<Animator>()!.Play(Puddings.Land);
        return Enter(HIT_ANIM);
    }

    /// <summary>
    /// The share is measured against 60 frames but the flight lasts 96, so it climbs to 1.6. At
    /// frame 60 the pudding is 25 aside and at its peak of 20; at the end it is 40 aside and has
    /// sunk to about 11.8.
    /// </summary>
    MOVE_DROP_MODEL_ FlyOff()
    {
        bool isOver = Counted(DROP_MODEL_BUTTOBI_ANIM_ALL_CNT);
        float share = s_Cnt / DROP_MODEL_BUTTOBI_ANIM_CNT;
        _pudding.LocalPosition =
            Landing + new Vector3(DIV_X_DROP_MODEL_BUTTOBI * share, DIV_Y_DROP_MODEL_BUTTOBI * Maths.Sin(90 * share), 0);
        _pudding.LocalAngles += new Vector3(0, 0, DROP_MODEL_BUTTOBI_R * qzSysDef.qzCOUNT_UP());
        if (s_Cnt >= DROP_MODEL_BUTTOBI_CAMERA_END_CNT) ReleaseCamera();
        return isOver ? Enter(BUTTOBI_END_WAIT) : BUTTOBI_ANIM;
    }

    MOVE_DROP_MODEL_ EndFlight()
    {
        // A flight adds nothing to s_ClearCnt, so only the time is checked here.
        if (HasTimeRunOut) return END;

        MoveCamera(BASE_CAMERA_DATA, DROP_MODEL_BUTTOBI_RETURN_CNT);
        return Enter(BUTTOBI_RETURN_CAMERA);
    }

    /// <summary>Back to the right, as there is no dish to follow.</summary>
    MOVE_DROP_MODEL_ CarryMouldAway()
    {
        s_IngredMove = MG_IngredMove.Entry(_mould, OUT, null, -MG_IngredMove.MOVE_WIDTH);
        s_ItemMove = null;
        return Enter(OUT_MOVE);
    }

    MOVE_DROP_MODEL_ Judge()
    {
        if (s_SpdTblNo == FAST)
        {
            eff_Gusha.Entry(p_EffGushaData, qzModel_Matrix.Get_ScreenTranse(_pudding), eff_Gusha.UntilTakenAway);
            return Enter(END_WAIT);
        }

        s_ClearCnt++;
        _served = _dish;
        MG_Count.plusMgCnt();
        eff_PT_ox.EntryEff_Heart(p_MaruData, new(PraiseX, DIV_Y_2D_DROP_MODEL_END_EFFECT, 0));
        Puddings.Decorate(_pudding, s_ClearCnt);
        // The combo is raised only afterwards, so this score is worked out from the puddings
        // before this one.
        MG_NumberScore.AddScore(task_ChallengeCombo.GetNowScore(NORMAL_SCORE, -1));
        // After 150 frames of waiting, for example, the bonus is (1 - 150 / 600) * 100 = 75.
        MG_NumberScore.AddScore((int)((1 - s_ScoreCnt / CHALLENGE_SCORE_TIME) * PLUS_SCORE));
        s_ScoreCnt = 0;
        task_ChallengeCombo.AddComboNum(false);
        if (IsChallenge && task_ChallengeCombo.GetNowCombo() >= 2)
        {
            s_EffectTask.EntryPTLightEx(_pudding);
            MoveClock.m_AddTime = CHALLENGE_PLUS_TIME;
        }

        return Enter(END_WAIT);
    }

    MOVE_DROP_MODEL_ EndPause()
    {
        if (IsOver || HasTimeRunOut) return END;

        // The finished row takes over a good dish together with its pudding, which is why Renew
        // leaves both alone.
        s_IngredMove = s_SpdTblNo == GOOD ? Finished.Take(_dish, p_IngredMoveData) : MG_IngredMove.Entry(_dish, OUT);
        // It takes longer than the dish, and must not stop with that.
        qzMoveCamera.Entry_Kill(p_Camera, BASE_CAMERA_DATA, DROP_MODEL_NEXT_IN_CAMERA_CNT);
        return Enter(OUT_ITEM_WAIT);
    }

    /// <summary>The hand leaves to the right, where its arm comes from.</summary>
    MOVE_DROP_MODEL_ FollowDish()
    {
        s_ItemMove = MG_IngredMove.Entry(_mould, OUT, null, -MG_IngredMove.MOVE_WIDTH);
        return Enter(OUT_MOVE);
    }

    /// <summary>Clears the table. After a flight the new dish stands there at once, as the old one never left.</summary>
    MOVE_DROP_MODEL_ Renew()
    {
        ReleaseCamera();
        // The moves are released before the objects they carry are destroyed.
        ReleaseMoves();
        _mould.Destroy();
        if (s_SpdTblNo != GOOD)
        {
            _pudding.Destroy();
            _dish.Destroy();
        }

        SetDropModelMainModel();
        _mould.Active = false;
        Enter(NEXT_IN_MAIN_WAIT);
        // The full count lets the mould come at the very next step. Otherwise it waits 4 frames
        // behind the arriving dish.
        if (s_SpdTblNo == BUTTOBI_FAST) s_Cnt = DROP_MODEL_NEXT_IN_MAIN_WAIT_CNT;
        else s_IngredMove = MG_IngredMove.Entry(_dish, IN);
        return NEXT_IN_MAIN_WAIT;
    }

    MOVE_DROP_MODEL_ BringMould()
    {
        _mould.Active = true;
        s_ItemMove = MG_IngredMove.Entry(_mould, IN);
        return Enter(NEXT_IN_MOVE);
    }

    MOVE_DROP_MODEL_ Ready()
    {
        ReleaseMoves();
        // Before play begins no flick is awaited yet; JustStart sets the first task.
        if (_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE)) SetDropModelCommandTask();
        return Enter(COMMAND);
    }

    void MoveCamera(MOVE_CAMERA_PARA view, float frames)
    {
        ReleaseCamera();
        s_CameraTask = qzMoveCamera.Entry(p_Camera, view, frames);
    }

    /// <summary>
    /// Reaches only the task kept in s_CameraTask. The camera move that EndPause starts is not kept
    /// there, so it outlasts the call in Renew.
    /// </summary>
    void ReleaseCamera()
    {
        if (s_CameraTask != null) s_CameraTask.Release();
        s_CameraTask = null;
    }

    void ReleaseMoves()
    {
        if (s_IngredMove != null) s_IngredMove.Release();
        if (s_ItemMove != null) s_ItemMove.Release();
        s_IngredMove = s_ItemMove = null;
    }
}
