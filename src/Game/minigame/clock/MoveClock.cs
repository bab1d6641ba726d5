namespace Kelu.Game;

/// <summary>
/// Counts a game's time towards the limit, with ticks that grow more urgent. It turns the clock's needle or, in a challenge,
/// fills a gauge.
/// </summary>
public sealed partial class MoveClock : Component
{
    enum State { Idle = 0, Counting = 1, LimitReached = 2, Paused = 100 }

    /// <summary>Each tick with the share of the time after which the next one takes over.</summary>
    static readonly (SE Sound, float Until)[] Ticks =
    [
        (SE.SE_JYOUCHU_LOOP_COUNT, 0.5f),
        (SE.SE_JYOUCHU_LOOP_COUNT_BEFORE_END1, 0.75f),
        (SE.SE_JYOUCHU_LOOP_COUNT_BEFORE_END2, 1),
    ];

    /// <summary>Time to give back, in hundredths of a second; only the gauge takes it.</summary>
    public static int m_AddTime;

    /// <summary>Time to give back, in frames.</summary>
    public static int m_AddTimeEx;

    static State stat;
    static bool limitEnd, m_Start, ResetFlag;
    static bool ClockDisp = true;

    /// <summary>The needle and the pie of the time left.</summary>
    public ClockLook? Face;

    int se;
    bool m_bVeryEasy;

    /// <summary>The share of the limit that is used up.</summary>
    public float Used { get; private set; }

    public static void LoadSE()
    {
        foreach (var tick in Ticks) SoundManager.loadSE(tick.Sound);
    }

    public static void Go() => (m_Start, limitEnd) = (true, false);

    /// <summary>Counts on after the limit was reached; give some time back first.</summary>
    public static void Restart()
    {
        if (limitEnd) (limitEnd, ResetFlag) = (false, true);
    }

    public static void Pause() => stat = State.Paused;
    public static void Resume() => stat = State.Counting;
    public static bool CheckMove() => stat == State.Counting;
    public static bool getLimitEnd() => limitEnd;
    public static void EndClock() => limitEnd = true;
    public static void setClockDisp(bool bDisp) => (ClockDisp, limitEnd) = (bDisp, false);
    public static void AddTime(int iHundredths) => m_AddTime = iHundredths;
    public static void AddTimeEx(int iFrames) => m_AddTimeEx = iFrames;

    protected override void OnStarted() => Reset();

    protected override void OnUpdate()
    {
        if (m_Meter == null && !ClockDisp) return;
        switch (stat)
        {
            case State.Idle when m_Start: Begin(); break;
            case State.Counting: Count(); break;
            case State.LimitReached or State.Paused when ResetFlag:
                (m_Start, limitEnd, ResetFlag, stat) = (true, false, false, State.Counting);
                break;
        }
        if (m_Meter != null) ShowTimeLeft(m_Meter);
    }

    void Reset()
    {
        stat = State.Idle;
        m_AddTime = m_AddTimeEx = 0;
        limitEnd = m_Start = ResetFlag = false;
        m_bVeryEasy = keluGameInfo.CHK_MG_RANK_VERYEASY();
    }

    void Begin()
    {
        (Used, se, limitEnd, stat) = (0, 0, false, State.Counting);
        SoundManager.playLoopSE(Ticks[se].Sound);
    }

    void Count()
    {
        int limit = m_Meter == null && m_bVeryEasy ? 0 : TimeSystem.getLimit();
        bool jumpsBack = limit != 0 && GiveTimeBack(limit);
        if (limit != 0) Used = MathF.Min(Used + qzSysDef.qzCOUNT_UP() / limit, 1);
        Warn();

        if (m_Meter != null) m_Meter.SetTarget((int)(Used * GAGE_MAX), jumpsBack ? JumpMode : FollowMode);
        else Face?.Left = 1 - Used;
    }

    bool GiveTimeBack(int limit)
    {
        float frames = m_AddTimeEx;
        m_AddTimeEx = 0;
        if (m_Meter != null)
        {
            frames += m_AddTime * qzSysDef._FPS_UPDATE / 100;
            m_AddTime = 0;
        }
        Used = MathF.Max(Used - frames / limit, 0);
        return frames != 0;
    }

    void Warn()
    {
        if (se == Ticks.Length - 1)
        {
            if (Used >= 1) (limitEnd, stat) = (true, State.LimitReached);
        }
        else if (Used > Ticks[se].Until)
        {
            SoundManager.stopSE(Ticks[se].Sound);
            SoundManager.playLoopSE(Ticks[++se].Sound);
        }
    }
}
