namespace Kelu.Art;

/// <summary>Lifts one edge of a slice behind a knife that goes along below it, from 0 to 1 for its whole length.</summary>
/// <param name="along">The way of the knife. Level, and 1 long.</param>
/// <param name="from">Where it enters, measured from the origin along that way.</param>
/// <param name="side">Towards the edge that is lifted. Level, and 1 long.</param>
/// <param name="width">From the middle to that edge.</param>
/// <param name="lift">How high the edge rises.</param>
public sealed class Slit(Vector3 along, float from, float length, Vector3 side, float width, float lift) : Flexure
{
    const float Ramp = 5;

    public override Vector3 Moved(Vector3 point, float amount)
    {
        // The last of it opens once the knife is through.
        float front = from + amount * (length + Ramp * amount);
        float behind = front - Vector3.Dot(point, along), aside = Vector3.Dot(point, side) / width;
        if (amount <= 0 || behind <= 0 || aside <= 0) return point;
        return point + new Vector3(0, lift * aside * aside * Maths.SmoothStep(0, Ramp, behind), 0);
    }
}
