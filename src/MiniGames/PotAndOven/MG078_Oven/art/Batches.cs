using static Kelu.Art.Bakery;
using static Kelu.Art.Palette;
using static Kelu.MiniGames.MG078.Batch;

namespace Kelu.MiniGames.MG078;

/// <summary>The foods of all recipes that use the oven, by number. Trays have room for 31 × 20.</summary>
static class Batches
{
    public static readonly Dictionary<int, Batch> All = new()
    {
        [20] = new([PumpkinCake], Rows(2, 4, 7.8f, 8.6f), 1.5f),
        [21] = new([CupcakeSponge, CupcakeSponge], Rows(2, 3, 10.2f, 9.6f), 1.4f)
        {
            Wares = [() => Paper(Rose), () => Paper(Sky)], IsTall = true,
        },
        [0] = new([BrushedHandPie], Rows(2, 3, 10.2f, 9.8f), 0.8f) { Material = Materials.Wet },
        [16] = new([MacaronShell], Rows(2, 5, 6.4f, 8), 1.08f)
        {
            Colors = MacaronColors,
        },
        [4] = new([Gratin], [Vector3.Zero], 1.12f) { Wares = [Casserole], Floor = 3.3f, Material = Materials.Wet },
        [22] = new([Loaf], Rows(1, 2, 15.4f, 0), 1.5f) { Wares = [() => Tools.LoafTin.Build()], Floor = 0.4f, IsTall = true },
        [23] = new([Horn], Rows(2, 3, 10.4f, 9.6f), 1.15f) { Wares = [Cone], Turn = 55 },
        [24] = new([Lasagne], [Vector3.Zero], 1)
        {
            Wares = [LasagneDish], Floor = 3.4f, Material = Materials.Wet, Life = Simmering("24"),
        },
        [12] = new([Pie], [Vector3.Zero], 1.2f) { Life = Simmering("12") },
        [13] = new([SpookyPumpkin], [Vector3.Zero], 1.15f) { Life = Simmering("13"), IsTall = true },
        [10] = new([GingerbreadMan], Rows(1, 3, 10.6f, 0), 1.25f),
        [25] = new([done => HeartCookie(Cherry, done), done => HeartCookie(Garnish.Chocolate, done)],
            Rows(2, 3, 10.4f, 9.2f), 1.5f),
        [26] = new([done => Cheesecake(Preparations.Round(8.6f), done)], [Vector3.Zero], 1.1f)
        {
            Wares = [() => Tools.LinedTin.Build()], Floor = 2.4f, IsTall = true,
        },
        [27] = new([Eclair], Rows(3, 2, 15.4f, 6.4f), 1.1f),
    };

    /// <summary>Heaves and bubbles while it bakes, then sinks in on itself.</summary>
    static Clip Simmering(string number) => Clip.Once($"MG078_{number}_00__a00", 1)
        .Set("Food", Baking.Amount, 0, (0.5f, 1), (1, 1))
        .Squash("Food", 1, (0.1f, 1.04f), (0.18f, 0.98f), (0.28f, 1.07f), (0.36f, 1), (0.44f, 1.06f), (0.5f, 1))
        // No wider, or it would come through the wall of its dish.
        .Stretch("Food", Vector3.One, (0.5f, Vector3.One), (1, new(1, 0.82f, 1)));

    static Shape Lasagne(float done) => CheeseTop(26, 16, done);

    static Shape Pie(float done) => PieShell(Color.Lerp(Garnish.Cream, Butter, done), done)
        .Add(Garnish.Bit(Grain, 0.28f, 0.06f, 0.28f).Strewn(18, 6.6f).Move(0, 2.7f, 0));

    static SceneObject Paper(Color color) =>
        new SceneObject("Paper").Showing(Meshes.Of(CupcakePaper), Materials.Clay.Tinted(color));

    static SceneObject Casserole()
    {
        var dish = new SceneObject("Casserole");
        Ware.Casserole(Coral).Build(dish, "Ware");
        return dish;
    }

    static SceneObject LasagneDish() =>
        new SceneObject("Dish").Showing(Meshes.Of(() => Bakery.LasagneDish(3.4f)), Materials.Enamel);

    static SceneObject Cone() => new SceneObject("Cone").Showing(Meshes.Of(HornMouldInside), Materials.Steel);
}
