using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>What bottles and cans are opened with.</summary>
sealed class OpenerTemplates : IContent
{
    public void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_toothpick_00, root => root.Part("Pick", Materials.Clay, Toothpick));
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_kankiri_00, CanOpener);
    }

    /// <summary>Upright on its tip, 11 long, with the two grooves at its blunt end.</summary>
    static Shape Toothpick() => Shape.Lathe(12,
        (0, 0, 0, Wood.Lighter(0.25f)), (0.42f, 2.6f), (0.46f, 9.2f), (0.34f, 9.4f, 0, Grain), (0.46f, 9.6f, 0, Wood),
        (0.46f, 10, 0, Wood), (0.34f, 10.2f, 0, Grain), (0.46f, 10.4f, 0, Wood), (0.4f, 11, 0.15f), (0, 11));

    /// <summary>Sits on the rim of a can at its origin. The grips point towards −x, and the crank turns on top.</summary>
    static void CanOpener(SceneObject root)
    {
        var group = root.AddChild("Group");
        var tool = group.AddChild("Tool");
        tool.Part("Grips", Materials.Enamel, () => Shape.Box(3.2f, 1.5f, 3.2f, 0.5f).Paint(SteelShade).Move(-0.7f, 0.9f, 0)
            .Add(Shape.Cylinder(1.1f, 0.5f, 0.12f).Turn(0, 0, 90).Paint(Iron).Move(-0.6f, -0.9f, 0))
            .Add(Grip(1).Add(Grip(-1)).Paint(Coral)));
        tool.Part("Crank", Materials.Enamel, () => Shape.Cylinder(0.9f, 1, 0.2f).Paint(Iron)
                .Add(Shape.Capsule(new(0, 1, -0.6f), new(0, 1, 3.4f), 0.55f).Paint(Steel))
                .Add(Shape.Cylinder(0.95f, 1.9f, 0.6f).Paint(Sunshine).Move(0, 1.2f, 3.4f)))
            .At(-0.5f, 1.6f, 0);
        tool.Animate(Clip.Once(tool_kankiri_00.TurnState, 0.36f).TurnY("Crank", 0, (0.18f, 180), (0.36f, 360)));
        var line = group.AddChild("Line", new(-0.5f, 3, 0));
        line.Add(new BoxCollider { Center = new(-2.4f, -0.6f, 0), Size = new(11, 3, 10), IsTrigger = true });
        root.Add(new tool_kankiri_00 { OBJ_GROUP = group, OBJ_TOOL = tool, OBJ_LOCATER = [line] });
    }

    static Shape Grip(float side) => Shape.Sweep(
        [new(-2, 0.9f, 0.6f * side), new(-4, 1, 1.1f * side), new(-9.5f, 1.3f, 1.7f * side)], along => 0.55f + 0.3f * along);
}
