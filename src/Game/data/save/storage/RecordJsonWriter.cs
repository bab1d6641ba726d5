/*
 * Turns a record into JSON text by walking its values recursively, with reflection for the fields.
 * Write makes a fresh writer for each call, and WriteValue picks the form by runtime type, handing
 * containers to WriteList, WriteDictionary or WriteRecord, which call back into it for their
 * contents. They share one StringBuilder, whose last character also tells Separate whether a comma
 * is due. qzCard compares the finished text with the previous one to skip unchanged parts, so
 * equal data has to give equal text.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text;

namespace Kelu.Game;

/// <summary>
/// Writes the exact JSON that saves are checksummed in: public fields in their declared order, then the class-wide ones,
/// no white space, ASCII only. A general serialiser writes another text, and takes longer to warm up than this takes to run.
/// </summary>
internal sealed class RecordJsonWriter
{
    readonly StringBuilder _text = new();

    /// <exception cref="NotSupportedException">The value holds something that has no JSON form.</exception>
    public static string Write(object? value)
    {
        var writer = new RecordJsonWriter();
        writer.WriteValue(value, depth: 0);
        return writer._text.ToString();
    }

    void WriteValue(object? value, int depth)
    {
        // Containers pass their contents a depth one higher, so a list in the top record has depth
        // 1 and its items depth 2. The limit turns a record that holds itself into an exception
        // that SerializeEx catches; endless recursion would overflow the stack, which cannot be
        // caught.
        if (depth > RecordJsonReader.MaxDepth)
            throw new NotSupportedException("It is nested too deeply, or holds itself.");
        // Narrower types come first: strings and dictionaries are also IEnumerable, and an enum is
        // also a ValueType.
        switch (value)
        {
            case null: _text.Append("null"); break;
            case bool flag: _text.Append(flag ? "true" : "false"); break;
            case string text: WriteString(text); break;
            case Enum member: _text.Append(member.ToString("D")); break;
            case byte or sbyte or short or ushort or int or uint or long or ulong:
            case float single when float.IsFinite(single):
            case double real when double.IsFinite(real):
                _text.Append(Convert.ToString(value, CultureInfo.InvariantCulture));
                break;
            // NaN and the infinities fail the guards above and end here, as do char, decimal and
            // other structs.
            case ValueType: throw new NotSupportedException($"{value} has no JSON form.");
            case IDictionary entries: WriteDictionary(entries, depth + 1); break;
            case IEnumerable items: WriteList(items, depth + 1); break;
            default: WriteRecord(value, depth + 1); break;
        }
    }

    void WriteList(IEnumerable items, int depth)
    {
        _text.Append('[');
        foreach (var item in items)
        {
            Separate();
            WriteValue(item, depth);
        }

        _text.Append(']');
    }

    void WriteDictionary(IDictionary entries, int depth)
    {
        _text.Append('{');
        // Members keep the dictionary's own enumeration order, which so becomes part of the
        // checksummed text.
        foreach (DictionaryEntry entry in entries)
            WriteMember(entry.Key as string ?? throw new NotSupportedException("A key is not a text."), entry.Value, depth);
        _text.Append('}');
    }

    void WriteRecord(object record, int depth)
    {
        _text.Append('{');
        foreach (var field in FieldsOf(record, BindingFlags.Instance))
            WriteMember(field.Name, field.GetValue(record), depth);
        // Static fields need no instance, hence the null. Public constants count among them and
        // are written too.
        foreach (var field in FieldsOf(record, BindingFlags.Static))
            WriteMember(field.Name, field.GetValue(null), depth);
        _text.Append('}');
    }

    // Reflection promises no order, but the tokens count up in the order of declaration.
    static FieldInfo[] FieldsOf(object record, BindingFlags kind)
    {
        var fields = record.GetType().GetFields(BindingFlags.Public | kind);
        Array.Sort(fields, static (a, b) => a.MetadataToken.CompareTo(b.MetadataToken));
        return fields;
    }

    void WriteMember(string key, object? value, int depth)
    {
        Separate();
        WriteString(key);
        _text.Append(':');
        WriteValue(value, depth);
    }

    void Separate()
    {
        // An opening bracket at the end means that this is the first item. A bracket inside a text
        // cannot mislead it, as a written string ends in a quote.
        if (_text[^1] is not ('{' or '['))
            _text.Append(',');
    }

    void WriteString(string text)
    {
        _text.Append('"');
        foreach (var character in text)
        {
            if (character is '"' or '\\')
                _text.Append('\\').Append(character);
            else if (character is >= ' ' and <= '~')
                _text.Append(character);
            else
                _text.Append($"\\u{(int)character:X4}");
        }

        _text.Append('"');
    }
}
