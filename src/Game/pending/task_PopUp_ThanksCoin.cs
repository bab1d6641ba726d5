namespace Kelu.Game;

/// <summary>Stand-in for the pop-up about donated coins. It has no template, shows nothing and ends at once.</summary>
public sealed class task_PopUp_ThanksCoin : Component
{
    public bool m_bIsEnd = true;

    public static SceneObject? Template => null;

    public static task_PopUp_ThanksCoin Entry(SceneObject template, SceneObject objOya) =>
        new SceneObject(nameof(task_PopUp_ThanksCoin)).Add<task_PopUp_ThanksCoin>();

    public void Release() => Object.Destroy();
}
