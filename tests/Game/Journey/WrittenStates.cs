namespace Kelu.Tests;

/// <summary>
/// The states that the save has had on the disk: what a player is left with whom a power cut befalls after a write. The last good
/// copy must always be the state before, or there was one between them that a power cut could leave as well.
/// </summary>
sealed class WrittenStates(string folder)
{
    readonly string _path = Path.Combine(folder, PreferencesFile.Name);
    byte[] _last = [];

    public List<(string Scene, byte[] State)> Found { get; } = [];

    /// <summary>Call it after each frame.</summary>
    public void Note()
    {
        if (!File.Exists(_path)) return;
        byte[] state = File.ReadAllBytes(_path);
        if (state.AsSpan().SequenceEqual(_last)) return;
        if (_last.Length > 0)
            Assert.True(File.ReadAllBytes(Path.Combine(folder, PreferencesFile.LastGoodName)).AsSpan().SequenceEqual(_last),
                $"One frame of {Scenes.Current} has written the save more than once.");
        _last = state;
        Found.Add((Scenes.Current, state));
    }
}
