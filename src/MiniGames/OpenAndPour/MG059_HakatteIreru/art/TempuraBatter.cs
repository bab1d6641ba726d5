using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG059;

/// <summary>A bowl with the yolk of an egg in it, and all that is weighed for the batter.</summary>
static class TempuraBatter
{
    const float Watered = 0.26f;

    static readonly LiquidLook WateredYolk =
        new(Color.Hex(0xFFE6A6), Color.Hex(0xFFF4D6)) { StreakShare = 0.35f, Opacity = 0.72f };

    static float Surface => Tools.Bowl.Hollow!.HeightAt(Watered) - 0.25f;

    public static void Build(SceneObject bowl) => Eggs.Yolk(bowl).At(0.8f, 0.9f, -0.4f).Scaled(2);

    public static MG059_Ingred_Put Add(SceneObject dish, int number) => number switch
    {
        0 => Served.Heap(dish, Color.White, 2.4f, new(-3.6f, 0.9f, 1)),
        1 => Served.Poured(dish, Tools.Bowl, 0, Watered, WateredYolk),
        2 => Served.Heap(dish, EggCream.Lighter(0.6f), 4.9f, new(-1.2f, Surface, -1)),
        3 => Served.Heap(dish, Steel, 3.5f, new(3.1f, Surface, 1.6f)),
        4 => Served.Heap(dish, Color.Hex(0xFFFAEC), 2.2f, new(-2.6f, Surface, 3.6f)),
        _ => Served.Specks(dish, MeatBurnt, 60, 6.4f, new(0, Surface + 0.4f, 0), dome: 3.2f),
    };
}
