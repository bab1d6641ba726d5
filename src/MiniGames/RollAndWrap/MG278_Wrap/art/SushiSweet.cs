using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG278;

/// <summary>
/// A bite of sushi on its paper: the filling falls onto the rice, the paper folds over, and its ends are twisted shut, the
/// player's right one first.
/// </summary>
static class SushiSweet
{
    const string Bite = "Bite", Paper = "Paper", Inside = "Inside", Core = "Core";
    const float PaperThickness = 0.16f, Radius = 2.15f, Waist = 4.5f;

    /// <summary>How far the end that is being twisted is turned towards the player, in degrees.</summary>
    const float Aside = 32;

    /// <summary>Half of what the paper holds: as it lies in the open tube, and as the twists push it together.</summary>
    const float Loose = 6, Tight = 2.4f;

    const float DropHeight = 13, DropFrames = 9;

    static readonly Bend NearHalf = new(Vector3.UnitZ, 0, MathF.PI * Radius), FarHalf = new(-Vector3.UnitZ, 0, MathF.PI * Radius);

    static readonly PaperEnd Right = new(-Vector3.UnitX, Waist, Radius), Left = new(Vector3.UnitX, Waist, Radius);

    /// <summary>What falls onto the rice, and when.</summary>
    static readonly (string Name, float Start)[] Drops = [("Filling 1", 0), ("Filling 2", 11), ("Filling 3", 21)];

    /// <summary>The same by bite. The third is more of the second, for only two are named.</summary>
    static readonly Func<Shape>[][] Fillings =
    [
        [() => Strips(PaleLeaf, DarkLeaf), SalmonSlices, SalmonSlices],
        [() => Strips(Carrot, Carrot.Darker(0.1f)), OmeletteSlices, OmeletteSlices],
        [() => Block(Seaweed, 5.6f, 0.3f, 3.2f), Rice, () => Rice().Add(Roe().Move(0, 0.7f, 0))],
    ];

    /// <summary>What is to be seen of them from the side, by bite.</summary>
    static readonly Color[][] Cuts = [[Pea, Salmon], [Carrot, Sunshine], [Seaweed, Tangerine]];

    public static SceneObject Build(int number)
    {
        var root = new SceneObject("Bite of sushi").AsMover();
        var wrapping = root.AddChild("Wrapping").AsMover();
        var bite = wrapping.AddChild(Bite).AsMover();
        Supple.Make(SweetPaper.Build(bite, Paper, number), [NearHalf, FarHalf, .. Right.Flexures, .. Left.Flexures]);

        var inside = bite.AddChild(Inside, new(0, PaperThickness, 0)).AsMover();
        inside.Part("Rice", Materials.Clay, Rice);
        foreach (var (i, drop) in Drops.Index())
            inside.Part(drop.Name, Materials.Wet, Meshes.Of((number, i), static it => Fillings[it.number][it.i]()))
                .At(0, 0.74f * (i + 1), 0).AsMover();

        bite.Part(Core, Materials.Wet, Meshes.Of(("sushi in paper", number), static it => Pressed(Cuts[it.number])))
            .At(0, Radius, 0).AsMover();
        wrapping.Animate(Clip.Once("Wrap", MG278_Wrap_Ingred.AnimLength / 60)
            .Computed(static (pose, time) => Pose(pose, 60 * time)));
        return root.Add(new MG278_Wrap_Ingred { m_prefabAnimator = wrapping.Get<Animator>()! }).Object;
    }

