using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG017;

/// <summary>What is halved: the pieces for skewers, and fruit.</summary>
static class Basket
{
    const float BoardTop = 1;

    static readonly Food Orange = new("orange", 6, 3.1f, Foods.Onion.Profile, Tangerine,
        [(0.1f, Enamel), (0.2f, Tangerine.Lighter(0.25f)), (0.84f, Tangerine.Lighter(0.05f)), (0.9f, Enamel), (1, Tangerine)])
    {
        Seeds = () => Shape.Box(0.82f, 0.02f, 0.035f).Move(0.43f, 0, 0).Around(10).Paint(Enamel),
    };

    static readonly Food Leek = Foods.Leek with { Length = 11.6f, Radius = 2.6f, Crown = null };

    static readonly Carving[] ForSkewers =
    [
        Carving.Of(Leek, Leek.Piece(0.08f, 0.92f).Paint((point, color) => color == Leek.Skin ? LeekSkin(point) : color))
            .Turned(0, 0, 90),
        Lying(Foods.Pepper).Scaled(1.05f),
        Meats.Chicken.Scaled(1.1f),
    ];

    static readonly Carving[] Fruit = [Carving.Of(Orange), Lying(Foods.Strawberry).Scaled(1.05f)];

    /// <summary>By variant. The last one is the challenge's.</summary>
    static readonly Carving[][] Kinds =
        [ForSkewers, Fruit, [ForSkewers[1], Fruit[0], Lying(Foods.Carrot).Scaled(0.85f), Fruit[1], ForSkewers[0]]];

    public static SceneObject[][] Templates() =>
        [.. Kinds.Select(kinds => kinds.Select(food => SceneObject.Template(() => Build(food))).ToArray())];

    public static void Fill(SceneObject bowl, SceneObject[] foods)
    {
        for (int i = 0; i < 5; i++)
        {
            var food = foods[i % foods.Length].Copy(bowl).At(2.6f * (i % 3 - 1), 2.4f + 1.6f * (i / 3), 2 * (i % 2) - 1)
                .Turned(0, 70 * i, 20);
            food.Scaled(0.48f).Get<MG017_DivideCut_Ingred>()!.Remove();
        }
    }

    /// <summary>White at the root, and green towards the leaves.</summary>
    static Color LeekSkin(Vector3 point) =>
        Color.Lerp(OnionFlesh, Leaf.Lighter(0.15f), Maths.SmoothStep(-1, 8, point.Y));

    static Carving Lying(Food food) => Carving.Of(food).Turned(0, 0, 90);

    static SceneObject Build(Carving food)
    {
        var whole = food.Grounded();
        var root = new SceneObject(food.Food.Name).At(0, BoardTop, 0).AsMover();
        var halves = whole.Divided(Vector3.UnitX, 0);
        return root.Add(new MG017_DivideCut_Ingred { p_DividePart = [Half(halves[1]), Half(halves[0])] }).Object;

        SceneObject Half(Carving half)
        {
            var middle = half.Bounds.Center;
            return root.Part("Half", half.Material, half.ToMesh(middle)).At(middle).AsMover();
        }
    }
}
