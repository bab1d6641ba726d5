using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG059;

/// <summary>What an ingredient looks like on the dish. Each begins with nothing and grows.</summary>
static class Served
{
    const float Seconds = 0.6f;

    static readonly Material Golden = new("Saffron water")
        { Gloss = 0.7f, Glow = 0.45f, Blended = true, Color = Color.Lerp(Sunshine, Yolk, 0.35f).WithAlpha(0.66f) };

    public static MG059_Ingred_Put Heap(SceneObject dish, Color color, float radius, Vector3 place)
    {
        var (root, model) = Begin(dish, place);
        PowderHeap.Build(model, color, radius, amount: 0);
        return Grown(root, Clip.Once(MG059_Ingred_Put.Growing, Seconds)
            .Set("Powder", PowderHeap.Growing, 0, (Seconds, 1, Ease.OutQuad)));
    }

    /// <summary>A liquid that rises in the dish.</summary>
    public static MG059_Ingred_Put Poured(SceneObject dish, Tool vessel, float from, float to, LiquidLook look)
    {
        var (root, model) = Begin(dish, Vector3.Zero);
        Liquid.In(model, vessel, 0, look);
        return Grown(root, Clip.Once(MG059_Ingred_Put.Growing, Seconds)
            .Set("Liquid", Liquid.Filling, 0, (0.01f, from), (Seconds, to, Ease.OutQuad)));
    }

    /// <param name="landing">Where the first of it falls, seen from its place. From there it spreads.</param>
    public static MG059_Ingred_Put Specks(
        SceneObject dish, Color color, int count, float radius, Vector3 place, float dome = 0, Vector3 landing = default)
    {
        var (root, model) = Begin(dish, place);
        model.Part("Specks", Materials.Vegetable, Meshes.Of((color, count, radius, dome),
            it => Garnish.Bit(it.color, 0.2f, 0.12f, 0.17f).Strewn(it.count, it.radius, it.dome))).WithoutShadow();
        return Spreading(root, "Specks", landing);
    }

    /// <summary>Red threads, around which the water turns golden.</summary>
    public static MG059_Ingred_Put Saffron(SceneObject dish, float surface, Vector3 landing)
    {
        var (root, model) = Begin(dish, new(0, surface + 0.06f, 0));
        var gold = model.AddChild("Gold");
        gold.Part("Water", Golden, () => Shape.Cylinder(11.85f, 0.05f, 0, 48)).WithoutShadow();
        gold.Part("Threads", Materials.Vegetable, () =>
            Shape.Sweep([new(-0.8f, 0, 0), new(0, 0.1f, 0.25f), new(0.8f, 0, 0)], _ => 0.13f, steps: 4, segments: 5)
                .Paint(Tomato.Darker(0.15f)).Strewn(26, 8.6f).Move(0, 0.15f, 0)).WithoutShadow();
        return Spreading(root, "Gold", landing);
    }

    static (SceneObject Root, SceneObject Model) Begin(SceneObject dish, Vector3 place)
    {
        var root = dish.AddChild("Served", place).AsMover();
        return (root, root.AddChild("Model"));
    }

    static MG059_Ingred_Put Spreading(SceneObject root, string part, Vector3 landing) => Grown(root,
        Clip.Once(MG059_Ingred_Put.Growing, Seconds).Scale(part, 0, (Seconds, 1, Ease.OutQuad))
            .Move(part, landing, (Seconds, Vector3.Zero, Ease.OutQuad)));

    static MG059_Ingred_Put Grown(SceneObject root, Clip clip) =>
        root.Add(new MG059_Ingred_Put { m_cmpLinkedAnimator = root.Animate(clip) });
}
