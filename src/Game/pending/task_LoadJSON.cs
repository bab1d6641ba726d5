namespace Kelu.Game;

/// <summary>Stand-in for the task that loads the version JSON.</summary>
public sealed class task_LoadJSON : Component
{
    public void Release() => Object.Destroy();
}
