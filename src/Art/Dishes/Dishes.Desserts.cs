using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.Art;

// Desserts that are not baked.
public static partial class Dishes
{
    static Dish IceCream => new(Course.Sweet, Ware.Coupe(Sky), Soft(() => Shape.Many(3, i =>
        Scoop(i switch { 0 => Chocolate.Lighter(0.15f), 1 => Rose, _ => EggCream }).At(0, -2.8f).Turn(0, 120 * i, 0))
        .Add(Swirl(Cream).Scale(1.3f).Move(0, 3.4f, 0)).Add(Blob(Cherry, 0.9f, 0.9f, 0.9f).Move(0, 5.6f, 0))
        .Add(Shape.Capsule(new(-2, 2, -2), new(-5, 6.6f, -3.4f), 0.5f).Paint(Golden)).Add(Sprinkles(4, 0.8f).Move(0, 3.7f, 0))));

    static Dish ShavedIce => new(Course.Sweet, Ware.Coupe(Mint), Shiny(() => IceWithSyrup(Cherry)
        .Add(Foods.Kiwi.Slice().Scale(0.7f).Turn(68, 0, 0).At(-2.6f, 5.2f, 2, -28))
        .Add(Shape.Torus(1.3f, 0.65f).Scale(1, 0.7f, 1).Paint(Sunshine).Turn(62, 0, 0).At(2.6f, 5, 2, 28))
        .Add(Berry().Scale(1.2f).At(0, 6, 1.7f))
        .Add(Blob(Cherry, 1, 1, 1).Move(0, 6.3f, 0)).Add(Sprig().Move(0.6f, 7.6f, 0))));

    static Dish ChocolateMousse => new(Course.Sweet, Ware.Coupe(Rose), Shiny(() => Disc(Chocolate, 6.2f, 0.6f)
        .Add(Swirl(Chocolate.Lighter(0.15f)).Scale(3.9f, 2.1f, 3.9f)).Add(Swirl(Cream).Scale(1.2f).Move(0, 3.2f, 0))
        .Add(Berry().Ring(5, 4.3f, 0.8f)).Add(ChocolateHeart().Scale(0.8f).Wreath(5, 5.1f, 0.9f, 36))));

    static Dish PuddingWithFruit => new(Course.Sweet, Ware.Plate(Sky), Shiny(() => TurnedOutPudding().Scale(0.85f).At(0, -1)))
    {
        Morsels =
        [
            new(new(6.8f, 0.5f, -0.4f), 60, Shiny(() =>
                Shape.Torus(1.8f, 0.9f).Scale(1, 0.7f, 1).Paint(Sunshine).Turn(30, 0, 20).Move(0, 1, 0).Row(2, 2.6f))),
            new(new(-6.8f, 0.5f, -0.6f), -50,
                Shiny(() => Foods.Kiwi.Slice().Scale(0.85f).Turn(40, 0, 20).Move(0, 1.2f, 0).Row(2, 2))),
            new(new(3.4f, 0.3f, 6), 10, Shiny(() => AppleBunny().Row(2, 3.2f))),
            new(new(-4, 0.3f, 5.8f), 0, Shiny(() => Swirl(Cream).Scale(1.4f).At(1.2f, 0).Add(Berry().At(-1.5f, 0.4f)))),
            new(new(0, 0.3f, -7.4f), 0, Shiny(() => Blob(Tangerine, 1.2f, 1.1f, 1.2f).Row(3, 2.3f))),
        ],
        Topping = new(new(0, 4.85f, -1), 0, Shiny(() => CreamAndCherry().Scale(0.85f))),
    };

    static Dish CaramelPudding =>
        new(Course.Sweet, Ware.Plate(Mint), Shiny(() => TurnedOutPudding().Add(CreamAndCherry().Move(0, 5.7f, 0))));

    static Dish SesameBalls => new(Course.Sweet, Ware.Plate(Cherry), Soft(() =>
        Piled(Fritter.SesameBall.Coat().Paint(Golden).Add(Fritter.SesameBall.Bare!()).Move(0, 2.2f, 0))));

    static Dish SweetRiceSkewers => new(Course.Sweet, Ware.Oblong(Burner).Tinted, Shiny(() =>
        Detail.Coarse(() => Shape.Many(3, row => Skewer(4, 3, _ => Blob(EggCream, 1.65f, 1.6f, 1.65f)
            .Add(Coat(Crust.Darker(0.25f), 1.65f, 1.6f, 1.65f, cover: 0.5f))).At(0, 4.1f * row - 4.1f, turn: -8)))));

    /// <summary>Its caramel runs down.</summary>
    static Shape TurnedOutPudding() => Pool(Crust.Darker(0.3f), 7).Add(Pudding());

    static Shape CreamAndCherry() => Swirl(Cream).Scale(1.3f, 1, 1.3f).Add(CupcakeTopping(0).Scale(0.8f).Move(0, 1.5f, 0));

    /// <summary>A piece of apple whose peel was left on as two ears.</summary>
    static Shape AppleBunny() => Blob(EggCream, 1.3f, 1.1f, 2.1f)
        .Add(Shape.Ball(0.5f, 0.3f, 1.5f).Paint(Cherry).Turn(14, 14, 0).Move(0.6f, 2.3f, -0.7f).AndMirrored())
        .Add(Shape.Ball(0.25f, 0.25f, 0.25f, segments: 12).Paint(Text).Move(0.6f, 1.5f, 1.5f).AndMirrored());
}
