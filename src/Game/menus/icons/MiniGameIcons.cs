namespace Kelu.Game;

/// <summary>
/// The icons of the mini-games. Cooking steps are pictured by their tool and the recipe's food, see <see cref="StepPictures"/>;
/// the others by what the game is about, and often a smaller hint at what is done with it. A game that paints its own things
/// registers its icon with <see cref="Add"/>.
/// </summary>
public sealed class MiniGameIcons : IContent
{
    static readonly Row[] Rows =
    [
        new(44, "canned_food"),
        new(142, "bottle_with_popping_cork"),
        new(353, "glass_of_milk"),
        new(502, "squid", "kitchen_knife"),
        new(658, "victory_hand", "crown"),
    ];

    /// <summary>What the shops sell, by the dishes' numbers.</summary>
    static readonly (int CatalogueNumber, int Dish)[] Served = [(662, 10), (667, 8)];

    public void Register(Catalogue catalogue)
    {
        foreach (var (number, dish) in Served)
        {
            catalogue.Asset(PathOf(number), () =>
                Photos.Of("Served", Row.Size, Row.Size, Dishes.ByNumber[dish].Picture, variant: dish, pitch: 40));
        }
        foreach (var row in Rows) catalogue.Asset(PathOf(row.CatalogueNumber), row.Paint);
        foreach (var group in StepPictures.All.GroupBy(picture => picture.Game))
        {
            catalogue.Asset(PathOf(group.Key), group.First().Take);
            foreach (var picture in group) catalogue.Asset(PathOf(group.Key, picture.Variant), picture.Take);
        }
    }

    /// <param name="paint">Paints around the origin, some 84 units across.</param>
    public static void Add(Catalogue catalogue, int catalogueNumber, Action<Painter> paint) => catalogue.Asset(
        PathOf(catalogueNumber), () => Painter.Sprite($"Icon {catalogueNumber}", Row.Room, Row.Room, paint, catalogueNumber));

    /// <summary>The icon of a game, or of one of its variants, which show different foods.</summary>
    public static string PathOf(int catalogueNumber, int? variant = null) =>
        $"{_Fenk_Folder.MG_ICON_IMAGE}iconMG_oj_{catalogueNumber:000}{variant:\\_00}";

    sealed record Row(int CatalogueNumber, string Subject, string? Hint = null) : IShared
    {
        public const float Size = 84;

        public const float Room = Size + 20;

        /// <summary>The subject, perhaps with a smaller hint at its lower right.</summary>
        public Sprite Paint() => Hint is null ? Pictures.Shadowed(Subject, Size) : Pictures.Hinted(Subject, Hint, Size);
    }
}
