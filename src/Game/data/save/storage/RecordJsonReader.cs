using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text;

namespace Kelu.Game;

/// <summary>
/// Reads JSON into records by the names of their public fields. Unknown keys are skipped, and missing ones keep the
/// constructor's value. A text cannot change a class-wide value, nor take away a list or record that the constructor made.
/// </summary>
internal sealed class RecordJsonReader(string text)
{
    public const int MaxDepth = 32;

    int _position;

    /// <exception cref="FormatException">The text is malformed or does not fit the type.</exception>
    /// <exception cref="OverflowException">A number is wider than 64 bits.</exception>
    public static object? Read(string text, Type type)
    {
        var reader = new RecordJsonReader(text);
        var value = reader.ReadValue(type, depth: 0);
        reader.SkipSpace();
        return reader._position == text.Length ? value : throw reader.Malformed();
    }

    // The type object takes any value, as dictionaries, lists and plain values.
    object? ReadValue(Type type, int depth)
    {
        if (depth > MaxDepth)
            throw Malformed();
        if (Take("null"))
            return null;
        var value = Peek() switch
        {
            '{' => ReadObject(type == typeof(object) ? typeof(Dictionary<string, object>) : type, depth + 1),
            '[' => ReadList(type == typeof(object) ? typeof(List<object>) : type, depth + 1),
            '"' => ReadString(),
            't' when Take("true") => true,
            'f' when Take("false") => false,
            _ => ReadNumber(type),
        };
        return type.IsInstanceOfType(value) ? value : throw Malformed();
    }

    object ReadObject(Type type, int depth)
    {
        if (!IsRecord(type) && !type.IsAssignableTo(typeof(IDictionary)))
            throw Malformed();
        var target = Activator.CreateInstance(type)!;
        for (var more = Open("{", "}"); more; more = Continue("}"))
        {
            var key = ReadString();
            Expect(":");
            if (target is IDictionary entries)
                entries[key] = ReadElement(type.GenericTypeArguments[1], depth);
            else
                ReadField(target, type.GetField(key, BindingFlags.Public | BindingFlags.Instance), depth);
        }

        return target;
    }

    void ReadField(object record, FieldInfo? field, int depth)
    {
        var value = ReadValue(field?.FieldType ?? typeof(object), depth);
        if (value != null)
            field?.SetValue(record, value);
    }

    object ReadList(Type type, int depth)
    {
        if (!type.IsAssignableTo(typeof(IList)))
            throw Malformed();
        var elementType = type.GetElementType() ?? type.GenericTypeArguments[0];
        var items = type.IsArray ? new ArrayList() : (IList)Activator.CreateInstance(type)!;
        for (var more = Open("[", "]"); more; more = Continue("]"))
            items.Add(ReadElement(elementType, depth));
        return items is ArrayList collected ? collected.ToArray(elementType) : items;
    }

    object? ReadElement(Type type, int depth) =>
        ReadValue(type, depth) ?? (type.IsValueType || IsRecord(type) ? Activator.CreateInstance(type) : null);

    static bool IsRecord(Type type) =>
        type.IsClass && type != typeof(object) && !type.IsAssignableTo(typeof(IEnumerable));

    object ReadNumber(Type type)
    {
        var start = _position;
        while (_position < text.Length && text[_position] is >= '0' and <= '9' or '-' or '+' or '.' or 'e' or 'E')
            _position++;
        var digits = text.AsSpan(start, _position - start);
        var invariant = CultureInfo.InvariantCulture;

        if (type == typeof(object) && long.TryParse(digits, invariant, out var whole))
            return whole;
        if (type == typeof(object) || type == typeof(double))
            return double.Parse(digits, invariant);
        if (type == typeof(float))
            return float.Parse(digits, invariant);
        return CutToWidth(digits is ['-', ..] ? long.Parse(digits, invariant) : (long)ulong.Parse(digits, invariant), type);
    }

    object CutToWidth(long number, Type type) => type.IsEnum ? Enum.ToObject(type, number) : Type.GetTypeCode(type) switch
    {
        TypeCode.Byte => (byte)number,
        TypeCode.SByte => (sbyte)number,
        TypeCode.Int16 => (short)number,
        TypeCode.UInt16 => (ushort)number,
        TypeCode.Int32 => (int)number,
        TypeCode.UInt32 => (uint)number,
        TypeCode.Int64 => number,
        TypeCode.UInt64 => (ulong)number,
        _ => throw Malformed(),
    };

    string ReadString()
    {
        Expect("\"");
        var value = new StringBuilder();
        for (var character = Next(); character != '"'; character = Next())
            value.Append(character == '\\' ? ReadEscape() : character);
        return value.ToString();
    }

    char ReadEscape() => Next() switch
    {
        var itself and ('"' or '\\' or '/') => itself,
        'b' => '\b',
        'f' => '\f',
        'n' => '\n',
        'r' => '\r',
        't' => '\t',
        'u' => (char)ushort.Parse([Next(), Next(), Next(), Next()], NumberStyles.AllowHexSpecifier),
        _ => throw Malformed(),
    };

    /// <summary>Enters an object or array; false when it is empty.</summary>
    bool Open(string opening, string closing)
    {
        Expect(opening);
        return !Take(closing);
    }

    /// <summary>Passes to the next member; false at the end of the object or array.</summary>
    bool Continue(string closing)
    {
        if (Take(","))
            return true;
        Expect(closing);
        return false;
    }

    void Expect(string token)
    {
        if (!Take(token))
            throw Malformed();
    }

    bool Take(string token)
    {
        SkipSpace();
        if (string.CompareOrdinal(text, _position, token, 0, token.Length) != 0)
            return false;
        _position += token.Length;
        return true;
    }

    void SkipSpace()
    {
        while (_position < text.Length && text[_position] is ' ' or '\t' or '\r' or '\n')
            _position++;
    }

    char Peek() => _position < text.Length ? text[_position] : throw Malformed();

    char Next() => _position < text.Length ? text[_position++] : throw Malformed();

    FormatException Malformed() => new($"Unexpected text at character {_position}.");
}
