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
            new(0, 0, 2.7f, -4.73f), new(0, 0, 2.7f, 0), new(0, 0, 2.7f, 4.48f),
            new(1, -3.19f, 5.92f, -2.93f), new(1, 3.22f, 7.67f, -3.02f), new(1, -2.67f, 6.98f, 2.97f),
            new(2, -3.63f, 5.08f, 5.02f), new(2, 2.43f, 5.18f, -4.17f), new(2, 1.37f, 5.93f, 0),
            new(3, 2.27f, 5.64f, 2.47f), new(3, 0, 5, 0), new(3, -2.93f, 5, -2.99f)),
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
