namespace Kelu.Art;

/// <summary>
/// A corner of a profile or an outline, written as a tuple: <c>(x, y)</c>, <c>(x, y, fillet)</c> or
/// <c>(x, y, fillet, colour)</c>. A colour holds from its corner on, until another corner names one.
/// </summary>
public readonly record struct Corner(float X, float Y, float Fillet = 0, Color? Color = null)
{
    public Vector2 Place => new(X, Y);

    public static implicit operator Corner((float X, float Y) corner) => new(corner.X, corner.Y);

    public static implicit operator Corner((float X, float Y, float Fillet) corner) => new(corner.X, corner.Y, corner.Fillet);

    public static implicit operator Corner((float X, float Y, float Fillet, Color Color) corner) =>
        new(corner.X, corner.Y, corner.Fillet, corner.Color);
}
