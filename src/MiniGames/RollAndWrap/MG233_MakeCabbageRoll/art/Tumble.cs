namespace Kelu.MiniGames.MG233;

/// <summary>
/// Rolls what lies at one end of a sheet over the rest, which winds around it, from 0 to 1 for the sheet's whole length.
/// </summary>
/// <param name="along">The way that it rolls. Level, and 1 long.</param>
/// <param name="from">Where it lies at first, measured from the origin along that way.</param>
/// <param name="length">Of the sheet from there on.</param>
/// <param name="radius">Of what rolls.</param>
/// <param name="thickness">By which the roll grows with each turn.</param>
sealed class Tumble(Vector3 along, float from, float length, float radius, float thickness) : Flexure
{
    public override Vector3 Moved(Vector3 point, float amount)
    {
        float front = length * amount, distance = Vector3.Dot(point, along) - from;
        if (amount <= 0 || distance >= front) return point;

        // What is wound up was laid on when the roll was smaller; the rest turns as a whole.
        float laid = Math.Max(distance, 0), ahead = Math.Min(distance, 0);
        var (sin, cos) = MathF.SinCos(AngleAt(front) - AngleAt(laid));
        float arm = RadiusAt(laid) - point.Y;
        float way = front + ahead * cos - arm * sin;
        return (point + along * (way - distance)).WithY(RadiusAt(front) - ahead * sin - arm * cos);
    }

    public float RadiusAt(float rolled) => radius + thickness * AngleAt(rolled) / MathF.Tau;

    float AngleAt(float rolled) => rolled / (radius + 0.2f * thickness);
}

/// <summary>Presses food into a rounded block, from 0 to 1.</summary>
/// <param name="size">Half of the block's.</param>
sealed class Mould(Vector3 centre, Vector3 size) : Flexure
{
    const float Squareness = 2.6f;

    public override Vector3 Moved(Vector3 point, float amount)
    {
        var way = Vector3.Abs((point - centre) / size);
        float reach = MathF.Pow(
            MathF.Pow(way.X, Squareness) + MathF.Pow(way.Y, Squareness) + MathF.Pow(way.Z, Squareness), 1 / Squareness);
        return reach <= 1 ? point : centre + (point - centre) * float.Lerp(1, 1 / reach, amount);
    }
}
