namespace Kelu.Engine;

public sealed partial class SceneObject
{
    /// <summary>
    /// Makes a deep copy with the same name, layers and local values. References within the tree point into the copy;
    /// see <see cref="Copier"/> for what happens to other fields.
    /// </summary>
    /// <param name="setUp">Runs before any component of the copy is created.</param>
    public SceneObject Copy(SceneObject? parent = null, Action<SceneObject>? setUp = null)
    {
        var copy = CopyShell(World.Current, null);
        try
        {
            CopyFields(World.Current.Copier);
        }
        finally
        {
            World.Current.Copier.Forget();
            ForgetCopy();
        }

        if (setUp is not null)
        {
            copy._aside = true;
            setUp(copy);
            copy._aside = false;
        }
        copy.Attach(parent);
        copy.MarkMoved();
        copy.RefreshActivity();
        return copy;
    }

    SceneObject CopyShell(World world, SceneObject? parent)
    {
        var copy = new SceneObject(world, Name)
        {
            Layer = Layer,
            Tag = Tag,
            Moving = Moving,
            _active = _active,
            _parent = parent,
            _localPosition = _localPosition,
            _localRotation = _localRotation,
            _localScale = _localScale,
            _components = _components is null ? null : new(_components.Count),
            _children = _children is null ? null : new(_children.Count),
        };
        CopyInProgress = copy;
        foreach (var component in Components) copy._components!.Add(component.CopyShell(copy));
        foreach (var child in Children) copy._children!.Add(child.CopyShell(world, copy));
        return copy;
    }

    void CopyFields(Copier copier)
    {
        foreach (var component in Components) component.CopyFields(copier);
        foreach (var child in Children) child.CopyFields(copier);
    }

    void ForgetCopy()
    {
        CopyInProgress = null;
        foreach (var component in Components) component.CopyInProgress = null;
        foreach (var child in Children) child.ForgetCopy();
    }
}
