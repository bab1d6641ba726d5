/*
 * Registers scenes that lay sprites out in a grid. They hand Show a lazy sequence, so the sprites
 * are taken only when a scene opens and Show walks through it. The step pictures are sorted and
 * split during Register, because the number of scenes depends on them.
 */
using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Game;

/// <summary>Shows the icons of all recipes, mini-games and things to wear.</summary>
sealed class IconGallery : IContent
{
    const int StepsOnPage = 120;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_RecipeIcons", () =>
        {
            var sheets = keluFunc_Menu.ReadKelu_RecipeIconAll();
            // Range takes a count, so a maximum of 50 gives recipes 1 to 49.
            Show(columns: 12, Enumerable.Range(1, keluRecipeTbl.Get_RecipeMax() - 1)
                .Select(recipe => keluFunc_Menu.GetKelu_RecipeIcon(sheets, (RECIPE_NO_DEF)recipe)));
        });
        catalogue.Scene("Gallery_Wearables", () => Show(columns: 18, Wearables()));
        // Pages hold 8 rows of 15; 250 pictures would give pages of 120, 120 and 10.
        foreach (var (page, pictures) in StepPictures.All.OrderBy(picture => picture.Game).Chunk(StepsOnPage).Index())
            catalogue.Scene($"Gallery_StepIcons_{page + 1}", () => Show(columns: 15, pictures.Select(picture => picture.Take())));
        catalogue.Scene("Gallery_GameIcons", () => Show(columns: 18, Enum.GetValues<GAME_NO_DEF>()
            .Where(game => game is > GAME_NO_DEF.NONE and < GAME_NO_DEF.MAX)
            .Select(game => keluFunc_Menu.ReadKelu_MGIcon(game)!)));
    }

    static IEnumerable<Sprite> Wearables()
    {
        // Types run from first to first + count - 1, so (1, 7) covers 1 to 7.
        foreach (var (category, first, count) in ((SECRET_ITEM_CATEGORY, int, int)[])
            [(KELUISHOU_ACCEHEAD, 0, 5), (KELU_ACCE_KAMIKAZARI, 1, 7), (KELUISHOU_02, 0, 6), (KELU_ACCE_EARRING, 1, 5),
                (KELU_ACCE_NECK, 1, 5), (KELU_ACCE_RING, 1, 5)])
        {
            for (int type = first; type < first + count; type++)
            {
                for (int color = 0; color < MENU_SelectToolColor_Tbl.GetColorMaxNum(category, type); color++)
                    yield return WearablePictures.Of(category, type, color);
            }
        }
    }

    static void Show(int columns, IEnumerable<Sprite> icons)
    {
        var page = GalleryPage.Flat("", Palette.Trim);
        // The grid is 1120 wide and centred on x = 0. With 12 columns a cell is 93.3, so icon 0
        // sits at x = -513.3 and icon 12 starts the second row, as i / columns drops the fraction.
        float cell = 1120f / columns;
        foreach (var (i, icon) in icons.Index())
            Ui.Image(page, icon, (i % columns + 0.5f) * cell - 560,
                300 - (i / columns + 0.5f) * cell * 1.06f).Object.LocalScale = new(cell / 96);
    }
}
