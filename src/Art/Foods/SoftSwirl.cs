namespace Kelu.Art;

/// <summary>
/// Cream that is piped round and round into a peak, each turn on the one below and a little narrower: 10 wide, and resting on
/// y = 0. A turn begins at the far right of the player's view and runs clockwise.
/// </summary>
public static class SoftSwirl
{
    /// <summary>How much higher each turn begins.</summary>
    public const float Rise = 1.8f;

    public const float Thickness = 1.75f;

    /// <summary>The width of a turn's end as a share of its beginning's.</summary>
    const float Narrowing = 0.78f;

    const float Width = 3.1f, PeakHeight = 3.4f, StartAngle = 45;

    /// <summary>A turn, to be made narrower for those further up.</summary>
    public static Vector3 Turn(float along) =>
        PointAt(360 * along, Width * float.Lerp(1, Narrowing, along), 0.85f * Thickness + Rise * along);

    /// <summary>The last turn, which closes over the middle.</summary>
    public static Vector3 Peak(float along) =>
        PointAt(360 * along, 0.56f * Width * (1 - along) * (1 - along), 0.85f * Thickness + PeakHeight * along * along);

    public static float PeakTaper(float along) => 1 - 0.85f * along * along;

    /// <summary>The width of a turn, as a share of the lowest one's.</summary>
    /// <param name="least">That of the last one below the peak.</param>
    public static float SizeOf(int turn, int turns, float least) => 1 + (least - 1) * turn / (turns - 1);

    public static Shape Whole(Color color, int turns = 3, float least = 0.55f) => Shape.Many(turns, i =>
        {
            bool isPeak = i == turns - 1;
            float size = isPeak ? 1 : SizeOf(i, turns, least);
            var points = Enumerable.Range(0, 10).Select(k => isPeak ? Peak(k / 9f) : Turn(k / 9f)).ToArray();
            return Shape.Sweep(points, along => Thickness * (isPeak ? PeakTaper(along) : 1), steps: 22, segments: 8)
                .Scale(size, 1, size).Move(0, Rise * i, 0);
        })
        .Add(Core().Move(0, Rise * (turns - 1), 0))
        .Paint(point => color.Darker(0.06f + 0.06f * MathF.Cos(MathF.Tau * point.Y / Rise)));

    /// <summary>What the peak winds about, so that it closes smoothly.</summary>
    static Shape Core() => Shape.Sweep([Peak(1).WithY(0), Peak(1)], along => Thickness * PeakTaper(along), steps: 8, segments: 8);

    static Vector3 PointAt(float turned, float radius, float height) =>
        new(-radius * Maths.Cos(StartAngle - turned), height, -radius * Maths.Sin(StartAngle - turned));
}
