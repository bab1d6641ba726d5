using static Kelu.Art.Palette;
using static Kelu.MiniGames.MG121.MGMulti_121_Hikiniku_FoodSub;

namespace Kelu.MiniGames.MG121;

/// <summary>The looks of the meat: chunks that queue in the hopper, strands that come out, and the heap in the bowl.</summary>
static class Mince
{
    const int CurlsOnAMound = 15;

    /// <summary>The places through which the chunks sink, from inside the machine to the top of the pile.</summary>
    static readonly Vector3[] Queue =
    [
        new(0, -2.4f, 0), new(0, 0.9f, 0), new(2.4f, 1.5f, 2), new(-2.6f, 1.6f, 1.8f), new(-2.2f, 1.8f, -2.4f),
        new(2.6f, 1.9f, -2), new(-1.2f, 3.7f, 1.2f), new(1.7f, 3.8f, -0.2f),
    ];

    static readonly string[] Chunks = [.. Enumerable.Range(1, Queue.Length - 1).Select(place => $"Chunk {place}")];

    /// <summary>The middle and the radius of each portion's mound in the bowl.</summary>
    static readonly (Vector3 Middle, float Radius)[] Mounds =
    [
        (new(0, 3.6f, -0.8f), 6.2f), (new(1.6f, 6, -3), 4.4f), (new(-3.8f, 6.2f, -0.8f), 4.2f), (new(3.8f, 6.6f, 1.4f), 4.2f),
        (new(-1, 6.9f, 3), 4.3f), (new(1.8f, 8.7f, -1.2f), 4.1f), (new(-1.7f, 9.1f, 1.2f), 3.9f),
        (new(0.6f, 11, 0.4f), 3.4f),
    ];

    static readonly Clip Sink = Clip.Once(MGMulti_121_Hikiniku_Food.SinkState).Computed(PoseChunks);

    static readonly Clip Flow = Clip.Once(FlowState, 1, Ease.Linear)
        .Set("Strands", Animated.Of<Strands, float>(it => it.Growth, (it, value) => it.Growth = value), 0, (GrownAt, 1), 1)
        .Set("Strands", Animated.Of<Strands, float>(it => it.Fall, (it, value) => it.Fall = value), 0, (GrownAt, 0), 1);

    static readonly Clip Plop = Clip.Once("Plop", 0.45f).Squash("Mound", 0.75f, (0.1f, 1.18f), (0.24f, 0.93f), 1);

    public static SceneObject Build(SceneObject parent)
    {
        var food = parent.AddChild("Meat").Hidden();
        var hopper = food.AddChild("Hopper").AsMover();
        var pile = hopper.AddChild(MGMulti_121_Hikiniku_Food.MeatModel);
        for (int i = 0; i < Chunks.Length; i++) pile.Part(Chunks[i], Materials.Vegetable, Meshes.Of(i, seed => Chunk(seed)));
        pile.Animate(Sink);
        return food.Add(new MGMulti_121_Hikiniku_Food
        {
            m_objModel_FoodMain_Oya = hopper,
            m_objModel_FoodSub = SceneObject.Template(Outflow),
            m_objModel_FoodBowl_Array = [.. Enumerable.Range(0, Mounds.Length).Select(i => Portion(food, i))],
        }).Object;
    }

    /// <summary>Lean red with streaks of fat.</summary>
    public static Color Marbled(float fat) => Color.Lerp(MeatRaw, Fat, fat);

    static SceneObject Outflow()
    {
        var portion = new SceneObject("MG121_00_01").AsMover();
        portion.AddChild("Strands", Tools.MincerOutlet).Add<Strands>();
        portion.Animate(Flow);
        return portion.Add<MGMulti_121_Hikiniku_FoodSub>().Object;
    }

    static SceneObject Portion(SceneObject food, int index)
    {
        var portion = food.AddChild($"Portion {index}").Hidden();
        portion.Part("Mound", Materials.Vegetable, Meshes.Of(index, seed => Mound(seed))).At(Mounds[index].Middle).NeverShaded();
        return portion.Animate(Plop).Object;
    }

    /// <summary>A steak in small: red below, a cap of fat on top.</summary>
    static Shape Chunk(int seed) => Shape.Ball(2.5f, 1.9f, 2.2f, squareness: 3.4f, segments: 20).Wobble(0.06f, seed)
        .Paint(point => Marbled(Math.Max(
            Maths.SmoothStep(1.3f, 1.8f, point.Z), 0.4f * Maths.SmoothStep(0.6f, 1, Maths.Sin(130 * point.X + 90 * point.Z)))))
        .Turn(50 * Shape.Jitter(seed) - 25, 100 + 115 * seed, 40 * Shape.Jitter(seed, 1) - 20);

    static void PoseChunks(Posing pose, float ground)
    {
        for (int i = 0; i < Chunks.Length; i++)
        {
            float place = Math.Max(i + 1 - ground * Chunks.Length, 0);
            float tug = Maths.Sin(ground * 360 * 36 + 140 * i);
            pose.Move(Chunks[i], Shape.CurveAt(Queue, place / Chunks.Length) + new Vector3(0, 0.22f * tug, 0));
            pose.Turn(Chunks[i], 4 * tug, 300 * ground, 0);
            pose.Scale(Chunks[i], new(Maths.Lerp(0.3f, 1, place)));
        }
    }

    static Shape Mound(int index)
    {
        float radius = Mounds[index].Radius;
        return Shape.Ball(radius - 0.6f, 1.6f, radius - 0.6f, segments: 10).Paint(MeatRaw.Darker(0.55f))
            .Add(Shape.Many(CurlsOnAMound, i => Curl(i, index, radius)));
    }

    /// <summary>A strand that loops over the mound's surface.</summary>
    static Shape Curl(int index, int seed, float radius)
    {
        var middle = Shape.Spread(index, CurlsOnAMound, radius - 0.4f);
        var heading = Rotations.Euler(0, 360 * Shape.Jitter(index, seed), 0);
        Vector3[] points = [.. Enumerable.Range(0, 6).Select(PointAt)];
        float fat = 0.55f * Shape.Jitter(index, seed + 9);
        return Shape.Sweep(points, _ => Strands.Thickness, steps: 10, segments: 5)
            .Paint(point => Marbled(fat * Shape.Jitter((int)(3 * point.X), (int)(3 * point.Z))));

        Vector3 PointAt(int step)
        {
            var wave = new Vector3(0.7f * step - 1.75f, 0, 0.6f * Maths.Cos(100 * step));
            var point = middle + heading * wave * radius / 4;
            float dome = MathF.Sqrt(Math.Max(1 - point.LengthSquared() / (radius * radius), 0));
            return point.WithY(2 * dome + 0.8f * Maths.Sin(36 * step) - 0.3f);
        }
    }
}
