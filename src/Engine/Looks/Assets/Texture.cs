using SkiaSharp;

namespace Kelu.Engine;

public enum TextureFilter
{
    Point,
    Bilinear,
    Trilinear,
}

public enum TextureWrap
{
    Clamp,
    Repeat,
}

/// <summary>
/// A picture. Its size is known at once; its pixels are made only when somebody needs them, so a run without a window never
/// paints. Pixel and texture coordinates start at the lower left corner; only the painter's canvas has y running down.
/// </summary>
public sealed partial class Texture : IShared
{
    const int BytesPerPixel = 4;

    readonly Lock _gate = new();
    Action<SKCanvas>? _painter;
    byte[]? _pixels;

    /// <param name="painter">
    /// Draws the picture on a clear canvas. It may be called late, never or again, and on any thread: it must draw the same each
    /// time and leave the scene alone.
    /// </param>
    public Texture(string name, int width, int height, Action<SKCanvas>? painter = null)
    {
        Name = name;
        Width = Math.Max(width, 1);
        Height = Math.Max(height, 1);
        _painter = painter;
        if (painter is not null)
            Made?.Invoke(this);
    }

    /// <summary>
    /// A picture that the window takes of a scene. Its surroundings are clear, as is all of it without a window.
    /// </summary>
    public Texture(string name, int width, int height, Photo photo) : this(name, width, height)
    {
        Photo = photo;
        Made?.Invoke(this);
    }

    public static Texture White { get; } = Plain("White", 1, 1, Color.White);

    public int Id { get; } = LookIds.Next();

    public string Name { get; set; }

    public int Width { get; private set; }

    public int Height { get; private set; }

    public Vector2 Size => new(Width, Height);

    public TextureFilter Filter { get; set; } = TextureFilter.Bilinear;

    public TextureWrap Wrap { get; set; }

    /// <summary>Set it for pictures that are shown at less than half their size.</summary>
    public bool Mipmaps { get; init; }

    /// <summary>The scene that has still to be photographed for it.</summary>
    public Photo? Photo { get; private set; }

    /// <summary>Counts the changes of the pixels.</summary>
    public int Version { get; private set; }

    /// <summary>Premultiplied red, green, blue and alpha bytes, the top row first.</summary>
    public ReadOnlySpan<byte> Pixels => Painted();

    public static Texture Plain(string name, int width, int height, Color color) =>
        new(name, width, height, canvas => canvas.Clear((SKColor)new SKColorF(color.R, color.G, color.B, color.A)));

    /// <summary>The pixels, laid out as <see cref="Pixels"/>, for writing within this frame.</summary>
    public Span<byte> EditPixels()
    {
        lock (_gate)
        {
            byte[] bytes = Painted();
            (_painter, _packed, Photo) = (null, null, null);
            Version++;
            return bytes;
        }
    }

    /// <summary>Draws over what the texture shows now.</summary>
    public void Paint(Action<SKCanvas> paint) => PaintInto(EditPixels(), paint);

    /// <summary>Replaces the whole picture, as lazily as the constructor does.</summary>
    public void Repaint(Action<SKCanvas> newPainter)
    {
        lock (_gate)
            (_painter, _readsFile, _pixels, _packed, _forgotten, Photo) = (newPainter, false, null, null, null, null);
        Version++;
    }

    public Color GetPixel(int x, int y)
    {
        ReadOnlySpan<byte> pixel = Pixels.Slice(OffsetOf(Math.Clamp(x, 0, Width - 1), Math.Clamp(y, 0, Height - 1)));
        float alpha = Math.Max((int)pixel[3], 1);
        return new Color(pixel[0] / alpha, pixel[1] / alpha, pixel[2] / alpha, pixel[3] / 255f);
    }

    public void SetPixel(int x, int y, Color color)
    {
        if (x < 0 || x >= Width || y < 0 || y >= Height)
            return;
        uint packed = QuadVertex.Premultiply(color.ToVector4());
        BitConverter.TryWriteBytes(EditPixels()[OffsetOf(x, y)..], packed);
    }

    /// <summary>Frees pixels that can be had again. The window calls it once the graphics card has them.</summary>
    public void ForgetPixels()
    {
        lock (_gate)
        {
            if ((_painter is not null || _packed is not null) && _pixels is not null)
                (_forgotten, _pixels) = (new(_pixels), null);
        }
    }

    SKImageInfo Layout => new(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);

    int OffsetOf(int x, int y) => ((Height - 1 - y) * Width + x) * BytesPerPixel;

    byte[] Painted()
    {
        lock (_gate)
        {
            if ((_pixels ??= Forgotten) is { } ready)
                return ready;
            _pixels = new byte[Width * Height * BytesPerPixel];
            UnpackOrPaint(_pixels);
            return _pixels;
        }
    }

    void RunPainter(Action<SKCanvas> painter, Span<byte> bytes)
    {
        try
        {
            PaintInto(bytes, painter);
        }
        catch (Exception exception)
        {
            // Painters run in the middle of drawing; a faulty one costs its picture, not the game.
            Log.Exception(exception, $"Texture {Name}");
        }
    }

    unsafe void PaintInto(Span<byte> bytes, Action<SKCanvas> paint)
    {
        fixed (byte* start = bytes)
        {
            using SKSurface surface = SKSurface.Create(Layout, (nint)start, Width * BytesPerPixel);
            paint(surface.Canvas);
        }
    }
}
