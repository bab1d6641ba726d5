using System.Collections.Concurrent;

namespace Kelu.Tests;

/// <summary>
/// The base of tests that need the engine. Each gets a fresh run with an empty scene, and fails if the log
/// holds a warning or an error that it did not expect.
/// </summary>
public abstract class GameTest : IDisposable
{
    static FreshStart s_freshStart = null!;

    readonly ConcurrentQueue<string> _complaints = new();
    readonly List<string> _tolerated = [];
    string? _dataFolder;

    protected GameTest()
    {
        Log.Sink = (level, message) =>
        {
            if (level != LogLevel.Info) _complaints.Enqueue(message);
        };
        World = StartRun(new() { Catalogue = GameContent.Catalogue });
    }

    protected World World { get; private set; }

    protected Hand Hand { get; private set; } = new();

    /// <summary>An empty folder that is removed after the test.</summary>
    protected string TemporaryFolder => _dataFolder ??= Directory.CreateTempSubdirectory("kelu-").FullName;

    public virtual void Dispose()
    {
        World.Dispose();
        if (_dataFolder is not null) Directory.Delete(_dataFolder, recursive: true);
        AssertNoComplaint();
    }

    /// <summary>Checks that nothing unexpected has been logged so far, as each test does at its end.</summary>
    protected void AssertNoComplaint()
    {
        var unexpected = _complaints.Where(line => !_tolerated.Exists(line.Contains)).Distinct().Take(5).ToList();
        Assert.True(unexpected.Count == 0, $"The log complains:\n{string.Join('\n', unexpected)}");
    }

    /// <summary>
    /// Ends the run and starts another, as after closing the program; only the data folder, if there is one, carries over.
    /// </summary>
    protected void Restart(Func<WorldSettings, WorldSettings>? change = null)
    {
        World.Dispose();
        World = StartRun(change?.Invoke(World.Settings) ?? World.Settings);
        Hand = new();
    }

    /// <summary>Starts another run whose catalogue holds some more scenes and resources.</summary>
    protected void RestartWith(Action<Catalogue> register)
    {
        var catalogue = GameContent.NewCatalogue();
        register(catalogue);
        Restart(settings => settings with { Catalogue = catalogue });
    }

    /// <summary>Checks that a warning or an error with these words has been logged, and forgives it.</summary>
    protected void AssertLogged(string words)
    {
        Assert.Contains(_complaints, line => line.Contains(words));
        Tolerate(words);
    }

    /// <summary>Forgives warnings and errors with these words, whether they come or not.</summary>
    protected void Tolerate(string words) => _tolerated.Add(words);

    internal static void RememberFirstState()
    {
        using var world = new World();
        s_freshStart = new(GameContent.Rules);
    }

    static World StartRun(WorldSettings settings)
    {
        var world = new World(settings);
        s_freshStart.PutBack();
        qzDebug.Audible = true;
        TextPlaces.Watch(world);
        return world;
    }
}
