using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG616;

/// <summary>What is bought. Each stands on y = 0.</summary>
static class Fruits
{
    static readonly (Func<Shape> Recipe, float Height)[] All =
    [
        (Apple, 6.6f), (Bananas, 4.4f), (Orange, 6), (Grapes, 5.2f),
    ];

    public static int Count => All.Length;

    public static SceneObject Build(SceneObject parent, int number, out float height)
    {
        height = All[number].Height;
        return parent.Part("Fruit", Materials.Vegetable, Meshes.Of(All[number].Recipe));
    }

    static Shape Apple() => Shape.Ball(3.5f, 3.1f, 3.5f).Deform(static point =>
            point with { Y = point.Y - 1.1f * MathF.Exp(-(point.X * point.X + point.Z * point.Z) / 1.6f) * MathF.Sign(point.Y) })
        .Paint(Cherry).Move(0, 3, 0)
        .Add(Shape.Capsule(new(0, 5, 0), new(0.3f, 6.7f, 0), 0.26f).Paint(Cocoa))
        .Add(Leaf(0.9f).Turn(0, 0, 24).Move(1.1f, 6.2f, 0));

    static Shape Bananas() => Shape.Many(3, static i => Shape
        .Sweep([new(-4, 1.5f, 0), new(-1.7f, 0.5f, 0), new(1.4f, 0.9f, 0), new(3.5f, 3, 0)], 1.15f).Paint(Sunshine)
        .Add(Shape.Ball(0.62f).Paint(Cocoa).Move(-4.9f, 2, 0))
        .Turn(0, 16 * (i - 1), 0).Move(0, 0.7f, 1.7f * (i - 1)))
        .Add(Shape.Capsule(new(3.6f, 3.6f, 0), new(4.4f, 4.8f, 0), 0.8f).Paint(Cocoa.Lighter(0.1f)));

    public static Shape Orange() => Shape.Ball(3.2f, 2.95f, 3.2f).Paint(Tangerine).Move(0, 2.9f, 0)
        .Add(Shape.Ball(0.55f, 0.3f, 0.55f).Paint(DarkLeaf).Move(0, 5.8f, 0)).Add(Leaf(1).Turn(0, 30, 16).Move(1.2f, 6, 0.4f));

    static Shape Grapes() => Shape.Many(15, static i =>
    {
        var (row, x) = i < 5 ? (0, i - 2f) : i < 9 ? (1, i - 6.5f) : i < 12 ? (2, i - 10f) : i < 14 ? (3, i - 12.5f) : (4, 0f);
        return Shape.Ball(1.15f, 1.15f, 1.15f, segments: 12)
            .Paint(i % 3 == 0 ? Aubergine.Lighter(0.2f) : Aubergine.Lighter(0.34f))
            .Move(1.75f * x, 1.9f + 0.9f * (i % 2), 1.6f * row - 3.2f);
    }).Add(Shape.Capsule(new(0, 2.6f, -4), new(0.2f, 4.2f, -5.4f), 0.35f).Paint(Cocoa)).Add(Leaf(1.2f).Move(1.6f, 3.6f, -4.2f));

    static Shape Leaf(float size) => Shape.Ball(1.6f * size, 0.22f, 0.8f * size).Paint(Palette.Leaf);
}
