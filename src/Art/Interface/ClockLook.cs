namespace Kelu.Art;

/// <summary>A stop watch whose pie turns from green to yellow below a half and to red below a quarter.</summary>
public sealed class ClockLook : Component
{
    /// <summary>Green, yellow and red.</summary>
    public Sprite[] Pies = [];
    public SpriteRenderer Pie = null!;
    public SceneObject Hand = null!;

    /// <summary>The share of the time that is left, from 1 to 0.</summary>
    public float Left
    {
        get => Pie.FillAmount;
        set
        {
            Pie.FillAmount = Maths.Clamp01(value);
            Pie.Sprite = Pies[value >= 0.5f ? 0 : value >= 0.25f ? 1 : 2];
            Hand.LocalAngles = new Vector3(0, 0, 360 * Pie.FillAmount);
        }
    }
}
