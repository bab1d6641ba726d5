namespace Kelu.MiniGames.MG115;

/// <summary>A lump of paste, which takes three strokes.</summary>
/// <param name="place">As (x, z).</param>
sealed class MG115_Paste(Vector2 place)
{
    const int c_iHitMax = 3;

    public Vector2 Place => place;

    public int m_iHitCount { get; private set; }

    public bool IsEnd => m_iHitCount >= c_iHitMax;

    public float Amount => (float)m_iHitCount / c_iHitMax;

    /// <summary>The tool rests on it: it must leave before its next stroke counts.</summary>
    public bool IsTouched { get; set; }

    /// <summary>Whether it could take another stroke.</summary>
    public bool Hit()
    {
        if (IsEnd) return false;
        m_iHitCount++;
        return true;
    }
}
