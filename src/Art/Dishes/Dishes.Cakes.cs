using static Kelu.Art.Bakery;
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.Art;

// Cakes, pastries and biscuits.
public static partial class Dishes
{
    static Dish Cupcakes => new(Course.Sweet, Ware.Plate(Lilac), Soft(() => Shape.Many(3, i =>
        CreamCupcake(i).Add(CupcakeTopping(i).Move(0, 7.3f, 0)).Turn(0, -120 * i, 0).At(0, -4.6f).Turn(0, 120 * i, 0))));

    static Dish PumpkinCakes =>
        new(Course.Sweet, Ware.Plate(Lilac), Soft(() => Piled(PumpkinCake(1).Add(Sprig().Scale(0.5f).Move(0, 3.3f, 0)))));

    static Dish ChocolateLog => new(Course.Sweet, Ware.Oblong(Cherry), Soft(() => Shape.Cylinder(3.2f, 13, 0.2f, 48)
        .Paint(Chocolate).Add(Disc(Dough, 2.9f, 13.1f))
        .Add(YuleLog.CutSwirl().Move(0, 13.1f, 0))
        .Move(0, -6.5f, 0).Turn(90, 0, 0).Add(YuleLog.Bark(3.45f, 12.8f).Turn(0, 90, 0))
        .Add(YuleLog.Stump().Move(0, 2.7f, 0).Turn(0, 0, 48).Move(0, 0, -3))
        .Add(YuleLog.Sugar(30, 3.45f, 12.4f).Turn(0, 180, 0))
        .Move(0, 3.4f, 0).Scale(1, 1.15f, 1).Deform(static point => point.WithY(MathF.Max(point.Y - 1, 0)))
        .Turn(0, LogTurn, 0)))
    {
        Morsels =
        [
            OnLog(-4.4f, 0, 6.6f, Soft(() => Berry().Scale(1.1f))),
            OnLog(-1.4f, 0, 6.5f, Soft(() => Swirl(Cream).Scale(1.1f))),
            OnLog(1.7f, 0, 6.6f, Soft(YuleLog.Holly)),
            OnLog(4.6f, 0, 6.4f, Soft(() => Layers(Outline.Star(5, 1.9f, 1, 0.3f), (Sunshine, 0.7f)).Turn(72, 0, 0)
                .Move(0, 1.5f, 0))),
            OnLog(0.6f, 5.4f, 0, Soft(() => YuleLog.Mushroom().Add(YuleLog.Mushroom().Scale(0.7f).At(2, 0.4f)))),
        ],
        Topping = new(new(0, 0, 0), LogTurn, Soft(() => YuleLog.Sugar(46, 3.5f, 12.4f).Move(0, 3.4f, 0))),
    };

    const float LogTurn = 58;

    /// <param name="along">Along the log, to its cut end.</param>
    /// <param name="before">In front of it.</param>
    static Morsel OnLog(float along, float before, float y, Helping model) =>
        new(Rotations.Euler(0, LogTurn, 0) * new Vector3(-before, y, along), -30, model);

    static Dish Macarons => new(Course.Sweet, Ware.Plate(Mint), Soft(() => Shape.Many(FilledMacaron.Kinds, i =>
        FilledMacaron.Whole(i).At(0, i == 4 ? 0.4f : 4, i == 4 ? 3.4f : 0).Turn(i == 4 ? 10 : 0, 45 + 90 * i, 0))));

    static Dish HeartCookies =>
        new(Course.Sweet, Ware.Plate(Rose), Shiny(() => Laid(i => HeartCookie(i % 2 == 0 ? Cherry : Chocolate))));

    static Dish ChocolateNutDrops => new(Course.Sweet, Ware.Plate(Sunshine).Tinted, Shiny(() => Laid(ChocolateNutDrop)));

    static Dish Gingerbread => new(Course.Sweet, Ware.Plate(DarkLeaf),
        Soft(() => GingerbreadMan(1).Add(GingerbreadFace(Cream).Move(0, 0.05f, 0))
        .Turn(16, 0, 0).At(4.2f, 0, 1.4f, turn: 10).AndMirrored()));

    static Dish ApplePie => new(Course.Sweet, Ware.Plate(Cherry), Shiny(() => Shape.Many(2, i =>
        HandPie(1).Scale(0.86f).At(4.3f - 8.6f * i, -3 + 0.8f * i, 0.3f, 30 - 50 * i))
            .Add(HandPie(1).Scale(0.86f).Turn(16, 0, 0).At(-0.6f, 2.6f, 2.1f, 10))
        .Add(AppleWedge().At(6.6f, 4.4f, turn: 35)).Add(AppleWedge().At(4.4f, 6.4f, turn: 60))
        .Add(Sprig().At(-6.6f, 5.6f, 0.3f)))) { IsHot = true };

    static Dish CherryPie => new(Course.Sweet, Ware.Plate(Sky), Shiny(() => PieShell(Custard)
        .Add(Shape.Many(20, i => PieCherry(i).At(0, i switch { < 12 => 5.7f, < 19 => 2.9f, _ => 0 }, i < 12 ? 2.6f : 2.9f)
            .Turn(0, i < 12 ? 30 * i : 360 * i / 7f, 0)))
        .Add(Sprig().At(0, 0, 5))));

    /// <summary>Nine crêpes with three kinds of cream between them, and one on top.</summary>
    static Dish CrepeCake => new(Course.Sweet, Ware.Plate(Rose), Shiny(() => Layers(Sector(7.6f, 300), [
            .. Enumerable.Range(0, 9).SelectMany(i => new[]
                { (CrepeDough, 0.38f), (i switch { < 3 => Cream, < 6 => Rose.Lighter(0.25f), _ => MintCream }, 0.5f) }),
            (CrepeDough, 0.38f)])
        .Add(Swirl(Cream).Scale(1.3f).Ring(3, 4.4f, 6.3f)).Add(Berry().Scale(1.2f).Ring(2, 4.4f, 6.3f).Turn(0, 60, 0))
        .Add(Sprig().Move(0, 6.5f, 0)).Turn(0, -15, 0)));

