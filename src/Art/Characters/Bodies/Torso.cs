using static Kelu.Art.Sculpt;

namespace Kelu.Art;

/// <summary>A trunk given by (height, radius) points from the bottom up, with the things that lie on its surface.</summary>
sealed class Torso(float depth, params (float Height, float Radius)[] profile)
{
    public Vector3 At(float around, float height, float lift = 0) =>
        (Way(around) * new Vector3(1, 0, depth) * (Spline(profile, height) + lift)).WithY(height);

    /// <summary>
    /// The trunk itself up to a height, closed at both ends. Its rows crowd towards the ends, where it curves most.
    /// </summary>
    public Shape Solid(float top, float lift = 0, int segments = 28, int rows = 13) => Round(segments, rows, (around, v) =>
    {
        float share = Maths.Clamp01((v * rows - 1) / (rows - 2));
        float height = float.Lerp(profile[0].Height, top, float.Lerp(share, Maths.SmoothStep(0, 1, share), 0.7f));
        return v is 0 or 1 ? new Vector3(0, height, 0) : At(around, height, lift);
    });

    /// <summary>A padded piece of cloth on the front. Its half angle is asked for from 0 at the top to 1 at the bottom.</summary>
    public Shape Patch(float top, float bottom, Func<float, float> halfAngle, float thickness, float lift = 0, int steps = 14) =>
        Shape.Surface(steps, steps, (u, v) =>
        {
            (u, v) = (Crowded(u), Crowded(v));
            float padding = (thickness + 0.7f) * Pillow(u) * Pillow(v) - 0.7f;
            return At((2 * u - 1) * halfAngle(1 - v), float.Lerp(bottom, top, v), lift + padding);
        });

    public Shape Belt(float height, float halfHeight) => Ring(22, (around, section) =>
        At(around, height + halfHeight * MathF.Sin(section), 0.75f + 0.85f * MathF.Cos(section)));

    static float Crowded(float share) => (1 - MathF.Cos(share * MathF.PI)) / 2;

    static float Pillow(float share) => MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(MathF.Abs(2 * share - 1), 14)));
}
