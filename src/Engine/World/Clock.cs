namespace Kelu.Engine;

/// <summary>Turns the lengths of frames into game time and fixed steps.</summary>
internal sealed class Clock
{
    /// <summary>Forgives the rounding of frame lengths: sixty frames of 1/60 are a whole second.</summary>
    public const double Tolerance = 1e-5;

    /// <summary>After a hang the game goes on as if only this much had passed.</summary>
    const float LongestFrame = 0.25f;

    double _steppedUntil;
    float _frameDelta;

    /// <summary>That of the present frame.</summary>
    public float Scale { get; private set; } = 1;

    public float NextScale { get; set => field = Math.Max(0, value); } = 1;
    public long Frame { get; private set; }
    public double Now { get; private set; }
    public double UnscaledNow { get; private set; }
    public float UnscaledDelta { get; private set; }
    public bool InFixedStep { get; private set; }
    public float Delta => InFixedStep ? Time.FixedDelta : _frameDelta;

    /// <summary>How far game time has run past the last fixed step, as a share of a step.</summary>
    public float StepShare => Maths.Clamp01((float)((Now - _steppedUntil) / Time.FixedDelta));

    public void BeginFrame(float seconds)
    {
        Frame++;
        Scale = NextScale;
        UnscaledDelta = Math.Clamp(seconds, 0, LongestFrame);
        UnscaledNow += Math.Max(seconds, 0);
        _frameDelta = UnscaledDelta * Scale;
        Now += _frameDelta;
    }

    public bool BeginFixedStep()
    {
        InFixedStep = _steppedUntil + Time.FixedDelta <= Now + Tolerance;
        if (InFixedStep) _steppedUntil += Time.FixedDelta;
        return InFixedStep;
    }
}
