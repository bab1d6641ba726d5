namespace Kelu.Art;

/// <summary>The part that a dish plays in a meal.</summary>
public enum Course { Staple, Meat, Seafood, Soup, Side, Sweet }

/// <summary>All of a dish that is made of one material. It is modelled on y = 0, within a radius of 9.</summary>
public sealed record Helping(Material Material, Func<Shape> Model) : IShared;

/// <summary>A finished dish: what it is served on, and its food.</summary>
public sealed record Dish(Course Course, Ware Ware, params Helping[] Helpings) : IShared
{
    /// <summary>Whether it steams.</summary>
    public bool IsHot { get; init; } = Course != Course.Sweet;

    /// <summary>What is arranged on it at last, piece by piece.</summary>
    public Morsel[] Morsels { get; init; } = [];

    /// <summary>What comes on top of it all.</summary>
    public Morsel? Topping { get; init; }

    public Dish Cold => this with { IsHot = false };

    /// <summary>
    /// What a picture of the dish shows: the food as large as possible, and only such ware as it can't do without.
    /// </summary>
    public void Picture(SceneObject parent)
    {
        if (Ware.IsVessel) Ware.Build(parent, "Ware");
        BuildFood(parent, "Food").At(0, Ware.Floor, 0);
    }

    public SceneObject BuildFood(SceneObject? parent, string name)
    {
        var food = BuildBase(parent, name);
        foreach (var (i, morsel) in Morsels.Index()) morsel.Build(food, $"Morsel {i}");
        Topping?.Build(food, "Topping");
        return food;
    }

    /// <summary>The food without what is arranged on it.</summary>
    public SceneObject BuildBase(SceneObject? parent, string name)
    {
        var food = new SceneObject(name, parent);
        foreach (var helping in Helpings) food.Part(helping.Material.Name, helping.Material, helping.Model);
        return food;
    }
}
