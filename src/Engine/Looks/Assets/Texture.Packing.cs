using System.IO.Compression;
using SkiaSharp;

namespace Kelu.Engine;

public sealed partial class Texture
{
    const int PackingEffort = 1;
    const int PackingWindow = 18;

    /// <summary>What the painter gave, compressed. Unpacking is far quicker than painting.</summary>
    byte[]? _packed;

    /// <summary>The forgotten pixels, for as long as their memory is not wanted for something else.</summary>
    WeakReference<byte[]>? _forgotten;

    /// <summary>Tells the window of each texture that has a new painter. It may come from any thread.</summary>
    public static event Action<Texture>? Made;

    /// <summary>Keeps the picture in little room, so that the painter need not run when it is wanted.</summary>
    /// <param name="room">Space to work in, which is replaced if it is too small.</param>
    public void PaintAhead(ref byte[] room)
    {
        lock (_gate)
        {
            if (_packed is not null || _painter is null)
                return;
            int length = Width * Height * BytesPerPixel;
            if (room.Length < length * 3 / 2)
                room = new byte[length * 3 / 2];
            byte[]? ready = _pixels ?? Forgotten;
            Span<byte> pixels = ready ?? room.AsSpan(0, length), packed = room.AsSpan(length);
            if (ready is null)
            {
                pixels.Clear();
                RunPainter(pixels);
            }
            if (BrotliEncoder.TryCompress(pixels, packed, out int packedLength, PackingEffort, PackingWindow))
                (_packed, _painter) = (packed[..packedLength].ToArray(), null);
        }
    }

    /// <summary>
    /// Takes over the finished shot, which is printed ahead or when it is shown, whichever comes first. The scene is no longer needed.
    /// </summary>
    /// <param name="pixels">As <see cref="Pixels"/> gives them, in the texture's size.</param>
    public void Develop(ReadOnlySpan<byte> pixels)
    {
        if (Photo is not { } photo) return;
        var shot = SKImage.FromPixelCopy(Layout, pixels);
        Repaint(canvas => photo.Print(canvas, shot));
        photo.Dispose();
        Made?.Invoke(this);
    }

    byte[]? Forgotten => _forgotten is not null && _forgotten.TryGetTarget(out byte[]? pixels) ? pixels : null;

    byte[] UnpackOrPaint()
    {
        byte[] bytes = new byte[Width * Height * BytesPerPixel];
        if (_packed is null || !BrotliDecoder.TryDecompress(_packed, bytes, out _))
            RunPainter(bytes);
        return bytes;
    }
}
