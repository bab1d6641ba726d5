using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

// Cakes, creams and other sweets.
public static partial class Preparations
{
    /// <summary>How many slices of <see cref="LemonOnBase"/> there are.</summary>
    public const int LemonsOnBase = 12;

    const int LemonsInOuterRing = 8;

    /// <summary>Three pancakes, 4.9 high.</summary>
    public static Shape PancakeStack() => Shape.Many(3, i =>
        Shape.Lathe((0, 0, 0, Golden), (6.8f, 0, 0.7f, Butter), (6.8f, 1.6f, 0.7f), (5.6f, 1.65f, 0, Crust), (0, 1.7f))
            .At(0.3f * (i % 2), 0, 1.6f * i));

    /// <summary>Turned out of its mould, with caramel on top; 5.8 high and 11.6 wide.</summary>
    public static Shape Pudding() => Shape.Lathe(
        (0, 0, 0, Sunshine), (5.8f, 0, 0.5f), (4.6f, 4.4f), (4.55f, 4.7f, 0, Gravy), (4.3f, 5.8f, 0.6f), (0, 5.8f));

    /// <summary>A round of melted chocolate, 1.2 high.</summary>
    public static Shape ChocolateDrop(Color color) =>
        Shape.Lathe(32, (0, 0), (2.7f, 0, 0.5f), (2.5f, 1.1f, 0.5f), (0, 1.2f)).Paint(color);

    /// <summary>Every third one is white, and no two have the same nuts and dried fruit.</summary>
    public static Shape ChocolateNutDrop(int number) => ChocolateDrop(number % 3 == 2 ? EggCream : Chocolate)
        .Add(DriedTopping(number % 4).At(0.9f, -0.6f, 1, 30)).Add(DriedTopping((number + 1) % 4).At(-0.9f, -0.7f, 1))
        .Add(DriedTopping(4 + number % 4).At(0, 1, 1, -40));

    /// <summary>Of pink chocolate, standing and leaning back a little.</summary>
    public static Shape ChocolateHeart() => Layers(Heart(1.5f), (Rose, 0.7f)).Turn(66, 0, 0).Move(0, 1.2f, 0);

    /// <summary>Ice cream as it comes out of the scoop, with a ragged skirt.</summary>
    public static Shape Scoop(Color flavour) =>
        Blob(flavour, 2.8f, 2.5f, 2.8f).Add(Shape.Torus(2.6f, 0.55f).Craggy().Paint(flavour).Move(0, 1.4f, 0)).Move(0, -0.6f, 0);

    public static Color MintCream => Mint.Lighter(0.25f);

    /// <summary>A paper with its sponge and a swirl of cream. What goes on top sits at y = 7.3.</summary>
    /// <param name="flavour">From 0 to 2.</param>
    public static Shape CreamCupcake(int flavour) => Bakery.CupcakeSide(flavour == 1 ? Rose : Sky)
        .Add(SoftSwirl.Whole(flavour switch { 0 => Rose, 1 => Cream, _ => MintCream }).Scale(0.66f, 0.42f, 0.66f)
            .Move(0, 4.1f, 0))
        .Add(Sprinkles(2.2f, 1.4f).Move(0, 5.9f, 0));

    /// <summary>A cherry, a star, a strawberry, a heart, a bear or a slice of lemon, about 3 wide.</summary>
    public static Shape CupcakeTopping(int kind) => kind switch
    {
        0 => Blob(Cherry, 1.15f, 1.1f, 1.15f)
            .Add(Shape.Sweep([new(0, 2, 0), new(0.3f, 3, 0), new(1, 3.9f, 0)], 0.13f).Paint(DarkLeaf)),
        1 => Layers(Outline.Star(5, 2, 1.1f, 0.3f), (Golden, 0.7f))
            .Add(Layers(Outline.Star(5, 1.4f, 0.75f, 0.25f), (Sunshine, 0.3f)).Move(0, 0.62f, 0))
            .Turn(74, 0, 0).Move(0, 1.4f, 0),
        2 => Berry().Scale(1.05f),
        3 => Layers(Heart(1.5f), (Chocolate, 0.8f)).Turn(74, 0, 0).Move(0, 1.3f, 0),
        4 => Bear(),
        _ => Foods.Lemon.Slice().Scale(0.62f).Turn(70, 0, 0).Move(0, 1.6f, 0),
    };

    public static Shape Sprinkle(int index) =>
        Shape.Ball(0.4f, 0.14f, 0.14f, segments: 4).Paint((index % 3) switch { 0 => Sunshine, 1 => Sky, _ => Cherry });

    public static Shape Sprinkles(float radius, float dome) => Shape.Many(3, i => Sprinkle(i).Strewn(6, radius, dome, i));

    /// <summary>A mountain of shaved ice, 6 in radius and 6.6 high, whose top has drunk the syrup.</summary>
    public static Shape IceWithSyrup(Color syrup) => Dome(Color.White, 6, 6.6f).Craggy(0.34f).Paint(point =>
        Color.Lerp(Color.White, syrup, Maths.Clamp01((point.Y - 3 + 0.8f * MathF.Sin(1.6f * point.X)) / 2.6f)));

