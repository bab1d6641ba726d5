/*
 * Stands between the save code and the JSON reader and writer, and turns their expected exceptions
 * into a warning and a plain result. qzCard takes the empty text as a failed write and stores
 * nothing, and takes null as an unreadable record, for which LoadEx turns to the earlier copy.
 * Exceptions that the catch clauses do not list still reach the caller.
 */
namespace Kelu.Game;

/// <summary>Converts records and dictionaries to JSON and back. A failure is logged and gives the empty text, or null.</summary>
public static class qzJSONFx
{
    public static string Serialize(qzSaveData.KELU_SAVE_DATA? clsSerializableObject) => SerializeEx(clsSerializableObject);

    public static qzSaveData.KELU_SAVE_DATA? Deserialize(string? strSerializedData) =>
        DeserializeEx<qzSaveData.KELU_SAVE_DATA>(strSerializedData);

    public static string SerializeEx<T>(T clsSerializableObject)
    {
        try
        {
            // A null argument is no failure: the writer gives the four letters null for it, not
            // the empty text.
            return RecordJsonWriter.Write(clsSerializableObject);
        }
        catch (NotSupportedException failure)
        {
            Log.Warning($"Cannot write {typeof(T).Name} as JSON: {failure.Message}");
            return "";
        }
    }

    public static T? DeserializeEx<T>(string? strSerializedData) where T : class => DeserializeCommonEx<T>(strSerializedData);

    public static T? DeserializeCommonEx<T>(string? strSerializedData) where T : class
    {
        try
        {
            // Null input is read as the empty text, so the reader is not handed a null.
            return (T?)RecordJsonReader.Read(strSerializedData ?? "", typeof(T));
        }
        catch (Exception failure) when (failure is FormatException or OverflowException or MissingMethodException)
        {
            Log.Warning($"Cannot read {typeof(T).Name} from JSON: {failure.Message}");
            return null;
        }
    }

    // Objects of a type that is not known are not converted.
    public static string serializeObject(object? serializableObject) => "";
    public static object? deserializeObject(string? serializedData) => deserializeObjectSub(serializedData);
    static object? deserializeObjectSub(string? serializedData) => null;
}
