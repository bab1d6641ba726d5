namespace Kelu.Engine;

/// <summary>
/// A goal for some axes only, such as <c>new Axes(Y: 5)</c>; the others are left alone. A vector gives all three.
/// </summary>
public readonly record struct Axes(float? X = null, float? Y = null, float? Z = null)
{
    public static implicit operator Axes(Vector3 all) => new(all.X, all.Y, all.Z);

    /// <summary>The given axes, and the others from <paramref name="rest"/>.</summary>
    public Vector3 Over(Vector3 rest) => new(X ?? rest.X, Y ?? rest.Y, Z ?? rest.Z);

    /// <summary>The same axes with other values.</summary>
    internal Axes Taking(Vector3 values) =>
        new(X is null ? null : values.X, Y is null ? null : values.Y, Z is null ? null : values.Z);
}
