using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.Art;

// Noodles, rice and soups.
public static partial class Dishes
{
    static Dish Carbonara => new(Course.Staple, Ware.Plate(Sky).Tinted, Shiny(() => Noodles(Sunshine, 7.6f, 3.6f)
        .Add(Block(MeatRaw, 1.7f, 0.5f, 0.9f).Strewn(12, 6.2f, 2.5f).Move(0, 1.6f, 0))
        .Add(Blob(Yolk, 1.6f, 0.9f, 1.6f).Move(0, 3.8f, 0))
        .Add(Bit(Text, 0.13f, 0.1f, 0.13f).Strewn(30, 5, 1.6f).Move(0, 2.8f, 0))));

    static Dish SpaghettiBolognese => new(Course.Staple, Ware.Plate(Mint), Shiny(() => Noodles(Sunshine, 7.6f, 3.4f)
        .Add(Coat(Tomato.Darker(0.3f), 5.4f, 2.4f, 5.4f, cover: 0.6f, runs: 0.2f))
        .Add(Bit(Gravy, 0.55f, 0.45f, 0.5f).Strewn(34, 4, 0.9f).Move(0, 4.3f, 0))
        .Add(Sprig().Move(0, 5.7f, 0))));

    static Dish PestoPasta => new(Course.Staple, Ware.Plate(Coral), Shiny(() => Dome(Leaf.Darker(0.15f), 6.4f, 2.6f)
        .Add(BowTies.Strewn(26, 6.6f, 2.9f, size: 1.3f).Move(0, 0.5f, 0)).Add(CherryTomato().Ring(4, 5.4f, 2.2f))
        .Add(Coat(Leaf.Darker(0.25f), 4.4f, 2.5f, 4.4f, cover: 0.6f, runs: 0.25f))
        .Add(Bit(Cream, 0.5f, 0.3f, 0.3f).Strewn(10, 3.4f, 1, 2).Move(0, 4.2f, 0))
        .Add(Sprig().Scale(1.6f).Paint(DarkLeaf).Move(0, 5.2f, 0))));

    static Dish SquidPasta => new(Course.Staple, Ware.Plate(Coral), Shiny(() => Noodles(PanInside, 7.6f, 3.6f)
        .Add(Shape.Torus(1.1f, 0.38f).Paint(Cream).Strewn(7, 5.8f, 2.2f).Move(0, 2.3f, 0))
        .Add(Bit(Tomato, 0.5f, 0.3f, 0.4f).Strewn(8, 5.4f, 2, 2).Move(0, 2.4f, 0)).Add(Sprig().Move(0, 4.6f, 0))));

    static Dish ChilledNoodles => new Dish(Course.Staple, Ware.Bowl(Sky), Shiny(() => Broth(Sky.Lighter(0.65f))
        .Add(Noodles(Cream, 6.4f, 1.7f, 0.22f))
        .Add(Block(Sky.Lighter(0.5f), 2, 1.6f, 2).Turn(12, 0, 9).Ring(6, 6.4f))
        .Add(Blob(Tangerine, 0.9f, 0.8f, 1.7f).Turn(0, 40, 0).Row(3, 1.7f).At(2.4f, 1.6f, 1.5f))
        .Add(Foods.Cucumber.Slice().Scale(0.8f).Turn(25, 0, 20).Row(2, 1.6f).At(-2.6f, 1, 2.5f))
        .Add(StemlessTomato().Scale(0.85f).Turn(20, 0, 0).At(0, -1.6f, 1.8f))
        .Add(Sprig().At(1.4f, -2, 2)))).Cold;

    static Dish SobaNoodles => new(Course.Staple, Ware.Bowl(Burner), Shiny(() => Broth(Golden).Add(Noodles(MeatHalf, 7, 0.9f))
        .Add(Block(Crust, 5.4f, 0.8f, 3.8f).At(2.6f, -2.6f, 1.3f, 25)).Add(FishCake().Row(2, 2.2f).At(-3.6f, -1, 1.5f, 50))
        .Add(SpringOnion(1.8f).At(0, 2, 1.8f))));

