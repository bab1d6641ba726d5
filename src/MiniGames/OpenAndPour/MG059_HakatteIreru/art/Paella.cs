using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG059;

/// <summary>The pan with rice, garlic and pepper, and all that is weighed for it.</summary>
static class Paella
{
    const float Watered = 0.74f;

    /// <summary>Where the tipped bowl reaches it, from its middle.</summary>
    static readonly Vector3 Landing = new(-9, 0, 0);

    static readonly LiquidLook Clear = Liquids.Water with { Opacity = 0.42f };

    static float Surface => Tools.PaellaPan.Hollow!.HeightAt(Watered);

    static readonly Color Grain = Color.Hex(0xFFF6E0), Shaded = Color.Hex(0xEED9B4);

    public static void Build(SceneObject pan) => pan.Part("Rice", Materials.Clay, () => Dome(Shaded, 10.6f, 1)
        .Add(Bit(Grain, 0.72f, 0.3f, 0.3f).Strewn(210, 10.3f, 0.9f)).Move(0, 0.5f, 0)
        .Add(Shape.Many(3, kind => Bit(kind switch { 0 => Tomato, 1 => Pea, _ => Butter }, 0.75f, 0.4f, 0.5f)
            .Strewn(15, 9, 0.5f, kind + 1)).Move(0, 1.5f, 0)));

    public static MG059_Ingred_Put Add(SceneObject dish, int number) => number switch
    {
        0 => Served.Poured(dish, Tools.PaellaPan, 0, Watered, Clear),
        1 => Served.Saffron(dish, Surface, Landing),
        2 => Served.Specks(dish, Color.White, 90, 5, new(-4, Surface + 0.1f, 0), landing: 0.4f * Landing),
        _ => Served.Specks(dish, MeatBurnt, 70, 9.5f, new(0, Surface + 0.1f, 0), landing: Landing),
    };
}
