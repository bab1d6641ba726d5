using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// What waits beside a bowl, a board or a cake, and so tells of the recipe. Each stands on y = 0 around the origin, some 6 wide;
/// join several into one part.
/// </summary>
public static class Pantry
{
    static readonly Color Cork = Color.Lerp(Wood, Mushroom, 0.4f), Bottle = DarkLeaf.Darker(0.2f);

    /// <summary>Enamelled, with a coloured rim and full of milk; 7 high. Its handle points to −x.</summary>
    public static Shape MilkJug() => Shape.Lathe(36, (0, 0), (2.9f, 0, 0.5f), (3.5f, 2.4f, 1.6f), (2.3f, 5.4f, 1.2f),
            (2.7f, 7, 0.2f), (2.4f, 7, 0.2f), (2, 5.6f, 0.4f), (0, 5.7f))
        .Deform(static point => point.Y > 6 && point.X > 0 ? point + new Vector3(0.09f * point.X * point.X, 0, 0) : point)
        .Paint(static point => point.Y > 6.6f || point.Y < 0.9f ? Sky : Enamel)
        .Add(Shape.Sweep([new(-2.2f, 5.8f, 0), new(-4.6f, 5.2f, 0), new(-4.5f, 2.8f, 0), new(-3, 2, 0)], 0.42f).Paint(Sky))
        .Add(Shape.Many(5, static i => Shape.Ball(0.55f, 0.55f, 0.2f, segments: 12).Move(0, 2.5f, 3.3f).Turn(0, 72 * i, 0))
            .Paint(Rose));

    /// <summary>Six in an open carton.</summary>
    public static Shape Eggs() => Shape.Box(9, 2.4f, 5.4f, 0.8f).Move(0, 1.2f, 0).Paint(Lilac.Lighter(0.35f))
        .Add(Shape.Many(6, static i => Foods.Egg(i % 4 == 1 ? EggCream : EggBrown).Scale(0.68f)
            .Turn(8 * Shape.Jitter(i) - 4, 0, 10 * Shape.Jitter(i, 1) - 5)
            .Move(2.75f * (i % 3 - 1), 2.7f, i < 3 ? -1.25f : 1.25f)));

    /// <summary>A block on its dish, from which a slice has been cut.</summary>
    public static Shape ButterDish() => Shape.Lathe(40,
            (0, 0), (3, 0, 0.3f), (4.6f, 0.9f, 0.2f), (4.4f, 1.1f, 0.2f), (3, 0.5f), (0, 0.5f))
        .Deform(static point => point * new Vector3(1.15f, 1, 0.8f)).Paint(static point => point.Y > 0.95f ? Rose : Enamel)
        .Add(Shape.Box(4.6f, 2.3f, 3, 0.35f).Move(0.9f, 1.7f, 0)
            .Add(Shape.Box(0.7f, 2.3f, 3, 0.25f).Turn(0, 12, 62).Move(-2.7f, 1.2f, 0.2f))
            .Paint(static point => Color.Lerp(Butter, Lemon.Lighter(0.2f), Maths.SmoothStep(1, 2.8f, point.Y))));

    /// <summary>A bowl heaped with strawberries.</summary>
    public static Shape Strawberries(Color bowl) => Detail.Coarse(() => Tools.SmallBowl.ToShape(bowl)
        .Add(Shape.Many(8, static i =>
    {
        var place = i == 7 ? new Vector3(0, 5.1f, 0) : new Vector3(0, 3.5f, 2.6f).Turned(360f * i / 7);
        return Foods.Strawberry.Whole().Turn(-70 + 40 * Shape.Jitter(i, 2), 0, 0).Turn(0, 137.5f * i, 0).Scale(0.56f).Move(place);
    })));

    /// <summary>One that lies on its side, with its leaves towards +x.</summary>
    public static Shape Strawberry(float size = 0.7f) =>
        Foods.Strawberry.Whole().Turn(12, 0, -72).Scale(size).Move(0, 2.6f * size, 0);

