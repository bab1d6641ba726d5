namespace Kelu.Art;

/// <summary>
/// A hand that stirs with a long utensil. The game moves the working end; the hand stays at its own side of the vessel, and leans
/// the handle over the rim.
/// </summary>
public sealed class StirringHand : Component
{
    const float LeastPitch = 24, Clearance = 0.7f;

    /// <summary>The hand takes the handle so much nearer to its end, which would else come out at the wrist.</summary>
    const float FurtherOut = 2;

    /// <summary>A ladle works so far below the surface, which its rim would cut into splinters.</summary>
    const float LadleDepth = 1.6f;

    /// <summary>Where a right hand would like to be, seen from the middle of the vessel.</summary>
    static readonly Vector2 Place = new(-15.5f, 6.5f);

    Hollow _vessel = null!;
    SceneObject _middle = null!, _tool = null!, _grip = null!, _hand = null!;
    float _length, _rise, _side;

    /// <summary>Gives a hand to a utensil.</summary>
    /// <param name="root">What the game moves; its origin is the working end.</param>
    /// <param name="model">The utensil's model, somewhere below the root.</param>
    /// <param name="middle">Stands at the vessel's origin.</param>
    public static StirringHand Hold(
        SceneObject root, SceneObject model, Tool tool, SceneObject middle, Hollow vessel, bool isLeft = false)
    {
        var grip = tool.Grip ?? throw new ArgumentException($"The {tool.Name} has no handle.", nameof(tool));
        grip += FurtherOut * Vector3.UnitZ;
        model.AsMover();
        if (tool == Tools.Ladle) model.At(0, -LadleDepth, 0);
        var hand = isLeft ? PlayerHand.Left(root, HandPose.Grip) : PlayerHand.Right(root, HandPose.Grip);
        return root.AsMover().Add(new StirringHand
        {
            _vessel = vessel,
            _middle = middle,
            _tool = model,
            _grip = model.AddChild("Grip", grip),
            _hand = hand.Object.Scaled(0.82f).WithoutShadow(),
            _side = isLeft ? -1 : 1,
            _length = grip.Length() * model.LocalScale.X,
            _rise = Maths.Atan2(grip.Y, grip.Z),
        });
    }

    protected override void OnLateUpdate()
    {
        var end = _middle.PointFromWorld(Object.Position);

        // Outside the vessel the hand is beyond the utensil, not between the two.
        float outside = MathF.Max(end.WithY(0).Length() - _vessel.RimRadius, 0);
        var way = Place * new Vector2(_side, 1) * (1 + 0.1f * outside) - new Vector2(end.X, end.Z);
        float yaw = Maths.Atan2(way.X, way.Y), distance = way.Length();
        float pitch = MathF.Max(LeastPitch, MathF.Max(PitchOverRim(end, way / distance), Upright(distance)));
        _tool.Rotation = Rotations.Euler(-(pitch - _rise), yaw, 0);
        _hand.Rotation = Rotations.Euler(-0.45f * pitch, yaw + 26 * _side, 0);
        _hand.Position = _grip.Position;
    }

    /// <summary>So steep is the handle when the hand is that far from the working end.</summary>
    float Upright(float distance) => MathF.Acos(MathF.Min(distance / _length, 1)) * Maths.RadiansToDegrees;

    float PitchOverRim(Vector3 end, Vector2 way)
    {
        float ahead = Vector2.Dot(new(end.X, end.Z), way), inner = _vessel.RimRadius;
        float toRim = MathF.Sqrt(MathF.Max(0, ahead * ahead + inner * inner - end.WithY(0).LengthSquared())) - ahead;
        return toRim <= 0 ? 0 : Maths.Atan2(_vessel.Rim + Clearance - end.Y, MathF.Max(toRim, 1.5f));
    }
}
