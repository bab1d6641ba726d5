/*
 * Registers one flat page that turns each model of a fixed list into a small picture and lays the
 * pictures out in a centred grid, filled from the top left.
 */
namespace Kelu.Art;

/// <summary>The gallery page of everything that bites in the four waters.</summary>
sealed class CatchGallery : IContent
{
    static readonly Func<Shape>[] All =
    [
        Catches.BlueFish, Catches.PurpleFish, Catches.BlackFish, Catches.YellowFish, Catches.BrownFish, Catches.RedFish,
            Catches.NavyFish,
        Catches.PinkFish, Catches.SkyBlueFish, Catches.GreenFish, Catches.Sunfish, Catches.Tuna, Catches.Swordfish,
            Catches.RoofFish,
        Catches.Octopus, Catches.Coelacanth, Catches.Lobster, Catches.FishCake, Catches.Arowana, Catches.KingSalmon,
            Catches.Dorado,
        Catches.CarpStreamer, Catches.Koi, Catches.BlackBass, Catches.Catfish, Catches.Kappa, Catches.Boot, Catches.Can,
    ];

    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Catches", Page);

    static void Page()
    {
        const int Columns = 7;
        const float Width = 142, Height = 138;
        var page = GalleryPage.Flat("Catches", Palette.Water);
        for (int i = 0; i < All.Length; i++)
        {
            var model = All[i];
            // The name and size are the same for the whole list, so the index passed as the
            // variant is what tells one picture from the next.
            var picture = Photos.Of("catch", 122, 104, place => place.Part("Catch", Materials.Wet, Meshes.Of(model)), variant: i,
                pitch: 8);
            // Integer division picks the row before the height applies: i = 9 is column 2 of row
            // 1, so x = (2 - 3) * 142 = -142 and y = 190 - 138 = 52.
            Ui.Image(page, picture, (i % Columns - (Columns - 1) / 2f) * Width, 190 - i / Columns * Height);
        }
    }
}
