using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG326;

/// <summary>A stand with a disc for the rope, and the mould that hangs from it and turns.</summary>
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

    static readonly Vector3 Post = new(6, 0, -6);

    public static SceneObject BuildStand()
    {
        var root = new SceneObject("Stand").AsMover();
        root.Part("Wood", Materials.Clay, Stand);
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

    static Shape Stand() => Shape.Cylinder(DiscRadius, Floor, 0.4f).Paint(Sky)
        .Add(Shape.Cylinder(1.4f, 1.2f, 0.4f).Move(0, 0.7f, 0).Move(Post).Paint(Coral))
        .Add(Shape.Sweep([Post + new Vector3(0, 0.6f, 0), Post + new Vector3(0.4f, 9, -0.4f), Post + new Vector3(-0.4f, 15, 0.4f),
            new(3.2f, 18.2f, -3.2f), new(0, 18.4f, 0)], 0.75f).Paint(Coral))
        .Add(Shape.Ball(1.1f).Move(0, 18.3f, 0).Paint(Coral));

    /// <summary>Its flutes show how the mould turns.</summary>
    static Shape Knob() => Shape.Cylinder(0.4f, 1.4f, 0.1f).Move(0, Opening, 0).Paint(SteelShade)
        .Add(Shape.Cylinder(3.4f, 1.1f, 0.4f, 64).Deform(static point => Preparations.Fluted(point, 7))
            .Move(0, Opening - 0.3f, 0).Paint(Sunshine));
}
