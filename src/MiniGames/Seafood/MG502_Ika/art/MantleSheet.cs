namespace Kelu.MiniGames.MG502;

/// <summary>
/// The body of a squid, slit along its back and opened out: a soft leaf on y = 0, as long as the body and as wide as its girth.
/// </summary>
static class MantleSheet
{
    const float Thickness = 0.75f;

    /// <summary>The part of it between two places along the body.</summary>
    public static Shape Part(RawSquid squid, float from, float to)
    {
        const int Across = 26;
        int rows = (int)(1.6f * (to - from)) + 3;
        return Shape.Surface(2 * Across + 1, rows, (u, v) =>
        {
            int column = (int)MathF.Round(u * (2 * Across + 1));
            bool isTop = column <= Across;
            float side = 2 * (isTop ? column : 2 * Across + 1 - column) / (float)Across - 1;

            // The last rows round off the ends.
            float end = v is 0 or 1 ? 0 : 1, edge = MathF.Sqrt(1 - MathF.Pow(side, 8)) * end;
            float x = float.Lerp(from + 0.12f * (1 - end), to - 0.12f * (1 - end), 1 - v);
            float swell = 0.3f * (1 - side * side) + 0.16f * MathF.Sin(0.9f * x) * MathF.Sin(5 * side + 0.5f * x);
            float height = Thickness * (0.5f + 0.5f * edge * (isTop ? 1 : -1)) + (isTop ? edge * swell : 0);
            return new(x, height, MathF.PI * squid.RadiusAt(x) * side);
        }).Paint(point => Color.Lerp(Palette.OnionFlesh, Palette.Lilac,
            0.04f + 0.3f * Maths.SmoothStep(0.6f, 1, MathF.Abs(point.Z) / (MathF.PI * squid.RadiusAt(point.X) + 0.01f))));
    }

    /// <summary>Closes the leaf to a tube again, from 0 to 1.</summary>
    public sealed class Closing(RawSquid squid) : Flexure
    {
        public override Vector3 Moved(Vector3 point, float amount)
        {
            if (amount < 0.01f) return point;
            float radius = squid.RadiusAt(point.X) / amount;
            if (radius < 0.05f) return point;
            var (sin, cos) = MathF.SinCos(point.Z / radius);
            float arm = Math.Max(radius - point.Y, 0);
            return new(point.X, radius - arm * cos, arm * sin);
        }
    }
}
