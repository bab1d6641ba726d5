namespace Kelu.Game;

/// <summary>Registers every file of assets/Languages as a string resource, under its path without the extension.</summary>
internal sealed class LanguageFiles : IContent
{
    public void Register(Catalogue catalogue)
    {
        string folder = Path.Combine(AssetFiles.Folder, _Qv_Folder.TEXT);
        foreach (string file in Directory.Exists(folder) ? Directory.GetFiles(folder, "*.txt", SearchOption.AllDirectories) : [])
        {
            string path = Path.ChangeExtension(Path.GetRelativePath(AssetFiles.Folder, file), null).Replace('\\', '/');
            catalogue.Asset(path, () => File.ReadAllText(file));
        }
    }
}
