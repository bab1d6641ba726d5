/*
 * Runs the steaming rules as a chain of steps. MainFunc_Main adds the frames passed to s_Cnt, then
 * lets the current s_MoveFlag pick a handler, whose result becomes the next step. The handlers
 * here move on by returning Begin with the new step. They offer the switch and later play the
 * ending: the lid is swiped off, the cloths open if there are any, and after a sparkle and a wait
 * the game ends.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG027.MG027_MOVE_;

namespace Kelu.MiniGames.MG027;

// The order of the steps, and the last of them: the lid comes off.
sealed partial class MG027_Steam
{
    bool s_GoodEndFlag;
    qzTouchCheck_Line? s_CommandTask;
    /// <summary>
    /// TakeLidOff sets this before it begins FUTA_OUT_ANIM. That step's condition and Reveal use it
    /// without a null check.
    /// </summary>
    MG_IngredMove? _lidMove;

    /// <summary>What the player is to do now, or has done wrong.</summary>
    public Tip? Advice => s_MoveFlag switch
    {
        PRE_CLOTH_COMMAND => Tip.Fold,
        COMMAND_SWITCH_ON when !s_AutoSwtichFlag => Tip.Heat,
        COMMAND_SWITCH_OFF when s_ChangeFlag => Tip.Done,
        SWITCH_ON_ANIM or COMMAND_SWITCH_OFF => task_DekitayoIconAnim.ComesInGames ? Tip.Wait : Tip.UntilDone,
        FAST_NG_ANIM or FAST_NG_RETURN_ANIM => Tip.TooEarly,
        COMMAND_FUTA_OUT => Tip.Lid,
        NG_ANIM => Tip.Burnt,
        _ => null,
    };

    public bool IsDone => s_ChangeFlag;

    public SceneObject Lid => _lid;

    void MainFunc_Main()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        // A step whose condition fails falls through to the last arm and keeps its value, so a
        // waiting step needs no handler of its own.
        s_MoveFlag = s_MoveFlag switch
        {
            PRE_CLOTH_COMMAND => FoldCloths(),
            PRE_CLOTH_ANIM when _cloths!.CheckWait() => DropLid(),
            PRE_FUTA_FALL or PRE_FUTA_AFTER_WAIT => FutaFallFunc() ? PRE_SWITCH_CAMERA_MOVE : s_MoveFlag,
            PRE_SWITCH_CAMERA_MOVE when s_Cnt >= PRE_CAMERA_CNT => OfferSwitch(),
            COMMAND_SWITCH_ON => WaitForHeat(),
            SWITCH_ON_ANIM => ChangeSwitch(),
            COMMAND_SWITCH_OFF => Heat(),
            NG_ANIM => BlowLidOff(),
            FAST_NG_ANIM => LookTooEarly(),
            FAST_NG_RETURN_ANIM => HeatAgain(),
            PRE_FUTA_OPEN_CAMERA_MOVE when s_Cnt >= PRE_FUTA_OPEN_CAMERA_MOVEL_CNT => OfferLid(),
            COMMAND_FUTA_OUT when IsSwiped(ref s_CommandTask) => TakeLidOff(),
            FUTA_OUT_ANIM when _lidMove!.Get_End() => Reveal(),
            CLOTH_OPEN_ANIM when _cloths!.CheckWait() => Celebrate(),
            END_WAIT when s_Cnt >= END_WAIT_CNT => End(),
            _ => s_MoveFlag,
        };
    }

    MG027_MOVE_ OfferSwitch()
    {
        SetSwitch();
        return Begin(COMMAND_SWITCH_ON);
    }

    MG027_MOVE_ OfferLid()
    {
        ReleaseCamera();
        s_CommandTask = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(
            Object, _lid, FUTA_COMMAND_ANGLE, StartJustTouchFlag: false);
        // The arrow sits on the lid's top object if the lid has a tool_frypan_00_01 that gives
        // one, otherwise on the lid itself. Its angle is 90 less than the swipe's: 180 - 90 = 90.
        s_CommandTask.qzPassLineCommandYaji(
            ArrowOn(tool_frypan_00_01.GetComponentSub(_lid)?.GetTopPosObj() ?? _lid, FUTA_COMMAND_ANGLE - 90));
        return Begin(COMMAND_FUTA_OUT);
    }

    MG027_MOVE_ TakeLidOff()
    {
        SoundManager.playSE(SE.SE_KYOTSU_NABE_FUTAWOTORU);
        _lidMove = MG_IngredMove.Entry(_lid, eINGRED_MOVE_MODE.OUT)!;
        eff_PT_Common.LoadCustomEffect(pPT_smoke_40_00)!.Copy(_center).At(0, 0, 0).Scaled(SMOKE_SIZE, 1, SMOKE_SIZE);
        s_GoodEndFlag = true;
        return Begin(FUTA_OUT_ANIM);
    }

    MG027_MOVE_ Reveal()
    {
        _lidMove!.Release();
        // Without cloths CLOTH_OPEN_ANIM has to be skipped, because its condition calls CheckWait
        // on _cloths.
        if (_cloths == null) return Celebrate();
        _cloths.SetOpenAnimAll();
        return Begin(CLOTH_OPEN_ANIM);
    }

    MG027_MOVE_ Celebrate()
    {
        eff_PT_CircleKira.Entry(eff_PT_Common.LoadCustomEffect(pPT_CircleKira), 0, 0, DIV_2D_DROP_MODEL_EFFECT_HEIGHT,
            DIV_2D_DROP_MODEL_EFFECT_WIDTH);
        return Begin(END_WAIT);
    }

    static MG027_MOVE_ End()
    {
        _GameMainCommon.GameEndInit();
        return END_WAIT;
    }
}
