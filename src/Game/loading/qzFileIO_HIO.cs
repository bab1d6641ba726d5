namespace Kelu.Game;

/// <summary>Writes texts and pictures to files for developers, and reads them back. Nothing in a player's game uses it.</summary>
public static class qzFileIO_HIO
{
    const string LogName = "Log_arcade.txt";

    public static void Save(string fileName, string text) => Save(fileName, [text]);

    public static void Save(string fileName, string[] lines) => File.WriteAllLines(InDataFolder(fileName), lines);

    public static void Save_Log(string fileName, string text) => Save(fileName, text);

    /// <summary>Replaces the log file by this text, with the time before each of its lines.</summary>
    public static void SaveLog(string text)
    {
        string stamp = $"{Calendar.Now}\t";
        Save_Log(LogName, stamp + text.Replace("\n", "\n" + stamp));
    }

    /// <summary>The text of a file; empty when it can't be read.</summary>
    public static string Load(string fileName)
    {
        try
        {
            return File.ReadAllText(InDataFolder(fileName));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning(exception.Message);
            return "";
        }
    }

    public static void SaveTextureToFile(string path, Texture texture) =>
        File.WriteAllBytes(path, texture.Encode(PictureFormat.Png));

    /// <summary>A file that is no picture gives a texture of one pixel.</summary>
    public static Texture LoadTextureToFile(string path) => Texture.Decode(path, File.ReadAllBytes(path)) ?? new(path, 1, 1);

    static string InDataFolder(string fileName)
    {
        string folder = Application.DataFolder ?? throw new DirectoryNotFoundException("This run has no data folder.");
        folder = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;
        string path = Path.GetFullPath(folder + fileName);
        return path.StartsWith(folder, StringComparison.Ordinal)
            ? path
            : throw new UnauthorizedAccessException($"{fileName} lies outside the data folder.");
    }
}
