using System.Text;

namespace Kelu.Game;

/// <summary>Registers every file of assets/Languages as a string resource, under its path without the extension.</summary>
internal sealed class LanguageFiles : IContent
{
    static readonly UTF8Encoding s_strict = new(encoderShouldEmitUTF8Identifier: false, throwOnInvalidBytes: true);

    public void Register(Catalogue catalogue)
    {
        string folder = Path.Combine(AssetFiles.Folder, _Qv_Folder.TEXT);
        foreach (string file in Directory.Exists(folder) ? Directory.GetFiles(folder, "*.txt", SearchOption.AllDirectories) : [])
        {
            string path = Path.ChangeExtension(Path.GetRelativePath(AssetFiles.Folder, file), null).Replace('\\', '/');
            catalogue.Asset(path, () => Read(file));
        }
    }

    // An empty table is replaced by the English one.
    static string Read(string file)
    {
        try
        {
            return File.ReadAllText(file, s_strict);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or DecoderFallbackException)
        {
            Log.Warning($"{file} can't be read: {fault.Message}");
            return "";
        }
    }
}
