/*
 * Builds the guests' figures: Kind makes one coarse template of an animal for each colour of
 * clothes it is given, and All gathers the kinds in a new array at each reading.
 */
using static Kelu.Art.Animals;
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>The guests. Each kind of animal comes in several colours.</summary>
static class Diners
{
    const float Size = 0.74f;

    public static Menu_Restaurant_Character.CHARA_DATA[] All =>
    [
        Kind(Bear, Mint, Sunshine, Lilac), Kind(Rabbit, Coral, Sky, Sunshine), Kind(Cat, KnifeGrip, Cherry, Mint),
        Kind(Penguin, Cherry, Sunshine, Mint), Kind(Pig, Sky, Lilac, Leaf), Kind(Frog, Tangerine, Lilac, Rose),
        Kind(Owl, Coral, Sky, Butter), Kind(Fox, DarkLeaf, Sky, Sunshine),
    ];

    static Menu_Restaurant_Character.CHARA_DATA Kind(Func<Color, ModelledFigure> look, params ReadOnlySpan<Color> clothes)
    {
        var costumes = new List<SceneObject>();
        // Each turn has a color of its own for the lambda to keep; the span itself could not be
        // captured.
        foreach (var color in clothes) costumes.Add(Detail.Coarse(() => RestaurantGuest.Template(look(color), Size)));
        return new() { Chara = [.. costumes] };
    }
}
