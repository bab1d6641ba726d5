namespace Kelu.Engine;

/// <summary>The easing curves of tweens and animation clips.</summary>
public static class Easing
{
    const float BackOvershoot = 1.70158f;
    const float ElasticPeriod = 0.3f;

    /// <summary>The share of the way covered at time <paramref name="t"/>, which is clamped to 0 to 1.</summary>
    public static float At(this Ease ease, float t)
    {
        if (t <= 0) return 0;
        if (t >= 1) return ease == Ease.Punch ? 0 : 1;
        return ease switch
        {
            Ease.Linear => t,
            Ease.Step => 0,
            Ease.Spring => 1 - (1 - t) * (1 - t) * (1 - t) * MathF.Cos(t * t * 4.5f * MathF.PI),
            Ease.Punch => MathF.Pow(2, -10 * t) * MathF.Sin(t * MathF.Tau / ElasticPeriod),
            _ => OfFamily(ease, t),
        };
    }

    // Each family lists In, Out and InOut in a row; the latter two are mirror images of the first.
    static float OfFamily(Ease ease, float t)
    {
        int variant = (ease - Ease.InQuad) % 3;
        Ease family = ease - variant;
        return variant switch
        {
            0 => In(family, t),
            1 => 1 - In(family, 1 - t),
            _ => t < 0.5f ? In(family, 2 * t) / 2 : 1 - In(family, 2 - 2 * t) / 2,
        };
    }

    static float In(Ease family, float t) => family switch
    {
        Ease.InQuad => t * t,
        Ease.InCubic => t * t * t,
        Ease.InQuart => t * t * t * t,
        Ease.InQuint => t * t * t * t * t,
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.InExpo => MathF.Pow(2, 10 * (t - 1)),
        Ease.InCirc => 1 - MathF.Sqrt(1 - t * t),
        Ease.InBounce => 1 - Bounce(1 - t),
        Ease.InBack => t * t * ((BackOvershoot + 1) * t - BackOvershoot),
        _ => MathF.Pow(2, 10 * (t - 1)) * MathF.Cos((t - 1) * MathF.Tau / ElasticPeriod),
    };

    // A fall and three rebounds, each a quarter as high as the one before.
    static float Bounce(float t)
    {
        float x = t * 2.75f;
        (float peakTime, float peak) = x switch
        {
            < 1 => (0, 0),
            < 2 => (1.5f, 0.75f),
            < 2.5f => (2.25f, 0.9375f),
            _ => (2.625f, 0.984375f),
        };
        return (x - peakTime) * (x - peakTime) + peak;
    }
}
