namespace Kelu.Tests;

/// <summary>The base of tests that boot the game as a player does, on a Wednesday unless they set the clock.</summary>
public abstract class FrontMenuTest : SaveTest
{
    protected static bool IsOffered(string button) => Scenes.Find(button) is { } found && Hand.CanSee(found)
        && (found.GetInTree<task_SpriteButton>() is not { } task
            || (task.IsButtonWait() && (task.GetButtonTouchOn() || task.GetButtonTouchOn_Lock())));

    protected void Boot()
    {
        RestartOnDisk();
        Launch.Open();
    }

    protected void WaitFor(string scene) =>
        Hand.WaitUntil(() => Scenes.Current == scene && _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.OPEN);

    /// <summary>Taps a button once it has come to rest.</summary>
    protected void Press(string button)
    {
        Hand.WaitUntil(() => IsOffered(button), what: button);
        Hand.Wait(0.5f);
        Hand.Tap(button);
    }

    protected void BootToTopMenu()
    {
        Boot();
        Press("Start");
        Press("Skip");
        WaitFor("Menu_TopMenu2");
    }
}
