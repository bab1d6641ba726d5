namespace Kelu.MiniGames.MG014;

/// <summary>More of a recipe's food, behind the board and clear of all that moves.</summary>
static class Neighbours
{
    const float Largest = 5.7f;

    /// <summary>
    /// Three foods look out of a basket, and the first of them lies on the other side too. So does the second, unless the dish
    /// for scraps stands there.
    /// </summary>
    public static SceneObject Build(Food[] foods, bool hasScraps)
    {
        var root = new SceneObject("Neighbours");
        var basket = new WovenBasket { Radius = 4, Height = 2.6f, Rim = Palette.Coral }
            .Build(root).At(9.8f, 0, -15).Scaled(0.94f);
        for (int i = 0; i < foods.Length; i++) Show(basket, foods[i], i);
        Lay(foods[0], -18);
        if (!hasScraps) Lay(foods[1], -11.4f);
        return root;

        void Lay(Food food, float x) =>
            Foods.Whole(root, food).At(x, 0, -14.6f).Turned(0, food.IsLong ? 65 : 25, 0).Scaled(0.95f * SizeOf(food));
    }

    static void Show(SceneObject basket, Food food, int number)
    {
        var way = new Vector3(Maths.Sin(120 * number + 80), 0, Maths.Cos(120 * number + 80));
        float lean = food.IsLong ? 22 : 12;
        basket.AddChild("Food", (2 * way).WithY(food.IsLong ? 4 : 3.2f))
            .Turned(lean * Math.Sign(way.Z), 0, -lean * Math.Sign(way.X)).Scaled(SizeOf(food))
            .Showing(Meshes.Of(food, static it => Detail.Coarse(it.Whole)), food.Material);
    }

    static float SizeOf(Food food)
    {
        float reach = food.IsLong ? 0.85f * food.Length : Math.Max(food.Length, 2 * food.Radius);
        return Math.Min(Largest / reach, 1.1f);
    }
}
