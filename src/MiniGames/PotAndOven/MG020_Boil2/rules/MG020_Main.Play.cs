using static Kelu.Game.ROLL_CHECK_MUKI_;
using static Kelu.MiniGames.MG020.MG020_Main.Proc;

namespace Kelu.MiniGames.MG020;

// Play: the heat rises, stirring cools, and the dish gets on while the heat is right.
sealed partial class MG020_Main
{
    internal enum Proc
    {
        PreWait, PreTool, PreMeter, PreName = 5, PrePour, Playing = 10, CompleteWait, Sparkle, Scorching,
        BringIn = 20, Arrive, AwaitSwipe, Pour, PutAway, End = 99,
    }

    const float c_fParameterKogeMoreSafeMin = 40, c_fParameterKogeMoreSafeMax = 60;
    const float c_fParameterKogeSafeMin = 35, c_fParameterKogeSafeMax = 65;
    const float MiddleHeat = 50, StirredEnough = 45, CooledEnough = 55;
    const float c_fDecreaseKoge = -3.5f, c_fAddSpeed = 0.3f, HalfProgress = 0.5f;
    const float c_fDifficulty_Easy = 0.75f, c_fDifficulty_Normal = 1, c_fDifficulty_Hard = 1.5f;
    const SE c_seMazeru = SE.SE_KYOTSU_BOUL_MAZERU;

    float m_fParameterClear, m_fParameterKoge = MiddleHeat, m_fCounter;
    int m_iInIngred;

    /// <summary>From the middle of the star until it is a little cooler, or the words would come and go with each turn.</summary>
    bool _needsStirring;

    /// <summary>In the same way, from beyond the star until it is clearly cooler.</summary>
    bool _isTooHot;

    ROLL_CHECK_MUKI_ m_eSaveRotMuki;
    qzTouchCheck_Roll? m_cmpRoll;

    public Proc m_iProc { get; private set; }

    /// <summary>From 0 to 100, at which the food burns.</summary>
    public float Heat => m_fParameterKoge;

    public float Progress => m_fParameterClear / c_fParameterClearMax;

    public override int Done => (int)m_fParameterClear;

    protected override int Goal => c_fParameterClearMax;

    protected override bool IsBusy => m_iProc is CompleteWait or Sparkle or Scorching;

    protected override bool IsOver => m_iProc == End;

    public Tip? Advice => m_iProc switch
    {
        Playing when _isTooHot => Tip.Cool,
        Playing when m_fParameterKoge < c_fParameterKogeMoreSafeMin => Tip.Warm,
        Playing when _needsStirring => Tip.Keep,
        AwaitSwipe => Tip.Pour,
        Scorching => Tip.Burnt,
        _ => null,
    };

    static float Difficulty => keluGameInfo.GET_MG_RANK() switch
    {
        MG_RANK_DEF.EASY => c_fDifficulty_Easy,
        MG_RANK_DEF.HARD => c_fDifficulty_Hard,
        _ => c_fDifficulty_Normal,
    };

    protected override void Play() => m_iProc = m_iProc switch
    {
        Playing => Cook(),
        >= BringIn and < End => RunPour(),
        _ => RunEnding(),
    };

    void AwaitStrokes()
    {
        m_cmpRoll = qzTouchCheck_Roll.SetTask_Model(Object, m_objLinkedTpCollider, false);
        m_cmpRoll.CountsBesideCentre = true;
        m_cmpRoll.qzPassLineCommandYaji(m_cmpYajiRoll);
    }

    void StopStrokes()
    {
        m_cmpRoll?.qzReleaseRollCommandTask();
        m_cmpRoll = null;
    }

    Proc Cook()
    {
        HeatUp(_fire.Rise);
        Stir(m_cmpRoll!);
        _needsStirring = m_fParameterKoge >= (_needsStirring ? StirredEnough : MiddleHeat);
        _fire.Run();
        AdvanceProgress();
        ShowState();
        if (m_fParameterClear >= c_fParameterClearMax) return Complete();
        if (m_fParameterKoge >= c_fParameterKogeMax) return Scorch();

        return IsPourDue ? BringIngredient() : Playing;
    }

    void HeatUp(float amount) =>
        m_fParameterKoge = MathF.Min(m_fParameterKoge + Difficulty * amount * qzSysDef.qzCOUNT_UP(), c_fParameterKogeMax);

    void Stir(qzTouchCheck_Roll strokes)
    {
        if (qzInput.GetTpDat().m_bTouchOn && strokes.qz_CheckRollCommandTouch())
        {
            PutTool(strokes.qzGetRollCommandPicAngle(1) + 180);
        }

        if (!strokes.qz_CheckRollCommand()) return;

        m_eSaveRotMuki = strokes.qz_CheckRollAngle();
        m_cmpIngred.AddSpeed(m_eSaveRotMuki == ROLL_CHECK_MUKI_R ? c_fAddSpeed : -c_fAddSpeed);
        SoundManager.playSEone(c_seMazeru);
        m_fParameterKoge = MathF.Max(m_fParameterKoge + c_fDecreaseKoge, 0);
    }

    /// <param name="angle">0 is on the player's left, 90 in front.</param>
    void PutTool(float angle) =>
        m_objTool.LocalPosition = new(Radius * Maths.Cos(angle), ToolHeight, Radius * Maths.Sin(angle));

    void AdvanceProgress()
    {
        float gain = m_fParameterKoge switch
        {
            >= c_fParameterKogeMoreSafeMin and <= c_fParameterKogeMoreSafeMax => 1,
            >= c_fParameterKogeSafeMin and <= c_fParameterKogeSafeMax => HalfProgress,
            _ => 0,
        };
        m_fParameterClear = MathF.Min(m_fParameterClear + gain * qzSysDef.qzCOUNT_UP(), c_fParameterClearMax);
    }

    void ShowState()
    {
        _isTooHot = m_fParameterKoge > (_isTooHot ? CooledEnough : c_fParameterKogeMoreSafeMax);
        m_cmpMeterKoge.SetTarget((int)m_fParameterKoge, HeatMode);
        m_cmpMeterClear.SetTarget((int)m_fParameterClear, ProgressMode);
        m_cmpIngred.Progress = Progress;
        m_cmpIngred.SetFloat(Maths.Clamp01((m_cmpMeterKoge.GetNow() - MiddleHeat) / MiddleHeat));
    }
}
