using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG297;

/// <summary>What lies around a serving, to be put on it later.</summary>
static class Toppings
{
    /// <summary>How far from the middle things lie beside a cake, and beside a plate.</summary>
    const float BesideCake = 13.3f, BesidePlate = 17.6f;

    /// <summary>Paper lace below the cake, sprinkles, and what may crown it.</summary>
    public static void ForCupcakes(SceneObject table)
    {
        table.Part("Lace", Materials.Clay, Lace).WithoutShadow();
        Bowl(table, BesideCake, Rose, static () => Shape.Many(60, static i => Preparations.Sprinkle(i).Scale(1.6f)
            .Turn(0, 70 * i, 0).Move(Shape.Spread(i, 60, 3.1f) + new Vector3(0, 0.3f * Shape.Jitter(i), 0))));
        Plate(table, BesideCake, Sunshine, static () => Preparations.CupcakeTopping(3).Move(0, 0, -2.2f)
            .Add(Pantry.Strawberry(0.5f).Turn(0, 20, 0).Move(1.9f, 0, 1.2f))
            .Add(Preparations.CupcakeTopping(0).Move(-2, 0, 1.4f)));
    }

    public static void ForPancakes(SceneObject table)
    {
        Bowl(table, BesidePlate, Rose, static () => Shape.Many(9, static i => Blob(i % 3 == 0 ? Cherry : Aubergine, 1, 0.95f, 1)
            .Move(Shape.Spread(i, 9, 2.9f))));
        Plate(table, BesidePlate, Coral, static () => Shape.Many(3, static i =>
            Foods.ButterPat().Scale(0.95f).Turn(0, 50 * i, 0).Move(0, 0, -1.9f).Turn(0, 120 * i, 0)));
    }

    public static void ForSnowman(SceneObject table)
    {
        Bowl(table, BesidePlate, Sunshine, static () => Shape.Many(26, static i =>
            Shape.Ball(0.62f, 0.6f, 0.62f, segments: 10).Paint(Pea).Move(Shape.Spread(i, 26, 3.1f))));
        Plate(table, BesidePlate, Sky, static () => CherryTomato().Scale(1.2f).Move(2, 0, -1.2f)
            .Add(CarrotFlower().Scale(1.3f).Turn(8, 0, 0).Move(-1.5f, 0.2f, -1.6f))
            .Add(CarrotFlower().Scale(1.3f).Turn(8, 40, 0).Move(0.2f, 0.3f, 1.8f)));
    }

    static void Bowl(SceneObject table, float beside, Color color, Func<Shape> food)
    {
        var bowl = table.AddChild("Bowl", new(beside, 0, 2.5f)).Scaled(0.9f);
        Tools.SmallBowl.Build(bowl, color);
        bowl.Part("Food", Materials.Wet, food).At(0, 2.5f, 0);
    }

    static void Plate(SceneObject table, float beside, Color color, Func<Shape> food)
    {
        var plate = table.AddChild("Plate", new(-beside, 0, 4.6f));
        Tools.Plate.Build(plate, color).Scaled(0.46f);
        plate.Part("Food", Materials.Wet, food).At(0, 0.4f, 0);
    }

    static Shape Lace() => Shape
        .Extrude(Outline.Polar(120, static angle => 9.4f + 0.5f * MathF.Abs(MathF.Sin(10 * angle))), 0.14f, 0.02f)
        .Move(0, 0.07f, 0).Paint(Enamel).Add(Disc(Rose.Lighter(0.3f), 7.5f, 0.2f)).Add(Disc(Rose, 0.42f, 0.18f).Ring(20, 8.6f));
}