    static Dish TempuraUdon => new(Course.Staple, Ware.Bowl(Mint), Shiny(() => Broth(Golden).Add(Noodles(Flour, 7, 0.9f, 0.42f))
        .Add(Tempura().Row(2, 3).At(-0.6f, -1.4f, 0.6f, 55)).Add(FishCake().At(4.4f, 3, 1.2f))
        .Add(SpringOnion(1.6f).At(-2.6f, 4, 1.3f))));

    static Dish Ramen => new(Course.Staple, Ware.Bowl(Cherry), Shiny(() => Broth(Golden).Add(Noodles(Sunshine, 6.8f, 0.9f))))
    {
        Morsels =
        [
            new(new(3.9f, 1.3f, -2.2f), -50, Shiny(() => RoastSlice().Turn(10, 0, 12).Row(2, 2).Scale(1.15f))),
            new(new(-4.3f, 1, 1.4f), 30, Shiny(() => HalfEgg().Scale(1.25f))),
            new(new(-2.2f, 0.4f, -5.4f), 20, Shiny(() => Block(Seaweed, 5, 4.6f, 0.3f).Turn(-24, 0, 0))),
            new(new(1.4f, 1.3f, 4.4f), -20, Shiny(() => FishCake().Turn(8, 0, 0).Row(2, 2.6f))),
        ],
        Topping = new(new(-0.4f, 1.9f, -0.6f), 0, Shiny(() => SpringOnion(2.1f))),
    };

    static Dish LocoMoco => new(Course.Staple, Ware.Plate(Mint).Tinted, Soft(() => Rice(Cream, 8.4f, 1.7f)))
    {
        Morsels =
        [
            new(new(3.9f, 1, 1), 12, Seared(() => Patty().Scale(0.78f, 0.7f, 0.9f))),
            new(new(-4.1f, 1.3f, 2.2f), 0, Shiny(() => Foods.FriedEgg().Scale(0.95f, 1.2f, 0.95f))),
            new(new(-1.6f, 1.2f, -5.2f), 0, Soft(() => Salad().Scale(1.15f).Turn(-9, 0, 0))),
        ],
        Topping = new(new(3.9f, 1, 1), 12, Shiny(() => Coat(Gravy, 4.68f, 1.47f, 4.23f, 2.5f))),
    };

    static Dish Paella =>
        new(Course.Staple, Ware.Casserole(Iron), Shiny(() => Rice(Yolk, 8.3f, 1.1f).Add(Shrimp().Ring(4, 5.2f, 0.9f))
            .Add(Detail.Coarse(() => Clam(PanInside)).Wreath(4, 5.8f, 0.9f, 45)).Add(SquidRing().Ring(4, 2.9f, 1.1f))
            .Add(Bit(Pea, 0.45f, 0.45f, 0.45f).Strewn(14, 7).Move(0, 1.3f, 0))
            .Add(LemonSlice().Move(0, 1.2f, 0))));

    static Dish CrabFriedRice => new(Course.Staple, Ware.Plate(Mint), Shiny(() => Rice(Butter.Lighter(0.25f), 7.2f, 4)
        .Add(Blob(Sunshine, 1, 0.4f, 0.8f).Craggy().Strewn(13, 6.2f, 2.9f, 1).Move(0, 0.7f, 0))
        .Add(CrabMeat().Strewn(11, 5.8f, 3, 2).Move(0, 0.9f, 0))
        .Add(Shape.Torus(0.5f, 0.2f, 10).Paint(Leaf).Strewn(17, 6.4f, 2.9f, 3).Move(0, 1, 0))
        .Add(CrabClaw().Scale(1.5f).Turn(0, 0, -32).Move(1, 3.2f, -0.6f).AndMirrored())));

