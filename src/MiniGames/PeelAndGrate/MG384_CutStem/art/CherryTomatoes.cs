using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG384;

/// <summary>Cherry tomatoes with their stems, which come off whole.</summary>
static class CherryTomatoes
{
    const float Radius = 3.3f;

    /// <summary>Where the stem sits.</summary>
    const float Top = 0.85f * Radius;

    /// <summary>One that rolls.</summary>
    public static SceneObject Rolling()
    {
        var root = new SceneObject("Tomato").AsMover();
        root.Add(new SphereCollider { Radius = 1.15f * Radius, IsTrigger = true });
        var shaking = root.AddChild("BuruOnly");
        shaking.Part("MG384_01_00", Materials.Wet, () => Fruit());
        return root.Add(new MG384_CutStem_Ingred
        {
            BuruOnly = shaking,
            Heta = shaking.Part("MG384_01_10", Materials.Vegetable, () => Stem()).At(0, Top, 0),
            StemPos = shaking.AddChild("Stem place", new(0, Top, 0)),
        }).Object;
    }

    /// <summary>A crate full of them.</summary>
    public static SceneObject Crate(SceneObject parent)
    {
        const float Width = 30, Depth = 8;
        var crate = parent.AddChild("Crate");
        crate.Part("Slats", Materials.Clay, () => Shape.Many(2, i => Slat(Width, 0.8f).Move(0, 2 * i, Depth / 2)
                .Add(Slat(Width, 0.8f).Move(0, 2 * i, -Depth / 2)).Add(Slat(0.8f, Depth).Move(Width / 2, 2 * i, 0).AndMirrored()))
            .Add(Shape.Box(Width, 0.6f, Depth, 0.2f).Move(0, 0.3f, 0))
            .Paint(Wood));
        crate.Part("Tomatoes", Materials.Wet, () => Detail.Coarse(() => Shape.Many(14, i => Fruit().Add(Stem().Move(0, Top, 0))
            .Scale(0.73f).Turn(15 + 60 * Shape.Jitter(i), 0, 60 * Shape.Jitter(i, 2) - 30)
            .Move(4.1f * (i % 7 - 3), 3.4f + 0.5f * Shape.Jitter(i, 3), i < 7 ? -1.9f : 1.9f))));
        return crate;

        static Shape Slat(float width, float depth) => Shape.Box(width, 1.6f, depth, 0.3f).Move(0, 1, 0);
    }

    /// <summary>A jar full of toothpicks.</summary>
    public static SceneObject Toothpicks(SceneObject parent)
    {
        var jar = parent.AddChild("Toothpicks");
        Tools.Cup.Build(jar, Sky);
        jar.Part("Picks", Materials.Clay, static () => Shape.Many(15, i =>
        {
            var foot = Shape.Spread(i, 15, 1.8f);
            return Shape.Capsule(foot, 1.7f * foot + new Vector3(0, 9 + Shape.Jitter(i), 0), 0.24f, 0.2f);
        }).Paint(Wood.Lighter(0.25f)));
        return jar;
    }

    /// <summary>So many without stems, heaped in a bowl.</summary>
    public static Gathering InBowl(SceneObject bowl, int count) => Gathering.In(bowl, Enumerable.Range(0, count).Select(i =>
        bowl.Part("Tomato", Materials.Wet, static () => Detail.Coarse(static () => Fruit()))
            .At(PlaceInBowl(i)).Turned(80 * Shape.Jitter(i) - 10, 0, 90 * Shape.Jitter(i, 1) - 45).Scaled(0.76f)));

    static Vector3 PlaceInBowl(int i) => i switch
    {
        < 5 => Ring(i / 5f, 3.9f, 3.4f),
        5 => new(0, 5.6f, 0),
        < 14 => Ring((i - 6) / 8f, 6.5f, 6.6f),
        < 19 => Ring((i - 14) / 5f, 3.3f, 9.3f),
        _ => new(0.3f, 12, 0.4f),
    };

    static Vector3 Ring(float turn, float radius, float height) =>
        new(radius * Maths.Sin(360 * turn), height, radius * Maths.Cos(360 * turn));

    /// <summary>Nearly a ball, dimpled where the stem sits.</summary>
    static Shape Fruit() => Shape.Ball(Radius, 0.96f * Radius, Radius, segments: 32)
        .Deform(point => point * (1 - 0.12f * Maths.SmoothStep(0.72f, 1, point.Y / Radius)))
        .Paint(Tomato).Add(Shape.Lathe(10, (0.5f, 0), (0.34f, 0.1f), (0, 0.06f)).Paint(Palette.Butter).Move(0, Top - 0.06f, 0));

    /// <summary>A green star of five pointed leaves with its stalk.</summary>
    static Shape Stem() => Shape.Ball(1, 0.16f, 0.42f, segments: 12)
        .Deform(point => new(
            point.X, point.Y + 0.25f - 0.16f * (point.X + 1) * (point.X + 1), point.Z * (1 - 0.35f * point.X)))
        .Move(1.05f, 0, 0).Around(5)
        .Add(Shape.Sweep([new(0, 0, 0), new(0.05f, 0.7f, 0), new(0.35f, 1.5f, 0.1f)], along => 0.3f + 0.1f * along))
        .Paint(point => Color.Lerp(Leaf, DarkLeaf, Maths.SmoothStep(0.3f, 1.5f, point.Y))).Scale(1.2f);
}
