namespace Kelu.Game;

/// <summary>The templates that the loaders copy for each batch.</summary>
sealed class LoaderContent : IContent
{
    /// <summary>Seconds. A server that keeps silent must not hold up the player for long: the start waits for one, too.</summary>
    const float Patience = 10;

    public void Register(Catalogue catalogue)
    {
        Register<qzFileIO_Server>(catalogue, qzFileIO_Server.TemplatePath, static loader => loader.TIME_OUT = Patience);
        Register<qzFileIO_ASync>(catalogue, qzFileIO_ASync.TemplatePath);
    }

    static void Register<TLoader>(Catalogue catalogue, string path, Action<TLoader>? setUp = null)
        where TLoader : Component, new() =>
        catalogue.Template(path, () => new SceneObject(Path.GetFileName(path)).Add(setUp).Object);
}
