namespace Kelu.MiniGames.MG654;

/// <summary>What is thrown away. Each kind has a bin of its own.</summary>
enum DUST_TYPE { CAN, BOTTLE, PAPER }

/// <summary>Where bins and rubbish stand, as the player sees them.</summary>
enum DUST_POS { LEFT, CENTER, RIGHT }

/// <summary>
/// Draws the rubbish. Only one kind comes at first, that of the bin in the middle; later there are two and three, and at last
/// they also lie at the sides. Each piece that is sent to its bin counts towards that, and a mistake leads one level back.
/// </summary>
sealed class RubbishDeck
{
    const int I_MAX_DUST_TYPE = 3, I_MAX_SAME_DUST = 3, PiecesALevel = 3, TopLevel = 9;

    /// <summary>What a success is worth besides its rating, by level.</summary>
    static readonly int[] I_BONUS = [100, 150, 200, 250];

    readonly DUST_TYPE[] m_eRandDustArray = Shuffled<DUST_TYPE>();

    int m_iSuccessNum, m_iMakeDustNum, m_iSameRandCount, m_iPrevRandNum = -1;

    /// <summary>What counting goes on from at the next success after a mistake.</summary>
    int? m_iDownSuccessNum;

    /// <param name="center">The kind that belongs into the bin in the middle.</param>
    public RubbishDeck(DUST_TYPE center)
    {
        int place = Array.IndexOf(m_eRandDustArray, center);
        (m_eRandDustArray[0], m_eRandDustArray[place]) = (m_eRandDustArray[place], m_eRandDustArray[0]);
    }

    /// <summary>0, 3, 6 or 9.</summary>
    public int Level => m_iDownSuccessNum ?? LevelOf(m_iMakeDustNum);

    public int Bonus => I_BONUS[LevelOf(m_iSuccessNum - 1) / PiecesALevel];

    public static T[] Shuffled<T>() where T : struct, Enum
    {
        var all = Enum.GetValues<T>();
        for (int i = 0; i < all.Length; i++)
        {
            int other = qzRand.qzGetRand(all.Length);
            (all[i], all[other]) = (all[other], all[i]);
        }
        return all;
    }

    public DUST_TYPE Draw()
    {
        int kinds = Math.Min(Level / PiecesALevel + 1, I_MAX_DUST_TYPE), drawn = qzRand.qzGetRand(kinds);
        if (drawn != m_iPrevRandNum) m_iSameRandCount = 0;
        else if (++m_iSameRandCount >= I_MAX_SAME_DUST && kinds > 1) (drawn, m_iSameRandCount) = ((drawn + 1) % kinds, 0);
        m_iPrevRandNum = drawn;
        return m_eRandDustArray[drawn];
    }

    /// <summary>Where the next piece lies: never more than one place beside its bin.</summary>
    public DUST_POS DrawPlace(DUST_POS bin)
    {
        if (Level < TopLevel) return DUST_POS.CENTER;
        return bin switch
        {
            DUST_POS.LEFT => qzRand.IsGetRandPer(50) ? DUST_POS.LEFT : DUST_POS.CENTER,
            DUST_POS.RIGHT => qzRand.IsGetRandPer(50) ? DUST_POS.CENTER : DUST_POS.RIGHT,
            _ => qzRand.IsGetRandPer(33) ? DUST_POS.LEFT : qzRand.IsGetRandPer(33) ? DUST_POS.CENTER : DUST_POS.RIGHT,
        };
    }

    /// <summary>A piece is on its way to its bin.</summary>
    public void Hit()
    {
        m_iSuccessNum++;
        m_iMakeDustNum++;
    }

    /// <summary>A piece is on its way to another one.</summary>
    public void Miss() =>
        m_iDownSuccessNum = m_iMakeDustNum = Math.Max((m_iDownSuccessNum ?? LevelOf(m_iSuccessNum)) - PiecesALevel, 0);

    /// <summary>A piece is in its bin.</summary>
    public void Score()
    {
        if (m_iDownSuccessNum is { } level) m_iSuccessNum = level + 1;
        m_iDownSuccessNum = null;
    }

    static int LevelOf(int count) => Math.Clamp(count / PiecesALevel * PiecesALevel, 0, TopLevel);
}
