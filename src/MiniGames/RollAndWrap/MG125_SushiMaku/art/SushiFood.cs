using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG125;

/// <summary>What goes into the rolls, and the rolls.</summary>
static class SushiFood
{
    const float Width = 18, Depth = 15, FillingLength = 15.5f;
    const float RollRadius = 2, PieceLength = 2.85f, RowSpacing = 6, ServedSize = 1.3f, HopSeconds = 0.36f, CutSeconds = 0.8f;
    const int Pieces = 6;

    static readonly Vector2 RiceSize = new(16.6f, 12.2f);
    static readonly Layer Sheet = Foods.Seaweed with { Width = Width, Depth = Depth, Rim = Foods.Seaweed.Top.Lighter(0.13f) };

    static readonly Material Pressed = new("Pressed seaweed")
        { Gloss = 0.25f, MottleColor = Sheet.Top.Darker(0.22f), MottleShare = 0.45f, MottleFrequency = 6, MottleFlows = true };

    static readonly RiceBed Bed = new(4.4f, PasteGround.Rectangle(RiceSize.X, RiceSize.Y), 3.6f, 0.95f)
        { Softness = 0.3f, IsSeasoned = true };

    /// <summary>By roll, as they are in the dish.</summary>
    static readonly Func<Shape>[] Fillings = [Tuna, Cucumber];

    static readonly Func<Shape>[] Cores = [TunaCore, CucumberCore];

    public static SceneObject Seaweed() => Sheet.Build(new SceneObject("Seaweed").AsMover(), "Sheet", Pressed).Parent!;

    /// <summary>It is spread on the seaweed.</summary>
    public static SceneObject Portion()
    {
        var root = new SceneObject("Rice").AsMover();
        SushiRice.Build(root, Bed).Object.At(0, 0.2f, 0)
            .Add(new BoxCollider { Center = new(0, 0.8f, 0), Size = new(RiceSize.X, 2, RiceSize.Y), IsTrigger = true });
        return root;
    }

    public static SceneObject Filling(int roll)
    {
        var root = new SceneObject("Filling").AsMover();
        root.Part("Strip", Materials.Wet, Meshes.Of(("sushi strip", roll), static it => Fillings[it.roll]()));

        // The two strips for a roll are all the same to the player, so that their touch areas may overlap.
        root.Add(new BoxCollider { Center = new(0, 0.6f, 0), Size = new(FillingLength + 1, 3, 3.6f), IsTrigger = true });
        return root;
    }

    public static SceneObject Recipe(int roll)
    {
        var root = new SceneObject("Sushi").AsMover();
        var whole = root.AddChild("Roll", new(0, 0, SushiMat.FoldLine)).Hidden();
        var cut = Clip.Once(MG125_SushiMaku_RecipeData.Cut, CutSeconds);
        for (int i = 0; i < Pieces; i++)
        {
            var mesh = Meshes.Of(("maki", roll), static it => Piece(Cores[it.roll]()));
            var piece = whole.Part($"Piece {i}", Materials.Wet, mesh);
            var place = new Vector3(PieceLength * ((Pieces - 1) / 2f - i), RollRadius, 0);
            piece.At(place).Turned(0, 0, 90).AsMover();
            FallOver(cut, piece.Name, i, place);
        }

        whole.Animate(Clip.Once("Wait"), cut);
        return root.Add(new MG125_SushiMaku_RecipeData
        {
            Sheet = Supple.Make(root.AddChild("Sheet"), SushiMat.Fold),
            Roll = whole,
        }).Object;
    }

    /// <summary>It stands beside the mat, for the rolls that are done.</summary>
    public static FinishedRow FinishedPlate(SceneObject parent)
    {
        var plate = parent.AddChild("Finished roll", new(20, 0.15f, -1.6f));
        Ware.Oblong(Rose).Build(plate, "Plate").Scaled(0.54f, 0.58f, 0.88f);
        return plate.Add(new FinishedRow { Size = 0.46f, Places = [new(0, 0.3f, -2.9f), new(0, 0.3f, 2.5f)] });
    }

    public static SceneObject Paddle(SceneObject parent)
    {
        var root = parent.AddChild("Paddle").AsMover().Add<ReachingHand>().Object;
        var model = Tool_Common.Load(eRES_TOOL_COMMON.tool_syamoji_00)!.Copy(root).At(0, 0.6f, 0).Turned(0, -35, 0).Scaled(0.8f);
        PlayerHand.Gripping(model, Tools.RicePaddle);
        return root;
    }

