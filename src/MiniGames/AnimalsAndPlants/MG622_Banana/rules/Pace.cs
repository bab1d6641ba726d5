namespace Kelu.MiniGames.MG622;

/// <summary>Each banana that is caught makes everything faster, and each that isn't slower again.</summary>
readonly record struct Pace(int Level)
{
    const int LV_MAX = 8;
    const float MAGN_DEF = 1, MAGN_FRAME_MAX = 1.65f;

    /// <summary>What movements are multiplied with.</summary>
    public float Speed => float.Lerp(MAGN_DEF, MAGN_FRAME_MAX, Level / (float)LV_MAX);

    /// <summary>What times are multiplied with.</summary>
    public float Duration => 2 - Speed;

    public Pace After(bool isCaught) => new(Math.Clamp(Level + (isCaught ? 1 : -1), 0, LV_MAX));
}
