using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG024;

/// <summary>Beside the mixer: what else goes into the recipe, or what becomes of it.</summary>
static class MixingPlace
{
    static readonly Vector3 Back = new(18.8f, 0, -7), Front = new(18.8f, 0, 3.5f);

    /// <summary>By variant, the one behind and the one before it.</summary>
    static readonly (Func<Shape> Back, Func<Shape> Front)[] Things =
    [
        (Pantry.MilkJug, Pantry.Eggs),
        (Flour, Dumplings),
        (static () => Bag(FlourBag.Almond), static () => Macaron(0).At(1.7f, -1.6f, turn: 20).Add(Macaron(1).At(-2.3f, 0.6f))
            .Add(Macaron(3).At(1.9f, 2.9f, turn: -30))),
        (static () => Foods.Pumpkin.Whole().Move(0, 3.8f, 0).Scale(0.95f), Pantry.ButterDish),
        (static () => Pantry.Strawberries(Sky), Pantry.Eggs),
        (Pantry.Eggs, Boat),
        (Pantry.ButterDish, Pantry.Corn),
        (static () => Pantry.Honey(), static () => Pantry.Ginger()),
        (Pantry.CocoaTin, Pantry.ButterDish),
        (Pantry.MilkJug, Pantry.Lemons),
    ];

    public static void Lay(SceneObject parent, int variant)
    {
        var (back, front) = Things[variant];
        parent.Part("Behind", Materials.Vegetable, back).At(Back).Turned(0, 14, 0);
        parent.Part("In front", Materials.Vegetable, front).At(Front).Turned(0, -8, 0);
    }

    /// <summary>Null for the whisk, which dough would bend.</summary>
    public static Func<Shape>? BeaterOf(int variant) => variant switch
    {
        1 => Tools.MixerHook,
        7 or 8 => Tools.MixerPaddle,
        _ => null,
    };

    static Shape Flour() => Bag(FlourBag.Wheat);

    static Shape Bag(FlourBag bag) => bag.ToShape().Scale(0.78f);

    static Shape Macaron(int kind) => FilledMacaron.Whole(kind).Scale(0.72f);

    static Shape Dumplings() => Tools.Plate.ToShape(Coral).Scale(0.5f)
        .Add(Preparations.Gyoza().Turn(0, 70, 0).Row(3, 3.3f).Scale(0.7f).Move(0, 0.5f, 0));

    /// <summary>Finished octopus balls.</summary>
    static Shape Boat() => Tools.BoatDish.ToShape().Scale(0.4f, 0.5f, 0.3f)
        .Add(Shape.Many(3, static i => OctopusBall.Turned().Move(0, OctopusBall.Crown, 0).Scale(0.36f)
            .Move(0, 0.4f, 2.7f * (i - 1))))
        .Turn(0, 80, 0);
}
