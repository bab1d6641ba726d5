using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.Art;

// Cakes, pastries and biscuits.
public static partial class Dishes
{
    static Dish Cupcakes => new(Course.Sweet, Ware.Plate(Lilac), Soft(() => Shape.Many(3, i =>
        Shape.Lathe(48, (0, 0), (2.3f, 0, 0.2f), (3.1f, 3), (0, 3)).Deform(point => Fluted(point, 12)).Paint(i == 1 ? Rose : Sky)
            .Add(Blob(Golden, 3.3f, 1.1f, 3.3f).Move(0, 2.2f, 0))
            .Add(Swirl(i switch { 0 => Rose, 1 => Cream, _ => Mint }).Scale(2.3f, 1.8f, 2.3f).Move(0, 3.8f, 0))
            .Add(Sprinkles(2.2f, 1.6f).Move(0, 5.3f, 0))
            .Add(Blob(Cherry, 0.8f, 0.8f, 0.8f).Move(0, 7, 0)).At(0, -4.6f).Turn(0, 120 * i, 0))));

    static Dish PumpkinCakes =>
        new(Course.Sweet, Ware.Plate(Lilac), Soft(() => Piled(Blob(Carrot, 1.1f, 1.7f, 1.2f).Baked(Carrot, Yolk, 4)
            .Ring(8, 1.15f).Add(Disc(DarkLeaf, 0.4f, 4)).Add(Sprig().Scale(0.5f).Move(0, 3.3f, 0)))));

    static Dish ChocolateLog => new(Course.Sweet, Ware.Oblong(Cherry), Soft(() => Shape.Cylinder(3.4f, 13, 0.3f, 48)
        .Deform(point => Fluted(point, 12)).Paint(Chocolate).Add(Disc(Dough, 2.9f, 13.1f))
        .Add(Shape.Sweep(
            [.. Enumerable.Range(1, 16).Select(i => new Vector3(MathF.Cos(0.9f * i), 0, MathF.Sin(0.9f * i)) * 0.15f * i)], 0.26f)
            .Paint(Chocolate).Move(0, 13.1f, 0))
        .Move(0, -6.5f, 0).Turn(90, 0, 0).Move(0, 3.4f, 0)
        .Add(Berry().Row(2, 7).Add(Swirl(Cream)).Add(Sprig().At(0, 1, 0.2f)).At(0, 0, 6.7f, turn: 90)).Turn(0, 58, 0)));

    static Dish JamCookies => new(Course.Sweet, Ware.Plate(Mint), Shiny(() => Laid(i =>
        Layers(Outline.Star(8, 2.8f, 2.3f, 0.5f), (Golden.Lighter(0.3f), 1))
            .Add(Blob(i % 2 == 0 ? Cherry : Carrot, 1.3f, 0.4f, 1.3f).Move(0, 0.7f, 0)))));

    static Dish HeartCookies =>
        new(Course.Sweet, Ware.Plate(Rose), Shiny(() => Laid(i => Layers(Heart(2.6f), (Golden.Lighter(0.3f), 0.9f))
            .Add(Layers(Heart(2.1f), ((i % 3) switch { 0 => Cherry, 1 => Rose, _ => Chocolate }, 0.4f)).Move(0, 0.8f, 0)))));

    static Dish ChocolateNutDrops => new(Course.Sweet, Ware.Plate(Sunshine).Tinted, Shiny(() => Laid(i =>
        Dome(i % 3 == 2 ? EggCream : Chocolate, 2.4f, 1.9f).Craggy(0.08f)
            .Add(Blob(Grain, 0.55f, 0.35f, 0.9f).Turn(20, 0, 0).Ring(3, 0.9f, 1.55f)))));

    static Dish Gingerbread => new(Course.Sweet, Ware.Plate(DarkLeaf), Soft(() => Disc(Crust, 2.1f, 1).At(0, -3.4f)
        .Add(Blob(Crust, 2, 0.5f, 2.6f, 3).At(0, 0.4f))
        .Add(Blob(Crust, 1.9f, 0.5f, 0.95f, 3).At(2.2f, -0.7f, turn: 15)
            .Add(Blob(Crust, 1.05f, 0.5f, 2, 3).At(1.4f, 3.3f, turn: 20)).AndMirrored())
        .Add(Smile(Cream, 1.4f).At(0, -3.4f, 1.05f)).Add(Blob(Cherry, 0.4f, 0.25f, 0.4f).Row(3, 1.1f).At(0, 0.5f, 0.9f, turn: 90))
        .Turn(16, 0, 0).At(4.2f, 0, 1.4f, turn: 10).AndMirrored()));

    static Dish ApplePie =>
        new(Course.Sweet, Ware.Plate(Cherry), Shiny(() => Pie(Butter).Add(Sprig().Move(0, 3.2f, 0)))) { IsHot = true };

    static Dish CherryPie => new(Course.Sweet, Ware.Plate(Sky),
        Shiny(() => Pie(Cherry.Darker(0.4f)).Add(Swirl(Cream).Move(0, 3, 0))
            .Add(Blob(Cherry, 0.9f, 0.9f, 0.9f).Move(0, 4.6f, 0))));

