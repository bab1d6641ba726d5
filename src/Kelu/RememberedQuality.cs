using Kelu.Window;

namespace Kelu;

/// <summary>
/// The quality that the last run ended with. It belongs to the machine, so it is kept apart from the player's saves.
/// </summary>
static class RememberedQuality
{
    static string? FilePath => Application.DataFolder is { } folder ? Path.Combine(folder, "quality.txt") : null;

    public static Quality? Read()
    {
        if (FilePath is null) return null;
        try
        {
            return Enum.TryParse(File.ReadAllText(FilePath), out Quality quality) && Enum.IsDefined(quality) ? quality : null;
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    public static void Write(Quality quality)
    {
        if (FilePath is null) return;
        try
        {
            File.WriteAllText(FilePath, quality.ToString());
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException)
        {
            // The next run finds its level again within seconds.
        }
    }
}
