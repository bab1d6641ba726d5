using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>
/// A piece of food for hot oil, around its origin: a coat that <see cref="Cooking"/> turns from pale to golden, and what keeps
/// its colours.
/// </summary>
/// <param name="Coat">Modelled in white.</param>
public sealed record Fritter(string Name, Func<Shape> Coat, Func<Shape>? Bare = null) : IShared
{
    public static readonly Fritter Chicken = new("Chicken",
        () => Shape.Ball(2.4f, 1.9f, 2.1f, squareness: 2.5f).Wobble(0.1f).Craggy());

    public static readonly Fritter SesameBall = new("Sesame ball", () => Shape.Ball(2.2f), () => Seeds(44, 2.2f));

    static readonly Material Crumbs = Materials.Mottled(Crust, 0.45f, 0.4f);

    /// <summary>A model with its <see cref="Cooking"/> somewhere inside.</summary>
    public SceneObject Build(SceneObject? parent, float doneness = Cooking.Raw)
    {
        var model = new SceneObject(Name, parent).AsMover();
        if (Bare != null) model.Part("Bare", Materials.Vegetable, Bare);
        Cooking.InOil(model.Part("Coat", Crumbs, Coat), doneness);
        return model;
    }

    /// <summary>Sesame all over a ball.</summary>
    static Shape Seeds(int count, float radius) => Shape.Many(count, i =>
    {
        float fromTheTop = Maths.RadiansToDegrees * MathF.Acos(1 - 2 * (i + 0.5f) / count);
        return Bit(Cream, 0.24f, 0.08f, 0.13f).At(0, 0, radius, 50 * i).Turn(fromTheTop, 137.5f * i, 0);
    });
}
