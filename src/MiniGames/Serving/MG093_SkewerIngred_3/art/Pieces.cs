namespace Kelu.MiniGames.MG093;

/// <summary>What rolls over the board, each piece with its axis along z.</summary>
static class Pieces
{
    /// <summary>Half the length of a piece along the skewer.</summary>
    const float HalfLength = 1.65f;

    const float Radius = 3;

    /// <summary>Raw, as they were cut.</summary>
    public static SceneObject[] ForChickenSkewers() =>
    [
        Piece(parent => parent.Part("Chicken", Materials.Wet, ChickenChunk)),
        Piece(() => Chunk(Lying(Foods.Leek with { Length = 12, Radius = Radius, Crown = null }))),
        Piece(() => Chunk(Lying(Foods.Pepper))),
    ];

    /// <summary>Boiled, so soft and shiny.</summary>
    public static SceneObject[] RiceBalls() =>
        [Piece(parent => parent.Part("Rice ball", Materials.Wet, RiceBall))];

    static SceneObject Piece(Func<Carving> carving) => Piece(parent => carving().Show(parent));

    static SceneObject Piece(Action<SceneObject> model) => SceneObject.Template(() =>
    {
        var root = new SceneObject("Piece").AsMover();
        model(root);
        root.Add(new SphereCollider { Radius = 2.4f, IsTrigger = true });
        return root;
    });

    static Shape ChickenChunk() => Shape.Ball(Radius, Radius, HalfLength, squareness: 2.7f, segments: 28).Wobble(0.07f, 2)
        .Paint(point => Color.Lerp(Palette.Chicken, Palette.Fat,
            Maths.SmoothStep(0.2f, 0.9f, MathF.Sin(1.7f * point.X + 1.1f * point.Y) * MathF.Cos(1.3f * point.Y - point.Z))));

    /// <summary>A little darker at its ends, so that it stands out from the next one.</summary>
    static Shape RiceBall() => Shape.Ball(2.8f, 2.8f, 2.1f).Wobble(0.04f)
        .Paint(point => Color.Lerp(Garnish.Cream, Garnish.Cream.Darker(0.1f), Maths.SmoothStep(0.7f, 2, MathF.Abs(point.Z))));

    static Carving Lying(Food food) => Carving.Of(food).Turned(90, 0, 0);

    /// <summary>Cut to length, and with its corners off, so that it rolls.</summary>
    static Carving Chunk(Carving food)
    {
        food = food.Above(Vector3.UnitZ, -HalfLength).Below(Vector3.UnitZ, HalfLength);
        for (int i = 0; i < 8; i++) food = food.Below(new(Maths.Cos(45 * i), Maths.Sin(45 * i), 0), Radius + 0.1f * (i % 2));
        return food;
    }
}
