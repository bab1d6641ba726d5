using System.Reflection;

namespace Kelu.Art;

/// <summary>
/// Models each mesh once for as long as anything shows it. Beyond that, the latest are kept, so that a scene that is opened again
/// need not be modelled again.
/// </summary>
public static class Meshes
{
    const long BytesKept = 8 << 20;
    const int BytesPerVertex = 40;

    static readonly SharedCache<(MethodInfo Recipe, object? Key, (bool, float) Detail), Mesh> Known =
        new(BytesKept, mesh => mesh.VertexCount * BytesPerVertex + mesh.Indices.Length * sizeof(int));

    /// <summary>
    /// The mesh of a recipe. One that captures variables may give another shape each time and is modelled anew:
    /// hand such values over as a key instead.
    /// </summary>
    public static Mesh Of(Func<Shape> recipe) =>
        Captures(recipe) ? recipe().ToMesh() : Known.Get((recipe.Method, null, Detail.Level), _ => recipe().ToMesh());

    /// <summary>The mesh that a recipe gives for a key: a number, a colour, a tuple of them.</summary>
    public static Mesh Of<TKey>(TKey key, Func<TKey, Shape> recipe) =>
        Captures(recipe) ? recipe(key).ToMesh() : Known.Get((recipe.Method, key, Detail.Level), _ => recipe(key).ToMesh());

    static bool Captures(Delegate recipe) =>
        recipe.Target?.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).Length > 0;
}
