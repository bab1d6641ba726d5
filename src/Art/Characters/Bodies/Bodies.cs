namespace Kelu.Art;

/// <summary>
/// Builds the jointed bodies, without heads. Feet are at y = 0 and the character looks along +z, so its right hand is at +x.
/// Each body has a <see cref="Puppet"/> that moves it.
/// </summary>
public static partial class Bodies
{
    public const string SpoonName = "tool_spoon_10";
    public const string ForkName = "tool_fork_10";

    public static SceneObject Spoon(SceneObject? hand = null) =>
        new SceneObject(SpoonName, hand).Showing(Meshes.Of(Limbs.Spoon), Materials.Steel);

    public static SceneObject Fork(SceneObject? hand = null) =>
        new SceneObject(ForkName, hand).Showing(Meshes.Of(Limbs.Fork), Materials.Steel);

    static Puppet Assemble(SceneObject body, Frame frame, Material material)
    {
        var stance = body.AsMover().AddChild("Stance");
        var hips = stance.AddChild("HIK_00_Hips", new(0, frame.HipHeight, 0));
        var spine = hips.Part(Joints.Spine, material, frame.Torso).At(0, 2, 0);
        var neck = spine.AddChild(Joints.Neck, frame.Neck);
        var (right, left) = (BuildArm(spine, "R", frame, material), BuildArm(spine, "L", frame, material));
        right.Hand.AddChild(Joints.RingFinger).Scaled(frame.HandSize);
        body.Add<SoftShade>()
            .Add(right.Hand, new(0, -3.6f * frame.HandSize, 0), 3.8f * frame.HandSize)
            .Add(left.Hand, new(0, -3.6f * frame.HandSize, 0), 3.8f * frame.HandSize);
        return body.Add(new Puppet
        {
            Stance = stance,
            Spine = spine,
            Neck = neck,
            RightArm = right,
            LeftArm = left,
            RightLeg = Side(hips, "R").Part("Leg_R", material, frame.Leg).At(frame.Hip),
            LeftLeg = Side(hips, "L").Part("Leg_L", material, frame.Leg).At(frame.Hip),
        });
    }

    // The left limbs are the right ones in a mirror, and so take the same angles.
    static SceneObject Side(SceneObject joint, string side) => joint.AddChild($"Side_{side}").Scaled(side == "R" ? 1 : -1, 1, 1);

    static Arm BuildArm(SceneObject spine, string side, Frame frame, Material material)
    {
        var shoulder = Side(spine, side).AddChild($"HIK_00_Arm_{side}", frame.Shoulder);
        var elbow = shoulder.AddChild($"HIK_00_ForeArm_{side}");
        var hand = elbow.AddChild(side == "R" ? Joints.RightHand : Joints.LeftHand);
        hand.Part($"a_bigHand_{side}_00", material, Limbs.BigThumb).Scaled(frame.HandSize).Hidden().Add<BigHand>();
        hand.Part($"a_bigHand_{side}_01", material, Limbs.BigVictory).Scaled(frame.HandSize).Hidden().Add<BigHand>();
        return new Arm
        {
            Shoulder = shoulder,
            Elbow = elbow,
            Hand = hand,
            Upper = shoulder.Part("UpperArm", material, frame.UpperArm),
            Lower = elbow.Part("LowerArm", material, frame.LowerArm),
            Palm = hand.Part($"a_Hand_{side}_00", material, Meshes.Of(Fingers.Fist, Limbs.Hand)).Scaled(frame.HandSize)
                .Get<MeshRenderer>()!,
            UpperLength = frame.ArmLengths.X,
            LowerLength = frame.ArmLengths.Y,
        };
    }

    static Material Fabric(string name, Texture picture) => new(name) { Gloss = 0.2f, Texture = picture };

    /// <summary>The measures and meshes of a body. The places are those of the right side.</summary>
    sealed record Frame(
        float HipHeight, Vector3 Hip, Vector3 Neck, Vector3 Shoulder, Vector2 ArmLengths, float HandSize,
        Mesh Torso, Mesh UpperArm, Mesh LowerArm, Mesh Leg);
}
