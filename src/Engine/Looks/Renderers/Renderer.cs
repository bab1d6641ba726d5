namespace Kelu.Engine;

/// <summary>A later layer is drawn over an earlier one, whatever the sorting orders.</summary>
public enum SortingLayer
{
    Default,
    Foreground,
}

/// <summary>
/// Shows its object to the cameras that see its layer. Solid things are drawn first; then the blended ones by sorting layer,
/// sorting order, distance (far first) and their order in the tree, hidden where something solid is nearer.
/// </summary>
public abstract class Renderer : Component
{
    private Material[] materials;

    private protected Renderer(Material material) => materials = [material];

    public SortingLayer SortingLayer { get; set; }

    public int SortingOrder { get; set; }

    /// <summary>A hint that its picture changes all the time. The window finds that out too, at the price of one slower frame.</summary>
    public bool Moving { get; set; }

    /// <summary>The box around what it shows, in world space.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>The first material as others may be using it too: for reading and replacing.</summary>
    public Material SharedMaterial
    {
        get => materials[0];
        set => Replace(0, value);
    }

    /// <summary>All materials as others may be using them too. There is always at least one.</summary>
    public ReadOnlySpan<Material> SharedMaterials
    {
        get => materials;
        set
        {
            Material[] before = materials;
            materials = value.IsEmpty ? [Material.Default] : value.ToArray();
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
            for (int slot = 0; slot < materials.Length; slot++)
                OwnMaterial(slot);
            return materials;
        }
    }

    /// <summary>The material in a slot as this renderer's own copy, made the first time that it is asked for.</summary>
    public Material OwnMaterial(int slot)
    {
        if (!ReferenceEquals(materials[slot].Owner, this))
            materials[slot] = materials[slot].CopyFor(this);
        return materials[slot];
    }

    protected override void OnDestroyed()
    {
        foreach (Material material in materials)
            Release(material);
    }

    private void Replace(int slot, Material material)
    {
        Material before = materials[slot];
        materials[slot] = material;
        ReleaseIfUnused(before);
    }

    private void ReleaseIfUnused(Material material)
    {
        if (Array.IndexOf(materials, material) < 0)
            Release(material);
    }

    private void Release(Material material)
    {
        if (ReferenceEquals(material.Owner, this))
            material.Destroy();
    }
}
