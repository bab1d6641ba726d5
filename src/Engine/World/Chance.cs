namespace Kelu.Engine;

/// <summary>The seeded random numbers of the current run.</summary>
public static class Chance
{
    /// <summary>Starts the sequence anew.</summary>
    public static void Seed(int seed) => World.Current.Random = new(seed);

    /// <summary>From 0 up to, not including, 1.</summary>
    public static float Value => World.Current.Random.NextSingle();

    /// <summary>
    /// From <paramref name="from"/> up to, not including, <paramref name="to"/>,
    /// whichever is larger; equal limits give themselves.
    /// </summary>
    public static int Range(int from, int to) => (int)(from + (long)(World.Current.Random.NextDouble() * ((long)to - from)));

    public static float Range(float from, float to) => from + (to - from) * Value;
}
