namespace Kelu.MiniGames.MG278;

/// <summary>Lays the end of a paper tube into pleats, from 0 to 1.</summary>
/// <param name="along">The tube's axis, towards that end. Level, and 1 long.</param>
/// <param name="from">Where they begin, measured from the origin along the axis.</param>
/// <param name="length">Until they are at their deepest.</param>
/// <param name="height">Of the axis.</param>
sealed class Pleats(Vector3 along, float from, float length, float height) : Flexure
{
    const int Count = 7;
    const float Depth = 0.32f;

    public override Vector3 Moved(Vector3 point, float amount)
    {
        float distance = Vector3.Dot(point, along), share = Maths.SmoothStep(from, from + length, distance);
        if (share == 0) return point;

        var axis = along * distance + height * Vector3.UnitY;
        var arm = point - axis;
        float angle = Maths.Atan2(arm.Y, Vector3.Dot(arm, Vector3.Cross(along, Vector3.UnitY)));
        return axis + arm * (1 - Depth * share * amount * (0.5f + 0.5f * Maths.Cos(Count * angle)));
    }
}
