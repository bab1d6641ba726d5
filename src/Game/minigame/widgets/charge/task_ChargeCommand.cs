using static Kelu.Game.CHARGE_COMMAND_END_STATUS;
using static Kelu.Game.MOVE_CHARGE_COMMAND;

namespace Kelu.Game;

/// <summary>The steps of a charge command; LOW_END_ANIM belongs to a charge that stayed below its target.</summary>
public enum MOVE_CHARGE_COMMAND { CHECK, GOOD_END_ANIM, NG_END_ANIM, LOW_END_ANIM, END }

public enum CHARGE_COMMAND_END_STATUS { NONE, OK, NG }

/// <summary>
/// Judges a pumping gesture: each stroke in one direction adds one to a charge, which an arrow shows and which drains away
/// when the player rests. With an over-charge maximum the player must also stop in time, or the arrow bursts.
/// </summary>
public sealed partial class task_ChargeCommand : Component
{
    const float CHARGE_COMMAND_ONE_ANIM_CNT_MAX = 60, CHARGE_COMMAND_RESET_CNT = 120;
    const float CHARGE_COMMAND_LAST_ANIM_CNT = 20, CHARGE_COMMAND_NG_LAST_ANIM_CNT = 10;
    const float CHARGE_COMMAND_LENGTH = 8, CHARGE_RETURN_COMMAND_LENGTH = 1, CHARGE_COMMAND_CHECK_WID = 20;
    const int CHARGE_COMMAND_CHECK_WID_START = 240;
    const SE Stroke = SE.SE_GOCHISOU_EAT, OverStroke = SE.SE_GNOCCHI_TSUKURU_SHIBIRERU, Burst = SE.SE_POPCORN_BAKUHATSU;

    Camera? s_Camera;
    SceneObject s_pOyaObj = null!, s_pBasePosObj = null!;
    qzTouchCheck_Line? s_CommandCheckTask;
    int s_CommandNum, s_CommandMax, s_CommandOverMax;
    float s_CommandR, s_CommandResetCnt, s_AnimCnt;
    Vector2 lastTouch;
    STATUS s_StatusFlag;
    MOVE_CHARGE_COMMAND s_MoveFlag;
    CHARGE_COMMAND_END_STATUS s_EndStatus;
    MGMULTI_NO_DEF s_MultiNo;

    /// <summary>
    /// A stroke was counted in this frame; it makes the arrow pulse; the next one waits until the finger returns.
    /// </summary>
    bool justPlayed, pulses, awaitsReturn;

    bool drains, releasesAtEnd;

    [Flags]
    public enum STATUS
    {
        /// <summary>No sound when the charge begins to drain.</summary>
        F_CHARGE_COMMAND_STATUS_RESET_SOUND_STOP = 1,

        /// <summary>Neither counts nor drains.</summary>
        F_CHARGE_COMMAND_STATUS_COMMAND_STOP = 2,
    }

    bool HasOverCharge => s_CommandOverMax >= 1;

    bool IsActivePlayer => qzCommon.CheckMultiCommandOK(s_MultiNo);

    /// <summary>Loads the sign that pops in when the target is reached.</summary>
    public static SceneObject LoadCommandEffect()
    {
        SoundManager.loadSE(Stroke, OverStroke, Burst, SE.SE_JYOUCHU_ICON_FADE_OUT);
        return task_DekitayoIconAnim.Load();
    }

    public static task_ChargeCommand EntryTask(
        Camera? camera, SceneObject position, float r, int target, MG_Line chargeArrow, MG_Line slideArrow, SceneObject icon,
        int overMax = 0) => EntryTask_XRoll(camera, position, r, 0, target, chargeArrow, slideArrow, icon, overMax);

    /// <param name="r">The direction of a stroke, in degrees against the clock from screen right.</param>
    /// <param name="rx">How far the arrow is tilted up from the table.</param>
    /// <param name="overMax">The strokes at which the arrow bursts, above the target; 0 for never.</param>
    public static task_ChargeCommand EntryTask_XRoll(
        Camera? camera, SceneObject position, float r, float rx, int target, MG_Line chargeArrow, MG_Line slideArrow,
        SceneObject icon, int overMax = 0)
    {
        var holder = position.AddChild("ChargeCommand_Base");
        holder.LocalAngles = new Vector3(rx, 0, 0);
        var command = holder.AddChild("ChargeCommand").Add(new task_ChargeCommand
        {
            s_Camera = camera,
            s_pOyaObj = holder,
            s_pBasePosObj = position,
            s_CommandMax = target,
            s_CommandOverMax = overMax,
            s_CommandR = r,
            s_DekitayoData = icon,
            s_ChargeYajiTask = chargeArrow,
            s_SlideYajiTask = slideArrow,
        });
        command.ListenForStrokes();
        command.PlaceArrows();
        return command;
    }

    public void SetStatusFlag(STATUS flags) => s_StatusFlag = flags;

    public void SetMultiNo(MGMULTI_NO_DEF player)
    {
        s_MultiNo = player;
        s_CommandCheckTask?.SetMultiNo(player);
    }

    /// <summary>Whether a stroke was counted in this frame.</summary>
    public bool CheckJustPlay() => justPlayed;

    public bool CheckCheckEnd() => s_CommandNum >= s_CommandMax;

    /// <summary>Whether the pulse of the last stroke is over.</summary>
    public bool CheckAnimEnd() => !pulses;

    public CHARGE_COMMAND_END_STATUS GetEndStatus() => IsActivePlayer ? s_EndStatus : NONE;

    public qzTouchCheck_Line? GetCheckTask() => s_CommandCheckTask;

