namespace Kelu.MiniGames.MG230;

/// <summary>Makes a roll that lies along x fat in the middle and pointed at its ends, from 0 to 1.</summary>
/// <param name="halfLength">From the middle to the points.</param>
/// <param name="z">Of the roll's middle.</param>
sealed class Plump(float halfLength, float z) : Flexure
{
    const float Width = 1.8f, Height = 0.9f, HeightOfPoints = 1.1f;

    public override Vector3 Moved(Vector3 point, float amount)
    {
        float along = Math.Min(MathF.Abs(point.X) / halfLength, 1);
        float girth = MathF.Sqrt(1 - along * along);
        var plump = new Vector3(point.X, float.Lerp(HeightOfPoints, Height * point.Y, girth), z + Width * girth * (point.Z - z));
        return Vector3.Lerp(point, plump, amount);
    }
}
