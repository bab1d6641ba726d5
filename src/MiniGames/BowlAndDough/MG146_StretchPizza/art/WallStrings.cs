using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG146;

/// <summary>Garlic, onions and the pizzeria's sign on the wall between oven and rail, past which the dough flies.</summary>
static class WallStrings
{
    const float Apart = 4.4f;

    public static void Hang(SceneObject root)
    {
        var wall = root.AddChild("Wall", new(0, 0, Kitchen.WallZ + 2.2f));
        wall.Part("Garlic", Materials.Vegetable, static () => Plait(Foods.Garlic, 1.15f, 9)).At(20, 101, 0).WithoutShadow();
        wall.Part("Onions", Materials.Vegetable, static () => Plait(Foods.Onion, 0.62f, 8)).At(-20, 101, 0).WithoutShadow();
        var sign = wall.AddChild("Sign", new(19, 52, 0));
        sign.Part("Board", Materials.Clay, static () => Shape.Cylinder(8.4f, 1.2f, 0.5f).Paint(Wood)
            .Add(Shape.Cylinder(7.3f, 0.3f, 0.1f).Move(0, 1.1f, 0).Paint(EggCream)).Turn(90, 0, 0)
            .Add(Shape.Capsule(new(-4, 7, 0), new(0, 13, 0), 0.25f).AndMirrored().Paint(Wood))).WithoutShadow();
        sign.Part("Slice", Material.Flat.Pictured(Pictures.Texture("pizza")), static () => Shape.Sheet(10.4f, 10.4f))
            .At(0, 0, 1.6f).WithoutShadow();
    }

    /// <summary>They hang to the left and to the right of a cord by turns.</summary>
    static Shape Plait(Food food, float size, int count) => Detail.Coarse(() => Shape.Many(count, i => food.Whole().Scale(size)
            .Turn(0, 60 * i, i % 2 == 0 ? 24 : -24).Move(i % 2 == 0 ? 1.9f : -1.9f, -Apart * i - 3, 0)))
        .Add(Shape.Capsule(new(0, 3, -0.8f), new(0, -Apart * count, -0.8f), 0.5f).Paint(Grain));
}
