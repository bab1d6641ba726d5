using System.Reflection;

namespace Kelu.Engine;

/// <summary>Knows how to build every scene and resource, by name. Resource paths are compared without regard to case.</summary>
public sealed class Catalogue : IShared
{
    readonly Dictionary<string, Action> _scenes = [];
    readonly Dictionary<string, List<ResourceRecipe>> _resources = new(StringComparer.OrdinalIgnoreCase);

    public IEnumerable<string> SceneNames => _scenes.Keys.Order(StringComparer.Ordinal);

    public IEnumerable<string> ResourcePaths => _resources.Keys.Order(StringComparer.Ordinal);

    /// <summary>The catalogue of all <see cref="IContent"/> classes of some assemblies.</summary>
    public static Catalogue Of(params IEnumerable<Assembly> assemblies)
    {
        var catalogue = new Catalogue();
        foreach (var type in assemblies.SelectMany(assembly => assembly.GetTypes()))
            if (!type.IsAbstract && type.IsAssignableTo(typeof(IContent)))
                ((IContent)Activator.CreateInstance(type, nonPublic: true)!).Register(catalogue);
        return catalogue;
    }

    /// <summary>The objects that <paramref name="build"/> makes come to life together when it has returned.</summary>
    public void Scene(string name, Action build)
    {
        if (!_scenes.TryAdd(name, build)) throw new ArgumentException($"Two scenes are called {name}.");
    }

    /// <summary>A tree that is built aside, once in a run, and copied by those who ask for it.</summary>
    public void Template(string path, Func<SceneObject> build) => Asset(path, () => SceneObject.Template(build));

    /// <summary>
    /// Anything else that is loaded by name: a sprite, a texture, a material, a
    /// sound. Assets of different types may share a path.
    /// </summary>
    public void Asset<T>(string path, Func<T> make) where T : class
    {
        if (!_resources.TryGetValue(path, out var recipes)) _resources[path] = recipes = [];
        if (recipes.Exists(recipe => recipe.Type == typeof(T))) throw new ArgumentException($"Two resources are called {path}.");
        recipes.Add(new(typeof(T), make));
    }

    public bool HasScene(string name) => _scenes.ContainsKey(name);

    internal Action? FindScene(string name) => _scenes.GetValueOrDefault(name);

    internal ResourceRecipe? FindResource(string path, Type type)
    {
        if (!_resources.TryGetValue(path, out var recipes)) return null;
        foreach (var recipe in recipes)
            if (recipe.Type.IsAssignableTo(type)) return recipe;
        return null;
    }

    internal sealed record ResourceRecipe(Type Type, Func<object> Make);
}
