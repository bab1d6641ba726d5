namespace Kelu.MiniGames.MG002;

/// <summary>With and without a stage between golden and burnt.</summary>
enum eGAME_MODE_002_DEF { NONE, _00, _01, MAX }

/// <summary>The variants, by their number.</summary>
static class MG002_AgeruTbl
{
    public static readonly MG002_DATA[] s_strMG002Tbl =
    [
        new(eGAME_MODE_002_DEF._00, m_sTime: 1500,
            new(0, 0, 4, -8), new(0, 0, 4, -5), new(0, 0, 4, -2), new(0, 0, 4, 1), new(0, 0, 4, 4)),
        new(eGAME_MODE_002_DEF._01, m_sTime: 2040,
            new(0, 1.3f, 2.7f, 0.3f), new(0, -3.5f, 2.7f, -7), new(0, 1.4f, 2.7f, 2.9f),
            new(1, -6.3f, 2.7f, -3.5f), new(1, 2.6f, 2.7f, -2.6f), new(1, 6.5f, 2.7f, -2.1f),
            new(2, 0.4f, 2.7f, 6.5f), new(2, 5.7f, 2.7f, 6.2f), new(2, 5.7f, 2.7f, -5.9f),
            new(3, -5.5f, 2.7f, 0.8f), new(3, -1.8f, 2.7f, -3.2f), new(3, -4.9f, 2.7f, 5.5f)),
        new(eGAME_MODE_002_DEF._01, m_sTime: 1500,
            new(0, 0, 4, 5.65f), new(0, 0, 4, 3), new(0, 0, 4, 0.35f), new(0, 0, 4, -2.3f), new(0, 0, 4, -4.9f)),
    ];
}

/// <summary>One variant.</summary>
/// <param name="m_sTime">The time limit in frames.</param>
sealed record MG002_DATA(eGAME_MODE_002_DEF m_eGameMode, int m_sTime, params MG002_FOOD_DATA[] Foods) : IShared
{
    public int GetFoodMax() => Foods.Length;
}

/// <summary>Where a piece lies at first, seen from the tray of raw food.</summary>
/// <param name="m_iIndex">Its kind of food.</param>
readonly record struct MG002_FOOD_DATA(int m_iIndex, float X, float Y, float Z)
{
    public Vector3 m_vec3Pos => new(X, Y, Z);
}
