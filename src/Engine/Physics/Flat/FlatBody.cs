namespace Kelu.Engine;

/// <summary>
/// Makes the flat colliders on and below its object look out for overlaps (see <see cref="IFlatTriggerListener"/>).
/// Flat bodies are moved by code; they never fall or push each other.
/// </summary>
public sealed class FlatBody : Component
{
    public bool IsKinematic { get; set; } = true;

    protected override void OnEnabled() => Object.World.Service<FlatPhysicsService>().Bodies.Add(this);

    protected override void OnDisabled() => Object.World.Service<FlatPhysicsService>().Bodies.Remove(this);
}
