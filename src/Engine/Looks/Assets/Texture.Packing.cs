using System.IO.Compression;

namespace Kelu.Engine;

public sealed partial class Texture
{
    const int PackingEffort = 1;
    const int PackingWindow = 18;

    /// <summary>What the painter gave, compressed. Unpacking is far quicker than painting.</summary>
    byte[]? _packed;

    bool _wasPainted;

    /// <summary>Tells the window of each new texture that has a painter. It may come from any thread.</summary>
    public static event Action<Texture>? Made;

    /// <summary>Runs the painter, unless it has run before, and keeps the picture in little room until it is needed.</summary>
    /// <param name="room">Space to work in, which is replaced if it is too small.</param>
    public void PaintAhead(ref byte[] room)
    {
        lock (_gate)
        {
            if (_wasPainted || _painter is null)
                return;
            int length = Width * Height * BytesPerPixel;
            if (room.Length < length * 3 / 2)
                room = new byte[length * 3 / 2];
            Span<byte> pixels = room.AsSpan(0, length), packed = room.AsSpan(length);
            pixels.Clear();
            RunPainter(pixels);
            if (BrotliEncoder.TryCompress(pixels, packed, out int packedLength, PackingEffort, PackingWindow))
                _packed = packed[..packedLength].ToArray();
        }
    }

    byte[] UnpackOrPaint()
    {
        byte[] bytes = new byte[Width * Height * BytesPerPixel];
        if (_packed is null || !BrotliDecoder.TryDecompress(_packed, bytes, out _))
            RunPainter(bytes);
        return bytes;
    }
}
