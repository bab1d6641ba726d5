using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelu.Art;

/// <summary>The picture of a food's inside: a disc of its rings and seeds. The corners are white, for the painted skin.</summary>
static class CutFace
{
    const int Side = 256;
    const float RimShare = 0.9f;
    const float SkinLine = 0.975f;

    static readonly ConcurrentDictionary<Food, Texture> Known = new();

    public static Vector2 Blank => new(0.03f);

    /// <summary>The point of the picture in a direction from the middle; a direction of length 1 reaches the skin.</summary>
    public static Vector2 Rim(Vector2 way) => new Vector2(0.5f) + way * RimShare / 2;

    public static Texture Of(Food food) => Known.GetOrAdd(food, it =>
        new Texture($"inside of {it.Name}", Side, Side, canvas => Paint(canvas, it)) { Mipmaps = true });

    static void Paint(SKCanvas canvas, Food food)
    {
        canvas.Clear(SKColors.White);
        canvas.Translate(Side / 2, Side / 2);
        canvas.Scale(RimShare * Side / 2);
        PaintRings(canvas, food);
        if (food.Seeds?.Invoke().ToMesh() is { } seeds)
        {
            var places = seeds.Positions.ToArray().Select(place => new SKPoint(place.X, place.Z));
            var colors = seeds.Colors.ToArray().Select(color => Patterns.Skia(color));
            using var brush = Patterns.Brush(Color.White);
            canvas.DrawVertices(SKVertexMode.Triangles, [.. places], null, [.. colors],
                [.. seeds.Indices.ToArray().Select(index => (ushort)index)], brush);
        }
    }

    static void PaintRings(SKCanvas canvas, Food food)
    {
        (float Share, Color Color)[] rings = [.. food.Face.Select(ring => (ring.Share * SkinLine, ring.Color)), (1, food.Skin)];
        using var gradient = SKShader.CreateRadialGradient(default, 1, [.. rings.Select(ring => Patterns.Skia(ring.Color))],
            [.. rings.Select(ring => ring.Share)], SKShaderTileMode.Clamp);
        using var brush = Patterns.Brush(Color.White);
        brush.Shader = gradient;
        canvas.DrawCircle(0, 0, 1 / RimShare, brush);
    }
}
