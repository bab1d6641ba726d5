using static Kelu.Game.KELU_OVEN_METER_RESULT;

namespace Kelu.MiniGames.MG078;

// Play, step by step. The tens part the chapters: preparing, the dial, baking, trying again, burning, the end.
sealed partial class MG078_Oven
{
    enum Step
    {
        Open = 0, Opening, ApproachTray, RaiseTray, PushTray, TrayEnters, ApproachDoor, Close, Closing, ApproachDial,
        MeterComes = 20, WaitForStart, WaitForStop, Stopped, MeterGoes, Bake, Done,
        Mistake = 30, MeterLeaves,
        Overdone = 40, MeterWithdraws, Burn, Smoulder, Scorch,
        Shine = 80, End = 90,
    }

    const SE BakingSound = SE.SE_CREAM_IRERU_ONE;

    Step s_sProc;
    float s_Cnt;
    qzMoveCamera? m_pMoveCamera;
    eff_Gusha? m_cmpEfGusha;

    /// <summary>The needle has been judged: from here on the clock no longer counts.</summary>
    bool m_bEndFunc;

    /// <summary>What the player is to do now, or has done wrong.</summary>
    public Tip? Advice => s_sProc switch
    {
        Step.Open => Tip.Open,
        Step.PushTray => Tip.Push,
        Step.Close => Tip.Close,
        Step.WaitForStart => Tip.Start,
        Step.WaitForStop when s_OvenMeter.isStop() => null,
        Step.WaitForStop => s_OvenMeter.m_Stat == KELU_OVEN_METER_STATE.EXECUTE ? Tip.Stop : Tip.Start,
        Step.Bake => Tip.Baking,
        Step.Overdone or Step.MeterWithdraws or Step.Burn or Step.Smoulder or Step.Scorch => Tip.Burnt,
        _ => null,
    };

    /// <summary>How far the oven's work has got, from 0 to 1; null while it is off.</summary>
    public float? Baked =>
        s_sProc is Step.Bake or Step.Burn or Step.Smoulder or Step.Scorch ? Math.Min(s_Cnt / BURN_TIME, 1) : null;

    public bool IsBurnt => m_bEndFunc && s_Result == MG078_RESULT.BAD;

    public keluOvenMeter Dial => s_OvenMeter;

    bool HasCameraArrived => m_pMoveCamera == null || m_pMoveCamera.Get_End();

    void RunStep()
    {
        s_Cnt += qzSysDef.qzGetDeltaTime();
        s_sProc = s_sProc switch
        {
            < Step.MeterComes => Prepare(),
            < Step.Bake => UseDial(),
            Step.Bake or Step.Done => Bake(),
            < Step.Overdone => TryAgain(),
            < Step.Shine => Burn(),
            _ => Finish(),
        };
    }

    Step Prepare()
    {
        switch (s_sProc)
        {
            case Step.Open when IsSwiped():
                s_OvenAnim.SetOpenAnim(DOOR_SPEED);
                return Step.Opening;
            case Step.Opening when s_OvenAnim.CheckAnimEnd():
                MoveCamera(OpenCamera);
                return Step.ApproachTray;
            case Step.ApproachTray when HasCameraArrived:
                ReleaseCamera();
                MG_IngredName.SetIngredName_RecpeTbl();
                entryTray();
                SoundManager.playSE(SE.SE_MARUKUMAGERU, delay: 0.5f * ENTRY_TIME);
                return Begin(Step.RaiseTray);
            case Step.RaiseTray when s_Cnt >= ENTRY_TIME:
                regInputEnter();
                return Begin(Step.PushTray);
            case Step.PushTray when IsSwiped():
                enterTray();
                SoundManager.playSE(SE.SE_KYOTSU_AJIMI_EAT);
                return Begin(Step.TrayEnters);
            case Step.TrayEnters when !HasCameraArrived:
                return Begin(Step.TrayEnters);
            case Step.TrayEnters when s_Cnt >= ENTER_WAIT_TIME:
                MoveCamera(WaitCloseCamera);
                return Begin(Step.ApproachDoor);
            case Step.ApproachDoor when HasCameraArrived:
                ReleaseCamera();
                regInputClose();
                return Begin(Step.Close);
            case Step.Close when IsSwiped():
                s_OvenAnim.SetCloseAnim(DOOR_SPEED);
                return Step.Closing;
            case Step.Closing when s_OvenAnim.CheckAnimEnd():
                MoveCamera(CloseCamera);
                return Step.ApproachDial;
            case Step.ApproachDial when HasCameraArrived:
                ReleaseCamera();
                m_Smoke.SetSortingLayer(eSYS_SORTING_LAYER_DEF.eSL_FOREGROUND);
                SetSmoke(white: 0, black: 0);
                s_Result = MG078_RESULT.BAD;
                return ShowMeter();
            default:
                return s_sProc;
        }
    }

    Step UseDial()
    {
        switch (s_sProc)
        {
            case Step.MeterComes when s_OvenMeter.fadeEndCheck():
                return Step.WaitForStart;
            case Step.WaitForStart when !s_OvenMeter.isStop():
                Caption.ReportSuccess();
                return Step.WaitForStop;
            case Step.WaitForStop when s_OvenMeter.isStop():
                return Judge(s_OvenMeter.getResult());
            case Step.Stopped when s_Cnt >= STOP_WAIT_TIME:
                SoundManager.playSE(SE.MENU_WIPE_IN);
                s_OvenMeter.fadeOut();
                return Step.MeterGoes;
            case Step.MeterGoes when s_OvenMeter.fadeEndCheck():
                return HeatOven(Step.Bake);
            default:
                return s_sProc;
        }
    }

