/*
 * Registers a scene for each water; all go through Page, which sets the camera, adds the caption
 * and builds the water on a new object.
 */
namespace Kelu.Art;

/// <summary>The gallery pages of the four waters.</summary>
sealed class WaterGallery : IContent
{
    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Water_Lake", static () => Page("Lake", Waters.Lake));
        catalogue.Scene("Gallery_Water_Pier", static () => Page("Pier", Waters.Pier));
        catalogue.Scene("Gallery_Water_River", static () => Page("River", Waters.River));
        catalogue.Scene("Gallery_Water_OpenSea", static () => Page("Open sea", Waters.OpenSea));
    }

    static void Page(string caption, Func<SceneObject, LivingModel> build)
    {
        // The eye is the same for each page, so the waters can be compared.
        var (target, pitch, distance) = Waterside.Eye;
        GalleryPage.Camera3D(target, pitch, distance);
        GalleryPage.Flat(caption);
        build(new SceneObject("Place")).LooksAt = Vector3.Zero;
    }
}
