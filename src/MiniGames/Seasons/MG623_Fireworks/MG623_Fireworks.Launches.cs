namespace Kelu.MiniGames.MG623;

// Balls come one by one, as chance has it. Now and then they make way for a series.
sealed partial class MG623_Fireworks
{
    const int I_CHANGE_FIX_NUM = 15, LongSeriesLevel = 30, Lanes = 8;
    const float I_FIX_START_COUNT = 750, LaneWidth = 105, LaunchHeight = -380, Depth = 10;

    readonly LaunchPlan _plan = new();

    /// <summary>The lanes that are free.</summary>
    readonly List<int> m_iUseLaneList = [.. Enumerable.Range(0, Lanes)];

    Series? _series;
    int m_iSuccessCnt, m_iFixStartPlayCnt, m_iFixNum, m_iFixSetNum, m_iFixSuccess;
    float m_PlayTimeCnt, m_fTimeCnt;
    float? m_fRandLimit;

    /// <summary>The next ball comes at once, and is a good one.</summary>
    bool _isFresh = true;

    bool _isSeriesDue, _isSeriesSpoilt;

    /// <summary>None of the series has fallen back, and not all are clicked yet.</summary>
    bool _canWinTime;

    bool IsSeriesLaunched => _series is { } series && m_iFixNum == series.Steps;

    void Launch()
    {
        _isSeriesDue |= m_iFixStartPlayCnt >= I_CHANGE_FIX_NUM && m_PlayTimeCnt >= I_FIX_START_COUNT;
        if (!_isSeriesDue) LaunchAnyBall();
        else if (_series != null) LaunchSeries(_series);
        else if (m_compBallData.Count == 0) StartSeries();
    }

    void LaunchAnyBall()
    {
        m_fRandLimit ??= LaunchPlan.DrawWait(m_iSuccessCnt);
        m_fTimeCnt += qzSysDef.qzCOUNT_UP();
        // Until the player has caught one they come singly.
        bool isFirst = m_iSuccessTouchCnt == 0;
        bool mustWait = (m_fTimeCnt < m_fRandLimit && !_isFresh) || (isFirst && m_compBallData.Count > 0);
        if (mustWait || m_iUseLaneList.Count == 0) return;

        int drawn = qzRand.qzGetRand(m_iUseLaneList.Count), lane = m_iUseLaneList[drawn];
        m_iUseLaneList.RemoveAt(drawn);
        bool isBad = _plan.DrawIsBad(mustBeGood: _isFresh || isFirst);
        var size = _plan.DrawSize(isBad);
        Shoot(lane, size, isBad, isFirst ? 0 : null);
        _isFresh &= isBad;
        (m_fTimeCnt, m_fRandLimit) = (0, null);
    }

    void Shoot(int lane, MG623_SIZE size, bool isBad, float? height)
    {
        SoundManager.playSEone(isBad ? SE.SE_KYOTSU_DOWN : SE.SE_HANABI_UCHIAGE);
        Festival.Shoot(lane);
        var place = new Vector3(LaneWidth * (lane - (Lanes - 1) / 2f), LaunchHeight, Depth);
        m_compBallData.Add(MG623_Fireworks_Ball.Entry(Object, lane, place, size, isBad, height));
    }

    void StartSeries()
    {
        SoundManager.playSEone(SE.SE_KYOTSU_EXCLAMATION);
        _series = Series.Draw(isLong: m_iSuccessCnt >= LongSeriesLevel);
        (m_fTimeCnt, m_iFixNum, m_iFixSetNum, m_iFixSuccess, _canWinTime) = (0, 0, 0, 0, true);
    }

    void LaunchSeries(Series series)
    {
        if (_isSeriesSpoilt || IsSeriesLaunched) return;
        m_fTimeCnt += qzSysDef.qzCOUNT_UP();
        if (m_fTimeCnt <= series.WaitBefore(m_iFixNum)) return;
        series.Launch(m_iFixNum, (lane, height) =>
        {
            Shoot(lane, MG623_SIZE.MIDDLE, isBad: false, height);
            m_iFixSetNum++;
        });
        m_fTimeCnt = 0;
        m_iFixNum++;
    }

    void CountSeries()
    {
        m_iFixSuccess++;
        if (!IsSeriesLaunched || m_iFixSuccess != m_iFixSetNum || _isSeriesSpoilt) return;
        _canWinTime = false;
        SoundManager.playSEone(SE.SE_JYOUCHU_NIJYU_MARU_HYOUJI);
        WinFrames(I_PLUS_TIME_COUNT);
        Festival.Celebrate();
    }

    void EndSeries()
    {
        m_iUseLaneList.Clear();
        m_iUseLaneList.AddRange(Enumerable.Range(0, Lanes));
        _plan.ForgetBadOnes();
        (_series, _isSeriesDue, _isSeriesSpoilt, _isFresh) = (null, false, false, true);
        (m_PlayTimeCnt, m_iFixStartPlayCnt) = (0, 0);
        m_iSuccessCnt++;
    }
}
