using Kelu.Art;

namespace Kelu;

/// <summary>
/// What the first scenes need and other cores can make while this one opens
/// the window, which takes a quarter of the way to the title.
/// </summary>
static class HeadStart
{
    public static void Take()
    {
        Task.Run(() => GameContent.Catalogue);
        Task.Run(RehearseTheTitle);
    }

    /// <summary>Builds the cooks and their kitchen aside. Their meshes are kept, and the title finds them ready.</summary>
    static void RehearseTheTitle()
    {
        using var rehearsal = new Photo(() =>
        {
            var stage = new SceneObject("Stage");
            Figurines.Kelu(stage, Acts.Cheer);
            Figurines.Brom(stage, Acts.Cheer);
            _ = new Kitchen(Texture.White, Texture.White);
            Flames.Build(Stove.Build(stage), heat: 1);
        });
        rehearsal.Arrange(1, 1);
    }
}
