namespace Kelu.Engine;

/// <summary>What a layer is playing. All is empty or 0 when it plays nothing.</summary>
/// <param name="Hash">Of the layer's name, a dot and the state's name.</param>
/// <param name="Length">In seconds, at speed 1.</param>
/// <param name="NormalizedTime">0 at the start, 1 at the end of the first pass; it goes on growing.</param>
public readonly record struct StateInfo(string? Name, int Hash, float Length, float NormalizedTime, bool Loops);

/// <summary>Where one animator stands on one layer.</summary>
internal sealed class AnimatorLayer(AnimationLayer plan)
{
    double _passes;
    float _fadeSeconds;
    float _faded;

    public AnimationLayer Plan => plan;

    public AnimationState? State { get; private set; } = plan.States.FirstOrDefault();

    public StateInfo Info =>
        State is null ? default : new(State.Name, State.PathHash, State.Clip.Length, Passes, State.Clip.Loops);

    /// <summary>Whole numbers are met exactly, so that a clip of one second has ended after sixty frames.</summary>
    public float Passes => (float)(Math.Abs(_passes - Math.Round(_passes)) < Clock.Tolerance ? Math.Round(_passes) : _passes);

    /// <summary>The second of the clip to show. A loop set to exactly 1 shows its end, for those who wind it by hand.</summary>
    public float ClipTime =>
        State!.Clip.Length * (State.Clip.Loops && Passes != 1 ? Maths.Repeat(Passes, 1) : Maths.Clamp01(Passes));

    public float FadeShare => _faded < _fadeSeconds ? Ease.InOutSine.At(_faded / _fadeSeconds) : 1;

    public void Enter(AnimationState state, float start, float fadeSeconds)
    {
        State = state;
        _passes = float.IsFinite(start) ? start : 0;
        _fadeSeconds = fadeSeconds;
        _faded = 0;
    }

    /// <summary>Answers whether the picture has changed.</summary>
    public bool Advance(float seconds)
    {
        if (State is null) return false;
        var before = (ClipTime, FadeShare);
        _passes += (double)seconds / State.Clip.Length;
        _faded += Math.Abs(seconds);
        return before != (ClipTime, FadeShare);
    }
}
