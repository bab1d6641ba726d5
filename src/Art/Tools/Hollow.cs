namespace Kelu.Art;

/// <summary>The inside of a round vessel: how high and how wide its floor and its rim are.</summary>
public sealed record Hollow(float Floor, float FloorRadius, float Rim, float RimRadius) : IShared
{
    const int WallBoxes = 12;

    // Thick enough that falling food cannot pass through in one physics step.
    const float Thickness = 1.5f;

    /// <summary>The wall bellies out like a bowl's instead of running straight.</summary>
    public bool IsRounded { get; init; }

    /// <summary>How thick the rim is.</summary>
    public float Wall { get; init; } = 0.8f;

    /// <summary>For a tin with corners, how many times as long it is, along x, as wide; 0 for a round vessel.</summary>
    public float Length { get; init; }

    /// <summary>How much it takes, in cubic units.</summary>
    public float Room => MathF.PI * (Rim - Floor) * MathF.Pow((RadiusAt(0.5f) + RimRadius) / 2, 2);

    /// <summary>The height of the surface when the vessel is filled to a share from 0 to 1.</summary>
    public float HeightAt(float fill) => float.Lerp(Floor, Rim, fill);

    public float RadiusAt(float fill) => float.Lerp(FloorRadius, RimRadius, IsRounded ? 1 - MathF.Pow(1 - fill, 3) : fill);

    /// <summary>Pushes a point of a round vessel to where it is in this one.</summary>
    public Vector3 Shaped(Vector3 point) => Length == 0 ? point : Shape.Squared(point) * new Vector3(Length, 1, 1);

    /// <summary>A child of the model with colliders for floor and wall.</summary>
    public SceneObject AddColliders(SceneObject model)
    {
        var group = AddWall(model);
        group.Add(new CylinderCollider
        {
            Radius = FloorRadius + 1,
            Height = Thickness,
            Center = new(0, Floor - Thickness / 2, 0),
        });
        return group;
    }

    /// <summary>A child of the model with colliders for the wall alone.</summary>
    public SceneObject AddWall(SceneObject model)
    {
        var group = model.AddChild("Colliders");
        float[] levels = IsRounded ? [0, 0.35f, 1] : [0, 1];
        for (var i = 1; i < levels.Length; i++)
        {
            AddRing(group, new(RadiusAt(levels[i - 1]), HeightAt(levels[i - 1])), new(RadiusAt(levels[i]), HeightAt(levels[i])));
        }

        return group;
    }

    /// <summary>A child of the model with an invisible fence that stands on the rim.</summary>
    public SceneObject AddFence(SceneObject model)
    {
        var group = model.AddChild("Fence");
        AddRing(group, new(RimRadius, Floor), new(RimRadius, Rim + 30));
        return group;
    }

    /// <summary>Boxes whose inner faces run between two circles, each given as (radius, height).</summary>
    static void AddRing(SceneObject group, Vector2 foot, Vector2 top)
    {
        var (middle, slope) = ((foot + top) / 2, top - foot);
        var size = new Vector3(2 * top.X * MathF.Tan(MathF.PI / WallBoxes), slope.Length(), Thickness);
        for (var i = 0; i < WallBoxes; i++)
        {
            var turn = i * 360f / WallBoxes;
            group.AddChild("Wall", Rotations.Euler(0, turn, 0) * new Vector3(0, middle.Y, middle.X))
                .Turned(Maths.Atan2(slope.X, slope.Y), turn, 0)
                .Add(new BoxCollider { Size = size, Center = new(0, 0, Thickness / 2) });
        }
    }
}
