using System.Text.Json;

namespace Kelu.Engine;

/// <summary>
/// The roots of the servers that a run may talk to, by name. They come from the file "servers.json" in the data folder, as in
/// <c>{ "all": "https://example.org/" }</c>. There is none by default, and a run without any has no network.
/// </summary>
public sealed class Servers : WorldService
{
    public const string FileName = "servers.json";

    /// <summary>The name of the root that serves for every server without one of its own.</summary>
    public const string All = "all";

    readonly Dictionary<string, string> _roots = new(StringComparer.OrdinalIgnoreCase);
    readonly CancellationTokenSource _run = new();

    public Servers()
    {
        if (Application.DataFolder is { } folder) Read(Path.Combine(folder, FileName));
    }

    public static Servers Current => World.Current.Service<Servers>();

    public bool AnySet => _roots.Count > 0;

    internal CancellationToken EndOfRun => _run.Token;

    /// <summary>The root that is set under exactly this name, ending in a slash.</summary>
    public string? Find(string name) => _roots.GetValueOrDefault(name);

    /// <summary>The root of a server; empty when none is set, which makes every address built on it fail at once.</summary>
    public string Root(string name) => Find(name) ?? Find(All) ?? "";

    public void Set(string name, string? root)
    {
        if (Uri.TryCreate(root, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https")
            _roots[name] = root.TrimEnd('/') + "/";
        else
            Log.Warning($"The root of the server \"{name}\" is no web address and is ignored.");
    }

    /// <summary>Breaks off the requests that still run.</summary>
    public override void Dispose() => _run.Cancel();

    void Read(string file)
    {
        if (!File.Exists(file)) return;
        try
        {
            foreach (var (name, root) in JsonSerializer.Deserialize<Dictionary<string, string?>>(File.ReadAllText(file)) ?? [])
                Set(name, root);
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{file} can't be read, so no server is set: {exception.Message}");
        }
    }
}
