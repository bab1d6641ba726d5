namespace Kelu.Engine;

/// <summary>Moves all running animators on, after the tweens and before the late updates.</summary>
internal sealed class AnimationService : WorldService
{
    readonly List<Animator> _turn = [];

    public List<Animator> Animators { get; } = [];

    public override int Order => 10;

    protected internal override void AfterUpdate() => ForEach(static animator => animator.Advance());

    // What appeared or changed state since then must not be drawn unposed for a frame.
    protected internal override void AfterLateUpdate() => ForEach(static animator => animator.PoseIfChanged());

    // A clip may switch other animators on and off, so the walk goes over a copy.
    void ForEach(Action<Animator> act)
    {
        _turn.AddRange(Animators);
        foreach (var animator in _turn)
        {
            try
            {
                if (animator.IsRunning) act(animator);
            }
            catch (Exception exception)
            {
                animator.Enabled = false;
                Log.Exception(exception, animator);
            }
        }
        _turn.Clear();
    }
}
