namespace Kelu.Art;

/// <summary>Lets its object wobble like something soft: flat and wide at a slap, then up and down until it rests.</summary>
public sealed class Jelly : Component
{
    const float RestsAfter = 0.8f;
    const float Damping = 7;

    /// <summary>Wobbles a second.</summary>
    public float Frequency = 4.5f;

    float _depth;
    float _age = RestsAfter;

    /// <param name="depth">The share of its height that it loses at first.</param>
    public void Slap(float depth) => (_depth, _age) = (depth, 0);

    protected override void OnLateUpdate()
    {
        if (_age >= RestsAfter)
        {
            return;
        }

        var height = 1 - _depth * MathF.Exp(-Damping * _age) * Maths.Cos(360 * Frequency * _age);
        _age += Time.Delta;
        Object.LocalScale = _age < RestsAfter ? new Vector3(1 / MathF.Sqrt(height)).WithY(height) : Vector3.One;
    }
}
