namespace Kelu.MiniGames.MG304;

/// <summary>Cherries with and without their stones.</summary>
static class FlyingCherries
{
    public const float Size = 1.95f;

    public static SceneObject Cherry()
    {
        var root = new SceneObject("Cherry").AsMover();
        return root.Add(new MG304_CherrySeed_Ingred
        {
            p_IngredModel = root.Part("Whole", Materials.Wet, () => Foods.WholeCherry().Add(Stalk(1.5f)))
                .Scaled(Size).NeverShaded(),
            p_IngredAfterModel = root.Part("Stoned", Materials.Wet, () => Foods.StonedCherry()).Scaled(Size).NeverShaded()
                .Hidden(),
        }).Object;
    }

    public static SceneObject Stone()
    {
        var root = new SceneObject("Stone").AsMover();
        root.Part("Stone", Materials.Vegetable, () => Shape.Ball(0.85f, 1, 0.8f).Paint(Palette.Cocoa.Lighter(0.2f)));
        return root;
    }

    /// <summary>Stoned ones, heaped in a bowl.</summary>
    public static IEnumerable<SceneObject> InBowl(SceneObject bowl, float size) =>
        Enumerable.Range(0, MG304_CherrySeed.CHERRY_SEED_TAKE_PLAY_MAX).Select(i => bowl
            .Part("Cherry", Materials.Wet, () => Detail.Coarse(() => Foods.StonedCherry())).At(PlaceOf(i))
            .Turned(70 * Shape.Jitter(i) - 15, 0, 70 * Shape.Jitter(i, 1) - 35).Scaled(size));

    /// <summary>A basket of fresh ones.</summary>
    public static SceneObject Basket(SceneObject table, Vector3 place)
    {
        var look = new WovenBasket { Radius = 5.6f, Height = 4.6f, HasHandles = true, Rim = Palette.Sunshine };
        var basket = look.Build(table).At(place);
        basket.Part("Cherries", Materials.Wet, static () => Shape.Many(17, i => Fresh(i).Scale(1.45f)
            .Turn(50 * Shape.Jitter(i) - 25, 70 * i, 50 * Shape.Jitter(i, 1) - 25)
            .Move(Shape.Spread(i, 17, 4.3f) + new Vector3(0, 6.6f - 0.17f * i, 0))));
        basket.Part("Pair", Materials.Wet, Pair).At(-1.8f, 5.4f, 5.9f);
        return basket;
    }

    /// <summary>One in a heap, so simple that there may be many. Only some have kept their stalks.</summary>
    static Shape Fresh(int i)
    {
        var cherry = Shape.Ball(1.18f, 1.12f, 1.15f, segments: 14).Paint(static point =>
            Color.Lerp(Palette.Cherry.Darker(0.5f), Palette.Rgb(0xE5304F), Maths.SmoothStep(-1, 0.6f, point.Y)));
        if (i % 3 == 1) cherry.Add(Stalk(1.9f));
        return i % 6 == 1 ? cherry.Add(KitchenHerbs.Leaf(Palette.Pea, 2.6f, 0.95f).Turn(-10, 60, 0).Move(0.7f, 2.6f, 0)) : cherry;
    }

    /// <summary>Two on one stalk, which hang over the rim.</summary>
    static Shape Pair() => Shape.Many(2, i =>
        {
            var end = new Vector3(2.4f * i - 1.4f, 0.7f * i - 2.3f, 0.5f);
            return Foods.WholeCherry().Scale(1.4f).Move(end - 1.1f * Vector3.UnitY)
                .Add(Stalk([end, new(1.6f * i - 0.8f, -0.6f, 0.4f), new(0, 0.7f, -0.3f)]));
        })
        .Add(KitchenHerbs.Leaf(Palette.Pea, 3.2f, 1.2f).Turn(10, 65, 0).Move(0, 0.8f, 0));

    static Shape Stalk(float length) =>
        Stalk([new(0, 0.8f, 0), new(0.15f, 0.8f + length / 2, 0), new(0.8f, 0.8f + length, 0.1f)]);

    static Shape Stalk(Vector3[] points) =>
        Shape.Sweep(points, along => 0.07f + 0.05f * along, steps: 6, segments: 5).Paint(Palette.Leaf.Darker(0.35f));

    static Vector3 PlaceOf(int i) => i switch
    {
        < 7 => Ring(i / 7f, 4.6f, 4.3f),
        7 => new(0, 5, 0),
        < 16 => Ring((i - 8) / 8f, 5.8f, 7),
        _ => Ring((i - 16) / 4f, 2.6f, 8.8f),
    };

    static Vector3 Ring(float turn, float radius, float height) =>
        new(radius * Maths.Sin(360 * turn), height, radius * Maths.Cos(360 * turn));
}
