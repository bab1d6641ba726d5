namespace Kelu.Game;

// The merged state is one JSON object. Each category is a list of values, or one value that serves for every index.
public static partial class qzServerBackup
{
    /// <summary>Reads the merged state; null when the reply is no such object.</summary>
    public static Dictionary<string, object>? AnalysServerData(QZ_FILE_SERVER_DATA?[]? buffer)
    {
        if (FormPost.ReplyIn(buffer) is { Length: > 0 } reply) return qzJSONFx.DeserializeEx<Dictionary<string, object>>(reply);
        qzDebug.Warning("qzServerBackup.AnalysServerData() no data");
        return null;
    }

    /// <summary>
    /// Looks a value up. It is a text, or a number cut to 32 bits; false where there is neither, which leaves the save as it is.
    /// </summary>
    public static bool getBackupData(
        Dictionary<string, object> reply, QZ_BACKUP_CATEGORY category, int index, out string? text, out int number)
    {
        object? value = reply.GetValueOrDefault(getCategoryName(category));
        if (value is List<object> list) value = list.EntryAt(index);
        text = value as string;
        number = value switch { long whole => (int)whole, double real => (int)real, _ => 0 };
        return value is string or long or double;
    }

    /// <summary>A whole category as bytes; null when the reply has none or holds something else.</summary>
    public static List<byte>? getBackupData_ListByte(Dictionary<string, object> reply, QZ_BACKUP_CATEGORY category)
    {
        var value = reply.GetValueOrDefault(getCategoryName(category));
        List<object> list = value as List<object> ?? (value == null ? [] : [value]);
        return value != null && list.TrueForAll(static entry => entry is long)
            ? [.. list.Select(static entry => (byte)(long)entry)]
            : null;
    }
}
