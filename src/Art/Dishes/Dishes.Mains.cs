using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.Art;

// Meat and fish.
public static partial class Dishes
{
    static Dish HamburgerSteak => new(Course.Meat, Ware.Plate(Sky),
        Seared(() => Patty().At(0.4f, 2.6f, turn: -8)),
        Shiny(() => Pool(Gravy, 5.9f).Scale(1.2f, 1, 0.95f).At(0.4f, 3.2f)
            .Add(Coat(Gravy, 6, 2.1f, 4.7f, 2.5f, cover: 0.42f, runs: 0.75f).At(0.4f, 2.6f, turn: -8))
            .Add(MeltingButter().At(0.5f, 2.3f, 4.42f, turn: 25))
            .Add(CherryTomato().At(7.3f, -1.8f, 0.4f))
            .Add(Shape.Many(3,
                i => CarrotFlower().Turn(32, 0, 0).At(0.5f * i * i - 7.6f, 0.2f - 1.9f * i, 0.7f + 0.3f * i, -25)))),
        Soft(() => Lettuce(3.6f).Turn(14, 0, 0).At(5.4f, -3.8f, 0.8f)
            .Add(Broccoli().Scale(1.15f).At(4.2f, -4.8f, 0.9f)).Add(Broccoli().At(1.4f, -6.4f, 1.2f, turn: 50))
            .Add(Chips().At(-3, -5.2f))
            .Add(Herbs(16, 2.8f, 0.3f).At(0.4f, 2.6f, 4.35f)).Add(Sprig().Scale(0.6f).At(0.5f, 2.3f, 5.2f))));

    static Dish CabbageRolls => new(Course.Meat, Ware.Plate(Sunshine), Shiny(() => Pool(Tomato, 7.8f)
        .Add(Shape.Many(3, i => CabbageRoll(i).At(4.7f * i - 4.7f, 0)).Turn(0, 25, 0)).Add(Herbs(22, 7).Move(0, 0.5f, 0))));

    static Dish Meatballs => new(Course.Meat, Ware.Plate(Mint),
        Seared(() => Piled(Blob(Color.White, 2.2f, 2.1f, 2.2f).Craggy(0.06f))),
        Shiny(() => Piled(Coat(Tomato.Darker(0.3f), 2.2f, 2.1f, 2.2f).Add(Herbs(3, 0.7f).Move(0, 4.45f, 0))).Add(Lettuce(8.6f))));

    static Dish ChickenSkewers =>
        new(Course.Meat, Ware.Oblong(Coral), Shiny(() => Shape.Many(3, row => Skewer(4, 3, i => (i % 2, (i / 2 + row) % 2) switch
        {
            (0, _) => Blob(Crust, 1.6f, 1.3f, 1.6f, 3).Craggy(0.1f).Baked(Gravy, Crust, 2.2f),
            (_, 0) => Blob(Leaf, 1.3f, 1.2f, 1.7f, 3.5f).Baked(PaleLeaf, Pea, 2.4f),
            _ => Blob(Cream, 1.3f, 1.25f, 1.7f, 3.5f).Baked(Golden, Butter.Lighter(0.35f), 1.8f),
        }).At(0, 3.9f * row - 3.9f, turn: -8))));

    static Dish PorkCutlet => new(Course.Meat, Ware.Plate(Lilac),
        Fried(() => Shape.Many(5,
            i => Blob(Color.White, 1.3f, 1.3f, 4.2f - 0.3f * (i - 2) * (i - 2), 4).Craggy(0.08f).At(2.7f * i - 5.4f, 2.8f))),
        Soft(() => Noodles(PaleLeaf, 4, 3.4f, 0.16f).At(1.5f, -4.6f).Add(LemonSlice().At(-5.4f, -3.8f))
            .Add(CherryTomato().At(6.8f, -2.4f))),
        Shiny(() => Drizzle(Gravy, 11, 3).At(0, 2.8f, 2.7f)));

    static Dish Steak => new(Course.Meat, Ware.Plate(Coral),
        Seared(() => Foods.Steak().Scale(1.25f, 1.4f, 1.2f).At(0, 2)),
        Shiny(() => Pool(Gravy, 5.6f).Scale(1.3f, 1, 0.9f).At(0, 2.8f)
            .Add(MeltingButter().At(2.2f, 2.2f, 2.6f, turn: 20))
            .Add(Foods.GratedRadish(new(2.1f, 1.9f, 1.9f)).At(-1.9f, 1.7f, 2.6f)).Add(Herbs(6, 1).At(-1.9f, 1.7f, 4.3f))
            .Add(Block(MeatBurnt, 0.45f, 0.2f, 5.6f).Turn(0, 30, 0).Row(5, 2.1f).At(0, 2, 2.42f))),
        Soft(() => Chips().At(-3.4f, -5).Add(Broccoli().At(2, -5.6f)).Add(CherryTomato().At(5.6f, -4.4f))));

    static Dish FriedChicken => new(Course.Meat, Ware.Plate(Cherry),
        Fried(() => Piled(Fritter.Chicken.Coat().Move(0, 1.9f, 0))),
        Soft(() => Lettuce(8.8f).Add(LemonSlice().At(-5.6f, 5.4f, 0.8f))));