    /// <summary>A small bowl with something smooth and thick in it, and its spoon.</summary>
    public static Shape BowlOf(Color food, Color bowl, Color spoon) => Tools.SmallBowl.ToShape(bowl)
        .Add(Foods.CreamDollop(food).Scale(1.32f, 0.9f, 1.32f).Move(0, 1.9f, 0))
        .Add(Shape.Capsule(new(-1.6f, 3.4f, -0.6f), new(-5.6f, 6.6f, -2.4f), 0.34f, 0.5f).Paint(spoon));

    /// <summary>A blossom on two pods.</summary>
    public static Shape Vanilla() => Shape.Many(3, static i => Shape.Sweep(
                [new(-4, 0.3f, 0), new(-1, 0.35f, 0.5f), new(2, 0.3f, 0.2f), new(4.4f, 0.6f, -0.7f)], 0.34f)
            .Turn(0, 16 * i - 20, 0).Move(0, 0.12f * i, 0.3f * i)).Paint(Sauce.Darker(0.25f))
        .Add(Shape.Ball(1.75f, 0.18f, 0.85f, segments: 16).Turn(0, 0, 24).Move(1.5f, 0.4f, 0).Around(5).Paint(static point =>
            Color.Lerp(Sunshine, Enamel, Maths.SmoothStep(0.3f, 1.5f, point.WithY(0).Length())))
            .Add(Shape.Ball(0.55f).Move(0, 0.6f, 0).Paint(Yolk)).Turn(14, 0, 0).Move(-0.8f, 0.9f, 1));

    /// <summary>A whole one, and a half whose juicy face looks up at the player.</summary>
    public static Shape Lemons() => Foods.Lemon.Whole().Turn(0, 0, 78).Scale(0.92f).Move(1.2f, 2.3f, -1.6f)
        .Add(Foods.Lemon.Piece(0, 0.52f).Turn(42, 0, 0).Scale(0.92f).Move(-2.1f, 2.5f, 1.7f));

    /// <summary>A bar half out of its wrapper, 5 × 8.</summary>
    public static Shape ChocolateBar() => Shape.Box(5.2f, 0.7f, 8, 0.2f).Move(0, 0.5f, 0).Paint(Chocolate)
        .Add(Shape.Many(6, static i => Shape.Box(2.1f, 0.6f, 1.5f, 0.25f).Move(i % 2 == 0 ? 1.2f : -1.2f, 1, 1.7f * (i / 2) - 3))
            .Paint(Chocolate.Lighter(0.12f)))
        .Add(Shape.Box(5.8f, 1.5f, 3.6f, 0.4f).Move(0, 0.75f, 2.6f).Paint(Cherry))
        .Add(Shape.Box(5.9f, 1.3f, 0.7f, 0.2f).Move(0, 0.85f, 0.7f).Paint(Brass));

    /// <summary>A heap of dark powder in its tin, with a picture of a bean on it; 6 high.</summary>
    public static Shape CocoaTin() => Shape.Lathe(36,
            (0, 0), (3, 0, 0.3f), (3, 5.4f, 0.2f), (2.7f, 5.4f, 0.2f), (2.7f, 4.6f), (0, 4.6f))
        .Paint(Brass).Add(Shape.Cylinder(3.08f, 4, 0.1f, 36).Move(0, 0.7f, 0).Paint(Coral))
        .Add(Foods.PowderHeap(2.7f, 1.5f, Cocoa.Darker(0.35f)).Move(0, 4.5f, 0))
        .Add(Shape.Ball(1.7f, 1.6f, 0.55f).Move(0, 2.7f, 2.85f).Paint(EggCream))
        .Add(Shape.Ball(0.65f, 1.05f, 0.3f).Turn(0, 0, 30).Move(0, 2.7f, 3.3f).Paint(Chocolate));