    /// <summary>Three golden sheets of sponge with jam, cream and halved strawberries between them, 7.8 high.</summary>
    public static Shape StrawberrySponge(float radius)
    {
        Color crumb = Color.Lerp(SpongeDough, Golden, 0.3f), jam = Cherry.Darker(0.1f);
        const float Band = 3.05f;
        int berries = (int)(2 * radius);
        return Layers(Round(radius), (crumb, 1.78f), (jam, 0.5f), (Cream, 1.01f), (crumb, 1.78f), (jam, 0.5f), (Cream, 1.01f),
                (crumb, 1.78f))
            .Add(Shape.Many(2 * berries, i => HalvedBerry().Move(0, 2.62f + Band * (i % 2), radius - 0.06f)
                .Turn(0, 360f * (i / 2 + 0.5f * (i % 2)) / berries, 0)));
    }

    /// <summary>Its cut face, which looks towards +z. A cake has many of them.</summary>
    static Shape HalvedBerry()
    {
        var core = Coral.Lighter(0.35f);
        return Shape.Lathe(12, (1, -0.1f, 0, Cherry), (0.8f, 0.2f, 0, Cherry), (0.42f, 0.25f, 0, Cherry), (0.36f, 0.26f, 0, core),
            (0, 0.26f, 0, core)).Turn(90, 0, 0).Scale(1.1f, 0.78f, 1);
    }

    /// <summary>A sheet of sponge rolled up around chocolate cream. It lies along x.</summary>
    public static Shape SpongeRoll(float radius, float length)
    {
        const int steps = 18;
        var spiral = Enumerable.Range(1, steps).Select(i =>
            Rotations.Euler(0, 720f * i / steps, 0) * new Vector3(0, 0, (radius - 0.8f) * i / steps));
        var end = Shape.Cylinder(radius - 0.35f, 0.3f, 0.1f, 40).Paint(SpongeDough).Move(0, -0.2f, 0)
            .Add(Shape.Sweep([.. spiral], _ => 0.3f, flatness: 0.4f).Paint(Chocolate).Move(0, 0.08f, 0));
        return Shape.Cylinder(radius, length, 0.4f, 40).Paint(SpongeSkin).Move(0, -length / 2, 0).Turn(0, 0, 90)
            .Add(end.Turn(0, 0, -90).Move(length / 2, 0, 0).AndMirrored()).Move(0, radius, 0);
    }

    /// <summary>The side on which sponge was baked.</summary>
    public static Color SpongeSkin => Color.Lerp(SpongeDough, Grain, 0.55f);

    public static Color SpongeDough => Color.Lerp(Butter, Dough, 0.45f);

    public static Color CrepeDough => Color.Lerp(Butter, Dough, 0.5f);

    /// <summary>The layers of a mousse cake before the cream goes on: biscuit, and mousse with lemon curd.</summary>
    public static readonly (Color Color, float Height)[] LemonMousse =
        [(Crust, 0.9f), (Yolk, 0.4f), (Lemon.Lighter(0.42f), 1.25f), (Yolk, 0.36f), (Lemon.Lighter(0.42f), 1.15f)];

    /// <summary>A slice that stands on a cake and leans back.</summary>
    public static Shape LeaningLemon() => Foods.Lemon.Slice().Scale(0.85f).Turn(62, 0, 0);

    /// <summary>One of the thin slices of lemon that cover a biscuit base of 9 in radius, in two rings.</summary>
    public static Shape LemonOnBase(int i)
    {
        var (angle, distance) = i < LemonsInOuterRing ? (360f / LemonsInOuterRing * i, 6.1f) : (60 + 90 * i, 2.4f);
        return Foods.Lemon.Slice(0.35f).Scale(1.02f, 0.8f, 1.02f).Turn(5, 0, 0)
            .Move(0, 0.28f + 0.05f * (i % 3), distance).Turn(0, angle, 0);
    }

    /// <summary>One of those on a cherry pie, of which some are darker.</summary>
    public static Shape PieCherry(int number, float size = 1) =>
        Blob(number % 3 == 0 ? Cherry : Cherry.Darker(0.25f), 1.2f * size, 1.1f * size, 1.2f * size)
            .Add(Bit(Color.White, 0.28f, 0.12f, 0.2f).Move(0.5f, 1.95f, 0.3f).Scale(size));

    /// <summary>The head of a little bear made of biscuit.</summary>
    static Shape Bear() => Blob(Golden, 1.5f, 1.35f, 1.1f)
        .Add(Blob(Golden, 0.55f, 0.55f, 0.4f).Move(1.05f, 1.9f, 0).AndMirrored())
        .Add(Blob(Cream, 0.65f, 0.45f, 0.4f).Move(0, 0.55f, 0.85f)).Add(Bit(Text, 0.2f, 0.15f, 0.12f).Move(0, 1.2f, 1.25f))
        .Add(Bit(Text, 0.16f, 0.2f, 0.12f).Move(0.6f, 1.65f, 0.9f).AndMirrored());
}
