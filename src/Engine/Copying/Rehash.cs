using System.Reflection;

namespace Kelu.Engine;

/// <summary>A copied set or dictionary still files its keys under their originals' hash codes; this files them anew.</summary>
internal static class Rehash
{
    /// <summary>What follows the copying of a type's fields; null where no key can have changed.</summary>
    public static FieldCopy? For(Type type)
    {
        if (!type.IsGenericType || !TypeFacts.MayHoldState(type.GenericTypeArguments[0])) return null;
        var family = type.GetGenericTypeDefinition();
        string? name = family == typeof(Dictionary<,>) ? nameof(Pairs) : family == typeof(HashSet<>) ? nameof(Members) : null;
        if (name is null) return null;
        var method = typeof(Rehash).GetMethod(name, BindingFlags.Static | BindingFlags.NonPublic)!;
        return method.MakeGenericMethod(type.GenericTypeArguments).CreateDelegate<FieldCopy>();
    }

    static void Pairs<TKey, TValue>(object original, object copy, Copier copier) =>
        Members<KeyValuePair<TKey, TValue>>(original, copy, copier);

    static void Members<T>(object original, object copy, Copier copier)
    {
        var collection = (ICollection<T>)copy;
        T[] members = [.. collection];
        collection.Clear();
        foreach (var member in members) collection.Add(member);
    }
}
