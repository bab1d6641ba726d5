/*
 * Sorts the dish numbers, cuts them into groups and registers a scene for each group, which then
 * builds its dishes on a counter.
 */
namespace Kelu.Art;

/// <summary>The finished dishes, twelve to a page in the order of their numbers.</summary>
sealed class DishGallery : IContent
{
    const int Columns = 4, Rows = 3;

    public void Register(Catalogue catalogue)
    {
        // The last group may be shorter: 30 dishes would give pages of 12, 12 and 6.
        foreach (var (index, page) in Dishes.ByNumber.Keys.Order().Chunk(Columns * Rows).Index())
            catalogue.Scene($"Gallery_Dishes_{index + 1}", () => Show(page));
    }

    static void Show(int[] numbers)
    {
        var counter = GalleryPage.Counter($"Dishes {string.Join(' ', numbers)}", pitch: 36, distance: 275);
        foreach (var (index, number) in numbers.Index())
        {
            var dish = Dishes.ByNumber[number];
            // Passing Columns rather than the row's real length keeps a short row aligned with the
            // others; the rows lie at z = -27, 4 and 35.
            var place = counter.AddChild(
                $"Dish {number}", GalleryPage.InRow(index % Columns, Columns, 26.5f, 31 * (index / Columns - 1) + 4));
            dish.Ware.Build(place, "Ware");
            dish.BuildFood(place, "Food").At(0, dish.Ware.Floor, 0);
        }
    }
}
