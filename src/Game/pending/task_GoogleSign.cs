namespace Kelu.Game;

/// <summary>Stand-in for the game service's sign-in widget. Nothing shows it while it has no template.</summary>
public sealed class task_GoogleSign : Component
{
    public static SceneObject? Template => null;

    public void SetButtonAnimIn() { }

    public void SetButtonAnimOut() { }

    public void SetButtonTouchOn(bool bOn) { }

    public bool IsButtonTouch_Achievements() => false;
}
