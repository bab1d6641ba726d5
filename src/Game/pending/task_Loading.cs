namespace Kelu.Game;

/// <summary>Stand-in for the loading icon.</summary>
public sealed class task_Loading : Component
{
    public void Release(bool bDontDestroy = false) => Object.Destroy();
}
