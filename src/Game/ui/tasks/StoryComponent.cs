namespace Kelu.Game;

/// <summary>
/// A component whose life is written from start to end like a routine, but rests while the component is disabled.
/// </summary>
public abstract class StoryComponent : Component
{
    protected static readonly Func<bool> NextFrame = static () => true;

    [NotCopied] IEnumerator<Func<bool>>? _story;

    /// <summary>Yields what each step waits for. It is asked from the next frame on.</summary>
    protected abstract IEnumerable<Func<bool>> Live();

    protected override void OnUpdate()
    {
        _story ??= Live().GetEnumerator();
        if (_story.Current is not { } isOver || isOver()) _story.MoveNext();
    }

    protected static Func<bool> Frames(float count)
    {
        float passed = 0;
        return () => FrameCounter.Reaches(ref passed, count);
    }
}
