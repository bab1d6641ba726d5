using SkiaSharp;

namespace Kelu.Engine;

public enum PictureFormat
{
    Png,
    Jpg,
    WebP,
}

public sealed partial class Texture
{
    /// <summary>Reads the size of a PNG, JPG or WebP file now and its pixels when needed. Null if it is no picture.</summary>
    public static Texture? Decode(string name, byte[] file, bool mipmaps = false)
    {
        using SKData data = SKData.CreateCopy(file);
        using SKCodec? codec = SKCodec.Create(data);
        if (codec is null)
            return null;
        return new Texture(name, codec.Info.Width, codec.Info.Height, canvas => DrawFile(canvas, file))
        {
            Mipmaps = mipmaps,
            _readsFile = true,
        };
    }

    public byte[] Encode(PictureFormat format, int quality = 90)
    {
        SKEncodedImageFormat encoding = format switch
        {
            PictureFormat.Jpg => SKEncodedImageFormat.Jpeg,
            PictureFormat.WebP => SKEncodedImageFormat.Webp,
            _ => SKEncodedImageFormat.Png,
        };
        using SKImage image = ToImage();
        using SKData data = image.Encode(encoding, quality);
        return data.ToArray();
    }

    /// <summary>A copy for drawing on a canvas. The caller disposes of it.</summary>
    public SKImage ToImage()
    {
        using SKBitmap bitmap = ToBitmap();
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    /// <summary>
    /// The pixels for a single use, laid out as <see cref="Pixels"/>. They leave no garbage: large arrays would stay until the
    /// collector comes round. The caller disposes of them.
    /// </summary>
    public SKBitmap ToBitmap()
    {
        var bitmap = new SKBitmap();
        if (!bitmap.TryAllocPixels(Layout, SKBitmapAllocFlags.ZeroPixels))
            throw new InsufficientMemoryException($"There is no room for the picture {Name}.");
        Action<SKCanvas>? reader = null;
        lock (_gate)
        {
            if ((_pixels ?? Forgotten) is { } ready) ready.CopyTo(bitmap.GetPixelSpan());
            else if (_readsFile) reader = _painter;
            else UnpackOrPaint(bitmap.GetPixelSpan());
        }
        // Many pictures that are painted at once may show the same file. They needn't wait for one another.
        if (reader is not null) RunPainter(reader, bitmap.GetPixelSpan());
        return bitmap;
    }

    static void DrawFile(SKCanvas canvas, byte[] file)
    {
        using SKImage? image = SKImage.FromEncodedData(file);
        if (image is not null)
            canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
    }
}
