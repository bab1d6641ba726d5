/*
 * Models toppings, creams and cups as shapes and turns them into sprites. Of chooses the row's
 * size and model and hands them to Taken, which photographs the shape; Picture stacks three such
 * sprites into the small cupcake on an order. A kind is a number within its row, and the same
 * number means something different in each row.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG667;

/// <summary>The parts of the cupcakes, photographed. Within a row, each has its colour and its shape.</summary>
static class CupcakeArt
{
    /// <summary>How high cream and topping sit on the cup.</summary>
    public const float CreamAt = 47, ToppingAt = 91;

    /// <summary>
    /// One camera angle serves the three rows, so their separate photos fit together when stacked.
    /// </summary>
    const float Pitch = 14, PictureSize = 0.56f;

    static readonly Vector2 Topping = new(76, 76), CreamSize = new(106, 74), Cup = new(116, 82);

    /// <summary>
    /// Indexed by kind, as Papers is, so creams and cups exist for kinds 0 to 4. A new kind needs
    /// an entry in both as well as its shape.
    /// </summary>
    static readonly Color[] Creams =
        [Chocolate.Lighter(0.12f), Cream, Palette.Lilac.Lighter(0.1f), Palette.Rose.Darker(0.04f), Palette.Mint.Lighter(0.2f)];

    static readonly Color[] Papers =
        [Palette.Mint.Darker(0.1f), Palette.Cocoa, Palette.Lilac.Darker(0.25f), Palette.Cherry, Palette.Sky];

    public static Sprite Of(CupcakePart part, int kind) => part switch
    {
        CupcakePart.TOP => Taken("Topping", Topping, ToppingOf, kind),
        CupcakePart.MDL => Taken("Cream", CreamSize, CreamOf, kind),
        _ => Taken("Cup", Cup, CupOf, kind),
    };

    /// <summary>A whole cupcake on an order.</summary>
    /// <param name="kinds">From the top down.</param>
    public static void Picture(SceneObject place, int[] kinds)
    {
        // Lowers the cup so that the cream, not the cup, sits near the middle of the place: -0.56
        // * 47 + 2 is about -24, and the cream ends up 2 above it.
        var cupcake = Ui.Group(place, "Cupcake", 0, -PictureSize * CreamAt + 2);
        cupcake.LocalScale = new(PictureSize, PictureSize, 1);
        // Goes from the last kind to the first, because each part must cover the one below it.
        Ui.Image(cupcake, Of(CupcakePart.BTM, kinds[2]));
        Ui.Image(cupcake, Of(CupcakePart.MDL, kinds[1]), y: CreamAt);
        Ui.Image(cupcake, Of(CupcakePart.TOP, kinds[0]), y: ToppingAt);
    }

    static Sprite Taken(string name, Vector2 size, Func<int, Shape> model, int kind) => Photos.Of(name, size.X, size.Y,
        place => place.Part(name, Materials.Vegetable, Meshes.Of(kind, model)), (name, kind), Pitch);

    /// <summary>
    /// The numbers don't run parallel throughout: kind 3 uses CupcakeTopping(4). Kind 2 sets three
    /// berries side by side and lifts the middle one by 1.7 onto the others.
    /// </summary>
    static Shape ToppingOf(int kind) => kind switch
    {
        0 => CupcakeTopping(0),
        1 => CupcakeTopping(1),
        2 => Shape.Many(3, static i => Blueberry().Move(1.05f * (i - 1), i == 1 ? 1.7f : 0, 0)),
        3 => CupcakeTopping(4),
        _ => ChocolateHeart(),
    };

    static Shape Blueberry() => Blob(Palette.Rgb(0x6577E8), 1, 0.95f, 1)
        .Add(Shape.Torus(0.4f, 0.14f, 12).Paint(Palette.Rgb(0x4050B8)).Turn(50, 0, 0).Move(0, 1.7f, 0.62f));

    static Shape CreamOf(int kind)
    {
        var color = Creams[kind];
        return kind switch
        {
            0 => Dome(color, 3.4f, 3.1f).Deform(static point => Ribbed(point)).Add(Sprinkles(2.5f, 0.9f).Move(0, 2.3f, 0)),
            1 => Swirl(color).Ring(6, 2.1f).Add(Swirl(color).Scale(1.2f).Move(0, 0.9f, 0)),
            2 => SoftSwirl.Whole(color).Scale(0.66f, 0.44f, 0.66f),
            3 => Blob(color, 1.7f, 1.3f, 1.7f).Ring(5, 1.9f, 0.9f).Add(Blob(Palette.Butter, 1, 0.8f, 1).Move(0, 2.2f, 0)),
            _ => Blob(color, 1.15f, 1.1f, 1.15f).Ring(7, 2.1f, 0.9f).Add(Blob(color, 1.15f, 1, 1.15f).Ring(4, 1, 2)),
        };
    }

    /// <summary>
    /// Pushes points out and in by up to 9 percent, nine times around. At 0 degrees the factor is
    /// 1.09, at 20 it is 0.91, at 40 it is 1.09 again. Restoring Y keeps the height as it was.
    /// </summary>
    static Vector3 Ribbed(Vector3 point) =>
        (point * (1 + 0.09f * MathF.Cos(9 * MathF.Atan2(point.Z, point.X)))).WithY(point.Y);

    static Shape CupOf(int kind)
    {
        // The prints follow the cup's slant, so higher ones need a larger radius, as 2.72 and 2.95
        // for the dots. The upper ring of 9 dots is turned by 20 degrees, half of 360 / 9, and so
        // stands over the gaps of the lower. Hearts and stars are flat and are turned by 80
        // degrees to lie against the side.
        var print = kind switch
        {
            0 => Shape.Capsule(new(0, 0.5f, 0), new(0, 2.3f, 0.55f), 0.2f).Paint(Cream).Move(0, 0, 2.35f).Around(14),
            1 => Bit(Cream, 0.34f, 0.34f, 0.2f).Ring(9, 2.72f, 1)
                .Add(Bit(Cream, 0.34f, 0.34f, 0.2f).Ring(9, 2.95f, 2.1f).Turn(0, 20, 0)),
            2 => Shape.Torus(2.62f, 0.2f).Move(0, 0.9f, 0).Add(Shape.Torus(2.9f, 0.2f).Move(0, 1.9f, 0)).Paint(Cream),
            3 => Layers(Heart(0.72f), (Cream, 0.3f)).Turn(80, 0, 0).Ring(8, 2.7f, 1.6f),
            _ => Layers(Outline.Star(5, 0.95f, 0.45f, 0.1f), (Cream, 0.3f)).Turn(80, 0, 0).Ring(8, 2.7f, 1.5f),
        };
        return Bakery.CupcakeSide(Papers[kind]).Add(Bakery.CupcakeSponge(1)).Add(print);
    }
}
