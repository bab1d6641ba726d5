namespace Kelu.Engine;

/// <summary>A later layer is drawn over an earlier one, whatever the sorting orders.</summary>
public enum SortingLayer
{
    Default,
    Foreground,
}

/// <summary>
/// Shows its object to the cameras that see its layer. Solid things are drawn first, by their sorting order, which only matters
/// to a <see cref="ShaderKind.Hole"/>; then the blended ones by sorting layer, sorting order, distance (far first) and their
/// order in the tree, hidden where something solid is nearer.
/// </summary>
public abstract class Renderer : Component
{
    Material[] _materials;

    private protected Renderer(Material material) => _materials = [material];

    public SortingLayer SortingLayer { get; set; }

    public int SortingOrder { get; set; }

    /// <summary>True for what leads out of the picture, such as an arm: who points at the object means the rest of it.</summary>
    public bool LeadsAway { get; set; }

    /// <summary>The box around what it shows, in world space.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>The first material as others may be using it too: for reading and replacing.</summary>
    public Material SharedMaterial
    {
        get => _materials[0];
        set => Replace(0, value);
    }

    /// <summary>All materials as others may be using them too. There is always at least one.</summary>
    public ReadOnlySpan<Material> SharedMaterials
    {
        get => _materials;
        set
        {
            Material[] before = _materials;
            _materials = value.IsEmpty ? [Material.Default] : value.ToArray();
            foreach (Material material in before)
                ReleaseIfUnused(material);
        }
    }

    /// <summary>The first material as this renderer's own copy: for changing.</summary>
    public Material Material
    {
        get => OwnMaterial(0);
        set => Replace(0, value);
    }

    /// <summary>All materials as this renderer's own copies.</summary>
    public ReadOnlySpan<Material> Materials
    {
        get
        {
            for (int slot = 0; slot < _materials.Length; slot++)
                OwnMaterial(slot);
            return _materials;
        }
    }

    /// <summary>The material in a slot as this renderer's own copy, made the first time that it is asked for.</summary>
    public Material OwnMaterial(int slot)
    {
        if (!ReferenceEquals(_materials[slot].Owner, this))
            _materials[slot] = _materials[slot].CopyFor(this);
        return _materials[slot];
    }

    protected override void OnDestroyed()
    {
        foreach (Material material in _materials)
            Release(material);
    }

    void Replace(int slot, Material material)
    {
        Material before = _materials[slot];
        _materials[slot] = material;
        ReleaseIfUnused(before);
    }

    void ReleaseIfUnused(Material material)
    {
        if (Array.IndexOf(_materials, material) < 0)
            Release(material);
    }

    void Release(Material material)
    {
        if (ReferenceEquals(material.Owner, this))
            material.Destroy();
    }
}
