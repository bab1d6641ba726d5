/*
 * Checks that a save is all or nothing even when the process dies in the middle of it. Four
 * folders are worked on in parallel; in each, a writer process is started and killed again and
 * again, and the file it leaves is read after every kill. The writer continues from the state it
 * finds and reports a state once it is saved, so the file must hold the last reported state or the
 * one after it.
 */
using System.Diagnostics;

namespace Kelu.Tests;

/// <summary>Starts this very program as a writer that saves without end, and kills it at a moment left to chance.</summary>
[Trait("Speed", "Slow")]
public sealed class PreferencesKillTests : GameTest
{
    const string WriterFolderVariable = "KELU_TEST_WRITER_FOLDER";
    const int Folders = 4;
    const int KillsInEach = 50;

    [Fact]
    public void AfterEveryKillTheFileHoldsTheOldOrTheNewState() =>
        Parallel.For(0, Folders, seed => KillAgainAndAgain(seed, TemporaryFolderOf(seed)));

    /// <summary>
    /// Without the variable this returns at once. With it, it never returns: the loop ends in an
    /// exit, after a minute at the latest, so a writer that nobody kills doesn't stay.
    /// </summary>
    internal static void BecomeTheWriterIfAsked()
    {
        if (Environment.GetEnvironmentVariable(WriterFolderVariable) is not { } folder) return;
        using var world = new World(new() { DataFolder = folder });
        var giveUp = Stopwatch.StartNew();
        for (int state = (Preferences.GetInt("state") ?? 0) + 1; giveUp.Elapsed.TotalMinutes < 1; state++)
        {
            Preferences.SetInt("state", state);
            Preferences.SetString("bulk", BulkOf(state));
            if (!Preferences.Save()) break;
            Console.WriteLine(state);
        }

        Environment.Exit(1);
    }

    string TemporaryFolderOf(int seed)
    {
        lock (this) return Path.Combine(TemporaryFolder, $"{seed}");
    }

    /// <summary>
    /// Letter and length both change with the state, so a mixture of two states shows. State 27
    /// gives 50,000 times 'b'.
    /// </summary>
    static string BulkOf(int state) => new((char)('a' + state % 26), 20_000 + state % 7 * 5_000);

    static void KillAgainAndAgain(int seed, string folder)
    {
        var random = new Random(seed);
        for (int kill = 0; kill < KillsInEach; kill++)
        {
            int confirmed = RunWriterAndKillIt(folder, TimeSpan.FromMilliseconds(random.Next(12)));

            // A fall-back to the last good copy would be logged, and fail the test.
            var values = new PreferencesFile(folder).Read()!;
            int state = (int)values["state"];
            // The kill may fall between a save and its report, hence the one state more.
            Assert.InRange(state, confirmed, confirmed + 1);
            Assert.Equal(BulkOf(state), values["bulk"]);
        }
    }

    /// <summary>Gives the last state that the writer reported as saved.</summary>
    static int RunWriterAndKillIt(string folder, TimeSpan delay)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(PreferencesKillTests).Assembly.Location])
        {
            RedirectStandardOutput = true,
            Environment = { [WriterFolderVariable] = folder },
        };
        using var writer = Process.Start(start)!;
        // Waiting for the first report keeps the start of the process out of the delay and makes
        // sure that there is a confirmed state.
        string? first = writer.StandardOutput.ReadLine();
        Thread.Sleep(delay);
        writer.Kill();
        writer.WaitForExit();
        string[] reports = $"{first}\n{writer.StandardOutput.ReadToEnd()}".Split('\n');
        // The last piece is empty or a line cut short by the kill, so the one before it is the
        // last whole report: "7\n8\n" gives 8.
        return int.Parse(reports[^2]);
    }
}
