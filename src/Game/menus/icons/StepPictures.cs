using static Kelu.Art.Foods;
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>The picture of one variant of a cooking step: its tool and the food of the recipe that uses it.</summary>
sealed record StepPicture(int Game, int Variant, StepScene Scene, StepFood Food) : IShared
{
    const float Size = 84;

    public Sprite Take() => Photos.Of("Step", Size, Size, place => Scene(place, Food), variant: (Game, Variant), pitch: 42);
}

/// <summary>The table of all <see cref="StepPicture"/>s. See them with <c>./play --scene Gallery_StepIcons_1</c>.</summary>
static partial class StepPictures
{
    public static IReadOnlyList<StepPicture> All { get; } =
        [.. Cutting, .. Frying, .. Boiling, .. Mixing, .. Shaping, .. Baking, .. Serving];

    /// <summary>One picture for each variant in turn; null for one that no recipe uses.</summary>
    static IEnumerable<StepPicture> Step(int game, StepScene scene, params StepFood?[] foods) => foods.Index()
        .Where(it => it.Item is not null).Select(it => new StepPicture(game, it.Index, scene, it.Item!));

    static StepFood Of(params Food[] foods) => place =>
    {
        foreach (var (i, food) in foods.Index())
            Whole(place, food).At(6 * ((foods.Length - 1) / 2f - i), 0, 1.5f * i).Turned(0, foods.Length > 1 ? 60 : 25, 0);
    };

    /// <summary>A round food with a slice leaning on it, for many are only known by their inside.</summary>
    static StepFood Sliced(Food food) => place =>
    {
        Whole(place, food);
        var slice = Meshes.Of(food, it => it.Slice());
        place.Part("Slice", food.Material, slice).At(0.5f * food.Radius, 0.8f * food.Radius, 1.15f * food.Radius)
            .Turned(62, 0, 0);
    };

    static StepFood Of(Func<Shape> model) => place => place.Part("Food", Materials.Wet, model);

    static StepFood Heap(Func<Shape> piece, int count = 9) =>
        place => place.Part("Food", Materials.Wet, Detail.Coarse(() => piece().Strewn(count, 6, 1.6f)).ToMesh());

    static StepFood Meat(Func<Shape> shape, float doneness = Cooking.Raw) => place => Foods.Meat(place, shape, doneness);

    static StepFood Fried(params Fritter[] foods) => place =>
    {
        foreach (var (i, food) in foods.Index())
        {
            var spot = Rotations.Euler(0, 360 * i / foods.Length, 0) * new Vector3(0, 2.6f, 3.4f);
            food.Build(place, Cooking.Done).At(spot).Turned(0, 20, 0).Scaled(1.25f);
        }
    };

    static Fritter[] FourOf(Fritter food) => [food, food, food, food];

    static StepFood Dish(int recipe) => place => Dishes.ByNumber[recipe].Picture(place);

    static StepFood DoughOf(Color color) => Of(() => DoughBall().Paint(color));

    static StepFood Flat(Color color) => Of(() => RolledDough().Paint(color));

    static StepFood Batter(Color color) => Of(() => Pool(color, 6).Add(Pool(color.Lighter(0.3f), 3).Move(0, 0.2f, 0.6f)));

    static StepFood Powder(Color color) => Of(() => PowderHeap(6, 3.6f, color));

    static StepFood Both(StepFood left, StepFood right) => place =>
    {
        left(place.AddChild("Left").At(3.4f, 0, 0));
        right(place.AddChild("Right").At(-3.4f, 0, 1));
    };
}
