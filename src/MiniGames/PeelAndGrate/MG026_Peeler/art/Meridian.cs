namespace Kelu.MiniGames.MG026;

/// <summary>The line down a round food's side from end to end, measured out in even steps.</summary>
sealed class Meridian : IShared
{
    const int Samples = 400, Steps = 80;

    readonly Vector2[] _points = new Vector2[Steps + 1];

    /// <param name="cut">The share that is missing at the top.</param>
    public Meridian(Food food, float size, float cut)
    {
        var line = Enumerable.Range(0, Samples + 1).Select(i => (1 - cut) * (1 - i / (float)Samples))
            .Select(share => size * new Vector2(food.RadiusAt(share), food.HeightAt(share))).ToArray();
        Length = line.Zip(line.Skip(1), Vector2.Distance).Sum();
        (int sample, float passed) = (0, 0);
        for (int i = 0; i <= Steps; i++)
        {
            while (sample < Samples - 1 && passed + Vector2.Distance(line[sample], line[sample + 1]) < i * Length / Steps)
                passed += Vector2.Distance(line[sample], line[++sample]);
            float step = Vector2.Distance(line[sample], line[sample + 1]);
            _points[i] = Vector2.Lerp(line[sample], line[sample + 1], Maths.Clamp01((i * Length / Steps - passed) / step));
        }
    }

    public float Length { get; }

    /// <summary>Distance from the axis, and height.</summary>
    public Vector2 At(float distance)
    {
        float step = Math.Clamp(distance / Length * Steps, 0, Steps - 0.001f);
        return Vector2.Lerp(_points[(int)step], _points[(int)step + 1], step % 1);
    }

    /// <summary>The way down there.</summary>
    public Vector2 WayAt(float distance)
    {
        float reach = 1.5f * Length / Steps;
        return (At(distance + reach) - At(distance - reach)).Normalized;
    }

    /// <summary>How far down it lies at a height.</summary>
    public float DistanceAt(float height)
    {
        int below = Math.Max(Array.FindIndex(_points, point => point.Y < height), 1);
        var (upper, lower) = (_points[below - 1].Y, _points[below].Y);
        return (below - Maths.InverseLerp(lower, upper, height)) * Length / Steps;
    }
}
