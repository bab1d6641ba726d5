namespace Kelu;

/// <summary>
/// Where the player's data lives: the folder that was asked for, one that goes with the run, or the user's own. One run at a
/// time has it to itself.
/// </summary>
sealed class DataFolder : IDisposable
{
    const string LockName = "in-use";

    readonly bool _temporary;
    readonly FileStream? _lock;

    public DataFolder(string? chosen, bool temporary)
    {
        _temporary = temporary && chosen is null;
        Path = _temporary ? Directory.CreateTempSubdirectory("kelu-").FullName : System.IO.Path.GetFullPath(chosen ?? UsersOwn);
        try
        {
            Directory.CreateDirectory(Path);
            File.Create(System.IO.Path.Combine(Path, System.IO.Path.GetRandomFileName()), 1, FileOptions.DeleteOnClose).Dispose();
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Nothing can be saved in {Path}, so this run's progress will be lost: {trouble.Message}");
            return;
        }
        _lock = TryLock();
        IsTaken = _lock is null;
    }

    public string Path { get; }

    /// <summary>Whether another run is using it.</summary>
    public bool IsTaken { get; }

    static string UsersOwn => System.IO.Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            "Kelu");

    public void Dispose()
    {
        _lock?.Dispose();
        if (_temporary) Directory.Delete(Path, recursive: true);
    }

    // The system lets go of the lock when the process ends, however it ends; so the file itself may stay.
    FileStream? TryLock()
    {
        try
        {
            return new(System.IO.Path.Combine(Path, LockName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (Exception taken) when (taken is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
