namespace Kelu;

/// <summary>
/// Where the player's data lives: the folder that was asked for, one that goes with the run, or the user's own.
/// </summary>
sealed class DataFolder : IDisposable
{
    readonly bool _temporary;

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
        }
    }

    public string Path { get; }

    static string UsersOwn => System.IO.Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            "Kelu");

    public void Dispose()
    {
        if (_temporary) Directory.Delete(Path, recursive: true);
    }
}