    static Dish Pancakes => new(Course.Sweet, Ware.Plate(Sky),
        Soft(() => PancakeStack().Add(SoftSwirl.Whole(Cream).Scale(0.7f, 0.6f, 0.7f).Move(0, 5, 0))),
        Shiny(() => Pool(Oil, 5.2f).Move(0, 4.8f, 0).Add(Pool(Oil, 3).At(-3, 6))
            .Add(Shape.Sweep([new(-1.6f, 5, 3.6f), new(-2.7f, 4.6f, 6), new(-2.8f, 2.5f, 6.3f), new(-2.8f, 0.4f, 6.3f)], 0.5f)
                .Paint(Oil))
            .Add(Berry().At(5.6f, 6)))) { IsHot = true };

    static Dish Doughnuts =>
        new(Course.Sweet, Ware.Plate(Mint), Shiny(() => Shape.Many(3, i => Shape.Torus(2.6f, 1.4f).Paint(Golden)
            .Add(Shape.Torus(2.6f, 1.3f).Wobble(0.02f).Paint(i switch { 0 => Rose, 1 => Chocolate, _ => Cream }).Move(0, 0.4f, 0))
            .Add(Shape.Many(16, k => Sprinkle(k).At(0, 2.2f + 0.8f * Shape.Jitter(k), 1.68f, 70 * k).Turn(0, 22.5f * k, 0)))
            .At(0, 4.7f, 1.4f).Turn(0, 120 * i, 0))));

    static Dish StrawberryCake => new(Course.Sweet, Ware.Plate(Rose).Tinted, Shiny(() =>
        Layers(Sector(7.4f, 300), (Butter, 1.4f), (Cream, 0.5f), (Tomato, 0.5f), (Butter, 1.4f), (Cream, 1.5f))
            .Add(Shape.Many(11, i => (i % 2 == 0 ? Swirl(Cream) : Berry()).At(0, 5.5f, 4.9f).Turn(0, 45 + 27 * i, 0)))
            .Turn(0, -15, 0)));

    static Dish LemonMousseCake => new(Course.Sweet, Ware.Plate(Lilac).Tinted, Shiny(() =>
        Layers(Sector(7.6f, 300), [.. LemonMousse, (Cream, 0.9f)])
            .Add(Shape.Many(5, i => LeaningLemon().At(0, 4.7f, 5.6f).Turn(0, 56 + 62 * i, 0)))
            .Add(Swirl(Cream).Scale(1.5f).Move(0, 4.7f, 0)).Add(Sprig().At(0, 0, 7.4f)).Turn(0, 10, 0)));

    static Dish BakedCheesecake =>
        new(Course.Sweet, Ware.Plate(Sky), Shiny(() => Cheesecake(Sector(7.6f, 300))
            .Add(Swirl(Cream).Scale(1.3f).At(0, -3, 4.1f)).Add(Sprig().At(1.6f, -2.4f, 4.3f)).Turn(0, 15, 0)));

    static Dish PoundCake => new(Course.Sweet, Ware.Oblong(Mint),
        Soft(() => Loaf(1).At(4, -0.6f)
            .Add(Shape.Many(3, i => Block(Crust, 6, 0.9f, 5).Add(Block(Butter, 5.3f, 1, 4.3f)).Turn(58 - 12 * i, -55, 0)
                .At(-1.6f - 2 * i, 0.4f + 0.7f * i, 2.1f - 0.3f * i)))));

    static Dish ChocolateHorns =>
        new(Course.Sweet, Ware.Plate(Sky), Shiny(() => Horn(1)
            .Add(Blob(Chocolate, 1.9f, 1.9f, 1.3f).At(0, 3.9f, 1.1f)).Turn(0, 20, 0).Scale(0.95f).Row(3, 5.7f)));

    static Dish Eclairs => new(Course.Sweet, Ware.Plate(Rose), Shiny(() => Shape.Many(3, i => Eclair(1)
        .Add(Blob(Cream, 6.5f, 0.35f, 2.05f, 2.8f).Move(0, 0.8f, 0))
        .Add(Bit(Tomato, 1.1f, 0.75f, 0.9f).Row(3, 3.6f).Move(0, 1.3f, 1.7f))
        .Add(Coat(i == 1 ? Rose : Chocolate, 6.6f, 1.4f, 1.9f, 2.8f, runs: 0.1f))
        .Add(Drizzle(Cream, 8, 1.6f, 0.15f, 0.14f).Move(0, 3.1f, 0)).At(0, 4.5f * i - 4.5f)).Turn(0, -18, 0)));

    /// <summary>Two shells, each with a frilly foot, and cream between.</summary>
    static Shape AppleWedge() => Blob(EggCream, 1.1f, 1.5f, 2.8f)
        .Add(Shape.Ball(1.2f, 1.5f, 2.9f).Paint(Cherry).Move(0.35f, 1.55f, 0));

    /// <summary>Six in a ring and one in the middle, all facing the player.</summary>
    static Shape Laid(Func<int, Shape> piece) => Shape.Many(7, i =>
        i == 6 ? piece(i).Move(0, 0.3f, 0) : piece(i)
            .At(6 * MathF.Cos(i * MathF.PI / 3), 6 * MathF.Sin(i * MathF.PI / 3), turn: 8 * i - 20));
}
