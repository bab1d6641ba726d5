namespace Kelu.Engine;

/// <summary>A node of the scene tree: a name, a place, and the components that give it looks and behaviour.</summary>
public sealed partial class SceneObject : Entity
{
    bool _active = true;
    bool _aside;
    bool _dismantling;

    /// <summary>Makes an object in the current scene. Under a parent it starts on the parent's layer.</summary>
    public SceneObject(string name, SceneObject? parent = null) : this(World.Current, name)
    {
        Layer = parent?.Layer ?? 0;
        Attach(parent);
        ActiveInTree = ShouldBeActive;
    }

    SceneObject(World world, string name)
    {
        World = world;
        Name = name;
    }

    public World World { get; }

    public string Name { get; set; }

    /// <summary>From 0 to 31; cameras and ray casts choose objects by it.</summary>
    public int Layer { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>Tells the renderer that the picture of this object and its children changes all the time.</summary>
    public bool Moving { get; set; }

    /// <summary>A root object with this flag outlives scene changes, and its children with it.</summary>
    public bool KeptAcrossScenes { get; set; }

    /// <summary>The object's own switch. It only takes part in the game while its parents are active too.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value) return;
            _active = value;
            RefreshActivity();
        }
    }

    public bool ActiveInTree { get; private set; }

    /// <summary>Whether the object belongs to a template, or to a scene that is still being built.</summary>
    public bool IsAside => Root._aside;

    bool ShouldBeActive => Active && !_dismantling && (_parent is null ? !_aside : _parent.ActiveInTree);

    /// <summary>Builds a tree that is kept aside for copying: nothing in it is ever created, updated or drawn.</summary>
    public static SceneObject Template(Func<SceneObject> build)
    {
        using var workshop = World.Current.Stage.OpenWorkshop();
        return build();
    }

    /// <summary>Destroys the object and its children at the end of this frame, or of the frame so many seconds later.</summary>
    public void Destroy(float afterSeconds = 0) => World.Stage.DestroyLater(this, afterSeconds);

    public void DestroyAtOnce() => Dismantle();

    public override string ToString() => Path;

    /// <summary>
    /// Brings the roots of a new scene to life. All of them can be found before the first component is created.
    /// </summary>
    internal static void WakeTogether(List<SceneObject> built)
    {
        var affected = new List<Component>();
        foreach (var root in built.Where(root => root._aside))
        {
            root._aside = false;
            root.World.Stage.AddRoot(root);
            root.SpreadActivity(affected);
        }
        foreach (var component in affected) component.Refresh();
    }

    internal override void Dismantle()
    {
        if (_dismantling) return;
        _dismantling = true;
        RefreshActivity();
        TellDestroyed();
        Detach();
        MarkDestroyed();
    }

    // Everyone hears of the end while the tree is still whole, so that they may look at each other once more.
    void TellDestroyed()
    {
        _dismantling = true;
        foreach (var component in Components.ToArray()) component.TellDestroyed();
        foreach (var child in Children.ToArray()) child.TellDestroyed();
    }

    void MarkDestroyed()
    {
        IsDestroyed = true;
        foreach (var component in Components) component.MarkDestroyed();
        foreach (var child in Children) child.MarkDestroyed();
        _components = null;
        _children = null;
    }

    // The whole tree takes its new state before any component hears of it: a component may look at its children.
    void RefreshActivity()
    {
        if (ActiveInTree == ShouldBeActive) return;
        var affected = World.Stage.Scratch;
        int first = affected.Count;
        SpreadActivity(affected);
        int end = affected.Count;
        for (int i = first; i < end; i++) affected[i].Refresh();
        affected.RemoveRange(first, end - first);
    }

    void SpreadActivity(List<Component> affected)
    {
        if (ActiveInTree == ShouldBeActive) return;
        ActiveInTree = !ActiveInTree;
        foreach (var component in Components) affected.Add(component);
        foreach (var child in Children) child.SpreadActivity(affected);
    }
}
