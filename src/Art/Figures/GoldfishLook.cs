using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// A slim orange comet, a white one with red patches, a plum-coloured moor with bulging eyes and fins like veils, and a golden
/// one with a crown. Each can be told by its outline alone.
/// </summary>
public enum GoldfishBreed { Comet, Calico, Moor, Golden }

/// <summary>The pieces of a <see cref="Goldfish"/>, whose sides mirror each other.</summary>
/// <param name="Height">From the middle to the back.</param>
/// <param name="EyeSize">The radius of an eye's white.</param>
sealed record GoldfishLook(
    Color Back, Color Belly, Color Fin, float Height, float TailReach, float EyeSize,
    Func<Vector3, float>? Patches = null, Color Patch = default, bool HasCrown = false, bool HasVeils = false)
{
    const float Half = 6, Taper = 0.52f, FinThickness = 0.3f;

    public static readonly Vector3 TailRoot = new(-5.1f, 0.2f, 0), FinRoot = new(0.6f, -1.5f, 0);

    static readonly GoldfishLook[] All =
    [
        new(Rgb(0xFF8636), Rgb(0xFFD98A), Rgb(0xFFA85C), 3.5f, 6.4f, 1.45f),
        new(Rgb(0xFFF6EA), Rgb(0xFFFFFF), Rgb(0xFFC9B4), 4.4f, 6.6f, 1.5f, Patch: Rgb(0xF4583F), Patches: static at =>
            MathF.Max(Blot(at, 1.2f, 4.2f, 3), MathF.Max(Blot(at, -3.6f, 1.4f, 2.2f), Blot(at, 5.4f, 1.6f, 1.7f)))),
        new(Rgb(0x6B4FA0), Rgb(0xC77BB0), Rgb(0x9B7FD0), 4.3f, 9, 1.95f, HasVeils: true),
        new(Rgb(0xFFC22E), Rgb(0xFFF0A8), Rgb(0xFFDF70), 4.2f, 7, 1.5f, HasCrown: true),
    ];

    float Depth => 0.78f * Height;

    /// <summary>Its middle on the side towards the player.</summary>
    public Vector3 Eye => On(2.7f, 0.9f);

    Vector3 Mouth => On(4.3f, -1.3f);

    public static GoldfishLook Of(GoldfishBreed breed) => All[(int)breed];

    public Shape Trunk()
    {
        float sail = (HasVeils ? 1.2f : 0.8f) * Height;
        var trunk = Shape.Ball(Half, Height, Depth, squareness: 2.2f, segments: 22).Deform(Slimmed).Paint(SkinAt)
            .Add(Fan(3, 62, 152, sail).Move(0.4f, 0.62f * Height, 0))
            .Add(Fan(2, 198, 262, 0.62f * sail).Move(-2.2f, -0.6f * Height, 0))
            .Add(Sides(Shape.Ball(0.95f, 0.55f, 0.12f, segments: 10).Paint(Rose).Turn(0, 12, 0).Move(On(2.1f, -1.1f))));
        return HasCrown ? trunk.Add(Crown()) : trunk;
    }

    /// <summary>Two lobes, or two pairs of them, that trail from the root.</summary>
    public Shape Tail() => Fan(4, 118, 184, TailReach).Add(Fan(4, 176, 242, TailReach)).Move(0.7f, 0, 0);

    /// <summary>The pair behind the gills, from its root.</summary>
    public Shape Fins()
    {
        float reach = HasVeils ? 4 : 3;
        return Sides(Shape.Ball(0.5f * reach, 0.95f, 0.25f, segments: 10)
            .Paint(point =>
                Color.Lerp(Fin.Darker(0.08f), Fin.Lighter(0.5f), Maths.SmoothStep(0.4f * reach, -0.5f * reach, point.X)))
            .Move(-0.5f * reach, 0, 0).Turn(0, 20, 34).Move(0, 0, On(FinRoot.X, FinRoot.Y).Z));
    }

    /// <summary>These and the pupils are seen from the middle between the eyes.</summary>
    public Shape EyeWhites() => Sides(Shape.Ball(EyeSize, 1.06f * EyeSize, (HasVeils ? 0.85f : 0.5f) * EyeSize, segments: 14)
        .Paint(Enamel).Move(0, 0, Eye.Z - 0.2f));

    public Shape Pupils()
    {
        float front = Eye.Z - 0.2f + (HasVeils ? 0.62f : 0.3f) * EyeSize;
        return Sides(Shape.Ball(0.66f * EyeSize, 0.74f * EyeSize, 0.24f * EyeSize, segments: 12).Paint(Text)
            .Add(Shape.Ball(0.24f * EyeSize, 0.24f * EyeSize, 0.1f, segments: 6).Paint(Color.White)
                .Move(0.2f * EyeSize, 0.32f * EyeSize, 0.24f * EyeSize)).Move(0.1f * EyeSize, 0, front));
    }

    public Shape ShutEyes() => Stroke(0.24f, Eye, (-EyeSize, -0.3f), (0, 0.75f), (EyeSize, -0.3f));

    public Shape Brows() => Stroke(0.26f, Eye + new Vector3(0, EyeSize, 0), (-0.9f * EyeSize, 0.8f), (0.9f * EyeSize, 0));

    public Shape Smile() => Stroke(0.17f, Mouth, (0.7f, 0.15f), (-0.3f, -0.35f), (-1.3f, 0.25f));

    public Shape Frown() => Stroke(0.19f, Mouth, (0.7f, -0.25f), (-0.2f, 0.25f), (-1.2f, -0.5f));

    public Shape Gape() => Sides(Shape.Ball(1.15f, 1.1f, 0.5f, segments: 12).Paint(Cherry.Darker(0.5f))
        .Add(Shape.Ball(0.7f, 0.42f, 0.3f, segments: 12).Paint(Rose).Move(-0.1f, -0.55f, 0.3f)).Turn(0, 38, 0).Move(Mouth));

    /// <summary>How much a round patch covers there, from 0 to 1.</summary>
    static float Blot(Vector3 at, float x, float y, float radius) =>
        1 - Maths.SmoothStep(0.86f, 1.05f, new Vector2(at.X - x, at.Y - y).Length() / radius);

    /// <summary>A soft fin that spreads from the origin between two directions and pales towards its scalloped edge.</summary>
    Shape Fan(int rays, float from, float to, float reach)
    {
        var side = Shape.Surface(4 * rays, 2, (u, v) =>
        {
            float way = float.Lerp(from, to, u), ray = MathF.Abs(Maths.Sin(180 * rays * u));
            float length = v * reach * (0.86f + 0.14f * ray) * (0.72f + 0.28f * Maths.Sin(180 * u));
            return new(length * Maths.Cos(way), length * Maths.Sin(way), FinThickness * (1 - v) + 0.12f * ray * v);
        }).PaintAcross(at => Color.Lerp(Fin.Darker(0.06f), Fin.Lighter(0.6f), at.Y));
        return side.Add(side.Copy().Scale(1, 1, -1));
    }

    static Shape Sides(Shape near) => near.Add(near.Copy().Scale(1, 1, -1));

    static Vector3 Slimmed(Vector3 point)
    {
        float share = 1 - Taper * Maths.SmoothStep(0.6f, -Half, point.X);
        return new(point.X, share * point.Y, share * point.Z);
    }

    Color SkinAt(Vector3 point)
    {
        var skin = Color.Lerp(Belly, Back, Maths.SmoothStep(-0.6f, 0.15f, point.Y / Height));
        return Patches is null ? skin : Color.Lerp(skin, Patch, Patches(point));
    }

    /// <summary>A place on the skin of the nearer side.</summary>
    Vector3 On(float x, float y)
    {
        float share = 1 - Taper * Maths.SmoothStep(0.6f, -Half, x), across = x / Half, up = y / (share * Height);
        return new(x, y, share * Depth * MathF.Sqrt(MathF.Max(1 - across * across - up * up, 0)));
    }

    /// <summary>A line that lies on both cheeks.</summary>
    Shape Stroke(float thickness, Vector3 middle, params ReadOnlySpan<(float X, float Y)> points)
    {
        var way = new Vector3[points.Length];
        for (int i = 0; i < points.Length; i++)
            way[i] = On(middle.X + points[i].X, middle.Y + points[i].Y) + new Vector3(0, 0, 0.1f);
        return Sides(Shape.Sweep(way, _ => thickness, steps: 6, segments: 5).Paint(Text));
    }

    Shape Crown() => Shape.Lathe(14, (0, 0), (1.5f, 0, 0.2f), (1.8f, 1, 0.2f), (0, 0.9f)).Paint(Cherry)
        .Add(Shape.Many(5, static i => Shape.Capsule(new(0, 0.6f, 1.55f), new(0, 2, 1.8f), 0.42f, 0.12f)
            .Add(Shape.Ball(0.34f).Move(0, 2.2f, 1.85f)).Turn(0, 72 * i, 0)).Paint(Cherry))
        .Turn(0, 0, -16).Move(2.5f, 0.93f * Height, 0);
}
