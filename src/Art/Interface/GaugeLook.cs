namespace Kelu.Art;

/// <summary>A gauge with a bar that fills it.</summary>
public sealed class GaugeLook : Component
{
    public SpriteRenderer Bar = null!;

    /// <summary>From 0 at the left end to 1 at the right.</summary>
    public float Value
    {
        get;
        set
        {
            field = Maths.Clamp01(value);
            Bar.FillAmount = field;
        }
    }
}
