using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG606;

/// <summary>The four fruits, as different in shape as in colour, and the crates in which they come.</summary>
static class FruitArt
{
    const float Size = 1.45f;

    /// <summary>Of a fruit's juicer and its juice.</summary>
    public static Color ColorOf(MG606_INGRED_TYPE fruit) => fruit switch
    {
        MG606_INGRED_TYPE.APPLE => Cherry,
        MG606_INGRED_TYPE.STRAWBERRY => Rose,
        MG606_INGRED_TYPE.ORANGE => Tangerine,
        _ => Leaf,
    };

    /// <summary>Rests on its parent's origin, 9 high. Its crate throws the shadow.</summary>
    public static SceneObject Fruit(SceneObject parent, MG606_INGRED_TYPE fruit) =>
        parent.Part("Fruit", Materials.Vegetable, Meshes.Of(fruit, ShapeOf)).At(0, 1, 0).WithoutShadow();

    public static SceneObject Crate(SceneObject parent) => parent.Part("Crate", Materials.Clay, static () => Shape
        .Lathe(16,
            (0, 0.2f, 0, Wood), (5.4f, 0.2f), (6.2f, 3.3f, 0, Wood.Lighter(0.25f)), (5.5f, 3.3f, 0, Grain), (4.8f, 1), (0, 1))
        .Deform(Shape.Squared).Scale(1, 1, 0.82f));

    /// <summary>Many are on the move at once, so they are simple.</summary>
    static Shape ShapeOf(MG606_INGRED_TYPE fruit) => Detail.Coarse(() => fruit switch
    {
        MG606_INGRED_TYPE.APPLE => Shape.Ball(3.5f, 3.1f, 3.5f, segments: 24).Paint(Cherry).Deform(Dimpled).Move(0, 3.1f, 0)
            .Add(Shape.Capsule(new(0, 4.8f, 0), new(0.4f, 6.9f, 0), 0.28f).Paint(Cocoa)).Add(ALeaf().Move(0.4f, 5.9f, 0)),
        MG606_INGRED_TYPE.STRAWBERRY => Shape.Ball(3.4f, 3.6f, 3.4f, segments: 22).Paint(Rose.Darker(0.06f))
            .Add(Shape.Ball(0.2f, 0.07f, 0.32f, segments: 6).Paint(Butter).OverBall(26, new(3.42f, 3.62f, 3.42f), lowest: -0.8f))
            .Deform(Pointed).Move(0, 3.6f, 0)
            .Add(Shape.Ball(0.55f, 0.18f, 1.3f, segments: 8).Turn(18, 0, 0).Move(0, 6.9f, 1.2f).Around(6).Paint(Leaf))
            .Turn(0, 0, 12).Move(0.9f, 0, 0),
        MG606_INGRED_TYPE.ORANGE => Shape.Ball(3.4f, 3.1f, 3.4f, segments: 24).Paint(Tangerine).Move(0, 3.1f, 0)
            .Add(Shape.Ball(0.5f, 0.3f, 0.5f, segments: 6).Paint(DarkLeaf).Move(0, 6.1f, 0)).Add(ALeaf().Move(0.2f, 6, 0)),
        // Cut in half, with its green side to the player.
        _ => Shape.Lathe(26, (0, -3, 0, Skin), (2, -2.4f, 1, Skin), (3.5f, 0, 0.6f, Skin), (3.1f, 0.05f, 0, Pea),
                (1.5f, 0.05f, 0, Leaf), (1.1f, 0.05f, 0, EggCream), (0, 0.05f, 0, EggCream))
            .Add(Shape.Ball(0.15f, 0.08f, 0.34f, segments: 6).Paint(MeatBurnt).Move(0, 0.1f, 1.9f).Around(12))
            .Turn(52, 0, 0).Move(0, 2.9f, 0),
    }).Scale(Size);

    static Color Skin => Cocoa.Lighter(0.1f);

    static Vector3 Dimpled(Vector3 point)
    {
        float across = (point.X * point.X + point.Z * point.Z) / 3;
        float width = 0.93f + 0.02f * point.Y;
        return new(point.X * width, point.Y - (point.Y > 0 ? 1.2f * MathF.Exp(-across) : 0), point.Z * width);
    }

    static Vector3 Pointed(Vector3 point)
    {
        float width = 0.8f + 0.075f * point.Y;
        return new(point.X * width, point.Y, point.Z * width);
    }

    static Shape ALeaf() => Shape.Ball(1.5f, 0.18f, 0.7f, segments: 8).Paint(Leaf).Turn(0, 20, 24).Move(1.3f, 0.5f, 0);
}
