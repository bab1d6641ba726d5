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
        new(3.2f, r => Bed(Handfuls.Mince, MeatRaw, 34, r, 3).Paint((point, _) =>
            MeatRaw.Lighter(0.2f * Shape.Jitter((int)(3 * point.X) + 40 * (int)(3 * point.Z))))),
        new(0.2f, r => Pile(Handfuls.Garlic, 9, r, 0.2f)),
        new(0.2f, r => Dice(Butter, 0.9f, 9, r).Turn(0, 65, 0)),
        new(0.2f, r => Leaves(PaleLeaf, Leaf, 16, r, 2.4f).Turn(0, 30, 0)),
        new(0.3f, r => Powder(Enamel, 0.4f * r, 0.8f)),
        new(0.1f, r => Grains(MeatBurnt, 40, 0.6f * r)),
        new(0.3f, r => Drizzle(Oil.Lighter(0.1f), 0.7f * r)));

    static SceneObject HornDough() => Build(Jug, new(Dough.Lighter(0.15f), Flour, []) { IsDough = true },
        new(0.7f, r => Powder(Wafer, 0.9f * r, 0.9f)),
        new(2.8f, r => Powder(Flour.Lighter(0.3f), r, 3)),
        new(0.4f, r => OnHeap(Powder(Enamel, 0.5f * r, 0.8f))),
        new(0.6f, r => OnHeap(Powder(Color.White, 0.6f * r, 1.1f))),
        new(0.4f, r => OnHeap(Powder(Enamel, 0.4f * r, 0.5f))),
        new(1, Eggs));

    static SceneObject Soffritto() => Build(Chopper,
        new(Color.Hex(0xF8B668), CarrotCore, [OnionFlesh, Carrot, Leaf, OnionFlesh, Carrot]),
        new(2.4f, r => Bed(Handfuls.OnionStrips, OnionFlesh, 18, r - 0.7f, 2.4f)),
        new(2.2f, r => Bed(Handfuls.Carrot, Carrot, 13, r, 1.8f)),
        new(1.5f, r => Sticks(Leaf.Lighter(0.3f), 24, r)));

    static SceneObject PestoSauce() => Build(Jug, new(Pesto, Leaf, [DarkLeaf, PaleLeaf, Flour]),
        new(3.4f, r => Bed(DarkLeaf, r, 3).Add(Leaves(Pea, DarkLeaf, 34, r, 2.6f)
            .Move(0, 3, 0)).Add(AtGlass(30, r, 3, i =>
            Leaves(Pea, DarkLeaf, 1, 1.3f, 2.6f).Turn(90, 0, 60 * Shape.Jitter(i))))),
        new(0.3f, r => Pile(Handfuls.Garlic, 8, r, 0.2f)),
        new(0.3f, r => Drizzle(Oil.Lighter(0.2f), 0.8f * r)),
        new(0.4f, r => Nuts(26, r)),
        new(0.3f, r => Powder(Enamel, 0.4f * r, 0.8f)));

    static SceneObject DoughnutDough() => Build(Jug, new(Color.Hex(0xFFE0A0), Butter, []) { IsDough = true },
        new(1.6f, r => Milk(r, 1.6f)),
        new(2.6f, r => Powder(Flour.Lighter(0.3f), r, 2.8f)),
        new(0.4f, r => OnHeap(Powder(Enamel, 0.5f * r, 0.8f))),
        new(0.6f, r => OnHeap(Powder(Color.White, 0.6f * r, 1.1f))),
        new(1.5f, r => OnHeap(Dice(Butter, 2.2f, 6, 0.85f * r))),
        new(1, Eggs));

    static SceneObject CheesecakeMix() => Build(Jug, new(Cheesecake, EggCream, []),
        new(2.7f, r => Bed(EggCream.Lighter(0.3f), r, 1.8f).Add(Dice(EggCream.Lighter(0.45f), 3.2f, 9, r + 1))),
        new(0, r => Powder(Color.White, 0.75f * r, 1.1f)),
        new(1.7f, r => Powder(Flour.Lighter(0.2f), 0.9f * r, 2)),
        new(0.2f, Eggs),
        new(0.5f, r => OnHeap(Shape.Ball(0.8f * r, 0.4f, 0.8f * r, segments: 32).Wobble(0.06f, 2).Paint(EggCream.Lighter(0.5f)))),
        new(0.3f, r => OnHeap(Drizzle(Lemon.Lighter(0.1f), 0.6f * r).Move(0, 0.6f, 0))));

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

        // As much as went in. Dough is higher as a ball.
        float whirled = 0.45f * height, level = blend.IsDough ? 1.6f * whirled : whirled;
        var result = inside.Part("Result", blend.Material, blend.Result(radius, level).ToMesh()).Hidden();
        result.Add<Jelly>();
        var drops = Particles.Splash(blend.Color, 24, 1.8f, 38, 30);
        drops.PlaysAtOnce = false;
        var contents = new MG128_Mixer_Ingred
        {
            p_MixerItemNo = mixer,
            p_StartIngredOya = dropped,
            p_StartIngredModel = models,
            Mash = inside.Part("Mash", blend.Material, blend.Mash(radius, whirled).ToMesh()).Hidden(),
            Whirl = inside.Part("Whirl", blend.Material, blend.Whirl(radius, whirled).ToMesh()).Hidden(),
            Result = result,
            DIV_Y_INGRED_DOWN = -0.3f,
            Drops = root.AddChild("Drops", new(0, floor + height, 0)).Add(drops),
        };
        inside.NeverShaded();
        return root.Add(contents).Object;
    }

    static Shape Pile(Handful food, int count, float radius, float height) => Shape.Many(count, i =>
        food.Pieces[i % food.Pieces.Length]().Turn(20, 137 * i, 14)
            .Move(Shape.Spread(i, count, radius - 1).WithY(0.5f + height * Shape.Jitter(i, 5))));

    /// <summary>A pile that fills the room up to the glass, for others to lie on.</summary>
    static Shape Bed(Handful food, Color inside, int count, float radius, float height) => Bed(inside, radius, height)
        .Add(Pile(food, count, radius, 0.3f).Move(0, height - 0.6f, 0))
        .Add(AtGlass(count, radius, height, i => food.Pieces[i % food.Pieces.Length]().Turn(70, 0, 137 * i)));

    static Shape Bed(Color inside, float radius, float height) => Shape.Lathe(
        40, (0, 0), (radius - 0.7f, 0, 0.3f), (radius - 0.7f, height - 0.4f, 0.8f), (0, height)).Paint(inside.Darker(0.1f));

    static Shape AtGlass(int count, float radius, float height, Func<int, Shape> piece) => Shape.Many(count, i =>
        piece(i).Move(0, 0.5f + (height - 0.8f) * Shape.Jitter(i, 5), radius - 0.8f).Turn(0, 137.5f * i, 0));

    /// <summary>Follows the slopes of the powder that it falls on.</summary>
    static Shape OnHeap(Shape food) => food.Deform(point =>
        point.WithY(point.Y - 0.045f * (point.X * point.X + point.Z * point.Z)));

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
            .Move(Shape.Spread(i, count, radius - 0.45f * length).WithY(0.3f + 0.03f * i)));

    static Shape Sticks(Color color, int count, float radius) => Shape.Many(count, i =>
        Shape.Sweep([new(-1.5f, 0, 0), new(0, 0.35f, 0), new(1.5f, 0, 0)], _ => 0.5f, 0.7f, steps: 5, segments: 7)
            .Paint(color.Darker(0.15f * Shape.Jitter(i))).Turn(10, 71 * i, 12)
            .Move(Shape.Spread(i, count, radius - 1.6f).WithY(0.4f + 0.8f * Shape.Jitter(i, 3))));

    static Shape Nuts(int count, float radius) => Shape.Many(count, i =>
        Shape.Ball(0.75f, 0.4f, 0.42f, segments: 7).Paint(Flour.Darker(0.12f * Shape.Jitter(i))).Turn(0, 83 * i, 15)
            .Move(Shape.Spread(i, count, radius - 0.8f).WithY(0.4f + 0.5f * Shape.Jitter(i, 2))));

    /// <summary>Three eggs, which run down the heap that they fall on.</summary>
    static Shape Eggs(float radius) => Shape
        .Ball(0.62f * radius, 0.35f, 0.62f * radius, segments: 28).Wobble(0.07f, 1).Paint(EggCream)
        .Add(Shape.Many(3, i => Shape.Ball(1.35f, 0.9f, 1.35f).Paint(Yolk).Move(0, 0.3f, 2.1f).Turn(0, 120 * i + 25, 0)))
        .Deform(point => point.WithY(point.Y - 0.07f * (point.X * point.X + point.Z * point.Z)));

    /// <param name="Height">How much higher the next layer lies.</param>
    /// <param name="Shape">Given the radius of the room.</param>
    sealed record Layer(float Height, Func<float, Shape> Shape);
}
