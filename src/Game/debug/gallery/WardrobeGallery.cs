/*
 * Lays out wardrobe pictures in a grid, one for each type and colour of each category. Register
 * makes two scenes, for Clothes and for Things, and Show fills a page from the table it is given.
 */
using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Game;

/// <summary>Shows all that the wardrobe offers, each item in its colours.</summary>
sealed class WardrobeGallery : IContent
{
    /// <summary>
    /// Pictures are drawn 6 smaller than this, which leaves a gap between neighbours.
    /// </summary>
    const float Step = 70;

    /// <summary>
    /// The counts are upper bounds for numbers that start at 0. They add up to 132 pictures here
    /// and 140 below, so each page fills nine rows of 16.
    /// </summary>
    static readonly (SECRET_ITEM_CATEGORY Category, int Types, int Colors)[] Clothes =
    [
        (KELUISHOU_HEAD, 3, 6), (KELUISHOU_BODY, 3, 6), (KELUISHOU_02, 6, 6), (KELUISHOU_ACCEHEAD, 5, 2),
        (EVENT_SEASON_KELUISHOU, 2, 8), (KELU_ACCE_KAMIKAZARI, 8, 2), (KELU_ACCE_EARRING, 1, 6),
        (KELU_ACCE_NECK, 1, 6), (KELU_ACCE_RING, 1, 6),
    ];

    static readonly (SECRET_ITEM_CATEGORY Category, int Types, int Colors)[] Things =
        [(TOOL, 6, 8), (TOOL_KEY, 6, 4), (KITCHEN, 3, 14), (TABLET, 1, 16), (KELUISHOU_HAIR, 1, 10)];

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Wardrobe", () => Show(Clothes));
        catalogue.Scene("Gallery_Wardrobe_2", () => Show(Things));
    }

    static void Show((SECRET_ITEM_CATEGORY Category, int Types, int Colors)[] kinds)
    {
        const int Columns = 16;
        var page = GalleryPage.Flat("The wardrobe", Palette.Rgb(0xFFEFD6));
        // Runs on across categories, so a new one begins in the next free cell. Place 17 is column
        // 1 of row 1: x = 70 * (1 - 7.5) = -455, y = 170.
        int place = 0;
        foreach (var (category, types, colors) in kinds)
            for (int type = 0; type < types; type++)
                for (int color = 0; color < colors; color++, place++)
                    Ui.Image(page, WardrobePictures.Of(category, type, color, Step - 6),
                        Step * (place % Columns - (Columns - 1) / 2f), 240 - Step * (place / Columns));
    }
}
