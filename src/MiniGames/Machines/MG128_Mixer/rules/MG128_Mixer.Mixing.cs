using static Kelu.Game.TOOL_MIXER_FUTA_ANIM_KIND;
using static Kelu.MiniGames.MG128.MOVE_MIXER_;

namespace Kelu.MiniGames.MG128;

// Switch and lid. The lid's counter runs while the mixer does; near its limit the lid is loose, and stays so until it is shut.
sealed partial class MG128_Mixer
{
    const float MIXER_FUTA_OUT_CNT_MIN = 120, MIXER_FUTA_OUT_CNT_WID_NUM = 3, MIXER_FUTA_OUT_CNT_ONE_WID = 60;
    const float MIXER_FUTA_LIMIT_INFORMS = 90, MIXER_ONE_TOUCH_PLUS_CNT = 40, MIXER_ONE_TOUCH_PRE_OUT_PLUS_CNT = 6;
    const float INGRED_CHANGE_CNT_MAX = 300, DIV_R_MIXER_WATER = 20, DIV_Y_FUTA_UP = 0.9f;
    const float ITEM_WAVE_CNT_MAX = 10, DIV_X_WAVE_MIN = 0.2f, DIV_X_WAVE_DIV = 0.2f;
    const int MeterSpeed = 2;

    float s_FutaCnt, s_FutaCntMax;
    bool s_bFutaUp, s_FirstSwitchFlag, s_FirstFutaTouchFlag;

    /// <summary>When the switch was pressed. Who clicks it again and again could read no words that change each time.</summary>
    bool _wasLidLoose;

    float WarningStart => s_FutaCntMax - MIXER_FUTA_LIMIT_INFORMS;

    /// <summary>One of the mixers has its switch on the lid.</summary>
    bool IsSwitchTouched => qzCommon.chkTPcell_Camera(Switch, p_Camera);

    MOVE_MIXER_ RunStep() => s_MoveFlag switch
    {
        COMMAND_SWITCH_OFF => Rest(),
        COMMAND_SWITCH_ON when IsSwitchTouched => Mix(),
        COMMAND_SWITCH_ON => LetGo(),
        RECOVERY when s_RecoveryTask!.IsEnd() => PutLidBack(),
        RECOVERY_END_CAMERA when s_CameraTask!.Get_End() => ReadyAgain(),
        _ => s_MoveFlag,
    };

    void DrawLidLimit() => s_FutaCntMax =
        MIXER_FUTA_OUT_CNT_MIN + MIXER_FUTA_OUT_CNT_ONE_WID * Chance.Range(0f, MIXER_FUTA_OUT_CNT_WID_NUM);

    MOVE_MIXER_ Rest()
    {
        if (s_FutaCnt >= WarningStart) s_FutaCnt = Math.Max(s_FutaCnt - qzSysDef.qzCOUNT_UP(), WarningStart);
        if (qzCommon.chkTPcellHeld(Switch)) return SwitchOn();
        if (IsLidLoose && s_MixerTask.CheckFutaTouchJust(p_Camera)) ShutLid();
        return COMMAND_SWITCH_OFF;
    }

    void ShutLid()
    {
        LiftLid(false);
        SoundManager.playSE(SE.SE_MIXER_FUTA_TOJIRU);
        (s_FirstFutaTouchFlag, s_FutaCnt) = (true, 0);
        s_IngredTask.Settle();
    }

    MOVE_MIXER_ SwitchOn()
    {
        // Who presses a switch that sits on the lid presses the lid, too.
        if (IsLidLoose && s_MixerTask.GetFutaSwitchObj() != null) ShutLid();
        _wasLidLoose = IsLidLoose;
        if (!s_FirstSwitchFlag) s_IngredTask.SetDispIngredInit();
        s_FirstSwitchFlag = true;
        s_MixerTask.SetSwitchON();
        SoundManager.playSE(SE.SE_KYOTSU_RANGE_SWITCH);
        SoundManager.playLoopSE(SE.SE_MIXER_DOUSA);
        if (s_FutaCnt == 0) DrawLidLimit();
        else s_FutaCnt += s_FutaCnt < WarningStart - 1 ? MIXER_ONE_TOUCH_PLUS_CNT : MIXER_ONE_TOUCH_PRE_OUT_PLUS_CNT;
        return COMMAND_SWITCH_ON;
    }

    MOVE_MIXER_ Mix()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        s_IngredTask.Turn(DIV_R_MIXER_WATER * frames);
        s_MixerTask.GetCutterObj()?.LocalAngles = s_IngredTask.Angles;
        s_ClearNum += frames;
        s_IngredTask.ShowProgress(s_ClearNum / INGRED_CHANGE_CNT_MAX);
        p_MeterTask.Set((int)s_ClearNum, MeterSpeed);
        if (s_ClearNum >= CLEAR_MAX) return Finish();

        s_FutaCnt += frames;
        RattleLid(Math.Max(s_FutaCnt - WarningStart, 0) / MIXER_FUTA_LIMIT_INFORMS);
        return s_FutaCnt >= s_FutaCntMax ? ThrowLid() : COMMAND_SWITCH_ON;
    }

    /// <param name="share">How much of the warning has passed.</param>
    void RattleLid(float share)
    {
        s_MixerTask.SetWaveAnimON(ITEM_WAVE_CNT_MAX, DIV_X_WAVE_MIN + DIV_X_WAVE_DIV * share, in_RestartFlag: false);
        if (!IsLidLoose)
        {
            s_MixerTask.SetFutaAnim(NONE);
            return;
        }

        var kind = s_MixerTask.GetBaseFutaAnimKind();
        LiftLid(kind == Y_MOVE);
        s_MixerTask.SetFutaAnim(kind);
    }

    void LiftLid(bool isUp)
    {
        if (isUp != s_bFutaUp) s_MixerTask.AddFutaBaseY(isUp ? DIV_Y_FUTA_UP : -DIV_Y_FUTA_UP);
        s_bFutaUp = isUp;
    }

    MOVE_MIXER_ LetGo()
    {
        StopMotor();
        if (IsLidLoose && s_MixerTask.GetBaseFutaAnimKind() == LEFT_UP) LiftLid(true);
        return COMMAND_SWITCH_OFF;
    }

    MOVE_MIXER_ Finish()
    {
        StopMotor();
        LiftLid(false);
        s_IngredTask.ShowEnd();
        return END_WAIT;
    }

    void StopMotor()
    {
        s_MixerTask.SetSwitchOFF();
        s_MixerTask.SetFutaAnim(NONE);
        s_MixerTask.SetWaveAnimOFF();
        s_IngredTask.Rest();
        SoundManager.stopSE(SE.SE_MIXER_DOUSA);
    }
}
