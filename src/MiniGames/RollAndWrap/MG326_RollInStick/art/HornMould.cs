using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG326;

/// <summary>A flamingo behind a disc for the rope. The mould hangs from its beak and turns.</summary>
static class HornMould
{
    /// <summary>The name of the animation that turns the mould, while as much rope is wound around it.</summary>
    public const string Roll = "Roll";

    /// <summary>The horns of the oven and the dish, made larger.</summary>
    public const float Size = 1.5f;

    /// <summary>The height of the mould's open end, which is its upper one.</summary>
    public const float Opening = 17;

    /// <summary>Of the disc.</summary>
    public const float Floor = 1;

    const string Cone = "Cone";
    const float DiscRadius = 9.3f;

    /// <summary>Where the flamingo sits, outside the disc.</summary>
    static readonly Vector3 Seat = new(8.6f, 0, -8.4f);

    static readonly Vector3 Head = new(4.9f, 17.3f, -0.2f);

    static Color Feathers => Color.Lerp(Rose, Coral, 0.45f);

    public static SceneObject BuildStand()
    {
        var root = new SceneObject("Stand").AsMover();
        root.Part("Disc", Materials.Enamel, Disc);
        root.Part("Flamingo", Materials.Clay, Flamingo);
        return root.Add<MG326_RollTool>().Object;
    }

    public static void Build(SceneObject root)
    {
        root.AsMover();
        var cone = root.AddChild(Cone).AsMover();
        cone.Part("Metal", Materials.Steel, static () =>
            Bakery.HornMould().Scale(Size).Turn(180, 0, 0).Move(0, Opening, 0));
        cone.Part("Knob", Materials.Wet, Knob);
        root.Add(new BoxCollider
        {
            Center = new(0, (Floor + Opening) / 2, 0), Size = new(5.2f, Opening - Floor, 5.2f), IsTrigger = true,
        });
        root.Animate(Clip.Once(Roll, 1).Computed(static (pose, time) => pose.Turn(Cone, 0, WindingRope.TurnAt(time), 0)));
    }

    static Shape Disc() => Shape.Cylinder(DiscRadius, Floor, 0.4f).Paint(Sky)
        .Add(Shape.Ball(0.42f, 0.1f, 0.42f, segments: 10).Paint(Enamel).Move(0, Floor, DiscRadius - 0.9f).Around(20));

    static Shape Flamingo() => Shape.Ball(3.1f, 2.9f, 3.8f, squareness: 2.3f).Move(Seat + new Vector3(0, 3, 0))
        .Add(Shape.Sweep([Seat + new Vector3(0.4f, 4, 1.6f), Seat + new Vector3(1.8f, 8.4f, 2.4f),
            Seat + new Vector3(0.2f, 13, 2.6f), new(9.2f, 16.4f, -4.2f), new(7.4f, 18.5f, -2.2f), Head], along => 1.25f - 0.35f * along))
        .Add(Shape.Ball(2.15f, 1.95f, 2).Move(Head))
        .Paint(point => Color.Lerp(Feathers.Darker(0.1f), Feathers.Lighter(0.12f), Maths.Clamp01(point.Y / 16)))
        .Add(Shape.Ball(1, 1.9f, 2.7f).Turn(-24, -18, 0).Move(Seat + new Vector3(2.5f, 3.6f, 0.9f)).Paint(Rose.Lighter(0.35f)))
        .Add(Beak())
        .Add(Creatures.Eye(0, 0, 0, 0.5f).Turn(0, -8, 0).Move(Head + new Vector3(-0.2f, 0.5f, 1.85f)));

    /// <summary>It holds the mould by its axle.</summary>
    static Shape Beak() => Shape.Sweep([Head + new Vector3(-1.2f, 0.2f, 0.4f), new(1.9f, 18.7f, 0.7f), new(0.2f, 17.9f, 0.5f)],
            along => 1.25f - 0.6f * along)
        .Paint(static point => point.X < 1.5f ? Iron : Enamel);

    /// <summary>Its flutes show how the mould turns.</summary>
    static Shape Knob() => Shape.Cylinder(0.4f, 1.4f, 0.1f).Move(0, Opening, 0).Paint(SteelShade)
        .Add(Shape.Cylinder(3.4f, 1.1f, 0.4f, 64).Deform(static point => Preparations.Fluted(point, 7))
            .Move(0, Opening - 0.3f, 0).Paint(Sunshine));
}
