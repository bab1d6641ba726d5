namespace Kelu.Art;

/// <summary>
/// A soft, flat food on y = 0, around the origin, divided finely enough to be folded and rolled by <see cref="Supple"/>.
/// </summary>
/// <param name="Width">Along x.</param>
/// <param name="Depth">Along z.</param>
/// <param name="Top">The colour of the upper face.</param>
public sealed record Layer(float Width, float Depth, float Thickness, Color Top) : IShared
{
    const float CellSize = 0.75f;

    /// <summary>From 0, a rectangle, to 1, a disc.</summary>
    public float Roundness { get; init; } = 0.12f;

    /// <summary>The colour of the underside, if it is another.</summary>
    public Color? Under { get; init; }

    /// <summary>The colour towards the rim, if it is another.</summary>
    public Color? Rim { get; init; }

    /// <summary>How uneven the outline is and how high the surface curls, as by hand or by nature.</summary>
    public float Unevenness { get; init; }

    /// <summary>How much finer than usual it is divided. A tight roll needs it across its way.</summary>
    public Vector2 Fineness { get; init; } = Vector2.One;

    /// <summary>
    /// A new model. With a material for the underside, each face can bear a picture of its own: the parts "Top" and "Underside".
    /// </summary>
    public SceneObject Build(SceneObject parent, string name, Material material, Material? underside = null)
    {
        var model = parent.AddChild(name);
        if (underside == null) return model.Showing(Meshes.Of(this, layer => layer.ToShape()), material);
        model.Part("Top", material, Meshes.Of(this, layer => layer.Face(isTop: true)));
        model.Part("Underside", underside, Meshes.Of(this, layer => layer.Face(isTop: false)));
        return model;
    }

    /// <summary>Between both faces, for what grows in the layer, such as the veins of a leaf.</summary>
    /// <param name="x">From −1 at one edge to 1 at the other, as is <paramref name="z"/>.</param>
    public Vector3 MiddleAt(float x, float z) => (PointAt(x, z, isTop: true) + PointAt(x, z, isTop: false)) / 2;

    public Shape ToShape() => Face(isTop: true).AddSmoothly(Face(isTop: false));

    /// <summary>Pictures cover the whole width and depth, and are the right way round from either side.</summary>
    Shape Face(bool isTop)
    {
        var (columns, rows) = (Stops(Width, Fineness.X), Stops(Depth, Fineness.Y));
        var color = isTop ? Top : Under ?? Top;
        return Shape.Surface(columns.Length - 1, rows.Length - 1, (u, v) =>
        {
            // From above u runs against x; from below, with it.
            float x = columns[(int)MathF.Round(u * (columns.Length - 1))] * (isTop ? -1 : 1);
            return PointAt(x, -rows[(int)MathF.Round(v * (rows.Length - 1))], isTop);
        }).Paint(point => Rim is { } rim ? Color.Lerp(color, rim, Maths.SmoothStep(0.7f, 1, Reach(point))) : color)
            .Map(point => new(0.5f + (isTop ? -1 : 1) * point.X / Width, 0.5f - point.Z / Depth));
    }

    /// <param name="x">From −1 to 1, as is <paramref name="z"/>.</param>
    Vector3 PointAt(float x, float z, bool isTop)
    {
        float inset = Math.Min((1 - MathF.Abs(x)) * Width, (1 - MathF.Abs(z)) * Depth) / 2;
        float bulge = MathF.Sqrt(1 - MathF.Pow(1 - Math.Min(2 * inset / Thickness, 1), 2));
        var round = new Vector2(x * MathF.Sqrt(1 - z * z / 2), z * MathF.Sqrt(1 - x * x / 2));
        var place = Vector2.Lerp(new(x, z), round, Roundness);
        float angle = Maths.Atan2(place.Y, place.X);
        float wave = Maths.Sin(3 * angle + 40) + 0.7f * Maths.Sin(5 * angle) + 0.5f * Maths.Sin(8 * angle + 110);
        float edge = place.LengthSquared();
        place *= 1 + 0.05f * Unevenness * wave * edge;
        float curl = Unevenness * edge * edge * (0.5f + 0.35f * wave);
        return new(place.X * Width / 2, Thickness * (isTop ? 0.5f + bulge / 2 : 0.5f - bulge / 2) + curl, place.Y * Depth / 2);
    }

    /// <summary>From 0 in the middle to 1 at the rim.</summary>
    float Reach(Vector3 point)
    {
        var share = Vector2.Abs(new(2 * point.X / Width, 2 * point.Z / Depth));
        return float.Lerp(Math.Max(share.X, share.Y), share.Length(), Roundness);
    }

    /// <summary>Even steps from −1 to 1, with one more that rounds each edge.</summary>
    float[] Stops(float length, float fineness)
    {
        int count = Math.Clamp((int)(length / CellSize * fineness), 4, 90);
        float edge = Math.Min(Thickness / length, 0.5f / count);
        var inner = Enumerable.Range(0, count + 1).Select(i => float.Lerp(edge - 1, 1 - edge, i / (float)count));
        return [-1, 0.3f * edge - 1, .. inner, 1 - 0.3f * edge, 1];
    }
}
