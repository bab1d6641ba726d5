namespace Kelu.Engine;

/// <summary>A rectangle that turns and stretches with its object.</summary>
public sealed class FlatBoxCollider : FlatCollider
{
    Vector2? _size;

    public Vector2 Size
    {
        get => _size ?? Looks.Size.XY;
        set => Change(ref _size, value);
    }

    private protected override void Trace(Outline outline) => TraceBox(outline, Offset, Size);
}

/// <summary>A disc. It stays round: its radius grows with the larger of the object's x and y scales.</summary>
public sealed class FlatCircleCollider : FlatCollider
{
    float? _radius;

    public float Radius
    {
        get => _radius ?? Math.Max(Looks.Extents.X, Looks.Extents.Y);
        set => Change(ref _radius, value);
    }

    private protected override void Trace(Outline outline) =>
        outline.Set([Offset], Object.Matrix, Radius * Math.Max(Math.Abs(Object.Scale.X), Math.Abs(Object.Scale.Y)));
}

/// <summary>Any outline that doesn't cross itself; without points, the rectangle of the object's looks.</summary>
public sealed class FlatPolygonCollider : FlatCollider
{
    /// <summary>To change the outline, assign another array.</summary>
    public Vector2[] Points { get; set => Change(ref field, value); } = [];

    private protected override Vector2 DefaultOffset => Vector2.Zero;

    private protected override void Trace(Outline outline)
    {
        if (Points.Length == 0) TraceBox(outline, Offset + Looks.Center.XY, Looks.Size.XY);
        else outline.Set(Points, Matrix4x4.CreateTranslation(Offset.WithZ(0)) * Object.Matrix);
    }
}
