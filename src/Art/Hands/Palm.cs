namespace Kelu.Art;

/// <summary>The cushion of a hand, which can hide the seams of what grows out of it.</summary>
internal sealed record Palm(Vector3 Radii, Vector3 Centre, Quaternion Turn)
{
    const float Squareness = 2.4f;

    /// <summary>Within this distance a finger takes on the palm's light.</summary>
    const float MeltDistance = 1.1f;

    public Shape ToShape() => Shape.Ball(Radii.X, Radii.Y, Radii.Z, Squareness, segments: 20).Turn(Turn).Move(Centre);

    /// <summary>1 in the middle of the inner side, 0 at its edge and on the back.</summary>
    public float Hollowness(Vector3 point) => Maths.SmoothStep(0.6f, 1, -(Turn.Inverted * (point - Centre)).Y / Radii.Y);

    /// <summary>About how far a point lies outside.</summary>
    public float Gap(Vector3 point) => (Level(point) - 1) / Slope(point).Length();

    /// <summary>The normal of a point on the skin, bent towards the palm's own where it comes near.</summary>
    public Vector3 Melt(Vector3 point, Vector3 normal) =>
        Vector3.Lerp(Slope(point).Normalized, normal, Maths.SmoothStep(0, MeltDistance, Gap(point))).Normalized;

    /// <summary>0 in the middle, 1 on the surface.</summary>
    float Level(Vector3 point)
    {
        var share = Vector3.Abs(Turn.Inverted * (point - Centre) / Radii);
        var sum = MathF.Pow(share.X, Squareness) + MathF.Pow(share.Y, Squareness) + MathF.Pow(share.Z, Squareness);
        return MathF.Pow(sum, 1 / Squareness);
    }

    Vector3 Slope(Vector3 point)
    {
        const float step = 0.01f;
        var ahead = new Vector3(
            Level(point + step * Vector3.UnitX), Level(point + step * Vector3.UnitY), Level(point + step * Vector3.UnitZ));
        return (ahead - new Vector3(Level(point))) / step;
    }
}
