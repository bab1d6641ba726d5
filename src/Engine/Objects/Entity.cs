using System.Runtime.CompilerServices;

namespace Kelu.Engine;

/// <summary>
/// A scene object or a component. Once destroyed it equals null, so ask with <c>== null</c>: <c>is null</c>, <c>?.</c> and
/// <c>??</c> look at the bare reference, which <see cref="NullIfNeverSetAttribute"/> allows. Using a destroyed one is harmless.
/// </summary>
public abstract class Entity
{
    /// <summary>This entity's counterpart while the tree that holds it is being copied.</summary>
    internal Entity? CopyInProgress;

    /// <summary>It has been told to end with this frame.</summary>
    internal bool IsDoomed;

    public bool IsDestroyed { get; private protected set; }

    public static bool operator ==(Entity? a, Entity? b) => ReferenceEquals(Living(a), Living(b));

    public static bool operator !=(Entity? a, Entity? b) => !ReferenceEquals(Living(a), Living(b));

    public sealed override bool Equals(object? other) => ReferenceEquals(this, other);

    public sealed override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

    internal abstract void Dismantle();

    static Entity? Living(Entity? entity) => entity is { IsDestroyed: false } ? entity : null;
}