    public int GetCommandNum() => s_CommandNum;

    public MOVE_CHARGE_COMMAND GetStatus() => s_MoveFlag;

    public float GetAnimCnt() => s_AnimCnt;

    public float GetOneAnimCntMax() => CHARGE_COMMAND_ONE_ANIM_CNT_MAX;

    /// <summary>Removes the command; with an animation it first settles the result.</summary>
    public void ReleaseTask(bool withEndAnimation)
    {
        releasesAtEnd = withEndAnimation;
        if (!withEndAnimation)
            Release();
    }

    protected override void OnUpdate()
    {
        justPlayed = false;
        if (!IsActivePlayer)
            return;
        switch (s_MoveFlag)
        {
            case CHECK when releasesAtEnd: Settle(); break;
            case CHECK: Check(); break;
            case END when releasesAtEnd: Release(); break;
            case GOOD_END_ANIM or LOW_END_ANIM or NG_END_ANIM: AnimateEnd(); break;
        }
    }

    protected override void OnDestroyed() => s_IconTask?.Release();

    void ListenForStrokes()
    {
        var start = s_Camera == null ? Vector3.Zero : s_Camera.WorldToScreen(s_pBasePosObj.Position);
        s_CommandCheckTask = qzTouchCheck_Line.qzSetCheckLineCommandTask(
            Object, start.X, start.Y, s_CommandR, CHARGE_COMMAND_LENGTH, CHARGE_COMMAND_CHECK_WID, StartJustTouchFlag: false);
        s_CommandCheckTask.qzSetCheckLineCommandStartTouchWid(CHARGE_COMMAND_CHECK_WID_START);
    }

    void Settle()
    {
        if (HasOverCharge && s_CommandNum >= s_CommandOverMax)
            BurstArrow();
        else if (!HasOverCharge && CheckCheckEnd())
            End(OK, GOOD_END_ANIM);
        else
            End(NG, LOW_END_ANIM);
    }

    void Check()
    {
        MoveFinger();
        if (pulses)
            Pulse();
        if (_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_END)
            || s_StatusFlag.HasFlag(STATUS.F_CHARGE_COMMAND_STATUS_COMMAND_STOP))
            return;
        Drain();
        bool isDone = CheckCheckEnd() && !pulses;
        if (awaitsReturn)
            AwaitReturn();
        else if (s_CommandCheckTask!.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND)
            CountStroke(isDone);
        if (isDone && s_MoveFlag == CHECK)
            End(OK, GOOD_END_ANIM);
        lastTouch = qzInput.GetTpDat().Point;
    }

    void Drain()
    {
        if (s_CommandResetCnt > 0)
        {
            s_CommandResetCnt -= qzSysDef.qzCOUNT_UP();
            if (s_CommandResetCnt > 0)
                return;
            drains = true;
            if (!s_StatusFlag.HasFlag(STATUS.F_CHARGE_COMMAND_STATUS_RESET_SOUND_STOP))
                SoundManager.playSE(SE.SE_JYOUCHU_ICON_FADE_OUT, pitch: 0.5f);
        }
        if (!drains)
            return;
        s_CommandNum = Math.Max(s_CommandNum - 1, 0);
        drains = s_CommandNum > 0;
        FillArrow();
    }

    void AwaitReturn()
    {
        var touch = qzInput.GetTpDat();
        var way = touch.Point - lastTouch;
        bool isBack = way.Length() >= CHARGE_RETURN_COMMAND_LENGTH
            && Vector2.Dot(way, TouchGeometry.Direction(s_CommandR)) <= 0;
        if (touch.m_bTouchOn && !isBack)
            return;
        awaitsReturn = false;
        s_CommandCheckTask!.qzCheckLineRestart();
    }

    void CountStroke(bool isDone)
    {
        s_CommandNum++;
        (s_CommandResetCnt, s_AnimCnt) = (CHARGE_COMMAND_RESET_CNT, 0);
        (justPlayed, pulses, drains) = (true, true, false);
        FillArrow();
        if (s_CommandNum == s_CommandMax)
            CheerTarget();
        s_YubiYajiTask?.Change(INST_CHANGE_COMMAND.INST_OUT);

        if (!HasOverCharge && CheckCheckEnd())
        {
            End(OK, GOOD_END_ANIM);
            return;
        }
        if (HasOverCharge && s_CommandNum >= s_CommandOverMax)
        {
            if (!isDone)
                BurstArrow();
            return;
        }
        SoundManager.playSEone(s_CommandNum > s_CommandMax ? OverStroke : Stroke);
        awaitsReturn = true;
    }

    void BurstArrow()
    {
        SoundManager.playSEone(Burst);
        End(NG, NG_END_ANIM);
    }

    void End(CHARGE_COMMAND_END_STATUS result, MOVE_CHARGE_COMMAND animation)
    {
        (s_EndStatus, s_MoveFlag, s_AnimCnt, pulses) = (result, animation, 0, false);
        s_CommandCheckTask?.qzReleaseLineCommandTask();
        s_CommandCheckTask = null;
        s_YubiYajiTask?.Change(INST_CHANGE_COMMAND.INST_OUT);
        s_IconTask?.SetOutAnim();
    }

    void Release()
    {
        foreach (var arrow in new[] { s_ChargeYajiTask, s_SlideYajiTask })
        {
            arrow.Change(INST_CHANGE_COMMAND.INST_OUT);
            arrow.SetParent(s_pBasePosObj);
        }
        s_YubiYajiTask?.Change(INST_CHANGE_COMMAND.INST_OUT);
        s_pOyaObj.Destroy();
    }
}
