/*
 * Carries the dough from the lift to the slap, as the steps that Play doesn't handle itself. Lift,
 * Rise and AskForThrow lead back to WAIT, where AwaitSwipe notices the flick and calls Fall; Land
 * then branches on its speed. A normal throw goes through SHAKE and SLAPPED to a point and the
 * next push, or to FINISH when the meter is full. A hard one goes through BOUNCE, PAUSE and RETURN
 * and rises again, and a slow one is lifted again at once. Steps wait for an animation, for
 * m_bMoveEnd or for m_WaitTime.
 */
using static Kelu.Game.qzModelAnim_Mecanim;
using static Kelu.MiniGames.MG120.MG120_PROC;

namespace Kelu.MiniGames.MG120;

// The dough is lifted and thrown down. A wild throw makes it bounce away, and a slack one must be repeated.
sealed partial class MG120_koneru
{
    const float OFF_THROW = 12, LIFT_Y = 15, LIFT_TIME = 0.5f;
    const float FADE_IN_FRAME = 20, FADE_OUT_FRAME = 50;
    const float ER_WAIT_TIME = 1, RETURN_TIME = 0.5f, END_WAIT_TIME = 2;
    const float BounceX = 15, BounceHeight = 30, BounceHeightOfHands = 10, BounceFrames = 30, BounceTurn = 30, FlopSeconds = 0.1f;
    const int EFF_C_KIRA_MAX = 15;
    const float EFF_C_KIRA_SIZE = 200, BesideX = 80;

    static readonly float EFF_C_KIRA_FRAME = qzSysDef.qzCHG_FPS(15);

    /// <summary>The seconds of the fall, by result.</summary>
    static readonly float[] s_SpeedTbl = [0.15f, 0.07f, 0.3f];

    qzTouchCheck_SpdLine? s_LineCommandTHROW;
    ThrowResult s_nThrowResult;
    qzMoveCamera? m_pFollowCamera, m_pShakeCamera;
    task_CellFade? m_pFadeIN, m_pFadeOUT;
    task_ModelCircleJump m_MoveTask = null!, m_MoveTaskH = null!;
    MG_RecoveryWipe s_BichaTask = null!;
    /// <summary>
    /// Throw adds to it in every step, so a step that reads it must be entered through Enter, which
    /// sets it to zero.
    /// </summary>
    float m_WaitTime;
    bool m_bMoveEnd;

    /// <summary>
    /// The order matters, since Fall uses the value as index into s_SpeedTbl: Normal falls in 0.15
    /// s, Hard in 0.07 s and Slow in 0.3 s.
    /// </summary>
    enum ThrowResult { Normal, Hard, Slow }

    public bool IsThrowAsked => s_LineCommandTHROW != null;

    MG120_PROC Throw()
    {
        m_WaitTime += Time.Delta;
        return s_sProc switch
        {
            LIFT when IsEnd(m_clsAnimator, 0) => Rise(),
            RISE when m_bMoveEnd => AskForThrow(),
            FALL when m_bMoveEnd => Land(),
            SHAKE => Shake(),
            SLAPPED when IsEnd(m_clsAnimator, 0) && m_pFadeIN!.Get_End() => EndSlap(),
            BOUNCE => Bounce(),
            PAUSE when m_WaitTime >= ER_WAIT_TIME => BringBack(),
            RETURN when m_WaitTime >= 0.7f * RETURN_TIME => LiftAgain(),
            RISE_AGAIN when m_bMoveEnd => RiseAgain(),
            FINISH when m_WaitTime >= END_WAIT_TIME => END,
            _ => s_sProc,
        };
    }

    MG120_PROC Enter(MG120_PROC step)
    {
        m_WaitTime = 0;
        return step;
    }

    MG120_PROC Lift()
    {
        Play(Strokes.Lift, 1);
        SoundManager.playSE(SE.SE_KYOTSU_TOBUOTO_HANYOU, delay: 0.1f);
        return LIFT;
    }

    MG120_PROC Rise()
    {
        m_pFollowCamera = qzMoveCamera.Entry_Follow(MAIN_CAMERA, IngredObj);
        MoveDough(LIFT_Y, LIFT_TIME, Ease.OutSine);
        return RISE;
    }

