namespace Kelu.Art;

/// <summary>A gauge with a marker that slides over its zones, or with a bar that fills it.</summary>
public sealed class GaugeLook : Component
{
    public float Width;
    public SceneObject? Marker;
    public SpriteRenderer? Bar;

    /// <summary>From 0 at the left end to 1 at the right.</summary>
    public float Value
    {
        get;
        set
        {
            field = Maths.Clamp01(value);
            Marker?.LocalPosition = new Vector3((field - 0.5f) * Width, 0, 0);
            Bar?.FillAmount = field;
        }
    }
}
