namespace Kelu.Art;

/// <summary>
/// Pushes a skin together along the food that it covers, as one rolls down a stocking, from 0 to 1 for its whole length. Its
/// resting model lies around an axis.
/// </summary>
/// <param name="along">The way in which it is pushed. Level, and 1 long.</param>
/// <param name="from">Where the skin begins, measured from the origin along that way.</param>
/// <param name="height">Of the axis.</param>
/// <param name="radiusAt">The food's radius at a distance from where the skin begins.</param>
public sealed class Gather(Vector3 along, float from, float length, float height, Func<float, float> radiusAt) : Flexure
{
    const int Folds = 3;

    public override Vector3 Moved(Vector3 point, float amount)
    {
        float way = Vector3.Dot(point, along), distance = way - from;
        float front = length * amount, width = 0.5f + 0.4f * MathF.Sqrt(Math.Max(front, 0));
        if (amount <= 0 || distance >= front + width) return point;

        // What lies before the front is crowded into a bulge ahead of it.
        float share = Math.Max(distance, 0) / (front + width);
        float pushed = front + width * share;
        float folds = 0.8f + 0.2f * Maths.Cos(360 * Folds * share);
        float bulge = (0.2f + 0.05f * front) * MathF.Sqrt(Maths.Sin(180 * share)) * folds;
        var axis = along * way + height * Vector3.UnitY;
        float lift = radiusAt(pushed) + bulge - radiusAt(Math.Max(distance, 0));
        return point + (point - axis).Normalized * lift + along * (from + pushed - way);
    }
}
