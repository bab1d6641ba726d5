namespace Kelu.MiniGames.MG623;

/// <summary>Decides when the next ball comes, how large it is, and whether it is a bad one.</summary>
sealed class LaunchPlan
{
    const int I_RAND_BALL_TYPE = 85, I_LIMIT_BAD_ENTRY = 3;

    /// <summary>By the success level: the longest and the shortest wait for a ball, in frames.</summary>
    static readonly (int From, int Longest, int Shortest)[] Paces =
        [(30, 60, 0), (20, 60, 30), (10, 90, 30), (1, 90, 60), (0, 180, 60)];

    /// <summary>Four, three and two of each size before the next nine are dealt.</summary>
    readonly List<MG623_SIZE> m_eSizeList = [];

    int m_iCheckBadCount;

    /// <summary>A new wait, in frames.</summary>
    public static float DrawWait(int level)
    {
        var (_, longest, shortest) = Array.Find(Paces, pace => level >= pace.From);
        return Math.Max(qzRand.qzGetRand(longest), shortest);
    }

    /// <param name="mustBeGood">The first ball of all, and that after a break.</param>
    public bool DrawIsBad(bool mustBeGood)
    {
        bool isBad = !qzRand.IsGetRandPer(I_RAND_BALL_TYPE) && !mustBeGood && m_iCheckBadCount < I_LIMIT_BAD_ENTRY;
        m_iCheckBadCount = isBad ? m_iCheckBadCount + 1 : 0;
        return isBad;
    }

    public MG623_SIZE DrawSize(bool isBad)
    {
        if (isBad) return (MG623_SIZE)qzRand.qzGetRand(3);
        if (m_eSizeList.Count == 0)
        {
            for (var size = MG623_SIZE.SMALL; size <= MG623_SIZE.LARGE; size++)
                for (int i = (int)size; i < 4; i++) m_eSizeList.Add(size);
        }
        int drawn = qzRand.qzGetRand(m_eSizeList.Count);
        var result = m_eSizeList[drawn];
        m_eSizeList.RemoveAt(drawn);
        return result;
    }

    public void ForgetBadOnes() => m_iCheckBadCount = 0;
}
