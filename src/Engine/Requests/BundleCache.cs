using System.Security.Cryptography;
using System.Text;

namespace Kelu.Engine;

/// <summary>Downloaded bundles in the data folder, by address and version. A cache that fails is an empty cache.</summary>
public static class BundleCache
{
    const string FolderName = "bundles";

    /// <summary>Has the bundle fetched anew next time.</summary>
    public static void Forget(string address, int version)
    {
        if (FileOf(address, version) is { } file && File.Exists(file)) Attempt(() => File.Delete(file));
    }

    /// <summary>The file is named by a hash, so that no address can lead out of the folder. Null without a data folder.</summary>
    internal static string? FileOf(string address, int version)
    {
        if (Application.DataFolder is not { } folder) return null;
        string hash = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(address)));
        return Path.Combine(folder, FolderName, $"{hash}-{version}{AssetBundle.Extension}");
    }

    /// <summary>A file that was cut short is no bundle, and counts as missing.</summary>
    internal static byte[]? Read(string file)
    {
        byte[]? bytes = null;
        if (File.Exists(file)) Attempt(() => bytes = File.ReadAllBytes(file));
        return bytes is not null && AssetBundle.Read(bytes) is not null ? bytes : null;
    }

    internal static void Keep(string file, byte[] bytes)
    {
        if (AssetBundle.Read(bytes) is null) return;
        Attempt(() =>
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, bytes);
        });
    }

    static void Attempt(Action act)
    {
        try
        {
            act();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Info($"The bundle cache can't be used: {exception.Message}");
        }
    }
}
