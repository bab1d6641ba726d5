using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG022;

/// <summary>A kind of food raw, done and lost.</summary>
/// <remarks>Each is built under the parent that it is given.</remarks>
sealed record Looks(
    Func<SceneObject, SceneObject> Raw, Func<SceneObject, SceneObject> Done, Func<SceneObject, SceneObject> Lost, float Radius)
    : IShared;

/// <summary>What is fried or boiled, as the step before leaves it and as the next one takes it.</summary>
static class PotFoods
{
    public static readonly Looks Chicken = Fried(Fritter.Chicken, 2.4f), SesameBall = Fried(Fritter.SesameBall, 2.2f);

    /// <summary>Its flesh turns deep orange, and its edges soft.</summary>
    public static readonly Looks Pumpkin = new(
        parent => Boiled(parent, Materials.Vegetable, () => Foods.PumpkinChunk(isBoiled: false)),
        parent => Boiled(parent, Materials.Wet, () => Foods.PumpkinChunk(isBoiled: true)),
        parent => Boiled(parent, Materials.Vegetable, () => Mush(Palette.Carrot.Lighter(0.35f), 2.6f)), 2.3f);

    /// <summary>Dusty with rice flour at first, then smooth and shiny.</summary>
    public static readonly Looks RiceBall = new(
        parent => Boiled(parent, Materials.Clay, () => Shape.Ball(1.9f).Wobble(0.03f).Paint(Flour)),
        parent => Boiled(parent, Materials.Wet, () => Shape.Ball(2.1f, 2, 2.1f).Paint(Cream)),
        parent => Boiled(parent, Materials.Wet, () => Mush(Cream.Darker(0.2f), 2.5f)), 2);

    static Looks Fried(Fritter food, float radius) => new(
        parent => food.Build(parent), parent => food.Build(parent, Cooking.Done),
        parent => food.Build(parent, Cooking.Burnt), radius);

    static SceneObject Boiled(SceneObject parent, Material material, Func<Shape> shape)
    {
        var model = new SceneObject("Food", parent).AsMover();
        model.Part("Piece", material, shape);
        return model;
    }

    static Shape Mush(Color color, float radius) =>
        Shape.Ball(radius, 0.34f * radius, 0.85f * radius, segments: 20).Wobble(0.16f).Craggy(0.22f).Paint(color);
}
