using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG216;

/// <summary>The pizza, the paddle that carries it, and the ring that it should fill.</summary>
static class PizzaArt
{
    /// <summary>The oven is large beside the kitchen's flames and smoke.</summary>
    const float EffectSize = 3.6f;

    const float Size = 2.15f, PlateSize = 1.2f;

    /// <summary>From a pizza's place down to the paddle's blade.</summary>
    const float Sole = -1.55f;

    static readonly Animated<float> Charring =
        Animated.Of<Cooking, float>(it => it.Doneness, (it, doneness) => it.Doneness = doneness);

    public static SceneObject Build()
    {
        var root = new SceneObject("Pizza").AsMover();
        var food = root.AddChild("Food", new(0, Sole, 0));
        var pizza = Baking.Build(food, "Baked", Materials.Wet, Bakery.ToppedPizza).Scaled(Size);
        Cooking.Of(pizza);
        food.Animate(Clip.Once("Bake", 2).Set("Baked", Baking.Amount, 0, (1, 1), (2, 1))
            .Set("Baked", Charring, Cooking.Raw, (1, Cooking.Raw), (2, Cooking.Burnt)));

        var ruin = root.AddChild("Flattened", new(0, Sole, 0)).Part("Crumpled", Materials.Wet, Ruin).Scaled(Size).Hidden();
        return root.Add(new MG216_Ingred { m_cmpLinkedAnimator = food.Get<Animator>()!, m_objLinkedScorch = ruin }).Object;
    }

    /// <summary>A baked one on a plate, for the result.</summary>
    public static SceneObject Serve(SceneObject parent)
    {
        var plate = parent.AddChild("Served").Scaled(Size);
        Tools.Plate.Build(plate, Coral).Scaled(PlateSize);
        Baking.Build(plate, "Pizza", Materials.Wet, Bakery.ToppedPizza).At(0, PlateSize, 0).Get<Baking>()!.Share = 1;
        return plate;
    }

    public static void Enlarge(SceneObject effect)
    {
        effect.Scaled(EffectSize);
        foreach (var emitter in effect.GetAllInTree<ParticleEmitter>(includeInactive: true)) emitter.ScalesWithObject = true;
    }

    /// <summary>A wooden blade with its middle at the origin. The shaft leads back to the player.</summary>
    public static void BuildPaddle(SceneObject root)
    {
        root.AsMover().Part("Paddle", Materials.Clay, () => Shape.Extrude(
                [new(-20, -17, 11), new(20, -17, 11), new(21, 18, 8), new(4, 27, 6), new(-4, 27, 6), new(-21, 18, 8)],
                0.5f, 0.15f).Paint(point => Color.Lerp(Wood, Grain, 0.25f + 0.2f * MathF.Sin(1.3f * point.X))));
        root.Part(Tool.HandleName, Materials.Clay, () =>
            Shape.Sweep([new(0, 0.3f, 21), new(0, 1.2f, 33), new(0, 2.4f, 150)], 1.9f).Paint(Grain));
        root.Add(new BoxCollider { Center = new(0, 1, 4), Size = new(46, 4, 54), IsTrigger = true });
        root.AddChild("Shaft", new(0, 2, 60)).Add(new BoxCollider { Size = new(12, 4, 80), IsTrigger = true });
    }

    public static SceneObject Ring()
    {
        var mark = new SceneObject("Ring").AsMover();
        mark.Part("Dashes", Materials.Glow, () => Shape.Many(20, i =>
            Shape.Box(4.9f, 0.3f, 2, 0.15f).Paint(Color.White).Move(0, 0, 23.2f).Turn(0, 18 * i, 0)).Move(0, Sole - 0.2f, 0));
        return MG_Guide.Build(mark);
    }

    /// <summary>Folded by the wall, with all that lies on it.</summary>
    static Shape Ruin() => Preparations.PizzaBase(0)
        .Add(Preparations.Salami().Scale(1.2f).Strewn(6, 7.5f, seed: 2).Move(0, 1.4f, 0))
        .Add(Preparations.OnionRing().Strewn(5, 8, seed: 5).Move(0, 1, 0))
        .Add(Blob(Tomato, 2.6f, 0.2f, 1.9f).Strewn(4, 7, seed: 4).Move(0, 0.9f, 0))
        .Deform(point => new(
            point.X, 0.6f * point.Y + 0.5f + 0.5f * MathF.Sin(0.9f * point.Z + 0.3f * point.X), 0.62f * point.Z));
}