    /// <summary>A green bottle with a cork, 11 high, and three olives.</summary>
    public static Shape OliveOil() => Shape.Lathe(32,
            (0, 0), (2.3f, 0, 0.5f), (2.3f, 6, 1.6f), (0.9f, 8.4f, 0.8f), (0.9f, 10, 0.2f), (0, 10))
        .Paint(Bottle).Add(Shape.Cylinder(0.7f, 1.2f, 0.2f).Move(0, 9.8f, 0).Paint(Cork))
        .Add(Shape.Cylinder(2.38f, 3.6f, 0.1f, 32).Move(0, 1.5f, 0).Paint(EggCream))
        .Add(Shape.Ball(0.75f, 1, 0.2f).Turn(0, 0, 20).Move(0, 3.3f, 2.35f).Paint(Leaf))
        .Add(Shape.Many(3, static i => Olive(i % 2 == 0).At(3.6f + 0.8f * (i % 2), 1.9f * i - 0.6f, turn: 70 * i)));

    /// <summary>A little jar with a wooden dipper, 5 high.</summary>
    public static Shape Honey() => Shape.Lathe(32, (0, 0), (2.6f, 0, 0.6f), (3.2f, 2.4f, 1.4f), (2.3f, 4.6f, 0.6f),
            (2.6f, 5, 0.2f), (2.2f, 5), (2.1f, 4.3f), (0, 4.3f))
        .Paint(static point => point.Y > 4.7f ? EggCream : Color.Lerp(Oil, Yolk, 0.2f * point.Y))
        .Add(Shape.Capsule(new(0.3f, 4, 0), new(3, 8.6f, -1), 0.3f).Paint(Wood));

    /// <summary>A bulb that stands, and a smaller one that lies beside it.</summary>
    public static Shape Garlic() => Detail.Coarse(static () => Foods.Garlic.Whole().Move(1.6f, 2, -0.8f)
        .Add(Foods.Garlic.Whole().Scale(0.85f).Turn(0, 40, 74).Move(-2.3f, 1.8f, -0.6f)));

    /// <summary>A root with its fingers, and two slices.</summary>
    public static Shape Ginger() => Foods.GingerRoot().Turn(-70, 0, 0).Move(0, 1.3f, 2).Scale(0.75f)
        .Add(Disc(Butter, 1.1f, 0.4f).At(-1, 3.2f)).Add(Disc(Butter, 1, 0.4f).Turn(0, 0, 20).At(1, 3.5f, 0.3f));

    /// <summary>Two cobs in their leaves.</summary>
    public static Shape Corn() => Shape.Many(2, static i => Shape.Ball(4.2f, 1.45f, 1.45f, segments: 30)
            .Deform(static point =>
                point * (1 + 0.05f * MathF.Sin(5.5f * point.X) * MathF.Cos(9 * MathF.Atan2(point.Z, point.Y))))
            .Paint(static point => Color.Lerp(Yolk, Sunshine, 0.5f + 0.5f * MathF.Sin(5.5f * point.X)))
            .Add(Shape.Ball(2.8f, 0.25f, 1.2f, segments: 14).Turn(0, 0, 14).Move(-2.7f, 1.1f, 0).Add(
                Shape.Ball(2.8f, 1.1f, 0.25f, segments: 14).Turn(0, 12, 0).Move(-2.7f, 0, 1.2f)).Paint(Leaf))
            .Turn(0, 24 * i - 10, 0).Move(0.6f * i, 1.45f + 0.9f * i, 2.6f * i - 1.6f));

    static Shape Olive(bool isGreen) => Blob(isGreen ? Leaf.Darker(0.12f) : Aubergine.Darker(0.3f), 0.85f, 0.7f, 1.1f)
        .Add(Shape.Ball(0.25f, 0.25f, 0.15f, segments: 8).Move(0, 0.7f, 1.05f).Paint(Tomato));

    static Vector3 Turned(this Vector3 place, float degrees) => Rotations.Euler(0, degrees, 0) * place;
}
