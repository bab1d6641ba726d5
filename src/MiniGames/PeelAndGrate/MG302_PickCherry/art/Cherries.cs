using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG302;

/// <summary>Pairs of cherries on two stalks. The fruits leave, the stalks stay behind.</summary>
static class Cherries
{
    /// <summary>The way from the joint of the stalks to the fruits, in the size of the templates.</summary>
    const float Reach = 6.5f / MG302_Ingred.Size;

    public static SceneObject Pair()
    {
        var pair = new SceneObject("Cherries").AsMover();
        var model = pair.AddChild(MG302_Ingred.ModelName);
        pair.Add(new SphereCollider { Center = new(0, 0.4f, 0), Radius = 2.3f, IsTrigger = true });
        return pair.Add(new MG302_Ingred
        {
            m_objCherry_Right = Fruit(model, "Right"), m_objCherry_Left = Fruit(model, "Left"),
        }).Object;
    }

    public static SceneObject Stalks()
    {
        var stalks = new SceneObject("Stalks").AsMover();
        stalks.Part("Leaf", Materials.Vegetable, () => Shape.Ball(0.75f, 0.12f, 1.5f)
            .Deform(point => point.WithY(point.Y - 0.12f * point.Z * point.Z)).Paint(Pea).Move(0, 0.3f, 1.4f).Turn(0, 115, 0)
            .Add(Shape.Ball(0.3f).Paint(DarkLeaf)));
        return stalks.Add(new MG302_Shell
        {
            m_objCherry_Right = Stalk(stalks, "Right", 19), m_objCherry_Left = Stalk(stalks, "Left", -29),
        }).Object;
    }

    /// <summary>One piece of the bowl's contents.</summary>
    public static Shape InBowl() => Detail.Coarse(() => Cherry().Move(1, 0, 0).Add(Cherry().Move(-1, 0.3f, 0.4f)));

    /// <summary>What waits on the tray, on leaves.</summary>
    public static SceneObject Supply() => new SceneObject("Supply").Showing(
        Meshes.Of(() => Detail.Coarse(() => Shape.Many(16, i => Cherry().Scale(1.4f)
            .Move(Shape.Spread(i, 16, 5.4f) * new Vector3(1.35f, 1, 0.6f) + new Vector3(0, 2.2f + 0.9f * (i % 2), 4)))
            .Add(Shape.Many(5, i => Shape.Sweep([Vector3.Zero, new(0.5f, 1.4f, 0.6f), new(1.6f, 2, 1.6f)], 0.16f).Paint(DarkLeaf)
                .Move(Shape.Spread(i, 5, 5) * new Vector3(1.2f, 1, 0.5f) + new Vector3(0, 4, 4))))
            .Add(Shape.Many(12, i => Shape.Ball(0.85f, 0.1f, 1.8f, segments: 12).Turn(6, 360 * Shape.Jitter(i), 0)
                .Paint(i % 3 == 0 ? DarkLeaf : Pea)
                .Move(Shape.Spread(i, 12, 6) * new Vector3(1.5f, 1, 0.85f) + Vector3.UnitY))))),
        Materials.Wet);

    /// <summary>So small that the two only touch.</summary>
    static SceneObject Fruit(SceneObject pair, string side) => pair.Part(side, Materials.Wet, () => Cherry().Scale(0.84f));

    static Shape Cherry() => Foods.WholeCherry(stalk: -Vector3.UnitZ);

    /// <summary>From the joint at the origin to a fruit, so many degrees off the z axis.</summary>
    static SceneObject Stalk(SceneObject stalks, string side, float degrees)
    {
        float x = Reach * MathF.Tan(float.DegreesToRadians(degrees));
        return stalks.Part(side, Materials.Vegetable, Meshes.Of(x, x => Shape.Sweep(
            [new(0, 0, 0), new(0.3f * x, 0.5f, 0.4f * Reach), new(0.82f * x, 0.1f, 0.82f * Reach)], _ => 0.15f).Paint(DarkLeaf)));
    }
}
