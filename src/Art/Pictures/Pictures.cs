using SkiaSharp;

namespace Kelu.Art;

/// <summary>
/// The picture set by plain names: "carrot", "red_apple". <c>tools/add-picture</c> adds one to assets/pictures.
/// They look best between 32 and 190 design units. A name with a folder, such as "puzzles/fair", is a picture of our own.
/// </summary>
public static class Pictures
{
    const string Folder = "pictures";
    const string Missing = "red_question_mark";

    /// <summary>For each cache of pictures. Painted and packed, they take about a tenth of this.</summary>
    internal const long PixelBytesKept = 40 << 20;

    static readonly SharedCache<string, Texture> Textures = new(PixelBytesKept, PixelBytes);
    static readonly SharedCache<(string, float), Sprite> Sprites = new(PixelBytesKept, PixelBytes);

    public static IEnumerable<string> Names =>
        Directory.EnumerateFiles(Path.Combine(AssetFiles.Folder, Folder), "*.webp")
            .Select(file => Path.GetFileNameWithoutExtension(file)).Order();

    /// <summary>A picture that was not added is logged and shows as a question mark.</summary>
    public static Texture Texture(string name) => Textures.Get(name, static name =>
    {
        string path = name.Contains('/') ? name : $"{Folder}/{name.Replace(' ', '_')}";
        byte[]? file = AssetFiles.ReadBytes($"{path}.webp");
        if (file != null && Engine.Texture.Decode(name, file, mipmaps: true) is { } read)
            return read;
        Log.Warning($"There is no picture '{name}': add it with tools/add-picture.");
        return name == Missing ? Engine.Texture.White : Texture(Missing);
    });

    /// <summary>The picture as a square of <paramref name="size"/> units.</summary>
    public static Sprite Sprite(string name, float size = 100)
    {
        var texture = Texture(name);
        return Sprites.Get((texture.Name, size), key => new Sprite(key.Item1, texture, new Vector2(key.Item2)));
    }

    /// <summary>The picture with a soft shadow below; the sprite is a quarter larger than the picture.</summary>
    public static Sprite Shadowed(string name, float size = 100) =>
        Painter.Sprite(Texture(name).Name, size * 1.25f, size * 1.25f, p => p.Picture(name, size, shadow: true));

    /// <summary>A picture with a smaller one at its lower right, which hints at what is done with it.</summary>
    public static Sprite Hinted(string subject, string hint, float size = 100) =>
        Painter.Sprite($"{subject}+{hint}", size * 1.25f, size * 1.25f, p => p
            .Picture(subject, size * 0.92f, size * -0.06f, size * 0.05f, shadow: true)
            .Picture(hint, size * 0.48f, size * 0.29f, size * -0.25f, shadow: true));

    /// <summary>
    /// A lavender hollow in the picture's shape, for what has not been won yet; as large as <see cref="Shadowed"/>.
    /// </summary>
    public static Sprite Hollow(string name, float size = 100) =>
        Painter.Sprite(Texture(name).Name, size * 1.25f, size * 1.25f, p => p
            .Picture(name, size, y: -2.5f, silhouette: Color.White)
            .Picture(name, size, y: 1, silhouette: Palette.HollowEdge)
            .Picture(name, size, y: -1.5f, silhouette: Palette.Hollow));

    internal static long PixelBytes(Texture texture) => 4L * texture.Width * texture.Height;

    internal static long PixelBytes(Sprite sprite) => PixelBytes(sprite.Texture);

    /// <summary>Draws into a canvas whose y runs down.</summary>
    public static void Draw(SKCanvas canvas, string name, SKRect place, SKPaint? paint = null)
    {
        using var image = Texture(name).ToImage();
        canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
    }
}
