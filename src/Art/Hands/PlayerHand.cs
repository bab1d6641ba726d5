namespace Kelu.Art;

/// <summary>
/// One of the player's own hands, with an arm that reaches as far as the picture's edge. The palm faces down around the origin
/// and the fingers point away from the player; the pose can be changed at any time.
/// </summary>
public sealed class PlayerHand : Component
{
    /// <summary><see cref="Squeeze"/>, for clips.</summary>
    public static readonly Animated<float> Squeezing =
        Animated.Of<PlayerHand, float>(hand => hand.Squeeze, (hand, value) => hand.Squeeze = value);

    /// <summary>Handles are slim, so a hand that holds one can be small and hide less.</summary>
    const float GripSize = 0.82f;

    static readonly Material Fading = new("Sleeve") { Blended = true, Gloss = 0 };

    MeshRenderer _skin = null!, _sleeve = null!;

    public HandPose Pose
    {
        get;
        set
        {
            field = value;
            Show();
        }
    }

    /// <summary>How far the fingers close from their pose, from 0 to 1. A grip stays as it is.</summary>
    public float Squeeze
    {
        get;
        set
        {
            field = Maths.Clamp01(value);
            Show();
        }
    }

    public static PlayerHand Right(SceneObject? parent, HandPose pose = HandPose.Open) => Build("Right hand", parent, pose, 1);

    public static PlayerHand Left(SceneObject? parent, HandPose pose = HandPose.Open) => Build("Left hand", parent, pose, -1);

    /// <summary>A hand closed around the handle of a tool's model, which it then follows.</summary>
    public static PlayerHand Gripping(SceneObject model, Tool tool, bool isLeft = false)
    {
        var hand = isLeft ? Left(model, HandPose.Grip) : Right(model, HandPose.Grip);
        hand.Object.Scaled(GripSize)
            .At(tool.Grip ?? throw new ArgumentException($"The {tool.Name} has no handle.", nameof(tool)));
        return hand;
    }

    /// <summary>A right hand closed around something thin that stands upright.</summary>
    /// <param name="turn">About that, in degrees.</param>
    public static PlayerHand Clasping(SceneObject wrist, Vector3 place, float turn, float size)
    {
        var hand = Right(wrist, HandPose.Cupped);
        hand.Squeeze = 1;
        hand.Object.At(place).Turned(0, turn, 90).Scaled(size);
        return hand;
    }

    /// <summary>A right hand around the model of a <see cref="Tools.PipingBag"/>, which it can squeeze.</summary>
    public static PlayerHand AroundPipingBag(SceneObject bag)
    {
        var hand = Right(bag, HandPose.Cupped).WithArmTurned(-30, -25);
        hand.Object.At(-3.5f, 11, 3.5f).Turned(25, -135, -90).Scaled(0.82f);
        return hand;
    }

    /// <summary>A right hand under the right side of a mixing bowl of the smaller size.</summary>
    public static PlayerHand Carrying(SceneObject bowl)
    {
        var hand = Right(bowl.AddChild("Wrist", new(-10, -0.7f, 0.8f)).Turned(0, -90, 0), HandPose.Cupped);
        hand.Object.Turned(20, 0, 180);
        return hand;
    }

    /// <summary>Bends the arm at the wrist, so that it passes by the food or leaves the picture sooner.</summary>
    public PlayerHand WithArmTurned(float x, float y)
    {
        var wrist = HandShapes.WristOf(Pose);
        var turn = Rotations.Euler(x, y, 0);
        (_sleeve.Object.LocalRotation, _sleeve.Object.LocalPosition) = (turn, wrist - turn * wrist);
        return this;
    }

    static PlayerHand Build(string name, SceneObject? parent, HandPose pose, float mirror)
    {
        var hand = new SceneObject(name, parent).AsMover();
        var skin = hand.AddChild("Skin").Scaled(mirror, 1, 1);
        return hand.Add(new PlayerHand
        {
            _skin = skin.Add(new MeshRenderer { SharedMaterial = Materials.Clay }),
            _sleeve = skin.AddChild("Sleeve").Add(new MeshRenderer { SharedMaterial = Fading, LeadsAway = true }),
            Pose = pose,
        });
    }

    void Show()
    {
        _skin.Mesh = HandShapes.Of(Pose, (int)MathF.Round(Squeeze * HandShapes.SqueezeSteps));
        _sleeve.Mesh = HandShapes.SleeveOf(Pose);
    }
}
