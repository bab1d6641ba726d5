using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG025;

/// <summary>The foods of the variants, from whole to minced.</summary>
static class Minced
{
    const string Stages = "Stages";
    const float BoardTop = 1;
    const int LastStage = 6, Chops = 60;

    /// <summary>By stage, the number of bits and their size.</summary>
    static readonly (int Count, float Size)[] Fineness = [(0, 0), (0, 0), (48, 2.3f), (78, 1.8f), (120, 1.4f), (156, 1.2f), (198, 1.02f)];

    static readonly Color Chocolate = Liquids.Chocolate.Color;

    static readonly Color[] Aromatics = [PaleLeaf, Leaf, PaleLeaf.Lighter(0.6f), DarkLeaf.Lighter(0.2f), Tomato, Leaf.Lighter(0.4f)];
    static readonly Color[] Pickles = [Pea, PaleLeaf, DarkLeaf, Leaf];
    static readonly Color[] Shavings = [Chocolate, Chocolate.Lighter(0.15f), Chocolate.Darker(0.25f)];

    public static SceneObject[] Templates() =>
    [
        SceneObject.Template(() => Build("Aromatics", AromaticsAt, eRES_EFF_PT.PT_powder_20_01, Leaf, LeekShape, RedChilliShape, GarlicShape)),
        SceneObject.Template(() => Build("Pickles", PicklesAt, eRES_EFF_PT.PT_powder_20_06, Pea, GherkinsShape)),
        SceneObject.Template(() => Build("Chocolate", ChocolateAt, eRES_EFF_PT.PT_powder_20_05, Chocolate, BarShape)),
    ];

    static SceneObject Build(string name, Func<int, Shape> stageAt, eRES_EFF_PT chips, Color chipsColor, params Func<Shape>[] pieces)
    {
        var root = new SceneObject(name) { LocalPosition = new(0, BoardTop, 0) }.AsMover();
        Mesh[] meshes = [.. Enumerable.Range(0, LastStage + 1).Select(stage => Meshes.Of(stage, stageAt))];
        return root.Add(new scr025_Food
        {
            RES_MODEL = SceneObject.Template(() => Heap(meshes)),
            ANIM_NAME = [Stages],
            ANIM_FRAME_MAX = LastStage,
            CHOP_MAX = Chops,
            ChipsKind = chips,
            ChipsColor = chipsColor,
            RES_PIECE = [.. pieces.Select(piece => SceneObject.Template(() =>
                new SceneObject("Piece") { LocalPosition = new(0, BoardTop, 0) }.AsMover().Showing(Meshes.Of(piece), Materials.Wet)))],
        }).Object;
    }

    static SceneObject Heap(Mesh[] meshes)
    {
        var heap = new SceneObject("Heap").AsMover();
        heap.Showing(meshes[0], Materials.Wet);
        var keys = meshes.Select((mesh, stage) => (CurveKey<Mesh?>)(stage, mesh)).ToArray();
        return heap.Animate(Clip.Once(Stages, LastStage).Set("", Animated.Mesh, keys)).Object;
    }

    static Shape AromaticsAt(int stage) => stage switch
    {
        0 => LeekShape().Add(RedChilliShape()).Add(GarlicShape()),
        1 => Sliced(Foods.Leek with { Length = 12, Crown = null }, 9).Move(0, 1.3f, -2)
            .Add(Sliced(Chilli, 8).Move(0, 0.8f, 2.2f)).Add(Foods.Garlic.Slice(0.7f).Heap(7, 2.5f, 0.6f, seed: 3).Move(4, 0.4f, 4)),
        _ => Bits(stage, Aromatics),
    };

    static Shape PicklesAt(int stage) => stage switch
    {
        0 => GherkinsShape(),
        1 => Shape.Many(3, i => Sliced(Gherkin, 7).Turn(0, 12 * (i - 1), 0).Move(0.8f * (i - 1), 1.6f, 3.6f * (i - 1))),
        _ => Bits(stage, Pickles),
    };

