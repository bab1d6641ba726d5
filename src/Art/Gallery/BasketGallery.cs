/*
 * Sets out a row of baskets from a table of settings, and behind it three bees in the air; the row
 * takes its count from the table, so a basket can be added there alone.
 */
namespace Kelu.Art;

/// <summary>Shows baskets in some of their sizes and colours, and bees, of which one is cross.</summary>
sealed class BasketGallery : IContent
{
    static readonly WovenBasket[] Baskets =
    [
        new(),
        new() { Radius = 9, Height = 6, HasHandles = true, Rim = Palette.Sky },
        new() { Radius = 6, Height = 9, Foot = 0.85f, Rim = Palette.Mint, Wicker = Palette.Rgb(0xC98A5C) },
        new() { Radius = 7, Height = 7, HasHandles = true, Rim = Palette.Sunshine, Wicker = Palette.Rgb(0xFFE2B8) },
    ];

    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Baskets", static () =>
    {
        var counter = GalleryPage.Counter("WovenBasket, Bee");
        foreach (var (i, basket) in Baskets.Index())
            basket.Build(counter).At(GalleryPage.InRow(i, Baskets.Length, 16.5f, z: 8));
        for (int i = 0; i < 3; i++)
        {
            var bee = Bee.Build(counter);
            bee.Object.At(GalleryPage.InRow(i, 3, 17, z: -14).WithY(9));
            // Only the middle bee gets cross, and with the largest float there is, so that it
            // stays so while the page is shown.
            if (i == 1) bee.GetCross(float.MaxValue);
        }
    });
}
