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

    /// <summary>What turns.</summary>
    public const string Cone = "Cone";

    const float DiscRadius = 9.3f;

    /// <summary>The middle of the flamingo's, which stands outside the disc.</summary>
    static readonly Vector3 Body = new(8, 7.2f, -8.2f);

    static readonly Vector3 Head = new(4.9f, 17.3f, -0.2f);

    /// <summary>Where the beak bends and turns dark.</summary>
    static readonly Vector3 Bridge = new(2.2f, 18.3f, 0.6f);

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

    /// <summary>It stands on one leg.</summary>
    static Shape Flamingo() => Shape.Ball(3.7f, 2.9f, 2.8f).Turn(0, 0, 14).Move(Body)
        .Add(Shape.Ball(2, 0.8f, 1.1f).Turn(0, 0, 38).Move(Body + new Vector3(3.2f, 1.4f, 0)))
        .Add(Neck())
        .Add(Shape.Ball(2, 1.85f, 1.9f).Move(Head))
        .Paint(point => Color.Lerp(Feathers.Darker(0.06f), Feathers.Lighter(0.14f), Maths.Clamp01((point.Y - 6) / 12)))
        .Add(Shape.Many(3, i => Shape.Ball(2.7f - 0.4f * i, 1.5f - 0.2f * i, 0.7f).Turn(0, 0, 20)
            .Move(Body + new Vector3(0.9f + 0.35f * i, 0.2f + 0.25f * i, 2.3f + 0.3f * i)).Paint(Rose.Lighter(0.12f + 0.2f * i))))
        .Add(Shape.Capsule(Body, Body.WithY(0.5f), 0.42f).Add(Shape.Cylinder(1.5f, 0.6f, 0.25f).Move(Body.WithY(0))).Paint(Coral))
        .Add(Beak())
        .Add(Creatures.Eye(0, 0, 0, 0.5f).Turn(0, -8, 0).Move(Head + new Vector3(-0.2f, 0.45f, 1.7f)));

    static Shape Neck() => Shape.Sweep(
        [
            Body + new Vector3(-2.2f, 0.6f, 0.4f), Body + new Vector3(-3.2f, 3.2f, 1.4f), Body + new Vector3(-0.8f, 6.2f, 2.6f),
            Body + new Vector3(1.4f, 9.2f, 4.4f), new(7.2f, 18.6f, -2), Head,
        ],
        along => 1.3f - 0.4f * along, steps: 44, segments: 18);

    /// <summary>It holds the mould by its axle.</summary>
    static Shape Beak() => Shape
        .Capsule(Head + new Vector3(-1.2f, 0.1f, 0.4f), Bridge + new Vector3(0.5f, -0.1f, 0), 1.2f, 0.8f).Paint(Enamel)
        .Add(Shape.Sweep([Bridge, new(1, 18.5f, 0.6f), new(0.1f, 17.7f, 0.5f)], along => 0.97f - 0.45f * along).Paint(Iron));

    /// <summary>Its flutes show how the mould turns.</summary>
    static Shape Knob() => Shape.Cylinder(0.4f, 1.4f, 0.1f).Move(0, Opening, 0).Paint(SteelShade)
        .Add(Shape.Cylinder(3.1f, 0.6f, 0.25f, 64).Deform(static point => Preparations.Fluted(point, 7))
            .Move(0, Opening - 0.3f, 0).Paint(Sunshine));
}
