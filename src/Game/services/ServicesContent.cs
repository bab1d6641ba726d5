/*
 * Registers, under each service's template path, a function that builds an object carrying that
 * service's component. Most go through Build, which names the object after the component's type;
 * the ad manager needs a step more, because it holds a template of its own.
 */
namespace Kelu.Game;

/// <summary>The templates of the services that live as components.</summary>
sealed class ServicesContent : IContent
{
    public void Register(Catalogue catalogue)
    {
        catalogue.Template(qzAdManager.TemplatePath, BuildAdManager);
        catalogue.Template(qzAchieveIF.TemplatePath, Build<qzAchieveIF>);
        catalogue.Template(keluSaveServer.TemplatePath, Build<keluSaveServer>);
        // Both components sit on the same object.
        catalogue.Template(qzNotification.TemplatePath, () => Build<qzNotification>().Add<qzGCM>().Object);
    }

    internal static SceneObject Build<T>() where T : Component, new() => new SceneObject(typeof(T).Name).Add<T>().Object;

    static SceneObject BuildAdManager()
    {
        var manager = new SceneObject("AdManager").Add<qzAdManager>();
        manager.m_Managers[(int)qzAdManager.eManagerID.ADMOB] = SceneObject.Template(Build<qzAdMobManager>);
        return manager.Object;
    }
}
