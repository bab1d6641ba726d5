namespace Kelu.Game;

/// <summary>The templates that the loaders copy for each batch.</summary>
sealed class LoaderContent : IContent
{
    public void Register(Catalogue catalogue)
    {
        Register<qzFileIO_Server>(catalogue, qzFileIO_Server.TemplatePath);
        Register<qzFileIO_ASync>(catalogue, qzFileIO_ASync.TemplatePath);
    }

    static void Register<TLoader>(Catalogue catalogue, string path) where TLoader : Component, new() =>
        catalogue.Template(path, () => new SceneObject(Path.GetFileName(path)).Add<TLoader>().Object);
}
