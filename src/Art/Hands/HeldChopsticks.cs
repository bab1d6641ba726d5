namespace Kelu.Art;

/// <summary>
/// A hand with cooking chopsticks: it waits beside the vessel, dips in where the player stirs, and stands the sticks up to
/// clear the rim.
/// </summary>
public sealed class HeldChopsticks : Component
{
    const float Length = 19.4f, GripAt = 18.4f, Yaw = -58, LeastPitch = 27;

    /// <summary>Shares of the remaining way in a second.</summary>
    const float Dipping = 37, Leaving = 6.7f;

    Hollow _vessel = null!;
    SceneObject _sticks = null!, _grip = null!, _hand = null!;

    /// <summary>Where the tips stir, in the world; null while they wait.</summary>
    public Vector3? Tips { get; set; }

    static Vector3 TowardsHand => new(Maths.Sin(Yaw), 0, Maths.Cos(Yaw));

    Vector3 RestPlace => new(-2.5f, _vessel.Rim + 2, 6.5f);

    /// <param name="parent">Stands at the middle of the vessel's base.</param>
    public static HeldChopsticks Build(SceneObject parent, Hollow vessel)
    {
        var root = parent.AddChild("Chopsticks").AsMover();
        var sticks = root.Part("Sticks", Materials.Enamel, Sticks);
        var held = root.Add(new HeldChopsticks
        {
            _vessel = vessel,
            _sticks = sticks,
            _grip = sticks.AddChild("Grip", new(0, 0, GripAt)),
            _hand = PlayerHand.Right(root, HandPose.Grip).Object.Scaled(0.8f).WithoutShadow(),
        });
        root.At(held.RestPlace);
        return held;
    }

    protected override void OnLateUpdate()
    {
        var goal = Tips is { } tips ? Object.Parent!.PointFromWorld(tips).WithY(_vessel.Floor + 0.2f) : RestPlace;
        float share = 1 - MathF.Exp(-Time.Delta * (Tips == null ? Leaving : Dipping));
        var place = Vector3.Lerp(Object.LocalPosition, goal, share);

        // Outside the floor the tips go over the rim, not through the wall.
        float outside = Maths.InverseLerp(_vessel.FloorRadius - 1, _vessel.RimRadius, place.WithY(0).Length());
        Object.LocalPosition = place.WithY(Math.Max(place.Y, outside * _vessel.Rim));

        float pitch = PitchAt(Object.LocalPosition);
        // Steep ones would hide each other.
        _sticks.Turned(-pitch, Yaw, -2 * (pitch - LeastPitch));
        _hand.Turned(-0.45f * pitch, Yaw + 30, 0).Position = _grip.Position;
    }

    static Shape Sticks() => Shape.Capsule(new(0.6f, 0, 0), new(0.56f, 0, 5), 0.2f, 0.28f).Paint(Palette.Wood)
        .Add(Shape.Capsule(new(0.56f, 0, 4.8f), new(0.42f, 0, Length), 0.3f, 0.44f).Paint(Palette.Mint)).AndMirrored();

    float PitchAt(Vector3 tips)
    {
        float ahead = Vector3.Dot(tips, TowardsHand);
        float inner = _vessel.RimRadius - 0.4f;
        float toRim = MathF.Sqrt(Math.Max(0, ahead * ahead + inner * inner - tips.WithY(0).LengthSquared())) - ahead;
        return Math.Max(LeastPitch, Maths.Atan2(_vessel.Rim + 0.4f - tips.Y, Math.Max(toRim, 1.5f)));
    }
}