    static void Pose(Posing pose, float frame)
    {
        foreach (var (name, start) in Drops)
        {
            float fall = (frame - start) / DropFrames, landed = Maths.Clamp01(fall - 1);
            pose.Value(name, Animated.Active) = fall > 0;
            pose.Move(name, new(0, DropHeight * (1 - Math.Min(fall * fall, 1)), 0));
            pose.Squash(name, 1 - 0.35f * Maths.Sin(180 * landed) * (1 - landed));
        }

        pose.Value(Paper, NearHalf.Amount) = 180 * Maths.SmoothStep(31, 39, frame);
        pose.Value(Paper, FarHalf.Amount) = 184 * Maths.SmoothStep(34, 43, frame);
        float first = Twisted(frame, 45, 5), last = Twisted(frame, 95, 2);
        Right.Pose(pose, Paper, first, degrees: 360);
        Left.Pose(pose, Paper, last, degrees: 300);
        pose.Value(Inside, Animated.Active) = frame < 42;
        pose.Value(Core, Animated.Active) = frame is >= 42 and < 115;
        float toRight = Reach(first), toLeft = Reach(last);
        pose.Move(Core, new((toLeft - toRight) / 2, 0, 0));
        pose.Scale(Core, new((toLeft + toRight) / 2, 1, 1));

        float right = Maths.SmoothStep(40, 45, frame), left = Maths.SmoothStep(95, 101, frame);
        float front = Maths.SmoothStep(115, 122, frame);
        float leap = Maths.InverseLerp(122, 138, frame), rest = Maths.InverseLerp(138, 150, frame);
        pose.Turn(Bite, 0, Aside * (right - 2 * left + front), 0);
        pose.Move(Bite, new(0, 5 * Maths.Sin(180 * leap), 0));
        pose.Squash(Bite, 1 - 0.25f * Maths.Sin(360 * rest) * (1 - rest));
    }

    /// <summary>How far the rice reaches into an end of the paper. It makes way before that gets narrow.</summary>
    static float Reach(float shut) => float.Lerp(Loose, Tight, Math.Min(3 * MathF.Sqrt(shut), 1));

    /// <summary>The share of so many twists that is done. Each begins quickly.</summary>
    static float Twisted(float frame, float start, int count)
    {
        float passed = Math.Clamp((frame - start) / 10, 0, count), whole = MathF.Floor(passed), part = passed - whole;
        return (whole + part * (2 - part)) / count;
    }

    public static Shape Rice() => Blob(Cream, 2.75f, 0.5f, 1.45f, 3).Add(Shape.Many(32, static i =>
        Bit(Flour.Lighter(0.4f + 0.6f * Shape.Jitter(i)), 0.38f, 0.15f, 0.19f).Turn(0, 360 * Shape.Jitter(i, 2), 0)
            .Move(Shape.Spread(i, 32, 1.3f) * new Vector3(1.9f, 1, 1) + new Vector3(0, 0.95f, 0))));

    /// <summary>A roll of rice around its fillings, 2 long.</summary>
    static Shape Pressed(Color[] fillings) => Shape.Cylinder(1.8f, 2, 0.05f, 28).Paint(Cream)
        .Add(Shape.Many(40, static i => Bit(Flour.Lighter(0.8f * Shape.Jitter(i)), 0.3f, 0.04f, 0.16f)
            .Turn(0, 360 * Shape.Jitter(i, 2), 0).Move(Shape.Spread(i / 2, 20, 1.6f).WithY(2 * (i % 2)))))
        .Add(Shape.Many(2, i => Shape.Box(0.95f, 2.16f, 1.3f, 0.2f).Paint(fillings[i]).Move(i - 0.5f, 1, 0)))
        .Move(0, -1, 0).Turn(0, 0, 90);

    static Shape Strips(Color flesh, Color skin) => Shape.Many(3, i => Shape.Box(5.2f, 0.7f, 0.75f, 0.2f)
        .Paint(point => point.Z > 0.2f ? skin : flesh).Move(0.2f * i - 0.2f, 0.4f, 0.95f * (i - 1)));

    public static Shape Slices(Color flesh, Color stripe) => Shape.Many(3, i => Shape.Box(2, 0.5f, 2.9f, 0.2f).Paint(flesh)
        .Add(Shape.Many(3, j => Shape.Box(0.16f, 0.1f, 2.4f).Move(0.55f * (j - 1), 0.25f, 0)).Paint(stripe))
        .Turn(0, 8, 8).Move(1.75f * (i - 1), 0.4f, 0));

    static Shape SalmonSlices() => Slices(Salmon, Salmon.Lighter(0.45f));

    static Shape OmeletteSlices() => Slices(Sunshine, Yolk);

    static Shape Roe() => Bit(Tangerine, 0.42f, 0.42f, 0.42f).Strewn(17, 1.2f).Scale(1.8f, 1, 1).Move(0, 0.4f, 0);
}
