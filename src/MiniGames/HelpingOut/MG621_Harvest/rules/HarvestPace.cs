namespace Kelu.MiniGames.MG621;

/// <summary>The more strawberries have been harvested, the faster everything comes. A bad one slows it down again.</summary>
readonly record struct HarvestPace(int Count)
{
    const int I_LIMIT_COUNT = 50;
    const float F_MOVE_BG_FIRST = 0.5f, F_SPEED_BG_ADD = 0.01f, F_TIME_CROPS_INIT_FIRST = 80, F_SPEED_CROPS_ADD = 0.8f;
    const float F_TIME_ENEMY_INIT_FIRST = 480, F_PSEED_ENEMY_ADD = 4.8f;

    /// <summary>How far the field moves in a frame.</summary>
    public float ScrollSpeed => F_MOVE_BG_FIRST + F_SPEED_BG_ADD * Count;

    /// <summary>From one row to the next.</summary>
    public float RowFrames => F_TIME_CROPS_INIT_FIRST - F_SPEED_CROPS_ADD * Count;

    public float BeeFrames => F_TIME_ENEMY_INIT_FIRST - F_PSEED_ENEMY_ADD * Count;

    public HarvestPace After(int harvested) => new(Math.Clamp(Count + harvested, 0, I_LIMIT_COUNT));
}
