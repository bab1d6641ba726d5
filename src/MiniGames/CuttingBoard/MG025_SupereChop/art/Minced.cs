using static Kelu.Art.Palette;
using static Kelu.Game.eRES_EFF_PT;
using static Kelu.MiniGames.MG025.Ingredients;

namespace Kelu.MiniGames.MG025;

/// <summary>The foods of the variants, from whole to minced.</summary>
static class Minced
{
    const string Stages = "Stages";
    const float BoardTop = 1;
    const int LastStage = 6, Chops = 60;

    /// <summary>From the third stage on, the number of bits and their size.</summary>
    static readonly (int Count, float Size)[] Fineness = [(48, 2.3f), (78, 1.8f), (120, 1.4f), (156, 1.2f), (198, 1.02f)];

    /// <summary>White and green leek, garlic, and as much chilli as there was.</summary>
    static readonly Color[] Aromatics =
        [PaleLeaf.Lighter(0.6f), Tomato, EggCream, Leaf.Lighter(0.2f), Tomato.Lighter(0.12f), PaleLeaf];

    static readonly Color[] Pickles = [Pea, PaleLeaf, DarkLeaf, Leaf];
    static readonly Color[] Shavings = [Chocolate, Chocolate.Lighter(0.15f), Chocolate.Darker(0.25f)];

    public static SceneObject[] Templates() =>
    [
        SceneObject.Template(() => Build(AromaticsAt, PT_powder_20_01, Leaf, Leeks, Chillies, GarlicBulbs)),
        SceneObject.Template(() => Build(PicklesAt, PT_powder_20_06, Pea, Gherkins)),
        SceneObject.Template(() => Build(ChocolateAt, PT_powder_20_05, Chocolate, ChocolateBar)),
    ];

    static SceneObject Build(Func<int, Shape> stageAt, eRES_EFF_PT chips, Color chipsColor, params Func<Shape>[] pieces)
    {
        Mesh[] stages = [.. Enumerable.Range(0, LastStage + 1).Select(stage => Meshes.Of(stage, stageAt))];
        return OnBoard("Food").Add(new scr025_Food
        {
            RES_MODEL = SceneObject.Template(() => Heap(stages)),
            ANIM_NAME = [Stages],
            ANIM_FRAME_MAX = LastStage,
            CHOP_MAX = Chops,
            ChipsKind = chips,
            ChipsColor = chipsColor,
            RES_PIECE = [.. pieces.Select(Piece)],
        }).Object;
    }

    static SceneObject Piece(Func<Shape> shape) =>
        SceneObject.Template(() => OnBoard("Piece").Showing(Meshes.Of(shape), Materials.Wet));

    static SceneObject OnBoard(string name) => new SceneObject(name).At(0, BoardTop, 0).AsMover();

    static SceneObject Heap(Mesh[] stages)
    {
        var heap = new SceneObject("Heap").AsMover().Showing(stages[0], Materials.Wet);
        CurveKey<Mesh?>[] looks = [.. stages.Select((mesh, stage) => (CurveKey<Mesh?>)(stage, mesh))];
        return heap.Animate(Clip.Once(Stages, LastStage).Set("", Animated.Mesh, looks)).Object;
    }

    static Shape AromaticsAt(int stage) => stage switch
    {
        0 => Leeks().Add(Chillies()).Add(GarlicBulbs()),
        1 => Leeks(Sliced(White, 9).Add(Sliced(Green, 3).Move(-10.8f, 0, 0))).Add(Chillies(Sliced(Chilli, 7)))
            .Add(Foods.Garlic.Slice(0.7f).Heap(9, 2.8f, 0.6f, seed: 3).Move(4.6f, 0.4f, 4).Turn(0, Across, 0)),
        _ => Bits(stage, Aromatics),
    };

    static Shape PicklesAt(int stage) => stage switch
    {
        0 => Gherkins(),
        1 => SideBySide(Sliced(Gherkin, 7)),
        _ => Bits(stage, Pickles),
    };

    static Shape ChocolateAt(int stage) => stage switch
    {
        0 => ChocolateBar(),
        1 => Shape.Many(15, i => ChocolateBlock().Turn(0, 50 * Shape.Jitter(i) - 25, 12 * Shape.Jitter(i, 1) - 6)
            .Move(2.9f * (i % 5 - 2), 0.1f, 2.9f * (i / 5 - 1))),
        _ => Bits(stage, Shavings),
    };

    /// <summary>A mound of bits in several colours, each finer than at the stage before.</summary>
    static Shape Bits(int stage, Color[] colors)
    {
        var (count, size) = Fineness[stage - 2];
        float radius = 5.6f + 0.1f * stage;
        var core = Shape.Ball(0.9f * radius, 2.1f, 0.9f * radius, segments: 20).Wobble(0.05f, seed: stage);
        return Shape.Many(colors.Length, OfOneColor).Add(core.Paint(colors[0].Darker(0.2f))).Move(0, 0.3f * size, 0);

        Shape OfOneColor(int i) => Shape.Ball(0.6f * size, 0.4f * size, 0.5f * size, squareness: 4, segments: 5).Paint(colors[i])
            .Heap(count / colors.Length, radius, 2.6f, tumble: 50, seed: 10 * i + stage).Turn(0, 61 * i, 0);
    }

    /// <summary>A long food that lies along x, cut across and a little fallen apart.</summary>
    static Shape Sliced(Food food, int slices) => Shape.Many(slices, i =>
        food.Piece(i / (float)slices, (i + 1f) / slices).Move(0, 0.35f * (i - slices / 2f), 0).Turn(0, 0, 90)
            .Turn(0, 14 * Shape.Jitter(i) - 7, 0).Move(0, 0, 0.7f * Shape.Jitter(i, 1) - 0.35f));
}
