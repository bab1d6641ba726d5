namespace Kelu.MiniGames.MG014;

/// <summary>A food and its preparation. The cutting up is worked out once, when the food is first needed.</summary>
/// <param name="number">Names the models of its rows.</param>
/// <param name="size">Foods are shown larger than life, so that their insides can be seen.</param>
sealed class Ingredient(int number, Food food, float size, Func<Food, Carving> lay, Func<Preparation, Preparation> recipe)
    : IShared
{
    public Preparation Preparation => field ??= recipe(new(Laid(), food.Length * size / 2));

    public SceneObject Build() => Preparation.Build(number);

    Carving Laid()
    {
        var whole = lay(food).Scaled(size);
        return whole.Moved(new(0, -whole.Bounds.Min.Y, 0));
    }
}
