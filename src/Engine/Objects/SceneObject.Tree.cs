using System.Runtime.InteropServices;

namespace Kelu.Engine;

public sealed partial class SceneObject
{
    SceneObject? _parent;
    List<SceneObject>? _children;

    public SceneObject? Parent => _parent;

    public SceneObject Root => _parent?.Root ?? this;

    /// <summary>The children in their order. Take <c>ToArray()</c> before moving or destroying any at once.</summary>
    public ReadOnlySpan<SceneObject> Children => CollectionsMarshal.AsSpan(_children);

    /// <summary>The names from the root down to this object, parted by slashes.</summary>
    public string Path => _parent is null ? Name : $"{_parent.Path}/{Name}";

    public int SiblingIndex
    {
        get => _parent?._children?.IndexOf(this) ?? 0;
        set
        {
            if (_parent?._children is not { } siblings || !siblings.Remove(this)) return;
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
        }
    }

    /// <summary>Makes an empty child on this object's layer.</summary>
    public SceneObject AddChild(string name, Vector3 localPosition = default) =>
        new(name, this) { LocalPosition = localPosition };

    /// <summary>Moves the object under another, or to the top of the scene.</summary>
    /// <param name="keepWorldPose">Whether it stays where it is seen; otherwise its local values are kept.</param>
    public void SetParent(SceneObject? parent, bool keepWorldPose = true)
    {
        if (parent == null) parent = null;
        if (IsDestroyed || ReferenceEquals(parent, _parent)) return;
        if (parent is not null && parent.IsWithin(this))
        {
            Log.Error($"{Path} can't become a child of {parent.Path}, which lies within it.");
            return;
        }

        var (position, rotation, scale) = keepWorldPose ? (Position, Rotation, Scale) : default;
        Detach();
        Attach(parent);
        MarkMoved();
        if (keepWorldPose) (Position, Rotation, Scale) = (position, rotation, scale);
        RefreshActivity();
        World.Stage.TellParentChanged(this);
    }

    /// <summary>Whether this is the given object or lies anywhere below it.</summary>
    public bool IsWithin(SceneObject ancestor) => ReferenceEquals(this, ancestor) || _parent?.IsWithin(ancestor) == true;

    /// <summary>The child of that name, or the object at a path such as "Pan/Handle". Inactive ones count.</summary>
    public SceneObject? Child(ReadOnlySpan<char> path)
    {
        int slash = path.IndexOf('/');
        var name = slash < 0 ? path : path[..slash];
        foreach (var child in Children)
            if (name.SequenceEqual(child.Name) && (slash < 0 ? child : child.Child(path[(slash + 1)..])) is { } found)
                return found;
        return null;
    }

    /// <summary>The first object of that name anywhere below this one, depth first. Inactive ones count.</summary>
    public SceneObject? Descendant(string name)
    {
        foreach (var child in Children)
            if ((child.Name == name ? child : child.Descendant(name)) is { } found)
                return found;
        return null;
    }

    /// <summary>This object and everything below it, depth first.</summary>
    public List<SceneObject> Tree()
    {
        var tree = new List<SceneObject>();
        CollectTree(tree);
        return tree;
    }

    public void SetLayerOfTree(int layer)
    {
        Layer = layer;
        foreach (var child in Children) child.SetLayerOfTree(layer);
    }

    internal void CollectTree(List<SceneObject> tree)
    {
        tree.Add(this);
        foreach (var child in Children) child.CollectTree(tree);
    }

    void Attach(SceneObject? parent)
    {
        if (parent != null)
        {
            _parent = parent;
            (parent._children ??= []).Add(this);
        }
        else
        {
            _aside = World.Stage.TakeIntoWorkshop(this);
            if (!_aside) World.Stage.AddRoot(this);
        }
    }

    void Detach()
    {
        if (_parent is not null) _parent._children?.Remove(this);
        else if (!_aside) World.Stage.RemoveRoot(this);
        _parent = null;
        _aside = false;
    }
}
