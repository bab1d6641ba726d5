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
        Try(static () => _ = GameContent.Catalogue);
        Try(RehearseTheTitle);
    }

    /// <summary>What fails here fails again where it is needed, if it is.</summary>
    static void Try(Action work) => Task.Run(() =>
    {
        try
        {
            work();
        }
        catch (Exception failure)
        {
            Log.Exception(failure, nameof(HeadStart));
        }
    });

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
