using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG061;

/// <summary>Beside the bowl: what gives the cream its taste, and what it will go onto.</summary>
static class WhippingPlace
{
    static readonly Vector3 Left = new(18.6f, 0, -2), Right = new(-18.6f, 0, 2);

    /// <summary>By variant, to the left and to the right.</summary>
    static readonly (Func<Shape> Left, Func<Shape> Right)[] Things =
    [
        (static () => Pantry.Strawberries(Sky), CakeToIce),
        (Pantry.CocoaTin, SpongeRoll),
        (Pantry.Eggs, Wafers),
        (Pantry.Lemons, Pantry.Vanilla),
    ];

    /// <returns>What is to the left, still hidden.</returns>
    public static SceneObject Lay(SceneObject parent, int variant)
    {
        var (left, right) = Things[variant];
        parent.Part("To the right", Materials.Vegetable, right).At(Right);
        return parent.Part("To the left", Materials.Vegetable, left).At(Left).Hidden();
    }

    /// <summary>Golden sponge with jam, still without its cream.</summary>
    static Shape CakeToIce() => Tools.Plate.ToShape(Coral).Scale(0.52f)
        .Add(Preparations.StrawberrySponge(4.4f).Scale(1, 0.6f, 1).Move(0, 0.5f, 0));

    static Shape SpongeRoll() => Tools.Plate.ToShape(Coral).Scale(0.56f, 0.56f, 0.5f)
        .Add(Preparations.SpongeRoll(2.1f, 8).Turn(0, 64, 0).Move(0, 0.6f, 0));

    /// <summary>Cones in a beaker.</summary>
    static Shape Wafers() => Shape.Lathe(36,
            (0, 0), (2.9f, 0, 0.4f), (3.4f, 4.6f, 0.2f), (3.1f, 4.6f, 0.2f), (2.7f, 1), (0, 0.8f))
        .Paint(Rose)
        .Add(Shape.Many(5, static i => Wafer().Turn(17, 0, 0).Move(0, 1.4f, 0.9f).Turn(0, 72 * i + 20, 0)));

    static Shape Wafer() => Shape.Lathe(28, (0, 0), (1.9f, 7.4f, 0.2f), (1.6f, 7.4f), (0, 1.4f)).Paint(static point =>
    {
        float angle = MathF.Atan2(point.Z, point.X);
        return Color.Lerp(Golden.Lighter(0.25f), Crust, 0.35f + 0.35f * MathF.Sin(6 * angle + 0.4f * point.Y));
    });
}
