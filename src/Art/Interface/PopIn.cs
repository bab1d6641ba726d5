namespace Kelu.Art;

/// <summary>
/// Makes its object pop up from nothing each time that it is shown. It counts real time, so it also runs in a pause.
/// </summary>
public sealed class PopIn : Component
{
    public const float Duration = Grow + Rebound + Settle;

    const float Grow = 0.14f;
    const float Rebound = 0.07f;
    const float Settle = 0.06f;
    const float Overshoot = 1.12f;
    const float Undershoot = 0.97f;

    public float Delay;

    Vector3 fullScale;
    float age;

    /// <summary>The scale so many seconds after the start.</summary>
    public static float ScaleAt(float seconds) => seconds switch
    {
        < Grow => Eased(0, Overshoot, seconds / Grow),
        < Grow + Rebound => Eased(Overshoot, Undershoot, (seconds - Grow) / Rebound),
        _ => Eased(Undershoot, 1, (seconds - Grow - Rebound) / Settle),
    };

    protected override void OnEnabled()
    {
        fullScale = Object.LocalScale;
        age = -Delay;
        Show();
    }

    protected override void OnUpdate()
    {
        if (age >= Duration)
            return;
        age += Time.UnscaledDelta;
        Show();
    }

    protected override void OnDisabled()
    {
        if (age < Duration)
            Object.LocalScale = fullScale;
    }

    static float Eased(float from, float to, float share) => float.Lerp(from, to, Ease.OutSine.At(share));

    void Show() => Object.LocalScale = fullScale * new Vector3(ScaleAt(age), ScaleAt(age), 1);
}
