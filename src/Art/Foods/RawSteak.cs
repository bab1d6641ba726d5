/*
 * Makes a steak from two halves that must match: a lathed mesh and a picture painted with Skia.
 * Both get their outline from Reach and their scale from Margin, so that the painted fat follows
 * the real rim. Material fetches the picture from a cache and has Paint draw it from the steak's
 * fields, while ToMesh uses none of them and is kept by size.
 */
using SkiaSharp;

namespace Kelu.Art;

/// <summary>
/// A thick raw slice that lies flat on y = 0, 12 × 9.4: red muscle with fine veins and a rim of fat, which is broad on the far
/// side. Show <see cref="ToMesh"/> with <see cref="Material"/>.
/// </summary>
/// <param name="Fat">How broad the rim is at its broadest.</param>
/// <param name="Veins">How many there are, apart from the seam.</param>
public sealed record RawSteak(string Name, Color Flesh, float Fat, int Veins) : IShared
{
    public const float Height = 1.5f;

    /// <summary>
    /// Length and Width are half extents. Margin is half the side of the square that the picture
    /// spans, and must stay above the furthest reach, about 6 × 1.025.
    /// </summary>
    const float Length = 6, Width = 4.7f, Margin = 6.6f;
    const int Side = 512;

    public static readonly RawSteak Beef = new("beef steak", Color.Hex(0xDE4A4E), Fat: 1.05f, Veins: 26);
    public static readonly RawSteak Pork = new("pork steak", Color.Hex(0xF58388), Fat: 1.45f, Veins: 9);

    /// <summary>
    /// A record compares by its values, HasSeam among them, so a steak that differs in any of them
    /// is another key.
    /// </summary>
    static readonly SharedCache<RawSteak, Texture> Known = new(Pictures.PixelBytesKept, Pictures.PixelBytes);

    /// <summary>
    /// Colours the veins as well as the fat.
    /// </summary>
    static readonly Color Rim = Color.Hex(0xFFEBD8);

    /// <summary>Between its two muscles.</summary>
    public bool HasSeam { get; init; } = true;

    public Material Material => Materials.Wet.Pictured(Known.Get(this, static steak =>
        new Texture(steak.Name, Side, Side, steak.Paint) { Mipmaps = true }));

    /// <summary>
    /// Beef and pork share a mesh, as size is the only key; a shape that depended on a field would
    /// need that in the key too. The picture is mapped before scaling, so it fits at every size: x
    /// = 6 always lands at 0.5 + 6 / 13.2 = 0.95.
    /// </summary>
    public Mesh ToMesh(float size = 1) => Meshes.Of(size, static size => Shape
        .Lathe(56, (0, 0), (0.97f, 0, 0.1f), (1, 0.75f, 0.1f), (0.93f, Height - 0.12f, 0.2f), (0.6f, Height), (0, Height - 0.08f))
        .Deform(point =>
        {
            float reach = Reach(MathF.Atan2(point.Z, point.X));
            return new(Length * reach * point.X, point.Y, Width * reach * point.Z);
        })
        .Map(point => new Vector2(0.5f) + new Vector2(point.X, -point.Z) / (2 * Margin))
        .Scale(size));

    /// <summary>A rounded oblong with a shallow waist on the near side.</summary>
    static float Reach(float angle)
    {
        // Takes angles from −π to π, as Atan2 gives them, because the waist at 1.9 does not repeat
        // after a full turn.
        var (sin, cos) = MathF.SinCos(angle);
        // An exponent of 2 would give a circle; 2.7 pushes the diagonals out to about 1.09 and
        // leaves the axes at 1.
        float oblong = MathF.Pow(MathF.Pow(MathF.Abs(sin), 2.7f) + MathF.Pow(MathF.Abs(cos), 2.7f), -1 / 2.7f);
        return oblong * (1 - 0.1f * MathF.Exp(-12 * (angle - 1.9f) * (angle - 1.9f)) + 0.025f * MathF.Cos(3 * angle + 0.6f));
    }

    /// <summary>The outline, so much narrower.</summary>
    static SKPath Outline(Func<float, float> inset)
    {
        const int Corners = 120;
        using var path = new SKPathBuilder();
        path.AddPoly([.. Enumerable.Range(0, Corners).Select(i =>
        {
            float angle = MathF.Tau * i / Corners - MathF.PI, reach = Reach(angle), rim = inset(angle);
            // The inset is taken off after stretching, so it is in the mesh's units and equally
            // broad at the long and short ends.
            return new SKPoint((Length * reach - rim) * MathF.Cos(angle), (Width * reach - rim) * MathF.Sin(angle));
        })], close: true);
        // The caller owns the path and disposes of it.
        return path.Detach();
    }

