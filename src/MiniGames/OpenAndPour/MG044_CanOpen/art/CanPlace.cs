using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG044;

/// <summary>Where a can is opened: a coiled coaster, and beside it what is in the can as it grows.</summary>
static class CanPlace
{
    const float CoilWidth = 1.05f;

    static readonly Food Onion = Foods.Onion with { Crown = null };

    public static SceneObject Tomatoes() => Build(static () => Tomato(0.85f).At(11.6f, -4.6f).Add(Tomato(0.72f).At(11.4f, 1.4f))
        .Add(Tomato(0.7f).At(-12, 4.6f)).Add(Parsley().At(10.6f, 5.2f)));

    /// <summary>The onion is cut in half, with its rings towards the player.</summary>
    public static SceneObject WhiteSauce()
    {
        var root = Build(static () => Mushroom(1.15f).At(11.3f, 0.6f, turn: 25).Add(Mushroom(1.1f).At(-12, 3.6f, turn: -35))
            .Add(Parsley().At(10.4f, 5.2f)));
        Carving.Of(Onion).Below(Vector3.UnitZ, 0).Turned(-14, -16, 0).Scaled(0.88f).Grounded().Show(root).At(11.2f, 0, -6);
        return root;
    }

    public static SceneObject Mandarins() => Build(static () => Mandarin().Scale(0.85f).At(11.6f, -4.8f, turn: 20)
        .Add(Mandarin().Scale(0.75f).At(11.4f, 1.2f, turn: 130)).Add(Mandarin().Scale(0.72f).At(-12, 4.6f, turn: 60)));

    static SceneObject Build(Func<Shape> food)
    {
        var root = new SceneObject("Place of the can");
        root.Part("Coaster", Materials.Clay, static () => Shape.Many(9, static i => Shape.Torus(CoilWidth * (i + 0.5f), 0.56f)
            .Scale(1, 0.45f, 1).Paint(i is 6 or 8 ? Coral.Lighter(0.2f) : Flour.Darker(0.04f * (i % 2)))));
        root.Part("Food", Materials.Vegetable, food);
        return root;
    }

    static Shape Tomato(float size) => Foods.Tomato.Whole().Move(0, 2.7f, 0).Scale(size);

    /// <summary>Lies on its cap's edge, with its stalk towards the player.</summary>
    static Shape Mushroom(float size) => Foods.Mushroom.Whole()
        .Paint(static point => Color.Lerp(EggCream, Palette.Mushroom.Lighter(0.12f), Maths.SmoothStep(-0.5f, 0.5f, point.Y)))
        .Turn(-62, 0, 0).Move(0, 2.4f, 0).Scale(size);

    static Shape Parsley() => Sprig().Scale(1.5f).Move(0, 0.6f, 0);

    /// <summary>With a leaf on its stalk.</summary>
    static Shape Mandarin() => Shape.Ball(3.2f, 2.7f, 3.2f)
        .Deform(static point => point * new Vector3(1, 1 - 0.14f * MathF.Exp(-1.4f * point.WithY(0).LengthSquared()), 1))
        .Paint(Tangerine).Move(0, 2.7f, 0)
        .Add(Shape.Capsule(new(0, 4.9f, 0), new(0.2f, 5.8f, 0), 0.25f).Paint(DarkLeaf))
        .Add(Shape.Ball(1.7f, 0.16f, 0.8f).Turn(0, 0, 16).Move(1.7f, 5.7f, 0).Paint(Leaf));
}
