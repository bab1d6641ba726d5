/*
 * Carries each egg from flick to bowl as a state machine. Play dispatches on s_MoveFlag, and a
 * step's method runs frame by frame until it calls Enter for the next. A flick leads to a nudge, a
 * knock that may send the egg back, or a smash; a cracked egg is lifted, tapped open and scored.
 * Both the smashed and the opened egg leave through NextEgg, which swaps in a fresh one. Every
 * return to WaitForFlick needs SetCommand first, because TakeFlick releases the line command it
 * has read.
 */
using static Kelu.Game.eINGRED_MOVE_MODE;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG016.MG016_SPD;

namespace Kelu.MiniGames.MG016;

// The way of one egg, from the flick to its yolk in the bowl.
sealed partial class MG016_EggCrack
{
    qzTouchCheck_SpdLine s_LineCommand = null!;
    Step s_MoveFlag;
    float s_Cnt, s_ScoreCnt, _lean;
    /// <summary>
    /// Set when a movement has reached its last frame, so that this pose stays for one frame before
    /// the step acts on it.
    /// </summary>
    bool s_OneFrameWaitFlag;
    /// <summary>
    /// Null until the first flick, then kept across steps and eggs, since both Advice and the
    /// scoring look back at the last flick.
    /// </summary>
    MG016_SPD? s_ComSpd;
    int s_HitNum;
    SceneObject? s_KimiObj;
    Animator? s_KimiAnimData;
    qzMoveCamera? s_CameraTask;
    MG_RecoveryWipe? s_BichaTask;

    /// <summary>
    /// The order counts: Play leans the egg in the steps up to and including Return.
    /// </summary>
    enum Step { WaitForFlick, Nudge, FlyToRim, Return, Smash, Lift, WaitForTap, YolkFalls, Pause, NextEgg, EggArrives, End }

    public bool IsWaitingForFlick => s_MoveFlag == Step.WaitForFlick;

    public bool IsWaitingForTap => s_MoveFlag == Step.WaitForTap;

    protected override bool IsBusy => s_MoveFlag is not (Step.WaitForFlick or Step.WaitForTap or Step.End);

    /// <summary>
    /// The first matching arm wins, so a flick that was too soft is named even when earlier knocks
    /// have left cracks.
    /// </summary>
    public Tip? Advice => s_MoveFlag switch
    {
        Step.WaitForFlick when s_ComSpd != null && s_LineCommand.WentAstray => Tip.Flick,
        Step.WaitForFlick or Step.Nudge when s_ComSpd == SLOW => Tip.TooSoft,
        Step.WaitForFlick or Step.FlyToRim or Step.Return when s_HitNum > 0 => Tip.Again,
        // Whoever has just smashed an egg is not to be spurred on.
        Step.WaitForFlick => IsChallenge && s_ComSpd != FAST ? Tip.Fast : Tip.Flick,
        Step.Smash => Tip.TooHard,
        Step.Lift or Step.WaitForTap => Tip.Open,
        _ => null,
    };

    /// <summary>
    /// A slow flick goes to Nudge instead, so the default is the flight of a NORMAL one.
    /// </summary>
    float FlightFrames => s_ComSpd switch { FAST => FAST_ANIM_CNT, GOOD => JUST_ANIM_CNT, _ => NORMAL_ANIM_CNT };

    protected override void Play()
    {
        // Runs on through all steps of an egg and stops at 600; AwaitEgg sets it back once the
        // next egg has arrived.
        s_ScoreCnt = Math.Min(s_ScoreCnt + qzSysDef.qzCOUNT_UP(), CHALLENGE_SCORE_TIME);
        switch (s_MoveFlag)
        {
            case Step.WaitForFlick: TakeFlick(); break;
            case Step.Nudge: Nudge(); break;
            case Step.FlyToRim: FlyToRim(); break;
            case Step.Return: Return(); break;
            case Step.Smash: WipeUp(); break;
            case Step.Lift: Lift(); break;
            case Step.WaitForTap: TakeTap(); break;
            case Step.YolkFalls when qzModelAnim_Mecanim.IsEnd(s_KimiAnimData, 0): TakeYolk(); break;
            case Step.Pause when Counted(END_ANIM_CNT): EndPause(); break;
            case Step.NextEgg when s_CameraTask!.Get_End(): BringEgg(); break;
            case Step.EggArrives when s_IngredMove!.Get_End(): AwaitEgg(); break;
        }

        // Tested after the switch, so an egg that was cracked or smashed in this very frame is no
        // longer turned.
        if (s_MoveFlag <= Step.Return) Lean();
    }

