using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Kelu.Game;

/// <summary>Turns a text into one gzip stream of its UTF-8 bytes, and back.</summary>
public static class qzZlib
{
    /// <summary>A hundred times a full save: a stream that unpacks to more is none of ours.</summary>
    public const int MaxTextBytes = 4 * 1024 * 1024;

    const int HeaderSize = 10;
    const int TrailerSize = 8;

    // The compressor writes nothing at all for no input, which is not a stream.
    static ReadOnlySpan<byte> EmptyStream => [0x1F, 0x8B, 8, 0, 0, 0, 0, 0, 2, 0xFF, 3, 0, 0, 0, 0, 0, 0, 0, 0, 0];

    public static byte[] CompressString(string strData)
    {
        if (strData.Length == 0)
            return EmptyStream.ToArray();
        var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.SmallestSize))
            gzip.Write(Encoding.UTF8.GetBytes(strData));
        return packed.ToArray();
    }

    /// <exception cref="InvalidDataException">The stream is malformed, cut off or too big.</exception>
    public static string UncompressString(byte[] byteArray)
    {
        if (byteArray.Length < HeaderSize + TrailerSize)
            throw new InvalidDataException("The gzip stream is cut off.");
        var length = BinaryPrimitives.ReadUInt32LittleEndian(byteArray.AsSpan(^sizeof(uint)));
        if (length > MaxTextBytes)
            throw new InvalidDataException("The gzip stream is cut off or too big.");

        // The decompressor ends quietly where a stream is cut off, so the trailer is checked here.
        var text = new byte[length + 1];
        using var gzip = new GZipStream(new MemoryStream(byteArray), CompressionMode.Decompress);
        var read = gzip.ReadAtLeast(text, text.Length, throwOnEndOfStream: false);
        var checksum = BinaryPrimitives.ReadUInt32LittleEndian(byteArray.AsSpan(^TrailerSize));
        if (read != length || qzCRC.MATH_CalcCRC32(text, read) != checksum)
            throw new InvalidDataException("The gzip stream does not match its trailer.");
        return Encoding.UTF8.GetString(text, 0, read);
    }
}
