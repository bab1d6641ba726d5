using System.Text;
using System.Text.Json;

namespace Kelu.Engine;

/// <summary>What a bundle holds under a name. A scene is found, but has no template: it is loaded by its name.</summary>
public sealed record BundleItem(bool Found, SceneObject? Template = null) : IShared;

/// <summary>
/// A list of templates and scenes that the game itself can build, so nothing that is downloaded ever runs. As a file:
/// <c>{ "bundle": 1, "main": "Pie", "templates": ["Dishes/Pie"], "scenes": ["Bakery"] }</c>.
/// A template goes by the last part of its path; names are compared without regard to case.
/// </summary>
public sealed class AssetBundle : IShared
{
    public const string Extension = ".engix3d";

    const int Format = 1;

    readonly string _main;
    readonly string[] _templates;
    readonly string[] _scenes;

    AssetBundle(JsonTree file)
    {
        _main = file["main"]?.Text ?? "";
        _templates = [.. file["templates"]?.Items.Select(item => item.Text) ?? []];
        _scenes = [.. file["scenes"]?.Items.Select(item => item.Text) ?? []];
    }

    /// <summary>The main object, when it is a template.</summary>
    public SceneObject? Main => Take(_main).Template;

    /// <summary>Null when the bytes are no bundle.</summary>
    public static AssetBundle? Read(byte[] bytes) =>
        JsonTree.Parse(Encoding.UTF8.GetString(bytes).TrimStart('\uFEFF')) is var file && file["bundle"]?.Number == Format
            ? new(file)
            : null;

    public BundleItem Take(string name)
    {
        if (_templates.FirstOrDefault(path => GoesBy(path, name)) is { } listed && Resources.Template(listed) is { } template)
            return new(true, template);

        return new(_scenes.Any(scene => GoesBy(scene, name) && Scenes.Exists(scene)));
    }

    /// <summary>
    /// The packaged bundles need no files: anywhere in the asset folder, NAME.engix3d holds the scene called NAME,
    /// or else the templates that go by that name.
    /// </summary>
    internal static byte[]? ReadPackaged(string path)
    {
        if (!path.EndsWith(Extension, StringComparison.Ordinal) || !AssetFiles.Contains(path)) return null;

        var catalogue = World.Current.Settings.Catalogue;
        string main = Path.GetFileNameWithoutExtension(path);
        string[] scenes = [.. catalogue.SceneNames.Where(scene => GoesBy(scene, main))];
        string[] templates = scenes.Length > 0 ? [] : [.. catalogue.ResourcePaths.Where(IsTemplateOfBundle)];
        return scenes.Length + templates.Length == 0
            ? null
            : JsonSerializer.SerializeToUtf8Bytes(new { bundle = Format, main, templates, scenes });

        bool IsTemplateOfBundle(string resource) =>
            GoesBy(resource, main) && catalogue.FindResource(resource, typeof(SceneObject)) is not null;
    }

    static bool GoesBy(string path, string name) =>
        path.AsSpan(path.LastIndexOf('/') + 1).Equals(name, StringComparison.OrdinalIgnoreCase);
}
