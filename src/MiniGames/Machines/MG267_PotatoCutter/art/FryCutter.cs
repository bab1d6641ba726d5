using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG267;

/// <summary>
/// The machine: a lever drives a plate, which squeezes the potato against a grid of blades. The potato rides on the plate.
/// It pushes along −x, away from the lever.
/// </summary>
sealed class FryCutter : Component
{
    /// <summary>The height of the potato's axis.</summary>
    public const float Axis = 9.6f;

    /// <summary>The middle of a potato that waits in the machine.</summary>
    public const float PotatoAt = -1.8f;

    const float GridAt = -10.6f, PlateAt = 5, Travel = 13, Gap = 2.2f, Opening = 10.6f;
    const float LeverAngle = 112, ReturnSpeed = 7;

    /// <summary>How far the plate has come, from 0 to 1.</summary>
    static readonly Animated<float> Pressing = Animated.Of<FryCutter, float>(it => it._press, (it, value) => it._press = value);

    static readonly Vector3 Axle = new(10.4f, 14.8f, 0);

    // Up to 0.135 s shows while the player pumps, 0.167 s in a weak press, and 0.233 s cuts.
    static readonly Clip[] Clips =
    [
        Clip.Once(tool_p_cutter_00_00.strAnimName[0], 0.1f),
        Clip.Once(tool_p_cutter_00_00.strAnimName[1], 0.45f, Ease.Linear)
            .Set("", Pressing, 0, (0.135f, 0.36f), (0.167f, 0.45f), (0.233f, 1), (0.34f, 1), 0),
        Clip.Once(tool_p_cutter_00_00.strAnimName[2], 0.2f, Ease.Linear).Set("", Pressing, 0, (0.1f, 0.85f), 0.85f),
    ];

    SceneObject _plate = null!, _lever = null!, _seat = null!;
    float _press, _shown;

    public static void Build(SceneObject root)
    {
        var body = root.AddChild("Machine");
        body.Part("Frame", Materials.Enamel, Frame);
        body.Part("Blades", Materials.Enamel, Blades);
        var plate = body.Part("Plate", Materials.Enamel, Plate).At(PlateAt, Axis, 0).AsMover();
        var lever = body.Part("Lever", Materials.Enamel, Lever).At(Axle).AsMover();
        var seat = plate.AddChild("Seat");
        body.Add(new FryCutter { _plate = plate, _lever = lever, _seat = seat });
        body.Animate(Clips);
        root.Add(new tool_p_cutter_00_00
        {
            OBJ_LOCATER =
            [
                body.AddChild("Potato", new(PotatoAt, Axis, 0)), body.AddChild("Outlet", new(GridAt - 5, Axis, 0)), seat,
            ],
        });
    }

    /// <summary>The plate follows a push at once, and springs back on its own.</summary>
    protected override void OnLateUpdate()
    {
        _shown = Math.Max(_press, _shown - ReturnSpeed * Time.Delta);
        float place = PlateAt - Travel * _shown;
        _plate.LocalPosition = _plate.LocalPosition.WithX(place);
        // It leads, so that each stroke is seen to move it.
        _lever.LocalAngles = new(0, 0, -LeverAngle * MathF.Pow(_shown, 0.6f));

        float room = Math.Min((place - GridAt) / (PlateAt - GridAt - Gap), 1);
        float bulge = Math.Min(1 / MathF.Sqrt(room), 1.25f);
        _seat.LocalScale = new(room, bulge, bulge);
    }

    static Shape Frame() => Shape.Box(33, 2.2f, 11, 1).Move(2.5f, 1.5f, 0).Paint(Sky)
        .Add(Shape.Cylinder(1.9f, 1.2f, 0.4f, 16).Move(-11, 0, 3.8f).Add(Shape.Cylinder(1.9f, 1.2f, 0.4f, 16).Move(16, 0, 3.8f))
            .Paint(Coral))
        .Add(Shape.Box(2.6f, 14.6f, 2, 0.7f).Move(GridAt, Axis, Opening / 2 + 1)
            .Add(Shape.Box(2.6f, 14.6f, 2, 0.7f).Move(GridAt, Axis, -Opening / 2 - 1))
            .Add(Shape.Box(2.6f, 2, 14.6f, 0.7f).Move(GridAt, Axis + Opening / 2 + 1, 0))
            .Add(Shape.Box(2.6f, 3.6f, 14.6f, 0.7f).Move(GridAt, Axis - Opening / 2 - 1.4f, 0)).Paint(Sky.Lighter(0.3f)))
        .Add(Shape.Box(14, 1, 1.4f, 0.4f).Move(-3, 4.6f, 2.4f).Add(Shape.Box(14, 1, 1.4f, 0.4f).Move(-3, 4.6f, -2.4f))
            .Add(Shape.Box(1.6f, 2.6f, 6, 0.4f).Move(3.4f, 3.2f, 0)).Paint(Steel))
        .Add(Shape.Extrude([(-3.4f, 0), (3.4f, 0), (1.9f, 15.4f, 1.8f), (-1.9f, 15.4f, 1.8f)], 1.3f)
            .Turn(-90, 0, 0).Move(Axle.X, 1.5f, -3).Paint(Sky));

    static Shape Blades() => Shape
        .Many(4, i => Shape.Box(0.9f, Opening, 0.22f, 0.08f).Move(0, 0, 2.1f * (i - 1.5f))
            .Add(Shape.Box(0.9f, 0.22f, Opening, 0.08f).Move(0, 2.1f * (i - 1.5f), 0)))
        .Move(GridAt - 0.4f, Axis, 0).Paint(SteelShade);

    static Shape Plate() => Shape.Box(1.4f, 8.6f, 8.6f, 0.5f).Move(0.7f, 0, 0).Paint(Steel)
        .Add(Shape.Box(17, 1.5f, 2.4f, 0.4f).Move(9.5f, 0, 0).Paint(SteelShade))
        .Add(Shape.Many(9, i => Shape.Box(0.8f, 0.9f, 2.2f, 0.2f).Move(2.6f + 1.75f * i, 1, 0)).Paint(Steel));

    static Shape Lever() => Shape.Cylinder(3.5f, 2, 0.4f, 24).Move(0, -1, 0)
        .Add(Shape.Box(0.9f, 1.6f, 0.9f, 0.25f).Move(3.6f, 0, 0).Around(12)).Turn(90, 0, 0).Paint(SteelShade)
        .Add(Shape.Cylinder(1.5f, 3.6f, 0.5f, 16).Move(0, -1.8f, 0).Turn(90, 0, 0).Paint(Brass))
        .Add(Shape.Capsule(new(0, 0, 1.6f), new(-1.6f, 10, 1.6f), 0.85f, 0.75f).Paint(Steel))
        .Add(Shape.Capsule(new(-1.6f, 9.6f, 1.6f), new(-2.2f, 13.4f, 1.6f), 1.5f, 1.7f).Paint(KnifeGrip));
}
