using static Kelu.Game._TOOL_BLENDER_00_MODE;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG024;

// The steps of play. Each answers which one comes next.
sealed partial class MG024_Main
{
    int m_iRollTblNum, m_iNowRollSpd, m_iDifficulty, m_iInIngredCount, m_iNowIngredColor, m_iLoopSeID;
    float m_fCounter, m_fWaitEffectCounter;
    qzTouchCheck_Line? m_cmpInput_Line;
    MG_RecoveryWipe m_cmpBicha = null!;

    Proc RunStep() => m_iProc switch
    {
        Proc.WaitPushSwitch when qzCommon.chkTPcellJust(Switch) => PressSwitch(),
        Proc.WaitRollMax when HasPassed(c_fPreChangeTime) => WarmUp(),
        Proc.WaitHandIn when m_cmpLinkedHand.IsFieldIn() => AskForPour(),
        Proc.RandomRoll when m_cmpInput_Line!.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND => BeginPour(),
        Proc.RandomRoll when HasPassed(s_fDifficultyTimeTbl[m_iDifficulty]) => ChangePowerAtRandom(),
        Proc.WaitArrivePourPosition when m_cmpLinkedHand.IsPourReady() => Pour(),
        Proc.SuccessIn when m_cmpLinkedHand.IsPourEnd() => Praise(),
        Proc.SuccessWaitEnd when HasWaited(c_fEffectWaitTime) => m_iInIngredCount < PoursNeeded ? SendHandAway() : Finish(),
        Proc.FailureWaitEnd when m_cmpLinkedHand.IsPourEnd() && m_cmpBicha.CheckEnd() => CleanUp(),
        Proc.WaitHandReturn when m_cmpLinkedHand.IsEscapeEnd() => FetchIngredient(),
        Proc.CompDirection when HasWaited(c_fClearDelayTime) => SwitchOff(),
        _ => m_iProc,
    };

    bool HasPassed(float frames) => (m_fCounter += qzSysDef.qzCOUNT_UP()) >= frames;

    bool HasWaited(float frames) => (m_fWaitEffectCounter += qzSysDef.qzCOUNT_UP()) >= frames;

    Proc PressSwitch()
    {
        m_cmpTool.SetSwitchOnOff(true);
        ChangePower();
        SoundManager.playSEone(c_seSwitch);
        return Proc.WaitRollMax;
    }

    /// <summary>Once through all powers, from the lowest to the highest.</summary>
    Proc WarmUp()
    {
        ChangePower();
        if (m_iRollTblNum < c_iRollPower_All) return Proc.WaitRollMax;

        ShufflePowers();
        ShowColor();
        return FetchIngredient();
    }

    void ChangePower()
    {
        (m_iNowRollSpd, m_fCounter) = (m_iRollTbl[m_iRollTblNum], 0);
        m_iRollTblNum++;
        m_cmpTool.SetPowerMode(Power);
        m_cmpIngred.SetRollSpd(m_iNowRollSpd);
        if (!SoundManager.IsPlay(c_seMixer)) m_iLoopSeID = SoundManager.playLoopSE(c_seMixer);
        SoundManager.setVolume(m_iLoopSeID, m_iNowRollSpd);
    }

    void ShufflePowers()
    {
        m_iRollTblNum = 0;
        for (int i = 0; i < 10; i++) SwapPowers(Chance.Range(0, c_iRollPower_All), Chance.Range(0, c_iRollPower_All));
    }

    void SwapPowers(int one, int other) => (m_iRollTbl[one], m_iRollTbl[other]) = (m_iRollTbl[other], m_iRollTbl[one]);

    Proc ChangePowerAtRandom()
    {
        ChangePower();
        if (m_iRollTblNum == c_iRollPower_All)
        {
            ShufflePowers();
            if (m_iRollTbl[0] == m_iNowRollSpd) SwapPowers(0, 1);
        }

        if (!HelpsWithTiming) return Proc.RandomRoll;
        bool isNow = Power == _POWER_MIN;
        if (isNow) SoundManager.playSEOnePitch(c_seTiming, c_fTimingPitch);
        m_cmpLinkedYaji.AnimFrame(0, stopF: !isNow);
        return Proc.RandomRoll;
    }

