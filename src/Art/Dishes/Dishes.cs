using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>The finished dishes of all recipes. See them with <c>./play --scene Gallery_Dishes_1</c>.</summary>
public static partial class Dishes
{
    /// <summary>By the recipe's catalogue number.</summary>
    public static IReadOnlyDictionary<int, Dish> ByNumber { get; } = new Dictionary<int, Dish>
    {
        [1] = HamburgerSteak,
    };

    /// <summary>What is served when a dish can't be had.</summary>
    public static Dish Covered => new Dish(Course.Side, Ware.Plate(Lilac),
        Shiny(() => Dome(Steel, 8.6f, 7.5f).Add(Disc(SteelShade, 9, 0.6f)).Add(Blob(Brass, 1.2f, 1, 1.2f).Move(0, 7.3f, 0)))).Cold;

    static Dish HamburgerSteak => new(Course.Meat, Ware.Plate(Sky),
        Seared(() => Patty().At(0.4f, 2.6f, turn: -8)),
        Shiny(() => Pool(Gravy, 5.9f).Scale(1.2f, 1, 0.95f).At(0.4f, 3.2f)
            .Add(Coat(Gravy, 6, 2.1f, 4.7f, 2.5f, cover: 0.42f, runs: 0.75f).At(0.4f, 2.6f, turn: -8))
            .Add(Block(Butter, 2.1f, 0.75f, 1.7f).Add(Pool(Sunshine, 1.6f).Scale(1, 0.4f, 0.9f)).At(0.5f, 2.3f, 4.42f, turn: 25))
            .Add(CherryTomato().At(7.3f, -1.8f, 0.4f))
            .Add(Shape.Many(3, i => CarrotFlower().Turn(32, 0, 0).At(-7.6f + 0.5f * i * i, 0.2f - 1.9f * i, 0.7f + 0.3f * i, turn: -25)))),
        Soft(() => Lettuce(3.6f).Turn(14, 0, 0).At(5.4f, -3.8f, 0.8f)
            .Add(Broccoli().Scale(1.15f).At(4.2f, -4.8f, 0.9f)).Add(Broccoli().At(1.4f, -6.4f, 1.2f, turn: 50))
            .Add(Shape.Many(9, i => Chip().Turn(0, 0, 22).At(-1.2f - 0.95f * (i % 4) - 0.5f * (i / 4), -5.2f, 0.9f + 0.9f * (i / 4), turn: 65 + 23 * (i % 3))))
            .Add(Herbs(16, 2.8f, 0.3f).At(0.4f, 2.6f, 4.35f))
            .Add(Sprig().Scale(0.6f).At(0.5f, 2.3f, 5.2f))));

    /// <summary>Plump, with a crust of little bumps.</summary>
    static Shape Patty() => Shape.Ball(6, 2.1f, 4.7f, squareness: 2.5f, segments: 64)
        .Deform(point => point * (1 + 0.014f * MathF.Sin(3.1f * point.X + 2 * point.Y) * MathF.Sin(2.7f * point.Z + 4 * point.Y))).Move(0, 2.1f, 0);

    static Helping Soft(Func<Shape> model) => new(Materials.Vegetable, model);

    static Helping Shiny(Func<Shape> model) => new(Materials.Wet, model);

    /// <summary>Browned meat, modelled in white.</summary>
    static Helping Seared(Func<Shape> model) => new(Materials.Mottled(Color.Hex(0x9A4A22), 0.45f, 0.3f, 0.5f).Tinted(Color.Hex(0xCB7632)), model);
}