    static Dish HerbRoast => new(Course.Meat, Ware.Board,
        Seared(() => Blob(Color.White, 4.4f, 3, 3.6f, 3).Craggy(0.06f).At(3.6f, -1)),
        Soft(() => Herbs(50, 3, 0.5f).At(3.6f, -1, 5.5f).Add(Meats.Shank().Scale(0.72f).At(3.6f, -1, 3))
            .Add(Shape.Many(4,
                i => RoastSlice().Scale(1.2f).Turn(58 - 12 * i, -50, 0).At(-1.4f - 1.5f * i, 0.5f + i, 2.3f - 0.4f * i)))
            .Add(Blob(Butter, 1.4f, 1.1f, 1.2f).Strewn(3, 2.2f).At(3.4f, 6)).Add(Sprig().At(-3, -5.6f))
            .Add(CherryTomato().At(-6.4f, -4))));

    static Dish BeefInRedWine => new(Course.Meat, Ware.Bowl(Sunshine), Shiny(() => Broth(Gravy.Lighter(0.12f))
        .Add(Blob(MeatDone.Lighter(0.1f), 2, 1.3f, 1.7f, 3).Craggy(0.12f).Strewn(8, 6, 1.1f))
        .Add(Foods.Carrot.Slice().Scale(0.7f).Turn(20, 0, 0).Strewn(6, 6.6f, 1, 2).Move(0, 1, 0))
        .Add(Blob(OnionFlesh, 1.1f, 1, 1.1f).Strewn(5, 6.4f, 1, 4).Move(0, 0.6f, 0))
        .Add(Herbs(14, 6).Move(0, 2.4f, 0)).Add(Sprig().Scale(1.4f).Move(0, 3.6f, 0))));

    static Dish MeatAndPotatoStew => new(Course.Meat, Ware.Bowl(Burner), Shiny(() => Broth(Crust)
        .Add(Blob(Butter, 1.9f, 1.4f, 1.7f, 2.8f).Strewn(7, 6.2f, 1))
        .Add(Blob(MeatDone, 2, 0.6f, 1.2f).Craggy().Strewn(8, 6.4f, 2, 2))
        .Add(CarrotFlower().Strewn(5, 6, 2.4f, 3).Move(0, 0.8f, 0))
        .Add(Bit(Pea, 0.5f, 0.5f, 0.5f).Strewn(12, 6.6f, 3, 4).Move(0, 0.6f, 0))));

    static Dish ButterFriedFish => new(Course.Seafood, Ware.Plate(Sky),
        Fried(() => Blob(Color.White, 7, 1.2f, 3.3f, 2.6f).Deform(point => point * new Vector3(1, 1, 1 + 0.05f * point.X))
            .At(0, 2, turn: -12)),
        Shiny(() => Pool(Butter, 5.6f).Scale(1.35f, 1, 0.9f).At(0, 2.4f).Add(LemonSlice().At(1.4f, 2, 2))
            .Add(Herbs(18, 3).At(-2, 1.6f, 2.4f))
            .Add(Broccoli().At(3.6f, -4.8f)).Add(CarrotFlower().Turn(25, 0, 0).Row(3, 2).At(-2.6f, -4.6f, 0.6f))));

    static Dish ShrimpTempura =>
        new(Course.Seafood, Ware.Plate(Burner).Tinted, Soft(() => Block(Cream, 13, 0.15f, 13).Turn(0, 40, 0)
            .Add(Shape.Many(4, i => Tempura().Scale(1.15f).At(3.3f * i - 5, -0.6f, turn: 9 * i - 14)))
            .Add(Tempura(Fritter.SweetPotato).Turn(24, 0, 0).At(2.2f, 5.4f, 1.5f))
            .Add(Tempura(Fritter.Mushroom).Turn(24, 0, 0).At(-2.4f, 5.6f, 1.5f))
            .Add(LemonSlice().At(-6.4f, 5.4f)).Add(Sprig().Scale(1.3f).At(6.6f, 5.4f))));

    static Dish OctopusBalls => new(Course.Seafood, Ware.Boat, Shiny(() => Shape.Many(2, row =>
        OctopusBall.Turned().Add(OctopusBall.Dressing()).Move(0, OctopusBall.Crown, 0).Row(3, 8.2f).At(0, 8.2f * row - 4.1f))
            .Scale(Ware.BoatSize)));

    static Dish Dumplings => new(Course.Side, Ware.Oblong(Cherry).Tinted, Shiny(() =>
        Gyoza().Turn(0, 70, 0).Row(5, 3.1f).Move(-1.3f, 0, 0)
        .Add(Shape.Lathe((0, 0, 0, KnifeGrip), (1.6f, 0), (2.2f, 1.3f, 0.2f), (1.9f, 1.3f, 0.1f), (1.8f, 0.9f, 0, Gravy),
            (0, 0.9f)).At(8.2f, 4.9f))));

    /// <summary>Plump, with a crust of little bumps.</summary>
    static Shape Patty() => Shape.Ball(6, 2.1f, 4.7f, squareness: 2.5f, segments: 64)
        .Deform(point => point * (1 + 0.014f * MathF.Sin(3.1f * point.X + 2 * point.Y) * MathF.Sin(2.7f * point.Z + 4 * point.Y)))
        .Move(0, 2.1f, 0);

    static Shape MeltingButter() => Block(Butter, 2.1f, 0.75f, 1.7f).Add(Pool(Sunshine, 1.6f).Scale(1, 0.4f, 0.9f));

    static Shape Chips() => Shape.Many(9, i =>
        Chip().Turn(0, 0, 22).At(1.8f - 0.95f * (i % 4) - 0.5f * (i / 4), 0, 0.9f + 0.9f * (i / 4), turn: 65 + 23 * (i % 3)));

    /// <summary>Six in a ring and one on top.</summary>
    static Shape Piled(Shape ball) => ball.Copy().Ring(6, 4.5f, 0.3f).Add(ball.Move(0, 2.4f, 0));
}
