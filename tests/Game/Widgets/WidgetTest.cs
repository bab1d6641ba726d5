namespace Kelu.Tests;

/// <summary>All services, in recipe play, and a parent for flat things.</summary>
public abstract class WidgetTest : GameTest
{
    protected WidgetTest()
    {
        Launch.StartServices();
        keluGameInfo.SET_MENU_MODE(MENU_MODE_DEF.RECIPE);
        Page = Ui.Group(null, "Page");
    }

    protected SceneObject Page { get; }
}
