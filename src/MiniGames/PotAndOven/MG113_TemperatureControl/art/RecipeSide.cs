using static Kelu.Art.Palette;
using static Kelu.MiniGames.MG113._MG113_PARA_DEF;

namespace Kelu.MiniGames.MG113;

/// <summary>What else the recipe needs, on both sides of the pot: a large thing by itself, and two on a towel.</summary>
static class RecipeSide
{
    const float Deck = -1.2f, TowelTop = Deck + 0.22f;

    /// <param name="aside">How far from the pot's middle.</param>
    public static void Build(SceneObject stove, _MG113_PARA_DEF dish, float aside)
    {
        var large = stove.AddChild("Large", new(aside, Deck, 1));
        TeaTowel.Build(stove).At(-aside - 0.8f, Deck, -1).Turned(0, 2, 0);
        (Func<Shape> Back, Func<Shape> Front) things = dish switch
        {
            _BOW_TIES => (Pantry.OliveOil, Pantry.Garlic),
            _EGGS => (Eggs, Salt),
            _LASAGNE => (Pantry.MilkJug, Cheese),
            _PAELLA => (Pantry.OliveOil, Pantry.Lemons),
            _SPAGHETTI => (Pantry.OliveOil, Cheese),
            _POTATOES => (Pantry.MilkJug, Pantry.ButterDish),
            _ROAST => (Pantry.Garlic, Pantry.Lemons),
            _ => (Cucumbers, Pantry.Ginger),
        };
        stove.Part("Back", Materials.Clay, things.Back).At(-aside - 1, TowelTop, -6.5f);
        stove.Part("Front", Materials.Clay, things.Front).At(-aside - 0.6f, TowelTop, 4.5f);
        switch (dish)
        {
            case _BOW_TIES: KitchenHerbs.Potted(large, KitchenHerbs.BasilBush, Coral); break;
            case _EGGS or _PAELLA: KitchenHerbs.Potted(large, KitchenHerbs.ParsleyBush, Sunshine); break;
            case _ROAST: KitchenHerbs.Potted(large, KitchenHerbs.MintBush, Sky); break;
            case _POTATOES: Basket(large, Foods.Potato, 0.62f); break;
            default: Basket(large, Foods.Tomato, 0.72f); break;
        }
    }

    static void Basket(SceneObject place, Food food, float size)
    {
        var basket = new WovenBasket { Radius = 4, Height = 2.6f, Rim = Coral }.Build(place);
        for (int i = 0; i < 4; i++)
        {
            var spot = i == 3 ? new Vector3(0, 5, 0) : new Vector3(2.1f * Maths.Sin(120 * i), 2.8f, 2.1f * Maths.Cos(120 * i));
            Foods.Whole(basket, food).At(spot).Turned(0, 80 * i, 12).Scaled(size);
        }
    }

    static Shape Eggs() => Pantry.Eggs().Scale(0.85f).Turn(0, 90, 0);

    static Shape Salt() => Tools.Shaker.ToShape(Rose);

    static Shape Cheese() => Shape.Extrude([(-3.6f, -2, 0.3f), (3.8f, -0.4f, 0.5f), (-3.6f, 2.6f, 0.3f)], 3, 0.25f)
        .Move(0, 1.5f, 0).Paint(static point => point.Y > 2.8f ? Sunshine : Sunshine.Lighter(0.3f))
        .Add(Shape.Many(5, static i => Shape.Ball(0.5f + 0.25f * Shape.Jitter(i), 0.1f, 0.5f)
            .Move(1.5f * i - 3, 3, 0.9f * (i % 2) - 0.2f)).Paint(Yolk));

    static Shape Cucumbers() => Detail.Coarse(static () => Foods.Cucumber.Whole().Turn(90, 8, 0).Scale(0.6f).Move(-1.3f, 1.2f, 0)
        .Add(Foods.Cucumber.Whole().Turn(90, -10, 0).Scale(0.6f).Move(1.4f, 1.2f, 0.6f)));
}