    void Paint(SKCanvas canvas)
    {
        // Whatever the muscle leaves uncovered stays fat.
        canvas.Clear(Patterns.Skia(Rim));
        canvas.Translate(Side / 2, Side / 2);
        // From here on, canvas x and y are the mesh's x and z, at about 39 pixels to a unit.
        canvas.Scale(Side / (2 * Margin));

        // The far side is at −z.
        using var muscle = Outline(angle => 0.34f + Fat * Maths.SmoothStep(0.1f, 0.95f, -MathF.Sin(angle + 0.25f))
            + 0.07f * MathF.Sin(7 * angle) + 0.05f * MathF.Sin(13 * angle));
        // The blurred fill spills over the edge and shows as a soft fringe around the sharp one,
        // so both have to come before the clip, which holds all later strokes inside the muscle.
        Fill(canvas, muscle, Flesh.Lighter(0.4f), blur: 0.16f);
        Fill(canvas, muscle, Flesh);
        canvas.ClipPath(muscle, antialias: true);
        for (int i = 0; i < 16; i++)
        {
            using var shade = Patterns.Brush(
                (i % 2 == 0 ? Flesh.Darker(0.3f) : Flesh.Lighter(0.25f)).WithAlpha(0.5f), blur: 0.5f);
            var place = Shape.Spread(i, 16, 1);
            canvas.DrawOval(5.4f * place.X, 4.2f * place.Z, 1.5f, 0.55f, shade);
        }

        // The last point lies beyond the muscle, so the clip lets the seam run out into the fat.
        if (HasSeam)
            Vein(canvas, [new(-5.5f, 0.7f), new(-2.4f, -0.6f), new(0.4f, 0.5f), new(2.6f, -1.1f), new(3.4f, -4)], 0.17f);
        for (int i = 0; i < Veins; i++)
        {
            var place = Shape.Spread(i, Veins, 1);
            var middle = new Vector2(5 * place.X, 3.9f * place.Z);
            // This is half the vein's length, as it runs from middle − way to middle + way. The
            // lean grows with x, which fans the veins out across the slice.
            float length = 0.35f + 0.5f * Shape.Jitter(i, 1), angle = 0.35f * middle.X - 0.4f + Shape.Jitter(i, 2) - 0.5f;
            var way = length * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
            // At right angles to the vein; added to one inner point and taken from the other, it
            // bends the vein into a slight S.
            var side = 0.5f * (Shape.Jitter(i, 3) - 0.5f) * new Vector2(-way.Y, way.X);
            Vein(canvas, [middle - way, middle - way / 3 + side, middle + way / 3 - side, middle + way],
                0.08f + 0.07f * Shape.Jitter(i, 4));
        }

        // Comes last, to lie over the veins too.
        using var shine = Patterns.Brush(Color.White.WithAlpha(0.4f), blur: 0.18f);
        canvas.DrawOval(-2.3f, -1.7f, 1.5f, 0.2f, shine);
        canvas.DrawOval(1.6f, 1.9f, 1.1f, 0.16f, shine);
    }

    static void Fill(SKCanvas canvas, SKPath path, Color color, float blur = 0)
    {
        using var brush = Patterns.Brush(color, blur);
        canvas.DrawPath(path, brush);
    }

    /// <summary>It thins out towards both ends.</summary>
    static void Vein(SKCanvas canvas, Vector2[] way, float thickness)
    {
        Vector3[] points = [.. way.Select(point => new Vector3(point, 0))];
        // Dots lie some 0.02 apart, less than a pixel, so they merge into a line; the seam takes
        // about 500. The ends must be at least that far apart, or dots is 0 and the loop divides
        // by it.
        int dots = (int)(50 * Vector2.Distance(way[0], way[^1]));
        using var brush = Patterns.Brush(Rim.WithAlpha(0.92f));
        for (int i = 0; i <= dots; i++)
        {
            var place = Shape.CurveAt(points, i / (float)dots);
            // From 0.35 at the ends to 1 halfway: the seam's radius grows from 0.06 to 0.17.
            float swell = 0.35f + 0.65f * MathF.Sin(MathF.PI * i / dots);
            canvas.DrawCircle(place.X, place.Y, thickness * swell, brush);
        }
    }
}
