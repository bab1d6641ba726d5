/*
 * Starts the test assembly again with an environment variable set, upon which FailIfAsked throws
 * on a second thread and then plays the part of a program that still saves. The outer test reads
 * the output until that process ends and checks its last word and exit code.
 */
using System.Diagnostics;

namespace Kelu.Tests;

/// <summary>Starts this very program as one with a fault on a thread of its own.</summary>
public sealed class StrayFaultTests
{
    const string Variable = "KELU_TEST_STRAY_FAULT", LastWord = "saved";
    const int ExitCode = 3;

    [Fact]
    public void AFaultOnAnotherThreadLeavesTimeToSave()
    {
        var start = new ProcessStartInfo("dotnet", [typeof(StrayFaultTests).Assembly.Location])
        {
            RedirectStandardOutput = true,
            Environment = { [Variable] = "1" },
        };
        using var program = Process.Start(start)!;
        string log = program.StandardOutput.ReadToEnd();
        Assert.Contains("astray", log);
        // The word must come last, after the report of the fault.
        Assert.EndsWith(LastWord, log.Trim());
        program.WaitForExit();
        Assert.Equal(ExitCode, program.ExitCode);
    }

    internal static void FailIfAsked()
    {
        // In an ordinary test run the variable is missing and nothing happens.
        if (Environment.GetEnvironmentVariable(Variable) is null) return;
        Log.Sink = static (_, line) => Console.WriteLine(line);
        using var faults = new StrayFaults();
        // An unhandled exception on any thread normally ends a .NET process, so only StrayFaults
        // can keep this one alive.
        new Thread(static () => throw new InvalidOperationException("astray")).Start();
        SpinWait.SpinUntil(() => faults.WereHeard);
        // The process must outlast the fault for a while, not just for the moment in which it is
        // heard.
        Thread.Sleep(200);
        Log.Info(LastWord);
        Environment.Exit(ExitCode);
    }
}
