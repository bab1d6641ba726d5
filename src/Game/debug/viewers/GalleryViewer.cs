/*
 * Shows scenes as pages: Show loads one additively over the viewer, and Hide unloads it while Page
 * still names it.
 */
namespace Kelu.Game;

/// <summary>Leafs through pages of the gallery.</summary>
sealed class GalleryViewer : DebugViewer
{
    public string[] Pages = [];

    protected override int PageCount => Pages.Length;

    protected override string Show(SceneObject content)
    {
        Scenes.Load(Pages[Page], additive: true);
        return "";
    }

    protected override void Hide() => Scenes.Unload(Pages[Page]);
}