    static Dish SweetCrepes => new(Course.Sweet, Ware.Plate(Rose), Shiny(() => Shape.Many(2, i =>
        Layers(Sector(11.5f, 40), (Dough, 0.5f), (Cream, 0.9f), (Golden.Lighter(0.4f), 0.5f))
            .Add(Drizzle(Chocolate, 5, 2.2f, thickness: 0.2f).At(0, -6, 1.85f, turn: 90))
            .Add(Swirl(Cream).Row(3, 2.4f).At(0, -11, 1.2f))
            .Add(Berry().Row(2, 2.6f).At(0, -9.6f, 1.6f)).At(1.4f - 2.8f * i, 6.6f, turn: 36 * i - 18))));

    static Dish Pancakes => new(Course.Sweet, Ware.Plate(Sky),
        Soft(() => Shape.Many(3, i =>
            Shape.Lathe((0, 0, 0, Golden), (6.8f, 0, 0.7f, Butter), (6.8f, 1.6f, 0.7f), (5.6f, 1.65f, 0, Crust), (0, 1.7f))
                .At(0.3f * (i % 2), 0, 1.6f * i))),
        Shiny(() => Pool(Oil, 4.6f).Move(0, 4.8f, 0).Add(Pool(Oil, 3).At(-3, 6))
            .Add(MeltingButter().Scale(1.4f).At(0, 0, 5.2f, turn: 25))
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

    static Dish ChilledCheesecake => new(Course.Sweet, Ware.Plate(Lilac).Tinted, Shiny(() =>
        Layers(Sector(13, 50), (Crust, 0.9f), (Cream, 3.2f), (Aubergine, 0.6f))
            .Add(Blob(KnifeGrip, 0.8f, 0.75f, 0.8f).Ring(4, 1.1f).At(0, -9, 4.5f))
            .Add(Sprig().At(0, -9, 5.9f)).Move(0, 0, 7.4f).Turn(0, 55, 0).Add(Drizzle(Aubergine, 7, 1.6f).At(-1.6f, 6, 0.2f))));

    static Dish BakedCheesecake =>
        new(Course.Sweet, Ware.Plate(Sky), Shiny(() => Layers(Sector(7.6f, 300), (Crust, 0.8f), (Butter, 3), (Crust, 0.5f))
            .Add(Swirl(Cream).Scale(1.3f).At(0, -3, 4.1f)).Add(Sprig().At(1.6f, -2.4f, 4.3f)).Turn(0, 15, 0)));

    static Dish PoundCake => new(Course.Sweet, Ware.Oblong(Mint),
        Soft(() => Block(Crust, 9, 4.2f, 6).Add(Blob(Golden, 4.3f, 1.3f, 2.6f, 3).Move(0, 2.9f, 0))
            .At(4, -0.6f).Add(Shape.Many(3, i => Block(Crust, 6, 0.9f, 5).Add(Block(Butter, 5.3f, 1, 4.3f))
                .Add(Bit(Cherry, 0.35f, 0.12f, 0.3f).Strewn(7, 2).Move(0, 1, 0)).Turn(58 - 12 * i, -55, 0)
                .At(-1.6f - 2 * i, 0.4f + 0.7f * i, 2.1f - 0.3f * i)))));

    static Dish ChocolateHorns =>
        new(Course.Sweet, Ware.Plate(Sky), Shiny(() => Shape.Many(5, i => Shape.Torus(1.9f - 0.42f * i, 1.15f - 0.06f * i)
            .Turn(90, 8, 0).Move(0, 3 - 0.4f * i, 3 - 1.8f * i)).Baked(Dough, Crust, 5)
            .Add(Blob(Chocolate, 1.8f, 1.8f, 1.2f).At(0, 3.7f, 1.2f)).Turn(0, 20, 0).Row(2, 7)));

    static Dish Eclairs => new(Course.Sweet, Ware.Plate(Rose), Shiny(() => Shape.Many(3, i => Blob(Golden, 6.6f, 1.4f, 1.9f, 2.8f)
        .Add(Blob(Cream, 6.5f, 0.35f, 2.05f, 2.8f).Move(0, 0.8f, 0))
        .Add(Coat(i == 1 ? Rose : Chocolate, 6.6f, 1.4f, 1.9f, 2.8f, runs: 0.1f))
        .Add(Drizzle(Cream, 8, 1.6f, 0.15f, 0.14f).Move(0, 3.1f, 0)).At(0, 4.5f * i - 4.5f)).Turn(0, -18, 0)));

    /// <summary>Six in a ring and one in the middle, all facing the player.</summary>
    static Shape Laid(Func<int, Shape> piece) => Shape.Many(7, i =>
        i == 6 ? piece(i).Move(0, 0.3f, 0) : piece(i)
            .At(6 * MathF.Cos(i * MathF.PI / 3), 6 * MathF.Sin(i * MathF.PI / 3), turn: 8 * i - 20));

    static Vector3 Fluted(Vector3 point, int flutes) =>
        (point * (1 + 0.04f * MathF.Cos(flutes * MathF.Atan2(point.Z, point.X)))).WithY(point.Y);

    static Shape Sprinkle(int index) => Bit((index % 3) switch { 0 => Sunshine, 1 => Sky, _ => Cherry }, 0.4f, 0.14f, 0.14f);

    static Shape Sprinkles(float radius, float dome) => Shape.Many(3, i => Sprinkle(i).Strewn(6, radius, dome, i));
}
