namespace Kelu.MiniGames.MG606;

/// <summary>How fast everything goes.</summary>
/// <param name="Rows">Rows that were juiced whole in this level, less those that were not.</param>
readonly record struct JuiceProgress(int Level, int Rows)
{
    const int LV_MAX = 4, LV_CHANGE_NUM = 3;
    const float LV_MAGN_MAX = 1, LV_MAGN_MIN = 0.7f;

    /// <summary>The factor of all times.</summary>
    public float Pace => float.Lerp(LV_MAGN_MAX, LV_MAGN_MIN, (float)Level / LV_MAX);

    /// <param name="isWhole">All four fruits of a row were juiced.</param>
    public JuiceProgress After(bool isWhole)
    {
        if (isWhole) return Rows + 1 < LV_CHANGE_NUM ? this with { Rows = Rows + 1 } : new(Math.Min(Level + 1, LV_MAX), 0);
        return Rows > 0 ? this with { Rows = Rows - 1 } : Level > 0 ? new(Level - 1, LV_CHANGE_NUM - 1) : default;
    }
}