    static Dish CurryAndRice => new(Course.Staple, Ware.Plate(Sky).Tinted, Soft(() => Rice(Cream, 5.2f, 3.8f).At(3, -2)),
        Shiny(() => Pool(Liquids.Curry.Color.Darker(0.1f), 6.4f).Scale(1, 2.4f, 1).At(-1.8f, 1.6f)
            .Add(Shape.Many(10, i => Blob((i % 3) switch { 0 => Carrot, 1 => Butter, _ => OnionFlesh }, 1.1f, 0.8f, 1, 3)
                .Turn(0, 50 * i, 0).Move(Shape.Spread(i, 10, 4.4f))).At(-2.6f, 2.6f, 0.6f)).Add(Sprig().At(3, -2, 4))));

    static Dish TunaAvocadoSalad =>
        new Dish(Course.Seafood, Ware.Bowl(KnifeGrip), Shiny(() => Broth(Leaf).Add(Lettuce(8).Move(0, 0.2f, 0))
        .Add(Dome(Leaf, 7, 2.3f))
        .Add(Shape.Many(3, kind =>
            Block(kind switch { 0 => Cherry.Lighter(0.1f), 1 => Leaf.Lighter(0.45f), _ => Tomato }, 2.1f, 1.8f, 2.1f)
            .Strewn(kind == 2 ? 10 : 15, 6.8f, 2.6f, 2 * kind + 1)).Move(0, 0.4f, 0))
        .Add(Foods.Lemon.Slice().Scale(0.8f).Turn(50, 0, 0).At(-5.6f, -3, 2.6f)).Add(Sprig().Scale(1.5f).At(0, 0, 4)))).Cold;

    static Dish Sushi => new Dish(Course.Seafood, Ware.Board, Shiny(() => Shape.Many(4, i =>
        Nigiri(i % 3).At(3.9f * i - 5.9f, 2.8f, turn: 18))
        .Add(Shape.Many(3, i => Maki(i == 1 ? Cherry : Pea).At(3.6f * i - 2.2f, -4))).Add(Swirl(Leaf).At(-6, -3.6f)))).Cold;

    static Dish SushiCake => new Dish(Course.Staple, Ware.Plate(Rose), Shiny(() =>
        Layers(Round(7.4f), (Cream, 1.6f), (Leaf, 0.7f), (Rose, 1.5f), (Sunshine, 0.9f)).Add(EggStrips(6.6f).Move(0, 4.45f, 0))
            .Add(Foods.Cucumber.Slice().Scale(0.6f).Turn(70, 0, 0).Ring(18, 7.9f, 1.1f))))
    {
        Morsels =
        [
            new(new(0, 4.4f, 0), 0, Shiny(() => SalmonRose())),
            new(new(3.6f, 4.4f, -3.4f), -45, Shiny(() => Shrimp().Row(2, 3).Scale(1.05f))),
            new(new(-3.9f, 4.4f, -3), 40, Shiny(() =>
                Foods.Cucumber.Slice().Scale(0.85f).Turn(0, 0, 24).Move(0, 1, 0).Row(3, 1.5f))),
            new(new(-3.5f, 4.4f, 3.6f), -45, Shiny(() => EggStar().Scale(0.88f).Move(0, 0.3f, 0).Row(2, 2.7f))),
            new(new(3.7f, 4.4f, 3.4f), 0, Shiny(() => Blob(Tangerine, 0.62f, 0.6f, 0.62f).Strewn(15, 1.9f, 0.8f))),
        ],
        Topping = new(new(0, 4.4f, 0), 0, Shiny(() =>
            Shape.Ball(0.45f, 0.45f, 0.45f, segments: 12).Paint(Pea).Ring(16, 6.6f, 0.4f))),
    }.Cold;

