namespace Kelu.Art;

/// <summary>What goes on skewers. Each piece is 3.3 long and 6 thick, with its axis along z.</summary>
public static class SkewerPieces
{
    /// <summary>Half the length of a piece along the skewer.</summary>
    const float HalfLength = 1.65f;

    const float Radius = 3;

    public static SceneObject Chicken(SceneObject parent) =>
        parent.Part("Chicken", Materials.Wet, () => ChickenChunk(segments: 28));

    /// <summary>Modelled in white, to take its colour from <see cref="Browning.Poultry"/>.</summary>
    public static SceneObject PlainChicken(SceneObject parent) =>
        parent.Part("Chicken", Browning.Poultry[0], () => ChickenChunk(segments: 20).Paint(Color.White));

    public static SceneObject Leek(SceneObject parent) =>
        Chunk(Lying(Foods.Leek with { Length = 12, Radius = Radius, Crown = null })).Show(parent);

    public static SceneObject Pepper(SceneObject parent) => Chunk(Lying(Foods.Pepper)).Show(parent);

    public static SceneObject RiceBall(SceneObject parent) => parent.Part("Rice ball", Materials.Wet, RiceBallShape);

    /// <summary>The bamboo stick, from its tip at z = −16 to a flat end for the fingers.</summary>
    /// <param name="end">How long that is.</param>
    public static Shape Stick(float end) => Shape.Capsule(new(0, 0, -16), new(0, 0, 2), 0.16f, 0.6f)
        .Add(Shape.Box(1.8f, 0.9f, end, 0.35f).Move(0, 0, end / 2)).Paint(Palette.Bamboo);

    static Shape ChickenChunk(int segments) => Shape.Ball(Radius, Radius, HalfLength, squareness: 2.7f, segments)
        .Wobble(0.07f, 2).Paint(point => Color.Lerp(Palette.Chicken, Palette.Fat,
            Maths.SmoothStep(0.2f, 0.9f, MathF.Sin(1.7f * point.X + 1.1f * point.Y) * MathF.Cos(1.3f * point.Y - point.Z))));

    /// <summary>A little darker at its ends, so that it stands out from the next one.</summary>
    static Shape RiceBallShape() => Shape.Ball(2.8f, 2.8f, 2.1f).Wobble(0.04f)
        .Paint(point => Color.Lerp(Garnish.Cream, Garnish.Cream.Darker(0.1f), Maths.SmoothStep(0.7f, 2, MathF.Abs(point.Z))));

    static Carving Lying(Food food) =>
        Carving.Of(food, Detail.Coarse(() => (food with { Crown = null }).Whole())).Turned(90, 0, 0);

    /// <summary>Cut to length, and with its corners off, so that it rolls.</summary>
    static Carving Chunk(Carving food)
    {
        food = food.Above(Vector3.UnitZ, -HalfLength).Below(Vector3.UnitZ, HalfLength);
        for (int i = 0; i < 8; i++) food = food.Below(new(Maths.Cos(45 * i), Maths.Sin(45 * i), 0), Radius + 0.1f * (i % 2));
        return food;
    }
}
