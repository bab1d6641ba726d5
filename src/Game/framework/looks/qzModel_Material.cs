namespace Kelu.Game;

/// <summary>
/// Recolours, fades, retextures and sorts models and sprites. Every change goes to a renderer's own copies of its materials.
/// Jointed models are made of mesh renderers too, so they are treated like all others.
/// </summary>
public static partial class qzModel_Material
{
    public const string MATERIAL_OUTLINE = "M_outline";
    public const string MATERIAL_INSTANCE = "Instance";

    const string DefaultMaterialName = "Default-Material";

    public static bool IsOutLine(Material material) => material.Name.StartsWith(MATERIAL_OUTLINE, StringComparison.Ordinal);

    public static Sprite? GetSprite(SceneObject? obj) => obj?.Get<SpriteRenderer>()?.Sprite;

    public static void SetSprite(SceneObject? obj, Sprite? sprite)
    {
        foreach (var renderer in Whole<SpriteRenderer>(obj)) renderer.Sprite = sprite;
    }

    public static void SetMaterial(SceneObject? obj, Material material, bool bIncludeInactive)
    {
        foreach (var renderer in new FoundInTree<MeshRenderer>(obj, bIncludeInactive)) renderer.Material = material;
    }

    /// <summary>The first material of the first model part whose object's name contains the text.</summary>
    public static Material? GetMaterial_Contains(SceneObject? obj, string strText, bool bIncludeInactive)
    {
        foreach (var renderer in new FoundInTree<MeshRenderer>(obj, bIncludeInactive))
            if (renderer.Object.Name.Contains(strText)) return renderer.Material;
        return null;
    }

    public static void SetMeshRenderer_ActiveAll(SceneObject? obj, bool bActive) => SetMeshRenderer_ActiveAll(obj, "", bActive);

    /// <summary>
    /// Shows or hides the meshes, texts and sprites whose objects' names contain the text. The objects stay active.
    /// </summary>
    public static void SetMeshRenderer_ActiveAll(SceneObject? obj, string strText, bool bActive)
    {
        foreach (var renderer in Whole<Renderer>(obj))
            if (renderer is MeshRenderer or TextRenderer or SpriteRenderer && renderer.Object.Name.Contains(strText))
                renderer.Enabled = bActive;
    }

    public static void SetSortingLayer(SceneObject? obj, eSYS_SORTING_LAYER_DEF eLayer)
    {
        if (eLayer is not (eSYS_SORTING_LAYER_DEF.eSL_DEFAULT or eSYS_SORTING_LAYER_DEF.eSL_FOREGROUND))
        {
            qzDebug.Warning("SortingLayer Name is none!!!");
            return;
        }
        foreach (var renderer in Active<Renderer>(obj))
            renderer.SortingLayer = eLayer == eSYS_SORTING_LAYER_DEF.eSL_DEFAULT ? SortingLayer.Default : SortingLayer.Foreground;
    }

    public static void SetSortingOrder(SceneObject? obj, int iOrder)
    {
        foreach (var renderer in Whole<Renderer>(obj)) renderer.SortingOrder = iOrder;
    }

    public static void DestroyMaterial(Material? material) => material?.Destroy();

    /// <summary>Gives up all material copies but those whose names contain one of the texts.</summary>
    public static void DestroyInstanceMaterialAll(IEnumerable<string> strSkip_List)
    {
        foreach (var copy in Material.Copies.ToArray())
            if (copy.Name.Contains(MATERIAL_INSTANCE) && !strSkip_List.Any(copy.Name.Contains)) copy.Destroy();
    }

    public static bool IsDestroyMaterial(SceneObject? obj)
    {
        foreach (var renderer in Active<MeshRenderer>(obj))
            if (renderer.SharedMaterial.Name.Contains(DefaultMaterialName)) return true;
        return false;
    }

    static FoundInTree<T> Active<T>(SceneObject? obj) where T : class => new(obj, includeInactive: false);

    static FoundInTree<T> Whole<T>(SceneObject? obj) where T : class => new(obj, includeInactive: true);

    static bool IsOutlinePart(Renderer renderer) => renderer is MeshRenderer { Mesh: null or { VertexCount: 0 } };

    /// <summary>Whether a material has exactly this name, be it still shared or a copy by now.</summary>
    static bool IsCalled(Material material, string name) => Unmarked(material.Name).SequenceEqual(Unmarked(name));

    static ReadOnlySpan<char> Unmarked(string name) =>
        name.EndsWith(Material.CopyMark, StringComparison.Ordinal) ? name.AsSpan()[..^Material.CopyMark.Length] : name;

    /// <summary>The object's own renderer, if it has a material in the slot.</summary>
    static Renderer? RendererWithSlot(SceneObject? obj, int slot)
    {
        if (obj == null)
        {
            qzDebug.Warning("There is no object to take a material from.");
            return null;
        }
        if (obj.Get<Renderer>() is not { } renderer) return null;
        if (slot >= 0 && slot < renderer.SharedMaterials.Length) return renderer;
        qzDebug.Warning($"{obj} has no material {slot}, only {renderer.SharedMaterials.Length}.");
        return null;
    }
}
