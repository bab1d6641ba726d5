/*
 * Models the cakes, toppings, plate and stand out of simple shapes. The game copies its cakes and
 * toppings from Templates and Toppings, while Tower sets up a small fixed pile for a picture. A
 * cake's number alone chooses its sauce, its turn and its drips: Cake hands it to Model, which
 * joins Body, a pool of sauce and eight calls of Drip.
 */
using static Kelu.Art.Garnish;

namespace Kelu.MiniGames.MG663;

/// <summary>Thick hot cakes with sauce that runs down their sides, what crowns them, and their plate.</summary>
static class HotcakeArt
{
    /// <summary>
    /// A cake's origin is in its underside, so piled cakes stand this far apart. The game also
    /// divides the tower's height by it to light the meter.
    /// </summary>
    public const float Thickness = 4;

    /// <summary>
    /// With 8, Size comes to 15.4 across but only 12 in depth.
    /// </summary>
    const float Radius = 8;

    /// <summary>What holds other cakes, a little less than what is seen.</summary>
    public static readonly Vector3 Size = new(2 * Radius - 0.6f, Thickness, 2 * Radius - 4);

    static readonly Color Side = Palette.Rgb(0xFFEBBB), Honey = Palette.Rgb(0xFFB52E);

    /// <summary>
    /// Templates makes two rounds of these, six cakes, so that the step from the last cake back to
    /// the first changes the sauce as well.
    /// </summary>
    static readonly Color[] Sauces = [Honey, CherryJam, Chocolate];

    /// <summary>No two in a row have the same sauce, and it runs down differently.</summary>
    public static SceneObject[] Templates =>
        [.. Enumerable.Range(0, 2 * Sauces.Length).Select(static number => SceneObject.Template(() => Cake(null, number)))];

    /// <summary>
    /// Each read makes new templates, so a caller that needs them often should keep the array.
    /// </summary>
    public static SceneObject[] Toppings =>
    [
        Topping(static () => Shape.Box(3.6f, 1.5f, 3.6f, 0.4f).Paint(Palette.Butter).Move(0, 1.1f, 0)
            .Add(Pool(Honey, 4.6f))),
        Topping(static () => SoftSwirl.Whole(Cream).Scale(0.7f).Add(Berry().Scale(1.5f).Move(0, 4.6f, 0))),
        Topping(static () => Swirl(Cream).Scale(1.7f).Add(Berry().Scale(1.5f).Ring(3, 3.6f))
            .Add(Sprig().Scale(1.5f).Move(0, 3.2f, 0))),
    ];

    /// <summary>Some cakes that stand for the game.</summary>
    public static void Tower(SceneObject parent)
    {
        Plate(parent).Scaled(0.95f);
        // The undersides are at 1, 5, 9 and 13, which puts the topping at 17, on the side to which
        // the fourth cake leans.
        for (int i = 0; i < 4; i++) Cake(parent, i).At(0.9f * (i % 2 == 0 ? 1 : -1), 1 + Thickness * i, 0);
        Toppings[1].Copy(parent).At(-0.9f, 1 + 4 * Thickness, 0);
    }

    public static SceneObject Plate(SceneObject parent) => Tools.Plate.Build(parent, Palette.Sky);

    public static void Stand(SceneObject parent, float height) => parent.Part("Stand", Materials.Clay, Meshes.Of(height,
        static height => Shape.Cylinder(11.4f, height, 0.6f, 48).Paint(Palette.Wood)));

    static SceneObject Cake(SceneObject? parent, int number)
    {
        var cake = new SceneObject("Hot cake", parent);
        var looks = cake.AddChild("Looks");
        looks.Part("Cake", Materials.Vegetable, Meshes.Of(number, Model));
        looks.Add<Jelly>();
        return cake;
    }

    static Shape Model(int number)
    {
        var sauce = Sauces[number % Sauces.Length];
        // The pool is sunk 0.12 into the top, so that no gap shows under it.
        return Body().Turn(0, 30 * number, 0)
            .Add(Detail.Coarse(() => Pool(sauce, 6.3f)).Scale(1, 0.5f, 1).Turn(0, 50 * number, 0).Move(0, Thickness - 0.12f, 0))
            .Add(Shape.Many(8, i => Drip(i, number).Turn(0, 45 * i + 30 * Shape.Jitter(i, number), 0)).Paint(sauce));
    }

    static Shape Body() => Shape
        .Lathe(36, (0, 0), (Radius, 0, 1.3f), (Radius, Thickness, 1.3f), (0, Thickness)).Paint(static point =>
        {
            // The edge is 0 at half height and 1 at top and bottom: at a height of 3 it is 0.5,
            // still the pale side, and from 3.9 on fully golden.
            float edge = MathF.Abs(point.Y - Thickness / 2) / (Thickness / 2);
            return Color.Lerp(Side, Golden, Maths.SmoothStep(0.5f, 0.95f, edge));
        });

    static Shape Drip(int i, int number)
    {
        // The drip ends at 2.8 - length, so a length above 2.8 would hang below the cake. Length
        // and width take different seeds, so that they vary apart.
        float length = 0.2f + 1.5f * Shape.Jitter(i, number + 7), width = 0.5f + 0.25f * Shape.Jitter(i, number + 3);
        return Shape.Sweep(
            [
                new(0, Thickness - 0.3f, 5.4f), new(0, Thickness - 0.4f, 7.1f), new(0, Thickness - 1.2f, 7.85f),
                new(0, Thickness - 1.2f - length, 7.85f),
            ],
            along => width * (0.9f + 0.3f * along * along), steps: 4, segments: 6);
    }

    static SceneObject Topping(Func<Shape> recipe) =>
        SceneObject.Template(() => new SceneObject("Topping").Showing(Meshes.Of(recipe), Materials.Vegetable));
}
