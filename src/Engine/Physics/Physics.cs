namespace Kelu.Engine;

/// <summary>
/// Settings of the simulation and questions to the colliders. The questions always see the objects where they are
/// at this moment, also while time stands. Rays meet triggers too, but not a solid in which they start.
/// </summary>
public static class Physics
{
    public const int AllLayers = ~0;

    public static Vector3 DefaultGravity => new(0, -9.81f, 0);

    /// <summary>Lasts for the run; a scene that wants its own for a while adds a <see cref="SceneGravity"/>.</summary>
    public static Vector3 Gravity
    {
        get => Service.Gravity;
        set => Service.Gravity = value;
    }

    static PhysicsService Service => World.Current.Service<PhysicsService>();

    /// <summary>Finds the nearest collider along a ray.</summary>
    public static bool Cast(Ray ray, out RayHit nearest, float maxDistance = float.MaxValue, int layers = AllLayers)
    {
        nearest = default;
        foreach (var collider in Service.Colliders)
        {
            if (!collider.IsOn(layers) || !collider.Cast(ray, out var hit, maxDistance)) continue;
            nearest = hit;
            maxDistance = hit.Distance;
        }
        return nearest.Collider is not null;
    }

    /// <summary>Every collider along a ray, nearest first. The answer holds until the next call.</summary>
    public static ReadOnlySpan<RayHit> CastAll(Ray ray, float maxDistance = float.MaxValue, int layers = AllLayers)
    {
        var hits = Service.RayHits;
        hits.Clear();
        foreach (var collider in Service.Colliders)
            if (collider.IsOn(layers) && collider.Cast(ray, out var hit, maxDistance)) hits.Add(hit);
        hits.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        return hits.AsSpan();
    }

    /// <summary>Every flat collider that holds a point of the world's x-y plane. The answer holds until the next call.</summary>
    public static ReadOnlySpan<FlatCollider> FlatCollidersAt(Vector2 point, int layers = AllLayers) =>
        World.Current.Service<FlatPhysicsService>().At(point, layers);

    /// <summary>Lets two colliders pass through each other without any event, or meet again.</summary>
    public static void IgnorePair(Collider a, Collider b, bool ignore = true) => Service.IgnorePair(a, b, ignore);

    internal static Span<T> AsSpan<T>(this List<T> list) => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(list);
}
