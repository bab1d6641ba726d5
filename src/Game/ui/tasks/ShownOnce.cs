namespace Kelu.Game;

/// <summary>A board that plays from its first frame to its end, and is released by whoever has opened it.</summary>
public abstract class ShownOnce : Component
{
    Routine? _show;

    public bool IsEnd() => _show is { IsDone: true };

    public void Release() => Object.Destroy();

    protected override void OnStarted() => _show = StartRoutine(Show());

    protected abstract IEnumerator<Wait> Show();
}
