/*
 * Lays a wooden board with ingredients along its left and right sides, leaving the middle free for
 * the pizza. Servings hands Build over as the pizza's Table, and the scene then calls it instead
 * of laying a mat.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG115;

/// <summary>A wooden table with all that goes onto a pizza.</summary>
static class Pizzeria
{
    const float Top = 0.1f;

    public static void Build(SceneObject table)
    {
        // The board is shifted by Top - 0.1, which is zero now, so a new Top moves the board
        // together with what lies on it.
        table.Part("Wood", Materials.Clay.Patterned(Patterns.WoodGrain, Grain.Darker(0.12f)),
            static () => Shape.Extrude(Outline.Rectangle(80, 60, 2), 0.2f).Move(0, Top - 0.1f, 0)).WithoutShadow();
        Put(Foods.Tomato, -19.6f, -9.5f, 10);
        Put(Foods.Tomato, -21.8f, -3.2f, 70);
        Put(Foods.Garlic, 19.4f, -6.6f, 0);
        // The second sprig is the same shape, turned by 50 and moved aside so that the two do not
        // look alike.
        table.Part("Basil", Materials.Vegetable, static () => Sprig().Add(Sprig().Turn(0, 50, 0).Move(2.8f, 0, 3)))
            .At(18.8f, Top, -0.4f);
        table.Part("Mozzarella", Materials.Wet, static () => Shape.Ball(2.5f, 1.9f, 2.4f).Paint(Garnish.Cream).Move(0, 1.8f, 0)
            .Add(Shape.Ball(2.2f, 1.7f, 2.2f).Paint(Garnish.Cream).Move(4.2f, 1.6f, 1.4f))).At(18.2f, Top, 7.6f);

        void Put(Food food, float x, float z, float turn) => Foods.Whole(table, food).At(x, Top, z).Turned(0, turn, 0);
    }

    /// <summary>Four broad leaves and a small one.</summary>
    static Shape Sprig() => Shape.Ball(1.15f, 0.2f, 1.9f, segments: 16)
        .Deform(static point => point.WithY(point.Y + 0.16f * point.X * point.X - 0.07f * point.Z * point.Z))
        .Paint(static point => Color.Lerp(DarkLeaf, Pea, Maths.SmoothStep(0, 1.1f, MathF.Abs(point.X))))
        .Move(0, 0.7f, 1.7f).Around(4)
        .Add(Shape.Ball(0.6f, 0.3f, 0.9f).Paint(Pea).Move(0, 1.1f, 0));
}