    MG120_PROC AskForThrow()
    {
        var flick = qzTouchCheck_SpdLine.qzSetCheckLineCommandTask_Model(Object, IngredObj, Down, false);
        flick.qzPointOffset(0, OFF_THROW);
        flick.qzSetLineCommandTask_Camera(MAIN_CAMERA);
        flick.SetStartSpdCheck();
        flick.qzSetLineCommandYaji(MG_LINE_PAT_NO.MG_LINE_PAT_SPEED, m_LineTHROW);
        m_LineTHROW.Line360_MdlFollowOfs_3D(IngredObj, new(0, OFF_THROW, 0), MG_LINE_PAT_NO.MG_LINE_PAT_SPEED, new(90, 0, 0));
        s_LineCommandTHROW = flick;
        // Makes the arrow of the push after the throw show at once, as the player has to find back
        // into the strokes.
        m_bDispLine = true;
        return WAIT;
    }

    bool IsThrown() => s_LineCommandTHROW?.qzCheckLineCommand() == SPD_LINE_MOVE_FLAG_.SPD_LINE_MOVE_FLAG_COMMAND;

    MG120_PROC Fall()
    {
        s_nThrowResult = s_LineCommandTHROW!.GetCommandSpd_Simple() switch
        {
            eTPSPEED_SIMPLE.MAX => ThrowResult.Hard,
            eTPSPEED_SIMPLE.NORMAL => ThrowResult.Normal,
            _ => ThrowResult.Slow,
        };
        // The speed has to be read before the flick is released and forgotten.
        s_LineCommandTHROW.qzReleaseLineCommandTask();
        s_LineCommandTHROW = null;
        if (s_nThrowResult != ThrowResult.Slow) SoundManager.playSEone(SE.SE_HOTDOG_TE_UGOKASU);
        MoveDough(0, s_SpeedTbl[(int)s_nThrowResult], Ease.Linear);
        return FALL;
    }

    MG120_PROC Land()
    {
        // The lift left the hands below the dough, and they go back to the start of a push. The
        // fourth pull asked for no push, so s_bTurn is still true and has to be cleared here.
        RestHands();
        s_bTurn = false;
        m_pFollowCamera?.Release();
        Burst();
        switch (s_nThrowResult)
        {
            case ThrowResult.Normal:
                Slap(handsApart: 10);
                return SHAKE;
            case ThrowResult.Hard:
                Slap(handsApart: 20);
                Splat();
                return Enter(BOUNCE);
            default:
                SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
                return Lift();
        }
    }

    void Slap(float handsApart)
    {
        ShowMark();
        EF_shock_07_00.Entry(Object, p_ShockEffect00, Vector3.Zero, Vector3.UnitY, true);
        EF_shock_07_01.Entry(Object, p_ShockEffect01, Vector3.Zero, Vector3.UnitY, 0.2f, true);
        SoundManager.playSEone(SE.SE_PAN_KIJI_TATAKU);
        openHand(handsApart, LIFT_TIME);
        // Only the dough's animator is played. The Play that moves the hands too would look for a
        // slap in their lists, which end at Lift.
        Play(m_clsAnimator, Strokes.Dough[Strokes.Slap], 1);
    }

    /// <summary>
    /// The shake begins one step after Land, which has released the camera that followed the dough.
    /// </summary>
    MG120_PROC Shake()
    {
        m_pShakeCamera = qzMoveCamera.Entry_Shake(MAIN_CAMERA, new(3, 0, 0), 3, 3);
        return SLAPPED;
    }

    MG120_PROC EndSlap()
    {
        FadeMark();
        m_pShakeCamera?.Release();
        AddPoint();
        // With a full meter no further push is asked for and the hands stay open; FINISH then
        // lasts END_WAIT_TIME.
        if (Done >= METER_MAX)
        {
            eff_PT_CircleKira.Entry(RES_CIRCLE_KIRA, 0, 0, EFF_C_KIRA_SIZE, EFF_C_KIRA_SIZE, EFF_C_KIRA_FRAME, EFF_C_KIRA_MAX);
            return Enter(FINISH);
        }

        closeHand(PRE_HAND_TIME);
        AskForPush();
        return WAIT;
    }

