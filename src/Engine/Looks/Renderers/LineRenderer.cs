namespace Kelu.Engine;

/// <summary>Shows a line through points.</summary>
public sealed class LineRenderer : RibbonRenderer
{
    public List<Vector3> Points { get; set; } = [];

    /// <summary>Whether the points are world places; if not, they move with the object.</summary>
    public bool InWorldSpace { get; set; } = true;

    /// <summary>Joins the last point to the first.</summary>
    public bool Loop { get; set; }

    private protected override int RibbonPointCount => Points.Count + (Loop && Points.Count > 2 ? 1 : 0);

    private protected override Vector3 RibbonPoint(int index)
    {
        Vector3 point = Points[index % Points.Count];
        return InWorldSpace ? point : Vector3.Transform(point, Object.Matrix);
    }
}
