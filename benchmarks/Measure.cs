/*
 * Runs actions under a clock or an allocation counter, reduces samples to a median and prints each
 * figure beside its goal. Report also gathers the misses in AllGoalsMet, which the program turns
 * into its exit code.
 */
using System.Diagnostics;

namespace Kelu.Benchmarks;

/// <summary>Times things and holds the figures against their goals.</summary>
static class Measure
{
    /// <summary>Long enough for the runtime to have optimised the code.</summary>
    static readonly TimeSpan WarmUpTime = TimeSpan.FromSeconds(1.5);

    /// <summary>
    /// Once false it stays so, for Report only ever combines it with and.
    /// </summary>
    public static bool AllGoalsMet { get; private set; } = true;

    public static void WarmUp(Action action)
    {
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < WarmUpTime;) action();
    }

    public static double Milliseconds(Action action)
    {
        long start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public static double Median(int count, Func<double> sample) => Median([.. Enumerable.Range(0, count).Select(_ => sample())]);

    /// <summary>
    /// With an even count this is the upper of the two middle samples: the third of four. An empty
    /// list throws.
    /// </summary>
    public static double Median(List<double> samples) => samples.Order().ElementAt(samples.Count / 2);

    public static double BytesAllocated(Action action)
    {
        // What other threads allocate meanwhile is not counted.
        long before = GC.GetAllocatedBytesForCurrentThread();
        action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    public static void Report(string what, double figure, string unit, double? atLeast = null, double? atMost = null)
    {
        // Comparing with null gives false, so a figure without a goal can't miss.
        bool missed = figure < atLeast || figure > atMost;
        string goal = atLeast is not null ? $"at least {atLeast}" : atMost is not null ? $"at most {atMost}" : "";
        Console.WriteLine($"{what,-58}{figure,10:0.##} {unit,-9}{goal}{(missed ? "  MISSED" : "")}");
        AllGoalsMet &= !missed;
    }
}
