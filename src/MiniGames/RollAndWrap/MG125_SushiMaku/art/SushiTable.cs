using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG125;

/// <summary>What stands around the bamboo mat all the time: steaming tea, soy sauce with wasabi, and pickled ginger.</summary>
static class SushiTable
{
    static readonly Color Ginger = Color.Lerp(Rose, Salmon, 0.35f).Lighter(0.35f), Wasabi = Color.Lerp(Pea, PaleLeaf, 0.5f);

    public static void Set(SceneObject root)
    {
        TableMat.Build(root, 29, 25, Coral.Lighter(0.3f)).At(0, 0, 0.8f);
        var tea = root.AddChild("Tea", new(-23, 0, -12));
        tea.Part("Cup", Materials.Enamel, Cup);
        tea.AddChild("Steam", new(0, 3.6f, 0)).Add(Particles.Steam(radius: 1.2f, size: 3));
        root.Part("Soy sauce", Materials.Wet, SoySauce).At(-16, 0, -12);
        root.Part("Pickled ginger", Materials.Wet, GingerOnDish).At(17.5f, 0, 9.5f);
    }

    static Shape Cup() => Shape.Lathe(
        (0, 0, 0, Sky), (2.3f, 0, 0.5f), (2.7f, 3.8f, 0.2f), (2.3f, 3.8f, 0.15f, Enamel), (2.2f, 3, 0, Wasabi), (0, 3));

    static Shape SoySauce() => Dish(Sunshine).Add(Shape.Cylinder(2.4f, 0.2f, 0.08f, 40).Paint(Sauce).Move(0, 0.7f, 0))
        .Add(Blob(Wasabi, 0.9f, 0.6f, 0.8f).Wobble(0.08f, 3).Move(1.1f, 0.7f, -0.9f));

    static Shape GingerOnDish() => Dish(Sky).Add(Shape.Many(9, static i => Shape.Ball(1.5f, 0.22f, 0.95f, segments: 14)
        .Wobble(0.14f, 2).Paint(Ginger.Darker(0.1f * Shape.Jitter(i))).Turn(24 * Shape.Jitter(i, 1), 140 * i, 0)
        .Move(Shape.Spread(i, 9, 1.2f).WithY(0.9f + 0.16f * i))));

    static Shape Dish(Color glaze) => Shape.Lathe(
        40, (0, 0, 0, glaze), (2.2f, 0, 0.2f), (3.4f, 1.3f, 0.15f), (3.1f, 1.3f, 0.1f), (2.4f, 0.6f, 0.3f, Enamel), (0, 0.6f));
}
