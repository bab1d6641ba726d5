namespace Kelu.MiniGames.MG635;

/// <summary>
/// Decides when something falls from the tree, and what: at most four apples in a row, and hardly ever two burrs. It gets faster
/// with each catch, and slower when the basket spills.
/// </summary>
sealed class ItemSupply
{
    const int INTERVAL_FRAME_MAX = 120, INTERVAL_FRAME_MIN = 20, INTERVAL_CHANGE_NUM = 10, TopLevel = 10, SpillLevels = 6;
    const int TRUE_AGAIN_MAX = 4, FALSE_AGAIN_MAX = 2, Draws = 5, DrawsForApples = 3;

    float m_fIntervalCnt = INTERVAL_FRAME_MAX;
    int m_nFallCnt, m_nTrueAgain, m_nFalseAgain;
    bool m_bFirst;

    /// <summary>Frames from one to the next.</summary>
    public int Interval => Math.Max(INTERVAL_FRAME_MAX - INTERVAL_CHANGE_NUM * m_nFallCnt, INTERVAL_FRAME_MIN);

    /// <summary>Whether something falls in this frame.</summary>
    public bool IsDue()
    {
        m_fIntervalCnt += qzSysDef.qzCOUNT_UP();
        if (m_fIntervalCnt < Interval) return false;
        m_fIntervalCnt = 0;
        return true;
    }

    /// <summary>Whether it is a burr. The first after a start or a spill is an apple, unless four have come before it.</summary>
    public bool DrawBurr()
    {
        bool wantsApple = qzRand.qzGetRand(Draws) < DrawsForApples || !m_bFirst;
        m_bFirst = true;
        if (wantsApple)
        {
            m_nFalseAgain = 0;
            if (++m_nTrueAgain <= TRUE_AGAIN_MAX) return false;
            (m_nTrueAgain, m_nFalseAgain) = (0, 1);
            return true;
        }
        m_nTrueAgain = 0;
        m_nFalseAgain++;
        int most = m_nFallCnt == TopLevel ? FALSE_AGAIN_MAX : FALSE_AGAIN_MAX - 1;
        if (m_nFalseAgain <= most) return true;
        (m_nTrueAgain, m_nFalseAgain) = (1, 0);
        return false;
    }

    public void Catch() => m_nFallCnt = Math.Min(m_nFallCnt + 1, TopLevel);

    public void Spill()
    {
        m_nFallCnt = Math.Max(m_nFallCnt - SpillLevels, 0);
        (m_fIntervalCnt, m_bFirst) = (INTERVAL_FRAME_MAX, false);
    }
}
