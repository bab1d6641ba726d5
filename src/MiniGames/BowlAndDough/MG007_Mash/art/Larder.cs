using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG007;

/// <summary>What stands behind the tray: the food as it was before it was cooked, and more of its recipe.</summary>
static class Larder
{
    public static void HalfPumpkin(SceneObject table)
    {
        Carving.Of(Foods.GreenPumpkin).Above(Vector3.UnitZ, 0).Turned(130, 0, 0).Scaled(0.8f).Grounded().Show(table)
            .At(5.5f, 0, -14.9f);
        table.Part("Eggs", Materials.Clay, static () => Foods.Egg(EggBrown).Turn(0, 20, 70).Move(-2.4f, 2, -14.4f)
            .Add(Foods.Egg(EggBrown.Lighter(0.25f)).Turn(0, -40, 76).Move(-4.6f, 2, -17)));
    }

    public static void Potatoes(SceneObject table)
    {
        for (int i = 0; i < 3; i++)
        {
            table.Part("Potato", Foods.Potato.Material, static () => Foods.Potato.Whole().Turn(0, 0, 90).Move(0, 3, 0))
                .At(9.4f - 5.5f * i, 0, -15 + i % 2).Turned(0, 40 * i - 20, 0).Scaled(0.68f);
        }
    }

    public static void Berries(SceneObject table)
    {
        new WovenBasket { Radius = 4.6f, Height = 3.2f, Rim = Mint }.Build(table).At(8.6f, 0, -15.5f);
        table.Part("Strawberries", Materials.Wet, static () => Detail.Coarse(() => Shape.Many(7, i => Berry(i)
            .Move((Shape.Spread(i, 7, 2.9f) + new Vector3(8.6f, 4.6f - 0.25f * i, -15.5f)))))
            .Add(Berry(3).Move(2.7f, 1.6f, -13.6f)));
        table.Part("Chocolate", Materials.Enamel, static () => Shape.Many(6, i => Shape.Box(1.9f, 0.9f, 1.9f, 0.3f)
            .Move(2 * (i % 3) - 2, 0.5f, 2 * (i / 3) - 1)).Paint(Garnish.Chocolate).Turn(0, -14, 0).Move(-1.4f, 0, -15.6f));
    }

    public static void Biscuits(SceneObject table)
    {
        table.Part("Biscuits", Materials.Clay, static () => Shape.Many(5, i => Shape.Cylinder(2.7f, 0.85f, 0.3f)
            .Paint(Grain.Lighter(0.1f * (i % 2)))
            .Move(8.6f + 0.3f * Shape.Jitter(i), 0.9f * i, 0.3f * Shape.Jitter(i, 1) - 15.4f)));
        table.Part("Cheese", Materials.Clay, static () => Shape.Box(6, 2.6f, 3.6f, 0.7f).Paint(Enamel).Move(0, 1.3f, 0)
            .Add(Shape.Box(6.1f, 1, 3.7f, 0.4f).Paint(Sky).Move(0, 1.3f, 0)).Turn(0, 10, 0).Move(0.6f, 0, -15.6f));
    }

    static Shape Berry(int i) => Foods.Strawberry.Whole().Scale(0.56f).Turn(120 + 60 * Shape.Jitter(i), 80 * i, 0);
}
