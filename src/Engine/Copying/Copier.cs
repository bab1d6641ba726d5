using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Kelu.Engine;

/// <summary>
/// Decides what a copy gets for each reference of its original. Objects and components of the copied tree become their
/// counterparts, and so do the targets of delegates. Arrays, collections and the game's own plain classes are copied in depth.
/// Everything else is shared: strings, <see cref="IShared"/> data, objects outside the tree, the classes of libraries.
/// A lambda keeps what it captured, so templates should hand out methods of their components instead.
/// </summary>
internal sealed class Copier
{
    static readonly ConcurrentDictionary<Type, FieldCopy?> Plans = new();

    readonly Dictionary<object, object> _copies = new(ReferenceEqualityComparer.Instance);

    public object? Transfer(object? original) => original switch
    {
        null or string => original,
        Entity entity => entity.CopyInProgress ?? entity,
        Delegate callback => Retarget(callback),
        _ => Plans.GetOrAdd(original.GetType(), PlanFor) is { } plan ? CopyInDepth(original, plan) : original,
    };

    public void Forget() => _copies.Clear();

    static FieldCopy? PlanFor(Type type) => TypeFacts.IsPlainData(type) ? CopyCode.FieldsOf(type) + Rehash.For(type) : null;

    object CopyInDepth(object original, FieldCopy plan)
    {
        if (_copies.TryGetValue(original, out var copy)) return copy;
        copy = _copies[original] = ShallowCopy(original);
        plan(original, copy, this);
        return copy;
    }

    Delegate? Retarget(Delegate callback)
    {
        Delegate? result = null;
        foreach (var part in Delegate.EnumerateInvocationList(callback))
            result = Delegate.Combine(result, part.Target is Entity { CopyInProgress: { } copy }
                ? Delegate.CreateDelegate(part.GetType(), copy, part.Method)
                : part);
        return result;
    }

    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = nameof(MemberwiseClone))]
    internal static extern object ShallowCopy(object original);
}