    /// <summary>Counts up to a number of frames, and stays there.</summary>
    bool Counted(float frames) => (s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), frames)) >= frames;

    /// <summary>
    /// Clearing the count and the flag together lets each step count from zero.
    /// </summary>
    void Enter(Step step) => (s_MoveFlag, s_Cnt, s_OneFrameWaitFlag) = (step, 0, false);

    void MoveCamera(MOVE_CAMERA_PARA view, float frames) => s_CameraTask = qzMoveCamera.Entry(p_Camera, view, frames);

    void TakeFlick()
    {
        if (s_LineCommand.qzCheckLineCommand() != SPD_LINE_MOVE_FLAG_.SPD_LINE_MOVE_FLAG_COMMAND) return;
        var speed = s_LineCommand.GetCommandSpd();
        // Leaves the command in place, so the check is made again next frame.
        if (speed == eTPSPEED.NONE) return;

        s_LineCommand.qzReleaseLineCommandTask();
        s_ComSpd = speed switch { eTPSPEED.MAX => FAST, eTPSPEED.FAST => GOOD, eTPSPEED.AVOID => SLOW, _ => NORMAL };
        if (s_ComSpd == GOOD) task_ChallengeCombo.AddComboNum(false);
        else task_ChallengeCombo.ResetComboNum();

        if (s_ComSpd == FAST)
        {
            SoundManager.playSEone(SE.SE_EVENT_IKI_FUKU);
            // Gives Smash the camera task that it releases.
            MoveCamera(NG_CAMERA_DATA, FAST_ANIM_CNT);
        }
        else if (s_ComSpd != NORMAL)
        {
            SoundManager.playSEone(s_ComSpd == GOOD ? SE.MG02_BLOOM : SE.SE_KYOTSU_KOROGASU);
        }
        Enter(s_ComSpd == SLOW ? Step.Nudge : Step.FlyToRim);
    }

    /// <summary>The egg leans after the finger that pulls it.</summary>
    void Lean()
    {
        const float Most = 18, PerSecond = 240;
        // Outside WaitForFlick the goal is 0, so the lean eases out during the flight. A Pull of 1
        // turns the egg to -20 - 18 = -38 degrees.
        _lean = Maths.MoveTowards(_lean, IsWaitingForFlick ? Most * s_LineCommand.Pull : 0, PerSecond * Time.Delta);
        s_MainObj.LocalAngles = s_MainObj.LocalAngles.WithZ(EGG_ANGLE - _lean);
    }

    void Nudge()
    {
        if (s_OneFrameWaitFlag)
        {
            SetCommand();
            Enter(Step.WaitForFlick);
            return;
        }

        s_OneFrameWaitFlag = Counted(FEW_ANIM_CNT);
        // Half a sine wave: at frame 9 of 18 the egg is 0.2 of the way to the rim, and at frame 18
        // it is back in its cup.
        s_MainObj.Position = OnItsWay(FEW_RATIO * Maths.Sin(180 * s_Cnt / FEW_ANIM_CNT));
    }

    void FlyToRim()
    {
        if (s_OneFrameWaitFlag)
        {
            Knock();
            return;
        }

        s_OneFrameWaitFlag = Counted(FlightFrames);
        // At share 1 the added height is zero, so the egg ends exactly at s_HitPos.
        s_MainObj.Position = OnItsWay(s_Cnt / FlightFrames);
    }

    /// <summary>From the egg cup to the rim of the bowl: at first almost straight up, out of the cup.</summary>
    static Vector3 OnItsWay(float share) =>
        Vector3.Lerp(s_StartPos, s_HitPos, share) + new Vector3(0, 36 * share * (1 - share) * (1 - share), 0);

    void Knock()
    {
        var seen = SeenAt(p_HitPos);
        if (s_ComSpd == FAST)
        {
            Smash(seen);
            return;
        }

        bool isGood = s_ComSpd == GOOD;
        eff_EF_Shock_00.SetInit(p_ShockEffect, seen, EFF_EF_SHOCH_00_TYPE.SHOCK_STAR, p_EffectRot,
            isGood ? GOOD_STAR_DIV_R : STAR_DIV_R, isGood ? GOOD_STAR_NUM : STAR_NUM);
        // A good flick jumps to 3 whatever came before; others add one, so NORMAL then GOOD gives
        // 1, then 3. The number also picks the knock's animation.
        s_HitNum = isGood ? HIT_NUM : s_HitNum + 1;
        s_AnimData.Play(EggModels.State(EggModels.Whole, s_HitNum));
        if (s_HitNum < HIT_NUM)
        {
            SoundManager.playSEone(SE.SE_TAMAGOWARI_BUTSUKERU);
            Enter(Step.Return);
            return;
        }

        SoundManager.playSEone(SE.SE_TAMAGOWARI_HIBI);
        MoveCamera(BOWL_CAMERA_DATA, ON_BOWL_CNT);
        Enter(Step.Lift);
    }

    void Smash(Vector3 seen)
    {
        for (int i = 0; i < 3; i++)
        {
            // With a spacing of 50, the three bursts stand at (-50, 50), (0, 0) and (50, -50) from
            // the rim, each turned 72 degrees from the next.
            var place = seen + new Vector3(DIV_NG_EFFECT * (i - 1), DIV_NG_EFFECT * (1 - i), 0);
            eff_EF_Shock_00.SetInit_NotStar(p_ShockEffect, place, p_EffectRot + 72 - 72 * i);
        }

        s_CameraTask!.Release();
        s_MainObj.Destroy();
        // The remains take the egg's place in s_MainObj, so the wipe, the way out and BringEgg's
        // Destroy all act on them.
        s_MainObj = Put(2, EggModels.Smashed, s_HitPos);
        SoundManager.stopSE(SE.SE_EVENT_IKI_FUKU);
        SoundManager.playSEone(SE.SE_TAMAGOWARI_TSUBURERU);
        s_BichaTask = MG_RecoveryWipe.SetTask(p_Camera, s_MainObj, s_BichaData);
        s_BichaTask.SetGushaEffectData(p_GushaData);
        s_BichaTask.SetGushaJustStart_Stop();
        Enter(Step.Smash);
    }

    void Return()
    {
        bool isBack = Counted(RETURN_ANIM_CNT);
        // Flies the same arc backwards, from share 1 to 0.
        s_MainObj.Position = OnItsWay(1 - s_Cnt / RETURN_ANIM_CNT);
        if (!isBack) return;

        SetCommand();
        Enter(Step.WaitForFlick);
    }

    void WipeUp()
    {
        s_BichaTask!.SetGushaPos_AutoFunc(p_Camera, s_MainObj, Vector3.Zero);
        if (!s_BichaTask.CheckEnd()) return;

        s_BichaTask.Release();
        s_IngredMove = MG_IngredMove.Entry(s_MainObj, OUT, null, -MG_IngredMove.MOVE_WIDTH);
        // NextEgg waits for this camera move, not for the remains to slide out.
        MoveCamera(BASE_CAMERA_DATA, ON_BOWL_CNT);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_FADE_OUT);
        Enter(Step.NextEgg);
    }

    void Lift()
    {
        bool isOver = Counted(ON_BOWL_CNT);
        // Stays at the rim for 4 frames, then crosses in 18: at frame 13 it is (13 - 4) / 18 =
        // 0.5.
        float aside = Math.Max(s_Cnt - BOWL_ON_X_WAIT_CNT, 0) / (ON_BOWL_CNT - BOWL_ON_X_WAIT_CNT);
        // The base height changes from rim to bowl at frame 11, where the sine is 1 and the height
        // is 18 with either, so nothing jumps.
        float level = s_Cnt < ON_BOWL_CNT / 2 ? s_HitPos.Y : s_OnBowlPos.Y;
        float height = float.Lerp(level, P_Y_BOWL_UP, Maths.Sin(180 * s_Cnt / ON_BOWL_CNT));
        s_MainObj.Position = new(float.Lerp(s_HitPos.X, s_OnBowlPos.X, aside), height, s_MainObj.Position.Z);
        if (!isOver) return;

        s_CameraTask!.Release();
        s_TouchYaji.Line_MdlPos(s_MainObj, MG_LINE_PAT_TOUCH);
        Enter(Step.WaitForTap);
    }

    void TakeTap()
    {
        if (!qzCommon.chkTPcellJust_Camera(s_MainObj, p_Camera)) return;

        s_AnimData.Play(EggModels.State(EggModels.Whole, 4));
        s_KimiObj = Put(1, EggModels.Yolk, s_MainObj.Position);
        // Kept because Play waits for this animation to end before TakeYolk.
        s_KimiAnimData = qzModelAnim_Mecanim.GetComp_Animator(s_KimiObj, EggModels.Yolk);
        SoundManager.playSEone(SE.SE_WD1_MG052_KUTTSUKERU);
        Enter(Step.YolkFalls);
    }

    void TakeYolk()
    {
        s_HitNum = 0;
        s_ClearNum++;
        s_KimiObj!.Destroy();
        Eggs.Take();
        SoundManager.playSEone(SE.SE_KYOTSU_IRERU_MIZU);
        eff_PT_ox.EntryEff_Heart(p_Part_Maru, SeenAt(p_MaruPos));
        SoundManager.playSEone(SE.SE_JYOUCHU_MARU_HYOUJI);
        MG_Count.plusMgCnt();
        // Judges the last flick alone, so a good one after two normal knocks still earns the combo
        // score and the extra time.
        if (s_ComSpd == GOOD)
        {
            MG_NumberScore.AddScore(task_ChallengeCombo.GetNowScore(NORMAL_SCORE, -1));
            MoveClock.m_AddTime = (int)CHALLENGE_PLUS_TIME;
        }
        else
        {
            MG_NumberScore.AddScore(NORMAL_SCORE);
        }
        // Falls from 100 to 0 over 600 frames: after 150 it adds (1 - 0.25) * 100 = 75.
        MG_NumberScore.AddScore((int)((1 - s_ScoreCnt / CHALLENGE_SCORE_TIME) * PLUS_SCORE));
        Enter(Step.Pause);
    }

    void EndPause()
    {
        if (IsOver)
        {
            // Play has no case for End, so the egg stays as it is.
            Enter(Step.End);
            return;
        }

        MoveCamera(BASE_CAMERA_DATA, ON_BOWL_CNT);
        s_IngredMove = MG_IngredMove.Entry(s_MainObj, OUT, p_IngredMoveData, changeAt: Object.PointToWorld(s_StartPos));
        Enter(Step.NextEgg);
    }

    void BringEgg()
    {
        s_IngredMove!.Release();
        s_MainObj.Destroy();
        // Replaces s_MainObj and s_AnimData, so the old egg must be destroyed before and the new
        // move entered after.
        SetIngred();
        s_IngredMove = MG_IngredMove.Entry(s_MainObj, IN);
        Enter(Step.EggArrives);
    }

    void AwaitEgg()
    {
        s_CameraTask!.Release();
        s_IngredMove!.Release();
        s_ScoreCnt = s_HitNum = 0;
        SetCommand();
        Enter(Step.WaitForFlick);
    }

    /// <summary>Where effects must stand for the player to see them at the object.</summary>
    Vector3 SeenAt(SceneObject place)
    {
        var seen = qzModel_Matrix.Get_ScreenTranse(p_Camera, place.Position, qzModel_Matrix.Get_VectorBuff());
        return seen.WithX(-seen.X);
    }
}
