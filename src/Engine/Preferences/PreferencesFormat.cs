using System.Buffers.Binary;
using System.Text;

namespace Kelu.Engine;

/// <summary>
/// The bytes of a preferences file: a first line that names the format; for each entry its key, whether it is a text, and
/// its value; last, a checksum of all that.
/// </summary>
internal static class PreferencesFormat
{
    public const int MaxBytes = 32 * 1024 * 1024;

    static ReadOnlySpan<byte> FirstLine => "Kelu preferences 1\n"u8;

    /// <exception cref="IOException">The values are more than a reader would accept.</exception>
    public static byte[] Encode(Dictionary<string, object> values)
    {
        var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes, Encoding.UTF8);
        writer.Write(FirstLine);
        foreach (var (key, value) in values)
        {
            writer.Write(key);
            writer.Write(value is string);
            if (value is string text) writer.Write(text);
            else writer.Write((int)value);
        }

        writer.Write(Checksum(bytes.ToArray()));
        return bytes.Length <= MaxBytes ? bytes.ToArray() : throw new IOException("The preferences have grown too big.");
    }

    /// <summary>Null for anything but a whole, unchanged file of this format.</summary>
    public static Dictionary<string, object>? Decode(byte[] bytes)
    {
        int end = bytes.Length - sizeof(ulong);
        if (end < FirstLine.Length || !bytes.AsSpan().StartsWith(FirstLine)) return null;
        if (BinaryPrimitives.ReadUInt64LittleEndian(bytes.AsSpan(end)) != Checksum(bytes.AsSpan(0, end))) return null;

        using var reader = new BinaryReader(new MemoryStream(bytes[FirstLine.Length..end]));
        var values = new Dictionary<string, object>();
        try
        {
            while (reader.BaseStream.Position < reader.BaseStream.Length)
                values[reader.ReadString()] = reader.ReadBoolean() ? reader.ReadString() : reader.ReadInt32();
            return values;
        }
        catch (Exception failure) when (failure is IOException or FormatException)
        {
            return null;
        }
    }

    // FNV-1a. It has to notice accidents only, and needs no library to be loaded at start-up.
    static ulong Checksum(ReadOnlySpan<byte> bytes)
    {
        ulong hash = 0xCBF29CE484222325;
        foreach (byte next in bytes) hash = (hash ^ next) * 0x100000001B3;
        return hash;
    }
}