    static Shape ChocolateAt(int stage) => stage switch
    {
        0 => BarShape(),
        1 => Shape.Many(15, i => Block().Turn(0, 50 * Shape.Jitter(i) - 25, 12 * Shape.Jitter(i, 1) - 6)
            .Move(2.9f * (i % 5 - 2), 0.1f, 2.9f * (i / 5 - 1))),
        _ => Bits(stage, Shavings),
    };

    /// <summary>A mound of bits in several colours, each finer than at the stage before.</summary>
    static Shape Bits(int stage, Color[] colors)
    {
        var (count, size) = Fineness[stage];
        float radius = 5.6f + 0.1f * stage;
        return Shape.Many(colors.Length, i => Shape.Ball(0.6f * size, 0.4f * size, 0.5f * size, squareness: 4, segments: 5).Paint(colors[i])
                .Heap(count / colors.Length, radius, 2.6f, tumble: 50, seed: 10 * i + stage).Turn(0, 61 * i, 0))
            .Add(Shape.Ball(0.9f * radius, 2.1f, 0.9f * radius, segments: 20).Wobble(0.05f, seed: stage).Paint(colors[0].Darker(0.2f)))
            .Move(0, 0.3f * size, 0);
    }

    /// <summary>A long food that lies along x, cut across and a little fallen apart.</summary>
    static Shape Sliced(Food food, int slices) => Shape.Many(slices, i =>
        food.Piece(i / (float)slices, (i + 1f) / slices).Move(0, 0.35f * (i - slices / 2f), 0).Turn(0, 0, 90)
            .Turn(0, 14 * Shape.Jitter(i) - 7, 0).Move(0, 0, 0.7f * Shape.Jitter(i, 1) - 0.35f));

    static Food Chilli => Foods.Carrot with
    {
        Name = "chilli", Length = 9, Radius = 0.9f, Skin = Tomato, Wrinkles = 0, Crown = null,
        Face = [(0.5f, Butter), (0.9f, Tomato.Lighter(0.2f)), (1, Tomato)],
    };

    static Food Gherkin => Foods.Cucumber with { Name = "gherkin", Length = 10, Radius = 1.7f, Skin = DarkLeaf.Lighter(0.15f) };

    static Shape LeekShape() => Shape.Many(2, i => Foods.Leek.Whole().Scale(0.85f).Turn(0, 0, 90).Turn(0, 5 - 12 * i, 0).Move(0, 1.1f, -2.6f - 2.2f * i));

    static Shape RedChilliShape() => Shape.Many(3, i => Chilli.Whole().Add(Shape.Capsule(new(0, 4.2f, 0), new(0.4f, 5.8f, 0), 0.22f).Paint(DarkLeaf))
        .Turn(0, 0, 90).Turn(0, 20 * i - 12, 0).Move(1.5f * i - 2, 0.9f, 0.6f + 1.8f * i));

    static Shape GarlicShape() => Shape.Many(3, i => Foods.Garlic.Whole().Scale(0.75f).Turn(20, 70 * i, 0).Move(3.4f + 2.6f * (i % 2), 1.5f, 2.2f + 1.7f * i));

    static Shape GherkinsShape() => Shape.Many(3, i => Gherkin.Whole().Turn(0, 0, 90).Turn(0, 12 * (i - 1), 0).Move(0.8f * (i - 1), 1.6f, 3.6f * (i - 1)));

    static Shape BarShape() => Shape.Many(15, i => Block().Move(2.6f * (i % 5 - 2), 0, 2.6f * (i / 5 - 1)))
        .Add(Shape.Box(13, 0.8f, 7.8f, 0.2f).Paint(Chocolate.Darker(0.15f)).Move(0, 0.4f, 0));

    static Shape Block() => Shape.Extrude([(-1.25f, -1.25f, 0.2f), (1.25f, -1.25f, 0.2f), (1.25f, 1.25f, 0.2f), (-1.25f, 1.25f, 0.2f)], 1.6f, 0.4f)
        .Turn(90, 0, 0).Paint(Chocolate).Move(0, 0.8f, 0);
}
