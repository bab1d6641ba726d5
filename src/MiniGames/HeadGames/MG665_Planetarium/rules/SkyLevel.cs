namespace Kelu.MiniGames.MG665;

/// <summary>How well the player knows the game. The sky is the same for all, but beginners are told what to do.</summary>
sealed class SkyLevel
{
    const int LV_MAX = 4;

    /// <summary>So many more right than wrong answers lead to the next level.</summary>
    static readonly int[] LV_UP_OK_NUM = [1, 2, 2, 2, 2];

    int m_nClearNum;

    /// <summary>From 0 on.</summary>
    public int Number { get; private set; }

    public void Rise()
    {
        if (++m_nClearNum < LV_UP_OK_NUM[Number]) return;
        m_nClearNum -= LV_UP_OK_NUM[Number];
        Number = Math.Min(Number + 1, LV_MAX);
    }

    public void Fall()
    {
        if (--m_nClearNum >= 0) return;
        m_nClearNum = Number > 0 ? m_nClearNum + LV_UP_OK_NUM[Number] : 0;
        Number = Math.Max(Number - 1, 0);
    }
}
