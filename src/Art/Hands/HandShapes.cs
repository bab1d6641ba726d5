using System.Collections.Concurrent;

namespace Kelu.Art;

/// <summary>
/// The player's right hand in each pose. The palm's middle is the origin and faces down, the fingers point away from the
/// player (−z), the thumb is at +x and the sleeve runs towards the player.
/// </summary>
internal static class HandShapes
{
    /// <summary>So many meshes lie between a pose and the squeezed hand.</summary>
    public const int SqueezeSteps = 8;

    const float FingerRadius = 0.8f;

    /// <summary>The arm ends beyond the picture. Where a camera sees so far, it fades away.</summary>
    const float ArmLength = 55, SolidUpTo = 0.8f;

    static readonly float[] BoneLengths = [0.92f, 1, 0.94f, 0.76f];
    static readonly Palm OpenPalm = new(new(2.85f, 1.45f, 2.7f), Vector3.Zero, Quaternion.Identity);
    static readonly Palm GripPalm = new(new(1.7f, 2.05f, 2.8f), new(-0.85f, 0.75f, 0.3f), Rotations.Euler(0, 0, -38));
    static readonly Fingers Squeezed = new(new(47, 49, 49, 47), 3, new(2.7f, -2, -1.5f));
    static readonly Arm OpenArm = new(Rotations.Euler(-4, -10, 0), Wrist: new(0, 0.1f, 1.3f));
    static readonly Arm GripArm = new(Rotations.Euler(-2, -20, 0), Wrist: new(-0.9f, 0.9f, 1.7f));
    static readonly Arm OpenSleeve = OpenArm.Onwards(Rotations.Euler(-1, -3, 0));
    static readonly Arm GripSleeve = GripArm.Onwards(Rotations.Euler(-1, -5, 0));
    static readonly ConcurrentDictionary<(HandPose Pose, int Squeeze), Mesh> Known = new();
    static readonly ConcurrentDictionary<bool, Mesh> Sleeves = new();

    public static Mesh Of(HandPose pose, int squeeze) => Known.GetOrAdd((pose, squeeze), static key =>
        key.Pose == HandPose.Grip ? Grip() : Hand(FingersOf(key.Pose).Towards(Squeezed, key.Squeeze / (float)SqueezeSteps)));

    /// <summary>The cream sleeve of a pose, with a round end in the cuff, so that it can be turned there.</summary>
    public static Mesh SleeveOf(HandPose pose) => Sleeves.GetOrAdd(pose == HandPose.Grip, static isGrip =>
    {
        const int rings = 8, Around = 26;
        var profile = new Corner[rings + 4];
        (profile[0], profile[1], profile[2]) =
            ((0, -1.7f, 0, Palette.Sleeve), (1.2f, -1.2f, 0, Palette.Sleeve), (1.7f, -0.4f, 0, Palette.Sleeve));
        for (var i = 0; i <= rings; i++)
        {
            var along = i / (float)rings;
            profile[i + 3] = (1.8f - 0.4f * along * along, 0.2f + along * ArmLength, 0,
                Palette.Sleeve.WithAlpha(1 - Maths.SmoothStep(SolidUpTo, 0.95f, along)));
        }

        // Its far side is seen only where it fades away.
        var farSide = Shape.Lathe(Around, profile[^4..]).InsideOut();
        return OnArm(farSide.Add(Shape.Lathe(Around, profile)), isGrip ? GripSleeve : OpenSleeve).ToMesh("sleeve");
    });

    /// <summary>Where the sleeve leaves the cuff.</summary>
    public static Vector3 WristOf(HandPose pose) => (pose == HandPose.Grip ? GripSleeve : OpenSleeve).Wrist;

    static Fingers FingersOf(HandPose pose) => pose switch
    {
        HandPose.Flat => new(new(3), 1, new(3.6f, -0.2f, -1.2f)),
        HandPose.Cupped => new(new(17, 18, 18, 17), 2, new(3.7f, -1.1f, -1.1f)),
        HandPose.Claw => new(new(40), 2, new(2.8f, -2, -1.3f)),
        HandPose.Fist => new(new(72), 0, new(1.9f, -2, -1.7f)),
        HandPose.Point => new(new(4, 70, 72, 72), 1, new(1.6f, -2, -1.7f)),
        HandPose.Pinch => new(new(40, 24, 14, 6), 5, new(2.2f, -2.5f, -2.5f)),
        _ => new(new(9, 8, 9, 11), 9, new(4.2f, -0.4f, -0.6f)),
    };

