/*
 * Composes the served form of part of the catalogue in ByNumber, each dish joining a course and
 * its ware to models wrapped by Soft, Shiny or Fried. A dish property makes a new Dish whenever it
 * is read and hands its models over as functions. Calls chain from the inside out: what stands
 * before an Add shapes one piece, and what follows it acts on the whole group, so moving a Turn or
 * Scale across an Add changes the result.
 */
using static Kelu.Art.Bakery;
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.Art;

// Bread, eggs and potatoes.
public static partial class Dishes
{
    static Dish Pizza =>
        new(Course.Staple, Ware.Board, Shiny(() => ToppedPizza(done: 1).Add(Sprig().Move(0, 1.8f, 0))));

    /// <summary>
    /// The drizzle follows the omelette's back, whose top is at 2 + 2.1 = 4.1: its middle lies at
    /// 4.2, and the sag of 0.7 brings its ends down to 3.5.
    /// </summary>
    static Dish CheeseOmelette => new(Course.Side, Ware.Plate(Mint), Shiny(() => Omelette(3.6f).At(0, 2)
        .Add(Pool(Butter.Lighter(0.3f), 2.6f).At(-3.6f, 5)).Add(Drizzle(Tomato, 8, 2.6f, 0.7f, 0.4f).At(0, 2, 4.2f))
        .Add(Salad().At(1, -4.6f))));

    static Dish OmeletteRice => new(Course.Staple, Ware.Plate(Rose), Shiny(() => Omelette(4.6f).At(0, 2.2f)
        .Add(Rice(Salmon, 2.4f, 1.6f).At(-4.6f, 5.4f)).Add(Smile(Leaf, 2.8f).Turn(14, 0, 0).At(0, 3.4f, 4.1f))))
    {
        // Every helping has a single material, so broccoli, fried chicken and tomatoes are kept
        // apart from the wet omelette. Their negative z puts them behind it, as +z is in front.
        Morsels =
        [
            new(new(4.9f, 0, -4.6f), 0, Soft(() => Broccoli().Scale(1.1f).Row(2, 2.6f))),
            new(new(0, 0, -6.2f), 0, Fried(() => Fritter.Chicken.Coat().Scale(1.05f).Move(0, 1.7f, 0))),
            new(new(-4.9f, 0, -4.6f), 0, Shiny(() => StemlessTomato().Ring(3, 1.45f))),
        ],
        Topping = new(new(-4.6f, 3, 2.2f), 0, Soft(() => Flag())),
    };

    /// <summary>On a cocktail stick, as on every child's plate.</summary>
    static Shape Flag() => Shape.Capsule(new(0, 0, 0), new(0, 6, 0), 0.14f).Paint(Wood)
        .Add(Shape.Box(3, 2, 0.16f).Paint(Cherry).Add(Layers(Outline.Star(5, 0.8f, 0.4f, 0.1f), (Sunshine, 0.3f)).Turn(90, 0, 0))
            .Move(-1.5f, 4.9f, 0)).Turn(-20, 0, 0);

    /// <summary>
    /// The hot dog is modelled along z but Drizzle runs along x, hence the quarter turn before the
    /// sauces are added. Their negative sag lifts the ends by 0.2, as the sausage curves upwards.
    /// The last turn carries bun and sauces together.
    /// </summary>
    static Dish HotDog => new(Course.Staple, Ware.Oblong(Sky), Shiny(() => HotDogParts.Whole().Turn(0, 90, 0)
        .Add(Drizzle(Tomato, 12, 1, -0.2f).Move(0, 5, 0.65f)).Add(Drizzle(Lemon, 12, 1, -0.2f).Move(0, 5, -0.65f))
        .Turn(0, -10, 0)));

    static Dish HamBagels => new Dish(Course.Staple, Ware.Plate(Coral).Tinted, Soft(() =>
        HamBagel().Turn(10, 20, 0).At(3.6f, 1.4f).Add(HamBagel().Turn(34, 0, 0).At(-3.8f, -1.6f, 2.2f, turn: -14))
            .Add(CherryTomato().At(-1.6f, 6)).Add(Sprig().At(-4, 5.4f)))).Cold;

    static Dish ChickenBurger => new(Course.Staple, Ware.Plate(Mint), Soft(() => Preparations.ChickenBurger().Scale(1.15f)));

    static Dish BurgerAndFries => new(Course.Staple, Ware.Plate(Sunshine),
        Soft(() => BeefBurger().Scale(0.9f).At(3.4f, 2.4f).Add(Fries().Scale(0.95f).At(-4.6f, -3, turn: 15))));

    static Dish FrenchFries => new(Course.Side, Ware.Plate(Sunshine),
        Soft(() => Fries().Scale(1.15f).At(0.6f, -1.6f).Add(Chip().Strewn(6, 3.4f, 0.8f).At(2.4f, 4.6f))),
        Shiny(() => Swirl(Tomato).Scale(1.4f, 1, 1.4f).At(-5, 4.4f)));

    /// <summary>
    /// The four flaps are the folded edges: each has its long side at 6.5, half the sheet's 13, and
    /// reaches 2.6 inwards. Change the sheet's width and the ring's radius together.
    /// </summary>
    static Dish Galette => new(Course.Staple, Ware.Plate(Sky), Shiny(() => Block(Grain, 13, 0.5f, 13)
        .Add(Layers([(-6.5f, 0, 0.2f), (-3, -2.6f, 2), (3, -2.6f, 2), (6.5f, 0, 0.2f)], (Crust, 0.5f)).Ring(4, 6.5f, 0.6f))
        .Add(RawHamSlices().Scale(0.85f).Move(0, 0.45f, 0)).Add(Foods.FriedEgg().Scale(0.75f, 1, 0.75f).Move(0, 0.8f, 0))
        .Add(Herbs(16, 4).Move(0, 1.35f, 0)).Turn(0, 20, 0)));

