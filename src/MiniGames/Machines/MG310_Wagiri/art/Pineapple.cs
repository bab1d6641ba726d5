using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG310;

/// <summary>
/// A peeled pineapple that lies in the slicer, along x. Its animation is the cut: it is in rings, which fall apart and turn to
/// the player.
/// </summary>
static class Pineapple
{
    public const string Cut = "Cut";

    /// <summary>The share of the cut at which the rings still touch.</summary>
    public const float StillTogether = 0.25f;

    const int Rings = 7;
    const float Radius = 4, Hole = 1.3f, RingWidth = 2.3f, CutSeconds = 0.4f, CutStart = 0.02f;

    static readonly Color Flesh = Color.Hex(0xFFD23F), Core = Color.Hex(0xFFE98A), Wall = Flesh.Darker(0.3f);

    public static SceneObject Build()
    {
        var root = new SceneObject("Pineapple").AsMover();
        var soft = root.AddChild("Soft");
        soft.Add<Jelly>();
        var fruit = soft.AddChild("Fruit", new(0, Radius, 0));
        fruit.Part("Whole", Materials.Wet, Whole);
        var clip = Clip.Once(Cut, CutSeconds).Show("Whole", true, (CutStart, false));
        for (int i = 0; i < Rings; i++)
        {
            float place = i - (Rings - 1) / 2f;
            fruit.AddChild($"Ring {i}", new(RingWidth * place, 0, 0)).Part("Model", Materials.Wet, Ring);
            clip.Show($"Ring {i}", false, (CutStart, true))
                .MoveX($"Ring {i}", 0, (0.12f, 0), (CutSeconds, 0.95f * place, Ease.OutBack))
                .TurnY($"Ring {i}", 0, (0.12f, 0), (CutSeconds, 58, Ease.OutBack));
        }

        // The crown is cut off, and drops behind the slicer.
        fruit.Part("Crown", Materials.Vegetable, Crown).At(RingWidth * Rings / 2, 0, 0);
        clip.Move("Crown", Vector3.Zero, (0.12f, Vector3.Zero), (CutSeconds, new Vector3(7, -6, -4), Ease.InQuad))
            .TurnZ("Crown", 0, (0.12f, 0), (CutSeconds, -120));
        fruit.Animate(clip);
        return root;
    }

    /// <summary>They lie around the plate, up to its rim, the last one in the middle, and wait hidden.</summary>
    public static SceneObject[] Served(SceneObject plate, int count) => [.. Enumerable.Range(1, count).Select(i =>
    {
        float turn = 360f * i / (count - 1);
        var ring = plate.Part("Ring", Materials.Wet, Ring).Scaled(0.72f).Hidden();
        return i == count ? ring.At(0, 1.35f, 0).Turned(0, 0, 90)
            : ring.At(Rotations.Euler(0, turn, 0) * new Vector3(0, 1.8f, 6.7f)).Turned(-8, turn, 90);
    })];

    /// <summary>Around x, with the furrows that the eyes have left.</summary>
    static Shape Ring()
    {
        const float half = RingWidth / 2;
        return Shape.Lathe(36, (Hole, -half, 0.1f, Core), (Radius, -half, 0.25f, Flesh),
                (0.93f * Radius, 0, 0.5f, Flesh.Darker(0.16f)), (Radius, half, 0.25f, Flesh), (Hole, half, 0.1f, Core),
                (Hole, half - 0.2f, 0, Wall), (Hole, 0.2f - half, 0, Wall), (Hole, -half, 0, Core))
            .Paint((point, color) => color.Darker(0.1f * Fibre(point))).Turn(0, 0, 90);

        static float Fibre(Vector3 point) => MathF.Max(0, Maths.Sin(12 * Maths.Atan2(point.Z, point.X)))
            * Maths.InverseLerp(Hole, Radius, point.WithY(0).Length());
    }

    /// <summary>Around x, with the furrows in which the eyes were cut out.</summary>
    static Shape Whole()
    {
        const float half = RingWidth * Rings / 2;
        const int steps = 28;
        var side = Enumerable.Range(0, steps + 1).Select(i => new Corner(Radius, half * (2f * i / steps - 1), 0, Flesh));
        return Shape.Lathe(36, [(Hole, -half, 0, Core), .. side, (Hole, half, 0, Core), (Hole, half - 0.2f, 0, Wall),
                (Hole, 0.2f - half, 0, Wall), (Hole, -half, 0, Core)])
            .Deform(point => point * new Vector3(1 - 0.07f * Furrow(point), 1, 1 - 0.07f * Furrow(point)))
            .Paint((point, color) => color.Darker(0.2f * Furrow(point))).Turn(0, 0, 90);

        // None at the ends, which are cut smooth.
        static float Furrow(Vector3 point) => MathF.Abs(point.Y) > 0.97f * half ? 0
            : MathF.Pow(MathF.Max(0, Maths.Sin(4 * Maths.Atan2(point.Z, point.X) + 60 * point.Y)), 4);
    }

    static Shape Crown() => Shape.Many(16, i => Shape.Ball(0.3f, 3, 0.85f, segments: 8).Deform(point =>
                point with { X = point.X + 0.11f * (point.Y + 2.6f) * (point.Y + 2.6f) })
            .Paint(Color.Lerp(DarkLeaf, Pea, Shape.Jitter(i))).Move(0.5f, 2, 0).Scale(1 - 0.03f * i).Turn(0, 137.5f * i, 0))
        .Turn(0, 0, -90);
}