    Proc FetchIngredient()
    {
        m_cmpTool.Face.Mood = Mood.Happy;
        m_cmpLinkedHand.SetInIngredAndFieldIn(m_resInIngreds[_table.Pours[m_iInIngredCount]]!);
        return Proc.WaitHandIn;
    }

    Proc AskForPour()
    {
        m_cmpInput_Line =
            qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(m_cmpLinkedHand.Object, c_fRotInputLine, StartJustTouchFlag: false);
        if (!HelpsWithTiming) return Proc.RandomRoll;

        var place = m_objMainParent.PointToWorld(c_vec3Pos_Yaji);
        m_cmpLinkedYaji.Line360_3D(place, MG_LINE_PAT_YAJI_TMG_00, c_vec3Rot_Yaji);
        m_cmpLinkedYaji.AnimFrame(0, stopF: Power != _POWER_MIN);
        return Proc.RandomRoll;
    }

    Proc BeginPour()
    {
        m_cmpInput_Line!.qzReleaseLineCommandTask();
        m_cmpInput_Line = null;
        m_cmpLinkedHand.SetProcGoPourPosition();
        return Proc.WaitArrivePourPosition;
    }

    Proc Pour()
    {
        m_cmpLinkedHand.SetPour();
        if (Power >= _POWER_MIDDLE) return Splash();

        var pours = _table.Pours;
        if (m_iInIngredCount == 0 || pours[m_iInIngredCount] != pours[m_iInIngredCount - 1]) ShowName();
        m_cmpIngred.Receive(m_cmpLinkedHand.Ingredient);
        return Proc.SuccessIn;
    }

    Proc Splash()
    {
        m_cmpTool.Face.Mood = Mood.Surprised;
        m_cmpIngred.Spatter();
        var splash = m_resBicha[_table.SplashOfPour[m_iInIngredCount]]!;
        m_cmpBicha = MG_RecoveryWipe.SetTask(SceneCameras.Main, Object, splash);
        m_cmpBicha.FoodColor = m_cmpIngred.Mixture.Liquid.Color;
        m_cmpBicha.SetGushaEffectData(m_resEffectGusha);
        return Proc.FailureWaitEnd;
    }

    Proc Praise()
    {
        eff_PT_ox.SpreadHearts(m_resEffestGood, m_cmpIngred.Object);
        m_cmpTool.Face.Mood = Mood.Laughing;
        m_iInIngredCount++;
        ShowColor();
        m_cmpIngred.Mix((float)m_iInIngredCount / PoursNeeded);
        m_iDifficulty = Math.Min(m_iDifficulty + 1, c_iDifficultyMax - 1);

        // So the power changes as soon as the next hand is there.
        m_fCounter = s_fDifficultyTimeTbl[m_iDifficulty];
        m_cmpLinkedMeter.Set(m_iInIngredCount, MeterSpeed);
        m_fWaitEffectCounter = 0;
        return Proc.SuccessWaitEnd;
    }

    void ShowColor()
    {
        int color = _table.Colors[m_iInIngredCount];
        if (color != m_iNowIngredColor) m_cmpIngred.SetModelChange(color);
        m_iNowIngredColor = color;
    }

    Proc SendHandAway()
    {
        m_cmpLinkedHand.SetProcEscape();
        return Proc.WaitHandReturn;
    }

    Proc CleanUp()
    {
        m_cmpBicha.Release();
        m_iDifficulty = Math.Max(m_iDifficulty - 1, 0);
        return SendHandAway();
    }

    Proc Finish()
    {
        m_fWaitEffectCounter = 0;
        m_cmpLinkedHand.SetProcEscape();
        return Proc.CompDirection;
    }

    Proc SwitchOff()
    {
        StopMixer();
        return Proc.End;
    }

    void StopMixer()
    {
        m_cmpTool.SetSwitchOnOff(false);
        m_cmpTool.SetPowerMode(_STOP);
        m_cmpIngred.SetRollSpd((int)_STOP);
        SoundManager.stopSE(c_seMixer);
    }
}