    /// <summary>
    /// The six layers add up to 4.4, so the cheese at 3.9 sinks 0.5 into them. The sprig's 4.9 is
    /// the cheese's foot plus its height of 1.
    /// </summary>
    static Dish Lasagne =>
        new(Course.Staple, Ware.Plate(Mint), Shiny(() => Pool(Tomato, 7.4f).Add(Layers(Outline.Rectangle(11, 8.4f, 0.8f),
            (Butter, 0.7f), (Tomato.Darker(0.4f), 1), (Cream, 0.5f), (Butter, 0.6f), (Tomato.Darker(0.4f), 1), (Butter, 0.6f))
            .Add(CheeseTop(11, 8.4f, 1).Move(0, 3.9f, 0)).Add(Sprig().Move(0, 4.9f, 0)).Turn(0, 25, 0))));

    static Dish PotatoGratin => new(Course.Side, Ware.Casserole(Coral), Shiny(() => Gratin(1)));

    static Dish PumpkinGratin => new(Course.Soup, Ware.Plate(Lilac), Shiny(() => SpookyPumpkin(1)));

    static Dish PotatoSnowman =>
        new Dish(Course.Side, Ware.Plate(Cherry), Soft(() => Lettuce(8.4f)
            .Add(SoftSwirl.Whole(PotatoFlesh.Lighter(0.85f), turns: 4, least: 0.6f).Move(0, 0.3f, 0))))
        {
            // The face is a disc tilted by 64 degrees to look forwards. The nose is added after
            // that turn, so its ends are given in upright coordinates.
            Morsels =
            [
                new(new(0, 3.2f, 3.3f), 0, Soft(() => Disc(PotatoFlesh.Lighter(0.85f), 2.9f, 0.8f)
                    .Add(Smile(Text, 2.1f).Move(0, 0.8f, 0.2f)).Turn(64, 0, 0)
                    .Add(Shape.Capsule(new(0, 0.3f, 0.4f), new(0, 0.2f, 2.8f), 0.55f, 0.15f).Paint(Carrot))
                    .Move(0, 2.7f, 0))),
                new(new(5.4f, 0.6f, 3.6f), 0, Soft(() => Broccoli().Scale(1.15f).Row(2, 2.8f).Turn(0, 56, 0))),
                new(new(-5.4f, 0.6f, 3.6f), 0, Soft(() => CherryTomato().Scale(1.15f).Row(2, 2.8f).Turn(0, -56, 0))),
                new(new(0, 0.4f, 0), 0, Soft(() => Shape.Torus(5.7f, 0.7f).Paint(Sunshine)
                    .Add(Shape.Sweep([new(3, 0, 4.9f), new(3.4f, -0.9f, 5.9f), new(3.3f, -1.6f, 7)], 0.65f).Paint(Sunshine))
                    .Scale(0.86f, 1, 0.86f).Move(0, 2, 0))),
            ],
            Topping = new(new(0, 9.2f, 0), 0, Soft(() => Disc(Tomato, 2.3f, 0.5f).Add(Disc(Tomato, 1.5f, 2)))),
        }.Cold;

    /// <summary>
    /// Scaling comes before Ring, so the eggs grow by 1.3 while their distance from the middle
    /// stays 5.9.
    /// </summary>
    static Dish StuffedEggs =>
        new Dish(Course.Side, Ware.Plate(Rose).Tinted, Soft(() => Lettuce(4).Add(CherryTomato().Move(0, 0.4f, 0))
            .Add(HalfEgg().Add(EggFilling().Scale(0.8f).Move(0, 1.3f, 0))
                .Add(Herbs(2, 0.4f).Move(0, 2.8f, 0)).Scale(1.3f).Ring(7, 5.9f)))).Cold;

    public static Shape Omelette(float depth) => Shape.Ball(7.8f, 2.1f, depth, segments: 40)
        .Deform(point =>
        {
            // It lies broadly on its underside, or it would seem to hover.
            float low = Math.Clamp(-point.Y / 2.1f, 0, 0.999f);
            // Turns the lower half's round section into a squarer one, with exponent 4 instead of
            // 2. Halfway down, low is 0.5 and broad about 1.14; above the middle low is 0 and
            // broad 1. The limit of 0.999 keeps the divisor from reaching zero at the bottom. The
            // x² term narrows the ends, to about 0.76 of their depth at x = 7.8.
            float broad = MathF.Pow(1 - MathF.Pow(low, 4), 0.25f) / MathF.Sqrt(1 - low * low);
            return point * new Vector3(broad, 1, broad * (1 - 0.004f * point.X * point.X));
        })
        .Move(0, 2, 0).Baked(Yolk, Sunshine, 3);

    /// <summary>
    /// Heights build on BagelHalf's cut face at 1.8; the cream starts at 1.7 to sink in a little.
    /// BagelTop has its cut face at 0, so 3.6 is where it meets the filling.
    /// </summary>
    static Shape HamBagel() => BagelHalf().Add(Disc(Cream, 4.3f, 0.4f).Move(0, 1.7f, 0)).Add(Lettuce(5).Move(0, 2, 0))
        .Add(Disc(Tomato, 4.3f, 0.6f).Move(0, 2.4f, 0)).Add(RawHamSlices().Scale(0.92f).Move(0, 3, 0))
        .Add(BagelTop().Move(0, 3.6f, 0));

    static Shape Salad() => Lettuce(3.6f).Add(Broccoli().At(1.4f, 0)).Add(CherryTomato().At(-1.8f, 0, 0.8f));
}
