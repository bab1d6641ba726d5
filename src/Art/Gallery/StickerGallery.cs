namespace Kelu.Art;

/// <summary>Shows the stickers of the diary, a set in each column of eight.</summary>
sealed class StickerGallery : IContent
{
    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Stickers", () =>
    {
        const float Cell = 79;
        var page = GalleryPage.Flat("", Color.Lerp(Palette.Counter, Palette.Coral, 0.25f));
        foreach (var (column, set) in Stickers.Sets.Index())
            foreach (var (row, sticker) in set.Index())
                Ui.Image(page, sticker, (column - 6.5f) * Cell, (3.5f - row) * Cell).Object.LocalScale =
                    new(Cell / Stickers.Side);
    });
}