    static Mesh Hand(Fingers fingers)
    {
        var thumbRoot = new Vector3(1.4f, -0.25f, 0.9f);
        var thumbJoint = Vector3.Lerp(thumbRoot, fingers.ThumbTip, 0.5f) + new Vector3(0.45f, 0, 0.3f);
        var digits = Shape.Many(4, i => Finger(BoneLengths[i], fingers.Curls[i]).Turn(0, (i - 1.5f) * fingers.Spread, 0)
                .Move(1.98f - 1.32f * i, 0.1f, -1.8f + 0.16f * (i - 1.2f) * (i - 1.2f)))
            .Add(Tube([thumbRoot, thumbJoint, fingers.ThumbTip], 1.1f, 0.84f));
        return Join(OpenPalm, digits, OpenArm);
    }

    static Shape Finger(float boneLength, float curl)
    {
        var joints = new Vector3[4];
        for (var i = 1; i < joints.Length; i++)
        {
            joints[i] = joints[i - 1] + new Vector3(0, -Maths.Sin(curl * (i - 0.5f)), -Maths.Cos(curl * (i - 0.5f))) * boneLength;
        }

        return Tube(joints, FingerRadius * 1.05f, FingerRadius * 0.92f);
    }

    static Mesh Grip()
    {
        Vector3[] finger =
            [new(-1.6f, 0.3f, 0), new(-1.3f, -1.1f, 0), new(0.2f, -1.6f, 0), new(1.35f, -0.7f, 0), new(1.35f, 0.2f, 0)];
        var digits = Shape.Many(4, i => Tube(finger, FingerRadius, FingerRadius * 0.94f).Move(0, 0, 1.28f * i - 1.9f))
            .Add(Tube([new(-0.3f, 1.4f, 0.9f), new(0.7f, 1.55f, -0.8f), new(0.6f, 1.25f, -2.5f)], 1.1f, 0.82f));
        return Join(GripPalm, digits, GripArm);
    }

    static Shape Tube(Vector3[] joints, float rootRadius, float tipRadius) =>
        Shape.Sweep(joints, along => float.Lerp(rootRadius, tipRadius, along), steps: 6, segments: 10);

    /// <summary>Puts a hand together so that its skin looks like one piece of clay, rosy towards the fingertips.</summary>
    static Mesh Join(Palm palm, Shape digits, Arm arm)
    {
        var skin = OnArm(Shape.Lathe(18, (1.2f, -0.6f), (1.7f, 0.6f), (1.8f, 1.3f), (1.85f, 2.2f)), arm)
            .Paint(Palette.HandSkin)
            .Add(palm.ToShape().Paint(point => Color.Lerp(Palette.HandSkin, Palette.HandPalm, palm.Hollowness(point))))
            .Add(digits.Paint(point =>
                Color.Lerp(Palette.HandSkin, Palette.HandBlush, Maths.SmoothStep(0.8f, 3, palm.Gap(point)))));
        var skinVertices = skin.VertexCount;
        var mesh = skin.Add(OnArm(Cuff(), arm)).ToMesh();
        var normals = mesh.Normals.ToArray();
        for (var i = 0; i < skinVertices; i++)
        {
            normals[i] = palm.Melt(mesh.Positions[i], normals[i]);
        }

        return new Mesh("hand", [.. mesh.Positions], [.. mesh.Indices], normals, [.. mesh.Colors]);
    }

    static Shape Cuff() =>
        Shape.Lathe(26, (1.5f, 1.7f), (2.25f, 1.6f, 0.7f), (2.3f, 3.1f, 0.7f), (1.6f, 3.1f)).Paint(Palette.Cuff);

    /// <summary>Lays a shape that was turned about y along the arm, a little flattened.</summary>
    static Shape OnArm(Shape turned, Arm arm) => turned.Turn(90, 0, 0).Scale(1, 0.8f, 1).Turn(arm.Turn).Move(arm.Wrist);

    readonly record struct Arm(Quaternion Turn, Vector3 Wrist)
    {
        /// <summary>From within the cuff, in a direction of its own.</summary>
        public Arm Onwards(Quaternion turn) => new(turn, Wrist + Turn * new Vector3(0, 0, 2.4f));
    }

    /// <param name="Curls">Degrees that each joint of a finger bends, from the forefinger to the little finger.</param>
    readonly record struct Fingers(Vector4 Curls, float Spread, Vector3 ThumbTip)
    {
        public Fingers Towards(Fingers other, float share) => new(
            Vector4.Lerp(Curls, other.Curls, share),
            float.Lerp(Spread, other.Spread, share),
            Vector3.Lerp(ThumbTip, other.ThumbTip, share));
    }
}
