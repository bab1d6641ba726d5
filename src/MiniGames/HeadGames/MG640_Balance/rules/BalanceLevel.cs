namespace Kelu.MiniGames.MG640;

/// <summary>
/// Right answers lead from level to level, and a wrong one back to the beginning of the level below.
/// </summary>
sealed class BalanceLevel
{
    /// <summary>The right answers at which the levels after the first begin.</summary>
    static readonly int[] I_LEVEL_ARRAY = [2, 3, 4, 6, 7, 9, 12, 16];

    /// <summary>From so many right answers on, there is more time by this factor.</summary>
    static readonly (int From, float Factor)[] TimeFactors = [(12, 1.5f), (3, 1.1f), (0, 1)];

    int m_iSuccess;

    /// <summary>From 0 on.</summary>
    public int Number { get; private set; }

    public float TimeFactor => Array.Find(TimeFactors, row => m_iSuccess >= row.From).Factor;

    public void Rise() => Begin(m_iSuccess + 1);

    public void DownSuccess() => Begin(Number >= 2 ? I_LEVEL_ARRAY[Number - 2] : 0);

    void Begin(int success) => (m_iSuccess, Number) = (success, I_LEVEL_ARRAY.Count(start => success >= start));
}