    Step Judge(KELU_OVEN_METER_RESULT verdict)
    {
        // The needle can't run on from here. Another try begins with a new dial.
        s_OvenMeter.m_StartButton.disable();
        if (verdict == BAD_LOW)
        {
            m_cmpEfGusha = eff_Gusha.Entry(m_resEfGusha, new(0, 0, defineApl.Z_EFF), in_eDirect: eEF_GUSHA_DIRECT.UR);
            return Step.Mistake;
        }

        m_bEndFunc = true;
        if (verdict == BAD_OVER) keluGameInfo.SET_MG_ENDCOND(MINIGAME_ENDCOND_DEF.KOGE);
        s_Result = verdict switch { GOOD => MG078_RESULT.GOOD, BAD_OVER => MG078_RESULT.BAD, _ => MG078_RESULT.NORMAL };
        return Begin(verdict == BAD_OVER ? Step.Overdone : Step.Stopped);
    }

    Step Bake()
    {
        if (s_sProc == Step.Done)
        {
            if (s_Cnt < KIRA_WAIT_TIME) return Step.Done;
            eff_PT_CircleKira.Entry(s_CircleKira, 0, 0, 200, 200, qzSysDef.qzCHG_FPS(15), 15);
            s_OvenAnim.SetOpenAnim(DOOR_SPEED);
            return Begin(Step.Shine);
        }

        s_IngredAnim.play(OK_ANIM_FRAME[s_ObjNo] * Math.Min(s_Cnt / BURN_TIME, 1));
        if (s_Cnt < BURN_TIME) return Step.Bake;

        CoolOven();
        SetSmoke(white: 1, black: 0);
        return Begin(Step.Done);
    }

    Step TryAgain()
    {
        if (s_sProc == Step.Mistake)
        {
            if (!m_cmpEfGusha!.IsEnd()) return Step.Mistake;
            m_cmpEfGusha.Release();
            SoundManager.playSE(SE.SE_WD1_KYOTSU_FADE_OUT);
            s_OvenMeter.fadeOut();
            return Step.MeterLeaves;
        }

        if (!s_OvenMeter.fadeEndCheck()) return Step.MeterLeaves;
        s_OvenMeter.setFrame(++s_MeterFrame);
        s_OvenMeter.setMovePos(0);
        s_OvenMeter.reset();
        Caption.Say(Tip.TooShort);
        return ShowMeter();
    }

    Step Burn()
    {
        switch (s_sProc)
        {
            case Step.Overdone when s_Cnt >= STOP_WAIT_TIME:
                SoundManager.playSE(SE.SE_WD1_KYOTSU_FADE_OUT);
                s_OvenMeter.fadeOut();
                return Begin(Step.MeterWithdraws);
            case Step.MeterWithdraws when s_OvenMeter.fadeEndCheck():
                return HeatOven(Step.Burn);
            case Step.Overdone or Step.MeterWithdraws:
                return s_sProc;
        }

        s_IngredAnim.play(NG_ANIM_FRAME[s_ObjNo] * Math.Min(s_Cnt / BURN_TIME, 1));
        switch (s_sProc)
        {
            case Step.Burn when s_Cnt > NG_TIME / 3:
                SetSmoke(white: 0, black: 1);
                return Step.Smoulder;
            case Step.Smoulder when s_Cnt > NG_TIME * 2 / 3:
                SetSmoke(white: 0, black: 2);
                return Step.Scorch;
            case Step.Scorch when s_Cnt >= NG_TIME:
                CoolOven();
                s_IngredAnim.stop();
                s_OvenAnim.SetOpenAnim(DOOR_SPEED);
                SoundManager.playSE(SE.SE_HANABI_BAKUHATSU);
                return Begin(Step.Shine);
            default:
                return s_sProc;
        }
    }

    Step Finish()
    {
        if (s_sProc == Step.Shine) return s_Cnt >= KIRA_TIME ? Begin(Step.End) : Step.Shine;
        if (s_Cnt >= END_WAIT_TIME) _GameMainCommon.GameEndInit();
        return Step.End;
    }

    Step Begin(Step step)
    {
        s_Cnt = 0;
        return step;
    }

    Step ShowMeter()
    {
        SoundManager.playSE(SE.SE_WD1_KYOTSU_FADE_IN);
        s_OvenMeter.fadeIn();
        return Begin(Step.MeterComes);
    }

    Step HeatOven(Step next)
    {
        MoveCamera(BurningCamera);
        SoundManager.playSE(BakingSound, delay: 1.2f);
        s_OvenAnim.SetSwitchON(BURN_SPEED);
        return Begin(next);
    }

    void CoolOven()
    {
        ReleaseCamera();
        SoundManager.stopSE(BakingSound, fade: 0.5f);
        s_OvenAnim.SetSwitchOFF(SWITCH_OFF_SPEED);
        SoundManager.playSE(SE.SE_JYOUCHU_COUNT_END, pitch: 0.8f);
    }

    void MoveCamera(MOVE_CAMERA_PARA target, float frames = CAMERA_MOVE_TIME)
    {
        ReleaseCamera();
        m_pMoveCamera = qzMoveCamera.Entry(MAIN_CAMERA, target, frames);
    }

    void ReleaseCamera()
    {
        m_pMoveCamera?.Release();
        m_pMoveCamera = null;
    }
}
