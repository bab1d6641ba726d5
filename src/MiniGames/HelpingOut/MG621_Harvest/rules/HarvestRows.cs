using static Kelu.MiniGames.MG621.MG621_CROPS_TYPE;

namespace Kelu.MiniGames.MG621;

/// <summary>Draws the rows: one good strawberry each, and a bad one in another lane.</summary>
sealed class HarvestRows
{
    public const int I_LERN_MAX = 5;

    const int I_LOG_MAX = 3, FarAway = -9;

    /// <summary>What ten rows bring.</summary>
    static readonly MG621_CROPS_TYPE[] Mix =
        [GOOD, GOOD, GOOD, GOOD, NORMAL, NORMAL, NORMAL, NORMAL, EXCELLENT, EXCELLENT];

    readonly List<MG621_CROPS_TYPE> m_eCropsPatternList = [];

    /// <summary>The lanes of the latest bad ones, oldest first.</summary>
    readonly List<int> m_iBadLernLog = [];

    public (int GoodLane, MG621_CROPS_TYPE Kind, int BadLane) Draw()
    {
        int good = qzRand.qzGetRand(I_LERN_MAX);
        return (good, DrawKind(), DrawBadLane(good));
    }

    MG621_CROPS_TYPE DrawKind()
    {
        if (m_eCropsPatternList.Count == 0) m_eCropsPatternList.AddRange(Mix);
        int drawn = qzRand.qzGetRand(m_eCropsPatternList.Count);
        var kind = m_eCropsPatternList[drawn];
        m_eCropsPatternList.RemoveAt(drawn);
        return kind;
    }

    int DrawBadLane(int good)
    {
        int avoid = CheckLernLog() ?? FarAway;
        int[] free = [.. Enumerable.Range(0, I_LERN_MAX).Where(lane => lane != good && (lane < avoid - 1 || lane > avoid + 1))];
        int bad = free[qzRand.qzGetRand(free.Length)];
        if (m_iBadLernLog.Count > I_LOG_MAX) m_iBadLernLog.RemoveAt(0);
        m_iBadLernLog.Add(bad);
        return bad;
    }

    /// <summary>A lane in or around which bad ones have just come too often.</summary>
    int? CheckLernLog()
    {
        var log = m_iBadLernLog;
        if (log.Count < 2) return null;
        if (Math.Abs(log[^1] - log[^2]) == 1) return log[^1];
        for (int i = 2; i < log.Count; i++)
            if (log[i] == log[i - 1] && log[i] == log[i - 2]) return log[i];
        return null;
    }
}
