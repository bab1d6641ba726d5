using static Kelu.MiniGames.MG113.MG113_Ingred.Step;

namespace Kelu.MiniGames.MG113;

/// <summary>What is in the pot. It simmers by the heat, foams up when that is too high, and at last runs over.</summary>
sealed class MG113_Ingred : Component
{
    internal enum Step { Simmering, UpWait, WaitOverFlow, FailDirection, End = 99 }

    const float c_fGutsuSpd = 30, c_fGutsuHeight = 0.1f;
    const float c_fFadeAppFrame = 4, c_fFrm_App = 12, c_fFrm_OverFlow = 60, c_fFrm_MoveOverFlow = 30;
    const SE c_seOverFlow = SE.SE_KYOTSU_FUKIKOBORERU;

    /// <summary>The frames in which the spill runs down, and in which what is left burns.</summary>
    const float SpillFrames = 40, ScorchFrames = 110;

    /// <summary>How far foam lifts the surface, and how fast the hottest pot turns, in degrees a frame.</summary>
    const float Swell = 0.16f, Drift = 0.5f;

    static readonly Vector3 FlatStart = new(0.8f, 0.02f, 0.8f);

    public Liquid Surface = null!;
    public CookedFood Food = null!;

    /// <summary>How full the vessel is at first, and when the food is done.</summary>
    public float FirstLevel, LastLevel;

    /// <summary>It was put into the pot in an earlier step.</summary>
    public bool IsInPot;

    /// <summary>Rattles on the pot.</summary>
    public SceneObject? Lid;

    Step m_iProc;
    float m_fCounter, m_fTemperature, m_fGutsuGutsuCount, _excess, _age;

    /// <summary>How far it is cooked, from 0 to 1.</summary>
    public float Progress { get; set; }

    public bool IsEnd() => m_iProc == End;

    /// <summary>From 0 to 1.</summary>
    public void SetTemperature(float share) => m_fTemperature = share;

    /// <summary>How much too hot it is; at 1 it boils over.</summary>
    public void SetDiff(float share) => _excess = Maths.Clamp01(share);

    public void ChangeSuccess() => (m_fTemperature, _excess) = (0, 0);

    public void SetProcOverFlow() => (m_iProc, m_fCounter) = (UpWait, 0);

    protected override void OnStarted() => Grow(0);

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        if (frames == 0) return;

        if (!IsInPot && _age < c_fFrm_App) Grow(frames);
        m_iProc = m_iProc switch
        {
            UpWait when HasWaited(c_fFrm_MoveOverFlow) => RunOver(),
            WaitOverFlow when HasWaited(c_fFadeAppFrame) => FailDirection,
            FailDirection when HasWaited(c_fFrm_OverFlow) => End,
            _ => m_iProc,
        };
        if (m_iProc == Simmering) Simmer(frames);
        else Spill(frames);
    }

    bool HasWaited(float frames) => FrameCounter.Reaches(ref m_fCounter, frames);

    void Grow(float frames)
    {
        _age += frames;
        if (!IsInPot) Object.LocalScale = Vector3.Lerp(FlatStart, Vector3.One, Maths.Clamp01(_age / c_fFrm_App));
    }

    Step RunOver()
    {
        SoundManager.playSE(c_seOverFlow);
        return WaitOverFlow;
    }

    void Simmer(float frames)
    {
        m_fGutsuGutsuCount = Maths.Repeat(m_fGutsuGutsuCount + c_fGutsuSpd * m_fTemperature * frames, 360);
        float bob = Maths.Sin(m_fGutsuGutsuCount);
        Surface.Object.LocalPosition = new(0, c_fGutsuHeight * bob, 0);
        Surface.Object.LocalAngles += new Vector3(0, Drift * m_fTemperature * frames, 0);
        Surface.Fill = float.Lerp(FirstLevel, LastLevel, Progress) + Swell * _excess;
        Surface.Foam = 0.85f * _excess;
        Surface.Boil = m_fTemperature;
        Food.Done = Progress;
        Lid?.At(0, MathF.Abs(bob) * (0.15f + 0.7f * _excess), 0).Turned(0, 0, bob * (1 + 4 * _excess));
    }

    void Spill(float frames)
    {
        Surface.Boil = m_iProc == End ? 0 : 1;
        // It sinks while the food burns, so that one sees what that was.
        Surface.Foam = 1 - Surface.Scorch;
        if (m_iProc == UpWait) Surface.Fill += (1 - Surface.Fill) * Math.Min(frames / (c_fFrm_MoveOverFlow - m_fCounter), 1);
        else if (m_iProc != End) Surface.Overflow += frames / SpillFrames;
        else
        {
            Surface.Scorch += frames / ScorchFrames;
            Surface.Fill = float.Lerp(1, LastLevel, Surface.Scorch);
        }
    }
}
