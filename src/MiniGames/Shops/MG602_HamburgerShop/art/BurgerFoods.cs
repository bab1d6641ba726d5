/*
 * Models the eight foods from simple shapes and hands them out by number, as templates for the
 * counter, as pictures for the order slip and as objects for the icon. All three ways go through
 * Build, so a food looks the same wherever it appears. The pie, the sandwich and the two boxes
 * take their outline from TrayArt, which also shapes the hollows, so that a changed outline alters
 * food and hollow together.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG602;

/// <summary>What the shop sells. The foot of each food fits a hollow of the tray.</summary>
static class BurgerFoods
{
    const float PictureSize = 138;

    /// <summary>
    /// The place in this list is the food's number, which FoodData.Number and the tray on the icon
    /// refer to. Reordering the list changes which food they show.
    /// </summary>
    static readonly Func<Shape>[] All = [Burger, Doughnut, OrangeJuice, Milk, FriesBox, NuggetBox, Pie, Sandwich];

    public static SceneObject[] Templates => [.. All.Select((_, number) => SceneObject.Template(() => Build(null, number)))];

    /// <summary>As it is drawn on the order.</summary>
    public static Sprite Picture(FoodData food) => Photos.Of("Burger food", PictureSize, PictureSize,
        place => Build(place, food.Number), variant: food.Number, pitch: 38);

    /// <summary>
    /// The number must lie between 0 and 7, or the lookup in All throws. Without a parent the food
    /// stands alone, as the templates need it.
    /// </summary>
    public static SceneObject Build(SceneObject? parent, int number) =>
        new SceneObject($"Food {number}", parent).Showing(Meshes.Of(All[number]), Materials.Vegetable);

    static Shape Burger() => Detail.Coarse(() => BeefBurger().Scale(0.68f));

    /// <summary>
    /// The icing is a second ring whose points below 0.1 are lifted to that height, so it covers
    /// just the upper half of the dough. The sprinkles lie on three circles, with radius 1.5, 2.2
    /// and 2.9, and 137 degrees from one to the next keeps them from forming rows. Number 4, for
    /// example, is blue, at radius 2.2 and 188 degrees.
    /// </summary>
    static Shape Doughnut() => Shape.Torus(2.2f, 1.45f, 32).Scale(1, 0.95f, 1).Move(0, 1.4f, 0).Paint(Grain.Lighter(0.1f))
        .Add(Shape.Torus(2.2f, 1.5f, 32).Scale(1, 0.9f, 1).Deform(static point => point with { Y = MathF.Max(point.Y, 0.1f) })
            .Paint(Rose.Lighter(0.05f)).Move(0, 1.65f, 0))
        .Add(Shape.Many(22, static i => Shape.Capsule(new(-0.3f, 0, 0), new(0.3f, 0, 0), 0.16f)
            .Paint(i % 3 == 0 ? Sunshine : i % 3 == 1 ? Sky : Enamel).Turn(0, 77 * i, 0)
            .Move(2.2f + 0.7f * (i % 3 - 1), 3.02f - 0.2f * (i % 2), 0).Turn(0, 137 * i, 0)));

    /// <summary>A square carton with a bent straw.</summary>
    static Shape OrangeJuice() => Shape.Box(6, 6.6f, 6, 0.5f).Paint(Tangerine).Move(0, 3.3f, 0)
        .Add(Shape.Box(6.1f, 1.1f, 6.1f, 0.4f).Paint(Leaf).Move(0, 6.5f, 0))
        .Add(Shape.Ball(1.9f, 1.9f, 0.3f).Paint(Enamel).Add(Shape.Ball(1.5f, 1.5f, 0.4f).Paint(Oil)).Move(0, 3.2f, 3).Around(4))
        .Add(Shape.Sweep([new(0.8f, 6.8f, -0.6f), new(0.8f, 9, -0.6f), new(-1.6f, 10.2f, -0.6f)], 0.42f).Paint(Cherry));

    /// <summary>A carton with a gable, spotted like a cow.</summary>
    static Shape Milk() => Shape.Box(6, 5.4f, 6, 0.5f).Paint(Enamel).Move(0, 2.7f, 0)
        .Add(Shape.Extrude([(-2.9f, 0, 0.2f), (2.9f, 0, 0.2f), (0, 2.6f, 0.3f)], 5.8f, 0.2f).Turn(-90, 0, 0)
            .Paint(Sky).Move(0, 5.2f, 0))
        .Add(Shape.Box(0.8f, 1.4f, 5.8f, 0.3f).Paint(Sky.Darker(0.15f)).Move(0, 8, 0))
        .Add(Shape.Ball(1.3f, 1, 0.25f).Move(-1.1f, 3.6f, 3).Add(Shape.Ball(0.9f, 1.2f, 0.25f).Move(1.5f, 1.8f, 3))
            .Paint(Iron).Around(4));

    static Shape FriesBox() => HexagonBox(Cherry, 5).Add(Shape.Many(16, static i =>
        Foods.Fry(i).Scale(0.8f).Turn(0, 0, 90).Turn(10 * Shape.Jitter(i, 2) - 5, 40 * i, 9 * Shape.Jitter(i, 1))
            .Paint(i % 2 == 0 ? Sunshine : Butter).Move(0, 5.4f + 1.3f * Shape.Jitter(i, 3), 0).Move(Shape.Spread(i, 16, 2.7f))));

    /// <summary>
    /// The first nugget lies 1.1 higher than the other five, which gives the heap a top.
    /// </summary>
    static Shape NuggetBox() => HexagonBox(Mint, 2.8f).Add(Shape.Many(6, static i =>
        Shape.Ball(1.5f, 1.2f, 1.2f, squareness: 2.5f, segments: 14).Craggy(0.1f)
            .Paint(i % 2 == 0 ? Golden : Crust.Lighter(0.15f))
            .Turn(0, 60 * i, 20).Move(0, i == 0 ? 4.4f : 3.3f, 0).Move(Shape.Spread(i, 6, 2.6f))));

    /// <summary>A slice of cherry pie under its lattice.</summary>
    static Shape Pie() => Wedge(0.96f, 0.8f).Paint(Golden).Move(0, 0.4f, 0)
        .Add(Wedge(0.9f, 2).Paint(Cherry.Darker(0.08f)).Move(0, 1.7f, 0))
        .Add(Shape.Many(7, static i => Shape.Ball(0.8f, 0.85f, 0.65f).Paint(i % 2 == 0 ? Golden : Crust.Lighter(0.25f))
            .Move(0.95f * (i - 3), 2.7f, 2.5f)))
        .Add(Shape.Join(Strip(-2.6f, 1.9f, 0.9f, -2.6f), Strip(2.6f, 1.9f, -0.9f, -2.6f), Strip(0, 2.2f, 1.9f, -0.6f),
            Strip(0, 2.2f, -1.9f, -0.6f)).Paint(Dough.Darker(0.04f)));

    /// <summary>White bread, cheese, ham and lettuce.</summary>
    static Shape Sandwich()
    {
        // Height of the stack so far, shared with Layer. The calls below run from left to right,
        // so their order is the order of the layers from the bottom up.
        float top = 0;
        return Layer(Crust, 0.94f, 0.9f).Add(Layer(Leaf, 1, 0.4f)).Add(Layer(Rose, 0.94f, 0.5f)).Add(Layer(Sunshine, 0.98f, 0.4f))
            .Add(Layer(Crust, 0.94f, 0.9f)).Add(Layer(Butter.Lighter(0.35f), 0.82f, 0.12f));

        // Raises the stack and puts the layer's middle half its height below the new top. The
        // lower crust, 0.9 high, ends at 0.9 with its middle at 0.45; the lettuce, 0.4 high, then
        // ends at 1.3 with its middle at 1.1.
        Shape Layer(Color color, float size, float height) =>
            Wedge(size, height).Paint(color).Move(0, (top += height) - height / 2, 0);
    }

    /// <summary>
    /// Sizes up to 1 keep the foot inside the hollow's rim, which is drawn at 1.1.
    /// </summary>
    static Shape Wedge(float size, float height) => Shape.Extrude(TrayArt.OutlineOf(MG602_HOLE_TYPE.DELTA, size), height);

    /// <summary>
    /// The cherry filling ends at y 2.7, so a strip centred at 2.75 lies about half sunk in it.
    /// </summary>
    static Shape Strip(float fromX, float fromZ, float toX, float toZ) =>
        Shape.Capsule(new(fromX, 2.75f, fromZ), new(toX, 2.75f, toZ), 0.38f);

    /// <summary>
    /// The dark slab stands 0.1 above the top and is narrower than the box, so that it reads as the
    /// open mouth between the walls.
    /// </summary>
    static Shape HexagonBox(Color paint, float height)
    {
        return Slab(0.94f, height).Paint(paint).Move(0, height / 2, 0)
            .Add(Slab(0.97f, 0.9f).Paint(Enamel).Move(0, height * 0.45f, 0))
            .Add(Slab(0.8f, 0.2f).Paint(paint.Darker(0.4f)).Move(0, height, 0));

        // The last argument stays at or below a third of the thickness: 0.3 for a wall 5 high, but
        // about 0.07 for the slab of 0.2.
        static Shape Slab(float size, float thickness) =>
            Shape.Extrude(TrayArt.OutlineOf(MG602_HOLE_TYPE.HEXAGON, size), thickness, MathF.Min(0.3f, thickness / 3));
    }
}
