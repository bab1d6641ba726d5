using static Kelu.MiniGames.MG113.MG113_Main.Proc;
using static Kelu.MiniGames.MG113._MG113_PARA_DEF;

namespace Kelu.MiniGames.MG113;

// Play: the player follows the right heat, and the food gets on while the pot is near it.
sealed partial class MG113_Main
{
    internal enum Proc
    {
        PreEntryIngred, PreWaitIngredIn, PreWaitAppMeter, PreWaitMeter, WaitInput, SuccessStart, SuccessWait, SuccessDirection,
        FailStart, FailDirection, PreWaitFutaOn, End = 99,
    }

    enum Zone { TooCold, Cold, Right, Hot, TooHot }

    const float c_fHeatUpper = 600, c_fRangeYellow = 0.375f, c_fRangeBlue = 0.25f;
    const float Yellow = c_fHeatUpper * c_fRangeYellow, Blue = c_fHeatUpper * c_fRangeBlue;
    const float c_fScorchMax = 600, c_fDifficulty_Easy = 1.25f, c_fDifficulty_Normal = 1, c_fDifficulty_Hard = 0.75f;

    /// <summary>What the cooking gains in a frame at the right heat.</summary>
    const float Gain = 2;

    const SE c_seSurprised = SE.SE_WD1_MG536_BURUBURU;

    /// <summary>From the lowest flame to the highest.</summary>
    static readonly SE[] BoilingLoops = [SE.SE_KYOTSU_LOOP_NIRU_JYAKU, SE.SE_KYOTSU_LOOP_NIRU_CHU, SE.SE_KYOTSU_LOOP_NIRU_KYOU];
    static readonly SE[] RoastingLoops = [SE.SE_KYOTSU_YAKU_LOOP_JYAKU, SE.SE_KYOTSU_YAKU_LOOP_CHU, SE.SE_KYOTSU_YAKU_LOOP_KYOU];

    public readonly Heat m_clsHeat = new();

    float m_fOkCount, m_fCounter;
    bool m_bFailure;
    Zone _zone = Zone.Right;
    SE? _loop;

    public Proc m_iProc { get; private set; }

    /// <summary>From 0, the lowest flame, to 4.</summary>
    public int HeatLevel => (int)m_cmpKitchenSwitch2D.GetNowPower() - 1;

    public override int Done => (int)m_fOkCount;

    protected override int Goal => (int)c_fNumOk;

    protected override bool IsBusy => m_iProc is not (WaitInput or End);

    protected override bool IsOver => m_iProc == End;

    public float Progress => m_fOkCount / c_fNumOk;

    public Tip? Advice => m_iProc switch
    {
        < WaitInput or PreWaitFutaOn => Tip.Keep,
        // Until the player has read what it is about.
        WaitInput when _zone == Zone.Right && Progress < 0.05f => Tip.Keep,
        WaitInput when NextSecond >= Blue && HeatLevel > 0 => Tip.Hot,
        WaitInput when NextSecond <= -Blue && HeatLevel < Heat.c_iConroMax => Tip.Cold,
        WaitInput => _zone == Zone.Right ? Tip.Keep : Tip.Wait,
        FailStart or FailDirection => Tip.Spilt,
        _ => null,
    };

    /// <summary>How much too hot the pot is about to be. It follows the flame slowly, so later advice would come too late.</summary>
    float NextSecond => m_clsHeat.Difference + (m_clsHeat.SpeedAt(HeatLevel) - m_clsHeat.m_iTargetPlus) * qzSysDef._FPS_UPDATE;

    /// <summary>How much too hot the pot is when it boils over.</summary>
    static float ScorchMax => c_fScorchMax * keluGameInfo.GET_MG_RANK() switch
    {
        MG_RANK_DEF.EASY => c_fDifficulty_Easy,
        MG_RANK_DEF.HARD => c_fDifficulty_Hard,
        _ => c_fDifficulty_Normal,
    };

    SE[] Loops => m_iMgParameter == _ROAST ? RoastingLoops : BoilingLoops;

    protected override void Play() => m_iProc = m_iProc == WaitInput ? Cook() : RunEnding();

    Proc Cook()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        m_cmpLinkedConroSwitch.SetNowPowerDirect(m_cmpKitchenSwitch2D.GetNowPower());
        m_clsHeat.Run(HeatLevel, Progress, frames);

        float difference = m_clsHeat.Difference;
        Warn(difference);
        if (MathF.Abs(difference) < Blue) m_fOkCount = Math.Min(m_fOkCount + Gain * frames, c_fNumOk);
        ShowMeters();
        m_cmpIngred.SetTemperature(m_clsHeat.m_fHeat / Heat.c_fHeatMax);
        m_cmpIngred.SetDiff(difference / ScorchMax);
        m_cmpIngred.Progress = Progress;
        PlayLoop();
        return difference >= ScorchMax ? BoilOver() : m_fOkCount >= c_fNumOk ? Succeed() : WaitInput;
    }

    /// <summary>When the heat leaves the yellow zone, the button that helps begins to pulse.</summary>
    void Warn(float difference)
    {
        var zone = difference switch
        {
            >= Yellow => Zone.TooHot,
            >= Blue => Zone.Hot,
            <= -Yellow => Zone.TooCold,
            <= -Blue => Zone.Cold,
            _ => Zone.Right,
        };
        if (zone == _zone) return;

        _zone = zone;
        Pulse(up: zone == Zone.TooCold, down: zone == Zone.TooHot);
        if (zone is Zone.TooCold or Zone.TooHot) SoundManager.playSE(c_seSurprised);
    }

    void Pulse(bool up, bool down)
    {
        m_cmpKitchenSwitch2D.SetExpand_Up(up);
        m_cmpKitchenSwitch2D.SetExpand_Dw(down);
    }

    void ShowMeters()
    {
        m_cmpLinkedMeterClear.SetTarget((int)m_fOkCount, Jump);
        m_cmpLinkedMeterTemperature.SetTarget((int)m_clsHeat.m_fHeat, Jump);
        var (from, width) = Band(Yellow);
        m_cmpLinkedMeterTemperature.SetYellow(from, width);
        (from, width) = Band(Blue);
        m_cmpLinkedMeterTemperature.SetBlue(from, width);
    }

    /// <summary>A zone around the right heat, in shares of the meter.</summary>
    (float From, float Width) Band(float half)
    {
        float from = Math.Max(m_clsHeat.m_fTarget - half, 0), to = Math.Min(m_clsHeat.m_fTarget + half, Heat.c_fHeatMax);
        return (from / Heat.c_fHeatMax, (to - from) / Heat.c_fHeatMax);
    }

    void PlayLoop()
    {
        var loop = Loops[HeatLevel / 2];
        if (loop == _loop) return;

        StopLoop();
        _loop = loop;
        SoundManager.playLoopSE(loop);
    }

    void StopLoop()
    {
        if (_loop is { } loop) SoundManager.stopSE(loop);
        _loop = null;
    }
}
