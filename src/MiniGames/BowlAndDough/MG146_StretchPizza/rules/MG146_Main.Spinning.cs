using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.ROLL_CHECK_MUKI_;
using static Kelu.Game.ROLL_MOVE_FLAG_;
using static Kelu.MiniGames.MG146.MG146_PROC;

namespace Kelu.MiniGames.MG146;

// Stirring: it makes the dough spin and grow, and then gathers the strength of the toss, until the finger lifts.
sealed partial class MG146_Main
{
    const float c_fJumpPowMax = 10, c_fJumpPowAdd = 1, c_fNeedPowAdd = 1, c_fNeedPowMax = 5, c_fNextProcSpd = 0.9f;
    const float c_fTpAdjust = -60, c_fInputRadius = 250;
    const float c_fDiv_BuruBuru = 250, WiderWithDough = 150, ShakesFrom = 15;
    const int c_fFrm_BuruBuruInterval = 60;

    /// <summary>Who has stirred for so long, be it with short breaks, and still not got there, stirs too slowly.</summary>
    const float PatienceFrames = 270, LongBreakFrames = 200;

    /// <summary>After so long without a turn around the arrow's middle, the arrow shows again where to stir.</summary>
    const float FruitlessFrames = 100;

    /// <summary>By stage, the commands that take the power from the least for a good toss to far too much.</summary>
    static readonly float[] m_fRollNumTillOut = [8, 5, 4, 3];

    qzTouchCheck_Roll? m_cmpInput;
    int m_iJumpOkCounter = 1;
    float m_fJumpPower, m_fNeedPower, _stirringFrames, _fruitlessFrames;
    bool m_bAppBuruBuru, _turnsBack;

    bool IsFingerUp => m_cmpInput!.qz_CheckRollCommandStatus() is ROLL_MOVE_FLAG_JUST_RELEASE or ROLL_MOVE_FLAG_NO_TOUCH;

    bool IsSpinLost => MathF.Abs(m_cmpLinkedPizza.GetSpdPer) < c_fNextProcSpd;

    MG146_PROC ProcRoll()
    {
        bool hasTurned = m_cmpInput!.qz_CheckRollCommand();
        if (hasTurned) Push(isBalanced: true);
        RemindOfCircle(hasTurned);
        if (!IsFingerUp) _stirringFrames += qzSysDef.qzCOUNT_UP();
        else if (_fruitlessFrames >= LongBreakFrames) _stirringFrames = 0;
        m_cmpLinkedPizza.SetIsInput(!IsFingerUp);
        m_cmpLinkedHand.SetSpdPer(m_cmpLinkedPizza.GetSpdPer);
        if (m_cmpLinkedPizza.m_fSpreadPoint < m_cmpLinkedPizza.GetSpreadPointNowMax || IsSpinLost
            || MathF.Abs(m_fNeedPower) < c_fNeedPowMax) return Stir;

        // While the gauge still fades out, it can't come back.
        if (!m_cmpLinkedMeter.IsStat(MG_METER_STAT.IDLE)) return Stir;

        m_cmpLinkedPizza.SetProc_JumpReady();
        m_fJumpPower = _stirringFrames = 0;
        m_cmpLinkedMeter.SetTarget(0, 0);
        m_cmpLinkedMeter.FadeIn(MG_Meter.METER_FADE_DEF);
        m_bAppBuruBuru = false;
        return PreJumpReady;
    }

    /// <summary>Small circles beside the middle turn nothing, which nobody can know who doesn't see the arrow.</summary>
    void RemindOfCircle(bool hasTurned)
    {
        bool wasReminded = _fruitlessFrames >= FruitlessFrames;
        _fruitlessFrames = hasTurned ? 0 : _fruitlessFrames + qzSysDef.qzCOUNT_UP();
        bool isReminded = _fruitlessFrames >= FruitlessFrames;
        if (isReminded != wasReminded) m_cmpLinkedYaji_Roll.Change(isReminded ? INST_IN : INST_OUT);
    }

