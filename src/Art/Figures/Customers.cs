namespace Kelu.Art;

/// <summary>
/// The <see cref="Animals"/> that come to a shop, dressed differently, so that a queue of them is a colourful one.
/// </summary>
public static class Customers
{
    static readonly (string Name, Func<Color, ModelledFigure> Look, Color Paws, Color Jumper)[] All =
    [
        ("Rabbit", Animals.Rabbit, Animals.Snow, Palette.Sky), ("Cat", Animals.Cat, Animals.Ash, Palette.Mint),
        ("Panda", Animals.Panda, Animals.Plum, Palette.Coral),
        ("Pig", Animals.Pig, Animals.Piggy.Lighter(0.6f), Palette.Sunshine),
        ("Dog", Animals.Dog, Animals.Cream, Palette.Lilac), ("Koala", Animals.Koala, Animals.Mist, Palette.Tangerine),
    ];

    public static int Count => All.Length;

    /// <summary>For what else a customer brings along.</summary>
    public static (Color Paws, Color Jumper) ColorsOf(LivingModel customer)
    {
        var known = Array.Find(All, known => known.Name == customer.Object.Name);
        return (known.Paws, known.Jumper);
    }

    public static LivingModel Build(SceneObject parent, int number)
    {
        var (name, look, _, jumper) = All[number];
        return LivingModel.Build(parent, name, look(jumper));
    }
}
