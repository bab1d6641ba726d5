using System.Runtime.InteropServices;

namespace Kelu.Engine;

public sealed partial class SceneObject
{
    List<Component>? _components;

    public ReadOnlySpan<Component> Components => CollectionsMarshal.AsSpan(_components);

    /// <summary>
    /// Adds a component. On an active object it is created at once, after <paramref name="setUp"/> gave it its values.
    /// </summary>
    public T Add<T>(Action<T>? setUp = null) where T : Component, new()
    {
        var component = new T();
        Hold(component);
        setUp?.Invoke(component);
        component.Refresh();
        return component;
    }

    /// <summary>Adds a component made by an initialiser: <c>pan.Add(new Wobble { Speed = 2 })</c>.</summary>
    public T Add<T>(T component) where T : Component, new()
    {
        Hold(component);
        component.Refresh();
        return component;
    }

    /// <summary>The first component of a class or interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in Components)
            if (component is T found) return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>
    /// The first such component on this object or below it, depth first. Children that are switched off are passed over.
    /// </summary>
    public T? GetInTree<T>(bool includeInactive = false) where T : class
    {
        if (Get<T>() is { } own) return own;
        foreach (var child in Children)
            if ((includeInactive || child.Active) && child.GetInTree<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>The nearest such component on this object or above it.</summary>
    public T? GetInParents<T>() where T : class => Get<T>() ?? _parent?.GetInParents<T>();

    public List<T> GetAll<T>() where T : class
    {
        var found = new List<T>();
        Collect(found);
        return found;
    }

    public List<T> GetAllInTree<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        CollectInTree(found, includeInactive);
        return found;
    }

    /// <summary>Appends what <see cref="GetAllInTree"/> finds to a list, for callers that must not allocate.</summary>
    public void CollectInTree<T>(List<T> found, bool includeInactive = false) where T : class
    {
        Collect(found);
        foreach (var child in Children)
            if (includeInactive || child.Active) child.CollectInTree(found, includeInactive);
    }

    internal void Drop(Component component) => _components?.Remove(component);

    void Collect<T>(List<T> found) where T : class
    {
        foreach (var component in Components)
            if (component is T match) found.Add(match);
    }

    void Hold(Component component)
    {
        component.Join(this);
        if (IsDestroyed) component.MarkDestroyed();
        else (_components ??= []).Add(component);
    }
}
