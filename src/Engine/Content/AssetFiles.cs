namespace Kelu.Engine;

/// <summary>The data files that ship with the program, by their path within the folder "assets". A missing one is null.</summary>
public static class AssetFiles
{
    public static string Folder { get; } = Path.Combine(AppContext.BaseDirectory, "assets") + Path.DirectorySeparatorChar;

    /// <summary>The full path of a file that exists. A name that leads out of the folder counts as missing.</summary>
    public static string? Find(string path) =>
        Contains(path) && Path.GetFullPath(path, Folder) is var full && File.Exists(full) ? full : null;

    /// <summary>Whether a path stays within the folder, be there a file or not.</summary>
    public static bool Contains(string path) =>
        !path.Contains('\0') && Path.GetFullPath(path, Folder).StartsWith(Folder, StringComparison.Ordinal);

    public static byte[]? ReadBytes(string path) => Find(path) is { } file ? File.ReadAllBytes(file) : null;

    public static string? ReadText(string path) => Find(path) is { } file ? File.ReadAllText(file) : null;
}
