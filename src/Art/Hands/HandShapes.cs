namespace Kelu.Art;

/// <summary>
/// The player's right hand in each pose. The palm's middle is the origin and faces down, the fingers point away from the
/// player (−z), the thumb is at +x and the sleeve runs towards the player, out of the picture.
/// </summary>
internal static class HandShapes
{
    const float FingerRadius = 0.68f;
    const float SleeveLength = 70;

    static readonly float[] FingerLengths = [1.1f, 1.2f, 1.12f, 0.9f];

    public static Shape Of(HandPose pose) => pose switch
    {
        HandPose.Flat => Hand([3, 3, 3, 3], spread: 0, thumbTip: new(3.3f, -0.2f, -1.6f)),
        HandPose.Cupped => Hand([19, 20, 20, 19], spread: 0, thumbTip: new(3.3f, -1.2f, -1.6f)),
        HandPose.Claw => Hand([40, 40, 40, 40], spread: 2, thumbTip: new(2.6f, -2, -1.4f)),
        HandPose.Fist => Hand([70, 70, 70, 70], spread: 0, thumbTip: new(1.7f, -1.9f, -1.9f)),
        HandPose.Point => Hand([4, 68, 70, 70], spread: 1, thumbTip: new(1.4f, -1.9f, -1.9f)),
        HandPose.Pinch => Hand([38, 24, 14, 6], spread: 5, thumbTip: new(2.1f, -2.6f, -2.6f)),
        HandPose.Grip => Grip(),
        _ => Hand([9, 8, 9, 11], spread: 9, thumbTip: new(4.2f, -0.4f, -1)),
    };

    /// <param name="curls">Degrees that each joint of a finger bends, from the forefinger to the little finger.</param>
    static Shape Hand(float[] curls, float spread, Vector3 thumbTip)
    {
        var thumbRoot = new Vector3(1.5f, -0.2f, 1.1f);
        var thumbJoint = Vector3.Lerp(thumbRoot, thumbTip, 0.5f) + new Vector3(0.55f, 0, 0.3f);
        return Shape.Ball(2.6f, 1.2f, 2.6f, squareness: 2.5f, segments: 16)
            .Add(Shape.Many(4, i => Finger(FingerLengths[i], curls[i]).Turn(0, (i - 1.5f) * spread, 0)
                .Move(1.8f - 1.2f * i, 0.1f, -1.9f + 0.14f * (i - 1.2f) * (i - 1.2f))))
            .Add(Tube([thumbRoot, thumbJoint, thumbTip], 0.92f, 0.7f))
            .Paint(Palette.HandSkin)
            .Add(Arm().Turn(-4, -10, 0).Move(0, 0.1f, 1.6f));
    }

    static Shape Finger(float boneLength, float curl)
    {
        var joints = new Vector3[4];
        for (var i = 1; i < joints.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(curl * (i - 0.5f)));
            joints[i] = joints[i - 1] + new Vector3(0, -sin, -cos) * boneLength;
        }

        return Tube(joints, FingerRadius, FingerRadius * 0.9f);
    }

    static Shape Grip()
    {
        Vector3[] finger = [new(-1.6f, 0.3f, 0), new(-1.3f, -1.1f, 0), new(0.2f, -1.6f, 0), new(1.35f, -0.7f, 0),
            new(1.3f, 0.3f, 0)];
        return Shape.Ball(1.5f, 1.9f, 2.7f, squareness: 2.4f, segments: 16).Turn(0, 0, -38).Move(-0.85f, 0.75f, 0.3f)
            .Add(Shape.Many(4, i => Tube(finger, FingerRadius, FingerRadius * 0.92f).Move(0, 0, 1.2f * i - 1.9f)))
            .Add(Tube([new(-0.2f, 1.4f, 1), new(0.75f, 1.5f, -0.9f), new(0.6f, 1.15f, -2.9f)], 0.95f, 0.68f))
            .Paint(Palette.HandSkin)
            .Add(Arm().Turn(-2, -20, 0).Move(-0.9f, 0.9f, 1.9f));
    }

    static Shape Tube(Vector3[] joints, float rootRadius, float tipRadius) =>
        Shape.Sweep(joints, along => float.Lerp(rootRadius, tipRadius, along), steps: 6, segments: 8);

    /// <summary>Wrist, cuff and sleeve along +z.</summary>
    static Shape Arm() => Shape.Lathe(
            16,
            (1.3f, -0.4f, 0, Palette.HandSkin),
            (1.6f, 1.7f),
            (1.62f, 1.7f, 0, Palette.Cuff),
            (2.35f, 1.7f, 0.5f),
            (2.45f, 3.7f, 0.5f),
            (2, 3.7f),
            (2, 3.72f, 0, Palette.Sleeve),
            (2.6f, 6, 1.5f),
            (3.8f, SleeveLength, 1.5f),
            (0, SleeveLength))
        .Turn(90, 0, 0).Scale(1, 0.85f, 1);
}
