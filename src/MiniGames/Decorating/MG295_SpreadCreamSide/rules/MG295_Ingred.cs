namespace Kelu.MiniGames.MG295;

/// <summary>A part of the cake's side, which takes three layers of cream, one with each spin.</summary>
sealed class MG295_Ingred : Component
{
    public const int c_iPaintLvMax = 3;

    public PasteLayer Cream = null!;

    /// <summary>Its number around the cake.</summary>
    public int Number;

    public int m_iPaintLevel { get; private set; }

    /// <summary>It has got its layer in the present spin.</summary>
    public bool m_bPainted { get; set; }

    public bool IsPaintMax => m_iPaintLevel >= c_iPaintLvMax;

    public bool AddPaintLevel()
    {
        if (IsPaintMax || m_bPainted) return false;
        m_iPaintLevel++;
        m_bPainted = true;
        Cream.Spread(Number, (float)m_iPaintLevel / c_iPaintLvMax);
        return true;
    }
}
