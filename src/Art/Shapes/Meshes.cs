using System.Collections.Concurrent;
using System.Reflection;

namespace Kelu.Art;

/// <summary>Keeps every mesh for the whole process, so that each is modelled and sent to the graphics card only once.</summary>
public static class Meshes
{
    static readonly ConcurrentDictionary<(MethodInfo Recipe, object? Key), Mesh> Known = new();

    /// <summary>
    /// The mesh of a recipe. One that captures variables may give another shape each time and is modelled anew:
    /// hand such values over as a key instead.
    /// </summary>
    public static Mesh Of(Func<Shape> recipe) =>
        Captures(recipe) ? recipe().ToMesh() : Known.GetOrAdd((recipe.Method, null), _ => recipe().ToMesh());

    /// <summary>The mesh that a recipe gives for a key: a number, a colour, a tuple of them.</summary>
    public static Mesh Of<TKey>(TKey key, Func<TKey, Shape> recipe) =>
        Captures(recipe) ? recipe(key).ToMesh() : Known.GetOrAdd((recipe.Method, key), _ => recipe(key).ToMesh());

    static bool Captures(Delegate recipe) =>
        recipe.Target?.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).Length > 0;
}
