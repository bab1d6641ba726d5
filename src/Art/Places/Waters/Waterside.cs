namespace Kelu.Art;

/// <summary>
/// A wide water up to a far shore, as an angler sees it. It lies at y = 0 from z = 40 to −210, where the far shore begins, and
/// shows the camera that <see cref="Eye"/> describes. What is far is painted with the air before it, and mirrored in the water.
/// </summary>
sealed class Waterside
{
    /// <summary>Where the scene's camera looks from: the target, its pitch and its distance.</summary>
    public static readonly (Vector3 Target, float Pitch, float Distance) Eye = (new(0, 10.3f, 0), 5.6f, 120);

    const float Shore = -210, Near = 40, HalfWidth = 170;

    readonly SceneObject _root;

    public Waterside(SceneObject parent, string name, Color skyTop, Color skyFoot, Color near, Color far)
    {
        _root = parent.AddChild(name);
        _root.Part("Sky", Materials.Glow, Shape.Surface(1, 8, (u, v) => new((0.5f - u) * 1200, -30 + 190 * v, -620))
            .PaintAcross(at => Color.Lerp(skyFoot, skyTop, Maths.SmoothStep(0.1f, 0.85f, at.Y))).ToMesh()).WithoutShadow();
        // The water's colours are mixed with white, whatever the camera clears to.
        _root.Part("Depths", Materials.Glow, Shape.Surface(1, 1, (u, v) => new((0.5f - u) * 1200, -200 + 170 * v, -620)).ToMesh())
            .WithoutShadow();
        _root.Part("Surface", Surface,
            Shape.Surface(1, 24, (u, v) => new((0.5f - u) * 2 * HalfWidth, 0, float.Lerp(Near, Shore - 6, v * (2 - v))))
            .Paint(point => Color.Lerp(near, far, Maths.SmoothStep(10, -190, point.Z))).ToMesh()).WithoutShadow();
    }

    /// <summary>Untouched by the room's light; some of what stands on the shore shines through.</summary>
    static Material Surface { get; } = new("Water surface") { Glow = 1, Blended = true, Color = Color.White.WithAlpha(0.8f) };

    /// <summary>Adds something too far away to be mirrored. Where the water ends, y is −0.1 × the distance from there.</summary>
    public Waterside Behind(string name, Shape shape)
    {
        _root.Part(name, Materials.Clay, shape.ToMesh()).WithoutShadow();
        return this;
    }

    /// <summary>
    /// Adds something on the far shore, which is mirrored in the water. What of it lies below the water would be mirrored above,
    /// so the image keeps behind it.
    /// </summary>
    public Waterside Beyond(string name, Shape shape)
    {
        _root.Part(name, Materials.Clay, shape.ToMesh()).WithoutShadow();
        _root.Part($"{name} mirrored", Materials.Glow, shape.Scale(1, -0.8f, 1).Move(0, 0, -3).ToMesh()).WithoutShadow();
        return this;
    }

    /// <summary>Adds something that is near enough to be seen well.</summary>
    public Waterside With(string name, Shape shape)
    {
        _root.Part(name, Materials.Clay, shape.ToMesh());
        return this;
    }

    /// <summary>Low waves, the flatter the farther. With a drift they are long and run to the side.</summary>
    public Waterside Rippled(Color light, Color shade, int count, float length = 5)
    {
        _root.Part("Ripples", Materials.Glow, Shape.Many(count, i =>
        {
            float depth = MathF.Pow(Shape.Jitter(i, 11), 0.7f), z = float.Lerp(18, -190, depth);
            float x = (Shape.Jitter(i, 7) - 0.5f) * float.Lerp(70, 230, depth);
            float half = length * (0.4f + 0.9f * Shape.Jitter(i, 3)) * float.Lerp(0.5f, 1.2f, depth);
            var (color, height) = i % 3 == 0 ? (shade, 0.04f) : (light, 0.06f);
            return Shape.Surface(6, 1, (u, v) => new(x + (1 - 2 * u) * half, height,
                    z - (v - 0.5f) * float.Lerp(0.45f, 3, depth) * MathF.Sin(MathF.PI * u) - 0.2f * half
                        * MathF.Pow(2 * u - 1, 2)))
                .Paint(color);
        }).ToMesh()).WithoutShadow();
        return this;
    }

    /// <summary>The light of a low sun on the waves below it.</summary>
    public Waterside Glittering(Color light, float x)
    {
        _root.Part("Glitter", Materials.Glow, Shape.Many(46, i =>
        {
            float depth = i / 45f, z = float.Lerp(-205, 10, depth * (2 - depth)),
                half = float.Lerp(9, 2.2f, depth) * (0.4f + Shape.Jitter(i, 8));
            float aside = (Shape.Jitter(i, 9) - 0.5f) * float.Lerp(16, 9, depth), middle = x * (1 - 0.72f * depth);
            return Shape.Surface(6, 1, (u, v) =>
                new(middle + aside + (1 - 2 * u) * half, 0.08f, z - (v - 0.5f) * float.Lerp(3.4f, 0.6f, depth)
                    * MathF.Sin(MathF.PI * u)));
        }).Paint(light).ToMesh()).WithoutShadow();
        return this;
    }

    /// <summary>Hills behind the far shore, from a row of heights.</summary>
    public static Shape Hills(Color foot, Color top, float z, params float[] heights) => Shape.Surface(60, 6, (u, v) =>
    {
        float place = u * (heights.Length - 1);
        int at = Math.Min((int)place, heights.Length - 2);
        float height = float.Lerp(heights[at], heights[at + 1], Maths.SmoothStep(0, 1, place - at)) + 0.8f * MathF.Sin(47 * u);
        return new((0.5f - u) * 2 * HalfWidth * 1.5f, v * height, z - 12 * v);
    }).Paint(point => Color.Lerp(foot, top, Maths.SmoothStep(0, 30, point.Y)));

    /// <summary>A bank along the whole far shore.</summary>
    public static Shape Bank(Color edge, Color grass, float height = 2.4f) => Shape.Surface(50, 4, (u, v) =>
            new((0.5f - u) * 2.2f * HalfWidth, height * MathF.Sqrt(v) * (1 + 0.25f * MathF.Sin(31 * u)),
                Shore + 3 * MathF.Sin(23 * u) - 16 * v))
        .PaintAcross(at => Color.Lerp(edge, grass, Maths.SmoothStep(0.1f, 0.4f, at.Y)));

    /// <summary>Puts so many things in a row along the shore.</summary>
    public static Shape Along(int count, float from, float to, float z, Func<int, Shape> make) => Shape.Many(count, i =>
        make(i).Move(float.Lerp(from, to, (i + 0.7f * Shape.Jitter(i, 5)) / Math.Max(count - 1, 1)), 1.5f,
            z - 9 * Shape.Jitter(i, 6)));
}
