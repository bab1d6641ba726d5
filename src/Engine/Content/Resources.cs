namespace Kelu.Engine;

/// <summary>Templates and assets by name. Each is built when first asked for; a missing one is null.</summary>
public static class Resources
{
    public static SceneObject? Template(string path) => Load<SceneObject>(path);

    /// <summary>With <c>object</c> as the type it gives whatever was registered first under the path.</summary>
    public static T? Load<T>(string path) where T : class => (T?)Load(path, typeof(T));

    public static object? Load(string path, Type type)
    {
        if (World.Current.Settings.Catalogue.FindResource(path, type) is not { } recipe) return null;
        var built = World.Current.Service<Store>().Built;
        if (built.TryGetValue(recipe, out var known) && known is not Entity { IsDestroyed: true }) return known;
        return built[recipe] = recipe.Make();
    }

    public static bool Exists(string path) => World.Current.Settings.Catalogue.FindResource(path, typeof(object)) is not null;

    /// <summary>Lets go of everything built so far. What is still in use lives on with its users.</summary>
    public static void Forget() => World.Current.Service<Store>().Built.Clear();

    sealed class Store : WorldService
    {
        public Dictionary<Catalogue.ResourceRecipe, object> Built { get; } = new(ReferenceEqualityComparer.Instance);
    }
}
