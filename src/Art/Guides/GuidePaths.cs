namespace Kelu.Art;

/// <summary>The way of a finger: its place, in design units with y up, at each share of the way from 0 to 1.</summary>
public delegate Vector2 GuidePath(float share);

/// <summary>The shapes that gestures have.</summary>
public static class GuidePaths
{
    public static GuidePath Straight(float fromX, float fromY, float toX, float toY) =>
        share => Vector2.Lerp(new(fromX, fromY), new(toX, toY), share);

    /// <summary>Degrees count from the right, against the clock; the circle's centre lies at the given height.</summary>
    public static GuidePath Arc(float radius, float from, float sweep, float centreY = 0) =>
        share => new Vector2(0, centreY) + new Vector2(radius, 0).Rotated(from + sweep * share);

    /// <summary>Outwards and clockwise, at an even pace.</summary>
    public static GuidePath Spiral(float innerRadius, float outerRadius, float turns) => share =>
    {
        float radius = MathF.Sqrt(Maths.Lerp(innerRadius * innerRadius, outerRadius * outerRadius, share));
        return new Vector2(0, radius).Rotated(-360 * turns * Maths.InverseLerp(innerRadius, outerRadius, radius));
    };

    /// <summary>From the top left, to and fro down the screen.</summary>
    public static GuidePath Zigzag(float width, float height, int strokes) =>
        share => new((Maths.PingPong(share * strokes, 1) - 0.5f) * width, (0.5f - share) * height);
}
