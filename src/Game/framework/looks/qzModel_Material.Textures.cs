/*
 * Sets and reads textures in two ways. The calls with a property name work on one slot of the
 * object's own renderer, while SetTextureAuto and SetTextureAutoEx walk the tree and hand each
 * renderer to SwapTexture, which picks materials by name and spares outlines. SetTexture_Filter
 * differs from both, as it changes the textures themselves and not the materials.
 */
namespace Kelu.Game;

public static partial class qzModel_Material
{
    /// <summary>
    /// Only POINT and TRILINEAR select a filter of their own; NONE, BILINEAR and MAX all end as
    /// bilinear.
    /// </summary>
    public enum QZ_FILTER_MODE
    {
        NONE,
        BILINEAR,
        POINT,
        TRILINEAR,
        MAX,
    }

    /// <summary>
    /// Reaches every sprite in the tree, inactive ones included, whereas the overloads with a
    /// property name stay on the object itself.
    /// </summary>
    public static void SetTexture(SceneObject? obj, Sprite? sprite) => SetSprite(obj, sprite);

    public static void SetTexture(SceneObject? obj, string? strProperty, Texture? tex) => SetTexture(obj, 0, strProperty, tex);

    public static void SetTexture(SceneObject? obj, int iSlot, string? strProperty, Texture? tex)
    {
        if (RendererWithSlot(obj, iSlot) is not { } renderer) return;
        // A null texture is refused here, so this call cannot clear a property. SetTextureAuto
        // does accept null and then empties the main texture.
        if (tex is null || strProperty is null) qzDebug.Warning($"A texture and the name of its property are needed for {obj}.");
        else renderer.OwnMaterial(iSlot).SetTexture(strProperty, tex);
    }

    public static Texture? GetTexture(SceneObject? obj, string? strProperty) => GetTexture(obj, 0, strProperty);

    public static Texture? GetTexture(SceneObject? obj, int iSlot, string? strProperty)
    {
        if (RendererWithSlot(obj, iSlot) is not { } renderer) return null;
        // Reads the shared material, so that asking does not create a copy.
        if (strProperty is not null) return renderer.SharedMaterials[iSlot].GetTexture(strProperty);
        qzDebug.Warning($"The name of a texture property is needed for {obj}.");
        return null;
    }

    public static void SetTextureAuto(SceneObject? obj, Texture? tex, bool bIncludeInactive = false) =>
        SetTextureAuto(obj, tex, null, null, bIncludeInactive, bFullMatch: true);

    public static void SetTextureAuto(
        SceneObject? obj, Texture? tex, string? strTexture, bool bIncludeInactive = false, bool bFullMatch = true) =>
        SetTextureAuto(obj, tex, strTexture, null, bIncludeInactive, bFullMatch);

    /// <summary>
    /// Swaps the main texture of a model's materials, outlines excepted. A name that is null lets every material pass.
    /// </summary>
    /// <param name="bFullMatch">Whether the present texture must have exactly that name, or only contain it.</param>
    public static void SetTextureAuto(
        SceneObject? obj, Texture? tex, string? strTexture, string? strMaterial, bool bIncludeInactive, bool bFullMatch)
    {
        foreach (var renderer in new FoundInTree<MeshRenderer>(obj, bIncludeInactive))
            SwapTexture(renderer, tex, strTexture, strMaterial, bFullMatch);
    }

    public static void SetTextureAutoEx(
        SceneObject? obj, Texture? tex, string? strTexture, bool bIncludeInactive, bool bFullMatch = true) =>
        SetTextureAutoEx(obj, tex, strTexture, null, bIncludeInactive, bFullMatch);

    /// <summary>The same swap for renderers of every kind.</summary>
    public static void SetTextureAutoEx(
        SceneObject? obj, Texture? tex, string? strTexture, string? strMaterial, bool bIncludeInactive, bool bFullMatch)
    {
        foreach (var renderer in new FoundInTree<Renderer>(obj, bIncludeInactive))
            SwapTexture(renderer, tex, strTexture, strMaterial, bFullMatch);
    }

    public static void SetTexture_Filter(SceneObject? obj, QZ_FILTER_MODE eMode)
    {
        var filter = eMode switch
        {
            QZ_FILTER_MODE.POINT => TextureFilter.Point,
            QZ_FILTER_MODE.TRILINEAR => TextureFilter.Trilinear,
            _ => TextureFilter.Bilinear,
        };
        // The filter belongs to the texture, so everything else that shows the same texture
        // changes with it. Materials without a texture are skipped.
        foreach (var renderer in Whole<Renderer>(obj))
            foreach (var material in renderer.SharedMaterials)
                material.Texture?.Filter = filter;
    }

    static void SwapTexture(Renderer renderer, Texture? texture, string? textureName, string? materialName, bool fullMatch)
    {
        // A mesh renderer with no mesh or no vertices counts as an outline part and is skipped
        // whole, whatever its materials are called.
        if (IsOutlinePart(renderer)) return;
        for (int slot = 0; slot < renderer.SharedMaterials.Length; slot++)
        {
            var material = renderer.SharedMaterials[slot];
            // The material name always matches by part; fullMatch concerns only the texture name.
            // A slot that fails any of the three tests keeps its shared material.
            if (material.Name.Contains(materialName ?? "") && !IsOutLine(material) && Shows(material, textureName, fullMatch))
                renderer.OwnMaterial(slot).Texture = texture;
        }
    }

    /// <summary>
    /// With a null name even a material without a texture passes; with a name such a material
    /// fails. For the name "face", a texture "face_02" passes only when fullMatch is false.
    /// </summary>
    static bool Shows(Material material, string? textureName, bool fullMatch) =>
        textureName is null
            || (material.Texture is { } shown && (fullMatch ? shown.Name == textureName : shown.Name.Contains(textureName)));
}