    /// <summary>Dough flies at the screen, and most of it to one side, where the camera looks.</summary>
    void Splat()
    {
        var seen = qzModel_Matrix.Get_ScreenTranse(IngredObj);
        eff_EF_Shock_00.SetInit_NotStar(p_ShockEffect, seen.WithX(BesideX));
        eff_EF_Shock_00.SetInit_NotStar(p_ShockEffect, seen.WithX(-BesideX), 180);
        s_BichaTask = MG_RecoveryWipe.SetTask(null, Object, s_FileData);
        SoundManager.playSE(SE.KELU4_MGCOM_BOYON, delay: 0.1f);

        // One random side serves both the camera's turn and the jumps, so the camera looks where
        // the dough goes.
        float side = Chance.Range(0f, 1) < 0.5f ? -1 : 1;
        Tween.TurnToLocal(qzModel_CameraMain.s_objCamera_Parent!, new(Y: side * BounceTurn), LIFT_TIME, Ease.OutSine);
        m_MoveTask = Jump(IngredObj, BounceHeight);
        m_MoveTaskH = Jump(Hand, BounceHeightOfHands);

        task_ModelCircleJump Jump(SceneObject model, float height) => task_ModelCircleJump.Entry(
            model, new(side * BounceX, 0, 0), height, BounceFrames);
    }

    MG120_PROC Bounce()
    {
        // Stops the slap's animation after 0.1 s, so the dough keeps its flattened form while it
        // flies.
        if (m_WaitTime >= FlopSeconds) SetStop(m_clsAnimator);
        // Both jumps last BounceFrames, so the end of the dough's stands for the hands' as well.
        if (!m_MoveTask.IsEnd()) return BOUNCE;

        Pop();
        FadeMark();
        m_MoveTask.Release();
        m_MoveTaskH.Release();
        return Enter(PAUSE);
    }

    MG120_PROC BringBack()
    {
        closeHand(PRE_HAND_TIME);
        MoveDough(0, RETURN_TIME, Ease.OutSine);
        Tween.TurnToLocal(qzModel_CameraMain.s_objCamera_Parent!, new(Y: 0), RETURN_TIME, Ease.OutSine);
        return Enter(RETURN);
    }

    /// <summary>
    /// Starts after 0.35 s of the 0.5 s return, so the lift blends into the last of the way. The
    /// step that Lift returns is dropped on purpose: RISE_AGAIN waits for the end of the return and
    /// not of the animation, and it leads to RiseAgain, which also releases the wipe.
    /// </summary>
    MG120_PROC LiftAgain()
    {
        Lift();
        return RISE_AGAIN;
    }

    MG120_PROC RiseAgain()
    {
        s_BichaTask.Release();
        return Rise();
    }

    /// <summary>The time is up: the hands show what they have made so far.</summary>
    void LayDown()
    {
        MoveDough(0, LIFT_TIME, Ease.InOutSine);
        openHand(10, LIFT_TIME);
    }

    /// <summary>Moves dough and hands to a height over the board's middle.</summary>
    void MoveDough(float height, float seconds, Ease ease)
    {
        // Cleared before the tweens start, or the next step would take the end of the former move
        // for this one's. Both tweens last equally long, so the dough's end is enough to set it.
        m_bMoveEnd = false;
        Tween.MoveTo(Hand, new(0, height, 0), seconds, ease);
        Tween.MoveTo(IngredObj, new(0, height, 0), seconds, ease).Then(() => m_bMoveEnd = true);
    }

    void ShowMark()
    {
        HitEffect.Active = true;
        // An earlier FadeMark ran the alpha down, so it is restored before the mark grows in
        // again.
        qzModel_Material.SetAlpha_AllRenders(HitEffect, 1);
        m_pFadeIN = task_CellFade.EntryTask(HitEffect, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, FADE_IN_FRAME);
    }

    void FadeMark()
    {
        m_pFadeIN!.ReleaseTask();
        m_pFadeOUT = task_CellFade.EntryTask(HitEffect, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, FADE_OUT_FRAME);
    }

    void HideMark()
    {
        // Called at each step of WAIT, it does nothing until a fade-out has ended. Setting the
        // field to null makes the clean-up happen once for each fade.
        if (m_pFadeOUT is not { } fade || !fade.Get_End()) return;

        fade.ReleaseTask();
        m_pFadeOUT = null;
        HitEffect.Active = false;
    }
}
