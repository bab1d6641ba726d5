namespace Kelu.Engine;

/// <summary>
/// The base of lines and trails: a band through points, turned to the camera, with the material's texture along it.
/// </summary>
public abstract class RibbonRenderer : QuadRenderer
{
    const int BandRows = 10;

    /// <summary>For ribbons without a texture: white between two clear rows, which smooth the edges.</summary>
    static readonly Texture Band = new("Band", 1, BandRows + 2, canvas =>
    {
        canvas.ClipRect(new(0, 1, 1, BandRows + 1));
        canvas.Clear(SkiaSharp.SKColors.White);
    });

    /// <summary>In world units, whatever the object's scale.</summary>
    public float StartWidth { get; set; } = 1;

    public float EndWidth { get; set; } = 1;

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = Color.White;

    private protected abstract int RibbonPointCount { get; }

    /// <summary>A point in world space, counted from the start.</summary>
    private protected abstract Vector3 RibbonPoint(int index);

    public override void AddQuads(QuadList quads)
    {
        int count = RibbonPointCount;
        float length = 0;
        for (int i = 1; i < count; i++)
            length += Vector3.Distance(RibbonPoint(i - 1), RibbonPoint(i));
        if (length <= 0)
            return;

        quads.Transform = Matrix4x4.Identity;
        float travelled = 0;
        Vector3 side = quads.ViewUp;
        (QuadCorner Left, QuadCorner Right) before = default;
        for (int i = 0; i < count; i++)
        {
            Vector3 point = RibbonPoint(i);
            Vector3 previous = RibbonPoint(Math.Max(i - 1, 0));
            Vector3 across = Vector3.Cross(quads.ViewForward, RibbonPoint(Math.Min(i + 1, count - 1)) - previous);
            if (across.LengthSquared() > 1e-12f)
                side = Vector3.Normalize(across);
            travelled += Vector3.Distance(previous, point);
            (QuadCorner Left, QuadCorner Right) edge = Edge(point, side, travelled / length);
            if (i > 0)
                quads.Add(SharedMaterial.Texture ?? Band, before.Right, edge.Right, edge.Left, before.Left);
            before = edge;
        }
    }

    (QuadCorner Left, QuadCorner Right) Edge(Vector3 point, Vector3 side, float share)
    {
        Vector3 reach = side * float.Lerp(StartWidth, EndWidth, share) / 2;
        if (SharedMaterial.Texture is null)
            reach *= (float)Band.Height / BandRows;
        Color color = Color.Lerp(StartColor, EndColor, share);
        return (new QuadCorner(point + reach, new Vector2(share, 1), color),
            new QuadCorner(point - reach, new Vector2(share, 0), color));
    }
}
