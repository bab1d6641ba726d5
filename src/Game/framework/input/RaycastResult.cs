namespace Kelu.Game;

/// <summary>A ray's hit, ordered by its distance.</summary>
public sealed class RaycastResult(RayHit hit) : IComparable
{
    public readonly float distance = hit.Distance;
    public readonly Collider collider = hit.Collider;

    public int CompareTo(object? other) => other is RaycastResult result ? distance.CompareTo(result.distance) : 0;
}
