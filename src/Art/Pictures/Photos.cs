using System.Reflection;
using SkiaSharp;

namespace Kelu.Art;

/// <summary>
/// Pictures of models, drawn by the game's own renderer when they are first needed. No file is stored, so they always show what
/// the player gets: <c>Photos.Of("pan", 96, 96, place => Tools.Pan.Build(place))</c>.
/// </summary>
public static class Photos
{
    /// <summary>How much larger the sprite is than the model on it; the rest is room for the shadow.</summary>
    const float Room = 1.25f;
    const float PixelsPerUnit = 2;

    static readonly SharedCache<(string, float, float, MethodInfo, object?), Sprite> Taken =
        new(Pictures.PixelBytesKept, Pictures.PixelBytes);

    /// <summary>A picture in which the model just fits into the given size, seen from the player's side.</summary>
    /// <param name="build">
    /// Builds the model below the object that it is given. It may run on any thread, so it must leave the scene and the game's
    /// state alone; what it captures goes into <paramref name="variant"/>.
    /// </param>
    /// <param name="pitch">How steeply the camera looks down, in degrees.</param>
    public static Sprite Of(string name, float width, float height, Action<SceneObject> build, object? variant = null,
        float pitch = 35) =>
        Taken.Get((name, width, height, build.Method, (variant, pitch)), _ =>
        {
            var size = new Vector2(width, height) * Room;
            var pixels = size * PixelsPerUnit;
            var photo = new Photo(() => Arrange(build, pitch), Print);
            return new Sprite(name, new Texture(name, (int)MathF.Ceiling(pixels.X), (int)MathF.Ceiling(pixels.Y), photo), size);
        });

    /// <summary>
    /// A painting with a photo in it. <paramref name="paint"/> calls its second argument where the model belongs, which it then
    /// draws in the middle and four fifths as large as the sprite, unless the painter is moved and scaled.
    /// </summary>
    /// <param name="variant">What the two functions capture.</param>
    public static Sprite Within(string name, float width, float height, Action<SceneObject> build, Action<Painter, Action> paint,
        object? variant = null, float pitch = 15) =>
        Taken.Get((name, width, height, build.Method, (variant, pitch)), _ =>
        {
            var (columns, rows) = ((int)MathF.Ceiling(width * PixelsPerUnit), (int)MathF.Ceiling(height * PixelsPerUnit));
            var photo = new Photo(() => Arrange(build, pitch), (canvas, shot) =>
                Painter.Paint(canvas, columns, rows, width, height, p => paint(p, () => p.Image(shot))));
            return new Sprite(name, new Texture(name, columns, rows, photo), new Vector2(width, height));
        });

    /// <summary>
    /// A photo that is cut out as a sticker, with whatever <paramref name="draw"/> adds to it, such as a face. What the functions
    /// capture must follow from the name.
    /// </summary>
    internal static Sprite CutOut(string name, float size, Action<SceneObject> build, Action<Painter>? draw = null,
        float pitch = 15) =>
        Within(name, size * Room, size * Room, build, (p, drawModel) => p.CutOut(() =>
        {
            drawModel();
            draw?.Invoke(p);
        }), pitch: pitch);

    static void Arrange(Action<SceneObject> build, float pitch)
    {
        var model = new SceneObject("Model");
        build(model);
        var camera = new SceneObject("Camera").Turned(pitch, 180, 0).Add(new Camera { Near = 1 });
        camera.Object.Position = PlaceBefore(model.GetAllInTree<MeshRenderer>(), camera, Rect.Around(default, new(2 / Room)));
    }

    /// <summary>Where a camera that keeps its direction sees these just fill an area of its picture.</summary>
    /// <param name="area">The whole picture reaches from -1 to 1 in both directions.</param>
    public static Vector3 PlaceBefore(IEnumerable<MeshRenderer> models, Camera camera, Rect area)
    {
        var (slope, toCamera) = (camera.HalfSizeAt(1), Quaternion.Conjugate(camera.Object.Rotation));
        var (low, high) = (area.Min * slope, area.Max * slope);
        // For each side of the area, how far the outermost point reaches beyond a plane through the origin.
        Vector2 below = new(float.MaxValue), above = new(float.MinValue);
        foreach (var renderer in models)
        {
            if (renderer.Mesh is not { } mesh || renderer.ShadowOnly) continue;
            var pose = renderer.Object.Matrix * Matrix4x4.CreateFromQuaternion(toCamera);
            foreach (var position in mesh.Positions)
            {
                var seen = Vector3.Transform(position, pose);
                below = Vector2.Min(below, seen.AsVector2() - low * seen.Z);
                above = Vector2.Max(above, seen.AsVector2() - high * seen.Z);
            }
        }
        var depths = (below - above) / (high - low);
        float depth = MathF.Min(depths.X, depths.Y);
        return Vector3.Transform(new((below + above + (low + high) * depth) / 2, depth), camera.Object.Rotation);
    }

    static void Print(SKCanvas canvas, SKImage shot)
    {
        float blur = 2.4f * PixelsPerUnit;
        using var shadow = SKImageFilter.CreateDropShadow(0, 4 * PixelsPerUnit, blur, blur,
            Palette.Shadow.WithAlpha(0.35f).ToSkia());
        using var paint = new SKPaint { ImageFilter = shadow };
        canvas.DrawImage(shot, 0, 0, SKSamplingOptions.Default, paint);
    }
}
