using static Kelu.Game.TOOL_HANDMIXER_SWITCH_;
using static Kelu.MiniGames.MG061.MOVE_HAND_MIXER_;

namespace Kelu.MiniGames.MG061;

// The mixer's buttons, and the circles around the bowl.
sealed partial class MG061_HandMixer
{
    const float NG_PLUS_OUT_CNT_SLOW = 10, NG_PLUS_OUT_CNT_FAST = 20, NG_PLUS_OUT_CNT_MAX = 5 * NG_PLUS_OUT_CNT_FAST;
    const float ROLL_PLUS_NUM_KYOU = 3, ROLL_PLUS_NUM_WEAK = 1.3f;

    static readonly Vector3 SplashPlace = new(0, 2, 0);

    qzTouchCheck_Roll s_Command = null!;
    MG_RecoveryWipe? s_BichaTask;
    int s_ClearNum;
    float s_ClearNum_Sub;

    /// <summary>The finger still rests on the button that it pressed, and can't stir.</summary>
    bool s_TouchFlag;

    float OverflowOfStir => s_SwitchNo == ON_R ? NG_PLUS_OUT_CNT_FAST : NG_PLUS_OUT_CNT_SLOW;

    void SwitchOn()
    {
        if (!SwitchCommandFunc()) return;
        SetCommand();
        SoundManager.playLoopSE(SE_MIXER_DOUSA);
        s_TouchFlag = true;
        s_MoveFlag = TOUCH_COMMAND;
    }

    void AwaitFinger()
    {
        s_TouchFlag |= SwitchCommandFunc();
        if (s_TouchFlag && qzInput.IsTpDat()) return;
        s_TouchFlag = false;
        if (!s_Command.qz_CheckRollCommandTouch()) return;
        s_ToolTask.SetWaveFlag(false);
        s_MoveFlag = ROLL_COMMAND;
    }

    void Stir()
    {
        if (!s_Command.qz_CheckRollCommandTouch())
        {
            s_ToolTask.SetWaveFlag(true);
            s_MoveFlag = TOUCH_COMMAND;
            return;
        }

        float angle = s_Command.qzGetRollCommandPicAngle(1);
        s_ToolTask.SetCenterPos(new(P_X_MIXER_CENTER - DIV_TOOL_MOVE * Maths.Cos(angle), P_Y_MIXER_BASE,
            P_Z_MIXER_CENTER - DIV_TOOL_MOVE * Maths.Sin(angle)));
        if (s_Command.qz_CheckRollCommand()) Score();
    }

    bool SwitchCommandFunc()
    {
        var pressed = PressedButton();
        if (pressed == OFF || pressed == s_SwitchNo) return false;
        SetSwitchFunc(pressed);
        SoundManager.playSEone(SE.SE_KYOTSU_RANGE_SWITCH);
        return true;
    }

    /// <summary>Their places overlap on the screen, and a second click on one must not switch to the other.</summary>
    TOOL_HANDMIXER_SWITCH_ PressedButton()
    {
        bool isOnR = s_ToolTask.CheckTouchButtonR(p_Camera), isOnB = s_ToolTask.CheckTouchButtonB(p_Camera);
        if (isOnR && isOnB) isOnR = WayTo(s_ToolTask.p_Obj_SwitchR) <= WayTo(s_ToolTask.p_Obj_SwitchB);
        return isOnR ? ON_R : isOnB ? ON_B : OFF;

        float WayTo(SceneObject button) =>
            Vector2.Distance(qzInput.GetTpDatJust().Point, p_Camera.WorldToScreen(button.Position).XY);
    }

    void SetSwitchFunc(TOOL_HANDMIXER_SWITCH_ no)
    {
        s_SwitchNo = no;
        s_IngredTask.SetSiwtchNo(no);
        s_ToolTask.SetSwitchChange(no);
        if (s_WindObj != null) return;
        s_WindObj = p_WindData.Copy(s_ToolTask.p_Obj_RollLocator).At(0, DIV_Y_HAND_MIXER_WIND_EFFECT, 0);
        s_WindObj.Get<ParticleEmitter>()!.Color = s_IngredTask.p_ModelData.Color;
    }

    void SetCommand()
    {
        s_Command = qzTouchCheck_Roll.SetTask_Model(Object, p_RollCenter, p_TouchCheckR, false);
        s_Command.CountsBesideCentre = true;
        s_Command.qzSetRollCommandYaji_Object(p_RollCenter, s_YajiObj);
    }

    void Score()
    {
        bool isStrong = s_SwitchNo == ON_R;
        Splash(s_Splash, eEFF_SIBUKI_TYPE._01_00);
        if (isStrong) Splash(s_SplashKyou, eEFF_SIBUKI_TYPE._20_00);
        SoundManager.playSEone(isStrong ? SE.SE_KYOTSU_OTOSU_BECHA : SE.SE_KYOTSU_BOUL_MAZERU);
        s_ClearNum_Sub += isStrong ? ROLL_PLUS_NUM_KYOU : ROLL_PLUS_NUM_WEAK;
        s_ClearNum = (int)s_ClearNum_Sub;
        s_IngredTask.Whipped = Math.Min(s_ClearNum_Sub / ROLL_PLAY_MAX, 1);
        p_MeterTask.Set(s_ClearNum, MeterSpeed);
        if (s_ClearNum >= ROLL_PLAY_MAX)
        {
            Finish();
            return;
        }

        s_BowlTask.SetAddBowlOutCnt(OverflowOfStir);
        if (s_BowlTask.CheckBowlOut()) SpillOver();
    }

    void Splash(SceneObject? template, eEFF_SIBUKI_TYPE type) => effPT_Sibuki_EX.Entry(
        template, Object, type, s_IngredTask.p_SibukiColor, eEFF_SIBUKI_MOVE_PAT.DEF, p_Bowl.LocalPosition + SplashPlace, true);

    void SpillOver()
    {
        s_Command.qzReleaseRollCommandTask();
        s_BowlTask.SetBowlOutCnt(OverflowOfStir);
        s_ToolTask.SetWaveFlag(true);
        s_BichaTask = MG_RecoveryWipe.SetTask(p_Camera, Object, s_BichaData!);
        s_BichaTask.SetGushaEffectData(p_GushaData);
        s_MoveFlag = RECOVERY;
    }

    void Recover()
    {
        s_BichaTask!.Release();
        SetCommand();
        s_MoveFlag = TOUCH_COMMAND;
    }

    void Finish()
    {
        p_Part_Maru.Copy(Object).Position = p_Bowl.Position;
        SoundManager.playSEone(SE.SE_JYOUCHU_MARU_HYOUJI);
        s_Command.qzReleaseRollCommandTask();
        s_SwitchNo = OFF;
        s_ToolTask.SetSwitchOFF();
        s_IngredTask.SetSiwtchNo(OFF);
        s_WindObj?.Destroy();
        SoundManager.stopSE(SE_MIXER_DOUSA);
        s_MoveFlag = END_WAIT;
    }

    void LiftMixer()
    {
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), END_WAIT_CNT);
        s_ToolTask.SetCenterPosY(P_Y_MIXER_BASE + (P_Y_MIXER_OUT - P_Y_MIXER_BASE) * s_Cnt / PRE_IN_CNT);
    }
}
