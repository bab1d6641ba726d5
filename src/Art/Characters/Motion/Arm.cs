namespace Kelu.Art;

/// <summary>The joints and parts of one arm of a <see cref="Puppet"/>.</summary>
sealed class Arm
{
    static readonly Mesh[] Hands = Array.ConvertAll(Enum.GetValues<Fingers>(), fingers => Meshes.Of(fingers, Limbs.Hand));

    public required SceneObject Shoulder;
    public required SceneObject Elbow;
    public required SceneObject Hand;
    public required SceneObject Upper;
    public required SceneObject Lower;
    public required MeshRenderer Palm;
    public required float UpperLength;
    public required float LowerLength;

    MeshRenderer? _cutlery;

    public void FindCutlery(string name) => _cutlery = Hand.Child(name)?.Get<MeshRenderer>();

    public void Show(in ArmAngles angles)
    {
        (Shoulder.LocalRotation, Hand.LocalRotation) = (angles.Shoulder, angles.Hand);
        Elbow.LocalRotation = Rotations.Around(Vector3.UnitX, -angles.Elbow);
        Elbow.LocalPosition = new(0, -UpperLength * angles.Stretch, 0);
        Hand.LocalPosition = new(0, -LowerLength * angles.Stretch, 0);
        Upper.LocalScale = Lower.LocalScale = new(1, angles.Stretch, 1);

        Palm.Mesh = Hands[(int)angles.Fingers];

        // Cutlery would stick out of a raised thumb, and float beside an open hand.
        _cutlery?.Enabled = angles.Fingers == Fingers.Grip;
    }
}

/// <summary>An <see cref="ArmPose"/> as rotations, which unlike its numbers can be blended over any distance.</summary>
readonly record struct ArmAngles(Quaternion Shoulder, float Elbow, Quaternion Hand, float Stretch, Fingers Fingers)
{
    public static ArmAngles Of(in ArmPose pose) => new(
        Rotations.Euler(0, -pose.Swing, pose.Raise) * Rotations.Around(Vector3.UnitY, pose.Roll), pose.Elbow,
        Rotations.Euler(pose.Hand), pose.Stretch, pose.Fingers);

    public ArmAngles Towards(in ArmAngles other, float share) => new(
        Quaternion.Slerp(Shoulder, other.Shoulder, share), MathF.Max(0, float.Lerp(Elbow, other.Elbow, share)),
        Quaternion.Slerp(Hand, other.Hand, share), Maths.Lerp(Stretch, other.Stretch, share),
        share < 0.5f ? Fingers : other.Fingers);
}
