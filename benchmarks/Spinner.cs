namespace Kelu.Benchmarks;

/// <summary>Keeps its object changing, as a game's rules do.</summary>
sealed class Spinner : Component
{
    public Vector3 Axis = Vector3.UnitY;

    /// <summary>A reference within the tree, for copies to follow.</summary>
    public SceneObject? Partner;

    protected override void OnUpdate() => Object.LocalRotation *= Rotations.Around(Axis, 90 * Time.Delta);
}
