using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG128;

/// <summary>The contents of each variant: what drops in, in layers from the floor up, and what the mixer makes of it.</summary>
static class Blends
{
    const int Jug = 0, Chopper = 1;

    static readonly Color Filling = Color.Hex(0xF0A492), Pesto = Color.Hex(0x7FB83A), Cheesecake = Color.Hex(0xFFF3D6);

    public static readonly Func<SceneObject>[] All =
        [DumplingFilling, HornDough, Soffritto, PestoSauce, DoughnutDough, CheesecakeMix];

    static SceneObject DumplingFilling() => Build(Chopper, new(Filling, MeatRawSpots, [PaleLeaf, Leaf, EggCream, MeatRaw]),
        new(2.3f, r => Pile(Handfuls.Mince, 30, r, 1.6f).Paint(MeatRaw)),
        new(0.9f, r => Pile(Handfuls.Garlic, 9, r, 1)),
        new(0.9f, r => Dice(Butter, 0.9f, 9, r)),
        new(2.3f, r => Leaves(PaleLeaf, Leaf, 16, r, 2.4f)),
        new(0.4f, r => Powder(Enamel, 0.55f * r, 0.5f)),
        new(0.4f, r => Grains(MeatBurnt, 40, 0.6f * r)),
        new(0.3f, r => Drizzle(Oil.Lighter(0.1f), 0.7f * r).Move(0, -1, 0)));

    static SceneObject HornDough() => Build(Jug, new(Dough.Lighter(0.15f), Flour, []) { IsDough = true },
        new(0.7f, r => Powder(Wood, 0.9f * r, 0.9f)),
        new(3, r => Powder(Flour.Lighter(0.3f), r, 3)),
        new(0.7f, r => Powder(Enamel, 0.6f * r, 0.8f)),
        new(1, r => Powder(Color.White, 0.75f * r, 1.1f)),
        new(0.4f, r => Powder(Enamel, 0.4f * r, 0.5f)),
        new(1, Egg));

    static SceneObject Soffritto() => Build(Chopper,
        new(Color.Hex(0xF8B668), CarrotCore, [OnionFlesh, Carrot, Leaf, OnionFlesh, Carrot]),
        new(2.6f, r => Pile(Handfuls.OnionStrips, 22, r - 1.2f, 1.8f)),
        new(2.4f, r => Pile(Handfuls.Carrot, 15, r, 1.5f)),
        new(2.2f, r => Sticks(Leaf.Lighter(0.3f), 15, r)));

    static SceneObject PestoSauce() => Build(Jug, new(Pesto, Leaf, [DarkLeaf, PaleLeaf, Flour]),
        new(4, r => Leaves(Pea, DarkLeaf, 30, r, 2.2f)),
        new(0.9f, r => Pile(Handfuls.Garlic, 8, r, 1)),
        new(0.4f, r => Drizzle(Oil.Lighter(0.2f), 0.8f * r)),
        new(1.1f, r => Nuts(26, r)),
        new(0.3f, r => Powder(Enamel, 0.5f * r, 0.5f)));

    static SceneObject DoughnutDough() => Build(Jug, new(Color.Hex(0xFFE0A0), Butter, []) { IsDough = true },
        new(1.6f, r => Milk(r, 1.6f)),
        new(2.6f, r => Powder(Flour.Lighter(0.3f), r, 2.8f)),
        new(0.6f, r => Powder(Enamel, 0.6f * r, 0.8f)),
        new(0.9f, r => Powder(Color.White, 0.75f * r, 1.1f)),
        new(1.5f, r => Dice(Butter, 2.2f, 6, r)),
        new(1, Egg));

    static SceneObject CheesecakeMix() => Build(Jug, new(Cheesecake, EggCream, []),
        new(2.7f, r => Dice(EggCream.Lighter(0.4f), 3.2f, 7, r)),
        new(0.9f, r => Powder(Color.White, 0.75f * r, 1.1f)),
        new(1, r => Powder(Flour.Lighter(0.2f), 0.85f * r, 1.3f)),
        new(0.9f, Egg),
        new(0.8f, r => Milk(r, 0.8f)),
        new(0.3f, r => Drizzle(Lemon.Lighter(0.1f), 0.7f * r)));

    static SceneObject Build(int mixer, Blend blend, params Layer[] layers)
    {
        var (floor, radius, height) = Mixers.Rooms[mixer];
        var root = new SceneObject("Contents").AsMover();
        var inside = root.AddChild("Inside", new(0, floor, 0));
        var dropped = inside.AddChild("Ingredients");
        float top = 0.4f;
        var models = new SceneObject[layers.Length];
        for (int i = 0; i < layers.Length; i++)
        {
            var model = dropped.AddChild($"Ingredient {i}", new(0, top, 0)).Hidden();
            model.Showing(layers[i].Shape(radius - 0.4f).ToMesh(), Materials.Vegetable);
            model.Add<Jelly>();
            models[i] = model;
            top += layers[i].Height;
        }

        float level = 0.72f * height;
        var result = inside.Part("Result", blend.Material, blend.Result(radius, level).ToMesh()).Hidden();
        result.Add<Jelly>();
        var contents = new MG128_Mixer_Ingred
        {
            p_MixerItemNo = mixer,
            p_StartIngredOya = dropped,
            p_StartIngredModel = models,
            Mash = inside.Part("Mash", blend.Material, blend.Mash(radius, level).ToMesh()).Hidden(),
            Whirl = inside.Part("Whirl", blend.Material, blend.Whirl(radius, level).ToMesh()).Hidden(),
            Result = result,
            DIV_Y_INGRED_DOWN = -0.3f,
            Drops = root.AddChild("Drops", new(0, floor + height, 0)).Add(Particles.Splash(blend.Color, 24, 1.8f, 38, 30)),
        };
        inside.NeverShaded();
        return root.Add(contents).Object;
    }

