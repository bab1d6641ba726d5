/*
 * Hangs a component on a new child of the owner that only remembers its mode. Entry uses neither
 * the template nor the position and scale, and SetAnimOut destroys the object at once, whatever
 * its argument.
 */
namespace Kelu.Game;

/// <summary>
/// Numbering goes on from UPDATE, so CONTEST is 4 and FACEBOOK is 5.
/// </summary>
public enum FEATURED_EVENT_MODE { NONE = -1, UPDATE = 3, CONTEST, FACEBOOK }

/// <summary>Stand-in for the top menu's banner. Nothing shows it while it has no template.</summary>
public sealed class task_FeaturedEvent : Component
{
    FEATURED_EVENT_MODE m_eMode;

    public static SceneObject? Template => null;

    public static task_FeaturedEvent Entry(
        SceneObject template, SceneObject objOya, FEATURED_EVENT_MODE eMode, Vector3 vec3Pos, Vector3 vec3Sca) =>
        objOya.AddChild(nameof(task_FeaturedEvent)).Add(new task_FeaturedEvent { m_eMode = eMode });

    public FEATURED_EVENT_MODE GetMode() => m_eMode;

    public bool isTouch() => false;

    public void SetButtonTouch(bool bOn) { }

    public void SetAnimOut(bool bAutoRelease) => Object.Destroy();
}
