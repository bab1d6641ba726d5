namespace Kelu.MiniGames.MG653;

/// <summary>Where a flower will stand, and how it is turned at first.</summary>
/// <param name="Angle">From 0 to 360, anticlockwise.</param>
/// <param name="IsReversed">It turns anticlockwise.</param>
readonly record struct FlowerPlan(Vector3 Place, int Angle, bool IsReversed)
{
    public const int FirstBedFlowers = 3;

    const int FirstBedAngle = 30, FLOWER_ANGLE_DIS = 30, MostSwaps = 10;
    const float FLOWER_Z_RANGE = 3;

    static readonly Vector3 FLOWER_POS = new(0, 100, 4);

    /// <summary>Where the leftmost one stands, by how many there are.</summary>
    static readonly float[] FLOWER_PLANT_RANGE = [0, -141, -200, -282, -282];

    /// <summary>In order from left to right, all leaning the same way.</summary>
    public static FlowerPlan[] FirstBed() =>
        [.. Places(FirstBedFlowers).Select(static place => new FlowerPlan(place, FirstBedAngle, false))];

    /// <summary>They come one after another, each at a place that was drawn.</summary>
    public static FlowerPlan[] Draw(BedLevel level)
    {
        var places = Places(level.Flowers);
        for (int swaps = level.Flowers > 1 ? qzRand.qzGetRand(MostSwaps) : 0; swaps > 0; swaps--)
        {
            int one = qzRand.qzGetRand(level.Flowers - 1), other = qzRand.qzGetRand(one + 1, level.Flowers);
            (places[one], places[other]) = (places[other], places[one]);
        }
        int toReverse = level.Reversed;
        var plans = new FlowerPlan[level.Flowers];
        for (int i = 0; i < plans.Length; i++)
        {
            int angle = level.FirstAngle + FLOWER_ANGLE_DIS * i;
            bool isReversed = toReverse > 0 && (toReverse >= plans.Length - i || qzRand.qzGetRand(2) == 1);
            if (isReversed) toReverse--;
            plans[i] = new(places[i], isReversed ? 360 - angle : angle, isReversed);
        }
        return plans;
    }

    static Vector3[] Places(int count)
    {
        float left = FLOWER_PLANT_RANGE[count - 1], gap = count > 1 ? MathF.Abs(2 * left / (count - 1)) : 0;
        return [.. Enumerable.Range(0, count).Select(i => FLOWER_POS + new Vector3(left + gap * i, 0, FLOWER_Z_RANGE * i))];
    }
}
