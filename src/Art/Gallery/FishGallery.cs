/*
 * Shows two raw fishes on a counter, one behind the other, each whole on the left and taken apart
 * on the right.
 */
namespace Kelu.Art;

/// <summary>The gallery page of fishes, whole and in parts.</summary>
sealed class FishGallery : IContent
{
    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Fish", Page);

    static void Page()
    {
        var table = GalleryPage.Counter("Fish", pitch: 50, distance: 170);
        Show(RawFish.Tuna, -9);
        Show(RawFish.Cod, 9);

        void Show(RawFish fish, float z)
        {
            table.Part(fish.Name, FishPicture.Material, fish.Whole().ToMesh()).At(20, fish.Thickness, z);
            // The pieces share this parent, so their offsets add to -14: the head lies at x = -18
            // and the tail at -12, while fillet and bones stay at the parent's own place.
            var parts = table.AddChild("Parts", new(-14, fish.Thickness, z));
            parts.Part("Head", FishPicture.Material, fish.Head().ToMesh()).At(-4, 0, 0).Turned(0, -30, 0);
            parts.Part("Tail", FishPicture.Material, fish.Tail().ToMesh()).At(2, 0, 0);
            parts.Part("Fillet", FishPicture.Material, fish.LowerFillet().ToMesh());
            parts.Part("Bones", Materials.Vegetable, fish.Bones().ToMesh());
        }
    }
}