    MG146_PROC ProcPreJumpReady()
    {
        ControlPower(c_fJumpPowAdd, c_fJumpPowMax);
        if (IsSpinLost) return LoseSpin();
        if (m_fJumpPower >= c_fJumpPowMax) return JumpReady;
        if (!IsFingerUp) return PreJumpReady;

        m_cmpLinkedHand.SetProcSwing();
        return LetGo();
    }

    MG146_PROC ProcJumpReady()
    {
        ControlPower(c_fJumpPowMax / m_fRollNumTillOut[m_iJumpOkCounter - 1], 2 * c_fJumpPowMax);
        if (IsSpinLost) return LoseSpin();
        if (!IsFingerUp && m_fJumpPower < 2 * c_fJumpPowMax) return JumpReady;

        m_cmpLinkedHand.SetProcSwingFirst();
        return LetGo();
    }

    MG146_PROC LoseSpin()
    {
        HidePower();
        m_cmpLinkedPizza.SetProc_RollRet();
        m_cmpLinkedHand.SetProcRoll_Move();
        Caption.Say(Tip.TooSlow);
        return Stir;
    }

    MG146_PROC LetGo()
    {
        ReleaseInput();
        return SwingWait;
    }

    void AskForStirring()
    {
        var middle = qzModel_Matrix.Get_ScreenTranse(m_cmpLinkedPizza.Object, true);
        m_cmpInput = qzTouchCheck_Roll.SetTask(
            Object, middle.X, middle.Y + c_fTpAdjust, c_fInputRadius, false);
        m_cmpInput.qzSetRollCommandYaji(m_cmpLinkedYaji_Roll);
    }

    void ReleaseInput()
    {
        m_cmpInput?.qzReleaseRollCommandTask();
        m_cmpInput = null;
    }

    /// <param name="isBalanced">Turns to both sides cancel each other out.</param>
    void Push(bool isBalanced)
    {
        bool isRight = m_cmpInput!.qz_CheckRollAngle() == ROLL_CHECK_MUKI_R;
        m_cmpLinkedPizza.AddAngularForce(isRight);
        if (!isBalanced) return;

        float before = m_fNeedPower;
        m_fNeedPower = Maths.Clamp(before + (isRight ? c_fNeedPowAdd : -c_fNeedPowAdd), -c_fNeedPowMax, c_fNeedPowMax);
        if (MathF.Abs(m_fNeedPower) < MathF.Abs(before)) _turnsBack = true;
        else if (MathF.Abs(m_fNeedPower) > 1) _turnsBack = false;
    }

    void ControlPower(float gain, float most)
    {
        if (!m_cmpInput!.qz_CheckRollCommand()) return;

        m_fJumpPower = Math.Min(m_fJumpPower + gain, most);
        m_cmpLinkedHand.SetJumpPower(m_fJumpPower);
        m_cmpLinkedMeter.SetTarget((int)m_fJumpPower, 0);
        Push(isBalanced: false);
        if (m_fJumpPower >= ShakesFrom && !m_bAppBuruBuru) Shake();
    }

    /// <summary>The dough trembles: much more, and it flies away.</summary>
    void Shake()
    {
        float halfWidth = c_fDiv_BuruBuru + WiderWithDough * m_cmpLinkedPizza.m_fSpreadPoint / MG146_Pizza.c_fSpreadMax;
        // Behind the gauge that says how much is too much.
        var middle = qzModel_Matrix.Get_ScreenTranse(m_cmpLinkedPizza.Object).WithZ(defineApl.Z_EFF);
        eff_EF_BuruBuru.SetTask(Object, m_resEfBuruBuru, middle, halfWidth, 0)!.SetScale(new(2));
        SoundManager.playSE(SE.SE_WD1_MG536_BURUBURU);
        m_bAppBuruBuru = true;
        task_Func.Entry_Frame(Object, c_fFrm_BuruBuruInterval, _ => m_bAppBuruBuru = false, null);
    }

    void HidePower()
    {
        m_cmpLinkedMeter.SetTarget(0, 0);
        m_cmpLinkedMeter.FadeOut(MG_Meter.METER_FADE_DEF);
    }
}
