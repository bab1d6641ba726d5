using System.Text.Json;

namespace Kelu.Engine;

/// <summary>A forgiving view of a JSON document from outside: whatever is missing or of another kind reads as empty.</summary>
public sealed class JsonTree : IShared
{
    public static readonly JsonTree Empty = new(default);

    static readonly JsonDocumentOptions Lenient =
        new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip, MaxDepth = 1024 };

    readonly JsonElement _element;

    JsonTree(JsonElement element) => _element = element;

    /// <summary>Whether this is an object with at least one member.</summary>
    public bool HasMembers => IsObject && _element.GetPropertyCount() > 0;

    public IEnumerable<JsonTree> Items =>
        _element.ValueKind == JsonValueKind.Array ? _element.EnumerateArray().Select(item => new JsonTree(item)) : [];

    public string Text => Readable(() => _element.ValueKind == JsonValueKind.String ? _element.GetString() : null) ?? "";

    public double Number => _element.ValueKind == JsonValueKind.Number && _element.TryGetDouble(out double number) ? number : 0;

    /// <summary>Null for anything but a whole number.</summary>
    public long? Whole =>
        _element.ValueKind == JsonValueKind.Number && _element.TryGetInt64(out long number) ? number : null;

    bool IsObject => _element.ValueKind == JsonValueKind.Object;

    /// <summary>The member of that name, or null.</summary>
    public JsonTree? this[string name] =>
        Readable(() => IsObject && _element.TryGetProperty(name, out var member) ? new JsonTree(member) : null);

    /// <summary>A text that is no JSON gives <see cref="Empty"/>.</summary>
    public static JsonTree Parse(string text)
    {
        try
        {
            using var document = JsonDocument.Parse(text, Lenient);
            return new(document.RootElement.Clone());
        }
        catch (JsonException)
        {
            return Empty;
        }
    }

    // Half a surrogate pair in an escape passes the parser and throws only when the text is read.
    static T? Readable<T>(Func<T?> read) where T : class
    {
        try
        {
            return read();
        }
        catch (InvalidOperationException)
        {
            return null;
        }
    }
}