    static Dish SushiLunchBox => new Dish(Course.Staple, Ware.LunchBox, Shiny(() => Blob(Cream, 2.6f, 1.7f, 2.4f, 2.5f)
        .Add(Shape.Ball(0.9f, 0.4f, 0.9f).Paint(Seaweed).At(1.9f, -1.9f, 2.4f).AndMirrored())
            .Add(Smile(Seaweed, 1.5f).Move(0, 3.4f, 0.3f)).At(-3.2f, 1.8f)
        .Add(Salad().Scale(0.8f).At(-7.2f, -2.8f)).Add(Block(Sunshine, 1.5f, 2.6f, 3).Row(2, 1.7f).At(-2.2f, -3.6f))
        .Add(SalmonRose().At(-7.2f, 2.7f))))
    {
        Morsels =
        [
            new(new(4.2f, 0, -3.5f), 0, Shiny(() => Bonbon(Rose))),
            new(new(4.2f, 0, 0.1f), 0, Shiny(() => Bonbon(Sunshine))),
            new(new(4.2f, 0, 3.7f), 0, Shiny(() => Bonbon(Mint))),
        ],
    }.Cold;

    static Dish ClamChowder => new(Course.Soup, Ware.Bowl(Sky), Shiny(() => Broth(EggCream).Add(Clam(Mushroom).Strewn(5, 5.8f))
        .Add(Block(Carrot, 1, 0.6f, 1).Strewn(9, 7, seed: 2)).Add(Block(Butter, 1.4f, 0.7f, 1.4f).Strewn(7, 6.6f, seed: 4))
        .Add(Herbs(24, 6).Move(0, 0.2f, 0))));

    static Dish RiceCakeSoup => new(Course.Soup, Ware.Bowl(Cherry), Shiny(() => Broth(Dough)
        .Add(GrilledRiceCake().Turn(0, 20, 0).Row(2, 5.4f).At(0, -1.6f, -0.2f))
        .Add(CarrotFlower().Row(2, 2.8f).At(2.8f, 3.6f)).Add(FishCake().At(-3.6f, 3.4f))
        .Add(Sprig().Scale(1.3f).At(0, -1, 1.9f))));

    static Dish SeafoodCurry =>
        new(Course.Soup, Ware.Casserole(Sky), Shiny(() => Broth(Crust.Darker(0.1f)).Add(Shrimp().Scale(1.15f).Ring(3, 4.8f))
            .Add(Clam(PanInside).Wreath(3, 5.6f, turn: 60)).Add(Blob(Cream, 1.8f, 1, 1.5f, 3)).Add(Sprig().Move(0, 2, 0))
            .Add(Shape.Torus(0.9f, 0.3f).Paint(Cream).Ring(6, 7, 0.2f).Turn(0, 30, 0)).Add(Herbs(20, 7).Move(0, 0.2f, 0))));

    /// <summary>A bite of sushi in paper, twisted shut at both ends.</summary>
    static Shape Bonbon(Color paper) => Blob(paper, 2.4f, 1.4f, 1.4f, 2.8f)
        .Add(Shape.Lathe((1.6f, -0.8f, 0, Cream), (1.6f, 0.8f)).Turn(0, 0, 90).Move(0, 1.4f, 0))
        .Add(Shape.Torus(1.56f, 0.1f).Turn(0, 0, 90).Paint(Brass).Move(0, 1.4f, 0).Row(2, 1.7f))
        .Add(Shape.Extrude(Heart(0.5f), 0.1f).Turn(25, 0, 0).Paint(paper).Move(0, 2.85f, 0.62f))
        .Add(Shape.Lathe(16, (0, 0), (0.4f, 0, 0.1f), (1.3f, 1.5f, 0.1f), (0, 1.2f)).Deform(point =>
            Fluted(point, 8)).Paint(paper.Lighter(0.2f))
            .Turn(0, 0, -90).Move(2.2f, 1.4f, 0).AndMirrored());
}
