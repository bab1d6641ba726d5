using System.Reflection;
using System.Runtime.CompilerServices;

namespace Kelu.Engine;

/// <summary>
/// Remembers the static state of some assemblies as their initialisers made it, with all the plain data that it leads to,
/// and puts it back on demand: a new run of the game in the same process.
/// </summary>
public sealed class FreshStart
{
    const BindingFlags StaticFields =
        BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    readonly List<(FieldInfo Field, object? Owner, object? Value)> _fields = [];
    readonly List<(Array Live, Array First)> _arrays = [];
    readonly HashSet<object> _seen = new(ReferenceEqualityComparer.Instance);

    /// <summary>Make it before the first run has changed anything.</summary>
    public FreshStart(params IEnumerable<Assembly> assemblies)
    {
        var types = assemblies.SelectMany(assembly => assembly.GetTypes()).Where(HasOwnStatics).ToList();
        foreach (var type in types) RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        foreach (var field in types.SelectMany(type => type.GetFields(StaticFields)).Where(field => !field.IsLiteral))
            Remember(field, owner: null);
    }

    public void PutBack()
    {
        foreach (var (field, owner, value) in _fields) field.SetValue(owner, value);
        foreach (var (live, first) in _arrays) Array.Copy(first, live, first.Length);
    }

    // Names in angle brackets are the compiler's own caches.
    static bool HasOwnStatics(Type type) => !type.ContainsGenericParameters && !type.IsEnum && !type.FullName!.Contains('<');

    void Remember(FieldInfo field, object? owner)
    {
        var value = field.GetValue(owner);
        if (!field.IsInitOnly) _fields.Add((field, owner, value));
        Visit(value);
    }

    void Visit(object? value)
    {
        if (value is null) return;
        var type = value.GetType();
        if (type.IsValueType)
        {
            if (!TypeFacts.MayHoldState(type)) return;
            foreach (var field in TypeFacts.Fields(type)) Visit(field.GetValue(value));
        }
        else if (TypeFacts.IsPlainData(type) && _seen.Add(value))
        {
            if (value is Array array) RememberElements(array);
            else foreach (var field in TypeFacts.Fields(type)) Remember(field, value);
        }
    }

    void RememberElements(Array array)
    {
        _arrays.Add((array, (Array)array.Clone()));
        if (!TypeFacts.MayHoldState(array.GetType().GetElementType()!)) return;
        foreach (var element in array) Visit(element);
    }
}
