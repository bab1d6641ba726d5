namespace Kelu.Engine;

/// <summary>Sets gravity for as long as it runs, so that a scene's tuning ends with the scene.</summary>
public sealed class SceneGravity : Component
{
    /// <summary>Units per second squared, downwards.</summary>
    public float Strength { get; init; } = -Physics.DefaultGravity.Y;

    protected override void OnEnabled() => Physics.Gravity = new(0, -Strength, 0);

    protected override void OnDisabled() => Physics.Gravity = Physics.DefaultGravity;
}
