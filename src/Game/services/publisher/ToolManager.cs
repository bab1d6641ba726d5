using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Kelu.Game;

/// <summary>The texts that a publisher's platform exchanges with the game.</summary>
public static class ToolManager
{
    const char Between = '|', End = '\\';

    static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string Base64Encode(string text) => Convert.ToBase64String(Encoding.UTF8.GetBytes(text));

    public static bool IsJson(string text) => !ReferenceEquals(JsonTree.Parse(text), JsonTree.Empty);

    /// <summary>Each pair as "key|value\".</summary>
    public static string DicToString(IReadOnlyDictionary<string, string> pairs) =>
        string.Concat(pairs.Select(static pair => $"{pair.Key}{Between}{pair.Value}{End}"));

    /// <summary>Leaves out what is no pair. Of a key that repeats, the last value counts.</summary>
    public static Dictionary<string, string> StringToDic(string text)
    {
        var pairs = new Dictionary<string, string>();
        foreach (string piece in text.Split(End))
            if (piece.Split(Between) is [var key, var value]) pairs[key] = value;
        return pairs;
    }

    public static string DictionaryToJson(IReadOnlyDictionary<string, string> pairs) => JsonSerializer.Serialize(pairs, Plain);
}