    static Shape Pile(Handful food, int count, float radius, float height) => Shape.Many(count, i =>
        food.Pieces[i % food.Pieces.Length]().Turn(20, 137 * i, 14)
            .Move(Shape.Spread(i, count, radius - 1).WithY(0.5f + height * Shape.Jitter(i, 5))));

    static Shape Powder(Color color, float radius, float height) => Foods.PowderHeap(radius, height, color);

    static Shape Grains(Color color, int count, float radius) => Shape.Many(count, i =>
        Shape.Ball(0.2f, 0.2f, 0.2f, segments: 5).Paint(color).Move(Shape.Spread(i, count, radius).WithY(0.2f)));

    /// <summary>A thread of something liquid, to and fro, with a few drops beside it.</summary>
    static Shape Drizzle(Color color, float radius)
    {
        const int Turns = 6;
        return Shape.Sweep([.. Enumerable.Range(0, Turns).Select(Turn)], _ => 0.42f, 0.7f, steps: 40, segments: 8)
            .Add(Shape.Many(7, i => Shape.Ball(0.55f, 0.35f, 0.55f, segments: 8)
                .Move(Shape.Spread(i, 7, radius).WithY(0.3f)))).Paint(color);

        Vector3 Turn(int i)
        {
            float across = 2 * i / (Turns - 1f) - 1, reach = MathF.Sqrt(1.1f - across * across);
            return new(radius * (i % 2 == 0 ? reach : -reach), 0.4f, radius * across);
        }
    }

    static Shape Milk(float radius, float height) => Shape.Cylinder(radius, height, 0.15f).Paint(EggCream);

    static Shape Dice(Color color, float size, int count, float radius) => Shape.Many(count, i =>
        Shape.Box(size, 0.75f * size, 0.9f * size, 0.15f * size).Turn(9, 75 * i, 12)
            .Move(Shape.Spread(i, count, radius - 0.7f * size).WithY(0.5f * size + 0.2f * (i % 2)))).Paint(color);

    static Shape Leaves(Color color, Color other, int count, float radius, float length) => Shape.Many(count, i =>
        Shape.Ball(0.5f * length, 0.14f, 0.34f * length, segments: 8)
            .Deform(point => point.WithY(point.Y + 0.16f * point.X * point.X)).Paint(Color.Lerp(color, other, Shape.Jitter(i)))
            .Turn(40 * Shape.Jitter(i, 1) - 20, 137 * i, 40 * Shape.Jitter(i, 2) - 20)
            .Move(Shape.Spread(i, count, radius - 0.45f * length).WithY(0.4f + 0.11f * i)));

    static Shape Sticks(Color color, int count, float radius) => Shape.Many(count, i =>
        Shape.Sweep([new(-1.5f, 0, 0), new(0, 0.35f, 0), new(1.5f, 0, 0)], _ => 0.5f, 0.7f, steps: 5, segments: 7)
            .Paint(color.Darker(0.15f * Shape.Jitter(i))).Turn(10, 71 * i, 12)
            .Move(Shape.Spread(i, count, radius - 1.6f).WithY(0.5f + 1.2f * Shape.Jitter(i, 3))));

    static Shape Nuts(int count, float radius) => Shape.Many(count, i =>
        Shape.Ball(0.75f, 0.4f, 0.42f, segments: 7).Paint(Flour.Darker(0.12f * Shape.Jitter(i))).Turn(0, 83 * i, 15)
            .Move(Shape.Spread(i, count, radius - 0.8f).WithY(0.4f + 0.5f * Shape.Jitter(i, 2))));

    /// <summary>It runs down the heap that it falls on.</summary>
    static Shape Egg(float radius) => Shape
        .Ball(0.62f * radius, 0.35f, 0.62f * radius, segments: 28).Wobble(0.07f, 1).Paint(EggCream)
        .Add(Shape.Ball(1.7f, 1.1f, 1.7f).Paint(Yolk).Move(0.8f, 0.6f, 1.2f))
        .Deform(point => point.WithY(point.Y - 0.07f * (point.X * point.X + point.Z * point.Z)));

    /// <param name="Height">How much higher the next layer lies.</param>
    /// <param name="Shape">Given the radius of the room.</param>
    sealed record Layer(float Height, Func<float, Shape> Shape);
}
