namespace Kelu.Art;

/// <summary>Pops a big hand out of the plain one whenever it is shown.</summary>
sealed class BigHand : Component
{
    const float PopSeconds = 0.22f;

    static readonly Curve<float> Size = new([0.6f, (0.12f, 1.35f), 1.2f], PopSeconds, Ease.OutSine);

    Vector3 _plainScale;
    float _age;

    protected override void OnCreated() => _plainScale = Object.LocalScale;

    protected override void OnEnabled() => _age = 0;

    protected override void OnLateUpdate() => Object.LocalScale = _plainScale * Size.At(_age += Time.Delta);
}