    /// <summary>The place on the rice that is nearest to a point.</summary>
    public static Vector3 Clamped(SceneObject rice, Vector3 point)
    {
        var half = RiceSize / 2;
        var place = rice.PointFromWorld(point);
        return rice.PointToWorld(new(Math.Clamp(place.X, -half.X, half.X), place.Y, Math.Clamp(place.Z, -half.Y, half.Y)));
    }

    static Shape Tuna() => Shape.Box(FillingLength, 1.25f, 1.3f, 0.3f).Paint(Preparations.TunaRed)
        .Add(Shape.Many(9, i => Shape.Box(0.16f, 0.1f, 1.2f).Turn(0, 32, 0).Move(1.6f * i - 6.4f, 0.62f, 0))
            .Paint(Preparations.TunaRed.Lighter(0.5f))).Move(0, 0.62f, 0);

    /// <summary>A wedge of it, with its skin below.</summary>
    static Shape Cucumber() => Shape.Box(FillingLength, 1.25f, 1.3f, 0.3f)
        .Paint(static point => point.Z > 0.3f ? DarkLeaf : PaleLeaf.Lighter(0.2f))
        .Add(Shape.Many(13, static i => Bit(Cream, 0.24f, 0.08f, 0.13f).Move(1.1f * i - 6.6f, 0.62f, -0.3f))).Move(0, 0.62f, 0);

    /// <summary>A slice of a roll, around its middle. Its faces show rice and filling.</summary>
    static Shape Piece(Shape core) => Upright(RollRadius, PieceLength).Paint(Garnish.Seaweed.Lighter(0.08f))
        .Add(Upright(RollRadius - 0.24f, PieceLength + 0.06f).Paint(Cream.Darker(0.08f)))
        .Add(Shape.Many(2, side => Shape.Many(26, static i => Bit(Cream.Lighter(0.6f * Shape.Jitter(i)), 0.34f, 0.1f, 0.17f)
            .Turn(0, 360 * Shape.Jitter(i, 2), 0).Move(Shape.Spread(i, 26, 1.65f).WithY(PieceLength / 2 + 0.05f)))
            .Turn(180 * side, 0, 0)))
        .Add(core);

    /// <summary>Both strips side by side, marbled.</summary>
    static Shape TunaCore() => Shape.Many(2, static i => Shape.Box(1.3f, PieceLength + 0.5f, 1.6f, 0.3f)
        .Paint(Preparations.TunaRed.Lighter(0.06f))
        .Add(Shape.Box(0.09f, PieceLength + 0.54f, 1.2f, 0.04f).Turn(0, 24, 0).Paint(Preparations.TunaRed.Lighter(0.4f)))
        .Move(1.32f * i - 0.66f, 0, 0));

    /// <summary>Both strips side by side, with their skin at one edge and seeds at the other.</summary>
    static Shape CucumberCore() => Shape.Many(2, static i => Shape.Box(1.3f, PieceLength + 0.5f, 1.6f, 0.3f)
        .Paint(Color.Lerp(Leaf, PaleLeaf, 0.6f))
        .Add(Shape.Box(1.3f, PieceLength + 0.54f, 0.4f, 0.15f).Paint(DarkLeaf).Move(0, 0, 0.62f))
        .Add(Shape.Many(2, static seed => Shape.Ball(0.14f, PieceLength / 2 + 0.42f, 0.26f, segments: 8).Paint(Cream)
            .Move(0.5f * seed - 0.25f, 0, -0.3f)))
        .Move(1.32f * i - 0.66f, 0, 0));

    static Shape Upright(float radius, float length) => Shape.Cylinder(radius, length, 0.12f, 32).Move(0, -length / 2, 0);

    /// <summary>Each piece hops out of the roll and lands on its back, in one of two rows.</summary>
    static void FallOver(Clip cut, string name, int number, Vector3 from)
    {
        var to = new Vector3(RowSpacing * (1 - number % 3), ServedSize * PieceLength / 2,
            RowSpacing * (number / 3 - 0.5f) + 1.6f);
        cut.Computed((pose, time) =>
        {
            float share = Maths.SmoothStep(0, HopSeconds, time - 0.04f * number);
            float landed = Maths.InverseLerp(HopSeconds, HopSeconds + 0.2f, time - 0.04f * number);
            pose.Move(name, (to - from) * share + new Vector3(0, 5 * Maths.Sin(180 * share), 0));
            pose.Turn(name, 0, 0, -90 * share);
            pose.Scale(name, new(float.Lerp(1, ServedSize, share)));
            pose.Squash(name, 1 - 0.2f * Maths.Sin(180 * landed));
        });
    }
}
