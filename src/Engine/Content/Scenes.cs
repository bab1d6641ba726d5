namespace Kelu.Engine;

/// <summary>Changes the scene and finds things in it. A change destroys every root that is not kept across scenes.</summary>
public static class Scenes
{
    /// <summary>The name of the scene that took over last.</summary>
    public static string Current => AllOpen is [var first, ..] ? first : "";

    /// <summary>The current scene, then those that were added to it.</summary>
    public static IReadOnlyList<string> AllOpen => Loader.OpenScenes;

    /// <summary>The objects without a parent, the kept ones among them; templates are not listed.</summary>
    public static IReadOnlyList<SceneObject> Roots => World.Current.Stage.Roots;

    static SceneLoader Loader => World.Current.Service<SceneLoader>();

    public static bool Exists(string name) => World.Current.Settings.Catalogue.HasScene(name);

    /// <summary>Changes the scene here and now. For the owner of the world, between frames.</summary>
    public static void Open(string name)
    {
        if (IsKnown(name)) Loader.Open(name, additive: false);
    }

    /// <summary>Ends what is open, here and now, for an owner who prepares something before he opens the next.</summary>
    public static void Close() => Loader.Close();

    /// <summary>Changes the scene at the start of the next frame.</summary>
    public static void Load(string name, bool additive = false) =>
        LoadInBackground(name, held: false, additive)?.Progress = SceneLoad.ReadyProgress;

    /// <summary>Begins a load, in place of any that still waits; null and an error in the log for an unknown name.</summary>
    public static SceneLoad? LoadInBackground(string name, bool held, bool additive = false) =>
        IsKnown(name) ? Loader.Waiting = new(name, held, additive) : null;

    /// <summary>Destroys what an added scene brought, unless it is kept across scenes.</summary>
    public static void Unload(string name) => Loader.Unload(name);

    /// <summary>
    /// The first active object with this name, or at the end of this path from an object with the path's first name.
    /// </summary>
    public static SceneObject? Find(string path)
    {
        int slash = path.IndexOf('/');
        string first = slash < 0 ? path : path[..slash];
        foreach (var root in World.Current.Stage.Roots)
            if (Search(root) is { } found) return found;
        return null;

        SceneObject? Search(SceneObject candidate)
        {
            if (!candidate.ActiveInTree) return null;
            if (candidate.Name == first
                && (slash < 0 ? candidate : candidate.Child(path.AsSpan(slash + 1))) is { ActiveInTree: true } hit)
                return hit;
            foreach (var child in candidate.Children)
                if (Search(child) is { } found) return found;
            return null;
        }
    }

    /// <summary>The first such component on an active object.</summary>
    public static T? Find<T>() where T : class
    {
        foreach (var root in World.Current.Stage.Roots)
            if (root.Active && root.GetInTree<T>() is { } found) return found;
        return null;
    }

    public static List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in World.Current.Stage.Roots)
            if (includeInactive || root.Active) root.CollectInTree(found, includeInactive);
        return found;
    }

    /// <summary>Every object of the run that is not a template, active or not.</summary>
    public static List<SceneObject> AllObjects()
    {
        var all = new List<SceneObject>();
        foreach (var root in World.Current.Stage.Roots) root.CollectTree(all);
        return all;
    }

    static bool IsKnown(string name)
    {
        if (Exists(name)) return true;
        Log.Error($"There is no scene called {name}.");
        return false;
    }
}
