using System.Buffers;
using System.IO.Compression;
using SkiaSharp;

namespace Kelu.Engine;

public sealed partial class Texture
{
    const int PackingEffort = 1;
    const int PackingWindow = 18;
    const int PackedPiece = 8 << 10;

    /// <summary>What the painter gave, compressed. Unpacking is far quicker than painting.</summary>
    byte[]? _packed;

    /// <summary>Whether the painter reads a file, which is smaller than what we would pack, and as quickly read.</summary>
    bool _readsFile;

    /// <summary>What the painter of a developed photo draws.</summary>
    SKImage? _shot;

    /// <summary>The forgotten pixels, for as long as their memory is not wanted for something else.</summary>
    WeakReference<byte[]>? _forgotten;

    /// <summary>Tells the window of each texture that has a new painter. It may come from any thread.</summary>
    public static event Action<Texture>? Made;

    /// <summary>Asks the window to paint it ahead, if that was not done when it was made.</summary>
    public void PaintSoon()
    {
        if (_painter is not null && _packed is null)
            Made?.Invoke(this);
    }

    /// <summary>Whether the graphics card is to have it before anything shows it.</summary>
    public bool IsDueSoon { get; private set; }

    /// <summary>
    /// Has the window bring it to the graphics card ahead. Worth it for large pictures that wait hidden and then appear together.
    /// </summary>
    public void ShowSoon()
    {
        IsDueSoon = true;
        Made?.Invoke(this);
    }

    /// <summary>Whether a finished shot lies here until it is printed.</summary>
    public bool IsDeveloped => _shot is not null;

    /// <summary>Keeps the picture in little room, so that the painter need not run when it is wanted.</summary>
    public void PaintAhead()
    {
        lock (_gate)
        {
            if (_packed is not null || _painter is null || _readsFile)
                return;
            using SKBitmap bitmap = ToBitmap();
            (_packed, _painter) = (Pack(bitmap.GetPixelSpan()), null);
            _shot?.Dispose();
            _shot = null;
        }
    }

    /// <summary>
    /// Takes over the finished shot, which is printed ahead or when it is shown,
    /// whichever comes first. The scene is no longer needed.
    /// </summary>
    /// <param name="pixels">As <see cref="Pixels"/> gives them, in the texture's size.</param>
    public void Develop(ReadOnlySpan<byte> pixels)
    {
        if (Photo is not { } photo) return;
        var shot = SKImage.FromPixelCopy(Layout, pixels);
        Repaint(canvas => photo.Print(canvas, shot));
        _shot = shot;
        photo.Dispose();
        Made?.Invoke(this);
    }

    byte[]? Forgotten => _forgotten is not null && _forgotten.TryGetTarget(out byte[]? pixels) ? pixels : null;

    // In small pieces, for large arrays would stay behind as garbage until the collector comes round.
    static byte[] Pack(ReadOnlySpan<byte> pixels)
    {
        using var encoder = new BrotliEncoder(PackingEffort, PackingWindow);
        var packed = new ArrayBufferWriter<byte>();
        OperationStatus status;
        do
        {
            status = encoder.Compress(pixels, packed.GetSpan(PackedPiece), out int read, out int written, isFinalBlock: true);
            pixels = pixels[read..];
            packed.Advance(written);
        }
        while (status == OperationStatus.DestinationTooSmall);
        return packed.WrittenSpan.ToArray();
    }

    /// <param name="clear">Room for the pixels, all zero.</param>
    void UnpackOrPaint(Span<byte> clear)
    {
        if ((_packed is null || !BrotliDecoder.TryDecompress(_packed, clear, out _)) && _painter is not null)
            RunPainter(_painter, clear);
    }
}
